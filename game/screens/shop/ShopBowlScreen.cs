namespace form;

/// <summary>Chooses what a shop serves its ramen in.</summary>
internal sealed class ShopBowlScreen(StoreInfo shop) : Screen(SubForm.TYPE_SELECT_BOWL)
{
    /// <summary>The counter's least height; a short list leaves it more.</summary>
    private const int COUNTER = 116;

    private const int EXPLANATION = 30;

    private readonly Choice bowls_ = new() { ChoosesFirst = true }, buttons_ = new() { IsQuiet = true };
    private Bowl[] listed_ = [];
    private BowlPortrait portrait_ = null!;
    private Bowl? served_;

    private StoreInfo Shop => shop;

    /// <summary>The other dishes have bowls of their own, which nobody chooses here.</summary>
    public static bool IsNew(Bowl bowl) => bowl is { new_: 0, type_: Bowl.TYPE_RAMEN } && bowl.find_ != 1;

    private bool IsUsed(Bowl bowl) => bowl == Shop.GetRamenBowl();

    protected override void Begin()
    {
        var current = Shop.GetRamenBowl();
        listed_ = [.. Hub.bowlList_.Where(bowl => bowl == current || bowl.find_ != 1 && bowl.type_ == Bowl.TYPE_RAMEN)];
        bowls_.Current = Array.IndexOf(listed_, current);
        Focus = bowls_;
        portrait_ = new();
    }

    /// <summary>What was seen isn't new any more.</summary>
    protected override void End()
    {
        portrait_.Dispose();
        MarkedData.EndNewMarks(Hub.bowlList_);
    }

    protected override void Update()
    {
        bowls_.Move(listed_.Length);
        buttons_.Move(1);
        if ((bowls_.IsPressed || buttons_.IsPressed) && !IsUsed(listed_[bowls_.Current]))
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
        bool isUsed = IsUsed(listed_[bowls_.Current]);
        int list = listed_.Length * Area.ROW + 2 * Area.GAP;
        Serve(bowl);
        portrait_.Draw(page.Top(Math.Max(page.Height - EXPLANATION - Area.BUTTON - list, COUNTER), out page), Form.loopCounter_);
        page.Top(EXPLANATION, out page).CentredLines(bowl.explain_);
        page.Bottom(Area.BUTTON, out page).Item(buttons_, 0).Button(isUsed ? "使っています" : "この丼にする", !isUsed, isNext: true);
        foreach (var row in page.Inset(0, 0, 0, 4).Paper().Rows(bowls_, Area.ROW))
        {
            DrawName(row, listed_[row.Index]);
        }
    }

    /// <summary>What the shop cooks lies in it.</summary>
    private void Serve(Bowl bowl)
    {
        bowl.newDelete_ = 0;
        if (served_ == bowl)
        {
            return;
        }
        served_ = bowl;
        Bowl[] bowls = [.. Shop.GetBowl()];
        bowls[Bowl.TYPE_RAMEN] = bowl;
        if (Shop.menu_.FirstOrDefault(static dish => dish.mainType_ == Bowl.TYPE_RAMEN) is { } dish)
        {
            portrait_.Show(dish, bowls);
        }
        else
        {
            portrait_.Show(null, null, bowls);
        }
    }

    private void DrawName(Area row, Bowl bowl)
    {
        var line = row.Ground();
        if (IsUsed(bowl))
        {
            line.Left(16).Icon(Icon.Tick);
        }
        line.Inset(19, 0, 0, 0).Text(bowl.name_, letters: row.IsChosen ? Letters.Bold : null);
        row.Inset(0, 5, 3, 0).Dot(bowl.new_ == 0);
    }
}
