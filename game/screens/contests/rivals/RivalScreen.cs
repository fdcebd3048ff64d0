namespace form;

/// <summary>A rival's shop: who runs it, what it serves and takes from the player's bowls, and how long it can hold out. A battle can be offered.</summary>
internal sealed class RivalScreen(StoreInfo shop) : Screen(SubForm.TYPE_RIVAL_STORE_INFO)
{
    /// <summary>The picture needs this much; where there is room it gets more.</summary>
    private const int SCENE = 108, CAPTION = 12, STAFF = 18, EFFECT = 15;

    /// <summary>Where the owner's feet would be, and the table's edge before him at least.</summary>
    private const int OWNER = 96, TABLE = 82;

    /// <summary>How many heads show whom the guests prefer.</summary>
    private const int HEADS = 4;

    /// <summary>How far the owner's hair reaches; what he says stays beside it.</summary>
    private const int HAIR = 68;

    private readonly Choice dishes_ = new(), battle_ = new() { IsQuiet = true };
    private ResourceManager? pictures_;

    /// <summary>What the player was looking at.</summary>
    private (int X, int Y) before_;

    /// <summary>What each dish does to the player's bowls, and who does what.</summary>
    private string[] effects_ = [], staff_ = [];

    /// <summary>What there is to say of him.</summary>
    private string caption_ = "";

    private static Player Player => Hub.player_;

    private StoreInfo Shop => shop;

    private EnemyStoreModel Rival => Shop.Rival.GetModel();

    private Vector<EnemyStoreModel.Menu> Menu => Shop.Rival.menu_;

    protected override int? Lesson => FixEvent.EV_RIVAL_FIRST_TOUCH;

    protected override void Begin()
    {
        pictures_ = RivalPictures.Load();
        Focus = battle_;
        Hub.frmGame_.RestCursor();
        before_ = (Player.GetCursor()[0], Player.GetCursor()[1]);
        if (!Shop.IsClosed)
        {
            Hub.frmGame_.LookAt(Shop.chips_.SelectMany(row => row), RivalHouse.RISE);
        }
        caption_ = Rival.killNum_ > 0 && Rival.growth_ > 0 ? LT("<0>回の負けから学んで、手ごわくなった。", Rival.killNum_) : LT(Rival.explain_);
        effects_ = [.. Menu.Select(dish => LT("自店への影響 <0>", dish.GetExplain()))];
        staff_ = [.. Shop.clerk_.Select(clerk => LT(clerk.mainCategory_ == HumanClerk.MAIN_CATEGORY_COOKING ? "<0>が調理" : "<0>が接客", LT(clerk.clerk_.name_)))];
    }

    protected override void End()
    {
        pictures_?.Dispose();
        Hub.frmGame_.SetCursor(before_.X, before_.Y);
    }

    protected override void Update()
    {
        if (Shop.IsClosed)
        {
            Close();
            return;
        }
        dishes_.Move(Menu.Size());
        battle_.Move(1);
        if (battle_.IsPressed)
        {
            Challenge();
        }
        else if (Back)
        {
            Close();
        }
    }

    private void Challenge()
    {
        if (!CanPay(new(Rival.GetBattleCost())))
        {
            return;
        }
        if (RallyData.CreateBattle(Shop) is { } battle)
        {
            Player.strategyCharge_ = 0;
            Show(new EntryScreen(new RallyEntry(battle)), entry => StartIfReady(entry, battle));
        }
        else
        {
            Say("審査できるお客さんが<br>まだ町にいません");
        }
    }

    /// <summary>While he prepared, the player may have paid all rivals to leave, or spent on his bowl what the battle costs.</summary>
    private void StartIfReady(MyFormBase entry, RallyData battle)
    {
        if (entry.result_ == 0 && !Shop.IsClosed && CanPay(new(Rival.GetBattleCost())))
        {
            Close();
            RallyScreen.Hold(battle);
        }
    }

    protected override void Draw(Graphics g)
    {
        if (Shop.IsClosed)
        {
            return;
        }
        var page = Window(g, Rival.name_);
        int figures = 4 * Area.FIGURE, dishes = Menu.Size() * Area.FIGURE;
        DrawScene(page.Top(Math.Min(SCENE, page.Height - CAPTION - STAFF - dishes - EFFECT - figures - Area.BUTTON - 3), out page));
        page.Top(CAPTION, out page).Centred(caption_, Palette.Sumi[1], Letters.Small);
        DrawStaff(page.Top(STAFF, out page));
        foreach (var row in page.Top(dishes, out page).Rows(dishes_, Area.FIGURE))
        {
            DrawDish(row.Ground(), Menu.ElementAt(row.Index));
        }
        page.Top(EFFECT, out page).Inset(3, 0, 0, 0).Text(effects_[dishes_.Shown]);
        DrawFigures(page.Top(figures, out page));
        DrawChallenge(page.Bottom(Area.BUTTON).Item(battle_, 0));
    }

    /// <summary>The owner before his favourite curtain, and the dish that is chosen.</summary>
    private void DrawScene(Area scene)
    {
        scene.Clip();
        int ground = scene.Y + scene.Height, look = Rival.id_, dish = Math.Min(dishes_.Shown, RivalPictures.BOWLS - 1);
        int middle = scene.X + scene.Width / 2;
        pictures_!.DrawSeb(scene.G, middle, ground, RESRIVAL_HALL, look);
        pictures_.DrawSeb(scene.G, scene.X + 44, scene.Y + OWNER, RESRIVAL_OWNER + look, Form.loopCounter_);
        pictures_.DrawSeb(scene.G, middle, Math.Max(ground, scene.Y + TABLE), RESRIVAL_TABLE);
        pictures_.DrawSeb(scene.G, scene.X + 152, ground - 4, RESRIVAL_BOWL, look * RivalPictures.BOWLS + dish);
        scene.G.PopClip();
        DrawGreeting(scene.Inset(HAIR, 3, 2, 0));
    }

    /// <summary>A long one is written smaller, so that his bowl is seen below it.</summary>
    private void DrawGreeting(Area place)
    {
        string greeting = LT(Rival.greeting_);
        bool isLong = Letters.Bold.StringWidth(greeting) + 14 > place.Width;
        var letters = isLong ? Letters.Small : Letters.Bold;
        int width = letters.StringWidth(greeting) + 8, line = isLong ? 14 : 17;
        // It begins beside his head. What is broken fills both lines, so that none has a single word.
        var words = width > place.Width ? place.Left(Math.Min(width * 5 / 8, place.Width)).Top(2 * line - 4) : place.Left(width).Top(line);
        words.Balloon(8).Lines(greeting, letters: letters, space: 2);
    }

    private void DrawStaff(Area row)
    {
        int shown = Math.Min(Shop.clerk_.Size(), 2);
        for (int i = 0; i < shown; i++)
        {
            var slip = row.Column(i, shown);
            var head = slip.Slip(staff_[i]);
            slip.Inset(1).Clip();
            Shop.clerk_.ElementAt(i).clerk_.DrawHead(head.G, head.X + 6, head.Y + 15);
            head.G.PopClip();
        }
    }

    private static void DrawDish(Area row, EnemyStoreModel.Menu dish)
    {
        row.Right(46, out row).Price(dish.price_);
        row.Left(18, out row).Left(16).Icon(Icon.Bowl);
        row.Text(dish.name_);
    }

    private void DrawFigures(Area place)
    {
        var dish = Menu.ElementAt(dishes_.Shown);
        DrawPair(place.Top(Area.FIGURE, out place), "味", dish.flavor_, "魅力", dish.charm_);
        DrawPair(place.Top(Area.FIGURE, out place), "人気", Shop.GetStoreParam(StoreInfo.STORE_PARAM_POPULAR), "カリスマ", Shop.GetStoreParam(StoreInfo.STORE_PARAM_CHARISMA));
        DrawPair(place.Top(Area.FIGURE, out place), "資金", Shop.escapeMoney_, "今月の収支", Shop.monthlyIncome_ - Shop.monthlyCostRamen_ - Shop.monthlyCostClerk_ - Shop.oneDayMoneyMax_);
        var pull = place.Top(Area.FIGURE);
        pull.Inset(3, 0, 0, 1).Text("お客さんを引く力", color: Palette.Sumi[1]);
        pull.Bottom(1).Fill(Palette.Cream[2]);
        for (int i = 0, drawn = Shop.GetPull(); i < HEADS; i++)
        {
            pictures_!.DrawSeb(pull.G, pull.X + pull.Width - 15 * (HEADS - i), pull.Y + 3, RESRIVAL_HEAD, i < drawn ? 0 : 1);
        }
    }

    private static void DrawPair(Area row, string name, long value, string other, long otherValue)
    {
        row.Column(0, 2).Value(name, value);
        row.Column(1, 2).Value(other, otherValue);
    }

    private void DrawChallenge(Area place)
    {
        // His dishes are only read.
        var face = place.Tag(foot: 3, isNext: !GameView.ShowsKeys);
        place.Touch();
        var row = face.Middle(170, face.Height);
        row.Left(88, out row).Text("勝負をいどむ", Graphics.ANCHOR_RIGHT, letters: Letters.Figures);
        row.Left(26, out row).Icon(Icon.MoneyBag);
        row.Text(Area.Sum(Rival.GetBattleCost()), color: Player.GetMoney() < Rival.GetBattleCost() ? Palette.Shu[1] : null, letters: Letters.Figures);
    }
}
