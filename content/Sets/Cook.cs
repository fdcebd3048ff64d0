using Noren.Content.Art;

namespace Noren.Content.Sets;

/// <summary>Ladles and pans that pour over a bowl. Their liquids have a picture for each of the four broths.</summary>
internal static class Cook
{
    private const int OilLadle = 0, Pan = 5, ColdLadle = 14;

    private const int Steps = 8, Empty = -1;

    /// <summary>The cells of vessel and soup in each frame; the game moves the vessel.</summary>
    private static readonly (int Tilt, int Soup)[]
        oil = [(0, 0), (0, 0), (1, 1), (1, 1), (2, 2), (3, 3), (3, 3), (3, 4), (1, Empty)],
        pan = [(0, 0), (1, 1), (2, 2), (3, 3), (3, 3), (3, 3), (3, 4), (1, Empty)],
        cold = [(0, 0), (1, 1), (3, 3), (3, 3), (3, 3), (3, 4), (2, Empty), (1, Empty), (0, Empty)];

    public static PictureSet Set
    {
        get
        {
            var set = new PictureSet
            {
                { RESCOOK_SEB_OIL_LADLE, () => Tipping(OilLadle, RESCOOK_IMG_OIL_SAUCE, oil, -4, -78) },
                { RESCOOK_SEB_OIL_SAUCE, () => Spreading(RESCOOK_IMG_OIL_SAUCE, Food.Surface(Amber)) },
                { RESCOOK_SEB_TUKE_PAN, () => Tipping(Pan, RESCOOK_IMG_TUKE_PAN_SOUP, pan, 18, -28) },
                { RESCOOK_SEB_TUKE_SOUP, () => Spreading(RESCOOK_IMG_TUKE_SOUP, Food.CupSurface(Amber)) },
                { RESCOOK_SEB_HIYASHI_LADLE, () => Tipping(ColdLadle, RESCOOK_IMG_HIYASHI_SOUP_LADLE, cold, -4, -78) },
                { RESCOOK_SEB_HIYASHI_SOUP, () => Spreading(RESCOOK_IMG_HIYASHI_SOUP, Food.Surface(Amber)) },
                { OilLadle, "oil_ladle", () => Pouring.Vessel(Cedar, false) },
                { Pan, "pan", () => Pouring.Vessel(Sumi, true) },
                { ColdLadle, "cold_ladle", () => Pouring.Vessel(Indigo, false) },
            };
            for (int colour = 0; colour < 4; colour++)
            {
                var ramp = Vessels.Broths[colour];
                set.Add(RESCOOK_IMG_OIL_SAUCE + colour, $"oil_{colour}", () => WithSoup(Food.Surface(ramp), ramp));
                set.Add(RESCOOK_IMG_TUKE_PAN_SOUP + colour, $"pan_soup_{colour}", () => Pouring.Soup(ramp));
                set.Add(RESCOOK_IMG_TUKE_SOUP + colour, $"dipping_soup_{colour}", () => Pouring.Spreading(Food.CupSurface(ramp).Picture, Steps));
                set.Add(RESCOOK_IMG_HIYASHI_SOUP_LADLE + colour, $"cold_ladle_soup_{colour}", () => Pouring.Soup(ramp));
                set.Add(RESCOOK_IMG_HIYASHI_SOUP + colour, $"cold_soup_{colour}", () => Pouring.Spreading(Food.Surface(ramp).Picture, Steps));
            }
            return set;
        }
    }

    public static Picture? Sample(int animation, int texture) => texture switch
    {
        OilLadle => Pouring.Vessel(Cedar, false),
        Pan => Pouring.Vessel(Sumi, true),
        ColdLadle => Pouring.Vessel(Indigo, false),
        RESCOOK_IMG_OIL_SAUCE => WithSoup(Food.Surface(Amber), Amber),
        RESCOOK_IMG_TUKE_PAN_SOUP or RESCOOK_IMG_HIYASHI_SOUP_LADLE => Pouring.Soup(Amber),
        RESCOOK_IMG_TUKE_SOUP => Pouring.Spreading(Food.CupSurface(Amber).Picture, Steps),
        RESCOOK_IMG_HIYASHI_SOUP => Pouring.Spreading(Food.Surface(Amber).Picture, Steps),
        _ => null,
    };

    /// <summary>The oil is the same picture in the ladle and in the bowl: below the surfaces that spread lie the ladle's cells.</summary>
    private static Picture WithSoup(Stamp surface, Ramp ramp)
    {
        Picture spreading = Pouring.Spreading(surface.Picture, Steps), soup = Pouring.Soup(ramp);
        return new Picture(Math.Max(spreading.Width, soup.Width), spreading.Height + soup.Height).Put(spreading, 0, 0).Put(soup, 0, spreading.Height);
    }

    /// <param name="x">Where the vessel's lip is.</param>
    private static Animation Tipping(int vessel, int soup, (int Tilt, int Soup)[] frames, int x, int y)
    {
        int top = soup == RESCOOK_IMG_OIL_SAUCE ? Food.Surface(Amber).Picture.Height : 0;
        Cel Cell(int texture, int cell, int v) => Cel.Part(texture, x - Pouring.LipX, y - Pouring.LipY, Pouring.Width, Pouring.Height, cell * Pouring.Width, v);
        return new(frames.Select(frame => new[] { Cell(vessel, frame.Tilt, 0), frame.Soup == Empty ? Cel.Empty : Cell(soup, frame.Soup, top) }));
    }

    private static Animation Spreading(int soup, Stamp surface) => Animation.Frames(Enumerable.Range(0, Steps).Select(step =>
        Cel.Part(soup, -surface.X, -surface.Y, surface.Picture.Width, surface.Picture.Height, step * surface.Picture.Width)));
}
