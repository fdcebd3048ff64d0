using zanvo.vexa.panel;

namespace zanvo.vexa.form;

/// <summary>Painting: the surfaces draw themselves, and one of them lets the forms draw.</summary>
public partial class FormManagerBase
{
    private readonly Font fontBuf_ = new();

    /// <summary>The last failure of a form's drawing. It is logged once, not in every repaint.</summary>
    private string drawError_;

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
        if (canvas.BeginPaint() is { } g)
        {
            try
            {
                surfaces?.BeginTouchRegist(g);
                surfaces?.Draw(g);
                surfaces?.EndTouchRegist(g);
                FepPanel.Current?.Draw(g);
            }
            finally
            {
                canvas.EndPaint();
                Image.UnuseExpirationImages();
            }
        }
        Drawn();
    }

    /// <summary>
    /// Draws the forms from the lowest to the top one. The surface that holds them calls this while it draws.
    /// A form that fails ends the drawing for this repaint, since it may have left colours, clips and places behind.
    /// </summary>
    public void Draw(Graphics g)
    {
        g.GetFont(fontBuf_);
        try
        {
            for (int i = 0; i < formStack_.Count; i++)
            {
                var form = formStack_[i];
                bool top = i == formStack_.Count - 1;
                if (form.IsAlive() && (top || drawall_ || form.CheckMainWindow()))
                {
                    g.SetFont(fontBuf_);
                    Draw(g, form);
                }
            }
        }
        catch (Exception e) when (e.Message == drawError_)
        {
        }
        catch (Exception e)
        {
            Log.Error("A form can't be drawn", e);
            drawError_ = e.Message;
        }
        drawall_ = false;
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

    private void Draw(Graphics g, FormBase form)
    {
        var surface = SurfaceManagerBase.CurrentSurface;
        bool regist = surface.registTouch;
        surface.registTouch = regist && CanTouch(form);
        currentForm_ = form;
        try
        {
            form.Draw(g);
        }
        finally
        {
            currentForm_ = null;
            surface.registTouch = regist;
        }
    }
}
