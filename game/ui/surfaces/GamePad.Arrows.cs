namespace surface;

/// <summary>The arrow keys round the select key. Their switch shows in windows with room for them.</summary>
public sealed partial class GamePad
{
    /// <summary>The height of the pad with arrows, and the least height that the game view needs above it.</summary>
    private const int FULL = 120, VIEW_HEIGHT = 320;

    private const int SWITCH = 50, SWITCH_WIDTH = 36, SWITCH_ROW = 16;

    private const int ARROW = 36, MIDDLE_X = WIDTH / 2, MIDDLE_Y = FULL / 2 - 1;

    /// <summary>Where the arrows stand, in the order of their keys.</summary>
    private static readonly (int X, int Y)[] ARROWS = [(-1, 0), (0, -1), (1, 0), (0, 1)];

    private bool hasRoom_;

    private bool HasSwitch => hasRoom_ && cfg.MyConfig.USE_GAME_PAD;

    private void DrawArrows(Graphics g)
    {
        for (int i = 0; i < ARROWS.Length; i++)
        {
            int x = MIDDLE_X - ARROW / 2 + ARROWS[i].X * ARROW, y = MIDDLE_Y - ARROW / 2 + ARROWS[i].Y * ARROW;
            DrawPadKey(g, GameView.KEYID_LEFT + i, RESSYSTEM_ARROW, 2 * i, x, y);
        }
        DrawPadKey(g, GameView.KEYID_SELECT, RESSYSTEM_SELECT, 0, MIDDLE_X - ARROW / 2, MIDDLE_Y - ARROW / 2);
    }

    private void DrawPadKey(Graphics g, int id, int seb, int frame, int x, int y)
    {
        SurfaceManager.Pictures.DrawSeb(g, x, y, seb, frame + (CheckFirstTouch(id) ? HELD : REST));
        AddTouchComponent(id, x, y, ARROW, ARROW, 0, null)?.SetPaint(x, y);
    }

    private void DrawSwitch(Graphics g, int x, int y)
    {
        SurfaceManager.Pictures.DrawSeb(g, x, y, RESSYSTEM_SWITCH, mode_ == MODE_FULL ? 1 : 0);
        AddTouchComponent(SWITCH, x - EDGE, y - 2, SWITCH_WIDTH + 2 * EDGE, SWITCH_ROW + 4, 0, null);
    }

    /// <summary>An arrow is down as long as it is touched.</summary>
    private static void HoldArrow(int key, int type)
    {
        if (type == TouchEvent.TYPE_DOWN)
        {
            Canvas.GetInstance().KeyDown(key, true);
            FormManager.GetInstance().NoteArrow(key);
        }
        else if (type is TouchEvent.TYPE_LOST or TouchEvent.TYPE_CANCEL)
        {
            Canvas.GetInstance().KeyUp(key);
        }
    }
}
