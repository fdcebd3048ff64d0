using System.Numerics;
using Silk.NET.OpenGL;

namespace Noren.Host;

/// <summary>The one shader: a picture or plain colour, tinted, times the corner colours, with pixels dropped by their alpha.</summary>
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

    private const string FragmentSource = """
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
    private readonly int targetSize, premultiplied, tint, grey, alphaRange;

    public QuadShader(GL gl)
    {
        this.gl = gl;
        uint program = gl.CreateProgram();
        uint vertex = Compile(ShaderType.VertexShader, VertexSource);
        uint fragment = Compile(ShaderType.FragmentShader, FragmentSource);
        gl.AttachShader(program, vertex);
        gl.AttachShader(program, fragment);
        gl.LinkProgram(program);
        if (gl.GetProgram(program, ProgramPropertyARB.LinkStatus) == 0)
        {
            throw new InvalidOperationException(gl.GetProgramInfoLog(program));
        }
        gl.DeleteShader(vertex);
        gl.DeleteShader(fragment);
        gl.UseProgram(program);
        targetSize = gl.GetUniformLocation(program, "targetSize");
        premultiplied = gl.GetUniformLocation(program, "premultiplied");
        tint = gl.GetUniformLocation(program, "tint");
        grey = gl.GetUniformLocation(program, "grey");
        alphaRange = gl.GetUniformLocation(program, "alphaRange");
    }

    public void SetTargetSize(int width, int height) => gl.Uniform2(targetSize, (float)width, height);

    public void SetPremultiplied(bool on) => gl.Uniform1(premultiplied, on ? 1 : 0);

    public void SetTint(uint argb) =>
        gl.Uniform4(tint, new Vector4(argb >> 16 & 255, argb >> 8 & 255, argb & 255, argb >> 24) / 255);

    public void SetGrey(bool on) => gl.Uniform1(grey, on ? 1 : 0);

    public void SetAlphaTest(AlphaTest test)
    {
        var (low, high) = test switch
        {
            AlphaTest.Visible => (0.01f, 2f),
            AlphaTest.Opaque => (0.99f, 2f),
            AlphaTest.Translucent => (-1f, 0.99f),
            _ => (-1f, 2f),
        };
        gl.Uniform2(alphaRange, low, high);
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
