namespace game;

/// <summary>What an employee looks like.</summary>
public partial class Clerk
{
    public void Draw(Graphics g, float x, float y, int seb, int frame) => Draw(g, x, y, seb, frame, null, 0, null, null);

    /// <summary>Draws the figure with what it carries.</summary>
    public void Draw(
        Graphics g, float x, float y, int seb, int frame, Vector<RamenTicket>? order, int carryNum, Bowl[]? bowl,
        Vector<HumanCustomer.SideTicket>? side) =>
        ClerkModel.Draw(g, x, y, seb, frame, imgHead_, imgBody_, imgArm_, -1, -1, order, carryNum, bowl, side);

    public void DrawHead(Graphics g, float x, float y) => DrawHead(g, x, y, HEAD_NORMAL);

    public void DrawHead(Graphics g, float x, float y, int type) => DrawHead(g, x, y, type, 1);

    public void DrawHead(Graphics g, float x, float y, int type, int dir) => ClerkModel.DrawHead(g, x, y, type, dir, imgHead_);

    /// <summary>Draws the box of an ability: its name, and room for the number.</summary>
    public static void DrawParamBox(Graphics g, int boxX, int boxY, int type)
    {
        g.SetColor(Palette.Cream[4]);
        g.FillRect(boxX, boxY, 70, 19);
        g.SetColor(Palette.Leaf[1]);
        g.DrawRect(boxX, boxY, 69, 18);
        g.DrawRect(boxX, boxY, 32, 18);
        g.SetColor(Palette.Leaf[4]);
        g.DrawRect(boxX + 1, boxY + 1, 30, 16);
        g.SetColor(Palette.Leaf[3]);
        g.FillRect(boxX + 2, boxY + 2, 29, 15);
        g.SetColor(AppData.COLOR_FONT_BLACK);
        g.DrawString(ClerkModel.PARAM_LIST[type], boxX + 17, boxY + 10, Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE);
    }
}
