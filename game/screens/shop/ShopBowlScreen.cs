namespace form;

/// <summary>Chooses what a shop serves its ramen in.</summary>
internal sealed class ShopBowlScreen(StoreInfo shop) : Screen(SubForm.TYPE_SELECT_BOWL)
{
    private const int COUNTER = 116, EXPLANATION = 30;

    private readonly Choice bowls_ = new() { ChoosesFirst = true }, buttons_ = new() { IsQuiet = true };
    private Bowl[] listed_ = [];

    private StoreInfo Shop => shop;

    /// <summary>The other dishes have bowls of their own, which nobody chooses here.</summary>
    public static bool IsNew(Bowl bowl) => bowl is { new_: 0, type_: Bowl.TYPE_RAMEN } && bowl.find_ != 1;

    protected override void Begin()
    {
        var current = Shop.GetRamenBowl();
        listed_ = [.. Hub.bowlList_.Where(bowl => bowl == current || bowl.find_ != 1 && bowl.type_ == Bowl.TYPE_RAMEN)];
        bowls_.Current = Array.IndexOf(listed_, current);
        Focus = bowls_;
    }

    /// <summary>What was seen isn't new any more.</summary>
    protected override void End()
    {
        foreach (var bowl in Hub.bowlList_)
        {
            (bowl.new_, bowl.newDelete_) = (bowl.newDelete_ == 0 ? (sbyte)1 : bowl.new_, 1);
        }
    }

    protected override void Update()
    {
        bowls_.Move(listed_.Length);
        buttons_.Move(1);
        if (bowls_.IsPressed || buttons_.IsPressed)
        {
            Shop.bowlIndex_[Bowl.TYPE_RAMEN] = listed_[bowls_.Current].id_;
            Close();
        }
        else if (Back)
        {
            Close();
        }
    }

    protected override void Draw(Graphics g)
    {
        var page = Window(g, "どんぶり変更");
        var bowl = listed_[bowls_.Shown];
        DrawOnCounter(page.Top(COUNTER, out page), bowl);
        page.Top(EXPLANATION, out page).CentredLines(bowl.explain_);
        page.Bottom(Area.BUTTON, out page).Item(buttons_, 0).Button("この丼にする", isNext: true);
        foreach (var row in page.Inset(0, 0, 0, 4).Paper().Rows(bowls_, Area.ROW))
        {
            DrawName(row, listed_[row.Index]);
        }
    }

    private static void DrawOnCounter(Area counter, Bowl bowl)
    {
        counter.Fill(Palette.Hinoki[1]);
        counter.Inset(1).Fill(Palette.Cream[3]);
        counter.Inset(1, 70, 1, 1).Fill(Palette.Hinoki[3]);
        counter.Inset(1, 70, 1, 1).Top(2).Fill(Palette.Hinoki[4]);
        bowl.Draw(counter.G, counter.X + counter.Width / 2, counter.Y + COUNTER - 14);
        bowl.newDelete_ = 0;
    }

    private void DrawName(Area row, Bowl bowl)
    {
        var line = row.Ground();
        if (bowl == Shop.GetRamenBowl())
        {
            line.Left(16).Icon(Icon.Tick);
        }
        line.Inset(19, 0, 0, 0).Text(bowl.name_, letters: row.IsChosen ? Letters.Bold : null);
        row.Inset(0, 5, 3, 0).Dot(bowl.new_ == 0);
    }
}
