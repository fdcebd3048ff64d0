namespace data;

/// <summary>Avatars.</summary>
public partial class Avatar : BaseData
{
    public int type_;
    public sbyte find_ = 1;

    public void Draw(Graphics g, float x, float y) => throw null;
}
