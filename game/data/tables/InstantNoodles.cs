namespace data;

/// <summary>Ready-made noodles.</summary>
public class InstantNoodles : ReadyMade
{
    private static readonly string[] BOIL_TIMES = ["最速", "短い", "普通", "長い", "最長"];

    public int flavor_, texture_, thickType_, shapeType_;

    public NoodlesRecipe GetRecipe() => new()
    {
        modelID_ = id_,
        flavor_ = flavor_,
        texture_ = texture_,
        thickType_ = thickType_,
        shapeType_ = shapeType_,
    };

    public string GetBoilTime() => GetBoilTime(thickType_);

    public static string GetBoilTime(int thickType) => BOIL_TIMES[Lib.CheckLength(BOIL_TIMES, thickType) ? thickType : 0];

    public string GetParamThickStr() => NoodlesRecipe.GetThickStr(thickType_);

    public string GetParamShapeStr() => NoodlesRecipe.GetShapeStr(shapeType_);

    protected override int Kind => 0;

    public override void DataLoad(StringArrayStream sa)
    {
        base.DataLoad(sa);
        salePrice_ = sa.GetInt();
        costPrice_ = sa.GetInt();
        flavor_ = sa.GetInt();
        texture_ = sa.GetInt();
        _ = sa.GetInt();
        thickType_ = sa.GetInt();
        shapeType_ = sa.GetInt();
    }
}
