using Noren.Host;

namespace zanvo.vexa.util;

/// <summary>A language and, when known, a country.</summary>
public sealed record JLocale(string Language, string Country = "")
{
    public static readonly JLocale JAPAN = new("ja", "JP");
    public static readonly JLocale JAPANESE = new("ja");
    public static readonly JLocale US = new("en", "US");
    public static readonly JLocale ENGLISH = new("en");

    /// <summary>The system's.</summary>
    public static JLocale GetDefault() => new(Machine.System.Language, Machine.System.Country);

    public string GetLanguage() => Language;

    public string GetCountry() => Country;

    public override string ToString() => Country == "" ? Language : $"{Language}-{Country}";
}
