namespace zanvo.vexa.component;

/// <summary>The picture that a component draws into, if it has one.</summary>
public sealed class UIOffscreen
{
    private readonly UIComponent component_;
    private int order_, density_ = 1;
    private bool enable_;

    internal UIOffscreen(UIComponent component) => component_ = component;

    /// <summary>Null while it isn't enabled or the component is in no container.</summary>
    public Offscreen Object { get; private set; }

    public Image Image => Object?.Image;

    public bool Enable
    {
        get => enable_;
        set => Change(ref enable_, value);
    }

    /// <summary>Pixels for each unit.</summary>
    public int Density
    {
        get => density_;
        set => Change(ref density_, value);
    }

    /// <summary>Lower ones are rendered first.</summary>
    public int Order
    {
        get => order_;
        set => Change(ref order_, value);
    }

    /// <summary>Makes the picture anew, or lets it go if it isn't needed any more.</summary>
    public void ResetOffscreen()
    {
        Object?.Dispose();
        Object = enable_ && component_.ParentContainers.Count > 0
            ? Offscreen.CreateOffscreen(component_.DynamicRender, component_.StaticRender, component_.OffscreenLayout, order_, density_) : null;
    }

    private void Change<T>(ref T setting, T value)
    {
        if (!Equals(setting, value))
        {
            setting = value;
            ResetOffscreen();
        }
    }
}
