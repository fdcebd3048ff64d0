namespace form;

/// <summary>The drive that goes on while the player looks after his shop: a small window that follows the truck, and what he can do there.</summary>
internal sealed class BoardStrip
{
    public const int HEIGHT = 50;

    private const int WIDTH = 234, WINDOW = 88, WINDOW_SCALE = 70, FLAP = 12, LAST_TURNS = 4, DONE = 100;

    private const int SHOW = GameView.VALUE_CHANGE_SUGOROKU_STATE, THROW = GameView.VALUE_SUGOROKU_SELECT, CARDS = THROW + 1;

    private readonly Written<int> turns_ = new(turns => MyFormBase.LT("残り<0>ターン", turns));

    private Sugoroku? game_;
    private BoardPicture picture_ = null!;
    private MapCamera camera_ = null!;
    private int frame_;

    public static bool IsShown => Hub.player_.sugoroku_ != null && Hub.frmGame_.IsMainState();

    private static AppData Hub => AppData.GetInstance();

    /// <summary>One frame of the drive. The answer is what has to open now, or null.</summary>
    public SubForm? Process()
    {
        var game = Hub.player_.sugoroku_;
        game?.Process();
        return game?.IsOver == true ? new BoardResultScreen(game).Open() : null;
    }

    public static bool Owns(TouchComponent component) => component is { id: GameView.ID_UP, value: SHOW or THROW or CARDS };

    /// <summary>What a touch opens, or null.</summary>
    public SubForm? Press(int value)
    {
        switch (value)
        {
            case THROW:
                Hub.player_.sugoroku_?.Throw();
                return null;
            case CARDS when Hub.player_.sugoroku_ is { } game:
                return new CardsScreen(game.PlayersCar).Open();
            default:
                return value == SHOW ? new BoardScreen().Open() : null;
        }
    }

    /// <param name="bottom">The upper edge of what lies below.</param>
    /// <param name="isActive">The player can press something.</param>
    public void Draw(Graphics g, int bottom, bool isActive)
    {
        if (Hub.player_.sugoroku_ is not { } game)
        {
            return;
        }
        if (game_ != game)
        {
            game_ = game;
            (picture_, camera_) = (new(game_), new(game_.map_));
            camera_.SetScale(WINDOW_SCALE);
        }
        var strip = new Area(null, g, GameView.GetInstance().WholeWidth - WIDTH - 3, bottom - HEIGHT, WIDTH, HEIGHT);
        BoardTray.Wood(strip);
        var inside = strip.Inset(4, 4, 4, 4);
        var car = game_.getCurrentCar();
        if (isActive)
        {
            Touch(inside.Left(WINDOW), SHOW);
        }
        DrawWindow(inside.Left(WINDOW, out inside), car);
        inside = inside.Inset(3, 0, 0, 0);
        DrawButtons(inside.Top(22, out inside), isActive && game_.IsChoosing, car);
        DrawState(inside.Inset(0, 3, 0, 0), car);
    }

    private void DrawWindow(Area window, Car car)
    {
        window.Plate(Palette.Cedar[0], Palette.Indigo[3]);
        // The truck stands below the scores.
        camera_.SetCursor(car.x_, car.y_ - FLAP);
        picture_.Draw(window.Inset(1), camera_, frame_++);
        int left = game_!.GetFirstScript() switch
        {
            [Sugoroku.SCR_MOVE_ON, ..] drive => new TruckDrive(drive).SquaresLeft,
            [Sugoroku.SCR_THROW_DICE, ..] roll when new DiceThrow(roll).Step > DiceThrow.TAKES => Lib.Sum(game_.dice_),
            _ => 0,
        };
        if (left > 0)
        {
            window.Right(20).Bottom(18).Picture(Hub.resSugorokuParts_, RESSUGOROKU_PARTS_DIE_MINI, Math.Min(left, 6) - 1);
        }
        DrawScores(window.Inset(1).Top(FLAP));
        DrawTurns(window.At(0, window.Height - 14, 28, 14));
    }

    /// <summary>A small flap for each truck in its colour, the leader's first.</summary>
    private void DrawScores(Area row)
    {
        foreach (var car in game_!.cars_)
        {
            int[] ramp = picture_.RampOf(car);
            var flap = row.Column(car.rank_, game_.cars_.Size(), 0);
            flap.Fill(ramp[1]);
            flap.Inset(0, 0, 1, 1).Fill(ramp[2]);
            flap.Inset(0, 0, 3, 1).Text(Area.Figure(car.score_), Graphics.ANCHOR_RIGHT, Palette.Cream[4], Letters.Bold);
        }
    }

    private void DrawTurns(Area tag)
    {
        tag.Plate(Palette.Cedar[0], Palette.Cream[4]);
        tag.Tip(turns_.Of(game_!.turn_));
        tag.Left(13, out tag).Icon(Icon.Hourglass);
        tag.Inset(0, 0, 3, 0).Text(Area.Figure(game_.turn_), Graphics.ANCHOR_RIGHT, game_.turn_ > LAST_TURNS ? null : Palette.Shu[1], Letters.Bold);
    }

    /// <summary>Throwing may happen by itself: a bar tells how soon.</summary>
    private void DrawButtons(Area row, bool isActive, Car car)
    {
        DrawButton(row.Column(0, 2, 2), car.tank_ < car.GetConsume() ? "ガス欠" : "なげる", THROW, isActive);
        DrawButton(row.Column(1, 2, 2), "もちカード", CARDS, isActive);
        if (isActive && Hub.sysSave_.ints[AppData.SYSSAVEI_SUGOROKU_AUTO] == 1 && game_!.GetFirstScript() is { } choice)
        {
            int rest = new TurnChoice(choice).Patience, width = row.Column(0, 2, 2).Width - 4;
            row.At(2, 1, width * Math.Max(rest, 0) / Sugoroku.AUTO_DICE_TIME, 2).Fill(Palette.Leaf[2]);
        }
    }

    /// <summary>Throwing comes next, but Enter belongs to the town.</summary>
    private static void DrawButton(Area place, string caption, int value, bool isActive)
    {
        bool isHeld = isActive && GameView.GetInstance().CheckTouch(GameView.ID_UP, value);
        place.Wood(isActive ? value == THROW && !GameView.ShowsKeys ? Palette.Amber : Palette.Hinoki : Palette.Stone, isActive && place.IsHovered, isHeld)
            .Centred(caption, isActive ? null : Palette.Stone[1], Letters.Bold);
        if (isActive)
        {
            Touch(place, value);
        }
    }

    /// <summary>Place, fuel and load of the truck whose turn it is.</summary>
    private void DrawState(Area row, Car car)
    {
        row.Plate(Palette.Cedar[0], Palette.Cream[4]);
        row = row.Inset(3, 0, 4, 0);
        var place = row.Left(44, out row);
        place.Left(24, out place).Picture(Hub.resSugorokuParts_, RESSUGOROKU_PARTS_TRUCK_ICON, picture_.ColorOf(car));
        place.Text(Area.Figure(car.rank_ + 1), letters: Letters.Figures);
        DrawGauge(row.Column(0, 2, 2), Icon.FuelCan, car.tank_, car.GetTankMax());
        DrawGauge(row.Column(1, 2, 2), Icon.Bag, car.stock_, car.GetStockMax());
    }

    private static void DrawGauge(Area place, Icon icon, int value, int max)
    {
        place.Left(17, out place).Icon(icon);
        place.Text(Area.Figure(value), color: Lib.GetRatio(value, max) < DONE / 2 ? Palette.Shu[1] : null, letters: Letters.Figures);
    }

    private static void Touch(Area place, int value) => GameView.GetInstance().AddTouch(
        place.G, GameView.ID_UP, place.X, place.Y, place.Width, place.Height, value, TouchOption.Create(TouchOption.FLAG_SHOWS_HOVER));
}
