#nullable disable
namespace form;

/// <summary>Boxes, rows and buttons that can be chosen.</summary>
public static class FormBoxes
{
    private const int COMMAND_WIDTH = 132;

    private static int boxX_, boxY_;
    private static bool boxOrigin_ = true, showsHand_ = true;

    private static readonly int[] fingerPos_ = new int[2], drawSubCommandBoxTmp_ = new int[4];

    extension(MyFormBase)
    {
        public static int SELECT_BOX_STEP => 30;

        /// <summary>Moves the next box away from the middle, once.</summary>
        public static int SelectBoxX { get => boxX_; set => boxX_ = value; }
        public static int SelectBoxY { get => boxY_; set => boxY_ = value; }

        /// <summary>Cleared, the next box leaves the origin where it is.</summary>
        public static bool SelectBoxOrigin { get => boxOrigin_; set => boxOrigin_ = value; }

        /// <summary>Cleared, the next box that can be chosen has no hand beside it.</summary>
        public static bool drawSelectShowFinger_ { get => showsHand_; set => showsHand_ = value; }
    }

    extension(MyFormBase form)
    {
        /// <summary>Draws an empty window in the middle of the view.</summary>
        public void DrawSelectBox(Graphics g, int width, int height, int offY = 0, string title = "")
        {
            MyFormBase.apdat_.DrawWindow(g, width, height, MyFormBase.SelectBoxX, MyFormBase.SelectBoxY + offY, title, MyFormBase.SelectBoxOrigin);
            (MyFormBase.SelectBoxX, MyFormBase.SelectBoxY, MyFormBase.SelectBoxOrigin) = (0, 0, true);
        }

        public int[] DrawSelectBox(Graphics g, int x, int y, int w, int h, bool active, bool cursor, int[] touch) =>
            form.DrawSelectBox(g, "", x, y, w, h, Graphics.ANCHOR_LEFT, active, cursor, touch);

        public int[] DrawSelectBox(Graphics g, string text, int x, int y, int anchor, bool active, bool cursor, int[] touch) =>
            form.DrawSelectBox(g, text, x, y, Lib.TagStringWidth(g, text, "") + 24, 19, anchor, active, cursor, touch);

        public int[] DrawSelectBox(Graphics g, string text, int x, int y, int w, int anchor, bool active, bool cursor, int[] touch) =>
            form.DrawSelectBox(g, text, x, y, w, 19, anchor, active, cursor, touch);

        /// <summary>Draws a button and answers where the hand beside it points, valid until the next call.</summary>
        /// <param name="w">0 for the usual width.</param>
        /// <param name="active">It can be chosen.</param>
        /// <param name="cursor">It is chosen.</param>
        /// <param name="addRight">Room that stays free at the right.</param>
        public int[] DrawSelectBox(
            Graphics g, string text, int x, int y, int w, int h, int anchor, bool active, bool cursor, int[] touch, int addRight = 0)
        {
            w = w < 1 ? 87 : w;
            Lib.AnchorPos(ref x, ref y, w, h, anchor);
            Lib.DrawTag(g, x, y, w, h, !active ? Palette.Stone : cursor ? Palette.Amber : Palette.Hinoki);
            int across = addRight < 1 ? Graphics.ANCHOR_CENTER : Graphics.ANCHOR_RIGHT;
            TextLayout.Draw(
                g, text, x + 3, y + 1, w - 6 - addRight, h - 4, AppData.COLOR_FONT_BLACK, 0, across | Graphics.ANCHOR_MIDDLE, false);
            (fingerPos_[0], fingerPos_[1]) = (x + w, y + h / 2);
            if (active && cursor && MyFormBase.drawSelectShowFinger_ && form.Active())
            {
                DrawFinger(g, fingerPos_[0], fingerPos_[1]);
            }
            if (active)
            {
                form.AddTouch(g, x, y, w, h, touch);
            }
            MyFormBase.drawSelectShowFinger_ = true;
            return fingerPos_;
        }

        /// <summary>Draws a box of commands over the darkened screen and answers its place there, valid until the next call.</summary>
        /// <param name="checkBox">A mark before each command: set unless 0.</param>
        /// <param name="ext">Commands with arrows: those that aren't 0.</param>
        /// <param name="touchType">Unless 0 the first tap only marks.</param>
        public int[] DrawSubCommandBox(
            Graphics g, string title, string[] command, int focus, int valueID, int[] checkBox = null, sbyte[] ext = null, int touchType = 0)
        {
            int height = command.Length * MyFormBase.SELECT_BOX_STEP + 40;
            // What lies below can't be touched any more.
            form.FillFullAlpha(g);
            GameView.GetInstance().ClearTouchComponent();
            g.PushOrigin();
            form.DrawSelectBox(g, COMMAND_WIDTH, height, 0, title);
            (drawSubCommandBoxTmp_[0], drawSubCommandBoxTmp_[1]) = (g.GetOriginX(), g.GetOriginY());
            (drawSubCommandBoxTmp_[2], drawSubCommandBoxTmp_[3]) = (COMMAND_WIDTH, height);
            for (int i = 0; i < command.Length; i++)
            {
                bool arrows = ext?.ElementAtOrDefault(i) is not (null or 0);
                form.DrawCommandRow(g, command[i], 29 + i * MyFormBase.SELECT_BOX_STEP, i == focus, arrows, MyFormBase.Tv(valueID, i), touchType != 0);
                if (checkBox != null && i < checkBox.Length)
                {
                    MyFormBase.apdat_.resWindow_.DrawSeb(g, 15, 34 + i * MyFormBase.SELECT_BOX_STEP, RESWINDOW_SEB_CHECK_BOX, checkBox[i] != 0 ? 0 : 1);
                }
            }
            form.AddTouchShortcut(g, GameView.ID_EXT_BUTTON, SHORTCUT_BACK, COMMAND_WIDTH - 4, 9, GameView.KEYID_SOFT2, false);
            g.PopOrigin();
            return drawSubCommandBoxTmp_;
        }

        public void FillCommandArea(Graphics g, bool focus, int x, int y, int w, int h, int[] touch) =>
            form.FillCommandArea(g, focus, x, y, w, h, true, touch);

        /// <summary>Makes a row touchable as far as it shows, and lights it up when it has the focus.</summary>
        public void FillCommandArea(Graphics g, bool focus, int x, int y, int w, int h, bool finger, int[] touch)
        {
            if (Lib.ClipArea(g, x, y, w, h) is { } area)
            {
                form.AddTouch(g, area, touch);
            }
            if (focus)
            {
                g.FillRect(x, y, w, h, AppData.COLOR_COMMAND_BG);
                g.FillRect(x, y + h - 1, w, 1, Palette.Amber[2]);
                if (finger)
                {
                    DrawFinger(g, x + w + 3, y + h / 2);
                }
            }
        }

        public void DrawCommandString(Graphics g, bool focus, string text, int x, int y, int anchor = 0) =>
            form.DrawCommandString(g, focus, text, x, y, anchor, AppData.COLOR_FONT_WHITE);

        /// <summary>Draws the caption of a row, which changes its colour with the row.</summary>
        public void DrawCommandString(Graphics g, bool focus, string text, int x, int y, int anchor, int color) =>
            g.DrawString2(text, x, y, anchor, focus ? AppData.COLOR_COMMAND_TEXT : color);

        private void DrawCommandRow(Graphics g, string caption, int y, bool focus, bool arrows, int value, bool marks)
        {
            MyFormBase.apdat_.resWindow_.DrawSeb(g, COMMAND_WIDTH / 2, y + 13, RESWINDOW_SEB_MINI_BUTTON);
            form.FillCommandArea(g, focus, 17, y + 5, 97, 16, !arrows, marks ? MyFormBase.Drug_sel(value, 0) : MyFormBase.Drug(value, 1));
            TextLayout.Draw(
                g, caption, 17, y + 5, 97, 16, AppData.COLOR_FONT_BLACK, 0, Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE, false);
            if (arrows)
            {
                form.DrawLRArrow(g, 14, y + 13, 103);
            }
        }
    }

    /// <summary>The hand at a chosen thing's right side.</summary>
    private static void DrawFinger(Graphics g, int x, int y) => MyFormBase.apdat_.resCom_.DrawSeb(g, x, y, RESCOM_SEB_FINGER_L);
}
