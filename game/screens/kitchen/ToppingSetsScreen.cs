namespace form;

/// <summary>
/// The known sets of toppings that wake a skill, laid on a bowl in one go. Skills come first; one opened by itself shows its sets alone. The
/// form ends with the chosen set as its object: int[] {skill, number of its set}, or null.
/// </summary>
/// <param name="only">The skill whose sets are listed; null lists the skills.</param>
/// <param name="room">For how many toppings there is room; null for what is usual.</param>
internal sealed class ToppingSetsScreen(RamenRecipe bowl, RamenSkill? only = null, int type = SubForm.TYPE_MATOMETE_TOPPING, int? room = null) : Screen(type)
{
    private const int ROW = 28, EXPLANATION = 50, PLACE = 24;

    private readonly Choice rows_ = new();
    private RamenSkill[] skills_ = [];
    private Set[] sets_ = [];
    private string explanation_ = "";
    private int explained_ = -1;

    /// <summary>The toppings of a set, each with its number, and whether there are enough of it.</summary>
    private sealed record Set((ToppingMaterial Topping, int Number, bool IsThere)[] Parts, int Size);

    private int Count => only == null ? skills_.Length : sets_.Length;

    private int Room => room ?? bowl.GetToppingRestNum();

    protected override void Begin()
    {
        skills_ = only == null ? [.. Hub.ramenSkillList_.Where(skill => !skill.moves_.IsEmpty())] : [];
        sets_ = only == null ? [] : [.. only.moves_.Select(Read)];
        rows_.Count = Count;
        Explain();
    }

    private static Set Read(int[] toppings) => new(
        [.. toppings.GroupBy(topping => topping).Select(part => (Hub.toppingList_[part.Key], part.Count(), Hub.toppingList_[part.Key].GetNum() >= part.Count()))], toppings.Length);

    private void Explain()
    {
        if ((only ?? skills_.ElementAtOrDefault(rows_.Shown)) is { } skill && explained_ != skill.id_)
        {
            explained_ = skill.id_;
            explanation_ = skill.GetExplain() + (skill.IsRallyOK() ? LT("<br><co=2b3974>大会にも効果を発揮します</co>") : "");
        }
    }

    protected override void Update()
    {
        rows_.Move(Count);
        Explain();
        if (rows_.IsPressed)
        {
            Open(rows_.Current);
        }
        else if (Back)
        {
            Close();
        }
    }

    private void Open(int row)
    {
        if (only == null)
        {
            Show(new ToppingSetsScreen(bowl, skills_[row], SubForm.TYPE_MATOMETE_LIST, Room), sets => Take(sets.object_));
        }
        else
        {
            Choose(sets_[row]);
        }
    }

    private void Take(object? set)
    {
        if (set != null)
        {
            Form.object_ = set;
            Close();
        }
    }

    private void Choose(Set set)
    {
        if (Array.Find(set.Parts, part => !part.IsThere).Topping is { } missing)
        {
            Say(LT("<0>が<br>たりません", LT(missing.GetName())));
        }
        else if (Room < set.Size)
        {
            Say("トッピング最大数を<br>超えてしまいます");
        }
        else
        {
            Take(new[] { only!.id_, rows_.Current });
        }
    }

    protected override void Draw(Graphics g)
    {
        var page = Window(g, only?.name_ ?? "まとめてトッピング");
        page.Top(16, out page).Centred(bowl.name_, letters: Letters.Bold);
        var explanation = page.Bottom(EXPLANATION, out page);
        var paper = page.Inset(0, 0, 0, 4).Paper();
        if (Count == 0)
        {
            paper.CentredLines("見つけたセットは<br>まだありません", Palette.Sumi[1]);
            return;
        }
        foreach (var row in paper.Rows(rows_, ROW))
        {
            if (only == null)
            {
                DrawSkill(row.Ground(), skills_[row.Index], row.IsChosen);
            }
            else
            {
                DrawSet(row.Ground(), sets_[row.Index]);
            }
        }
        explanation.Plate(Palette.Hinoki[1], Palette.Hinoki[4]);
        explanation.Inset(5, 3, 5, 3).CentredLines(explanation_);
    }

    private void DrawSkill(Area line, RamenSkill skill, bool isChosen)
    {
        skill.DrawIcon(line.G, line.X + 2, line.Y + 4);
        // Stronger ones have the same name.
        for (int i = 0; i < skill.rank_; i++)
        {
            line.Right(14, out line).Icon(Icon.Star);
        }
        if (bowl.toppingSkill_.Contains(skill))
        {
            line.Right(18, out line).Icon(Icon.Tick);
        }
        line.Inset(24, 0, 0, 0).Text(skill.name_, letters: isChosen ? Letters.Bold : null);
    }

    /// <summary>Equal toppings are drawn once, with their number; what there isn't enough of is pale.</summary>
    private void DrawSet(Area line, Set set)
    {
        bool fits = Room >= set.Size;
        int step = Math.Min(PLACE + 14, line.Width / Math.Max(set.Parts.Length, 1));
        for (int i = 0; i < set.Parts.Length; i++)
        {
            var (topping, number, isThere) = set.Parts[i];
            Lib.SetAlpha(line.G, fits && isThere ? 255 : 100);
            topping.DrawIcon(line.G, line.X + step * i, line.Y + 2);
            Lib.ClearAlpha(line.G);
            if (number > 1)
            {
                line.At(step * i + PLACE - 3, 8, 16, line.Height - 8).Text(Area.Count(number), letters: Letters.Small, color: isThere ? null : Palette.Shu[1]);
            }
        }
    }
}
