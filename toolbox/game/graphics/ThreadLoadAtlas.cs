namespace ext.util;

/// <summary>Loads picture sets as <see cref="ThreadLoadResource"/> does, and then puts the pictures of some on atlases.</summary>
public static class ThreadLoadAtlas
{
    private const int SIZE_MIN = 256;

    /// <summary>Records and the sizes of their atlases; below 0 for none.</summary>
    private static int[][] loadList_;

    private static Func<int, ResourceManager> getRes_;

    /// <summary>The progress bar's red, green and blue while atlases are filled, otherwise null.</summary>
    public static int[] LOAD_ATLAS_COLOR { get; private set; }

    /// <param name="list">A record and the size of its atlases each, below 0 for none.</param>
    /// <param name="get">The set that a record has now, or null.</param>
    /// <param name="set">Keeps a new set; called by the threads that load.</param>
    public static void Init(int[][] list, Func<int, ResourceManager> get, Action<int, ResourceManager> set)
    {
        if (Array.Exists(list, entry => entry[1] is >= 0 and < SIZE_MIN))
        {
            throw new ArgumentException("アトラスサイズは256以上に設定してください");
        }
        ThreadLoadResource.Init([.. list.Select(entry => entry[0])], get, set);
        loadList_ = [.. list.Select(entry => new[] { entry[0], entry[1] < 0 ? entry[1] : AdjustImgSize(entry[1]) })];
        getRes_ = get;
    }

    public static void RegistLoadSound(int rsId, Action<ResourceManager> sound) => ThreadLoadResource.RegistLoadSound(rsId, sound);

    /// <summary>Sets other than the one with the sounds are filled by this.</summary>
    public static void RegistLoadImage(Action<int, ResourceManager> img) => ThreadLoadResource.RegistLoadImage(img);

    /// <summary>Loads everything.</summary>
    /// <param name="atlasDat">What it returned at the last start, or null.</param>
    /// <param name="loadCnt">Counts on by the number of sets; while atlases are filled, it counts their pictures.</param>
    public static byte[] Load(byte[] atlasDat, ref int loadCnt, ref int loadMax)
    {
        if (loadList_ == null)
        {
            throw new InvalidOperationException("必須情報が設定されていません");
        }
        ThreadLoadResource.Load();
        LoadWait(ref loadCnt, loadList_.Length);
        ImageAtlas.Clear();
        var sets = GetAtlasSets();
        // One that isn't decoded yet would first take a place on the new atlas, and then a second one.
        foreach (var image in sets.SelectMany(set => set.Images))
        {
            image.Use();
        }
        bool hinted = ImageAtlasUtil.Load(atlasDat, loadList_) && sets.TrueForAll(set => ImageAtlasUtil.Check(set.Size, set.Images));
        var (cnt, max) = (loadCnt, loadMax);
        if (sets.Sum(set => set.Images.Length) is > 0 and var pictures)
        {
            (loadCnt, loadMax, LOAD_ATLAS_COLOR) = (0, pictures, [255, 128, 128]);
        }
        try
        {
            if (hinted)
            {
                ImageAtlasUtil.SetHint();
                foreach (var (_, images) in sets)
                {
                    ImageAtlasUtil.GetImgList(images).ForEach(place => ThreadPool.QueueThread(SetImageAtlas, place));
                    LoadWait(ref loadCnt, images.Length);
                }
            }
            else
            {
                Pack(sets, ref loadCnt);
            }
        }
        finally
        {
            (loadCnt, loadMax, LOAD_ATLAS_COLOR) = (cnt, max, null);
        }
        return ImageAtlasUtil.Save();
    }

    /// <summary>Returns when the pool has done its work, and counts on meanwhile: by <paramref name="max"/> in the end.</summary>
    public static void LoadWait(ref int count, int max)
    {
        int start = count, last = ThreadPool.GetWorkCount();
        while (ThreadPool.IsWork())
        {
            int left = ThreadPool.GetWorkCount();
            count += Math.Max(last - left, 0);
            last = Math.Min(last, left);
            Thread.Sleep(1);
        }
        count = start + max;
    }

    /// <summary>Puts a picture on its atlas.</summary>
    /// <param name="state">Both, as <see cref="ImageAtlasUtil.GetImgList"/> has them.</param>
    public static void SetImageAtlas(object state)
    {
        var (image, atlas) = ((Image, int))state;
        image.SetImageAtlasId(atlas);
    }

    /// <summary>The next power of two; 0 below 1.</summary>
    public static int AdjustImgSize(int size) => size < 1 ? 0 : (int)System.Numerics.BitOperations.RoundUpToPowerOf2((uint)size);

    /// <summary>The pictures that are smaller than their atlases. Atlases know them by name, so those that share one stay out.</summary>
    private static List<(int Size, Image[] Images)> GetAtlasSets()
    {
        var sets = loadList_.Where(entry => entry[1] >= 0)
            .Select(entry => (Size: entry[1], Images: getRes_(entry[0]).img.Where(image => image != null).ToArray())).ToList();
        var twice = sets.SelectMany(set => set.Images).GroupBy(image => image.name_).Where(same => same.Count() > 1).Select(same => same.Key).ToHashSet();
        foreach (string name in twice)
        {
            Log.Info($"{name} は画像名が重複してるためアトラス化しません");
        }
        return [.. sets.Select(set => (set.Size, set.Images
            .Where(image => image.Width < set.Size && image.Height < set.Size && !twice.Contains(image.name_)).ToArray()))];
    }

    /// <summary>Finds places, for the largest first.</summary>
    private static void Pack(List<(int Size, Image[] Images)> sets, ref int loadCnt)
    {
        int id = 0;
        foreach (var (size, images) in sets)
        {
            ImageAtlas.CreateImageAtlas(id, size);
            foreach (var image in images.OrderByDescending(image => image.Width * image.Height))
            {
                while (image.SetImageAtlasId(id) == ImageAtlas.Result.Over)
                {
                    ImageAtlas.CreateImageAtlas(++id, size);
                }
                loadCnt++;
            }
            id++;
        }
    }
}
