using System.Globalization;

namespace ext.util;

/// <summary>Numbers in pictures with signs, and ones that jump.</summary>
public static class LibDigits
{
    extension(Lib)
    {
        /// <summary>Draws what there is of something, in red if it isn't enough.</summary>
        public static void DrawEnoughNum(Graphics g, long value, bool notEnough, float x, float y, int anchor) =>
            Lib.apdat_.DrawNumImage(g, notEnough ? RESCOM_SEB_NUM_RED : RESCOM_SEB_NUM_YELLOW_2, value, x, y, 0, anchor);
    }
}
