namespace game;

/// <summary>Moving in straight lines.</summary>
public abstract partial class ScriptObjectBase
{
    /// <summary>How far the picture may lag behind.</summary>
    private const float LAG_X = 6, LAG_Y = 3;

    /// <summary>Where both of the last two positions are; not a number while they differ.</summary>
    private float restX_ = float.NaN, restY_;

    public void SetPosition(float x, float y, int dir)
    {
        (x_, y_, dir_) = (x, y, dir);
        ResetPosition();
    }

    /// <summary>Keeps the position and works out where to draw: between the last two, so that walks look smooth.</summary>
    public void RecordPosition()
    {
        if (x_ == restX_ && y_ == restY_)
        {
            // Most people stand or sit.
            return;
        }
        float[] last = positionList_[positionIndex_];
        positionIndex_ ^= 1;
        float[] before = positionList_[positionIndex_];
        if (positionListNum_ == 2 && x_ == last[0] && y_ == last[1] && x_ == before[0] && y_ == before[1])
        {
            (restX_, restY_) = (x_, y_);
            return;
        }
        restX_ = float.NaN;
        (last[0], last[1]) = (x_, y_);
        positionListNum_ = Math.Min(2, positionListNum_ + 1);
        float x = x_, y = y_;
        if (positionListNum_ == 2)
        {
            x = (positionList_[0][0] + positionList_[1][0]) / 2;
            y = (positionList_[0][1] + positionList_[1][1]) / 2;
        }
        drawX_ = Round(Math.Abs(x - x_) > LAG_X ? x_ : x);
        drawY_ = Round(Math.Abs(y - y_) > LAG_Y ? y_ : y);
    }

    /// <summary>Chooses the velocity toward a goal; true when the goal is reached.</summary>
    /// <param name="rapid">The speed; 0 for the object's own, below 0 for a jump.</param>
    public bool MoveBase(float x, float y, float rapid)
    {
        if (rapid is >= 0 and < 0.1f)
        {
            rapid = GetMoveSpeed();
        }
        if ((int)x != (int)oldGoalX_ || (int)y != (int)oldGoalY_)
        {
            (oldGoalX_, oldGoalY_, oldRapid_) = (x, y, 0);
        }
        if (rapid < 0)
        {
            (x_, y_) = (x, y);
            ResetPosition();
            return true;
        }
        float dx = x - x_, dy = y - y_;
        float squared = dx * dx + dy * dy;
        if (squared < 0.25f)
        {
            oldRapid_ = 0;
            return true;
        }
        if (squared <= rapid * rapid)
        {
            oldRapid_ = 0;
            (vx_, vy_) = (dx, dy);
            return false;
        }
        // Whoever was put elsewhere on the way, as when the shop moves, would walk past the goal for ever.
        bool leadsThere = dx * oldVx_ + dy * oldVy_ > 0 && Math.Abs(dx * oldVy_ - dy * oldVx_) < rapid;
        if (rapid != oldRapid_ || !leadsThere)
        {
            // Once for a straight leg.
            float ratio = rapid / MathF.Sqrt(squared);
            (oldRapid_, oldVx_, oldVy_) = (rapid, dx * ratio, dy * ratio);
        }
        (vx_, vy_) = (oldVx_, oldVy_);
        return false;
    }

    /// <summary>Where someone faces who moves like this. The slow keep their direction.</summary>
    public int GetDir(int dir, float sx, float sy, float rapid, MapBase? map)
    {
        if (map == null || sx * sx + sy * sy < rapid * rapid / 4)
        {
            return dir;
        }
        float right = map.STEP_X * sy / map.STEP_Y + sx, down = sy - map.STEP_Y * sx / map.STEP_X;
        if (Math.Abs(right) > Math.Abs(down))
        {
            return right < 0 ? 3 : 1;
        }
        if (Math.Abs(right) < Math.Abs(down))
        {
            return down >= 0 ? 2 : 0;
        }
        return dir;
    }

    private void ResetPosition()
    {
        positionListNum_ = 0;
        restX_ = float.NaN;
        RecordPosition();
    }

    private static int Round(float value) => (int)MathF.Round(value, MidpointRounding.AwayFromZero);
}
