using System.Text;
using Noren.Host;

namespace zanvo.vexa.ui;

/// <summary>What the program knows of its view, its device and its servers.</summary>
public abstract partial class IApplication
{
    public const int ORIENTATION_AUTO = -1, ORIENTATION_UPRIGHT = 1;

    private float fixedScaleRatio_ = float.NaN;

    /// <summary>How long a page may take to answer, in seconds.</summary>
    private const int PAGE_TIMEOUT = 10;

    /// <summary>Of the view, in pixels. It changes when the player resizes the window.</summary>
    public int GetWidth() => Machine.Window.Width;

    public int GetHeight() => Machine.Window.Height;

    /// <summary>Pixels that a hundred units take: a unit has whole ones if it can. <see cref="SetScaleRatio"/> can fix it.</summary>
    public float GetScaleRatio()
    {
        float pixels = UnitSize.Of(GetWidth(), GetHeight());
        return !float.IsNaN(fixedScaleRatio_) ? fixedScaleRatio_ : 100 * (pixels >= 1 ? (int)pixels : pixels);
    }

    /// <param name="ratio">Not a number lets the scale follow the window.</param>
    public void SetScaleRatio(float ratio) => fixedScaleRatio_ = ratio;

    /// <summary>The size in units for which windows in windows are drawn.</summary>
    public (int Width, int Height) Viewport { get; set; } = (UnitSize.WIDTH, UnitSize.WIDTH);

    /// <summary>The device's orientation; a screen on a desk isn't turned.</summary>
    public int GetOrientation() => 0;

    /// <summary>Whether the game shall stay upright in a window that is wider than high.</summary>
    public bool KeepsUpright { get; private set; }

    /// <param name="orientation"><see cref="ORIENTATION_UPRIGHT"/> keeps the game upright; with all others it takes the window's shape.</param>
    public void SetOrientation(int orientation) => KeepsUpright = orientation == ORIENTATION_UPRIGHT;

    /// <summary>The view is wider than high.</summary>
    public bool IsSide() => GetWidth() > GetHeight();

    /// <summary>How full the battery is, in percent; 100 without one.</summary>
    public int GetBattery() => Machine.System.Battery.Percent;

    public bool IsBatteryCharging() => Machine.System.Battery.Charging;

    /// <summary>The words behind the program's name when it was started.</summary>
    public IReadOnlyList<string> GetLaunchArguments() => Machine.System.Arguments;

    /// <summary>The system that the program runs on; null for every other question.</summary>
    public static string GetProperty(string key) => JSystem.GetProperty(key);

    /// <summary>The program's name for the servers.</summary>
    public string GetPackageName() => Config.APPLI_NAME;

    /// <summary>Asks the system for a permission. A desktop program has them all, so the callback hears "granted" at once.</summary>
    public void RequestPermission(string name, Action<bool> callback) => RunOnUiThread(() => callback(true), true);

    /// <summary>Posts keywords to a page of a server and answers its text, empty after a failure. For workers, since it waits.</summary>
    public static string DoProcOnSrv(string url, params string[] keys)
    {
        byte[] form = Encoding.UTF8.GetBytes(string.Join('&', keys.Select((key, i) => $"keyword{i + 1}={Uri.EscapeDataString(key)}")));
        return Config.INTERNET && Machine.Web.Send(url, form, "application/x-www-form-urlencoded", PAGE_TIMEOUT) is { Status: 200 } reply
            ? Encoding.UTF8.GetString(reply.Body) : "";
    }
}
