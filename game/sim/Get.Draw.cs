namespace game;

public static partial class Get
{
    public static void Add(int[] scr) => throw null;
    public static int GetRare(int[] scr) => throw null;
    public static string GetName(int[] scr) => throw null;
    public static int GetDrawWidth(Graphics g, int[] scr, bool mini, bool oneCut) => throw null;
    public static int[] Draw(Graphics g, int x, int y, int anchor, int[] scr, bool bold, bool mini, bool oneCut) => throw null;
    public static void DrawString(Graphics g, string text, int x, int y, bool bold) => throw null;
}
