namespace data;

public partial class NoodlesMaterial
{
    public override void DrawIcon(Graphics g, float x, float y) => throw null;

    public override void DrawShopIcon(Graphics g, int x, int y) => throw null;

    /// <summary>Draws a brine's bottle, turned.</summary>
    public void Draw(Graphics g, float x, float y, float angle) => throw null;

    public void DrawCenter(Graphics g, int x, int y) => throw null;

    public override void DrawCenter(Graphics g, int x, int y, int w, int h) => throw null;
}
