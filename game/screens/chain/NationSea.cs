namespace form;

/// <summary>What is around the painted country: the sea as dyed cloth, and the names of the regions.</summary>
internal static class NationSea
{
    private const int WIDTH = 240, HEIGHT = 160, NAME_WIDTH = 56, NAME_HEIGHT = 14;

    /// <summary>The middles of the regions in the picture of the country, in the order of their table.</summary>
    private static readonly (int X, int Y)[] names_ = [(263, 167), (298, 78), (249, 229), (206, 222), (149, 259), (87, 257), (108, 283), (54, 301)];

    /// <summary>What lies over each of them before its first road is open, beside its name.</summary>
    private static readonly (int, int, int)[][] mist_ =
    [
        [(-14, -34, 22), (-22, -14, 32), (-27, -4, 46), (-20, 6, 24), (-30, 24, 30)], [(-30, -18, 34), (-38, -11, 52), (-33, -3, 60), (-12, 5, 52), (-48, 12, 26)],
        [(-32, -11, 32), (-26, -3, 34), (-14, 6, 22)], [(-14, -16, 30), (-33, -8, 42), (-42, 1, 40), (-34, 22, 38), (-12, 27, 42)], [(-24, -11, 34), (-20, -3, 34), (-12, 6, 26)],
        [(-8, -11, 34), (-22, -3, 38), (-34, 6, 30)], [(-23, -3, 38), (-26, 6, 24)], [(-18, -11, 28), (-20, -3, 34), (-10, 6, 24)],
    ];

    public static void Draw(Area view)
    {
        view.Clip();
        for (int y = 0; y < view.Height; y += HEIGHT)
        {
            for (int x = 0; x < view.Width; x += WIDTH)
            {
                AppData.GetInstance().resSugorokuParts_.DrawSeb(view.G, view.X + x, view.Y + y, RESSUGOROKU_PARTS_SEA);
            }
        }
        view.G.PopClip();
    }

    /// <param name="played">There is no mist over this region, nor over those that are won.</param>
    public static void DrawMist(Graphics g, int x, int y, int played)
    {
        var list = AppData.GetInstance().japanRegionList_;
        for (int i = 0; i < names_.Length && i < list.Length; i++)
        {
            if (!JapanCountry.IsOpen(list[i], played))
            {
                Mist.Draw(g, x + names_[i].X, y + names_[i].Y, mist_[i]);
            }
        }
    }

    /// <param name="country">Where the picture of the country lies.</param>
    /// <param name="scale">How large it is, in percent; names keep their size.</param>
    /// <param name="regions">Chooses one of them by a click; null if they can only be read.</param>
    /// <param name="chosen">This one's name is red.</param>
    /// <param name="high">So far it has risen.</param>
    /// <param name="won">With so many regions won, those that need more are pale.</param>
    public static void Name(Area country, int scale, Choice? regions, int chosen, int high, int won = int.MaxValue)
    {
        var list = AppData.GetInstance().japanRegionList_;
        for (int i = 0; i < names_.Length && i < list.Length; i++)
        {
            var place = country.At(names_[i].X * scale / 100 - NAME_WIDTH / 2, (names_[i].Y - (i == chosen ? high : 0)) * scale / 100 - NAME_HEIGHT / 2, NAME_WIDTH, NAME_HEIGHT);
            if (regions != null)
            {
                place = place.Item(regions, i);
            }
            Write(place, list[i].name_, i == chosen ? Palette.Shu[1] : list[i].IsOpen(won) ? null : Palette.Sumi[3]);
            if (regions != null)
            {
                place.Touch();
                TouchLand(country, regions, i);
            }
        }
    }

    /// <summary>Not only its name can be pressed, but the land above and below it, which is a little wider than the mist that may lie there.</summary>
    private static void TouchLand(Area country, Choice regions, int region)
    {
        const int WIDER = 8;
        var (x, y) = names_[region];
        var bars = mist_[region];
        for (int i = 0; i < bars.Length; i++)
        {
            var (left, top, width) = bars[i];
            int bottom = i + 1 < bars.Length ? bars[i + 1].Item2 : top + NAME_HEIGHT;
            country.At(x + left - WIDER, y + top, width + 2 * WIDER, bottom - top).Item(regions, region).Touch();
        }
    }

    /// <summary>Where a region's name stands on the map.</summary>
    public static (int X, int Y) PlaceOf(int region) => names_[Math.Clamp(region, 0, names_.Length - 1)];

    /// <summary>Readable on any ground.</summary>
    public static void Write(Area place, string name, int? color)
    {
        foreach (var (x, y) in (ReadOnlySpan<(int, int)>)[(-1, 0), (1, 0), (0, -1), (0, 1)])
        {
            place.At(x, y, place.Width, place.Height).Centred(name, Palette.Cream[4], Letters.Bold);
        }
        place.Centred(name, color, Letters.Bold);
    }
}
