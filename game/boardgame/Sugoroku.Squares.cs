namespace game;

/// <summary>What the squares have for who stops there.</summary>
public partial class Sugoroku
{
    /// <summary>The numbers of a stop: its step, the frames that the outcome still shows, and the outcome with its amount.</summary>
    public const int STOP_STEP = 1, STOP_FRAME = 2, STOP_OUTCOME = 3, STOP_AMOUNT = 4;

    /// <summary>The outcomes of a stop; a branch was opened or enlarged, or it was another truck's.</summary>
    public const int OUTCOME_NONE = -1, OUTCOME_BRANCH = 0, OUTCOME_MONEY = 1, OUTCOME_POINT = 2, OUTCOME_TAKEN = 3;

    /// <summary>The numbers of a visit to an investment: its step, frames, and the kind of the reward with its amount or place in its table.</summary>
    public const int VISIT_STEP = 1, VISIT_FRAME = 2, VISIT_KIND = 3, VISIT_VALUE = 4;

    /// <summary>The numbers of a charge, of a bonus, and of a drawn card.</summary>
    public const int CHARGE_KIND = 1, CHARGE_AMOUNT = 2, CHARGE_FRAME = 4, BONUS_FRAME = 1, BONUS_KIND = 2, BONUS_TURNS = 3, CARD_STEP = 1, CARD_FRAME = 2;

    /// <summary>The steps of drawing a card: the holder opens, cards roll by, and one stays.</summary>
    public const int CARD_OPEN = 1, CARD_ROLL = 2, CARD_DRAWN = 3;

    public const int CARD_OPEN_FRAMES = 10, CARD_ROLL_FRAMES = 40;

    private const int SHORT = 20, LONG = 40, ROULETTE = 9, EMPTY_PASSING = 10;

    private const int LEAST_MONEY = 500, MONEY_OF_RANK = 500, LEAST_POINTS = 10, MOST_POINTS = 20;

    private Then Stop(int[] command)
    {
        if (!pointEffect_.IsEmpty())
        {
            return Then.Wait;
        }
        if (command[STOP_STEP] == 0)
        {
            (command[STOP_STEP], command[STOP_FRAME], command[STOP_OUTCOME]) = (1, SHORT, OUTCOME_NONE);
            if (getCurrentCar().GetUnderChip(map_) is { } square)
            {
                Visit(getCurrentCar(), square, command);
            }
            return command[STOP_OUTCOME] == OUTCOME_NONE ? Then.Finish : Then.Wait;
        }
        if (--command[STOP_FRAME] >= 0)
        {
            return Then.Wait;
        }
        if (command[STOP_OUTCOME] is OUTCOME_MONEY or OUTCOME_POINT)
        {
            Get.Add(command[STOP_OUTCOME] == OUTCOME_MONEY ? Get.Money(command[STOP_AMOUNT]) : Get.Point(command[STOP_AMOUNT]));
        }
        return Then.Finish;
    }

    private void Visit(Car car, SugorokuChip square, int[] command)
    {
        if (square.InvestBuildActive())
        {
            if (car.isPlayer() && !square.GetBuild()!.IsExe())
            {
                AddCommandStopBuild();
            }
            return;
        }
        var kind = square.GetEvent()!;
        switch (kind.type_)
        {
            case SugorokuParts.TYPE_BASE:
                bool isOther = square.IsBranchOfOther(car);
                command[STOP_OUTCOME] = !square.OpenBranch(car) ? OUTCOME_NONE : isOther ? OUTCOME_TAKEN : OUTCOME_BRANCH;
                break;
            case SugorokuParts.TYPE_FRYING_PAN: AddCommandGrantBonus(0, Car.BONUS_NEXT); break;
            case SugorokuParts.TYPE_BOWL: AddCommandGrantBonus(1, Car.BONUS_NEXT); break;
            case SugorokuParts.TYPE_PRESENT: AddCommandGetCard(); break;
            case SugorokuParts.TYPE_STAND: AddCommandCharge(CHARGE_TANK, 0); break;
            case SugorokuParts.TYPE_SUPER: AddCommandCharge(CHARGE_STOCK, 0); break;
            case SugorokuParts.TYPE_MONEY when car.isPlayer(): SetOutcome(command, OUTCOME_MONEY, DrawMoney()); break;
            case SugorokuParts.TYPE_POINT when car.isPlayer(): SetOutcome(command, OUTCOME_POINT, DrawPoints()); break;
            case SugorokuParts.TYPE_WEATHER when car.stock_ > 0 && car.GetWeatherResistance(kind.weather_) is not 1 and var resistance:
                AddCommandWeather(resistance == 0 ? 1 : 0);
                break;
        }
    }

    private static void SetOutcome(int[] command, int outcome, int amount) =>
        (command[STOP_FRAME], command[STOP_OUTCOME], command[STOP_AMOUNT]) = (LONG, outcome, amount);

    /// <summary>The higher the player's rank, the more money lies on the road.</summary>
    private static int DrawMoney()
    {
        int least = MONEY_OF_RANK * apdat_.player_.GetStaminaRank();
        return Math.Max(Lib.GetRand(least, least + MONEY_OF_RANK), LEAST_MONEY);
    }

    private static int DrawPoints() => Lib.GetRand(LEAST_POINTS, MOST_POINTS);

    /// <summary>Those whom the player supports have something for him.</summary>
    private Then VisitInvestment(int[] command)
    {
        if (command[VISIT_STEP] == 0)
        {
            var build = getCurrentCar().GetUnderChip(map_)?.GetBuild();
            int[][] rewards = build is { lv_: > 0 } && !build.IsExe() ? build.GetData().stopEvent_ : [];
            if (rewards.Length == 0 || !getCurrentCar().isPlayer())
            {
                return Then.Finish;
            }
            int[] reward = rewards[Lib.Random(rewards.Length)];
            command[VISIT_STEP] = 1;
            command[VISIT_KIND] = reward[0];
            command[VISIT_VALUE] = reward[0] switch
            {
                InvestBuild.Data.STOP_MONEY => DrawMoney(),
                InvestBuild.Data.STOP_POINT => DrawPoints(),
                _ => reward[1],
            };
            return Then.Wait;
        }
        if (++command[VISIT_FRAME] <= SHORT)
        {
            return Then.Wait;
        }
        Get.Add(InvestBuild.Data.GetStopReward(command[VISIT_KIND], command[VISIT_VALUE]));
        return Then.Finish;
    }

    private Then Charge(int[] command)
    {
        if (++command[CHARGE_FRAME] <= SHORT)
        {
            return Then.Wait;
        }
        int amount = command[CHARGE_AMOUNT];
        switch (command[CHARGE_KIND])
        {
            case CHARGE_TURN: turn_ += amount; break;
            case CHARGE_TANK: getCurrentCar().Refuel(amount > 0 ? amount : int.MaxValue); break;
            case CHARGE_STOCK: getCurrentCar().Restock(amount > 0 ? amount : int.MaxValue); break;
        }
        return Then.Finish;
    }

    private Then GrantBonus(int[] command)
    {
        if (++command[BONUS_FRAME] <= SHORT)
        {
            return Then.Wait;
        }
        ref int bonus = ref command[BONUS_KIND] == 0 ? ref getCurrentCar().pointBonus_ : ref getCurrentCar().offerBonus_;
        bonus = command[BONUS_TURNS];
        return Then.Finish;
    }

    /// <summary>The next card was drawn long ago; the others only roll by.</summary>
    private Then DrawCard(int[] command)
    {
        ref int frame = ref command[CARD_FRAME];
        switch (command[CARD_STEP])
        {
            case 0:
                cardRoulette_ = [.. Enumerable.Range(0, ROULETTE).Select(_ => RandomCard()), getCardIDs_[0]];
                getCardIDs_ = [.. getCardIDs_[1..], RandomCard()];
                break;
            case CARD_OPEN when Passed(ref frame, CARD_OPEN_FRAMES):
            case CARD_ROLL when Passed(ref frame, CARD_ROLL_FRAMES):
                break;
            case CARD_DRAWN when ++frame > 2 * apdat_.GetEffectMaxFrame(RESEFFECT_SEB_GET_EFFECT):
                TakeCard(getCurrentCar(), apdat_.cardList_[cardRoulette_[^1]]);
                return Then.Finish;
            default:
                return Then.Wait;
        }
        command[CARD_STEP]++;
        return Then.GoOn;
    }

    /// <summary>Other trucks don't collect cards: they may play one more for nothing.</summary>
    private static void TakeCard(Car car, Card card)
    {
        if (car.isPlayer())
        {
            card.Add(1);
        }
        else
        {
            car.rivalCardNum_++;
        }
    }

    private Then PassTown(int[] command)
    {
        var car = getCurrentCar();
        if (car.GetUnderChip(map_) is not { IsTown: true } town)
        {
            return Then.Finish;
        }
        if (car.stock_ > 0)
        {
            pointEffect_.Add(new PointEffect(this, car, town));
            return Then.Finish;
        }
        return Passed(ref command[1], EMPTY_PASSING) ? Then.Finish : Then.Wait;
    }
}
