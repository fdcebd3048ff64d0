namespace game;

/// <summary>What a cell adds to the ground's picture, and what it draws by itself.</summary>
public partial class ShopChip
{
    /// <summary>A mark in animations: the layer before it is ground.</summary>
    public const int MARK_GROUND = -99;

    /// <summary>The grounds around a thing while it is drawn.</summary>
    private static readonly List<ChipModel> found_ = [];

    /// <summary>The season's wall on the cell.</summary>
    public Seb GetWallSeb() => apdat_.resSeason_.seb[RESSEASON_SEB_WALL + wallSeb_];

    public override int[] GetBBox()
    {
        (int x, int y) = (GetDrawX(), GetDrawY());
        object? obj = GetObject();
        if (obj is ChipModel && IsWall())
        {
            short[] wall = GetWallSeb().GetBoundingRect(wallFrame_);
            (bboxTmp_[0], bboxTmp_[1], bboxTmp_[2], bboxTmp_[3]) = (x + wall[0], y + wall[1], wall[2], wall[3]);
            return bboxTmp_;
        }
        int rise = obj is Store or ChipModel ? ShopMap.CHIP_H : 0;
        (bboxTmp_[0], bboxTmp_[1], bboxTmp_[2], bboxTmp_[3]) =
            (x, y - rise, obj is ChipModel ? 2 * ShopMap.CHIP_W : ShopMap.CHIP_W, ShopMap.CHIP_H + rise);
        return bboxTmp_;
    }

    public override void Draw(Graphics g, int ofx, int ofy)
    {
        int x = ofx + GetDrawX(), y = ofy + GetDrawY();
        switch (GetObject())
        {
            case ChipModel when IsWall():
                apdat_.resSeason_.DrawSeb(g, x, y, RESSEASON_SEB_WALL + wallSeb_, wallFrame_);
                break;
            case ChipModel model:
                model.Draw(g, x, y, angle_);
                break;
            case WaitFloor floor:
                for (int i = 0; i < WaitFloor.LAYERS; i++)
                {
                    if (floor.IsShown(i))
                    {
                        apdat_.resStoreParts_.DrawSeb(g, x, y, WaitFloor.GetSeb(), 0, i);
                    }
                }
                break;
        }
    }

    /// <summary>Draws the cell's ground and whatever lies flat on it.</summary>
    public void DrawOffScreen(Graphics g, int ofx, int ofy)
    {
        int x = ofx + GetDrawX(), y = ofy + GetDrawY();
        switch (GetObject())
        {
            case ChipModel model:
                DrawGround(g, x, y, model);
                break;
            case Store store:
                DrawFloor(g, x, y, store);
                break;
            case WaitFloor:
                DrawOffScreen(g, x, y, apdat_.resStoreParts_, WaitFloor.GetSeb(), 0);
                break;
        }
    }

    /// <summary>Draws those layers of an animation that are ground: marked so, or as large as a cell.</summary>
    public static void DrawOffScreen(Graphics g, int x, int y, ResourceManager res, int seb, int frame)
    {
        if (res == null || seb == -1 || frame == -1)
        {
            return;
        }
        Seb animation = res.seb[seb];
        x += animation.IsFlipHorizontal() ? ChipModel.FLIP_OFFSET : 0;
        for (int i = 0; i < animation.GetLayersNum(); i++)
        {
            Sprite layer = animation.GetSprite(frame, i);
            if (!layer.IsEmpty && layer.TexId >= 0 && IsGround(animation, frame, i, layer))
            {
                Lib.DrawPart(g, res.GetImage(layer.TexId), x, y, layer);
            }
        }
    }

    /// <summary>Whether a layer belongs into the ground's picture.</summary>
    public static bool IsGround(Seb animation, int frame, int index, Sprite layer) =>
        layer.W == ShopMap.SIZE_W && layer.H == ShopMap.SIZE_H || IsMarked(animation, frame, index, MARK_GROUND, out _);

    /// <summary>Whether a mark follows a layer.</summary>
    public static bool IsMarked(Seb animation, int frame, int index, int mark, out Sprite found)
    {
        found = index + 1 < animation.GetLayersNum() ? animation.GetSprite(frame, index + 1) : null;
        return !found.IsEmpty && found.TexId == mark;
    }

    private void DrawGround(Graphics g, int x, int y, ChipModel model)
    {
        if (model.id_ == 0 || IsWall() || building_ != null && GetArea() == null)
        {
            ChipModel floor = apdat_.chipModelList_[Lib.CheckLength(apdat_.chipModelList_, floorIndex_) ? floorIndex_ : 0];
            DrawOffScreen(g, x, y, apdat_.resChip_, floor.seb_, 0);
        }
        else if (!HasGround(model, angle_))
        {
            FindGround()?.DrawOffScreen(g, x, y, 1, 0);
        }
        if (model.id_ != 0 && !IsWall() && (building_ == null || IsBuildParentChip()))
        {
            model.DrawOffScreen(g, x, y, angle_, frame_);
        }
    }

    /// <summary>Things outdoors stand on the ground around them: on what most of the nearest cells have.</summary>
    private ChipModel? FindGround()
    {
        var found = found_;
        found.Clear();
        for (int distance = 1; distance <= 4 && found.Count == 0; distance++)
        {
            foreach (int[] step in Lib.DIR_LIST)
            {
                ShopChip? chip = parent_.GetMapChip(GetAX() + step[0] * distance, GetAY() + step[1] * distance);
                if (chip?.building_ == null && chip?.GetObject() is ChipModel model && HasGround(model, chip.angle_))
                {
                    found.Add(model);
                }
            }
        }
        ChipModel? ground = null;
        int most = 0;
        foreach (var model in found)
        {
            int count = 0;
            foreach (var other in found)
            {
                count += other == model ? 1 : 0;
            }
            (ground, most) = count > most ? (model, count) : (ground, most);
        }
        return ground;
    }

    private static bool HasGround(ChipModel model, int angle)
    {
        int seb = model.GetSebID(angle);
        return seb != -1 && model.GetResource().seb[seb].GetBRect(0, 0) is { Width: ShopMap.SIZE_W, Height: ShopMap.SIZE_H };
    }

    private void DrawFloor(Graphics g, int x, int y, Store store)
    {
        if (store.GetFloor() is { } floor && !RivalHouse.DrawFloor(g, x, y, this))
        {
            StoreParts.DrawSample(g, x, y, 0, floor.type_, store.info_.pattern_, false);
        }
        else if (store.GetFloor() == null)
        {
            GetBaseModel()?.DrawOffScreen(g, x, y, angle_, frame_);
        }
        if (store.equip_ is { } equip && equip.GetModel() == null)
        {
            apdat_.resGame_.DrawSeb(g, x, y, RESGAME_SEB_EMPTY_EQUIP);
        }
    }
}
