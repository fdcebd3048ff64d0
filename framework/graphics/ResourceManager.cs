namespace zanvo.vexa.ui;

/// <summary>
/// A set of pictures, animations and sounds that is loaded from one archive and disposed as a whole.
/// <para>
/// The archive holds a list of each kind: "img.inf", "seb.inf" and "snd.inf". Every line is an entry: its number, a TAB and
/// the name of its file. Entries without a number take the lowest free ones, a later entry replaces an earlier one of its
/// number, and numbers may be left out. An animation names the pictures of its layers by their numbers in the same set.
/// </para>
/// <para>
/// Options follow the name of a picture after commas: "bi" blends its pixels when it is stretched, "480x720" makes a finer one
/// count as one of that size ("e480x720" only in English), "bin" decodes it when it is first drawn, "24" ignores its alpha,
/// "night.pal" colours a GIF anew, "q+1" moves it in the render queue. A file "wall.opt" tells how "wall.png" is put together
/// from pieces of other pictures.
/// Those of an animation: "u" mirrors it left to right, "v" turns it upside down.
/// </para>
/// </summary>
public partial class ResourceManager : IDisposable
{
    public const int RES_IMAGE = 0, RES_SEB = 1, RES_SOUND = 2, RES_FIGURE = 3, RES_ACT_TABLE = 4, RES_TEXTURE = 5, RES_GROUP = 6;

    /// <summary>All sets that are loaded.</summary>
    private static readonly List<ResourceManager> all_ = [];

    private static readonly string[] LIST_FILE = ["img.inf", "seb.inf", "snd.inf", "fig.inf", "act.inf", "tex.inf", "grp.inf"];

    public Image[] img = [];
    public Seb[] seb = [];
    public SoundBase[] sound = [];

    /// <summary>The names and options of all entries, by kind and number.</summary>
    public string[][] list_ = NoLists();

    private readonly string[] listFile_;
    private int recordNameBits_ = 255;

    /// <summary>Names of the lists; null for the usual one, empty for none.</summary>
    public ResourceManager(
        string imgList = null, string sebList = null, string sndList = null, string figList = null, string actList = null,
        string texList = null, string grpList = null)
    {
        string[] names = [imgList, sebList, sndList, figList, actList, texList, grpList];
        listFile_ = [.. names.Select((name, kind) => name == null ? LIST_FILE[kind] : name == "" || name.Contains('.') ? name : name + ".inf")];
    }

    public static IReadOnlyList<ResourceManager> All
    {
        get
        {
            lock (all_)
            {
                return [.. all_];
            }
        }
    }

    /// <summary>Pictures that stand in for those of the same number. They belong to whoever put them here.</summary>
    public Dictionary<int, Image> CustomImages { get; set; } = [];

    /// <summary>Which kinds remember their file names: 1 pictures, 2 animations, 4 sounds.</summary>
    public ResourceManager SetRecordNameBits(int bits)
    {
        recordNameBits_ = bits;
        return this;
    }

    public int GetRecordNameBits() => recordNameBits_;

    /// <summary>The picture of a number, or the custom one in its place.</summary>
    public Image GetImage(int texId) =>
        CustomImages.TryGetValue(texId, out var image) && !image.IsDisposed ? image : img[texId];

    /// <summary>Disposes everything in the set, which can be loaded again.</summary>
    public void Dispose()
    {
        // A new set has nothing that would have to wait for the UI thread.
        if (img.Length + seb.Length + sound.Length > 0)
        {
            UiThread.Run(Clear);
        }
        else
        {
            Clear();
        }
    }

    private void Clear()
    {
        Array.ForEach(sound, one => one?.Dispose());
        Array.ForEach(seb, one => one?.Dispose());
        Array.ForEach(img, one => one?.Dispose());
        lock (all_)
        {
            all_.Remove(this);
        }
        (img, seb, sound, list_, CustomImages) = ([], [], [], NoLists(), []);
        (loadNum_, loadCnt_, loaded_) = (0, 0, false);
    }

    private static string[][] NoLists() => [.. LIST_FILE.Select(_ => Array.Empty<string>())];
}
