namespace main;

/// <summary>A record of its own inside a save.</summary>
public interface ISaved
{
    void Save(OutputStream os);

    /// <summary>Reads exactly what <see cref="Save"/> wrote.</summary>
    void Load(InputStream ism);
}
