namespace main;

/// <summary>Gauges, meters, numbers in pictures, scroll bars and lines of commands.</summary>
public static class HubGauges
{
    private const int MeterHeight = 12;

    private static readonly int[] commandArea_ = new int[4];

    private static void SetCommandArea(int x, int y, int w, int h) =>
        (commandArea_[0], commandArea_[1], commandArea_[2], commandArea_[3]) = (x, y, w, h);

    private static void FillCommandArea(Graphics g)
    {
        g.FillRect(commandArea_[0], commandArea_[1], commandArea_[2], commandArea_[3], AppData.COLOR_COMMAND_BG);
        g.FillRect(commandArea_[0], commandArea_[1] + commandArea_[3] - 1, commandArea_[2], 1, Palette.Amber[2]);
    }

    extension(AppData hub)
    {
        public int[] DrawCommand(Graphics g, string str, int x, int y, int anchor, bool active, int margin, bool cursor, FormBase form, int frame) =>
            hub.DrawCommand(g, str, x, y, anchor, active, margin, cursor, form, frame, AppData.COLOR_COMMAND_TEXT);

        /// <summary>
        /// Draws a command; on the top form the chosen one is marked and may have the hand beside it.
        /// Answers the marked area, valid until the next call.
        /// </summary>
        /// <param name="margin">Room at both sides of the text.</param>
        /// <param name="frame">The frame of the hand.</param>
        public int[] DrawCommand(
            Graphics g, string str, int x, int y, int anchor, bool active, int margin, bool cursor, FormBase form, int frame, int selectTextColor)
        {
            int width = Lib.TagStringWidth(g, str, ""), color = g.GetColor();
            var corner = Graphics.GetAnchorPosition(x, y, width, Lib.GetFontHeight(g), anchor);
            (x, y) = (corner[0], corner[1]);
            SetCommandArea(x - margin, y - 1, width + 2 * margin, Lib.GetFontHeight(g) + 2);
            var top = hub.IsTopForm(form);
            if (active && top)
            {
                FillCommandArea(g);
                color = color == AppData.COLOR_FONT_GRAY ? color : selectTextColor;
            }
            g.DrawString2(str, x, y, Graphics.ANCHOR_LEFT | Graphics.ANCHOR_TOP, color);
            if (cursor && top)
            {
                hub.resCom_.DrawSeb(g, x + width + margin + 7, y + 6, RESCOM_SEB_FINGER_L, frame);
            }
            return commandArea_;
        }

        /// <summary>Draws a command in a cell of its own width.</summary>
        public int[] DrawCommand(Graphics g, string str, int x, int y, int w, int anchor, bool active, bool cursor, FormBase form, int frame)
        {
            int height = Lib.GetFontHeight(g), color = g.GetColor();
            SetCommandArea(x, y - 1, w, height + 2);
            if (active)
            {
                FillCommandArea(g);
                color = color == AppData.COLOR_FONT_GRAY ? color : AppData.COLOR_COMMAND_TEXT;
            }
            var place = Graphics.GetAnchorPosition(x, y, -w, -height, anchor);
            g.DrawString(str, place[0], place[1], anchor, color);
            return commandArea_;
        }

        /// <summary>Draws a meter of thin bars, each of which stands for the same share.</summary>
        /// <param name="scaleNum">How many bars.</param>
        /// <param name="reverse">It fills from the right.</param>
        public void DrawMeter(
            Graphics g, int x, int y, int value, int max, int scaleNum, bool reverse, int anchor, int height = MeterHeight)
        {
            int width = 2 * scaleNum + 3, bar = height - 8;
            x -= Lib.Check(anchor, Graphics.ANCHOR_RIGHT) ? width : Lib.Check(anchor, Graphics.ANCHOR_CENTER) ? width / 2 : 0;
            g.FillRect(x, y, width, height - 4, Palette.Sumi[0]);
            for (int i = 0; i < scaleNum; i++)
            {
                int left = x + 2 + 2 * (reverse ? scaleNum - 1 - i : i);
                int filled = max < 1 ? 0 : Math.Clamp((value * scaleNum - i * max) * bar / max, 0, bar);
                g.FillRect(left, y + 2, 1, bar, Palette.Sumi[1]);
                g.FillRect(left, y + 2 + bar - filled, 1, filled, Palette.Leaf[3]);
            }
        }

        /// <summary>Draws a gauge whose animation has its two ends, its ground and its filling.</summary>
        /// <param name="max">Without one the gauge is full.</param>
        public void DrawGauge(Graphics g, float x, float y, int w, int value, int max, Seb seb, int fillFrame = 3) =>
            hub.DrawGauge(g, x, y, w, value, max, seb, 0, 1, 2, fillFrame);

        public void DrawGauge(
            Graphics g, float x, float y, int w, int value, int max, Seb seb, int bgLeftFrame, int bgRightFrame, int bgMiddleFrame, int fillFrame)
        {
            int left = seb.GetBRect(bgLeftFrame, 0).Width, right = seb.GetBRect(bgRightFrame, 0).Width, inner = w - left - right;
            seb.Draw(g, x, y, bgLeftFrame, -1);
            seb.Draw(g, x + w - right, y, bgRightFrame, -1);
            if (inner > 0)
            {
                hub.DrawSeb(g, x + left, y, seb, seb.img, bgMiddleFrame, 1000, 1000, inner);
            }
            int filled = max < 1 ? inner : (int)((long)inner * Math.Clamp(value, 0, max) / max);
            if (filled > 0)
            {
                hub.DrawSeb(g, x + left, y + 1, seb, seb.img, fillFrame, 1000, 1000, filled);
            }
        }

        /// <summary>Repeats a frame to the right; the last one may stand out.</summary>
        /// <param name="layer">-1 for all.</param>
        public void DrawLong(Graphics g, ResourceManager res, int seb, int frame, int layer, int x, int y, int w)
        {
            int step = Math.Max(res.seb[seb].GetBRect().Width, 1);
            for (int left = x; left < x + w; left += step)
            {
                res.DrawSeb(g, left, y, seb, frame, layer);
            }
        }

        /// <summary>Repeats a frame over a strip that moves: <paramref name="addX"/> may grow without end.</summary>
        public void DrawRepeat(Graphics g, ResourceManager res, int seb, int frame, int x, int y, int layer = -1, int width = 240, int addX = 0) =>
            hub.DrawScaleRepeat(g, res, seb, frame, layer, x, y, width, addX, 1, 1);

        /// <summary>The same, stretched.</summary>
        public void DrawScaleRepeat(
            Graphics g, ResourceManager res, int seb, int frame, int layer, float x, float y, int areaW, int addX, float scaleW, float scaleH)
        {
            int step = Math.Max((int)(res.seb[seb].GetBRect().Width * scaleW), 1);
            for (int left = addX % step - 2 * step; left < areaW + 2 * step; left += step)
            {
                g.PushOrigin((int)x + left, (int)y, true);
                Lib.DrawScaleSeb(g, res, 0, 0, seb, frame, layer, scaleW, scaleH);
                g.PopOrigin();
            }
        }

        /// <summary>Draws a warm glow, if the player's drawing quality allows it.</summary>
        /// <param name="frame">How bright, from 0 to 255.</param>
        /// <param name="sizeOff">Added to its size.</param>
        public void DrawLight(Graphics g, float x, float y, int frame, int sizeOff)
        {
            if (!hub.CheckQuality())
            {
                return;
            }
            g.SetRenderMode(Graphics.OP_ADD, Math.Clamp(frame, 0, 255), 255);
            Disc(30, Graphics.GetColorOfRGB(20, 12, 8));
            Disc(14, Graphics.GetColorOfRGB(100, 32, 24));
            Disc(8, Graphics.GetColorOfRGB(124, 48, 32));
            g.SetRenderMode();

            void Disc(int radius, int color)
            {
                radius += sizeOff;
                g.SetColor(color);
                g.FillArc(x - radius, y - radius, 2 * radius, 2 * radius, 0, 360);
            }
        }

        /// <summary>Draws a number in the digits of the common set, with other characters before and behind it.</summary>
        public void DrawNumImage(
            Graphics g, int seb, string header, long value, string footer, float x, float y, int padding = 0, int anchor = Graphics.ANCHOR_LEFT) =>
            hub.DrawNumImage(g, hub.resCom_, seb, header, value, footer, x, y, padding, anchor);

        /// <summary>As the other, but closer.</summary>
        public int DrawNumImage2(Graphics g, int seb, ReadOnlySpan<char> value, float x, float y, int padding, int anchor) =>
            hub.DrawNumImage(g, hub.resCom_, seb, value, x, y, padding - 1, anchor) - 1;

        /// <summary>Draws how far a list is scrolled: an upright bar in a frame.</summary>
        public void DrawSlipScroll(Graphics g, float x, float y, float w, float h, int value, int maximum, int largeChange, bool isTouch)
        {
            var (start, length) = Lib.GetThumb(h, value, maximum, largeChange);
            g.FillRect(x, y, w, h, Palette.Hinoki[1]);
            g.FillRect(x, y + start, w, length, isTouch ? Palette.Amber[2] : Palette.Cedar[0]);
            g.FillRect(x, y + start, 1, length, isTouch ? Palette.Amber[4] : Palette.Cedar[2]);
        }
    }
}
