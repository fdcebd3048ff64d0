namespace form;

/// <summary>
/// A bowl is done: one sheet tells all that was learnt. The first press fills it, the second one closes it. The player and what the bowl was
/// made of have their experience as it opens.
/// </summary>
internal sealed class ResultScreen : KitchenScreen
{
    private const int TELL = 10, ROW = 36, LOW_ROW = 29, SHEET_TOP = 84, LOWEST = 360, KEYS = 31, GUEST_FOOT = 126, STAR_FRAMES = 12, FOUND = 3;

    private static readonly int[] seats_ = [44, 116, 284, 356];

    private readonly List<(string Name, string Kind, Icon Icon)> found_ = [];

    private MaterialGain[] gains_ = [];
    private string[] growth_ = [];
    private GreatBowl picture_ = null!;
    private Customer[] guests_ = [];
    private RankGain rank_ = null!;
    private int frame_;

    /// <param name="experience">What each gains.</param>
    public ResultScreen(int experience, RamenRecipe bowl) : base(SubForm.TYPE_ADD_ALL_EXP) => (Experience, Bowl, RightKey) = (experience, bowl, AppData.SOFT_KANRYOU);

    internal override int MainKey => 1;

    internal override bool MayLeave => true;

    private RamenRecipe Bowl { get; }

    private int Experience { get; }

    private bool IsFull => frame_ > TELL + MaterialGain.FRAMES;

    protected override void Begin()
    {
        base.Begin();
        picture_ = new(Stage, Player.GetMainShopInfo().GetBowl());
        guests_ = [.. Player.GetPrefecture().GetEnableCustomer().Take(seats_.Length)];
        gains_ = [.. MaterialGain.OfNoodles(Bowl, Experience), .. MaterialGain.OfSoup(Bowl, Experience)];
        growth_ = new string[gains_.Length];
        rank_ = new(Experience);
        FindNews();
    }

    protected override void Announce() => Hub.PlaySe(RESSND_SE_KIRAN_2);

    protected override void Update()
    {
        bool pressed = Enter || PressedMain;
        if (IsFull)
        {
            if (pressed)
            {
                Leave();
            }
            return;
        }
        if (pressed)
        {
            BeginPage();
        }
        for (int last = pressed ? TELL + MaterialGain.FRAMES + 1 : frame_ + 1; frame_ < last;)
        {
            Rise(++frame_ - TELL);
        }
    }

    /// <summary>Lets the gauges rise.</summary>
    private void Rise(int frame)
    {
        if (frame is < 1 or > MaterialGain.FRAMES)
        {
            return;
        }
        rank_.Show(frame);
        if (frame == MaterialGain.FRAMES)
        {
            TellGrowth();
        }
    }

    private void TellGrowth()
    {
        for (int i = 0; i < gains_.Length; i++)
        {
            var gain = gains_[i];
            int best = 0;
            for (int figure = 1; figure < gain.Labels.Length; figure++)
            {
                best = gain.GetChange(figure) > gain.GetChange(best) ? figure : best;
            }
            growth_[i] = gain.Levels > 0 && gain.GetChange(best) > 0 ? $"{LT(gain.Labels[best])} +{gain.GetChange(best)}"
                : gain.Material.IsLvMax() ? LT("最高レベル") : LT("あと <0>", gain.Material.GetNextExp());
        }
    }

    /// <summary>What the bowl is known for from now on.</summary>
    private void FindNews()
    {
        int match = Player.CheckCompati(Bowl.noodles_, Bowl.soup_);
        if (match >= 2)
        {
            found_.Add((LT("スープと麺"), LT(BowlScreen.Friendship(match)), Icon.Heart));
        }
        foreach (var skill in Bowl.toppingSkill_)
        {
            found_.Add((LT(skill.name_), LT("スキル"), Icon.Star));
        }
    }

    private void Leave()
    {
        Close();
        if (rank_.Ranks > 0 && BonusesScreen.HasOffer)
        {
            Suggest(new BonusesScreen());
        }
    }

    protected override void Draw(Graphics g)
    {
        Stage.Measure(View(g));
        DrawScene(g);
        var view = View(g);
        // The higher the view, the more is seen of the bowl.
        var window = view.Inset(4, SHEET_TOP + Math.Clamp(view.Height - LOWEST, 0, KitchenStage.UPRIGHT - SHEET_TOP), 4, 2);
        if (IsWide)
        {
            var desk = view.Right(surface.Desk.WIDTH + 2);
            desk.Fill(Palette.Cedar[1]);
            desk.Left(1).Fill(Palette.Cedar[0]);
            window = desk.Inset(4, 3, 2, KEYS);
        }
        else
        {
            view.Inset(0, KitchenStage.UPRIGHT, 0, 0).Fill(Palette.Cedar[1]);
        }
        DrawSheet(window.Window("学んだこと"));
        DrawStars(g, window);
        GameView.GetInstance().AddTouch(GameView.ID_KEYCLICK);
    }

    private void DrawScene(Graphics g)
    {
        Stage.Enter(false);
        Stage.DrawRoom(lanterns: [37, 377]);
        for (int i = 0; i < guests_.Length; i++)
        {
            Stage.DrawGuest(guests_[i], Stage.Inside(seats_[i]), GUEST_FOOT, i == 1 ? Customer.HEAD_WOW : Customer.HEAD_SMILE, Frame);
        }
        Stage.DrawClerk(200, GUEST_FOOT - 2, Customer.HEAD_SMILE, Frame);
        Stage.DrawLedge();
        Stage.DrawHands(200, 22);
        if (IsWide)
        {
            DrawCloth(g);
        }
        Stage.Leave();
        Stage.Enter(true);
        Stage.DrawCounter();
        picture_.DrawMat();
        picture_.Draw(Bowl.mainType_, Bowl.soup_, Bowl.noodles_);
        picture_.DrawToppings(Bowl);
        picture_.DrawSteam(Bowl.mainType_, 88, 196, Frame, 0);
        picture_.DrawSteam(Bowl.mainType_, 314, 196, Frame, 3);
        Stage.Leave();
    }

    /// <summary>The red cloth drops when the last topping lies. Upright there is no room above the heads.</summary>
    private void DrawCloth(Graphics g)
    {
        int late = Math.Max(0, 6 - Form.update_) * -9;
        var cloth = new Area(null, g, 102, 5 + late, 196, 38);
        cloth.Top(3).Fill(Palette.Cedar[3]);
        var red = cloth.Inset(4, 3, 4, 0);
        red.Fill(Palette.Shu[1]);
        red.At(0, red.Height - 6, red.Width, 1).Fill(Palette.Shu[3]);
        red.Bottom(1).Fill(Palette.Shu[0]);
        int width = 2 * Hub.resWindow_.seb[RESWINDOW_SEB_COMPLETE].GetBRect(0).Width;
        Lib.DrawScaleSeb(g, Hub.resWindow_, 200 - width / 2, 10 + late, RESWINDOW_SEB_COMPLETE, 0, 2);
    }

    private void DrawSheet(Area page)
    {
        rank_.Draw(page.Top(RankGain.HEIGHT, out page));
        page = page.Inset(0, 4, 0, 0);
        int rows = (gains_.Length + 1) / 2, height = rows > 4 || !IsWide ? LOW_ROW : ROW;
        var materials = page.Top(rows * height, out page);
        for (int i = 0; i < gains_.Length; i++)
        {
            DrawMaterial(materials.At(i % 2 * (page.Width / 2 + 1), i / 2 * height, page.Width / 2 - 1, height), i);
        }
        for (int i = 0; i < Math.Min(found_.Count, FOUND) && page.Height >= Area.SLIP + 3; i++)
        {
            var (name, kind, icon) = found_[i];
            var slip = page.Inset(0, 4, 0, 0).Top(Area.SLIP);
            slip.Slip(name).Icon(icon);
            slip.Inset(0, 0, 7, 0).Text(kind, Graphics.ANCHOR_RIGHT, Palette.Shu[1]);
            page = page.Inset(0, Area.SLIP + 4, 0, 0);
        }
    }

    private void DrawMaterial(Area row, int index)
    {
        var gain = gains_[index];
        bool isUp = IsFull && gain.Levels > 0;
        if (isUp)
        {
            row.Inset(0, 0, 0, 1).Fill(Palette.Amber[4]);
        }
        row.Bottom(1).Fill(isUp ? Palette.Amber[2] : Palette.Cream[2]);
        DrawGoods(row.Left(24), gain.Material);
        var words = row.Inset(26, 1, 2, 1);
        words.Top(13).Text(gain.Material.name_, letters: isUp ? Letters.Bold : null);
        words.At(0, 11, words.Width, 13).Text(LevelOf(gain.Material.lv_ - (IsFull ? 0 : gain.Levels)), Graphics.ANCHOR_RIGHT, isUp ? Palette.Shu[1] : null, Letters.Bold);
        var (before, now) = gain.GetWay(Math.Clamp(frame_ - TELL, 0, MaterialGain.FRAMES));
        Growth(words.At(0, 14, words.Width - 26, 6), before, now);
        if (row.Height >= ROW)
        {
            words.Bottom(12).Text(growth_[index] ?? "", color: isUp ? Palette.Leaf[1] : Palette.Sumi[2], letters: Letters.Small);
        }
    }

    /// <summary>Stars leave the soup and fly to the sheet on a bow.</summary>
    private void DrawStars(Graphics g, Area window)
    {
        if (IsFull)
        {
            return;
        }
        var (x, y) = Stage.ToView(214, 190, true);
        for (int star = 0; star < 10; star++)
        {
            int age = frame_ - 2 * star;
            if (age is > 0 and < STAR_FRAMES)
            {
                int toX = window.X + 16 + star % 2 * 110, toY = window.Y + 44 + star / 2 * 34, way = age * 4096 / STAR_FRAMES;
                new Area(null, g, Lib.Bezier(x, (x + toX) / 2, toX, way) - 7, Lib.Bezier(y, Math.Min(y, toY) - 60, toY, way) - 7, 14, 14).Icon(Icon.Star);
            }
        }
    }
}
