namespace form;

/// <summary>What is written on the board. Words are put together when something changes, not in every frame.</summary>
internal sealed partial class BoardScreen
{
    private string turns_ = "", lead_ = "", plays_ = "", balloon_ = "", ribbon_ = "", goal_ = "";

    private (int Turn, int Score, int Best, int Plays) counted_;
    private ((int Kind, int Step, int What, int Amount) Command, int Car) happened_ = ((-1, 0, 0, 0), 0);
    private SugorokuChip? goalChip_;

    private void FindWords()
    {
        var player = Game.PlayersCar;
        var counts = (Turn: Game.turn_, Score: scores_[player.index_], Best: BestOther(), Plays: player.cardUseCount_);
        if (counts != counted_ || turns_ == "")
        {
            counted_ = counts;
            turns_ = LT("残り<0>ターン", Game.turn_);
            plays_ = LT("あと<0>枚", player.cardUseCount_);
            int lead = counts.Score - counts.Best;
            lead_ = lead == 0 ? LT("同点") : lead > 0 ? LT("<0>点リード", Area.Figure(lead)) : LT("首位まで<0>点", Area.Figure(-lead));
        }
        int[] command = Game.GetFirstScript() ?? [-1];
        var state = (Summarize(command), Game.activeCar_);
        if (state != happened_)
        {
            happened_ = state;
            (balloon_, ribbon_) = (LT(DescribeEvent(command)), DescribeRibbon(command));
        }
        FindGoal();
    }

    /// <summary>Whatever the words about a command depend on, and nothing that only counts frames.</summary>
    private static (int Kind, int Step, int What, int Amount) Summarize(int[] command)
    {
        var (step, what, amount) = command[0] switch
        {
            Sugoroku.SCR_MOVE_ON when new TruckDrive(command) is { State: TruckDrive.STUCK } drive => (drive.State, 0, drive.Lost),
            Sugoroku.SCR_STOP_EVENT when new SquareStop(command) is var stop => (stop.Step, stop.Outcome, stop.Amount),
            Sugoroku.SCR_STOP_BUILD when new SupportVisit(command) is var visit => (visit.Step, visit.Kind, visit.Value),
            Sugoroku.SCR_USE_CARD => (0, new CardPlay(command).Card, 0),
            Sugoroku.SCR_CHARGE when new Refill(command) is var refill => (0, refill.Kind, refill.Amount),
            Sugoroku.SCR_GET_CARD => (new CardDraw(command).Step, 0, 0),
            Sugoroku.SCR_WEATHER when new RoadStorm(command) is var storm => (storm.Step, 0, storm.Lost),
            Sugoroku.SCR_GRANT_BONUS => (0, new TurnBonus(command).Kind, 0),
            Sugoroku.SCR_GROW => (new TownGrowth(command).Step, 0, 0),
            _ => (0, 0, 0),
        };
        return (command[0], step, what, amount);
    }

    /// <summary>As the flaps show it, which count up a little later.</summary>
    private int BestOther()
    {
        int best = 0;
        foreach (var car in Game.cars_)
        {
            best = car.isPlayer() ? best : Math.Max(best, scores_[car.index_]);
        }
        return best;
    }

    /// <summary>What the last square of the move will bring.</summary>
    private void FindGoal()
    {
        var goal = Game.SquaresToDrive is > 0 and var left && Game.GetNextChips(left) is [.., var last] ? last : null;
        if (goal != goalChip_)
        {
            goalChip_ = goal;
            goal_ = goal == null ? "" : LT(BoardTexts.OfStop(goal));
        }
    }

    /// <summary>What happens to the truck right now.</summary>
    private static string DescribeEvent(int[] command) => command[0] switch
    {
        Sugoroku.SCR_MOVE_ON when new TruckDrive(command) is { State: TruckDrive.STUCK } drive => LT("悪路 -<0>マス", drive.Lost),
        Sugoroku.SCR_STOP_EVENT when new SquareStop(command) is { Step: 1 } stop => DescribeStop(stop),
        Sugoroku.SCR_CHARGE => DescribeRefill(new(command)),
        Sugoroku.SCR_GRANT_BONUS => new TurnBonus(command).Kind == 0 ? "得点2倍" : "提供2倍",
        Sugoroku.SCR_WEATHER when new RoadStorm(command) is { Step: RoadStorm.LOSES } storm => LT("在庫 -<0>", storm.Lost),
        Sugoroku.SCR_STOP_BUILD when new SupportVisit(command) is { Step: 1 } visit => DescribeReward(InvestBuild.Data.GetStopReward(visit.Kind, visit.Value)),
        Sugoroku.SCR_GROW when new TownGrowth(command).Step == 1 => "支店がふえた!!",
        Sugoroku.SCR_TOWN_PASSING => "品切れ",
        _ => "",
    };

    private static string DescribeStop(SquareStop stop) => stop.Outcome switch
    {
        SquareStop.BRANCH => "支店がふえた!!",
        SquareStop.TAKEN => "支店をもらった!!",
        SquareStop.MONEY => "+" + Area.Sum(stop.Amount),
        SquareStop.POINT => DescribeReward(Get.PointsOrVouchers(stop.Amount)),
        _ => "",
    };

    private static string DescribeRefill(Refill refill) => refill.Kind switch
    {
        Sugoroku.CHARGE_TURN => LT("+<0>ターン", refill.Amount),
        Sugoroku.CHARGE_TANK => refill.Amount == 0 ? "ガソリン満タン" : "ガソリン補充",
        _ => refill.Amount == 0 ? "在庫満タン" : "在庫補充",
    };

    private static string DescribeReward(Reward reward) => Get.GetThing(reward) is { } thing ? LT(thing) + "!!" : $"{LT(Get.GetName(reward))} +{Area.Figure(reward.Amount)}";

    /// <summary>What runs through on a ribbon: whose turn it is, a card that works, and the end.</summary>
    private static string DescribeRibbon(int[] command) => command[0] switch
    {
        Sugoroku.SCR_THINK => LT(Game.getCurrentCar().isPlayer() ? "あなたのターン" : "ライバルのターン"),
        Sugoroku.SCR_USE_CARD => LT("<0>発動!!", Hub.cardList_[new CardPlay(command).Card].name_),
        Sugoroku.SCR_GET_CARD when new CardDraw(command).Step == CardDraw.DRAWN => LT(Hub.cardList_[Game.cardRoulette_[^1]].name_) + "!!",
        Sugoroku.SCR_GAME_END => LT("ゲーム終了"),
        _ => "",
    };
}
