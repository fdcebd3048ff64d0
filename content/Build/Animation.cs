using zanvo.vexa.ui;

namespace Noren.Content;

/// <summary>An animation, frame by frame; in each frame the layers from the bottom to the top.</summary>
public sealed class Animation
{
    private readonly Cel[][] frames;
    private Sheet? sheet;

    /// <param name="frames">Frames with fewer layers show nothing in the missing ones.</param>
    public Animation(params IEnumerable<Cel[]> frames) => this.frames = [.. frames];

    /// <summary>There and of the right size, but not drawn with care yet.</summary>
    public bool IsDraft { get; init; }

    /// <summary>Its pictures are decoded when they are first drawn, for it is one of many of which a game or a screen shows few.</summary>
    public bool IsRare { get; init; }

    public int FrameCount => frames.Length;

    public int LayerCount => frames.Max(frame => frame.Length);

    /// <summary>All pictures that it shows, each once.</summary>
    public IEnumerable<Picture> Pictures => frames.SelectMany(frame => frame).Select(cel => cel.Picture).OfType<Picture>().Distinct();

    /// <summary>All of them in one file.</summary>
    internal Sheet Sheet => sheet ??= new(Pictures);

    /// <summary>Pictures of which it shows only a cell and code the others.</summary>
    public IEnumerable<Picture> SheetsOfMore() => frames[0].Where(cel => cel.Picture != null && (cel.Picture.Width > cel.Width + 1 || cel.Picture.Height > cel.Height))
        .Select(cel => cel.Picture!).Distinct();

    public Cel At(int frame, int layer) => layer < frames[frame].Length ? frames[frame][layer] : Cel.Empty;

    /// <summary>One frame.</summary>
    public static Animation Still(params Cel[] layers) => new([layers]);

    /// <summary>One layer, a picture for each frame.</summary>
    public static Animation Frames(params IEnumerable<Cel> pictures) => new(pictures.Select(picture => new[] { picture }));

    /// <summary>The same with every picture held for some frames; the game shows 20 a second.</summary>
    public static Animation Loop(int hold, params IEnumerable<Cel> pictures) =>
        Frames(pictures.SelectMany(picture => Enumerable.Repeat(picture, hold)));

    public Animation AsDraft() => new(frames) { IsDraft = true };

    public Animation AsRare() => new(frames) { IsRare = true };

    /// <summary>The file that the game reads.</summary>
    /// <param name="place">Where a picture lies in the sheet, whose number is the second argument.</param>
    internal byte[] ToFile(Func<Picture, (int X, int Y)> place, int sheet)
    {
        var writer = new SebWriter(frames.Length);
        for (int layer = 0; layer < LayerCount; layer++)
        {
            writer.AddLayer([.. Keys(layer, place, sheet)]);
        }
        return writer.ToArray();
    }

    /// <summary>A key where the layer changes and one before it, for between keys the game moves things smoothly.</summary>
    private IEnumerable<SebKey> Keys(int layer, Func<Picture, (int X, int Y)> place, int sheet)
    {
        for (int frame = 0; frame < frames.Length; frame++)
        {
            var cel = At(frame, layer);
            bool changes = frame == 0 || frame == frames.Length - 1 || At(frame - 1, layer) != cel || At(frame + 1, layer) != cel;
            if (changes)
            {
                var (x, y) = cel.Picture == null ? default : place(cel.Picture);
                yield return new SebKey(frame, cel.Picture == null ? cel.Texture : sheet, cel.X, cel.Y, cel.Width, cel.Height, cel.U + x, cel.V + y)
                {
                    Mirrored = cel.IsMirrored, UpsideDown = cel.IsUpsideDown, Blend = cel.Blend, Color = cel.Colour,
                };
            }
        }
    }
}
