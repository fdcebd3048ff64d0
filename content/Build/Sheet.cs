namespace Noren.Content;

/// <summary>The pictures of an animation side by side in one file.</summary>
internal sealed class Sheet
{
    private const int MaxWidth = 512;

    private readonly Dictionary<Picture, (int X, int Y)> places = [];
    private byte[]? file;

    public Sheet(IEnumerable<Picture> pictures)
    {
        int x = 0, y = 0, row = 0, width = 0;
        foreach (var picture in pictures)
        {
            if (x > 0 && x + picture.Width > MaxWidth)
            {
                (x, y, row) = (0, y + row, 0);
            }
            places[picture] = (x, y);
            x += picture.Width;
            (row, width) = (Math.Max(row, picture.Height), Math.Max(width, x));
        }
        Picture = new Picture(Math.Max(width, 1), Math.Max(y + row, 1));
        foreach (var (picture, place) in places)
        {
            Picture.Put(picture, place.X, place.Y);
        }
    }

    public Picture Picture { get; }

    public byte[] File => file ??= PalettePng.Encode(Picture);

    public (int X, int Y) PlaceOf(Picture picture) => places[picture];
}
