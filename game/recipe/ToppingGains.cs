namespace game;

/// <summary>
/// What a topping has just brought to a bowl: one figure after the other rolls on to its new value, and the skills that have woken fly out of
/// their points.
/// </summary>
public sealed class ToppingGains
{
    /// <summary>The kinds of figures: those of the bowl as items count them, then the points of each type of skill.</summary>
    public const int SKILL_POINTS = RamenRecipe.ITEM_PARAM_END;

    public const int ROLL_FRAMES = 6, FLIGHT_FRAMES = 11, BANNER_FRAMES = 10;

    private readonly List<int> kinds_ = [];
    private readonly int[] changes_;
    private int frame_ = -1;

    /// <param name="changes">How much more each figure of the bowl is now.</param>
    public ToppingGains(ToppingMaterial topping, List<RamenSkill> woken, int[] changes)
    {
        (Topping, Woken, changes_) = (topping, woken, changes);
        for (int kind = 0; kind < SKILL_POINTS + RamenSkill.TYPE_END; kind++)
        {
            if ((kind < SKILL_POINTS ? changes[kind] : GetGain(topping, kind)) != 0)
            {
                kinds_.Add(kind);
            }
        }
    }

    public ToppingMaterial Topping { get; }

    /// <summary>The skills that the topping has woken.</summary>
    public List<RamenSkill> Woken { get; }

    /// <summary>Everything has rolled and flown.</summary>
    public bool IsOver => frame_ >= kinds_.Count + ROLL_FRAMES - 1
        && Woken.TrueForAll(skill => GetSkillFrame(skill) >= FLIGHT_FRAMES + BANNER_FRAMES);

    /// <summary>What a topping adds to a figure by itself. A bowl may gain more: its aroma makes it more attractive, and that is harder to cook.</summary>
    public static int GetGain(ToppingMaterial topping, int kind) => kind switch
    {
        RamenRecipe.ITEM_PARAM_DIFFICULT => topping.GetDifficult(),
        RamenRecipe.ITEM_PARAM_SALE_PRICE => topping.GetSalePrice(),
        RamenRecipe.ITEM_PARAM_TASTE => topping.GetFlavor(),
        RamenRecipe.ITEM_PARAM_CHARM => topping.GetCharm(),
        RamenRecipe.ITEM_PARAM_COST_PRICE => topping.GetCostPrice(),
        < SKILL_POINTS => topping.GetParam(kind - RamenRecipe.ITEM_PARAM_DEPTH),
        _ => topping.GetSkillPoint(kind - SKILL_POINTS),
    };

    public void Update() => frame_++;

    /// <summary>How far a figure has rolled: from 0 while its turn is still to come to <see cref="ROLL_FRAMES"/>, as if it doesn't change.</summary>
    public int GetRoll(int kind) =>
        kinds_.IndexOf(kind) is >= 0 and var turn ? Math.Clamp(frame_ - turn, 0, ROLL_FRAMES) : ROLL_FRAMES;

    /// <summary>What of a figure's change hasn't rolled on yet.</summary>
    public int GetRest(int figure) => changes_[figure] * (ROLL_FRAMES - GetRoll(figure)) / ROLL_FRAMES;

    /// <summary>Frames since a skill's icon has left its points; below 0 before.</summary>
    public int GetSkillFrame(RamenSkill skill) => frame_ - Math.Max(kinds_.IndexOf(SKILL_POINTS + skill.type_), 0);
}
