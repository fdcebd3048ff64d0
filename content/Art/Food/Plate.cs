namespace Noren.Content.Art;

/// <summary>A canvas for a piece of food, measured from its middle.</summary>
public sealed class Plate(double scale) : ScaledCanvas(SizeOf(scale), SizeOf(scale), SizeOf(scale) / 2, SizeOf(scale) / 2, scale)
{
    private static int SizeOf(double scale) => (int)(48 * scale) + 8;
}
