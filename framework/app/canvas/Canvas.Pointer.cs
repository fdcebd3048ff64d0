using Noren.Host;

namespace zanvo.vexa.ui;

/// <summary>Mouse, fingers and wheel, as the surfaces get them.</summary>
public sealed partial class Canvas
{
    /// <summary>How far the wheel and the zoom keys spread two fingers: a part of the view's width, a notch or frame.</summary>
    private const float WHEEL_ZOOM = 1 / 24f, KEY_ZOOM = 1 / 96f;

    /// <summary>Notches that the right stick turns in a frame.</summary>
    private const float STICK_NOTCHES = 0.35f;

    private const int RIGHT_ECHO = 4;

    /// <summary>What the pointer did and the surfaces haven't been sent yet.</summary>
    private readonly List<PointerEvent> pointers_ = [];

    /// <summary>A touch of the right mouse button is going on.</summary>
    private bool rightClick_;

    /// <summary>Frames for which what a touch of the right button did is still going on.</summary>
    private int rightEcho_;

    /// <summary>The right mouse button was pressed in this frame to go back.</summary>
    private bool backClick_;

    /// <summary>How far two fingers are apart; 0 for fewer.</summary>
    private float spread_;

    /// <summary>What is pressed now is pressed with the right mouse button.</summary>
    public bool IsRightClick => rightEcho_ > 0;

    /// <summary>Takes in what the pointer did. The application calls this once a frame, before the forms.</summary>
    public void Update()
    {
        foreach (var pointer in Machine.Input.Pointers)
        {
            if (pointer.Kind == PointerKind.Down)
            {
                ForgetPress();
            }
            pointers_.Add(pointer);
        }
        PointByStick();
        SendPointers();
        SendRightClick();
        SendPinch();
        if (ShowsMap())
        {
            SendZoom();
        }
        else
        {
            TurnWheel(Machine.Input.Wheel - Tilt() * STICK_NOTCHES);
        }
    }

    /// <summary>Nobody taps twice in a frame, unless it was a long one and the player impatient.</summary>
    private void ForgetPress()
    {
        int press = pointers_.FindIndex(pointer => pointer.Kind == PointerKind.Down);
        if (press >= 0)
        {
            pointers_.RemoveRange(press, pointers_.Count - press);
        }
    }

    /// <summary>
    /// Ends with the end of a touch: if the next one begins in the same frame, it waits for its own. So does the way of a drag, however quick:
    /// else the touch would go down where that has led, and not on what the player dragged.
    /// </summary>
    private void SendPointers()
    {
        int sent = 0;
        while (sent < pointers_.Count && (sent == 0 || !Waits(pointers_[sent - 1].Kind, pointers_[sent].Kind)))
        {
            var pointer = pointers_[sent++];
            if (pointer.Kind == PointerKind.Down)
            {
                AddTouchEffect(pointer.X, pointer.Y);
            }
            Send((MotionAction)pointer.Kind, pointer.X, pointer.Y);
        }
        pointers_.RemoveRange(0, sent);
    }

    private static bool Waits(PointerKind last, PointerKind next) => last == PointerKind.Up || (last, next) == (PointerKind.Down, PointerKind.Drag);

    /// <summary>The right button touches areas that want it to; anywhere else it leads back.</summary>
    private void SendRightClick()
    {
        var input = Machine.Input;
        backClick_ = false;
        rightEcho_ = rightClick_ ? RIGHT_ECHO : Math.Max(rightEcho_ - 1, 0);
        if (input.MousePressed(MouseButton.Right) && surfaceManager_?.CheckTouchRightComponent(input.MouseX, input.MouseY) == true)
        {
            rightClick_ = true;
            Send(MotionAction.Down, input.MouseX, input.MouseY);
        }
        else if (rightClick_)
        {
            rightClick_ = input.MouseHeld(MouseButton.Right);
            Send(rightClick_ ? MotionAction.Move : MotionAction.Up, input.MouseX, input.MouseY);
        }
        else
        {
            backClick_ = input.MousePressed(MouseButton.Right);
        }
    }

    /// <summary>A second finger ends the touch, also for the finger that stays longer; from then on only the distance of the two counts.</summary>
    private void SendPinch()
    {
        float before = spread_;
        spread_ = 0;
        if (Machine.Input.Fingers is [var a, var b, ..])
        {
            spread_ = MathF.Max(1, MathF.Sqrt((a.X - b.X) * (a.X - b.X) + (a.Y - b.Y) * (a.Y - b.Y)));
            if (before == 0)
            {
                surfaceManager_?.ClearTouchEvent();
            }
            else
            {
                Send(MotionAction.Pinch, a.X, a.Y, spread_ - before);
            }
        }
    }

    /// <summary>The right stick does what the wheel does, as long as it is held.</summary>
    private static float Tilt() => Machine.Input.RightStick.Y is var tilt && MathF.Abs(tilt) > STICK_MIN ? tilt : 0;

    /// <summary>The wheel zooms what lies under the mouse, the keys what is in the middle.</summary>
    private void SendZoom()
    {
        var input = Machine.Input;
        if (input.MouseHeld(MouseButton.Left))
        {
            return;
        }
        float zoom = input.Held(Key.Equals) || input.Held(Key.PadPlus) ? KEY_ZOOM
            : input.Held(Key.Minus) || input.Held(Key.PadMinus) ? -KEY_ZOOM : -Tilt() * KEY_ZOOM;
        if (input.Wheel != 0)
        {
            Send(MotionAction.Pinch, input.MouseX, input.MouseY, input.Wheel * WHEEL_ZOOM * GetWidth());
        }
        else if (zoom != 0)
        {
            Send(MotionAction.Pinch, GetWidth() / 2, GetHeight() / 2, zoom * GetWidth());
        }
    }

    /// <summary>The top form draws a picture of its own, a map, which the wheel zooms instead of scrolling lists. A surface may know better.</summary>
    private bool ShowsMap()
    {
        if (surfaceManager_?.GetSurfaceList() is [var first, ..] && first.GetMouseWheelMode() is not 0 and var mode)
        {
            return mode == SurfaceBase.WHEEL_ZOOMS;
        }
        var form = FormManagerBase.GetInstance()?.GetTopForm();
        foreach (var offscreen in Offscreen.offscreenList_)
        {
            if (form != null && offscreen.GetLayout.Target == form)
            {
                return true;
            }
        }
        return false;
    }

    private void Send(MotionAction action, float x, float y, float pinch = 0) =>
        surfaceManager_?.OnReceiveTouchEvent(new MotionEvent(action, x, y, pinch));
}
