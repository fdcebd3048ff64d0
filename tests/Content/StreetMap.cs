using Noren.Content.Art;
using Noren.Content.Drawing;
using Noren.Host;

namespace Noren.Tests;

/// <summary>Things on places of the ground, counted in cells, painted from the back to the front.</summary>
internal sealed class StreetMap(Picture picture, int x0, int y0)
{
    private readonly List<(double Depth, double X, double Y, Picture Picture)> things_ = [];

    public (double X, double Y) Place(double a, double b, double h = 0) => (x0 + (a - b) * 30, y0 + (a + b) * 15 - h);

    public void AddGround(Stamp tile, int a, int b)
    {
        var (x, y) = Place(a, b);
        picture.Put(tile, x, y);
    }

    /// <param name="depth">a + b if not given.</param>
    /// <param name="shadow">The size of an ellipse under the foot.</param>
    public void Add(Stamp stamp, double a, double b, double h = 0, double? depth = null, (int Width, int Height)? shadow = null)
    {
        var (x, y) = Place(a, b, h);
        if (shadow is { } size)
        {
            things_.Add((-50, x - size.Width / 2.0 + 1, y - size.Height / 2.0, Ground.RoundShadow(size.Width, size.Height)));
        }
        things_.Add((depth ?? a + b, x - stamp.X, y - stamp.Y, stamp.Picture));
    }

    /// <summary>What fills a cell.</summary>
    public void AddCell(Stamp stamp, double a, double b) => Add(stamp, a, b, depth: a + b + 1);

    /// <summary>Only those who stand on the ground have a shadow.</summary>
    public void Add(Person person, double a, double b, double h = 0, double? depth = null, bool isMirrored = false) =>
        Add(isMirrored ? person.Draw().Mirrored() : person.Draw(), a, b, h, depth, h > 0 ? null : (15, 7));

    public void Add(House house, double a, double b, double depth)
    {
        Add(house.Shadow(), a, b, depth: -60);
        Add(house.Draw(), a, b, depth: depth);
    }

    public Picture Draw()
    {
        foreach (var (_, x, y, thing) in things_.OrderBy(thing => thing.Depth))
        {
            picture.Put(thing, (int)Math.Round(x), (int)Math.Round(y));
        }
        return picture;
    }
}
