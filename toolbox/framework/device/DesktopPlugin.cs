using System.Globalization;
using System.Runtime.InteropServices;
using Noren.Host;

namespace zanvo.vexa.native;

/// <summary>A desktop computer. What it keeps lies in the player's folder.</summary>
public sealed class DesktopPlugin : ZanvoPlugin
{
    private const string PREFERENCES = "preferences", PICTURES = "pictures";

    private const int CHARGING = 2, ON_BATTERY = 3;

    private static Storage Preferences => Storage.Open(Storage.MEDIA_DATAFOLDER, PREFERENCES);

    private static TableStore Tables => new(Storage.Open(Storage.MEDIA_DATAFOLDER, "tables"));

    public string GetRelease() => RuntimeInformation.OSDescription;

    public string GetReleaseNumber() => string.Concat(GetRelease().Where(letter => char.IsAsciiDigit(letter) || letter == '.')).Trim('.');

    public string GetModel() => RuntimeInformation.OSArchitecture.ToString();

    public string GetPackageName() => Config.APPLI_NAME;

    public string[] GetLanguageCode() => [Machine.System.Language, Machine.System.Country];

    public int[] GetBatteryInfo() => [Machine.System.Battery.Charging ? CHARGING : ON_BATTERY, Machine.System.Battery.Percent];

    public bool IsTablet() => false;

    public string GetDT(string dateFormat) => JCalendar.GetInstance().GetString(dateFormat);

    public long GetClockTime() => JSystem.CurrentTimeMillis();

    public void ShowToast(string text) => Log.Info(text);

    public void PutPreference(string key, byte[] data) => Preferences.Write(FileOf(key), data);

    public byte[] GetPreference(string key) => Preferences.Exists(FileOf(key)) ? Preferences.Read(FileOf(key)) : null;

    public void RemovePreference(string key) => Preferences.Delete(FileOf(key));

    public string[] GetPreferenceKeys() => Array.ConvertAll(Preferences.GetFiles(), Uri.UnescapeDataString);

    public string SaveToSd(string file, byte[] data)
    {
        string stamp = DateTimeOffset.FromUnixTimeMilliseconds(GetClockTime()).ToOffset(Machine.Clock.ZoneOffset)
            .ToString("yyyyMMdd-HHmmss", CultureInfo.InvariantCulture);
        string name = (file.Contains('.') ? file : $"{stamp}.{file}").Replace("{date}", stamp);
        var pictures = Storage.Open(Storage.MEDIA_DATAFOLDER, PICTURES);
        pictures.Write(name, data);
        return pictures.GetPath(name);
    }

    public bool FileExists(string path) => File.Exists(path);

    public byte[] ReadFile(string path) => File.Exists(path) ? File.ReadAllBytes(path) : null;

    public void CopyDirectory(string src, string dst)
    {
        if (!Directory.Exists(src))
        {
            return;
        }
        if (Directory.Exists(dst))
        {
            Directory.Delete(dst, true);
        }
        Directory.CreateDirectory(dst);
        foreach (string file in Directory.GetFiles(src))
        {
            File.Copy(file, Path.Combine(dst, Path.GetFileName(file)));
        }
        foreach (string folder in Directory.GetDirectories(src))
        {
            CopyDirectory(folder, Path.Combine(dst, Path.GetFileName(folder)));
        }
    }

    public void InsertSQL(string table, Dictionary<string, object> records) => Tables.Insert(table, records);

    public void UpdateSQL(string table, Dictionary<string, object> records, string where, string[] whereArgs) =>
        Tables.Update(table, records, where, whereArgs);

    public void DeleteSQL(string table, string where, string[] whereArgs) => Tables.Delete(table, where, whereArgs);

    public bool ExistsSQL(string table, string where) => SelectSQL(table, null, where) != null;

    public Dictionary<string, object>[] SelectSQL(string table, string get, string where) => Tables.Select(table, get, where);

    public int GetWidth() => Machine.Window.Width;

    public int GetHeight() => Machine.Window.Height;

    public float GetScaleRatio(int width, int height) => Math.Min(GetWidth() * 100f / width, GetHeight() * 100f / height);

    public void Fullscreen(bool enable) => Machine.Window.FullScreen = enable;

    public bool IsFullscreen() => Machine.Window.FullScreen;

    /// <summary>A key may hold anything; its file's name may not.</summary>
    private static string FileOf(string key) => Uri.EscapeDataString(key);
}
