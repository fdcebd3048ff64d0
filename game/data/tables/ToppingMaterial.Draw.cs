namespace data;

public partial class ToppingMaterial
{
    /// <summary>What <see cref="GetToppingArea"/> and <see cref="GetBBox"/> return.</summary>
    public static readonly int[] GetToppingAreaTmp_ = new int[4], boxTmp_ = new int[4];

    /// <summary>The rectangle to turn around its middle, for a topping that stands on a point; valid until the next call.</summary>
    public int[] GetToppingArea(int x, int y, int angle, sbyte flipH, sbyte flipV) => throw null;

    /// <summary>The space that the turned topping takes, as {left, top, width, height}; valid until the next call.</summary>
    public int[] GetBBox(int x, int y, int angle) => throw null;

    public override void DrawIcon(Graphics g, float x, float y) => throw null;

    public void DrawMiniIcon(Graphics g, float x, float y) => throw null;

    public override void DrawShopIcon(Graphics g, int x, int y) => throw null;

    public void DrawBox(Graphics g, int x, int y, int focus) => DrawBox(g, x, y, focus, true);

    public void DrawBox(Graphics g, int x, int y, int focus, bool showNum) => throw null;

    public override void DrawBox2(Graphics g, int x, int y, int w, int h) => throw null;

    public void DrawBox3(Graphics g, int x, int y, int focus) => throw null;

    /// <summary>Draws it standing on a point. Flips mean yes at 0; scales of 0 its natural size.</summary>
    public void Draw(Graphics g, float x, float y, int angle, sbyte flipH, sbyte flipV, float mulW, float mulH) => throw null;

    public override void DrawCenter(Graphics g, int x, int y, int w, int h) => throw null;

    public void DrawUnder(Graphics g, int x, int y) => throw null;
}
