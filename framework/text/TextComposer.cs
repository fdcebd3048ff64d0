using System.Globalization;

namespace zanvo.vexa.ui;

/// <summary>Lays a translated text out: reads its tags, breaks its lines and places the pieces. For one text.</summary>
internal sealed partial class TextComposer
{
    private const int ACROSS = Graphics.ANCHOR_LEFT | Graphics.ANCHOR_CENTER | Graphics.ANCHOR_RIGHT;
    private const int DOWN = Graphics.ANCHOR_TOP | Graphics.ANCHOR_MIDDLE | Graphics.ANCHOR_BOTTOM;

    /// <summary>Marks after which a line that shares its words with the next one ends best.</summary>
    private const string PHRASE_ENDS = "、。！？.,!?:;";

    private readonly TextLayout layout_;
    private readonly string text_;
    private readonly bool keepsPhrases_;

    /// <summary>Lines that the text may take only to keep phrases whole.</summary>
    private int spareLines_;

    /// <summary>Lines break between words, not between any two letters.</summary>
    private readonly bool wrapsWords_ = !Language.IsJapaneseStyleTextLayout();

    /// <summary>What the text looks like without tags, and with those read so far.</summary>
    private readonly Font plainFont_;
    private Font font_;
    private int color_, outlineColor_, blink_, across_, down_;
    private bool emphasis_;

    /// <summary>The piece that letters go on, from an index on; null when the next one begins another.</summary>
    private TextBlock block_;
    private int blockStart_, blockEnd_;

    /// <summary>The end of the line so far, and the width of the blanks before it.</summary>
    private float x_, blanks_, y_;
    private int lineHeight_, lineStart_;
    private bool wordStarts_ = true;

    /// <summary>The width of the longest line before this one.</summary>
    private float longest_;

    /// <summary>No text.</summary>
    public static readonly TextComposer Empty = new(new TextLayout(false), new Font(), "");

    /// <param name="keepsPhrases">The ends of Japanese lines tear neither phrases nor words if they can help it.</param>
    /// <param name="spareLines">Lines that the text may take only for that.</param>
    public TextComposer(TextLayout layout, Font font, string text, bool keepsPhrases = true, int spareLines = 0)
    {
        (layout_, text_, keepsPhrases_, spareLines_) = (layout, text.Replace("<br>", "\n"), keepsPhrases, spareLines);
        plainFont_ = font_ = new Font(font);
        (across_, down_, lineHeight_) = (layout.anchor_ & ACROSS, layout.anchor_ & DOWN, font.usedSize_);
        for (int i = 0; i < text_.Length;)
        {
            i = text_[i] == '<' && ReadTag(i) is > 0 and var next ? next : ReadLetter(i);
        }
        if (Blocks.Count > lineStart_)
        {
            EndLine();
        }
        y_ -= layout.lineSpace_;
        MoveDown();
    }

    public List<TextBlock> Blocks { get; } = [];

    /// <summary>The longest line's.</summary>
    public float Width { get; private set; }

    public int Lines { get; private set; }

    /// <summary>A line ends earlier than it had to.</summary>
    public bool HasShortLine { get; private set; }

    /// <summary>A phrase or word of Japanese would stay whole if the text took a further line.</summary>
    public bool WantsLine { get; private set; }

    /// <summary>Reads a letter with the marks that belong to it; answers where the next one begins.</summary>
    private int ReadLetter(int index)
    {
        char letter = text_[index];
        if (letter is '\n' or '\r')
        {
            if (letter == '\n')
            {
                EndLine();
            }
            return index + 1;
        }
        int length = IsSingle(index) ? 1 : StringInfo.GetNextTextElementLength(text_, index);
        float width = WidthOf(text_.AsSpan(index, length));
        if (wrapsWords_ && wordStarts_ && letter != ' ' && WrapWord(index, 0) is var word && word < index)
        {
            return word;
        }
        if (Overflows(wrapsWords_ || NEVER_FIRST.Contains(letter) ? width : BoundWidth(index, length)))
        {
            if (Hangs(letter))
            {
                width = 0;
            }
            else
            {
                int phrase = wrapsWords_ ? index : Balance(index) is var even && even < index ? even : KeepPhrase(index);
                WrapLine();
                if (phrase < index || letter == ' ' && wrapsWords_)
                {
                    return phrase < index ? phrase : index + 1;
                }
            }
        }
        AddLetters(text_, index, length, width);
        wordStarts_ = letter == ' ';
        blanks_ = IsBlank(index) ? blanks_ + width : 0;
        return index + length;
    }

    /// <summary>Whether a letter stays on its full line. No blank begins the next one.</summary>
    private bool Hangs(char letter) => letter == '　' || (letter is '、' or '。' && layout_.hangsPunctuation_);

    /// <summary>The width of a letter and of up to three more that no line's end may part from it.</summary>
    private float BoundWidth(int index, int length)
    {
        int end = index + length, last = Math.Min(end + 3, text_.Length);
        while (end < last && text_[end] is not ('<' or '\n') && !Hangs(text_[end])
            && (NEVER_FIRST.Contains(text_[end]) || NEVER_LAST.Contains(text_[end - 1])))
        {
            end++;
        }
        return WidthOf(text_.AsSpan(index, end - index));
    }

    /// <summary>Whether a letter surely stands for itself: no half of a pair, and neither Latin, Japanese nor Chinese letters before a mark.</summary>
    private bool IsSingle(int index) =>
        !char.IsSurrogate(text_[index]) && (index + 1 == text_.Length || text_[index + 1] is < '\u0300' or (>= '\u3000' and < '\uA000' and not ('\u3099' or '\u309A')));

    private void AddLetters(string source, int index, int length, float width)
    {
        if (block_ == null || index != blockEnd_)
        {
            block_ = NewBlock();
            blockStart_ = index;
        }
        blockEnd_ = index + length;
        block_.Text = source.AsMemory(blockStart_, blockEnd_ - blockStart_);
        Letters += length;
        Advance(block_, width);
    }

    private void AddItem(TextBlock.ItemKind kind, string[] parameters, float width, int next)
    {
        if (wrapsWords_ && wordStarts_)
        {
            WrapWord(next, width);
        }
        if (Overflows(width))
        {
            WrapLine();
        }
        var block = NewBlock();
        (block.Kind, block.Parameters) = (kind, parameters);
        Advance(block, width);
        (wordStarts_, blanks_, block_) = (false, 0, null);
    }

    private TextBlock NewBlock()
    {
        var block = new TextBlock { Font = font_, Color = color_, OutlineColor = outlineColor_, Blink = blink_, Emphasis = emphasis_ };
        Blocks.Add(block);
        return block;
    }

    private void Advance(TextBlock block, float width)
    {
        block.Width += width;
        x_ += width;
        Width = Math.Max(Width, x_);
    }

    private float WidthOf(ReadOnlySpan<char> text) => font_.Measure(text) * font_.usedSize_;

    /// <summary>A hair is left for sums of fractions. The first letter stays where it is, however narrow the box.</summary>
    private bool Overflows(float width) => layout_.multiLine_ && layout_.width_ >= 0 && x_ > 0 && x_ + width > layout_.width_ + 0.01f;

    /// <summary>Ends the line before a word that doesn't fit. Answers what the next line begins with.</summary>
    /// <param name="width">Of what the word begins with, before the index.</param>
    private int WrapWord(int index, float width)
    {
        int start = index;
        wordStarts_ = false;
        for (; index < text_.Length && text_[index] is not (' ' or '\n') && !Overflows(width); index++)
        {
            int end = text_[index] == '<' ? text_.IndexOf('>', index) : -1;
            if (end > 0)
            {
                index = end;
            }
            else
            {
                width += WidthOf(text_.AsSpan(index, 1));
            }
        }
        if (Overflows(width))
        {
            start = Balance(start);
            WrapLine();
        }
        return start;
    }

    /// <summary>
    /// The last two lines of a centred text share its words evenly, and Japanese parts at the end of a phrase, so that no lonely word is left
    /// over. Takes letters back from a line that is full, and answers where the next one begins.
    /// </summary>
    private int Balance(int index)
    {
        int end = text_.AsSpan(index).IndexOfAny('\n', '<') is >= 0 and var rest ? index + rest : text_.Length;
        if (across_ != Graphics.ANCHOR_CENTER || block_ == null || blockEnd_ != index || (end < text_.Length && text_[end] == '<')
            || (!wrapsWords_ && StartsLine(index)))
        {
            return index;
        }
        int best = index;
        float last = WidthOf(text_.AsSpan(index, end - index)), least = float.MaxValue, back = 0;
        for (int i = index; i > blockStart_; i--)
        {
            float taken = WidthOf(text_.AsSpan(i, index - i));
            if (last + taken > layout_.width_)
            {
                break;
            }
            // The end of a phrase may leave the lines a little less even.
            float longer = Math.Max(x_ - taken, last + taken) - (EndsPhrase(i) ? layout_.width_ / 4 : 0);
            if (StartsLine(i) && longer < least)
            {
                (best, least, back) = (i, longer, taken);
            }
        }
        if (best < index)
        {
            TakeBack(index, best, back);
        }
        return best;
    }

    /// <summary>Takes the last letters of the line back, as wide as they are.</summary>
    private void TakeBack(int index, int start, float width)
    {
        block_!.Text = text_.AsMemory(blockStart_, start - blockStart_);
        block_.Width -= width;
        x_ -= width;
        Width = Math.Max(longest_, x_);
        Letters -= index - start;
        blanks_ = IsBlank(start - 1) ? WidthOf(text_.AsSpan(start - 1, 1)) : 0;
    }

    /// <summary>Whether a letter only parts words or sentences. At the end of a line it isn't seen.</summary>
    private bool IsBlank(int index) => text_[index] == ' ' || (text_[index] == '　' && !wrapsWords_);

    /// <summary>Whether a line may begin here when the one before is cut short.</summary>
    private bool StartsLine(int index) => wrapsWords_ ? IsBlank(index - 1) && !IsBlank(index) : EndsPhrase(index) && MayBeFirst(index);

    /// <summary>Whether what stands before ends a phrase, or adds another one.</summary>
    private bool EndsPhrase(int index) => index > 1 && (PHRASE_ENDS.Contains(text_[index - (IsBlank(index - 1) ? 2 : 1)]) || text_.AsSpan(index - 2, 2) is "+ ");

    /// <summary>Ends a line that is full. The blanks at its end don't count when it is centred.</summary>
    private void WrapLine()
    {
        x_ -= blanks_;
        EndLine();
    }

    /// <summary>Places the pieces of the line, each in the middle of its height.</summary>
    private void EndLine()
    {
        float free = Math.Max(layout_.width_, 0) - x_;
        float x = across_ switch { Graphics.ANCHOR_RIGHT => free, Graphics.ANCHOR_CENTER => free / 2, _ => 0 };
        foreach (var block in Blocks.Skip(lineStart_))
        {
            (block.X, block.Y) = (x, y_ + (lineHeight_ - block.Font.usedSize_) / 2);
            x += block.Width;
        }
        y_ += lineHeight_ + layout_.lineSpace_;
        (lineHeight_, lineStart_) = (font_.usedSize_, Blocks.Count);
        (x_, blanks_, wordStarts_, block_, longest_) = (0, 0, true, null, Width);
        Lines++;
    }

    /// <summary>Moves everything to the middle or the end of the box, but never out of its top.</summary>
    private void MoveDown()
    {
        float free = layout_.height_ < 0 ? -y_ : Math.Max(layout_.height_ - y_, 0);
        float down = down_ switch { Graphics.ANCHOR_BOTTOM => free, Graphics.ANCHOR_MIDDLE => free / 2, _ => 0 };
        foreach (var block in Blocks)
        {
            block.Y += down;
        }
    }
}
