namespace game;

/// <summary>The map is drawn in two passes: its ground into a picture of its own, and everything that stands on it by depth.</summary>
public partial class ShopMap
{
    public override void DrawOffScreen(Graphics g, int viewX, int viewY, int viewW, int viewH, int ofX, int ofY) => throw null;

    public override void RegistZSort(int ofX, int ofY) => RegistZSort(ofX, ofY, null);

    public void RegistZSort(int ofX, int ofY, ShopChip cursor) => throw null;
}
