namespace zanvo.vexa.ui;

/// <summary>Depths and batches: inside a batch and in targets, depths decide what covers what; in the window, the order of drawing.</summary>
public partial class Graphics
{
    private int batches_;
    private float depth_;

    /// <summary>Where depths are set for what is drawn next.</summary>
    public MeshManager GetMeshManager() => mesh_;

    /// <summary>Draws into the window outside a batch.</summary>
    public bool IsRenderGUIMode() => isGUI_ && batches_ == 0;

    /// <summary>In the window: depths count until the matching <see cref="EndGLRender"/>.</summary>
    public void BeginGLRender(bool clipEnable)
    {
        if (isGUI_)
        {
            batches_++;
            BatchChanged();
            PushClipEnable(clipEnable);
        }
    }

    /// <param name="force">Ends the outer batches too.</param>
    public void EndGLRender(bool force)
    {
        if (batches_ > 0)
        {
            PopClipEnable();
            batches_ = force ? 0 : batches_ - 1;
            BatchChanged();
        }
    }

    /// <summary>The depth of what is drawn next; more is nearer.</summary>
    public void SetDepth(float depth)
    {
        depth_ = depth;
        mesh_.SetDepth((int)(depth * 100), false);
    }

    public float GetDepth() => depth_;

    /// <summary>How finely depths are told apart.</summary>
    public int GetDepthBits() => 24;

    private void BatchChanged()
    {
        mesh_.Settle();
        mesh_.InOrder = batches_ == 0;
    }
}
