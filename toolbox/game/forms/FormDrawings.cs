/*
 * Keeps a list of drawing actions for each form and replays it. The Add methods append closures,
 * DrawCommands runs them in the order in which they were added, so later ones lie over earlier
 * ones, and ClerDrawCommand empties the list. The list grows until it is cleared, so a form that
 * builds its picture anew has to clear first, or the old actions run as well. Touch areas go into
 * the list too and are registered again at each replay.
 */
#nullable disable
namespace form;

/// <summary>What a form draws again in every repaint, over a picture that it drew once.</summary>
public static class FormDrawings
{
    extension(MyFormBase form)
    {
        public void ClerDrawCommand() => form.Kept.Drawings.Clear();

        public void DrawCommands(Graphics g)
        {
            // An action must not add to this list or clear it while it runs: the enumerator of a
            // List throws once the list has changed.
            foreach (var draw in form.Kept.Drawings)
            {
                draw(g);
            }
        }

        // The colour is read from g now, when the text is added, and not at replay.
        public void AddDrawCommandString(Graphics g, string text, int x, int y, int anchor = Graphics.ANCHOR_LEFT, int fontSize = -1) =>
            form.AddDrawCommandString(text, x, y, anchor, g.GetColor(), fontSize);

        /// <param name="fontSize">-1 keeps the font.</param>
        /// <param name="clip">x, y, width and height, or null.</param>
        /// <param name="rect">The box in whose middle the text stands, or null.</param>
        public void AddDrawCommandString(
            string text, int x, int y, int anchor, int color, int fontSize = -1, int[] clip = null, int[] rect = null) =>
            form.AddText(fontSize, clip, g =>
            {
                // With rect, the values x, y and anchor go unused. rect and clip are held by
                // reference, so later writes to these arrays show in the next replay.
                if (rect == null)
                {
                    g.DrawString2(text, x, y, anchor, color);
                }
                else
                {
                    TextLayout.Draw(g, text, rect[0], rect[1], rect[2], rect[3], color, 0, Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE, false);
                }
            });

        public void AddDrawCommandStringBold(
            string text, int x, int y, int anchor, int color, int boldColor, int fontSize = -1, int[] clip = null) =>
            form.AddText(fontSize, clip, g =>
            {
                // DrawStringBold2 is handed only boldColor, so the other colour has to be set on g
                // first.
                g.SetColor(color);
                g.DrawStringBold2(text, x, y, boldColor, anchor);
            });

        /// <param name="color">The outline's colour and the text's.</param>
        /// <param name="rect">The box in which the text stands, or null.</param>
        public void AddDrawCommandStringBold2(string text, int x, int y, int anchor, int[] color, int[] rect = null)
        {
            // A copy, so that the caller may reuse its array. With rect it needs two entries, as
            // colors[1] is read at replay.
            int[] colors = [.. color];
            // The mask drops the alpha byte, which leaves six hex digits for the tag: 0xFF0A0B0C
            // becomes 0A0B0C.
            string outlined = $"<bo={colors[0] & 0xFFFFFF:X6}>{MyFormBase.LT(text)}</bo>";
            form.Kept.Drawings.Add(g =>
            {
                if (rect == null)
                {
                    Lib.DrawStringBold(g, text, x, y, anchor, colors);
                }
                else
                {
                    TextLayout.Draw(g, outlined, rect[0], rect[1], rect[2], rect[3], colors[1], 0, anchor, false);
                }
            });
        }

        // At each replay DrawSubCommandBox clears the touch areas registered so far, so those
        // added to the list before this box are lost and those added after it stay. command is
        // held by reference.
        public void AddDrawCommandSubCommandBox(string title, string[] command, int focus, int valueID) =>
            form.Kept.Drawings.Add(g => form.DrawSubCommandBox(g, title, command, focus, valueID));

        // The arrows take their step from the form's draw_ at replay, so they bob although they
        // are added once.
        public void AddDrawCommandLRArrow(int x, int y, int w, int leftValue, int rightValue) =>
            form.Kept.Drawings.Add(g => form.DrawSetValueLRArrow(g, x, y, w, leftValue, rightValue));

        public void AddDrawCommandGameViewTouch(int id, int x, int y, int w, int h, int value) =>
            form.Kept.Drawings.Add(g => GameView.GetInstance().AddTouch(g, id, x, y, w, h, value));

        public void AddDrawCommandTouch(int[] area, int[] command) => form.AddDrawCommandTouch(area[0], area[1], area[2], area[3], command);

        public void AddDrawCommandTouch(int x, int y, int w, int h, int[] command)
        {
            // Copied, so that later writes to the caller's array don't change what a tap here
            // sends.
            int[] kept = [.. command];
            form.Kept.Drawings.Add(g => form.AddTouch(g, x, y, w, h, kept));
        }

        /// <summary>Draws anything again.</summary>
        public void AddDrawCommand(Action<Graphics> draw) => form.Kept.Drawings.Add(draw);

        private void AddText(int fontSize, int[] clip, Action<Graphics> draw) => form.Kept.Drawings.Add(g =>
        {
            // Font and clip are saved before they change and restored in reverse order, so neither
            // reaches the next action. PushClip runs even when clip is null, which keeps it paired
            // with PopClip.
            g.PushFont();
            Lib.SetFontSize(g, fontSize);
            g.PushClip();
            if (clip != null)
            {
                g.ClipRect(clip[0], clip[1], clip[2], clip[3], false);
            }
            draw(g);
            g.PopClip();
            g.PopFont();
        });
    }
}
