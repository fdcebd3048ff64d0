namespace zanvo.vexa.form;

/// <summary>Changing to another form while a worker ends the old ones and begins the new one, which may load for long.</summary>
public partial class FormManagerBase
{
    /// <summary>Frames a second while a form loads, so that the wheel turns smoothly.</summary>
    private const int LOADING_FPS = 60;

    private const int LOADING_FONT = 8;

    private const float WHEEL_SCALE = 0.13f;

    private bool asyncChange_;
    private volatile JThread asyncThread_;
    private volatile Exception asyncException_;
    private long asyncBeginTime_;

    /// <summary>Draws the view while a form loads, in place of the wheel. It is told how long that takes already.</summary>
    private Action<Graphics, long> asyncMethod_;

    /// <param name="async">A worker runs <see cref="FormBase.Finish"/> and <see cref="FormBase.Init"/>; the player sees a wheel turn.</param>
    public bool ChangeCurrentForm(FormBase form, bool async)
    {
        asyncChange_ = async;
        return ChangeCurrentForm(form);
    }

    public void SetAsyncMethod(Action<Graphics, long> method) => asyncMethod_ = method;

    /// <summary>A worker ends and begins forms, or is about to.</summary>
    public bool IsFormChanging() => asyncThread_ != null || asyncChange_;

    /// <summary>The screen on which something loads.</summary>
    /// <param name="screenAlpha">How much of what is behind it the colour hides; 255 is all.</param>
    public void DrawLoading(Graphics g, int screenAlpha, int screenColor, string text)
    {
        long time = JSystem.CurrentTimeMillis() - asyncBeginTime_;
        if (asyncMethod_ != null)
        {
            asyncMethod_(g, time);
            return;
        }
        var surface = SurfaceManagerBase.CurrentSurface;
        int width = surface.GetGameWidth(), height = surface.GetGameHeight();
        g.PushOrigin(0, 0, false);
        g.PushRenderMode(Graphics.OP_ADD, screenAlpha, 255 - screenAlpha);
        g.FillRect(0, 0, width, height, screenColor);
        g.PopRenderMode();
        g.PushFont(LOADING_FONT);
        if (Zanvolib.resource != null)
        {
            g.PushMatrix(Matrix.ScaleTemporary(WHEEL_SCALE, WHEEL_SCALE, 0, 0));
            Zanvolib.DrawConnectingAnim(g, (int)(width - g.StringWidth(text) / 2 - 4), height - 20, false);
            g.PopMatrix();
        }
        g.DrawString2(text, width - 4, height - 4 - LOADING_FONT, Graphics.ANCHOR_RIGHT, Graphics.WHITE);
        g.PopFont();
        g.PopOrigin();
    }

    /// <summary>Ends and begins forms: here, or on a worker if the change asks for it.</summary>
    /// <returns>False while a worker does.</returns>
    private bool EndAndBeginForms()
    {
        if (asyncException_ is { } failure)
        {
            asyncException_ = null;
            throw new InvalidOperationException("A form couldn't begin", failure);
        }
        if (asyncChange_ && asyncThread_ == null)
        {
            (asyncChange_, asyncBeginTime_) = (false, JSystem.CurrentTimeMillis());
            asyncThread_ = new JThread(ChangeForms);
            asyncThread_.Start();
        }
        if (asyncThread_ != null)
        {
            return false;
        }
        FinishForms();
        InitForms();
        return true;
    }

    private void ChangeForms()
    {
        try
        {
            FinishForms();
            InitForms();
        }
        catch (Exception e) when (e is not ThreadEndException)
        {
            asyncException_ = e;
        }
        finally
        {
            asyncThread_ = null;
        }
    }
}
