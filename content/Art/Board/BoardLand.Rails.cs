using static Noren.Content.Drawing.Surfaces;

namespace Noren.Content.Art;

/// <summary>A railway through the longest free stretch of meadow. Trains go downwards on it.</summary>
public sealed partial class BoardLand
{
    /// <summary>Shorter ones aren't worth a train, and longer ones would cross the whole picture.</summary>
    private const int ShortestRails = 7 * Cell, LongestRails = 15 * Cell;

    private const double Bed = 4, Clear = 9, ShedRoom = 24;

    /// <summary>On which side it runs, how far from there, and from where to where; nothing where there is no room.</summary>
    private (bool IsAlongA, double Line, double From, double To) rails;

    /// <summary>Both ends by their places on the board.</summary>
    public ((double X, double Y) From, (double X, double Y) To)? Rails =>
        rails.To > rails.From ? (PlaceOnRails(rails.From), PlaceOnRails(rails.To)) : null;

    private (double X, double Y) PlaceOnRails(double along) => rails.IsAlongA ? PlaceOf(along, rails.Line) : PlaceOf(rails.Line, along);

    private void LayRails()
    {
        foreach (bool isAlongA in (ReadOnlySpan<bool>)[true, false])
        {
            int across = isAlongA ? plan.Height : plan.Width, length = isAlongA ? plan.Width : plan.Height;
            for (int lane = 1 - Shore; lane < across + Shore - 1; lane++)
            {
                double line = (lane + .5) * Cell, from = -Shore * Cell;
                for (double to = from; to <= (length + Shore) * Cell; to += 4)
                {
                    if (!IsFreeForRails(isAlongA ? to : line, isAlongA ? line : to) || to - from < 4 && !IsFreeForShed(isAlongA, line, to))
                    {
                        from = to + 4;
                    }
                    else if (to - from > Math.Max(rails.To - rails.From, ShortestRails) && to - from <= LongestRails && IsFreeForShed(isAlongA, line, from) && IsFreeForShed(isAlongA, line, to))
                    {
                        rails = (isAlongA, line, from, to);
                    }
                }
            }
        }
    }

    private bool IsFreeForRails(double a, double b) => InlandAt(a, b) > 12 && FieldAt(a, b) == null && IsMeadow(a, b, 4)
        && taken.Min(cell => Math.Max(Math.Abs(a / Cell - cell.Column - .5), Math.Abs(b / Cell - cell.Row - .5))) > .95;

    /// <summary>A shed is higher than a train, and hides no square either.</summary>
    private bool IsFreeForShed(bool isAlongA, double line, double along)
    {
        var (x, y) = isAlongA ? PlaceOf(along, line) : PlaceOf(line, along);
        return taken.All(cell => PlaceOf((cell.Column + .5) * Cell, (cell.Row + .5) * Cell) is var (squareX, squareY) && (Math.Abs(squareX - x) > 40 || squareY < y - 42 || squareY > y + 22));
    }

    /// <summary>How far a point is from the rails.</summary>
    private double FromRails(double a, double b)
    {
        var (along, across) = rails.IsAlongA ? (a, b) : (b, a);
        return rails.To <= rails.From || along < rails.From || along > rails.To ? double.MaxValue : Math.Abs(across - rails.Line);
    }

    private bool IsAtShed(double a, double b) =>
        rails.To > rails.From && Math.Min(Math.Abs((rails.IsAlongA ? a : b) - rails.From), Math.Abs((rails.IsAlongA ? a : b) - rails.To)) < ShedRoom && Math.Abs((rails.IsAlongA ? b : a) - rails.Line) < ShedRoom;

    /// <summary>Sleepers on gravel under two rails.</summary>
    private Ink? RailsAt(double a, double b)
    {
        double far = FromRails(a, b);
        return far > Bed ? null : far is > 1.6 and < 2.6 ? Steel[2] : Unit(rails.IsAlongA ? a : b, 5) < 2 ? Cedar[2] : Stone[far > 3.4 ? 2 : 3];
    }
}
