using Noren.Host;

namespace zanvo.vexa.ui;

/// <summary>A key of the keyboard went down or up.</summary>
public readonly record struct KeyEvent(int action_, Key keyCode_)
{
    public const int ACTION_DOWN = 0, ACTION_UP = 1;

    public const Key KEYCODE_BACK = Key.Escape, KEYCODE_HOME = Key.Home;

    public int GetAction() => action_;

    public Key GetKeyCode() => keyCode_;
}
