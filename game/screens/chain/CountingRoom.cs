namespace form;

/// <summary>Where the month is counted: a ledge, the night outside, and the operator at her abacus. The book lies on the counter below.</summary>
internal sealed class CountingRoom : IDisposable
{
    public const int HEIGHT = 62, ABACUS = 104;

    private const int LEDGE = 44, PLANK = 20, CAT_X = 10, CAT_Y = 49, WINDOW_X = 84, WINDOW_Y = 7, LANTERN_X = 166, ABACUS_X = 232, OPERATOR_X = 366;

    private const int RODS = 8, ROD = 12, BEAD = 5, REST = 40;

    private readonly ResourceManager kitchen_ = new();

    public CountingRoom() => kitchen_.Load(1, AppData.RES_KITCHEN, 0);

    public void Dispose() => kitchen_.Dispose();

    /// <param name="seen">How much of the ledge is seen: the abacus always is, other things where there is room.</param>
    /// <param name="total">What the abacus shows.</param>
    public void Draw(Area view, int seen, long total, int frame)
    {
        int abacus = Math.Min(ABACUS_X, seen - ABACUS - 6);
        var g = view.G;
        view.Fill(Palette.Hinoki[2]);
        for (int y = HEIGHT + 24; y < view.Height; y += 32)
        {
            view.At(0, y, view.Width, 1).Fill(Palette.Hinoki[1]);
            view.At(0, y + 1, view.Width, 1).Fill(Palette.Hinoki[3]);
        }
        var wall = view.Top(HEIGHT);
        wall.Fill(Palette.Cedar[1]);
        for (int x = 9; x < wall.Width; x += PLANK)
        {
            wall.At(x, 0, 1, HEIGHT).Fill(Palette.Cedar[0]);
        }
        if (abacus == ABACUS_X)
        {
            kitchen_.DrawSeb(g, LANTERN_X, 0, RESKITCHEN_LANTERN);
        }
        wall.Top(5).Fill(Palette.Cedar[2]);
        wall.At(0, 4, wall.Width, 1).Fill(Palette.Cedar[0]);
        Outlook.Draw(view.At(WINDOW_X + 3, WINDOW_Y + 3, 64, 27), frame);
        Hub.resNews_.DrawSeb(g, WINDOW_X, WINDOW_Y, RESNEWS_WINDOW);
        Hub.resGame_.DrawSeb(g, OPERATOR_X, LEDGE + 9, RESGAME_SEB_OPERATOR, frame);
        DrawLedge(wall.Bottom(HEIGHT - LEDGE));
        DrawAbacus(view.At(abacus, 6, ABACUS, 43), total);
    }

    /// <summary>Asleep on the ledge, unless she is in the book's picture.</summary>
    public void DrawCat(Area view, int frame) => kitchen_.DrawSeb(view.G, CAT_X, CAT_Y, RESKITCHEN_CAT_ASLEEP, frame / 20 % 2);

    /// <summary>Beads that count touch the beam: one above it is worth five, those below one each.</summary>
    public static void DrawAbacus(Area place, long total)
    {
        Hub.resNews_.DrawSeb(place.G, place.X, place.Y, RESNEWS_ABACUS);
        total = Math.Max(total, 0);
        for (int rod = RODS - 1; rod >= 0; rod--, total /= 10)
        {
            int digit = (int)(total % 10), x = place.X + 6 + ROD * rod;
            Hub.resNews_.DrawSeb(place.G, x, place.Y + (digit >= 5 ? 9 : 5), RESNEWS_BEAD, digit >= 5 ? 1 : 0);
            for (int bead = 0; bead < 4; bead++)
            {
                bool counts = bead < digit % 5;
                Hub.resNews_.DrawSeb(place.G, x, place.Y + (counts ? 16 + BEAD * bead : REST - 1 - BEAD * (4 - bead)), RESNEWS_BEAD, counts ? 1 : 0);
            }
        }
    }

    private static AppData Hub => AppData.GetInstance();

    private static void DrawLedge(Area ledge)
    {
        ledge.Fill(Palette.Cedar[2]);
        ledge.Top(1).Fill(Palette.Cedar[0]);
        ledge.At(0, 1, ledge.Width, 5).Fill(Palette.Hinoki[4]);
        ledge.At(0, 5, ledge.Width, 1).Fill(Palette.Hinoki[2]);
        ledge.At(0, 6, ledge.Width, 1).Fill(Palette.Cedar[3]);
        ledge.Bottom(3).Fill(Palette.Cedar[1]);
        ledge.Bottom(1).Fill(Palette.Cedar[0]);
    }
}
