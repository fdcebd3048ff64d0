using Noren.Host;

namespace zanvo.vexa.ui;

/// <summary>Depths, queues and batches: inside a batch and in targets, they decide what covers what; in the window, the order of drawing.</summary>
public partial class Graphics
{
    private readonly List<MeshManager> meshes_ = [];
    private readonly Stack<int> renderQueueStack_ = new();
    private readonly Stack<float> depthOffsetStack_ = new();
    private int batches_;
    private float depth_, depthOffset_, depthScale_ = 100;

    public bool IsGUI() => isGUI_;

    /// <summary>Where depths are set for what is drawn next.</summary>
    public MeshManager GetMeshManager() => mesh_;

    public MeshManager GetMeshManager(int id) => meshes_[id];

    internal int MeshManagerCount => meshes_.Count;

    /// <summary>Draws into another of the context's pictures, which lie one over the other; there are as many as are asked for.</summary>
    public void SetCurrentMeshManager(int id)
    {
        while (meshes_.Count <= id)
        {
            meshes_.Add(new MeshManager(this) { InOrder = IsRenderGUIMode() });
        }
        mesh_ = meshes_[id];
        mesh_.Close();
    }

    /// <summary>Draws into the window outside a batch.</summary>
    public bool IsRenderGUIMode() => isGUI_ && batches_ == 0;

    public bool IsGLRender() => batches_ > 0;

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

    /// <summary>In a batch: what is drawn from here on covers everything before.</summary>
    public void FlushGLRender()
    {
        if (batches_ > 0)
        {
            Settle();
        }
    }

    /// <summary>Fills the whole target with a colour, takes the figure clip away, or lets what follows cover everything before.</summary>
    /// <param name="color">-1 is black.</param>
    public void GLClear(bool clearDepth, bool clearColor, bool clearStencil, int color)
    {
        if (clearDepth)
        {
            Settle();
        }
        if (clearStencil)
        {
            FillMask(Mask.Clear, (0, 0, width_, height_));
        }
        if (clearColor)
        {
            Fill(default, (0, 0, width_, height_), color == -1 ? BLACK : color);
        }
    }

    /// <summary>The depth of what is drawn next; more is nearer.</summary>
    public void SetDepth(float depth)
    {
        depth_ = depth;
        UpdateDepth();
    }

    public float GetDepth() => depth_;

    /// <summary>Added to every depth that is set from now on.</summary>
    public void SetDepthOffset(float offset)
    {
        depthOffset_ = offset;
        SetDepth(0);
    }

    public float GetDepthOffset() => depthOffset_;

    public void PushDepthOffset() => depthOffsetStack_.Push(depthOffset_);

    /// <summary>Adds to the offset.</summary>
    public void PushDepthOffset(float offset)
    {
        PushDepthOffset();
        depthOffset_ += offset;
        mesh_.SetDepth((int)(depthScale_ * depthOffset_), false);
    }

    /// <summary>The offset counts from the next depth on.</summary>
    public void PopDepthOffset() => depthOffset_ = depthOffsetStack_.TryPop(out float offset) ? offset : depthOffset_;

    /// <summary>How many steps there are from one depth to the next.</summary>
    public void SetDepthScale(float scale) => depthScale_ = scale;

    /// <summary>How finely depths are told apart.</summary>
    public int GetDepthBits() => Offscreen.GetDepthBits();

    /// <summary>Of what lies at one depth, lower queues are drawn first. The usual one is 0.</summary>
    public void SetRenderQueue(int queue) => mesh_.RenderQueue = queue;

    public int GetRenderQueue() => mesh_.RenderQueue;

    public void PushRenderQueue() => renderQueueStack_.Push(mesh_.RenderQueue);

    public void PushRenderQueue(int queue)
    {
        PushRenderQueue();
        SetRenderQueue(queue);
    }

    public void PopRenderQueue()
    {
        if (renderQueueStack_.TryPop(out int queue))
        {
            SetRenderQueue(queue);
        }
    }

    /// <summary>Notes what is drawn until <see cref="EndMeshRecord"/>, so that it can be taken out of a fixed layer again.</summary>
    public void BeginMeshRecord() => record_ = new MeshRecord(mesh_);

    public MeshRecord EndMeshRecord()
    {
        var record = record_;
        record_ = null;
        mesh_.Record = 0;
        return record;
    }

    private void UpdateDepth() => mesh_.SetDepth((int)(depthScale_ * (depthOffset_ + depth_)), false);

    private void ResetDepth()
    {
        renderQueueStack_.Clear();
        depthOffsetStack_.Clear();
        (depth_, depthOffset_) = (0, 0);
        mesh_ = meshes_[0];
        SetRenderQueue(0);
    }

    private void BatchChanged()
    {
        Settle();
        foreach (var mesh in meshes_)
        {
            mesh.InOrder = batches_ == 0;
        }
    }

    /// <summary>Whatever is drawn from here on covers everything before. In the window the pictures of a context become one.</summary>
    private void Settle()
    {
        for (int i = 1; isGUI_ && i < meshes_.Count; i++)
        {
            meshes_[0].Take(meshes_[i]);
        }
        (isGUI_ ? meshes_[0] : mesh_).Settle();
    }
}
