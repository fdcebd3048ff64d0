using Silk.NET.OpenGL;

namespace Noren.Host;

/// <summary>
/// Paints with OpenGL 3.3. Corners are streamed through one large buffer, all quads share one list of indices,
/// and the card is told only what differs from the batch before.
/// </summary>
internal sealed unsafe class GlRenderer : IRenderer
{
    /// <summary>As many quads as 16-bit indices reach.</summary>
    private const int QuadsPerCall = 65536 / 4;

    private readonly GL gl;
    private readonly QuadShader shader;
    private readonly GlTexture white;
    private readonly uint reader;
    private GlTexture view;

    private int capacity = 1 << 17;
    private int used;

    private GlTexture? target;
    private GlTexture? bound;
    private DrawState current;

    public GlRenderer(GL gl, int viewWidth, int viewHeight)
    {
        this.gl = gl;
        MaxTextureSize = gl.GetInteger(GetPName.MaxTextureSize);
        shader = new(gl);
        CreateBuffers();
        reader = gl.GenFramebuffer();
        gl.PixelStore(PixelStoreParameter.UnpackAlignment, 4);
        gl.Enable(EnableCap.Blend);
        white = new(this, gl, 1, 1, target: false);
        white.Write(0, 0, 1, 1, [0xFFFFFFFF]);
        ApplyAll();
        view = CreateView(viewWidth, viewHeight);
    }

    public int MaxTextureSize { get; }

    public ITexture CreateTexture(int width, int height, bool target = false)
    {
        ArgumentOutOfRangeException.ThrowIfNegativeOrZero(width);
        ArgumentOutOfRangeException.ThrowIfNegativeOrZero(height);
        ArgumentOutOfRangeException.ThrowIfGreaterThan(Math.Max(width, height), MaxTextureSize);
        return new GlTexture(this, gl, width, height, target);
    }

    public void Draw(ITexture? target, ReadOnlySpan<Vertex> corners, ReadOnlySpan<Batch> batches)
    {
        if (corners.IsEmpty)
        {
            return;
        }
        SetTarget((GlTexture?)target ?? view);
        int first = Upload(corners);
        foreach (ref readonly var batch in batches)
        {
            Apply(in batch.State);
            for (int quad = 0; quad < batch.QuadCount; quad += QuadsPerCall)
            {
                int count = Math.Min(QuadsPerCall, batch.QuadCount - quad);
                gl.DrawElementsBaseVertex(PrimitiveType.Triangles, (uint)(count * 6), DrawElementsType.UnsignedShort, null,
                    first + (batch.FirstQuad + quad) * 4);
            }
        }
    }

    /// <summary>Gives the view a new size; its picture is black until the next one is painted.</summary>
    public void ResizeView(int width, int height)
    {
        if (width != view.Width || height != view.Height)
        {
            view.Dispose();
            view = CreateView(width, height);
        }
    }

    public Picture ReadView()
    {
        var picture = new Picture(view.Width, view.Height);
        view.Read(0, 0, view.Width, view.Height, picture.Pixels);
        return picture;
    }

    /// <summary>Copies the view into the window, whose rows count from below, and paints the rest in a quiet colour.</summary>
    public void ShowView(int x, int y, int windowHeight)
    {
        target = null;
        SetClip(default);
        SetMask(Mask.Ignore);
        gl.BindFramebuffer(FramebufferTarget.DrawFramebuffer, 0);
        gl.BindFramebuffer(FramebufferTarget.ReadFramebuffer, view.Framebuffer);
        gl.ClearColor(0x1E / 255f, 0x18 / 255f, 0x36 / 255f, 1);
        gl.Clear(ClearBufferMask.ColorBufferBit);
        int top = windowHeight - y;
        gl.BlitFramebuffer(0, 0, view.Width, view.Height, x, top, x + view.Width, top - view.Height,
            ClearBufferMask.ColorBufferBit, BlitFramebufferFilter.Nearest);
    }

    internal void SetTarget(GlTexture texture)
    {
        if (target == texture)
        {
            return;
        }
        target = texture;
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, texture.Framebuffer);
        gl.Viewport(0, 0, (uint)texture.Width, (uint)texture.Height);
        shader.SetTargetSize(texture.Width, texture.Height);
        // The same blend has other factors in the view than elsewhere.
        SetBlend(current.Blend);
    }

    /// <summary>Makes the current target black and its mask empty.</summary>
    internal void Clear(float alpha)
    {
        SetClip(default);
        SetMask(Mask.Ignore);
        gl.ClearColor(0, 0, 0, alpha);
        gl.Clear(ClearBufferMask.ColorBufferBit | ClearBufferMask.StencilBufferBit);
    }

    internal void Bind(GlTexture texture)
    {
        if (bound != texture)
        {
            bound = texture;
            gl.BindTexture(TextureTarget.Texture2D, texture.Id);
        }
    }

    internal void BindForReading(GlTexture texture)
    {
        target = null;
        gl.BindFramebuffer(FramebufferTarget.ReadFramebuffer, reader);
        gl.FramebufferTexture2D(FramebufferTarget.ReadFramebuffer, FramebufferAttachment.ColorAttachment0, TextureTarget.Texture2D, texture.Id, 0);
    }

    /// <summary>The texture is going; its number may be given to another one.</summary>
    internal void Forget(GlTexture texture)
    {
        bound = bound == texture ? null : bound;
        target = target == texture ? null : target;
    }

    private GlTexture CreateView(int width, int height)
    {
        var texture = new GlTexture(this, gl, width, height, target: true);
        Clear(alpha: 1);
        // So that the next drawing looks up the factors of the view.
        target = null;
        return texture;
    }

    private void CreateBuffers()
    {
        gl.BindVertexArray(gl.GenVertexArray());
        gl.BindBuffer(BufferTargetARB.ArrayBuffer, gl.GenBuffer());
        gl.BufferData(BufferTargetARB.ArrayBuffer, (nuint)(capacity * sizeof(Vertex)), null, BufferUsageARB.StreamDraw);
        uint stride = (uint)sizeof(Vertex);
        gl.VertexAttribPointer(0, 2, VertexAttribPointerType.Float, false, stride, (void*)0);
        gl.VertexAttribPointer(1, 2, VertexAttribPointerType.Float, false, stride, (void*)8);
        gl.VertexAttribPointer(2, 4, VertexAttribPointerType.UnsignedByte, true, stride, (void*)16);
        for (uint attribute = 0; attribute < 3; attribute++)
        {
            gl.EnableVertexAttribArray(attribute);
        }

        ushort[] indices = new ushort[QuadsPerCall * 6];
        ReadOnlySpan<int> triangles = [0, 1, 2, 0, 2, 3];
        for (int i = 0; i < indices.Length; i++)
        {
            indices[i] = (ushort)(i / 6 * 4 + triangles[i % 6]);
        }
        gl.BindBuffer(BufferTargetARB.ElementArrayBuffer, gl.GenBuffer());
        fixed (ushort* data = indices)
        {
            gl.BufferData(BufferTargetARB.ElementArrayBuffer, (nuint)(indices.Length * sizeof(ushort)), data, BufferUsageARB.StaticDraw);
        }
    }

    /// <summary>Appends the corners to the stream and answers with the number of the first one.</summary>
    private int Upload(ReadOnlySpan<Vertex> corners)
    {
        if (used + corners.Length > capacity)
        {
            // The card keeps the old memory until it has drawn from it.
            capacity = Math.Max(capacity, corners.Length);
            gl.BufferData(BufferTargetARB.ArrayBuffer, (nuint)(capacity * sizeof(Vertex)), null, BufferUsageARB.StreamDraw);
            used = 0;
        }
        int first = used;
        used += corners.Length;
        void* stream = gl.MapBufferRange(BufferTargetARB.ArrayBuffer, first * sizeof(Vertex), (nuint)(corners.Length * sizeof(Vertex)),
            MapBufferAccessMask.WriteBit | MapBufferAccessMask.InvalidateRangeBit | MapBufferAccessMask.UnsynchronizedBit);
        corners.CopyTo(new(stream, corners.Length));
        gl.UnmapBuffer(BufferTargetARB.ArrayBuffer);
        return first;
    }

    private void Apply(in DrawState state)
    {
        var texture = (GlTexture?)state.Texture ?? white;
        Bind(texture);
        shader.Use(in state, texture.Premultiplied);
        if (state.Blend != current.Blend)
        {
            SetBlend(state.Blend);
        }
        if (state.Mask != current.Mask)
        {
            SetMask(state.Mask);
        }
        if (state.ClipX != current.ClipX || state.ClipY != current.ClipY || state.ClipWidth != current.ClipWidth || state.ClipHeight != current.ClipHeight)
        {
            SetClip(in state);
        }
        current = state;
    }

    /// <summary>Tells the card everything once; from then on <see cref="Apply"/> tells the differences.</summary>
    private void ApplyAll()
    {
        SetBlend(Blend.None);
        SetMask(Mask.Ignore);
        SetClip(default);
    }

    private void SetBlend(Blend blend)
    {
        current.Blend = blend;
        var (colour, below, alpha, alphaBelow) = blend switch
        {
            Blend.None => (BlendingFactor.SrcAlpha, BlendingFactor.Zero, BlendingFactor.One, BlendingFactor.Zero),
            Blend.Alpha => (BlendingFactor.SrcAlpha, BlendingFactor.OneMinusSrcAlpha, BlendingFactor.One, BlendingFactor.OneMinusSrcAlpha),
            Blend.Add => (BlendingFactor.SrcAlpha, BlendingFactor.One, BlendingFactor.One, BlendingFactor.One),
            Blend.Dim => (BlendingFactor.Zero, BlendingFactor.OneMinusSrcAlpha, BlendingFactor.Zero, BlendingFactor.One),
            _ => (BlendingFactor.SrcAlpha, BlendingFactor.One, BlendingFactor.Zero, BlendingFactor.One),
        };
        if (target == view)
        {
            // Textures keep alpha and premultiplied colours; the view is always opaque.
            colour = blend == Blend.None ? BlendingFactor.One : colour;
            (alpha, alphaBelow) = (BlendingFactor.Zero, BlendingFactor.One);
        }
        gl.BlendFuncSeparate(colour, below, alpha, alphaBelow);
        gl.BlendEquationSeparate(
            blend == Blend.Subtract ? BlendEquationModeEXT.FuncReverseSubtract : BlendEquationModeEXT.FuncAdd, BlendEquationModeEXT.FuncAdd);
    }

    private void SetMask(Mask mask)
    {
        current.Mask = mask;
        if (mask == Mask.Ignore)
        {
            gl.Disable(EnableCap.StencilTest);
        }
        else
        {
            gl.Enable(EnableCap.StencilTest);
        }
        bool writes = mask is Mask.Set or Mask.Clear;
        gl.ColorMask(!writes, !writes, !writes, !writes);
        gl.StencilFunc(writes ? StencilFunction.Always : StencilFunction.Equal, mask == Mask.Clear ? 0 : 1, 0xFF);
        gl.StencilOp(StencilOp.Keep, StencilOp.Keep, writes ? StencilOp.Replace : StencilOp.Keep);
    }

    private void SetClip(in DrawState state)
    {
        (current.ClipX, current.ClipY, current.ClipWidth, current.ClipHeight) = (state.ClipX, state.ClipY, state.ClipWidth, state.ClipHeight);
        if (state is { ClipX: 0, ClipY: 0, ClipWidth: 0, ClipHeight: 0 })
        {
            gl.Disable(EnableCap.ScissorTest);
            return;
        }
        gl.Enable(EnableCap.ScissorTest);
        gl.Scissor(state.ClipX, state.ClipY, (uint)Math.Max((short)0, state.ClipWidth), (uint)Math.Max((short)0, state.ClipHeight));
    }
}
