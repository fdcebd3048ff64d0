namespace form;

/// <summary>Chooses the bowl for an event. All the player has are here, the most promising first; and a new one can be made for it.</summary>
internal sealed class BowlChoiceScreen(EventEntry? event_ = null) : Screen(SubForm.TYPE_FES_SELECT_RAMEN)
{
    private const int ROW = 48, PICTURE = 58;

    /// <summary>What can be done with the bowl of the list.</summary>
    private const int ENTER = 0, TOPPING = 1, ITEM = 2;

    /// <summary>The first row makes a new bowl.</summary>
    private const int NEW = 0;

    private readonly Choice rows_ = new() { ChoosesFirst = true }, commands_ = new();
    private List<EventBowl> ranked_ = [];

    private EventEntry Entry => event_!;

    private static bool HasGuide => Hub.CheckMedalItem(MedalItem.TYPE_OSUSUME);

    protected override void Begin()
    {
        RankBowls(Entry.Bowl);
        // Beside the one that is entered, far below, he wouldn't see the one that his team means.
        if (Entry.Bowl is { } entered && Entry.WantsOtherBowl(Entry.Judge(entered)))
        {
            rows_.Current = 1;
        }
        Focus = rows_;
    }

    protected override void Update()
    {
        rows_.Move(ranked_.Count + 1);
        commands_.Move(3);
        bool isPressed = rows_.IsPressed || commands_.IsPressed;
        if (isPressed && rows_.Current == NEW)
        {
            Make();
        }
        else if (isPressed)
        {
            Treat(commands_.IsPressed ? commands_.Current : ENTER, ranked_[rows_.Current - 1].Entry.Recipe);
        }
        else if (Back)
        {
            Close();
        }
    }

    private void Treat(int command, RamenRecipe bowl)
    {
        Entry.Bowl = bowl;
        if (command == ENTER)
        {
            Close();
        }
        else
        {
            Show(command == TOPPING ? new ToppingScreen(bowl, Hub.player_.GetMainShopInfo().GetBowl(), Entry.Team) : new ItemsScreen(bowl: bowl), _ => RankBowls(bowl));
        }
    }

    /// <summary>Makes a bowl that shows all the while what is loved here.</summary>
    private void Make()
    {
        if (!HasGuide)
        {
            Show(new MedalShopScreen(MedalItem.TYPE_OSUSUME), _ => ranked_ = Entry.RankBowls());
        }
        else if (Hub.player_.CheckEventFlag(Player.FLAG_OPEN_S_N_CREATE))
        {
            var question = SubForm.MakeDialog("どこから作りますか", "新メニュー製作\tラーメン製作", 0);
            Show(question, answer => CookFrom(answer.result_));
        }
        else
        {
            Cook(new BowlScreen(occasion: Entry.Event));
        }
    }

    /// <param name="answer">All of it, or from ready soups and noodles; who goes back makes nothing.</param>
    private void CookFrom(int answer)
    {
        if (answer >= 0)
        {
            Cook(answer == 0 ? new WholeBowlScreen(isAsked: true, occasion: Entry.Event) : new BowlScreen(occasion: Entry.Event));
        }
    }

    /// <summary>The first time somebody tells how the guide is read.</summary>
    private void Cook(Screen kitchen)
    {
        TellFirst(FixEvent.EV_OSUSUME_FIRST_PUSH);
        Show(kitchen, TakeMade);
    }

    /// <summary>Enters the bowl that was made, if there is one.</summary>
    private void TakeMade(SubForm kitchen)
    {
        if (kitchen.couseRamen_ is { } bowl)
        {
            Entry.Bowl = bowl;
            Close();
        }
    }

    private void RankBowls(RamenRecipe? chosen)
    {
        ranked_ = Entry.RankBowls();
        rows_.Current = Math.Max(ranked_.FindIndex(bowl => bowl.Entry.Recipe == chosen), 0) + 1;
    }

    protected override void Draw(Graphics g)
    {
        var page = Window(g, "メニュー選択");
        page.Top(14, out page).Centred(Entry.Name, Palette.Indigo[2], Letters.Bold);
        page.Bottom(Area.BUTTON, out page).Buttons(commands_, "決定", "トッピング", "アイテム");
        foreach (var row in page.Inset(0, 4, 0, 4).Paper().Rows(rows_, ROW))
        {
            var line = row.Ground();
            if (row.Index == NEW)
            {
                line.Left(PICTURE, out line).Large(HasGuide ? Icon.CookingPot : Icon.Book);
                line.Text(HasGuide ? "おすすめを作る" : "おすすめ手帳を買う", letters: Letters.Bold);
            }
            else
            {
                DrawBowl(line, ranked_[row.Index - 1]);
            }
        }
    }

    private void DrawBowl(Area row, EventBowl bowl)
    {
        var recipe = bowl.Entry.Recipe;
        bool isTooHard = Entry.Team.Any(clerk => clerk.CheckDifficult(recipe));
        BowlRow.DrawPicture(row.Left(PICTURE, out row), recipe, null);
        var name = row.Top(16, out row);
        var chances = row.Top(15, out var figures);
        for (int star = 0; star < bowl.Forecast.Grade; star++)
        {
            chances.At(14 * star, 1, 12, 12).Icon(Icon.Star);
        }
        if (isTooHard)
        {
            name.Left(16, out name).Icon(Icon.Warning);
        }
        name.Name(BowlRow.Fit(recipe.name_, name.Width));
        DrawFigure(figures.Column(0, 2), "味", recipe.GetTaste(false));
        DrawFigure(figures.Column(1, 2), "魅力", recipe.GetCharm(false));
    }

    private static void DrawFigure(Area place, string name, int value) => place.Text(name, color: Palette.Sumi[2]).Number(value);
}
