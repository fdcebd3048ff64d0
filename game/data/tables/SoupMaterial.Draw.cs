namespace data;

public partial class SoupMaterial
{
    public override void DrawIcon(Graphics g, float x, float y) => DrawIcon(g, x, y, false, 0);

    public void DrawIcon(Graphics g, float x, float y, bool showNum) => DrawIcon(g, x, y, showNum, 0);

    public void DrawIcon(Graphics g, float x, float y, int baseFrame) => DrawIcon(g, x, y, false, baseFrame);

    /// <param name="baseFrame">The slot's look, -1 for none.</param>
    public void DrawIcon(Graphics g, float x, float y, bool showNum, int baseFrame) => throw null;

    public void DrawMiniIcon(Graphics g, float x, float y) => throw null;

    public override void DrawShopIcon(Graphics g, int x, int y) => throw null;

    public override void DrawCenter(Graphics g, int x, int y, int w, int h) => throw null;

    public void DrawBig(Graphics g, float x, float y) => throw null;

    public void DrawInSoup(Graphics g, int x, int y, int h) => DrawInSoup(g, x, y, h, DRAW_OPT_NONE);

    /// <summary>Draws it sunk into the soup by <paramref name="h"/> pixels.</summary>
    public void DrawInSoup(Graphics g, int x, int y, int h, int opt) => throw null;
}
