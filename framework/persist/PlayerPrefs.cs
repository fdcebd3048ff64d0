using System.Collections.Concurrent;
using System.Globalization;
using System.Text.Encodings.Web;
using System.Text.Json;
using Noren.Host;

namespace zanvo.vexa.io;

/// <summary>Small settings by name. They reach the disk with <see cref="Save"/>.</summary>
public static class PlayerPrefs
{
    private static ConcurrentDictionary<string, string> values_;
    private static string folder_;

    /// <summary>The settings of the player whose folder is in use.</summary>
    private static ConcurrentDictionary<string, string> Values
    {
        get
        {
            string folder = Machine.System.DataFolder;
            if (folder_ != folder)
            {
                values_ = SettingsFile().Read() ?? [];
                folder_ = folder;
            }
            return values_;
        }
    }

    public static bool HasKey(string key) => Values.ContainsKey(key);

    public static string GetString(string key, string defaultValue = "") => Values.GetValueOrDefault(key, defaultValue);

    public static int GetInt(string key, int defaultValue = 0) =>
        int.TryParse(GetString(key), CultureInfo.InvariantCulture, out int value) ? value : defaultValue;

    public static float GetFloat(string key, float defaultValue = 0) =>
        float.TryParse(GetString(key), CultureInfo.InvariantCulture, out float value) ? value : defaultValue;

    public static void SetString(string key, string value) => Values[key] = value ?? "";

    public static void SetInt(string key, int value) => SetString(key, JString.ValueOf(value));

    public static void SetFloat(string key, float value) => SetString(key, JString.ValueOf(value));

    public static void DeleteKey(string key) => Values.TryRemove(key, out _);

    public static void DeleteAll() => Values.Clear();

    /// <summary>Writes them. If that fails, they hold until the program ends, and the next call tries again.</summary>
    public static void Save()
    {
        try
        {
            SettingsFile().Write(Format());
        }
        catch (Exception e) when (e is IOException or NotPermitException)
        {
            Log.Error("The settings can't be written", e);
        }
    }

    private static KeptFile<ConcurrentDictionary<string, string>> SettingsFile() =>
        new(Storage.Open(Storage.MEDIA_DATAFOLDER), "settings.json", Parse);

    /// <summary>Sorted and spread over lines, since players read them too.</summary>
    private static byte[] Format()
    {
        using var data = new MemoryStream();
        using (var json = new Utf8JsonWriter(data, new() { Indented = true, Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping }))
        {
            json.WriteStartObject();
            foreach (var (key, value) in new SortedDictionary<string, string>(Values))
            {
                json.WriteString(key, value);
            }
            json.WriteEndObject();
        }
        return data.ToArray();
    }

    /// <summary>The settings in a file, or null when it is damaged. The game reads them before anything else, so this doesn't wait for a serializer.</summary>
    private static ConcurrentDictionary<string, string> Parse(byte[] data)
    {
        try
        {
            // Read as a stream it may begin with the mark that some editors put before every text.
            using var json = JsonDocument.Parse(new MemoryStream(data), new() { AllowTrailingCommas = true, CommentHandling = JsonCommentHandling.Skip });
            var values = new ConcurrentDictionary<string, string>();
            foreach (var setting in json.RootElement.EnumerateObject())
            {
                // Whoever writes one himself may leave out its quotation marks.
                values[setting.Name] = setting.Value.ToString();
            }
            return values;
        }
        catch (Exception e) when (e is JsonException or InvalidOperationException)
        {
            return null;
        }
    }
}
