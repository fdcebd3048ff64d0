namespace data;

/// <summary>Anything that stands on a cell of a shop map: ground, roads, things outdoors, entrances and buildings.</summary>
public partial class ChipModel : BaseDataExt
{
    public const int TYPE_SHOP_OUT_FLOOR = 0;
    public const int TYPE_SHOP_IN_FLOOR = 1;
    public const int TYPE_ROAD = 2;
    public const int TYPE_SIDE_WALK = 3;
    public const int TYPE_SHOP_OUT_OBJ = 4;
    public const int TYPE_ENTRANCE = 5;
    public const int TYPE_BUILD = 6;

    /// <summary>The row of the lamps along streets, which light up the ground.</summary>
    public const int STREET_LAMP = 21;

    /// <summary>The rows of what goes on from the map's edge to the horizon, as a beach or the sea, and of its near edge.</summary>
    public const int OPEN_LAND = 26, SHORE = 152;

    /// <summary>The row of the cell that a great landmark is drawn from.</summary>
    public const int LANDMARK = 159;

    /// <summary>The rows of what lies around streets: lawn, trees, hedges and houses.</summary>
    private const int LAWN = 5, LAST_HOUSE = 19, HILL = 151;

    public const int BUILD_TYPE_FACILITY = 0;
    public const int BUILD_TYPE_ENVIRONMENT = 1;
    public const int BUILD_TYPE_ATM = 2;
    public const int BUILD_TYPE_EXERCISE = 3;
    public const int BUILD_TYPE_FLOOR = 4;
    public const int BUILD_TYPE_STAGE = 5;
    public const int BUILD_TYPE_ALL = 6;

    /// <summary>The picture of a seat, which disappears while a visitor takes it.</summary>
    public const int TEX_SEAT = 201;

    public const int MOTION_TYPE_CHIP = 0;
    public const int MOTION_TYPE_CUSTOMER = 1;

    public static readonly string[] POINT_GET = ["早い", "やや早い", "やや遅い", "遅い"];
    public static readonly string[] INTEREST_LV = ["低い", "やや低い", "やや高い", "高い"];

    public string name_ = "";
    public int rare_;
    public int type_;

    /// <summary>0: pictured in the chip set, 1: in the seasons' set.</summary>
    public int folder_;

    /// <summary>The animation for each direction; -1 for none.</summary>
    public int seb_, turnSeb_, leftSeb_, upSeb_;

    public int sizeW_, sizeH_;

    /// <summary>1: carries a building when it comes from a map file.</summary>
    public sbyte noBuild_;

    public int firstGet_;

    /// <summary>1: each one that is placed comes out of the player's stock.</summary>
    public sbyte noNumLimit_;

    public int buildType_, buildSubType_;
    public int floorEffect_;
    public int buildCost_, buildRunningCost_, buildTime_;

    public int thisPopularDef_, thisPopularMax_;
    public sbyte buildEffectAreaDef_;
    public int buildEffectAreaMax_;
    public sbyte buildEffectPopularDef_;
    public int buildEffectPopularMax_;
    public sbyte buildEffectCharismaDef_;
    public int buildEffectCharismaMax_;
    public int pointGetIntervalDef_, pointGetIntervalMax_;
    public int usageFeeDef_, usageFeeMax_;
    public int exerciseDef_, exerciseMax_;
    public int interestHealDef_, interestHealMax_;

    public int motionType_, motionNum_;
    public int[] motion_ = [];
    public int[] balloon_ = [];
    public string explain_ = "";

    /// <summary>The table affinity that it switches on nearby; out of range for none.</summary>
    public int environmentEffect_;

    public int thisPopular_, buildEffectArea_, buildEffectPopular_, buildEffectCharisma_, usageFee_;
    public int pointGetInterval_, interestHeal_, exercise_;

    /// <summary>Running cost that came with its levels.</summary>
    public int addRunningCost_;

    /// <summary>Where visitors stand, for the plain and the turned picture: {x, y} from the chip's drawing origin.</summary>
    public int[][][]? visitPoint_;

    public override string GetName() => name_;

    public override int GetFirstGetNum() => firstGet_;

    public bool IsVisitChip() =>
        type_ == TYPE_BUILD && buildType_ is BUILD_TYPE_FACILITY or BUILD_TYPE_ATM or BUILD_TYPE_EXERCISE or BUILD_TYPE_STAGE;

    /// <summary>By what combinations ask for it; "" if it forms none.</summary>
    public string StyleName =>
        type_ == TYPE_BUILD && buildType_ != BUILD_TYPE_ATM && Lib.CheckLength(BuildCombo.TYPE_LIST, buildSubType_) ? BuildCombo.TYPE_LIST[buildSubType_] : "";

    public bool IsMapChange() => type_ == TYPE_BUILD && buildType_ == BUILD_TYPE_ENVIRONMENT;

    public bool IsPointGetChip() => type_ == TYPE_BUILD && buildType_ is BUILD_TYPE_FACILITY or BUILD_TYPE_EXERCISE;

    public bool IsLvupBuild() => IsMapChange() || IsPointGetChip();

    /// <summary>Whether it carries a building when it comes from a map file.</summary>
    public bool IsBuild() => noBuild_ == 1;

    public bool IsShopOut() => folder_ == 1 && type_ != TYPE_ENTRANCE;

    public bool IsLandscape => id_ is >= LAWN and <= LAST_HOUSE or HILL;

    /// <summary>Once it is known it can be built as often as the player likes, for its price. Whoever is given it has nothing in the shed.</summary>
    public bool IsPlan => noNumLimit_ == Lib.YES;

    /// <summary>One more is no gift.</summary>
    public bool IsAtHand => find_ == 0 && IsPlan;

    public bool IsBigChip() => sizeW_ >= 2 || sizeH_ > 1;

    public bool IsInResource() => folder_ == 0;

    public bool IsRotate() => upSeb_ != -1 || turnSeb_ != -1 || leftSeb_ != -1;

    public TableCompati? GetTableCompati() =>
        Lib.CheckLength(apdat_.tableCompatiList_, environmentEffect_) ? apdat_.tableCompatiList_[environmentEffect_] : null;

    public string GetEffectExplain(bool flag)
    {
        if (GetTableCompati() is { } compati)
        {
            return compati.GetExplain();
        }
        if (buildType_ == BUILD_TYPE_STAGE)
        {
            return explain_;
        }
        string effect = buildType_ switch
        {
            BUILD_TYPE_FACILITY => "施設利用で魂ポイントGET!!",
            BUILD_TYPE_ENVIRONMENT => "テーブルと相性が発生する施設です",
            BUILD_TYPE_ATM => "お金を下ろしてお店をはしごしやすくなります",
            BUILD_TYPE_EXERCISE => "お腹を空かせて歩行速度UP + 食べる早さUP!!",
            BUILD_TYPE_FLOOR => "歩きやすくなって歩行速度UP!!",
            _ => "",
        };
        return !flag || explain_ == "" ? effect : effect == "" ? explain_ : $"{MyFormBase.LT(explain_)}<br>{MyFormBase.LT(effect)}";
    }

    public string GetPointIntervalStr() => POINT_GET[Lib.CheckLength(POINT_GET, pointGetInterval_) ? pointGetInterval_ : 0];

    public string GetInterestLvStr() => INTEREST_LV[Lib.CheckLength(INTEREST_LV, interestHeal_) ? interestHeal_ : 0];

    public int GetRunningCost() => buildRunningCost_ + addRunningCost_;

    public ResourceManager GetResource() => folder_ == 0 ? apdat_.resChip_ : apdat_.resSeason_;

    public override void DataLoad(StringArrayStream sa)
    {
        id_ = sa.GetInt();
        name_ = sa.GetString();
        rare_ = sa.GetInt();
        type_ = sa.GetInt();
        folder_ = sa.GetInt();
        seb_ = sa.GetInt();
        turnSeb_ = sa.GetInt();
        leftSeb_ = sa.GetInt();
        upSeb_ = sa.GetInt();
        sizeW_ = sa.GetInt();
        sizeH_ = sa.GetInt();
        noBuild_ = sa.GetByte();
        firstGet_ = sa.GetInt();
        noNumLimit_ = sa.GetByte();
        buildType_ = sa.GetInt();
        buildSubType_ = sa.GetInt();
        floorEffect_ = sa.GetInt();
        buildCost_ = sa.GetInt();
        buildRunningCost_ = sa.GetInt();
        buildTime_ = sa.GetInt();
        thisPopularDef_ = sa.GetInt();
        thisPopularMax_ = sa.GetInt();
        buildEffectAreaDef_ = sa.GetByte();
        buildEffectAreaMax_ = sa.GetInt();
        buildEffectPopularDef_ = sa.GetByte();
        buildEffectPopularMax_ = sa.GetInt();
        buildEffectCharismaDef_ = sa.GetByte();
        buildEffectCharismaMax_ = sa.GetInt();
        pointGetIntervalDef_ = sa.GetInt();
        pointGetIntervalMax_ = sa.GetInt();
        usageFeeDef_ = sa.GetInt();
        usageFeeMax_ = sa.GetInt();
        exerciseDef_ = sa.GetInt();
        exerciseMax_ = sa.GetInt();
        interestHealDef_ = sa.GetInt();
        interestHealMax_ = sa.GetInt();
        motionType_ = sa.GetInt();
        motionNum_ = sa.GetInt();
        motion_ = sa.GetIntArray();
        balloon_ = sa.GetIntArray();
        explain_ = sa.GetString();
        environmentEffect_ = sa.GetInt();
        if (IsVisitChip())
        {
            visitPoint_ = [VisitPoints(seb_), VisitPoints(turnSeb_)];
        }
    }

    public override void NewGame()
    {
        base.NewGame();
        stockFlag_ = 1;
        stockInterval_ = buyCount_ = stockNum_ = 0;
        thisPopular_ = thisPopularDef_;
        buildEffectArea_ = buildEffectAreaDef_;
        buildEffectPopular_ = buildEffectPopularDef_;
        buildEffectCharisma_ = buildEffectCharismaDef_;
        usageFee_ = usageFeeDef_;
        pointGetInterval_ = pointGetIntervalDef_;
        interestHeal_ = interestHealDef_;
        exercise_ = exerciseDef_;
        addRunningCost_ = 0;
    }

    public override void Load(InputStream ism)
    {
        base.Load(ism);
        ParamCheck();
    }

    /// <param name="addNum">How many stand on the player's maps.</param>
    public void SaveTakeData(OutputStream os, int addNum) =>
        StreamUtil.WriteInt(os, type_ == TYPE_ENTRANCE ? 0 : GetNum() + addNum);

    public override void LoadTakeData(InputStream ism)
    {
        int num = StreamUtil.ReadInt(ism);
        if (noNumLimit_ == 1)
        {
            Add(num);
        }
    }

    protected override void Transfer(SaveStream save)
    {
        base.Transfer(save);
        save.Value(ref thisPopular_);
        save.Value(ref buildEffectArea_);
        save.Value(ref buildEffectPopular_);
        save.Value(ref buildEffectCharisma_);
        save.Value(ref addRunningCost_);
        save.Value(ref pointGetInterval_);
        save.Value(ref usageFee_);
        save.Value(ref exercise_);
        save.Value(ref interestHeal_);
    }

    /// <summary>The places that the animation marks: the middle of a seat's lower edge, or a marker.</summary>
    private int[][] VisitPoints(int seb)
    {
        const int PLACE = -200;
        if (seb == -1)
        {
            return [];
        }
        Seb animation = GetResource().seb[seb];
        int left = animation.IsFlipHorizontal() ? FLIP_OFFSET : 0;
        var points = new List<int[]>();
        foreach (Sprite layer in animation.GetSprites(0))
        {
            if (!layer.IsEmpty && layer.TexId is TEX_SEAT or PLACE)
            {
                points.Add(layer.TexId == TEX_SEAT ? [left + layer.X + layer.W / 2, layer.Y + layer.H] : [left + layer.X, layer.Y]);
            }
        }
        return [.. points];
    }
}
