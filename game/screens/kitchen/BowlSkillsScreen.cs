namespace form;

/// <summary>The skills that a bowl's toppings wake, and the toppings that go together. The form ends with the bowl that was seen last as its focus.</summary>
internal sealed class BowlSkillsScreen(List<RamenRecipe> list, int first = 0) : Screen(SubForm.TYPE_RAMEN_MOVE_SKILL)
{
    private const int ROW = 24, EXPLANATION = 58;

    private readonly Tabs pages_ = new() { Current = first };
    private readonly Choice rows_ = new();
    private readonly List<Row> known_ = [];

    /// <summary>A skill, or a pair of toppings with what it adds to the four tastes.</summary>
    private sealed record Row(string Name, string Explanation, RamenSkill? Skill, ToppingMaterial? First = null, ToppingMaterial? Second = null);

    private RamenRecipe Bowl => list[pages_.Current];

    protected override void Begin() => Read();

    private void Read()
    {
        Form.focus_ = pages_.Current;
        known_.Clear();
        foreach (var skill in Bowl.toppingSkill_)
        {
            known_.Add(new(skill.name_, skill.GetExplain() + (skill.IsRallyOK() ? LT("<br><co=2b3974>大会にも効果を発揮します</co>") : ""), skill));
        }
        var pairs = new Vector<object[]>();
        foreach (var combo in Hub.toppingComboList_)
        {
            combo.GetCheckList(Bowl.topping_, pairs);
        }
        known_.AddRange(pairs.Select(pair => Read((ToppingCombo)pair[0], (ToppingMaterial)pair[1], (ToppingMaterial)pair[2], ((int[])pair[3])[0])));
        rows_.Reset();
        rows_.Count = known_.Count;
    }

    /// <param name="times">How often it lies in the bowl.</param>
    private static Row Read(ToppingCombo combo, ToppingMaterial first, ToppingMaterial second, int times)
    {
        var gains = combo.param_.Select((gain, i) => (gain, i)).Where(taste => taste.gain != 0).Select(taste => $"{LT(ToppingFigures.Tastes[taste.i].Name)} +{taste.gain * times}");
        return new(combo.name_, $"{LT(first.name_)} + {LT(second.name_)}<br>{string.Join("  ", gains)}", null, first, second);
    }

    protected override void Update()
    {
        if (pages_.Turn(list.Count))
        {
            Read();
        }
        rows_.Move(known_.Count);
        if (Back)
        {
            Close();
        }
    }

    protected override void Draw(Graphics g)
    {
        const string TITLE = "トッピングのスキル";
        var page = Window(g, TITLE);
        page.Pages(pages_, TITLE);
        page.Top(18, out page).Centred(Bowl.name_, letters: Letters.Bold);
        var explanation = page.Bottom(EXPLANATION, out page);
        var paper = page.Inset(0, 0, 0, 4).Paper();
        if (known_.Count == 0)
        {
            paper.CentredLines("発動中のスキルは<br>ありません", Palette.Sumi[1]);
            return;
        }
        foreach (var row in paper.Rows(rows_, ROW))
        {
            DrawRow(row.Ground(), known_[row.Index], row.IsChosen);
        }
        explanation.Plate(Palette.Hinoki[1], Palette.Hinoki[4]);
        explanation.Inset(5, 3, 5, 3).CentredLines(known_[rows_.Shown].Explanation);
    }

    private static void DrawRow(Area line, Row row, bool isChosen)
    {
        row.Skill?.DrawIcon(line.G, line.X + 2, line.Y + 2);
        if (row is { First: { } first, Second: { } second })
        {
            line.Left(20).Icon(Icon.Heart);
            second.DrawIcon(line.G, line.X + line.Width - 24, line.Y);
            first.DrawIcon(line.G, line.X + line.Width - 48, line.Y);
        }
        line.Inset(24, 0, row.Skill == null ? 50 : 0, 0).Text(row.Name, letters: isChosen ? Letters.Bold : null);
    }
}
