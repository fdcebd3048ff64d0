namespace main;

/// <summary>
/// Numbers in digit pictures. Frame n of a set shows the character n places behind "0", so 10 is a colon; a space leaves a gap.
/// </summary>
public partial class AppData
{
    /// <summary>Stands for a minus, which the main digits have in this frame.</summary>
    private const char Minus = (char)('0' + 45);

    public void DrawNumImage(
        Graphics g, ResourceManager res, int seb, string header, long value, string footer, float x, float y, int padding, int anchor)
    {
        Span<char> text = stackalloc char[header.Length + 21 + footer.Length];
        header.CopyTo(text);
        var length = header.Length;
        if (value < 0)
        {
            text[length++] = Minus;
        }
        length += Lib.GetDigits(value, text[length..]).Length;
        footer.CopyTo(text[length..]);
        DrawNumImage(g, res, seb, text[..(length + footer.Length)], x, y, padding, anchor);
    }

    public void DrawNumImage(Graphics g, int seb, long value, float x, float y, int padding = 0, int anchor = Graphics.ANCHOR_LEFT) =>
        DrawNumImage(g, resCom_, seb, "", value, "", x, y, padding, anchor);

    /// <summary>Draws the characters of a text and answers its width.</summary>
    public int DrawNumImage(Graphics g, int seb, ReadOnlySpan<char> value, float x, float y, int padding = 0, int anchor = Graphics.ANCHOR_LEFT) =>
        DrawNumImage(g, resCom_, seb, value, x, y, padding, anchor);

    /// <param name="padding">Room between the characters.</param>
    public int DrawNumImage(
        Graphics g, ResourceManager res, int seb, ReadOnlySpan<char> value, float x, float y, int padding, int anchor)
    {
        var size = res.seb[seb].GetBRect(0, 0);
        int cell = size.Width + padding, total = value.Length * cell - padding;
        var corner = Graphics.GetAnchorPositionF(x, y, total, size.Height, anchor);
        (x, y) = (corner[0], corner[1]);
        foreach (var letter in value)
        {
            if (letter != ' ' && letter - '0' < res.seb[seb].Length)
            {
                res.DrawSeb(g, x, y, seb, letter - '0');
            }
            x += cell;
        }
        return total;
    }

    /// <summary>Draws a number whose digits jump one after the other.</summary>
    /// <param name="table">How high a digit is at each frame of its jump.</param>
    /// <param name="frame">The frame of the first digit, or with <paramref name="reverse"/> of the last; the others are <paramref name="interval"/> behind the one before.</param>
    /// <param name="reverse">The digits appear from the right, each with its jump.</param>
    public static void DrawNumAnime(
        Graphics g, ReadOnlySpan<char> value, int seb, float x, float y, int padding, int anchor, int[] table, int frame, bool reverse, int interval)
    {
        var digits = GetInstance().resCom_;
        var size = digits.seb[seb].GetBRect(0, 0);
        int cell = size.Width + padding;
        var corner = Graphics.GetAnchorPositionF(x, y, value.Length * cell - padding, size.Height, anchor);
        for (int i = 0; i < value.Length && !(reverse && frame < 0); i++, frame -= interval)
        {
            int place = reverse ? value.Length - 1 - i : i;
            if (value[place] != ' ')
            {
                int lift = Lib.CheckLength(table, frame) ? table[frame] : 0;
                digits.DrawSeb(g, corner[0] + place * cell, corner[1] - lift, seb, value[place] - '0');
            }
        }
    }
}
