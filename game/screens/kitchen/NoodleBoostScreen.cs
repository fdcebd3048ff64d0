namespace form;

/// <summary>Before noodles are made, medals can make success likelier. The form's result is how many; -1: the player went back.</summary>
internal sealed class NoodleBoostScreen(NoodlesRecipe.WorkNoodles noodles) : Screen(SubForm.TYPE_CREATE_NOODLE_ADD)
{
    /// <summary>Percent for each medal.</summary>
    public const int RATIO = 10;

    private const int BACK = 0;

    private readonly Amount medals_ = new(0);
    private readonly Choice buttons_ = new(2) { Current = 1 };
    private readonly Written<int> rate_ = new(rate => $"{rate}%");

    private int Stability => noodles.GetParam(NoodlesMaterial.PARAM_STABILITY);

    protected override void Begin() => Focus = buttons_;

    protected override void Update()
    {
        medals_.Move(Math.Min(Hub.GetMedal(), Math.Max(100 - Stability + RATIO - 1, 0) / RATIO));
        buttons_.Move(2);
        if (buttons_.IsPressed || medals_.IsPressed)
        {
            Form.Pop(buttons_.Current == BACK && Focus == buttons_ ? -1 : medals_.Value);
        }
        else if (Back)
        {
            Form.Pop(-1);
        }
    }

    protected override void Draw(Graphics g)
    {
        var page = Box(g, "製麺準備", 190, 142);
        var rate = page.Top(20, out page);
        rate.Text("アタリ率", color: Palette.Sumi[1]).Text(rate_.Of(Math.Min(Stability + RATIO * medals_.Value, 100)), Graphics.ANCHOR_RIGHT, medals_.Value > 0 ? Palette.Leaf[1] : null, Letters.Figures);
        page.Top(26, out page).Amount(medals_);
        var owned = page.Top(18, out page);
        owned.Left(20).Icon(Icon.Medal);
        owned.Inset(22, 0, 0, 0).Text(Area.Count(Hub.GetMedal()), color: Palette.Cedar[1], letters: Letters.Figures);
        page.Top(16).Centred("1メダルで10%UP!!", Palette.Indigo[1]);
        page.Bottom(Area.BUTTON).Buttons(buttons_, "戻る", "製麺開始");
    }
}
