using System.Globalization;

namespace ext.util;

/// <summary>Money, gains, rests and times in digit pictures of the common set.</summary>
public static partial class Lib
{
    private const int UnitFrame = 10, CommaFrame = 11, PlusFrame = 14, MinusFrame = 15, ColonFrame = 10, MiniMinusFrame = 10;

    private static readonly int[] drawMoney_tmp = new int[2];

    /// <summary>The digits of a number without its sign, in a buffer of at least 20.</summary>
    public static Span<char> GetDigits(long value, Span<char> buffer)
    {
        unchecked((ulong)(value < 0 ? -value : value)).TryFormat(buffer, out var count, default, CultureInfo.InvariantCulture);
        return buffer[..count];
    }

    /// <summary>
    /// Draws a number with commas: losses red, gains blue, plain ones yellow. The flags are <see cref="YES"/> or <see cref="NO"/>.
    /// Answers its left and right end, valid until the next call.
    /// </summary>
    /// <param name="plusSign">It is a gain.</param>
    /// <param name="Unit">Adds the unit of money.</param>
    /// <param name="sign">No sign at all if this is no.</param>
    public static int[] DrawCommaNum(
        Graphics g, long value, float x, float y, int anchor, int plusSign, int Unit, int minusSign = YES, int sign = YES)
    {
        var set = value < 0 ? RESCOM_SEB_NUM_RED : plusSign == NO ? RESCOM_SEB_NUM_YELLOW_2 : RESCOM_SEB_NUM_BLUE;
        var com = apdat_.resCom_;
        var cell = com.seb[set].GetBRect(1, 0);
        var digits = GetDigits(value, stackalloc char[20]);
        var signed = sign == YES && (plusSign == YES || value < 0 && minusSign == YES);
        var unitWidth = Unit == NO ? 0 : com.seb[set].GetBRect(UnitFrame, 0).Width;
        var commaWidth = com.seb[set].GetBRect(CommaFrame, 0).Width - 1;
        var width = cell.Width * (digits.Length + (signed ? 1 : 0)) + commaWidth * ((digits.Length - 1) / 3) + unitWidth;
        var corner = Graphics.GetAnchorPosition((int)x, (int)y, width, cell.Height, anchor);
        (drawMoney_tmp[0], drawMoney_tmp[1]) = (corner[0], corner[0] + width);
        int left = corner[0], top = corner[1];
        if (signed)
        {
            com.DrawSeb(g, left, top, set, value < 0 ? MinusFrame : PlusFrame);
            left += cell.Width;
        }
        for (var i = 0; i < digits.Length; i++, left += cell.Width)
        {
            if (i > 0 && (digits.Length - i) % 3 == 0)
            {
                com.DrawSeb(g, left, top + 6, set, CommaFrame);
                left += commaWidth;
            }
            com.DrawSeb(g, left, top, set, digits[i] - '0');
        }
        if (Unit == YES)
        {
            com.DrawSeb(g, left, top, set, UnitFrame);
        }
        return drawMoney_tmp;
    }

    /// <summary>Draws an amount of money.</summary>
    public static int[] DrawMoney(Graphics g, long value, float x, float y, int anchor, int plusSign) =>
        DrawCommaNum(g, value, x, y, anchor, plusSign, YES);

    /// <summary>Draws a small number, green or red by its sign.</summary>
    public static void DrawMiniNum(Graphics g, long value, float x, float y, int anchor) => DrawSignNum(
        g, value, x, y, anchor, value < 0 ? RESCOM_SEB_NUM_MINI_RED : RESCOM_SEB_NUM_MINI_GREEN, value < 0 ? MiniMinusFrame : -1);

    /// <summary>Draws a number whose digits jump one after the other.</summary>
    /// <param name="signFrame">The frame of a sign before it; -1 for none.</param>
    /// <param name="table">How far a digit is moved down at each frame of its jump.</param>
    /// <param name="frame">The frame of the first digit; the others are <paramref name="interval"/> behind the one before.</param>
    public static void DrawNumAnime(
        Graphics g, long value, float x, float y, int anchor, int seb, int signFrame = -1, int[]? table = null, int frame = 0, int interval = 0)
    {
        var com = apdat_.resCom_;
        var cell = com.seb[seb].GetBRect(0, 0);
        var digits = GetDigits(value, stackalloc char[20]);
        var signWidth = signFrame < 0 ? 0 : com.seb[seb].GetBRect(signFrame, 0).Width;
        var corner = Graphics.GetAnchorPositionF(x, y, signWidth + cell.Width * digits.Length, cell.Height, anchor);
        float left = corner[0], top = corner[1];
        if (signFrame >= 0)
        {
            com.DrawSeb(g, left, top + Jump(), seb, signFrame);
            left += signWidth;
        }
        foreach (var digit in digits)
        {
            com.DrawSeb(g, left, top + Jump(), seb, digit - '0');
            left += cell.Width;
        }

        int Jump()
        {
            var jump = CheckLength(table, frame) ? table[frame] : 0;
            frame -= interval;
            return jump;
        }
    }

    public static void DrawSignNum(Graphics g, long value, float x, float y, int anchor, int seb, int signFrame) =>
        DrawNumAnime(g, value, x, y, anchor, seb, signFrame);

    /// <summary>Draws minutes and seconds; the colon begins at the point.</summary>
    public static void DrawTime(Graphics g, float x, float y, int sec, bool blue)
    {
        var set = blue ? RESCOM_SEB_NUM_CLOCK_BLUE : RESCOM_SEB_NUM_CLOCK;
        apdat_.DrawNumImage(g, set, sec / 60, x, y, 0, Graphics.ANCHOR_RIGHT);
        DrawColonAndTwo(g, set, sec % 60, blue ? x + 1 : x, y);
    }

    /// <summary>Draws hours, minutes and seconds; the first colon begins at the point.</summary>
    public static void DrawTime2(Graphics g, float x, float y, int second)
    {
        var time = GetTimeSplit(second);
        apdat_.DrawNumImage(g, RESCOM_SEB_NUM_CLOCK, time[0], x, y, 0, Graphics.ANCHOR_RIGHT);
        x = DrawColonAndTwo(g, RESCOM_SEB_NUM_CLOCK, time[1], x, y);
        DrawColonAndTwo(g, RESCOM_SEB_NUM_CLOCK, time[2], x, y);
    }

    private static float DrawColonAndTwo(Graphics g, int set, int value, float x, float y)
    {
        var com = apdat_.resCom_;
        com.DrawSeb(g, x, y, set, ColonFrame);
        x += com.seb[set].GetBRect(ColonFrame, 0).Width;
        return x + apdat_.DrawNumImage(g, set, [(char)('0' + value / 10), (char)('0' + value % 10)], x, y);
    }
}
