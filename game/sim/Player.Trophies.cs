namespace game;

/// <summary>What slides in at the right edge of the main screen: trophies and the gifts of regular guests.</summary>
public partial class Player
{
    private const int TROPHY_ID = 0, TROPHY_STEP = 1, TROPHY_FRAME = 2;
    private const int TROPHY_STEPS = 4, TROPHY_FRAMES = 20;

    /// <summary>Milliseconds between two looks for new trophies.</summary>
    private const int TROPHY_INTERVAL = 1000;

    private const int GIFT_ID = 0, GIFT_INDEX = 1, GIFT_STEP = 2, GIFT_FRAME = 3;

    /// <summary>The panels' width, and where the middle of their text is.</summary>
    private const int PANEL_W = 126, PANEL_TEXT = 78;

    /// <summary>The frames of each step of a gift: sliding in, shown, sliding out.</summary>
    private static readonly int[] GIFT_FRAMES = [20, 40, 20];

    /// <summary>The step with which the guest hands it over.</summary>
    private const int GIFT_GIVEN = 2;

    /// <summary>The trophy that is being announced: {trophy, step, frame}; null without one.</summary>
    public int[]? trophyEffect_;

    /// <summary>Gifts that wait or are shown: {int[] {customer, gift, step, frame}, bowl's name}.</summary>
    public Vector<object[]> guestGift_ = new();

    private readonly Written<int> trophyName_ = new(trophy => Hub.trophyList_[trophy].GetName());

    private long trophyTime_;

    /// <summary>Announces a trophy, unless another one is being announced.</summary>
    public void SetTrophyEffect(Trophy trophy) => trophyEffect_ ??= [trophy.id_, 0, 0];

    /// <summary>One frame of the trophies, which wait for gifts.</summary>
    public void ProTrophy()
    {
        if (!guestGift_.IsEmpty())
        {
            return;
        }
        if (trophyEffect_ == null)
        {
            FindTrophy();
        }
        else if (++trophyEffect_[TROPHY_FRAME] > TROPHY_FRAMES)
        {
            trophyEffect_[TROPHY_FRAME] = 0;
            if (++trophyEffect_[TROPHY_STEP] == TROPHY_STEPS)
            {
                Award(Hub.trophyList_[trophyEffect_[TROPHY_ID]]);
                trophyEffect_ = null;
            }
        }
    }

    /// <param name="x">The right edge.</param>
    public void DrawTrophy(Graphics g, int x, int y, int loopCounter)
    {
        if (trophyEffect_ == null || !guestGift_.IsEmpty())
        {
            return;
        }
        int step = trophyEffect_[TROPHY_STEP];
        x += Slide(step == 0, step == TROPHY_STEPS - 1, trophyEffect_[TROPHY_FRAME]);
        var slip = new Area(null, g, x, y, PANEL_W, 32).Cover().Plate(Palette.Cedar[0], loopCounter / 8 % 2 == 0 ? Palette.Amber[4] : Palette.Amber[3]);
        var trophy = Hub.trophyList_[trophyEffect_[TROPHY_ID]];
        trophy.DrawIcon(g, x + 7, y + 7);
        slip.Inset(24, 2, 4, 12).Centred(step < 2 ? trophyName_.Of(trophy.id_) : "賞品GET!!", letters: Letters.Bold);
        for (int i = 0; i < trophy.difficult_; i++)
        {
            Hub.resWindow_.DrawSeb(g, x + PANEL_TEXT - 3 * trophy.difficult_ + 6 * i, y + 20, RESWINDOW_SEB_RARE_STAR);
        }
    }

    /// <summary>A regular guest brings a gift, each one once.</summary>
    /// <param name="index">Which of the guest's gifts.</param>
    /// <param name="ramenName">The bowl that made the guest a regular; empty for later gifts.</param>
    public void AddGuestGift(Customer customer, int index, string ramenName)
    {
        if (customer != null && Lib.CheckLength(customer.giftGet_, index) && customer.giftGet_[index] == 1)
        {
            customer.giftGet_[index] = 0;
            guestGift_.Add([new[] { customer.id_, index, 0, 0 }, ramenName]);
        }
    }

    /// <summary>One frame of the first gift.</summary>
    public void ProGuestGift()
    {
        if (guestGift_.FirstElement() is not [int[] gift, string ramenName] || ++gift[GIFT_FRAME] < GIFT_FRAMES[gift[GIFT_STEP]])
        {
            return;
        }
        gift[GIFT_FRAME] = 0;
        switch (++gift[GIFT_STEP])
        {
            case GIFT_GIVEN: StartGiftEvents(Hub.customerList_[gift[GIFT_ID]], gift[GIFT_INDEX], ramenName); break;
            case 3: guestGift_.Remove(0); break;
        }
    }

    /// <summary>Whoever leaves the region has at once what he was about to get there.</summary>
    public void TakeWhatIsDue()
    {
        foreach (object[] waiting in guestGift_)
        {
            if (waiting is [int[] gift, string ramenName] && gift[GIFT_STEP] < GIFT_GIVEN)
            {
                StartGiftEvents(Hub.customerList_[gift[GIFT_ID]], gift[GIFT_INDEX], ramenName);
            }
        }
        // The judges take him as he leaves: he doesn't hear of it any more, but has the prize and comes to the next level.
        if (Hub.contestList_.ElementAtOrDefault(contestEntryIndex_)?.GetBlock() is { } contest)
        {
            contestEntryIndex_ = -1;
            contest.Decide();
            if (contest.oldRank_ == 1)
            {
                Hub.StartEvent(contest.clearEvent_);
            }
        }
        // A festival goes on to its end without him, as ever.
        if (fes_ is { } festival)
        {
            festival.CatchUp(int.MaxValue);
            new FestivalOutcome(festival).Settle();
        }
        foreach (var run in delayEventStock_)
        {
            FixEvent.GiveRest(run);
        }
        // What he has supported may have been built since he left the town. Its guests and buildings stay there.
        foreach (int[] gain in GetRegion().invests_.Where(static plan => plan.isListup() && plan.IsComplete()).SelectMany(static plan => plan.GetGains()))
        {
            if (InvestEndScreen.GetGoods(gain[0], gain[1]) is CookMaterial food)
            {
                food.stockFlag_ = 0;
            }
        }
        Array.ForEach(Array.FindAll(Hub.trophyList_, static trophy => trophy.CheckTerm()), Award);
    }

    /// <param name="x">The right edge.</param>
    public void DrawGuestGift(Graphics g, int x, int y)
    {
        if (guestGift_.FirstElement() is not [int[] gift, string])
        {
            return;
        }
        var customer = Hub.customerList_[gift[GIFT_ID]];
        x += Slide(gift[GIFT_STEP] == 0, gift[GIFT_STEP] == 2, gift[GIFT_FRAME]);
        var slip = new Area(null, g, x, y, PANEL_W, 44).Cover().Plate(Palette.Cedar[0], Palette.Cream[4]);
        slip.At(1, 1, 30, 42).Fill(Palette.Indigo[4]);
        slip.At(31, 1, 1, 42).Fill(Palette.Cedar[0]);
        customer.Draw(g, x + 16, y + 39, RESBODY_SEB_WAIT_DOWN, 0, null);
        slip.At(36, 2, PANEL_W - 40, 14).Text("お客さんの贈り物", color: Palette.Cedar[1]);
        bool isRare = customer.gift_[gift[GIFT_INDEX]][1] == 0;
        Hub.resGame_.DrawSeb(g, x + PANEL_W - 20, y + 24, isRare ? RESGAME_SEB_GIFT_RARE_BOX : RESGAME_SEB_GIFT_BOX);
        var name = slip.At(36, 17, PANEL_W - 58, 27);
        // What is only a little too long stays in one line, somewhat smaller.
        _ = Letters.Bold.StringWidth(MyFormBase.LT(customer.name_)) * 4 <= name.Width * 5 ? name.Text(customer.name_, letters: Letters.Bold) : name.Lines(customer.name_, letters: Letters.Bold, space: 1);
    }

    /// <summary>Where a panel is that comes in from the right edge and leaves there.</summary>
    private static int Slide(bool coming, bool going, int frame) =>
        coming ? Graph.Easing(0, -PANEL_W, 20, frame, 100) : going ? Graph.Easing(-PANEL_W, 0, 20, frame, 100) : -PANEL_W;

    /// <summary>The prize follows on a card, as gifts do.</summary>
    private static void Award(Trophy trophy)
    {
        trophy.find_ = trophy.clear_ = 0;
        trophy.year_ = Hub.Year;
        trophy.month_ = Hub.Month;
        Hub.frmGame_?.Gains.Add(new GivenReward(trophy.GetPrize()));
    }

    /// <summary>The guest tells of the bowl, if it is the first gift, and gives it.</summary>
    private static void StartGiftEvents(Customer customer, int index, string ramenName)
    {
        if (ramenName != "")
        {
            Hub.StartEvent(customer.regularEvent_, Talk.TYPE_CUSTOMER, customer.id_, ramenName);
        }
        Hub.StartEvent(customer.gift_[index][0], Talk.TYPE_CUSTOMER, customer.id_, "");
    }

    private void FindTrophy()
    {
        long now = JSystem.CurrentTimeMillis();
        if (Math.Abs(now - trophyTime_) <= TROPHY_INTERVAL)
        {
            return;
        }
        trophyTime_ = now;
        foreach (var trophy in Hub.trophyList_)
        {
            if (trophy.CheckTerm())
            {
                SetTrophyEffect(trophy);
                return;
            }
        }
    }
}
