using System.Runtime.InteropServices;

namespace form;

/// <summary>What happens is seen and heard: points and flames fly, stalls fly apart, the light goes down.</summary>
internal sealed partial class RallyScene : Rally.IAudience
{
    private const int DARK_TIME = 30, FLASH_TIME = 5, WRECK_TIME = 28;

    /// <summary>What the others gain is heard once in so many ticks: all of it would rattle.</summary>
    private const int RARELY = Rally.TICKS_A_SECOND;

    /// <summary>The pitches of popularity and charisma, the player's and the others': B, A, G and E.</summary>
    private static readonly float[] gainNotes_ = [1, 0.891f, 0.794f, 0.667f];

    private readonly List<RallySpark> sparks_ = [];

    /// <summary>Stalls that fly apart, and since when.</summary>
    private readonly List<(Rally.Team Team, int Age)> wrecks_ = [];

    private int dark_, flash_, heardAt_;
    private bool holdsBreath_;

    private static AppData Hub => AppData.GetInstance();

    /// <summary>Where a team's figures stand in the view; points fly there.</summary>
    public required Func<Rally.Team, Rally.Gift?, (int X, int Y)> PlaceOfFigure { get; init; }

    /// <summary>Where the player's command was pressed.</summary>
    public required Func<int, (int X, int Y)> PlaceOfCommand { get; init; }

    /// <summary>A figure of a team has just grown.</summary>
    public required Action<Rally.Team, Rally.Gift> OnGain { get; init; }

    void Rally.IAudience.Begins() => Hub.PlayBgm(RESSND_BGM_BATTLE_A);

    void Rally.IAudience.Stops() => Hub.PlaySe(RESSND_SE_GOUKEICHI);

    void Rally.IAudience.Tips(Rally.Guest judge, int points)
    {
        if (walkers_.TryGetValue(judge, out var walker) && InView((int)walker.X, walker.Top) is var (x, y) && seen_.Contains(x, y))
        {
            sparks_.Add(new(-1, RESCOM_SEB_NUM_MINI, points, (x, y + 6), (x, y - 4), (x, y - 10), 0, 8));
        }
    }

    /// <summary>Stars leave the balloon one after the other, the number behind them.</summary>
    void Rally.IAudience.Judges(Rally.Guest judge, int points)
    {
        if (!walkers_.TryGetValue(judge, out var walker))
        {
            return;
        }
        walker.Points = points;
        if (rally.IsCovered)
        {
            return;
        }
        const int length = 12;
        var from = InView((int)walker.X, walker.Top - 10);
        var to = PlaceOfFigure(judge.team_!, null);
        var bend = ((from.X + to.X) / 2, Math.Min(from.Y, to.Y) - 46);
        for (int star = 0; star < 3; star++)
        {
            sparks_.Add(new(RESRALLY_STAR, 2 - star, 0, from, bend, to, 2 * star, length));
        }
        sparks_.Add(new(-1, RESCOM_SEB_NUM_YELLOW_2, points, from, bend, to, 7, length));
    }

    void Rally.IAudience.Commands(Rally.Team team, int command)
    {
        if (team.IsPlayer())
        {
            Hub.PlaySe(RESSND_SE_RAMEN);
            cheer_ = CHEER_TIME;
        }
    }

    void Rally.IAudience.Lands(in Rally.Flight flight)
    {
        if (flight.Gift == Rally.Gift.Soul)
        {
            Hub.PlaySe(RESSND_SE_AURA_2);
            return;
        }
        if (flight.Team.IsPlayer() || tick_ - heardAt_ >= RARELY)
        {
            heardAt_ = tick_;
            Hub.PlaySe(RESSND_SE_PANEL_HIGH, gainNotes_[(flight.Team.IsPlayer() ? 0 : 2) + (int)flight.Gift]);
        }
        OnGain(flight.Team, flight.Gift);
    }

    void Rally.IAudience.HoldsBreath()
    {
        holdsBreath_ = true;
        Hub.PlaySe(RESSND_SE_DRUMROLL);
    }

    void Rally.IAudience.Names(Rally.Team team)
    {
        if (team.rank_ > 0)
        {
            wrecks_.Add((team, 0));
            Hub.PlaySe(RESSND_SE_DESTRUCT);
            return;
        }
        (holdsBreath_, flash_, cheer_) = (false, FLASH_TIME, 10 * CHEER_TIME);
        Hub.EndDrumroll();
        Hub.PlayFanfare(team.IsPlayer() ? RESSND_SE_YOROKOBI : RESSND_SE_KANASHIMI);
    }

    /// <summary>Draws what flies; it flies over everything.</summary>
    public void DrawFlying(Graphics g)
    {
        foreach (ref readonly var flight in rally.Flights)
        {
            if (flight.Delay < 0)
            {
                DrawFlight(g, flight);
            }
        }
        foreach (ref readonly var spark in CollectionsMarshal.AsSpan(sparks_))
        {
            spark.Draw(g, pictures_);
        }
    }

    private (int X, int Y) InView(int x, int y) => (corner_.X + x, corner_.Y + y);

    private void StepEffects()
    {
        for (int i = sparks_.Count - 1; i >= 0; i--)
        {
            if (!CollectionsMarshal.AsSpan(sparks_)[i].Step())
            {
                sparks_.RemoveAt(i);
            }
        }
        for (int i = 0; i < wrecks_.Count; i++)
        {
            wrecks_[i] = (wrecks_[i].Team, wrecks_[i].Age + 1);
        }
        dark_ = Math.Clamp(dark_ + (holdsBreath_ ? 1 : -6), 0, DARK_TIME);
        flash_ = Math.Max(flash_ - 1, 0);
    }

    private bool IsWreck(Rally.Team team)
    {
        foreach (var wreck in wrecks_)
        {
            if (wreck.Team == team)
            {
                return true;
            }
        }
        return false;
    }

    private void DrawFlight(Graphics g, in Rally.Flight flight)
    {
        var (from, to) = FindWay(flight);
        if (flight.IsDelight)
        {
            // It rises over the judge's head, stays there for a moment and then flies.
            int rise = Math.Min(flight.Frame, Rally.Flight.RISE);
            from = (from.X + (flight.Hover % 7 - 3) * rise / 3, from.Y - rise * (4 + flight.Hover % 3) / 4);
        }
        float t = Math.Clamp((flight.Frame - (flight.IsDelight ? Rally.Flight.RISE + flight.Hover : 0)) / (float)Rally.Flight.TIME, 0, 1);
        var bend = ((from.X + to.X) / 2 + flight.Value % 5 * 14 - 28, Math.Min(from.Y, to.Y) - 40);
        var (x, y) = RallySpark.Curve(from, bend, to, t);
        if (!flight.IsDelight)
        {
            pictures_.DrawSeb(g, x, y, RESRALLY_FIRE, flight.Frame);
        }
        else if (t > 0 || seen_.Contains(x, y))
        {
            // Until it flies it is as hidden as the judge.
            pictures_.DrawSeb(g, x, y, flight.Gift == Rally.Gift.Popularity ? RESRALLY_HEART : RESRALLY_STAR, flight.Gift == Rally.Gift.Popularity ? 0 : 1);
        }
    }

    private ((int X, int Y) From, (int X, int Y) To) FindWay(in Rally.Flight flight)
    {
        if (flight.IsDelight)
        {
            var (chairX, chairY) = RallyPlaces.Chair(flight.Team.Corner, flight.Chair);
            return (InView(chairX, chairY - 30), PlaceOfFigure(flight.Team, flight.Gift));
        }
        var judge = flight.Judge != null && walkers_.TryGetValue(flight.Judge, out var walker) ? InView((int)walker.X, walker.Top + 8) : InView(WIDTH / 2, 250);
        var (x, y) = RallyPlaces.Ridge(flight.Team.Corner);
        var from = flight.Team.IsPlayer() ? PlaceOfCommand((int)flight.Gift) : InView(x, y);
        return (from, flight.Gift == Rally.Gift.Soul ? judge : PlaceOfFigure(flight.Team, flight.Gift));
    }

    /// <summary>The parts of a stall fly up, each its own way, and fade.</summary>
    private void DrawWrecks(Graphics g)
    {
        foreach (var (team, age) in wrecks_)
        {
            if (age >= WRECK_TIME)
            {
                continue;
            }
            var (x, y) = RallyPlaces.Stall(team.Corner);
            Lib.SetAlpha(g, 255 - 255 * age / WRECK_TIME);
            foreach (var (picture, vx, vy) in (ReadOnlySpan<(int, int, int)>)[(RESRALLY_STORE, -1, 4), (RESRALLY_COUNTER, 2, 5), (RESRALLY_CLOTH, -3, 9)])
            {
                Put(g, picture, x + vx * age, y - vy * age + age * age / 3, team.Corner);
            }
            Lib.ClearAlpha(g);
        }
    }

    private void DrawLight(Area place)
    {
        if (dark_ > 0)
        {
            Lib.FillAlpha(place.G, true, Palette.Indigo[0], place.X, place.Y, place.Width, place.Height, 150 * dark_ / DARK_TIME);
        }
        if (flash_ > 0)
        {
            Lib.FillAlpha(place.G, true, Palette.Cream[4], place.X, place.Y, place.Width, place.Height, 255 * flash_ / FLASH_TIME);
        }
    }
}
