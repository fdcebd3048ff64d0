/*
 * Maps text operations onto the platform's, comparing ordinally and changing case by the invariant
 * culture, so results don't depend on the machine's language. Length takes null as 0 and
 * EqualsIgnoreCase finds two nulls equal, while the searches, cuts and case changes throw on a
 * null text.
 */
using System.Text;

namespace zanvo.vexa.util;

/// <summary>Operations on texts, counted in UTF-16 units.</summary>
public static class StringEx
{
    public static int Length(string str) => str?.Length ?? 0;

    public static char CharAt(string str, int index) => str[index];

    /// <summary>
    /// The cast keeps 16 bits, so ch has to be a single UTF-16 unit: 0x1F600 would be searched as
    /// 0xF600.
    /// </summary>
    public static int IndexOf(string str, int ch) => str.IndexOf((char)ch);

    public static int IndexOf(string str, int ch, int fromIndex) => str.IndexOf((char)ch, fromIndex);

    public static int LastIndexOf(string str, int ch) => str.LastIndexOf((char)ch);

    /// <summary>Searches backwards from <paramref name="fromIndex"/>.</summary>
    public static int LastIndexOf(string str, int ch, int fromIndex) => str.LastIndexOf((char)ch, fromIndex);

    /// <summary>True when <paramref name="prefix"/> stands at <paramref name="toffset"/>.</summary>
    public static bool StartsWith(string str, string prefix, int toffset) =>
        prefix.Length == 0 || (toffset <= str.Length && str.AsSpan(toffset).StartsWith(prefix));

    public static bool EqualsIgnoreCase(string str, string anotherString) =>
        string.Equals(str, anotherString, StringComparison.OrdinalIgnoreCase);

    public static string ToLowerCase(string str) => str.ToLowerInvariant();

    public static string ToUpperCase(string str) => str.ToUpperInvariant();

    /// <summary>
    /// A beginIndex equal to the length gives an empty text; a greater one throws.
    /// </summary>
    public static string SubstringJ(string str, int beginIndex) => str[beginIndex..];

    /// <summary>The text from <paramref name="beginIndex"/> up to, not including, <paramref name="endIndex"/>.</summary>
    public static string SubstringJ(string str, int beginIndex, int endIndex) => str[beginIndex..endIndex];

    public static byte[] GetBytes(string str) => Encoding.UTF8.GetBytes(str);

    /// <summary>
    /// Takes the same names as JString.New, so what is encoded here can be read back there.
    /// </summary>
    public static byte[] GetBytes(string str, string enc) => JString.GetEncoding(enc).GetBytes(str);
}
