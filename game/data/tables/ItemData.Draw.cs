namespace data;

public partial class ItemData
{
    public override void DrawIcon(Graphics g, float x, float y) => DrawIcon(g, x, y, true);

    /// <param name="clock">Marks items that work for a time.</param>
    public void DrawIcon(Graphics g, float x, float y, bool clock) => throw null;

    public void DrawScaleIcon(Graphics g, float x, float y) => throw null;

    public void DrawRotateIcon(Graphics g, float x, float y, float rotate) => throw null;

    /// <summary>Draws it with the number that is left.</summary>
    public void DrawNokori(Graphics g, float x, float y) => throw null;
}
