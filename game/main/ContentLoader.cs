using ThreadPool = ext.util.ThreadPool;

namespace main;

/// <summary>Loads everything that the game reads and never writes, on all processors at once.</summary>
public sealed class ContentLoader
{
    /// <summary>Music that plays once and leads into the next piece.</summary>
    private static readonly int[] INTROS = [RESSND_BGM_TITLE_INTRO, RESSND_BGM_MAIN_INTRO, RESSND_BGM_MAKING_INTRO];

    private readonly AppData hub_ = AppData.GetInstance();
    private int done_;

    private static readonly int[] SETS =
    [
        AppData.RES_SOUND, AppData.RES_WINDOW, AppData.RES_GAME, AppData.RES_COM, AppData.RES_TITLE, AppData.RES_EFFECT, AppData.RES_SOUP_MATERIAL,
        AppData.RES_BOWL, AppData.RES_NOODLES, AppData.RES_TOPPING, AppData.RES_CHIP, AppData.RES_STORE_PARTS, AppData.RES_BODY, AppData.RES_HEAD,
        AppData.RES_STORE_EQUIP, AppData.RES_CLERK, AppData.RES_ARM, AppData.RES_CLERK_ARM, AppData.RES_BALLOON, AppData.RES_JAPAN_CHIP,
        AppData.RES_COOK, AppData.RES_SIDE_MENU, AppData.RES_SUGOROKU_BACK, AppData.RES_SUGOROKU_PARTS, AppData.RES_GUESTS, AppData.RES_NEWS,
    ];

    /// <summary>How much is there, in percent.</summary>
    public int Progress => done_ * 100 / (DataTables.All.Length + SETS.Length + 1);

    /// <summary>Begins with pictures and sounds, which need only the language to be known.</summary>
    public void Begin()
    {
        ThreadLoadResource.Init(SETS, hub_.GetResource, Keep);
        ThreadLoadResource.RegistLoadSound(AppData.RES_SOUND, LoadSounds);
        ThreadLoadResource.Load();
        ThreadPool.QueueThread(_ => LoadSeason());
    }

    /// <summary>Returns when everything is there. The first failure is raised once the rest has ended.</summary>
    public void Finish()
    {
        ThreadPool.Wait();
        // A screen brings more pictures along than it shows.
        ResourceManager.DecodesLate = true;
        LoadTables();
    }

    /// <summary>Frees what was loaded before, as in another language.</summary>
    public static void Unload()
    {
        foreach (int record in SETS)
        {
            AppData.GetInstance().GetResource(record)?.Dispose();
        }
    }

    private void Keep(int record, ResourceManager set)
    {
        hub_.SetResource(record, set);
        Interlocked.Increment(ref done_);
    }

    private void LoadSeason()
    {
        hub_.LoadSeason(0);
        Interlocked.Increment(ref done_);
    }

    /// <summary>Some of them look at the animations.</summary>
    private void LoadTables()
    {
        DataTables.Load(new JarInflater(RecordStore.ReadRecord(1, AppData.RES_XLS)), hub_, () => Interlocked.Increment(ref done_));
        hub_.storeManager_ = new StoreDataManager();
        hub_.storeManager_.Load();
    }

    private static void LoadSounds(ResourceManager set)
    {
        set.Load("sound");
        for (int i = 0; i < set.sound.Length; i++)
        {
            bool music = AppData.IsMusic(i);
            set.sound[i]?.SetSoundType(music ? SoundPlayer.TYPE_BGM : SoundPlayer.TYPE_SE);
            set.sound[i]?.SetLoop(music && !INTROS.Contains(i) ? SoundPlayer.LOOP_INFINITY : SoundPlayer.LOOP_NONE);
        }
    }
}
