namespace game;

/// <summary>The noodles of a bowl: kneaded from a flour and a brine, or bought ready-made.</summary>
public partial class NoodlesRecipe : ISaved
{
    public const int THICK_TYPE_EX_THIN = 0;
    public const int THICK_TYPE_THIN = 1;
    public const int THICK_TYPE_NORMAL = 2;
    public const int THICK_TYPE_THICK = 3;
    public const int THICK_TYPE_EX_THICK = 4;

    public const int SHAPE_TYPE_STRAIGHT = 0;
    public const int SHAPE_TYPE_WAVE = 1;
    public const int SHAPE_TYPE_CURL = 2;
    public const int SHAPE_TYPE_STRONG_WAVE = 3;

    /// <summary>What the noodle-making screen calls the properties.</summary>
    public static readonly string[] PARAM_EXP_LIST = ["風味", "コシ", "加水率", "形状"];

    /// <summary>What thicknesses are called, also within a name and before a shape.</summary>
    private static readonly (string Name, string Short, string BeforeShape)[] THICKS =
        [("極細", "極細", "極細"), ("細い", "細", "細い"), ("普通", "", "普通の"), ("太い", "太", "太い"), ("極太", "極太", "極太")];

    private static readonly string[] SHAPES = ["ストレート", "弱ウェーブ", "ちぢれ", "強ウェーブ"];

    /// <summary>The ready-made product; -1 for noodles of the player's own.</summary>
    public int modelID_ = -1;

    /// <summary>The flour and the brine; -1 for none.</summary>
    public int wheatIndex_ = -1, brineIndex_ = -1;

    public int flavor_, texture_;
    public int thickType_ = THICK_TYPE_NORMAL;
    public int shapeType_;

    /// <summary>0 while it carries the "new" mark; the second is 0 when the mark goes as the screen closes.</summary>
    public sbyte new_, newDelete_ = 1;

    /// <summary>How well it suits the soup in hand, for lists.</summary>
    public int compatiTmp_;

    private static AppData apdat_ => AppData.GetInstance();

    public InstantNoodles? GetModel() => apdat_.instandNoodlesList_.At(modelID_);

    public bool IsOriginal() => GetModel() == null;

    public NoodlesMaterial? GetWheat() => apdat_.noodlesMaterialList_.At(wheatIndex_);

    public NoodlesMaterial? GetBrine() => apdat_.noodlesMaterialList_.At(brineIndex_);

    public int GetScore() => flavor_ + texture_;

    public int GetStamina() => GetModel()?.stamina_ ?? (int)((GetWheat()?.stamina_ ?? 0) + (GetBrine()?.stamina_ ?? 0) + 0.0001f);

    public int GetSalePrice() => GetModel()?.salePrice_ ?? (GetWheat()?.GetSalePrice() ?? 0) + (GetBrine()?.GetSalePrice() ?? 0);

    public int GetCostPrice() => GetModel()?.costPrice_ ?? (GetWheat()?.GetCostPrice() ?? 0) + (GetBrine()?.GetCostPrice() ?? 0);

    public int GetThickFrame() => Lib.CheckLength(THICKS, thickType_) ? thickType_ : THICK_TYPE_THIN;

    public NoodlesRecipe GetCopy() => new()
    {
        modelID_ = modelID_,
        wheatIndex_ = wheatIndex_,
        brineIndex_ = brineIndex_,
        flavor_ = flavor_,
        texture_ = texture_,
        thickType_ = thickType_,
        shapeType_ = shapeType_,
    };

    public void UpdateNewRecord()
    {
        if (IsOriginal())
        {
            var best = apdat_.player_.newRecordParam_[Player.NEW_RECORD_NOODLES];
            best[0] = Math.Max(best[0], flavor_);
            best[1] = Math.Max(best[1], texture_);
        }
    }

    public string GetName() => GetModel()?.name_ ?? GetName(thickType_, shapeType_);

    /// <summary>What noodles of the player's own are called.</summary>
    public static string GetName(int thick, int shape) => MyFormBase.LT("<0>麺").Replace("<0>", GetKind(thick, shape));

    /// <summary>The name for lists of nothing but noodles.</summary>
    public string GetShortName() => GetModel()?.name_ ?? GetKind(thickType_, shapeType_);

    private static string GetKind(int thick, int shape)
    {
        // One letter before a weak or strong wave would look like a word with it.
        bool isWave = shape is SHAPE_TYPE_WAVE or SHAPE_TYPE_STRONG_WAVE && thick != THICK_TYPE_NORMAL;
        return Naming.Join([MyFormBase.LT(isWave ? THICKS[thick].BeforeShape : THICKS[thick].Short), GetShapeStr(shape)]);
    }

    /// <summary>Thickness and shape in full, as somebody asks for them.</summary>
    public static string Describe(int thick, int shape) => Naming.Join([MyFormBase.LT(THICKS[thick].BeforeShape), GetShapeStr(shape)]);

    public static string GetThickStr(int thick) => MyFormBase.LT(THICKS[thick].Name);

    public static string GetShapeStr(int shape) => MyFormBase.LT(SHAPES[shape]);

    public string GetParamThickStr() => GetThickStr(thickType_);

    public string GetParamShapeStr() => GetShapeStr(shapeType_);

    public string GetShapeStrShort() => GetParamShapeStr();

    public string GetBoilTime() => InstantNoodles.GetBoilTime(thickType_);

    public void Save(OutputStream os) => Transfer(new(os));

    public void Load(InputStream ism) => Transfer(new(ism));

    private void Transfer(SaveStream save)
    {
        save.Value(ref modelID_);
        save.Value(ref wheatIndex_);
        save.Value(ref brineIndex_);
        save.Value(ref flavor_);
        save.Value(ref texture_);
        save.Value(ref thickType_);
        save.Value(ref shapeType_);
        save.Value(ref new_);
        thickType_ = Math.Clamp(thickType_, 0, THICKS.Length - 1);
        shapeType_ = Math.Clamp(shapeType_, 0, SHAPES.Length - 1);
    }
}
