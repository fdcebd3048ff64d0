namespace form;

/// <summary>One soup, with what it was boiled from.</summary>
internal sealed class SoupPageScreen(SoupRecipe? made = null, int first = 0, bool isLog = false, bool leadsOn = false)
    : RecipePageScreen<SoupRecipe>(SubForm.TYPE_SOUP_DETAIL, made, first, isLog, leadsOn)
{
    private readonly bool isLog_ = isLog;
    private readonly Choice pairs_ = new() { IsQuiet = true };
    private readonly SoupIngredients ingredients_ = new();

    protected override Vector<SoupRecipe> List => isLog_ ? Hub.player_.logSoupRecipe_ : Hub.player_.soupRecipe_;

    protected override int Points => Shown.AvailableMaterialNum();

    protected override string Name => Shown.GetName();

    protected override FigureRow[] Figures => FigureRow.Of(Shown, IsNew);

    protected override int More => SoupIngredients.HEIGHT;

    protected override void NoteRecords() => Shown.UpdateNewRecord();

    protected override void Read(BowlPortrait portrait)
    {
        portrait.Show(Shown, null);
        ingredients_.Show(Shown);
    }

    protected override void Update()
    {
        pairs_.Move(1);
        if (pairs_.IsPressed || Pressed(Canvas.KEY_3))
        {
            Show(new SoupPairsScreen(SoupPair.Find(Shown)));
            return;
        }
        base.Update();
    }

    protected override void DrawMore(Area place) => ingredients_.Draw(place, pairs_);
}
