using Silk.NET.OpenGL;

namespace Noren.Host;

/// <summary>A texture on the graphics card. One that can be drawn into keeps its colours premultiplied, as blending needs it.</summary>
internal sealed unsafe class GlTexture : ITexture
{
    private readonly GlRenderer renderer;
    private readonly GL gl;
    private readonly uint clipMask;
    private bool smooth, repeat;

    public GlTexture(GlRenderer renderer, GL gl, int width, int height, bool target)
    {
        (this.renderer, this.gl, Width, Height) = (renderer, gl, width, height);
        Id = gl.GenTexture();
        renderer.Bind(this);
        gl.TexImage2D(TextureTarget.Texture2D, 0, InternalFormat.Rgba8, (uint)width, (uint)height, 0,
            PixelFormat.Bgra, PixelType.UnsignedByte, null);
        SetFilter();
        SetWrap();
        if (target)
        {
            clipMask = gl.GenRenderbuffer();
            gl.BindRenderbuffer(RenderbufferTarget.Renderbuffer, clipMask);
            gl.RenderbufferStorage(RenderbufferTarget.Renderbuffer, InternalFormat.Depth24Stencil8, (uint)width, (uint)height);
            Framebuffer = gl.GenFramebuffer();
            renderer.SetTarget(this);
            gl.FramebufferTexture2D(FramebufferTarget.Framebuffer, FramebufferAttachment.ColorAttachment0, TextureTarget.Texture2D, Id, 0);
            gl.FramebufferRenderbuffer(FramebufferTarget.Framebuffer, FramebufferAttachment.DepthStencilAttachment, RenderbufferTarget.Renderbuffer, clipMask);
            renderer.Clear(alpha: 0);
        }
    }

    public uint Id { get; }

    /// <summary>What drawing into the texture binds; 0 if it can't be drawn into.</summary>
    public uint Framebuffer { get; }

    public bool Premultiplied => Framebuffer != 0;

    public int Width { get; }

    public int Height { get; }

    public bool Smooth
    {
        get => smooth;
        set
        {
            if (smooth != value)
            {
                smooth = value;
                SetFilter();
            }
        }
    }

    public bool Repeat
    {
        get => repeat;
        set
        {
            if (repeat != value)
            {
                repeat = value;
                SetWrap();
            }
        }
    }

    public void Write(int x, int y, int width, int height, ReadOnlySpan<uint> argb)
    {
        CheckArea(x, y, width, height, argb.Length);
        if (Premultiplied)
        {
            argb = Array.ConvertAll(argb[..(width * height)].ToArray(), Premultiply);
        }
        renderer.Bind(this);
        fixed (uint* pixels = argb)
        {
            gl.TexSubImage2D(TextureTarget.Texture2D, 0, x, y, (uint)width, (uint)height, PixelFormat.Bgra, PixelType.UnsignedByte, pixels);
        }
    }

    public void Read(int x, int y, int width, int height, Span<uint> argb)
    {
        CheckArea(x, y, width, height, argb.Length);
        renderer.BindForReading(this);
        fixed (uint* pixels = argb)
        {
            gl.ReadPixels(x, y, (uint)width, (uint)height, PixelFormat.Bgra, PixelType.UnsignedByte, pixels);
        }
        if (Premultiplied)
        {
            foreach (ref uint pixel in argb[..(width * height)])
            {
                pixel = Unpremultiply(pixel);
            }
        }
    }

    public void Dispose()
    {
        renderer.Forget(this);
        gl.DeleteTexture(Id);
        if (Framebuffer != 0)
        {
            gl.DeleteFramebuffer(Framebuffer);
            gl.DeleteRenderbuffer(clipMask);
        }
    }

    private static uint Premultiply(uint argb)
    {
        uint a = argb >> 24;
        return a << 24 | Scale(argb >> 16) << 16 | Scale(argb >> 8) << 8 | Scale(argb);

        uint Scale(uint channel) => ((channel & 255) * a + 127) / 255;
    }

    private static uint Unpremultiply(uint argb)
    {
        uint a = argb >> 24;
        return a is 0 or 255 ? argb : a << 24 | Scale(argb >> 16) << 16 | Scale(argb >> 8) << 8 | Scale(argb);

        uint Scale(uint channel) => Math.Min(255, ((channel & 255) * 255 + a / 2) / a);
    }

    private void SetFilter()
    {
        renderer.Bind(this);
        int filter = (int)(smooth ? GLEnum.Linear : GLEnum.Nearest);
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMinFilter, filter);
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMagFilter, filter);
    }

    private void SetWrap()
    {
        renderer.Bind(this);
        int wrap = (int)(repeat ? GLEnum.Repeat : GLEnum.ClampToEdge);
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureWrapS, wrap);
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureWrapT, wrap);
    }

    private void CheckArea(int x, int y, int width, int height, int pixels)
    {
        if (x < 0 || y < 0 || width < 0 || height < 0 || x + width > Width || y + height > Height || pixels < width * height)
        {
            throw new ArgumentException($"The area {x},{y} {width} x {height} doesn't fit a texture of {Width} x {Height} or {pixels} pixels.");
        }
    }
}
