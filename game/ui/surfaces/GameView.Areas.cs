namespace surface;

/// <summary>Registering touch areas. Only the top form can, but all may draw the bars and signs that belong to theirs.</summary>
public partial class GameView
{
    private const int PULSE_FRAMES = 20;

    /// <summary>Registers a touch area over the whole view.</summary>
    public TouchComponent AddTouch(int id, int value = 0, TouchOption opt = null) =>
        Register(id, 0, 0, GetGameWidth(), GetGameHeight(), value, opt);

    /// <summary>Registers a touch area where something is drawn, and draws bars and signs; null when another form is on top.</summary>
    public TouchComponent AddTouch(Graphics g, int id, int x, int y, int w, int h, int value = 0, TouchOption opt = null)
    {
        switch (id)
        {
            case ID_VSCROLLBAR:
                (x, y, w, h) = DrawScrollBar(g, x, y, w, h, value, opt);
                break;
            case ID_TRACKBAR:
                (x, y, w, h) = DrawTrackBar(g, x, y, w, h, value, opt);
                break;
            case ID_PLUS or ID_PLUS_PRESS:
                DrawSign(g, RESSYSTEM_PLUS, x + 15, y + h / 2, id, value);
                break;
            case ID_MINUS or ID_MINUS_PRESS:
                DrawSign(g, RESSYSTEM_MINUS, x + w - 15, y + h / 2, id, value);
                break;
        }
        (x, y) = (x + g.GetOriginX(), y + g.GetOriginY());
        if (!registTouch || opt?.Check(TouchOption.FLAG_CANCEL_COMPONENT) == true)
        {
            return null;
        }
        if (opt?.Check(TouchOption.FLAG_TOUCH_F_RECT) == true)
        {
            DrawHover(g, x, y, w, h);
        }
        if (opt?.Check(TouchOption.FLAG_MARKER) == true && CheckMarker(id, value) && !IsTouch())
        {
            markerArea_ = (x, y, w, h);
        }
        return Register(id, x, y, w, h, value, opt);
    }

    /// <summary>Draws a part of a picture and registers its place.</summary>
    public TouchComponent AddTouch(
        Graphics g, int id, Image img, int x, int y, int u, int v, int w, int h, int value, TouchOption opt)
    {
        g.DrawImage(img, x, y, u, v, w, h);
        return AddTouch(g, id, x, y, w, h, value, opt);
    }

    /// <summary>Registers the place of a frame of an animation. The kinds of arrows draw it too.</summary>
    public TouchComponent AddTouch(Graphics g, int id, int x, int y, Seb seb, int frame, int value = 0, TouchOption opt = null)
    {
        var box = seb.GetBRect(frame);
        var area = new Rect(x + box.X, y + box.Y, box.Width, box.Height);
        if (id is ID_DLGPAGE or ID_ARROW or ID_ARROWPRESS or ID_ARROWPRESS_2 or ID_ARROWPRESS_3)
        {
            DrawArrow(g, x, y, seb, frame, CheckTouch(id, value));
            area = RoomAround(area, id, frame == 0, opt != null);
        }
        var component = AddTouch(g, id, area.X, area.Y, area.Width, area.Height, value, opt);
        component?.SetPaint(x + g.GetOriginX(), y + g.GetOriginY(), frame);
        return component;
    }

    public static bool CheckHitRect(int x1, int y1, int w1, int h1, int x2, int y2, int w2, int h2) =>
        x1 + w1 >= x2 && x2 + w2 >= x1 && y2 + h2 >= y1 && y1 + h1 >= y2;

    /// <summary>Arrows can be hit beside their picture, mostly on its outer side.</summary>
    private static Rect RoomAround(Rect area, int id, bool left, bool narrow)
    {
        int outside = id switch
        {
            ID_ARROW or ID_ARROWPRESS when !narrow => 72,
            ID_ARROWPRESS_2 or ID_ARROWPRESS_3 => 32,
            _ => 0,
        };
        return outside == 0 ? area : new(area.X - (left ? outside : 12), area.Y - 12, area.Width + outside + 12, area.Height + 24);
    }

    private TouchComponent Register(int id, int x, int y, int w, int h, int value, TouchOption opt)
    {
        var reach = ReachOf(id);
        var (left, right, top, bottom) = opt?.margin is [var l, var r, var t, var b]
            ? (l, r, t, b) : (reach.Left, reach.Right, reach.Top, reach.Bottom);
        right += id == ID_SLIST && wideRows_ ? 120 : 0;
        var component = AddTouchComponent(id, x - left, y - top, w + left + right, h + top + bottom, value, opt);
        if (component != null)
        {
            component.SetPaint(x, y);
            ShareOverlaps(component);
        }
        return component;
    }

    /// <summary>Frames what the mouse is on.</summary>
    private void DrawHover(Graphics g, int x, int y, int w, int h)
    {
        var (mouseX, mouseY) = Canvas.GetInstance().GetMouse();
        float unit = 100 / scaleRatio_;
        if (new RectF(x, y, w, h).Contains((mouseX - x_) * unit, (mouseY - y_) * unit))
        {
            g.PushOrigin(0, 0, false);
            g.DrawRect2(x, y, w, h, DudeVuziveda.util.Lib.COLOR_MARKER);
            g.PopOrigin();
        }
    }

    private static void DrawArrow(Graphics g, int x, int y, Seb seb, int frame, bool lit)
    {
        seb.Draw(g, x, y, frame, -1);
        if (lit)
        {
            g.PushRenderMode(Graphics.OP_ADD, 128, 255);
            seb.Draw(g, x, y, frame, -1);
            g.PopRenderMode();
        }
    }

    private void DrawSign(Graphics g, int sign, int x, int y, int id, int value) =>
        SurfaceManager.Pictures.DrawSeb(g, x, y, sign, CheckTouch(id, value) ? 1 : 0);
}
