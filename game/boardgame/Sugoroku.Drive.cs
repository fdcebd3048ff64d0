namespace game;

/// <summary>Driving from square to square, and what happens in passing.</summary>
public partial class Sugoroku
{
    /// <summary>The numbers of a drive: squares left, what the truck does, its frames, from where to where, and squares lost.</summary>
    public const int DRIVE_LEFT = 1, DRIVE_STATE = 2, DRIVE_FRAME = 3, DRIVE_FROM_X = 4, DRIVE_FROM_Y = 5, DRIVE_TO_X = 6, DRIVE_TO_Y = 7, DRIVE_LOST = 8;

    public const int DRIVE_SET_OUT = 0, DRIVE_ROLL = 1, DRIVE_STUCK = 2;

    /// <summary>The frames from a square to the next.</summary>
    public const int SQUARE_FRAMES = 5;

    /// <summary>Where the trucks stand on a square.</summary>
    private const int ROAD_X = SugorokuMap.STEP_X, ROAD_Y = 2;

    private const int STUCK_FRAMES = 21, LOST = 2, LOST_BY_BAD_TYRES = 4;

    /// <summary>In passing a truck gets this part of what a stop fills.</summary>
    private const int PASSING_PART = 4;

    private Then Drive(int[] command)
    {
        if (command[DRIVE_STATE] == DRIVE_STUCK)
        {
            return BeStuck(command);
        }
        var car = getCurrentCar();
        if (command[DRIVE_STATE] == DRIVE_SET_OUT)
        {
            if (command[DRIVE_LEFT] <= 0)
            {
                AddCommandTurnEnd();
                return Then.Finish;
            }
            HeadForNext(car, command);
        }
        int frame = command[DRIVE_FRAME]++;
        car.x_ = Graph.Easing(command[DRIVE_FROM_X], command[DRIVE_TO_X], SQUARE_FRAMES, frame, 0);
        car.y_ = Graph.Easing(command[DRIVE_FROM_Y], command[DRIVE_TO_Y], SQUARE_FRAMES, frame, 0);
        SetCursor(car.x_, car.y_);
        if (frame < SQUARE_FRAMES)
        {
            return Then.Wait;
        }
        (command[DRIVE_STATE], command[DRIVE_FRAME]) = (DRIVE_SET_OUT, 0);
        command[DRIVE_LEFT]--;
        if (car.GetUnderChip(map_) is { } square)
        {
            Reach(car, square, command);
        }
        return Then.GoOn;
    }

    private void HeadForNext(Car car, int[] command)
    {
        var next = car.GetNextChip(map_);
        if (car.GetUnderChip(map_) is { } square)
        {
            car.dir_ = Lib.GetDir(next.GetAX() - square.GetAX(), next.GetAY() - square.GetAY());
            (command[DRIVE_FROM_X], command[DRIVE_FROM_Y]) = (square.GetDrawX() + ROAD_X, square.GetDrawY() + ROAD_Y);
        }
        (command[DRIVE_TO_X], command[DRIVE_TO_Y]) = (next.GetDrawX() + ROAD_X, next.GetDrawY() + ROAD_Y);
        (command[DRIVE_STATE], command[DRIVE_FRAME]) = (DRIVE_ROLL, 0);
    }

    /// <summary>What the square has for who stops on it, or passes.</summary>
    private void Reach(Car car, SugorokuChip square, int[] command)
    {
        if (square.IsTown)
        {
            InsertCommandTownPassing();
        }
        if (command[DRIVE_LEFT] <= 0)
        {
            InsertCommandStopEvent();
        }
        else if (!square.InvestBuildActive())
        {
            Pass(car, square.GetEvent()!, command);
        }
    }

    private void Pass(Car car, SugorokuParts square, int[] command)
    {
        switch (square.type_)
        {
            case SugorokuParts.TYPE_STAND when car.tank_ < car.GetTankMax():
                InsertCommandCharge(CHARGE_TANK, car.GetTankMax() / PASSING_PART);
                break;
            case SugorokuParts.TYPE_SUPER when car.stock_ < car.GetStockMax():
                InsertCommandCharge(CHARGE_STOCK, car.GetStockMax() / PASSING_PART);
                break;
            case SugorokuParts.TYPE_TERRAIN when car.GetTerrainResistance(square.terrin_) is not 1 and var resistance:
                command[DRIVE_LOST] = resistance < 0 ? LOST_BY_BAD_TYRES : LOST;
                // The square where it happens doesn't count.
                command[DRIVE_LEFT]++;
                command[DRIVE_STATE] = DRIVE_STUCK;
                break;
        }
    }

    /// <summary>Bad ground takes squares off the throw; who has none left stays there.</summary>
    private Then BeStuck(int[] command)
    {
        if (command[DRIVE_FRAME] == 0)
        {
            command[DRIVE_LEFT] = Math.Max(command[DRIVE_LEFT] - command[DRIVE_LOST], 0);
        }
        if (!Passed(ref command[DRIVE_FRAME], STUCK_FRAMES))
        {
            return Then.Wait;
        }
        command[DRIVE_STATE] = DRIVE_SET_OUT;
        if (command[DRIVE_LEFT] == 0)
        {
            InsertCommandStopEvent();
        }
        return Then.GoOn;
    }

    private Then MoveCamera(int[] command)
    {
        const int Near = 5, Frames = 10, Softness = 80;
        var (fromX, fromY, toX, toY) = (command[3], command[4], command[5], command[6]);
        if (command[1] == 0 && Math.Abs(fromX - toX) <= Near && Math.Abs(fromY - toY) <= Near)
        {
            SetCursor(toX, toY);
            return Then.Finish;
        }
        command[1] = 1;
        int frame = command[2]++;
        SetCursor(Graph.Easing(fromX, toX, Frames, frame, Softness), Graph.Easing(fromY, toY, Frames, frame, Softness));
        return frame < Frames ? Then.Wait : Then.Finish;
    }
}
