#nullable enable
using System.Text;

namespace Noren.Tests;

/// <summary>What a text says, however it is spaced and however wide its letters are: a screen that lacks room writes narrow ones.</summary>
internal static class Wording
{
    private const string KATAKANA = "ヲァィゥェォャュョッーアイウエオカキクケコサシスセソタチツテトナニヌネノハヒフヘホマミムメモヤユヨラリルレロワン";

    /// <summary>Wide Latin letters follow the narrow ones at this distance.</summary>
    private const int WIDE_LATIN = '！' - '!';

    public static string Of(string text)
    {
        var words = new StringBuilder();
        foreach (char letter in text.Where(letter => !char.IsWhiteSpace(letter)))
        {
            if (letter is 'ﾞ' or 'ﾟ' && words.Length > 0)
            {
                words[^1] += (char)(letter - 'ﾞ' + 1);
            }
            else
            {
                words.Append(letter switch
                {
                    >= 'ｦ' and <= 'ﾝ' => KATAKANA[letter - 'ｦ'],
                    >= '！' and <= '～' => (char)(letter - WIDE_LATIN),
                    _ => letter,
                });
            }
        }
        return words.ToString();
    }
}
