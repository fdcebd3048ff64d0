namespace zanvo.vexa.ui;

/// <summary>
/// A set of pictures, animations and sounds that is loaded from one archive and disposed as a whole.
/// <para>
/// The archive holds a list of each kind: "img.inf", "seb.inf" and "snd.inf". Every line is an entry: its number, a TAB and
/// the name of its file; entries without a number take the lowest free ones. Options follow the name after commas.
/// </para>
/// </summary>
public class ResourceManager
{
    public Image[] img = [];
    public Seb[] seb = [];
    public SoundBase[] sound = [];

    /// <summary>The lines of each list; after loading the names and options by number.</summary>
    public string[][] list_ = [];

    /// <summary>Pictures that stand in for those of the same number. They belong to whoever put them here.</summary>
    public Dictionary<int, Image> CustomImages { get; set; } = [];

    /// <summary>Names of the lists; null for the usual one, empty for none.</summary>
    public ResourceManager(
        string imgList = null, string sebList = null, string sndList = null, string figList = null, string actList = null,
        string texList = null, string grpList = null) => throw null;

    /// <summary>Which kinds remember their file names: 1 pictures, 2 animations, 4 sounds.</summary>
    public ResourceManager SetRecordNameBits(int bits) => throw null;

    /// <summary>Loads an archive. May be called from any thread.</summary>
    /// <param name="m3dVer">Not used.</param>
    public void Load(byte[] data, int m3dVer = 0) => throw null;

    /// <summary>Loads a folder of loose files.</summary>
    public void Load(string directory, int m3dVer = 0) => throw null;

    public void Load(int rsId, int rcId, int m3dVer) => throw null;

    /// <summary>How many entries there are to load, and how many were.</summary>
    public int GetProgTotal() => throw null;

    public int GetProgNow() => throw null;

    /// <summary>The progress in percent.</summary>
    public int GetProgLevel() => throw null;

    /// <summary>The picture of a number, or the custom one in its place.</summary>
    public Image GetImage(int texId) => throw null;

    /// <summary>Draws an animation's current frame and lets it move on by itself.</summary>
    public void DrawSeb(Graphics g, float x, float y, int seb) => throw null;

    /// <summary>Draws a frame, counted on from the start beyond the last one.</summary>
    public void DrawSeb(Graphics g, float x, float y, int seb, int frame) => throw null;

    public void DrawSeb(Graphics g, float x, float y, int seb, int frame, int layer) => throw null;

    public void DrawSebAnchor(Graphics g, float x, float y, int seb, int anchor) => throw null;

    public void DrawSebAnchor(Graphics g, float x, float y, int seb, int frame, int anchor) => throw null;

    public void DrawSebAnchor(Graphics g, float x, float y, int seb, int frame, int layer, int anchor) => throw null;

    public void Dispose(bool keepFileList = false) => throw null;
}
