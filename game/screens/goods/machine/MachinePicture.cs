namespace form;

/// <summary>
/// The machine in the corner of granny's sweet shop, and everybody who watches it. All places are those of a view of 640 by 360; narrower ones
/// show a part.
/// </summary>
internal sealed partial class MachinePicture : Gacha.IWatcher, IDisposable
{
    public const int BOWLS = 7;

    /// <summary>The stone floor in the light of a shop in the evening.</summary>
    private const int DIM_FLOOR = unchecked((int)0xFF887D9C);

    private const int FIELD_X = 212, FIELD_Y = 92, FIELD_WIDTH = 217, FIELD_HEIGHT = 176, BOWL = 31, BOWL_HEIGHT = 34;

    /// <summary>Frames in which a bowl hops, the cook tips his own, and a wheel that was touched turns on.</summary>
    private const int HOP = 6, TIP = 4, SPIN = 30;

    private const int WHEEL_TURNS = 12, PINWHEEL_TURNS = 16, MIDDLE = 108;

    private const int SPOUT = 34;

    /// <summary>Indigo, teal, and shu in the middle.</summary>
    private static readonly int[] cups_ = [0, 1, 0, 2, 0, 1, 0];

    private static readonly (int X, int Y)[] pinwheels_ = [(41, 84), (176, 84)];

    private readonly int[] hops_ = new int[BOWLS], spins_ = new int[2], turns_ = new int[2];
    private Gacha machine_ = null!;
    private int frame_, tip_, wheel_, wheelTicks_, launcherX_, lean_;
    private bool ticked_;

    public ResourceManager Pictures { get; } = Load();

    private static AppData Hub => AppData.GetInstance();

    private int Stage => machine_.Stage;

    public void Dispose() => Pictures.Dispose();

    public void Show(Gacha machine) => machine_ = machine;

    /// <summary>The cook tips his bowl.</summary>
    public void Tip() => tip_ = TIP;

    public void Step()
    {
        frame_++;
        ticked_ = false;
        tip_ = Math.Max(tip_ - 1, 0);
        for (int i = 0; i < BOWLS; i++)
        {
            hops_[i] = Math.Max(hops_[i] - 1, 0);
        }
        for (int i = 0; i < spins_.Length; i++)
        {
            spins_[i] = Math.Max(spins_[i] - 1, 0);
            turns_[i] += spins_[i] > SPIN / 2 ? 2 : spins_[i] > 0 ? 1 : frame_ % 12 == 0 ? 1 : 0;
        }
        if (wheelTicks_ > 0 && frame_ % 2 == 0)
        {
            wheelTicks_--;
            wheel_++;
        }
        int way = Math.Sign(machine_.LauncherX - launcherX_);
        lean_ = Math.Abs(machine_.LauncherX - launcherX_) < 3 ? way : 0;
        launcherX_ = machine_.LauncherX;
        StepMarbles();
        StepWords();
        StepStars();
    }

    void Gacha.IWatcher.Touches(Ball ball, in Nail nail)
    {
        if (!ticked_)
        {
            Hub.PlaySe(Lib.Random(2) == 0 ? RESSND_SE_GACHA_NAIL_HIT_00 : RESSND_SE_GACHA_NAIL_HIT_01);
            ticked_ = true;
        }
        int x = nail.X - FIELD_X, y = nail.Y - FIELD_Y;
        if (Math.Abs(x - MIDDLE) < 26 && Math.Abs(y - 78) < 26)
        {
            wheelTicks_ = 1;
        }
        for (int i = 0; i < pinwheels_.Length; i++)
        {
            if (x == pinwheels_[i].X && y == pinwheels_[i].Y)
            {
                spins_[i] = SPIN;
            }
        }
    }

    void Gacha.IWatcher.Lands(Ball ball, int hole)
    {
        hops_[hole] = HOP;
        RollOut(ball, hole);
        int marbles = machine_.GetHitCount(hole);
        Hub.PlaySe(marbles >= Gacha.COUNT_MAX ? RESSND_SE_GACHA_FALL_IN : RESSND_SE_GACHA_PLOP);
        Comment(hole, marbles);
    }

    /// <param name="scene">640 by 360, wherever the view shows it.</param>
    public void Draw(Area scene, bool isLit)
    {
        if (isLit)
        {
            Put(scene, RESGACHA_GLOW, 0, 0);
        }
        Put(scene, RESGACHA_SEB_MAIN_PANEL_BASE, 0, 0, machine_.Panel);
        DrawDrums(scene);
        DrawField(scene.At(FIELD_X, FIELD_Y, FIELD_WIDTH, FIELD_HEIGHT));
        DrawLanterns(scene);
        DrawTrough(scene);
        Put(scene, RESGACHA_DOOR, 203, 315, Math.Clamp(prize_ / 2, 0, 3));
        DrawRolling(scene);
        if (isLit)
        {
            DrawSparks(scene);
        }
    }

    /// <summary>The room reaches beyond the usual view; a taller one has more of the floor, and a beam above.</summary>
    public void DrawRoom(Area scene, Area view)
    {
        view.Top(Math.Max(scene.Y, 0)).Fill(Palette.Cedar[0]);
        view.Bottom(Math.Max(view.Height - scene.Y - scene.Height, 0)).Fill(DIM_FLOOR);
        Put(scene, RESGACHA_ROOM, 0, 0);
    }

    /// <summary>The one that comes next, in the middle of a place.</summary>
    public void DrawMarble(Area place) => Put(place, RESGACHA_SEB_BALL, place.Width / 2, place.Height / 2, dropped_ % COLOURS);

    /// <param name="board">2 for one that is still wrapped.</param>
    public void DrawSmallBoard(Area place, int board) => Put(place, RESGACHA_SMALL_BOARD, 0, 0, board);

    private static ResourceManager Load()
    {
        var set = new ResourceManager();
        set.Load(1, AppData.RES_GACHA, 0);
        return set;
    }

    private void Put(Area place, int picture, int x, int y, int frame = 0) => Pictures.DrawSeb(place.G, place.X + x, place.Y + y, picture, frame);

    private void DrawField(Area field)
    {
        var g = field.G;
        Put(field, machine_.Board.seb_, 0, 0);
        for (int i = 0; i < pinwheels_.Length; i++)
        {
            // Just for fun, they turn under the mouse too.
            spins_[i] = field.At(pinwheels_[i].X - 15, pinwheels_[i].Y - 15, 30, 30).IsHovered ? SPIN : spins_[i];
            Put(field, RESGACHA_PINWHEEL, pinwheels_[i].X, pinwheels_[i].Y, turns_[i] % PINWHEEL_TURNS);
        }
        Put(field, RESGACHA_WHEEL, MIDDLE, 78, wheel_ % WHEEL_TURNS + (Stage == 0 ? 0 : WHEEL_TURNS));
        field.Clip();
        if (machine_.IsPaying)
        {
            DrawFinished(field, machine_.HitIndex * BOWL + BOWL / 2);
        }
        DrawMarbles(field);
        for (int hole = 0; hole < BOWLS; hole++)
        {
            DrawBowl(field, hole);
        }
        g.PopClip();
        int frame = tip_ > 0 ? 3 : lean_ < 0 ? 1 : lean_ > 0 ? 2 : 0;
        Put(field, RESGACHA_SEB_FIRING_PORTS, machine_.LauncherX - FIELD_X, 0, frame);
    }

    /// <summary>A beam and rays, and little stars that climb to the drums.</summary>
    private void DrawFinished(Area field, int x)
    {
        Put(field, RESGACHA_BEAM, x - 64, 0);
        Put(field, RESGACHA_BURST, x - 40, FIELD_HEIGHT - 58, frame_ / 4 % 2);
        for (int star = 0; star < 7; star++)
        {
            int way = (frame_ * 3 + star * 25) % FIELD_HEIGHT;
            Put(field, RESGACHA_SPARK, x + (star * 37 % 60 - 30) * way / FIELD_HEIGHT, FIELD_HEIGHT - 20 - way, star % 4);
        }
    }

    private void DrawBowl(Area field, int hole)
    {
        int hop = hops_[hole] > 0 ? Math.Min(hops_[hole], HOP - hops_[hole]) + 1 : 0, x = hole * BOWL, y = FIELD_HEIGHT - BOWL_HEIGHT - hop;
        int level = hole == machine_.HitIndex ? Gacha.COUNT_MAX : Math.Min(machine_.GetHitCount(hole), Gacha.COUNT_MAX);
        Put(field, RESGACHA_BOWL, x, y, cups_[hole] * 4 + level);
        for (int drop = 0; hops_[hole] > 0 && drop < 6; drop++)
        {
            int way = HOP - hops_[hole], side = drop - 3 + (drop > 2 ? 1 : 0);
            Put(field, RESGACHA_SOUP_DROP, x + BOWL / 2 + side * (2 + way), y + 14 - way * (6 - way) - drop % 2 * 4);
        }
    }
}
