namespace game;

/// <summary>The map's ground is drawn into a picture of its own, which lasts until something changes.</summary>
public partial class ShopMap
{
    private readonly LampLight lamps_ = new();

    public override void DrawOffScreen(Graphics g, int viewX, int viewY, int viewW, int viewH, int ofX, int ofY)
    {
        int color = apdat_.GetTimeZoneColor();
        int? tint = color == -1 || (color & 0xFFFFFF) == 0xFFFFFF ? null : color;
        SetTint(g, tint);
        DrawBackground(g, viewX, viewY, viewW, viewH, ofX, ofY);
        DrawEdges(g, ofX, ofY);
        Lib.ClearBlendColor(g);
        bool lit = !apdat_.IsNightTime() || apdat_.IsQualityLow() || !apdat_.IsHumanCustomerHomeState();
        DrawChips(g, false, ofX, ofY, tint, lit);
        lamps_.Find(this);
        lamps_.Draw(g, ofX, ofY, color, chip => chip.DrawOffScreen(g, ofX, ofY));
        DrawChips(g, true, ofX, ofY, tint, lit);
        if (apdat_.frmGame_?.IsBuildState() == true)
        {
            foreach (var store in stores_)
            {
                foreach (ShopChip[] row in store.chips_)
                {
                    foreach (ShopChip chip in row)
                    {
                        DrawLowWalls(g, chip, ofX, ofY);
                    }
                }
            }
            foreach (ShopChip chip in buildOkPos_)
            {
                apdat_.resGame_.DrawSeb(g, ofX + chip.GetDrawX(), ofY + chip.GetDrawY(), RESGAME_SEB_BUILD_OK);
            }
        }
    }

    /// <param name="shops">The floors of shops, or else everything around them.</param>
    private void DrawChips(Graphics g, bool shops, int ofX, int ofY, int? tint, bool lit)
    {
        foreach (ShopChip[] row in mapchips_)
        {
            foreach (ShopChip chip in row)
            {
                if (chip.IsShopFloor() == shops)
                {
                    DrawChip(g, chip, ofX, ofY, tint, lit);
                }
            }
        }
    }

    private static void SetTint(Graphics g, int? tint)
    {
        if (tint is { } color)
        {
            Lib.SetBlendColor(g, color >> 16 & 255, color >> 8 & 255, color & 255);
        }
    }

    private void DrawBackground(Graphics g, int viewX, int viewY, int viewW, int viewH, int ofX, int ofY)
    {
        if (apdat_.save_.ints[AppData.SAVEI_QUALITY] != 0)
        {
            g.SetColor(AppData.COLOR_FONT_BLACK);
            g.FillRect(viewX, viewY, viewW, viewH);
            return;
        }
        Sprite tile = apdat_.resGame_.seb[RESGAME_SEB_MAIN_BACK].GetSprite(0, 0);
        int width = tile.W, height = tile.H;
        for (int row = -1; row <= viewH / height + 1; row++)
        {
            for (int column = 0; column <= viewW / width + 2; column++)
            {
                int x = viewX + ofX % width + (column - 1) * width, y = viewY + ofY % height + row * height;
                apdat_.resGame_.DrawSeb(g, x, y, RESGAME_SEB_MAIN_BACK, 0);
            }
        }
    }

    /// <summary>Draws the map's thickness under its two front edges.</summary>
    private void DrawEdges(Graphics g, int ofX, int ofY)
    {
        const int DOWN_LEFT = 0, DOWN_RIGHT = 1;
        foreach (ShopChip[] row in mapchips_)
        {
            DrawEdge(g, row[^1], ofX, ofY, DOWN_RIGHT);
        }
        foreach (ShopChip chip in mapchips_[^1])
        {
            DrawEdge(g, chip, ofX, ofY, DOWN_LEFT);
        }
    }

    private static void DrawEdge(Graphics g, ShopChip chip, int ofX, int ofY, int side)
    {
        if (chip.GetArea() == null)
        {
            apdat_.resGame_.DrawSeb(g, ofX + chip.GetDrawX(), ofY + chip.GetDrawY(), RESGAME_SEB_CHIP_BASE, side);
        }
    }

    /// <summary>The time of day colours what is outside; shop floors are lit until the guests have left.</summary>
    private static void DrawChip(Graphics g, ShopChip chip, int ofX, int ofY, int? tint, bool lit)
    {
        object obj = chip.GetObject();
        StoreParts floor = chip.store_?.GetFloor();
        bool kitchen = floor?.type_ == StoreParts.TYPE_KITCHEN_FLOOR;
        bool shopFloor = !kitchen
            && (chip.baseType_ == ShopChip.BASE_TYPE_SHOP_IN || floor != null && chip.baseType_ == ShopChip.BASE_TYPE_ENEMY_AREA);
        bool outside = obj is ChipModel model && (model.IsShopOut() || chip.IsWall());
        if (shopFloor && !lit)
        {
            SetTint(g, LampLight.CLOSED);
        }
        else if (outside || !shopFloor && obj is ShopChip.Store && floor == null)
        {
            SetTint(g, tint);
        }
        chip.DrawOffScreen(g, ofX, ofY);
        Lib.ClearBlendColor(g);
    }
}
