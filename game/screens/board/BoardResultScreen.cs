namespace form;

/// <summary>The end of a drive: on the stage of the contests one truck after the other lands on its step, the winner last, and the player counts what it has brought.</summary>
internal sealed class BoardResultScreen(Sugoroku? game = null) : Screen(SubForm.TYPE_SUGOROKU_RESULT)
{
    private const int LAND = 40, COUNT = 20, DONE = LAND + 2 * COUNT;

    /// <summary>The row of the hall's picture where the steps end.</summary>
    private const int FOOT = 262;

    /// <summary>The height of the stage on an upright page.</summary>
    private const int PICTURE = 96;

    private const float SMALL = 2f / 3;

    /// <summary>From how high a truck falls, and how many small papers fly for the player's first place.</summary>
    private const int SKY = 260, PAPERS = 70;

    /// <summary>The steps by places, from the foot of the middle one; whoever is fourth stands beside them.</summary>
    private static readonly (int X, int Y)[] steps_ = [(0, -54), (-88, -38), (88, -28), (166, 4)];

    private static readonly int[][] papers_ = [Palette.Amber, Palette.Teal, Palette.Sakura, Palette.Leaf, Palette.Cream];

    private readonly Choice next_ = new();
    private SugorokuResult result_ = null!;
    private ResourceManager? pictures_;

    /// <summary>Of the trucks, in the order of the game.</summary>
    private int[] colors_ = [];
    private string place_ = "", takings_ = "売上金";
    private bool isRecord_;
    private int frame_;

    protected override void Begin()
    {
        result_ = new(game!);
        colors_ = [.. game!.cars_.Select(new BoardPicture(game).ColorOf)];
        pictures_ = new();
        pictures_.Load(1, AppData.RES_CONTEST, 0);
        place_ = BoardTexts.OfPlace(result_.Rank);
        takings_ = result_.Rank == 0 ? takings_ : LT("売上金（<0>分の1）", result_.Rank + 1);
        int best = game!.GetModel().highScore_;
        isRecord_ = result_.Score > best && (result_.Rank == 0 || best > 0);
    }

    protected override void End() => pictures_?.Dispose();

    protected override void Update()
    {
        next_.Move(1);
        bool isPressed = Enter || Back;
        int before = frame_;
        frame_ = isPressed ? Math.Max(frame_ + 1, DONE) : frame_ + 1;
        PlaySounds(before);
        // Whoever still hurries the last truck reads the result all the same.
        if (isPressed && before >= DONE + READS)
        {
            Finish();
        }
    }

    /// <summary>Each truck thuds on its step, and the last one is welcomed.</summary>
    private void PlaySounds(int before)
    {
        if (before < LAND && frame_ >= LAND)
        {
            Hub.PlayFanfare(result_.Rank == 0 ? RESSND_SE_YOROKOBI : RESSND_SE_KIRAN_2);
        }
        else if (frame_ < LAND && frame_ % (LAND / colors_.Length) == 0)
        {
            Hub.PlaySe(RESSND_SE_SECCHI);
        }
    }

    protected override void Draw(Graphics g)
    {
        var view = View(g);
        if (IsWide)
        {
            view.Desk(out var scene);
            DrawStage(scene);
            scene.Right(2).Fill(Palette.Cedar[0]);
        }
        var page = Window(g, "結果発表");
        var button = page.Bottom(Area.BUTTON, out page);
        if (!IsWide)
        {
            var picture = page.Top(PICTURE, out page);
            DrawSteps(picture, picture.Height - 16, SMALL);
            picture.Outline(Palette.Cedar[0]);
        }
        int row = IsWide ? 24 : 18;
        var place = page.Top(IsWide ? 34 : 22, out page).Centred(place_, letters: Letters.Figures);
        if (isRecord_ && frame_ >= DONE)
        {
            place.Inset(0, 0, 6, 0).Text("新記録!!", Graphics.ANCHOR_RIGHT, Palette.Shu[1], Letters.Figures);
        }
        page = page.Inset(0, 0, 0, Area.GAP).Paper().Inset(4, 2, 4, 2);
        Row("得点", Area.Figure(Counted(result_.Score, 0)));
        Row("売上", Area.Figure(Counted(result_.Sales, 1)));
        Row(Get.GetThing(result_.Points) ?? "売上の魂ポイント", Area.Figure(Counted(result_.Points.Number, 1)));
        Row(takings_, Area.Sum(Counted(result_.Money, 1)));
        if (result_.Found > 0)
        {
            Row("道で手に入れたお金", Area.Sum(result_.Found));
        }
        Row("所持金", Area.Sum(Hub.player_.GetMoney() + Counted(result_.Money, 1)));
        button.Buttons(next_, "次へ");

        void Row(string name, string value) => page.Top(row, out page).Inset(0, (row - 18) / 2, 0, 0).Value(name, value);
    }

    private long Counted(int value, int part) => Graph.Easing(0, value, COUNT, frame_ - LAND - part * COUNT, 80);

    private void DrawStage(Area scene)
    {
        int audience = scene.Height - ContestHall.AUDIENCE, foot = audience - 18, jumps = frame_ >= LAND ? frame_ / 5 % 2 : 0;
        scene.Clip();
        ContestHall.DrawSides(pictures_!, scene, foot - FOOT, 1, jumps);
        DrawSteps(scene, foot, 1);
        scene.Top(Math.Max(foot - FOOT, 0)).Cloth();
        if (result_.Rank == 0 && frame_ >= LAND)
        {
            DrawPapers(scene.Top(audience));
        }
        ContestHall.DrawAudience(pictures_!, scene, scene.Width / 2 - ContestHall.WIDTH / 2, jumps);
        scene.G.PopClip();
        scene.At((scene.Width - 220) / 2, 6, 220, 26).Heading(game!.GetModel().name_);
    }

    /// <param name="foot">Where the steps end, from the upper edge.</param>
    private void DrawSteps(Area scene, int foot, float scale)
    {
        using (new SmallView(scene, scene.Width / 2, foot, scale))
        {
            pictures_!.DrawSeb(scene.G, -ContestHall.WIDTH / 2, -FOOT, RESCONTEST_HALL, 1);
            pictures_.DrawSeb(scene.G, 0, 0, RESCONTEST_PODIUM);
            for (int i = 0; i < colors_.Length; i++)
            {
                DrawTruck(scene.G, game!.cars_.Get(i), colors_[i]);
            }
        }
        for (int i = 0; i < colors_.Length; i++)
        {
            var car = game!.cars_.Get(i);
            if (GetLanding(car) >= LAND / colors_.Length)
            {
                var score = scene.At(scene.Width / 2 + (int)(steps_[car.rank_].X * scale) - 23, foot + 1, 46, 14);
                score.Plate(Palette.Cedar[0], car.isPlayer() ? Palette.Amber[3] : Palette.Cream[4]).Centred(Area.Figure(car.score_), letters: Letters.Figures);
            }
        }
    }

    /// <summary>For how long a truck has been falling: the last one begins.</summary>
    private int GetLanding(Car car) => frame_ - (colors_.Length - 1 - car.rank_) * LAND / colors_.Length;

    private void DrawTruck(Graphics g, Car car, int color)
    {
        int since = GetLanding(car);
        if (since > 0)
        {
            var (x, y) = steps_[car.rank_];
            int high = Graph.Easing(SKY, 0, LAND / colors_.Length, since, 80), hop = car.isPlayer() && frame_ >= LAND ? frame_ / 5 % 2 * 3 : 0;
            AppData.GetInstance().resSugorokuParts_.DrawSeb(g, x, y - high - hop, RESSUGOROKU_PARTS_TRUCK_UP + 1, 2 * color + frame_ / 8 % 2);
        }
    }

    private void DrawPapers(Area scene)
    {
        for (int i = 0; i < PAPERS; i++)
        {
            int x = Math.Abs(i * 97 + frame_ / 3 * (i % 3 - 1)) % scene.Width, y = (i * 61 + frame_ * (1 + i % 2)) % (scene.Height - 4);
            scene.At(x, y, 2 + i % 2, 3 - i % 2).Fill(papers_[i % papers_.Length][3]);
        }
    }

    /// <summary>Gives the rewards; what they open is shown one after the other.</summary>
    private void Finish()
    {
        var board = game!.GetModel();
        var prefecture = result_.GetOpenedPrefecture();
        bool isFirstWin = result_.Take(), isLost = result_.Rank > 0;
        Hub.player_.sugoroku_ = null;
        Hub.RemoveAllSubForms();
        if (isLost)
        {
            // A richer bowl or another engine doesn't help a team that can't cook what it sells.
            TellFirst(new BoardEntry(board).IsTooHard ? FixEvent.EV_FIRST_DIFFICLUT_MENU : FixEvent.EV_SUGOROKU_FIRST_LOSE);
        }
        if (!Hub.CheckMedalItem(MedalItem.TYPE_SUGOROKU_CONFIG))
        {
            Hub.StartEvent(FixEvent.EV_SUGOROKU_FIRST_END);
        }
        if (isFirstWin)
        {
            if (prefecture != null)
            {
                AppData.Push(new FoundScreen(new PlaceNews(prefecture)));
            }
            // Whoever has just driven there tells of the place before its page offers to move.
            Hub.eventList_.At(board.clearEvent_)?.ExeEvent();
        }
        // The last one is seen first: the player learns from it, then those who cooked.
        AppData.Push(EventGrowthScreen.After(Clerk.EVENT_SUGOROKU));
        AppData.Push(new ExperienceScreen(result_.Experience));
        Hub.AutoSave();
    }
}
