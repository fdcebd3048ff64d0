using Noren.Content.Art;

namespace Noren.Content.Sets;

/// <summary>Ladles and pans that pour over a bowl. Their liquids have a picture for each of the four broths.</summary>
internal static class Cook
{
    private const int OilLadle = 0, Oil = 1, Pan = 5, PanSoup = 6, DippingSoup = 10, ColdLadle = 14, ColdLadleSoup = 15, ColdSoup = 19;

    public static PictureSet Set
    {
        get
        {
            var set = new PictureSet
            {
                { RESCOOK_SEB_OIL_LADLE, () => Pouring(OilLadle, Oil, 10, 7) },
                { RESCOOK_SEB_OIL_SAUCE, () => Spreading(Oil, 8) },
                { RESCOOK_SEB_TUKE_PAN, () => Pouring(Pan, PanSoup, 8, 4) },
                { RESCOOK_SEB_TUKE_SOUP, () => Spreading(DippingSoup, 6) },
                { RESCOOK_SEB_HIYASHI_LADLE, () => Pouring(ColdLadle, ColdLadleSoup, 9, 4) },
                { RESCOOK_SEB_HIYASHI_SOUP, () => Spreading(ColdSoup, 8) },
                { OilLadle, "oil_ladle", () => Vessel(Cedar) },
                { Pan, "pan", () => Vessel(Sumi) },
                { ColdLadle, "cold_ladle", () => Vessel(Indigo) },
            };
            foreach (int first in (int[])[Oil, PanSoup, DippingSoup, ColdLadleSoup, ColdSoup])
            {
                for (int colour = 0; colour < 4; colour++)
                {
                    var ramp = Vessels.Broths[colour];
                    set.Add(first + colour, $"soup_{first + colour}", () => Liquid(ramp));
                }
            }
            return set;
        }
    }

    public static Picture? Sample(int animation, int texture) => texture is OilLadle or Pan or ColdLadle ? Vessel(Cedar) : texture > 0 ? Liquid(Amber) : null;

    /// <summary>The vessel comes in, tips over and pours from a frame on; the last frame is empty.</summary>
    private static Animation Pouring(int vessel, int liquid, int frames, int pours) => new Animation(Enumerable.Range(0, frames).Select(frame =>
    {
        int x = -50 + Math.Min(frame, pours) * 40 / pours, y = -70 + (frame >= pours ? 4 : 0);
        return frame == frames - 1 ? [Cel.Part(vessel, x, y, 50, 30)]
            : new[] { Cel.Part(vessel, x, y, 50, 30), frame >= pours ? Cel.Part(liquid, x + 34, y + 18, 10, 40, 80) : Cel.Part(liquid, x + 6, y + 5, 30, 8) };
    })).AsDraft();

    /// <summary>The liquid spreads over the bowl.</summary>
    private static Animation Spreading(int liquid, int frames) => Animation.Frames(Enumerable.Range(0, frames).Select(frame =>
    {
        int width = 80 * (frame + 1) / frames, height = 30 * (frame + 1) / frames;
        return Cel.Part(liquid, -width / 2, -43 - height / 2, width, height, 40 - width / 2, 15 - height / 2);
    })).AsDraft();

    private static Picture Vessel(Ramp ramp)
    {
        var c = new Canvas(50, 30);
        c.Body(c.Stroke(2, (30, 10), (48, 2)), ramp[2]);
        c.Body(c.Ellipse(20, 12, 18, 14) & c.Where((_, y) => y > 8), Steel[2]);
        c.Fill(c.Ellipse(20, 9, 18, 5), Steel[4]);
        c.Fill(c.Ellipse(20, 9, 15, 3.6), Steel[1]);
        c.Line();
        return c.ToPicture();
    }

    /// <summary>A surface 80 wide, beside it a falling stream.</summary>
    private static Picture Liquid(Ramp ramp) => new Picture(90, 40).Put(Vessels.Broth(ramp, 39, 14), 40, 15).Put(Vessels.Stream(ramp, 40, 0).Cut(6, 0, 10, 40), 80, 0);
}
