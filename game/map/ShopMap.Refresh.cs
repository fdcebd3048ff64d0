namespace game;

/// <summary>Keeps what follows from the cells up to date.</summary>
public partial class ShopMap
{
    /// <summary>The cells that hold finished buildings, those under construction, and entrances.</summary>
    public Vector<ShopChip> builds_ = new(), buildPos_ = new(), entrance_ = new();

    /// <summary>Buildings to visit that no path reaches.</summary>
    public Vector<ShopChip> noRoadChips_ = new();

    /// <summary>Runs of cells at the map's edge where walkers appear.</summary>
    public Vector<Vector<ShopChip>> appearPos_ = new();

    public override void UpdataMapInfo() => UpdataMapInfo(true);

    /// <param name="param">Works out the effects of buildings, too.</param>
    public void UpdataMapInfo(bool param)
    {
        AdjustFloor();
        AdjustWall();
        AdjustFriendArea();
        UpdateMapChipView();
        foreach (ShopChip[] row in mapchips_)
        {
            foreach (ShopChip chip in row)
            {
                chip.UpdateNeighborRouteCost();
            }
        }
        ForgetWays();
        RequestRedraw();
        FindBuildings();
        FindAppearPos();
        FindNoRoad();
        if (param)
        {
            UpdateBuildParam();
        }
    }

    /// <summary>Whether every way to a building is blocked.</summary>
    public bool CheckCircleRoad(ShopChip chip)
    {
        if (chip?.building_?.GetModel().IsVisitChip() != true)
        {
            return false;
        }
        foreach (ShopChip[] row in chip.Building.areaChips_)
        {
            foreach (ShopChip part in row)
            {
                for (int dir = 0; dir < Lib.DIR_LIST.Length; dir++)
                {
                    if (part.GetNeighbor(dir) is { building_: null, store_: null, waitFloor_: null })
                    {
                        return false;
                    }
                }
            }
        }
        return true;
    }

    private static void RequestRedraw() => apdat_.frmGame_?.ResetOffscreen();

    private void FindBuildings()
    {
        (buildPos_, entrance_, builds_, noRoadChips_) = (new(), new(), new(), new());
        foreach (ShopChip[] row in mapchips_)
        {
            foreach (ShopChip chip in row)
            {
                (chip.noRoad_, chip.noRoadTime_, chip.noBuild_) = (1, 0, 1);
                if (chip.GetArea() == null)
                {
                    FindBuilding(chip);
                }
            }
        }
    }

    private void FindBuilding(ShopChip chip)
    {
        if (CheckNoBuildArea(chip.GetAX(), chip.GetAY()) || chip.GetObject() is ShopChip.Store store && store.GetFloor() == null)
        {
            chip.noBuild_ = 0;
        }
        if (!chip.IsBuildParentChip())
        {
            return;
        }
        (chip.Building.IsBuild() ? buildPos_ : builds_).AddElement(chip);
        if (!chip.Building.IsBuild() && chip.Building.GetModel().IsVisitChip())
        {
            noRoadChips_.AddElement(chip);
        }
        if (chip.Building.GetModel().type_ == ChipModel.TYPE_ENTRANCE)
        {
            entrance_.AddElement(chip);
        }
    }

    /// <summary>Walks around the map and notes the runs of ground outside. A run ends where something else begins.</summary>
    private void FindAppearPos()
    {
        int right = GetWidthNum() - 1, bottom = GetHeightNum() - 1;
        appearPos_ = new();
        var run = new Vector<ShopChip>();
        IEnumerable<ShopChip> edge =
        [
            .. mapchips_.Select(row => row[0]), .. mapchips_[0], .. mapchips_.Select(row => row[right]), .. mapchips_[bottom],
        ];
        foreach (ShopChip chip in edge)
        {
            if (chip.GetObject() is ChipModel { type_: ChipModel.TYPE_SHOP_OUT_FLOOR })
            {
                run.AddElement(chip);
            }
            else if (!run.IsEmpty())
            {
                appearPos_.AddElement(run);
                run = new();
            }
        }
    }

    /// <summary>They stand so close together that words over one tell of both.</summary>
    private static bool SpeaksFor(ShopChip one, ShopChip other)
    {
        const int WIDTH = 86, HEIGHT = 45;
        return Math.Abs(one.GetDrawX() - other.GetDrawX()) < WIDTH && Math.Abs(one.GetDrawY() - other.GetDrawY()) < HEIGHT;
    }

    private void FindNoRoad()
    {
        for (int i = noRoadChips_.Size() - 1; i >= 0; i--)
        {
            ShopChip chip = noRoadChips_.ElementAt(i);
            if (CheckCircleRoad(chip))
            {
                (chip.noRoad_, chip.noRoadTime_, chip.tellsNoRoad_) = (0, ShopChip.NO_ROAD_SHOW_TIME, false);
            }
            else
            {
                noRoadChips_.RemoveElementAt(i);
            }
        }
        foreach (ShopChip chip in noRoadChips_)
        {
            chip.tellsNoRoad_ = !noRoadChips_.Any(other => other.tellsNoRoad_ && SpeaksFor(other, chip));
        }
    }
}
