using Noren.Host;

namespace zanvo.vexa.ui;

/// <summary>What is drawn over everything else: rings that spread from touches, and notes for developers.</summary>
public sealed partial class Canvas
{
    private const int NOTE_SIZE = 10, NOTE_STEP = 12;

    private readonly List<(int X, int Y, int Frame)> touchEffects_ = [];

    /// <summary>Lets a ring spread from a place of the view.</summary>
    public void AddTouchEffect(float x, float y)
    {
        if (Config.TOUCH_EFFECT_FPS > 0)
        {
            touchEffects_.Add(((int)x, (int)y, 0));
        }
    }

    public void DrawTouchEffect(Graphics g)
    {
        int life = Config.TOUCH_EFFECT_FPS / 2;
        for (int i = touchEffects_.Count - 1; i >= 0; i--)
        {
            var (x, y, frame) = touchEffects_[i];
            touchEffects_[i] = (x, y, frame + 1);
            if (frame + 1 < life)
            {
                Zanvolib.DrawTouchEffect(g, x, y, frame + 1, life);
            }
            else
            {
                touchEffects_.RemoveAt(i);
            }
        }
    }

    /// <summary>The forms on the stack with their captions, the lowest first, when <see cref="Config.DEBUG"/> is on.</summary>
    public void DrawDebugForm(Graphics g)
    {
        var forms = FormManagerBase.GetInstance();
        for (int i = 0; Config.DEBUG && i < forms.GetFormsNum(); i++)
        {
            DrawStringBG(g, $"{forms.GetForm(i)}    {forms.GetForm(i).SoftLabels}", 8, 40 + NOTE_STEP * i, NOTE_SIZE, Graphics.WHITE, Graphics.BLACK, Graphics.ANCHOR_LEFT);
        }
    }

    /// <summary>The size of the view and what the player uses, when <see cref="Config.DEBUG"/> is on.</summary>
    public void DrawDebugInfo(Graphics g, int dx, int dy)
    {
        if (Config.DEBUG)
        {
            string note = $"Screen({GetWidth()},{GetHeight()}) {GetCurrentInputDevice()} [{Machine.Input.PadConnected}]";
            DrawStringBG(g, note, dx, dy, NOTE_SIZE, Graphics.WHITE, Graphics.BLACK, Graphics.ANCHOR_RIGHT);
        }
    }

    /// <summary>Draws a line of text on a ground of its own.</summary>
    public static void DrawStringBG(Graphics g, string text, int x, int y, int fontSize, int textColor, int bgColor, int anchor)
    {
        g.PushFont(fontSize);
        int width = g.StringWidth(text);
        g.FillRect(x - ((anchor & Graphics.ANCHOR_RIGHT) != 0 ? width : 0), y + 1, width, fontSize, bgColor);
        g.DrawString2(text, x, y, anchor, textColor);
        g.PopFont();
    }
}
