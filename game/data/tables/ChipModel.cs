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

    public const int BUILD_TYPE_FACILITY = 0;
    public const int BUILD_TYPE_ENVIRONMENT = 1;
    public const int BUILD_TYPE_ATM = 2;
    public const int BUILD_TYPE_EXERCISE = 3;
    public const int BUILD_TYPE_FLOOR = 4;
    public const int BUILD_TYPE_STAGE = 5;
    public const int BUILD_TYPE_ALL = 6;

    public const int MOTION_TYPE_CHIP = 0;
    public const int MOTION_TYPE_CUSTOMER = 1;

    public const int PARAM_EFFECT_AREA = 0;
    public const int PARAM_EFFECT_POPULAR = 1;
    public const int PARAM_EFFECT_CHARISMA = 2;
    public const int PARAM_EFFECT_USAGEFEE = 3;
    public const int PRAME_EFFECT_THIS_POPULAR = 4;
    public const int PARAM_EFFECT_POINT_GET_INTERVAL = 5;
    public const int PARAM_EFFECT_INTEREST_HEAL = 6;
    public const int PRAMA_EFFECT_EXERCISE = 7;

    public static readonly string[] POINT_GET = ["早い", "やや早い", "やや遅い", "遅い"];
    public static readonly string[] INTEREST_LV = ["低い", "やや低い", "やや高い", "高い"];

    /// <summary>The results of <see cref="GetParam"/> and <see cref="GetBoundingRect()"/>, filled anew by the next call.</summary>
    public static readonly int[] getParamTmp_ = new int[4], bboxTmp_ = new int[4];

    public string name_;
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
    public int[] motion_;
    public int[] balloon_;
    public string explain_;

    /// <summary>The table affinity that it switches on nearby; out of range for none.</summary>
    public int environmentEffect_;

    public int thisPopular_, buildEffectArea_, buildEffectPopular_, buildEffectCharisma_, usageFee_;
    public int pointGetInterval_, interestHeal_, exercise_;

    /// <summary>Running cost that came with its levels.</summary>
    public int addRunningCost_;

    /// <summary>Where visitors stand, for the plain and the turned picture: {x, y} from the chip's drawing origin.</summary>
    public int[][][] visitPoint_;

    public override string GetName() => name_;

    public override int GetMaxNum() => 99;

    public override int GetFirstGetNum() => firstGet_;

    public override int GetStockIntervalMax() => 0;

    public override void DrawIcon(Graphics g, float x, float y)
    {
    }

    public bool IsVisitChip() => throw null;

    public bool IsMapChange() => throw null;

    public bool IsPointGetChip() => throw null;

    public bool IsLvupBuild() => throw null;

    public bool IsBuild() => noBuild_ == 1;

    public bool IsShopOut() => folder_ == 1 && type_ != TYPE_ENTRANCE;

    public bool IsBigChip() => sizeW_ >= 2 || sizeH_ > 1;

    public bool IsInResource() => folder_ == 0;

    public bool IsRotate() => throw null;

    public TableCompati GetTableCompati() => throw null;

    public string GetEffectExplain(bool flag) => throw null;

    public int[] GetParam(int type) => throw null;

    public void LvupParam(int type) => throw null;

    public void ParamCheck() => throw null;

    public bool IsParamMax(int type) => throw null;

    public int GetLvupCost(int type) => throw null;

    public string GetPointIntervalStr() => throw null;

    public string GetInterestLvStr() => throw null;

    public int GetRunningCost() => buildRunningCost_ + addRunningCost_;

    public ResourceManager GetResource() => throw null;

    public int GetSebID(int dir) => throw null;

    public int[] GetBoundingRect() => GetBoundingRect(1);

    public int[] GetBoundingRect(int dir) => throw null;

    public void Draw(Graphics g, int x, int y) => throw null;

    public void Draw(Graphics g, int x, int y, int dir) => throw null;

    public void DrawOffScreen(Graphics g, int x, int y, sbyte dir, int frame) => throw null;

    public void SaveTakeData(OutputStream os, int addNum) => throw null;
}
