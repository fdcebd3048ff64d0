namespace game;

/// <summary>How large a map shows, in percent, by what two fingers or the wheel have moved. It holds on to the plain size until they have gone a good way.</summary>
public sealed class Zoom
{
    public const int LEAST = 60, MOST = 200;

    private const int REST = 40;

    private int way_ = 100 + REST / 2;

    /// <returns>The size after a further change.</returns>
    public int Pinch(int change)
    {
        way_ = Math.Clamp(way_ + change, LEAST, MOST + REST);
        return way_ <= 100 ? way_ : Math.Max(way_ - REST, 100);
    }
}
