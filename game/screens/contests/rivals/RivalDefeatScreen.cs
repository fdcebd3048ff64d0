namespace form;

/// <summary>
/// A rival is beaten, in a battle or by its costs: the shop shakes and bursts, and what it leaves tumbles out on a parcel and flies to the player. A
/// press makes that faster.
/// </summary>
/// <param name="grade">The chances of the bowl that won the battle; -1 if the rival ran out of funds.</param>
internal sealed class RivalDefeatScreen(StoreInfo shop, int grade = -1) : StreetScene(SubForm.TYPE_DEFEAT_RIVAL_STORE)
{
    /// <summary>What is happening.</summary>
    private const int WORDS = 0, BURNS = 1, BURSTS = 2, COLLECTS = 3, OPENS = 4, SINKS = 5, DONE = 6;

    private const int BURN_TIME = 60, BLAST_STEP = 4, FAST = 4, FLASH = 10;

    /// <summary>Frames in which a chest opens and shows what is in it.</summary>
    private const int CHEST_TIME = 40, CHEST_LID = 12;

    /// <summary>Of three sizes of coins and stars.</summary>
    private const int MIDDLE = 1;

    private static readonly (int X, int Y)[] shakes_ = [(-1, 0), (2, 2), (-2, 2), (2, 0), (-2, 2), (2, -2), (-2, 2)];

    private readonly List<(int X, int Y, int Effect, int Born)> blasts_ = [];
    private readonly List<LootPiece> pieces_ = [];
    private readonly PrizeName name_ = new();
    private ShopChip[] ground_ = [];
    private WrappedSite? cloth_;
    private RivalLoot? loot_;
    private (int Money, int Experience) got_;
    private int part_, chest_, stars_;

    private RivalLoot Loot => loot_!;

    private EnemyStoreModel Rival { get; set; } = null!;

    protected override ShopMap Map => shop.Map;

    protected override IEnumerable<ShopChip> Ground => shop.chips_.SelectMany(row => row);

    protected override void Begin()
    {
        base.Begin();
        ground_ = [.. Ground];
        cloth_ = new(ground_);
        Rival = shop.Rival.GetModel();
        loot_ = new(Rival, grade);
        Rival.killNum_++;
        if (Rival.super_ == 0)
        {
            Player.count_[Player.COUNT_SUPER_STORE]++;
        }
    }

    protected override void Play()
    {
        switch (part_)
        {
            case WORDS:
                Tell(grade < 0 ? Rival.escapeEvent_ : Rival.defeatEvent_, Talk.TYPE_RIVAL, Rival.id_);
                Next(BURNS);
                break;
            case BURNS when Frame > BURN_TIME:
                Map.TakeDown(shop);
                Hub.PlaySe(RESSND_SE_DESTRUCT);
                Hub.PlayFanfare(RESSND_SE_YOROKOBI);
                Scatter();
                Next(BURSTS);
                break;
            case BURNS:
                Burn();
                break;
            case BURSTS:
                Repeat(Bounce);
                break;
            case COLLECTS:
                Repeat(Collect);
                break;
            case OPENS:
                OpenChest();
                break;
            case SINKS when Frame > cloth_!.Time:
                part_ = DONE;
                Return();
                break;
        }
    }

    private void Next(int part)
    {
        part_ = part;
        GoOn();
    }

    /// <summary>A held key or button makes it faster.</summary>
    private void Repeat(Action step)
    {
        for (int times = Canvas.GetInstance().CheckKeyState(Canvas.KEY_SELECT) ? FAST : 1, part = part_; times > 0 && part == part_; times--)
        {
            step();
        }
    }

    private void Burn()
    {
        var (dx, dy) = shakes_[Frame % shakes_.Length];
        Shake(dx, dy);
        SendCrowdHome(shop.Rival);
        if (Frame % BLAST_STEP == 1)
        {
            Blast();
        }
    }

    private void Blast()
    {
        for (int i = Lib.GetRand(2, 4); i > 0; i--)
        {
            var cell = ground_[Lib.Random(ground_.Length)];
            int effect = Lib.Random(3) < 2 ? RESEFFECT_SEB_EXPLOSION_GOLD : RESEFFECT_SEB_EXPLOSION;
            blasts_.Add((cell.GetDrawX() + ShopMap.STEP_X, cell.GetDrawY() + ShopMap.STEP_Y - Lib.Random(20), effect, Form.loopCounter_ + Lib.Random(BLAST_STEP)));
        }
        if (Frame % (3 * BLAST_STEP) == 1)
        {
            Hub.PlaySe(RESSND_SE_DESTRUCT);
        }
    }

    private void Scatter()
    {
        int x = (int)ground_.Average(cell => cell.GetDrawX()) + ShopMap.STEP_X, y = (int)ground_.Average(cell => cell.GetDrawY());
        foreach (var (picture, frame, amount) in RivalLoot.Divide(Loot.Money).Select(amount => (RESGAME_SEB_GET_MONEY, MIDDLE, amount))
            .Concat(RivalLoot.Divide(Loot.Experience).Select(amount => (RESGAME_SEB_GET_EXP, MIDDLE, amount)))
            .Concat(Loot.Chests.Select(chest => (RESGAME_SEB_CASKET, 2 * chest.Grade, 0))))
        {
            pieces_.Add(new(picture, frame, amount, x, y, pieces_.Count));
        }
    }

    private void Bounce()
    {
        bool rests = true;
        foreach (var piece in pieces_)
        {
            rests &= !piece.Bounce();
        }
        if (rests)
        {
            Next(COLLECTS);
            int order = 0;
            pieces_.ForEach(piece => piece.Leave(order++));
        }
    }

    /// <summary>Coins and stars fly to the purse and to the rank.</summary>
    private void Collect()
    {
        for (int i = pieces_.Count - 1; i >= 0; i--)
        {
            if (pieces_[i] is { IsChest: false } piece && !piece.Fly())
            {
                pieces_.RemoveAt(i);
                if (piece.Picture == RESGAME_SEB_GET_MONEY)
                {
                    Take(piece.Amount, 0);
                    Hub.PlayCoin();
                }
                else
                {
                    Take(0, piece.Amount);
                    Hub.PlayGain(stars_++);
                }
            }
        }
        if (pieces_.TrueForAll(piece => piece.IsChest))
        {
            Next(OPENS);
        }
    }

    private void Take(int money, int experience)
    {
        got_ = (got_.Money + money, got_.Experience + experience);
        if (money > 0)
        {
            Player.AddMoney(Player.MONEY_TYPE_OTHER, money);
        }
        if (experience > 0)
        {
            Player.AddStaminaExp(experience);
        }
    }

    /// <summary>One after the other; a press goes on as soon as it can be read what was in it.</summary>
    private void OpenChest()
    {
        if (chest_ == Loot.Chests.Count)
        {
            pieces_.Clear();
            Next(SINKS);
        }
        else if (Frame == CHEST_LID)
        {
            pieces_[chest_].Open();
            Hub.PlaySe(RESSND_SE_KIRAN_2);
        }
        else if (Frame > CHEST_TIME || Frame > CHEST_LID + READS && Enter)
        {
            Get.Add(Loot.Chests[chest_++].Reward);
            GoOn();
        }
    }

    protected override void DrawScene(Graphics g, int x, int y)
    {
        var view = View(g);
        view.Key(GameView.KEYID_SELECT);
        if (part_ == BURNS)
        {
            Lib.FillAlpha(g, true, Palette.Shu[2], 0, 0, view.Width, view.Height, Frame / 3 % 2 * Graph.Easing(20, 90, BURN_TIME, Frame, 0));
        }
        foreach (var (left, top, effect, born) in blasts_)
        {
            Hub.DrawEffect(g, x + left, y + top, effect, Form.loopCounter_ - born, false);
        }
        if (part_ is >= BURSTS and < DONE)
        {
            DrawLoot(g, x, y, view);
        }
        if (part_ >= COLLECTS)
        {
            DrawGains(view);
        }
        if (part_ == OPENS && chest_ < Loot.Chests.Count && Frame >= CHEST_LID)
        {
            DrawPrize(view, pieces_[chest_].On(x, y - WrappedSite.HEIGHT));
        }
    }

    private void DrawLoot(Graphics g, int x, int y, Area view)
    {
        cloth_!.Draw(g, x, y, part_ == SINKS ? cloth_.Time - Frame : cloth_.Time);
        foreach (var piece in pieces_)
        {
            piece.Draw(g, x, y - WrappedSite.HEIGHT, view.Width);
        }
        if (part_ == BURSTS && Frame < FLASH)
        {
            Lib.FillAlpha(g, true, Palette.Cream[4], 0, 0, view.Width, view.Height, Graph.Easing(200, 0, FLASH, Frame, 0));
        }
    }

    /// <summary>What has been collected so far.</summary>
    private void DrawGains(Area view)
    {
        int width = 84, x = view.Width - width - 4;
        for (int row = 0; row < 2; row++)
        {
            int sum = row == 0 ? got_.Money : got_.Experience;
            if (sum > 0)
            {
                var slip = view.At(x, (IsWide ? 29 : 49) + 20 * row, width, 18).Plate(Palette.Cedar[0], Palette.Cream[4]);
                slip.Left(20, out slip).Icon(row == 0 ? Icon.Coin : Icon.Star);
                slip.Inset(0, 0, 5, 0).Digits(sum);
            }
        }
    }

    private void DrawPrize(Area view, (int X, int Y) chest)
    {
        const int SIDE = 4, THING = 28;
        int[] reward = Loot.Chests[chest_].Reward;
        string name = name_.Of(reward);
        int rise = Graph.Easing(0, 34, 8, Frame - CHEST_LID, 100), width = THING + Letters.Bold.StringWidth(name) + 3 * SIDE;
        var slip = view.At(Math.Max(Math.Min(chest.X - width / 2, view.Width - SIDE - width), SIDE), chest.Y - 20 - rise, width, 24).Plate(Palette.Amber[0], Palette.Amber[4]);
        PrizePicture.DrawSmall(slip.Left(THING, out slip), reward);
        slip.Text(name, letters: Letters.Bold);
    }
}
