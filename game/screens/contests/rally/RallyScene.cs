namespace form;

/// <summary>The arena: a bowl with four stalls in it, and everybody who walks, waits, eats and watches there.</summary>
internal sealed partial class RallyScene(Rally rally) : IDisposable
{
    /// <summary>The width for which the arena is drawn, and where the upright view looks into it.</summary>
    public const int WIDTH = 466, HEIGHT = 360, UPRIGHT_X = -222, UPRIGHT_Y = -101;

    /// <summary>The width of its pictures, and how far they reach beyond its left edge.</summary>
    private const int WHOLE_WIDTH = 704, MARGIN = 120;

    /// <summary>The second from which on the clock trembles.</summary>
    public const int NERVOUS = 10;

    private const int STALLS = 4, EMBLEMS = 8;

    private const int CHEER_TIME = 40, VERY_NERVOUS = 5;

    private const int CLOCK_X = 192, CLOCK_Y = 17, CLOCK_WIDTH = 83;

    private readonly ResourceManager pictures_ = Load();
    private readonly Dictionary<Rally.Guest, RallyWalker> walkers_ = [];
    private readonly DepthOrder<(RallyWalker? Walker, int Stall, int Chair)> floor_ = new();
    private int tick_, cheer_;

    /// <summary>Where the arena's own 0, 0 is in the view.</summary>
    private (int X, int Y) corner_;

    /// <summary>The part of the view in which the arena is seen.</summary>
    private Rect seen_;

    public ResourceManager Pictures => pictures_;

    /// <summary>The arena's own clock is seen whole.</summary>
    public bool ShowsClock { get; private set; }

    /// <summary>The team whose row is under the mouse; its stall tells about itself.</summary>
    public Rally.Team? PointedRow { get; set; }

    /// <summary>The team whose stall is under the mouse.</summary>
    public Rally.Team? PointedStall { get; private set; }

    /// <summary>Judges of this kind are ringed; -1 for none.</summary>
    public int PointedJudge { get; set; } = -1;

    /// <summary>The team that everybody knows to lead; null while it is a secret.</summary>
    private Rally.Team? Leader => rally.rankList_[0] is { } first && (!rally.IsCovered || first.IsNamed) && first.point_ > 0 ? first : null;

    public void Dispose() => pictures_.Dispose();

    /// <summary>Follows the rules by a tick.</summary>
    public void Step()
    {
        tick_++;
        cheer_ = Math.Max(cheer_ - 1, 0);
        foreach (var judge in rally.guest_)
        {
            if (!walkers_.ContainsKey(judge))
            {
                walkers_[judge] = new(judge);
            }
        }
        foreach (var (judge, walker) in walkers_)
        {
            if (!walker.Step(!rally.guest_.Contains(judge)))
            {
                walkers_.Remove(judge);
            }
        }
        StepEffects();
    }

    public void Draw(Area place, int x, int y)
    {
        var g = place.G;
        corner_ = (place.X + x, place.Y + y);
        seen_ = new(place.X, place.Y, place.Width, place.Height);
        place.Clip();
        // The table goes on below the pictures, however high the window is.
        place.Fill(Palette.Hinoki[2]);
        for (int side = 0; 2 * side < place.Width - WHOLE_WIDTH; side += MARGIN)
        {
            // Beyond the ends of the picture the town goes on; each covers the arena in the one before.
            pictures_.DrawSeb(g, place.X + side + MARGIN, corner_.Y, RESRALLY_BACK);
            pictures_.DrawSeb(g, place.X + place.Width - WHOLE_WIDTH - side + MARGIN, corner_.Y, RESRALLY_BACK);
        }
        int jumps = cheer_ / 4 % 2;
        Put(g, RESRALLY_BACK, 0, 0);
        ShowsClock = x + CLOCK_X >= 0 && x + CLOCK_X + CLOCK_WIDTH <= place.Width && y + CLOCK_Y >= 0;
        if (ShowsClock)
        {
            DrawClock(g);
        }
        Put(g, RESRALLY_CROWD, 0, 0, jumps);
        DrawFans(g);
        PointedStall = null;
        DrawStalls(g);
        DrawFloor(g);
        DrawPointed(g);
        Put(g, RESRALLY_FRONT_CROWD, 0, 0, jumps);
        Put(g, RESRALLY_FRONT, 0, 0);
        DrawWrecks(g);
        DrawLight(place);
        g.PopClip();
    }

    private static ResourceManager Load()
    {
        var set = new ResourceManager();
        set.Load(1, AppData.RES_RALLY, 0);
        return set;
    }

    /// <summary>The clock of an upright view, as long as the arena's own isn't in it.</summary>
    public void DrawSmallClock(Area place)
    {
        pictures_.DrawSeb(place.G, place.X, place.Y, RESRALLY_SMALL_TIME);
        int seconds = rally.GetRestTime() / Rally.TICKS_A_SECOND;
        place.Inset(0, 0, 0, 8).Centred(Area.Figure(seconds), seconds < NERVOUS ? Palette.Shu[3] : Palette.Amber[3], Letters.Figures);
        place.At(5, 19, 50, 6).Gauge(rally.GetRestTime() * 100 / (Rally.MAX_TIME * Rally.TICKS_A_SECOND));
    }

    private void Put(Graphics g, int picture, int x, int y, int frame = 0) => pictures_.DrawSeb(g, corner_.X + x, corner_.Y + y, picture, frame);

    /// <summary>Minutes and seconds; in the end they tremble.</summary>
    private void DrawClock(Graphics g)
    {
        const int digit = 24, colon = 11;
        int seconds = rally.GetRestTime() / Rally.TICKS_A_SECOND;
        bool isNervous = seconds < NERVOUS && rally.processStep_ == Rally.PRO_FIGHT;
        int shake = !isNervous ? 0 : tick_ / 2 % 2 * (seconds < VERY_NERVOUS ? 2 : 1), picture = isNervous ? RESRALLY_LAST_TIME : RESRALLY_TIME;
        Put(g, picture, CLOCK_X + shake, CLOCK_Y, seconds / 60);
        Put(g, picture, CLOCK_X + shake + digit, CLOCK_Y, 10);
        Put(g, picture, CLOCK_X + shake + digit + colon, CLOCK_Y, seconds % 60 / 10);
        Put(g, picture, CLOCK_X + shake + 2 * digit + colon, CLOCK_Y, seconds % 10);
        new Area(null, g, corner_.X + 196, corner_.Y + 54, 73, 6).Gauge(rally.GetRestTime() * 100 / (Rally.MAX_TIME * Rally.TICKS_A_SECOND));
    }

    /// <summary>Fans in the colour of the team that leads.</summary>
    private void DrawFans(Graphics g)
    {
        if (Leader is not { } leader)
        {
            return;
        }
        for (int i = 0; i < 15; i++)
        {
            float turn = MathF.PI * (1.02f + 0.96f * i / 14);
            int x = (int)(232 + 212 * MathF.Cos(turn)), y = (int)(208 + 104 * MathF.Sin(turn)), lift = (tick_ / 6 + i) % 3 + (cheer_ > 0 ? 5 : 0);
            Put(g, RESRALLY_FAN, x, y - 18 - lift, leader.Corner);
        }
    }

    private void DrawStalls(Graphics g)
    {
        // Two have a flag, which goes with them.
        bool hasRight = false, hasLeft = false;
        foreach (int stall in RallyPlaces.FromTheBack)
        {
            foreach (var team in rally.team_)
            {
                if (team.Corner == stall && !IsWreck(team))
                {
                    DrawStall(g, team);
                    (hasRight, hasLeft) = (hasRight || stall == 0, hasLeft || stall == 3);
                }
            }
        }
        if (hasRight)
        {
            Put(g, RESRALLY_TALL_FLAG, 402, 206);
        }
        if (hasLeft)
        {
            Put(g, RESRALLY_TALL_FLAG, 62, 206, 1);
        }
        if (!IsWreck(rally.GetPlayerTeam()))
        {
            Put(g, RESRALLY_MAT, 0, 0);
        }
    }

    private void DrawStall(Graphics g, Rally.Team team)
    {
        int stall = team.Corner;
        var (x, y) = RallyPlaces.Stall(stall);
        Put(g, RESRALLY_STORE, x, y, stall);
        for (int cook = 0; cook < 2; cook++)
        {
            DrawCook(g, team, cook);
        }
        Put(g, RESRALLY_COUNTER, x, y, stall);
        Put(g, RESRALLY_CLOTH, x, y, stall);
        Put(g, RESRALLY_EMBLEM, x, y, STALLS * EmblemOf(team) + stall);
        var (potX, potY) = RallyPlaces.Pot(stall);
        Put(g, RESRALLY_STEAM, potX, potY, tick_ + 5 * stall);
        var (poleX, poleY) = RallyPlaces.Ridge(stall);
        int sign = rally.IsCovered && !team.IsNamed ? STALLS : team.rank_;
        Put(g, RESRALLY_RANK, poleX, poleY, sign + (RallyPlaces.IsLeft(stall) ? STALLS + 1 : 0));
        for (int flame = team.Rival == null ? 0 : team.GetCommandPoint(); flame > 0; flame--)
        {
            int x0 = corner_.X + poleX + (RallyPlaces.IsLeft(stall) ? -4 * flame - 1 : 4 * flame - 1), y0 = corner_.Y + poleY - 9;
            g.FillRect(x0, y0, 3, 4, Palette.Shu[2]);
            g.FillRect(x0 + 1, y0 - 1, 1, 4, Palette.Amber[3]);
        }
        PointedStall = new Area(null, g, corner_.X + poleX - 36, corner_.Y + poleY - 8, 72, 60).IsHovered ? team : PointedStall;
    }

    /// <summary>Who cooks there, how many wait, and how many chairs are free.</summary>
    private void DrawPointed(Graphics g)
    {
        if ((PointedRow ?? PointedStall) is not { } team || IsWreck(team))
        {
            return;
        }
        const int width = 104, height = 30;
        var (x, y) = RallyPlaces.Ridge(team.Corner);
        var sign = new Area(null, g, corner_.X + Math.Clamp(x - width / 2, 2, WIDTH - width - 2), corner_.Y + y - 6, width, height);
        sign.Plate(Palette.Indigo[1], Palette.Cream[4]);
        sign = sign.Inset(4, 1, 4, 1);
        sign.Top(14, out sign).Centred(RallyRanking.NameOf(team), letters: Letters.Bold);
        var line = sign.Column(0, 2);
        line.Left(16, out line).Icon(Icon.People);
        line.Text(Area.Figure(team.Line.Count), letters: Letters.Figures);
        var chairs = sign.Column(1, 2);
        chairs.Left(16, out chairs).Icon(Icon.Seat);
        chairs.Text(Area.Figure(team.chair_.AsSpan().Count((Rally.Guest?)null)), letters: Letters.Figures);
    }

    /// <summary>The player's mark, the sign of a team, or the last one for a rival's shop.</summary>
    private static int EmblemOf(Rally.Team team) => team.Rival switch
    {
        null => 0,
        { enemyStore_: not null } => EMBLEMS - 1,
        var rival => 1 + rival.modelID_ % (EMBLEMS - 2),
    };

    private void DrawCook(Graphics g, Rally.Team team, int cook)
    {
        var (x, y) = RallyPlaces.Cook(team.Corner, cook);
        int pose = RESCLERK_SEB_WAIT_UP + (RallyPlaces.IsLeft(team.Corner) ? 1 : 2), frame = (tick_ + 9 * cook) % AppData.GetInstance().resClerk_.seb[pose].GetMaxFrame();
        if (team.Rival is not { } rival)
        {
            if (cook < team.clerkList_!.Size())
            {
                team.clerkList_.Get(cook).Draw(g, corner_.X + x, corner_.Y + y, pose, frame);
            }
        }
        else if (cook < rival.Staff.Length)
        {
            AppData.GetInstance().clerkList_[rival.Staff[cook]].Draw(g, corner_.X + x, corner_.Y + y, pose, frame);
        }
    }

    /// <summary>Stools and judges, those further back first.</summary>
    private void DrawFloor(Graphics g)
    {
        floor_.Clear();
        foreach (var team in rally.team_)
        {
            for (int chair = 0; chair < Rally.Team.CHAIRS && !IsWreck(team); chair++)
            {
                floor_.Add(RallyPlaces.Chair(team.Corner, chair).Y, (null, team.Corner, chair));
            }
        }
        foreach (var walker in walkers_.Values)
        {
            if (!walker.IsOut)
            {
                floor_.Add((int)walker.Y, (walker, 0, 0));
            }
        }
        for (int i = 0; i < floor_.Count; i++)
        {
            var (walker, stall, chair) = floor_[i];
            var (x, y) = walker == null ? RallyPlaces.Chair(stall, chair) : ((int)walker.X, (int)walker.Y);
            Put(g, RESRALLY_SHADOW, x, y);
            if (walker == null)
            {
                Put(g, RESRALLY_CHAIR, x, y, stall);
            }
            else
            {
                walker.Draw(g, corner_.X + x, corner_.Y + y, walker.Judge.id_ == PointedJudge);
            }
        }
        foreach (var walker in walkers_.Values)
        {
            DrawThoughts(g, walker);
        }
    }

    /// <summary>What shows over a judge's head: a feeling, or the points that he gives.</summary>
    private void DrawThoughts(Graphics g, RallyWalker walker)
    {
        int x = corner_.X + (int)walker.X, y = corner_.Y + walker.Top;
        if (walker.Judge.Does == Rally.Guest.Doing.Tells)
        {
            int width = 8 * Lib.GetNumWidth(walker.Points) + 10;
            var balloon = new Area(null, g, x - width / 2, y - 18, width, 15);
            balloon.Plate(Palette.Indigo[1], Palette.Cream[4]);
            balloon.At(width / 2 - 2, 14, 5, 1).Fill(Palette.Cream[4]);
            balloon.At(width / 2 - 1, 15, 3, 1).Fill(Palette.Cream[4]);
            AppData.GetInstance().DrawNumImage(g, RESCOM_SEB_NUM_YELLOW_2, walker.Points, x, y - 15, 0, Graphics.ANCHOR_CENTER);
        }
        else if (walker.Judge.feelingIcon_ >= 0)
        {
            AppData.GetInstance().resCom_.DrawSeb(g, x, y, RESCOM_SEB_FEELING_ICON, walker.Judge.feelingIcon_);
        }
    }
}
