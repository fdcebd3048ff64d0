namespace game;

/// <summary>Finds the toppings on a bowl that like each other. Each pairing that is new shows for a while, and its bonus flies to the bowl's figures.</summary>
public sealed class ToppingPairs(RamenRecipe bowl) : FlyingGains(ICON_X, ICON_Y, ICON_STEP)
{
    /// <summary>Where the icons of the four figures stand.</summary>
    public const int ICON_X = 119, ICON_Y = 148, ICON_STEP = 22;

    private const int SHOWN_FRAMES = 10, LAST_FRAMES = 30;

    /// <summary>The pairing to look for next.</summary>
    private int next_;

    /// <summary>A pairing that was found, with the frames since then.</summary>
    /// <param name="isFirst">Nobody here knew it before. From now on the shelf points it out, and the newspaper asks no more riddles about it.</param>
    public sealed class Find(ToppingCombo combo, bool isFirst)
    {
        public ToppingCombo Combo => combo;

        public bool IsFirst => isFirst;

        public int Frame { get; internal set; }
    }

    public List<Find> Found { get; } = [];

    /// <summary>The places of the toppings that belong to the pairing that shows; null while none does.</summary>
    public int[]? Shown { get; private set; }

    /// <summary>How much of the bonus has arrived at each figure.</summary>
    public int[] Gained { get; } = new int[RamenRecipe.PARAM_LIST.Length];

    /// <summary>There is nothing more to find or to watch.</summary>
    public bool IsOver => Shown == null && next_ >= Pairings.Length && (Found.Count == 0 || Found[^1].Frame >= LAST_FRAMES && IsDone);

    private static ToppingCombo[] Pairings => AppData.GetInstance().toppingComboList_;

    public override void Update()
    {
        base.Update();
        foreach (var find in Found)
        {
            find.Frame++;
        }
        if (Shown == null)
        {
            Search();
        }
        else if (Found[^1].Frame >= SHOWN_FRAMES)
        {
            Mark();
        }
    }

    protected override void Arrive(int param, int amount) => Gained[param] += amount;

    private void Search()
    {
        for (; next_ < Pairings.Length; next_++)
        {
            if (Pairings[next_].Check(bowl.topping_) is not [_, int[] bonus, Vector<int[]> places])
            {
                continue;
            }
            Found.Add(new(Pairings[next_], Pairings[next_].find_ != 0));
            Pairings[next_].find_ = 0;
            Shown = [.. places.Select(place => place[0])];
            for (int param = 0; param < bonus.Length; param++)
            {
                Throw(param, bonus[param]);
            }
            return;
        }
    }

    /// <summary>Toppings that are marked aren't found again.</summary>
    private void Mark()
    {
        foreach (int place in Shown ?? [])
        {
            bowl.topping_.Get(place).combo_.Add([Pairings[next_].id_]);
        }
        Shown = null;
    }
}
