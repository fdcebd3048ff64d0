namespace form;

/// <summary>The upgrades that the points of ranks buy.</summary>
internal abstract partial class RankBookScreen
{
    private const int STAMINA_STEP = 5, BONUS = 22, NAME = 14, EXPLANATION = 28;

    private readonly Choice bonuses_ = new() { ChoosesFirst = true }, take_ = new() { IsQuiet = true }, scales_ = new() { IsQuiet = true };

    private readonly Written<int> points_ = new(points => LT("<0>ポイント", points));

    private Offer[] offers_ = [];
    private string scalesText_ = "";

    /// <summary>What was taken last, until another row is looked at or one is tapped: the next step of the same bonus stands in its place.</summary>
    private (string Name, int Row)? taken_;

    /// <summary>A row, with its texts.</summary>
    private sealed record Offer(Rank.Data Bonus, string Name, string Explanation, string Price);

    /// <summary>More points can be had from here: in the medal shop or, while that has none, from the prize machine.</summary>
    protected virtual bool LeadsToPoints => SellsPoints || Player.CheckEventFlag(Player.FLAG_OPEN_GACHA);

    private static bool SellsPoints => MedalItem.rankBonus_.IsListUp();

    private static int Points => Player.rankUpBonusPoint_.Get();

    /// <summary>Somebody sits or queues at the head shop.</summary>
    private static bool HasGuests => Hub.humans_[AppData.HUMAN_CUSTOMER].Any(static human => human is HumanCustomer guest && guest.storeID_ == Player.GetMainShopInfo().id_ && guest.map_ == Player.mainShopMap_);

    /// <summary>The items that are worth points.</summary>
    private static int Scales => ItemData.rankBonus_?.GetNum() ?? 0;

    /// <summary>Without any nobody needs to be led here.</summary>
    public static bool HasOffer => Hub.rankList_.SelectMany(rank => rank.data_).Any(bonus => bonus.IsLineup() && bonus.GetPointCost() <= Points);

    /// <summary>The points, as long as there is anything to have for them.</summary>
    public static int Spendable => HasOffer ? Points : 0;

    private bool CanHaveChosen => Points > 0 && offers_.ElementAtOrDefault(bonuses_.Current) is { } offer && offer.Bonus.GetPointCost() <= Points;

    private void BeginBonuses()
    {
        ListBonuses();
        Array.ForEach(offers_, offer => offer.Bonus.newDelete_ = 1);
    }

    private void EndBonuses()
    {
        foreach (var (bonus, _, _, _) in offers_)
        {
            (bonus.new_, bonus.newDelete_) = (bonus.newDelete_ == 0 ? (sbyte)1 : bonus.new_, 1);
        }
    }

    protected override void Refresh() => ListBonuses();

    private void ListBonuses()
    {
        var offered = Hub.rankList_.OrderBy(rank => rank.sortID_).SelectMany(rank => rank.data_).Where(bonus => bonus.IsLineup());
        offers_ = [.. offered.Select(bonus => new Offer(bonus, bonus.GetName(), bonus.GetExplain(), LT("<0>ポイントでもらう", bonus.GetPointCost())))];
        bonuses_.Count = offers_.Length;
        scalesText_ = Scales > 0 ? $"{LT(ItemData.rankBonus_!.name_)} {Area.Count(Scales)}" : LT(SellsPoints ? "ポイントを買う" : "ポイントを当てる");
    }

    private bool UpdateBonuses()
    {
        bonuses_.Move(offers_.Length);
        take_.Move(offers_.Length > 0 ? 1 : 0);
        scales_.Move(Scales > 0 || LeadsToPoints ? 1 : 0);
        taken_ = taken_?.Row == bonuses_.Shown && bonuses_.Tapped < 0 ? taken_ : null;
        if (scales_.IsPressed || scales_.Count > 0 && Pressed(Canvas.KEY_1))
        {
            GetPoints();
            return true;
        }
        if (bonuses_.IsPressed || take_.IsPressed)
        {
            var offer = offers_[bonuses_.Current];
            if (taken_ is { } taken && (taken.Name != offer.Name || bonuses_.IsPressed))
            {
                // Another one has come to its place, or one more of the same, and is shown first.
                taken_ = null;
                return true;
            }
            Choose(offer.Bonus);
            return true;
        }
        return false;
    }

    /// <summary>Changes items into points, some at a time, or leads to where there are more.</summary>
    private void GetPoints()
    {
        if (Scales > 0)
        {
            UseScales();
            return;
        }
        ZanvoService.Count(SellsPoints ? "rankbonus" : "rankgacha");
        Show(SellsPoints ? new MedalShopScreen(item => item == MedalItem.rankBonus_) : new MachineScreen(), _ =>
        {
            ListBonuses();
            if (Scales > 0)
            {
                UseScales();
            }
        });
    }

    private void UseScales() => AskNumber("ポイントにする", () => Scales, ChangeScales, (line, number) => DrawPoints(line.Middle(44, line.Height), number));

    private void ChangeScales(int number)
    {
        var scales = ItemData.rankBonus_!;
        scales.Add(-number);
        ListBonuses();
        // They were wanted for the chosen bonus.
        Show(new ItemWorksScreen(scales, number), _ => Focus = bonuses_);
    }

    private void Choose(Rank.Data bonus)
    {
        int cost = bonus.GetPointCost();
        if (Points < cost || Points == 0)
        {
            Say(Points == 0 ? "ランクポイントがありません" : "ランクポイントが<br>たりません");
            return;
        }
        switch (bonus.GetTypeA())
        {
            case Rank.TYPE_MAIN_STORE_LVUP when GetObstacle() is { } obstacle:
                Say(obstacle);
                break;
            case Rank.TYPE_MAIN_STORE_LVUP:
                Ask(LT("本店をひろげますか？<br>家具は、物置に入ります。") + (HasGuests ? "<br>" + LT("いまいるお客さんは帰ります") : ""), () => CarryOut(bonus));
                break;
            case Rank.TYPE_STORE_ADD when GameForm.MapChangeEnable() && bonus.GetStoreData() is { } branch && !Player.museumShopMap_.HasRoomFor(branch):
                // Beside small branches a large one may find no ground, however far the town grows.
                bool finds = Player.museumShopMap_.IsSoOnceGrown(() => Player.museumShopMap_.HasGroundFor(branch));
                Ask(finds ? "いまの町には、<br>置ける場所がありません。<br>場所ができるまで、<br>しまっておきますか？"
                    : "支店をどけないと、<br>置ける場所がありません。<br>それでも、もらいますか？", "もらう", "やめる", () => CarryOut(bonus));
                break;
            case Rank.TYPE_STORE_ADD when Array.Exists(Hub.storeDataList_, static kind => kind.type_ == StoreData.TYPE_MUSEUM && kind.GetNum() > 0):
                // That one may need the last place.
                Ask("まだ建てていない<br>支店があります。<br>それでも、もらいますか？", "もらう", "やめる", () => CarryOut(bonus));
                break;
            case Rank.TYPE_EXTENSION or Rank.TYPE_STORE_ADD or Rank.TYPE_ROAD_UPGRADE:
                Ask(LT("<0><br>を実行しますか", LT("「<0>」", bonus.GetName())), () => CarryOut(bonus));
                break;
            case Rank.TYPE_RECRUIT or Rank.TYPE_EVENT_MEMBER or Rank.TYPE_STAMINA_UP:
                TakeAtOnce(bonus);
                break;
            // Buildings come one at a time.
            case Rank.TYPE_MAP_CHIP:
                Take(bonus, 1);
                break;
            default:
                ChooseNumber(bonus);
                break;
        }
    }

    /// <summary>The page has said already what it does.</summary>
    private void Take(Rank.Data bonus, int number)
    {
        var reward = new RewardScreen(new UpgradeReward(bonus, number));
        if (GainCards.TellLater(reward))
        {
            Hub.PlaySe(RESSND_SE_KIRAN_2);
            ListBonuses();
            // In place of the last one stands the one before it.
            taken_ = (bonus.GetName(), Math.Min(bonuses_.Current, offers_.Length - 1));
            bonuses_.Tapped = -1;
            BeginPage();
        }
        else
        {
            Show(reward, _ => ListBonuses());
        }
    }

    private void ChooseNumber(Rank.Data bonus)
    {
        int cost = Math.Max(bonus.GetPointCost(), 1);
        if (Math.Min(bonus.GetRestNum(), Points / cost) <= 1)
        {
            Take(bonus, 1);
        }
        else
        {
            AskNumber(bonus.GetName(), () => Math.Min(bonus.GetRestNum(), Points / cost), number => Take(bonus, number), (line, number) => DrawPoints(line.Middle(44, line.Height), cost * number, cost * number > Points));
        }
        if (bonus.GetTypeA() is Rank.TYPE_THICK_LIMIT_UP or Rank.TYPE_THICK_LIMIT_DOWN)
        {
            TellFirst(FixEvent.EV_RANK_BONUS_SHAPE);
        }
    }

    /// <summary>Why the head shop can't grow now, or null.</summary>
    private static string? GetObstacle() => !Player.invitationFriend_.IsEmpty() ? "フレンドが撤退するまで<br>拡大できません"
        : FormManager.GetInstance().IsOpen(SubForm.TYPE_MENU_EDIT) ? "現在メニュー編集中のため<br>拡大できません" : null;

    /// <summary>What the player has said yes to.</summary>
    private void CarryOut(Rank.Data bonus)
    {
        if (bonus.GetTypeA() == Rank.TYPE_STORE_ADD)
        {
            Take(bonus, 1);
            return;
        }
        Close();
        if (bonus.GetTypeA() == Rank.TYPE_MAIN_STORE_LVUP)
        {
            Show(new MapWorkScreen(pay: () => UpgradeReward.Pay(bonus)));
            return;
        }
        if (bonus.GetTypeA() == Rank.TYPE_EXTENSION)
        {
            Hub.StartFirst(FixEvent.EV_FIRST_EXTENDS);
        }
        Show(new MapWorkScreen(upgrade: bonus));
    }

    private void TakeAtOnce(Rank.Data bonus)
    {
        string text;
        switch (bonus.GetTypeA())
        {
            case Rank.TYPE_RECRUIT:
                var template = Array.Find(Hub.clerkCreateList_, clerk => clerk.find_ != 0);
                if (template == null)
                {
                    Say("もう募集できる人材が<br>いません");
                    return;
                }
                template.find_ = 0;
                text = LT("<0>の<br>雇用が可能になりました", template.name_);
                break;
            case Rank.TYPE_EVENT_MEMBER:
                int members = Player.state_[Player.STATE_EVENT_HUMAN].Get();
                Player.state_[Player.STATE_EVENT_HUMAN].Add(1);
                text = LT("大会などの参加人数が<br><0>人 → <1>人にアップ", $"{members}\t{members + 1}");
                break;
            default:
                Player.AddStaminaExAdd(STAMINA_STEP);
                Player.UseStamina(-Player.GetStaminaMax());
                text = "スタミナの最大値が5アップ";
                break;
        }
        UpgradeReward.Pay(bonus);
        Show(new EventScreen(text), _ => ListBonuses());
    }

    private void DrawBonuses(Area page)
    {
        DrawHeading(page.Top(HEADING, out page), "ボーナス", points_.Of(Points));
        if (offers_.Length == 0)
        {
            DrawWayToPoints(page, out page);
            page.CentredLines("ボーナスはありません", Palette.Sumi[2]);
            return;
        }
        // Its row may be scrolled out of sight.
        var shown = offers_[Math.Min(bonuses_.Shown, offers_.Length - 1)];
        bool isChosen = shown == offers_[Math.Min(bonuses_.Current, offers_.Length - 1)];
        // It stays where it is, whether more points can be had or not.
        page.Bottom(Area.BUTTON, out page).Item(take_, 0).Button(
            shown.Price, Points >= shown.Bonus.GetPointCost() && Points > 0, isNext: isChosen && (bonuses_.HasFocus || take_.HasFocus));
        DrawWayToPoints(page.Inset(0, 0, 0, Area.GAP), out page);
        var (name, words, ink) = taken_ is { } taken ? (taken.Name, "これで使えます！", Palette.Leaf[1]) : (shown.Name, shown.Explanation, Palette.Sumi[1]);
        page.Bottom(EXPLANATION, out page).Inset(2, 0, 2, 0).Lines(words, Graphics.ANCHOR_CENTER, ink, space: 2);
        page.Bottom(NAME, out page).Centred(name, letters: Letters.Bold);
        foreach (var row in page.Rows(bonuses_, BONUS))
        {
            DrawBonus(row.Ground(), offers_[row.Index]);
        }
    }

    private void DrawWayToPoints(Area page, out Area rest)
    {
        rest = page;
        if (scales_.Count > 0)
        {
            page.Bottom(Area.BUTTON, out rest).Item(scales_, 0).Button(scalesText_);
        }
    }

    private static void DrawBonus(Area row, Offer offer)
    {
        var bonus = offer.Bonus;
        int cost = bonus.GetPointCost();
        bool isDear = cost > Points;
        var icon = row.Left(18, out row);
        icon.Icon(UpgradeIcons.Of(bonus));
        icon.Inset(0, 4, 3, 0).Dot(bonus.new_ == 0);
        bonus.newDelete_ = 0;
        DrawPoints(row.Right(32, out row), cost, isDear);
        row = row.Inset(0, 0, 4, 0);
        if (bonus.IsRepeated)
        {
            row.Right(20, out row).Text(Area.Count(bonus.GetRestNum()), Graphics.ANCHOR_RIGHT, Palette.Sumi[2], Letters.Small);
        }
        row.Inset(4, 0, 0, 0).Text(offer.Name, color: isDear ? Palette.Stone[1] : null, letters: row.IsChosen ? Letters.Bold : null);
    }

    /// <summary>Points, in red where so many are lacking.</summary>
    private static void DrawPoints(Area place, int points, bool areLacking = false)
    {
        place.Left(16, out place).Icon(Icon.Naruto);
        place.Number(points, areLacking ? Palette.Shu[1] : null);
    }
}
