namespace game;

/// <summary>The map's part of a saved game.</summary>
public partial class ShopMap
{
    public void Save(OutputStream os) => throw null;

    public void Load(InputStream ism) => throw null;

    /// <summary>Ties the loaded cells, shops and walkers together once all of them are there.</summary>
    public void LoadFinal() => throw null;
}
