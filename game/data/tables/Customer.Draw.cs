namespace data;

/// <summary>
/// Guests are drawn from a body, a head, an arm and what they hold: the layers of a pose name the kinds of parts.
/// </summary>
public partial class Customer
{
    private const int PART_BODY = 0, PART_HEAD = 1, PART_ARM = 2, PART_TICKET = 3, PART_BOWL = 4, PART_DRINK = 8, PART_DISH = 9;

    /// <summary>The extra pictures of the body set stand for parts 5, 6 and 7, and for this one.</summary>
    private const int LAST_EXTRA = 10;

    /// <summary>A part of the figure that alone is shown, while it is switched on.</summary>
    public static bool usebodyClip_;
    public static readonly int[] bodyClip_ = new int[4];

    /// <summary>The face that all guests show; -1 for their own.</summary>
    public static int forceHeadType_ = -1;

    public static void SetBodyClip(int x, int y, int w, int h)
    {
        (bodyClip_[0], bodyClip_[1], bodyClip_[2], bodyClip_[3]) = (x, y, w, h);
        usebodyClip_ = true;
    }

    public static void ClearBodyClip() => usebodyClip_ = false;

    public static void UseForceHead(int type) => forceHeadType_ = type;

    public void Draw(Graphics g, float x, float y, int seb, int frame, Bowl? bowl) =>
        Draw(g, x, y, imgHead_, imgBody_, imgArm_, -1, seb, frame, bowl, null);

    public void Draw(Graphics g, float x, float y, int ticketColor, int seb, int frame, Bowl? bowl, HumanCustomer.SideTicket? st) =>
        Draw(g, x, y, imgHead_, imgBody_, imgArm_, ticketColor, seb, frame, bowl, st);

    /// <param name="ticketColor">The colour of the order in the guest's hand; -1 for none.</param>
    /// <param name="st">The side order that the guest eats or drinks, or null.</param>
    public static void Draw(
        Graphics g, float x, float y, int head, int body, int arm, int ticketColor, int seb, int frame, Bowl? bowl,
        HumanCustomer.SideTicket? st)
    {
        foreach (Sprite layer in apdat_.resBody_.seb[seb].GetSprites(frame))
        {
            if (layer.IsEmpty)
            {
                continue;
            }
            switch (layer.TexId)
            {
                case PART_BODY:
                    DrawPart(g, apdat_.resBody_.GetImage(body), layer, x, y, layer.U);
                    break;
                case PART_HEAD:
                    DrawPart(g, apdat_.resHead_.GetImage(head), layer, x, y, forceHeadType_ == -1 ? layer.U : layer.W * forceHeadType_);
                    break;
                case PART_ARM:
                    DrawPart(g, apdat_.resArm_.GetImage(arm), layer, x, y, layer.U);
                    break;
                case PART_TICKET when ticketColor != -1:
                    Sprite ticket = apdat_.resGame_.seb[RESGAME_SEB_MEAL_TICKET].GetSprite(0, 0);
                    Lib.DrawPart(g, apdat_.resGame_.GetImage(ticket.TexId), x, y, layer, layer.W * (ticketColor % 4), layer.V, layer.W, layer.H);
                    break;
                case PART_BOWL when bowl != null:
                    Lib.DrawPart(g, apdat_.resBowl_.GetImage(bowl.miniImgID_), x, y, layer);
                    break;
                case > PART_BOWL and < PART_DRINK:
                    Lib.DrawPart(g, apdat_.resBody_.GetImage(RESBODY_IMG_EXTRA + layer.TexId - PART_BOWL - 1), x, y, layer);
                    break;
                case LAST_EXTRA:
                    Lib.DrawPart(g, apdat_.resBody_.GetImage(RESBODY_IMG_EXTRA + 3), x, y, layer);
                    break;
                case PART_DRINK when st?.GetModel().mainType_ == SideMenu.MAIN_TYPE_DRINK:
                    int dir = layer.V == 0 ? 0 : layer.ReverseU != 0 ? 2 : 1;
                    st.GetModel().DrawMain(g, (int)x + layer.X, (int)y + layer.Y, dir, st.empty_ == 0);
                    break;
                case PART_DISH when st?.GetModel().mainType_ == SideMenu.MAIN_TYPE_FOOD:
                    st.GetModel().DrawOnTray(g, (int)x + layer.X, (int)y + layer.Y, false);
                    break;
            }
        }
    }

    public void DrawHead(Graphics g, float x, float y) => DrawHead(g, x, y, HEAD_NORMAL, 1);

    public void DrawHead(Graphics g, float x, float y, int type) => DrawHead(g, x, y, type, 1);

    public void DrawHead(Graphics g, float x, float y, int type, int dir) => ClerkModel.DrawHead(g, x, y, type, dir, imgHead_);

    /// <summary>Elderly guests walk in a way of their own.</summary>
    public int GetWalkSebHead() => age_ == AGE_ELDER ? RESBODY_SEB_ELDER_WALK_UP : RESBODY_SEB_WALK_UP;

    private static void DrawPart(Graphics g, Image picture, Sprite layer, float x, float y, int u)
    {
        if (usebodyClip_)
        {
            g.ClipRect(bodyClip_[0], bodyClip_[1], bodyClip_[2], bodyClip_[3], true);
        }
        Lib.DrawPart(g, picture, x, y, layer, u, layer.V, layer.W, layer.H);
        if (usebodyClip_)
        {
            g.PopClip();
        }
    }
}
