namespace data;

/// <summary>A festival: stalls side by side, a time table of boosts, and a score to reach.</summary>
public class FesData : Competition
{
    public const int PRIZE_SIDE_MENU = 4;

    /// <summary>Where it is held, and the guest who holds it.</summary>
    public int holdingRegion_, sponsor_;

    /// <summary>What replaces the guests' own favourite bowl; -1 where it doesn't.</summary>
    public int[] likeRamen_ = [];

    public int rank_, stamina_;

    /// <summary>The score that wins it.</summary>
    public int point_;

    public int expRatio_;

    /// <summary>It has snow of its own, whatever the month.</summary>
    private sbyte snow_;

    /// <summary>The best results of all games.</summary>
    public int highScore_, evaluation_;

    /// <summary>Snow lies where it is held.</summary>
    public bool IsSnowy => snow_ == Lib.YES || apdat_.ShownSeason == AppData.WINTER;

    public int GetStamina() => stamina_;

    public JapanRegion GetJapanRegion() => apdat_.japanRegionList_[holdingRegion_];

    public int GetLikeRamen(Customer c, int type) => likeRamen_[type] == -1 ? c.ramen_[type] : likeRamen_[type];

    /// <summary>The name with the bowl that the festival is about; other languages have names that need nothing more.</summary>
    public string GetLongName()
    {
        if (MyFormBase.LT(name_) is var name && name != name_)
        {
            return name;
        }
        string[] parts = StringUtil.Split(name_, "ﾌｪｽ");
        return parts.Length < 2 ? name_ : MyFormBase.LT("<0> <1><2>ﾌｪｽ<3>", StringUtil.Join(
            "\t", parts[0], SoupRecipe.PARAM_BASE_NAMES[likeRamen_[1]], MyFormBase.LT(Bowl.TYPE_LIST[likeRamen_[0]]), parts[1]));
    }

    /// <summary>Hands over the drawn prize.</summary>
    public void GetPrize()
    {
        if (GetReward() is { } reward)
        {
            Get.Add(reward);
        }
    }

    /// <summary>What can be won this time.</summary>
    public string NamePrize()
    {
        int[] prize = prize_[prizeIndex_];
        return prize[0] switch
        {
            PRIZE_MONEY => MyFormBase.Comma(prize[1]) + "G",
            PRIZE_POINT => $"{MyFormBase.LT("魂ポイント")} {prize[1]}",
            PRIZE_MEDAL => $"{MyFormBase.LT("メダル")} ×{prize[1]}",
            PRIZE_ITEM => Counted(apdat_.itemList_[prize[1]].name_),
            _ => Counted(apdat_.sideMenuList_[prize[1]].name_),
        };

        string Counted(string name) => prize.Length > 2 && prize[2] > 1 ? $"{MyFormBase.LT(name)} ×{prize[2]}" : MyFormBase.LT(name);
    }

    public void DrawPrize(Graphics g, int x, int y)
    {
        if (GetReward() is { } reward)
        {
            Get.Draw(g, x, y, Graphics.ANCHOR_CENTER, reward, false, true, false);
        }
    }

    /// <summary>The points that a guest gives for a bowl: one that is liked and meets every demand has 50 more.</summary>
    public int Grading(RamenRecipe recipe, Customer c, Vector<Clerk> clerks)
    {
        int points = c.GetLikePoint(this, recipe), demands = c.ramenParam_.Count(demand => demand > 0);
        for (int i = 0; i < c.ramenParam_.Length && demands > 0; i++)
        {
            int demand = c.GetShowRamenParam(i);
            points += demand > 0 ? (int)(50f / demands * recipe.GetEventParam(i, clerks, Clerk.EVENT_FES) / demand) : 0;
        }
        return points;
    }

    /// <summary>The grade of a result, 0 to 2: half as much again as wins it, and twice as much.</summary>
    public int GetEvaluation(int score) => (point_ == 0 ? 0 : 100L * score / point_) switch { > 199 => 2, > 149 => 1, _ => 0 };

    /// <summary>How the panel would take a bowl: {grade of 0 to 3, average}.</summary>
    public int[] Recommended(RamenRecipe recipe, Vector<Clerk> clerkList)
    {
        int average = guest_.Length == 0 ? 0 : guest_.Sum(guest => Grading(recipe, apdat_.customerList_[guest[0]], clerkList)) / guest_.Length;
        return [GetGrade(average), average];
    }

    public static int GetGrade(int points) => points >= 80 ? 3 : points >= 50 ? 2 : points >= 25 ? 1 : 0;

    public override void DataLoad(StringArrayStream sa)
    {
        id_ = sa.GetInt();
        name_ = sa.GetString();
        holdingRegion_ = sa.GetInt();
        sponsor_ = sa.GetInt();
        oneLimit_ = sa.GetByte();
        likeRamen_ = sa.GetIntArray();
        rank_ = sa.GetInt();
        stamina_ = sa.GetInt();
        point_ = sa.GetInt();
        expRatio_ = sa.GetInt();
        prize_ = sa.GetDoubleArray();
        guestRegion_ = sa.GetInt();
        guestPrefecture_ = sa.GetInt();
        guestFree_ = sa.GetIntArray();
        guestSpecial_ = sa.GetInt();
        explain_ = sa.GetString();
        snow_ = sa.GetByte();
    }

    public override void NewGame()
    {
        base.NewGame();
        highScore_ = evaluation_ = 0;
    }

    protected override int[]? GetReward(int kind, int value, int count) => kind == PRIZE_SIDE_MENU ? Get.SideMenu(value, count) : null;

    protected override void Transfer(SaveStream save)
    {
        base.Transfer(save);
        save.Value(ref highScore_);
        save.Value(ref evaluation_);
    }
}
