namespace data;

/// <summary>Clerks are drawn from a body, a head, an arm and their tools, bowls and trays.</summary>
public partial class ClerkModel
{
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

    public void DrawHead(Graphics g, float x, float y) => DrawHead(g, x, y, 0, 1);

    public void DrawHead(Graphics g, float x, float y, int type) => DrawHead(g, x, y, type, 1);

    public void DrawHead(Graphics g, float x, float y, int type, int dir) => DrawHead(g, x, y, type, dir, imgHead_);

    public static void DrawHead(Graphics g, float x, float y, int type, int dir, int imgHead) => throw null;

    public void Draw(Graphics g, float x, float y, int seb, int frame) => Draw(g, x, y, seb, frame, null, 0, null, null);

    public void Draw(
        Graphics g, float x, float y, int seb, int frame, Vector<RamenTicket> order, int carryNum, Bowl[] bowl,
        Vector<HumanCustomer.SideTicket> side) =>
        Draw(g, x, y, seb, frame, imgHead_, imgBody_, imgArm_, workerType_, workerRank_, order, carryNum, bowl, side);

    public static void Draw(
        Graphics g, float x, float y, int seb, int frame, int imgHead, int imgBody, int imgArm, int workerType, int workerRank,
        Vector<RamenTicket> order, int carryNum, Bowl[] bowl, Vector<HumanCustomer.SideTicket> side) => throw null;
}
