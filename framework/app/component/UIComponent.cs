namespace zanvo.vexa.component;

/// <summary>
/// A part of a screen that lives on between frames: it knows its place, draws itself, takes touches and keys and may hold others.
/// </summary>
public partial class UIComponent : IComponentContainer, IDisposable
{
    /// <summary>Every component that was told to stay and hasn't been let go.</summary>
    private static readonly List<UIComponent> keepComponents_ = [];

    private readonly Keypad keypad_;
    private PointF position_;
    private SizeF size_;
    private bool visible_ = true, keep_;

    public UIComponent(string name = "")
    {
        Name = name;
        keypad_ = new Keypad(this);
        Offscreen = new UIOffscreen(this);
    }

    /// <summary>The component that draws or updates itself at the moment, or null.</summary>
    public static UIComponent Current { get; private set; }

    public string Name { get; }

    public FormBase Form { get; private set; }

    public UIComponent Parent { get; private set; }

    /// <summary>An entry for each time that it was added somewhere and not yet removed.</summary>
    public List<IComponentContainer> ParentContainers { get; } = [];

    /// <summary>It takes touches and is updated.</summary>
    public bool Enable { get; set; }

    /// <summary>Where it was last drawn.</summary>
    public PointF Position
    {
        get => position_;
        set
        {
            position_ = value;
            PositionChanged();
        }
    }

    public SizeF Size
    {
        get => size_;
        set
        {
            size_ = value;
            SizeChanged();
        }
    }

    public bool Visible
    {
        get => visible_;
        set
        {
            visible_ = value;
            VisibleChanged();
        }
    }

    public int Layer { get; set; }

    public DisplayModes DisplayMode { get; internal set; }

    public DisplayModes DefaultDisplayMode { get; set; }

    public int DefaultLayer { get; set; }

    public KeyInputModes KeyInputMode { get; set; }

    /// <summary>Its own keys, or null if it doesn't take them all.</summary>
    public Keypad Keypad => KeyInputMode == KeyInputModes.Modal ? keypad_ : null;

    /// <summary>For whoever made it.</summary>
    public object Tag { get; set; }

    public object Option { get; set; }

    public int ForeColor { get; set; }

    public bool IsDispose { get; private set; }

    /// <summary>It outlives its containers, until <see cref="RemoveKeepComponents"/>.</summary>
    public bool Keep
    {
        get => keep_;
        set
        {
            keep_ = value;
            if (value && !keepComponents_.Contains(this))
            {
                keepComponents_.Add(this);
            }
        }
    }

    public static void RemoveKeepComponents()
    {
        for (int i = keepComponents_.Count - 1; i >= 0; i--)
        {
            var component = keepComponents_[i];
            component.keep_ = false;
            component.Dispose();
        }
        keepComponents_.Clear();
    }

    public void SetPosition(float x, float y, float width, float height)
    {
        Position = new PointF(x, y, 0);
        Size = new SizeF(width, height);
    }

    /// <summary>A floating component goes to the nearest form.</summary>
    public override T AddComponent<T>(T component, DisplayModes mode, int layer) =>
        mode == DisplayModes.Float && FindForm() is { } form ? form.AddComponent(component, mode, layer) : base.AddComponent(component, mode, layer);

    public virtual void Dispose()
    {
        Form?.Components.Remove(this);
        Parent?.Components.Remove(this);
        (Form, Parent) = (null, null);
        if (keep_ || IsDispose)
        {
            return;
        }
        for (int i = Components.Count - 1; i >= 0; i--)
        {
            Components[i].Dispose();
        }
        IsDispose = true;
        OnDispose();
    }

    public override string ToString() => $"{GetType().Name}:{Name}";

    internal void Enter(IComponentContainer container)
    {
        ParentContainers.Add(container);
        OnAddComponent(container);
        Offscreen.ResetOffscreen();
    }

    internal void Leave(IComponentContainer container)
    {
        if (ParentContainers.Remove(container))
        {
            OnRemoveComponent(container);
        }
        if (ParentContainers.Count == 0)
        {
            Dispose();
        }
        Offscreen.ResetOffscreen();
    }

    internal void BelongTo(FormBase form) => Form = form;

    protected override void Own(UIComponent component)
    {
        component.Parent = this;
        component.Form = FindForm() ?? component.Form;
    }

    protected virtual void PositionChanged()
    {
    }

    protected virtual void SizeChanged()
    {
    }

    protected virtual void VisibleChanged()
    {
    }

    /// <summary>It was added to a container.</summary>
    protected virtual void OnAddComponent(IComponentContainer container)
    {
    }

    protected virtual void OnRemoveComponent(IComponentContainer container)
    {
    }

    protected virtual void OnDispose()
    {
    }

    private FormBase FindForm()
    {
        var component = this;
        while (component is { Form: null })
        {
            component = component.Parent;
        }
        return component?.Form;
    }
}
