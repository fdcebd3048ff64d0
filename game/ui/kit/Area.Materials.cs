namespace form;

/// <summary>Paper, wood and cloth: what windows, buttons and the town's edges are made of.</summary>
public readonly partial struct Area
{
    /// <summary>The width of the cloth between two slits.</summary>
    private const int FLAP = 30;

    /// <summary>The room that a corner of the house needs to be worth a look.</summary>
    private const int CORNER = 84;

    /// <summary>How much of its upper part is seen whole or not at all: something hangs on the wall there.</summary>
    private const int WALL = 44, WINDOW_TOP = 48;

    /// <summary>Lower places show a window, where a street would lose its roofs and a guest his head.</summary>
    private const int LOW = 124, WINDOWS = 2;

    public Area Fill(int color)
    {
        g.FillRect(x, y, width, height, color);
        return this;
    }

    /// <summary>Cut corners: an edge and a face.</summary>
    public Area Plate(int edge, int face)
    {
        Lib.FillCut(g, x, y, width, height, 1, edge);
        Inset(1).Fill(face);
        return this;
    }

    /// <summary>A line round it.</summary>
    public void Outline(int color) => g.DrawRect2(x, y, width, height, color);

    /// <summary>A wooden frame round a sheet of paper, and a heading on cloth over it. The answer is the place inside.</summary>
    public Area Window(string title)
    {
        Inset(0, 9, 0, 0).Frame();
        Top(BUTTON).Inset(4, 0, 4, 0).Heading(title);
        return Inset(9, 26, 9, 9);
    }

    public void Frame()
    {
        var cedar = Palette.Cedar;
        Lib.FillCut(g, x, y, width, height, 2, cedar[0]);
        Lib.FillCut(g, x + 1, y + 1, width - 2, height - 2, 1, cedar[2]);
        g.FillRect(x + 2, y + 1, width - 4, 1, cedar[3]);
        g.FillRect(x + 1, y + 2, 1, height - 4, cedar[3]);
        g.FillRect(x + 2, y + height - 2, width - 4, 1, cedar[1]);
        g.FillRect(x + width - 2, y + 2, 1, height - 4, cedar[1]);
        Inset(4).Fill(cedar[0]);
        Inset(5).Fill(Palette.Cream[3]);
        Inset(6, 7, 5, 5).Fill(Palette.Cream[4]);
        g.FillRect(x + 3, y + height - 4, 1, 1, Palette.Amber[3]);
        g.FillRect(x + width - 4, y + height - 4, 1, 1, Palette.Amber[3]);
    }

    /// <summary>Cloth on a rod, slit between its flaps.</summary>
    public void Heading(string title)
    {
        Top(4).Fill(Palette.Cedar[0]);
        At(1, 1, width - 2, 1).Fill(Palette.Cedar[3]);
        At(1, 2, width - 2, 1).Fill(Palette.Cedar[2]);
        foreach (int end in (ReadOnlySpan<int>)[0, width - 3])
        {
            At(end, 0, 3, 4).Fill(Palette.Amber[0]);
            At(Math.Max(end, 1), 1, 2, 2).Fill(Palette.Amber[3]);
        }
        Inset(2, 3, 2, 0).Cloth();
        Inset(6, 2, 6, 2).Centred(title, Palette.Cream[4], Letters.Figures);
    }

    /// <summary>Hanging cloth whose lower edge is slit.</summary>
    public void Cloth()
    {
        Fill(Palette.Indigo[2]);
        Top(1).Fill(Palette.Indigo[1]);
        At(0, height - 3, width, 1).Fill(Palette.Indigo[4]);
        Bottom(1).Fill(Palette.Indigo[1]);
        int flaps = Math.Max((width + FLAP / 2) / FLAP, 1);
        for (int i = 1; i < flaps; i++)
        {
            At(i * width / flaps, height - 4, 1, 4).Fill(Palette.Indigo[1]);
        }
    }

    /// <summary>A sheet of paper with a thin line.</summary>
    public Area Paper()
    {
        Fill(Palette.Cedar[0]);
        Inset(1).Fill(Palette.Cream[4]);
        return Inset(2) with { IsPaper = true };
    }

    /// <summary>A corner of the house or the street, if there is room. A screen has always the same two, for day and night. Its wall or sky goes on upwards to the list.</summary>
    public void Corner()
    {
        var pictures = AppData.GetInstance().resWindow_;
        bool hasWindow = height < LOW || (screen!.Corner & WINDOWS) > 0;
        Sprite corner = pictures.seb[RESWINDOW_CORNERS].GetSprite(hasWindow ? WINDOWS + (Outlook.IsNight ? 1 : 0) : Outlook.IsSunny ? 0 : 1, 0);
        if (height < CORNER || width > corner.W)
        {
            return;
        }
        var image = pictures.GetImage(corner.TexId);
        int left = corner.U + (corner.W - width) / 2, seen = height >= corner.H ? corner.H : Math.Min(height, corner.H - WALL);
        if (hasWindow)
        {
            Clip();
            Outlook.DrawWindow(g, x + (width - corner.W) / 2 - 2, y + height - corner.H + WINDOW_TOP, screen?.Form.loopCounter_ ?? 0);
            g.PopClip();
        }
        g.DrawScaledImage(image, x, y, width, height - seen, left, corner.V, width, 1);
        g.DrawImage(image, x, y + height - seen, left, corner.V + corner.H - seen, width, seen);
        Top(1).Fill(Palette.Cedar[0]);
    }

    /// <summary>Wood that can be pressed, in any state. The answer is its face.</summary>
    public Area Wood(int[] ramp, bool hovered, bool held, int foot = 2)
    {
        if (hovered && !held)
        {
            Lib.FillCut(g, x - 1, y - 1, width + 2, height + 2, 3, Palette.Amber[3]);
        }
        int top = held ? foot : 0;
        Lib.FillCut(g, x, y + top, width, height - top, 2, ramp[0]);
        Lib.FillCut(g, x + 1, y + top + 1, width - 2, height - top - 2, 1, ramp[1]);
        Lib.FillCut(g, x + 1, y + top + 1, width - 2, height - foot - 2, 1, hovered && !held && ramp == Palette.Hinoki ? ramp[4] : ramp[3]);
        g.FillRect(x + 2, y + top + 1, width - 4, 1, ramp[4]);
        return Inset(4, 1 + top, 4, foot + 1 - top);
    }

    /// <summary>A dark plank, lying or upright, in the light from the upper left.</summary>
    public Area Plank()
    {
        bool lies = width > height;
        Fill(Palette.Cedar[0]);
        (lies ? Inset(0, 1, 0, 1) : Inset(1, 0, 1, 0)).Fill(Palette.Cedar[2]);
        (lies ? At(0, 1, width, 1) : At(1, 0, 1, height)).Fill(Palette.Cedar[3]);
        return this;
    }

    /// <summary>The desk beside the scene of a wide view, down to the soft keys.</summary>
    public Area Desk(out Area scene) => Right(surface.Desk.WIDTH, out scene).Inset(0, 0, 0, surface.Desk.KEYS_HEIGHT).Waves();

    /// <summary>The dyed cloth on which windows lie.</summary>
    public Area Waves() => Tile(AppData.GetInstance().resWindow_, RESWINDOW_WAVES, 160);

    /// <summary>Lays a picture side by side over the whole area, from the upper left on.</summary>
    /// <param name="size">Its width and height.</param>
    public Area Tile(ResourceManager set, int animation, int size)
    {
        Clip();
        for (int top = 0; top < height; top += size)
        {
            for (int left = 0; left < width; left += size)
            {
                set.DrawSeb(g, x + left, y + top, animation);
            }
        }
        g.PopClip();
        return this;
    }
}
