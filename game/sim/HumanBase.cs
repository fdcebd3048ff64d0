using System.Runtime.CompilerServices;

namespace game;

/// <summary>Whoever walks on a shop map.</summary>
public abstract partial class HumanBase : ScriptObjectBase
{
    public const float DEFAULT_SPEED = 2.23f;
    public const float BASE_SPEED = DEFAULT_SPEED;

    public const int SCR_MOVE = 0;
    public const int SCR_MOVE_ROUTE = 2;
    public const int SCR_REMOVE = 6;
    public const int SCR_MOVE_ROUTE_2 = 12;

    public const int SCRIPT_STATE_NEXT = 0;
    public const int SCRIPT_STATE_CONTINUE = 1;
    public const int SCRIPT_STATE_RETURN = 2;
    public const int SCRIPT_STATE_DEAD = 3;

    public const int UPDATE_STATE_NONE = 0;
    public const int UPDATE_STATE_CANCEL = 1;
    public const int UPDATE_STATE_DEAD = 2;

    /// <summary>How far below a cell's centre those stand who wait at a building.</summary>
    public static int humanMoveOffset_ = 10;

    public static int callGetMoveSpeed_, callGetUnderChipCount_;

    /// <summary>Unique among all walkers.</summary>
    public int id_;

    /// <summary>Without a map the walker stands still.</summary>
    public ShopMap? map_;

    public ShopMap Map
    {
        [MethodImpl(MethodImplOptions.AggressiveInlining)]
        get => map_ ?? throw new InvalidOperationException("Who walks nowhere has no map.");
    }

    public int flag_;

    /// <summary>Steps for which it stays invisible.</summary>
    public int hideCount_;

    /// <summary>The kind of route search to start with, and the one that found the last route.</summary>
    public int moveState_ = MapBase.C3TYPE_DEFAULT, moveType_;

    /// <summary>The cell at which the last route ends.</summary>
    public int moveGoalX_, moveGoalY_;

    public int processStep_;
    public sbyte new_;

    /// <summary>A picture of the feelings above the head; -1 for none.</summary>
    public int feelingIcon_ = -1, feelingTime_;

    /// <summary>Steps for which the walker still complains that it is slowed down; -1 for none.</summary>
    public int slowBalloon_ = -1;

    public int loopFrame_;

    /// <summary>Moves the picture for this step.</summary>
    public int drawAddX_, drawAddY_;

    public int depth_;

    /// <summary>Set by the map while it draws the walker.</summary>
    public bool isViewArea_;

    public sbyte newDelete_ = 1;

    /// <summary>Standing still.</summary>
    public bool drawInfoIsStop_;

    /// <summary>Whether <see cref="underChip_"/> belongs to <see cref="underX_"/>, <see cref="underY_"/>.</summary>
    public bool underCheck_;

    public int underX_, underY_;
    public ChipBase? underChip_;

    /// <summary>Where the walker was when it last looked at the ground.</summary>
    private float endX_ = float.NaN, endY_;

    private readonly int[] getDrawPosTmp_ = new int[2], getHeightTmp_ = new int[2];

    /// <summary>The result of <see cref="GetDrawInfo"/>.</summary>
    protected readonly int[] drawInfoTmp_ = new int[2];

    /// <summary>The animation to draw and its frame, filled anew by the next call.</summary>
    public abstract int[] GetDrawInfo();

    public abstract void Draw(Graphics g, int px, int py);

    /// <summary>Draws what hovers above the walker.</summary>
    public abstract void DrawOpt(Graphics g, int ofX, int ofY);

    /// <summary>The kind of route search that the walker needs at the moment.</summary>
    public abstract int ConvMoveType();

    public abstract void Save(OutputStream os);

    public abstract void Load(InputStream ism);

    /// <summary>Finds what the record only names, once everything is loaded.</summary>
    public abstract void DeserializeFinal();

    public override float GetMoveSpeed() => DEFAULT_SPEED;

    public override void ChangeState(int state) => (frame_, state_, processStep_) = (0, state, 0);

    public virtual bool Visible() => hide_ != 0 && hideCount_ < 1;

    /// <summary>Makes a new walker of it, with a number of its own.</summary>
    public void InitBase()
    {
        ClearFukidashi();
        hide_ = 1;
        id_ = apdat_.save_.ints[AppData.SAVEI_HUMAN_COUNT];
        do
        {
            apdat_.save_.ints[AppData.SAVEI_HUMAN_COUNT] = (apdat_.save_.ints[AppData.SAVEI_HUMAN_COUNT] + 1) % int.MaxValue;
        }
        while (IsTaken(apdat_.save_.ints[AppData.SAVEI_HUMAN_COUNT]));
    }

    public void SetMap(ShopMap? map) => map_ = map;

    public void SetPosition(int[] pos, int dir) => SetPosition(pos[0], pos[1], dir);

    public int[] GetDrawPos()
    {
        (getDrawPosTmp_[0], getDrawPosTmp_[1]) = (drawX_ + drawAddX_, drawY_ + drawAddY_);
        return getDrawPosTmp_;
    }

    public int[] GetHeight()
    {
        getHeightTmp_[0] = drawH_ / 4096;
        return getHeightTmp_;
    }

    public bool Check(int bit) => BitUtil.Check(flag_, bit);

    public void SetSlowBalloon() => slowBalloon_ = 20;

    public void SetFeelingIcon(int type, int time) => (feelingIcon_, feelingTime_) = (type, time);

    public void Dispose()
    {
        ClearScript();
        script_ = new();
        positionList_ = [];
    }

    /// <summary>Begins a step: counts what has its time and runs the commands.</summary>
    public int UpdateStart(int index)
    {
        if (map_ == null)
        {
            return UPDATE_STATE_CANCEL;
        }
        loopFrame_ = loopFrame_ == int.MaxValue - 1 ? 0 : loopFrame_ + 1;
        hideCount_ = Math.Max(hideCount_ - 1, 0);
        StepFukidashi();
        if (--feelingTime_ < 0)
        {
            SetFeelingIcon(-1, 0);
        }
        (drawAddX_, drawAddY_) = (0, 0);
        overwriteSeb_ = -1;
        return Script(index) ? UPDATE_STATE_NONE : UPDATE_STATE_DEAD;
    }

    /// <summary>Ends a step. Whoever still stands where the last one ended needn't look at the ground again.</summary>
    public bool UpdateEnd()
    {
        if (vx_ != 0 || vy_ != 0 || x_ != endX_ || y_ != endY_)
        {
            TurnAndMove();
        }
        slowBalloon_ = Math.Max(slowBalloon_ - 1, -1);
        return true;
    }

    private void TurnAndMove()
    {
        (endX_, endY_) = (x_, y_);
        if (oldRapid_ != 0)
        {
            // Nobody turns for the last step: whoever has come a longer way faces there already.
            dir_ = GetDir(dir_, vx_, vy_, GetMoveSpeed(), map_);
        }
        float effect = GetSpeedEffect();
        if (effect > 0)
        {
            (vx_, vy_) = (vx_ * effect, vy_ * effect);
            if (effect < 1 && (vx_ != 0 || vy_ != 0))
            {
                SetSlowBalloon();
            }
        }
        (x_, y_) = (x_ + vx_, y_ + vy_);
        (vx_, vy_) = (0, 0);
    }

    /// <summary>The next frame of an animation, which begins again at its end.</summary>
    protected static int NextFrame(ResourceManager res, int seb, int frame) => res.seb[seb].maxFrame_ switch
    {
        0 => frame + 1,
        -1 => 0,
        int length => (frame + 1) % length,
    };

    /// <summary>Moves the legs of whoever walks.</summary>
    protected void AnimateWalk(ResourceManager res, int seb)
    {
        drawInfoIsStop_ = vx_ == 0 && vy_ == 0;
        frame_ = drawInfoIsStop_ ? 0 : NextFrame(res, seb, frame_);
    }

    /// <summary>How far a balloon or icon has sunk while it bobs.</summary>
    protected static int Bob(int time) => time / 4 % 4;

    /// <summary>One of the list by chance; null when it is empty.</summary>
    protected static T? Any<T>(CacheArray<T> list) where T : class => list.Count == 0 ? null : list[Lib.Random(list.Count)];

    private static bool IsTaken(int id)
    {
        foreach (Vector<HumanBase> list in apdat_.humans_)
        {
            foreach (HumanBase human in list)
            {
                if (human.id_ == id)
                {
                    return true;
                }
            }
        }
        return false;
    }
}
