#nullable enable
namespace form;

/// <summary>The country, with everything in it that the player supports or could support. He chooses it on the map and invests from here.</summary>
internal sealed class NationScreen() : Screen(SubForm.TYPE_JAPAN_MAP)
{
    private const int CURTAIN = 25, TRAY_WIDTH = 272, TRAY_HEIGHT = 46, INVEST = 64, GLIDE = 5;

    private const int REGION_FOOT = 390;

    private readonly Choice plans_ = new() { IsQuiet = true }, invest_ = new();

    private readonly Written<int> time_ = new(seconds => Lib.GetTimeStr(seconds));

    private JapanMap map_ = null!;
    private (InvestBuild Plan, Prefecture Prefecture, JapanMap.Place Place, string Count)[] found_ = [];

    /// <summary>The arrow glides from the last one to the chosen one.</summary>
    private (int X, int Y) from_, to_;
    private int glide_, seen_ = -1;
    private string level_ = "", opened_ = "";

    internal override bool IsScene => true;

    private static Player Player => Hub.player_;

    protected override void Begin()
    {
        Form.ForceDraw();
        map_ = new(Player.GetRegion().id_);
        List();
        int home = Array.FindIndex(found_, one => one.Prefecture == Player.GetPrefecture());
        plans_.Current = Math.Max(home, 0);
    }

    protected override void End() => map_.Dispose();

    protected override void Update()
    {
        plans_.Columns = Math.Max(found_.Length, 1);
        plans_.Move(found_.Length);
        invest_.Move(found_.Length > 0 ? 1 : 0);
        Look();
        if (Back)
        {
            Close();
        }
        else if (found_.Length > 0 && (plans_.IsPressed || invest_.IsPressed) && found_[plans_.Current].Plan is var plan && (plan.IsExe() || plan.isListup()))
        {
            Show(SubForm2.CreateInvestDialog(plan), _ => List());
        }
    }

    protected override void Draw(Graphics g)
    {
        var view = View(g);
        NationSea.Draw(view);
        if (IsWide)
        {
            map_.DrawCountry(g, 0, 0);
            NationSea.Name(view, null, Player.GetRegion().id_);
        }
        var (x, y) = (Graph.Easing(from_.X, to_.X, GLIDE, glide_, 80), Graph.Easing(from_.Y, to_.Y, GLIDE, glide_, 80));
        // An upright view shows the region alone, and as much of it as there is room for.
        var region = IsWide ? view : view.At(view.Width / 2 - map_.Middle, Math.Clamp(view.Height / 2 - y, view.Height - REGION_FOOT, 0), view.Width, view.Height);
        DrawRegion(region);
        if (found_.Length > 0)
        {
            Hub.resSugorokuParts_.DrawSeb(g, region.X + x, region.Y + y - 16 + Form.loopCounter_ / 8 % 2, RESSUGOROKU_PARTS_ARROW);
        }
        DrawCurtain(view);
        var tray = IsWide ? view.At(152, view.Height - TRAY_HEIGHT - 6, TRAY_WIDTH, TRAY_HEIGHT) : view.At(4, view.Height - TRAY_HEIGHT - 4, view.Width - 8, TRAY_HEIGHT);
        DrawTray(tray);
    }

    /// <summary>Finds what can be supported in the open prefectures, and where it stands.</summary>
    private void List()
    {
        var region = Player.GetRegion();
        Prefecture[] open = [.. region.prefecture_.Select(id => Hub.prefectureList_[id]).Where(place => place.find_ == 0)];
        found_ =
        [
            .. open.SelectMany(prefecture => prefecture.GetFindInvest().Select((plan, i) =>
                (plan, prefecture, Array.Find(map_.Places, place => !place.IsOffice && place.Number == plan.id_), $"{i + 1}/{prefecture.GetFindInvest().Size()}"))),
        ];
        opened_ = LT("<0>地方", region.name_) + $" {open.Length}/{region.prefecture_.Length}";
        seen_ = -1;
    }

    private void Look()
    {
        glide_ = Math.Min(glide_ + 1, GLIDE);
        if (found_.Length == 0 || seen_ == plans_.Current)
        {
            return;
        }
        var (plan, _, place, _) = found_[plans_.Current];
        (from_, to_, glide_) = (seen_ < 0 ? (place.X, place.Y) : to_, (place.X, place.Y), 0);
        seen_ = plans_.Current;
        level_ = plan.isListup() ? LT("レベル<0>まで", plan.lv_ + 1) : LT("最後まで投資しました");
    }

    private void DrawRegion(Area region)
    {
        map_.DrawShore(region.G, region.X, region.Y);
        int[] prefectures = Player.GetRegion().prefecture_;
        for (int i = 0; i < prefectures.Length; i++)
        {
            var prefecture = Hub.prefectureList_[prefectures[i]];
            bool isChosen = found_.Length > 0 && found_[plans_.Current].Prefecture == prefecture;
            map_.DrawPrefecture(region.G, i, prefecture.find_ != 0 ? JapanMap.CLOSED : isChosen ? JapanMap.CHOSEN : JapanMap.OPEN, region.X, region.Y);
        }
        foreach (var place in map_.Places)
        {
            DrawPlace(region.At(place.X, place.Y, 0, 0), place);
        }
        foreach (var place in map_.Places)
        {
            if (place.IsOffice)
            {
                var prefecture = Hub.prefectureList_[place.Number];
                NationSea.Write(region.At(place.X - 40, place.Y + 5, 80, 14), prefecture.name_, prefecture.find_ == 0 ? null : Palette.Sumi[2]);
            }
        }
    }

    private void DrawPlace(Area at, JapanMap.Place place)
    {
        if (place.IsOffice)
        {
            var prefecture = Hub.prefectureList_[place.Number];
            bool isOpen = prefecture.find_ == 0;
            Hub.japanChipModelList_[prefecture.officeChip_[isOpen ? 0 : 1]].Draw(at.G, at.X - JapanMap.CHIP / 2, at.Y - 6);
            return;
        }
        int index = 0;
        while (index < found_.Length && found_[index].Place != place)
        {
            index++;
        }
        if (index == found_.Length)
        {
            return;
        }
        var plan = found_[index].Plan;
        if (plan.IsExe())
        {
            Hub.resSugorokuParts_.DrawSeb(at.G, at.X, at.Y, RESSUGOROKU_PARTS_SITE, Math.Min(plan.GetExeRatio() / 26, 3));
        }
        else if (plan.lv_ > 0)
        {
            plan.Draw(at.G, at.X - JapanMap.CHIP, at.Y - 11);
        }
        else
        {
            at.At(-8, -10, 16, 16).Icon(Icon.Question);
        }
        at.At(-14, -14, 28, 24).Item(plans_, index).Touch(false);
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
