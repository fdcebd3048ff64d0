namespace game;

/// <summary>The map's ground is drawn into a picture of its own, which lasts until something changes.</summary>
public partial class ShopMap
{
    private readonly LampLight lamps_ = new();
    private Surroundings? surroundings_;
    private Image? ground_;
    private GreatLandmark? landmark_;

    internal GreatLandmark Landmark => landmark_ ??= new(this);

    public override void DrawOffScreen(Graphics g, int viewX, int viewY, int viewW, int viewH, int ofX, int ofY)
    {
        int color = apdat_.GetTimeZoneColor();
        int? tint = TintOf(color);
        SetTint(g, tint);
        DrawBackground(g, viewX, viewY, viewW, viewH, ofX, ofY);
        surroundings_ ??= new(this);
        surroundings_.DrawGround(g, ofX, ofY);
        surroundings_.DrawThings(g, ofX, ofY, front: false, tint);
        Lib.ClearBlendColor(g);
        bool lit = !apdat_.AreShopsDark;
        DrawChips(g, shops: false, ofX, ofY, tint, lit);
        DrawGuestGround(g, ofX, ofY, color, tint);
        Landmark.DrawGround(g, ofX, ofY, tint);
        lamps_.Find(this);
        lamps_.Draw(g, this, ofX, ofY, color);
        DrawChips(g, shops: true, ofX, ofY, tint, lit);
        surroundings_.DrawThings(g, ofX, ofY, front: true, tint);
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
                // The site of the head shop is land until the shop grows over it, and so is the town's square without any.
                if (chip.IsShopFloor() == shops)
                {
                    DrawChip(g, chip, ofX, ofY, tint, lit);
                }
            }
        }
    }

    /// <summary>The colour of the hour, or null for plain daylight.</summary>
    internal static int? TintOf(int color) => color == -1 || (color & 0xFFFFFF) == 0xFFFFFF ? null : color;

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
        ground_ ??= LayGround();
        int width = ground_.GetWidth(), height = ground_.GetHeight();
        for (int y = viewY + ofY % height - height; y < viewY + viewH; y += height)
        {
            for (int x = viewX + ofX % width - width; x < viewX + viewW; x += width)
            {
                g.DrawImage(ground_, x, y);
            }
        }
    }

    /// <summary>Lets the ground's picture go. Who draws the map again gets a new one.</summary>
    internal void ReleaseGround()
    {
        ground_?.Dispose();
        ground_ = null;
    }

    /// <summary>Many of the small tile in one picture, so that few pieces cover a view.</summary>
    private Image LayGround()
    {
        const int TILES = 16;
        Sprite tile = apdat_.resGame_.seb[RESGAME_SEB_MAIN_BACK].GetSprite(0, 0);
        var ground = Image.CreateImage(TILES * tile.W, TILES * tile.H);
        Offscreen.Render(ground, (g, _) =>
        {
            for (int i = 0; i < TILES * TILES; i++)
            {
                apdat_.resGame_.DrawSeb(g, i % TILES * tile.W, i / TILES * tile.H, RESGAME_SEB_MAIN_BACK, 0);
            }
            return true;
        });
        return ground;
    }

    /// <summary>Draws what stands on a cell by itself, with the lights that burn now.</summary>
    /// <param name="tint">The colour of the hour.</param>
    internal static void DrawStanding(Graphics g, int x, int y, ChipModel model, int? tint) => DrawStanding(g, x, y, model.GetResource(), model.seb_, 0, tint);

    /// <param name="behind">What passes on the ground passes behind the head shop of this map.</param>
    internal static void DrawStanding(Graphics g, int x, int y, ResourceManager resource, int seb, int frame, int? tint, (ShopMap Map, int OfX, int OfY)? behind = null)
    {
        Seb animation = resource.seb[seb];
        for (int i = 0; i < animation.GetLayersNum(); i++)
        {
            Sprite layer = animation.GetSprite(frame, i);
            bool glows = ShopChip.IsMarked(animation, frame, i, MARK_LIGHT, out Sprite mark);
            if (layer.IsEmpty || layer.TexId < 0 || layer.W == SIZE_W && layer.H == SIZE_H || glows && Place.IsOut(mark))
            {
                continue;
            }
            SetTint(g, glows ? null : tint);
            if (behind is var (map, ofX, ofY) && !map.stores_.IsEmpty())
            {
                map.DrawBehindShop(g, resource.GetImage(layer.TexId), x, y, layer, ofX, ofY);
            }
            else
            {
                Lib.DrawPart(g, resource.GetImage(layer.TexId), x, y, layer);
            }
            Lib.ClearBlendColor(g);
        }
    }

    /// <summary>Draws a picture down to the upper edge of the head shop's floor, which falls by a pixel every two to both sides.</summary>
    private void DrawBehindShop(Graphics g, Image image, int x, int y, Sprite layer, int ofX, int ofY)
    {
        const int STRIP = 2;
        ShopChip[][] shop = stores_.ElementAt(0).chips_;
        int top = ofY + shop[0][0].GetDrawY() - y - layer.Y, middle = ofX + shop[0][0].GetDrawX() + STEP_X - x - layer.X;
        if (GetRoom(Math.Clamp(middle, 0, layer.W)) >= layer.H)
        {
            Lib.DrawPart(g, image, x, y, layer);
            return;
        }
        for (int column = 0; column < layer.W; column += STRIP)
        {
            int width = Math.Min(STRIP, layer.W - column), height = Math.Min(GetRoom(column), layer.H);
            if (height > 0)
            {
                Lib.DrawPart(g, image, x + column, y, layer, layer.U + (layer.ReverseU == 0 ? column : layer.W - column - width), layer.V, width, height);
            }
        }

        // How much of a column is above the floor.
        int GetRoom(int column) =>
            column < middle - shop.Length * STEP_X || column > middle + shop[0].Length * STEP_X ? layer.H : top + Math.Abs(column - middle) / 2;
    }

    /// <summary>The time of day colours what is outside; shop floors are lit until the guests have left.</summary>
    private static void DrawChip(Graphics g, ShopChip chip, int ofX, int ofY, int? tint, bool lit)
    {
        object? obj = chip.GetObject();
        StoreParts? floor = chip.store_?.GetFloor();
        bool kitchen = floor?.type_ == StoreParts.TYPE_KITCHEN_FLOOR;
        if (floor == null || obj is ChipModel model && (model.IsShopOut() || chip.IsWall()))
        {
            SetTint(g, tint);
        }
        else if (!lit && !kitchen && chip.baseType_ is ShopChip.BASE_TYPE_SHOP_IN or ShopChip.BASE_TYPE_ENEMY_AREA)
        {
            SetTint(g, LampLight.CLOSED);
        }
        chip.DrawOffScreen(g, ofX, ofY);
        Lib.ClearBlendColor(g);
    }
}
