namespace Noren.Content.Art;

/// <summary>Moves what stands on a region's map so far that it doesn't hide its neighbours: in small prefectures there is little room.</summary>
/// <param name="mountains">Their feet and radii: nothing shall stand before or on them.</param>
internal sealed class Settling(Outlines land, (double X, double Y, double Radius)[] mountains)
{
    private const int ROUNDS = 400;

    /// <summary>Nothing may stand below the keys at the lower right, or out of the page.</summary>
    private const int TOP = 34, RIGHT = 626, FOOT = 318;

    /// <param name="prefectures">Those of the region, as the outlines number them.</param>
    public (int X, int Y)[] Settle((int Prefecture, bool IsOffice, int X, int Y)[] places, int[] prefectures)
    {
        var (x, y) = (places.Select(place => (double)place.X).ToArray(), places.Select(place => (double)place.Y).ToArray());
        for (int round = 0; round < ROUNDS; round++)
        {
            // The last word has the distance.
            double home = round < ROUNDS * 3 / 4 ? .02 : 0;
            for (int i = 0; i < places.Length; i++)
            {
                x[i] += (places[i].X - x[i]) * home;
                y[i] += (places[i].Y - y[i]) * home;
                for (int other = 0; other < i; other++)
                {
                    Part(i, other);
                }
                foreach (var mountain in mountains)
                {
                    Leave(i, mountain);
                }
                Land(i);
            }
        }
        var settled = new List<(int X, int Y)>();
        for (int i = 0; i < places.Length; i++)
        {
            bool isAtSea = !places[i].IsOffice && land.At(places[i].X, places[i].Y) == 0;
            settled.Add(isAtSea ? ((int)x[i], (int)y[i]) : Ashore((int)x[i], (int)y[i], places[i].IsOffice));
        }
        return [.. settled];

        void Part(int i, int other)
        {
            var (one, two) = (BoxOf(places[i].IsOffice), BoxOf(places[other].IsOffice));
            double dx = x[i] - x[other], dy = y[i] + one.Middle - y[other] - two.Middle;
            double across = one.Width + two.Width - Math.Abs(dx), down = one.Height + two.Height - Math.Abs(dy);
            if (across <= 0 || down <= 0)
            {
                return;
            }
            // Offices with their names give way less.
            double part = places[i].IsOffice == places[other].IsOffice ? .5 : places[i].IsOffice ? .2 : .8;
            if (across < down)
            {
                double way = (dx < 0 ? -across : across) / 3;
                (x[i], x[other]) = (x[i] + way * part, x[other] - way * (1 - part));
            }
            else
            {
                double way = (dy < 0 ? -down : down) / 3;
                (y[i], y[other]) = (y[i] + way * part, y[other] - way * (1 - part));
            }
        }

        void Leave(int i, (double X, double Y, double Radius) mountain)
        {
            double dx = x[i] - mountain.X, dy = (y[i] - mountain.Y) * 1.6, far = Math.Sqrt(dx * dx + dy * dy) + .01;
            if (far < mountain.Radius)
            {
                x[i] += dx / far * .4;
                y[i] += dy / far * .4;
            }
        }

        // The nearest place that isn't too near to the coast or to what stands already, and for a plan not before an office.
        (int X, int Y) Ashore(int left, int top, bool isOffice)
        {
            const int REACH = 30;
            return IsGood(left, top) ? (left, top)
                : (from down in Enumerable.Range(top - REACH, 2 * REACH) from across in Enumerable.Range(left - REACH, 2 * REACH) where IsGood(across, down) select (across, down))
                    .DefaultIfEmpty((left, top)).MinBy(at => (at.Item1 - left) * (at.Item1 - left) + (at.Item2 - top) * (at.Item2 - top));

            bool IsGood(int across, int down) => land.Inland(across, down) >= (isOffice ? 7 : 4)
                && !settled.Exists(other => Math.Abs(other.X - across) < 10 && Math.Abs(other.Y - down) < 9)
                && (isOffice || !Enumerable.Range(0, places.Length).Any(i => places[i].IsOffice && Math.Abs(x[i] - across) < 14 && Math.Abs(y[i] - down) < 13));
        }

        // What belongs into the sea stays there.
        void Land(int i)
        {
            double inland = land.Inland(x[i], y[i]), coast = places[i].IsOffice ? 11 : 8;
            if ((places[i].IsOffice || land.At(places[i].X, places[i].Y) != 0) && inland < coast)
            {
                double way = Math.Clamp((coast - inland) / 4, .5, 3);
                x[i] += Math.Sign(land.Inland(x[i] + 4, y[i]) - land.Inland(x[i] - 4, y[i])) * way;
                y[i] += Math.Sign(land.Inland(x[i], y[i] + 4) - land.Inland(x[i], y[i] - 4)) * way;
            }
            else if (land.At(x[i], y[i]) != prefectures[places[i].Prefecture])
            {
                x[i] += Math.Sign(places[i].X - x[i]) * .5;
                y[i] += Math.Sign(places[i].Y - y[i]) * .5;
            }
            (x[i], y[i]) = (Math.Min(x[i], RIGHT), Math.Clamp(y[i], TOP, FOOT));
        }
    }

    /// <summary>Half the size of what is seen, and how far its middle is above the ground. An office has its name below it.</summary>
    private static (double Width, double Height, double Middle) BoxOf(bool isOffice) => isOffice ? (21, 18, -2) : (9, 8, -4);
}
