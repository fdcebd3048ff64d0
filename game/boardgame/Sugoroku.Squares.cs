/*
 * Runs what happens when the truck whose turn it is stops on a square or passes a town. Stop
 * starts the square's event through Visit, which settles it on the spot, leaves an outcome for
 * Stop to wait on, or queues a further command such as a refill, a bonus or a card. The commands
 * return Then.Wait until their frames are over, and keep their step and frame count in the object
 * handed to them. Money and points from squares and investments reach the player through Give.
 */
namespace game;

/// <summary>What the squares have for who stops there.</summary>
public partial class Sugoroku
{
    private const int SHORT = 20, LONG = 40, ROULETTE = 9, CARD_OPEN_FRAMES = 10, EMPTY_PASSING = 10;

    private const int LEAST_MONEY = 500, MONEY_OF_RANK = 500, LEAST_POINTS = 10, MOST_POINTS = 20;

    private Then Stop(SquareStop stop)
    {
        // PassTown ends while its sale still flies, so the square has to wait here until the last
        // bowl has landed.
        if (!pointEffect_.IsEmpty())
        {
            return Then.Wait;
        }
        if (stop.Step == 0)
        {
            (stop.Step, stop.Frame, stop.Outcome) = (1, SHORT, SquareStop.NONE);
            if (getCurrentCar().GetUnderChip(map_) is { } square)
            {
                Visit(getCurrentCar(), square, stop);
            }
            // Events that queue a command or do nothing leave the outcome at NONE, so there is
            // nothing to wait for here.
            return stop.Outcome == SquareStop.NONE ? Then.Finish : Then.Wait;
        }
        // Frame starts at SHORT, or at LONG if SetOutcome has replaced it. From 20 it gives 20
        // waiting calls and goes on at the 21st.
        if (--stop.Frame >= 0)
        {
            return Then.Wait;
        }
        if (stop.Outcome is SquareStop.MONEY or SquareStop.POINT)
        {
            Give(stop.Outcome == SquareStop.MONEY ? Get.Money(stop.Amount) : Get.PointsOrVouchers(stop.Amount));
        }
        return Then.Finish;
    }

    private void Visit(Car car, SugorokuChip square, SquareStop stop)
    {
        // An active investment takes the place of the square's own event for all trucks, though
        // only the player's gets a command out of it.
        if (square.InvestBuildActive())
        {
            if (car.isPlayer() && !square.GetBuild()!.IsExe())
            {
                AddCommandStopBuild();
            }
            return;
        }
        // The event is null off the road, so the truck must stand on a road square.
        var kind = square.GetEvent()!;
        switch (kind.type_)
        {
            case SugorokuParts.TYPE_BASE:
                // Must be asked before OpenBranch, which makes this truck the owner and so would
                // turn the answer to false.
                bool isOther = square.IsBranchOfOther(car);
                // Another truck's shop of level 2 becomes this truck's at level 3 (TAKEN); its own
                // shop at level 3 can't grow and gives NONE.
                stop.Outcome = !square.OpenBranch(car) ? SquareStop.NONE : isOther ? SquareStop.TAKEN : SquareStop.BRANCH;
                break;
            case SugorokuParts.TYPE_FRYING_PAN: AddCommandGrantBonus(0, Car.BONUS_NEXT); break;
            case SugorokuParts.TYPE_BOWL: AddCommandGrantBonus(1, Car.BONUS_NEXT); break;
            case SugorokuParts.TYPE_PRESENT: AddCommandGetCard(); break;
            case SugorokuParts.TYPE_STAND: AddCommandCharge(CHARGE_TANK, 0); break;
            case SugorokuParts.TYPE_SUPER: AddCommandCharge(CHARGE_STOCK, 0); break;
            case SugorokuParts.TYPE_MONEY when car.isPlayer(): SetOutcome(stop, SquareStop.MONEY, DrawMoney()); break;
            case SugorokuParts.TYPE_POINT when car.isPlayer(): SetOutcome(stop, SquareStop.POINT, DrawPoints()); break;
            // An empty truck has nothing to lose, and a resistance of 1 keeps the storm away
            // altogether.
            case SugorokuParts.TYPE_WEATHER when car.stock_ > 0 && car.GetWeatherResistance(kind.weather_) is not 1 and var resistance:
                AddCommandWeather(resistance == 0 ? 1 : 0);
                break;
        }
    }

    private static void SetOutcome(SquareStop stop, int outcome, int amount) => (stop.Frame, stop.Outcome, stop.Amount) = (LONG, outcome, amount);

    /// <summary>The higher the player's rank, the more money lies on the road.</summary>
    private static int DrawMoney()
    {
        // Rank 3 draws from 1500 up to 2000. Rank 0 draws from 0 up to 500, which the minimum
        // lifts to 500.
        int least = MONEY_OF_RANK * apdat_.player_.GetStaminaRank();
        return Math.Max(Lib.GetRand(least, least + MONEY_OF_RANK), LEAST_MONEY);
    }

    private static int DrawPoints() => Lib.GetRand(LEAST_POINTS, MOST_POINTS);

    /// <summary>Those whom the player supports have something for him.</summary>
    private Then VisitInvestment(SupportVisit visit)
    {
        if (visit.Step == 0)
        {
            var build = getCurrentCar().GetUnderChip(map_)?.GetBuild();
            // Only a finished building of level 1 or more gives something; the empty list
            // otherwise ends the visit below.
            int[][] rewards = build is { lv_: > 0 } && !build.IsExe() ? build.GetData().stopEvent_ : [];
            if (rewards.Length == 0 || !getCurrentCar().isPlayer())
            {
                return Then.Finish;
            }
            int[] reward = rewards[Lib.Random(rewards.Length)];
            visit.Step = 1;
            visit.Kind = reward[0];
            // Drawn once and kept in the visit, as the reward is given only frames later. Money
            // and points ignore the table's number; other kinds take it from the second entry.
            visit.Value = reward[0] switch
            {
                InvestBuild.Data.STOP_MONEY => DrawMoney(),
                InvestBuild.Data.STOP_POINT => DrawPoints(),
                _ => reward[1],
            };
            return Then.Wait;
        }
        if (++visit.Frame <= SHORT)
        {
            return Then.Wait;
        }
        Give(InvestBuild.Data.GetStopReward(visit.Kind, visit.Value));
        return Then.Finish;
    }

    private void Give(Reward reward)
    {
        Get.Add(reward);
        // Only money counts towards the total found; other rewards add 0.
        found_ += reward.Type == Get.TYPE_MONEY ? reward.Amount : 0;
    }

    private Then Charge(Refill refill)
    {
        if (++refill.Frame <= SHORT)
        {
            return Then.Wait;
        }
        switch (refill.Kind)
        {
            // Turns are counted down, so adding to them makes the drive longer for all trucks.
            case CHARGE_TURN: turn_ += refill.Amount; break;
            case CHARGE_TANK: getCurrentCar().Refuel(refill.Amount); break;
            case CHARGE_STOCK: getCurrentCar().Restock(refill.Amount); break;
        }
        return Then.Finish;
    }

    private Then GrantBonus(TurnBonus grant)
    {
        if (++grant.Frame <= SHORT)
        {
            return Then.Wait;
        }
        // The bonus is set and not added to, so a second one starts the count afresh. EndTurn
        // takes one off at the end of each of the truck's turns.
        ref int bonus = ref grant.Kind == 0 ? ref getCurrentCar().pointBonus_ : ref getCurrentCar().offerBonus_;
        bonus = grant.Turns;
        return Then.Finish;
    }

    /// <summary>The next card was drawn long ago; the others only roll by.</summary>
    private Then DrawCard(CardDraw draw)
    {
        ref int frame = ref draw.Frame;
        switch (draw.Step)
        {
            case 0:
                // The known card goes last, where the roll ends. With [4, 7, 2] waiting, card 4 is
                // drawn, and 7, 2 and a new random card remain, so the queue keeps its length. It
                // must not be empty.
                cardRoulette_ = [.. Enumerable.Range(0, ROULETTE).Select(_ => RandomCard()), getCardIDs_[0]];
                getCardIDs_ = [.. getCardIDs_[1..], RandomCard()];
                break;
            case CardDraw.OPENS when Passed(ref frame, CARD_OPEN_FRAMES):
            case CardDraw.ROLLS when Passed(ref frame, CardDraw.ROLL_FRAMES):
                break;
            case CardDraw.DRAWN when ++frame > 2 * apdat_.GetEffectMaxFrame(RESEFFECT_SEB_GET_EFFECT):
                TakeCard(getCurrentCar(), apdat_.cardList_[cardRoulette_[^1]]);
                return Then.Finish;
            default:
                return Then.Wait;
        }
        draw.Step++;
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
            // RivalAI accepts a card that the truck can't afford while this is above 0, and Pay
            // uses it up before any money.
            car.rivalCardNum_++;
        }
    }

    private Then PassTown(EmptyPassing passing)
    {
        var car = getCurrentCar();
        if (car.GetUnderChip(map_) is not { IsTown: true } town)
        {
            return Then.Finish;
        }
        if (car.stock_ > 0)
        {
            // The sale runs on by itself in the list, so the command can end at once; only an
            // empty truck needs the short wait below.
            pointEffect_.Add(new PointEffect(this, car, town));
            return Then.Finish;
        }
        return Passed(ref passing.Frame, EMPTY_PASSING) ? Then.Finish : Then.Wait;
    }
}
