using System.Reflection;

namespace zanvo.common.cfg;

/// <summary>
/// The settings of the program. A game derives a class of its own from it and declares those that differ under the same
/// names; <see cref="Create"/> takes them over when the program starts.
/// </summary>
public partial class Config
{
    public const int APPLITYPE_DOCOMO = 0, APPLITYPE_SOFTBANK = 1, APPLITYPE_ANDROID = 2, APPLITYPE_IPHONE = 3, APPLITYPE_STEAM = 4;

    /// <summary>The family of the edition. Saves, texts and screens depend on it, so no game can change it.</summary>
    public static readonly int APPLI_TYPE = APPLITYPE_ANDROID;

    public static int APPLI_VERSION = 100;
    public static string APPLI_NAME = "";

    /// <summary>The product's number on the servers.</summary>
    public static int PID;

    /// <summary>A build for developers: more is logged and shown.</summary>
    public static bool DEBUG;

    /// <summary>Writes to the log what doesn't concern players.</summary>
    public static bool PRINT;

    /// <summary>The fixed language: 0 Japanese, 1 English, -1 the system's.</summary>
    public static int LANGUAGE = -1;

    /// <summary>A program whose language isn't fixed may speak English, and translates at all.</summary>
    public static bool LANG_EN_ENABLE = true, TRANSLATE = true;

    /// <summary>The languages that the player may choose when there are packs for them.</summary>
    public static bool LANG_CN_ENABLE = true, LANG_TW_ENABLE = true, LANG_HK_ENABLE, LANG_KR_ENABLE = true, LANG_TH_ENABLE = true,
        LANG_FR_ENABLE = true, LANG_DE_ENABLE = true, LANG_IT_ENABLE = true, LANG_ES_ENABLE = true, LANG_PT_ENABLE = true,
        LANG_RU_ENABLE = true, LANG_AR_ENABLE = true, LANG_HI_ENABLE = true, LANG_TR_ENABLE = true, LANG_ID_ENABLE = true;

    /// <summary>A developer's program may speak to a player with a controller or a keyboard, as <see cref="Language.JOYSTICK_EMULATION"/> says.</summary>
    public static bool VEXA_EDITOR;

    /// <summary>Texts are written smaller outside Japanese, though hardly so in Korean and Chinese.</summary>
    public static bool LOCALIZE_FONT_SCALE, ASIA_FONT_SCALE;

    public static bool ADMOB_ENABLE;

    /// <summary>Frames a second of the rings that spread from touches; 0 for none.</summary>
    public static int TOUCH_EFFECT_FPS;

    /// <summary>Questions that can wait for their answer are windows of the game's own.</summary>
    public static bool GUI_DIALOG;

    /// <summary>The program may use the network.</summary>
    public static bool INTERNET = true;

    /// <summary>Requests are enciphered, whatever their address says.</summary>
    public static bool HTTPS = true;

    /// <summary>Logs the addresses of requests when <see cref="PRINT"/> is on.</summary>
    public static bool TRACE_URL = true;
    public static bool POST_MARK = true;

    /// <summary>Copies every setting that the game's class declares under the name of one of these.</summary>
    public static void Create(Type config)
    {
        foreach (var own in config?.GetFields(BindingFlags.Static | BindingFlags.Public | BindingFlags.DeclaredOnly) ?? [])
        {
            if (typeof(Config).GetField(own.Name) is { IsLiteral: false, IsInitOnly: false } setting)
            {
                setting.SetValue(null, own.GetValue(null));
            }
        }
    }

    /// <summary>The kind of device; everything that isn't a console counts as a phone.</summary>
    public static Platforms Platform => Platforms.Android;

    public static bool IsConsole() => Platform is Platforms.NSwitch or Platforms.PS4 or Platforms.x86;

    /// <summary>The system that the program runs on, as text.</summary>
    public static string GetPlatform() => JSystem.GetProperty("Platform");
}
