namespace data;

/// <summary>A mascot.</summary>
public class YuruChar : BaseData
{
    public const int EFF_SPEED_UP = 0;
    public const int EFF_AURA = 1;
    public const int EFF_EMPTY = 2;
    public const int EFF_POINT_UP = 3;

    private const int WIDTH = 25, HEIGHT = 30;

    public string name_ = "";

    /// <summary>Its place on the sheet of mascots.</summary>
    public int imgU_, imgV_;

    public int effect_;

    public void Draw(Graphics g, float x, float y)
    {
        var pose = apdat_.resWindow_.seb[RESWINDOW_SEB_TALK_EX_CHAR];
        foreach (Sprite layer in pose.GetSprites(pose.GetCurFrame()))
        {
            if (!layer.IsEmpty && layer.TexId >= 0)
            {
                var picture = apdat_.resWindow_.GetImage(layer.TexId);
                Lib.DrawPart(g, picture, x, y, layer, layer.U + imgU_ * WIDTH, layer.V + imgV_ * HEIGHT, layer.W, layer.H);
            }
        }
    }

    public override void DataLoad(StringArrayStream sa)
    {
        id_ = sa.GetInt();
        name_ = sa.GetString();
        imgU_ = sa.GetInt();
        imgV_ = sa.GetInt();
        effect_ = sa.GetInt();
    }
}
