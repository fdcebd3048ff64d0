/*
 * Draws the pieces that a TextComposer has placed, up to the number of letters to be shown. Draw
 * sets up position, clipping and scrolling, then hands each visible piece to DrawBlock, which
 * picks the colour and the method for letters, pictograph or button. Behind text, only letters are
 * drawn, in the layout's own colour. What is pushed must be popped in reverse order, as pieces
 * share one Graphics.
 */
namespace zanvo.vexa.ui;

/// <summary>Drawing a text that is laid out.</summary>
public partial class TextLayout
{
    /// <summary>The pictures of a controller's buttons are four times as large as letters of size 12.</summary>
    private const float BUTTON_SCALE = 0.25f / TextComposer.PICTOGRAPH_FONT;

    /// <summary>
    /// Counts calls of Draw, not time; it drives the frames of pictographs.
    /// </summary>
    private int draws_;

    /// <summary>Draws what is written so far.</summary>
    /// <param name="scrollV">Units by which the text is scrolled up in its box.</param>
    public void Draw(Graphics g, float dx, float dy, int scrollV = 0)
    {
        int color = g.GetColor();
        bool clips = !autoScale_ && width_ >= 0 && height_ >= 0 && !Fits();
        // Local matrices act around the corner of the layout, not around each piece.
        g.BeginLocalCoordination(dx, dy);
        // Comes before the clipping, which would cut off frames that lie outside the box.
        DrawChecks(g);
        if (clips)
        {
            g.ClipRect(0, 0, width_, height_, true);
        }
        // Pushed after the clipping, so the text moves while the box stays.
        g.PushMatrix(Matrix.TranslateTemporary(0, -scrollV));
        int left = shown_;
        foreach (var block in composed_.Blocks)
        {
            if (left > 0 && (height_ < 0 || (block.Bottom >= scrollV && block.Y <= scrollV + height_)))
            {
                g.PushMatrix(Matrix.TranslateTemporary(block.X, block.Y));
                DrawBlock(g, block, Math.Min(left, block.Length));
                g.PopMatrix();
            }
            // Pieces out of sight use up their letters too. With 5 to show, pieces of 3 and 4 draw
            // 3 and 2.
            left -= block.Length;
        }
        DrawRubies(g);
        g.PopMatrix();
        if (clips)
        {
            g.PopClip();
        }
        g.EndLocalCoordination();
        g.SetColor(color);
        draws_++;
    }

    /// <summary>
    /// Looks at the right and lower edges; a piece that just touches them fits.
    /// </summary>
    private bool Fits()
    {
        foreach (var block in composed_.Blocks)
        {
            if (block.X + block.Width > width_ || block.Bottom > height_)
            {
                return false;
            }
        }
        return true;
    }

    private void DrawBlock(Graphics g, TextBlock block, int length)
    {
        g.SetColor(block.Color == 0 || g.IsBehindText ? color_ : block.Color);
        if (block.Kind == TextBlock.ItemKind.Text)
        {
            // With a blink of 10, counts 0 to 9 show the letters and 10 to 19 hide them. Testing
            // for 0 first avoids a division by zero.
            if (block.Blink <= 0 || blinkCount_ / block.Blink % 2 == 0)
            {
                DrawLetters(g, block, length);
            }
        }
        else if (!g.IsBehindText)
        {
            if (block.Kind == TextBlock.ItemKind.Pictograph && pictographVisible_)
            {
                DrawPictograph(g, block);
            }
            else if (block.Kind == TextBlock.ItemKind.Button && buttonVisible_)
            {
                DrawButton(g, block);
            }
        }
    }

    private static void DrawLetters(Graphics g, TextBlock block, int length)
    {
        // A cut between the halves of a surrogate pair leaves the whole letter for later.
        if (length < block.Length && char.IsHighSurrogate(block.Text.Span[length - 1]))
        {
            length--;
        }
        g.PushFont(block.Font);
        // The unsigned shift is needed because an opaque colour is a negative int. The outline
        // goes first, to lie under the letters.
        if (block.OutlineColor != 0 && g.GetColor() >>> 24 == 255 && !g.IsBehindText)
        {
            g.DrawOutline(block.Text[..length], block.OutlineColor);
        }
        g.DrawLine(block.Text[..length], 0, 0);
        g.PopFont();
    }

    private void DrawPictograph(Graphics g, TextBlock block)
    {
        if (block.Parameters.Length == 0 || GetPictograph(block.Parameters[0]) is not { } pictograph)
        {
            return;
        }
        int frame = block.Parameter(1, pictograph.Frame), wait = Math.Max(block.Parameter(2, pictograph.Wait), 1);
        // With a wait of 4 and 3 frames, draws 0 to 3 show frame 0, 4 to 7 frame 1, and 12 begins
        // again. Both lower limits of 1 prevent a division by zero.
        frame = frame < 0 ? draws_ / wait % Math.Max(pictograph.Seb.GetMaxFrame(), 1) : pictograph.FrameOf(frame);
        float scale = block.Font.usedSize_ / TextComposer.PICTOGRAPH_FONT * pictograph.Scale / 100;
        g.PushMatrix(Matrix.ScaleTemporary(scale, scale, 0, 0));
        // Other letters stand lower in their lines than those of East Asia.
        int down = Language.GetLanguage() is > Language.Languages.Korean or Language.Languages.English ? 1 : 0;
        // Moved inside the scale, so the offsets are in units of size 12: 1 becomes 1.5 in size
        // 18.
        g.PushMatrix(Matrix.TranslateTemporary(block.Parameter(3, pictograph.X), block.Parameter(4, pictograph.Y) + down));
        g.PushMatrix(pictograph.Transform);
        // Without colouring, the current mode is pushed again, so that the pop below has its
        // match.
        g.PushBlendMode(pictograph.EnableColor ? Graphics.BLEND_LIGHT : g.GetBlendMode(), pictograph.EnableColor ? g.GetColor() : g.GetBlendColor());
        pictograph.Seb.Draw(g, 0, 0, frame, -1);
        g.PopBlendMode();
        g.PopMatrix();
        g.PopMatrix();
        g.PopMatrix();
    }

    /// <summary>The button of a controller, with its number and the layer of its picture.</summary>
    private static void DrawButton(Graphics g, TextBlock block)
    {
        if (Zanvolib.resource == null)
        {
            return;
        }
        float size = block.Font.usedSize_, scale = size * BUTTON_SCALE;
        // ReadTag reserves the size plus 2, so this is the middle of that room: 7 of 14 in size
        // 12.
        g.PushMatrix(Matrix.TranslateTemporary(size / 2 + 1, size / 2));
        g.PushMatrix(Matrix.ScaleTemporary(scale, scale, 0, 0));
        Zanvolib.AutoCancelJoystick = false;
        Zanvolib.DrawButtons(g, 0, 0, block.Parameter(0, 0), block.Parameter(1, 0));
        Zanvolib.AutoCancelJoystick = true;
        g.PopMatrix();
        g.PopMatrix();
    }
}
