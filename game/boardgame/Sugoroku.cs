namespace game;

/// <summary>
/// A drive on a board: trucks take turns at throwing dice, and sell bowls in the towns on their way. Whatever happens is a
/// command of the queue, which runs a little every frame; so a saved game goes on in the middle of a move.
/// One file a concern.
/// </summary>
public partial class Sugoroku : ScriptObjectBase, ISaved
{
    /// <summary>Which way a truck takes where it has the choice.</summary>
    public static readonly int[] PROGRESS_DIR = [Lib.DIR_DOWN, Lib.DIR_RIGHT, Lib.DIR_UP, Lib.DIR_LEFT];

    /// <summary>The drawn cards that are known in advance.</summary>
    private const int KNOWN_CARDS = 6;

    private const int LEAST_FOR_ACE = 2;

    /// <summary>How much happens in a frame when the player is in a hurry.</summary>
    private const int HURRIED_RUNS = 20;

    public SugorokuMap map_ = new();
    public MapCamera camera_;

    /// <summary>The board, by its place in the table.</summary>
    public int modelID_;

    /// <summary>Whose turn it is, by the place in <see cref="cars_"/>.</summary>
    public int activeCar_;

    /// <summary>The trucks in the order of their turns.</summary>
    public Vector<Car> cars_ = new();

    /// <summary>Turns left; one is over when every truck had its own.</summary>
    public int turn_;

    /// <summary>What the dice of the last throw show.</summary>
    public int[] dice_ = [];

    /// <summary>The next cards to be drawn.</summary>
    public int[] getCardIDs_ = [];

    /// <summary>The cards that roll by at a draw; the last one is drawn.</summary>
    public int[] cardRoulette_ = [];

    /// <summary>Bowls that a storm blows about.</summary>
    public Vector<Effect> wetherEffect_ = new();

    /// <summary>Sales whose bowls still fly.</summary>
    public Vector<PointEffect> pointEffect_ = new();

    /// <summary>The money that the player has got on squares.</summary>
    public int found_;

    /// <summary>1: everything runs at double speed, as it does from the beginning for whoever has bought that.</summary>
    public int debugSkip_;

    /// <summary>The player doesn't want to watch the rest of this turn.</summary>
    private bool isHurried_;

    /// <summary>Somebody has something to say, whom nothing shall overtake.</summary>
    private bool hasTold_;

    private readonly List<Car> ranking_ = [];

    public Sugoroku() => (camera_, debugSkip_) = (new(map_), apdat_.CheckMedalItem(MedalItem.TYPE_SUGOROKU_SPEED) ? 1 : 0);

    /// <summary>Begins a drive with the player's truck.</summary>
    /// <param name="index">The board, by its place in the table.</param>
    public static Sugoroku CreateMap(int index)
    {
        var game = new Sugoroku { modelID_ = index };
        game.map_ = SugorokuMap.Create(game.GetModel().mapID_);
        game.camera_ = new(game.map_);
        game._init();
        return game;
    }

    /// <summary>Lets the player set out on a board with the bowl that was entered for it.</summary>
    public static void Start(SugorokuMapModel board)
    {
        var player = apdat_.player_;
        player.carData_.recipe_ = player.GetEventRecipe()[Clerk.EVENT_SUGOROKU]?.GetCopyToGo();
        player.UseStamina(board.stamina_);
        player.sugoroku_ = CreateMap(board.id_);
    }

    public SugorokuMapModel GetModel() => apdat_.sugorokuMapList_[modelID_];

    public Car getCurrentCar() => cars_.Get(activeCar_);

    /// <summary>The player's truck.</summary>
    public Car PlayersCar
    {
        get
        {
            int player = 0;
            while (!cars_.Get(player).isPlayer())
            {
                player++;
            }
            return cars_.Get(player);
        }
    }

    /// <summary>Turns played.</summary>
    public int progressTurn() => Math.Max(GetModel().turn_ - turn_, 0);

    /// <summary>The same in percent.</summary>
    public int progressTurnRatio() => Lib.GetRatio(progressTurn(), GetModel().turn_);

    public void SetCursor(float x, float y) => camera_.SetCursor(x, y);

    /// <summary>Runs through the rest of the turn in a blink.</summary>
    public void SkipTurn() => isHurried_ = !IsChoosing;

    /// <summary>One frame.</summary>
    public bool Process()
    {
        foreach (var car in cars_)
        {
            car.RecordPosition();
        }
        Rank();
        return Update(0);
    }

    /// <summary>Double speed never passes over a choice of the player.</summary>
    public override bool Update(int index)
    {
        // Whoever hurried to his own turn sees that one at its pace.
        isHurried_ &= !IsChoosing;
        int runs = isHurried_ ? HURRIED_RUNS : 1 + debugSkip_;
        hasTold_ = false;
        for (int i = 0; i < runs && !hasTold_; i++)
        {
            MoveSales();
            if (i > 0 && IsChoosing)
            {
                break;
            }
            Script(index);
        }
        return true;
    }

    public override void Control(int index)
    {
    }

    public override void ChangeState(int state) => state_ = state;

    public override float GetMoveSpeed() => throw new NotSupportedException("Boards don't move.");

    private void _init()
    {
        var model = GetModel();
        turn_ = model.turn_;
        Car[] cars = [new(model, apdat_.player_.carData_, 0, 0), .. Enumerable.Range(0, model.rivalNum_).Select(_ => new Car(model, null, 1, 0))];
        if (model.rivalNum_ >= LEAST_FOR_ACE)
        {
            cars[1].isRivalAce_ = 0;
        }
        foreach (int next in Lib.GetRandTable(cars.Length))
        {
            cars[next].index_ = cars_.Size();
            cars_.Add(cars[next]);
        }
        LineUp();
        Rank();
        getCardIDs_ = [.. Enumerable.Range(0, KNOWN_CARDS).Select(_ => RandomCard())];
        AddCommandThink(1);
    }

    /// <summary>Spreads the trucks over the road.</summary>
    private void LineUp()
    {
        var loop = map_.TraceLoop();
        for (int i = 0; i < cars_.Size(); i++)
        {
            var (chip, dir) = loop[loop.Count / cars_.Size() * i];
            cars_.Get(i).SetPosition(chip.GetDrawX() + ROAD_X, chip.GetDrawY() + ROAD_Y, dir);
        }
        SetCursor(cars_.Get(0).x_, cars_.Get(0).y_);
    }

    /// <summary>Places the trucks by their scores.</summary>
    private void Rank()
    {
        ranking_.Clear();
        foreach (var car in cars_)
        {
            ranking_.Add(car);
        }
        for (int i = 0; i < ranking_.Count; i++)
        {
            for (int j = ranking_.Count - 1; j > i; j--)
            {
                if (ranking_[i].score_ < ranking_[j].score_)
                {
                    (ranking_[i], ranking_[j]) = (ranking_[j], ranking_[i]);
                }
            }
            ranking_[i].rank_ = i;
        }
    }

    /// <summary>Runs an event, if it is due.</summary>
    private bool Tell(int number) => hasTold_ |= apdat_.eventList_[number].ExeEvent();

    private static int RandomCard() => Lib.Random(apdat_.cardList_.Length);
}
