namespace data;

/// <summary>Cards.</summary>
public partial class Card : BaseData
{
    public string name_;
    public int rare_;

    public void Add(int num) => throw null;

    public void DrawIcon(Graphics g, float x, float y) => throw null;
}
