using Noren.Host;

namespace zanvo.vexa.ui;

/// <summary>A pointer that a stick moves, for what no button reaches. It touches and hovers as the mouse does.</summary>
public sealed partial class Canvas
{
    public const int CONTROLLER_TYPE_JOYSTICK = 0, CONTROLLER_TYPE_SCREENCURSOR = 2;

    /// <summary>Pixels that stay free at the edges, and the part of the view's width that it crosses in a frame.</summary>
    private const int SIDE_LIMIT = 8, WIDTH_PER_FRAME = 32;

    /// <summary>So many pixels a mouse moves that is only clicked.</summary>
    private const int TREMBLE = 6;

    /// <summary>A stick at rest isn't quite in its middle.</summary>
    private const float DEAD_ZONE = 0.1f;

    private int controllerType_;
    private (float X, float Y) screenCursor_;
    private bool cursorHeld_;

    /// <summary>The stick moves a pointer, and not the choice.</summary>
    public bool IsScreenCursor() => controllerType_ == CONTROLLER_TYPE_SCREENCURSOR;

    /// <summary>Takes the pointer out or puts it away.</summary>
    public void ChangeControllerType() => SetControllerType(IsScreenCursor() ? CONTROLLER_TYPE_JOYSTICK : CONTROLLER_TYPE_SCREENCURSOR);

    public void SetControllerType(int controllerType)
    {
        if (controllerType == CONTROLLER_TYPE_SCREENCURSOR && !IsScreenCursor())
        {
            SetScreenCursor(GetWidth() / 2, GetHeight() / 2);
        }
        controllerType_ = controllerType;
    }

    public void SetScreenCursor(float x, float y) =>
        screenCursor_ = (Math.Clamp(x, SIDE_LIMIT, GetWidth() - SIDE_LIMIT), Math.Clamp(y, SIDE_LIMIT, GetHeight() - SIDE_LIMIT));

    /// <summary>Where the mouse is, or the pointer in its place, in pixels of the view.</summary>
    public (float X, float Y) GetMouse() => IsScreenCursor() ? screenCursor_ : (Machine.Input.MouseX, Machine.Input.MouseY);

    /// <summary>Whether the mouse rests where it was. No hand holds it still to a pixel while it clicks.</summary>
    public bool IsMouseStillAt((float X, float Y) place) => GetMouse() is var (x, y) && Math.Abs(x - place.X) <= TREMBLE && Math.Abs(y - place.Y) <= TREMBLE;

    /// <summary>Something is pointed at: what lies there shows that it can be pressed.</summary>
    public bool IsPointing() => IsScreenCursor() || lastInputDevice_ is InputDevices.Mouse or InputDevices.Unknown;

    /// <summary>Draws the pointer over everything.</summary>
    public void DrawScreenCursor(Graphics g)
    {
        if (IsScreenCursor() && Zanvolib.resource != null)
        {
            float scale = IApplication.GetCurrentApp().GetScaleRatio() / 100;
            g.ResetRender();
            g.PushMatrix(Matrix.ScaleTemporary(scale, scale, 0, 0));
            Zanvolib.ScreenCursor.Draw(g, (int)screenCursor_.X, (int)screenCursor_.Y, cursorHeld_ ? 1 : 0, Zanvolib.SCREEN_CURSOR_FINGER);
            g.PopMatrix();
        }
    }

    /// <summary>Moves the pointer and lets it press. Who takes the mouse or touches the screen needs it no more.</summary>
    private void PointByStick()
    {
        if (!IsScreenCursor())
        {
            return;
        }
        var before = screenCursor_;
        SetScreenCursor(before.X + WayOf(Machine.Input.Stick.X, PadButton.Left, PadButton.Right), before.Y + WayOf(Machine.Input.Stick.Y, PadButton.Up, PadButton.Down));
        bool alsoPresses = FormManagerBase.GetInstance()?.GetTopForm()?.JoystickYKeycode == Key.PadEnter;
        bool held = Machine.Input.Held(BUTTONS[GetJoystickKeyOK()].Button) || alsoPresses && Machine.Input.Held(PadButton.West), ends = !held && cursorHeld_;
        if (held || ends)
        {
            var kind = ends ? PointerKind.Up : cursorHeld_ ? PointerKind.Drag : PointerKind.Down;
            if (kind != PointerKind.Drag || before != screenCursor_)
            {
                pointers_.Add(new(kind, screenCursor_.X, screenCursor_.Y));
            }
        }
        cursorHeld_ = held;
        if (lastInputDevice_ is InputDevices.Mouse or InputDevices.Touch && !held)
        {
            SetControllerType(CONTROLLER_TYPE_JOYSTICK);
        }
    }

    /// <summary>A little push moves it much slower; the buttons move it by a few pixels.</summary>
    private float WayOf(float stick, PadButton back, PadButton forth)
    {
        float push = MathF.Abs(stick) > DEAD_ZONE ? stick * MathF.Abs(stick) : 0;
        push += (Machine.Input.Held(forth) ? 0.25f : 0) - (Machine.Input.Held(back) ? 0.25f : 0);
        return push * GetWidth() / WIDTH_PER_FRAME;
    }
}
