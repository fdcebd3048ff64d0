/*
 * Carries out the tags of a text while the constructor walks through it. At each "<" the
 * constructor calls ReadTag, which changes the state that later pieces are made with, adds a
 * picture, button or particle, or starts a page, and answers where reading goes on. On -1 the "<"
 * is read as a letter. Pieces made earlier keep their look, because a change of size or style
 * copies the font.
 */
namespace zanvo.vexa.ui;

/// <summary>What the tags do.</summary>
internal sealed partial class TextComposer
{
    /// <summary>A "&lt;" with its "&gt;" farther away is dropped.</summary>
    private const int TAG_LENGTH_MAX = 32;

    /// <summary>Pictographs are drawn for letters of this size.</summary>
    internal const float PICTOGRAPH_FONT = 12;

    /// <summary>Korean particles by their number: after a final consonant, and otherwise.</summary>
    private static readonly (string, string)[] particles_ = [("은", "는"), ("이", "가"), ("을", "를"), ("으로", "로"), ("과", "와")];

    /// <summary>A reading over letters, which are counted from the start of the text.</summary>
    internal sealed record TagRuby(int Start, string[] Reading)
    {
        public int End = int.MaxValue;
    }

    public List<TagRuby> Rubies { get; } = [];

    /// <summary>
    /// Raised by AddLetters and lowered by TakeBack, so particles count, but tags, line breaks and
    /// pictures don't.
    /// </summary>
    private int Letters { get; set; }

    /// <summary>Reads a tag; answers where the text goes on, or -1 if it is none.</summary>
    private int ReadTag(int index)
    {
        int end = text_.IndexOf('>', index);
        if (end < 0)
        {
            return -1;
        }
        // A tag holds 31 chars at most. Beyond that the rest is read as letters; without any ">"
        // the "<" is shown too.
        if (end - index > TAG_LENGTH_MAX)
        {
            return index + 1;
        }
        var tag = text_.AsSpan(index + 1, end - index - 1);
        // Is 0 without "=", so "/si" is compared whole; "si=14" gives 3, hence "si=" and "14".
        int equals = tag.IndexOf('=') + 1;
        string argument = tag[equals..].ToString();
        // A piece has one look, so letters after a tag need a new one, and Balance can't take
        // letters back across the tag.
        block_ = null;
        switch (tag[..(equals == 0 ? tag.Length : equals)])
        {
            case "co=":
                int named = TextLayout.ParseColor(argument);
                color_ = TextLayout.Inks.GetValueOrDefault(named, named);
                break;
            case "/co":
                color_ = 0;
                break;
            case "si=":
                SetHeight(Font.UsedSize(TextLayout.ParseNumber(argument), true));
                break;
            case "/si":
                SetHeight(plainFont_.usedSize_);
                break;
            case "st=":
                SetStyle(TextLayout.ParseNumber(argument));
                break;
            case "/st":
                SetStyle(plainFont_.style_);
                break;
            case "bl=":
                blink_ = TextLayout.ParseNumber(argument);
                break;
            case "/bl":
                blink_ = 0;
                break;
            case "po=":
                SetPlace(argument);
                break;
            case "pic=":
                string[] parameters = StringUtil.Split(argument, ",");
                // The index after the tag lets WrapWord measure the letters that follow, so that
                // picture and word wrap together.
                AddItem(TextBlock.ItemKind.Pictograph, parameters, PictographWidth(parameters), end + 1);
                break;
            case "bo=":
                outlineColor_ = TextLayout.ParseColor(argument);
                break;
            case "/bo":
                outlineColor_ = 0;
                break;
            case "btn=":
                AddItem(TextBlock.ItemKind.Button, StringUtil.Split(argument, ","), font_.usedSize_ + 2, end + 1);
                break;
            case "ff" or "FF":
                return BreakPage(end + 1);
            case "kr=":
                AddParticle(index, TextLayout.ParseNumber(argument));
                break;
            case "em" or "/em":
                emphasis_ = tag[0] == 'e';
                break;
            case "ruby=":
                Rubies.Add(new TagRuby(Letters, argument.Split('/')));
                break;
            case "/ruby":
                // Closes the readings still open at int.MaxValue; those closed before keep their
                // smaller end.
                Rubies.ForEach(ruby => ruby.End = Math.Min(ruby.End, Letters));
                break;
            default:
                return -1;
        }
        return end + 1;
    }

    private void SetHeight(int height)
    {
        font_ = new Font(font_);
        font_.SetHeight(height);
        // The line only grows here; EndLine sets it back to the current size.
        lineHeight_ = Math.Max(lineHeight_, font_.usedSize_);
    }

    private void SetStyle(int style)
    {
        font_ = new Font(font_);
        font_.SetStyle(style & (Font.STYLE_BOLD | Font.STYLE_ITALIC));
    }

    /// <summary>Starts at the top again, so that a text can stand left and right on the same line.</summary>
    private void SetPlace(string letters)
    {
        // EndLine reads this, so letters waiting in the unfinished line move too. The direction
        // down is read once, by MoveDown, and the last one holds for the whole text.
        across_ = letters.Contains('r') ? Graphics.ANCHOR_RIGHT : letters.Contains('c') ? Graphics.ANCHOR_CENTER
            : letters.Contains('l') ? Graphics.ANCHOR_LEFT : across_;
        down_ = letters.Contains('b') ? Graphics.ANCHOR_BOTTOM : letters.Contains('m') ? Graphics.ANCHOR_MIDDLE
            : letters.Contains('t') ? Graphics.ANCHOR_TOP : down_;
        y_ = 0;
    }

    /// <summary>
    /// Goes on at the top of the next page, each as high as the box. Line breaks beside it don't count. A text that shrinks into its box
    /// has one page.
    /// </summary>
    private int BreakPage(int next)
    {
        if (x_ > 0)
        {
            EndLine();
        }
        if (layout_.Shrinks)
        {
            return SkipBreak(next);
        }
        float step = lineHeight_ + layout_.lineSpace_;
        // Whole lines only, and at least one. Height 40 with lines of 12 and a space of 2 gives 3
        // lines, a page of 42. From 28 the text goes on at 42; from 42 it stays there, as the 0.01
        // keeps a full page from adding an empty one.
        float page = step * Math.Max(1, (int)((layout_.height_ + layout_.lineSpace_) / step));
        y_ = MathF.Ceiling(y_ / page - 0.01f) * page;
        return SkipBreak(next);
    }

    private int SkipBreak(int next) => next < text_.Length && text_[next] == '\n' ? next + 1 : next;

    private float PictographWidth(string[] parameters)
    {
        if (parameters.Length == 0 || TextLayout.GetPictograph(parameters[0]) is not { } pictograph)
        {
            return 0;
        }
        var block = new TextBlock { Parameters = parameters };
        int frame = block.Parameter(1, pictograph.Frame), x = block.Parameter(3, pictograph.X);
        var box = frame < 0 ? pictograph.Seb.GetBRect() : pictograph.Seb.GetBRect(pictograph.FrameOf(frame));
        float right = box.Right, bottom = box.Bottom;
        pictograph.Transform.MapPoints(ref right, ref bottom);
        // Scales as DrawPictograph does: a right edge of 20 and a margin of 2 at scale 100 take 33
        // units in size 18.
        return (MathF.Ceiling(right) + x + pictograph.Margin) * pictograph.Scale / 100 * font_.usedSize_ / PICTOGRAPH_FONT;
    }

    private void AddParticle(int index, int number)
    {
        // The cast turns negative numbers into huge ones, so one comparison rejects both ends.
        if ((uint)number < particles_.Length)
        {
            var (afterConsonant, otherwise) = particles_[number];
            string particle = index > 0 && !EndsInConsonant(text_[index - 1]) ? otherwise : afterConsonant;
            AddLetters(particle, 0, particle.Length, WidthOf(particle));
            // The block's start and end now count within the particle, not the text, so no letter
            // may join this piece.
            block_ = null;
        }
    }

    /// <summary>
    /// Hangul syllables come in runs of 28 with the one without a final first: '가' gives 0, '각'
    /// gives 1. The digits listed are read with a vowel at the end in Korean.
    /// </summary>
    private static bool EndsInConsonant(char letter) => letter switch
    {
        >= '가' and <= '힣' => (letter - '가') % 28 != 0,
        '2' or '4' or '5' or '9' => false,
        _ => true,
    };
}
