namespace game;

/// <summary>The queue of commands. Each is an int array, its kind first; saves hold them as they stand.</summary>
public partial class Sugoroku
{
    public const int SCR_THINK = 0, SCR_THROW_DICE = 1, SCR_MOVE_ON = 2, SCR_MOVE_CAMERA = 3, SCR_WAIT = 4, SCR_STOP_EVENT = 5, SCR_TURN_END = 6,
        SCR_USE_CARD = 7, SCR_CHARGE = 8, SCR_GET_CARD = 9, SCR_WEATHER = 10, SCR_RANDOM = 11, SCR_TOWN_PASSING = 12, SCR_GRANT_BONUS = 13,
        SCR_STOP_BUILD = 14, SCR_GAME_END = 15, SCR_GROW = 16;

    /// <summary>What a charge fills.</summary>
    public const int CHARGE_TURN = 0, CHARGE_TANK = 1, CHARGE_STOCK = 2;

    /// <summary>By kind, how many numbers a command has.</summary>
    private static readonly int[] lengths_ = [6, 5, 9, 7, 2, 5, 1, 4, 5, 6, 8, 3, 2, 4, 5, 3, 5];

    /// <summary>What happens to a command after it ran: it goes on in the next frame, or at once, or it is over.</summary>
    private enum Then
    {
        Wait,
        GoOn,
        Finish,
    }

    /// <param name="skip">1 at the beginning of a turn, 0 when the same truck may choose again.</param>
    public void AddCommandThink(int skip) => AddCommand(New(SCR_THINK, 0, 0, 0, skip, AUTO_DICE_TIME));

    public void AddCommandThrowDice(int diceNum) => AddCommand(New(SCR_THROW_DICE, 0, 0, 0, diceNum));

    public void AddCommandMoveOn(int move) => AddCommand(New(SCR_MOVE_ON, move));

    public void AddCommandMoveCamera(float sx, float sy, float ex, float ey) => AddCommand(CameraMove(sx, sy, ex, ey));

    public void InsertCommandMoveCamera(float sx, float sy, float ex, float ey) => InsertCommand(CameraMove(sx, sy, ex, ey));

    /// <summary>Brings the truck whose turn it is into the picture.</summary>
    public void AddCommandDefCamera() => AddCommandMoveCamera(map_.curX_, map_.curY_, getCurrentCar().drawX_, getCurrentCar().drawY_);

    public void InsertCommandDefCamera() => InsertCommandMoveCamera(map_.curX_, map_.curY_, getCurrentCar().drawX_, getCurrentCar().drawY_);

    public void AddCommandWait(int wait) => AddCommand(New(SCR_WAIT, wait));

    public void AddCommandStopEvent() => AddCommand(New(SCR_STOP_EVENT));

    public void InsertCommandStopEvent() => InsertCommand(New(SCR_STOP_EVENT));

    public void AddCommandTurnEnd() => AddCommand(New(SCR_TURN_END));

    public void AddCommandUseCard(int cardID) => AddCommand(New(SCR_USE_CARD, cardID));

    /// <param name="value">The amount; 0 fills up.</param>
    public void AddCommandCharge(int type, int value) => AddCommand(New(SCR_CHARGE, type, value));

    public void InsertCommandCharge(int type, int value) => InsertCommand(New(SCR_CHARGE, type, value));

    public void AddCommandGetCard() => AddCommand(New(SCR_GET_CARD));

    /// <param name="weak">1 when half the load is lost, 0 when it is more.</param>
    public void AddCommandWeather(int weak) => AddCommand(New(SCR_WEATHER, 0, 0, weak));

    public void AddCommandTownPassing() => AddCommand(New(SCR_TOWN_PASSING));

    public void InsertCommandTownPassing() => InsertCommand(New(SCR_TOWN_PASSING));

    /// <param name="typePoint">0: bowls bring double points; else towns buy double the number.</param>
    public void AddCommandGrantBonus(int typePoint, int bonusLength) => AddCommand(New(SCR_GRANT_BONUS, 0, typePoint, bonusLength));

    public void AddCommandStopBuild() => AddCommand(New(SCR_STOP_BUILD));

    public void AddCommandGameEnd() => AddCommand(New(SCR_GAME_END));

    public void AddCommandGrow() => AddCommand(New(SCR_GROW));

    /// <summary>Runs commands until one needs another frame.</summary>
    public override bool Script(int thisIndex)
    {
        while (StartScript() is { } command)
        {
            var then = Run(command);
            EndScript();
            if (then == Then.Wait)
            {
                break;
            }
            if (then == Then.Finish)
            {
                FinishCommand();
            }
        }
        return true;
    }

    private Then Run(int[] command) => command[0] switch
    {
        SCR_THINK => Think(new(command)),
        SCR_THROW_DICE => ThrowDice(new(command)),
        SCR_MOVE_ON => Drive(new(command)),
        SCR_MOVE_CAMERA => MoveCamera(new(command)),
        SCR_WAIT => --command[1] >= 0 ? Then.Wait : Then.Finish,
        SCR_STOP_EVENT => Stop(new(command)),
        SCR_TURN_END => EndTurn(),
        SCR_USE_CARD => UseCard(new(command)),
        SCR_CHARGE => Charge(new(command)),
        SCR_GET_CARD => DrawCard(new(command)),
        SCR_WEATHER => Storm(new(command)),
        SCR_TOWN_PASSING => PassTown(new(command)),
        SCR_GRANT_BONUS => GrantBonus(new(command)),
        SCR_STOP_BUILD => VisitInvestment(new(command)),
        SCR_GAME_END => EndGame(new(command)),
        SCR_GROW => GrowTowns(new(command)),
        _ => Then.Finish,
    };

    /// <summary>A frame of a step that lasts some frames; true in the last one, when the step's counter begins anew.</summary>
    private static bool Passed(ref int frame, int frames)
    {
        if (++frame < frames)
        {
            return false;
        }
        frame = 0;
        return true;
    }

    /// <summary>Puts a command before all others, the running one too.</summary>
    private void InsertCommand(int[] command)
    {
        script_.InsertElementAt(command, 0);
        if (insertScriptIndex_ != -1)
        {
            insertScriptIndex_++;
        }
    }

    /// <summary>A command with what is known of it; the rest are zeros.</summary>
    private static int[] New(int kind, params ReadOnlySpan<int> values)
    {
        int[] command = NewCommand(lengths_[kind]);
        command[0] = kind;
        values.CopyTo(command.AsSpan(1));
        return command;
    }

    private static int[] CameraMove(float sx, float sy, float ex, float ey) => New(SCR_MOVE_CAMERA, 0, 0, (int)sx, (int)sy, (int)ex, (int)ey);
}
