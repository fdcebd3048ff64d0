namespace ext.util;

/// <summary>Loads many picture sets at once.</summary>
public static class ThreadLoadResource
{
    private static int[] loadList_ = [];
    private static Func<int, ResourceManager?> getRes_ = _ => null;
    private static Action<int, ResourceManager> setRes_ = (_, _) => { };
    private static Action<ResourceManager>? loadSound_;
    private static Action<int, ResourceManager> loadImg_ = LoadImage;
    private static int rsSndId_;

    /// <param name="list">The sets' records.</param>
    /// <param name="get">The set that a record has now, or null.</param>
    /// <param name="set">Keeps a new set; called by the threads that load.</param>
    public static void Init(int[] list, Func<int, ResourceManager?> get, Action<int, ResourceManager> set)
    {
        if (list.Distinct().Count() != list.Length)
        {
            throw new ArgumentException("A set is listed twice");
        }
        (loadList_, getRes_, setRes_, loadSound_, loadImg_, rsSndId_) = (list, get, set, null, LoadImage, -1);
    }

    /// <summary>One of the sets holds sounds, which are loaded in another way.</summary>
    public static void RegistLoadSound(int rsId, Action<ResourceManager> sound) => (rsSndId_, loadSound_) = (rsId, sound);

    /// <summary>Fills the other sets from elsewhere than their records.</summary>
    public static void RegistLoadImage(Action<int, ResourceManager> img) => loadImg_ = img;

    /// <summary>Begins to load all sets. <see cref="ThreadPool.Wait"/> returns when they are there.</summary>
    public static void Load() => Array.ForEach(loadList_, rsId => ThreadPool.QueueThread(_ => LoadResource(rsId)));

    private static void LoadImage(int rsId, ResourceManager pictures) => pictures.Load(1, rsId, 0);

    private static void LoadResource(int rsId)
    {
        var old = getRes_(rsId);
        var set = new ResourceManager();
        if (rsId == rsSndId_ && loadSound_ != null)
        {
            loadSound_(set);
        }
        else
        {
            loadImg_(rsId, set);
        }
        setRes_(rsId, set);
        old?.Dispose();
    }
}
