#nullable enable
namespace form;

/// <summary>The map with what stands on it, and the tray below.</summary>
internal sealed partial class NationScreen
{
    private const int CURTAIN = 25, TRAY_WIDTH = 272, TRAY_HEIGHT = 46, INVEST = 64, STAMP_WIDTH = 92, STAMP_HEIGHT = 78;

    /// <summary>What swims around the country: a row of the boards' scenery, and where.</summary>
    private static readonly (int Thing, int X, int Y)[] atSea_ = [(3, 112, 76), (21, 206, 130), (20, 352, 202)];

    protected override void Draw(Graphics g)
    {
        var view = View(g);
        using (var sea = new MapView(view, camera_))
        {
            sea.DrawSea(Form.loopCounter_);
            DrawMap(g);
        }
        AddTouches(view);
        DrawNames(view);
        DrawCurtain(view);
        if (!IsWide)
        {
            DrawStamp(view.At(4, CURTAIN + 4, STAMP_WIDTH, STAMP_HEIGHT));
        }
        DrawTray(IsWide ? view.At(152, view.Height - TRAY_HEIGHT - 6, TRAY_WIDTH, TRAY_HEIGHT) : view.At(4, view.Height - TRAY_HEIGHT - 4, view.Width - 8, TRAY_HEIGHT));
    }

    private void DrawMap(Graphics g)
    {
        foreach (var (thing, x, y) in atSea_)
        {
            Hub.resSugorokuBack_.DrawSeb(g, x, y + (Form.loopCounter_ + x) / 30 % 2, Hub.sugorokuBackList_[thing].sebID_);
        }
        map_.DrawCountry(g, 0, 0);
        map_.DrawWay(g, 0, 0);
        DrawRegion(g);
        if (found_.Length > 0)
        {
            var (x, y) = (Graph.Easing(from_.X, to_.X, GLIDE, glide_, 80), Graph.Easing(from_.Y, to_.Y, GLIDE, glide_, 80));
            Hub.resSugorokuParts_.DrawSeb(g, x, y - 16 + Form.loopCounter_ / 8 % 2, RESSUGOROKU_PARTS_ARROW);
        }
    }

    private void DrawRegion(Graphics g)
    {
        map_.DrawShore(g, 0, 0);
        int[] prefectures = Player.GetRegion().prefecture_;
        for (int i = 0; i < prefectures.Length; i++)
        {
            var prefecture = Hub.prefectureList_[prefectures[i]];
            map_.DrawPrefecture(g, i, prefecture.find_ != 0 ? JapanMap.CLOSED : IsChosen(prefecture) ? JapanMap.CHOSEN : JapanMap.OPEN, 0, 0);
        }
        foreach (var place in map_.Places)
        {
            DrawPlace(g, place);
        }
    }

    /// <summary>Names keep their size, however large the land is.</summary>
    private void DrawNames(Area view)
    {
        foreach (var place in map_.Places)
        {
            if (place.IsOffice)
            {
                var prefecture = Hub.prefectureList_[place.Number];
                NationSea.Write(OnScreen(view, place.X, place.Y + 12).At(-40, -7, 80, 14), prefecture.name_, prefecture.find_ != 0 ? Palette.Sumi[2] : IsChosen(prefecture) ? Palette.Shu[1] : Palette.Sumi[0]);
            }
        }
        NationSea.Name(OnScreen(view, 0, 0), camera_.scale_, null, Player.GetRegion().id_);
    }

    private bool IsChosen(Prefecture prefecture) => found_.Length > 0 && found_[plans_.Current].Prefecture == prefecture;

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
            plan.Draw(g, place.X - JapanMap.CHIP, place.Y - 11);
        }
        else
        {
            new Area(null, g, place.X - 8, place.Y - 10, 16, 16).Icon(Icon.Question);
        }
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
        for (int i = 0; i < found_.Length; i++)
        {
            int width = 28 * camera_.scale_ / 100, height = 24 * camera_.scale_ / 100;
            OnScreen(view, found_[i].Place.X, found_[i].Place.Y).At(-width / 2, -height * 7 / 12, width, height).Item(plans_, i).Touch(false);
        }
    }

    /// <summary>What an upright view has no room for lies in its corner; a tap changes the two.</summary>
    private void DrawStamp(Area stamp)
    {
        stamp = stamp.Item(stamp_, 0);
        bool isLit = stamp.IsHovered || stamp_.HasFocus && GameView.ShowsKeys;
        stamp.Plate(Palette.Cedar[0], isLit ? Palette.Amber[3] : Palette.Cream[4]);
        map_.DrawSmall(stamp.G, IsAtCountry, stamp.X + 2, stamp.Y + 2);
        stamp.Touch();
    }

    private void DrawCurtain(Area view)
    {
        var cloth = view.Top(CURTAIN);
        cloth.Cloth();
        var line = cloth.Inset(12, 1, 8, 3);
        line.Text(opened_, color: Palette.Cream[4], letters: Letters.Figures);
        line.Text(Area.Sum(Player.GetMoney()), Graphics.ANCHOR_RIGHT, Palette.Amber[4], Letters.Figures);
        if (IsWide)
        {
            var points = line.Right(150).Left(70);
            points.Left(18, out points).Icon(Icon.Flask);
            points.Text(Area.Figure(Player.GetResearchPoint()), color: Palette.Cream[4], letters: Letters.Figures);
        }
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
        var (plan, _, _, count) = found_[plans_.Current];
        var page = inside.Inset(4, 1, 5, 1);
        var name = page.Top(page.Height / 2, out page);
        name.Left(18, out name).Picture(Hub.resWindow_, RESWINDOW_SEB_INVESTMENT_ICON, plan.GetType());
        name.Text(count, Graphics.ANCHOR_RIGHT, Palette.Sumi[2]).Text(plan.name_, letters: Letters.Bold);
        if (plan.IsExe())
        {
            page.Text("投資完了まで", color: Palette.Sumi[1]).Text(time_.Of(plan.GetExeTime()), Graphics.ANCHOR_RIGHT, letters: Letters.Figures);
        }
        else
        {
            page.Text(level_, color: Palette.Sumi[1]);
            if (plan.isListup())
            {
                DrawCost(page, plan.GetCostData());
            }
        }
        button.Button(plan.IsExe() ? "追加" : "投資する", plan.IsExe() || plan.isListup(), 3);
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
