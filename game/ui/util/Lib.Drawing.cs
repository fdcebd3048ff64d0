namespace ext.util;

/// <summary>Drawing.</summary>
public static partial class Lib
{
    public delegate void FuncBox(float w, float h);
    public const int FLIP_HORIZONTAL = 0, FLIP_VERTICAL = 1, FLIP_ROTATE = 2;
    public const sbyte DIR_UP = 0, DIR_RIGHT = 1, DIR_DOWN = 2, DIR_LEFT = 3;
    public static readonly int[][] DIR_LIST = [[0, -1], [1, 0], [0, 1], [-1, 0]];
    public static readonly int[][] DIR_EX_LIST = [[1, -1], [1, 1], [-1, 1], [-1, -1]];
    public static AppData apdat_ => AppData.GetInstance();

    public static int GetColorOfRGB(int r, int g, int b) => throw null;
    public static void SetColor(Graphics g, int color) => throw null;
    public static void SetBlendColor(Graphics g, int cr, int cg, int cb) => throw null;
    public static void ClearBlendColor(Graphics g) => throw null;
    public static void SetAlpha(Graphics g, int alpha) => throw null;
    public static void SetHalfDarkAlpha(Graphics g) => throw null;
    public static void ClearAlpha(Graphics g) => throw null;
    public static void AnchorPos(ref int x, ref int y, int w, int h, int anchor) => throw null;
    public static void AnchorPosF(ref float x, ref float y, float w, float h, int anchor) => throw null;
    public static void SetCenterOrigin(Graphics g, int width = 240, int height = 240) => throw null;
    public static int[] ClipArea(float clipX, float clipY, float clipW, float clipH, float x, float y, float w, float h) => throw null;
    public static int[] ClipArea(Graphics g, float x, float y, float w, float h) => throw null;
    public static void FillGradationRectV(Graphics g, float x, float y, float w, float h, int startColor, int endColor, int step = 1) => throw null;
    public static RectF DrawBox(Graphics g, float x, float y, float w, float h, FuncBox func, int anchor) => throw null;
    public static void DrawBox(Graphics g, float x, float y, float w, float h, int[] color, int shadow = -1) => throw null;
    public static void DrawRoundBox(Graphics g, float x, float y, float w, float h, int color1, int color2, int color3) => throw null;
    public static void DrawCorner(Graphics g, float x, float y, int frame, int color1, int color2, int color3) => throw null;
    public static int[] DrawTab(Graphics g, string name, int x, int y, int w, int h, bool select) => throw null;
    public static void FillCheck(Graphics g, int x, int y, int w, int h, int color1, int color2, int ofx = 0, int ofy = 0, int size = 5) => throw null;
    public static void FillAlpha(Graphics g, bool force, int color, float x, float y, float w, float h, int alpha = 128) => throw null;
    public static void FillAlpha(Graphics g, int color, float x, float y, float w, float h, int alpha = 128) => throw null;
    public static void DrawLine(Graphics g, float x1, float y1, float x2, float y2) => throw null;
    public static void drawClipSeb(Graphics g, ResourceManager res, float x, float y, int seb, int frame) => throw null;
    public static int[] DrawAnchorSeb(Graphics g, ResourceManager res, float x, float y, int seb, int anchor) => throw null;
    public static int[] DrawAnchorSeb(Graphics g, ResourceManager res, float x, float y, int seb, int frame, int anchor) => throw null;
    public static int[] DrawAnchorSeb(Graphics g, ResourceManager res, float x, float y, int seb, int frame, int layer, int anchor) => throw null;
    public static void DrawCenterSeb(Graphics g, ResourceManager res, float x, float y, float w, float h, int seb, int frame) => throw null;
    public static void DrawScaleSeb(Graphics g, ResourceManager res, float x, float y, int seb, int frame, float scale) => throw null;
    public static void DrawScaleSeb(Graphics g, ResourceManager res, float x, float y, int seb, int frame, float scaleW, float scaleH) => throw null;
    public static void DrawScaleSeb(Graphics g, ResourceManager res, float x, float y, int seb, int frame, int layer, float scaleW, float scaleH) => throw null;
    public static void DrawRotate(Graphics g, ResourceManager res, float x, float y, int seb, int frame, float scale, int rotateMode, float angle) => throw null;
    public static void DrawRotateImage(Graphics g, Image img, float x, float y, int u, int v, int w, int h, int rotateMode, float angle, float scale = 1) => throw null;
    public static void DrawSlashShining(Graphics g, ResourceManager res, float x, float y, int seb, int frame, float shineW, float moveX) => throw null;
    public static int[][][] GetCopySeb(Seb seb) => throw null;
    public static int[] DrawCommaNum(Graphics g, long value, float x, float y, int anchor, int plusSign, int Unit, int minusSign = YES, int sign = YES) => throw null;
    public static int[] DrawMoney(Graphics g, long value, float x, float y, int anchor, int plusSign) => throw null;
    public static void DrawMiniNum(Graphics g, long value, float x, float y, int anchor) => throw null;
    public static void DrawNumAnime(Graphics g, long value, float x, float y, int anchor, int seb, int signFrame = -1, int[] table = null, int frame = 0, int interval = 0) => throw null;
    public static void DrawSignNum(Graphics g, long value, float x, float y, int anchor, int seb, int signFrame) => throw null;
    public static void DrawEnoughNum(Graphics g, long value, bool notEnough, float x, float y, int anchor) => throw null;
    public static void DrawTime(Graphics g, float x, float y, int sec, bool blue) => throw null;
    public static void DrawTime2(Graphics g, float x, float y, int second) => throw null;
    public static void DrawMater(Graphics g, int sebID, float x, float y, int ratio, int[] blendColor = null) => throw null;
    public static void DrawMater(Graphics g, ResourceManager res, int sebID, float x, float y, int ratio, int[] blendColor = null) => throw null;
    public static void DrawMaterV(Graphics g, ResourceManager res, int sebID, float x, float y, int ratio) => throw null;
    public static void DrawWide(Graphics g, ResourceManager res, int seb, float x, float y, float width, int anchor = 0) => throw null;
    public static void DrawWide(Graphics g, ResourceManager res, int seb, float x, float y, float width, float height, int anchor) => throw null;
    public static void DrawHeight(Graphics g, ResourceManager res, int seb, float x, float y, float height) => throw null;
    public static void DrawRepeat(Graphics g, ResourceManager res, int seb, float x, float y, float w) => throw null;
    public static void DrawRepeat(Graphics g, Image img, Seb seb, float x, float y, int imgOff, int imgH, int cenW) => throw null;
    public static void DrawMoveBack(Graphics g, float x, float y, float w, float h, ResourceManager res, int seb, int frame, int sx, int sy) => throw null;
    public static void DrawVerticalScroll(Graphics g, float x, float y, float h, int value, int maximum, int largeChange, bool touch) => throw null;
    public static void DrawShadowString(Graphics g, string text, float x, float y, int anchor, int mainColor, int shadowColor) => throw null;
    public static void DrawString2(Graphics g, string text, float x, float y, int anchor, int lineSpace) => throw null;
    public static int DrawTagString(Graphics g, string s, float x, float y, int color, int anchor) => throw null;
    public static void SetFontSize(Graphics g, int size) => throw null;
    public static int TagStringWidth(Graphics g, string value, string args) => throw null;
    public static int TagStringWidth(Font font, string value, string args) => throw null;

    public static int GetDir(int x, int y) => throw null;
    public static float Sin(int angle) => throw null;
    public static float Cos(int angle) => throw null;
    public static int Bezier(long x1, long x2, long x3, int t) => throw null;
    public static int Easing2(int v0, int v1, int length, int frame, int edging) => throw null;
    public static float Easing2(float v0, float v1, float length, float frame, float edging) => throw null;
    public static long Length(long x1, long y1, long x2, long y2) => throw null;
    public static float Length(float x1, float y1, float x2, float y2) => throw null;
    public static double GetDegree(float x, float y, float x2, float y2) => throw null;
    public static Matrix GetInvertMatrix(Matrix mtx) => throw null;

    public static int GetStringLength(string s) => throw null;
    public static bool IsSimpleChara(char c) => throw null;
    public static int[] GetTimeSplit(long time) => throw null;
    public static string GetTimeStr(long time) => throw null;
    public static void setCalendar(JCalendar cal, int year, int month, int day, int hour, int min, int sec) => throw null;
    public static string ConvBlockWord(string str) => throw null;
    public static void ShowDialog(string str) => throw null;

    public static void InitFpsBoost() => throw null;
    public static bool CheckFpsBoost() => throw null;
    public static int GetFpsSkipNum() => throw null;
    public static void Log(string str) => throw null;
}
