#nullable enable
namespace form;

/// <summary>Chooses the bowl for an event. All the player has are here, the most promising first; and a new one can be made for it.</summary>
internal sealed class BowlChoiceScreen(EventEntry? event_ = null) : Screen(SubForm.TYPE_FES_SELECT_RAMEN)
{
    private const int ROW = 36;

    /// <summary>What can be done with the bowl of the list.</summary>
    private const int ENTER = 0, TOPPING = 1, ITEM = 2;

    private readonly Choice bowls_ = new(), commands_ = new(), make_ = new();
    private List<EventBowl> ranked_ = [];

    private EventEntry Entry => event_!;

    private static bool HasGuide => Hub.CheckMedalItem(MedalItem.TYPE_OSUSUME);

    protected override void Begin()
    {
        RankBowls(Entry.Bowl);
        Focus = bowls_;
    }

    protected override void Update()
    {
        make_.Move(1);
        bowls_.Move(ranked_.Count);
        commands_.Move(3);
        if (make_.IsPressed)
        {
            Make();
        }
        else if (bowls_.IsPressed)
        {
            Treat(ENTER, ranked_[bowls_.Current].Entry.Recipe);
        }
        else if (commands_.IsPressed && ranked_.Count > 0)
        {
            Treat(commands_.Current, ranked_[bowls_.Current].Entry.Recipe);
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
            Show(command == TOPPING ? CreateForm.CreateEditTopping(bowl, Hub.player_.GetMainShopInfo().GetBowl()) : SubForm.CreateUseItemRamen(bowl), _ => RankBowls(bowl));
        }
    }

    /// <summary>Makes a bowl that shows all the while what is loved here.</summary>
    private void Make()
    {
        if (!HasGuide)
        {
            Show(BillingForm.CreateBuyGuide());
        }
        else if (TellFirst(FixEvent.EV_OSUSUME_FIRST_PUSH))
        {
        }
        else if (Hub.player_.CheckEventFlag(Player.FLAG_OPEN_S_N_CREATE) && Of(SubForm.TYPE_COUSE_CREATE) != null)
        {
            var question = SubForm.MakeDialog("どこから作りますか", "新メニュー製作\tラーメン製作", 0);
            Show(question, answer => Show(answer.result_ == 0 ? SubForm.CreateCouseCreate(0, Entry.Event) : CreateForm.CreateEditMenuCookRamen(Entry.Event), TakeMade));
        }
        else
        {
            Show(CreateForm.CreateEditMenuCookRamen(Entry.Event), TakeMade);
        }
    }

    /// <summary>Enters the bowl that was made, if there is one.</summary>
    private void TakeMade(MyFormBase kitchen)
    {
        if (((SubForm)kitchen).couseRamen_ is { } bowl)
        {
            Hub.player_.ramenRecipe_.Add(bowl);
            Entry.Bowl = bowl;
            Close();
        }
    }

    private void RankBowls(RamenRecipe? chosen)
    {
        ranked_ = Entry.RankBowls();
        bowls_.Current = Math.Max(ranked_.FindIndex(bowl => bowl.Entry.Recipe == chosen), 0);
    }

    protected override void Draw(Graphics g)
    {
        var page = Window(g, "メニュー選択");
        page.Top(14, out page).Centred(Entry.Name, Palette.Indigo[2], Letters.Bold);
        var make = page.Top(Area.BUTTON, out page);
        make.Item(make_, 0).Button(HasGuide ? "オススメ製作" : "オススメ製作購入");
        page.Bottom(Area.BUTTON, out page).Buttons(commands_, "決定", "トッピング", "ｱｲﾃﾑで強化");
        foreach (var row in page.Inset(0, 4, 0, 4).Paper().Rows(bowls_, ROW))
        {
            DrawBowl(row.Ground(), ranked_[row.Index]);
        }
    }

    private void DrawBowl(Area row, EventBowl bowl)
    {
        var recipe = bowl.Entry.Recipe;
        bool isTooHard = Entry.Team.Any(clerk => clerk.CheckDifficult(recipe));
        var chances = row.Right(40, out row);
        for (int star = 0; star < bowl.Forecast.Grade; star++)
        {
            chances.At(chances.Width - 13 * (star + 1), 0, 12, chances.Height).Icon(Icon.Star);
        }
        var (name, figures) = (row.Top(18, out var rest), rest);
        if (isTooHard)
        {
            name.Left(16, out name).Icon(Icon.Warning);
        }
        name.Text(recipe.name_, letters: Letters.Bold);
        DrawFigure(figures.Column(0, 2), "味", recipe.GetTaste(false));
        DrawFigure(figures.Column(1, 2), "魅力", recipe.GetCharm(false));
    }

    private static void DrawFigure(Area place, string name, int value) => place.Text(name, color: Palette.Sumi[2]).Number(value);
}
