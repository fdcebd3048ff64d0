namespace zanvo.vexa.ui;

/// <summary>
/// Bars of three pieces and windows of nine, at any size. The pieces are frames that follow each other, or layers of one frame;
/// in reading order: the ends and corners are drawn as they are, the rest is repeated.
/// Where the first piece begins left of its origin, the ends hang outside the given size; otherwise they lie within.
/// </summary>
public partial class Seb
{
    public void DrawHorizontal(Graphics g, float x, float y, int width, int head) =>
        DrawBar(g, x, y, width, null, false, new Piece(head, -1));

    /// <summary>Stretches the bar across as well; -1 stands for the height of its middle.</summary>
    public void DrawHorizontalRect(Graphics g, float x, float y, int width, int height, int head) =>
        DrawBar(g, x, y, width, height, false, new Piece(head, -1));

    public void DrawHorizontalLayer(Graphics g, float x, float y, int width, int frame, int headLayer) =>
        DrawBar(g, x, y, width, null, false, new Piece(frame, headLayer));

    public void DrawHorizontalRectLayer(Graphics g, float x, float y, int width, int height, int frame, int headLayer) =>
        DrawBar(g, x, y, width, height, false, new Piece(frame, headLayer));

    public void DrawVertical(Graphics g, float x, float y, int height, int head) =>
        DrawBar(g, x, y, height, null, true, new Piece(head, -1));

    public void DrawVerticalRect(Graphics g, float x, float y, int width, int height, int head) =>
        DrawBar(g, x, y, height, width, true, new Piece(head, -1));

    public void DrawVerticalLayer(Graphics g, float x, float y, int height, int frame, int headLayer) =>
        DrawBar(g, x, y, height, null, true, new Piece(frame, headLayer));

    public void DrawVerticalRectLayer(Graphics g, float x, float y, int width, int height, int frame, int headLayer) =>
        DrawBar(g, x, y, height, width, true, new Piece(frame, headLayer));

    /// <summary>Draws a window of nine frames.</summary>
    public void DrawRect(Graphics g, float x, float y, int width, int height, int head) =>
        DrawWindow(g, x, y, width, height, new Piece(head, -1));

    /// <summary>Draws a window of nine layers.</summary>
    public void DrawRectLayer(Graphics g, float x, float y, int width, int height, int frame, int headLayer) =>
        DrawWindow(g, x, y, width, height, new Piece(frame, headLayer));

    /// <summary>A frame, which keeps its own distance from the origin, or a layer, which is put where its box shall lie.</summary>
    private readonly record struct Piece(int Frame, int Layer)
    {
        public bool IsFrame => Layer < 0;

        public Piece Next(int count) => IsFrame ? this with { Frame = Frame + count } : this with { Layer = Layer + count };
    }

    /// <summary>Where the three parts of a length begin, and where the middle one ends.</summary>
    private readonly record struct Parts(int Length, int First, int Middle, int MiddleEnd, int Last);

    /// <param name="thickness">Null draws the pieces as they are.</param>
    private void DrawBar(Graphics g, float x, float y, int length, int? thickness, bool vertical, Piece first)
    {
        Piece middle = first.Next(1), last = first.Next(2);
        Rect start = BoxOf(first, vertical), end = BoxOf(last, vertical);
        var parts = Divide(length, start.X < 0, first.IsFrame, start, end);
        int across = thickness == -1 ? BoxOf(middle, vertical).Height : thickness ?? -1;
        g.BeginLocalCoordination(ref x, ref y);
        if (parts.MiddleEnd > parts.Middle)
        {
            Fill(parts.Middle, parts.MiddleEnd - parts.Middle, middle, WrapModes.Repeat);
        }
        DrawEnd(parts.First, start.Width, first);
        DrawEnd(parts.Last, end.Width, last);
        g.EndLocalCoordination();

        void DrawEnd(int at, int size, Piece piece)
        {
            if (thickness != null)
            {
                Fill(at, size, piece, WrapModes.Scale);
                return;
            }
            var corner = CornerOf(piece);
            Draw(g, (vertical ? x : x + at) - corner.X, (vertical ? y + at : y) - corner.Y, piece.Frame, piece.Layer);
        }

        void Fill(int at, int size, Piece piece, WrapModes along)
        {
            if (vertical)
            {
                FillPiece(g, x, y + at, across, size, piece, WrapModes.Scale, along);
            }
            else
            {
                FillPiece(g, x + at, y, size, across, piece, along, WrapModes.Scale);
            }
        }
    }

    private void DrawWindow(Graphics g, float x, float y, int width, int height, Piece first)
    {
        Piece right = first.Next(2), lower = first.Next(6);
        bool hangs = BoxOf(first, false).X < 0;
        var columns = Divide(width, hangs, first.IsFrame, BoxOf(first, false), BoxOf(right, false));
        var rows = Divide(height, hangs, first.IsFrame, BoxOf(first, true), BoxOf(lower, true));
        int side = rows.MiddleEnd - rows.Middle;
        g.BeginLocalCoordination(ref x, ref y);
        if (side > 0)
        {
            FillPiece(g, x + columns.First, y + rows.Middle, -1, side, first.Next(3), WrapModes.Repeat, WrapModes.Repeat);
            FillPiece(g, x + columns.Last, y + rows.Middle, -1, side, first.Next(5), WrapModes.Repeat, WrapModes.Repeat);
        }
        if (hangs)
        {
            FillPiece(g, x, y, Math.Max(width, 0), Math.Max(height, 0), first.Next(4), WrapModes.Repeat, WrapModes.Repeat);
        }
        else if (side > 0 && columns.MiddleEnd > columns.Middle)
        {
            FillPiece(
                g, x + columns.Middle, y + rows.Middle, columns.MiddleEnd - columns.Middle, side, first.Next(4),
                WrapModes.Repeat, WrapModes.Repeat);
        }
        DrawBar(g, x, y + rows.First, columns.Length, null, false, first);
        DrawBar(g, x, y + rows.Last, columns.Length, null, false, lower);
        g.EndLocalCoordination();
    }

    private void FillPiece(
        Graphics g, float x, float y, int width, int height, Piece piece, WrapModes horizontalWrap, WrapModes verticalWrap)
    {
        var corner = CornerOf(piece);
        DrawRectLayer(
            g, x - corner.X, y - corner.Y, width, height, piece.Frame, Math.Max(piece.Layer, 0), horizontalWrap, verticalWrap);
    }

    private static Parts Divide(int length, bool hangs, bool frames, Rect first, Rect last)
    {
        if (hangs)
        {
            return new Parts(length, frames ? 0 : first.X, first.Right, length + (frames ? last.X : 0), length);
        }
        length = Math.Max(length, first.Width + last.Width);
        return new Parts(length, 0, first.Width, length - last.Width, length - last.Width);
    }

    /// <summary>The box of a piece; turned, with x and width in place of y and height.</summary>
    private Rect BoxOf(Piece piece, bool turned)
    {
        var box = piece.IsFrame ? GetBRect(piece.Frame) : GetBRect(piece.Frame, piece.Layer);
        return turned ? new Rect(box.Y, box.X, box.Height, box.Width) : box;
    }

    private Rect CornerOf(Piece piece) => piece.IsFrame ? default : GetBRect(piece.Frame, piece.Layer);
}
