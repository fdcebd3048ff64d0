namespace form;

/// <summary>The ramen doctor analyses a bowl. It is used up, and the player gets research points, experience or items for it.</summary>
internal sealed class AnalysisScreen : Screen
{
    public const int POINTS = 0, EXPERIENCE = 1, ITEMS = 2;

    /// <summary>The steps: looking, thinking, more and more bowls, a flash, and what came of it.</summary>
    private const int LOOK = 0, THINK = 1, COPY = 2, FLASH = 3, RESULT = 4;

    private const int STEP_FRAMES = 20, RESULT_REST = 17, ITEMS_MAX = 7, POINTS_MAX = 999, BOWLS = 10;

    /// <summary>In percent of what is expected.</summary>
    private const int LEAST = 80, MOST = 120;

    /// <summary>The laboratory, and where in it the bowl stands.</summary>
    private const int ROOM_WIDTH = 180, ROOM_HEIGHT = 80, BOWL_X = 71, DOCTOR_X = 154;

    /// <summary>The paper below it, and what it is longer by for a list of items.</summary>
    private const int WORDS = 72, ITEMS_HEIGHT = 80;

    /// <summary>What shows in the doctor's balloon.</summary>
    private const int CURIOUS = 10, FOUND = 12, THINKS = 13, SORRY = 14;

    private readonly Vector<RamenRecipe> stock_;
    private readonly RamenRecipe bowl_;
    private readonly int yield_;
    private readonly ResourceManager room_ = new($"img_{SubForm.EVENT_LABO:00}.inf", $"seb_{SubForm.EVENT_LABO:00}.inf");
    private List<ItemData> won_ = [];
    private int amount_, effect_, frame_;
    private string words_ = "", total_ = "";

    /// <param name="stock">Where the bowl is taken from, unless it is on a menu.</param>
    /// <param name="yield">What it gives: one of the constants above.</param>
    public AnalysisScreen(Vector<RamenRecipe> stock, int index, int yield) : base(SubForm.TYPE_RAMEN_ANALYSIS_EVENT) =>
        (stock_, bowl_, yield_, RightKey) = (stock, stock?.Get(index)!, yield, AppData.SOFT_NONE);

    internal override bool CoversDesk => false;

    /// <summary>How many more points the player can have.</summary>
    public static int RoomForPoints => Hub.player_.GetResearchPointMax() - Hub.player_.GetResearchPoint();

    private bool IsHappy => Mode == RESULT && (yield_ == ITEMS || amount_ > 0);

    protected override void Begin() => room_.Load(1, AppData.RES_EVENT, 0);

    protected override void End() => room_.Dispose();

    protected override void Update()
    {
        frame_++;
        bool pressed = Pressed(Canvas.KEY_SELECT);
        if (Mode == RESULT)
        {
            if (pressed && frame_ > RESULT_REST && frame_ >= Hub.GetEffectMaxFrame(effect_))
            {
                Leave();
            }
            return;
        }
        int length = Mode switch { THINK => 2 * STEP_FRAMES, FLASH => Hub.GetEffectMaxFrame(RESEFFECT_SEB_GET_EFFECT), _ => STEP_FRAMES };
        if (pressed || frame_ > length)
        {
            (Mode, frame_) = (Mode + 1, 0);
            if (Mode == RESULT)
            {
                Decide();
            }
        }
    }

    /// <summary>The least and the most that a bowl gives.</summary>
    public static (int Least, int Most) GetGain(RamenRecipe bowl, bool points)
    {
        int middle = bowl.GetAnalysPoint(points);
        return (Limit(Lib.GetRatioValue(middle, LEAST, LEAST), points), Limit(Lib.GetRatioValue(middle, MOST, MOST), points));
    }

    private static int Limit(int amount, bool points) => points ? Math.Min(amount, Math.Min(POINTS_MAX, RoomForPoints)) : amount;

    private void Decide()
    {
        if (yield_ == ITEMS)
        {
            won_ = DrawLots(bowl_);
            won_.ForEach(item => item.Add(1));
            ShowResult(string.Join("<br>", won_.Select(item => LT("<0>ゲット", item.name_))), RESEFFECT_SEB_GET_EFFECT, RESSND_SE_KIRAN);
            return;
        }
        bool points = yield_ == POINTS;
        amount_ = Limit(Lib.GetRatioValue(bowl_.GetAnalysPoint(points), LEAST, MOST), points);
        total_ = Area.Gain(amount_);
        if (amount_ < 1)
        {
            ShowResult("解析に失敗しました", RESEFFECT_SEB_DESTRUCT_SMOKE, RESSND_SE_DESTRUCT);
            return;
        }
        string words = points ? LT("<0>を<1>ゲット", $"{Hub.player_.GetPointName(Player.POINT_RESOURCES)}\t{amount_}") : LT("経験値を<0>ゲット", Area.Figure(amount_));
        var (effect, sound) = (amount_ / (points ? 100 : 200)) switch
        {
            0 => (RESEFFECT_SEB_GET_EFFECT, RESSND_SE_KIRAN), 1 => (RESEFFECT_SEB_PARAM_UP_TRIPLE, RESSND_SE_DENKYU), _ => (RESEFFECT_SEB_TRIUMPH, RESSND_SE_YOROKOBI),
        };
        ShowResult(words, effect, sound);
    }

    private void ShowResult(string words, int effect, int sound)
    {
        (words_, effect_) = (words, effect);
        Hub.PlaySe(sound);
    }

    /// <summary>The better a bowl and the more of it was sold, the more items there are. Rare ones come seldom.</summary>
    public static List<ItemData> DrawLots(RamenRecipe recipe)
    {
        ItemData[] lots = [.. Hub.itemList_.Where(item => item.fortuneRatio_ > 0)];
        bool bonus = Hub.player_.checkWeeklyBonus(WeeklyBonus.TYPE_OMIKUJI_ADD);
        int average = Enumerable.Range(0, RamenRecipe.PARAM_LIST.Length).Sum(recipe.GetParam) / RamenRecipe.PARAM_LIST.Length;
        int draws = Math.Min(recipe.GetAnalysisLv() + Math.Min((bonus ? 3 : 1) + average / 150, bonus ? 7 : 5), ITEMS_MAX);
        var won = new List<ItemData>();
        for (int rest = lots.Length * 1000; won.Count < draws && rest > 0; rest--)
        {
            var item = lots[Lib.Random(lots.Length)];
            if (Lib.Chance(item.fortuneRatio_))
            {
                won.Add(item);
            }
        }
        return won;
    }

    private void Leave()
    {
        ZanvoService.Count("analysisrecipe");
        if (bowl_.parent_ is { } shop)
        {
            shop.menu_.RemoveElement(bowl_);
            bowl_.parent_ = null;
        }
        stock_.RemoveElement(bowl_);
        Close();
        if (yield_ == POINTS)
        {
            Hub.player_.AddResearchPoint(Math.Max(amount_, 0));
        }
        else if (yield_ == EXPERIENCE && amount_ > 0)
        {
            Show(new ExperienceScreen(amount_));
        }
    }

    protected override void Draw(Graphics g)
    {
        GameView.GetInstance().AddTouch(GameView.ID_KEYCLICK);
        var page = Sheet(g, "解析所", Area.WINDOW + ROOM_HEIGHT + WORDS + (yield_ == ITEMS ? ITEMS_HEIGHT : 0));
        var room = page.Top(ROOM_HEIGHT + 2, out page).Middle(ROOM_WIDTH, ROOM_HEIGHT);
        room_.DrawSeb(g, room.X, room.Y, RESEVENT_SEB_BACK);
        room.Clip();
        DrawDoctor(room);
        if (Mode == RESULT)
        {
            DrawResult(room);
        }
        else
        {
            DrawBowls(room);
        }
        g.PopClip();
        var paper = page.Inset(0, 6, 0, 0).Paper();
        paper.Top(18, out paper).Centred(bowl_.name_, letters: Letters.Bold);
        if (Mode == RESULT)
        {
            paper.Top(Math.Min(6 * frame_, paper.Height)).Clip();
            paper.Inset(6).CentredLines(words_, letters: Letters.Bold);
            g.PopClip();
        }
        else
        {
            paper.CentredLines(Mode == LOOK ? "どれどれ…" : "ふむ、ふむふむ！", Palette.Sumi[1]);
        }
        if (Mode == RESULT && frame_ > RESULT_REST)
        {
            Hub.resCom_.DrawSeb(g, paper.X + paper.Width - 14, paper.Y + paper.Height - 14, RESCOM_SEB_PUSH_BLINK);
        }
    }

    private void DrawDoctor(Area room)
    {
        Hub.resWindow_.DrawSeb(room.G, room.X + DOCTOR_X, room.Y + 78, IsHappy ? RESWINDOW_SEB_DR_RAMEN_HAPPY : RESWINDOW_SEB_DR_RAMEN_WAIT, IsHappy ? 0 : Form.loopCounter_ / 4);
        int balloon = Mode switch
        {
            LOOK => CURIOUS, THINK when frame_ < STEP_FRAMES => THINKS, RESULT when !IsHappy => SORRY, RESULT when frame_ < 16 => FOUND, _ => -1,
        };
        if (balloon >= 0)
        {
            // A long word ends at the wall.
            int middle = Math.Min(DOCTOR_X - 7, ROOM_WIDTH - 2 - BalloonData.WidthOf(room.G, balloon) / 2);
            BalloonData.DrawFukidashi(room.G, balloon, room.X + middle, room.Y + 36);
        }
    }

    /// <summary>The bowl sways; under the doctor's eyes it becomes many.</summary>
    private void DrawBowls(Area room)
    {
        var g = room.G;
        int copies = Mode < COPY ? 1 : Mode == COPY ? Graph.Easing(1, BOWLS, STEP_FRAMES, frame_, 0) : BOWLS;
        for (int i = 0; i < copies; i++)
        {
            int spread = i * 3 * (i % 2 == 0 ? 1 : -1), sway = (int)(4 * Lib.Sin(6 * Form.loopCounter_ + 36 * i));
            if (i > 1)
            {
                g.SetRenderMode(Graphics.OP_ADD, 24, 255);
            }
            Lib.BeginScale(g, room.X + BOWL_X + spread, room.Y + 20 + sway, .5f);
            bowl_.Draw(g, 0, 90);
            Lib.EndScale(g);
            Lib.ClearAlpha(g);
        }
        if (Mode == FLASH)
        {
            Lib.DrawScaleSeb(g, Hub.resEffect_, room.X + BOWL_X, room.Y + 42, RESEFFECT_SEB_GET_EFFECT, Hub.GetEffectMaxFrame(RESEFFECT_SEB_GET_EFFECT) - frame_, 2);
        }
    }

    /// <summary>What was found rises out of the bowl.</summary>
    private void DrawResult(Area room)
    {
        int way = Math.Min(frame_ * 256, 4096), y = room.Y + Lib.Bezier(45, -10, 32, way);
        for (int i = 0; i < won_.Count; i++)
        {
            won_[i].DrawIcon(room.G, room.X + Lib.Bezier(59, 59, BOWL_X - 11 * won_.Count + 22 * i, way), y);
        }
        if (amount_ > 0)
        {
            var gain = new Area(null, room.G, room.X + BOWL_X - 30, y, 60, 20);
            gain.Left(20).Icon(yield_ == POINTS ? Icon.Flask : Icon.Star);
            gain.Inset(22, 0, 0, 0).Text(total_, letters: Letters.Figures);
        }
        Hub.DrawEffect(room.G, room.X + BOWL_X, room.Y + 42, effect_, frame_);
    }
}
