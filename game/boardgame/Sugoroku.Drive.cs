namespace game;

/// <summary>Driving from square to square, and what happens in passing.</summary>
public partial class Sugoroku
{
    /// <summary>The frames from a square to the next.</summary>
    public const int SQUARE_FRAMES = 5;

    /// <summary>Where the trucks stand on a square.</summary>
    private const int ROAD_X = SugorokuMap.STEP_X, ROAD_Y = 2;

    private const int STUCK_FRAMES = 21, LOST = 2, LOST_BY_BAD_TYRES = 4;

    /// <summary>In passing a truck gets this part of what a stop fills.</summary>
    private const int PASSING_PART = 4;

    /// <summary>The next squares for the truck whose turn it is, also while it drives.</summary>
    public List<SugorokuChip> GetNextChips(int count) => getCurrentCar().GetNextChips(map_, count,
        GetFirstScript() is [SCR_MOVE_ON, ..] command && new TruckDrive(command) is { State: TruckDrive.ROLLS } drive ? map_.GetRoadAt(drive.ToX, drive.ToY) : null);

    private Then Drive(TruckDrive drive)
    {
        if (drive.State == TruckDrive.STUCK)
        {
            return BeStuck(drive);
        }
        var car = getCurrentCar();
        if (drive.State == TruckDrive.SETS_OUT)
        {
            if (drive.SquaresLeft <= 0)
            {
                AddCommandTurnEnd();
                return Then.Finish;
            }
            HeadForNext(car, drive);
        }
        int frame = drive.Frame++;
        car.x_ = Graph.Easing(drive.FromX, drive.ToX, SQUARE_FRAMES, frame, 0);
        car.y_ = Graph.Easing(drive.FromY, drive.ToY, SQUARE_FRAMES, frame, 0);
        SetCursor(car.x_, car.y_);
        if (frame < SQUARE_FRAMES)
        {
            return Then.Wait;
        }
        (drive.State, drive.Frame) = (TruckDrive.SETS_OUT, 0);
        drive.SquaresLeft--;
        if (car.GetUnderChip(map_) is { } square)
        {
            Reach(car, square, drive);
        }
        return Then.GoOn;
    }

    private void HeadForNext(Car car, TruckDrive drive)
    {
        var next = car.GetNextChip(map_);
        if (car.GetUnderChip(map_) is { } square)
        {
            car.dir_ = Lib.GetDir(next.GetAX() - square.GetAX(), next.GetAY() - square.GetAY());
            (drive.FromX, drive.FromY) = (square.GetDrawX() + ROAD_X, square.GetDrawY() + ROAD_Y);
        }
        (drive.ToX, drive.ToY) = (next.GetDrawX() + ROAD_X, next.GetDrawY() + ROAD_Y);
        (drive.State, drive.Frame) = (TruckDrive.ROLLS, 0);
    }

    /// <summary>What the square has for who stops on it, or passes.</summary>
    private void Reach(Car car, SugorokuChip square, TruckDrive drive)
    {
        if (square.IsTown)
        {
            InsertCommandTownPassing();
        }
        if (drive.SquaresLeft <= 0)
        {
            InsertCommandStopEvent();
        }
        else if (!square.InvestBuildActive())
        {
            Pass(car, square.GetEvent()!, drive);
        }
    }

    private void Pass(Car car, SugorokuParts square, TruckDrive drive)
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
                drive.Lost = resistance < 0 ? LOST_BY_BAD_TYRES : LOST;
                // The square where it happens doesn't count.
                drive.SquaresLeft++;
                drive.State = TruckDrive.STUCK;
                break;
        }
    }

    /// <summary>Bad ground takes squares off the throw; who has none left stays there.</summary>
    private Then BeStuck(TruckDrive drive)
    {
        if (drive.Frame == 0)
        {
            drive.SquaresLeft = Math.Max(drive.SquaresLeft - drive.Lost, 0);
        }
        if (!Passed(ref drive.Frame, STUCK_FRAMES))
        {
            return Then.Wait;
        }
        drive.State = TruckDrive.SETS_OUT;
        if (drive.SquaresLeft == 0)
        {
            InsertCommandStopEvent();
        }
        return Then.GoOn;
    }

    private Then MoveCamera(CameraRide ride)
    {
        const int Near = 5, Frames = 10, Softness = 80;
        if (ride.HasBegun == 0 && Math.Abs(ride.FromX - ride.ToX) <= Near && Math.Abs(ride.FromY - ride.ToY) <= Near)
        {
            SetCursor(ride.ToX, ride.ToY);
            return Then.Finish;
        }
        ride.HasBegun = 1;
        int frame = ride.Frame++;
        SetCursor(Graph.Easing(ride.FromX, ride.ToX, Frames, frame, Softness), Graph.Easing(ride.FromY, ride.ToY, Frames, frame, Softness));
        return frame < Frames ? Then.Wait : Then.Finish;
    }
}
