namespace form;

/// <summary>A judge as he is seen: he goes through the arena as far as the rules let him go.</summary>
internal sealed class RallyWalker
{
    /// <summary>The four ways of everybody's pictures.</summary>
    private const int UP_RIGHT = 0, DOWN_RIGHT = 1, DOWN_LEFT = 2, UP_LEFT = 3;

    /// <summary>
    /// How far he goes in a tick at least and at most. The rules stand for a tick where he decides, and their floor is in some places shorter than the
    /// arena, in others longer.
    /// </summary>
    private const float SLOWEST = 2, FASTEST = 6;

    private readonly Customer model_;
    private int way_, frame_;
    private bool isThere_;

    /// <remarks>The player's stall is the first one of the rules' floor and stands at the right here, so sides change.</remarks>
    public RallyWalker(Rally.Guest judge)
    {
        (Judge, model_) = (judge, AppData.GetInstance().customerList_[judge.id_]);
        (X, Y) = RallyPlaces.Door(!judge.FromRight);
    }

    public Rally.Guest Judge { get; }

    public float X { get; private set; }

    public float Y { get; private set; }

    /// <summary>What he gives for his bowl.</summary>
    public int Points { get; set; }

    /// <summary>How high his head is over the floor, for what shows there.</summary>
    public int Top => (int)Y - (IsSeated ? 34 : 28);

    /// <summary>He is out of the door; for the rules he may still have some steps to go.</summary>
    public bool IsOut => isThere_ && Judge.Does == Rally.Guest.Doing.Leaves;

    /// <summary>For the rules he sits; here he may still have some steps to go.</summary>
    private bool IsServed => Judge.Does is Rally.Guest.Doing.Eats or Rally.Guest.Doing.Tells;

    private bool IsSeated => isThere_ && IsServed;

    /// <summary>Goes on; false when he is out of the arena.</summary>
    /// <param name="hasLeft">The rules have done with him.</param>
    public bool Step(bool hasLeft)
    {
        var (x, y) = FindGoal();
        float least = Math.Min(SLOWEST / MathF.Sqrt((x - X) * (x - X) + (y - Y) * (y - Y)), 1);
        float stride = hasLeft || IsServed ? 1 : Math.Max(Judge.TakeStride(), least), dx = (x - X) * stride, dy = (y - Y) * stride;
        if (Judge.Does == Rally.Guest.Doing.Looks)
        {
            dy = RallyPlaces.Across(X + dx, Judge.Lane) - Y;
        }
        else if (Judge.Does == Rally.Guest.Doing.Leaves)
        {
            // First away from the counters: others sit there.
            dy = Math.Clamp(RallyPlaces.Across(X + dx, Judge.Lane) - Y, -Math.Abs(dx), Math.Abs(dx));
        }
        float part = Math.Min(FASTEST / MathF.Sqrt(dx * dx + dy * dy), 1);
        (dx, dy) = (dx * part, dy * part);
        (X, Y) = (X + dx, Y + dy);
        isThere_ = Math.Abs(x - X) < 1 && Math.Abs(y - Y) < 1;
        bool walks = !IsSeated && dx * dx + dy * dy > 0.3f;
        way_ = walks ? dy < 0 ? dx > 0 ? UP_RIGHT : UP_LEFT : dx > 0 ? DOWN_RIGHT : DOWN_LEFT : Rest();
        frame_ = walks || IsSeated ? frame_ + 1 : 0;
        return !hasLeft || Math.Abs(x - X) >= 1;
    }

    /// <param name="isPointed">A thin ring shows him among the others.</param>
    public void Draw(Graphics g, int x, int y, bool isPointed)
    {
        int pose = FindPose() + way_, length = AppData.GetInstance().resBody_.seb[pose].GetMaxFrame();
        if (isPointed)
        {
            DrawRing(g, x, y, pose, frame_ % length, Palette.Cream[4], [(-2, 0), (2, 0), (0, 1), (0, -2)]);
        }
        DrawGlow(g, x, y, pose, frame_ % length);
        model_.Draw(g, x, y, pose, frame_ % length, AppData.GetInstance().bowlList_[0]);
    }

    /// <summary>Flat rings round the figure; tongues of fire rise from them.</summary>
    private void DrawGlow(Graphics g, int x, int y, int pose, int frame)
    {
        if (Judge.aura_ == 0)
        {
            return;
        }
        int outer = Judge.aura_ == Rally.Guest.AURA_MAX ? Palette.Shu[3] : Palette.Amber[2], flicker = frame_ / 4 % 3;
        DrawRing(g, x, y, pose, frame, outer, [(-2, 0), (2, 0), (0, 1), (flicker - 1, -3 - flicker % 2)]);
        DrawRing(g, x, y, pose, frame, Palette.Amber[Judge.aura_ == 1 ? 3 : 4], [(-1, 0), (1, 0), (0, -1)]);
    }

    /// <summary>His outline in one colour, a little beside him.</summary>
    private void DrawRing(Graphics g, int x, int y, int pose, int frame, int color, ReadOnlySpan<(int X, int Y)> ways)
    {
        g.PushBlendMode(Graphics.BLEND_COLOR, color);
        foreach (var (dx, dy) in ways)
        {
            model_.Draw(g, x + dx, y + dy, pose, frame, null);
        }
        g.PopBlendMode();
    }

    private (float X, float Y) FindGoal() => (Judge.Does, Judge.team_) switch
    {
        (Rally.Guest.Doing.Comes, { } team) => RallyPlaces.InLine(team.Corner, Math.Min(team.Line.Count, Rally.Team.LINE_MAX - 1)),
        (Rally.Guest.Doing.Waits, { } team) => RallyPlaces.InLine(team.Corner, team.Line.IndexOf(Judge)),
        (not Rally.Guest.Doing.Looks, { } team) => RallyPlaces.Chair(team.Corner, Judge.chairIndex_),
        _ => RallyPlaces.Door(Judge.FromRight),
    };

    /// <summary>Whoever waits or eats looks at the counter; to tell his points he turns round.</summary>
    private int Rest()
    {
        if (Judge.team_ is not { } team)
        {
            return way_;
        }
        bool left = RallyPlaces.IsLeft(team.Corner), front = Judge.Does == Rally.Guest.Doing.Tells || Judge.IsDelighted;
        return left ? front ? DOWN_RIGHT : UP_LEFT : front ? DOWN_LEFT : UP_RIGHT;
    }

    private int FindPose() => Judge.Does switch
    {
        _ when !IsSeated => model_.GetWalkSebHead(),
        Rally.Guest.Doing.Eats when Judge.IsDelighted => RESBODY_SEB_EAT_2_UP,
        Rally.Guest.Doing.Eats => RESBODY_SEB_EAT_UP,
        Rally.Guest.Doing.Tells when Judge.IsDelighted => RESBODY_SEB_HAPPY_UP,
        _ => RESBODY_SEB_SIT_UP,
    };
}
