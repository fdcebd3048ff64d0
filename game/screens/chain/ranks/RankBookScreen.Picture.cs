namespace form;

/// <summary>How the book lies there: folded like a screen, so that its edges go up and down while the words stay level.</summary>
internal abstract partial class RankBookScreen
{
    private const int PAGE = 208, TOP = 31, FOLD = 6, COVER = 3, KEYS = 36, ROOM = 320, PLANK = 28, HEADING = 22;

    protected override void Draw(Graphics g)
    {
        block_ = null;
        if (LiesOpen)
        {
            DrawOpen(View(g));
        }
        else
        {
            var page = Window(g, "ランク帳");
            page.Top(Area.TAB, out page).Tabs(tabs_, 0, names_);
            DrawPage(tabs_.Current, page.Inset(0, 5, 0, 0));
        }
        DrawBlock(g);
    }

    private void DrawOpen(Area view)
    {
        DrawDesk(view.Inset(0, surface.Desk.CLOTH, 0, 0));
        int width = Math.Min(PAGE, (view.Width - 14) / names_.Length), left = (view.Width - width * names_.Length) / 2, height = view.Height - TOP - KEYS;
        for (int page = 0; page < names_.Length; page++)
        {
            var place = view.At(left + page * width, TOP, width, height);
            DrawPaper(place, page);
            DrawPage(page, place.Inset(10, FOLD + 6, 10, FOLD + 8));
        }
    }

    /// <summary>The boards below the book, with what one writes and presses seals with.</summary>
    private void DrawDesk(Area desk)
    {
        desk.Fill(Palette.Hinoki[2]);
        for (int y = PLANK; y < desk.Height; y += PLANK)
        {
            desk.At(0, y, desk.Width, 1).Fill(Palette.Hinoki[1]);
            desk.At(0, y + 1, desk.Width, 1).Fill(Palette.Hinoki[3]);
        }
        int foot = desk.Y + desk.Height - 27;
        for (int i = 0, x = 20; i < 3; i++)
        {
            pictures_.DrawSeb(desk.G, x, foot + (i == 1 ? 4 : 0), RESRANKS_DESK, i);
            x += pictures_.seb[RESRANKS_DESK].GetBRect(i).Width + 8;
        }
    }

    /// <summary>A page between its covers; the middle one lies in the shade.</summary>
    private static void DrawPaper(Area place, int page)
    {
        bool isMiddle = page == EXAM;
        for (int step = 0; step <= FOLD; step++)
        {
            int from = place.Width * step / (FOLD + 1), to = place.Width * (step + 1) / (FOLD + 1), down = isMiddle ? FOLD - step : step;
            var strip = place.At(from, down, to - from, place.Height - FOLD);
            strip.Bottom(2).At(0, 2, strip.Width, 3).Fill(Palette.Hinoki[0]);
            strip.Fill(Palette.Indigo[0]);
            strip.Inset(0, 1, 0, 1).Fill(Palette.Indigo[2]);
            strip.Inset(0, COVER, 0, COVER + 1).Fill(isMiddle ? Palette.Cream[3] : Palette.Cream[4]);
        }
        if (page != BONUSES)
        {
            place.At(0, FOLD + COVER, 1, place.Height - 2 * FOLD - 2 * COVER).Fill(Palette.Cream[1]);
            place.At(1, FOLD + COVER, 3, place.Height - 2 * FOLD - 2 * COVER).Fill(isMiddle ? Palette.Cream[2] : Palette.Cream[3]);
        }
        var edge = page == BONUSES ? place.At(-COVER, 0, COVER, place.Height - FOLD) : page == TROPHIES ? place.At(place.Width, FOLD, COVER, place.Height - FOLD) : default;
        if (page != EXAM)
        {
            edge.Fill(Palette.Indigo[2]);
            edge.At(page == BONUSES ? 0 : COVER - 1, 0, 1, edge.Height).Fill(Palette.Indigo[0]);
        }
    }

    /// <summary>What a page is about, underlined twice.</summary>
    private static void DrawHeading(Area line, string title, string note)
    {
        line.Text(title, letters: Letters.Figures).Text(note, Graphics.ANCHOR_RIGHT, Palette.Sumi[1]);
        line.Bottom(3).Top(2).Fill(Palette.Indigo[2]);
        line.Bottom(1).Fill(Palette.Indigo[4]);
    }
}
