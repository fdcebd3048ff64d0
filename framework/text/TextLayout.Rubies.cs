namespace zanvo.vexa.ui;

/// <summary>Small things over Japanese letters: readings from tags and from a dictionary, and dots for emphasis.</summary>
public partial class TextLayout
{
    /// <summary>Heights in percent of the letters below.</summary>
    private const int RUBY_SIZE = 40, EMPHASIS_SIZE = 75;

    /// <summary>Words with their readings, by the first letter.</summary>
    private static readonly Dictionary<char, List<(string Word, string[] Reading)>> rubyTable_ = [];

    private static readonly Font rubyFont_ = new();

    /// <summary>Null if there are none.</summary>
    private List<TextRuby> rubies_;
    private bool rubyEnable_;

    /// <param name="Letter">The unit of the typewriter that it appears with.</param>
    private readonly record struct TextRuby(ReadOnlyMemory<char> Text, float X, float Y, int Size, int Color, int Letter);

    private readonly record struct BaseLetter(TextBlock Block, char Letter, float X, float Width, int Index);

    /// <summary>Adds a reading of a word to the dictionary: one for the whole, or one for each letter with "/" between them.</summary>
    public static void AddRuby(string word, string ruby)
    {
        (word, string[] reading) = (word.Trim(), ruby.Trim().Split('/'));
        if (word == "" || (reading.Length > 1 && reading.Length != word.Length))
        {
            Log.Info($"ルビの数が不一致:{word}|{ruby}");
            return;
        }
        if (!rubyTable_.TryGetValue(word[0], out var words))
        {
            words = rubyTable_[word[0]] = [];
        }
        words.Add((word, reading));
    }

    /// <summary>Adds lines of a word, "|" and its reading.</summary>
    public static void AddRuby(string source)
    {
        foreach (string line in StringUtil.Split(source, "\n", true))
        {
            string[] parts = line.Split('|');
            if (parts.Length < 2)
            {
                Log.Info($"ルビの解析失敗:{line}");
                continue;
            }
            AddRuby(parts[0], parts[1]);
        }
    }

    public static void ClearRuby() => rubyTable_.Clear();

    /// <summary>The height of readings in percent of the letters below.</summary>
    public static int GetRubyFontScale() => RUBY_SIZE;

    public static int GetEmphasisFontScale() => EMPHASIS_SIZE;

    /// <summary>Whether the words of the dictionary get their readings; those in tags always do.</summary>
    public void SetRubyEnable(bool enable) => rubyEnable_ = enable;

    private void PlaceRubies()
    {
        rubies_ = null;
        if (!Language.Japanese() || (composed_.Rubies.Count == 0 && !rubyEnable_ && !composed_.Blocks.Exists(block => block.Emphasis)))
        {
            return;
        }
        rubies_ = [];
        var letters = BaseLetters();
        foreach (var ruby in composed_.Rubies)
        {
            int end = ruby.Reading.Length > 1 ? ruby.Start + ruby.Reading.Length : ruby.End;
            Place(letters, ruby.Start, Math.Min(end, letters.Count), ruby.Reading);
        }
        for (int i = 0; i < letters.Count; i++)
        {
            if (letters[i].Block.Emphasis)
            {
                Place(letters[i], "・".AsMemory(), letters[i].X + letters[i].Width / 2, EMPHASIS_SIZE, 1);
            }
            else if (rubyEnable_ && FindRuby(letters, i) is (var length, { } reading))
            {
                Place(letters, i, i + length, reading);
                i += length - 1;
            }
        }
    }

    private List<BaseLetter> BaseLetters()
    {
        var letters = new List<BaseLetter>();
        int index = 0;
        foreach (var block in composed_.Blocks)
        {
            float x = block.X;
            for (int i = 0; i < block.Text.Length; i++)
            {
                float width = block.Font.Measure(block.Text.Span.Slice(i, 1)) * block.Font.usedSize_;
                letters.Add(new BaseLetter(block, block.Text.Span[i], x, width, index + i));
                x += width;
            }
            index += block.Length;
        }
        return letters;
    }

    /// <summary>The word of the dictionary that begins at a letter; it may go on in another colour.</summary>
    private static (int Length, string[] Reading) FindRuby(List<BaseLetter> letters, int start)
    {
        foreach (var (word, reading) in rubyTable_.GetValueOrDefault(letters[start].Letter, []))
        {
            if (start + word.Length <= letters.Count && !word.Where((letter, i) => letters[start + i].Letter != letter).Any())
            {
                return (word.Length, reading);
            }
        }
        return default;
    }

    private void Place(List<BaseLetter> letters, int start, int end, string[] reading)
    {
        if (end <= start)
        {
            return;
        }
        if (reading.Length > 1)
        {
            for (int i = start; i < end; i++)
            {
                Spread(letters, i, i + 1, reading[i - start].AsMemory());
            }
            return;
        }
        // A word that is broken takes a part of its reading to the next line.
        int next = start + 1;
        while (next < end && letters[next].Block.Y == letters[start].Block.Y && letters[next].X >= letters[start].X)
        {
            next++;
        }
        var text = reading[0].AsMemory();
        int first = next == end ? text.Length : Math.Max(1, text.Length * (next - start) / (end - start));
        Spread(letters, start, next, text[..Math.Min(first, text.Length)]);
        Place(letters, next, end, [text[Math.Min(first, text.Length)..].ToString()]);
    }

    /// <summary>Spreads a reading evenly over letters; one that is too long stands out on both sides.</summary>
    private void Spread(List<BaseLetter> letters, int start, int end, ReadOnlyMemory<char> reading)
    {
        var (from, to) = (letters[start], letters[end - 1]);
        float width = to.X + to.Width - from.X, narrowest = from.Block.Font.usedSize_ * RUBY_SIZE / 100;
        float pitch = Math.Max(width / Math.Max(reading.Length, 1), narrowest);
        float x = from.X + (width - pitch * (reading.Length - 1)) / 2;
        for (int i = 0; i < reading.Length; i++)
        {
            Place(letters[start + i * (end - start) / reading.Length], reading.Slice(i, 1), x + i * pitch, RUBY_SIZE, 0.25f);
        }
    }

    /// <summary>Places something in the middle of the space over the line, and a little lower.</summary>
    private void Place(in BaseLetter letter, ReadOnlyMemory<char> text, float center, int percent, float lower)
    {
        rubyFont_.Copy(letter.Block.Font);
        rubyFont_.SetHeight(letter.Block.Font.usedSize_ * percent / 100);
        int size = rubyFont_.usedSize_;
        float gap = lineSpace_ == 0 ? 0 : (lineSpace_ - size) / 2f;
        float x = center - rubyFont_.Measure(text.Span) * size / 2;
        rubies_.Add(new TextRuby(text, x, letter.Block.Y - size - gap + lower, size, letter.Block.Color, letter.Index));
    }

    private void DrawRubies(Graphics g)
    {
        for (int i = 0; i < rubies_?.Count; i++)
        {
            var ruby = rubies_[i];
            if (ruby.Letter < shown_)
            {
                g.PushFont();
                rubyFont_.SetHeight(ruby.Size);
                g.SetFont(rubyFont_);
                g.SetColor(ruby.Color == 0 || g.IsBehindText ? color_ : ruby.Color);
                g.PushMatrix(Matrix.TranslateTemporary(ruby.X, ruby.Y));
                g.DrawLine(ruby.Text, 0, 0);
                g.PopMatrix();
                g.PopFont();
            }
        }
    }
}
