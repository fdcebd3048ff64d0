namespace data;

/// <summary>Guests are drawn from a body, a head, an arm and what they hold.</summary>
public partial class Customer
{
    public static bool usebodyClip_;
    public static readonly int[] bodyClip_ = new int[4];

    /// <summary>The face that all guests show; -1 for their own.</summary>
    public static int forceHeadType_ = -1;

    public void Draw(Graphics g, float x, float y, int seb, int frame, Bowl bowl) => throw null;

    public void Draw(Graphics g, float x, float y, int ticketColor, int seb, int frame, Bowl bowl, HumanCustomer.SideTicket st) => throw null;

    public static void Draw(
        Graphics g, float x, float y, int head, int body, int arm, int ticketColor, int seb, int frame, Bowl bowl,
        HumanCustomer.SideTicket st) => throw null;

    public void DrawHead(Graphics g, float x, float y) => DrawHead(g, x, y, HEAD_NORMAL, 1);

    public void DrawHead(Graphics g, float x, float y, int type) => DrawHead(g, x, y, type, 1);

    public void DrawHead(Graphics g, float x, float y, int type, int dir) => throw null;

    public int GetWalkSebHead() => age_ == AGE_ELDER ? 4 : 0;

    public static void SetBodyClip(int x, int y, int w, int h) => throw null;

    public static void ClearBodyClip() => usebodyClip_ = false;

    public static void UseForceHead(int type) => forceHeadType_ = type;

    public void DrawRamenFeature(Graphics g, int x, int y) => throw null;

    public static void DrawRamenFeatureBox(Graphics g, int x, int y, int type, string name, int soupType) => throw null;

    public void DrawRamenFeature(Graphics g, int x, int y, object obj, int[] offY) => throw null;

    public static void DrawRamenFeature(Graphics g, int x, int y, int main, int soup, int nThick, int nShape, int[] offY) => throw null;
}
