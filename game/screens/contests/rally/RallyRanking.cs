namespace form;

/// <summary>Who leads, with every team's figures. Rows change places before the player's eyes; near the end curtains hide who is first.</summary>
internal sealed class RallyRanking
{
    public const int ROW = 32, LOW_ROW = 20;

    private const int SLIDE = 8, BOUNCE = 6, ARROW_TIME = 30, CURTAIN_TIME = 10, FORWARD = 9;

    private static readonly int[] bounce_ = [-1, -2, -3, -2, -1, 0];
    private static readonly int[][] colors_ = [Palette.Indigo, Palette.Shu, Palette.Leaf, Palette.Amber];

    private readonly Rally rally_;
    private readonly Row[] rows_;
    private Area place_;
    private int covered_;

    public RallyRanking(Rally rally)
    {
        rally_ = rally;
        rows_ = [.. rally.team_.Select(team => new Row(team))];
    }

    /// <summary>The ramp of a stall.</summary>
    public static int[] ColorOf(int stall) => colors_[stall];

    private bool IsLow => place_.Height < ROW * rows_.Length;

    private int Height => IsLow ? LOW_ROW : ROW;

    /// <summary>The figures of a high row stand so far below its middle, and the name above them.</summary>
    private int BelowName => IsLow ? 0 : 7;

    /// <summary>The team whose row is under the mouse.</summary>
    public Rally.Team? Pointed { get; private set; }

    /// <summary>The team whose stall is under the mouse; its row lights up.</summary>
    public Rally.Team? PointedStall { get; set; }

    public void Step()
    {
        covered_ += rally_.IsCovered ? 1 : 0;
        int free = 0;
        // From the upper row down, as they stand now.
        for (int place = 0; place < rows_.Length; place++)
        {
            foreach (var row in rows_)
            {
                if (row.Goal == place && !row.HasStepped)
                {
                    row.Step(!rally_.IsCovered || row.Team.IsNamed ? row.Team.rank_ : NextFree(ref free));
                }
            }
        }
        Array.ForEach(rows_, row => row.HasStepped = false);
    }

    public void Gain(Rally.Team team, Rally.Gift gift) => rows_[team.id_].Gained(gift);

    /// <summary>Where a figure of a team stands in the view: popularity, charisma or, without either, points.</summary>
    public (int X, int Y) PlaceOf(Rally.Team team, Rally.Gift? gift)
    {
        int y = place_.Y + (int)(rows_[team.id_].Place * Height) + Height / 2 + BelowName;
        return gift switch
        {
            null => (place_.X + place_.Width - 24, y), Rally.Gift.Popularity => (place_.X + (IsLow ? place_.Width - 103 : 46), y), _ => (place_.X + (IsLow ? place_.Width - 70 : 76), y),
        };
    }

    public void Draw(Area place, ResourceManager pictures)
    {
        (place_, Pointed) = (place, null);
        // The row that climbs is drawn last and stands out.
        foreach (bool climbs in (ReadOnlySpan<bool>)[false, true])
        {
            foreach (var row in rows_)
            {
                if (row.Climbs == climbs)
                {
                    DrawRow(place.At(0, (int)(row.Place * Height), place.Width, Height), row, pictures);
                }
            }
        }
    }

    /// <summary>Places that no named team has, from the first on.</summary>
    private int NextFree(ref int free)
    {
        while (IsTaken(free))
        {
            free++;
        }
        return free++;
    }

    private bool IsTaken(int place)
    {
        foreach (var row in rows_)
        {
            if (row.Team.IsNamed && row.Team.rank_ == place)
            {
                return true;
            }
        }
        return false;
    }

    private void DrawRow(Area line, Row row, ResourceManager pictures)
    {
        var team = row.Team;
        bool isHidden = rally_.IsCovered && !team.IsNamed, isFirst = !isHidden && team.rank_ == 0 && team.point_ > 0;
        if (row.Climbs)
        {
            int forward = Math.Min(FORWARD, line.X);
            line = line.At(-forward, 0, line.Width + forward, line.Height);
            Lib.FillAlpha(line.G, true, Palette.Sumi[0], line.X + 2, line.Y + 3, line.Width, line.Height, 70);
        }
        Pointed = line.IsHovered ? team : Pointed;
        if (isFirst || row.Climbs || team == PointedStall || team == Pointed)
        {
            line.Plate(Palette.Amber[0], Palette.Amber[4]);
            line.At(1, line.Height - 3, line.Width - 2, 2).Fill(Palette.Amber[2]);
        }
        else
        {
            line.Inset(0, 0, 0, 1).Fill(Palette.Cream[4]);
            line.Bottom(1).Fill(Palette.Cream[2]);
        }
        DrawFlag(line.Left(18, out line).Inset(1, 1, 0, 2), team, isHidden, isFirst, pictures);
        DrawHead(line.Left(20, out line), team);
        if (IsLow)
        {
            var figures = line.Right(121, out line);
            line.Inset(0, 0, 2, 0).Name(NameOf(team));
            DrawFigures(figures.Left(72, out figures), row, isHidden);
            DrawPoints(figures, row, isHidden, pictures);
        }
        else
        {
            DrawPoints(line.Right(50, out _), row, isHidden, pictures);
            line.Top(17, out line).Text(NameOf(team), letters: Letters.Bold);
            DrawFigures(line.At(0, -2, 70, 15), row, isHidden);
        }
    }

    private static void DrawFlag(Area flag, Rally.Team team, bool isHidden, bool isFirst, ResourceManager pictures)
    {
        int[] ramp = colors_[team.Corner];
        flag.Fill(ramp[2]);
        flag.Top(1).Fill(ramp[3]);
        flag.Right(1).Fill(ramp[1]);
        if (!isHidden)
        {
            pictures.DrawSeb(flag.G, flag.X + 2, flag.Y + (flag.Height - 16) / 2, RESRALLY_PLACE, 2 * team.rank_ + (isFirst ? 1 : 0));
        }
    }

    private static void DrawHead(Area place, Rally.Team team)
    {
        int y = place.Y + place.Height / 2 + 8, x = place.X + 10;
        if (team.Rival is { } rival)
        {
            ClerkModel.DrawHead(place.G, x, y, 0, 1, AppData.GetInstance().clerkList_[rival.Staff[0]].imgHead_);
        }
        else if (team.clerkList_ is { } clerks && !clerks.IsEmpty())
        {
            clerks.Get(0).DrawHead(place.G, x, y);
        }
    }

    public static string NameOf(Rally.Team team) =>
        team.Rival is { } rival ? rival.Name : AppData.GetInstance().player_.saveName_;

    private void DrawFigures(Area place, Row row, bool isHidden)
    {
        DrawFigure(place.Left(place.Width / 2, out place), Icon.Heart, row.Team.GetPopular(), row.HeartAge, isHidden);
        DrawFigure(place, Icon.Star, row.Team.GetCharisma(), row.StarAge, isHidden);
    }

    private void DrawFigure(Area place, Icon icon, int value, int age, bool isHidden)
    {
        place.Left(12, out place).Icon(icon);
        if (!isHidden || covered_ < CURTAIN_TIME)
        {
            place.At(1, age < BOUNCE ? bounce_[age] : 0, place.Width, place.Height)
                .Digits(value, Graphics.ANCHOR_LEFT, Palette.Sumi[1], Letters.Small);
        }
        else
        {
            place.Inset(3, 0, 0, 0).Text("？", color: Palette.Sumi[2], letters: Letters.Small);
        }
    }

    private void DrawPoints(Area place, Row row, bool isHidden, ResourceManager pictures)
    {
        var figure = place.Inset(0, 0, 4, 0);
        if (!isHidden || covered_ < CURTAIN_TIME)
        {
            figure.At(0, BelowName + (row.PointAge < BOUNCE ? bounce_[row.PointAge] : 0), figure.Width, figure.Height).Digits(row.Points);
        }
        if (isHidden)
        {
            // A long name reaches above it.
            DrawCurtain(figure.At(figure.Width - 40, figure.Height - 18, 40, 17), pictures);
        }
        else if (row.ArrowTime > 0)
        {
            place.At(IsLow ? 0 : place.Width - 14, IsLow ? 4 : 0, 12, 12).Icon(row.HasClimbed ? Icon.Up : Icon.Down);
        }
    }

    /// <summary>It drops before the figure.</summary>
    private void DrawCurtain(Area place, ResourceManager pictures)
    {
        place.Clip();
        pictures.DrawSeb(place.G, place.X, place.Y - place.Height * Math.Max(CURTAIN_TIME - covered_, 0) / CURTAIN_TIME, RESRALLY_POINT_COVER);
        place.G.PopClip();
    }

    /// <summary>A team as it is shown.</summary>
    internal sealed class Row(Rally.Team team)
    {
        public Rally.Team Team => team;

        /// <summary>The place to which it moves.</summary>
        public int Goal { get; private set; } = team.rank_;

        public bool HasStepped { get; set; }

        /// <summary>Its place in the list; between two while it moves.</summary>
        public float Place { get; private set; } = team.rank_;

        /// <summary>They count up to what the team has.</summary>
        public int Points { get; private set; }

        /// <summary>Ticks since a figure grew.</summary>
        public int PointAge { get; private set; } = BOUNCE;

        public int HeartAge { get; private set; } = BOUNCE;

        public int StarAge { get; private set; } = BOUNCE;

        public int ArrowTime { get; private set; }

        public bool HasClimbed { get; private set; }

        public bool Climbs => HasClimbed && Place > Goal;

        public void Gained(Rally.Gift gift) => (HeartAge, StarAge) = gift == Rally.Gift.Popularity ? (0, StarAge) : (HeartAge, 0);

        public void Step(int place)
        {
            HasStepped = true;
            (PointAge, HeartAge, StarAge, ArrowTime) = (PointAge + 1, HeartAge + 1, StarAge + 1, Math.Max(ArrowTime - 1, 0));
            if (place != Goal)
            {
                (HasClimbed, Goal, ArrowTime) = (place < Goal, place, ARROW_TIME);
                if (HasClimbed && team.IsPlayer())
                {
                    AppData.GetInstance().PlaySe(RESSND_SE_KIRAN);
                }
            }
            float way = Goal - Place;
            Place = MathF.Abs(way) <= 1f / SLIDE ? Goal : Place + MathF.Sign(way) * Math.Max(MathF.Abs(way) / 4, 1f / SLIDE);
            int rest = team.point_ - Points;
            if (rest != 0)
            {
                PointAge = PointAge > BOUNCE ? 0 : PointAge;
                Points += rest > 0 ? Math.Max(rest / 4, 1) : rest;
            }
        }
    }
}
