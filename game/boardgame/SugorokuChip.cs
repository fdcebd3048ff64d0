namespace game;

/// <summary>A square of a board: road with something to happen on it, or scenery.</summary>
public class SugorokuChip : ChipBase, ISaved
{
    /// <summary>The highest level of a branch shop.</summary>
    public const int BARANCH_MAX = 3;

    /// <summary>What a town has to sell before it grows, from each level on.</summary>
    public static readonly int[] LV_TABLE = [1000, 2000, 3000];

    private const int NONE = -1, HEIGHT = 20;

    public readonly SugorokuMap parent_;

    /// <summary>The scenery, by its place in the table.</summary>
    public int modelID_;

    /// <summary>What happens here, by its place in the table of <see cref="SugorokuParts"/>.</summary>
    public int eventID_;

    /// <summary>The investment that stands here: the place of its prefecture in the region, and its own in the prefecture.</summary>
    public int[]? invest_;

    public bool alpha_;

    /// <summary>The truck whose branch shop stands here, or -1.</summary>
    public int branchType_ = NONE;

    public int branchLv_;

    /// <summary>How far the town has grown: -1 to 2.</summary>
    public int cityLv_ = NONE;

    public int cityExp_;

    public SugorokuChip(SugorokuMap map, int ax, int ay) : base(ax, ay) => parent_ = map;

    /// <summary>What happens here; null where there is no road.</summary>
    public SugorokuParts? GetEvent() => apdat_.sugorokuPartsList_.At(eventID_);

    public bool IsTown => GetEvent()?.type_ == SugorokuParts.TYPE_BASE;

    public InvestBuild? GetBuild() =>
        invest_ == null ? null : apdat_.japanRegionList_[parent_.regionID_].GetInvest(invest_[0], invest_[1]);

    /// <summary>The player has invested here, so that the square is no longer what it was.</summary>
    public bool InvestBuildActive() => GetBuild() is { } build && (build.lv_ >= 1 || build.IsExe());

    /// <summary>The points that the next level takes, or 0 after the last.</summary>
    public int NextCityExp => cityLv_ + 1 < LV_TABLE.Length ? LV_TABLE[cityLv_ + 1] : 0;

    /// <summary>Sells one more point's worth; true when the town grows by it.</summary>
    public bool Grow()
    {
        if (NextCityExp == 0 || ++cityExp_ <= NextCityExp)
        {
            return false;
        }
        (cityLv_, cityExp_) = (cityLv_ + 1, 0);
        return true;
    }

    /// <summary>Opens a truck's branch shop here or enlarges it; another truck's changes hands. False when there is nothing to gain.</summary>
    public bool OpenBranch(Car car)
    {
        if (!HasRoomFor(car))
        {
            return false;
        }
        (branchType_, branchLv_) = (car.index_, Math.Min(branchLv_ + 1, BARANCH_MAX));
        return true;
    }

    /// <summary>The truck's branch shop isn't as large as can be, if there is one.</summary>
    public bool HasRoomFor(Car car) => branchType_ != car.index_ || branchLv_ < BARANCH_MAX;

    public bool IsBranchOfOther(Car car) => branchType_ != NONE && branchType_ != car.index_;

    /// <summary>Reads a line of the board's file.</summary>
    public void UnPack(StringArrayStream stream)
    {
        modelID_ = stream.GetInt();
        eventID_ = stream.GetInt();
        int prefecture = stream.GetInt(), invest = stream.GetInt();
        invest_ = prefecture >= 0 && invest >= 0 ? [prefecture, invest] : null;
        alpha_ = stream.IsRead() && stream.GetByte() == 0;
    }

    public override int GetDrawX() => (GetAX() - GetAY()) * SugorokuMap.STEP_X;

    public override int GetDrawY() => (GetAX() + GetAY()) * SugorokuMap.STEP_Y;

    public override int GetHeight() => 0;

    public override bool IsNullModel() => false;

    public override int[] GetBBox()
    {
        (bboxTmp_[0], bboxTmp_[1]) = (GetDrawX(), GetDrawY() - HEIGHT);
        (bboxTmp_[2], bboxTmp_[3]) = (SugorokuMap.CHIP_W, SugorokuMap.CHIP_H + HEIGHT);
        return bboxTmp_;
    }

    public override bool IsShow() => true;

    /// <summary>Boards are painted as a whole.</summary>
    public override void Draw(Graphics g, int ofx, int ofy)
    {
    }

    public void Save(OutputStream os) => Transfer(new(os));

    public void Load(InputStream ism) => Transfer(new(ism));

    private void Transfer(SaveStream save)
    {
        save.Value(ref modelID_);
        save.Value(ref eventID_);
        save.OptionalInts(ref invest_);
        save.Value(ref alpha_);
        save.Value(ref branchType_);
        save.Value(ref branchLv_);
        save.Value(ref cityLv_);
        save.Value(ref cityExp_);
    }
}
