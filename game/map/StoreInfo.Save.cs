namespace game;

/// <summary>The shop's part of a saved game.</summary>
public partial class StoreInfo
{
    public void Save(OutputStream os) => throw null;

    public void Load(InputStream ism, ShopMap map) => throw null;

    public void LoadFinal() => throw null;
}
