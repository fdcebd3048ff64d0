namespace game;

/// <summary>The shop as a picture of its own, for the screens that change it.</summary>
public partial class StoreInfo
{
    /// <summary>Draws the shop alone, with its box's upper left corner at the offset.</summary>
    /// <param name="buildMode">Numbers the equipment.</param>
    /// <param name="selectIndex">The equipment that a finger points at; -1 for none.</param>
    /// <param name="changeIndex">The equipment that is marked to change; -1 for none.</param>
    /// <param name="selectPattern">How clear walls, floor, entrance and counters are, up to 255; 0 and less as usual. Null for all as usual.</param>
    public void Draw(
        Graphics g, int ofsX, int ofsY, int[] pattern, bool buildMode, int selectIndex, int changeIndex, int[]? selectPattern)
    {
        int[] box = GetBBox(0, 0);
        int left = ofsX - box[0] - ShopMap.STEP_X, top = ofsY - box[1];
        for (int row = 0; row < chips_.Length; row++)
        {
            for (int column = 0; column < chips_[row].Length; column++)
            {
                ShopChip chip = chips_[row][column];
                int x = left + MapBase.GetIsometricX(column, row, ShopMap.STEP_X), y = top + MapBase.GetIsometricY(column, row, ShopMap.STEP_Y);
                DrawFloor(g, x, y, chip.Interior.floorType_, GetEdgeFrame(column, row), pattern, selectPattern);
                chip.Interior.equip_?.GetModel()?.Draw(g, x, y, chip.Equipment.dir_);
                if (chip.IsPartsParent() && chip.Interior.parts_ is { } part)
                {
                    DrawParts(g, x, y, chip.Interior, part, pattern, selectPattern);
                }
                chip.building_?.GetModel().Draw(g, x, y, chip.angle_);
            }
        }
        DrawMarks(g, left, top, buildMode, selectIndex, changeIndex);
    }

    /// <summary>The walls at the back: around the corner, at the left, at the right, or none.</summary>
    internal static int GetEdgeFrame(int column, int row) => (column, row) switch
    {
        (0, 0) => StoreParts.CORNER_EMPTY,
        (0, _) => 3,
        (_, 0) => 0,
        _ => -1,
    };

    internal static void DrawFloor(Graphics g, int x, int y, int floor, int wallFrame, int[] pattern, int[]? clear)
    {
        if (floor == -1)
        {
            apdat_.chipModelList_[0].Draw(g, x, y);
            return;
        }
        bool kitchen = floor == StoreParts.TYPE_KITCHEN_FLOOR;
        if (wallFrame != -1)
        {
            SetClear(g, kitchen ? null : clear, StorePattern.ID_WALL);
            StoreParts.DrawSample(g, x, y, wallFrame, kitchen ? StoreParts.TYPE_KITCHEN_WALL : StoreParts.TYPE_WALL, pattern);
        }
        SetClear(g, kitchen ? null : clear, StorePattern.ID_FLOOR);
        StoreParts.DrawSample(g, x, y, 0, floor, pattern);
        g.SetRenderMode();
    }

    private static void DrawParts(Graphics g, int x, int y, ShopChip.Store store, ShopChip.Store.Parts part, int[] pattern, int[]? clear)
    {
        switch (part.type_)
        {
            case StoreParts.TYPE_ENTRANCE:
                SetClear(g, clear, StorePattern.ID_ENTRANCE);
                break;
            case StoreParts.TYPE_COUNTER:
                SetClear(g, clear, StorePattern.ID_COUNTER);
                break;
        }
        StoreParts.DrawSample(g, x, y, store.GetPartsFrame(), part.type_, pattern);
        g.SetRenderMode();
    }

    private static void SetClear(Graphics g, int[]? clear, int part)
    {
        if (clear?[part] > 0)
        {
            Lib.SetAlpha(g, clear[part]);
        }
        else
        {
            g.SetRenderMode();
        }
    }

    /// <summary>Marks stand over everything, so that nothing hides them.</summary>
    private void DrawMarks(Graphics g, int left, int top, bool numbers, int selectIndex, int changeIndex)
    {
        for (int i = 0; i < equipChips_.Size(); i++)
        {
            ShopChip chip = equipChips_.ElementAt(i);
            int column = chip.GetAX() - parentX_, row = chip.GetAY() - parentY_;
            int x = left + MapBase.GetIsometricX(column, row, ShopMap.STEP_X), y = top + MapBase.GetIsometricY(column, row, ShopMap.STEP_Y);
            if (numbers)
            {
                apdat_.resGame_.DrawSeb(g, x, y, RESGAME_SEB_EMPTY_EQUIP);
                apdat_.DrawNumImage(g, RESCOM_SEB_NUM_YELLOW_2, i + 1, x + 30, y + 10);
            }
            if (i == changeIndex)
            {
                apdat_.resCom_.DrawSeb(g, x + 30, y + 6, RESCOM_SEB_EXCHANGE, 0);
            }
            else if (i == selectIndex && !Lib.CheckLength(equipChips_, changeIndex))
            {
                apdat_.resCom_.DrawSeb(g, x + 30, y, RESCOM_SEB_FINGER_D);
            }
        }
    }
}
