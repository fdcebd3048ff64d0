namespace zanvo.vexa.component;

/// <summary>A component that draws into a picture of its own, and only when something in it changes.</summary>
public partial class UIComponent
{
    private bool refresh_, refreshAll_;

    /// <summary>While it is set, nobody can ask for a new picture.</summary>
    public static bool RefreshLock { get; set; }

    public UIOffscreen Offscreen { get; }

    public int BackColor { get; set; }

    public bool RenderEnable { get; set; } = true;

    /// <summary>Shows its picture blurred, as the ground for something in front of it. Only for a component that has one.</summary>
    public bool Blur
    {
        get => Offscreen.Object?.Blur ?? false;
        set
        {
            // A picture that was blurred has to be drawn anew.
            refresh_ |= Blur && !value;
            if (Offscreen.Object is { } target)
            {
                target.Blur = value;
            }
        }
    }

    /// <summary>For how many frames it becomes softer still.</summary>
    public int BlurCount
    {
        get => Offscreen.Object?.BlurCount ?? 2;
        set
        {
            if (Offscreen.Object is { } target)
            {
                target.BlurCount = value;
            }
        }
    }

    /// <summary>Asks for a new picture in the next frame.</summary>
    /// <param name="dynamicOnly">The fixed layer stays.</param>
    public void Refresh(bool dynamicOnly = false)
    {
        if (!RefreshLock)
        {
            refresh_ = true;
            refreshAll_ |= !dynamicOnly;
        }
    }

    internal void OffscreenLayout(out int width, out int height, out Image.Format format, out Image.Filter filter)
    {
        (width, height, format, filter) = ((int)size_.Width, (int)size_.Height, Image.Format.ARGB32, Image.Filter.Point);
        OnOffscreenLayout(ref width, ref height, ref format, ref filter);
    }

    internal bool StaticRender(Graphics g, Offscreen offscreen)
    {
        OnStaticRender(g, offscreen);
        return true;
    }

    /// <summary>Draws if there is something new, if there is no picture yet, or while the form is on top.</summary>
    internal bool DynamicRender(Graphics g, Offscreen offscreen)
    {
        OnPreDynamicRender(g, offscreen);
        bool wanted = refresh_ || offscreen.IsEmpty || Form == FormManagerBase.GetInstance()?.GetTopForm();
        if (Form == null || drawCall_ == 0 || !RenderEnable || !wanted)
        {
            return false;
        }
        offscreen.Clear(BackColor);
        if (refreshAll_)
        {
            offscreen.RenderStatics();
        }
        OnDynamicRender(g, offscreen);
        refresh_ = refreshAll_ = false;
        return true;
    }

    protected virtual void OnOffscreenLayout(ref int width, ref int height, ref Image.Format format, ref Image.Filter filter)
    {
    }

    protected virtual void OnStaticRender(Graphics g, Offscreen offscreen)
    {
    }

    protected virtual void OnPreDynamicRender(Graphics g, Offscreen offscreen)
    {
    }

    protected virtual void OnDynamicRender(Graphics g, Offscreen offscreen)
    {
    }
}
