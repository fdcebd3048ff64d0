/*
 * Names a language and a country as a pair of codes, with constants for common ones and GetDefault
 * for the system's. Being a record, it compares by both codes, so a new "ja" with "JP" equals
 * JAPAN, but JAPANESE, which has no country, doesn't.
 */
using Noren.Host;

namespace zanvo.vexa.util;

/// <summary>A language and, when known, a country.</summary>
public sealed record JLocale(string Language, string Country = "")
{
    public static readonly JLocale JAPAN = new("ja", "JP");
    public static readonly JLocale JAPANESE = new("ja");
    public static readonly JLocale US = new("en", "US");
    public static readonly JLocale ENGLISH = new("en");
    public static readonly JLocale UK = new("en", "GB");
    public static readonly JLocale CANADA = new("en", "CA");
    public static readonly JLocale CANADA_FRENCH = new("fr", "CA");
    public static readonly JLocale FRANCE = new("fr", "FR");
    public static readonly JLocale FRENCH = new("fr");
    public static readonly JLocale GERMANY = new("de", "DE");
    public static readonly JLocale GERMAN = new("de");
    public static readonly JLocale ITALY = new("it", "IT");
    public static readonly JLocale ITALIAN = new("it");
    public static readonly JLocale KOREA = new("ko", "KR");
    public static readonly JLocale KOREAN = new("ko");
    /// <summary>
    /// Static fields are set in the order they are written, so CHINA must stand before the names
    /// that share its object.
    /// </summary>
    public static readonly JLocale CHINA = new("zh", "CN"), PRC = CHINA, SIMPLIFIED_CHINESE = CHINA;
    public static readonly JLocale CHINESE = new("zh");
    public static readonly JLocale TAIWAN = new("zh", "TW"), TRADITIONAL_CHINESE = TAIWAN;
    public static readonly JLocale ROOT = new("");

    /// <summary>The system's.</summary>
    public static JLocale GetDefault() => new(Machine.System.Language, Machine.System.Country);

    public string GetLanguage() => Language;

    public string GetCountry() => Country;

    /// <summary>
    /// Replaces the text a record would make by itself: JAPAN gives "ja-JP", JAPANESE just "ja".
    /// </summary>
    public override string ToString() => Country == "" ? Language : $"{Language}-{Country}";
}
