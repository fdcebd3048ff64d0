namespace surface;

/// <summary>Registering touch areas. Only the top form can, but all may draw the bars and signs that belong to theirs.</summary>
public partial class GameView
{
    /// <summary>Registers a touch area over the whole view.</summary>
    public TouchComponent? AddTouch(int id, int value = 0, TouchOption? opt = null) =>
        Register(id, 0, 0, GetGameWidth(), GetGameHeight(), value, opt);

    /// <summary>Registers a touch area where something is drawn, and draws bars and signs; null when another form is on top.</summary>
    public TouchComponent? AddTouch(Graphics g, int id, int x, int y, int w, int h, int value = 0, TouchOption? opt = null)
    {
        // What moves a list or a value says which.
        switch (id)
        {
            case ID_VSCROLLBAR or ID_VSCROLLBAR2:
                (x, y, w, h) = DrawScrollBar(g, id, x, y, w, h, value, opt!);
                break;
            case ID_TRACKBAR:
                (x, y, w, h) = DrawTrackBar(g, x, y, w, h, value, opt!);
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
        NoteHover(id, x, y, w, h, value, opt);
        if (opt?.Check(TouchOption.FLAG_TOUCH_RECT) == true)
        {
            DrawBlinkingFrame(g, x, y, w, h);
        }
        if (opt?.Check(TouchOption.FLAG_TOUCH_LIGHT) == true && CheckTouch(id, value))
        {
            DrawLight(g, x, y, w, h);
        }
        if (opt?.Check(TouchOption.FLAG_MARKER) == true && CheckMarker(id, value) && !IsTouch())
        {
            markerArea_ = (cornerX_ + x, cornerY_ + y, w, h);
        }
        return Register(id, x, y, w, h, value, opt);
    }

    /// <summary>Draws a part of a picture and registers its place.</summary>
    public TouchComponent? AddTouch(
        Graphics g, int id, Image img, int x, int y, int u, int v, int w, int h, int value, TouchOption? opt)
    {
        g.DrawImage(img, x, y, u, v, w, h);
        return AddTouch(g, id, x, y, w, h, value, opt);
    }

    /// <summary>Registers an area that can be dragged. A drag that began there goes on wherever the finger moves.</summary>
    /// <param name="heldFlag">A flag of <see cref="TouchOption"/> that the area has in the meantime.</param>
    public void AddDragTouch(Graphics g, int id, int x, int y, int w, int h, int value = 0, int heldFlag = 0)
    {
        bool held = CheckFirstTouch(id);
        (x, y, w, h) = held ? (-1000, -1000, 2000, 2000) : (x, y, w, h);
        AddTouch(g, id, x, y, w, h, value, TouchOption.Drag(1, 1, held ? TouchOption.FLAG_CANCEL_SCREEN_LIMIT | heldFlag : 0));
    }

    /// <summary>Registers the place of a frame of an animation. The kinds of arrows draw it too.</summary>
    public TouchComponent? AddTouch(Graphics g, int id, int x, int y, Seb seb, int frame, int value = 0, TouchOption? opt = null)
    {
        var box = seb.GetBRect(frame);
        var area = new Rect(x + box.X, y + box.Y, box.Width, box.Height);
        if (id is ID_DLGPAGE or ID_ARROW or ID_ARROWPRESS or ID_ARROWPRESS_2 or ID_ARROWPRESS_3 or ID_ARROW_UD or ID_ARROW_UD_PRESS)
        {
            DrawArrow(g, x, y, seb, frame, CheckTouch(id, value));
            area = RoomAround(area, id, frame, opt != null);
        }
        var component = AddTouch(g, id, area.X, area.Y, area.Width, area.Height, value, opt);
        component?.SetPaint(x + g.GetOriginX(), y + g.GetOriginY(), frame);
        return component;
    }

    /// <summary>Registers an area of a kind that a form adds itself. Buttons light up under the touch.</summary>
    public static TouchComponent? AddTouchExt(Graphics g, int id, float x, float y, float w, float h, int value, TouchOption? opt)
    {
        if (id == ID_DLGCMD)
        {
            opt ??= TouchOption.Create();
            opt.flag |= TouchOption.FLAG_SAME_ID | TouchOption.FLAG_TOUCH_LIGHT;
        }
        return GetInstance().AddTouch(g, id, (int)x, (int)y, (int)w, (int)h, value, opt);
    }

    public static bool CheckHitRect(int x1, int y1, int w1, int h1, int x2, int y2, int w2, int h2) =>
        x1 + w1 >= x2 && x2 + w2 >= x1 && y2 + h2 >= y1 && y1 + h1 >= y2;

    /// <summary>Arrows can be hit beside their picture, mostly on its outer side.</summary>
    /// <param name="frame">0 points to the left, 1 to the right, 2 up, 3 down.</param>
    private static Rect RoomAround(Rect area, int id, int frame, bool narrow)
    {
        if (id is ID_ARROW_UD or ID_ARROW_UD_PRESS)
        {
            return new(area.X - 8, area.Y - (frame == 2 ? 30 : 0), area.Width + 20, area.Height + 30);
        }
        bool left = frame == 0;
        int outside = id switch
        {
            ID_ARROW or ID_ARROWPRESS when !narrow => 72,
            ID_ARROWPRESS_2 or ID_ARROWPRESS_3 => 32,
            _ => 0,
        };
        return outside == 0 ? area : new(area.X - (left ? outside : 12), area.Y - 12, area.Width + outside + 12, area.Height + 24);
    }

    private TouchComponent? Register(int id, int x, int y, int w, int h, int value, TouchOption? opt)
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

    /// <summary>The player chooses by keys or a controller, so that hands and names of keys are shown.</summary>
    public static bool ShowsKeys =>
        Canvas.GetInstance().GetCurrentInputDevice() is Canvas.InputDevices.Keyboard or Canvas.InputDevices.Joystick && !Canvas.GetInstance().IsScreenCursor();

    /// <summary>Whether the mouse is on a place of the form that has the touches.</summary>
    public bool IsUnderMouse(Graphics g, int x, int y, int w, int h) =>
        registTouch && UsesMouse && IsMouseIn(x + g.GetOriginX(), y + g.GetOriginY(), w, h);

    private bool IsMouseIn(int x, int y, int w, int h)
    {
        var (mouseX, mouseY) = Canvas.GetInstance().GetMouse();
        float unit = 100 / scaleRatio_;
        return new RectF(cornerX_ + x, cornerY_ + y, w, h).Contains((mouseX - x_) * unit, (mouseY - y_) * unit);
    }

    private void DrawBlinkingFrame(Graphics g, int x, int y, int w, int h)
    {
        int inset = loopFrame_ / 12 % 2;
        g.PushOrigin(0, 0, false);
        g.DrawRect2(x + inset, y + inset, w - 2 * inset, h - 2 * inset, Palette.Amber[2]);
        g.PopOrigin();
    }

    private static void DrawLight(Graphics g, int x, int y, int w, int h)
    {
        g.PushOrigin(0, 0, false);
        g.PushRenderMode(Graphics.OP_ADD, 64, 255);
        g.FillRect(x, y, w, h, Graphics.WHITE);
        g.PopRenderMode();
        g.PopOrigin();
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
