namespace Noren.Content;

/// <summary>
/// Pieces that stand at the same places in many pictures, of which code puts in one: walls of all styles, or counters.
/// An animation names the pieces, and each style has its sheet.
/// </summary>
/// <param name="texture">The number by which code knows that it may put in another picture.</param>
/// <param name="pieces">Any style; all must have the same outlines.</param>
public sealed class Exchange(int texture, IReadOnlyList<Stamp> pieces)
{
    private readonly Sheet sheet = new(pieces.Select(piece => piece.Picture));

    public Cel this[int piece]
    {
        get
        {
            var (x, y) = sheet.PlaceOf(pieces[piece].Picture);
            return Cel.Part(texture, -pieces[piece].X, -pieces[piece].Y, pieces[piece].Picture.Width, pieces[piece].Picture.Height, x, y);
        }
    }

    /// <summary>The picture of a style.</summary>
    public static Picture SheetOf(IReadOnlyList<Stamp> pieces) => new Sheet(pieces.Select(piece => piece.Picture)).Picture;
}
