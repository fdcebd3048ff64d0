namespace main;

/// <summary>How the things of a map are drawn that have no drawing of their own.</summary>
public partial class AppData
{
    private const int BowlSoupWidth = 8, MascotWidth = 25, MascotHeight = 30, DishFrame = 13;

    private static void DrawChip(Graphics g, ResourceManager res, in DrawList.Entry entry) => res.DrawSeb(
        g, res.seb[entry.Seb].IsFlipHorizontal() ? entry.X + MirrorOffset : entry.X, entry.Y, entry.Seb, entry.Frame, entry.Layer);

    private static void DrawBuilding(Graphics g, ShopBuild building, in DrawList.Entry entry, bool dark)
    {
        var model = building.GetModel();
        var res = model.GetResource();
        if (Lib.CheckLength(res.seb, building.visiterSeb_))
        {
            building.DrawVisit(g, entry.X, entry.Y);
            return;
        }
        SetClosed(g, dark && entry.Lit && model.type_ != ChipModel.TYPE_ENTRANCE);
        DrawChip(g, res, entry);
    }

    /// <summary>Draws a part of a shop's inside.</summary>
    private void DrawStorePart(Graphics g, ShopChip chip, in DrawList.Entry entry, bool dark)
    {
        int type = entry.Seb, frame = entry.Frame;
        var wall = type is StoreParts.TYPE_KITCHEN_WALL or StoreParts.TYPE_WALL;
        if (IsQualityLow() && (wall || type == StoreParts.TYPE_ENTRANCE))
        {
            return;
        }
        SetClosed(g, dark && type is not (StoreParts.TYPE_KITCHEN_WALL or StoreParts.TYPE_ENTRANCE));
        var store = chip.Interior;
        if (!wall && store.parts_ != null && Lib.CheckLength(storePartsList_, store.parts_.modelID_))
        {
            StoreParts.DrawSample(g, entry.X, entry.Y, frame, entry.Layer, type, store.parts_.modelID_, true);
        }
        else
        {
            StoreParts.DrawSample(g, entry.X, entry.Y, frame, entry.Layer, type, store.info_.pattern_, false, true);
        }
    }

    /// <summary>How many bowls wait there to be washed.</summary>
    private void DrawDishes(Graphics g, ShopChip.Equip equip, int x, int y)
    {
        x += equip.dir_ == Lib.DIR_DOWN ? 54 - 5 * Lib.GetNumWidth(equip.emptyBowl_) : 10;
        resCom_.DrawSeb(g, x - 8, y - 1, RESCOM_SEB_NUM_MINI_GREEN, DishFrame);
        DrawNumImage(g, RESCOM_SEB_NUM_MINI_GREEN, equip.emptyBowl_, x + 1, y);
    }

    private void DrawEmptyBowl(Graphics g, ShopChip.Chair chair, int x, int y)
    {
        if (chair.emptyBowl_ is { } rest)
        {
            DrawTableBowl(g, chair.parentChip_.Interior.info_.GetRamenBowl(), rest[ShopChip.Chair.EMPTY_SOUP], rest[ShopChip.Chair.EMPTY_RATIO],
                x + rest[ShopChip.Chair.EMPTY_X], y + rest[ShopChip.Chair.EMPTY_Y]);
        }
    }

    /// <summary>Draws a bowl on a table with what is left in it.</summary>
    /// <param name="eaten">In percent.</param>
    public void DrawTableBowl(Graphics g, Bowl bowl, int soup, int eaten, int x, int y)
    {
        var seb = resBowl_.seb[RESBOWL_SEB_TABLE_BOWL];
        var frame = Math.Clamp((100 - eaten) / 25, 0, 4);
        Lib.DrawPart(g, resBowl_.GetImage(bowl.miniImgID_), x, y, seb.Get(frame, 0));
        if (seb.Get(frame, 1) is { IsEmpty: false, TexId: >= 0 } left)
        {
            Lib.DrawPart(g, resBowl_.GetImage(left.TexId), x, y, left, BowlSoupWidth * soup, left.V, left.W, left.H);
        }
    }

    private void DrawMascot(Graphics g, YuruChar mascot, in DrawList.Entry entry)
    {
        var seb = resWindow_.seb[entry.Seb];
        for (var i = entry.Layer; i < entry.Layer + 2; i++)
        {
            if (seb.Get(entry.Frame, i) is { IsEmpty: false, TexId: >= 0 } part)
            {
                Lib.DrawPart(
                    g, resWindow_.GetImage(part.TexId), entry.X, entry.Y, part,
                    part.U + MascotWidth * mascot.imgU_, part.V + MascotHeight * mascot.imgV_, part.W, part.H);
            }
        }
    }

    /// <summary>Where the last guest has left, only the moon shines; the lanterns at the gate still burn.</summary>
    private static void SetClosed(Graphics g, bool closed)
    {
        if (closed)
        {
            SetTint(g, LampLight.CLOSED);
        }
    }
}
