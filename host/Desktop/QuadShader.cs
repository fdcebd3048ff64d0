using System.Numerics;
using Silk.NET.OpenGL;

namespace Noren.Host;

/// <summary>
/// The one shader: a picture or plain colour, tinted, times the corner colours, with pixels dropped by their alpha.
/// Nearly everything needs only picture times colour, so there is a short version of it.
/// </summary>
internal sealed class QuadShader
{
    private const string VertexSource = """
        #version 330 core
        layout(location = 0) in vec2 corner;
        layout(location = 1) in vec2 share;
        layout(location = 2) in vec4 colour;
        uniform vec2 targetSize;
        out vec2 pictureShare;
        out vec4 cornerColour;
        void main()
        {
            gl_Position = vec4(corner * 2.0 / targetSize - 1.0, 0.0, 1.0);
            pictureShare = share;
            cornerColour = colour;
        }
        """;

    private const string ShortSource = """
        #version 330 core
        in vec2 pictureShare;
        in vec4 cornerColour;
        uniform sampler2D picture;
        out vec4 result;
        void main()
        {
            result = texture(picture, pictureShare) * cornerColour;
        }
        """;

    private const string FullSource = """
        #version 330 core
        in vec2 pictureShare;
        in vec4 cornerColour;
        uniform sampler2D picture;
        uniform bool premultiplied;
        uniform vec4 tint;
        uniform bool grey;
        uniform vec2 alphaRange;
        out vec4 result;
        void main()
        {
            vec4 c = texture(picture, pictureShare);
            if (premultiplied && c.a > 0.0) c.rgb /= c.a;
            if (grey) c.rgb = vec3((c.r + c.g + c.b) / 3.0);
            c = vec4(mix(c.rgb, tint.rgb, tint.a), c.a) * cornerColour;
            if (c.a < alphaRange.x || c.a > alphaRange.y) discard;
            result = c;
        }
        """;

    private readonly GL gl;
    private readonly uint shortProgram, fullProgram;
    private readonly int shortTargetSize, fullTargetSize, premultiplied, tint, grey, alphaRange;
    private Vector2 size;
    private uint used;

    public QuadShader(GL gl)
    {
        this.gl = gl;
        shortProgram = Link(ShortSource);
        fullProgram = Link(FullSource);
        shortTargetSize = gl.GetUniformLocation(shortProgram, "targetSize");
        fullTargetSize = gl.GetUniformLocation(fullProgram, "targetSize");
        premultiplied = gl.GetUniformLocation(fullProgram, "premultiplied");
        tint = gl.GetUniformLocation(fullProgram, "tint");
        grey = gl.GetUniformLocation(fullProgram, "grey");
        alphaRange = gl.GetUniformLocation(fullProgram, "alphaRange");
    }

    /// <summary>Takes effect with the next <see cref="Use"/>.</summary>
    public void SetTargetSize(int width, int height) => (size, used) = (new(width, height), 0);

    public void Use(in DrawState state, bool isPremultiplied)
    {
        bool isShort = !isPremultiplied && state is { Tint: 0, Grey: false, AlphaTest: AlphaTest.All };
        uint program = isShort ? shortProgram : fullProgram;
        if (used != program)
        {
            used = program;
            gl.UseProgram(program);
            gl.Uniform2(isShort ? shortTargetSize : fullTargetSize, size);
        }
        if (isShort)
        {
            return;
        }
        uint argb = state.Tint;
        gl.Uniform1(premultiplied, isPremultiplied ? 1 : 0);
        gl.Uniform4(tint, new Vector4(argb >> 16 & 255, argb >> 8 & 255, argb & 255, argb >> 24) / 255);
        gl.Uniform1(grey, state.Grey ? 1 : 0);
        gl.Uniform2(alphaRange, state.AlphaTest switch
        {
            AlphaTest.Visible => new Vector2(0.01f, 2),
            AlphaTest.Opaque => new Vector2(0.99f, 2),
            AlphaTest.Translucent => new Vector2(-1, 0.99f),
            _ => new Vector2(-1, 2),
        });
    }

    private uint Link(string fragmentSource)
    {
        uint program = gl.CreateProgram();
        uint vertex = Compile(ShaderType.VertexShader, VertexSource);
        uint fragment = Compile(ShaderType.FragmentShader, fragmentSource);
        gl.AttachShader(program, vertex);
        gl.AttachShader(program, fragment);
        gl.LinkProgram(program);
        if (gl.GetProgram(program, ProgramPropertyARB.LinkStatus) == 0)
        {
            throw new InvalidOperationException(gl.GetProgramInfoLog(program));
        }
        gl.DeleteShader(vertex);
        gl.DeleteShader(fragment);
        return program;
    }

    private uint Compile(ShaderType type, string source)
    {
        uint shader = gl.CreateShader(type);
        gl.ShaderSource(shader, source);
        gl.CompileShader(shader);
        return gl.GetShader(shader, ShaderParameterName.CompileStatus) != 0
            ? shader
            : throw new InvalidOperationException(gl.GetShaderInfoLog(shader));
    }
}
