namespace form;

/// <summary>The frame around the map: cloth above, side buttons, shelf below. Other screens draw the cloth over their own picture.</summary>
public partial class GameForm
{
    /// <summary>Kinds of buttons that only this screen has.</summary>
    internal const int VALUE_MAP_BOX = 0x1C0000, VALUE_SHOP_ICON = 0x200000, VALUE_POINT_LIMIT = 0x2F0000, VALUE_MEDALS = 0x300000,
        VALUE_MAP_STRIP = 0x310000, VALUE_GAINS = 0x320000, VALUE_RANK = 0x330000, VALUE_STAFF = 0x340000, VALUE_GOAL = 0x350000, VALUE_MOODS = 0x360000;

    /// <summary>Of the rank's book, the page about the next exam.</summary>
    private const int EXAM = 1;

    private const int BLINK = 3;

    private readonly UpperCloth cloth_ = new();
    private readonly CoinFlights coins_ = new();
    private readonly GainCards gains_ = new();
    private readonly Shelf shelf_ = new();
    private readonly NewsSlip news_ = new();
    private readonly NextGoal goal_ = new();
    private readonly SaleSlip sale_ = new();
    private readonly SideButtons sideButtons_ = new();

    private bool IsBlinkOn => loopCounter_ / BLINK % 2 == 0;

    /// <summary>Lets what somebody on the map paid fly to the purse, if the town is seen at all.</summary>
    public void FlyToPurse(HumanBase payer, int value)
    {
        if (formMan_ != null && payer.map_ == CurrentMap && !IsNoDraw())
        {
            coins_.Add(payer.map_, payer.drawX_, payer.drawY_, value);
        }
    }

    /// <summary>What came while the player watched his shop.</summary>
    internal GainCards Gains => gains_;

    /// <summary>The part of the cloth that every screen shows.</summary>
    /// <param name="offscreen">Means nothing: all of it is drawn each time.</param>
    public void UpdateOffscreenTopBar(Graphics g, bool offscreen) => cloth_.Draw(g, GameView.GetInstance().GetGameWidth(), 0, false, false);

    /// <summary>The cloth for a page that is open above one that covers the town's.</summary>
    internal void DrawClothAgain(Graphics g) => cloth_.Draw(g, GameView.GetInstance().GetGameWidth(), 0, Desk.IsWide, false);

    /// <summary>A festival beside the town has a cloth of its own, unless a page lies over it.</summary>
    private bool IsClothWhole => Taken.Right == 0 || HasPage;

    /// <summary>Beside a festival the street's sign hangs in a line of its own, of which a menu that lies there would leave the edge.</summary>
    private bool IsSignCovered => !IsClothWhole && formMan_.GetTopForm() is SubForm { Screen.IsSpeech: false };

    private void DrawUpperCloth(Graphics g) => cloth_.Draw(
        g, IsClothWhole ? ViewWidth : TownWidth, coins_.Sum + gains_.Coming, !IsBuildState() && IsClothWhole, IsWatched,
        IsSignCovered ? null : ShownStreet(), Player.IsMainShop() ? -1 : Player.GetMuseumAllPoplar(false));

    private void DrawSideButtons(Graphics g)
    {
        if (state_ == STATE_MAIN && Player.CanCook)
        {
            sideButtons_.Look(LookedAtShop());
        }
        else
        {
            sideButtons_.Clear();
        }
        if (Active())
        {
            sideButtons_.Draw(g);
        }
    }

    /// <summary>The town has the buttons of somebody who watches it, and not those of a festival or of building.</summary>
    internal bool HasButtons => state_ == STATE_MAIN && Player.fes_ == null && !HidesKeys;

    /// <summary>Beside somebody who speaks all of the side buttons can be pressed.</summary>
    internal void DrawButtons(Graphics g) => sideButtons_.Draw(g);

    /// <summary>Does what a soft key or side button says. True if that has opened something.</summary>
    internal bool OpenByButton() => OpenBySoftKey() || OpenBySideButton();

    /// <summary>Beside a page the side buttons can be pressed as well, and lead straight to another one.</summary>
    internal void DrawWaysOn(Graphics g) => sideButtons_.Draw(g, isBesidePage: true);

    internal Screen? TakeWayOn() => sideButtons_.TakePressed(null);

    private bool OpenBySideButton() => !IsOneTooMany && sideButtons_.TakePressed(static form => apdat_.frmGame_.Push(form)) is { } screen && Open(screen);

    /// <summary>The rival's shop that the cursor is on: the shelf tells how its day goes, and the buttons stay those of the player's shop.</summary>
    private StoreInfo? PointedRival => state_ == STATE_MAIN && GetCursorChip()?.store_?.info_ is { } store && store.IsEnemyStore() ? store : null;

    /// <summary>The shop for which the side buttons are: what the player does with a shop he does with this one.</summary>
    public StoreInfo? ShownShop => sideButtons_.Shop;

    /// <summary>The shop of the player or a guest that the cursor is on, or the player's that is nearest to it.</summary>
    private StoreInfo? LookedAtShop() => GetCursorChip()?.store_?.info_ is { } store && !store.IsEnemyStore() ? store : FindNearestShop();

    /// <summary>How much the people around the shop still like to come, or how popular the town is.</summary>
    public void DrawRegionState(Graphics g)
    {
        int width = TownWidth;
        bool hasMoods = Player.IsMainShop() && Player.CheckDownEnableRegion();
        if (Player.IsCharengeGradeRank())
        {
            DrawExamSign(g, width, StatusY + (hasMoods ? 38 : 22));
        }
        if (!Player.IsMainShop())
        {
            // Upright it hangs where the arrow to the other street is pointed out.
            if (Desk.IsWide ? !cloth_.ShowsPopularity : ShownStreet() is not { IsHinted: true })
            {
                const int WIDTH = 60;
                var flap = new Area(null, g, width - WIDTH - 6, StatusY - 1, WIDTH, 24);
                flap.Cover().Cloth();
                UpperCloth.DrawPopularity(flap.At(4, 1, WIDTH - 8, 17), Player.GetMuseumAllPoplar(false));
            }
        }
        else if (hasMoods)
        {
            DrawMoods(g, width - 46);
        }
    }

    /// <summary>The next exam can be taken: the sign leads to it. It blinks until it is pointed at.</summary>
    private void DrawExamSign(Graphics g, int width, int top)
    {
        var sign = apdat_.resGame_.seb[RESGAME_SEB_GRADE_RANK_OK].GetBRect(0);
        int x = width - sign.Width - 2, y = top + sign.Y;
        if (IsBlinkOn || GameView.GetInstance().IsUnderMouse(g, x, y, sign.Width, sign.Height))
        {
            apdat_.resGame_.DrawSeb(g, x - sign.X, y - sign.Y, RESGAME_SEB_GRADE_RANK_OK);
        }
        if (Active())
        {
            GameView.GetInstance().AddTouch(g, GameView.ID_UP, x, y, sign.Width, sign.Height, VALUE_RANK + EXAM);
        }
    }

    /// <summary>A truck tells when it is time to go elsewhere; a press leads to the places.</summary>
    private void DrawMoods(Graphics g, int x)
    {
        Lib.FillCut(g, x - 3, StatusY + 15, 46, 22, 2, Palette.Indigo[1]);
        Prefecture place = Player.GetPrefecture();
        for (int i = 0; i < 2; i++)
        {
            int ratio = i == 0 ? place.GetVibrancyRatio() : place.GetAppetiteRatio(), left = x + i * 20, fill = ratio * 14 / 100;
            bool low = ratio <= Prefecture.WARNING_RATIO && loopCounter_ % 30 < 15;
            apdat_.resGame_.DrawSeb(g, left, StatusY + 18, RESGAME_SEB_REGION_STATE_ICON, i);
            g.FillRect(left + 15, StatusY + 18, 4, 16, low ? Palette.Shu[2] : Palette.Sumi[0]);
            g.FillRect(left + 16, StatusY + 33 - fill, 2, fill, i == 0 ? Palette.Indigo[4] : Palette.Amber[3]);
            string tip = i == 0 ? "町の活気" : "町の食欲";
            if (Active())
            {
                GameView.GetInstance().AddTouch(g, GameView.ID_UP, left, StatusY + 15, 20, 22, VALUE_MOODS, TouchOption.Create().Tip(tip));
            }
            else
            {
                GameView.GetInstance().NoteTip(g, left, StatusY + 15, 20, 22, tip);
            }
        }
        if (IsBlinkOn && place.IsWarning())
        {
            apdat_.resGame_.DrawSeb(g, x, StatusY + 18, RESGAME_SEB_TRANSFER_BALLOON);
        }
    }
}
