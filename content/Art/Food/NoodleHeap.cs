using static Noren.Content.Drawing.Surfaces;

namespace Noren.Content.Art;

/// <summary>Noodles, combed into two bundles with a parting.</summary>
public static class NoodleHeap
{
    /// <summary>Combs a heap on a canvas whose middle lies at (x0, y0).</summary>
    /// <param name="parting">Where x/2 + y parts the bundles, from the middle.</param>
    /// <param name="strand">How wide a strand is.</param>
    /// <param name="wave">How far it swings.</param>
    public static void Comb(Canvas canvas, Mask heap, double x0, double y0, double parting, double scale = 1, int strand = 4, double wave = 0)
    {
        var left = canvas.Where((x, y) => (x - x0) / 2 + (y - y0) < parting);
        int Strand(double px, double py)
        {
            double x = px - x0;
            bool isLeft = x / 2 + (py - y0) < parting;
            double bend = (isLeft ? x + 26 * scale : x - 20 * scale) / 15, swing = wave * Math.Sin(x / 3);
            return Unit((isLeft ? py + bend * bend / scale : py - bend * bend / scale + 2) + swing, strand);
        }
        canvas.Fill(heap, Hinoki[4]);
        canvas.Fill(heap & canvas.Where((x, y) => Strand(x, y) == 0), Hinoki[2]);
        canvas.Fill(heap & canvas.Where((x, y) => Strand(x, y) == strand - 1), Hinoki[3]);
        canvas.Fill(heap & left.Crescent(-2, -1), Hinoki[2]);
    }

    /// <summary>A floating heap.</summary>
    public static Picture Raft(int width, int height, int strand = 4, double wave = 0)
    {
        var canvas = new Canvas(width, height + 6);
        double x = width / 2.0, y = height / 2.0;
        canvas.Fill(canvas.Ellipse(x, y + 4, x - .5, y - .5), Hinoki[1]);
        Comb(canvas, canvas.Ellipse(x, y, x - .5, y - .5), x, y, -2, strand: strand, wave: wave);
        canvas.Line(1);
        return canvas.ToPicture();
    }
}
