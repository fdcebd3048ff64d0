namespace game;

/// <summary>Visits to the buildings in town.</summary>
public partial class HumanCustomer
{
    private const int BUILD_QUEUE_MAX = 4;

    /// <summary>The buildings among which <see cref="VisitNew"/> chooses.</summary>
    private static readonly CacheArray<ShopChip> newBuilds_ = new();

    /// <summary>The building visited; null when it is gone or under construction.</summary>
    public ShopChip? GetVisitBuildChip() =>
        Lib.CheckLength(Map.mapchips_, buildAx_, buildAy_) && Map.mapchips_[buildAy_][buildAx_] is { building_: { } build } chip
        && !build.IsBuild() && build.GetModel()?.id_ == buildID_ ? chip : null;

    public void GoBuild(ShopChip c)
    {
        ChangeState(STATE_VISIT);
        ClearVisitBuild();
        (buildID_, buildAx_, buildAy_) = (c.Building.GetModel().id_, c.GetAX(), c.GetAY());
        visitBuildHistory_.AddElement([buildID_, buildAx_, buildAy_]);
        AddCommandMoveRoute(GetVisitPlace(c, 0));
        AddCommand(Command(SCR_VISIT_BUILD_QUEUE, 0));
    }

    /// <summary>Sets out for a building where the guest hasn't been yet. They are tried in random order.</summary>
    /// <param name="wanted">Kinds of buildings, and how likely one of the kind is taken.</param>
    public bool VisitNew(params ReadOnlySpan<(int Type, int Chance)> wanted)
    {
        newBuilds_.RemoveAllElements();
        foreach ((int type, _) in wanted)
        {
            foreach (ShopChip chip in Map.GetBuildChip(type))
            {
                if (chip.Building.GetModel() != null && !IsVisited(chip))
                {
                    newBuilds_.AddElement(chip);
                }
            }
        }
        while (newBuilds_.Count > 0)
        {
            ShopChip chip = newBuilds_[Lib.Random(newBuilds_.Count)];
            newBuilds_.RemoveElement(chip);
            foreach ((int type, int chance) in wanted)
            {
                if (chip.Building.GetModel().buildType_ == type && Lib.Chance(chance))
                {
                    GoBuild(chip);
                    return true;
                }
            }
        }
        return false;
    }

    /// <summary>The last place taken in the queue of the guest's building, or -1.</summary>
    public int GetVisitBuildLastQueueIndex()
    {
        int last = -1;
        foreach (HumanBase human in apdat_.humans_[AppData.HUMAN_CUSTOMER])
        {
            var other = (HumanCustomer)human;
            if (other.map_ == map_ && other.buildID_ == buildID_ && other.buildAx_ == buildAx_ && other.buildAy_ == buildAy_)
            {
                last = Math.Max(last, other.buildQueueIndex_);
            }
        }
        return last;
    }

    /// <summary>Gives the place in the building free.</summary>
    public void ClearVisitBuild()
    {
        if (visitBuildIndex_ >= 0 && Lib.CheckLength(Map.mapchips_, buildAx_, buildAy_)
            && Map.mapchips_[buildAy_][buildAx_]?.building_?.visitHuman_ is { } places && visitBuildIndex_ < places.Length)
        {
            places[visitBuildIndex_] = null;
        }
        (buildID_, buildAx_, buildAy_, buildQueueIndex_, visitBuildIndex_) = (-1, -1, -1, -1, -1);
    }

    private bool WaitAtBuild()
    {
        if (GetVisitBuildChip() is not { building_.visitHuman_.Length: > 0 } build)
        {
            GoHomeCustomer(GO_HOME_STATE_VISIT_ERR);
            return false;
        }
        if (buildQueueIndex_ == -1)
        {
            buildQueueIndex_ = GetVisitBuildLastQueueIndex() + 1;
            if (buildQueueIndex_ >= BUILD_QUEUE_MAX)
            {
                SetFukidashi(CROWDED_BALLOON, 20);
                GoHomeCustomer(GO_HOME_STATE_VISIT_ERR);
                return false;
            }
        }
        if (buildQueueIndex_ == 0)
        {
            dir_ = 2;
            if (ArriveVisitQueue(build))
            {
                AddCommand(Command(SCR_VISIT_BUILD, 0, 0, 0));
                FinishCommand();
                return true;
            }
        }
        int[] pos = build.Building.GetWaitPos(buildQueueIndex_) is { } point && !IsBarred(point)
            ? point
            : apdat_.GetVisitOrderPosition(Map, buildAx_, buildAy_, buildQueueIndex_, 0);
        if (Move(pos[0], pos[1], 0))
        {
            dir_ = build.Building.reverse_ == 1 ? 2 : 1;
        }
        return false;
    }

    /// <summary>Where a visitor of a building stands: at its door or on it.</summary>
    private int[] GetVisitPlace(ShopChip chip, int index) =>
        chip.Building.GetVisitPos(index) is { } point && !IsBarred(point) ? point : chip.GetCellCenter();

    /// <summary>Takes a free place in the building, if there is one. A building with one place keeps its queue meanwhile.</summary>
    private bool ArriveVisitQueue(ShopChip chip)
    {
        HumanCustomer?[] places = chip.Building.visitHuman_;
        int start = Lib.Random(places.Length);
        for (int i = 0; i < places.Length; i++)
        {
            int place = (start + i) % places.Length;
            if (places[place] == null)
            {
                places[place] = this;
                visitBuildIndex_ = place;
                buildQueueIndex_ = places.Length > 1 ? -1 : buildQueueIndex_;
                return true;
            }
        }
        return false;
    }

    private bool UseBuild(BuildingVisit visit)
    {
        if (GetVisitBuildChip() is not { } chip || chip.Building.GetModel() is not { motion_.Length: >= 2 } model
            || model.buildType_ == ChipModel.BUILD_TYPE_STAGE && chip.Building.GetStageRegion() == null)
        {
            GoHomeCustomer(GO_HOME_STATE_VISIT_ERR);
            return false;
        }
        switch (visit.Step)
        {
            case BuildingVisit.ARRIVES:
                int[] pos = GetVisitPlace(chip, visitBuildIndex_);
                if (Move(pos[0], pos[1], 0))
                {
                    (frame_, visit.Step, visit.Frame) = (0, BuildingVisit.ACTS, 0);
                    if (model.balloon_ is { Length: > 0 })
                    {
                        SetRandomFukidashi(model.balloon_, 20);
                    }
                }
                break;
            case BuildingVisit.ACTS:
                PlayMotion(visit, chip.Building, model);
                if (visit.Frame == 0 && ++visit.Rounds >= model.motionNum_)
                {
                    visit.Step = BuildingVisit.LEAVES;
                }
                break;
            default:
                TakeEffect(chip.Building, model);
                GoHomeCustomer(GO_HOME_STATE_VISIT_END);
                break;
        }
        return false;
    }

    /// <summary>A shop or the town's wall may stand where one would look at a building from: nobody goes into a kitchen or a hedge for that.</summary>
    private bool IsBarred(int[] point)
    {
        int[] cell = Map.GetCellLocation(point[0], point[1]);
        return Map.GetMapChip(cell[0], cell[1]) is { } chip && (chip.IsShopFloor() || chip.IsWall());
    }

    /// <summary>The building shows the guest inside, or the guest acts on its own.</summary>
    private void PlayMotion(BuildingVisit visit, ShopBuild build, ChipModel model)
    {
        int seb = model.motion_[build.reverse_ == 0 ? 1 : 0];
        if (model.motionType_ == ChipModel.MOTION_TYPE_CUSTOMER)
        {
            overwriteSeb_ = seb;
            frame_ = visit.Frame = NextFrame(apdat_.resBody_, seb, visit.Frame);
            return;
        }
        visit.Frame = NextFrame(model.GetResource(), seb, visit.Frame);
        (build.visiterModelID_, build.visiterSeb_, build.visiterFrame_) = (modelIndex_, seb, visit.Frame);
    }

    private void TakeEffect(ShopBuild build, ChipModel model)
    {
        switch (model.buildType_)
        {
            case ChipModel.BUILD_TYPE_FACILITY:
                Pay(build, model);
                AddInterest(model.interestHeal_ * 10 + 10);
                break;
            case ChipModel.BUILD_TYPE_EXERCISE:
                Pay(build, model);
                exerciseEffect_ = model.exercise_;
                satietyLevel_ /= 2;
                break;
            case ChipModel.BUILD_TYPE_ATM:
                (atmChage_, haveMoney_) = (0, haveMoneyMax_);
                break;
            case ChipModel.BUILD_TYPE_STAGE:
                AddInterest(100);
                EnjoyStage();
                break;
        }
    }

    private void Pay(ShopBuild build, ChipModel model)
    {
        if (build.AddPointCount())
        {
            pointGetStock_.AddElement([0]);
        }
        if (model.usageFee_ > 0)
        {
            apdat_.player_.AddMoney(Player.MONEY_TYPE_GUEST, model.usageFee_);
            // The head shop bears the upkeep of all buildings, too.
            apdat_.player_.GetMainShopInfo().monthlyIncome_ += model.usageFee_;
            apdat_.AddMoneyEffect(Map, drawX_, drawY_ - 32, model.usageFee_);
            apdat_.frmGame_?.FlyToPurse(this, model.usageFee_);
            haveMoney_ = Math.Max(haveMoney_ - model.usageFee_, 0);
        }
    }

    private void EnjoyStage()
    {
        switch (Lib.Random(4))
        {
            case 0:
                exerciseEffect_ = 100;
                break;
            case 1:
                satietyLevel_ = GetSatietyLevelMax() * 90 / 100;
                break;
            case 2:
                pointGetStock_.AddElement([0]);
                break;
            default:
                SetAura(Lib.Random(2) + 1);
                break;
        }
    }
}
