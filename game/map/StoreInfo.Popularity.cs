namespace game;

/// <summary>Popularity and charisma, and the gauge that ends in a rush.</summary>
public partial class StoreInfo
{
    /// <summary>What the buildings around it add, and where they stand.</summary>
    public int effectPopular_, effectCharisma_;
    public Vector<ShopChip> effectChips_ = new();

    /// <summary>By parameter: {value, value at the last decay, time to the next}.</summary>
    public int[][] storeParam_ = [new int[3], new int[3]];

    /// <summary>The gauge, or the hours that a rush still lasts.</summary>
    public int popularValue_;

    /// <summary>0: the gauge fills, 1: a rush is about to begin, 2: a rush.</summary>
    public int popularStep_;

    public int popularFrame_;

    /// <summary>The points that fly to the gauge, as {time}.</summary>
    public Vector<int[]> popularScr_ = new();

    public int GetStoreParam(int type) => throw null;

    public int GetStoreParamPopularLow() => throw null;

    public int GetStoreParamCharismaLow() => throw null;

    public void AddStoreParamPopular(int point) => throw null;

    public void AddStoreParam(int type, int add) => throw null;

    public void ResetEffect() => throw null;

    public void UpdateParam() => throw null;

    public int GetStorePartsEffect(int type) => throw null;

    public void AddPopular(int point) => throw null;

    public void ExeFever() => throw null;

    public bool IsFever() => popularStep_ == 2 && popularValue_ > 0;

    public int GetStorePopularMax() => throw null;

    public void DrawPopularGauge(Graphics g, int ofsX, int ofsY) => throw null;
}
