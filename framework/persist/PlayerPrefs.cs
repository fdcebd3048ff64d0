namespace zanvo.vexa.io;

/// <summary>Small settings by name. They reach the disk with <see cref="Save"/>.</summary>
public static class PlayerPrefs
{
    public static bool HasKey(string key) => throw null;

    public static int GetInt(string key, int defaultValue = 0) => throw null;

    public static float GetFloat(string key, float defaultValue = 0) => throw null;

    public static string GetString(string key, string defaultValue = "") => throw null;

    public static void SetInt(string key, int value) => throw null;

    public static void SetFloat(string key, float value) => throw null;

    public static void SetString(string key, string value) => throw null;

    public static void DeleteKey(string key) => throw null;

    public static void Save() => throw null;
}
