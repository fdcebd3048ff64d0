namespace game;

/// <summary>Keeps what follows from the cells up to date, and lets the map live.</summary>
public partial class ShopMap
{
    public override void UpdataMapInfo() => UpdataMapInfo(true);

    public void UpdataMapInfo(bool param) => throw null;

    /// <summary>Works out all effects of buildings and returns what changed: {building's cell, shop or part; changes}.</summary>
    public Vector<object[]> UpdateBuildParam(bool effect) => throw null;

    public override void Frame(int frameCount) => throw null;

    public void MapOneHourProcess() => throw null;

    public int[] GetAllParam(bool isPopular) => throw null;

    public int GetAllParamRate(bool isPopular) => throw null;

    public CacheArray<ShopChip> GetBuildChip(int buildType) => throw null;

    public int GetBuildComboNum(bool reset) => throw null;
}
