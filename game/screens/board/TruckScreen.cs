namespace form;

/// <summary>The player's truck before it sets out: its parts, and how it will bear the road.</summary>
internal sealed class TruckScreen(SugorokuMapModel? board = null) : Screen
{
    private const int PART = 34, FIGURES = 44;

    /// <summary>Upright the parts stand in two columns below the truck.</summary>
    private const int SMALL_PART = 20, PICTURE = 137, HAZARD = 16, SIGN = 108;

    private readonly Choice parts_ = new(), next_ = new() { IsQuiet = true };
    private TruckPicture? picture_;

    private static CarData Truck => Hub.player_.carData_;

    protected override void Begin()
    {
        Form.ForceDraw();
        picture_ = new();
    }

    protected override void End() => picture_?.Dispose();

    protected override void Update()
    {
        parts_.Move(CarParts.TYPE_LIST.Length);
        next_.Move(1);
        if (parts_.IsPressed)
        {
            Show(new PartsScreen(parts_.Current, picture_));
        }
        else if (next_.IsPressed)
        {
            Enter();
        }
        else if (Back)
        {
            Close();
        }
    }

    protected override void Draw(Graphics g)
    {
        if (IsWide)
        {
            picture_!.DrawBeside(View(g), parts_, Form.loopCounter_);
        }
        var page = Window(g, "すごろくカーの設定をしましょう");
        var button = page.Bottom(Area.BUTTON, out page);
        if (!IsWide)
        {
            var garage = page.Top(PICTURE, out page);
            picture_!.DrawInside(garage, parts_, Form.loopCounter_);
            DrawRoad(garage.Inset(0, 4, 4, 0).Right(SIGN).Top(2 * HAZARD + 2).Plate(Palette.Cedar[0], Palette.Cream[4]), HAZARD);
        }
        else
        {
            DrawRoad(page.Top(2 * Area.ROW, out page), Area.ROW);
        }
        parts_.Columns = IsWide ? 1 : 2;
        int height = IsWide ? PART : SMALL_PART;
        foreach (var row in page.Inset(0, Area.GAP, 0, 0).Top(CarParts.TYPE_LIST.Length / parts_.Columns * height + 4, out page).Paper().Rows(parts_, height))
        {
            var line = row.Ground();
            line.Left(22, out line).Picture(Hub.resWindow_, RESWINDOW_SEB_SUGOROKU_CAR_ICON, row.Index);
            if (IsWide)
            {
                line.Left(50, out line).Text(CarParts.TYPE_LIST[row.Index], color: Palette.Sumi[1]);
            }
            line.Text(Truck.getModel(row.Index).name_, letters: Letters.Bold);
        }
        DrawFigures(page.Inset(0, Area.GAP, 0, 0), Truck.getStock(), Truck.getFuel(), Truck.getConsume(), Truck.getDice());
        // By keys Enter opens the part that they are on.
        button.Item(next_, 0).Button("次へ", isNext: !GameView.ShowsKeys);
    }

    /// <summary>What the truck has to bear. Upright it stands on a sign that hangs in the garage.</summary>
    private void DrawRoad(Area place, int line)
    {
        BoardHazards.Draw(place.Top(line, out place), "気候", board!.weather_, RESWINDOW_SEB_SUGOROKU_ERR_BODY, static hazard => Truck.checkBodyResistant(hazard));
        BoardHazards.Draw(place.Top(line), "地形", board.terrin_, RESWINDOW_SEB_SUGOROKU_ERR_TIRE, static hazard => Truck.checkTireResistant(hazard));
    }

    /// <summary>What a truck or a part of it adds up to.</summary>
    internal static void DrawFigures(Area page, int stock, int fuel, int consume, int dice)
    {
        page = page.Top(FIGURES).Paper().Inset(3, 0, 3, 0);
        page.Cell(0, 2, 2, 4).Value("在庫", stock);
        page.Cell(1, 2, 2, 4).Value("ガソリン", fuel);
        page.Cell(2, 2, 2, 4).Value("サイコロ", Area.Gain(dice));
        page.Cell(3, 2, 2, 4).Value("消費", consume);
    }

    private new void Enter()
    {
        if (Truck.getFuel() < Truck.getConsume())
        {
            Say("ガソリンタンクの容量より<br>消費量が上回っています");
        }
        else
        {
            Show(new EntryScreen(new BoardEntry(board!)), SetOut);
        }
    }

    /// <summary>The bowl has been entered, or the player thinks better of it.</summary>
    private void SetOut(MyFormBase entry)
    {
        if (entry.result_ != 0)
        {
            return;
        }
        Sugoroku.Start(board!);
        Hub.RemoveAllSubForms();
        AppData.Push(new BoardScreen());
        Hub.eventList_[FixEvent.EV_SUGOROKU_START].ExeEvent();
    }
}
