using zanvo.vexa.panel;

namespace zanvo.vexa.form;

/// <summary>Painting: the surfaces draw themselves, and one of them lets the forms draw.</summary>
public partial class FormManagerBase
{
    private readonly Font fontBuf_ = new();

    /// <summary>Drawn over everything, or null.</summary>
    private FormBase printForm_;

    /// <summary>The next repaint paints nothing.</summary>
    private bool drawskip_;

    /// <summary>The last failure of a form's drawing. It is logged once, not in every repaint.</summary>
    private string drawError_;

    /// <summary>Raised in every repaint when the surfaces are drawn, for what lies over them. Places are pixels of the view.</summary>
    public event Action<Graphics> SurfacesDrawn;

    /// <summary>Paints the view. Nothing is painted before there are forms.</summary>
    public void OnDraw()
    {
        if (formStack_.Count == 0)
        {
            return;
        }
        PreDraw();
        var canvas = Canvas.GetInstance();
        var surfaces = canvas.GetSurfaceManager();
        surfaces?.AdjustSurfaceLayout();
        if (!drawskip_ && canvas.BeginPaint() is { } g)
        {
            try
            {
                Joystick.UpdateOnceButtons();
                surfaces?.BeginTouchRegist(g);
                surfaces?.Draw(g);
                DrawPrintForm(g);
                surfaces?.EndTouchRegist(g);
                SurfacesDrawn?.Invoke(g);
                canvas.DrawTouchEffect(g);
                canvas.DrawScreenCursor(g);
                FepPanel.Current?.Draw(g);
                DrawProfiler(g, surfaces);
            }
            finally
            {
                canvas.EndPaint();
                Image.UnuseExpirationImages();
                ResourceManager.CloseJarCache();
                MaterialManager.GetInstance().RemoveInvalidMaterials();
            }
        }
        drawskip_ = false;
        Drawn();
    }

    /// <summary>Leaves the last picture on the screen for one more frame.</summary>
    public void DrawSkip() => drawskip_ = true;

    public bool IsDrawSkip() => drawskip_;

    /// <summary>Begins a form that is drawn over all others without being on the stack, and ends the one before. Null for none.</summary>
    public void SetPrintForm(FormBase form)
    {
        printForm_?.Finish();
        printForm_ = form;
        form?.Init();
    }

    /// <summary>
    /// Draws the forms from the lowest to the top one. The surface that holds them calls this while it draws.
    /// A form that fails ends the drawing for this repaint, since it may have left colours, clips and places behind.
    /// </summary>
    public void Draw(Graphics g)
    {
        if (asyncThread_ != null)
        {
            DrawLoading(g, 255, Graphics.BLACK, "Loading");
            return;
        }
        g.GetFont(fontBuf_);
        try
        {
            // What opens above a form that waits isn't shown before the wait is over.
            int top = IsWait() && formStack_.Contains(waitForm_) ? formStack_.IndexOf(waitForm_) : formStack_.Count - 1;
            for (int i = 0; i <= top; i++)
            {
                var form = formStack_[i];
                if (form.IsAlive() && (i == top || drawall_ || form.CheckMainWindow() || ShowsThrough(i, top)))
                {
                    g.SetFont(fontBuf_);
                    Draw(g, form);
                }
            }
            DrawFloating(g);
        }
        catch (Exception e)
        {
            LogOnce("A form can't be drawn", e);
        }
        drawall_ = false;
    }

    private void DrawPrintForm(Graphics g)
    {
        if (printForm_ == null)
        {
            return;
        }
        g.ResetRender();
        try
        {
            printForm_.Draw(g);
        }
        catch (Exception e)
        {
            LogOnce("The form over everything can't be drawn", e);
        }
    }

    private void LogOnce(string text, Exception e)
    {
        if (e.Message != drawError_)
        {
            Log.Error(text, e);
            drawError_ = e.Message;
        }
    }

    /// <summary>Called at the start of every repaint that has forms.</summary>
    protected virtual void PreDraw()
    {
    }

    /// <summary>Called at the end of every repaint that has forms.</summary>
    protected virtual void Drawn()
    {
    }

    /// <summary>Whether what a form draws can be touched: on top it can.</summary>
    protected virtual bool CanTouch(FormBase form) => form == GetTopForm();

    /// <summary>Lets a form draw where its place is.</summary>
    protected virtual void Paint(Graphics g, FormBase form) => form.Draw(g);

    private static void DrawProfiler(Graphics g, SurfaceManagerBase surfaces)
    {
        if (Profiler.Visible && surfaces?.GetSurfaceList() is [var first, ..])
        {
            g.ResetRender();
            Profiler.Draw(g, first.x_, first.y_, first.width_, first.height_);
        }
    }

    private bool ShowsThrough(int form, int top)
    {
        for (int i = form + 1; i <= top; i++)
        {
            if (!formStack_[i].IsShowLowerForm)
            {
                return false;
            }
        }
        return true;
    }

    private void DrawFloating(Graphics g)
    {
        var surface = SurfaceManagerBase.CurrentSurface;
        bool regist = surface.registTouch;
        surface.registTouch = regist && !IsWait();
        foreach (var form in formStack_)
        {
            form.DrawComponents(g, DisplayModes.Float, int.MinValue, int.MaxValue);
        }
        surface.registTouch = regist;
    }

    private void Draw(Graphics g, FormBase form)
    {
        var surface = SurfaceManagerBase.CurrentSurface;
        bool regist = surface.registTouch;
        surface.registTouch = regist && !IsWait() && CanTouch(form);
        currentForm_ = form;
        using var sample = Profiler.Enabled ? Profiler.BeginSample(form.GetTypeName() + ".Draw") : default;
        try
        {
            Paint(g, form);
        }
        finally
        {
            currentForm_ = null;
            surface.registTouch = regist;
        }
    }
}
