namespace zanvo.vexa.graphics;

/// <summary>
/// How something is drawn: the picture it takes its colours from, and how these meet what is there. There is one object for
/// each way, from the <see cref="MaterialManager"/>, so that shapes can be told apart by it.
/// </summary>
public sealed class Material
{
    internal Material(string name, in MaterialKey key) => (Name, Key) = (name, key);

    /// <summary>The name of the shader that does it; see <see cref="ShaderBuilder"/>.</summary>
    public string Name { get; }

    /// <summary>Of what lies at one depth, lower ones are drawn first.</summary>
    public int RenderQueue => Key.RenderQueue;

    public bool IsDisposed => Key.Image is { IsDisposed: true };

    /// <summary>Frames since somebody asked for it.</summary>
    internal int NotAccessFrame { get; set; }

    internal MaterialKey Key { get; }

    /// <summary>Null for plain colours.</summary>
    public Image GetImage() => Key.Image;

    public override string ToString() => $"{RenderQueue} {Name}{(Key.Image == null ? "" : " : " + Key.Image.GetName())}";
}

/// <summary>What makes two materials differ.</summary>
internal readonly record struct MaterialKey(Image Image, RenderLook Look, int RenderQueue);

/// <summary>Render mode and blend mode with their numbers, as <see cref="Graphics"/> sets them.</summary>
internal readonly record struct RenderLook(int Operator, int SrcRatio, int DstRatio, int BlendMode, int BlendColor);
