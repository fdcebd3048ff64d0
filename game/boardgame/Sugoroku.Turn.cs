namespace game;

/// <summary>A truck's turn: what to do, throwing the dice, and the end.</summary>
public partial class Sugoroku
{
    /// <summary>The frames after which the dice are thrown by themselves, if the player wishes so.</summary>
    public const int AUTO_DICE_TIME = 60;

    private const int PAUSE = 30, DICE_LEAVE_FRAMES = 2, DICE_REST = 10, DICE_LIE_FRAMES = 20, BETWEEN_TURNS = 10, END_OPENS = 6, END_STANDS = 21;

    /// <summary>What the player wants the truck to do: a card's number, or to throw the dice.</summary>
    private const int THROW = -1;

    private int? wish_;

    /// <summary>The player's truck waits to be told what to do.</summary>
    public bool IsChoosing => GetFirstScript() is [SCR_THINK, ..] choice && new TurnChoice(choice).Ready != 0 && getCurrentCar().isPlayer();

    /// <summary>How far the truck still has to go, as soon as its dice lie.</summary>
    public int SquaresToDrive => GetFirstScript() switch
    {
        [SCR_MOVE_ON, ..] drive => new TruckDrive(drive).SquaresLeft,
        [SCR_THROW_DICE, ..] roll when new DiceThrow(roll) is { Step: DiceThrow.LIE } dice => dice.Sum,
        _ => 0,
    };

    /// <summary>All turns are over, and the result is to be shown.</summary>
    public bool IsOver => GetFirstScript() is [SCR_GAME_END, ..] end && new BoardEnd(end).Step == BoardEnd.RESULT;

    /// <summary>Ends the pause before the player's choice.</summary>
    public void BeginChoice()
    {
        if (GetFirstScript() is [SCR_THINK, ..] choice && getCurrentCar().isPlayer())
        {
            new TurnChoice(choice).Ready = 1;
        }
    }

    /// <summary>Lets the player's truck throw the dice.</summary>
    public void Throw() => wish_ = IsChoosing ? THROW : null;

    /// <summary>Plays a card for the player's truck, which pays for it. In another truck's turn nothing happens.</summary>
    public void Play(Card card)
    {
        if (IsChoosing)
        {
            getCurrentCar().Pay(card);
            wish_ = card.id_;
        }
    }

    private Then Think(TurnChoice choice)
    {
        var car = getCurrentCar();
        car.townCombo_ = 0;
        if (choice.Ready == 0)
        {
            if (++choice.Frame <= PAUSE && choice.HasPause != 0)
            {
                return Then.Wait;
            }
            (choice.Ready, choice.Frame) = (1, 0);
        }
        if (car.isPlayer() && Tell(FixEvent.EV_SUGOROKU_FIRST_START))
        {
            return Then.Wait;
        }
        int? wish = car.isPlayer() ? TakeWish(choice) : RivalAI(car)?.id_ ?? THROW;
        if (wish == null)
        {
            return Then.Wait;
        }
        if (wish == THROW)
        {
            SetOut(car);
        }
        else
        {
            AddCommandUseCard(wish.Value);
        }
        return Then.Finish;
    }

    /// <summary>What the player wants; while he looks after his shop, the dice may be thrown after some time.</summary>
    private int? TakeWish(TurnChoice choice)
    {
        bool isAutomatic = apdat_.frmGame_.IsMainState() && apdat_.sysSave_.ints[AppData.SYSSAVEI_SUGOROKU_AUTO] == 1;
        choice.Patience = isAutomatic ? choice.Patience - 1 : AUTO_DICE_TIME;
        int? wish = wish_ ?? (choice.Patience < 0 ? THROW : null);
        wish_ = null;
        return wish;
    }

    /// <summary>Throws the dice. Who is out of fuel waits a turn for enough of it.</summary>
    private void SetOut(Car car)
    {
        if (car.tank_ >= car.GetConsume())
        {
            AddCommandDefCamera();
            AddCommandThrowDice(1);
        }
        else
        {
            car.tank_ = car.GetConsume();
            AddCommandTurnEnd();
        }
    }

    private Then ThrowDice(DiceThrow roll)
    {
        ref int frame = ref roll.Frame;
        switch (roll.Step)
        {
            case DiceThrow.TAKES:
                var car = getCurrentCar();
                dice_ = car.TakeDice(roll.Dice);
                roll.Sum = Math.Max(Lib.Sum(dice_) + car.GeDiceAdd(), 1);
                car.tank_ = Math.Max(car.tank_ - car.GetConsume(), 0);
                break;
            case DiceThrow.LEAVE when Passed(ref frame, DICE_LEAVE_FRAMES):
            case DiceThrow.ROLL when Passed(ref frame, DiceThrow.HOP_1 + DiceThrow.HOP_2 + DiceThrow.HOP_3 + DiceThrow.NEXT_DIE * (dice_.Length - 1) + DICE_REST):
                break;
            case DiceThrow.LIE when Passed(ref frame, DICE_LIE_FRAMES):
                AddCommandMoveOn(roll.Sum);
                return Then.Finish;
            default:
                return Then.Wait;
        }
        roll.Step++;
        return Then.Wait;
    }

    /// <summary>The next truck's turn, once nothing flies any more.</summary>
    private Then EndTurn()
    {
        if (!pointEffect_.IsEmpty())
        {
            return Then.Wait;
        }
        var car = getCurrentCar();
        car.pointBonus_ = Math.Max(car.pointBonus_ - 1, 0);
        car.offerBonus_ = Math.Max(car.offerBonus_ - 1, 0);
        isHurried_ = false;
        activeCar_ = (activeCar_ + 1) % cars_.Size();
        if (activeCar_ == 0)
        {
            turn_--;
            Tell(FixEvent.EV_SUGOROKU_TURN_2);
        }
        if (turn_ <= 0)
        {
            AddCommandGameEnd();
        }
        else
        {
            AddCommandMoveCamera(car.x_, car.y_, getCurrentCar().x_, getCurrentCar().y_);
            AddCommandWait(BETWEEN_TURNS);
            AddCommandThink(1);
        }
        return Then.Finish;
    }

    /// <summary>Stays until the result has been shown, which lets go of the game.</summary>
    private static Then EndGame(BoardEnd end)
    {
        int frames = end.Step == 0 ? END_OPENS : END_STANDS;
        if (end.Step < BoardEnd.RESULT && Passed(ref end.Frame, frames))
        {
            end.Step++;
        }
        return Then.Wait;
    }
}
