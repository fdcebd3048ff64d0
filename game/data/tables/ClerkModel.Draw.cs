/*
 * Paints a clerk at a point by walking the layers of one frame of a pose; a layer's TexId decides
 * which picture set or helper draws it. The instance overloads only fill in the clerk's own looks
 * and end in the static Draw. What stands on a tray is no part of the pose: DrawTray and
 * DrawSideTray collect the things to show in two static lists, then fill the places that
 * TrayLayers gives them. Those lists are refilled at each call, so two such calls must not
 * overlap.
 */
namespace data;

/// <summary>
/// Clerks are drawn from a body, a head, an arm and what they hold: the layers of a pose name the kinds of parts.
/// </summary>
public partial class ClerkModel
{
    /// <summary>
    /// These numbers are matched against the TexId of a pose's layers, so they must agree with the
    /// animation data. From IMG_DIPPER on their order counts too, as PictureOf makes an image index
    /// of them: IMG_BROOM gives RESCLERK_IMG_TOOL + 20 - 4 - 1, since IMG_FOOD before it has no
    /// picture.
    /// </summary>
    public const int IMG_BODY = 0;
    public const int IMG_HEAD = 1;
    public const int IMG_ARM = 2;
    public const int IMG_CAP = 3;
    public const int IMG_DIPPER = 4;
    public const int IMG_BOWL = 5;
    public const int IMG_HOT_WATER_LIMIT_NET = 6;
    public const int IMG_HOT_WATER_LIMIT_NOODLES = 7;
    public const int IMG_HOT_WATER_LIMIT_SPRAY = 8;
    public const int IMG_SETOUT_FINISH = 9;
    public const int IMG_TRAY = 10;
    public const int IMG_MIX_STICK = 11;
    public const int IMG_ZZZ = 12;
    public const int IMG_BOOK = 13;
    public const int IMG_KNIFE = 14;
    public const int IMG_SIDE_TRAY = 15;
    public const int IMG_DRINK = 16;
    public const int IMG_PAN = 17;
    public const int IMG_PAN_SMOKE = 18;
    public const int IMG_FOOD = 19;
    public const int IMG_BROOM = 20;
    public const int IMG_BRUSH = 21;

    /// <summary>Where a side dish stands on its tray.</summary>
    private const int DISH_PLACE = -400;

    /// <summary>
    /// Filled by DrawTray with the bowls to show and meaningless outside it; reused, so that
    /// drawing makes no new list.
    /// </summary>
    private static readonly List<RamenTicket> bowlNumTmp_ = [];
    private static readonly List<SideMenu> sideNumTmp_ = [];

    public void DrawHead(Graphics g, float x, float y) => DrawHead(g, x, y, 0, 1);

    public void DrawHead(Graphics g, float x, float y, int type) => DrawHead(g, x, y, type, 1);

    public void DrawHead(Graphics g, float x, float y, int type, int dir) => DrawHead(g, x, y, type, dir, imgHead_);

    /// <summary>Draws a head alone.</summary>
    /// <param name="type">The face, one of HEAD_*.</param>
    public static void DrawHead(Graphics g, float x, float y, int type, int dir, int imgHead)
    {
        // The direction picks the frame that gives place and size. Faces lie side by side in the
        // image, so type 2 is cut out two widths to the right of place.U.
        Sprite place = apdat_.resHead_.seb[RESHEAD_SEB_PLACE].GetSprite(dir, 0);
        Lib.DrawPart(g, apdat_.resHead_.GetImage(imgHead), x, y, place, place.U + type * place.W, place.V, place.W, place.H);
    }

    /// <summary>
    /// With no orders or side dishes given, the bowl, trays and drink of a pose fall back to their
    /// plain tool pictures, while an IMG_FOOD layer stays blank.
    /// </summary>
    public void Draw(Graphics g, float x, float y, int seb, int frame) => Draw(g, x, y, seb, frame, null, 0, null, null);

    public void Draw(
        Graphics g, float x, float y, int seb, int frame, Vector<RamenTicket>? order, int carryNum, Bowl[]? bowl,
        Vector<HumanCustomer.SideTicket>? side) =>
        Draw(g, x, y, seb, frame, imgHead_, imgBody_, imgArm_, workerType_, workerRank_, order, carryNum, bowl, side);

    /// <param name="order">The orders that the clerk holds, or null.</param>
    /// <param name="carryNum">How many bowls or dishes stand on the tray.</param>
    /// <param name="bowl">The shop's bowls by kind of dish, or null.</param>
    public static void Draw(
        Graphics g, float x, float y, int seb, int frame, int imgHead, int imgBody, int imgArm, int workerType, int workerRank,
        Vector<RamenTicket>? order, int carryNum, Bowl[]? bowl, Vector<HumanCustomer.SideTicket>? side)
    {
        foreach (Sprite layer in apdat_.resClerk_.seb[seb].GetSprites(frame))
        {
            if (layer.IsEmpty)
            {
                continue;
            }
            switch (layer.TexId)
            {
                case IMG_BODY:
                    Lib.DrawPart(g, apdat_.resClerk_.GetImage(imgBody), x, y, layer);
                    break;
                // A cap needs both a type and a rank; with either at -1 the next case draws the
                // bare head.
                case IMG_HEAD when workerType != -1 && workerRank != -1:
                    DrawCapHead(g, imgHead, x, y, layer, workerType, workerRank);
                    break;
                case IMG_HEAD:
                    Lib.DrawPart(g, apdat_.resHead_.GetImage(imgHead), x, y, layer);
                    break;
                case IMG_ARM:
                    Lib.DrawPart(g, apdat_.resClerkArm_.GetImage(imgArm), x, y, layer);
                    break;
                // When a guard like this one fails, the layer drops to the range case at the end
                // and gets its plain tool picture. The bowl shown is the first order with soup in
                // it, complete or not.
                case IMG_BOWL when order is not null && bowl != null && FindBowl(order) is { } ticket:
                    DrawBowl(g, x + layer.X, y + layer.Y, ticket, bowl);
                    break;
                case IMG_TRAY when order is not null && order.Size() > 0:
                    DrawTray(g, layer, x, y, order, carryNum, bowl);
                    break;
                case IMG_SIDE_TRAY when side is not null && side.Size() > 0:
                    DrawSideTray(g, layer, x, y, carryNum, side);
                    break;
                case IMG_DRINK when FindCarried(side, SideMenu.MAIN_TYPE_DRINK) is { } drink:
                    drink.DrawMain(g, (int)x + layer.X, (int)y + layer.Y, 0);
                    break;
                // Has no guard, so it never reaches the range case below, where PictureOf would
                // give it the same index as IMG_BROOM. Without a carried dish of this type nothing
                // is drawn.
                case IMG_FOOD:
                    int shift = layer.ReverseU != 0 ? 10 : 0;
                    FindCarried(side, SideMenu.MAIN_TYPE_FOOD)?.GetModel()
                        .DrawOnTray(g, (int)x + layer.X + shift, (int)y + layer.Y, false);
                    break;
                case >= IMG_DIPPER and <= IMG_BRUSH:
                    Lib.DrawPart(g, apdat_.resClerk_.GetImage(PictureOf(layer.TexId)), x, y, layer);
                    break;
            }
        }
    }

    /// <summary>Draws a worker's head with the cap of the trade and rank.</summary>
    /// <param name="spOrg">The head of the pose.</param>
    public static void DrawCapHead(Graphics g, int imgHead, float x, float y, int[] spOrg, int workerType, int workerRank)
    {
        Sprite head = spOrg;
        // The face is read back from the cut-out: with W at 24, a U of 48 is face 2. A width of
        // zero gives face 0 instead of a division by zero.
        int face = head.W == 0 ? 0 : head.U / head.W;
        bool front = head.H != 0 && head.V / head.H == 1, mirrored = head.ReverseU != 0;
        // Four frames belong to a face, one for each mix of front and mirrored. Face 2, front and
        // not mirrored, is frame 4 * 2 + 1 = 9.
        int frame = 4 * face + (front, mirrored) switch { (true, true) => 2, (true, false) => 1, (false, true) => 3, _ => 0 };
        foreach (Sprite layer in apdat_.resClerk_.seb[RESCLERK_SEB_CAPPED_HEAD].GetSprites(frame))
        {
            if (layer.IsEmpty)
            {
                continue;
            }
            if (layer.TexId == IMG_HEAD)
            {
                Lib.DrawPart(g, apdat_.resHead_.GetImage(imgHead), x + head.X, y + head.Y, layer);
            }
            else if (layer.TexId == IMG_CAP)
            {
                // Ranks lie one width apart and types two heights, so type 1 at rank 2 is cut out
                // at U + 2 * W and V + 2 * H.
                Lib.DrawPart(g, apdat_.resClerk_.GetImage(RESCLERK_IMG_CAP), x + head.X, y + head.Y + 2, layer, layer.U + workerRank * layer.W, layer.V + workerType * 2 * layer.H, layer.W, layer.H);
            }
        }
    }

    /// <summary>Draws a bowl as it stands in the clerk's hand or on a tray: with soup once there is some.</summary>
    public static void DrawBowl(Graphics g, float x, float y, RamenTicket? ticket, Bowl[]? bowl)
    {
        if (ticket == null || bowl == null)
        {
            return;
        }
        bool soup = IsSoupIn(ticket);
        Seb inHand = apdat_.resBowl_.seb[RESBOWL_SEB_MINI_BOWL];
        for (int i = 0; i < Math.Min(inHand.GetLayersNum(), 3); i++)
        {
            Sprite layer = inHand.GetSprite(0, i);
            int picture = layer.IsEmpty ? -1 : i == 0 ? bowl[ticket.mainType_].miniImgID_ : layer.TexId;
            // Layer 0, the bowl itself, shows in either case. Of the other two, soup == (i == 2)
            // lets through layer 1 only without soup and layer 2 only with it.
            if (picture >= 0 && (i == 0 || soup == (i == 2)))
            {
                int u = i == 2 ? ticket.GetSoupFeatureIndex() * layer.W : layer.U;
                g.DrawImage(apdat_.resBowl_.GetImage(picture), x + layer.X, y + layer.Y, u, layer.V, layer.W, layer.H);
            }
        }
    }

    private static void DrawTray(Graphics g, Sprite pose, float x, float y, Vector<RamenTicket> order, int carryNum, Bowl[]? bowl)
    {
        bowlNumTmp_.Clear();
        foreach (RamenTicket ticket in order)
        {
            if (ticket.state_ == RamenTicket.STATE_COMPLETE && ticket.show_ == 0)
            {
                bowlNumTmp_.Add(ticket);
            }
        }
        int next = 0;
        foreach (Sprite layer in TrayLayers(RESCLERK_SEB_TRAY_UP, pose, carryNum, bowlNumTmp_.Count))
        {
            if (layer.IsEmpty)
            {
                continue;
            }
            // For a mirrored pose the tray is placed from the right edge of the pose's layer
            // instead of the left.
            float left = x + pose.X + (pose.ReverseU != 0 ? pose.W : 0), top = y + pose.Y;
            if (layer.TexId == IMG_BOWL && bowl != null && next < bowlNumTmp_.Count)
            {
                DrawBowl(g, left + layer.X, top + layer.Y, bowlNumTmp_[next++], bowl);
            }
            else if (layer.TexId is IMG_BOWL or IMG_TRAY)
            {
                Lib.DrawPart(g, apdat_.resClerk_.GetImage(PictureOf(layer.TexId)), left, top, layer);
            }
        }
    }

    private static void DrawSideTray(Graphics g, Sprite pose, float x, float y, int carryNum, Vector<HumanCustomer.SideTicket> side)
    {
        sideNumTmp_.Clear();
        foreach (HumanCustomer.SideTicket ticket in side)
        {
            // Food counts in whatever state it is, other kinds only once state_ is 1; a show_ of 1
            // hides either.
            if (ticket.show_ != 1 && (ticket.GetModel().mainType_ == SideMenu.MAIN_TYPE_FOOD || ticket.state_ == 1))
            {
                sideNumTmp_.Add(ticket.GetModel());
            }
        }
        int next = 0;
        foreach (Sprite layer in TrayLayers(RESCLERK_SEB_SIDE_TRAY_UP, pose, carryNum, sideNumTmp_.Count))
        {
            if (layer.IsEmpty)
            {
                continue;
            }
            float left = x + pose.X + (pose.ReverseU != 0 ? pose.W : 0), top = y + pose.Y;
            if (layer.TexId == DISH_PLACE && next < sideNumTmp_.Count)
            {
                sideNumTmp_[next++].DrawOnTray(g, (int)left + layer.X, (int)top + layer.Y, true);
            }
            else if (layer.TexId == IMG_SIDE_TRAY)
            {
                Lib.DrawPart(g, apdat_.resClerk_.GetImage(PictureOf(layer.TexId)), left, top, layer);
            }
        }
    }

    /// <summary>The layers of a tray in the direction of the pose: the tray and as many places as are taken.</summary>
    private static ReadOnlySpan<int[]> TrayLayers(int seb, Sprite pose, int carryNum, int taken)
    {
        // The two mirror flags of the pose stand for its direction. The four tray animations must
        // follow one another from seb on in this order.
        int direction = (pose.ReverseU != 0, pose.ReverseV != 0) switch
        {
            (false, false) => 1,
            (true, false) => 2,
            (true, true) => 3,
            _ => 0,
        };
        Seb tray = apdat_.resClerk_.seb[seb + direction];
        // Whoever loses his aura on the way has still all that he took with it.
        int room = Math.Min(Math.Max(carryNum, taken), tray.GetMaxFrame());
        // Frame room - 1 is the tray laid out for that many things, and the cut keeps the tray's
        // layer and one for each thing taken: carryNum 3 with 2 taken uses the first three layers
        // of frame 2. With carryNum below 1 not even the tray is drawn.
        return carryNum < 1 ? [] : tray.GetSprites(room - 1).AsSpan(0, Math.Min(tray.GetLayersNum(), taken + 1));
    }

    private static bool IsSoupIn(RamenTicket ticket) => ticket.state_ is RamenTicket.STATE_IN_THE_SOUP or RamenTicket.STATE_COMPLETE;

    private static RamenTicket? FindBowl(Vector<RamenTicket> order)
    {
        foreach (RamenTicket ticket in order)
        {
            if (IsSoupIn(ticket))
            {
                return ticket;
            }
        }
        return null;
    }

    private static HumanCustomer.SideTicket? FindCarried(Vector<HumanCustomer.SideTicket>? side, int mainType)
    {
        if (side is not null)
        {
            foreach (HumanCustomer.SideTicket ticket in side)
            {
                if (ticket.IsCarry() && ticket.GetModel().mainType_ == mainType)
                {
                    return ticket;
                }
            }
        }
        return null;
    }

    /// <summary>The picture of a thing in the clerk's hands. Side dishes have none of their own.</summary>
    private static int PictureOf(int part) => RESCLERK_IMG_TOOL + part - IMG_DIPPER - (part > IMG_FOOD ? 1 : 0);
}
