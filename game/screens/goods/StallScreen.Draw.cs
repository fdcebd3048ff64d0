namespace form;

/// <summary>Crates under an awning; beside them the good from near, how many of it, and the bill.</summary>
internal abstract partial class StallScreen
{
    private const int AWNING = 26, STRIPES = 36, PLANKS = 16, TAB = 72, NARROW_TAB = 50, KEEPER = 94;

    /// <summary>How far he is seen behind the crates.</summary>
    private const int KEEPER_DEPTH = 10;

    /// <summary>How far from the right end the keeper stands.</summary>
    private const int STAND = 58;

    private const int CRATE = 92, CRATE_STEP = 96, CRATE_HEIGHT = 69, ROW = 70, BOARD = 38;

    protected const int DISH = 56;

    /// <summary>From this width on everything has its place beside the keeper.</summary>
    private const int ROOMY = 360;

    /// <summary>The lines of all tastes of a soup, and how wide a picture with its figure is.</summary>
    private const int TASTE_ROWS = 4, SMALL_TASTE = 37;

    private const int AMOUNT = 34, BILL = 66, BILL_ROWS = 3;

    /// <summary>What lies below an upright stall, with all figures.</summary>
    private const int UPRIGHT_PAGE = 124;

    private static readonly string[] counts_ = [.. Enumerable.Range(0, Trade.MOST + 1).Select(count => count.ToString())];

    /// <summary>What stands on the boards of the crates.</summary>
    private Board[] boards_ = [];

    private (string Count, string Name, string Price)[] bill_ = [];

    /// <summary>How many the player has, and will have.</summary>
    private readonly Written<(int Now, int Then)> stock_ = new(stock => stock.Then == stock.Now ? $"{stock.Now}" : $"{stock.Now} → {stock.Then}");

    /// <summary>Which sign hangs over the stall, and which cloth its awning is of.</summary>
    protected abstract (int Sign, int Awning) Front { get; }

    /// <summary>The picture of who minds the stall.</summary>
    protected abstract int Keeper { get; }

    /// <summary>What he says when there is nothing else to say.</summary>
    protected abstract string Patter { get; }

    protected abstract string Title { get; }

    /// <summary>He leans over the sign with his name and talks: meanwhile his place is empty.</summary>
    private static bool HasComeForward => FormManager.GetInstance().GetTopForm() is SubForm { Screen.IsSpeech: true };

    private bool IsHalfPrice => shelves_[tabs_.Current].IsHalfPrice && !Trade.Sells;

    /// <summary>Draws one of the pieces in a heap, its middle at a point.</summary>
    protected abstract void DrawPiece(Graphics g, int x, int y, BaseDataExt good);

    /// <summary>Draws the good from near, and beside it what is to know about it.</summary>
    protected abstract void DrawDish(Area dish, Area note, BaseDataExt good);

    /// <summary>How high a line of figures is: an upright view has little room for them.</summary>
    protected static int FigureHeight => IsWide ? Area.FIGURE : 14;

    /// <summary>One of a soup's tastes. The few lines of an upright view have room for those that it has, as pictures.</summary>
    /// <returns>The place of the next one.</returns>
    protected static Area DrawTaste(Area place, int taste, int value)
    {
        if (IsWide || place.Height >= TASTE_ROWS * FigureHeight)
        {
            place.At(0, taste / 2 * FigureHeight, place.Width, FigureHeight).Column(taste % 2, 2).Value(SoupRecipe.PARAM_BASE_NAMES[taste], value);
        }
        else if (value != 0)
        {
            var line = place.Left(SMALL_TASTE, out place).Top(FigureHeight);
            line.Left(16, out line).Icon(SoupIcons.Of(taste));
            line.Text(Area.Figure(value), letters: Letters.Bold);
        }
        return place;
    }

    /// <summary>What it does in the kitchen.</summary>
    protected abstract void DrawValues(Area place, BaseDataExt good);

    /// <summary>A short remark beside the name on the board, as the level; "" for none.</summary>
    protected virtual string RemarkOn(BaseDataExt good) => "";

    /// <summary>Why the crates are empty.</summary>
    protected abstract string TellEmpty(int tab, bool sells);

    private void WriteBoards() =>
        boards_ = [.. goods_.Select(good => new Board(LT(good.GetName()), RemarkOn(good), Trade.OwnedOf(good), Trade.PriceOf(good), Trade.UsualPriceOf(good)))];

    /// <summary>What has no line of its own is counted in the last one.</summary>
    private void WriteBill()
    {
        int kinds = Trade.Basket.Count, named = kinds > BILL_ROWS ? BILL_ROWS - 1 : kinds;
        bill_ = [.. Trade.Basket.Take(named).Select(WriteLine)];
        if (named < kinds)
        {
            bill_ = [.. bill_, ("", LT("ほか<0>種類", kinds - named), "")];
        }
    }

    private (string Count, string Name, string Price) WriteLine(BaseDataExt good)
    {
        long price = (long)Trade.TakenOf(good) * Trade.PriceOf(good);
        return (counts_[Trade.TakenOf(good)], LT(good.GetName()), Trade.CostsPoints(good) ? Area.Figure(price) : Area.Sum(price));
    }

    protected override void Draw(Graphics g)
    {
        var view = BelowCloth(g);
        if (IsWide)
        {
            view.Desk(out var room);
            DrawShelf(RoomShelf.Draw(room.Bottom(RoomShelf.HEIGHT, out room)));
            DrawStall(room, KEEPER, (room.Width - 8) / CRATE_STEP);
            DrawPage(Window(g, Shown?.GetName() ?? Title));
            basket_!.DrawFlights(g);
        }
        else
        {
            DrawUpright(view);
        }
    }

    private void DrawShelf(Area cells)
    {
        long rest = Player.GetMoney() + (Trade.Sells ? Trade.Total : -Trade.Total);
        RoomShelf.Cell(cells, 0, Icon.Bag, "かご", Area.Figure(Trade.Count));
        RoomShelf.Cell(cells, 1, Icon.Coin, "合計", Area.Sum(Trade.Total));
        RoomShelf.Cell(cells, 2, Icon.MoneyBag, "", Area.Sum(purse_));
        RoomShelf.Cell(cells, 3, Icon.Arrow, "", Area.Sum(rest));
    }

    /// <param name="top">Where the crates begin.</param>
    private void DrawStall(Area room, int top, int columns)
    {
        var g = room.G;
        DrawWall(room, top);
        if (!HasComeForward)
        {
            DrawKeeper(room, top);
        }
        if (IsHalfPrice)
        {
            Pictures.DrawSeb(g, room.X + room.Width - 22, room.Y + AWNING, RESSTALL_HALF_PRICE);
        }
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
            shelf.Top(ROW).Middle(160, 34).Plate(Palette.Hinoki[1], Palette.Cream[4]).CentredLines(TellEmpty(tabs_.Current, Trade.Sells));
        }
        DrawAwning(room.Top(AWNING));
        DrawTabs(room.At(IsWide ? 10 : 4, AWNING, room.Width, Area.TAB));
    }

    /// <summary>Boards for the crates. On the first free place somebody sleeps who isn't for sale.</summary>
    private void DrawBoards(Area shelf, int side, int columns)
    {
        for (int y = CRATE_HEIGHT - 2; y < shelf.Height; y += ROW)
        {
            DrawBoard(shelf, y);
        }
        if (goods_.Length < columns)
        {
            // No crate stands before the keeper.
            DrawBoard(shelf, KEEPER_DEPTH - 2);
        }
        var (column, row) = (goods_.Length % columns, goods_.Length / columns);
        if ((row + 1) * ROW <= shelf.Height && goods_.Length > 0)
        {
            Pictures.DrawSeb(shelf.G, shelf.X + side + column * CRATE_STEP + 24, shelf.Y + row * ROW + CRATE_HEIGHT - 27, RESSTALL_CAT);
        }
    }

    private static void DrawBoard(Area shelf, int y)
    {
        shelf.At(0, y, shelf.Width, 2).Fill(Palette.Cedar[3]);
        shelf.At(0, y + 2, shelf.Width, 3).Fill(Palette.Cedar[2]);
        shelf.At(0, y + 5, shelf.Width, 3).Fill(Palette.Cedar[0]);
    }

    private void DrawTabs(Area row)
    {
        int width = row.Width < ROOMY ? NARROW_TAB : TAB;
        for (int i = 0; i < shelves_.Length; i++)
        {
            row.At(i * width, 0, width, Area.TAB).Item(tabs_, i).Tab(shelves_[i].Name);
        }
        if (shelves_.Length > 1)
        {
            row.At(shelves_.Length * width, 0, Area.TAB_KEY, Area.TAB).TabKey();
        }
        for (int i = 0; i < shelves_.Length && !Trade.Sells; i++)
        {
            row.At(i * width, 0, width, Area.TAB).Dot(shelves_[i].IsNew);
        }
    }

    private void DrawAwning(Area awning)
    {
        for (int x = 0; x < awning.Width; x += STRIPES)
        {
            Pictures.DrawSeb(awning.G, awning.X + x, awning.Y, RESSTALL_AWNING, Front.Awning);
        }
        Pictures.DrawSeb(awning.G, awning.X + awning.Width / 2, awning.Y + 12, RESSTALL_SIGN, Front.Sign);
    }

    private void DrawWall(Area room, int top)
    {
        room.Tile(Pictures, RESSTALL_WALL, PLANKS);
        if (IsWide)
        {
            Pictures.DrawSeb(room.G, room.X + 4, room.Y + top - 26, RESSTALL_SHELF);
            if (room.Width >= ROOMY)
            {
                Pictures.DrawSeb(room.G, room.X + 262, room.Y + 40, RESSTALL_LANTERN);
            }
            Pictures.DrawSeb(room.G, room.X + room.Width - STAND, room.Y + 66, RESSTALL_HALO);
        }
    }

    private void DrawKeeper(Area room, int top)
    {
        var g = room.G;
        int x = room.Width - STAND;
        room.Top(top + KEEPER_DEPTH).Clip();
        // Upright the awning hangs lower over him.
        Pictures.DrawSeb(g, room.X + x, room.Y + top + (bows_ > 0 ? 32 : IsWide ? 24 : 29), Keeper, Form.loopCounter_);
        g.PopClip();
        string words = spoken_ > 0 ? words_ : Trade.Sells ? "買い取るよ" : IsHalfPrice ? "今日は半額だよ！" : Patter;
        int width = Letters.Bold.StringWidth(LT(words)) + 12;
        room.At(x - width - 26, AWNING + (IsWide ? 24 : 22), width, 17).Balloon(width - 10).Text(words, letters: Letters.Bold);
    }

    private void DrawCrate(Area crate, BaseDataExt good)
    {
        var g = crate.G;
        seen_.Add(good);
        good.stockNew_ = crate.Index == crates_.Shown ? (sbyte)1 : good.stockNew_;
        heaps_[crate.Index] = (crate.X + CRATE / 2, crate.Y + BOARD - 12);
        Pictures.DrawSeb(g, crate.X, crate.Y, RESSTALL_CRATE, crate.IsChosen ? 1 : 0);
        DrawHeap(g, crate.X + 4, crate.Y + BOARD, good);
        crate.Inset(0, 6, 0, 0).Dot(good.stockNew_ == 0 && !Trade.Sells);
        DrawBoard(crate.Inset(7, BOARD + 4, 7, 4), boards_[crate.Index], good);
        int taken = Trade.TakenOf(good);
        if (taken > 0)
        {
            var flag = crate.At(60, 1, 22, 14);
            crate.At(70, 14, 1, 14).Fill(Palette.Cedar[0]);
            int[] ramp = Trade.Sells ? Palette.Indigo : Palette.Shu;
            flag.Plate(ramp[0], ramp[2]).Centred(Trade.Sells ? Area.Figure(-taken) : Area.Gain(taken), Palette.Cream[4], Letters.Bold);
        }
        crate.Touch(right: taken > 0);
    }

    /// <summary>Name and level; price and stock. What it costs on other days is struck through.</summary>
    private void DrawBoard(Area words, Board board, BaseDataExt good)
    {
        var name = words.Top(12, out words);
        int remark = board.Remark == "" ? 0 : Letters.Words.StringWidth(board.Remark) + 3;
        // A long name takes its place; it stands in the window, too.
        if (Letters.Bold.StringWidth(board.Name) + remark <= name.Width)
        {
            name.Right(remark, out name).Text(board.Remark, Graphics.ANCHOR_RIGHT, Palette.Cedar[2]);
        }
        name.Text(board.Name, letters: Letters.Bold);
        words.Text(Area.Count(board.Owned), Graphics.ANCHOR_RIGHT, Palette.Sumi[1]);
        if (board.UsualPrice > board.Price)
        {
            string usual = Area.Figure(board.UsualPrice);
            int width = Letters.Words.StringWidth(usual);
            words.Text(usual, color: Palette.Stone[1]).At(-1, words.Height / 2, width + 2, 1).Fill(Palette.Shu[1]);
            words = words.Inset(width + 4, 0, 0, 0);
        }
        bool isDear = !Trade.Sells && Trade.PurseFor(good) < board.Price;
        DrawPrice(words, board.Price, good, isDear || board.UsualPrice > board.Price ? Palette.Shu[1] : null);
    }

    private void DrawPrice(Area place, long price, BaseDataExt good, int? color)
    {
        if (Trade.CostsPoints(good))
        {
            place.Left(14, out place).Icon(Icon.Flask);
            place.Text(Area.Figure(price), color: color);
        }
        else
        {
            place.Text(Area.Sum(price), color: color);
        }
    }

    /// <summary>Three rows of the thing, the middle higher.</summary>
    private void DrawHeap(Graphics g, int x, int ground, BaseDataExt good)
    {
        const int width = 84;
        for (int row = 0; row < 3; row++)
        {
            int count = 3 + row;
            for (int i = 0; i < count; i++)
            {
                int inset = 14 + 4 * (2 - row), lift = (2 - row) * 7 + (i > 0 && i < count - 1 ? 3 : 0);
                DrawPiece(g, x + inset + i * (width - 2 * inset) / (count - 1), ground - 8 - lift, good);
            }
        }
    }

    private void DrawPage(Area page)
    {
        DrawButtons(page.Bottom(Area.BUTTON, out page));
        page = page.Inset(0, 0, 0, 3);
        DrawBill(page.Bottom(BILL, out page));
        page = page.Inset(0, 0, 0, 3);
        if (Shown is { } good)
        {
            DrawAmount(page.Bottom(AMOUNT, out page), good);
            var dish = page.Top(DISH, out page).Plate(Palette.Hinoki[1], Palette.Hinoki[3]);
            DrawDish(dish.Left(84, out dish), dish.Inset(0, 4, 4, 4).Plate(Palette.Hinoki[1], Palette.Cream[4]).Inset(6, 3, 4, 3), good);
            DrawValues(page.Inset(0, 2, 0, 0), good);
        }
        else
        {
            page.CentredLines("このかごは<br>猫のものです。", Palette.Sumi[1]);
            Pictures.DrawSeb(page.G, page.X + page.Width / 2 - 23, page.Y + 20, RESSTALL_CAT);
        }
    }

    private void DrawAmount(Area place, BaseDataExt good)
    {
        place.Plate(Palette.Amber[1], Palette.Amber[4]);
        amount_.Value = Trade.TakenOf(good);
        place.Inset(4, 0, 0, 0).Left(104).Amount(amount_);
        var sum = place.Inset(116, 2, 6, 2);
        int taken = Trade.TakenOf(good), owned = boards_[crates_.Shown].Owned;
        long price = (long)taken * Trade.PriceOf(good);
        string stock = stock_.Of((owned, owned + (Trade.Sells ? -taken : taken)));
        var line = sum.Top(15, out sum);
        sum.Text("所持", color: Palette.Sumi[1]).Text(stock, Graphics.ANCHOR_RIGHT, letters: Letters.Figures);
        if (!IsWide)
        {
            // The bill isn't seen here.
            DrawTotal(line);
        }
        else if (Trade.CostsPoints(good))
        {
            line.Left(16).Icon(Icon.Flask);
            line.Text(Area.Figure(price), Graphics.ANCHOR_RIGHT, letters: Letters.Figures);
        }
        else
        {
            line.Price(price);
        }
    }

    /// <summary>The basket, with what sticks out of it, and what it comes to.</summary>
    private void DrawBill(Area place)
    {
        place.Plate(Palette.Hinoki[1], Palette.Cedar[1]);
        place.Inset(1, 46, 1, 1).Fill(Palette.Hinoki[2]);
        basket_!.Draw(place, Pictures);
        var paper = place.Inset(86, 3, 3, 3).Plate(Palette.Hinoki[1], Palette.Cream[4]).Inset(5, 2, 5, 1);
        foreach (var (count, name, price) in bill_)
        {
            var line = paper.Top(14, out paper);
            line.Left(12, out line).Text(count, letters: Letters.Bold);
            line.Right(38, out line).Text(price, Graphics.ANCHOR_RIGHT, letters: Letters.Bold);
            line.Text(name, color: Palette.Sumi[1]);
        }
        // The sum of money stands below the stall, too, but not the soul points.
        if (Trade.Saved > 0 && Trade.Points == 0)
        {
            paper.Bottom(15).Text("今日のお得", color: Palette.Leaf[1]).Text(Area.Sum(Trade.Saved), Graphics.ANCHOR_RIGHT, Palette.Leaf[1], Letters.Figures);
        }
        else
        {
            DrawTotal(paper.Bottom(15));
        }
    }

    /// <summary>What the basket comes to, in money and in soul points.</summary>
    private void DrawTotal(Area line)
    {
        string sum = Area.Sum(Trade.Total);
        line.Text("合計", color: Palette.Leaf[1]).Text(sum, Graphics.ANCHOR_RIGHT, Palette.Leaf[1], Letters.Figures);
        if (Trade.Points > 0)
        {
            string points = Area.Figure(Trade.Points);
            line = line.Inset(0, 0, Letters.Figures.StringWidth(sum) + 6, 0).Text(points, Graphics.ANCHOR_RIGHT, Palette.Leaf[1], Letters.Figures);
            line.Inset(0, 0, Letters.Figures.StringWidth(points) + 2, 0).Right(14).Icon(Icon.Flask);
        }
    }

    private void DrawButtons(Area row)
    {
        buttons_.Columns = 2;
        row.Column(EACH, 2).Item(buttons_, EACH).Button("ひとつずつ", goods_.Length > 0);
        row.Column(1, 2).Item(buttons_, 1).Button(Trade.Sells ? "買いに戻る" : "売る");
    }

    private void DrawUpright(Area view)
    {
        // A high window shows more crates when all figures have their lines.
        int rows = Math.Max((view.Height - 66 - UPRIGHT_PAGE) / ROW, 2);
        var stall = view.Top(66 + rows * ROW, out var rest);
        DrawStall(stall, 66, 2);
        rest.Fill(Palette.Cedar[2]);
        var page = rest.Inset(4, 3, 4, 2);
        DrawButtons(page.Bottom(Area.BUTTON, out page));
        if (Current is { } good)
        {
            basket_!.Aim(page.X + 58, page.Y + AMOUNT / 2);
            DrawAmount(page.Top(AMOUNT, out page), good);
            page = page.Inset(0, 2, 0, 2).Plate(Palette.Hinoki[1], Palette.Cream[4]).Inset(4, 2, 2, 1);
            // There may be room for the most important ones only.
            page.Top(page.Height / FigureHeight * FigureHeight).Clip();
            DrawValues(page, good);
            page.G.PopClip();
        }
        basket_!.DrawFlights(view.G);
    }

    private sealed record Board(string Name, string Remark, int Owned, int Price, int UsualPrice);
}
