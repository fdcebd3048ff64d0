namespace form;

/// <summary>The map with what stands on it, and the tray below.</summary>
internal sealed partial class NationScreen
{
    private const int CURTAIN = 25, TRAY_WIDTH = 272, TRAY_HEIGHT = 46, INVEST = 64, STAMP_WIDTH = 78, STAMP_HEIGHT = 66, ARROW = 14, TITLE = 120, KEY = 117, POINTS = 160, TIME = 38, LINE = 13;

    /// <summary>Below this size there is no room for all names.</summary>
    private const int NAMED = 80;

    /// <summary>What lies over a prefecture that isn't open, beside its office.</summary>
    private static readonly (int, int, int)[] mist_ = [(-36, -8, 28), (-22, 8, 44), (-34, 16, 40)];

    /// <summary>What swims around the country: a row of the boards' scenery, and where.</summary>
    private static readonly (int Thing, int X, int Y)[] atSea_ = [(BoardPicture.BOAT, 112, 76), (BoardPicture.BLUE_BOAT, 206, 130), (BoardPicture.WHALE, 322, 202)];

    protected override void Draw(Graphics g)
    {
        var view = View(g);
        using (var sea = new MapView(view, camera_))
        {
            sea.DrawSea(Form.loopCounter_);
            DrawMap(g);
        }
        DrawNames(view);
        DrawArrow(view);
        DrawCurtain(view);
        if (opened != null)
        {
            return;
        }
        AddTouches(view);
        var stamp = view.At(corner_.X, corner_.Y, STAMP_WIDTH, STAMP_HEIGHT);
        if (!IsWide)
        {
            DrawStamp(stamp);
        }
        var tray = IsWide ? view.At(Math.Min(152, view.Width - KEY - TRAY_WIDTH - 8), view.Height - TRAY_HEIGHT - 6, TRAY_WIDTH, TRAY_HEIGHT) : view.At(4, view.Height - TRAY_HEIGHT - 4, view.Width - 8, TRAY_HEIGHT);
        DrawTray(tray);
        // Who reads there means nothing that lies below.
        pointed_ = tray.IsHovered || !IsWide && stamp.IsHovered ? -1 : pointed_;
    }

    private void DrawMap(Graphics g)
    {
        foreach (var (thing, x, y) in atSea_)
        {
            Hub.resSugorokuBack_.DrawSeb(g, x, y + (Form.loopCounter_ + x) / 30 % 2, Hub.sugorokuBackList_[thing].sebID_);
        }
        Hub.resSugorokuParts_.DrawSeb(g, 69, 150, RESSUGOROKU_PARTS_COMPASS);
        map_.DrawCountry(g, High);
        NationSea.DrawMist(g, 0, 0, Player.GetRegion().id_);
        DrawRegion(g);
    }

    private void DrawArrow(Area view)
    {
        if (found_.Length > 0)
        {
            var (x, y) = (Graph.Easing(from_.X, to_.X, GLIDE, glide_, 80), Graph.Easing(from_.Y, to_.Y, GLIDE, glide_, 80));
            var place = OnScreen(view, x, y - 16);
            Hub.resSugorokuParts_.DrawSeb(place.G, place.X, place.Y + Form.loopCounter_ / 8 % 2, RESSUGOROKU_PARTS_ARROW);
        }
    }

    private void DrawRegion(Graphics g)
    {
        int[] prefectures = Player.GetRegion().prefecture_;
        for (int i = 0; i < prefectures.Length; i++)
        {
            var prefecture = Hub.prefectureList_[prefectures[i]];
            map_.DrawPrefecture(g, i, LookOf(prefecture));
        }
        foreach (var place in map_.Places)
        {
            DrawPlace(g, place);
        }
        foreach (var place in map_.Places)
        {
            if (place.IsOffice && Hub.prefectureList_[place.Number] is var prefecture && (prefecture.find_ != 0 || prefecture == opened && frame_ < Mist.TIME))
            {
                Mist.Draw(g, place.X, place.Y, mist_, prefecture == opened ? frame_ : 0);
            }
        }
    }

    private int LookOf(Prefecture prefecture)
    {
        // First the mist goes, then the grey.
        int step = prefecture == opened ? (frame_ - Mist.TIME / 2) / 6 : 3;
        return prefecture.find_ != 0 || step <= 0 ? JapanMap.CLOSED : step == 1 ? JapanMap.HALF_OPEN : step == 2 ? JapanMap.ALMOST_OPEN : IsChosen(prefecture) ? JapanMap.CHOSEN : JapanMap.OPEN;
    }

    /// <summary>Names keep their size, however large the land is.</summary>
    private void DrawNames(Area view)
    {
        foreach (var place in map_.Places)
        {
            if (place.IsOffice && Hub.prefectureList_[place.Number] is var prefecture && (camera_.scale_ >= NAMED || IsChosen(prefecture)))
            {
                NationSea.Write(OnScreen(view, place.X, place.Y + 12).At(-40, -7, 80, 14), prefecture.name_, prefecture.find_ != 0 ? Palette.Sumi[2] : IsChosen(prefecture) ? Palette.Shu[1] : Palette.Sumi[0]);
            }
        }
        for (int i = 0; i < found_.Length; i++)
        {
            // The tray tells it of the chosen one.
            if (found_[i].Plan.IsExe() && i != plans_.Current && camera_.scale_ >= NAMED)
            {
                BelowNames(view, OnScreen(view, found_[i].Place.X, found_[i].Place.Y + 4).At(-TIME / 2, 0, TIME, LINE)).Plate(Palette.Cedar[0], Palette.Cream[4])
                    .Centred(times_[i].Of(found_[i].Plan.GetExeTime()), letters: Letters.Small);
            }
        }
        NationSea.Name(OnScreen(view, 0, 0), camera_.scale_, null, Player.GetRegion().id_, High);
    }

    /// <summary>A plate whose place is on a name hangs below that.</summary>
    private Area BelowNames(Area view, Area plate)
    {
        foreach (var place in map_.Places)
        {
            if (place.IsOffice && OnScreen(view, place.X, place.Y + 12) is var name && Math.Abs(name.Y - plate.Y - LINE / 2) < LINE
                && Math.Abs(name.X - plate.X - TIME / 2) < (TIME + Letters.Bold.StringWidth(LT(Hub.prefectureList_[place.Number].name_))) / 2)
            {
                return plate.At(0, name.Y - plate.Y + LINE / 2 + 1, TIME, LINE);
            }
        }
        return plate;
    }

    private int High => Math.Min(risen_ / 2, HIGHEST);

    private bool IsChosen(Prefecture prefecture) => opened != null ? prefecture == opened : found_.Length > 0 && found_[plans_.Current].Prefecture == prefecture;

    private Area OnScreen(Area view, int x, int y) => view.At((x - camera_.camX_) * camera_.scale_ / 100, (y - camera_.camY_) * camera_.scale_ / 100, 0, 0);

    private void DrawPlace(Graphics g, JapanMap.Place place)
    {
        if (place.IsOffice)
        {
            var prefecture = Hub.prefectureList_[place.Number];
            bool isOpen = prefecture.find_ == 0;
            Hub.japanChipModelList_[prefecture.officeChip_[isOpen ? 0 : 1]].Draw(g, place.X - JapanMap.CHIP / 2, place.Y - 6);
            return;
        }
        if (FindPlan(place) is not { } plan)
        {
            return;
        }
        if (plan.IsExe())
        {
            Hub.resSugorokuParts_.DrawSeb(g, place.X, place.Y, RESSUGOROKU_PARTS_SITE, Math.Min(plan.GetExeRatio() / 26, 3));
        }
        else if (plan.lv_ > 0)
        {
            Hub.japanChipModelList_[MarkOf(plan)].Draw(g, place.X - JapanMap.CHIP / 2, place.Y - 6, JapanChipModel.ALONE);
        }
        else if (found_[plans_.Current].Prefecture.invest_.AsSpan().Contains(plan.id_))
        {
            new Area(null, g, place.X - 8, place.Y - 10, 16, 16).Icon(Icon.Question);
        }
    }

    /// <summary>Of the land that a plan has changed, the first thing that isn't wild.</summary>
    private static int MarkOf(InvestBuild plan)
    {
        int[][] land = plan.GetData().chipset_;
        foreach (int[] row in land)
        {
            foreach (int chip in row)
            {
                if (chip > JapanChipModel.PLAIN)
                {
                    return chip;
                }
            }
        }
        return land[0][0];
    }

    private InvestBuild? FindPlan(JapanMap.Place place)
    {
        foreach (var one in found_)
        {
            if (one.Place == place)
            {
                return one.Plan;
            }
        }
        return null;
    }

    /// <summary>What stands on the map can be chosen there.</summary>
    private void AddTouches(Area view)
    {
        if (Form.Active())
        {
            GameView.GetInstance().AddDragTouch(view.G, GameView.ID_CAMERA, 0, CURTAIN, view.Width, view.Height - CURTAIN - TRAY_HEIGHT);
        }
        pointed_ = -1;
        for (int i = 0; i < found_.Length; i++)
        {
            int width = WIDTH * camera_.scale_ / 100, height = HEIGHT * camera_.scale_ / 100;
            var place = OnScreen(view, found_[i].Place.X, found_[i].Place.Y).At(-width / 2, -RISE * camera_.scale_ / 100, width, height).Item(plans_, i).Touch();
            pointed_ = place.IsHovered ? i : pointed_;
        }
    }

    /// <summary>The corner in which the stamp hides least of the region's offices and their names, and nothing of what is chosen.</summary>
    private (int X, int Y) FindCorner()
    {
        int right = camera_.Width - STAMP_WIDTH - 4, low = camera_.Height - TRAY_HEIGHT - STAMP_HEIGHT - 6;
        (int X, int Y)[] corners = [(4, CURTAIN + 4), (right, low), (4, low), (right, CURTAIN + 4)];
        return corners.MinBy(corner => map_.Places.Where(place => place.IsOffice).Sum(office =>
            Common(office.X - camera_.camX_ - 25, 50, corner.X, STAMP_WIDTH) * Common(office.Y - camera_.camY_ - 14, 33, corner.Y, STAMP_HEIGHT))
            + 10 * Common(to_.X - camera_.camX_ - WIDTH / 2, WIDTH, corner.X, STAMP_WIDTH) * Common(to_.Y - camera_.camY_ - 2 * RISE, RISE + HEIGHT, corner.Y, STAMP_HEIGHT));

        static int Common(int from, int length, int other, int otherLength) => Math.Max(Math.Min(from + length, other + otherLength) - Math.Max(from, other), 0);
    }

    /// <summary>What an upright view has no room for lies in its corner; a tap changes the two.</summary>
    private void DrawStamp(Area stamp)
    {
        stamp = stamp.Item(stamp_, 0);
        bool isLit = stamp.IsHovered || stamp_.HasFocus && GameView.ShowsKeys;
        stamp.Cover().Plate(Palette.Cedar[0], isLit ? Palette.Amber[3] : Palette.Cream[4]);
        map_.DrawSmall(stamp.G, IsAtCountry, stamp.X + 2, stamp.Y + 2);
        stamp.Touch();
    }

    private void DrawCurtain(Area view)
    {
        var cloth = view.Top(CURTAIN);
        cloth.Cloth();
        var line = cloth.Inset(12, 1, 8, 3);
        UpperCloth.DrawSum(cloth.At(0, 3, cloth.Width, CURTAIN - 3), Player.GetMoney());
        UpperCloth.DrawResearch(cloth.At(cloth.Width - POINTS, 4, 50, 17));
        if (!IsWide)
        {
            line.Text(Player.GetRegion().name_, color: Palette.Cream[4], letters: Letters.Figures);
            return;
        }
        line.Text("日本めぐりの旅", color: Palette.Cream[4], letters: Letters.Figures);
        line.Inset(TITLE, 0, 0, 0).Text(opened_, color: Palette.Indigo[4]);
    }

    /// <summary>What is chosen, and what its next level takes.</summary>
    private void DrawTray(Area tray)
    {
        BoardTray.Wood(tray);
        var inside = tray.Inset(5);
        var button = inside.Right(INVEST, out inside).Item(invest_, 0);
        inside = inside.Inset(0, 0, 3, 0);
        inside.Plate(Palette.Cedar[0], Palette.Cream[4]);
        if (found_.Length == 0)
        {
            inside.Centred("投資はありません");
            return;
        }
        var (plan, _, _, count) = found_[told_];
        var page = inside.Inset(2, 1, 3, 1);
        var name = page.Top(page.Height / 2, out page);
        page = page.Inset(3, 0, 3, 0);
        for (int way = 0; way < 2 && found_.Length > 1; way++)
        {
            (way == 0 ? name.Left(ARROW, out name) : name.Right(ARROW, out name)).Turner(plans_, found_.Length, way);
        }
        name.Left(18, out name).Picture(Hub.resWindow_, RESWINDOW_SEB_INVESTMENT_ICON, plan.GetType());
        name.Text(count, Graphics.ANCHOR_RIGHT, Palette.Sumi[2]).Inset(0, 0, Letters.Words.StringWidth(count) + 2, 0).Name(name_);
        if (plan.IsExe())
        {
            page.Text("投資完了まで", color: Palette.Sumi[1]).Text(times_[told_].Of(plan.GetExeTime()), Graphics.ANCHOR_RIGHT, letters: Letters.Figures);
        }
        else
        {
            page.Text(level_, color: Palette.Sumi[1]);
            if (plan.isListup())
            {
                DrawCost(page, plan.GetCostData());
            }
        }
        button.Button(plan.IsExe() ? "追加" : "投資する", (plan.IsExe() || plan.isListup()) && InvestScreen.Takes(plan), 3);
    }

    private static void DrawCost(Area line, InvestBuild.Data level)
    {
        line.Price(level.GetCostMoney(), Player.GetMoney());
        if (level.GetCostPoint() > 0)
        {
            var points = line.At(line.Width - 94, 0, 40, line.Height);
            points.Left(16, out points).Icon(Icon.Flask);
            points.Text(Area.Figure(level.GetCostPoint()), color: level.GetCostPoint() > Player.GetResearchPoint() ? Palette.Shu[1] : null, letters: Letters.Figures);
        }
    }
}
