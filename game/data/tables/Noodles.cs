namespace data;

/// <summary>The pictures of cooked noodles.</summary>
public class Noodles : BaseData
{
    /// <summary>By shape and thickness.</summary>
    public int[][] imgs_ = [];

    public static void Draw(Graphics g, float x, float y, int thick, int shape)
    {
        var pictures = apdat_.noodlesImgList_[0].imgs_;
        if (Lib.CheckLength(pictures, thick, shape))
        {
            Lib.DrawPart(g, apdat_.resNoodles_.GetImage(pictures[shape][thick]), x, y, apdat_.resNoodles_.seb[RESNOODLES_SEB_PLACE].Get(0, 0));
        }
    }

    public static void Draw(Graphics g, float x, float y, InstantNoodles recipe) => Draw(g, x, y, recipe.thickType_, recipe.shapeType_);

    public static void Draw(Graphics g, float x, float y, NoodlesRecipe recipe) => Draw(g, x, y, recipe.thickType_, recipe.shapeType_);

    public override void DataLoad(StringArrayStream sa)
    {
        id_ = sa.GetInt();
        imgs_ = sa.GetDoubleArray();
    }
}
