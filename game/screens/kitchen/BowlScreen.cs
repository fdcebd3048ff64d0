namespace form;

/// <summary>
/// A soup and noodles become a bowl. Whatever is chosen is in the bowl at once, and a red thread tells how well the two match; nothing is used up
/// before they are cooked. Then a clerk may give the bowl its finishing touch.
/// </summary>
/// <param name="noodles">What is chosen at first, as the soup; null for the first of the list.</param>
/// <param name="receiver">Whoever asked for the bowl finds it there as its <see cref="SubForm.couseRamen_"/>; null for the screen's own form.</param>
internal sealed partial class BowlScreen(NoodlesRecipe? noodles = null, SoupRecipe? soup = null, bool isLesson = false, SubForm? receiver = null, object? occasion = null)
    : KitchenScreen(SubForm.TYPE_COOK_RAMEN_2, isLesson, opensBanner: isLesson, occasion)
{
    private enum Doing { Choosing, Discovering, Cooking, Finishing }

    /// <summary>The parts of the finishing touch: the clerk comes, speaks, and works; then his bowl is looked at.</summary>
    private enum Touch { Comes, Speaks, Works, Done }

    private const int SORT = 0, WISHES = 1, DETAILS = 2, SPEED = 3, ORDERS = 3;

    private const int SOME_BOWLS = 2, DISCOVERY_POINTS = 5, DISCOVERY_FRAMES = 30, SPEECH_FRAMES = 30;

    private static readonly string[] buttonNames_ = ["並べ替え", "好み", "詳細", "はやさ"];

    private static readonly int[] dishFlags_ =
        [Player.FLAG_RAMEN_TYPE_RAMEN, Player.FLAG_RAMEN_TYPE_OIL, Player.FLAG_RAMEN_TYPE_TUKE, Player.FLAG_RAMEN_TYPE_HIYASHI];

    /// <summary>The event that greets the player who has made some bowls.</summary>
    private static readonly Dictionary<int, int> greetings_ = new() { [SOME_BOWLS] = FixEvent.EV_CREATE_RAMEN_2 };

    private readonly Choice dishes_ = new(4), buttons_ = new(buttonNames_.Length) { IsQuiet = true };
    private readonly Choice soupRows_ = new() { ChoosesFirst = true }, noodleRows_ = new() { ChoosesFirst = true };

    private int[] dishTypes_ = [];
    private List<SoupRecipe> soups_ = [];
    private List<NoodlesRecipe> noodles_ = [];

    /// <summary>In the player's order, by how well they match and then by their value, or by that alone.</summary>
    private int order_;
    private bool showsDetails_;

    private GreatBowl picture_ = null!;
    private RamenRecipe? bowl_;
    private RamenMaking? making_;
    private Clerk? finisher_;
    private Touch touch_;
    private string touchWords_ = "";
    private int frame_;

    /// <summary>By keys, Enter leads from the kind of dish to the soups and on to the noodles first.</summary>
    internal override int MainKey => GameView.ShowsKeys && (buttons_.HasFocus || !IsLesson && (dishes_.HasFocus || soupRows_.HasFocus)) ? -1 : 1;

    private Doing Now
    {
        get => (Doing)Mode;
        set
        {
            Mode = (int)value;
            frame_ = 0;
        }
    }

    private int Dish => dishTypes_.ElementAtOrDefault(dishes_.Current);

    private SoupRecipe? Soup => soups_.ElementAtOrDefault(soupRows_.Current);

    private NoodlesRecipe? Noodles => noodles_.ElementAtOrDefault(noodleRows_.Current);

    /// <summary>How well the chosen two match: -1 as long as nobody has tried.</summary>
    private int Match => Soup == null || Noodles == null ? -1 : Player.CheckCompati(Noodles, Soup);

    /// <summary>What the ready-made goods cost of which none is held.</summary>
    public int Cost => PriceOf(Noodles?.GetModel()) + PriceOf(Soup?.GetModel());

    public int Stamina
    {
        get
        {
            int stamina = (Noodles?.GetStamina() ?? 0) + (Soup?.GetStamina() ?? 0);
            return Player.checkWeeklyBonus(WeeklyBonus.TYPE_RAMEN_STAMINA) ? stamina / 2 : stamina;
        }
    }

    protected override void Begin()
    {
        base.Begin();
        dishTypes_ = [.. Enumerable.Range(0, dishFlags_.Length).Where(type => Player.CheckEventFlag(dishFlags_[type]))];
        dishTypes_ = dishTypes_.Length == 0 ? [RamenRecipe.MAIN_TYPE_RAMEN] : dishTypes_;
        picture_ = new(Stage, Player.GetMainShopInfo().GetBowl());
        ListRecipes();
        // Whoever has made some of his own wants to cook with the latest.
        Choose(soup ?? Player.soupRecipe_.LastOrDefault(own => own.IsOriginal()), noodles ?? Player.noodlesRecipes_.LastOrDefault(own => own.IsOriginal()));
        Focus = soupRows_;
        Hub.PlayBgm(RESSND_BGM_MAKING_INTRO, RESSND_BGM_MAKING);
    }

    /// <summary>What was seen here isn't new any more.</summary>
    protected override void End()
    {
        foreach (var soup in soups_)
        {
            EndNewMark(soup.GetModel(), ref soup.new_, ref soup.newDelete_);
        }
        foreach (var noodles in noodles_)
        {
            EndNewMark(noodles.GetModel(), ref noodles.new_, ref noodles.newDelete_);
        }
        base.End();
    }

    private static void EndNewMark(BaseDataExt? goods, ref sbyte isNew, ref sbyte seen)
    {
        (isNew, seen) = (seen == Lib.YES ? Lib.NO : isNew, Lib.NO);
        goods?.EndStockMark();
    }

    protected override void Update()
    {
        if (Welcome(SubForm.SCENE_CHANGE_MODE_RAMEN, FixEvent.EV_COOK_RAMEN_TUTORIAL, greetings_, Math.Min(Player.count_[Player.COUNT_CREATE_RAMEN], SOME_BOWLS)))
        {
            return;
        }
        frame_++;
        sinceChoice_++;
        switch (Now)
        {
            case Doing.Choosing:
                Choose();
                break;
            case Doing.Discovering:
                Discover();
                break;
            case Doing.Cooking:
                Cook();
                break;
            case Doing.Finishing:
                FinishTouch();
                break;
        }
    }

    private static bool IsOffered(ReadyMade goods) => goods.stockFlag_ == 0 || Wholesale.CountOwned(goods) > 0;

    private static int PriceOf(ReadyMade? goods) => goods == null || Wholesale.CountOwned(goods) > 0 ? 0 : goods.ShopPrice();

    /// <summary>Lists all there is in the order that is wished, ready-made goods once each. What was chosen stays so.</summary>
    private void ListRecipes()
    {
        SoupRecipe? soup = Soup;
        NoodlesRecipe? noodles = Noodles;
        soups_ = [.. Hub.instantSoupList_.Where(IsOffered).Select(goods => goods.GetRecipe()), .. Player.soupRecipe_.Where(own => own.IsOriginal())];
        noodles_ = [.. Hub.instandNoodlesList_.Where(IsOffered).Select(goods => goods.GetRecipe()), .. Player.noodlesRecipes_.Where(own => own.IsOriginal())];
        if (order_ > 0)
        {
            bool byMatch = order_ == 1;
            soups_ = [.. soups_.OrderByDescending(one => byMatch ? Player.CheckCompati(noodles, one) : 0).ThenByDescending(one => one.GetScore())];
            noodles_ = [.. noodles_.OrderByDescending(one => byMatch ? Player.CheckCompati(one, soup) : 0).ThenByDescending(one => one.GetScore())];
        }
        Choose(soup, noodles);
        // In the first lesson nothing moves the lists, but they are seen.
        (soupRows_.Count, noodleRows_.Count) = (soups_.Count, noodles_.Count);
        FindWishes();
    }

    /// <summary>Turns to these two, or to the first ones. The recipes of ready-made goods are written anew for each list.</summary>
    private void Choose(SoupRecipe? soup, NoodlesRecipe? noodles)
    {
        soupRows_.Current = Math.Max(soups_.FindIndex(one => one == soup || one.GetModel() is { } goods && goods == soup?.GetModel()), 0);
        noodleRows_.Current = Math.Max(noodles_.FindIndex(one => one == noodles || one.GetModel() is { } goods && goods == noodles?.GetModel()), 0);
    }

    private void Choose()
    {
        SetKeys(IsLesson ? AppData.SOFT_NONE : AppData.SOFT_MODORU, Soup == null || Noodles == null ? AppData.SOFT_NONE : AppData.SOFT_TUKURU);
        var before = (Dish, Soup, Noodles);
        dishes_.Move(dishTypes_.Length);
        if (!IsWide && lists_.Turn(2))
        {
            TurnTo(lists_.Current);
        }
        if (!IsLesson)
        {
            soupRows_.Move(soups_.Count);
            noodleRows_.Move(noodles_.Count);
        }
        buttons_.Move(buttonNames_.Length);
        if (before != (Dish, Soup, Noodles))
        {
            sinceChoice_ = 0;
            FindWishes();
        }
        if (buttons_.IsPressed)
        {
            Open(buttons_.Current);
            LookBackAt(soupRows_, goesOn: buttons_.Current == SORT);
        }
        else if (!IsLesson && GameView.ShowsKeys && dishes_.IsPressed)
        {
            TurnTo(SOUPS);
        }
        else if (!IsLesson && noodles_.Count > 0 && soupRows_.IsPressed)
        {
            // By touch, soups are compared.
            if (IsWide || GameView.ShowsKeys)
            {
                TurnTo(NOODLES);
            }
        }
        else if (noodleRows_.IsPressed || PressedMain || IsLesson && Enter)
        {
            Start();
        }
        else if (Back)
        {
            Close();
        }
    }

    private void TurnTo(int list)
    {
        lists_.Current = list;
        Focus = list == SOUPS ? soupRows_ : noodleRows_;
    }

    private void Open(int button)
    {
        switch (button)
        {
            case SORT:
                order_ = (order_ + 1) % ORDERS;
                ListRecipes();
                break;
            case WISHES:
                Show(new WishesScreen(Opinion.GuestsOf(Hub.player_.GetPrefecture())));
                break;
            case DETAILS:
                showsDetails_ = !showsDetails_;
                break;
            case SPEED:
                IsFast = !IsFast;
                break;
        }
    }

    private void Start()
    {
        if (Soup != null && Noodles != null && (IsLesson || PayForCooking()))
        {
            SetKeys(AppData.SOFT_NONE, AppData.SOFT_NONE);
            Now = Doing.Discovering;
        }
    }

    /// <summary>Whoever sells only what nobody can pay for might never earn the money for a cheaper bowl. Then what he has is enough.</summary>
    private bool PayForCooking() => Pay(new(Player.GetMainShopInfo().IsTooDear ? Player.GetPartOf(Cost) : Cost, Strength: Stamina));

    /// <summary>The first time that such noodles meet such a soup, how well they match is found out.</summary>
    private void Discover()
    {
        if (frame_ == 1 && Match != -1)
        {
            frame_ = DISCOVERY_FRAMES;
        }
        else if (frame_ == DISCOVERY_FRAMES / 2)
        {
            Hub.PlaySe(RESSND_SE_KIRAN);
            Player.AddResearchPoint(DISCOVERY_POINTS);
            Player.AddCompati(Noodles, Soup);
        }
        if (frame_ < DISCOVERY_FRAMES)
        {
            return;
        }
        bowl_ = new RamenRecipe(Noodles, Soup) { mainType_ = Dish };
        UseUp(Player.noodlesRecipes_, Noodles!, Noodles!.GetModel());
        UseUp(Player.soupRecipe_, Soup!, Soup!.GetModel());
        making_ = new RamenMaking(bowl_);
        Hub.PlaySe(RESSND_SE_RAMEN);
        SetKeys(AppData.SOFT_SAIGOHE, AppData.SOFT_HAYAKU);
        Now = Doing.Cooking;
    }

    /// <summary>Of ready-made goods one is taken that was bought in advance; without any it has just been paid for.</summary>
    private static void UseUp<T>(Vector<T> own, T recipe, ReadyMade? goods)
    {
        if (goods == null)
        {
            own.RemoveElement(recipe);
        }
        else if (Wholesale.CountOwned(goods) > 0)
        {
            Wholesale.TakeOne(goods);
        }
    }

    private void Cook()
    {
        for (int i = PressedSoft(AppData.SOFT_SAIGOHE) ? int.MaxValue : CookingSteps(); i > 0 && !making_!.IsDone; i--)
        {
            making_.Update();
        }
        if (!making_!.IsDone)
        {
            return;
        }
        SetKeys(AppData.SOFT_NONE, AppData.SOFT_NONE);
        if (!Player.GetAllClerk().Any(clerk => Hub.finishSkillList_.Has(clerk.finishSkill_)))
        {
            Serve();
            return;
        }
        Hub.eventList_[FixEvent.EV_FINISH_SKILL_TALK].ExeEvent();
        Show(new FinishersScreen(), answer => Invite(answer.object_ as Clerk));
    }

    private void Invite(Clerk? clerk)
    {
        if (clerk == null)
        {
            Serve();
            return;
        }
        (finisher_, touch_) = (clerk, Touch.Comes);
        SetKeys(AppData.SOFT_NONE, AppData.SOFT_TUGIHE);
        Now = Doing.Finishing;
    }

    /// <summary>It goes on by itself. A press ends all of it.</summary>
    private void FinishTouch()
    {
        if (Enter || PressedSoft(AppData.SOFT_TUGIHE))
        {
            if (touch_ < Touch.Works)
            {
                GiveTouch();
            }
            while (!making_!.Gains.IsDone)
            {
                making_.Gains.Update();
            }
            Serve();
            return;
        }
        switch (touch_)
        {
            case Touch.Comes when frame_ > 40:
                (touch_, frame_, touchWords_) = (Touch.Speaks, 0, WordsOf(finisher_!));
                break;
            case Touch.Speaks when frame_ > SPEECH_FRAMES:
                (touch_, frame_) = (Touch.Works, 0);
                GiveTouch();
                break;
            case Touch.Works:
                making_!.Gains.Update();
                touch_ = making_.Gains.IsDone && frame_ > 40 ? Touch.Done : Touch.Works;
                break;
            case Touch.Done when frame_ > 70:
                Serve();
                break;
        }
    }

    /// <summary>What a clerk says at work. Nobody has to answer: it is heard with every bowl.</summary>
    private static string WordsOf(Clerk finisher)
    {
        int[] talks = finisher.GetFinishSkill().finishTalk_;
        return talks.Length > 0 && Hub.eventList_.At(talks[Lib.Random(talks.Length)]) is { } talk ? LT(talk.Words) : "";
    }

    private void GiveTouch()
    {
        var skill = finisher_!.GetFinishSkill();
        int value = skill.GetValue(bowl_!, finisher_);
        Hub.PlaySe(RESSND_SE_DENKYU);
        int param = skill.type_ switch
        {
            FinishSkill.TYPE_DEPTH_UP => RamenRecipe.PARAM_DEPTH,
            FinishSkill.TYPE_FLAVOR => RamenRecipe.PARAM_FLAVOR,
            FinishSkill.TYPE_VOLUME_UP or FinishSkill.TYPE_VOLUME_DOWN => RamenRecipe.PARAM_VOLUME,
            FinishSkill.TYPE_CHARISMA => RamenRecipe.PARAM_CHARISMA,
            _ => -1,
        };
        if (param >= 0)
        {
            making_!.Gains.Launch(param, skill.type_ == FinishSkill.TYPE_VOLUME_DOWN ? -value : value);
        }
        else
        {
            bowl_!.finishEffect_[skill.type_] = value;
        }
    }

    /// <summary>The bowl gets its name and its place. What it taught is told first; guests taste it when it has its toppings.</summary>
    private void Serve()
    {
        var bowl = bowl_!;
        int experience = making_!.Gains.Experience;
        bowl.DecideName();
        Player.count_[Player.COUNT_CREATE_RAMEN]++;
        Player.ramenRecipe_.Add(bowl);
        (receiver ?? Form).couseRamen_ = bowl;
        Player.AddRamenRecipeLog(bowl);
        bowl.UpdateNewRecord();
        if (experience > 0)
        {
            Show(new ResultScreen(experience, bowl));
        }
        if (IsLesson)
        {
            Show(new BannerScreen(SubForm.SCENE_CHANGE_MODE_TOPPING, falls: true));
            Show(new BannerScreen(SubForm.SCENE_CHANGE_MODE_TOPPING));
        }
        Show(new BowlPageScreen([new(bowl)], bowls: Player.GetMainShopInfo().GetBowl(), purpose: BowlPurpose.New, isTasted: true,
            isForShops: !IsLesson && Occasion == null, team: EventTaste.FindTeam(Occasion)));
        Close();
    }
}
