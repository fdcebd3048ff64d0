namespace form;

/// <summary>A stall under its awning: the goods lie in crates, what is taken in a basket. Who minds it, and what he sells, is up to the screens that derive.</summary>
internal abstract partial class StallScreen(int type, int first) : Screen(type)
{
    /// <summary>One of each into the basket, or the stall turned round.</summary>
    private const int EACH = 0;

    /// <summary>Frames in which the keeper's words hang in the air.</summary>
    private const int WORDS = 40;

    /// <summary>Updates in which he bows.</summary>
    private const int BOW = 12;

    private readonly Tabs tabs_ = new() { Current = first };
    private readonly Choice crates_ = new(4), buttons_ = new(2) { IsQuiet = true };
    private readonly Amount amount_ = new(0);
    private readonly HashSet<BaseDataExt> seen_ = [];
    private StallTab[] shelves_ = [];
    private Trade? trade_;
    private BaseDataExt[] goods_ = [];

    /// <summary>What lay in the basket before the stall was turned round. It is there again when the player comes back.</summary>
    private (BaseDataExt Good, int Number)[] waiting_ = [];

    private StallBasket? basket_;

    /// <summary>Where the heaps of the crates were drawn last.</summary>
    private (int X, int Y)[] heaps_ = [];
    private string words_ = "";
    private int spoken_, bows_;

    /// <summary>The money as the shelf shows it: it runs to what there is.</summary>
    private long purse_;

    protected ResourceManager Pictures { get; private set; } = null!;

    protected static Player Player => Hub.player_;

    /// <summary>The event in which the keeper says goodbye; 0 for none.</summary>
    protected virtual int Farewell => 0;

    private Trade Trade => trade_!;

    private BaseDataExt? Current => goods_.ElementAtOrDefault(crates_.Current);

    /// <summary>What the page tells of.</summary>
    private BaseDataExt? Shown => goods_.ElementAtOrDefault(crates_.Shown);

    /// <summary>What is sold, by tab.</summary>
    protected abstract StallTab[] ListTabs();

    protected abstract Trade BeginTrade(bool sells);

    protected override void Begin()
    {
        Form.ForceDraw();
        Pictures = new();
        Pictures.Load(1, AppData.RES_STALL, 0);
        basket_ = new(DrawPiece);
        purse_ = Player.GetMoney();
        shelves_ = ListTabs();
        tabs_.Current = Math.Min(tabs_.Current, shelves_.Length - 1);
        Focus = crates_;
        Open(false);
        Speak("いらっしゃい");
    }

    /// <summary>What has been looked at isn't new any more.</summary>
    protected override void End()
    {
        Pictures.Dispose();
        Trade.Clear();
        foreach (var good in seen_)
        {
            good.stockNew_ = 1;
            good.See();
        }
    }

    protected override void Update()
    {
        (spoken_, bows_) = (Math.Max(spoken_ - 1, 0), Math.Max(bows_ - 1, 0));
        purse_ += (Player.GetMoney() - purse_) / 3 + Math.Sign(Player.GetMoney() - purse_);
        if (basket_!.Update())
        {
            basket_.Fill(Trade);
        }
        SetKeys(Trade.Count == 0 ? AppData.SOFT_NONE : Trade.Sells ? AppData.SOFT_SALE : AppData.SOFT_BUY, AppData.SOFT_MODORU);
        if (tabs_.Turn(shelves_.Length))
        {
            crates_.Reset();
            List();
        }
        crates_.Move(goods_.Length);
        buttons_.Move(2);
        TurnAmount();
        if (PressedSoft(AppData.SOFT_BUY) || PressedSoft(AppData.SOFT_SALE))
        {
            Settle();
        }
        else if (buttons_.IsPressed)
        {
            Press(buttons_.Current);
        }
        else if (crates_.IsPressed && Current is { } good)
        {
            int taken = Trade.TakenOf(good);
            Take(good, Canvas.GetInstance().IsRightClick ? Math.Max(taken - 1, 0) : taken + 1);
        }
        else if (Back)
        {
            if (Trade.Count == 0)
            {
                Leave(false);
                return;
            }
            Show(SubForm.MakeDialog(Trade.Sells ? "かごの物を売りますか" : "かごの物を買いますか", SubForm.BUTTONSTR_HAI_IIE, 1), answer => Leave(answer.result_ == 0));
        }
    }

    /// <summary>Whoever has filled a basket and turned the stall round since comes back to it first.</summary>
    private void Leave(bool settles)
    {
        if (settles)
        {
            Settle();
        }
        if (waiting_.Length > 0)
        {
            Trade.Clear();
            Open(!Trade.Sells);
            return;
        }
        Close();
        _ = Farewell != 0 && TellFirst(Farewell);
    }

    private void Press(int button)
    {
        if (button != EACH)
        {
            Open(!Trade.Sells);
            return;
        }
        foreach (var good in goods_)
        {
            Take(good, Math.Min(Trade.TakenOf(good) + 1, Math.Max(Trade.LimitOf(good), 0)));
        }
    }

    private void TurnAmount()
    {
        if (Current is { } good)
        {
            int taken = amount_.Value = Trade.TakenOf(good);
            amount_.Move(Math.Max(Trade.LimitOf(good), 0));
            if (amount_.Value != taken)
            {
                Take(good, amount_.Value);
            }
        }
    }

    private void Take(BaseDataExt good, int number)
    {
        int before = Trade.TakenOf(good), crate = Array.IndexOf(goods_, good);
        if (Trade.Take(good, number) is { } refusal)
        {
            Speak(refusal);
            Hub.PlaySe(RESSND_SE_MISS);
        }
        else
        {
            Hub.PlaySe(RESSND_SE_PANEL_HIGH);
            WriteBill();
            var (x, y) = heaps_[crate];
            if (Trade.TakenOf(good) > before && y > 0)
            {
                basket_!.Throw(good, x, y);
            }
            else if (basket_!.IsStill)
            {
                basket_.Fill(Trade);
            }
        }
    }

    /// <summary>Turns the stall round: the crates hold what is sold there, or what the player has.</summary>
    private void Open(bool sells)
    {
        (BaseDataExt, int)[] left = trade_ == null ? [] : [.. Trade.Basket.Select(good => (good, Trade.TakenOf(good)))];
        trade_ = BeginTrade(sells);
        foreach (var (good, number) in waiting_)
        {
            Trade.Take(good, Math.Min(number, Math.Max(Trade.LimitOf(good), 0)));
        }
        waiting_ = left;
        basket_!.Fill(trade_);
        Focus = crates_;
        crates_.Reset();
        List();
        WriteBill();
    }

    private void List()
    {
        goods_ = Trade.List(shelves_[tabs_.Current].Goods);
        crates_.Count = goods_.Length;
        heaps_ = new (int, int)[goods_.Length];
        WriteBoards();
    }

    private void Settle()
    {
        if (Trade.Count > 0)
        {
            Trade.Settle();
            basket_!.Leave();
            basket_.Fill(Trade);
            bows_ = BOW;
            Hub.PlaySe(RESSND_SE_MONEY_NYUUKIN);
            Speak("ありがとうございます");
            List();
            crates_.Current = Math.Clamp(crates_.Current, 0, Math.Max(goods_.Length - 1, 0));
            WriteBill();
        }
    }

    private void Speak(string words) => (words_, spoken_) = (words, WORDS);

    /// <param name="Sale">The kind of day on which everything here costs half; 0 for none.</param>
    protected sealed record StallTab(string Name, BaseDataExt[] Goods, int Sale = 0)
    {
        /// <summary>Something has come that the player hasn't looked at.</summary>
        public bool IsNew { get; } = Array.Exists(Goods, good => good is { stockFlag_: 0, stockNew_: 0 });

        public bool IsHalfPrice { get; } = Sale != 0 && Hub.player_.checkWeeklyBonus(Sale);
    }
}
