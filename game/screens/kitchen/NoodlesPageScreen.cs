namespace form;

/// <summary>One kind of noodles.</summary>
internal sealed class NoodlesPageScreen(NoodlesRecipe? made = null, int first = 0, bool isLog = false, bool leadsOn = false)
    : RecipePageScreen<NoodlesRecipe>(SubForm.TYPE_NOODLES_DETAIL, made, first, isLog, leadsOn)
{
    private readonly bool isLog_ = isLog;
    private string flour_ = "", brine_ = "";

    protected override Vector<NoodlesRecipe> List => isLog_ ? Hub.player_.logNoodlesRecipes_ : Hub.player_.noodlesRecipes_;

    /// <summary>Only his own noodles teach him something.</summary>
    protected override int Points => Shown.IsOriginal() ? 2 : 0;

    protected override string Name => Shown.GetName();

    protected override FigureRow[] Figures => FigureRow.Of(Shown, IsNew);

    protected override int More => Area.SLIP;

    protected override void NoteRecords() => Shown.UpdateNewRecord();

    protected override void Read(BowlPortrait portrait)
    {
        portrait.Show(null, Shown);
        (flour_, brine_) = Shown.GetModel() is { } goods ? (LT("市販の麺"), LT("残り <0>", Wholesale.CountOwned(goods))) : (NameOf(Shown.GetWheat()), NameOf(Shown.GetBrine()));
    }

    private static string NameOf(NoodlesMaterial? material) => LT(material?.GetName() ?? "未使用");

    protected override void DrawMore(Area place)
    {
        place.Column(0, 2).Top(Area.SLIP).Slip(flour_).Icon(Icon.Flour);
        place.Column(1, 2).Top(Area.SLIP).Slip(brine_).Icon(Icon.Drop);
    }
}
