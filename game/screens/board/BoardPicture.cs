namespace form;

/// <summary>The board as it is seen: land in a sea of cloth, the road, trucks, and what happens there. One file a concern.</summary>
internal sealed partial class BoardPicture
{
    /// <summary>How far a thing may reach out of its place.</summary>
    private const int REACH = 60, HIGHEST = 110;

    /// <summary>What stands on a square, and before it.</summary>
    private const int SIGN = -1, RAILING = -2;

    /// <summary>How much of 255 is seen of a truck behind something.</summary>
    private const int GHOST = 130;

    /// <summary>Water as wide as this is a river; what is wider is crossed on a pier.</summary>
    private const int RIVER = 3;

    /// <summary>The first of the houses in the table of scenery: towns get some as they grow.</summary>
    private const int FIRST_HOUSE = 10;

    /// <summary>Rows of the same table on whose ground no house can stand.</summary>
    private const int MOUNTAIN = 2, SEA = 3;

    /// <summary>Rows of the same table that swim.</summary>
    public const int BOAT = 3, WHALE = 20, BLUE_BOAT = 21;

    private static readonly int[][] colors_ = [Palette.Shu, Palette.Indigo, Palette.Leaf, Palette.Amber];

    /// <summary>Squares around a town, those behind it first. On those right before it a house would hide it.</summary>
    private static readonly (int Across, int Down)[] lots_ =
        [(-1, -1), (-1, 0), (0, -1), (-1, 1), (1, -1), (-2, 0), (0, -2), (-2, 1), (1, -2), (-2, -1), (-1, -2), (-2, 2), (2, -2),
        (0, 2), (2, 0), (-1, 2), (2, -1), (1, 2), (2, 1)];

    private readonly Sugoroku game_;
    private readonly BoardLandscape land_;

    /// <summary>The squares of the road, from the back to the front.</summary>
    private readonly SugorokuChip[] road_;

    /// <summary>What stands on the landscape, and the houses that towns can get.</summary>
    private readonly List<BoardLandscape.Thing> things_;

    /// <summary>Everything that stands still, from the back to the front: one of the things, with its town if it is a house of one, or what a square has.</summary>
    private readonly (int Y, int Thing, SugorokuChip? Square)[] standing_;

    /// <summary>Squares where the road crosses a river between railings, and whether it runs along a row there.</summary>
    private readonly Dictionary<SugorokuChip, bool> bridges_ = [];

    /// <summary>The trucks from the back to the front.</summary>
    private readonly Car[] trucks_;

    private Graphics g_ = null!;
    private MapCamera camera_ = null!;
    private int frame_;

    public BoardPicture(Sugoroku game)
    {
        (game_, land_) = (game, BoardLandscape.Of(game.GetModel()));
        road_ = [.. game.map_.Chips.Where(chip => chip.GetEvent() != null).OrderBy(chip => chip.GetDrawY())];
        foreach (var chip in road_)
        {
            bool isAlongRow = IsBetweenBanks(chip, 1, 0);
            if (isAlongRow || IsBetweenBanks(chip, 0, 1))
            {
                bridges_[chip] = isAlongRow;
            }
        }
        things_ = [.. land_.Things];
        var houses = road_.Where(chip => chip.IsTown).SelectMany(PlanHouses).ToArray();
        standing_ = [.. land_.Things.Select((thing, i) => (thing.Y, i, (SugorokuChip?)null)).Concat(houses).Concat(road_.Select(chip => (MiddleY(chip), SIGN, (SugorokuChip?)chip)))
            .Concat(bridges_.Keys.Select(chip => (MiddleY(chip) + SugorokuMap.STEP_Y / 2, RAILING, (SugorokuChip?)chip)))
            .OrderBy(thing => thing.Item1)];
        trucks_ = [.. game.cars_];
    }

    /// <summary>What belongs to a truck wears its colour; red is the player's.</summary>
    public static ReadOnlySpan<int[]> Colors => colors_;

    public ReadOnlySpan<SugorokuChip> Road => road_;

    private static AppData Hub => AppData.GetInstance();

    private static ResourceManager Parts => Hub.resSugorokuParts_;

    /// <summary>The player is always red.</summary>
    public int ColorOf(Car car)
    {
        int color = 1;
        foreach (var other in game_.cars_)
        {
            color += other.index_ < car.index_ && !other.isPlayer() ? 1 : 0;
        }
        return car.isPlayer() ? 0 : color;
    }

    public int[] RampOf(Car car) => colors_[ColorOf(car) % colors_.Length];

    /// <summary>Draws what the camera sees into a part of the screen.</summary>
    public void Draw(Area place, MapCamera camera, int frame)
    {
        (g_, camera_, frame_) = (place.G, camera, frame);
        using var view = new MapView(place, camera);
        view.DrawSea(frame);
        g_.DrawImage(land_.Picture, land_.X, land_.Y);
        DrawRoad();
        DrawThings();
        DrawStorm();
        foreach (var sale in game_.pointEffect_)
        {
            DrawSale(sale);
        }
    }

    /// <summary>Fills the view; what the camera looks at is in the middle of the part beside the window.</summary>
    public void DrawBeside(Area view, MapCamera camera, int frame) =>
        Draw(view.At(-surface.Desk.WIDTH, 0, view.Width + surface.Desk.WIDTH, view.Height), camera, frame);

    private static int MiddleX(SugorokuChip chip) => chip.GetDrawX() + SugorokuMap.STEP_X;

    private static int MiddleY(SugorokuChip chip) => chip.GetDrawY() + SugorokuMap.STEP_Y;

    private void DrawRoad()
    {
        var ahead = GetWay(out bool isDrive);
        foreach (var chip in road_)
        {
            int x = MiddleX(chip), y = chip.GetDrawY();
            if (IsSeen(x, y))
            {
                if (land_.IsWet(chip))
                {
                    Parts.DrawSeb(g_, x, y, RESSUGOROKU_PARTS_PIER);
                }
                int step = ahead.IndexOf(chip);
                Parts.DrawSeb(g_, x, y, chip.GetEvent()!.sebID_, step < 0 || !isDrive ? 0 : step == ahead.Count - 1 ? 2 : 1);
                DrawRailing(chip, 0);
            }
        }
    }

    /// <param name="side">0 behind the square, 1 before it.</param>
    private void DrawRailing(SugorokuChip chip, int side)
    {
        if (bridges_.TryGetValue(chip, out bool isAlongRow))
        {
            Parts.DrawSeb(g_, MiddleX(chip), chip.GetDrawY(), RESSUGOROKU_PARTS_RAILING, (isAlongRow ? 0 : 2) + side);
        }
    }

    /// <summary>Whether a square lies over water, and the road comes to land soon in both directions.</summary>
    private bool IsBetweenBanks(SugorokuChip chip, int across, int down)
    {
        return land_.IsWet(chip) && WayToLand(1) + WayToLand(-1) <= RIVER + 1;

        int WayToLand(int sign)
        {
            for (int i = 1; i <= RIVER; i++)
            {
                if (game_.map_.GetRoad(chip.GetAX() + i * sign * across, chip.GetAY() + i * sign * down) is not { } next)
                {
                    break;
                }
                if (!land_.IsWet(next))
                {
                    return i;
                }
            }
            return 2 * RIVER;
        }
    }

    /// <summary>A house for each level of a town, where the road, the landscape and other towns leave room.</summary>
    private IEnumerable<(int Y, int Thing, SugorokuChip? Town)> PlanHouses(SugorokuChip town)
    {
        int level = 0;
        foreach (var (across, down) in lots_)
        {
            if (level < SugorokuChip.LV_TABLE.Length && FindLot(town.GetAX() + across, town.GetAY() + down) is var (x, y))
            {
                things_.Add(new(FIRST_HOUSE + level++, x, y));
                yield return (y, things_.Count - 1, town);
            }
        }
    }

    /// <summary>The middle of a square where a house can be built, or null.</summary>
    private (int X, int Y)? FindLot(int ax, int ay)
    {
        if (!IsMeadow(ax, ay) || game_.map_.GetRoad(ax, ay) != null)
        {
            return null;
        }
        var lot = game_.map_.mapchips_[ay][ax];
        int x = MiddleX(lot), y = MiddleY(lot);
        bool isOnRails = land_.Rails is var (x1, y1, x2, _) && x > Math.Min(x1, x2) && x < Math.Max(x1, x2) && Math.Abs(y1 + Math.Abs(x - x1) / 2 - y) < 12;
        return isOnRails || things_.Exists(thing => thing.Kind >= FIRST_HOUSE && Math.Abs(thing.X - x) < 22 && Math.Abs(thing.Y - y) < 10) ? null : (x, y);
    }

    /// <summary>Shores and slopes reach into the squares beside them.</summary>
    private bool IsMeadow(int ax, int ay)
    {
        for (int i = 0; i < 9; i++)
        {
            int x = ax - 1 + i % 3, y = ay - 1 + i / 3;
            if (!game_.map_.CheckRange(x, y) || game_.map_.mapchips_[y][x] is var chip && (chip.modelID_ is MOUNTAIN or SEA || land_.IsWet(chip)))
            {
                return false;
            }
        }
        return true;
    }

    /// <summary>The squares that the truck will come over, or could come to when it is to throw.</summary>
    private List<SugorokuChip> GetWay(out bool isDrive)
    {
        int thrown = game_.SquaresToDrive;
        isDrive = thrown > 0;
        int count = isDrive ? thrown : game_.GetFirstScriptID() == Sugoroku.SCR_THINK ? 6 : 0;
        return game_.GetNextChips(count);
    }

    /// <summary>Things and trucks, each behind what stands nearer.</summary>
    private void DrawThings()
    {
        SortTrucks();
        int next = 0, carriage = 0;
        foreach (var (y, thing, square) in standing_)
        {
            carriage = DrawTrain(carriage, y);
            for (; next < trucks_.Length && trucks_[next].drawY_ + SugorokuMap.STEP_Y < y; next++)
            {
                DrawTruck(trucks_[next]);
            }
            if (thing == RAILING)
            {
                DrawRailing(square!, 1);
            }
            else if (thing == SIGN)
            {
                DrawSign(square!);
            }
            else if (things_[thing] is var one && IsSeen(one.X, y, HIGHEST) && (square == null || one.Kind <= FIRST_HOUSE + square.cityLv_))
            {
                int swing = one.Kind is BOAT or BLUE_BOAT or WHALE ? (frame_ + one.X) / 30 % 2 : 0;
                DrawScenery(one.Kind, one.X, y + swing);
            }
        }
        for (; next < trucks_.Length; next++)
        {
            DrawTruck(trucks_[next]);
        }
        DrawTrain(carriage, int.MaxValue);
        // Whoever's turn it is can be seen through what stands before him.
        Lib.SetAlpha(g_, GHOST);
        DrawBody(game_.getCurrentCar());
        Lib.ClearAlpha(g_);
    }

    /// <summary>Trees and houses are those of the region.</summary>
    private void DrawScenery(int kind, int x, int y)
    {
        int common = Hub.sugorokuBackList_[kind].sebID_, own = RESSUGOROKU_BACK_OF_REGION * Hub.player_.GetRegion().id_ + common;
        var scenery = Hub.resSugorokuBack_;
        scenery.DrawSeb(g_, x, y, own < scenery.seb.Length && scenery.seb[own] != null ? own : common);
    }

    /// <summary>Of several on one square, the one whose turn it is stands before the others.</summary>
    private void SortTrucks()
    {
        var active = game_.getCurrentCar();
        for (int i = 1; i < trucks_.Length; i++)
        {
            for (int j = i; j > 0 && (trucks_[j - 1].drawY_ > trucks_[j].drawY_ || trucks_[j - 1].drawY_ == trucks_[j].drawY_ && trucks_[j - 1] == active); j--)
            {
                (trucks_[j - 1], trucks_[j]) = (trucks_[j], trucks_[j - 1]);
            }
        }
    }

    /// <summary>What stands on a square, unless a truck does.</summary>
    private void DrawSign(SugorokuChip chip)
    {
        int x = MiddleX(chip), y = MiddleY(chip);
        if (!IsSeen(x, y))
        {
            return;
        }
        if (chip.InvestBuildActive())
        {
            DrawInvestment(chip.GetBuild()!, x, y);
        }
        else if (chip.branchType_ >= 0)
        {
            Parts.DrawSeb(g_, x, y - 3, RESSUGOROKU_PARTS_BRANCH_STORE, 3 * ColorOf(game_.cars_.Get(chip.branchType_)) + chip.branchLv_ - 1);
        }
        else if (!IsTaken(chip))
        {
            Parts.DrawSeb(g_, x, y - 2, RESSUGOROKU_PARTS_SIGN + chip.eventID_, frame_);
        }
    }

    private void DrawInvestment(InvestBuild build, int x, int y)
    {
        if (build.IsExe())
        {
            Parts.DrawSeb(g_, x, y - 3, RESSUGOROKU_PARTS_SITE, Math.Min(build.GetExeRatio() / 26, 3));
        }
        else
        {
            build.Draw(g_, x - SugorokuMap.STEP_X, y - SugorokuMap.STEP_Y - 3);
        }
    }

    private bool IsTaken(SugorokuChip chip)
    {
        foreach (var car in game_.cars_)
        {
            if (car.GetUnderChip(game_.map_) == chip)
            {
                return true;
            }
        }
        return false;
    }

    private void DrawTruck(Car car)
    {
        int x = car.drawX_, y = car.drawY_ + SugorokuMap.STEP_Y - 4;
        Lib.FillAlpha(g_, true, Palette.Indigo[0], x - 17, y - 2, 34, 7, 60);
        DrawBody(car);
        DrawBonuses(car, x, y - 56);
    }

    private void DrawBody(Car car)
    {
        bool isActive = car == game_.getCurrentCar();
        int way = car.dir_, up = 0, bounce = 0, shake = 0;
        if (isActive && game_.GetFirstScript() is [Sugoroku.SCR_WEATHER, ..] weather)
        {
            var storm = new RoadStorm(weather);
            way += storm.Step == RoadStorm.HOPS ? storm.Frame : 0;
            up = storm.Height / 100;
        }
        else if (isActive && game_.GetFirstScript() is [Sugoroku.SCR_MOVE_ON, ..] drive)
        {
            bounce = frame_ / 2 % 2 == 0 ? 1 : 0;
            shake = new TruckDrive(drive).State == TruckDrive.STUCK ? frame_ % 3 - 1 : 0;
        }
        int seb = (isActive ? RESSUGOROKU_PARTS_LIT_TRUCK_UP : RESSUGOROKU_PARTS_TRUCK_UP) + way % 4;
        Parts.DrawSeb(g_, car.drawX_ + shake, car.drawY_ + SugorokuMap.STEP_Y - 4 + up, seb, 2 * ColorOf(car) + bounce);
    }

    /// <summary>The bonuses that a truck has float above the bowl on its roof.</summary>
    private void DrawBonuses(Car car, int x, int y)
    {
        int count = (car.pointBonus_ > 0 ? 1 : 0) + (car.offerBonus_ > 0 ? 1 : 0), left = x - 8 * count;
        if (car.pointBonus_ > 0)
        {
            new Area(null, g_, left, y, 16, 16).Icon(Icon.Star);
            left += 16;
        }
        if (car.offerBonus_ > 0)
        {
            new Area(null, g_, left, y, 16, 16).Icon(Icon.Bowl);
        }
    }

    private bool IsSeen(int x, int y, int above = REACH) =>
        x > camera_.camX_ - REACH && x < camera_.camX_ + camera_.Width + REACH && y > camera_.camY_ - REACH && y < camera_.camY_ + camera_.Height + above;
}
