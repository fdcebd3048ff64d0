namespace game;

/// <summary>A truck's turn: what to do, throwing the dice, and the end.</summary>
public partial class Sugoroku
{
    /// <summary>The frames after which the dice are thrown by themselves, if the player wishes so.</summary>
    public const int AUTO_DICE_TIME = 60;

    /// <summary>The numbers of a choice: the row that is pointed at, 1 once the pause is over, and frames.</summary>
    public const int THINK_ROW = 1, THINK_READY = 2, THINK_FRAME = 3, THINK_PAUSE = 4, THINK_AUTO = 5;

    /// <summary>The rows of a choice.</summary>
    public const int ROW_THROW = 0, ROW_CARDS = 1, ROW_SETTINGS = 2;

    /// <summary>The numbers of a throw, and its steps: the dice leave the hand, roll, and lie in a row.</summary>
    public const int DICE_STEP = 1, DICE_FRAME = 2, DICE_SUM = 3, DICE_COUNT = 4, DICE_TAKE = 0, DICE_LEAVE = 1, DICE_ROLL = 2, DICE_LIE = 3;

    /// <summary>The hops of a die, and how much later each further die rolls.</summary>
    public const int HOP_1 = 8, HOP_2 = 6, HOP_3 = 6, NEXT_DIE = 2;

    /// <summary>The numbers of the game's end; in its last step the result is due.</summary>
    public const int END_STEP = 1, END_FRAME = 2, END_RESULT = 2;

    private const int PAUSE = 30, DICE_LEAVE_FRAMES = 2, DICE_REST = 10, DICE_LIE_FRAMES = 20, BETWEEN_TURNS = 10, END_OPENS = 6, END_STANDS = 21;

    /// <summary>What the player wants the truck to do: a card's number, or to throw the dice.</summary>
    private const int THROW = -1;

    private int? wish_;

    /// <summary>The player's truck waits to be told what to do.</summary>
    public bool IsChoosing => GetFirstScript() is [SCR_THINK, _, not 0, ..] && getCurrentCar().isPlayer();

    /// <summary>How far the truck still has to go, as soon as its dice lie.</summary>
    public int SquaresToDrive => GetFirstScript() switch
    {
        [SCR_MOVE_ON, var left, ..] => left,
        [SCR_THROW_DICE, DICE_LIE, _, var sum, ..] => sum,
        _ => 0,
    };

    /// <summary>All turns are over, and the result is to be shown.</summary>
    public bool IsOver => GetFirstScript() is [SCR_GAME_END, END_RESULT, ..];

    /// <summary>Lets the player's truck throw the dice.</summary>
    public void Throw() => wish_ = IsChoosing ? THROW : null;

    /// <summary>Plays a card for the player's truck. The truck has paid for it.</summary>
    public void Play(Card card) => wish_ = IsChoosing ? card.id_ : null;

    private Then Think(int[] command)
    {
        var car = getCurrentCar();
        car.townCombo_ = 0;
        if (command[THINK_READY] == 0)
        {
            if (++command[THINK_FRAME] <= PAUSE && command[THINK_PAUSE] != 0)
            {
                return Then.Wait;
            }
            (command[THINK_READY], command[THINK_FRAME]) = (1, 0);
        }
        if (Tell(FixEvent.EV_SUGOROKU_FIRST_START))
        {
            return Then.Wait;
        }
        int? wish = car.isPlayer() ? TakeWish(command) : RivalAI(car)?.id_ ?? THROW;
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
    private int? TakeWish(int[] command)
    {
        bool isAutomatic = apdat_.frmGame_.IsMainState() && apdat_.sysSave_.ints[AppData.SYSSAVEI_SUGOROKU_AUTO] == 1;
        command[THINK_AUTO] = isAutomatic ? command[THINK_AUTO] - 1 : AUTO_DICE_TIME;
        int? wish = command[THINK_AUTO] < 0 ? THROW : wish_;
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

    private Then ThrowDice(int[] command)
    {
        ref int frame = ref command[DICE_FRAME];
        switch (command[DICE_STEP])
        {
            case DICE_TAKE:
                var car = getCurrentCar();
                dice_ = car.TakeDice(command[DICE_COUNT]);
                command[DICE_SUM] = Math.Max(Lib.Sum(dice_) + car.GeDiceAdd(), 1);
                car.tank_ = Math.Max(car.tank_ - car.GetConsume(), 0);
                break;
            case DICE_LEAVE when Passed(ref frame, DICE_LEAVE_FRAMES):
            case DICE_ROLL when Passed(ref frame, HOP_1 + HOP_2 + HOP_3 + NEXT_DIE * (dice_.Length - 1) + DICE_REST):
                break;
            case DICE_LIE when Passed(ref frame, DICE_LIE_FRAMES):
                AddCommandMoveOn(command[DICE_SUM]);
                return Then.Finish;
            default:
                return Then.Wait;
        }
        command[DICE_STEP]++;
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
    private static Then EndGame(int[] command)
    {
        int frames = command[END_STEP] == 0 ? END_OPENS : END_STANDS;
        if (command[END_STEP] < END_RESULT && Passed(ref command[END_FRAME], frames))
        {
            command[END_STEP]++;
        }
        return Then.Wait;
    }
}
