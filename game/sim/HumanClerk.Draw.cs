namespace game;

/// <summary>What the clerk looks like on the map.</summary>
public partial class HumanClerk
{
    private const int SOLD_RISE = 341;

    /// <summary>The walk that fits what the clerk carries.</summary>
    public int GetWalkSebHead()
    {
        if (state_ == STATE_CARRY && FindOrder(RamenTicket.STATE_COMPLETE) != null)
        {
            return RESCLERK_SEB_CARRY_RAMEN_UP + dir_;
        }
        // Also while he fetches more on the way.
        if (FindCarriedSide() != null)
        {
            return RESCLERK_SEB_CARRY_SIDE_MENU_UP + dir_;
        }
        return GetFirstScript() switch
        {
            [SCR_PUT_THE_NOODLES, 0 or 1, ..] => RESCLERK_SEB_CARRY_NOODLE_0_UP + 4 * hotWaterLimit_ + dir_,
            [SCR_OPEN_BOWL, 0 or 1, ..] => RESCLERK_SEB_CARRY_SOUP_UP + dir_,
            _ => RESCLERK_SEB_WALK_UP + dir_,
        };
    }

    public bool IsSleepSeb(int seb) => seb is >= RESCLERK_SEB_SLEEP_STAND and < RESCLERK_SEB_SLEEP_ZZZ;

    public override int[] GetDrawInfo()
    {
        (drawInfoTmp_[0], drawInfoTmp_[1]) = (overwriteSeb_ == -1 ? GetWalkSebHead() : overwriteSeb_, frame_);
        return drawInfoTmp_;
    }

    public override void Draw(Graphics g, int px, int py)
    {
        int[] info = GetDrawInfo();
        (int seb, int frame) = (info[0], info[1]);
        if (auraLv_ > 0)
        {
            apdat_.resGame_.DrawSeb(g, px, py, RESGAME_SEB_AURA, apdat_.resGame_.seb[RESGAME_SEB_AURA].currentFrame_, auraLv_ - 1);
        }
        if (!IsSleepSeb(seb))
        {
            DrawFigure(seb, frame);
            return;
        }
        DrawFigure(seb, frame % apdat_.resClerk_.seb[seb].maxFrame_);
        DrawFigure(RESCLERK_SEB_SLEEP_ZZZ, frame % apdat_.resClerk_.seb[RESCLERK_SEB_SLEEP_ZZZ].maxFrame_);

        void DrawFigure(int seb, int frame) => clerk_.Draw(g, px, py, seb, frame, order_, GetCarryNum(), Shop.GetBowl(), sideOrder_);
    }

    public override void DrawOpt(Graphics g, int ofX, int ofY)
    {
        if (!Visible() || map_ == null)
        {
            return;
        }
        int[] pos = GetDrawPos();
        int x = ofX + pos[0], y = ofY + pos[1] - 2 * GetHeight()[0];
        if (GetFirstScript() is [SCR_GET_TICKET, OrderWork.OFFERS, ..] command && FindOrder(RamenTicket.STATE_ORDER_WAIT) is { } ticket)
        {
            var work = new OrderWork(command);
            int rise = Lib.Bezier(0, -10, 0, Math.Min(work.Time * SOLD_RISE, 4096));
            DrawSold(g, work, ticket, x, y + rise - BALLOON_Y);
        }
        DrawBalloons(g, x, y);
    }

    /// <summary>Draws what the guest just bought, with its price.</summary>
    private void DrawSold(Graphics g, OrderWork work, RamenTicket ticket, int x, int y)
    {
        CookMaterial? side = work.OffersDone == 0 ? null
            : work.SoldKind == 1 ? apdat_.sideMenuList_[work.SoldId] : apdat_.toppingList_[work.SoldId];
        int price = side?.GetSalePrice() ?? ticket.salePrice_;
        int left = x - (8 * Lib.GetNumWidth(price) + 32) / 2;
        if (side != null)
        {
            side.DrawIcon(g, left, y - 26);
        }
        else if (ticket.soup_ != null)
        {
            apdat_.resWindow_.DrawSeb(g, left, y - 19, RESWINDOW_SEB_SOUP_STATE_ICON, ticket.soup_.GetFeatureIndex());
            apdat_.DrawNumImage(g, RESCOM_SEB_NUM_MINI, ticket.color_ + 1, left + 9, y - 13);
        }
        else
        {
            int bowl = ticket.color_ % apdat_.resGame_.seb[RESGAME_SEB_MEAL_TICKET].maxFrame_;
            Lib.DrawScaleSeb(g, apdat_.resGame_, left, y - 16, RESGAME_SEB_ORDER_BOWL, bowl, 2);
        }
        Lib.DrawCommaNum(g, price, left + 22, y - 17, Graphics.ANCHOR_LEFT | Graphics.ANCHOR_TOP, Lib.NO, Lib.YES);
    }
}
