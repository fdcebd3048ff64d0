namespace game;

/// <summary>What the bowl is worth. With <c>enemy</c> the pressure of rival shops counts.</summary>
public partial class RamenRecipe
{
    public const int MAIN_PARAM_TASTE = 0;
    public const int MAIN_PARAM_CHARM = 1;
    public const int MAIN_PARAM_DIFFICULT = 2;
    public const int MAIN_PARAM_SALE_PRICE = 3;
    public const int MAIN_PARAM_COST_PRICE = 4;
    public const int MAIN_PARAM_END = 5;

    public static int GetMaxParam() => 9999;

    public void AddParam(int type, int value) => throw null;

    public int GetParam(int type) => GetParam(type, true);

    public int GetParam(int type, bool enemy) => throw null;

    public int GetTaste(bool enemy) => throw null;

    public int GetCharm(bool enemy) => throw null;

    public int GetDifficult() => throw null;

    public int GetSalePrice() => throw null;

    public int GetCostPrice() => throw null;

    public int GetItemParam(int type) => throw null;

    public int GetMainParam(int type, bool enemy) => throw null;

    public int GetClerkSkillValue(int skillType) => throw null;

    public int GetRivalEffectParam(int type) => throw null;

    public bool IsRivalEffectParam(int type) => GetRivalEffectParam(type) > 0;

    public int GetMedalCost() => throw null;
}
