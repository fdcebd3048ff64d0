namespace form;

/// <summary>The roads that can be driven, each seen in its landscape, and what it asks for.</summary>
internal sealed class RoadsScreen() : Screen(SubForm.TYPE_SUGOROKU_SELECT)
{
    private const int DETAILS = 112;

    private readonly Written<int> turns_ = new(turns => LT("<0>ターン", turns));
    private readonly Choice roads_ = new() { ChoosesFirst = true, IsFree = true }, next_ = new();
    private SugorokuMapModel[] boards_ = [];
    private string[] results_ = [];
    private BoardPicture? picture_;
    private MapCamera? camera_;
    private int seen_ = -1;

    private SugorokuMapModel Board => boards_[roads_.Current];

    /// <summary>The one whose landscape and needs are seen.</summary>
    private SugorokuMapModel Shown => boards_[roads_.Shown];

    protected override int? Lesson => FixEvent.EV_SUGOROKU_FIRST_SELECT;

    protected override void Begin()
    {
        Form.ForceDraw();
        boards_ = [.. Hub.player_.GetRegion().sugoroku_.Where(board => board.find_ != 1)];
        results_ = [.. boards_.Select(board => LT("<0>点", Area.Figure(board.highScore_)))];
        // The first one that isn't won leads on.
        (roads_.Count, roads_.Current) = (boards_.Length, Math.Max(Array.FindIndex(boards_, board => board.clear_ != 0), 0));
        Look();
    }

    protected override void Update()
    {
        if (boards_.Length == 0)
        {
            Close();
            Say("選択できるマップがありません");
            return;
        }
        if (Hub.player_.fes_ != null)
        {
            Close();
            Say("フェスを開催中は<br>すごろくに参加できません");
            return;
        }
        roads_.Move(boards_.Length);
        next_.Move(1);
        Look();
        if (roads_.IsPressed || next_.IsPressed)
        {
            Show(new TruckScreen(Board));
        }
        else if (Back)
        {
            Close();
        }
    }

    protected override void Draw(Graphics g)
    {
        if (IsWide && picture_ != null)
        {
            picture_.DrawBeside(View(g), camera_!, Form.loopCounter_);
        }
        var page = Window(g, "町おこしすごろくに挑戦");
        var button = page.Bottom(Area.BUTTON, out page);
        var details = page.Bottom(DETAILS, out page);
        foreach (var row in page.Inset(0, 0, 0, Area.GAP).Paper().Rows(roads_, Area.ROW))
        {
            var line = row.Ground();
            line.Left(18, out line).Icon(boards_[row.Index].clear_ == 0 ? Icon.Tick : Icon.Truck);
            line.Text(results_[row.Index], Graphics.ANCHOR_RIGHT, Palette.Sumi[2]).Text(boards_[row.Index].name_, letters: row.IsChosen ? Letters.Bold : null);
        }
        if (boards_.Length > 0)
        {
            DrawDetails(details.Inset(0, 0, 0, Area.GAP), Shown);
            button.Buttons(next_, "次へ");
        }
    }

    /// <summary>The road that the list shows is seen beside it.</summary>
    private void Look()
    {
        if (boards_.Length > 0 && seen_ != roads_.Shown)
        {
            seen_ = roads_.Shown;
            (picture_, camera_) = Survey(Shown);
        }
    }

    private static (BoardPicture Picture, MapCamera Camera) Survey(SugorokuMapModel board)
    {
        var drive = Sugoroku.CreateMap(board.id_);
        var camera = drive.camera_;
        camera.SetScale(Zoom.LEAST);
        camera.SetCursor(drive.map_.viewX_ + drive.map_.viewW_ / 2, drive.map_.viewY_ + drive.map_.viewH_ / 2);
        return (new(drive), camera);
    }

    private void DrawDetails(Area page, SugorokuMapModel board)
    {
        page = page.Paper().Inset(3, 1, 3, 0);
        page.Top(Area.FIGURE, out page).Value("使用スタミナ", board.stamina_);
        page.Top(Area.FIGURE, out page).Value("行商活動時間", turns_.Of(board.turn_));
        page.Top(Area.FIGURE, out page).Value("カード使用回数", 10 + board.cardAdd_);
        BoardHazards.Draw(page.Top(Area.ROW, out page), "気候", board.weather_, RESWINDOW_SEB_SUGOROKU_ERR_BODY);
        BoardHazards.Draw(page.Top(Area.ROW, out page), "地形", board.terrin_, RESWINDOW_SEB_SUGOROKU_ERR_TIRE);
    }
}
