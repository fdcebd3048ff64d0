namespace data;

/// <summary>What a clerk adds to a bowl at rallies, festivals and board games.</summary>
public class EventSkill : BaseData
{
    public const int TYPE_SOUP_SOY_SAUCE = 0;
    public const int TYPE_SOUP_MISO = 1;
    public const int TYPE_SOUP_PORK = 2;
    public const int TYPE_SOUP_SALT = 3;
    public const int TYPE_MAIN_RAMEN = 4;
    public const int TYPE_MAIN_OIL = 5;
    public const int TYPE_MAIN_TUKE = 6;
    public const int TYPE_MAIN_HIYASHI = 7;
    public const int TYPE_WOMAN = 8;
    public const int TYPE_MAN = 9;
    public const int TYPE_EAT_SPEED = 10;

    private static readonly string[] EXPLAINS =
    [
        "醤油味 +<0>点", "味噌味 +<0>点", "豚骨味 +<0>点", "塩味 +<0>点", "ラーメン +<0>点", "油そば +<0>点",
        "つけ麺 +<0>点", "冷やし中華 +<0>点", "女性 +<0>点", "男性 +<0>点", "食事時間短縮 <0>%",
    ];

    public string name_ = "";
    public int type_, effect_;

    public bool IsActive(RamenRecipe? recipe, int eventType) => recipe != null && type_ switch
    {
        >= TYPE_SOUP_SOY_SAUCE and <= TYPE_SOUP_SALT => recipe.soup_.GetFeatureIndex() == type_,
        >= TYPE_MAIN_RAMEN and <= TYPE_MAIN_HIYASHI => recipe.mainType_ == type_ - TYPE_MAIN_RAMEN,
        _ => eventType is Clerk.EVENT_RALLY or Clerk.EVENT_FES,
    };

    /// <summary>Which of the bonuses of <see cref="RamenRecipe.GetEventEffect"/> it raises.</summary>
    public int GetCategory() => type_ switch
    {
        TYPE_WOMAN => RamenRecipe.POINT_WOMAN,
        TYPE_MAN => RamenRecipe.POINT_MAN,
        TYPE_EAT_SPEED => RamenRecipe.POINT_EAT,
        _ => RamenRecipe.POINT_MAIN,
    };

    public string GetMoveExplain() => MyFormBase.LT(type_ is TYPE_WOMAN or TYPE_MAN or TYPE_EAT_SPEED ? "大会・フェスで発動" : "大会・フェス・すごろくで発動");

    public string GetExplain() => MyFormBase.LT(EXPLAINS[type_], effect_);

    public void DrawIcon(Graphics g, float x, float y) => IconSheet.Draw(g, apdat_.resCom_, RESCOM_SEB_EVENT_SKILL_ICON, type_, 0, x, y);

    public override void DataLoad(StringArrayStream sa)
    {
        id_ = sa.GetInt();
        name_ = sa.GetString();
        type_ = sa.GetInt();
        effect_ = sa.GetInt();
    }
}
