namespace data;

/// <summary>A few words that people say in a small balloon.</summary>
public class BalloonData : BaseData
{
    private const int BLUE = unchecked((int)0xFF005EE2), RED = unchecked((int)0xFFFF0000);
    private const int LEFT_CAP = 0, MIDDLE = 1, RIGHT_CAP = 2, TAIL = 3;

    /// <summary>The stretch of a list or menu that balloons don't leave.</summary>
    private static int bboxX_, bboxW_;

    private static bool useBBox_;

    public string text_ = "";

    /// <summary>The picture that some screens show instead of the words, or -1.</summary>
    public int imgID_;

    /// <summary>0: blue, else red.</summary>
    public int color_;

    public Balloon? bal_;

    public static void UseBBox(int x, int w) => (bboxX_, bboxW_, useBBox_) = (x, w, true);

    public static void UnuseBBox() => (bboxX_, bboxW_, useBBox_) = (0, 0, false);

    public static void DrawFukidashi(Graphics g, int type, float x, float y) => apdat_.fukidashiList_.At(type)?.bal_?.Draw(g, x, y + 2);

    /// <summary>Of one of the balloons, about.</summary>
    public static int WidthOf(Graphics g, int type) => GetWidth(g.StringWidth(apdat_.fukidashiList_.At(type)?.text_ ?? ""));

    /// <summary>Draws a balloon with a text of one line.</summary>
    public static void DrawFukidashi(Graphics g, string text, float x, float y)
    {
        if (string.IsNullOrEmpty(text))
        {
            return;
        }
        int width = g.StringWidth(text), left = GetLeft(x, width);
        DrawFrame(g, left, x, y, width);
        g.DrawString(text, left + Piece(LEFT_CAP).W, y - 18);
    }

    /// <summary>Draws an empty balloon of an inner width.</summary>
    public static void Draw(Graphics g, float x, float y, int bw) => DrawFrame(g, (int)x - GetWidth(bw) / 2, x, y, bw);

    public override void DataLoad(StringArrayStream sa)
    {
        id_ = sa.GetInt();
        text_ = sa.GetString();
        sa.GetString();
        imgID_ = sa.GetInt();
        color_ = sa.GetInt();
        bal_ = new(text_, color_ == 0 ? BLUE : RED) { Seb = apdat_.resCom_?.seb[RESCOM_SEB_SYSTEM_BALLOON] };
    }

    private static int GetLeft(float x, int inner)
    {
        int width = GetWidth(inner), left = (int)x - width / 2;
        return useBBox_ ? Math.Min(Math.Max(left, bboxX_), bboxX_ + bboxW_ - width) : left;
    }

    private static int GetWidth(int inner) => Piece(LEFT_CAP).W + inner + Piece(RIGHT_CAP).W;

    /// <summary>The tail stays where the speaker is, even if the balloon had to move aside.</summary>
    private static void DrawFrame(Graphics g, int left, float x, float y, int inner)
    {
        int end = left + GetWidth(inner) - Piece(LEFT_CAP).W;
        DrawPiece(g, LEFT_CAP, left, y, Piece(LEFT_CAP).W);
        int width;
        for (left += Piece(LEFT_CAP).W; left < end; left += width)
        {
            width = Math.Min(Math.Min(Piece(MIDDLE).W, end - left), inner);
            DrawPiece(g, MIDDLE, left, y, width);
        }
        DrawPiece(g, RIGHT_CAP, left, y, Piece(RIGHT_CAP).W);
        apdat_.resCom_.DrawSeb(g, x - 2, y - 6, RESCOM_SEB_FUKIDASHI_BASE, TAIL);
    }

    private static void DrawPiece(Graphics g, int piece, int x, float y, int width)
    {
        Sprite part = Piece(piece);
        Lib.DrawPart(g, apdat_.resCom_.GetImage(part.TexId), x, y - 21, part, part.U, part.V, width, part.H);
    }

    private static Sprite Piece(int frame) => apdat_.resCom_.seb[RESCOM_SEB_FUKIDASHI_BASE].Get(frame, 0);
}
