namespace form;

/// <summary>
/// Two postcards on a wooden tray, between which the player chooses: the street and the town. Below the pictures they tell who lives there,
/// and how popular the town is.
/// </summary>
public partial class GameForm
{
    private const int PICTURE_WIDTH = 132, PICTURE_HEIGHT = 78, CARD_MARGIN = 7, CARD_GAP = 10, TRAY_EDGE = 8, CARD_RISES = 4, CARDS_SLIDE = 6;

    /// <summary>Upright the two lie one below the other, and what they tell stands beside the picture.</summary>
    private const int BELOW_PICTURE = 62, BESIDE_PICTURE = 76, FACE_WIDTH = 19, FACE_HEIGHT = 30;

    /// <param name="frame">Since they were taken out: they slide in from both sides, the second one a little later.</param>
    internal void DrawMapChange(Graphics g, int frame)
    {
        var view = GameView.GetInstance();
        bool wide = Desk.IsWide;
        int cardWidth = PICTURE_WIDTH + 2 * CARD_MARGIN + (wide ? 0 : BESIDE_PICTURE), cardHeight = PICTURE_HEIGHT + 2 * CARD_MARGIN + (wide ? BELOW_PICTURE : 0);
        int width = wide ? 2 * cardWidth + CARD_GAP : cardWidth, height = wide ? cardHeight : 2 * cardHeight + CARD_GAP;
        var tray = new Area(null, g, (view.GetGameWidth() - width) / 2 - TRAY_EDGE, (view.GetGameHeight() - height) / 2 - TRAY_EDGE, width + 2 * TRAY_EDGE, height + 2 * TRAY_EDGE);
        BoardTray.Wood(tray);
        DrawGrain(tray.Inset(4));
        for (int i = 0; i < 2; i++)
        {
            var card = tray.At(TRAY_EDGE + (wide ? i * (cardWidth + CARD_GAP) : 0), TRAY_EDGE + (wide ? 0 : i * (cardHeight + CARD_GAP)), cardWidth, cardHeight);
            int away = Graph.Easing(view.GetGameWidth() / 2 + cardWidth, 0, CARDS_SLIDE, frame - i * CARDS_SLIDE / 2, 100);
            DrawPostcard(card.At(i == 0 ? -away : away, 0, card.Width, card.Height), i, wide);
            view.AddTouch(g, GameView.ID_DLGSEL, card.X, card.Y, card.Width, card.Height, VALUE_MAP_BOX + i);
        }
    }

    private static void DrawGrain(Area wood)
    {
        for (int y = 14; y < wood.Height; y += 22)
        {
            wood.At(0, y, wood.Width, 1).Fill(Palette.Cedar[1]);
            wood.At(y * 5 % 60, y - 8, 34, 1).Fill(Palette.Cedar[3]);
            wood.At(wood.Width - 70 + y * 3 % 40, y - 5, 22, 1).Fill(Palette.Cedar[1]);
        }
    }

    /// <summary>The chosen one is lifted a little and has an amber edge.</summary>
    private static void DrawPostcard(Area card, int index, bool wide)
    {
        bool chosen = index == Player.mapFocus_, hovered = GameView.GetInstance().IsUnderMouse(card.G, card.X, card.Y, card.Width, card.Height);
        int up = chosen ? CARD_RISES : 0;
        Lib.FillAlpha(card.G, true, Palette.Indigo[0], card.X + 2, card.Y + 3, card.Width, card.Height, chosen ? 130 : 84);
        card = card.At(0, -up, card.Width, card.Height);
        if (chosen || hovered)
        {
            card.Inset(-2).Plate(Palette.Amber[1], chosen ? Palette.Amber[3] : Palette.Amber[4]);
        }
        card.Plate(Palette.Cedar[0], Palette.Cream[4]);
        card.Inset(1, card.Height - 3, 1, 1).Fill(Palette.Cream[2]);
        card.Mark(false, FindMissingStaff(index) != null);
        var picture = card.At(CARD_MARGIN, CARD_MARGIN, PICTURE_WIDTH, PICTURE_HEIGHT);
        apdat_.resSeason_.DrawSeb(card.G, picture.X, picture.Y, index == 0 ? RESSEASON_SEB_POSTCARD : RESSEASON_SEB_TOWN_POSTCARD);
        picture.Inset(-1).Outline(Palette.Cedar[0]);
        var words = wide ? card.Inset(CARD_MARGIN, PICTURE_HEIGHT + CARD_MARGIN + 2, CARD_MARGIN, 4) : card.Inset(PICTURE_WIDTH + CARD_MARGIN + 5, 4, 5, 5);
        var line = words.Top(24, out words);
        if (wide)
        {
            apdat_.resGame_.DrawSeb(card.G, line.X + line.Width - 33, line.Y + 1, RESGAME_SEB_POSTAGE);
        }
        line.Text(index == 0 ? Player.GetPrefecture().name_ : "ヌボラ館", letters: Letters.Figures);
        if (index == 0)
        {
            DrawNeighbours(words, wide);
            return;
        }
        words = words.Top(FACE_HEIGHT);
        words.Plate(Palette.Sakura[2], Palette.Sakura[4]);
        words.Left(28, out words).Icon(Icon.Heart);
        words.Inset(0, 0, 8, 0).Text(wide ? "人気" : "", color: Palette.Sumi[1]).Number(Player.GetMuseumAllPoplar(false));
    }

    /// <summary>Everybody who lives around the head shop: those whom the player has met with level and face, regulars with a star.</summary>
    private static void DrawNeighbours(Area words, bool wide)
    {
        var place = Player.GetPrefecture();
        int count = place.GetCustomerLength(), columns = words.Width / (FACE_WIDTH - 3), step = Math.Min(words.Width / Math.Min(count, columns), FACE_WIDTH + 1);
        for (int i = 0; i < count; i++)
        {
            var cell = words.At(i % columns * step, i / columns * (FACE_HEIGHT + 1), step - 1, FACE_HEIGHT);
            var guest = place.GetCustomer(i);
            cell.Plate(guest == null ? Palette.Stone[2] : guest.IsRegular() ? Palette.Amber[2] : Palette.Hinoki[1], guest == null ? Palette.Stone[3] : guest.IsRegular() ? Palette.Amber[4] : Palette.Hinoki[4]);
            if (guest == null)
            {
                cell.Centred("？", Palette.Stone[1], Letters.Bold);
                continue;
            }
            cell.Top(11).Centred(Area.Figure(guest.lv_), Palette.Cedar[1], Letters.Small);
            guest.DrawHead(cell.G, cell.X + cell.Width / 2, cell.Y + FACE_HEIGHT - 2, guest.IsRegular() ? Customer.HEAD_SMILE : Customer.HEAD_NORMAL);
            if (wide && guest.IsRegular())
            {
                apdat_.resWindow_.DrawSeb(cell.G, cell.X + cell.Width / 2 - 6, cell.Y + FACE_HEIGHT - 4, RESWINDOW_SEB_REGULAR_STAR);
            }
        }
    }
}
