namespace form;

/// <summary>Works on the floor between two corners.</summary>
internal abstract class AreaMode(GameForm town, int state) : BuildMode(town, state)
{
    /// <summary>Where the floor begins.</summary>
    protected ShopChip? Start { get; set; }

    public override void DrawPreview(Graphics g, ShopChip cell, int x, int y, bool lit)
    {
        foreach (var chip in Cells())
        {
            Hub.resGame_.DrawSeb(g, x + chip.GetDrawX(), y + chip.GetDrawY(), RESGAME_SEB_AREA_CURSOR);
        }
    }

    /// <param name="floor">-1 takes it away.</param>
    protected void Lay(int floor)
    {
        foreach (var chip in Cells())
        {
            chip.floorIndex_ = floor;
        }
        Start = null;
        Mark();
        Town.ResetOffscreen();
    }

    /// <summary>The cells between the start and the cursor that can carry a floor.</summary>
    protected IEnumerable<ShopChip> Cells()
    {
        if (Start == null)
        {
            yield break;
        }
        int[] cell = Town.GetCurCellLocation();
        int x = Math.Clamp(cell[0], 0, Map.GetWidthNum() - 1), y = Math.Clamp(cell[1], 0, Map.GetHeightNum() - 1);
        for (int iy = Math.Min(y, Start.GetAY()); iy <= Math.Max(y, Start.GetAY()); iy++)
        {
            for (int ix = Math.Min(x, Start.GetAX()); ix <= Math.Max(x, Start.GetAX()); ix++)
            {
                if (Map.GetMapChip(ix, iy) is { } chip && chip.CheckBuildFloor())
                {
                    yield return chip;
                }
            }
        }
    }
}
