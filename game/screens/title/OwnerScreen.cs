#nullable enable
namespace form;

/// <summary>Who runs the shop: its name and the owner's looks, and before a new game the region to begin in.</summary>
internal sealed class OwnerScreen() : Screen(SubForm.TYPE_EDIT_AVATAR)
{
    private const int NAME_LENGTH = 16, COLUMNS = 4, CELL = 30, STAGE = 140;

    /// <summary>Lies over a region that can't be reached yet.</summary>
    private const int MIST = unchecked((int)0xB8C2D1D8);

    private static readonly string[] kinds_ = ["頭", "体", "特殊"];

    private readonly Choice name_ = new() { IsQuiet = true }, start_ = new(), region_ = new() { IsQuiet = true }, again_ = new() { IsQuiet = true };
    private readonly Choice[] parts_ = [new(COLUMNS), new(COLUMNS), new(COLUMNS)];
    private readonly ResourceManager dolls_ = new();

    /// <summary>The parts to choose from, by kind. Null stands for no costume.</summary>
    private Avatar?[][] offered_ = [[], [], []];

    /// <summary>Regions won before.</summary>
    private int won_;

    /// <summary>Upright there is room for the looks or for the region.</summary>
    private bool choosesRegion_;

    private string best_ = "";

    public int[] Looks => [.. offered_.Select((parts, kind) => parts[parts_[kind].Current]?.id_ ?? -1)];

    private bool IsNewGame => Form.mode_ == SubForm2.EDIT_AVATAR_MODE_NEW_GAME;

    private bool TakesData => ((SubForm2)Form).takeData_;

    private JapanRegion Region => Hub.japanRegionList_[Form.value1_];

    public override SubForm Open() => new SubForm2(Type);

    protected override void Begin()
    {
        Form.ForceDraw();
        dolls_.Load(1, AppData.RES_ENTRY, 0);
        if (TakesData)
        {
            Hub.ReadTaken(Hub.avatarList_);
            Hub.ReadTaken(Hub.japanRegionList_);
            won_ = Hub.japanRegionList_.Count(region => region.clear_ == 0);
            Form.value1_ = Math.Max(Array.FindIndex(Hub.japanRegionList_, region => region.clear_ != 0 && region.IsOpen(won_)), 0);
        }
        offered_ = [.. Enumerable.Range(0, Avatar.TYPE_MAX).Select(PartsOf)];
        Form.text_ = IsNewGame ? LT(Player.defTeamName) : Hub.player_.saveName_;
        for (int kind = 0; kind < Avatar.TYPE_MAX && !IsNewGame; kind++)
        {
            parts_[kind].Current = Math.Max(Array.FindIndex(offered_[kind], part => (part?.id_ ?? -1) == Hub.player_.avatar_[kind]), 0);
        }
        Focus = start_;
        ShowRegion(0);
    }

    /// <summary>A new game has what everybody begins with, unless a won region's finds go along.</summary>
    private Avatar?[] PartsOf(int kind)
    {
        var owned = Hub.avatarList_.Where(part => part.type_ == kind && (IsNewGame && !TakesData ? part.firstFind_ : part.find_) == 0);
        return kind == Avatar.TYPE_YURU ? [null, .. owned] : [.. owned];
    }

    protected override void Update()
    {
        name_.Move(1);
        for (int kind = 0; kind < Avatar.TYPE_MAX; kind++)
        {
            parts_[kind].Move(offered_[kind].Length);
        }
        again_.Move(1);
        region_.Columns = 2;
        region_.Move(2);
        start_.Move(1);
        if (name_.IsPressed)
        {
            new MainPanel("店の名前", Form.text_, NAME_LENGTH).Show(name => Form.text_ = name ?? Form.text_);
        }
        else if (again_.IsPressed)
        {
            Surprise();
        }
        else if (region_.IsPressed)
        {
            ShowRegion(region_.Current == 0 ? -1 : 1);
        }
        else if (start_.IsPressed)
        {
            GoOn(false);
        }
        else if (Back)
        {
            GoOn(true);
        }
    }

    private void Surprise()
    {
        foreach (var parts in parts_)
        {
            parts.Current = Lib.Random(parts.Count);
        }
    }

    private void ShowRegion(int step)
    {
        int count = Hub.japanRegionList_.Length;
        Form.value1_ = (Form.value1_ + step + count) % count;
        best_ = TakesData && Region.clear_ == 0 ? LT("最高 <0>P", MyFormBase.Comma(Region.highScore_)) : "";
    }

    private void GoOn(bool back)
    {
        if (!IsNewGame)
        {
            (Hub.player_.saveName_, Hub.player_.avatar_) = (Form.text_, Looks);
            Close();
        }
        else if (!IsWide && choosesRegion_ == back)
        {
            choosesRegion_ = !back;
        }
        else if (back)
        {
            Close();
        }
        else if (Region.IsOpen(won_))
        {
            Form.Pop(0);
        }
    }

    protected override void End()
    {
        dolls_.Dispose();
        for (int kind = 0; kind < Avatar.TYPE_MAX; kind++)
        {
            if (offered_[kind][parts_[kind].Current] is { } part)
            {
                part.new_ = Lib.NO;
            }
        }
        if (TakesData)
        {
            // A game that begins reads them itself.
            Array.ForEach(Hub.avatarList_, part => part.NewGame());
            Array.ForEach(Hub.japanRegionList_, region => region.NewGame());
        }
    }

    protected override void Draw(Graphics g)
    {
        var desk = Desk(g);
        if (!IsWide)
        {
            if (choosesRegion_)
            {
                DrawRegion(Window(g, "はじめる地方"));
            }
            else
            {
                DrawOwner(Window(g, "店長"), false);
            }
            return;
        }
        DrawOwner(View(g).At(4, desk.Y, Math.Min(394, desk.X - 8), desk.Height).Window("店長"), true);
        if (IsNewGame)
        {
            DrawRegion(Window(g, "はじめる地方"));
        }
    }

    private void DrawOwner(Area page, bool isWide)
    {
        var name = page.Top(28, out page);
        name.Right(70).Inset(0, 2, 0, 4).Item(name_, 0).Button("改名");
        name.Inset(4, 0, 74, 4).Text(Form.text_, letters: Letters.Figures);
        if (!isWide || !IsNewGame)
        {
            page.Bottom(Area.BUTTON, out page).Item(start_, 0).Button(IsNewGame ? "次へ" : "決定");
            page = page.Inset(0, 0, 0, Area.GAP);
        }
        DrawStage(isWide ? page.Left(STAGE, out page) : page.Top(72, out page));
        page = isWide ? page.Inset(8, 0, 0, 0) : page.Inset(0, 4, 0, 0);
        if (isWide)
        {
            page.Bottom(Area.BUTTON, out page).Item(again_, 0).Button("おまかせ");
            page = page.Inset(0, 0, 0, Area.GAP);
        }
        for (int kind = 0; kind < Avatar.TYPE_MAX; kind++)
        {
            DrawParts(page.Cell(kind, 1, Avatar.TYPE_MAX), kind);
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
        int x = stage.X + stage.Width / 2, y = counter.Y + counter.Height / 2, size = stage.Height > 2 * stage.Width / 3 ? 2 : 1;
        var (head, body, costume) = (offered_[0][parts_[0].Current], offered_[1][parts_[1].Current], offered_[2][parts_[2].Current]);
        Lib.FillCut(stage.G, x - 30 * size, y - 5 * size, 60 * size, 12 * size, 5 * size, Palette.Hinoki[2]);
        stage.G.PushMatrix(Matrix.ScaleTemporary(size, size, 0, 0));
        if (costume != null)
        {
            costume.Draw(stage.G, x, y);
        }
        else
        {
            dolls_.DrawSeb(stage.G, x, y, RESENTRY_BODY + body!.imgBody_);
            dolls_.DrawSeb(stage.G, x, y, RESENTRY_HEAD + head!.imgHead_, Customer.HEAD_SMILE);
        }
        stage.G.PopMatrix();
    }

    private void DrawParts(Area place, int kind)
    {
        place.Top(12, out place).Text(kinds_[kind], color: Palette.Sumi[1], letters: Letters.Small);
        foreach (var cell in place.Rows(parts_[kind], CELL, 2))
        {
            var part = offered_[kind][cell.Index];
            cell.Plate(cell.IsChosen ? Palette.Amber[1] : Palette.Hinoki[1], cell.IsChosen ? Palette.Amber[4] : cell.IsHovered ? Palette.Cream[4] : Palette.Hinoki[4]);
            if (part == null)
            {
                cell.Centred("なし");
            }
            else
            {
                part.Draw(cell.G, cell.X + cell.Width / 2, cell.Y + cell.Height - 4);
                cell.Inset(0, 4, 4, 0).Dot(!IsNewGame && part.new_ == 0);
            }
            cell.Touch(presses: false);
        }
    }

    private void DrawRegion(Area page)
    {
        bool open = Region.IsOpen(won_);
        page.Bottom(Area.KEY, out page).Item(start_, 0).Button("ゲームスタート", open, 3);
        var name = page.Top(28, out page);
        if (Hub.japanRegionList_.Length > 1)
        {
            name.Left(28).Inset(0, 2, 0, 4).Item(region_, 0).Button("<");
            name.Right(28).Inset(0, 2, 0, 4).Item(region_, 1).Button(">");
        }
        name.Centred(Region.name_, letters: Letters.Figures);
        var town = page.Top(100, out page).Middle(140, 84).Picture(Hub.resWindow_, RESWINDOW_SEB_REGION_TOWN, Region.id_);
        if (!open)
        {
            town.Fill(MIST);
        }
        town.Outline(Palette.Cedar[0]);
        page.Top(56, out page).CentredLines(Region.GetExplain(won_), Palette.Sumi[1]);
        page.Top(16).Centred(best_, letters: Letters.Bold);
    }
}
