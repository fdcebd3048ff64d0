namespace form;

/// <summary>The end of a drive: the flaps unroll as far as the scores reach, the winner's last, and the player counts what it has brought.</summary>
internal sealed class BoardResultScreen(Sugoroku? game = null) : Screen(SubForm.TYPE_SUGOROKU_RESULT)
{
    private const int UNROLL = 40, COUNT = 20, FLAP = 78, LEAST = 46, MOST = 190, DONE = UNROLL + 2 * COUNT;

    /// <summary>The picture on an upright page, and its flaps.</summary>
    private const int PICTURE = 78, SMALL_FLAP = 44;

    private static readonly int[][] colors_ = [Palette.Shu, Palette.Indigo, Palette.Leaf, Palette.Amber];

    private readonly Choice next_ = new();
    private SugorokuResult result_ = null!;
    private BoardPicture picture_ = null!;
    private string place_ = "";
    private bool isRecord_;
    private int frame_, best_;

    protected override void Begin()
    {
        (result_, picture_) = (new(game!), new(game!));
        best_ = Math.Max(game!.cars_.Max(car => car.score_), 1);
        place_ = BoardTexts.OfPlace(result_.Rank);
        isRecord_ = result_.Score > game!.GetModel().highScore_;
    }

    protected override void Update()
    {
        next_.Move(1);
        frame_++;
        if (Enter || Back)
        {
            if (frame_ < DONE)
            {
                frame_ = DONE;
            }
            else
            {
                Finish();
            }
        }
    }

    protected override void Draw(Graphics g)
    {
        var view = View(g);
        if (IsWide)
        {
            picture_.DrawBeside(view, game!.camera_, frame_);
            DrawFlaps(view.At(0, 0, view.Width - surface.Desk.WIDTH, view.Height), FLAP, MOST);
        }
        var page = Window(g, "結果発表");
        var button = page.Bottom(Area.BUTTON, out page);
        if (!IsWide)
        {
            DrawPicture(page.Top(PICTURE, out page));
        }
        page.Top(IsWide ? 34 : 24, out page).Centred(place_, letters: Letters.Figures);
        page = page.Inset(0, 0, 0, Area.GAP).Paper().Inset(4, 2, 4, 2);
        page.Top(24, out page).Inset(0, 4, 0, 0).Value("得点", Counted(result_.Score, 0));
        page.Top(24, out page).Inset(0, 4, 0, 0).Value("売上", Counted(result_.Sales, 1));
        page.Top(24, out page).Inset(0, 4, 0, 0).Value("お金", Counted(result_.Money, 1));
        page.Top(24, out page).Inset(0, 4, 0, 0).Value("魂ポイント", Counted(result_.Points, 1));
        if (isRecord_ && frame_ >= DONE)
        {
            page.Top(30).Centred("新記録!!", Palette.Shu[1], Letters.Figures);
        }
        button.Buttons(next_, "次へ");
    }

    private long Counted(int value, int part) => Graph.Easing(0, value, COUNT, frame_ - UNROLL - part * COUNT, 80);

    /// <summary>The flaps before the sea, where there is no room for the land.</summary>
    private void DrawPicture(Area picture)
    {
        var g = picture.G;
        g.PushClip(picture.X, picture.Y, picture.Width, picture.Height);
        AppData.GetInstance().resSugorokuParts_.DrawSeb(g, picture.X, picture.Y, RESSUGOROKU_PARTS_SEA);
        DrawFlaps(picture, SMALL_FLAP, picture.Height - 6);
        g.PopClip();
        picture.Outline(Palette.Cedar[0]);
    }

    private void DrawFlaps(Area scene, int width, int most)
    {
        foreach (var car in game!.cars_)
        {
            DrawFlap(scene, car, width, most);
        }
    }

    /// <summary>The last one unrolls first.</summary>
    private void DrawFlap(Area scene, Car car, int width, int most)
    {
        int count = game!.cars_.Size(), best = best_;
        int late = (count - 1 - car.rank_) * UNROLL / count, full = LEAST + (most - LEAST) * car.score_ / best;
        int height = Graph.Easing(0, full, UNROLL / count, frame_ - late, 80), color = picture_.ColorOf(car);
        int[] ramp = colors_[color % colors_.Length];
        var flap = scene.At((scene.Width - count * (width + 8) + 8) / 2 + car.rank_ * (width + 8), 0, width, height);
        flap.Fill(ramp[1]);
        flap.Inset(1, 0, 1, 1).Fill(ramp[2]);
        if (height > LEAST - 2)
        {
            flap.Inset(1, height - 5, 1, 3).Fill(car.isPlayer() ? Palette.Amber[3] : ramp[4]);
            flap.At(0, height - 42, width, 18).Picture(AppData.GetInstance().resSugorokuParts_, RESSUGOROKU_PARTS_TRUCK_ICON, color);
            flap.At(0, height - 22, width, 14).Centred(Area.Figure(car.score_), Palette.Cream[4], Letters.Figures);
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
            Hub.eventList_[FixEvent.EV_SUGOROKU_FIRST_LOSE].ExeEvent();
        }
        if (!Hub.CheckMedalItem(MedalItem.TYPE_SUGOROKU_CONFIG))
        {
            Hub.StartEvent(FixEvent.EV_SUGOROKU_FIRST_END);
        }
        if (isFirstWin)
        {
            Hub.eventList_.At(board.clearEvent_)?.ExeEvent();
            if (prefecture != null)
            {
                AppData.Push(new FoundScreen(new PlaceNews(prefecture)));
            }
        }
        // The last one is seen first: the player learns from it, then those who cooked.
        AppData.Push(EventGrowthScreen.After(Clerk.EVENT_SUGOROKU));
        AppData.Push(new ExperienceScreen(result_.Experience));
        Hub.AutoSave();
    }
}
