namespace game;

/// <summary>What slides in at the right edge of the main screen: trophies and the gifts of regular guests.</summary>
public partial class Player
{
    private const int TROPHY_ID = 0, TROPHY_STEP = 1, TROPHY_FRAME = 2;
    private const int TROPHY_STEPS = 4, TROPHY_FRAMES = 20;

    /// <summary>Milliseconds between two looks for new trophies.</summary>
    private const int TROPHY_INTERVAL = 1000;

    private const int GIFT_ID = 0, GIFT_INDEX = 1, GIFT_STEP = 2, GIFT_FRAME = 3;
    private const int GIFT_W = 126;
    private const int TROPHY_ICON_W = 18;

    /// <summary>The kind of speaker in scripted events.</summary>
    private const int GUEST_SPEAKS = 3;

    // Marks in the panels' animations where code draws.
    private const int MARK_TEXT = -98, MARK_ICON = -99, MARK_GUEST = -100;

    /// <summary>The frames of each step of a gift: sliding in, shown, sliding out.</summary>
    private static readonly int[] GIFT_FRAMES = [20, 40, 20];

    /// <summary>The trophy that is being announced: {trophy, step, frame}; null without one.</summary>
    public int[] trophyEffect_;

    /// <summary>Gifts that wait or are shown: {int[] {customer, gift, step, frame}, bowl's name}.</summary>
    public Vector<object[]> guestGift_ = new();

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
        var banner = Hub.resGame_.seb[RESGAME_SEB_TROPHY];
        int step = trophyEffect_[TROPHY_STEP];
        x += Slide(banner.GetBRect(0).Width, step == 0, step == TROPHY_STEPS - 1, trophyEffect_[TROPHY_FRAME]);
        int frame = loopCounter % banner.GetMaxFrame();
        banner.Draw(g, x, y, frame, -1);
        foreach (Sprite part in banner.GetSprites(frame))
        {
            if (!part.IsEmpty && part.TexId == MARK_TEXT)
            {
                g.SetColor(Graphics.WHITE);
                g.DrawString(step < 2 ? "ﾄﾛﾌｨｰGET!!" : "賞品GET!!", x + part.X + part.W / 2, y + part.Y, Graphics.ANCHOR_CENTER);
            }
            else if (!part.IsEmpty && part.TexId == MARK_ICON)
            {
                DrawTrophyIcon(g, Hub.trophyList_[trophyEffect_[TROPHY_ID]], x + part.X + part.W / 2, y + part.Y);
            }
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
            case 2: StartGiftEvents(Hub.customerList_[gift[GIFT_ID]], gift[GIFT_INDEX], ramenName); break;
            case 3: guestGift_.Remove(0); break;
        }
    }

    /// <param name="x">The right edge.</param>
    public void DrawGuestGift(Graphics g, int x, int y)
    {
        if (guestGift_.FirstElement() is not [int[] gift, string])
        {
            return;
        }
        var customer = Hub.customerList_[gift[GIFT_ID]];
        var panel = Hub.resGame_.seb[RESGAME_SEB_GUEST_GIFT];
        int frame = customer.gift_[gift[GIFT_INDEX]][1] == 0 ? 1 : 0;
        x += Slide(GIFT_W, gift[GIFT_STEP] == 0, gift[GIFT_STEP] == 2, gift[GIFT_FRAME]);
        panel.Draw(g, x, y, frame, -1);
        foreach (Sprite part in panel.GetSprites(frame))
        {
            if (!part.IsEmpty && part.TexId == MARK_GUEST)
            {
                customer.Draw(g, x + part.X, y + part.Y, RESBODY_SEB_WAIT_DOWN, 0, null);
            }
        }
        int bottom = y + panel.GetBRect(frame).Height;
        g.SetColor(Graphics.WHITE);
        g.BeginReduceFont(GIFT_W - 4, [customer.name_]);
        g.DrawString(customer.name_, x + GIFT_W / 2, bottom - 10, Graphics.ANCHOR_CENTER);
        g.EndReduceFont();
    }

    /// <summary>Where a panel of that width is that comes in from the right edge and leaves there.</summary>
    private static int Slide(int width, bool coming, bool going, int frame) =>
        coming ? Graph.Easing(0, -width, 20, frame, 100) : going ? Graph.Easing(-width, 0, 20, frame, 100) : -width;

    private static void DrawTrophyIcon(Graphics g, Trophy trophy, int centerX, int y)
    {
        int x = centerX - (TROPHY_ICON_W + 6 * trophy.difficult_) / 2;
        trophy.DrawIcon(g, x, y);
        for (int i = 0; i < trophy.difficult_; i++)
        {
            Hub.resWindow_.DrawSeb(g, x + TROPHY_ICON_W + 6 * i, y + 4, RESWINDOW_SEB_RARE_STAR);
        }
    }

    private static void Award(Trophy trophy)
    {
        trophy.find_ = trophy.clear_ = 0;
        trophy.year_ = Hub.save_.ints[AppData.SAVEI_YEAR];
        trophy.month_ = Hub.save_.ints[AppData.SAVEI_MONTH];
        trophy.GetPrize();
    }

    /// <summary>The guest tells of the bowl, if it is the first gift, and gives it.</summary>
    private static void StartGiftEvents(Customer customer, int index, string ramenName)
    {
        if (ramenName != "")
        {
            Hub.StartEvent(customer.regularEvent_, GUEST_SPEAKS, customer.id_, ramenName);
        }
        Hub.StartEvent(customer.gift_[index][0], GUEST_SPEAKS, customer.id_, "");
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
