#nullable enable
namespace form;

/// <summary>In a wide view: the owner on the counter, all looks beside him, and the country with a card of the chosen region.</summary>
internal sealed partial class OwnerScreen
{
    /// <summary>How far the owner's half reaches, and where it has what.</summary>
    private const int HALF = 284, LOOKS_X = 142, LOOKS_WIDTH = 138, CURTAIN = 25, HEADING = 26, ROOMY = 640;

    /// <summary>Heights of a head, clothes and a costume in its cell.</summary>
    private static readonly int[] cells_ = [40, 32, 36];

    /// <summary>Frames in which a region's town rises.</summary>
    private const int RISE = 6;

    /// <summary>Lies over a region that can't be reached yet.</summary>
    private const int MIST = unchecked((int)0xB8C2D1D8);

    private static readonly string[] kinds_ = ["頭", "体", "特殊"];

    private WideTitlePicture back_ = null!;
    private JapanCountry? country_;
    private int risen_;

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
        g.PushClip(counter.X, counter.Y, counter.Width, counter.Height);
        back_.DrawBackdrop(g, counter.Width, counter.Height, Form.loopCounter_);
        g.PopClip();
        DrawOwner(counter.Middle(HALF, counter.Height));
        if (IsNewGame)
        {
            g.PushClip(HALF, 0, view.Width - HALF, view.Height);
            DrawCountry(view.Inset(HALF, 0, 0, 0), view);
            g.PopClip();
        }
        var cloth = view.Top(CURTAIN);
        cloth.Cloth();
        cloth.Inset(12, 1, 8, 3).Text(IsNewGame ? "はじめから" : "店長", color: Palette.Cream[4], letters: Letters.Figures);
    }

    private void DrawOwner(Area half)
    {
        var heading = half.At(12, CURTAIN + 7, LOOKS_X + LOOKS_WIDTH - 12, HEADING);
        heading.Heading("");
        heading.Right(62).Inset(0, 3, 4, 3).Item(name_, 0).Button("改名");
        heading.Inset(8, 0, 70, 4).Centred(Form.text_, Palette.Cream[4], Letters.Figures);
        DrawDoll(half.G, half.X + 70, 312, 3);
        // Heads are what most of are found: they have what room is left, but no more than they need.
        int others = 3 * 13 + cells_[1] + cells_[2] + (IsNewGame ? 1 : 2) * (Area.BUTTON + Area.GAP) + 10;
        int heads = Math.Min(half.Height - CURTAIN - 48 - others, (offered_[0].Length + COLUMNS - 1) / COLUMNS * cells_[0]);
        var page = half.At(LOOKS_X, CURTAIN + 40, LOOKS_WIDTH, heads + others);
        page = page.Paper().Inset(4, 1, 4, 4);
        if (!IsNewGame)
        {
            page.Bottom(Area.BUTTON, out page).Item(start_, 0).Button("決定");
            page = page.Inset(0, 0, 0, Area.GAP);
        }
        page.Bottom(Area.BUTTON, out page).Item(again_, 0).Button("おまかせ");
        page = page.Inset(0, 0, 0, Area.GAP);
        for (int kind = 0; kind < Avatar.TYPE_MAX; kind++)
        {
            DrawParts(page.Top((kind == 0 ? heads : cells_[kind]) + 13, out page), kind, cells_[kind]);
        }
    }

    /// <summary>The owner on a slice of naruto, or on the bare counter where there is no room for one.</summary>
    private void DrawDoll(Graphics g, int x, int y, int size)
    {
        var (head, body, costume) = (offered_[0][parts_[0].Current], offered_[1][parts_[1].Current], offered_[2][parts_[2].Current]);
        if (size > 2)
        {
            dolls_.DrawSeb(g, x, y, RESENTRY_TURNTABLE);
        }
        g.PushMatrix(Matrix.ScaleTemporary(size, size, 0, 0));
        if (costume != null)
        {
            costume.Draw(g, x, y);
        }
        else
        {
            dolls_.DrawSeb(g, x, y, RESENTRY_BODY + body!.imgBody_);
            dolls_.DrawSeb(g, x, y, RESENTRY_HEAD + head!.imgHead_, Customer.HEAD_SMILE);
        }
        g.PopMatrix();
    }

    private void DrawParts(Area place, int kind, int height)
    {
        place.Top(12, out place).Text(kinds_[kind], color: Palette.Sumi[1], letters: Letters.Small);
        foreach (var cell in place.Rows(parts_[kind], height, 2))
        {
            var part = offered_[kind][cell.Index];
            cell.Plate(cell.IsChosen ? Palette.Amber[1] : Palette.Hinoki[1], cell.IsChosen ? Palette.Amber[4] : cell.IsHovered ? Palette.Cream[4] : Palette.Hinoki[4]);
            int x = cell.X + cell.Width / 2, foot = cell.Y + cell.Height;
            switch (kind)
            {
                case Avatar.TYPE_HEAD: dolls_.DrawSeb(cell.G, x, foot + (height > 36 ? 12 : 16), RESENTRY_HEAD + part!.imgHead_); break;
                case Avatar.TYPE_BODY: dolls_.DrawSeb(cell.G, x, foot - 4, RESENTRY_BODY + part!.imgBody_); break;
                default: part?.Draw(cell.G, x, foot - 4); break;
            }
            if (part == null)
            {
                cell.Centred("なし");
            }
            else
            {
                cell.Inset(0, 4, 4, 0).Dot(!IsNewGame && part.new_ == 0);
            }
            cell.Touch();
        }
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
        country_.Draw(half.G, left, top, Region.id_, high);
        NationSea.DrawMist(half.G, left, top, Region.id_);
        NationSea.Name(view.At(left, top, JapanCountry.EAST, 360), 100, map_, Region.id_, high);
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
        card.Inset(2, 0, 2, 0).CentredLines(best_.Length > 0 ? best_ : Region.GetExplain(won_), Palette.Sumi[1], space: 2);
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
        place.G.PushClip(place.X, place.Y, place.Width, place.Height);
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
        page.Bottom(Area.BUTTON, out page).Item(start_, 0).Button(IsNewGame ? "次へ" : "決定");
        page = page.Inset(0, 0, 0, Area.GAP);
        DrawStage(page.Top(62, out page));
        page = page.Inset(0, 2, 0, 0);
        for (int kind = 0; kind < Avatar.TYPE_MAX; kind++)
        {
            DrawParts(page.Cell(kind, 1, Avatar.TYPE_MAX, 2), kind, 34);
        }
    }

    /// <summary>The owner on the counter, before a morning sky.</summary>
    private void DrawStage(Area stage)
    {
        stage.Fill(Palette.Skin[3]);
        stage.Top(stage.Height / 3).Fill(Palette.Sakura[3]);
        var counter = stage.Bottom(stage.Height / 3);
        counter.Fill(Palette.Hinoki[3]);
        counter.Top(1).Fill(Palette.Hinoki[1]);
        int x = stage.X + stage.Width / 2, y = counter.Y + counter.Height / 2;
        Lib.FillCut(stage.G, x - 30, y - 5, 60, 12, 5, Palette.Hinoki[2]);
        DrawDoll(stage.G, x, y, 1);
    }

    private void DrawRegionPage(Area page)
    {
        bool open = Region.IsOpen(won_);
        page.Bottom(Area.KEY, out page).Item(start_, 0).Button("ゲームスタート", open, 3);
        DrawName(page.Top(28, out page).Inset(0, 2, 0, 4), 28);
        var town = page.Top(88, out page).Middle(140, 84);
        DrawTown(town, open);
        town.Outline(Palette.Cedar[0]);
        page.Top(36, out page).CentredLines(Region.GetExplain(won_), Palette.Sumi[1]);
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
        chart.G.PushClip(chart.X, chart.Y, chart.Width, chart.Height);
        NationSea.Draw(chart);
        country_.Draw(chart.G, country.X, country.Y, Region.id_, risen_);
        NationSea.DrawMist(chart.G, country.X, country.Y, Region.id_);
        NationSea.Name(country, 100, null, Region.id_, risen_);
        chart.G.PopClip();
        chart.Outline(Palette.Cedar[0]);
    }
}
