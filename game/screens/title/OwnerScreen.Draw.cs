namespace form;

/// <summary>In a wide view: the owner on the counter, all looks beside him, and the country with a card of the chosen region.</summary>
internal sealed partial class OwnerScreen
{
    /// <summary>How far the owner's half reaches, and where it has what.</summary>
    private const int HALF = 284, LOOKS_X = 142, LOOKS_WIDTH = 138, CURTAIN = 25, HEADING = 26, ROOMY = 640, KEY = 120;

    /// <summary>Heights of a head, clothes and a costume in its cell.</summary>
    private static readonly int[] cells_ = [40, 32, 36];

    /// <summary>Where the owner stands, and frames in which he hops after a new look.</summary>
    private const int OWNER_X = 71, OWNER_FOOT = 302, HOP = 16, CAT = 58;

    /// <summary>Upright: the width of his picture, and how far above its lower edge he stands.</summary>
    private const int STAGE = 98, FLOOR = 14;

    /// <summary>What swims round the country: a row of the boards' scenery, and where.</summary>
    private static readonly (int Thing, int X, int Y)[] atSea_ = [(BoardPicture.BOAT, 292, 292), (BoardPicture.WHALE, 214, 318), (BoardPicture.BLUE_BOAT, 330, 214)];

    /// <summary>Frames in which a region's town rises.</summary>
    private const int RISE = 6;

    /// <summary>Lies over a region that can't be reached yet.</summary>
    private const int MIST = unchecked((int)0xB8C2D1D8);

    private static readonly string[] kinds_ = ["頭", "服", "特殊"];

    private WideTitlePicture back_ = null!;
    private JapanCountry? country_;
    private int risen_, worn_ = -1, since_;

    internal override bool IsScene => true;

    protected override void Draw(Graphics g)
    {
        if (!IsWide)
        {
            if (choosesRegion_)
            {
                DrawRegionPage(Window(g, "はじめる地方"));
            }
            else
            {
                DrawOwnerPage(Window(g, "店長"));
            }
            return;
        }
        var view = View(g);
        var counter = IsNewGame ? view.Left(HALF) : view;
        counter.Clip();
        back_.DrawBackdrop(g, counter.Width, counter.Height, Form.loopCounter_);
        g.PopClip();
        // The looks end beside the key that leads back.
        DrawOwner(IsNewGame ? counter : counter.At(Math.Min((counter.Width - HALF) / 2, counter.Width - HALF - KEY), 0, HALF, counter.Height));
        if (IsNewGame)
        {
            g.PushClip(HALF, 0, view.Width - HALF, view.Height);
            DrawCountry(view.Inset(HALF, 0, 0, 0), view);
            g.PopClip();
        }
        var cloth = view.Top(CURTAIN);
        cloth.Cloth();
        cloth.Inset(12, 1, 8, 3).Text(TakesData ? "新しい地方へ" : IsNewGame ? "はじめから" : "店長", color: Palette.Cream[4], letters: Letters.Figures);
    }

    private void DrawOwner(Area half)
    {
        dolls_.DrawSeb(half.G, half.X, CURTAIN + 29, RESENTRY_SHOP, Door);
        var heading = half.At(12, CURTAIN + 7, LOOKS_X + LOOKS_WIDTH - 12, HEADING);
        heading.Heading("");
        heading.Right(62).Inset(0, 3, 4, 3).Item(name_, 0).Button("改名");
        heading.Inset(8, 0, 70, 4).Centred(Form.text_, Palette.Cream[4], Letters.Figures);
        // He stands on a slice of naruto.
        dolls_.DrawSeb(half.G, half.X + OWNER_X, OWNER_FOOT + 14, RESENTRY_TURNTABLE);
        DrawDoll(half.G, half.X + OWNER_X, OWNER_FOOT);
        AddDrag(half.At(OWNER_X - 50, OWNER_FOOT - half.Y - 150, 100, 164));
        // Of heads most are found: they have what room is left, but no more than they need.
        int others = 13 + HeightOf(1) + HeightOf(2) + Area.BUTTON + Area.GAP + 10;
        int heads = Math.Min(half.Height - CURTAIN - 48 - others, RowsOf(0) * cells_[0]);
        var page = half.At(LOOKS_X, CURTAIN + 40, LOOKS_WIDTH, heads + others);
        int free = half.Height - page.Y - page.Height;
        page = page.Paper().Inset(4, 1, 4, 4);
        page.Bottom(Area.BUTTON, out page).Item(again_, 0).Button("おまかせ");
        page = page.Inset(0, 0, 0, Area.GAP);
        for (int kind = 0; kind < Avatar.TYPE_MAX; kind++)
        {
            if (HeightOf(kind) > 0)
            {
                DrawParts(page.Top(kind == 0 ? heads + 13 : HeightOf(kind), out page), kind, cells_[kind]);
            }
        }
        // The cat of the house looks on, where there is room for it.
        if (free > CAT - 10)
        {
            Hub.resTitle_.DrawSeb(half.G, half.X + 166, half.Height - CAT, RESTITLE_CAT, GameView.GetInstance().IsUnderMouse(half.G, half.X + 166, half.Height - CAT, 110, 60) ? 2 : Form.loopCounter_ / 24 % 2);
        }
    }

    /// <summary>The shop opens in the chosen region, or stands there already.</summary>
    private int Door => (IsNewGame ? Region : Hub.player_.GetRegion()).id_;

    private int RowsOf(int kind) => (offered_[kind].Length + COLUMNS - 1) / COLUMNS;

    /// <summary>With its name; two rows at most. Without any costume there is no row for them.</summary>
    private int HeightOf(int kind) => offered_[kind].Length < 2 ? 0 : 13 + Math.Min(RowsOf(kind), 2) * cells_[kind];

    /// <summary>The owner. He hops when he puts something else on.</summary>
    private void DrawDoll(Graphics g, int x, int y)
    {
        var (head, body, costume) = (offered_[0][parts_[0].Current], offered_[1][parts_[1].Current], offered_[2][parts_[2].Current]);
        int worn = (parts_[0].Current * 64 + parts_[1].Current) * 64 + parts_[2].Current, frame = Form.loopCounter_;
        (worn_, since_) = worn == worn_ ? (worn, since_) : (worn, worn_ < 0 ? frame - HOP : frame);
        int age = frame - since_, up = age < HOP ? Math.Max(4 - Math.Abs(age - 4), 0) : 0;
        int face = age < HOP ? Customer.HEAD_SMILE : frame % 90 < 4 ? Customer.HEAD_SLEEP : Customer.HEAD_NORMAL;
        TurnOn();
        DrawTurned(g, x, y, up, face, head, body, costume);
    }

    private void DrawParts(Area place, int kind, int height)
    {
        place.Top(12, out place).Text(kinds_[kind], color: Palette.Sumi[1], letters: Letters.Small);
        foreach (var cell in place.Rows(parts_[kind], height, 2))
        {
            var part = offered_[kind][cell.Index];
            cell.Plate(cell.IsChosen ? Palette.Amber[1] : Palette.Hinoki[1], cell.IsChosen ? Palette.Amber[4] : cell.IsHovered ? Palette.Cream[4] : Palette.Hinoki[4]);
            int x = cell.X + cell.Width / 2, foot = cell.Y + cell.Height;
            cell.Inset(1).Clip();
            switch (kind)
            {
                case Avatar.TYPE_HEAD: DrawHead(cell, foot + (height > 36 ? 12 : 16), RESENTRY_HEAD + part!.imgHead_); break;
                case Avatar.TYPE_BODY: dolls_.DrawSeb(cell.G, x, foot - (height > 30 ? 4 : 2), RESENTRY_BODY + part!.imgBody_); break;
                default: part?.Draw(cell.G, x, foot - 4); break;
            }
            cell.G.PopClip();
            if (part == null)
            {
                cell.Centred("なし");
            }
            else
            {
                cell.Inset(0, 4, 4, 0).Dot(!IsNewGame && part.new_ == 0);
                part.newDelete_ = Lib.YES;
            }
            cell.Touch().Hand();
        }
    }

    /// <summary>Hair that is piled up is seen, even if the chin isn't: else two heads would look alike.</summary>
    private void DrawHead(Area cell, int y, int head)
    {
        int cut = cell.Y + 2 - (y + (int)dolls_.seb[head].GetBRect().Y);
        dolls_.DrawSeb(cell.G, cell.X + cell.Width / 2, y + Math.Clamp(cut, 0, 8), head);
    }

    private void DrawCountry(Area half, Area view)
    {
        country_ ??= new();
        NationSea.Draw(half);
        int left = view.Width - JapanCountry.EAST, high = risen_ + risen_ / 2, top = (view.Height - 360) / 2;
        if (view.Width < ROOMY)
        {
            // The card would hide much of the country, so that the region lies below it.
            var (x, y) = NationSea.PlaceOf(Region.id_);
            (left, top) = (half.X - view.X + half.Width / 2 - x, CURTAIN + 240 - y);
        }
        foreach (var (thing, x, y) in atSea_)
        {
            Hub.resSugorokuBack_.DrawSeb(half.G, left + x, top + y + (Form.loopCounter_ + x) / 30 % 2, Hub.sugorokuBackList_[thing].sebID_);
        }
        country_.Draw(half.G, left, top, Region.id_, high);
        NationSea.DrawMist(half.G, left, top, Region.id_);
        NationSea.Name(view.At(left, top, JapanCountry.EAST, 360), 100, map_, Region.id_, high, won_);
        half.Left(4).Fill(Palette.Cedar[1]);
        half.Left(1).Fill(Palette.Cedar[0]);
        half.At(3, 0, 1, half.Height).Fill(Palette.Cedar[0]);
        var card = half.At(12, CURTAIN + 4, 154, 180);
        BoardTray.Wood(card);
        DrawCard(card.Inset(5));
    }

    /// <summary>The region as a town in a bowl, and a word about it.</summary>
    private void DrawCard(Area card)
    {
        bool open = Region.IsOpen(won_);
        card.Bottom(Area.KEY, out card).Item(start_, 0).Button("ゲームスタート", open, 3);
        card = card.Inset(0, 0, 0, 3);
        card.Plate(Palette.Cedar[0], Palette.Cream[4]);
        card = card.Inset(1);
        DrawTown(card.Top(80, out card), open);
        DrawName(card.Top(20, out card).Inset(2, 1, 2, 1), 18);
        card.Inset(2, 0, 2, 0).CentredLines(best_.Length > 0 ? best_ : explain_, open ? Palette.Sumi[1] : Palette.Shu[1], space: 2);
    }

    /// <summary>The region between arrows to those beside it.</summary>
    private void DrawName(Area name, int arrow)
    {
        for (int way = 0; way < 2 && Hub.japanRegionList_.Length > 1; way++)
        {
            (way == 0 ? name.Left(arrow) : name.Right(arrow)).Item(region_, way).Button(way == 0 ? "<" : ">");
        }
        name.Centred(Region.name_, letters: Letters.Figures);
    }

    private void DrawTown(Area place, bool open)
    {
        risen_ = Math.Min(risen_ + 1, RISE);
        place.Clip();
        var town = place.Middle(140, 84).At(0, (RISE - risen_) * 4, 140, 84);
        town.Picture(Hub.resWindow_, RESWINDOW_SEB_REGION_TOWN, Region.id_);
        if (!open)
        {
            place.Fill(MIST);
        }
        place.G.PopClip();
    }

    private void DrawOwnerPage(Area page)
    {
        var name = page.Top(28, out page);
        name.Right(70).Inset(0, 2, 0, 4).Item(name_, 0).Button("改名");
        name.Inset(4, 0, 74, 4).Text(Form.text_, letters: Letters.Figures);
        if (IsNewGame)
        {
            page.Bottom(Area.BUTTON, out page).Item(start_, 0).Button("次へ");
            page = page.Inset(0, 0, 0, Area.GAP);
        }
        DrawStage(page.Left(STAGE, out page));
        page = page.Inset(Area.GAP, 0, 0, 0);
        // With costumes there is room for one row of clothes, without them for two. Heads have the rest, in whole rows.
        const int heading = 12, head = 31;
        bool dressesUp = offered_[2].Length > 1;
        var costumes = page.Bottom(dressesUp ? 44 : 0, out page);
        int heads = (page.Height - heading - (dressesUp ? 38 : 62)) / head;
        DrawParts(page.Top(heading + heads * head, out page), 0, head);
        DrawParts(page, 1, 25);
        if (dressesUp)
        {
            DrawParts(costumes, 2, 31);
        }
    }

    /// <summary>The owner at the shop's door.</summary>
    private void DrawStage(Area stage)
    {
        stage.Clip();
        stage.Fill(Palette.Hinoki[3]);
        int x = stage.X + stage.Width / 2, foot = stage.Y + stage.Height - FLOOR;
        dolls_.DrawSeb(stage.G, x - OWNER_X, foot - OWNER_FOOT + CURTAIN + 29, RESENTRY_SHOP, Door);
        DrawDoll(stage.G, x, foot);
        stage.G.PopClip();
        stage.Outline(Palette.Cedar[0]);
        AddDrag(stage);
    }

    private void DrawRegionPage(Area page)
    {
        bool open = Region.IsOpen(won_);
        page.Bottom(Area.KEY, out page).Item(start_, 0).Button("ゲームスタート", open, 3);
        DrawName(page.Top(28, out page).Inset(0, 2, 0, 4), 28);
        var town = page.Top(88, out page).Middle(140, 84);
        DrawTown(town, open);
        town.Outline(Palette.Cedar[0]);
        page.Top(36, out page).CentredLines(explain_, open ? Palette.Sumi[1] : Palette.Shu[1]);
        if (best_.Length > 0)
        {
            page.Top(16, out page).Centred(best_, letters: Letters.Bold);
        }
        DrawChart(page.Inset(0, 2, 0, 5));
    }

    /// <summary>Where in the country the region lies.</summary>
    private void DrawChart(Area chart)
    {
        country_ ??= new();
        var (x, y) = NationSea.PlaceOf(Region.id_);
        var country = chart.At(chart.Width / 2 - x, chart.Height / 2 - y, JapanCountry.EAST, 360);
        chart.Clip();
        NationSea.Draw(chart);
        country_.Draw(chart.G, country.X, country.Y, Region.id_, risen_);
        NationSea.DrawMist(chart.G, country.X, country.Y, Region.id_);
        NationSea.Name(country, 100, null, Region.id_, risen_, won_);
        chart.G.PopClip();
        chart.Outline(Palette.Cedar[0]);
    }
}
