namespace zanvo.vexa.ui;

/// <summary>
/// Where a full line of Japanese ends. It has no blanks between its words, so that letters tell: marks surely end a phrase, particles and endings
/// probably. Phrases and words stay together as long as the line isn't left too short by that.
/// </summary>
internal sealed partial class TextComposer
{
    /// <summary>Letters that never begin a line of Japanese, and those that never end one.</summary>
    private const string NEVER_FIRST = "、。！？」』）】…ー～：ぁぃぅぇぉっゃゅょァィゥェォッャュョ!?)｡､｣ｰｧｨｩｪｫｯｬｭｮﾞﾟ", NEVER_LAST = "「『（【(｢";

    /// <summary>What surely ends a phrase of Japanese, and the particles and endings that do so where no further Hiragana follows.</summary>
    private const string SURE_ENDS = "、。！？…　!?", LIKELY_ENDS = "はがにでとものへやなてたるくばらねよ";

    /// <summary>Particles that end a phrase also before Hiragana, if it is one of these, with which words begin.</summary>
    private const string SHORT_ENDS = "がにのは", WORD_STARTS = "あざすぜそつてなぬひふぶへゆわ";

    /// <summary>Endings and particles that stay whole where their phrase can't, and a word that only looks as if it had one.</summary>
    private static readonly string[] kanaWords_ = ["です", "でした", "でしょう", "ます", "ました", "ません", "まで", "までに", "だけ", "から", "わから", "ように", "ようです", "ください"];

    /// <summary>How much of a full line may go to the next one: what follows a mark, or a single word.</summary>
    private const float NEAR = 0.35f;

    /// <summary>What follows a particle.</summary>
    private const float MOST_BACK = 0.45f;

    /// <summary>What keeps a lonely letter company.</summary>
    private const float MOST_FOR_LONELY = 0.8f;

    /// <summary>The beginning of a sentence whose next phrase goes anyway.</summary>
    private const float LITTLE = 0.15f;

    /// <summary>
    /// Ends a full line of Japanese after its last mark if that is near, else before the phrase that would be torn, or at least before the
    /// word, but never so early that the text takes a further line, unless one is spare. Answers where the next line begins.
    /// </summary>
    private int KeepPhrase(int index)
    {
        if (!keepsPhrases_ || block_ == null || blockEnd_ != index)
        {
            return index;
        }
        int start = FindStart(index);
        if (start < index)
        {
            TakeBack(index, start, WidthOf(text_.AsSpan(start, index - start)));
            HasShortLine = true;
        }
        return start;
    }

    /// <summary>Where the phrase or the word begins that would be torn, or what keeps a lonely letter company; the index itself if there is no room for that.</summary>
    private int FindStart(int index)
    {
        int sure = FindPhrase(index, NEAR), likely = FindPhrase(index, MOST_BACK, EndsWithParticle), phrase = sure > 0 ? sure : likely, lines = CountLines(index);
        // The first word of a sentence goes with it.
        ReadOnlySpan<int> starts =
            [phrase > 0 ? FindPhrase(phrase, LITTLE) : -1, sure, likely, FindPhrase(index, MOST_BACK, EndsBeforeWord), FindWord(index), FindStem(index)];
        int best = FirstWithin(lines, starts);
        if (best < 0 && FirstWithin(lines + 1, starts) is > 0 and var longer)
        {
            WantsLine = true;
            if (spareLines_ > 0)
            {
                spareLines_--;
                return longer;
            }
        }
        best = best < 0 ? index : best;
        return best == index && IsLonely(index) && FirstWithin(lines, [FindPhrase(index, MOST_FOR_LONELY)]) is > 0 and var company ? company : best;
    }

    /// <summary>The first of some places, if there are any, from which on the paragraph takes no more than so many lines; -1 if there is none.</summary>
    private int FirstWithin(int lines, ReadOnlySpan<int> starts)
    {
        foreach (int start in starts)
        {
            if (start > 0 && CountLines(start) <= lines)
            {
                return start;
            }
        }
        return -1;
    }

    /// <summary>How many lines the rest of the paragraph takes if each is filled to its last letter.</summary>
    private int CountLines(int index)
    {
        int lines = 1;
        float x = 0;
        for (; index < text_.Length && text_[index] != '\n'; index++)
        {
            if (text_[index] == '<' && text_.IndexOf('>', index) is > 0 and var end)
            {
                index = end;
                continue;
            }
            float width = WidthOf(text_.AsSpan(index, 1));
            if (x + width > layout_.width_ + 0.01f && !Hangs(text_[index]))
            {
                // A mark takes the letter before it along.
                (lines, x) = (lines + 1, NEVER_FIRST.Contains(text_[index]) ? width : 0);
            }
            x += width;
        }
        return lines;
    }

    /// <summary>Only a letter and its mark are left for the last line.</summary>
    private bool IsLonely(int index) => (text_.IndexOf('\n', index) is >= 0 and var end ? end : text_.Length) - index <= 2;

    /// <summary>Where the last phrase of a full line begins; -1 if that is further back than this part of the line.</summary>
    /// <param name="guess">Tells of two letters whether one phrase probably ends and another begins there; else only marks count.</param>
    private int FindPhrase(int index, float part, Func<char, char, bool> guess = null)
    {
        for (int i = index; i > blockStart_ && WidthOf(text_.AsSpan(i, index - i)) <= layout_.width_ * part; i--)
        {
            char before = text_[i - 1], letter = text_[i];
            if (MayBeFirst(i) && ((SURE_ENDS.Contains(before) && !OpensSentence(i - 1)) || guess?.Invoke(before, letter) == true))
            {
                return i;
            }
        }
        return -1;
    }

    /// <summary>Where the small word begins that would be torn; -1 if there is none.</summary>
    private int FindWord(int index)
    {
        int start = index;
        foreach (string word in kanaWords_)
        {
            for (int i = Math.Max(index - word.Length + 1, blockStart_ + 1); i < start; i++)
            {
                if (string.CompareOrdinal(text_, i, word, 0, word.Length) == 0 && !NEVER_LAST.Contains(text_[i - 1]))
                {
                    start = i;
                }
            }
        }
        return start < index ? start : -1;
    }

    /// <summary>Where the Kanji or Katakana begin that would be torn, or whose ending would; -1 if they are further back than a few letters.</summary>
    private int FindStem(int index)
    {
        int start = index;
        while (start > blockStart_ && IsHiragana(text_[start]))
        {
            start--;
        }
        while (start > blockStart_ && char.IsLetter(text_[index]) && char.IsLetter(text_[start - 1]) && !IsHiragana(text_[start - 1]))
        {
            start--;
        }
        start -= start > blockStart_ && text_[start - 1] is 'お' or 'ご' ? 1 : 0;
        bool isStem = start > blockStart_ && text_[start] != '屋' && IsHiragana(text_[start - 1]) && MayBeFirst(start);
        return isStem && WidthOf(text_.AsSpan(start, index - start)) <= layout_.width_ * NEAR ? start : -1;
    }

    private static bool IsHiragana(char letter) => letter is >= 'ぁ' and <= 'ん';

    private static bool EndsWithParticle(char last, char next) => last == 'を' || (LIKELY_ENDS.Contains(last) && !IsHiragana(next));

    private static bool EndsBeforeWord(char last, char next) => SHORT_ENDS.Contains(last) && WORD_STARTS.Contains(next);

    /// <summary>Whether a letter of Japanese may begin a line.</summary>
    private bool MayBeFirst(int index) => OpensSentence(index) || (!NEVER_FIRST.Contains(text_[index]) && !IsBlank(index));

    /// <summary>Dots behind the end of a sentence are the silence before the next one.</summary>
    private bool OpensSentence(int index) => index > 0 && text_[index] == '…' && "。！？!?　".Contains(text_[index - 1]);
}
