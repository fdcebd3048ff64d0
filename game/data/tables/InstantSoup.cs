namespace data;

/// <summary>A ready-made soup.</summary>
public class InstantSoup : ReadyMade
{
    public int colorType_;

    /// <summary>The tastes, in the order of <see cref="SoupRecipe"/>.</summary>
    public int[] param_ = [];

    /// <summary>The kind of soup: its strongest taste among the first four.</summary>
    public int GetFeatureIndex() => SoupRecipe.GetFeatureIndex(param_);

    public SoupRecipe GetRecipe()
    {
        var soup = new SoupRecipe(0) { modelID_ = id_ };
        for (var i = 0; i < param_.Length; i++)
        {
            soup.AddParam(i, param_[i]);
        }
        soup.color_[colorType_] = 100;
        return soup;
    }

    protected override int Kind => 1;

    public override void DataLoad(StringArrayStream sa)
    {
        base.DataLoad(sa);
        colorType_ = sa.GetInt();
        salePrice_ = sa.GetInt();
        costPrice_ = sa.GetInt();
        param_ = sa.GetIntArray();
    }
}
