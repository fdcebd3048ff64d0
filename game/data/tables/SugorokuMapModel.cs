namespace data;

/// <summary>A board to drive the truck on.</summary>
public class SugorokuMapModel : BaseData
{
    public string name_ = "";

    /// <summary>The file of its squares.</summary>
    public int mapID_;

    public int japanRegion_;

    /// <summary>1: only its region has it; 0: every region.</summary>
    public sbyte gradeMap_;

    /// <summary>What the first win brings.</summary>
    public int clearEvent_, openPrefecture_;

    public int stamina_, turn_;

    /// <summary>The cards that can be played, beyond ten.</summary>
    public int cardAdd_;

    public int expRatio_;

    /// <summary>The bowl that it asks for.</summary>
    public int ramenMainType_, ramenNThick_, ramenNShape_, ramenSoup_;

    /// <summary>The taste and charm that count as a full score.</summary>
    public int ramenJudgmentScore_;

    public int rivalNum_, rivalPower_, rivalCardNum_;

    /// <summary>0: rivals don't suffer from the weather, or from the ground.</summary>
    public sbyte rivalWeather_, rivalTerrin_;

    public int rivalCarStock_, rivalCarDiceAdd_, rivalCarConsume_, rivalCarGusTank_;

    /// <summary>0 for each hazard of <see cref="SugorokuParts"/> that it has.</summary>
    public sbyte[] weather_ = [], terrin_ = [];

    public sbyte find_ = 1, clear_ = 1;
    public int highScore_;

    /// <summary>0 once it was won, -1 before.</summary>
    public int rank_ = -1;

    /// <summary>What everybody loves there.</summary>
    /// <param name="trait">One of the places in <see cref="Customer.ramen_"/>.</param>
    public int GetLikeRamen(int trait) => trait switch
    {
        Customer.RAMEN_MAIN_TYPE => ramenMainType_, Customer.RAMEN_S_TYPE => ramenSoup_, Customer.RAMEN_N_THICK => ramenNThick_, _ => ramenNShape_,
    };

    public bool IsClear() => highScore_ > 0;

    /// <summary>The player has got to its end. The answer is the prefecture that this opens; null if he was there before.</summary>
    public Prefecture? Reach()
    {
        bool isFirst = rank_ == -1;
        clear_ = 0;
        rank_ = 0;
        if (!isFirst || apdat_.prefectureList_.At(openPrefecture_) is not { } place)
        {
            return null;
        }
        place.find_ = 0;
        return place;
    }

    /// <summary>The points that a bowl made by the truck's team has here, before chance has its say.</summary>
    public int Grading(RamenRecipe recipe, Vector<Clerk> clerk)
    {
        int points = ramenMainType_ == recipe.mainType_ ? 30 : 0;
        points += ramenNThick_ == recipe.noodles_.thickType_ ? 5 : 0;
        points += ramenNShape_ == recipe.noodles_.shapeType_ ? 5 : 0;
        points += ramenSoup_ == recipe.soup_.GetFeatureIndex() ? 10 : 0;
        int ratio = ramenJudgmentScore_ == 0 ? 0 : recipe.GetWorth() * 100 / ramenJudgmentScore_;
        points += ratio <= 100 ? ratio * 50 / 100 : (ratio - 100) / 25 + 50;
        return recipe.DifficultDiv(points, clerk, Clerk.EVENT_SUGOROKU);
    }

    /// <summary>How a bowl would do against the rivals: {grade of 0 to 3, points}.</summary>
    public int[] Recommended(RamenRecipe recipe, Vector<Clerk> clerk)
    {
        int points = Grading(recipe, clerk), power = GetRivalPowerMax();
        int percent = power == 0 ? 0 : points * 100 / power;
        return [percent > 120 ? 3 : percent >= 90 ? 2 : percent > 70 ? 1 : 0, points];
    }

    /// <summary>Each region that the player has won adds 10 percent.</summary>
    public int GetRivalPowerMax() => rivalPower_ + rivalPower_ * apdat_.player_.GetClearRegionNum() * 10 / 100;

    public override void DataLoad(StringArrayStream sa)
    {
        id_ = sa.GetInt();
        name_ = sa.GetString();
        mapID_ = sa.GetInt();
        japanRegion_ = sa.GetInt();
        gradeMap_ = sa.GetByte();
        clearEvent_ = sa.GetInt();
        openPrefecture_ = sa.GetInt();
        stamina_ = sa.GetInt();
        turn_ = sa.GetInt();
        cardAdd_ = sa.GetInt();
        expRatio_ = sa.GetInt();
        ramenMainType_ = sa.GetInt();
        ramenNThick_ = sa.GetInt();
        ramenNShape_ = sa.GetInt();
        ramenSoup_ = sa.GetInt();
        ramenJudgmentScore_ = sa.GetInt();
        rivalNum_ = sa.GetInt();
        rivalPower_ = sa.GetInt();
        rivalCardNum_ = sa.GetInt();
        rivalWeather_ = sa.GetByte();
        rivalTerrin_ = sa.GetByte();
        rivalCarStock_ = sa.GetInt();
        rivalCarDiceAdd_ = sa.GetInt();
        rivalCarConsume_ = sa.GetInt();
        rivalCarGusTank_ = sa.GetInt();
        weather_ = sa.GetByteArray();
        terrin_ = sa.GetByteArray();
    }

    public override void NewGame() => (find_, clear_, highScore_, rank_) = (1, 1, 0, -1);

    protected override void Transfer(SaveStream save)
    {
        save.Value(ref find_);
        save.Value(ref clear_);
        save.Value(ref highScore_);
        save.Value(ref rank_);
    }
}
