namespace data;

/// <summary>A part of the truck that drives on boards.</summary>
public class CarParts : MarkedData
{
    public const int TYPE_BODY = 0;
    public const int TYPE_ENGINE = 1;
    public const int TYPE_TANK = 2;
    public const int TYPE_TIRE = 3;

    public static readonly string[] TYPE_LIST = ["ボディ", "エンジン", "ガソリン", "タイヤ"];

    public string name_ = "";
    public sbyte firstFind_;

    /// <summary>The parts that must be there before it can be made.</summary>
    public int[] customParts_ = [];

    public int cost_, type_;

    /// <summary>What it adds to the truck: bowls in stock, pips of the dice, fuel a throw, fuel in the tank.</summary>
    public int stock_, diceAdd_, consume_, gusTank_;

    /// <summary>0 where it resists: first whether it is weak in general, then the hazards of <see cref="SugorokuParts"/>.</summary>
    public sbyte[] bodyDef_ = [], tireDef_ = [];

    public string explain_ = "";

    public sbyte find_ = 1;

    /// <summary>Whether it can be made now.</summary>
    public bool isCustom() => find_ != 0 && Array.TrueForAll(customParts_ ?? [], part => apdat_.carPartsList_[part].find_ != 1);

    /// <param name="last">The last hazard that there is.</param>
    /// <returns>-1 when it suffers more than others, 1 when it resists, 0 otherwise.</returns>
    public static int GetResistance(sbyte[] defence, int hazard, int last)
    {
        if (hazard < 0 || hazard > last)
        {
            return 0;
        }
        return defence[0] == 0 ? -1 : defence[hazard + 1] == 0 ? 1 : 0;
    }

    public override void DataLoad(StringArrayStream sa)
    {
        id_ = sa.GetInt();
        name_ = sa.GetString();
        firstFind_ = sa.GetByte();
        customParts_ = sa.GetIntArray();
        cost_ = sa.GetInt();
        type_ = sa.GetInt();
        stock_ = sa.GetInt();
        diceAdd_ = sa.GetInt();
        consume_ = sa.GetInt();
        gusTank_ = sa.GetInt();
        bodyDef_ = sa.GetByteArray();
        tireDef_ = sa.GetByteArray();
        explain_ = sa.GetString();
    }

    public override void NewGame() => (find_, new_) = firstFind_ == 0 ? (Lib.YES, Lib.NO) : (Lib.NO, Lib.YES);

    protected override void Transfer(SaveStream save)
    {
        save.Value(ref find_);
        save.Value(ref new_);
    }
}
