namespace form;

/// <summary>What is written on the board. Words are put together when something changes, not in every frame.</summary>
internal sealed partial class BoardScreen
{
    private string turns_ = "", lead_ = "", plays_ = "", balloon_ = "", ribbon_ = "", goal_ = "";

    private (int Turn, int Score, int Best, int Plays) counted_;
    private (int Kind, int Step, int Value, int More, int Car) happened_ = (-1, 0, 0, 0, 0);
    private SugorokuChip? goalChip_;

    private void FindWords()
    {
        var player = Game.PlayersCar;
        var counts = (Turn: Game.turn_, Score: player.score_, Best: BestOther(), Plays: player.cardUseCount_);
        if (counts != counted_ || turns_ == "")
        {
            counted_ = counts;
            turns_ = LT("残り<0>ターン", Game.turn_);
            plays_ = LT("あと<0>枚", player.cardUseCount_);
            int lead = counts.Score - counts.Best;
            lead_ = lead == 0 ? LT("同点") : lead > 0 ? LT("<0>点リード", lead) : LT("首位まで<0>点", -lead);
        }
        int[] command = Game.GetFirstScript() ?? [-1, 0, 0, 0, 0];
        var state = (command[0], At(command, 1), At(command, 2), At(command, 3), Game.activeCar_);
        if (command[0] == Sugoroku.SCR_THINK || command[0] == Sugoroku.SCR_MOVE_ON && At(command, 2) != Sugoroku.DRIVE_STUCK)
        {
            // These only count frames.
            state = (command[0], 0, 0, 0, Game.activeCar_);
        }
        else if (command[0] == Sugoroku.SCR_STOP_EVENT)
        {
            state = (command[0], command[1], command[Sugoroku.STOP_OUTCOME], command[Sugoroku.STOP_AMOUNT], Game.activeCar_);
        }
        if (state != happened_)
        {
            happened_ = state;
            (balloon_, ribbon_) = (LT(DescribeEvent(command)), DescribeRibbon(command));
        }
        FindGoal();
    }

    private static int At(int[] command, int place) => place < command.Length ? command[place] : 0;

    private static int BestOther()
    {
        int best = 0;
        foreach (var car in Game.cars_)
        {
            best = car.isPlayer() ? best : Math.Max(best, car.score_);
        }
        return best;
    }

    /// <summary>What the last square of the move will bring.</summary>
    private void FindGoal()
    {
        var goal = Game.SquaresToDrive is > 0 and var left && Game.getCurrentCar().GetNextChips(Game.map_, left) is [.., var last] ? last : null;
        if (goal != goalChip_)
        {
            goalChip_ = goal;
            goal_ = goal == null ? "" : LT(BoardTexts.OfStop(goal));
        }
    }

    /// <summary>What happens to the truck right now.</summary>
    private static string DescribeEvent(int[] command) => command switch
    {
        [Sugoroku.SCR_MOVE_ON, _, Sugoroku.DRIVE_STUCK, ..] => LT("悪路 -<0>マス", command[Sugoroku.DRIVE_LOST]),
        [Sugoroku.SCR_STOP_EVENT, 1, _, Sugoroku.OUTCOME_BRANCH, ..] => "支店がふえた!!",
        [Sugoroku.SCR_STOP_EVENT, 1, _, Sugoroku.OUTCOME_TAKEN, ..] => "支店をもらった!!",
        [Sugoroku.SCR_STOP_EVENT, 1, _, Sugoroku.OUTCOME_MONEY, var money] => "+" + Area.Sum(money),
        [Sugoroku.SCR_STOP_EVENT, 1, _, Sugoroku.OUTCOME_POINT, var points] => $"{LT(Hub.player_.GetPointName(Player.POINT_RESOURCES))} +{points}",
        [Sugoroku.SCR_CHARGE, Sugoroku.CHARGE_TURN, var turns, ..] => LT("+<0>ターン", turns),
        [Sugoroku.SCR_CHARGE, Sugoroku.CHARGE_TANK, var fuel, ..] => fuel == 0 ? "ガソリン満タン" : "ガソリン補充",
        [Sugoroku.SCR_CHARGE, _, var bowls, ..] => bowls == 0 ? "在庫満タン" : "在庫補充",
        [Sugoroku.SCR_GRANT_BONUS, _, 0, ..] => "得点2倍",
        [Sugoroku.SCR_GRANT_BONUS, ..] => "提供2倍",
        [Sugoroku.SCR_WEATHER, Sugoroku.STORM_LOSS, ..] => LT("在庫 -<0>", command[Sugoroku.STORM_LOST]),
        [Sugoroku.SCR_STOP_BUILD, 1, _, var kind, var value] => DescribeReward(InvestBuild.Data.GetStopReward(kind, value)),
        [Sugoroku.SCR_GROW, 1, ..] => "支店がふえた!!",
        [Sugoroku.SCR_TOWN_PASSING, ..] => "品切れ",
        _ => "",
    };

    private static string DescribeReward(int[] reward) => Get.GetThing(reward) is { } thing ? LT(thing) + "!!" : $"{LT(Get.GetName(reward))} +{Area.Figure(reward[1])}";

    /// <summary>What runs through on a ribbon: whose turn it is, a card that works, and the end.</summary>
    private static string DescribeRibbon(int[] command) => command switch
    {
        [Sugoroku.SCR_THINK, ..] => LT(Game.getCurrentCar().isPlayer() ? "あなたのターン" : "ライバルのターン"),
        [Sugoroku.SCR_USE_CARD, var card, ..] => LT("<0>発動!!", Hub.cardList_[card].name_),
        [Sugoroku.SCR_GET_CARD, Sugoroku.CARD_DRAWN, ..] => LT(Hub.cardList_[Game.cardRoulette_[^1]].name_) + "!!",
        [Sugoroku.SCR_GAME_END, ..] => LT("ゲーム終了"),
        _ => "",
    };
}
