namespace zanvo.vexa.ui;

/// <summary>
/// Where a full line of Japanese ends. It has no blanks between its words, so that letters tell: marks surely end a phrase, particles and endings
/// probably. What <see cref="Whole"/> asks for stays together as long as the line isn't left too short by that.
/// </summary>
internal sealed partial class TextComposer
{
    /// <summary>Letters that never begin a line of Japanese, and those that never end one.</summary>
    private const string NEVER_FIRST = "、。！？」』）】…ー～：ぁぃぅぇぉっゃゅょァィゥェォッャュョ!?)｡､｣ｰｧｨｩｪｫｯｬｭｮﾞﾟ", NEVER_LAST = "「『（【(｢";

    /// <summary>What surely ends a phrase of Japanese, and the particles and endings that do so where no further Hiragana follows.</summary>
    private const string SURE_ENDS = "、。！？…　!?", LIKELY_ENDS = "はがにでとものへやなてたるくばらねよ";

    /// <summary>Endings and particles that stay whole where their phrase can't, and a word that only looks as if it had one.</summary>
    private static readonly string[] kanaWords_ = ["です", "でした", "でしょう", "ます", "ました", "ません", "まで", "までに", "だけ", "から", "わから", "ように", "ください"];

    /// <summary>How much of a full line may go to the next one: what follows a mark, or a single word.</summary>
    private const float NEAR = 0.35f;

    /// <summary>What follows a particle.</summary>
    private const float MOST_BACK = 0.45f;

    /// <summary>What keeps a lonely letter company.</summary>
    private const float MOST_FOR_LONELY = 0.8f;

    /// <summary>The beginning of a sentence whose next phrase goes anyway.</summary>
    private const float LITTLE = 0.15f;

    /// <summary>How much stays together; the less, the fuller lines are.</summary>
    public enum Whole
    {
        /// <summary>Only a letter and its mark.</summary>
        Letters,

        /// <summary>Endings and particles of several letters.</summary>
        SmallWords,

        /// <summary>Those, and a word with its ending.</summary>
        Words,

        /// <summary>A phrase, or else a small word.</summary>
        Phrases,

        /// <summary>All of these, and nothing lonely is left for the last line.</summary>
        All,
    }

    /// <summary>
    /// Ends a full line of Japanese after its last mark if that is near, else before the phrase that would be torn, or at least before the
    /// word. Answers where the next line begins.
    /// </summary>
    private int KeepPhrase(int index)
    {
        if (whole_ == Whole.Letters || block_ == null || blockEnd_ != index)
        {
            return index;
        }
        int start = FindStart(index);
        if (start == index && whole_ == Whole.All && IsLonely(index) && FindPhrase(index, MOST_FOR_LONELY, false) is > 0 and var company)
        {
            start = company;
        }
        if (start == index)
        {
            return index;
        }
        TakeBack(index, start, WidthOf(text_.AsSpan(start, index - start)));
        HasShortLine = true;
        return start;
    }

    /// <summary>Where the phrase or the word begins that would be torn.</summary>
    private int FindStart(int index)
    {
        int phrase = whole_ < Whole.Phrases ? -1 : FindPhrase(index, NEAR, false) is > 0 and var sure ? sure : FindPhrase(index, MOST_BACK, true);
        if (phrase > 0)
        {
            // The first word of a sentence goes with it.
            return whole_ == Whole.All && FindPhrase(phrase, LITTLE, false) is > 0 and var sentence ? sentence : phrase;
        }
        int word = FindWord(index);
        return word < index || whole_ is Whole.SmallWords or Whole.Phrases ? word : FindStem(index);
    }

    /// <summary>Only a letter and its mark are left for the last line.</summary>
    private bool IsLonely(int index) => (text_.IndexOf('\n', index) is >= 0 and var end ? end : text_.Length) - index <= 2;

    /// <summary>Where the last phrase of a full line begins; -1 if that is further back than this part of the line.</summary>
    private int FindPhrase(int index, float part, bool guesses)
    {
        for (int i = index; i > blockStart_ && WidthOf(text_.AsSpan(i, index - i)) <= layout_.width_ * part; i--)
        {
            char before = text_[i - 1], letter = text_[i];
            if (MayBeFirst(i) && ((SURE_ENDS.Contains(before) && !OpensSentence(i - 1)) || (guesses && EndsWithParticle(before, letter))))
            {
                return i;
            }
        }
        return -1;
    }

    /// <summary>Where the small word begins that would be torn; the index itself if there is none.</summary>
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
        return start;
    }

    /// <summary>Where the Kanji or Katakana begin whose ending would be torn off; the index itself if they are further back than a few letters.</summary>
    private int FindStem(int index)
    {
        int start = index;
        while (start > blockStart_ && IsHiragana(text_[start]))
        {
            start--;
        }
        while (start > blockStart_ && start < index && char.IsLetter(text_[start - 1]) && !IsHiragana(text_[start - 1]))
        {
            start--;
        }
        start -= start > blockStart_ && text_[start - 1] is 'お' or 'ご' ? 1 : 0;
        bool isStem = start > blockStart_ && text_[start] != '屋' && IsHiragana(text_[start - 1]) && MayBeFirst(start);
        return isStem && WidthOf(text_.AsSpan(start, index - start)) <= layout_.width_ * NEAR ? start : index;
    }

    private static bool IsHiragana(char letter) => letter is >= 'ぁ' and <= 'ん';

    private static bool EndsWithParticle(char last, char next) => last == 'を' || (LIKELY_ENDS.Contains(last) && !IsHiragana(next));

    /// <summary>Whether a letter of Japanese may begin a line.</summary>
    private bool MayBeFirst(int index) => OpensSentence(index) || (!NEVER_FIRST.Contains(text_[index]) && !IsBlank(index));

    /// <summary>Dots behind the end of a sentence are the silence before the next one.</summary>
    private bool OpensSentence(int index) => index > 0 && text_[index] == '…' && "。！？!?　".Contains(text_[index - 1]);
}
