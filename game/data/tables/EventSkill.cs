namespace data;

/// <summary>What a clerk adds to a bowl at rallies, festivals and board games.</summary>
public partial class EventSkill : BaseData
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

    public string name_;
    public int type_, effect_;

    public bool IsActive(RamenRecipe recipe, int eventType) => throw null;

    /// <summary>Which of the bonuses of <see cref="RamenRecipe.GetEventEffect"/> it raises.</summary>
    public int GetCategory() => throw null;

    public string GetMoveExplain() => throw null;

    public string GetExplain() => throw null;

    public void DrawIcon(Graphics g, float x, float y) => throw null;
}
