using System.Text.RegularExpressions;

namespace ext.util;

/// <summary>What players type: how wide it is, and what others needn't read.</summary>
public static partial class Lib
{
    /// <summary>Words in hiragana and kanji, as patterns. Each counts in full-width and half-width katakana too.</summary>
    private const string BlockedWords =
        "おまんこ|まんこ|(?<!ぱ)ちんこ|ちんぽ|ちんちん|きんたま|せっくす|おなにー|ふぇらちお|ふぇら|ぱいずり|くんに|あなる|ざーめん|せいえき|"
        + "れいぷ|ごうかん|ちかん|やりまん|やりちん|びっち|そーぷらんど|でりへる|うんこ|うんち|くそったれ|きちがい|"
        + "精液|強姦|痴漢|売春|援交|肉便器|淫乱|陰茎|陰部|手淫|自慰|性交|殺す|死ね|基地外|気違い";

    /// <summary>The katakana that have half-width forms, in the order of those.</summary>
    private const string Katakana = "ヲァィゥェォャュョッーアイウエオカキクケコサシスセソタチツテトナニヌネノハヒフヘホマミムメモヤユヨラリルレロワン";

    /// <summary>By kind of dish, the words for it in the names of bowls.</summary>
    public static readonly string[][] DishWords = [["ラーメン"], ["油そば", "まぜそば"], ["つけ麺"], ["ひやし"]];

    private static Regex? blocked_;

    /// <summary>The width in half-width characters.</summary>
    public static int GetStringLength(string s) => s.Sum(letter => IsSimpleChara(letter) ? 1 : 2);

    /// <summary>Whether a character takes half the width.</summary>
    public static bool IsSimpleChara(char c) => c is >= ' ' and <= '~' or >= '\uFF61' and <= '\uFF9F';

    /// <summary>Hides coarse words in a text of another player behind asterisks. The list is Japanese, and so is where it counts.</summary>
    public static string ConvBlockWord(string str)
    {
        if (string.IsNullOrEmpty(str) || !Language.Japanese())
        {
            return str ?? "";
        }
        blocked_ ??= FindBlocked();
        return blocked_.Replace(str, word => new string('*', word.Length));
    }

    private static Regex FindBlocked()
    {
        var katakana = string.Concat(BlockedWords.Select(ToKatakana));
        return new($"{BlockedWords}|{katakana}|{string.Concat(katakana.Select(ToHalfWidth))}");
    }

    private static char ToKatakana(char letter) => letter is >= 'ぁ' and <= 'ゖ' ? (char)(letter + 'ァ' - 'ぁ') : letter;

    /// <summary>Voiced letters follow the plain ones, and become two.</summary>
    private static string ToHalfWidth(char letter)
    {
        for (var voice = 0; voice < 3; voice++)
        {
            var index = Katakana.IndexOf((char)(letter - voice));
            if (index >= 0)
            {
                return (char)('ｦ' + index) + (voice == 0 ? "" : voice == 1 ? "ﾞ" : "ﾟ");
            }
        }
        return letter.ToString();
    }
}
