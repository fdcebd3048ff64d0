namespace R.Library;

/// <summary>The pictures by name.</summary>
public static partial class Zanvolib
{
    /// <summary>The pieces of a speech balloon; null until they are loaded.</summary>
    public static Seb Balloon => resource?.seb[BALLOON];

    public static Seb ButtonLanguage => seb[BUTTON_LANGUAGE];

    public static Seb ConnectingBg => seb[CONNECTING_BG];

    public static Seb ConnectingAnim => seb[CONNECTING_ANIM];

    public static Seb ButtonCancel => seb[BUTTON_CANCEL];

    public static Seb Ranking => seb[RANKING];

    public static Seb Linked => seb[LINKED];

    public static Seb Unlinked => seb[UNLINKED];

    public static Seb SafeareaBg => seb[SAFEAREA_BG];

    public static Seb IPhoneX => seb[IPHONEX];

    public static Seb ScreenCursor => seb[SCREEN_CURSOR];

    public static Seb ButtonMigration => seb[BUTTON_MIGRATION];

    public static Seb DataTransfer => seb[DATA_TRANSFER];

    public static Seb ButtonsSwitch => seb[BUTTONS_SWITCH];

    public static Seb Window => seb[WINDOW];

    public static Seb PrivacyPolicy => seb[PRIVACY_POLICY];

    public static Seb AutoSave => seb[AUTO_SAVE];

    public static Seb Vadivade => seb[VADIVADE];

    public static Seb ButtonsPs4 => seb[BUTTONS_PS4];

    public static Seb Emoji => seb[EMOJI];

    public static Seb NewText => seb[NEW];

    public static Seb SteamBg => seb[STEAM_BG];

    public static Seb ButtonGamePad => seb[BUTTON_GAMEPAD];

    public static Seb Splash => seb[SPLASH];

    public static Seb ButtonKeyboard => seb[BUTTON_KEYBOARD];

    public static Seb ButtonReview => seb[BUTTON_REVIEW];

    public static Seb RightClick => seb[RIGHT_CLICK];

    public static Seb ButtonStorageDelete => seb[BUTTON_STORAGE_DELETE];

    public static Seb ButtonsXbox => seb[BUTTONS_XBOX];

    public static Seb Review => seb[REVIEW];

    public static Image[] img => resource.img;

    public static SoundBase[] sound => resource.sound;
}
