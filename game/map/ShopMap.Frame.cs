namespace game;

/// <summary>The map lives: buildings get finished, doors open, shops work.</summary>
public partial class ShopMap
{
    /// <summary>The buildings in which guests stand.</summary>
    private readonly List<ShopBuild> visited_ = [];

    /// <param name="frameCount">The step's number within the drawn frame.</param>
    public override void Frame(int frameCount)
    {
        foreach (ShopChip chip in noRoadChips_)
        {
            chip.noRoadTime_ = (chip.noRoadTime_ + 1) % int.MaxValue;
        }
        Construct(1);
        MoveDoors();
        if (frameCount == 0)
        {
            MoveBuildings();
        }
        foreach (StoreInfo store in stores_)
        {
            store.Process();
        }
    }

    public void MapOneHourProcess()
    {
        foreach (StoreInfo store in stores_)
        {
            store.OneHourProcess();
        }
    }

    /// <summary>Finishes the buildings whose time has come. Some take none.</summary>
    public void Construct(int frames)
    {
        bool finished = false;
        foreach (ShopChip chip in buildPos_)
        {
            ShopBuild building = chip.Building;
            building.buildTime_ += frames;
            if (building.buildTime_ >= building.GetBuildTimeMax())
            {
                if (building.HasSite())
                {
                    apdat_.Landing.Begin(this, chip);
                }
                building.build_ = 1;
                finished = true;
            }
        }
        if (finished)
        {
            apdat_.player_.AddEffectChipParamUp(this, UpdateBuildParam());
        }
    }

    /// <summary>Fountains and wheels play on, at the same pace by day and night.</summary>
    private void MoveBuildings()
    {
        foreach (ShopChip chip in builds_)
        {
            ChipModel model = chip.Building.GetModel();
            if (model.type_ == ChipModel.TYPE_BUILD && model.GetSebID(chip.angle_) is var seb and not -1)
            {
                chip.frame_ = (chip.frame_ + 1) % Math.Max(model.GetResource().seb[seb].GetMaxFrame(), 1);
            }
        }
    }

    /// <summary>A door opens while a guest stands in the entrance, and closes afterwards.</summary>
    private void MoveDoors()
    {
        if (entrance_.IsEmpty())
        {
            return;
        }
        FindVisited();
        foreach (ShopChip chip in entrance_)
        {
            int lastFrame = apdat_.resSeason_.seb[chip.Building.GetModel().seb_].GetMaxFrame() - 1;
            chip.frame_ = visited_.Contains(chip.Building) ? Math.Min(chip.frame_ + 1, lastFrame) : Math.Max(chip.frame_ - 1, 0);
        }
    }

    private void FindVisited()
    {
        visited_.Clear();
        foreach (HumanBase human in apdat_.humans_[AppData.HUMAN_CUSTOMER])
        {
            if (human.map_ == this && human.GetUnderChip() is ShopChip { building_: { } building })
            {
                visited_.Add(building);
            }
        }
    }
}
