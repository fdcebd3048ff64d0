#nullable enable
namespace form;

/// <summary>Arrows beside what they change. They bob, and press the arrow keys.</summary>
public static class FormArrows
{
    private const int LEFT_ARROW = 0, RIGHT_ARROW = 1, UP_ARROW = 2, DOWN_ARROW = 3;

    /// <summary>Repaints after which a held arrow counts as pressed.</summary>
    private const int HOLD_FRAMES = 10;

    extension(MyFormBase form)
    {
        /// <summary>Arrows left and right of a strip. Held, they go on pressing.</summary>
        public void DrawLRArrow(Graphics g, int x, int y, int w, bool addTouch = true) =>
            form.DrawArrows(g, addTouch ? GameView.ID_ARROWPRESS : -1, x, y, w, GameView.KEYID_LEFT, GameView.KEYID_RIGHT);

        /// <summary>The same; each tap presses once.</summary>
        public void DrawLRTouchMaxArrow(Graphics g, int x, int y, int w) =>
            form.DrawArrows(g, GameView.ID_DLGPAGE, x, y, w, GameView.KEYID_LEFT, GameView.KEYID_RIGHT);

        /// <summary>Arrows above and below a strip. Held, they go on pressing.</summary>
        public void DrawUDArrow(Graphics g, int x, int y, int h, bool addTouch)
        {
            int id = addTouch ? GameView.ID_ARROW_UD_PRESS : -1, step = form.draw_ % 36 / 12;
            DrawArrow(g, id, x, y - step, UP_ARROW, GameView.KEYID_UP);
            DrawArrow(g, id, x, y + h + step, DOWN_ARROW, GameView.KEYID_DOWN);
        }

        /// <summary>As DrawLRArrow with less room around them.</summary>
        public void DrawLRArrow2(Graphics g, int x, int y, int w) =>
            form.DrawArrows(g, GameView.ID_ARROWPRESS_2, x, y, w, GameView.KEYID_LEFT, GameView.KEYID_RIGHT);

        /// <summary>The same; held, they set pressArrowLeft_ or its twin.</summary>
        public void DrawLRArrow3(Graphics g, int x, int y, int w)
        {
            form.pressArrowLeft_ = form.pressArrowRight_ = false;
            if (form.touchCommandCnacel_)
            {
                return;
            }
            var view = GameView.GetInstance();
            bool left = view.CheckTouch(GameView.ID_ARROWPRESS_3, GameView.KEYID_LEFT);
            bool right = view.CheckTouch(GameView.ID_ARROWPRESS_3, GameView.KEYID_RIGHT);
            view.arrowPress3Count_ = left || right ? view.arrowPress3Count_ + 1 : 0;
            form.pressArrowLeft_ = left && view.arrowPress3Count_ >= HOLD_FRAMES;
            form.pressArrowRight_ = !left && right && view.arrowPress3Count_ >= HOLD_FRAMES;
            form.DrawArrows(g, GameView.ID_ARROWPRESS_3, x, y, w, GameView.KEYID_LEFT, GameView.KEYID_RIGHT);
        }

        /// <summary>The same, but they set values.</summary>
        public void DrawSetValueLRArrow(Graphics g, int x, int y, int w, int leftValue, int rightValue) =>
            form.DrawArrows(g, GameView.ID_ARROWPRESS_2, x, y, w, leftValue, rightValue);

        /// <summary>Arrows beside the title of a window with several pages.</summary>
        internal void DrawPageArrows(Graphics g, int width, int pageMax)
        {
            if (pageMax > 1)
            {
                int step = form.draw_ / 20 % 2;
                DrawArrow(g, GameView.ID_DLGPAGE, 17 + step, 10, LEFT_ARROW, GameView.KEYID_LEFT);
                DrawArrow(g, GameView.ID_DLGPAGE, width - 18 - step, 10, RIGHT_ARROW, GameView.KEYID_RIGHT);
            }
        }

        private void DrawArrows(Graphics g, int id, int x, int y, int w, int leftValue, int rightValue)
        {
            int step = form.draw_ % 36 / 12;
            DrawArrow(g, id, x - step, y, LEFT_ARROW, leftValue);
            DrawArrow(g, id, x + w + step, y, RIGHT_ARROW, rightValue);
        }
    }

    /// <param name="id">The kind of touch area, or -1 for none.</param>
    private static void DrawArrow(Graphics g, int id, int x, int y, int frame, int value)
    {
        var arrows = MyFormBase.apdat_.resCom_.seb[RESCOM_SEB_SCROLL_ARROW];
        if (id < 0)
        {
            arrows.Draw(g, x, y, frame, -1);
        }
        else
        {
            GameView.GetInstance().AddTouch(g, id, x, y, arrows, frame, value);
        }
    }
}
