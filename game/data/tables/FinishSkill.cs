namespace data;

/// <summary>The finishing touch that a cook gives to a bowl.</summary>
public partial class FinishSkill : BaseData
{
    public const int TYPE_DEPTH_UP = 0;
    public const int TYPE_FLAVOR = 1;
    public const int TYPE_VOLUME_UP = 2;
    public const int TYPE_VOLUME_DOWN = 3;
    public const int TYPE_CHARISMA = 4;
    public const int TYPE_DIFFICULT = 5;
    public const int TYPE_SALE_PRICE_UP = 6;
    public const int TYPE_SALE_PRICE_DOWN = 7;
    public const int TYPE_MAIN_FLAVOR = 8;
    public const int TYPE_CHARM_UP = 9;
    public const int TYPE_COST_PRICE_DOWN = 10;
    public const int TYPE_END = 11;

    public string name_;
    public int type_, effectMax_;

    /// <summary>The abilities at which it has its full effect; 0 for those that don't matter.</summary>
    public int[] param_;

    public string explain_;

    /// <summary>The events of which one is spoken.</summary>
    public int[] finishTalk_;

    /// <summary>The effect on a bowl, with some chance in it.</summary>
    public int GetValue(RamenRecipe recipe, Clerk c) => throw null;

    public int GetValue(Clerk c) => throw null;

    public int GetParamMaxValue(Clerk c) => throw null;

    public string GetEffectParamStr() => throw null;

    public string GetEffectParamClerk(Clerk c) => throw null;

    public void DrawIcon(Graphics g, float x, float y) => throw null;
}
