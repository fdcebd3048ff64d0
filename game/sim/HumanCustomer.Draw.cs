namespace game;

/// <summary>What the guest looks like on the map, and what hovers above it.</summary>
public partial class HumanCustomer
{
    // Pictures of the game's and the common set.
    private const int PLUS = 10, PLUS_BIG = 13;

    private const int OPAQUE = 255;

    /// <summary>The frame of taking up the bowl in which the hands have it.</summary>
    private const int TAKES_BOWL = 3;

    /// <summary>How far numbers and icons rise, and how many of its 4096 parts of the way a step takes.</summary>
    private const int RISE = 40, SETTLE = 20, RISE_STEP = 204;

    public override int[] GetDrawInfo()
    {
        (drawInfoTmp_[0], drawInfoTmp_[1]) = (overwriteSeb_ == -1 ? GetModel().GetWalkSebHead() + dir_ : overwriteSeb_, frame_);
        return drawInfoTmp_;
    }

    /// <summary>Registers the guest, and its ticket or bowl on the table.</summary>
    public override void RegistZSort(MapBase map, int index, int ofX, int ofY)
    {
        base.RegistZSort(map, index, ofX, ofY);
        if (!Visible() || map_ != map || !HasTicketOnTable() && !HasBowlOnTable() || GetVisitStore()?.GetMyChair(id_) is not { emptyBowl_: { } place } chair)
        {
            return;
        }
        int[] pos = GetDrawPos();
        int cell = map.GetDepth(pos[0], pos[1]) - pos[1], left = chair.parentChip_.GetDrawX(), top = chair.parentChip_.GetDrawY();
        apdat_.InsertGameObject(0, AppData.GOBJTYPE_ORDER_TICKET, cell + top + place[ShopChip.Chair.EMPTY_DEPTH],
            ofX + left + place[ShopChip.Chair.EMPTY_X], ofY + top + place[ShopChip.Chair.EMPTY_Y], this);
    }

    public override void Draw(Graphics g, int px, int py)
    {
        int[]? scr = GetFirstScript();
        if (scr?[0] == SCR_VISIT_BUILD && GetVisitBuildChip()?.Building.visiterModelID_ is not (null or -1))
        {
            DrawSpeech(g, px, py);
            return;
        }
        if (IsAura())
        {
            apdat_.resGame_.DrawSeb(g, px, py, RESGAME_SEB_AURA, apdat_.resGame_.seb[RESGAME_SEB_AURA].currentFrame_, aura_);
        }
        if (scr is [SCR_STORE_VISIT_QUEUE_WAIT, 2, _, _, > 0])
        {
            apdat_.DrawEffect(g, px, py, RESEFFECT_SEB_SMELL, new QueueWait(scr).Smell);
        }
        SideTicket? side = scr?[0] == SCR_EAT_SIDE_MENU && new SideMeal(scr).Place is var place && Lib.CheckLength(sideTicket_, place) ? sideTicket_.ElementAt(place) : null;
        int[] info = GetDrawInfo();
        int opacity = GetOpacity();
        if (opacity < OPAQUE)
        {
            Lib.SetAlpha(g, opacity);
        }
        GetModel().Draw(g, px, py, ticket_?.color_ ?? -1, info[0], info[1], GetVisitStore()?.GetBowl(ticket_), side);
        if (opacity < OPAQUE)
        {
            Lib.ClearAlpha(g);
        }
        if (info[0] is >= RESBODY_SEB_HAPPY_UP and < RESBODY_SEB_HAPPY_UP + 4)
        {
            apdat_.resCom_.DrawSeb(g, px, py - BALLOON_Y, RESCOM_SEB_HEARTS);
        }
    }

    /// <summary>The street can be seen to go on where the map ends: who comes or goes there fades in the middle of its outermost cells.</summary>
    private int GetOpacity()
    {
        const float MIDDLE = 0.5f, FADE = 0.7f;
        float across = (float)drawX_ / ShopMap.STEP_X, down = (float)drawY_ / ShopMap.STEP_Y;
        float column = (down + across) / 2, row = (down - across) / 2;
        float fromEdge = Math.Min(Math.Min(column, Map.GetWidthNum() - column), Math.Min(row, Map.GetHeightNum() - row));
        return (int)(Math.Clamp((fromEdge - MIDDLE) / FADE, 0, 1) * OPAQUE);
    }

    public override void DrawOpt(Graphics g, int ofX, int ofY)
    {
        if (!Visible() || map_ == null)
        {
            return;
        }
        int[] pos = GetDrawPos();
        int x = ofX + pos[0], y = ofY + pos[1] - 2 * GetHeight()[0];
        if (GetFirstScript() is [SCR_EAT_ORDER, ..] scr && feelingIcon_ == -1)
        {
            DrawResult(g, new(scr), x, y);
        }
        if (pointGetStock_.Size() > 0)
        {
            DrawPoint(g, x, y, pointGetStock_.ElementAt(0)[0]);
        }
        DrawBalloons(g, x, y);
    }

    /// <summary>Draws the score, the experience or the new level while they are given.</summary>
    private void DrawResult(Graphics g, Meal meal, int x, int y)
    {
        switch (meal.Step)
        {
            case Meal.SHOW_SCORE:
                apdat_.DrawNumImage(g, RESCOM_SEB_NUM_YELLOW_2, meal.Score, x - 5, y - 45, 0, Graphics.ANCHOR_CENTER);
                apdat_.resCom_.DrawSeb(g, x + Lib.GetNumWidth(meal.Score) / 2 + 4, y - 45, RESCOM_SEB_TEN, 0);
                break;
            case Meal.GAIN_EXP:
                Lib.DrawMater(g, apdat_.resGame_, RESGAME_SEB_EAT_END_GAUGE, x - 10, y - 41, GetModel().GetNextExpRatio());
                int left = x - (Lib.GetNumWidth(meal.Exp) * 5 + 6) / 2;
                apdat_.resCom_.DrawSeb(g, left, y - 36, RESCOM_SEB_NUM_EXP, PLUS);
                apdat_.DrawNumImage(g, RESCOM_SEB_NUM_EXP, meal.Exp, left + 6, y - 36);
                break;
            case Meal.LEVEL_UP:
                Lib.DrawMater(g, apdat_.resGame_, RESGAME_SEB_EAT_END_GAUGE, x - 10, y - 41, 100);
                apdat_.resGame_.DrawSeb(g, x, y - 25, RESGAME_SEB_CUSTOMER_LV_UP, meal.Eaten);
                int rise = Rise(meal.Eaten * 4096 / Math.Max(apdat_.resGame_.seb[RESGAME_SEB_CUSTOMER_LV_UP].maxFrame_, 1));
                apdat_.player_.DrawResearchIcon(g, x - 16, y - rise - 45);
                apdat_.resCom_.DrawSeb(g, x - 1, y - rise - 41, RESCOM_SEB_NUM_YELLOW_2, PLUS_BIG);
                apdat_.DrawNumImage(g, RESCOM_SEB_NUM_YELLOW_2, LV_UP_GET_POINT, x + 8, y - rise - 42);
                break;
            case Meal.FULL:
                DrawPoint(g, x, y, meal.Time);
                break;
        }
    }

    private static void DrawPoint(Graphics g, int x, int y, int time) =>
        apdat_.player_.DrawResearchIcon(g, x - 7, y - Rise(time * RISE_STEP) - 45);

    private static int Rise(int t) => Lib.Bezier(0, RISE, SETTLE, Math.Min(t, 4096));

    public void DrawOrderTicket(Graphics g, int x, int y)
    {
        if (HasTicketOnTable())
        {
            apdat_.DrawMealTicket(g, x, y, Ticket.color_, dir_);
        }
        else if (HasBowlOnTable() && GetVisitStore()?.GetBowl(ticket_) is { } bowl && SearchScript(SCR_EAT_ORDER) is >= 0 and var meal)
        {
            apdat_.DrawTableBowl(g, bowl, Ticket.GetSoupFeatureIndex(), new Meal(script_[meal]).Ratio, x, y);
        }
    }

    /// <summary>The bowl stands there from when it is served until he has it in his hands, and whenever a side dish is in them.</summary>
    private bool HasBowlOnTable() => ticket_?.state_ == RamenTicket.STATE_EAT_CUSTOMER && GetFirstScript() switch
    {
        [SCR_EAT_SIDE_MENU, ..] or [SCR_EAT_ORDER, Meal.WAIT, ..] => true,
        [SCR_EAT_ORDER, Meal.TAKE_BOWL, ..] => frame_ < TAKES_BOWL,
        _ => false,
    };

    /// <summary>The ticket lies there while a clerk takes the order, and again when the order had to go back.</summary>
    private bool HasTicketOnTable() =>
        ticket_?.IsSet() == true && GetFirstScript() is [SCR_EAT_ORDER, var step, ..] && (step == Meal.CHOOSE || step == Meal.WAIT && showTicket_ == 0);

    /// <summary>Draws a mark for each step of interest.</summary>
    public void DrawInterestGauge(Graphics g, int x, int y)
    {
        for (int i = 0; i <= interestCount_; i++)
        {
            apdat_.resGame_.DrawSeb(g, x, y, RESGAME_SEB_INTEREST, 0, i);
        }
    }

    /// <summary>The guest looks up to the clerk who takes the order.</summary>
    public void SetMenuHeadFrame(HumanClerk c)
    {
        if (GetFirstScript() is not [SCR_EAT_ORDER, Meal.CHOOSE, ..] scr || GetUnderParts()?.type_ != StoreParts.TYPE_TABLE)
        {
            return;
        }
        int x = c.drawX_ - drawX_, y = c.drawY_ - drawY_;
        bool right = new Meal(scr).Direction switch
        {
            0 => x <= -10,
            1 => y >= 0,
            2 => x >= 22,
            _ => y <= 7,
        };
        frame_ = right ? 1 : 2;
    }

    /// <summary>The furniture of the shop's cell under the guest, or null.</summary>
    public StoreParts? GetUnderParts() => (GetUnderChip() as ShopChip)?.store_?.GetParts();
}
