namespace form;

/// <summary>Everybody on the ground: guests of the stalls, dancers round the drum, and people who only came to look.</summary>
internal sealed partial class FestivalScene
{
    private const int SEAT_DEPTH = 200, OWN_SEAT = 17, SEAT = 13, LANE = 202, STROLLERS = 10;

    /// <summary>More than ever come to a festival, and how far one of them gets in a frame.</summary>
    private const int GUESTS = 1000, STRIDE = 8;

    /// <summary>How much deeper guests stand in the picture than in their own simple places.</summary>
    private const float DEPTH = 1.2f;

    /// <summary>Who or what is somewhere, if it is no guest and no seat.</summary>
    private const int DANCER = -1, STROLLER = -2, CURTAIN = -3;

    /// <summary>Guests know simple places; here they are drawn along these. The first and the last one are just out of sight.</summary>
    private readonly (float Along, int X)[] knots_ = [(-50, -16), (20, 56), (61, 165), (102, 308), (143, 382), (214, 440)];

    private static readonly (int X, int Y)[] dancers_ = [(211, 13), (258, 13), (221, 27), (252, 29)];

    /// <summary>
    /// Where guests are seen, and for how long already. Whoever sits down, gets up or falls into line has a new place at once and takes some steps to it.
    /// </summary>
    private readonly Dictionary<Fes.Guest, (int X, int Y, int Stood)> places_ = new(GUESTS);

    private readonly DepthOrder<(Fes.Guest? Guest, int Stall, int Seat)> floor_ = new();
    private readonly Customer[] strollers_ = FindStrollers();

    /// <summary>Dancers, stools and guests, those further back first. The curtain falls between those who sit and those who stand.</summary>
    private void DrawFloor(Area place)
    {
        var g = place.G;
        floor_.Clear();
        floor_.Add(SEAT_DEPTH + 1, (null, CURTAIN, 0));
        (knots_[0].X, knots_[^1].X) = (reach_.Left - 16, reach_.Right + 16);
        for (int i = 0; i < dancers_.Length; i++)
        {
            floor_.Add(FestivalPictures.FOOT + dancers_[i].Y, (null, DANCER, i));
        }
        for (int seat = 0; seat < 2 * stalls_.Length; seat++)
        {
            if (festival.stores_.Get(seat / 2).GetModel() != null)
            {
                floor_.Add(SEAT_DEPTH - 1, (null, seat / 2, seat % 2));
            }
        }
        for (int i = 0; i < strollers_.Length; i++)
        {
            floor_.Add(StrollOf(i).Y, (null, STROLLER, i));
        }
        foreach (var guest in festival.guest_)
        {
            floor_.Add(SeenAt(guest).Y, (guest, 0, 0));
        }
        for (int i = 0; i < floor_.Count; i++)
        {
            var (guest, stall, seat) = floor_[i];
            if (guest != null)
            {
                DrawGuest(g, guest);
            }
            else if (stall == DANCER)
            {
                DrawDancer(g, seat);
            }
            else if (stall == STROLLER)
            {
                DrawStroller(g, seat);
            }
            else if (stall == CURTAIN)
            {
                DrawCurtain(place);
            }
            else
            {
                Put(g, RESFES_CHAIR, SeatOf(stall, seat), SEAT_DEPTH, stall);
            }
        }
    }

    private void DrawDancer(Graphics g, int number)
    {
        var (x, y) = dancers_[number];
        Put(g, RESFES_SHADOW, x, FestivalPictures.FOOT + y);
        Put(g, RESFES_DANCER, x, FestivalPictures.FOOT + y - Hop(number), 2 * number + (Beat + number) % 2);
    }

    /// <summary>Guests whom the player knows, so that nobody is met here too early; as many different ones as there are.</summary>
    internal static Customer[] FindStrollers()
    {
        var known = Hub.player_.GetRegion().GetAllEnableCustomer();
        return [.. Enumerable.Range(0, STROLLERS).Select(i => known.Get(i * known.Size() / STROLLERS))];
    }

    /// <summary>Where somebody strolls, each at his own pace and depth.</summary>
    private (int X, int Y, bool IsLeft) StrollOf(int number)
    {
        int way = reach_.Right - reach_.Left + 60, gone = (tick_ * (3 + number % 4) / 8 + number * 131) % way - 30;
        bool isLeft = number % 2 == 1;
        return (isLeft ? reach_.Right - gone : reach_.Left + gone, 224 + number * 17 % 40, isLeft);
    }

    private void DrawStroller(Graphics g, int number)
    {
        var (x, y, isLeft) = StrollOf(number);
        var model = strollers_[number];
        int pose = model.GetWalkSebHead() + (isLeft ? 2 : 1);
        Put(g, RESFES_SHADOW, x, y);
        y -= Hop(number);
        model.Draw(g, corner_.X + x, corner_.Y + y, pose, tick_ / 2 % Hub.resBody_.seb[pose].GetMaxFrame(), null);
        if (number % 8 < 5)
        {
            Put(g, RESFES_HELD, x + (isLeft ? -8 : 8), y - 8, number % 8);
        }
    }

    private void DrawGuest(Graphics g, Fes.Guest guest)
    {
        var (x, y) = SeenAt(guest);
        var model = guest.GetModel();
        if (guest.Does == Fes.Guest.SCR_EAT)
        {
            model.Draw(g, corner_.X + x, corner_.Y + y, Math.Max(guest.overwriteSeb_, RESBODY_SEB_EAT_UP), guest.frame_, Hub.bowlList_[0]);
            return;
        }
        int way = WayOf(guest), held = guest.id_ * 3 % 8;
        Put(g, RESFES_SHADOW, x, y);
        y -= Hop(guest.id_);
        model.Draw(g, corner_.X + x, corner_.Y + y, model.GetWalkSebHead() + way, guest.frame_, null);
        if (held < 5)
        {
            Put(g, RESFES_HELD, x + (way is 0 or 1 ? 8 : -8), y - 8, held);
        }
        if (guest.feelingIcon_ >= 0)
        {
            Hub.resCom_.DrawSeb(g, corner_.X + x, corner_.Y + y - 28, RESCOM_SEB_FEELING_ICON, guest.feelingIcon_);
        }
    }

    /// <summary>Whoever goes home looks at the way before him, and whoever stands in line at the stall. He stops for a frame as he falls into it.</summary>
    private int WayOf(Fes.Guest guest) => guest.Does switch
    {
        Fes.Guest.SCR_RETURN_HOME => guest.goalX_ > guest.x_ ? 1 : 2,
        Fes.Guest.SCR_QUEUE_WAIT when places_.TryGetValue(guest, out var place) && place.Stood > 1 => 0,
        _ => guest.dir_,
    };

    /// <summary>The whole crowd hops in a frenzy.</summary>
    private int Hop(int number) => festival.IsFrenzy() ? (heard_ + 3 * number) % BEAT is >= 3 and <= 7 and var up ? 4 - Math.Abs(up - 5) : 0 : 0;

    private static int SeatOf(int stall, int seat) => stalls_[stall] + (seat == 0 ? -1 : 1) * (stall == 0 ? OWN_SEAT : SEAT);

    private void MoveGuests()
    {
        int stride = festival.IsFrenzy() ? 2 * STRIDE : STRIDE;
        foreach (var guest in festival.guest_)
        {
            var (from, to) = (SeenAt(guest), PlaceOf(guest));
            // The wider the view, the longer are the ways beside the ground.
            int across = to.X is < 0 or > FestivalPictures.WIDTH ? stride * (reach_.Right - reach_.Left) / FestivalPictures.WIDTH : stride;
            int dx = Math.Clamp(to.X - from.X, -across, across), dy = Math.Clamp(to.Y - from.Y, -stride, stride);
            places_[guest] = (from.X + dx, from.Y + dy, dx == 0 && dy == 0 ? places_.GetValueOrDefault(guest).Stood + 1 : 0);
        }
    }

    /// <summary>Nobody eats before he sits.</summary>
    internal (int X, int Y) SeenAt(Fes.Guest guest) => guest.Does != Fes.Guest.SCR_EAT && places_.TryGetValue(guest, out var place) ? (place.X, place.Y) : PlaceOf(guest);

    private (int X, int Y) PlaceOf(Fes.Guest guest)
    {
        if (guest.Does is Fes.Guest.SCR_TO_CHAIR or Fes.Guest.SCR_EAT && guest.chairIndex_ >= 0)
        {
            return (SeatOf(guest.teamIndex_, guest.chairIndex_), SEAT_DEPTH);
        }
        int knot = 1;
        while (knot < knots_.Length - 1 && guest.x_ > knots_[knot].Along)
        {
            knot++;
        }
        var (from, to) = (knots_[knot - 1], knots_[knot]);
        float part = (guest.x_ - from.Along) / (to.Along - from.Along);
        // Those who stroll have lanes of their own, so that they don't walk through each other.
        int lane = guest.Does is Fes.Guest.SCR_SEARCH_MOVE or Fes.Guest.SCR_RETURN_HOME ? 14 + guest.id_ * 7 % 5 * 9 : 0;
        return ((int)(from.X + (to.X - from.X) * part), LANE + lane + (int)(guest.y_ * DEPTH));
    }

    /// <summary>What a bowl was worth rises from the guest over the awning.</summary>
    private void DrawPoints(Graphics g)
    {
        foreach (var guest in festival.guest_)
        {
            if (guest.TellsPoints && festival.processStep_ == Fes.PRO_FES)
            {
                var (x, y) = SeenAt(guest);
                Hub.DrawNumImage(g, RESCOM_SEB_NUM_YELLOW_2, guest.Points, corner_.X + x, corner_.Y + y - 40 - 5 * guest.ToldTime, 0, Graphics.ANCHOR_CENTER);
            }
        }
    }
}
