using System.Text.RegularExpressions;

namespace zanvo.vexa.util;

/// <summary>
/// Hindi for fonts in the Chanakya encoding. These hold ready-made shapes instead of letters, in the order in which they stand
/// on paper, where Latin letters are in other fonts.
/// </summary>
public static partial class HindiText
{
    private const char SIGN_I = '\u093F', VIRAMA = '\u094D', SHAPE_I = 'ç', SHAPE_REPH = 'ü';

    /// <summary>An r without a vowel, which stands above what follows it.</summary>
    private const string REPH = "\u0930\u094D";

    /// <summary>Vowels and dots that stand on a letter.</summary>
    private const string SIGNS = "\u093E\u093F\u0940\u0941\u0942\u0943\u0947\u0948\u094B\u094C\u0902:\u0901\u0945";

    /// <summary>A text that isn't drawn any more is forgotten after so many frames.</summary>
    private const int FRAMES = 21;

    /// <summary>A letter and the dot below it are one letter.</summary>
    private static readonly (string From, string To)[] NUKTAS = Pairs(
        "क़>\u0958 ख़>\u0959 ग़>\u095A ज़>\u095B ड़>\u095C ढ़>\u095D ऩ>\u0929 फ़>\u095E य़>\u095F ऱ>\u0931");

    /// <summary>Clusters whose vowel goes to their left.</summary>
    private static readonly (string From, string To)[] CLUSTERS_WITH_I = Pairs(
        "ब्\u095Bि>çĹÁ¸ स्क्वि>ńēĠ¤ क्ति>çĶÌ क्लि>ńĶÜ");

    /// <summary>Clusters that the shapes of their letters wouldn't make.</summary>
    private static readonly (string From, string To)[] CLUSTERS = Pairs(
        "द्दू>Î÷Îê फ्रू>Èê¤ł \u095E्त>ŀ¸¤Ì \u095E्र>È¸¤ł फ्रे>Èð¤ł क्स्च>Ķē¿ ट्य>Åĕċ फ्ल>ŀŃÜ फ्त>ŀŃÌ " +
        "स्क्र>ēĿ स्क्>ē·÷ फ्र>È¤ł म्र>×ý ब्र>Õý ब्ध>ĹÏ र्ट>Åü ड्य>Çċ भ्य>ĺØ");

    /// <summary>Everything else, the longer before what it is made of.</summary>
    private static readonly (string From, string To)[] LETTERS = Pairs(
        "‘>Ò ’>Ó ं>´ ऑ>¥æò त्र्>˜ श्र्>Ÿ क्र>Ŀ ग्र>»ý घ्र>ƒæý छ्र>Àþ ट्र>Åþ ड्र>Çþ " +
        "ढ्र>Éþ त्र>˜æ द्र>Îý ध्र>Ïý प्र>Âý फ्र>È¤ý ब्र>Õý भ्र>Öý म्र>×ý व्र>ßý श्र>Ÿæ स्र>Ĥ " +
        "ह्र>ď ष्ट्र>ģÅþ रु>Č¤ रू>č¤ क्ष्>ÿ क्ष>ÿæ ज्ञ>™æ \u0958>·¸¤ \u0959>¹¸ \u095A>»¸ \u095B्>Ê \u095B>Á¸ " +
        "\u095C>Ç¸ \u095D>É¸ \u095E>È¸¤ \u095F>Ø¸ \u0931>Ú¸ \u0929>Ù¸ क्च>Ă¤ ष्ट>ă ष्ठ>Ą श्व>ą ॥>Ĉ ढ्ढ>ĉ " +
        "छ्व>Ċ हृ>Ď क्क>Đ¤ क्त>đ¤ ञ्ज>Ĕ ङ्क>Ė ङ्ख>ė ङ्ग>Ę ङ्घ>ę ट्ट>Ğ ट्ठ>ğ क्व>Ġ¤ " +
        "ड्ड>ġ ड्ढ>Ģ द्ग>ĥ द्घ>Ħ द्द>ħ द्ध>Ĩ द्ब>ĩ द्भ>Ī द्म>ī द्य>Ĭ द्व>ĭ ठ्ठ>Į " +
        "श्च>İ ह्न>ı ह्म>Ĳæ ह्म्>Ĳ ह्य>ĳ ह्ल>Ĵ ह्व>ĵ ञ्च>Ā ल्ल>„ ष्ट्व>¦ ङ्क्ष>¨ ।>Ð " +
        "्र>ý शृ>įë शॄ>įì कॢ>•í ह्ण>ö ओ>¥ô औ>¥õ आ>¥æ अ>¥ ईं>§Ě ई>§ü इ>§ " +
        "उ>© ऊ>ª¤ ऋ>«¤ ॠ>¬¤ ऌ>\u00AD ऐ>°ð ए>° के>·Ô¤ कै>·ñ¤ फे>ÈÔ¤ फै>Èñ¤ क>·¤ " +
        "ख>¹ ग्>‚ ग>» घ्>ƒ घ>ƒæ ङ>¾ च्च्>“ च्>‘ च>¿ छ>À ज्ज्>” ज्>’ " +
        "ज>Á झ्>Û झ>Ûæ ञ्>† ञ>†æ ट>Åĕ ठ>Æ ड>Ç ढ>É ण्>‡ ण>‡æ त्>ˆ " +
        "त>Ì थ्>‰ थ>Í द>Î ध्>Š ध>Ï न्न्>ó न्न>óæ न्>‹ न>Ù प्>Œ प>Â " +
        "फ>È¤ ब>Õ भ>Ö म>× य्>Ä य>Ø र>Úĕ ल्>Ë ल>Ü ळ>Ý व्>Ã व>ß " +
        "श्>à श>àæ ष्>ģ ष>á स्>ē स>â ह्>± ह>ã ्य>ċ ॉ>æò ा>æ ी>è " +
        "ु>é ू>ê ृ>ë ॄ>ì ॢ>í े>ð ै>ñ ो>ô ौ>õ ँ>¡ ः>Ñ ़>¸ " +
        "ॅ>ò ऽ>ù ्>÷");

    /// <summary>Shapes that change places or become one.</summary>
    private static readonly (string From, string To)[] MARKS = Pairs(
        "üè>èü üô>ôü üæ>æü ü´>Ě Çç¸>çÇ¸ Éç¸>çÉ¸ È¤ç¸>çÈ¸¤ Č¤>ČŁ");

    private static readonly Dictionary<string, ChanakyaCache> chanakyaCacheTable_ = [];
    private static int chanakyaCacheCheckFrame_;
    private static bool enable_ = true;

    extension(Language)
    {
        /// <summary>Off for texts that are converted already.</summary>
        public static bool UnicodeToChanakyaEnable
        {
            get => enable_;
            set => enable_ = value;
        }

        /// <summary>Whether texts are converted: the player reads Hindi.</summary>
        public static bool CheckHindi() => enable_ && Language.GetLanguageCode() == "hi";

        /// <summary>What to draw for a text; the text itself in other languages. Called on the UI thread.</summary>
        public static string UnicodeToChanakya(string str)
        {
            if (string.IsNullOrEmpty(str) || !Language.CheckHindi())
            {
                return str;
            }
            int now = IApplication.TotalFrames;
            if (!chanakyaCacheTable_.TryGetValue(str, out var cache))
            {
                Sweep(now);
                if (!TryConvert(str, out string text))
                {
                    return text;
                }
                chanakyaCacheTable_[str] = cache = new ChanakyaCache { Text = text };
            }
            cache.Frame = now;
            return cache.Text;
        }

        /// <summary>The Latin letters, digits and marks of a text, which need another font; null if there are none.</summary>
        public static string ExtractAlphabet(string text) =>
            text != null && NotAlphabet().Replace(text, "") is { Length: > 0 } letters ? letters : null;

        public static bool IsAlphabetOnly(string text) => !text.AsSpan().ContainsAnyExceptInRange(' ', '~');

        public static bool IsAlphabetInHindi(string text) => Language.CheckHindi() && Language.ExtractAlphabet(text) != null;

        /// <summary>Moves Latin letters to where the font has its shapes.</summary>
        public static string conv(string str) => string.Concat(str.Select(c => c is >= '@' and <= '}' ? (char)(c + 192) : c));

        /// <summary>Replaces the first one from a place on.</summary>
        public static string ReplaceOnce(string source, int begin, string find, string replace) =>
            source.IndexOf(find, begin, StringComparison.Ordinal) is >= 0 and var at
                ? source[..at] + replace + source[(at + find.Length)..]
                : source;
    }

    /// <summary>Converts a text.</summary>
    /// <returns>False if a sign has no letter to stand on: the text is as far as it could be converted.</returns>
    public static bool TryConvert(string str, out string text)
    {
        text = Replace(Replace(str, NUKTAS), CLUSTERS_WITH_I);
        if (!MoveSignI(ref text))
        {
            return false;
        }
        text = Replace(text, CLUSTERS);
        text = HalfK().Replace(text, "Ķ");
        text = HalfM().Replace(text, "Ļ");
        text = HalfKh().Replace(text, "ķ");
        text = HalfB().Replace(text, "Ĺ");
        text = MoveReph(text);
        text = Replace(Replace(text, LETTERS), MARKS).Replace("÷ ü", "÷ü");
        return true;
    }

    /// <summary>The short i is spoken after its letters and written before them.</summary>
    private static bool MoveSignI(ref string text)
    {
        for (int k = text.IndexOf(SIGN_I); k >= 0; k = text.IndexOf(SIGN_I, k))
        {
            int first = k - 1;
            while (first > 0 && text[first - 1] == VIRAMA)
            {
                first -= 2;
            }
            if (first < 0)
            {
                return false;
            }
            text = text[..first] + SHAPE_I + text[first..k] + text[(k + 1)..];
        }
        return true;
    }

    private static string MoveReph(string text)
    {
        // At the end of a word nothing follows that it could stand above.
        text = LastReph().Replace(text, "Úĕ÷") + "  ";
        text = text.Replace("श्र्", "Ÿ").Replace("त्र्य", "˜Ø");
        for (int at; (at = text.IndexOf(REPH, StringComparison.Ordinal)) > 0;)
        {
            int begin = at + REPH.Length, last = begin;
            while (SIGNS.Contains(text[last]))
            {
                last++;
            }
            while (text[last + 1] == VIRAMA)
            {
                last += 2;
            }
            string cluster = text[begin..(last + 1)];
            text = text.Replace(REPH + cluster, cluster + SHAPE_REPH);
        }
        return text.EndsWith(" ü ", StringComparison.Ordinal) ? text[..^3] + SHAPE_REPH : text[..^2];
    }

    /// <summary>Once in a frame, forgets what wasn't drawn for long.</summary>
    private static void Sweep(int now)
    {
        if (chanakyaCacheCheckFrame_ != now)
        {
            chanakyaCacheCheckFrame_ = now;
            foreach (var (text, cache) in chanakyaCacheTable_)
            {
                if (now - cache.Frame >= FRAMES)
                {
                    chanakyaCacheTable_.Remove(text);
                }
            }
        }
    }

    private static string Replace(string text, (string From, string To)[] pairs) =>
        pairs.Aggregate(text, (result, pair) => result.Replace(pair.From, pair.To, StringComparison.Ordinal));

    private static (string From, string To)[] Pairs(string pairs) =>
        [.. pairs.Split(' ').Select(pair => pair.Split('>')).Select(pair => (pair[0], pair[1]))];

    [GeneratedRegex("[^!-~]")]
    private static partial Regex NotAlphabet();

    [GeneratedRegex("\u0930\u094D(?=[ -~\u0964]|\\z)")]
    private static partial Regex LastReph();

    [GeneratedRegex("\u0915\u094D(?=[\u0915-\u0939\u0958-\u095F])(?![\u0930\u0935\u0937])")]
    private static partial Regex HalfK();

    [GeneratedRegex("\u092E\u094D(?=[\u0915-\u0939\u0958-\u095F])")]
    private static partial Regex HalfM();

    [GeneratedRegex("\u0916\u094D(?=[\u0915-\u0939\u0958-\u095F])")]
    private static partial Regex HalfKh();

    [GeneratedRegex("\u092C\u094D(?=[\u0915-\u0939\u0958-\u095F])")]
    private static partial Regex HalfB();

    private sealed class ChanakyaCache
    {
        public string Text;

        /// <summary>When it was last drawn.</summary>
        public int Frame;
    }
}
