namespace main;

/// <summary>Loads everything that the game reads and never writes, on all processors at once.</summary>
public sealed class ContentLoader
{
    /// <summary>Music that plays once and leads into the next piece.</summary>
    private static readonly int[] INTROS = [RESSND_BGM_TITLE_INTRO, RESSND_BGM_MAIN_INTRO, RESSND_BGM_MAKING_INTRO];

    private readonly AppData hub_ = AppData.GetInstance();
    private int done_;

    private (int Record, Action<ResourceManager> Keep)[] PictureSets =>
    [
        (AppData.RES_WINDOW, set => hub_.resWindow_ = set), (AppData.RES_GAME, set => hub_.resGame_ = set),
        (AppData.RES_COM, set => hub_.resCom_ = set), (AppData.RES_TITLE, set => hub_.resTitle_ = set),
        (AppData.RES_EFFECT, set => hub_.resEffect_ = set), (AppData.RES_SOUP_MATERIAL, set => hub_.resSoupMaterial_ = set),
        (AppData.RES_BOWL, set => hub_.resBowl_ = set), (AppData.RES_NOODLES, set => hub_.resNoodles_ = set),
        (AppData.RES_TOPPING, set => hub_.resTopping_ = set), (AppData.RES_CHIP, set => hub_.resChip_ = set),
        (AppData.RES_STORE_PARTS, set => hub_.resStoreParts_ = set), (AppData.RES_BODY, set => hub_.resBody_ = set),
        (AppData.RES_HEAD, set => hub_.resHead_ = set), (AppData.RES_STORE_EQUIP, set => hub_.resStoreEquip_ = set),
        (AppData.RES_CLERK, set => hub_.resClerk_ = set), (AppData.RES_ARM, set => hub_.resArm_ = set),
        (AppData.RES_CLERK_ARM, set => hub_.resClerkArm_ = set), (AppData.RES_BALLOON, set => hub_.resBalloon_ = set),
        (AppData.RES_JAPAN_CHIP, set => hub_.resJapanChip_ = set), (AppData.RES_COOK, set => hub_.resCook_ = set),
        (AppData.RES_SIDE_MENU, set => hub_.resSideMenu_ = set), (AppData.RES_SUGOROKU_BACK, set => hub_.resSugorokuBack_ = set),
        (AppData.RES_SUGOROKU_PARTS, set => hub_.resSugorokuParts_ = set),
    ];

    /// <summary>How much is there, in percent.</summary>
    public int Progress => done_ * 100 / (DataTables.All.Length + PictureSets.Length + 2);

    /// <summary>Returns when everything is there. The first failure is raised once the rest has ended.</summary>
    public void Load()
    {
        Parallel.Invoke(
        [
            LoadSounds, () => Count(() => hub_.LoadSeason(0)),
            .. PictureSets.Select(set => (Action)(() => LoadPictures(set.Record, set.Keep))),
        ]);
        LoadTables();
    }

    /// <summary>Some of them look at the animations.</summary>
    private void LoadTables()
    {
        DataTables.Load(new JarInflater(RecordStore.ReadRecord(1, AppData.RES_XLS)), hub_, () => Interlocked.Increment(ref done_));
        hub_.storeManager_ = new StoreDataManager();
        hub_.storeManager_.Load();
    }

    private void LoadPictures(int record, Action<ResourceManager> keep) => Count(() =>
    {
        var set = new ResourceManager();
        set.Load(1, record, 0);
        keep(set);
    });

    private void LoadSounds() => Count(() =>
    {
        var set = new ResourceManager();
        set.Load("sound");
        for (int i = 0; i < set.sound.Length; i++)
        {
            bool music = i <= RESSND_BGM_FES;
            set.sound[i]?.SetSoundType(music ? SoundPlayer.TYPE_BGM : SoundPlayer.TYPE_SE);
            set.sound[i]?.SetLoop(music && !INTROS.Contains(i) ? SoundPlayer.LOOP_INFINITY : SoundPlayer.LOOP_NONE);
        }
        hub_.resSound_ = set;
    });

    private void Count(Action load)
    {
        load();
        Interlocked.Increment(ref done_);
    }
}
