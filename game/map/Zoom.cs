namespace game;

/// <summary>How large a map shows, in percent, by what two fingers or the wheel have moved. It holds on to the plain size until they have gone a good way.</summary>
public sealed class Zoom
{
    public const int LEAST = 60, MOST = 200;

    private const int REST = 40;

    /// <summary>The way so far, the rest at the plain size included.</summary>
    private int pinchScaleValue_ = 100 + REST / 2;

    /// <summary>What a finger has gone further than the map, in hundredths of the way.</summary>
    private (int X, int Y) rest_;

    private int Size => pinchScaleValue_ <= 100 ? pinchScaleValue_ : Math.Max(pinchScaleValue_ - REST, 100);

    /// <param name="scale">The size now, which may have been set by something else.</param>
    /// <returns>The size after a further change.</returns>
    public int Pinch(int scale, int change)
    {
        if (scale != Size)
        {
            pinchScaleValue_ = scale + (scale < 100 ? 0 : scale == 100 ? REST / 2 : REST);
        }
        pinchScaleValue_ = Math.Clamp(pinchScaleValue_ + change, LEAST, MOST + REST);
        return Size;
    }

    /// <summary>How many pixels of the map a finger's way on the screen is. What is left over counts with the next one, else a large map would stay behind.</summary>
    public (int X, int Y) Drag(int scale, int dx, int dy)
    {
        int x = 100 * dx + rest_.X, y = 100 * dy + rest_.Y;
        rest_ = (x % scale, y % scale);
        return (x / scale, y / scale);
    }
}
