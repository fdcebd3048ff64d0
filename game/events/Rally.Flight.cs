using System.Runtime.InteropServices;

namespace game;

/// <summary>What teams and judges send across the floor; it works where it lands.</summary>
public partial class Rally
{
    private readonly List<Flight> flights_ = [];

    public ReadOnlySpan<Flight> Flights => CollectionsMarshal.AsSpan(flights_);

    public enum Gift
    {
        Popularity, Charisma, Soul,
    }

    /// <summary>Something on its way: from a delighted judge or a command to a team's figures, or from a command to a judge.</summary>
    /// <param name="Team">The team that it helps.</param>
    /// <param name="Judge">The judge to whom a soul flies; null for popularity and charisma.</param>
    /// <param name="Chair">Where the delighted judge sits whom it leaves.</param>
    /// <param name="Length">For how many ticks what it gives fades away; 0 for what stays.</param>
    /// <param name="Hover">How long it stays over the judge's head.</param>
    public record struct Flight(Gift Gift, Team Team, Guest? Judge, int Value, int Length, int Delay, int Hover = 0, int Chair = 0)
    {
        /// <summary>How long it takes to rise over a head, and to fly.</summary>
        public const int RISE = 10, TIME = 10;

        /// <summary>Ticks since it left.</summary>
        public int Frame;

        public readonly bool IsDelight => Length == 0 && Gift != Gift.Soul;

        public readonly bool HasLanded => Frame >= TIME + (IsDelight ? RISE + Hover : 0);
    }

    /// <summary>A delighted judge wins others over: each spark raises a figure of the team by one for good.</summary>
    private void Delight(Guest judge, Team team, int popularity, int charisma)
    {
        int sparks = popularity + charisma;
        for (int i = 0; i < sparks; i++)
        {
            bool isPopularity = Lib.Random(sparks - i) < popularity;
            popularity -= isPopularity ? 1 : 0;
            flights_.Add(new(isPopularity ? Gift.Popularity : Gift.Charisma, team, null, 1, 0, 3 * i, (sparks - i) * 3 + 3 * i / 2, judge.chairIndex_));
        }
    }

    /// <summary>Ten parts of a command's strength leave one after the other.</summary>
    private void Boost(Gift gift, Team team, int strength, int length)
    {
        const int PARTS = 10;
        for (int i = 0; i < PARTS; i++)
        {
            flights_.Add(new(gift, team, null, Math.Max(Lib.GetRatioValue(strength / PARTS, 80, 120), 1), length, 3 * i));
        }
    }

    /// <summary>The judges who have chosen the team begin to glow, one after the other.</summary>
    private void ChargeAll(Team team)
    {
        int delay = 0;
        foreach (var judge in guest_)
        {
            if (judge.team_ == team)
            {
                flights_.Add(new(Gift.Soul, team, judge, 1, 0, delay));
                delay += 3;
            }
        }
    }

    private void ChargeOne(Team team)
    {
        int chosen = Lib.Random(team.GetGuestNum());
        foreach (var judge in guest_)
        {
            if (judge.team_ == team && chosen-- == 0)
            {
                flights_.Add(new(Gift.Soul, team, judge, 1, 0, 0));
            }
        }
    }

    private void Fly()
    {
        for (int i = flights_.Count - 1; i >= 0; i--)
        {
            ref var flight = ref CollectionsMarshal.AsSpan(flights_)[i];
            if (--flight.Delay >= 0)
            {
                continue;
            }
            flight.Frame++;
            if (flight.HasLanded)
            {
                Land(flight);
                flights_.RemoveAt(i);
            }
        }
    }

    private void Land(in Flight flight)
    {
        if (flight.Gift == Gift.Soul)
        {
            flight.Judge!.Charge(flight.Judge.IsSpecial ? 2 : 1);
        }
        else
        {
            flight.Team.Receive(flight);
        }
        Audience?.Lands(flight);
    }
}
