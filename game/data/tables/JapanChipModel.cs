namespace data;

/// <summary>A cell of the national map.</summary>
public class JapanChipModel : BaseData
{
    /// <summary>Numbers up to this one are wild land.</summary>
    public const int PLAIN = 1;

    /// <summary>The frame without the ground.</summary>
    public const int ALONE = 1;

    public int seb_;

    public void Draw(Graphics g, float x, float y) => Draw(g, x, y, 0);

    public void Draw(Graphics g, float x, float y, int frame) => apdat_.resJapanChip_.DrawSeb(g, x, y, seb_, frame);

    public override void DataLoad(StringArrayStream sa)
    {
        id_ = sa.GetInt();
        sa.GetString();
        seb_ = sa.GetInt();
    }
}
