namespace game;

/// <summary>The calendar: a day stands for a month, and twelve of them make a year.</summary>
public partial class Player
{
    /// <summary>The seconds of the game's day that a step takes.</summary>
    public const int STEP_SECONDS = 19;

    /// <summary>From this place of a region on, the people recover as slowly as can be.</summary>
    private const int SLOWEST = 8;

    private const int NIGHT_BEGINS = 23, STAGE_BEGINS = 10, STAGE_ENDS = 20, BUSIEST = 14;

    /// <summary>Fewer have come to the head shop by then than somebody would notice. Where it has been full, so small a part of its best month is as few.</summary>
    private const int FEW_GUESTS = 5, FEW_PART = 3;

    /// <summary>Where a street is no livelier than this, in percent, flyers bring nobody either to a shop that hardly anybody knows.</summary>
    private const int FLYERS_FAIL = 33;

    /// <summary>By kind of dish, the event that its first bowl on a menu starts; 0 for none.</summary>
    private static readonly int[] FIRST_DISH_EVENTS = [0, FixEvent.EV_FIRST_ABURA, FixEvent.EV_FIRST_TUKEMEN, FixEvent.EV_FIRST_HIYASI];

    /// <summary>The month whose day is rainy, counted from the first on.</summary>
    private int rainyMonth_ = -1;

    /// <summary>The prefecture of which somebody has said that nobody comes any more; -1 for none.</summary>
    private int emptyPlace_ = -1;

    /// <summary>Where he has heard why hardly anybody comes.</summary>
    private int quietPlace_ = -1;

    /// <summary>Somebody has spoken of the rain today.</summary>
    public bool IsRainy => rainyMonth_ == MonthOfGame;

    /// <summary>The game's seconds since its calendar began.</summary>
    public static long Now => (long)MonthOfGame * AppData.DAY + Hub.Second;

    private static int MonthOfGame => 12 * Hub.Year + Hub.Month;

    public void BeginRain() => rainyMonth_ = MonthOfGame;

    /// <summary>Moves the clock, lets guests come, and does what a new hour brings. At night the clock waits until everyone is on
    /// the way home.</summary>
    /// <returns>Whether the clock moved.</returns>
    public bool PassTime(GameForm form, int seconds)
    {
        if (Hub.IsNightTime())
        {
            if (!Hub.IsNightEndNear())
            {
                SendGuestsHome();
            }
            if (!Hub.IsHumanCustomerHomeState())
            {
                return false;
            }
        }
        ref int second = ref Hub.save_.ints[AppData.SAVEI_SEC];
        int before = second;
        second += seconds;
        if (second >= AppData.DAY)
        {
            second -= AppData.DAY;
            BeginMonth();
        }
        bool newHour = second / AppData.HOUR != before / AppData.HOUR;
        Process(form, newHour, second / 60 != before / 60);
        if (newHour)
        {
            BeginHour(second / AppData.HOUR);
        }
        return true;
    }

    private void BeginMonth()
    {
        int[] calendar = Hub.save_.ints;
        if (++calendar[AppData.SAVEI_MONTH] > 12)
        {
            calendar[AppData.SAVEI_MONTH] = 1;
            calendar[AppData.SAVEI_YEAR]++;
            Array.Fill(yearEventFlag_, Lib.NO);
        }
    }

    private void BeginHour(int hour)
    {
        ChangeMoods();
        MapOneHourProcess();
        Hub.LetTextsAge();
        switch (hour)
        {
            case NIGHT_BEGINS:
                SendGuestsHome();
                break;
            case STAGE_BEGINS when Hub.Month % 3 == 0:
                StartStage();
                break;
            case STAGE_ENDS:
                EndStage();
                break;
            case BUSIEST:
                TellOfLacks();
                TellOfEmptyStreet();
                TellOfQuietPlace();
                TellOfFewPeople();
                break;
        }
        TellOfNewDishes();
    }

    /// <summary>One shop a day: the next one has its turn.</summary>
    private void TellOfLacks()
    {
        foreach (StoreInfo shop in GetShopMaps().SelectMany(map => map.stores_))
        {
            if (shop.TellOfLack())
            {
                return;
            }
        }
    }

    /// <summary>What it costs to move the head shop. Where nobody comes any more, as the player has heard, what he has is enough: he might never earn the rest.</summary>
    public long GetMovingCost(Prefecture place) => emptyPlace_ == prefectureIndex_ ? GetPartOf(place.cost_) : place.cost_;

    /// <summary>Whoever stays where people are tired of his shop would wait for them for ever. He hears so once a stay.</summary>
    private void TellOfEmptyStreet()
    {
        if (emptyPlace_ != prefectureIndex_ && CheckDownEnableRegion() && GetPrefecture().IsWarning()
            && GetMainShopInfo() is { monthlyGuestNum_: 0 } shop && shop.IsSetMenu() && shop.GetMissingStaff() == null)
        {
            if (GetPrefecture().IsUnknown && GetPrefecture().GetVibrancyRatio() > FLYERS_FAIL)
            {
                // They haven't eaten too much: it takes flyers there, and he has forgotten them.
                Hub.StartEvent(FixEvent.EV_MOVED_UNKNOWN, MyFormBase.LT(GetPrefecture().name_));
                return;
            }
            emptyPlace_ = prefectureIndex_;
            Hub.StartEvent(FixEvent.EV_EMPTY_STREET);
            if (GetRegion().GetEnablePrefecture().All(place => place == GetPrefecture() || place.cost_ > GetMoney()))
            {
                Hub.StartEvent(FixEvent.EV_POOR_MOVE);
            }
        }
    }

    /// <summary>
    /// Whoever has moved to where people have less money, or love another soup, would wait for them without knowing why none come. He hears it on the
    /// first day, and again if he comes back.
    /// </summary>
    private void TellOfQuietPlace()
    {
        if (quietPlace_ == prefectureIndex_ || emptyPlace_ == prefectureIndex_ || GetMainShopInfo() is not { } shop || !shop.IsSetMenu() || shop.GetMissingStaff() != null)
        {
            return;
        }
        if (shop.monthlyGuestNum_ < FEW_GUESTS && shop.TellOfPrices())
        {
            quietPlace_ = prefectureIndex_;
            Hub.StartEvent(FixEvent.EV_TOO_DEAR, shop.SpokenName);
        }
        else if (shop.monthlyGuestNum_ < Math.Max(shop.oldMonthlyGuestNum_.Max() / FEW_PART, FEW_GUESTS) && FindLocalSoup(shop) is >= 0 and var soup)
        {
            quietPlace_ = prefectureIndex_;
            Hub.StartEvent(FixEvent.EV_LOCAL_SOUP, $"{MyFormBase.LT(GetPrefecture().name_)}\t{MyFormBase.LT(SoupRecipe.PARAM_NAMES[soup][0])}");
        }
    }

    /// <summary>Whoever knows too few people would wait for the others in vain.</summary>
    private static void TellOfFewPeople()
    {
        if (FixEvent.IsShortOfPeople())
        {
            Hub.StartFirst(FixEvent.EV_FEW_PEOPLE);
        }
    }

    /// <summary>
    /// What most people around the head shop look for in vain, or -1: once it has been full it needs a soup for half of them, and before that for one.
    /// </summary>
    private int FindLocalSoup(StoreInfo shop)
    {
        int[] loved = [.. GetPrefecture().GetEnableCustomer().Select(guest => guest.ramen_[Customer.RAMEN_S_TYPE])];
        int[] missed = [.. loved.Where(soup => shop.menu_.All(bowl => bowl.soup_.GetFeatureIndex() != soup))];
        bool wasFull = shop.oldMonthlyGuestNum_.Max() / FEW_PART > FEW_GUESTS;
        return missed.Length > 0 && missed.Length > (wasFull ? loved.Length / 2 : loved.Length - 1) ? missed.CountBy(soup => soup).MaxBy(soup => soup.Value).Key : -1;
    }

    private static void SendGuestsHome()
    {
        Hub.ForceReturnCustomer(MAP_MODE_MUSEUM);
        Hub.ForceReturnCustomer(MAP_MODE_MAIN);
    }

    /// <summary>
    /// The people around the head shop tire of it a little; everywhere else they recover, fastest in the first places of a region. Where
    /// there is no choice of places, nobody tires. The player hears it each time, as many stay away long before the last one does.
    /// </summary>
    private void ChangeMoods()
    {
        bool canMove = CheckDownEnableRegion(), wasTired = GetPrefecture().IsWarning();
        for (int i = 0; i < Hub.prefectureList_.Length; i++)
        {
            Prefecture place = Hub.prefectureList_[i];
            if (!canMove)
            {
                (place.appetite_, place.vibrancy_) = (place.appetiteDef_, place.vibrancyDef_);
            }
            else if (place.find_ != 1)
            {
                int change = i == prefectureIndex_ ? -1 : Math.Max((SLOWEST - Array.IndexOf(place.GetRegion().prefecture_, i)) * 15 / 10, 1);
                place.AddAppetite(change);
                place.AddVibrancy(change);
            }
        }
        if (canMove && GetPrefecture().IsWarning() && !Hub.StartFirst(FixEvent.EV_FIRST_REGION_DOWN) && !wasTired)
        {
            Hub.StartEvent(FixEvent.EV_TIRED_AGAIN);
        }
    }

    /// <summary>Gives the stages in town to the mascots of this region and of those already won.</summary>
    public void StartStage()
    {
        EndStage();
        var stages = museumShopMap_.builds_.Where(IsStage).ToList();
        foreach (JapanRegion region in Hub.japanRegionList_)
        {
            if (stages.Count > 0 && region.IsEntered)
            {
                int stage = Lib.Random(stages.Count);
                stages[stage].Building.stageRegionID_ = region.id_;
                stages.RemoveAt(stage);
            }
        }
    }

    public void EndStage()
    {
        // A stage that was moved is being set up again.
        foreach (ShopChip chip in museumShopMap_.builds_.Concat(museumShopMap_.buildPos_))
        {
            if (IsStage(chip))
            {
                chip.Building.stageRegionID_ = -1;
            }
        }
    }

    private static bool IsStage(ShopChip chip) => chip.building_?.GetModel()?.buildType_ == ChipModel.BUILD_TYPE_STAGE;

    private void TellOfNewDishes()
    {
        foreach (RamenRecipe recipe in GetAllRecipe())
        {
            int tells = recipe.parent_ == null ? 0 : FIRST_DISH_EVENTS[recipe.mainType_];
            if (tells != 0)
            {
                Hub.StartFirst(tells);
            }
        }
    }
}
