using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Noren.Host;

/// <summary>The player's system.</summary>
internal sealed class DesktopSystem : ISystem, IDisposable
{
    private readonly FolderLock folderLock;
    private readonly Action show;

    /// <param name="show">Brings the window to the front; called from any thread.</param>
    public DesktopSystem(IReadOnlyList<string> arguments, Action show)
    {
        Arguments = arguments;
        this.show = show;
        folderLock = new(DataFolder);
        (Language, Country) = PreferredLocale();
    }

    public string DataFolder { get; } = Folders.Data();

    public string AssetsFolder { get; } = Folders.Assets();

    public string Language { get; }

    public string Country { get; }

    public IReadOnlyList<string> Arguments { get; }

    public string Clipboard
    {
        get => SDL_GetClipboardText() ?? "";
        set => SDL_SetClipboardText(value);
    }

    public unsafe (int Percent, bool Charging) Battery
    {
        get
        {
            int percent;
            var state = SDL_GetPowerInfo(null, &percent);
            return percent < 0 ? (100, true) : (percent, state != SDL_PowerState.SDL_POWERSTATE_ON_BATTERY);
        }
    }

    public FolderState TakeDataFolder() => folderLock.Take(show);

    public void ShowOtherCopy() => folderLock.Call();

    public void Dispose() => folderLock.Dispose();

    public bool OpenLink(string address) => Links.IsWeb(address) && SDL_OpenURL(address);

    public bool WriteLetter(string subject, string text) => SDL_OpenURL(Links.Letter(subject, text));

    public bool ShowFolder(string folder) => Folders.Address(folder, DataFolder) is { } address && SDL_OpenURL(address);

    private static unsafe (string Language, string Country) PreferredLocale()
    {
        using var locales = SDL_GetPreferredLocales();
        if (locales is not { Count: > 0 })
        {
            return ("en", "");
        }
        var first = locales[0];
        return (Marshal.PtrToStringUTF8((nint)first.language) ?? "en", Marshal.PtrToStringUTF8((nint)first.country) ?? "");
    }
}
