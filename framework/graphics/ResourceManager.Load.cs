using System.Collections.Concurrent;
using System.Diagnostics;
using System.Globalization;
using System.Reflection;
using Noren.Host;

namespace zanvo.vexa.ui;

/// <summary>Loading, from any thread: workers decode the files, and the UI thread makes the textures without holding up a frame.</summary>
public partial class ResourceManager
{
    private const int FEW = 16;

    private static readonly ParallelOptions ALONE = new() { MaxDegreeOfParallelism = 1 }, TOGETHER = new();

    /// <summary>Sets of another machine, which only tests have, are forgotten or loaded anew.</summary>
    private IRenderer renderer_;

    private int loadNum_, loadCnt_;
    private bool loaded_;

    /// <summary>How long the UI thread may be busy with it at a time, in milliseconds.</summary>
    public static int YieldTime { get; set; } = 10;

    /// <summary>Loads an archive.</summary>
    /// <param name="m3dVer">Not used, here and below.</param>
    public void Load(byte[] data, int m3dVer = 0) => Load(new JarInflater(data));

    /// <summary>Loads a folder of loose files.</summary>
    public void Load(string directory, int m3dVer = 0) => Load(new JarInflater(Path.ChangeExtension(directory, null)));

    /// <summary>Loads a record of a store.</summary>
    public void Load(int rsId, int rcId, int m3dVer) => Load(RecordStore.ReadRecord(rsId, rcId));

    /// <summary>Loads an archive that is a part of a program's file.</summary>
    public void Load(Assembly module, string name)
    {
        string resource = module.GetManifestResourceNames().First(file => file.EndsWith("." + name, StringComparison.Ordinal));
        using var stream = module.GetManifestResourceStream(resource);
        var data = new byte[stream.Length];
        stream.ReadExactly(data);
        Load(data);
    }

    public void Load(JarInflater jar, int m3dVer = 0)
    {
        LoadReady(jar);
        LoadStart(jar, m3dVer);
    }

    public void LoadReady(byte[] data) => LoadReady(new JarInflater(data));

    /// <summary>Reads only the lists, so that everybody knows how much there is to load.</summary>
    public void LoadReady(JarInflater jar)
    {
        if (!loaded_ || renderer_ != Machine.Renderer)
        {
            Dispose();
            list_ = [.. listFile_.Select(file => ReadList(jar, file))];
            loadNum_ = list_.Sum(list => list.Length);
        }
    }

    /// <summary>Replaces a list that <see cref="LoadReady(JarInflater)"/> has read.</summary>
    public void SetLoadFileList(int type, string[] list)
    {
        loadNum_ -= list_[type].Length;
        list_[type] = [.. (list ?? []).Select(line => line.Trim())];
        loadNum_ += list_[type].Length;
    }

    public void LoadStart(byte[] data, int m3dVer = 0) => LoadStart(new JarInflater(data), m3dVer);

    /// <summary>
    /// Loads what the lists name. Entries that begin with "../" are in another archive: they are loaded when this is called again, with that one.
    /// </summary>
    public void LoadStart(JarInflater jar, int m3dVer = 0)
    {
        if (!loaded_)
        {
            img = new Image[list_[RES_IMAGE].Length];
            seb = new Seb[list_[RES_SEB].Length];
            sound = new SoundBase[list_[RES_SOUND].Length];
            renderer_ = Machine.Renderer;
            // The UI thread may be busy for long while the game starts.
            lock (all_)
            {
                all_.RemoveAll(set => set.renderer_ != renderer_);
                all_.Add(this);
            }
        }
        var pictures = new Func<Image>[img.Length];
        var animations = new ConcurrentDictionary<string, Lazy<Seb>>();
        Load(RES_IMAGE, (i, line) => pictures[i] = LoadImage(jar, line));
        Load(RES_SEB, (i, line) => seb[i] = LoadSeb(jar, line, animations));
        Load(RES_SOUND, (i, line) => sound[i] = LoadSound(jar, line));
        MakeTextures(pictures);
        LoadOptions(jar);
        loaded_ = true;
    }

    /// <summary>Makes the textures of all pictures that are made on first use.</summary>
    public void UseAllImages() => ForAll(i => img[i]?.Use());

    /// <summary>Releases the textures of all pictures that can be made again.</summary>
    public void UnuseAllImages() => ForAll(i => img[i]?.Unuse());

    /// <summary>As <see cref="UseAllImages"/>; they stay until <see cref="DisposeJarImages"/>.</summary>
    public void LoadJarImages()
    {
        UseAllImages();
        ForAll(i => img[i]?.SetExpiration(false, 0));
    }

    public void DisposeJarImages() => UnuseAllImages();

    /// <summary>How many entries there are to load, and how many were.</summary>
    public int GetProgTotal() => loadNum_;

    public int GetProgNow() => loadCnt_;

    /// <summary>The progress in percent.</summary>
    public int GetProgLevel() => loadNum_ == 0 ? 0 : loadCnt_ * 100 / loadNum_;

    /// <summary>A list by numbers. One for the player's language may leave entries to the usual one.</summary>
    private static string[] ReadList(JarInflater jar, string file)
    {
        if (file == "" || jar.GetInputStream(file) is not { } stream)
        {
            return [];
        }
        string[] lines = Place(StringUtil.LoadStringArray(stream));
        if (AssetReader.LanguageFolders.Length > 0 && jar.GetPlainData(file) is { } plain)
        {
            string[] usual = Place(StringUtil.LoadStringArray(new ByteArrayInputStream(plain)));
            Array.Resize(ref lines, Math.Max(lines.Length, usual.Length));
            for (int i = 0; i < usual.Length; i++)
            {
                lines[i] = string.IsNullOrEmpty(lines[i]) ? usual[i] : lines[i];
            }
        }
        return lines;
    }

    /// <summary>Puts every entry at its number, and those without one at the lowest free ones.</summary>
    private static string[] Place(string[] lines)
    {
        var entries = lines.Select(line => line.Trim().Split('\t', StringSplitOptions.TrimEntries)).ToList();
        var numbered = entries.Where(parts => parts.Length > 1).Select(parts => (Number: NumberOf(parts[0]), Body: parts[1])).ToList();
        var placed = new string[numbered.Select(entry => entry.Number + 1).Append(lines.Length).Max()];
        foreach (var (number, body) in numbered)
        {
            placed[number] = body;
        }
        int next = 0;
        foreach (string[] parts in entries.Where(parts => parts.Length == 1))
        {
            next = Array.IndexOf(placed, null, next);
            placed[next] = parts[0];
        }
        return placed;
    }

    private static int NumberOf(string text) =>
        int.TryParse(text, NumberStyles.None, CultureInfo.InvariantCulture, out int number) && number <= short.MaxValue
            ? number
            : throw new InvalidDataException($"\"{text}\" is no number of an entry.");

    /// <summary>Whether an entry is in the archive that is being loaded.</summary>
    private bool CheckFileEffective(string file) =>
        !string.IsNullOrEmpty(file) && (file.StartsWith("../", StringComparison.Ordinal) || file.StartsWith("..\\", StringComparison.Ordinal)) == loaded_;

    private static string GetFileName(string line) => line.StartsWith("..", StringComparison.Ordinal) ? line[(line.LastIndexOfAny(['/', '\\']) + 1)..] : line;

    /// <summary>Loads all entries of a kind at once. A few go faster alone, since the other threads may be busy with large sets.</summary>
    private void Load(int kind, Action<int, string> load) =>
        Parallel.For(0, list_[kind].Length, list_[kind].Length > FEW ? TOGETHER : ALONE, i => Load(kind, i, load));

    /// <summary>An entry that fails is reported and stays empty.</summary>
    private void Load(int kind, int i, Action<int, string> load)
    {
        string line = list_[kind][i];
        try
        {
            if (CheckFileEffective(line))
            {
                load(i, GetFileName(line));
            }
        }
        catch (Exception e)
        {
            Log.Error($"{LIST_FILE[kind]}: {line}", e);
        }
        Interlocked.Increment(ref loadCnt_);
    }

    /// <summary>Every picture that is loaded from now on is decoded when it is first drawn.</summary>
    public static bool DecodesLate { get; set; }

    /// <summary>Decodes a picture; what it answers makes the texture.</summary>
    private Func<Image> LoadImage(JarInflater jar, string line)
    {
        var entry = ImageEntry.Parse(line);
        byte[] data = Image.OverwritePaletteData(Read(jar, entry.File), entry.Palette == null ? null : Read(jar, entry.Palette));
        bool isLate = entry.IsLate || DecodesLate;
        var picture = isLate ? null : Picture.Decode(data);
        return () =>
        {
            var image = isLate ? new Image(data, entry.Format, entry.Filter) : new Image(data, picture, entry.Format, entry.Filter);
            image.SetStandardResolution(entry.Width, entry.Height);
            (image.Resource, image.renderQueue_) = (this, entry.Queue);
            image.name_ = NameOf(RES_IMAGE, entry.File);
            return image;
        };
    }

    /// <summary>Reads how pictures are put together from others of the set, where a file beside them says so.</summary>
    private void LoadOptions(JarInflater jar)
    {
        for (int i = 0; i < img.Length; i++)
        {
            if (img[i] is { HasOptimize: false } image)
            {
                image.LoadOptimize(jar.GetData(Image.GetOptionFile(GetFileName(list_[RES_IMAGE][i]))), img);
            }
        }
    }

    /// <summary>Numbers with the same file share what was read from it.</summary>
    private Seb LoadSeb(JarInflater jar, string line, ConcurrentDictionary<string, Lazy<Seb>> animations)
    {
        string[] parts = line.Split(',', StringSplitOptions.TrimEntries);
        var animation = new Seb(animations.GetOrAdd(parts[0], file => new Lazy<Seb>(() => new Seb(Read(jar, file)))).Value)
        {
            Resource = this,
            name_ = NameOf(RES_SEB, parts[0]),
        };
        animation.Reverse(parts.Skip(1).Contains("u"), parts.Skip(1).Contains("v"));
        return animation;
    }

    private SoundBase LoadSound(JarInflater jar, string line)
    {
        var one = SoundOGG.Load(() => jar.GetData(line.ToLowerInvariant()));
        one.name_ = NameOf(RES_SOUND, line);
        return one;
    }

    private static byte[] Read(JarInflater jar, string file) =>
        jar.GetData(file) ?? throw new FileNotFoundException("The file isn't in the archive.", file);

    private string NameOf(int kind, string file) => (recordNameBits_ >> kind & 1) != 0 ? file : "";

    private void MakeTextures(Func<Image>[] pictures) => ForAll(i => img[i] = pictures[i]?.Invoke() ?? img[i]);

    /// <summary>Does something for every picture's number on the UI thread without holding up a frame.</summary>
    private void ForAll(Action<int> work)
    {
        for (int next = 0; next < img.Length;)
        {
            UiThread.Run(() =>
            {
                long start = Stopwatch.GetTimestamp();
                do
                {
                    work(next++);
                }
                while (next < img.Length && Stopwatch.GetElapsedTime(start).TotalMilliseconds < YieldTime);
            });
        }
    }
}
