namespace zanvo.vexa.graphics;

/// <summary>Keeps the materials in use, so that equal ways of drawing get the same object.</summary>
public sealed class MaterialManager
{
    /// <summary>A material that nobody asks for in so many frames is forgotten.</summary>
    private const int LIFE = 50;

    private static readonly MaterialManager instance_ = new();

    private readonly Dictionary<MaterialKey, Material> materials_ = [];

    private MaterialManager()
    {
    }

    public static MaterialManager GetInstance() => instance_;

    /// <summary>The material for what a context would draw now.</summary>
    /// <param name="image">Null for plain colours.</param>
    public Material GetMaterial(Graphics g, Image image) => GetMaterial(new MaterialKey(image, g.Look, g.GetRenderQueue()));

    /// <summary>The same way of drawing with another picture.</summary>
    public Material GetMaterial(Material material, Image image) => GetMaterial(material.Key with { Image = image });

    /// <summary>Forgets what wasn't asked for in a while, and what belonged to pictures that are gone. Called once a frame.</summary>
    public void RemoveInvalidMaterials()
    {
        foreach (var (key, material) in materials_)
        {
            if (++material.NotAccessFrame > LIFE || material.IsDisposed)
            {
                materials_.Remove(key);
            }
        }
    }

    public void Clear() => materials_.Clear();

    private Material GetMaterial(in MaterialKey key)
    {
        if (!materials_.TryGetValue(key, out var material))
        {
            materials_[key] = material = new Material(new ShaderBuilder(key).GetName(), key);
        }
        material.NotAccessFrame = 0;
        return material;
    }
}
