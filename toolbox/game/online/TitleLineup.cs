#nullable enable
using System.Text;

namespace zanvo.vexa.ui;

/// <summary>
/// Chooses which of the maker's other titles a start shows. The list lies in the assets, and the server may have a newer one; without either
/// nothing is ever shown.
/// </summary>
/// <param name="counts">Remembers in the save how often each title was shown.</param>
public sealed class TitleLineup(LineupManager counts)
{
    private const string ARCHIVE = "lineup.dat", LIST = "list.bin", TIME = "update.txt", FOLDER = "lineup";

    /// <summary>So much likelier is a new title that has priority.</summary>
    private const int FIRST_TIME = 10_000_000;

    private LineupData[] lineupList_ = [];

    /// <summary>What is shown now; its pictures are loaded.</summary>
    public LineupData[] showLineups_ { get; private set; } = [];

    private static Storage Cache => Storage.Open(Storage.MEDIA_DATAFOLDER, FOLDER);

    public bool CheckShowableLineup() => showLineups_.Length > 0;

    /// <summary>Chooses titles; none if there aren't so many. For workers, since it waits for the server.</summary>
    public void Start(int num = 1)
    {
        if (Storage.Read(Storage.MEDIA_RESOURCE, ARCHIVE) is not { } packed)
        {
            return;
        }
        var archive = new JarInflater(packed);
        Try(() => Refresh(archive));
        Try(() => LoadLineupList(Cache.Read(LIST) ?? archive.GetData(LIST) ?? []));
        var shown = ReadCounts();
        var weights = lineupList_.ToDictionary(
            title => title, title => title.GetRatio() + (title.priority_ > 0 && shown.GetValueOrDefault(title.gameId_) == 0 ? (long)FIRST_TIME : 0));
        var picked = new List<LineupData>();
        while (picked.Count < num && weights.Values.Sum() is > 0 and var sum)
        {
            long place = Random.Shared.NextInt64(sum);
            var title = weights.First(entry => (place -= entry.Value) < 0).Key;
            weights.Remove(title);
            Try(() => title.image_ = Image.Load(ReadPicture(archive, title.FileName)));
            if (title.image_ != null)
            {
                picked.Add(title);
            }
        }
        if (picked.Count < num)
        {
            UnloadImage();
            return;
        }
        showLineups_ = [.. picked];
        WriteCounts(shown, picked);
    }

    public void UnloadImage()
    {
        foreach (var title in lineupList_)
        {
            title.image_?.Dispose();
            title.image_ = null;
        }
        showLineups_ = [];
    }

    /// <summary>Takes the entries of the player's language; if there are none, the Japanese ones.</summary>
    internal void LoadLineupList(byte[] data)
    {
        string[][] lines = [.. Encoding.UTF8.GetString(Compressor.Expand(data)).Split('\n').Select(line => line.Split('\t'))];
        for (int language = Language.Get(); language >= 0; language--)
        {
            lineupList_ =
            [
                .. from line in lines
                   where line.Length > language + 1 && line[language + 1] != ""
                   let entry = LineupData.Load(int.Parse(line[0]), line[language + 1])
                   where entry.GetRatio() > 0
                   select entry,
            ];
            if (lineupList_.Length > 0)
            {
                return;
            }
        }
    }

    private static void Refresh(JarInflater archive)
    {
        string time = Encoding.UTF8.GetString(Cache.Read(TIME) ?? archive.GetData(TIME) ?? []);
        if (TitleList.ConnectLineupList(time) is [var list, var newTime, ..])
        {
            Cache.Write(LIST, list);
            Cache.Write(TIME, newTime);
        }
    }

    /// <summary>From the assets, from an earlier run or from the server.</summary>
    private static byte[] ReadPicture(JarInflater archive, string file)
    {
        if ((archive.GetData(file) ?? Cache.Read(file)) is { } known)
        {
            return known;
        }
        byte[] picture = TitleList.ConnectLineupImage(file).FirstOrDefault() ?? throw new IOException($"There is no picture {file}");
        Cache.Write(file, picture);
        return picture;
    }

    private Dictionary<int, int> ReadCounts() =>
        counts.Write().Skip(sizeof(short)).Select((count, id) => (count, id)).ToDictionary(entry => entry.id, entry => (int)entry.count);

    private void WriteCounts(Dictionary<int, int> shown, List<LineupData> picked)
    {
        picked.ForEach(title => shown[title.gameId_] = Math.Min(shown.GetValueOrDefault(title.gameId_) + 1, sbyte.MaxValue));
        int length = shown.Keys.Max() + 1;
        counts.Load([(byte)(length >> 8), (byte)length, .. Enumerable.Range(0, length).Select(id => (byte)shown.GetValueOrDefault(id))]);
    }

    /// <summary>A promotion that fails is no matter of the player's.</summary>
    private static void Try(Action step)
    {
        try
        {
            step();
        }
        catch (Exception e) when (e is IOException or InvalidDataException or FormatException or ZanvoException)
        {
            Log.Info("A promotion is missing", e);
        }
    }
}
