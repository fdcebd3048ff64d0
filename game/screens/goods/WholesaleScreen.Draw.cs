#nullable enable
namespace form;

/// <summary>Crates under an awning; beside them the good from near, how many of it, and the bill.</summary>
internal sealed partial class WholesaleScreen
{
    private const int AWNING = 26, STRIPES = 36, PLANKS = 16, TAB = 72, KEEPER = 94;

    private const int CRATE = 92, CRATE_STEP = 96, CRATE_HEIGHT = 69, ROW = 70, BOARD = 38;

    private const int DISH = 56, AMOUNT = 34, BILL = 66, BILL_ROWS = 3;

    private static readonly string[] tabNames_ = ["麺", "スープ"], counts_ = [.. Enumerable.Range(0, Wholesale.MOST + 1).Select(count => count.ToString())];

    /// <summary>How many the player has of each good, and the lines of the bill.</summary>
    private int[] owned_ = [];
    private (string Count, string Name, string Price)[] bill_ = [];

    private void WriteOwned() => owned_ = [.. goods_.Select(Wholesale.CountOwned)];

    private void WriteBill() => bill_ =
        [.. trade_.Basket.Where(line => line.Value > 0).Take(BILL_ROWS).Select(line => (counts_[line.Value], LT(line.Key.name_), Area.Sum((long)line.Value * trade_.PriceOf(line.Key))))];

    protected override void Draw(Graphics g)
    {
        var view = View(g).Inset(0, UpperCloth.HEIGHT, 0, 0);
        if (IsWide)
        {
            view.Right(surface.Desk.WIDTH, out var room).Inset(0, 0, 0, surface.Desk.KEYS_HEIGHT).Tile(pictures_!, RESSTALL_WAVES, 160);
            DrawShelf(RoomShelf.Draw(room.Bottom(RoomShelf.HEIGHT, out room)));
            DrawStall(room, KEEPER, (room.Width - 8) / CRATE_STEP);
            DrawPage(Window(g, Current?.name_ ?? "卸問屋"));
        }
        else
        {
            DrawUpright(view);
        }
    }

    private void DrawShelf(Area cells)
    {
        long rest = Player.GetMoney() + (trade_.Sells ? trade_.Total : -trade_.Total);
        RoomShelf.Cell(cells, 0, Icon.Bag, "かご", Area.Figure(trade_.Count));
        RoomShelf.Cell(cells, 1, Icon.Coin, "合計", Area.Sum(trade_.Total));
        RoomShelf.Cell(cells, 2, Icon.MoneyBag, "", Area.Sum(Player.GetMoney()));
        RoomShelf.Cell(cells, 3, Icon.Arrow, "", Area.Sum(rest));
    }

    /// <param name="top">Where the crates begin.</param>
    private void DrawStall(Area room, int top, int columns)
    {
        var g = room.G;
        room.Tile(pictures_!, RESSTALL_WALL, PLANKS);
        DrawKeeper(room, top);
        var shelf = room.Inset(0, top, 0, 0);
        crates_.Columns = columns;
        int side = (room.Width - columns * CRATE_STEP) / 2;
        DrawBoards(shelf, side, columns);
        foreach (var crate in shelf.Inset(side, 0, Math.Max(side - Area.BAR - 2, 0), 0).Rows(crates_, ROW))
        {
            int column = crate.Index % columns;
            DrawCrate(new Area(this, g, shelf.X + side + column * CRATE_STEP + 2, crate.Y, CRATE, CRATE_HEIGHT) { Choice = crates_, Index = crate.Index }, goods_[crate.Index]);
        }
        if (goods_.Length == 0)
        {
            var note = shelf.Top(ROW).Middle(160, 34).Plate(Palette.Hinoki[1], Palette.Cream[4]);
            note.CentredLines(tabs_.Current == NOODLES ? "売却出来る麺を<br>所持していません" : "売却出来るスープを<br>所持していません");
        }
        DrawAwning(room.Top(AWNING));
        room.At(10, AWNING, TABS * TAB, Area.TAB).Tabs(tabs_, TAB, tabNames_);
    }

    /// <summary>Boards for the crates. On the first free place somebody sleeps who isn't for sale.</summary>
    private void DrawBoards(Area shelf, int side, int columns)
    {
        for (int y = CRATE_HEIGHT - 2; y < shelf.Height; y += ROW)
        {
            shelf.At(0, y, shelf.Width, 2).Fill(Palette.Cedar[3]);
            shelf.At(0, y + 2, shelf.Width, 3).Fill(Palette.Cedar[2]);
            shelf.At(0, y + 5, shelf.Width, 3).Fill(Palette.Cedar[0]);
        }
        var (column, row) = (goods_.Length % columns, goods_.Length / columns);
        if ((row + 1) * ROW <= shelf.Height && goods_.Length > 0)
        {
            pictures_!.DrawSeb(shelf.G, shelf.X + side + column * CRATE_STEP + 24, shelf.Y + row * ROW + CRATE_HEIGHT - 27, RESSTALL_CAT);
        }
    }

    private void DrawAwning(Area awning)
    {
        for (int x = 0; x < awning.Width; x += STRIPES)
        {
            pictures_!.DrawSeb(awning.G, awning.X + x, awning.Y, RESSTALL_AWNING, 1);
        }
        pictures_!.DrawSeb(awning.G, awning.X + awning.Width / 2, awning.Y + 12, RESSTALL_SIGN);
    }

    private void DrawKeeper(Area room, int top)
    {
        var g = room.G;
        int x = room.Width - 58;
        if (IsWide)
        {
            pictures_!.DrawSeb(g, room.X + 4, room.Y + top - 26, RESSTALL_SHELF);
        }
        g.PushClip(room.X, room.Y, room.Width, top + 10);
        pictures_!.DrawSeb(g, room.X + x, room.Y + top + 24, RESSTALL_KEEPER, Form.loopCounter_ % pictures_.seb[RESSTALL_KEEPER].Length);
        g.PopClip();
        string words = spoken_ > 0 ? words_ : trade_.Sells ? "買い取りますよ" : "まとめ買い、どうぞ";
        int width = Letters.Bold.StringWidth(LT(words)) + 12;
        room.At(x - width - 26, AWNING + (IsWide ? 24 : 22), width, 17).Balloon(width - 10).Text(words, letters: Letters.Bold);
    }

    private void DrawCrate(Area crate, ReadyMade good)
    {
        var g = crate.G;
        seen_.Add(good);
        pictures_!.DrawSeb(g, crate.X, crate.Y, RESSTALL_CRATE, crate.IsChosen ? 1 : 0);
        DrawHeap(g, crate.X + 4, crate.Y + BOARD, good);
        crate.Inset(0, 6, 0, 0).Dot(good.stockNew_ == 0 && !trade_.Sells);
        var words = crate.Inset(7, BOARD + 4, 7, 4);
        words.Top(12, out words).Text(good.name_, letters: Letters.Bold);
        int price = trade_.PriceOf(good), taken = trade_.TakenOf(good), owned = owned_[crate.Index];
        words.Text(Area.Sum(price), color: !trade_.Sells && Player.GetMoney() < price ? Palette.Shu[1] : null).Text(Area.Count(owned), Graphics.ANCHOR_RIGHT, Palette.Sumi[1]);
        if (taken > 0)
        {
            var flag = crate.At(66, 1, 22, 14);
            crate.At(76, 14, 1, 14).Fill(Palette.Cedar[0]);
            int[] ramp = trade_.Sells ? Palette.Indigo : Palette.Shu;
            flag.Plate(ramp[0], ramp[2]).Centred(Area.Gain(trade_.Sells ? -taken : taken), Palette.Cream[4], Letters.Bold);
        }
        crate.Touch();
    }

    /// <summary>Three rows of the thing, the middle higher.</summary>
    private void DrawHeap(Graphics g, int x, int ground, ReadyMade good)
    {
        var (picture, frame) = LookOf(good, false);
        const int width = 84;
        for (int row = 0; row < 3; row++)
        {
            int count = 3 + row / 2;
            for (int i = 0; i < count; i++)
            {
                int inset = 14 + 4 * (2 - row), lift = (2 - row) * 7 + (i > 0 && i < count - 1 ? 3 : 0);
                pictures_!.DrawSeb(g, x + inset + i * (width - 2 * inset) / (count - 1), ground - 8 - lift, picture, frame);
            }
        }
    }

    private static (int Picture, int Frame) LookOf(ReadyMade good, bool isNear) => good switch
    {
        InstantNoodles noodles => (isNear ? RESSTALL_LARGE_NOODLES : RESSTALL_NOODLES, 5 * noodles.shapeType_ + noodles.thickType_),
        InstantSoup soup => (isNear ? RESSTALL_LARGE_CAN : RESSTALL_CAN, soup.GetFeatureIndex()),
        _ => default,
    };

    private void DrawPage(Area page)
    {
        page.Bottom(Area.BUTTON, out page).Buttons(buttons_, "ひとつずつ", trade_.Sells ? "買いにもどる" : "売る");
        page = page.Inset(0, 0, 0, 3);
        DrawBill(page.Bottom(BILL, out page));
        page = page.Inset(0, 0, 0, 3);
        if (Current is { } good)
        {
            DrawAmount(page.Bottom(AMOUNT, out page), good);
            DrawDish(page.Top(DISH, out page), good);
            DrawValues(page.Inset(0, 2, 0, 0), good);
        }
        else
        {
            page.CentredLines("このかごは、<br>猫のものです。", Palette.Sumi[1]);
            pictures_!.DrawSeb(page.G, page.X + page.Width / 2 - 23, page.Y + 20, RESSTALL_CAT);
        }
    }

    private void DrawDish(Area place, ReadyMade good)
    {
        place.Plate(Palette.Hinoki[1], Palette.Hinoki[3]);
        var (picture, frame) = LookOf(good, true);
        pictures_!.DrawSeb(place.G, place.X + 42, place.Y + DISH / 2, picture, frame);
        var note = place.At(84, 4, place.Width - 88, DISH - 8).Plate(Palette.Hinoki[1], Palette.Cream[4]).Inset(6, 3, 4, 3);
        if (good is InstantNoodles noodles)
        {
            note.Top(13, out note).Text("合うスープ", color: Palette.Cedar[1]);
            for (int soup = 0; soup < SoupRecipe.MAIN_PARAM_TYPES.Length; soup++)
            {
                var cell = note.Column(soup, SoupRecipe.MAIN_PARAM_TYPES.Length, 2);
                cell.Top(14, out cell).Icon(soups_[soup]);
                cell.Centred(matches_[Compati.GetCompatiInstant(noodles, soup)], letters: Letters.Bold);
            }
        }
        else
        {
            note.Top(13, out note).Text("スープの種類", color: Palette.Cedar[1]);
            note.Text(SoupRecipe.PARAM_BASE_NAMES[((InstantSoup)good).GetFeatureIndex()], letters: Letters.Figures);
        }
    }

    private static readonly Icon[] soups_ = [Icon.SoySauce, Icon.Miso, Icon.Bone, Icon.Salt];

    /// <summary>How well noodles and soup go together, from badly to perfectly.</summary>
    private static readonly string[] matches_ = ["×", "△", "○", "◎"];

    private static void DrawValues(Area place, ReadyMade good)
    {
        if (good is InstantNoodles noodles)
        {
            var row = place.Top(Area.FIGURE, out place);
            row.Column(0, 2).Value("風味", noodles.flavor_);
            row.Column(1, 2).Value("コシ", noodles.texture_);
            row = place.Top(Area.FIGURE, out place);
            row.Column(0, 2).Value("太さ", noodles.GetParamThickStr());
            row.Column(1, 2).Value("形", noodles.GetParamShapeStr());
            place.Top(Area.FIGURE).Value("ゆで時間", noodles.GetBoilTime());
        }
        else if (good is InstantSoup soup)
        {
            for (int i = 0; i < SoupRecipe.PARAM_BASE_NAMES.Length; i++)
            {
                place.At(0, i / 2 * Area.FIGURE, place.Width, Area.FIGURE).Column(i % 2, 2).Value(SoupRecipe.PARAM_BASE_NAMES[i], soup.param_[i]);
            }
        }
    }

    private void DrawAmount(Area place, ReadyMade good)
    {
        place.Plate(Palette.Amber[1], Palette.Amber[4]);
        place.Inset(4, 0, 0, 0).Left(104).Amount(amount_);
        var sum = place.Inset(116, 2, 6, 2);
        int taken = trade_.TakenOf(good), owned = owned_[crates_.Current];
        sum.Top(15, out sum).Text(Area.Sum((long)taken * trade_.PriceOf(good)), Graphics.ANCHOR_RIGHT, letters: Letters.Figures);
        sum.Text("所持", color: Palette.Sumi[1]).Number(owned + (trade_.Sells ? -taken : taken));
    }

    /// <summary>The basket, with what sticks out of it, and what it comes to.</summary>
    private void DrawBill(Area place)
    {
        var g = place.G;
        place.Plate(Palette.Hinoki[1], Palette.Cedar[1]);
        place.Inset(1, 46, 1, 1).Fill(Palette.Hinoki[2]);
        int shown = 0;
        foreach (var (good, number) in trade_.Basket)
        {
            for (int i = 0; i < Math.Min(number, 2) && shown < 5; i++, shown++)
            {
                var (picture, frame) = LookOf(good, false);
                pictures_!.DrawSeb(g, place.X + 16 + 13 * shown, place.Y + 29 - shown % 2 * 4, picture, frame);
            }
        }
        pictures_!.DrawSeb(g, place.X + 5, place.Y + 33, RESSTALL_BASKET);
        var paper = place.Inset(86, 3, 3, 3).Plate(Palette.Hinoki[1], Palette.Cream[4]).Inset(5, 2, 5, 1);
        foreach (var (count, name, price) in bill_)
        {
            var line = paper.Top(14, out paper);
            line.Left(12, out line).Text(count, letters: Letters.Bold);
            line.Right(38, out line).Text(price, Graphics.ANCHOR_RIGHT, letters: Letters.Bold);
            line.Text(name, color: Palette.Sumi[1]);
        }
        paper.Bottom(15).Text("合計", color: Palette.Leaf[1]).Text(Area.Sum(trade_.Total), Graphics.ANCHOR_RIGHT, Palette.Leaf[1], Letters.Figures);
    }

    private void DrawUpright(Area view)
    {
        var stall = view.Top(66 + 2 * ROW, out var rest);
        DrawStall(stall, 66, 2);
        rest.Fill(Palette.Cedar[2]);
        var page = rest.Inset(4, 3, 4, 2);
        page.Bottom(Area.BUTTON, out page).Buttons(buttons_, "ひとつずつ", trade_.Sells ? "買いにもどる" : "売る");
        if (Current is { } good)
        {
            DrawAmount(page.Top(AMOUNT, out page), good);
        }
        page = page.Inset(0, 2, 0, 2).Plate(Palette.Hinoki[1], Palette.Cream[4]).Inset(6, 0, 6, 0);
        page.Text("合計", color: Palette.Leaf[1]).Text(Area.Sum(trade_.Total), Graphics.ANCHOR_RIGHT, Palette.Leaf[1], Letters.Figures);
    }
}
