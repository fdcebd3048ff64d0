namespace Noren.Content;

/// <summary>All animations and pictures of an archive on one sheet with their numbers, to be judged by eye.</summary>
public static class ContactSheet
{
    private const int Width = 500, Gap = 3, Label = 12, MaxFrames = 10, Scale = 3;

    public static Picture Draw(PictureArchive archive)
    {
        var items = archive.Sets.SelectMany((set, number) => Items(archive, set, archive.Sets.Count > 1 ? $"{number}: " : "")).ToList();
        var places = new List<(int X, int Y)>();
        int x = Gap, y = Gap, row = 0;
        foreach (var (_, picture) in items)
        {
            if (x + picture.Width + Gap > Width && x > Gap)
            {
                (x, y, row) = (Gap, y + row + Gap, 0);
            }
            places.Add((x, y));
            x += picture.Width + 2 * Gap;
            row = Math.Max(row, picture.Height + Label);
        }
        var sheet = Pictures.Plain(Math.Max(Width, items.Max(item => item.Picture.Width) + 2 * Gap), y + row + Gap, Stone[3]);
        for (int i = 0; i < items.Count; i++)
        {
            sheet.Put(Lettering.Small.Write(items[i].Name, Sumi[1]).ToPicture(), places[i].X, places[i].Y);
            sheet.Put(items[i].Picture, places[i].X, places[i].Y + Label);
        }
        return sheet.Enlarged(Scale);
    }

    private static IEnumerable<(string Name, Picture Picture)> Items(PictureArchive archive, PictureSet set, string prefix)
    {
        foreach (int number in set.Numbers)
        {
            var animation = set.Draw(number);
            yield return ($"{prefix}{number}", FramesOf(animation, kind => archive.Sample(number, kind)));
            foreach (var sheet in animation.SheetsOfMore())
            {
                yield return ("", sheet);
            }
        }
        foreach (var (number, _, picture) in set.DrawPictures())
        {
            yield return ($"{prefix}P{number}", picture);
        }
    }

    /// <summary>The frames of an animation side by side, those that repeat the one before left out.</summary>
    private static Picture FramesOf(Animation animation, Func<int, Picture?> sample)
    {
        var cels = Enumerable.Range(0, animation.FrameCount)
            .Select(frame => Enumerable.Range(0, animation.LayerCount).Select(layer => animation.At(frame, layer)).Select(cel => cel with { Picture = cel.Picture ?? sample(cel.Texture) }).Where(cel => cel.Picture != null).ToList())
            .ToList();
        cels = [.. cels.Where((frame, i) => i == 0 || !frame.SequenceEqual(cels[i - 1])).Take(MaxFrames)];
        var all = cels.SelectMany(frame => frame).ToList();
        if (all.Count == 0)
        {
            return new Picture(8, 8);
        }
        int left = all.Min(cel => cel.X), top = all.Min(cel => cel.Y);
        int width = all.Max(cel => cel.X + cel.Width) - left, height = all.Max(cel => cel.Y + cel.Height) - top;
        cels = cels[..Math.Clamp((Width - 2 * Gap) / (width + 1), 1, cels.Count)];
        var picture = new Picture(cels.Count * (width + 1), height);
        for (int frame = 0; frame < cels.Count; frame++)
        {
            foreach (var cel in cels[frame])
            {
                var part = cel.Picture!.Cut(cel.U, cel.V, cel.Width, cel.Height);
                picture.Put(cel.IsMirrored ? part.Mirrored() : part, frame * (width + 1) + cel.X - left, cel.Y - top);
            }
        }
        return picture;
    }
}
