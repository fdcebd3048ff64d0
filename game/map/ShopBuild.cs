namespace game;

/// <summary>A building on a shop map.</summary>
public class ShopBuild
{
    private static readonly int[] posTmp_ = new int[2];

    /// <summary>Its last cell, which holds it.</summary>
    public ShopChip parentChip_ = null!;

    public ShopChip[][] areaChips_ = [];
    public int modelID_;

    /// <summary>1 when it faces direction 1.</summary>
    public sbyte reverse_ = 1;

    /// <summary>0: under construction.</summary>
    public sbyte build_ = 1;

    public int buildTime_;

    /// <summary>The visits since the last research points.</summary>
    public int pointGetCount_;

    /// <summary>Who stands at each visit point; null where nobody does.</summary>
    public HumanCustomer?[] visitHuman_ = [];

    /// <summary>The region whose mascots perform here; -1 for none.</summary>
    public int stageRegionID_ = -1;

    /// <summary>The guest shown inside: kind, animation and frame; -1 for none.</summary>
    public int visiterModelID_ = -1, visiterSeb_ = -1, visiterFrame_ = -1;

    public int popular_;

    /// <summary>The cells whose buildings have an effect on this one.</summary>
    public Vector<ShopChip> effect_ = new();

    public Vector<BuildCombo> combo_ = new();

    /// <summary>The visitors' places among all guests, until those are loaded.</summary>
    private int[] loadFinalHuman_ = [];

    public ShopBuild()
    {
    }

    /// <summary>Puts up a building, which takes its cells at once.</summary>
    /// <param name="isBuild">1: finished, 0: under construction.</param>
    public ShopBuild(ShopMap map, ShopChip chip, int modelID, sbyte isBuild) : this(chip, modelID, isBuild) => SetAreaChips(map);

    /// <summary>The same while a map is being read: its cells may not be there yet.</summary>
    public ShopBuild(ShopChip chip, int modelID, sbyte isBuild)
    {
        (parentChip_, modelID_, build_) = (chip, modelID, isBuild);
        reverse_ = (sbyte)(chip.angle_ == 1 ? 1 : 0);
        visitHuman_ = new HumanCustomer?[CountPlaces()];
    }

    /// <summary>Takes the cells that the building covers, up to the one that holds it.</summary>
    public void SetAreaChips(ShopMap map)
    {
        ChipModel model = GetModel();
        bool turned = parentChip_.angle_ % 2 == 0;
        areaChips_ = map.TakeArea(parentChip_, turned ? model.sizeW_ : model.sizeH_, turned ? model.sizeH_ : model.sizeW_);
        foreach (ShopChip[] row in areaChips_)
        {
            foreach (ShopChip chip in row)
            {
                chip.building_ = this;
            }
        }
    }

    public ChipModel GetModel() => AppData.GetInstance().chipModelList_[modelID_];

    public int GetWidth() => areaChips_[0].Length;

    public int GetHeight() => areaChips_.Length;

    /// <summary>Whether it is still under construction.</summary>
    public bool IsBuild() => build_ == 0;

    public int GetBuildTimeMax() => GetModel().buildTime_;

    /// <summary>Work on it can be seen: small decorations are finished as soon as they stand.</summary>
    public bool HasSite() => IsBuild() && GetBuildTimeMax() > 0;

    /// <summary>The picture of the site, by how far the work has come.</summary>
    public int GetBuildFrame() => Math.Min(Lib.GetRatio(buildTime_, GetBuildTimeMax()) / 20, 4);

    public int GetVisitEmptyNum() => visitHuman_.Count(human => human == null);

    /// <summary>Where a visitor stands, in map pixels; null if there is no such place. Filled anew by the next call.</summary>
    public int[]? GetVisitPos(int index)
    {
        int[][]? points = GetModel().visitPoint_?[reverse_ == 1 ? 0 : 1];
        if (!Lib.CheckLength(points, index) || points[index].Length == 0)
        {
            return null;
        }
        posTmp_[0] = points[index][0] + parentChip_.GetDrawX();
        posTmp_[1] = points[index][1] + parentChip_.GetDrawY();
        return posTmp_;
    }

    /// <summary>Where somebody waits until a visitor leaves: behind them all along the front. Like <see cref="GetVisitPos"/>.</summary>
    public int[]? GetWaitPos(int index)
    {
        if (GetVisitPos(reverse_ == 1 ? visitHuman_.Length - 1 : 0) is not { } pos)
        {
            return null;
        }
        pos[0] += (reverse_ == 1 ? 8 : -8) * (index + 1);
        pos[1] -= 4 * (index + 1);
        return pos;
    }

    /// <summary>How close the visits have come to the next research points, in percent.</summary>
    public int GetPointGetRatio() => Lib.GetRatio(pointGetCount_, GetModel().pointGetInterval_ * 25 + 25);

    /// <summary>Counts a visit.</summary>
    /// <returns>Whether it brings research points.</returns>
    public bool AddPointCount()
    {
        pointGetCount_++;
        if (GetPointGetRatio() < 100)
        {
            return false;
        }
        pointGetCount_ = 0;
        return true;
    }

    public JapanRegion? GetStageRegion() =>
        Lib.CheckLength(AppData.GetInstance().japanRegionList_, stageRegionID_) ? AppData.GetInstance().japanRegionList_[stageRegionID_] : null;

    /// <summary>How full a stage is, in percent.</summary>
    public int GetStageRatio() =>
        GetModel() is { type_: ChipModel.TYPE_BUILD, buildType_: ChipModel.BUILD_TYPE_STAGE }
            ? Lib.GetRatio(visitHuman_.Length - GetVisitEmptyNum(), visitHuman_.Length)
            : 0;

    public int GetPopular() => popular_;

    public void ResetEffect()
    {
        popular_ = GetModel().thisPopular_;
        effect_.Clear();
        combo_.Clear();
    }

    /// <summary>Finds the combinations with the buildings around.</summary>
    public void UpdateComb()
    {
        foreach (ShopChip chip in effect_)
        {
            foreach (BuildCombo combo in AppData.GetInstance().buildComboList_)
            {
                combo.Combo(this, chip.Building);
            }
        }
    }

    /// <summary>Sums up the popularity; a building that nobody can reach has none.</summary>
    public void UpdateParam()
    {
        popular_ = 0;
        if (parentChip_.noRoad_ == 0)
        {
            return;
        }
        popular_ = GetModel().thisPopular_;
        foreach (ShopChip chip in effect_)
        {
            popular_ += chip.Building.GetModel().buildEffectPopular_;
        }
        foreach (BuildCombo combo in combo_)
        {
            popular_ += combo.popular_;
        }
    }

    public void ClearVisiterInfo() => visiterModelID_ = visiterSeb_ = visiterFrame_ = -1;

    /// <summary>Draws the guest inside.</summary>
    public void DrawVisit(Graphics g, int x, int y)
    {
        const int HEAD = -300;
        AppData hub = AppData.GetInstance();
        ResourceManager resource = GetModel().GetResource();
        Seb visit = resource.seb[visiterSeb_];
        x += visit.IsFlipHorizontal() ? ChipModel.FLIP_OFFSET : 0;
        foreach (Sprite layer in visit.GetSprites(visiterFrame_))
        {
            if (layer.IsEmpty || layer.TexId < 0 && layer.TexId != HEAD)
            {
                continue;
            }
            Image picture = layer.TexId == HEAD
                ? hub.resHead_.GetImage(hub.customerList_[visiterModelID_].imgHead_)
                : resource.GetImage(layer.TexId);
            Lib.DrawPart(g, picture, x, y, layer);
        }
    }

    /// <summary>Goes on where a building was that has moved here: with the visits that still count, and with those who perform on it.</summary>
    public void TakeOver(ShopBuild old) => (pointGetCount_, stageRegionID_) = (old.pointGetCount_, old.stageRegionID_);

    /// <summary>Takes the building down and leaves plain floor; its visitors go home.</summary>
    public void Dispose()
    {
        foreach (var human in visitHuman_)
        {
            human?.ForceGoHome();
        }
        Array.Clear(visitHuman_);
        foreach (ShopChip[] row in areaChips_)
        {
            foreach (ShopChip chip in row)
            {
                chip.building_ = null;
                chip.modelID_[0] = 0;
                chip.frame_ = 0;
            }
        }
        areaChips_ = [];
        modelID_ = -1;
    }

    public void Transfer(SaveStream save)
    {
        save.Value(ref modelID_);
        save.Value(ref reverse_);
        save.Value(ref build_);
        save.Value(ref buildTime_);
        save.Value(ref pointGetCount_);
        int[] visitors = Array.ConvertAll(visitHuman_, human => human == null ? -1 : SavedTicket.IndexOf(human));
        save.Ints(ref visitors);
        loadFinalHuman_ = save.Loading ? visitors : [];
        save.Value(ref stageRegionID_);
    }

    /// <summary>Takes its cells and finds its visitors, once map and guests are loaded.</summary>
    public void LoadFinal(ShopMap map)
    {
        SetAreaChips(map);
        visitHuman_ = Array.ConvertAll(loadFinalHuman_, SavedTicket.CustomerAt);
        loadFinalHuman_ = [];
        // In earlier versions it may have had no place for anybody.
        Array.Resize(ref visitHuman_, Math.Max(visitHuman_.Length, CountPlaces()));
    }

    private int CountPlaces() => GetModel().visitPoint_ is { } points ? Math.Max(points[0].Length, 1) : 0;
}
