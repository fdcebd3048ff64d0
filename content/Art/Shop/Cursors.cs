namespace Noren.Content.Art;

/// <summary>Marks on a cell of the map.</summary>
public static class Cursors
{
    /// <summary>A frame inside a cell; in brackets only its corners show.</summary>
    public static Picture Frame(Ink ink, int width = 2, int inset = 1, bool isBrackets = false) => Ground.Cell((a, b) =>
    {
        double edge = Math.Min(Math.Min(a, b), Math.Min(30 - a, 30 - b));
        bool corner = Math.Min(a, 30 - a) < 10 && Math.Min(b, 30 - b) < 10;
        return edge > inset && edge < inset + width && (corner || !isBrackets) ? ink : Ink.None;
    });

    /// <summary>A see-through cell.</summary>
    public static Picture Wash(Ink ink, byte alpha, int size = 30)
    {
        var cell = Ground.Cell((_, _) => ink, size);
        uint colour = ink.Wash(alpha);
        return new Picture(cell.Width, cell.Height, [.. cell.Pixels.Select(pixel => pixel == 0 ? 0 : colour)]);
    }

    /// <summary>A pad of cloth in a cell, with a seam of stitches.</summary>
    public static Picture Pad(Ink cloth, byte alpha, Ink seam, int width = 1)
    {
        var stitches = Ground.Cell((a, b) =>
        {
            double edge = Math.Min(Math.Min(a, b), Math.Min(30 - a, 30 - b)), along = Math.Min(a, 30 - a) < Math.Min(b, 30 - b) ? b : a;
            return edge > 3 && edge < 3.1 + width && Surfaces.Unit(along, 6) < 4 ? seam : Ink.None;
        });
        var pad = Ground.Cell((a, b) => Math.Min(Math.Min(a, b), Math.Min(30 - a, 30 - b)) > 2 ? cloth : Ink.None);
        uint colour = cloth.Wash(alpha);
        return new Picture(pad.Width, pad.Height, [.. pad.Pixels.Select(pixel => pixel == 0 ? 0 : colour)]).Put(stitches, 0, 0);
    }

    /// <summary>A cell with its frame and a sign over it.</summary>
    public static Cel[] Marked(Ink ink, Picture sign) => [Frame(ink, 3), new Stamp(sign, sign.Width / 2 - 30, sign.Height / 2 - 14)];

    /// <summary>A building site, in five steps from sand to walls behind boards.</summary>
    public static Cel[] Site(int step)
    {
        var solids = new Solids();
        solids.Box(2, 28, 2, 28, 0, 1, Surfaces.BrightSides(Hinoki));
        if (step > 0)
        {
            int height = step * 5;
            solids.Box(5, 25, 5, 25, 1, 1 + height, (face, a, b, h) => face == Face.Top ? Cedar[1] : Surfaces.Unit(h, 5) == 4 ? Cedar[Surfaces.Lit(face)] : Hinoki[Surfaces.Bright(face) - 1]);
        }
        foreach (var (a, b) in (ReadOnlySpan<(int, int)>)[(3, 26), (26, 26), (26, 3)])
        {
            solids.Box(a, a + 1, b, b + 1, 1, 12 + 3 * step, Surfaces.Sides(Cedar));
        }
        solids.Box(3, 27, 26, 27, 6, 9, (_, a, _, _) => Surfaces.Unit(a / 3, 2) == 0 ? Amber[2] : Sumi[1]);
        return [solids.ToStamp().OnCell()];
    }
}
