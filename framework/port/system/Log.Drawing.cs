/*
 * Tallies draw calls by name and lists drawn images with their positions, each between a start and
 * an end call. A start empties its collection and raises a flag; the add methods don't look at
 * that flag, so a caller that wants to skip the work has to read it first. The end calls hand out
 * the shared collection itself, so a result must be used before the next start clears it.
 */
#nullable enable
namespace zanvo.vexa.util;

/// <summary>Counts draw calls by what made them, for whoever wants fewer.</summary>
public static partial class Log
{
    private const string UNKNOWN = "unknown";

    private static readonly Dictionary<string, int> drawCallLog_ = [];
    private static readonly List<MeshLog> meshLog_ = [];

    /// <summary>A picture that was drawn, and where.</summary>
    public readonly record struct MeshLog(string Name, float X, float Y, float Z);

    public static bool IsLoggingDrawCall { get; private set; }

    public static bool IsLoggingMesh { get; private set; }

    public static void StartLogDrawCall()
    {
        drawCallLog_.Clear();
        IsLoggingDrawCall = true;
    }

    /// <summary>Answers how often each name was counted.</summary>
    public static Dictionary<string, int> EndLogDrawCall()
    {
        IsLoggingDrawCall = false;
        return drawCallLog_;
    }

    public static void AddLogDrawCall(string? name, int count)
    {
        // A null name counts nothing, but a null image, or one without a name, arrives here as
        // "unknown" and is counted.
        if (name != null)
        {
            drawCallLog_[name] = drawCallLog_.GetValueOrDefault(name) + count;
        }
    }

    public static void AddLogDrawCall(Image? image, int count) => AddLogDrawCall(NameOf(image), count);

    public static void StartLogMesh()
    {
        meshLog_.Clear();
        IsLoggingMesh = true;
    }

    public static void AddLogMesh(Image? image, float x, float y, float z) => meshLog_.Add(new(NameOf(image), x, y, z));

    public static List<MeshLog> EndLogMesh()
    {
        IsLoggingMesh = false;
        return meshLog_;
    }

    private static string NameOf(Image? image) => string.IsNullOrEmpty(image?.name_) ? UNKNOWN : image.name_;
}
