namespace game;

/// <summary>A building on a shop map.</summary>
public partial class ShopBuild
{
    /// <summary>Its last cell, which holds it.</summary>
    public ShopChip parentChip_;

    public ShopChip[][] areaChips_;
    public int modelID_;
    public sbyte reverse_ = 1;

    /// <summary>0: under construction.</summary>
    public sbyte build_ = 1;

    public int buildTime_;

    /// <summary>The visits since the last research points.</summary>
    public int pointGetCount_;

    /// <summary>Who stands at each visit point.</summary>
    public HumanCustomer[] visitHuman_;

    /// <summary>The region whose mascots perform here; -1 for none.</summary>
    public int stageRegionID_ = -1;

    /// <summary>The guest shown inside; -1 for none.</summary>
    public int visiterModelID_ = -1, visiterSeb_ = -1, visiterFrame_ = -1;

    public int popular_;

    /// <summary>The cells whose buildings have an effect on this one.</summary>
    public Vector<ShopChip> effect_ = new();

    public Vector<BuildCombo> combo_ = new();

    public ShopBuild()
    {
    }

    public ShopBuild(ShopMap map, ShopChip chip, int modelID, sbyte isBuild) => throw null;

    public ShopBuild(ShopChip chip, int modelID, sbyte isBuild) => throw null;

    public void Build(ShopMap map, ShopChip chip, int modelID, sbyte isBuild, int setArea) => throw null;

    public void SetAreaChips(ShopMap map) => throw null;

    public void SetAreaChips(ShopMap map, int w, int h, bool reverse) => throw null;

    public ChipModel GetModel() => throw null;

    public int GetWidth() => areaChips_[0].Length;

    public int GetHeight() => areaChips_.Length;

    /// <summary>Whether it is still under construction.</summary>
    public bool IsBuild() => build_ == 0;

    public int GetBuildTimeMax() => throw null;

    public int GetBuildFrame() => throw null;

    public int GetVisitEmptyNum() => throw null;

    public int[] GetVisitPos(int index) => throw null;

    public int GetPointGetRatio() => throw null;

    public bool AddPointCount() => throw null;

    public JapanRegion GetStageRegion() => throw null;

    public int GetStageRatio() => throw null;

    public void ResetEffect() => throw null;

    public int GetPopular() => popular_;

    public void UpdateParam() => throw null;

    public void UpdateComb() => throw null;

    public void ClearVisiterInfo() => throw null;

    public void DrawVisit(Graphics g, int x, int y) => throw null;

    public void Dispose() => throw null;

    public void Save(OutputStream os) => throw null;

    public void Load(InputStream ism) => throw null;

    public void loadFinal() => throw null;
}
