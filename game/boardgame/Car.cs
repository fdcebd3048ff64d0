namespace game;

/// <summary>A truck on a board: the player's, a friend's or a rival's.</summary>
public partial class Car : ScriptObjectBase, ISaved
{
    /// <summary>The turn ends that a bonus outlives: none, that of this turn, that of the next one too.</summary>
    public const int BONUS_NONE = 0, BONUS_MOVE = 1, BONUS_NEXT = 2;

    private const int CARD_USES = 10, KNOWN_THROWS = 5;

    /// <summary>What a point is worth varies by so many percent. A leading rival has a little more.</summary>
    private const int LEAST_POINT = 80, MOST_POINT = 120, ACE_POINT = 115;

    /// <summary>The truck's setup; a rival has none.</summary>
    public CarData? model_;

    /// <summary>The board, by its place in the table.</summary>
    public int mapID_;

    public int score_;

    /// <summary>Fuel, and bowls on board.</summary>
    public int tank_, stock_;

    /// <summary>Bowls sold. Cards are paid with them.</summary>
    public int salesCount_;

    /// <summary>0: the player's.</summary>
    public sbyte isPlayer_;

    /// <summary>Its place among those who take turns; branch shops know it by that.</summary>
    public int index_;

    /// <summary>0: the strongest of several rivals.</summary>
    public sbyte isRivalAce_ = 1;

    /// <summary>What the next dice will show.</summary>
    public int[] dicePow_ = [];

    /// <summary>Cards that cost nothing.</summary>
    public int rivalCardNum_;

    /// <summary>Turn ends until bowls bring their usual points again, and towns buy their usual number.</summary>
    public int pointBonus_, offerBonus_;

    public int townCombo_;

    /// <summary>Cards that may still be played on this board.</summary>
    public int cardUseCount_ = CARD_USES;

    /// <summary>Its place by score: 0 leads.</summary>
    public int rank_;

    private readonly List<SugorokuChip> ahead_ = [];

    public Car()
    {
    }

    /// <summary>A truck with a full tank and a full load.</summary>
    public Car(SugorokuMapModel map, CarData? model, sbyte isPlayer, int index)
    {
        (mapID_, model_, isPlayer_, index_) = (map.id_, model, isPlayer, index);
        (tank_, stock_) = (GetTankMax(), GetStockMax());
        cardUseCount_ += map.cardAdd_;
        dicePow_ = [.. Enumerable.Range(0, KNOWN_THROWS).Select(_ => RollDie())];
        rivalCardNum_ = isPlayer == 0 ? 0 : model == null ? map.rivalCardNum_ : Lib.GetRand(2, 5);
    }

    public SugorokuMapModel Board => apdat_.sugorokuMapList_[mapID_];

    public bool isPlayer() => isPlayer_ == 0;

    public bool isFriend() => isPlayer_ == 1 && model_ != null;

    public int GetTankMax() => model_?.getFuel() ?? Board.rivalCarGusTank_;

    public int GetStockMax() => model_?.getStock() ?? Board.rivalCarStock_;

    /// <summary>The fuel of a throw.</summary>
    public int GetConsume() => model_?.getConsume() ?? Board.rivalCarConsume_;

    /// <summary>What is added to each throw.</summary>
    public int GeDiceAdd() => model_?.getDice() ?? Board.rivalCarDiceAdd_;

    /// <summary>Rivals who know these roads lose no way on bad ground, and no bowl to the weather.</summary>
    public bool isRivalTerrin() => Board.rivalTerrin_ == 0;

    public bool isRivalWeather() => Board.rivalWeather_ == 0;

    /// <returns>-1: bad ground slows it more than others, 1: not at all, 0: as usual.</returns>
    public int GetTerrainResistance(int terrain) => model_?.checkTireResistant(terrain) ?? (isRivalTerrin() ? 1 : 0);

    /// <summary>The same for bowls in bad weather.</summary>
    public int GetWeatherResistance(int weather) => model_?.checkBodyResistant(weather) ?? (isRivalWeather() ? 1 : 0);

    /// <summary>What the next bowl brings.</summary>
    public int GetPoint() => GetUsualPoint() * Lib.GetRand(LEAST_POINT, MOST_POINT) / 100;

    /// <summary>Throws the next dice, whose numbers stand long before.</summary>
    public int[] TakeDice(int count)
    {
        int[] dice = dicePow_[..count];
        dicePow_ = [.. dicePow_[count..], .. dice.Select(_ => RollDie())];
        return dice;
    }

    public SugorokuChip? GetUnderChip(SugorokuMap map) => map.GetRoadAt((int)x_, (int)y_);

    /// <summary>The next squares of the way; valid until the next call.</summary>
    /// <param name="first">The first of them, if the truck is already between two squares.</param>
    public List<SugorokuChip> GetNextChips(SugorokuMap map, int value, SugorokuChip? first = null)
    {
        ahead_.Clear();
        if (first != null)
        {
            ahead_.Add(first);
        }
        int dir = dir_;
        for (var chip = first ?? GetUnderChip(map); chip != null && ahead_.Count < value;)
        {
            chip = map.GetNext(chip, ref dir);
            if (chip != null)
            {
                ahead_.Add(chip);
            }
        }
        return ahead_;
    }

    public SugorokuChip GetNextChip(SugorokuMap map) => GetNextChips(map, 1)[0];

    /// <summary>Adds some fuel; 0 fills the tank.</summary>
    public void Refuel(int amount) => tank_ = amount > 0 ? Math.Min(tank_ + amount, GetTankMax()) : GetTankMax();

    public void Restock(int amount) => stock_ = amount > 0 ? Math.Min(stock_ + amount, GetStockMax()) : GetStockMax();

    // The board's queue moves the trucks.
    public override bool Update(int index) => true;

    public override void Control(int index)
    {
    }

    public override bool Script(int thisIndex) => true;

    public override void ChangeState(int state)
    {
    }

    public override float GetMoveSpeed() => 4.46f;

    public void Save(OutputStream os)
    {
        SaveBase(os);
        Transfer(new(os));
    }

    public void Load(InputStream ism)
    {
        LoadBase(ism);
        Transfer(new(ism));
    }

    private static int RollDie() => Lib.GetRand(1, 6);

    /// <summary>A friend's bowls are only worth what makes a sale.</summary>
    private int GetUsualPoint()
    {
        if (model_?.recipe_ is not { } recipe)
        {
            int power = Board.GetRivalPowerMax();
            return isRivalAce_ == 0 ? power * ACE_POINT / 100 : power;
        }
        var team = apdat_.player_.waitingRoom_;
        return isPlayer() ? Board.Grading(recipe, team) + recipe.GetEventEffect(team, Clerk.EVENT_SUGOROKU)[RamenRecipe.POINT_MAIN] : 0;
    }

    private void Transfer(SaveStream save)
    {
        save.Optional(ref model_);
        save.Value(ref score_);
        save.Value(ref tank_);
        save.Value(ref stock_);
        save.Value(ref salesCount_);
        save.Value(ref isPlayer_);
        save.Value(ref index_);
        save.Value(ref mapID_);
        save.Value(ref isRivalAce_);
        save.Ints(ref dicePow_);
        save.Value(ref rivalCardNum_);
        save.Value(ref pointBonus_);
        save.Value(ref offerBonus_);
        save.Value(ref townCombo_);
        save.Value(ref cardUseCount_);
    }
}
