namespace data;

public partial class SideMenu
{
    public override void DrawIcon(Graphics g, float x, float y) => throw null;

    public override void DrawShopIcon(Graphics g, int x, int y) => throw null;

    public override void DrawBox2(Graphics g, int x, int y, int w, int h) => throw null;

    public void DrawOnTray(Graphics g, float x, float y, bool center) => throw null;

    /// <summary>Draws it as served. An empty glass is what remains of a drink.</summary>
    public void DrawMain(Graphics g, float x, float y, int dir, bool empty) => throw null;
}
