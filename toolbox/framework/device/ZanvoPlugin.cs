namespace zanvo.vexa.native;

/// <summary>
/// What the program asks of the device: what kind of one it is, its clock, small stores of its own, and its screen.
/// Every kind of device answers in its own way; so far there is the desktop.
/// <code>
/// ZanvoPlugin.Instance.PutPreference("layout", data);
/// </code>
/// </summary>
public interface ZanvoPlugin
{
    static ZanvoPlugin Instance { get; set; } = new DesktopPlugin();

    /// <summary>The system's name and version.</summary>
    string GetRelease();

    /// <summary>The version alone: digits and points.</summary>
    string GetReleaseNumber();

    string GetModel();

    string GetPackageName();

    /// <summary>Language and country, as "ja" and "JP".</summary>
    string[] GetLanguageCode();

    /// <summary>2 while it charges, and how full it is in percent.</summary>
    int[] GetBatteryInfo();

    bool IsTablet();

    /// <summary>The present time as text.</summary>
    string GetDT(string dateFormat);

    /// <summary>The device's own clock, in milliseconds since 1970.</summary>
    long GetClockTime();

    /// <summary>Tells whoever watches the program something in passing.</summary>
    void ShowToast(string text);

    /// <summary>Keeps data under a name.</summary>
    void PutPreference(string key, byte[] data);

    /// <summary>Null when there is nothing under the name.</summary>
    byte[] GetPreference(string key);

    void RemovePreference(string key);

    string[] GetPreferenceKeys();

    /// <summary>Saves a picture or another file where the player finds it, and answers the place.</summary>
    /// <param name="file">"{date}" becomes the time. A name without a point is an ending, and the time is its name.</param>
    string SaveToSd(string file, byte[] data);

    bool FileExists(string path);

    /// <summary>Null when there is no such file.</summary>
    byte[] ReadFile(string path);

    /// <summary>Makes a folder the same as another one.</summary>
    void CopyDirectory(string src, string dst);

    /// <summary>Adds a row to a table, which comes into being with its first one. Values are null, numbers, texts or bytes.</summary>
    void InsertSQL(string table, Dictionary<string, object> records);

    /// <summary>Changes columns of all rows that match.</summary>
    /// <param name="where">"name=value", several joined by " and "; null for all rows. A "?" stands for the next of the arguments.</param>
    void UpdateSQL(string table, Dictionary<string, object> records, string where, string[] whereArgs);

    void DeleteSQL(string table, string where, string[] whereArgs);

    bool ExistsSQL(string table, string where);

    /// <summary>The rows that match, or null when none does.</summary>
    /// <param name="get">The column that is wanted; null or "*" for all.</param>
    Dictionary<string, object>[] SelectSQL(string table, string get, string where);

    int GetWidth();

    int GetHeight();

    /// <summary>The scale in percent at which a picture of this size fits the view.</summary>
    float GetScaleRatio(int width, int height);

    void Fullscreen(bool enable);

    bool IsFullscreen();
}
