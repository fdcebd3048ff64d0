namespace game;

public partial class SoupRecipe
{
    public int[] GetSoupColor() => GetSoupColor(color_);

    /// <summary>The two strongest colours, the strongest last; valid until the next call.</summary>
    public static int[] GetSoupColor(int[] color) => throw null;

    public void DrawSoup(Graphics g, int x, int y) => DrawSoup(g, x, y, 255);

    public void DrawSoup(Graphics g, int x, int y, int alpha) => DrawSoup(g, x, y, alpha, color_);

    public static void DrawSoup(Graphics g, int x, int y, int alpha, int[] c) => throw null;

    public void DrawFeatureBox(Graphics g, int x, int y, int width) => DrawFeatureBox(g, x, y, width, GetFeatureIndex());

    public static void DrawFeatureBox(Graphics g, int x, int y, int width, int index) => throw null;
}
