namespace zanvo.vexa.ui;

/// <summary>
/// How letters change with the language. Translations are longer than the Japanese texts, so they may be written smaller.
/// Whoever has made a font smaller himself forbids it for what he calls.
/// </summary>
public partial class Font
{
    private const float LOCALIZED = 0.83f, LOCALIZED_IN_ASIA = 0.98f;

    /// <summary>Smaller letters can't be read any more; below the second size they lose one unit only.</summary>
    private const int LOCALIZED_MIN = 6, LOCALIZED_SMALL = 10;

    private static readonly Stack<bool> localizeSettings_ = new();
    private static bool localizeSettingLock_;

    /// <summary>The size of all fonts in percent, and how far letters of size 12 are moved down.</summary>
    private static int requestFontScale_ = 100;
    private static float requestFontOffset_;

    /// <summary>What the height was worked out with.</summary>
    private int fontScale_ = requestFontScale_;

    /// <summary>Sets the size of all fonts in percent. Those that exist follow when they are used.</summary>
    public static void SetScale(int scale)
    {
        requestFontScale_ = scale;
        TextLayout.ClearCache();
    }

    /// <summary>Moves all letters down, by so many units for those of size 12.</summary>
    public static void SetOffset(float offset) => requestFontOffset_ = offset;

    public float GetOffset() => requestFontOffset_ * usedSize_ / HEIGHT[SIZE_SMALL];

    /// <summary>Takes on the size that all fonts have.</summary>
    public void UpdateFontScale()
    {
        if (fontScale_ != requestFontScale_)
        {
            SetSize(size_, usePreset_);
        }
    }

    /// <summary>Whether texts in this font are written smaller in the player's language.</summary>
    public bool IsNeedLocalizeScale() =>
        (localizeSettings_.TryPeek(out bool allowed) ? allowed : Config.LOCALIZE_FONT_SCALE) && !localizeSettingLock_
            && usedSize_ >= LOCALIZED_MIN && !Language.Japanese();

    /// <summary>The height that they have then.</summary>
    public int GetLocalizeScale()
    {
        bool isAsian = Config.ASIA_FONT_SCALE && Language.GetLanguage() is Language.Languages.Korean or Language.Languages.Chinese or Language.Languages.TraditionalChinese;
        int height = (int)((isAsian ? LOCALIZED_IN_ASIA : LOCALIZED) * usedSize_ + 0.1f);
        return usedSize_ < LOCALIZED_SMALL ? Math.Max(height, usedSize_ - 1) : height;
    }

    /// <summary>Nothing is written smaller until it is unlocked.</summary>
    public static void LockLocalizeSetting() => localizeSettingLock_ = true;

    public static void UnlockLocalizeSetting() => localizeSettingLock_ = false;

    /// <summary>Allows or forbids smaller letters until <see cref="PopLocalizeSetting"/>.</summary>
    public static void PushLocalizeSetting(bool scale) => localizeSettings_.Push(scale);

    public static void PopLocalizeSetting() => localizeSettings_.TryPop(out _);

    public static void ClearLocalizeSettings() => localizeSettings_.Clear();

    /// <summary>The height that a text is drawn with.</summary>
    internal int DrawnSize(TextFormat lf) => lf is null or { HasFont: false } && IsNeedLocalizeScale() ? GetLocalizeScale() : SizeFor(lf);
}
