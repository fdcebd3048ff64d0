namespace game;

/// <summary>
/// Whatever stands on the map is handed over layer by layer to be drawn by depth, so that walkers pass between.
/// A layer's depth is its lower edge, counted on from the cells behind it.
/// </summary>
public partial class ShopMap
{
    /// <summary>
    /// Marks in animations: the depth of the layer before, that it glows, a place for a side order, the depth of a stage.
    /// Lamps that burn only in the evening have their first hour in the mark as U, the end as V, and their depth like the first mark.
    /// </summary>
    private const int MARK_DEPTH = -100, MARK_LIGHT = -101, MARK_ORDER = -500, MARK_STAGE = -600;

    /// <summary>The dancing mascots of a stage by their number, plain and mirrored.</summary>
    private static readonly int[][] STAGE_LIST =
    [
        [RESWINDOW_SEB_YURU_DANCE_1, RESWINDOW_SEB_YURU_DANCE_1_U],
        [RESWINDOW_SEB_YURU_DANCE_2, RESWINDOW_SEB_YURU_DANCE_2_U],
        [RESWINDOW_SEB_YURU_DANCE_3, RESWINDOW_SEB_YURU_DANCE_3_U],
    ];

    private NoodleTruck? truck_;
    private Snowman? snowman_;
    private NewGround? newGround_;

    internal Snowman Snowman => snowman_ ??= new(this);

    public override void RegistZSort(int ofX, int ofY) => RegistZSort(ofX, ofY, null);

    /// <param name="cursor">The cell under the cursor, which lowers the town's walls while it is inside them or carries something; or null.</param>
    public void RegistZSort(int ofX, int ofY, ShopChip? cursor)
    {
        lamps_.Begin(ofX, ofY);
        apdat_.lamps_ = lamps_;
        if (mode_ == MODE_MAIN)
        {
            (truck_ ??= new(this)).Regist(ofX, ofY);
            apdat_.MovingIn.Regist(this, ofX, ofY);
            Snowman.Regist(ofX, ofY);
        }
        else if (apdat_.frmGame_?.IsBuildState() != true)
        {
            (newGround_ ??= new(this)).Regist(ofX, ofY);
        }
        foreach (var store in stores_)
        {
            if (store.IsEnemyStore())
            {
                RivalCarpet.Regist(store, ofX, ofY);
                RivalHouse.Regist(store, ofX, ofY);
                RivalCrowd.Regist(store, ofX, ofY);
            }
        }
        bool lowWalls = cursor != null && (cursor.IsOpenInside() && !cursor.IsWall() || apdat_.frmGame_?.IsBuildState() == true), plots = IsFriendPlotShown();
        for (int i = 0; i < drawChipCount_; i++)
        {
            ShopChip chip = mapchips_[drawChips_[i][1]][drawChips_[i][0]];
            if (chip.GetObject() is { } obj && apdat_.MovingIn.HeightOf(chip) is { } height)
            {
                RegistChip(new Place(chip, ofX + chip.GetDrawX(), ofY + chip.GetDrawY() - height), obj, lowWalls, plots);
            }
        }
    }

    /// <summary>How far in front a walker stands there.</summary>
    public override int GetDepth(int x, int y)
    {
        int[] cell = GetCellLocation(x, y);
        int depth = GetMapChip(cell[0], cell[1]) switch
        {
            { building_: { build_: 1 } building } => GetDepth(building.parentChip_, building.GetHeight(), building.GetWidth()),
            { store_.parts_: { } parts } => GetDepth(parts.parent_, parts.Height(), parts.Width()),
            _ => CHIP_H * (cell[0] + cell[1]),
        };
        return y + depth;
    }

    /// <summary>Things on several cells sort as the one farthest back.</summary>
    private static int GetDepth(ShopChip last, int rows, int columns) => CHIP_H * (last.GetAX() + last.GetAY() - rows - columns + 2);

    private static void RegistChip(Place place, object obj, bool lowWalls, bool plots)
    {
        ShopChip chip = place.Chip;
        int depth = GetDepth(chip, 1, 1);
        RegistNoRoad(place);
        if (chip.building_?.HasSite() == true && !apdat_.Landing.Brings(chip.building_))
        {
            place.Regist(depth, apdat_.resGame_, RESGAME_SEB_BUILD, chip.Building.GetBuildFrame());
            RegistShopWall(place, depth);
        }
        else if (chip.friendFrame_ != -1 && chip.store_ == null)
        {
            RegistFriendPlot(place, depth, plots);
        }
        else if (chip.building_ == null)
        {
            RegistObject(place, depth, obj, lowWalls);
        }
        else if (chip.Building.parentChip_ == chip)
        {
            RegistBuild(place.Lifted(chip.building_), chip.building_);
            RegistObject(place, depth, chip.store_, lowWalls);
        }
    }

    private static void RegistObject(Place place, int depth, object? obj, bool lowWalls)
    {
        ShopChip chip = place.Chip;
        switch (obj)
        {
            case ShopChip.Store store:
                RegistShopParts(place.Lifted(store.parts_), store);
                RegistEquip(place.Lifted(store.equip_), depth, store.equip_);
                RegistShopWall(place, depth);
                break;
            case ShopChip.WaitFloor floor:
                RegistWaitFloor(place, depth, floor);
                break;
            case ChipModel when chip.IsWall():
                place.Regist(depth, apdat_.resSeason_, (lowWalls ? RESSEASON_SEB_WALL_LOW : RESSEASON_SEB_WALL) + chip.wallSeb_, chip.wallFrame_, 0);
                break;
            case ChipModel model when model.GetSebID(chip.angle_) is var seb and not -1:
                place.Regist(GetModelDepth(chip, model, seb), model.GetResource(), seb, chip.frame_, model.IsShopOut() || !chip.IsShopFloor() ? 0 : 1);
                break;
        }
    }

    private static int GetModelDepth(ShopChip chip, ChipModel model, int seb) =>
        model.GetResource().seb[seb].IsFlipHorizontal()
            ? GetDepth(chip, model.sizeW_, model.sizeH_)
            : GetDepth(chip, model.sizeH_, model.sizeW_);

    private static void RegistBuild(Place place, ShopBuild building)
    {
        ChipModel model = building.GetModel();
        int seb = model.GetSebID(place.Chip.angle_), frame = place.Chip.frame_;
        if (seb == -1)
        {
            return;
        }
        Seb animation = model.GetResource().seb[seb];
        int depth = GetModelDepth(place.Chip, model, seb), visitor = 0, stage = 0;
        for (int i = 0; i < animation.GetLayersNum(); i++)
        {
            Sprite layer = animation.GetSprite(frame, i);
            if (!layer.IsEmpty && layer.TexId == MARK_STAGE)
            {
                stage = place.GetBottom(layer);
            }
            bool taken = !layer.IsEmpty && layer.TexId == ChipModel.TEX_SEAT && IsSeated(building, visitor++);
            if (!taken && Place.IsStanding(animation, frame, i, layer))
            {
                int light = place.Chip.IsShopFloor() || ShopChip.IsMarked(animation, frame, i, MARK_LIGHT, out _) ? 1 : 0;
                place.Add(AppData.GOBJTYPE_MAP_CHIP, depth + place.GetDepth(animation, frame, i, layer), seb, frame, i, place.Chip, light);
            }
        }
        RegistMascots(place, building, depth + stage);
    }

    /// <summary>Whether a visitor uses the building from that place: the seat is in the visitor's picture then.</summary>
    private static bool IsSeated(ShopBuild building, int place) =>
        Lib.CheckLength(building.visitHuman_, place) && building.visitHuman_[place]?.GetFirstScript() is [HumanCustomer.SCR_VISIT_BUILD, 1, ..];

    private static void RegistMascots(Place place, ShopBuild building, int depth)
    {
        if (building.GetModel().buildType_ != ChipModel.BUILD_TYPE_STAGE || building.GetStageRegion()?.yurus_ is not { Length: > 0 } mascots)
        {
            return;
        }
        if (mascots.Length <= STAGE_LIST.Length)
        {
            bool mirrored = building.reverse_ == 1;
            int seb = STAGE_LIST[mascots.Length - 1][mirrored ? 1 : 0];
            for (int i = 0; i < mascots.Length; i++)
            {
                (place with { X = place.X + (mirrored ? ChipModel.FLIP_OFFSET : 0) }).Add(
                    AppData.GOBJTYPE_YURU, depth, seb, apdat_.resWindow_.seb[seb].GetCurFrame(), 2 * i, apdat_.yuruCharList_[mascots[i]]);
            }
        }
    }

    private static void RegistWaitFloor(Place place, int depth, ShopChip.WaitFloor floor)
    {
        int seb = ShopChip.WaitFloor.GetSeb();
        Seb animation = apdat_.resStoreParts_.seb[seb];
        for (int i = 1; i < animation.GetLayersNum(); i++)
        {
            Sprite layer = animation.GetSprite(0, i);
            if (floor.IsShown(i) && !layer.IsEmpty && layer.TexId >= 0)
            {
                place.Add(AppData.GOBJTYPE_MAP_CHIP, depth + place.GetBottom(layer), seb, 0, i, apdat_.resStoreParts_, 0);
            }
        }
    }

    /// <summary>Words that blink over buildings that no path reaches.</summary>
    private static void RegistNoRoad(Place place)
    {
        const int BALLOON = 80;
        int time = place.Chip.noRoadTime_;
        if (place.Chip is { noRoad_: 0, tellsNoRoad_: true } && time / ShopChip.NO_ROAD_SHOW_TIME % 2 == 1)
        {
            apdat_.InsertGameObject(
                0, AppData.GOBJTYPE_BALLOON, BALLOON, int.MaxValue, -1, -1, place.X + STEP_X, place.Y - STEP_Y + time / 12 % 3);
        }
    }

    /// <summary>The plot is free while friends can be invited and none is here.</summary>
    private bool IsFriendPlotShown() =>
        apdat_.player_.CheckEventFlag(Player.FLAG_INVITATION_FRIEND) && GetStores(store => store.IsFriendStore()).IsEmpty();

    private static void RegistFriendPlot(Place place, int depth, bool shown)
    {
        if (!shown)
        {
            return;
        }
        int frame = place.Chip.friendFrame_;
        Sprite fence = apdat_.resGame_.seb[RESGAME_SEB_VACANT_LOT].GetSprite(frame, 0);
        place.Add(AppData.GOBJTYPE_GAME, depth + place.GetBottom(fence), RESGAME_SEB_VACANT_LOT, frame, -1, null, 0);
        if (place.Chip.friendBord_ == 0)
        {
            Place center = place with { X = place.X + STEP_X, Y = place.Y + STEP_Y };
            center.Add(AppData.GOBJTYPE_GAME, int.MaxValue, RESGAME_SEB_FRIEND_SIGNBOARD, frame, -1, null);
            bool hasBonus = apdat_.player_.checkWeeklyBonus(WeeklyBonus.TYPE_FRIEND_ATTRACTION);
            if (hasBonus)
            {
                (center with { Y = center.Y - 40 }).Add(AppData.GOBJTYPE_COM, int.MaxValue, RESCOM_SEB_BONUS_WEEKLY, frame, -1, null);
            }
            if (FriendData.GetInstance().requestFlag_)
            {
                int current = apdat_.resGame_.seb[RESGAME_SEB_FRIEND_REQUEST].GetCurFrame();
                (center with { Y = center.Y - (hasBonus ? 40 : 20) }).Add(AppData.GOBJTYPE_GAME, int.MaxValue, RESGAME_SEB_FRIEND_REQUEST, current, -1, null);
            }
        }
    }

    /// <summary>A cell and where it lies on the screen.</summary>
    /// <param name="Squash">How much flatter things are there, see <see cref="Landing.SquashOf"/>.</param>
    private readonly record struct Place(ShopChip Chip, int X, int Y, int Squash = 0)
    {
        /// <summary>The same for a thing that may be about to land there.</summary>
        public Place Lifted(object? thing) => this with { Y = Y - apdat_.Landing.HeightOf(thing), Squash = apdat_.Landing.SquashOf(thing) };

        /// <summary>Hands over all layers of an animation that aren't ground.</summary>
        /// <param name="light">0 lets the hour tint what doesn't glow.</param>
        public void Regist(int depth, ResourceManager resource, int seb, int frame, int light = 1)
        {
            Seb animation = resource.seb[seb];
            for (int i = 0; i < animation.GetLayersNum(); i++)
            {
                Sprite layer = animation.GetSprite(frame, i);
                bool glows = ShopChip.IsMarked(animation, frame, i, MARK_LIGHT, out Sprite mark);
                if (IsStanding(animation, frame, i, layer) && !(glows && IsOut(mark)))
                {
                    int glow = glows ? 1 : light;
                    Add(AppData.GOBJTYPE_MAP_CHIP, depth + GetDepth(animation, frame, i, layer), seb, frame, i, resource, glow);
                }
            }
        }

        /// <summary>Lamps behind windows burn in the evening only.</summary>
        public static bool IsOut(Sprite lamp) => lamp.V > 0 && (apdat_.GetHour() < lamp.U || apdat_.GetHour() >= lamp.V);

        public void Add(int type, int depth, int seb, int frame, int layer, object? obj, int light = 1) =>
            apdat_.InsertGameObject(0, type, -1, depth, seb, frame, X, Y, Squash, layer, 255, obj, light);

        public static bool IsStanding(Seb animation, int frame, int index, Sprite layer) =>
            !layer.IsEmpty && layer.TexId >= 0 && !ShopChip.IsGround(animation, frame, index, layer);

        /// <summary>The lower edge of a layer on the map.</summary>
        public int GetBottom(Sprite layer) => Chip.GetDrawY() + layer.Y + layer.H;

        /// <summary>The same, unless a mark behind the layer says otherwise.</summary>
        public int GetDepth(Seb animation, int frame, int index, Sprite layer) =>
            ShopChip.IsMarked(animation, frame, index, MARK_DEPTH, out Sprite mark) || mark is { IsEmpty: false, TexId: MARK_LIGHT, V: > 0 } ? Chip.GetDrawY() + mark.Y : GetBottom(layer);
    }
}
