namespace game;

/// <summary>
/// The evening on a map: street lamps and the gates of shops lay pools of light on the ground, and whoever stands in one is lit by it.
/// Everything else outside takes the colour of the hour.
/// </summary>
public sealed class LampLight
{
    /// <summary>What shops look like inside once it is dark, and their guests' part after the last one has left.</summary>
    public static readonly int SHOP = Graphics.GetColorOfRGB(255, 246, 224), CLOSED = Graphics.GetColorOfRGB(150, 140, 170);

    /// <summary>The colours of people and things near a light and at its edge.</summary>
    private static readonly (int R, int G, int B) near_ = (222, 190, 158), edge_ = (152, 150, 176);

    /// <summary>Lamps begin to burn when the hour's red is below the first, and have their full light at the second.</summary>
    private const int DUSK = 170, NIGHT = 102;

    private const int LAMP_WIDTH = 48, GATE_WIDTH = 76;

    /// <summary>The inner part of a pool, in percent of its size.</summary>
    private const int INNER = 71;

    /// <summary>Middles on the map, and half their widths; they are half as high.</summary>
    private readonly List<(int X, int Y, int Width)> pools_ = [];

    /// <summary>The cells of the ground that they reach.</summary>
    private readonly List<ShopChip> lit_ = [];

    /// <summary>Where the map's 0, 0 is drawn.</summary>
    private int ofX_, ofY_;

    /// <summary>How dark it is outside: 0 by day to 100 at night. No lamp burns while something is built.</summary>
    /// <param name="tint">The colour of the hour; -1 for none.</param>
    public static int GetDarkness(int tint) => tint == -1 || AppData.GetInstance().frmGame_?.IsShopLit() == true ? 0 : Math.Clamp((DUSK - (tint >> 16 & 255)) * 100 / (DUSK - NIGHT), 0, 100);

    /// <summary>Looks for everything on a map that burns in the evening, and for the ground around it.</summary>
    public void Find(ShopMap map)
    {
        pools_.Clear();
        lit_.Clear();
        foreach (ShopChip[] row in map.mapchips_)
        {
            foreach (ShopChip chip in row)
            {
                int width = chip.store_?.GetPartsType() == StoreParts.TYPE_ENTRANCE ? GATE_WIDTH
                    : chip.building_ == null && chip.GetObject() is ChipModel { id_: ChipModel.STREET_LAMP } ? LAMP_WIDTH : 0;
                if (width > 0)
                {
                    int[] middle = chip.GetCellCenter();
                    pools_.Add((middle[0], middle[1], width));
                }
            }
        }
        foreach (ShopChip[] row in map.mapchips_)
        {
            foreach (ShopChip chip in row)
            {
                if (!chip.IsShopFloor() && IsLit(chip))
                {
                    lit_.Add(chip);
                }
            }
        }
    }

    private bool IsLit(ShopChip chip)
    {
        foreach (var pool in pools_)
        {
            if (IsNear(chip, pool))
            {
                return true;
            }
        }
        return false;
    }

    private static bool IsNear(ShopChip chip, (int X, int Y, int Width) pool) =>
        Math.Abs(chip.GetDrawX() + ShopMap.STEP_X - pool.X) < pool.Width + ShopMap.STEP_X
        && Math.Abs(chip.GetDrawY() + ShopMap.STEP_Y - pool.Y) < pool.Width / 2 + 2 * ShopMap.STEP_Y;

    /// <summary>Draws the ground a second time in the light of the lamps, at the edge of their pools and then near them.</summary>
    /// <param name="tint">The colour of the hour.</param>
    public void Draw(Graphics g, ShopMap map, int ofX, int ofY, int tint)
    {
        int darkness = GetDarkness(tint);
        if (darkness == 0)
        {
            return;
        }
        g.PushClipEnable(true);
        Draw(g, map, ofX, ofY, tint, Mix(tint, edge_, darkness), 100);
        Draw(g, map, ofX, ofY, tint, Mix(tint, near_, darkness), INNER);
        g.PopClipEnable();
    }

    private void Draw(Graphics g, ShopMap map, int ofX, int ofY, int tint, int color, int size)
    {
        g.SetFigureClipBegin(true);
        foreach (var (x, y, width) in pools_)
        {
            FillPool(g, ofX + x, ofY + y, width * size / 100);
        }
        g.SetFigureClipEnd();
        Lib.SetBlendColor(g, color >> 16 & 255, color >> 8 & 255, color & 255);
        foreach (var chip in lit_)
        {
            chip.DrawOffScreen(g, ofX, ofY);
        }
        Lib.ClearBlendColor(g);
        map.DrawGuestGround(g, ofX, ofY, tint, color);
        g.ClearFigureClip();
    }

    /// <summary>Where the map will be drawn in this frame.</summary>
    public void Begin(int ofX, int ofY) => (ofX_, ofY_) = (ofX, ofY);

    /// <summary>The colour in which something stands that is drawn at a place outside.</summary>
    public int GetTint(int x, int y, int tint)
    {
        int darkness = GetDarkness(tint);
        if (darkness == 0)
        {
            return tint;
        }
        float nearest = 1;
        foreach (var pool in pools_)
        {
            float dx = (float)(x - ofX_ - pool.X) / pool.Width, dy = 2f * (y - ofY_ - pool.Y) / pool.Width;
            nearest = Math.Min(nearest, dx * dx + dy * dy);
        }
        return nearest < 0.5f ? Mix(tint, near_, darkness) : nearest < 1 ? Mix(tint, edge_, darkness) : tint;
    }

    /// <summary>An ellipse, row by row so that its edge steps cleanly.</summary>
    private static void FillPool(Graphics g, int x, int y, int width)
    {
        int height = width / 2;
        for (int row = -height; row < height; row++)
        {
            float part = (row + 0.5f) / height;
            int half = (int)(width * MathF.Sqrt(1 - part * part));
            g.FillRect(x - half, y + row, 2 * half, 1);
        }
    }

    /// <summary>A colour that becomes another one as it grows dark.</summary>
    internal static int Mix(int tint, (int R, int G, int B) light, int darkness)
    {
        return Graphics.GetColorOfRGB(Channel(16, light.R), Channel(8, light.G), Channel(0, light.B));

        int Channel(int shift, int to) => ((tint >> shift & 255) * (100 - darkness) + to * darkness) / 100;
    }
}
