namespace form;

/// <summary>What the main screen is doing: one <see cref="TownMode"/> at a time.</summary>
public partial class GameForm
{
    private TownMode mode_ = null!;

    /// <summary>The number of the mode, one of STATE_*.</summary>
    public int state_ => mode_?.State ?? STATE_MAIN;

    /// <summary>Begins one of the modes that need to know nothing.</summary>
    public void ChangeState(int state) => Go(state switch
    {
        STATE_MAIN => Player.fes_ == null ? new WatchMode(this) : new FestivalMode(this),
        STATE_MAP_SELECT => new MapChoiceMode(this),
        STATE_LOG_PAGE => new SalesMode(this),
        STATE_SUGOROKU => new BoardMode(this),
        _ => throw new ArgumentOutOfRangeException(nameof(state), state, "Something has to be chosen first"),
    });

    /// <summary>The building or floor that the player chose is placed next.</summary>
    public bool BuildMode(int no)
    {
        var model = apdat_.chipModelList_[no];
        model.new_ = Lib.NO;
        Go(model.buildType_ == ChipModel.BUILD_TYPE_FLOOR ? new FloorMode(this, model) { Record = model } : new PlaceMode(this, STATE_BUILD, new HeldBuilding(model)));
        return true;
    }

    /// <param name="last">What is chosen in the catalogue.</param>
    public bool DestructMode(int destructNo, MarkedData? last = null)
    {
        Go(new ClearMode(this) { Record = last });
        return true;
    }

    public void ReplaceMode(int des, MarkedData? last = null) => Go(new MoveMode(this) { Record = last });

    public void BuildKitchenMode(int id)
    {
        apdat_.storeEquipList_[id].new_ = Lib.NO;
        Go(new PlaceMode(this, STATE_BUILD_KITCHEN, new HeldEquipment(apdat_.storeEquipList_[id])));
    }

    public void BuildInStoreMode(int id)
    {
        apdat_.storePartsList_[id].new_ = Lib.NO;
        Go(new PlaceMode(this, STATE_BUILD_IN_STORE, new HeldFurniture(apdat_.storePartsList_[id])));
    }

    /// <summary>A new shop of some kind is founded next, in town.</summary>
    public void StoreBuildMode(int id)
    {
        apdat_.storeDataList_[id].new_ = Lib.NO;
        Go(new FoundMode(this, apdat_.storeDataList_[id]) { Record = apdat_.storeDataList_[id] });
    }

    /// <summary>The queue of a shop is made longer.</summary>
    public void AddWaitFloorMode(StoreInfo info)
    {
        Go(new QueueMode(this, info));
        SetScale(100);
    }

    /// <summary>The map is shown and runs.</summary>
    public bool IsMainState() => state_ == STATE_MAIN;

    /// <summary>The player looks at the running town, and nothing is open over it.</summary>
    private bool IsWatched => state_ == STATE_MAIN && Active();

    /// <summary>Slips can be seen on the shelf; what nobody sees waits.</summary>
    private bool ShowsNews => Active() && !mode_.CoversTown;

    /// <summary>The same for what hangs over the street.</summary>
    private bool ShowsBanners => IsWatched && !mode_.CoversTown;

    /// <summary>Whether the player builds or moves something on the map.</summary>
    public bool IsBuildState() => mode_?.Builds == true;

    /// <summary>The marked cells are room for what is built.</summary>
    internal bool MarksRoom => mode_ is not BuildMode { MarksRoom: false };

    /// <summary>There is news, which has time until all is built: there it would cover what to do next.</summary>
    private bool NewsWait => IsBuildState() && apdat_.popupBuff_ is [{ IsAnswer: false }, ..];

    /// <summary>The town lies in blue light, and only the shop is lit.</summary>
    public bool IsShopLit() => mode_?.LightsShop == true;

    /// <summary>Whether time passes.</summary>
    public bool isMoveOnState() => mode_?.LetsTimePass != false;

    /// <summary>The light that comes from elsewhere than the town's own sky, or null. Simple pictures know no hours.</summary>
    public int? GetForeignLight() => apdat_.IsQualityLow() ? null : mode_?.Light;

    public void SetStateSoftLabel()
    {
        if (Active())
        {
            SetSoftLabel(mode_.LeftKey, mode_.RightKey);
        }
    }

    internal void Go(TownMode mode)
    {
        var taken = Taken;
        mode_?.End();
        (drugPos_, drugEndPos_) = mode.State == state_ ? (drugPos_, drugEndPos_) : (null, null);
        // Whoever builds where he has gone along with somebody means that place.
        isAway_ &= !mode.Builds;
        // The way to where the last thing may stand leads nowhere any more.
        glideFrame_ = glidesBelowMouse_ ? GLIDE_FRAMES : glideFrame_;
        LetGo();
        (mode_, dialog_, cameFrom_) = (mode, null, null);
        FormManager.GetInstance().BeginPage();
        if (Taken != taken)
        {
            // What is built hangs in the middle from the beginning, wherever that is by then.
            LookAgain();
        }
        mode.Begin();
        SetStateSoftLabel();
        CurrentMap?.InitDrawArea();
        ResetOffscreen();
    }
}
