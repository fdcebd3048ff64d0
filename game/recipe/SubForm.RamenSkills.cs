/*
 * Pages through bowls and lists for each the skills in toppingSkill_ and, below a heading, the
 * topping pairs that the combos find in it. ChangeRamenMoveSkillList builds both lists for the
 * bowl at focus_ and has to run again whenever focus_ changes, which ProRamenMoveSkill sees to.
 * Rows are numbered through skills, heading and pairs, and SkillRows, GetPairing and the drawing
 * share that numbering.
 */
namespace form;

/// <summary>The skills that a bowl's toppings wake, and the toppings that go together.</summary>
public partial class SubForm
{
    internal static readonly Screen ramenSkillsScreen_ = new Screen<SubForm>(TYPE_RAMEN_MOVE_SKILL)
    {
        Init = form => form.ChangeRamenMoveSkillList(), Update = form => form.ProRamenMoveSkill(), Draw = (form, g) => form.DrawRamenMoveSkill(g),
    };

    /// <summary>The bowls that can be looked through. The form ends with the one that was seen last as its focus.</summary>
    private List<RamenRecipe> skilledRamen_;

    private List<RamenSkill> skills_;

    /// <summary>Pairs of toppings, below the skills and a heading: {pairing, topping, topping, int[] {times met}}.</summary>
    private Vector<object[]> toppingPairs_;

    public static SubForm CreateRamenMoveSkill(List<RamenRecipe> list, int focus) => new(TYPE_RAMEN_MOVE_SKILL)
    {
        skilledRamen_ = list, focus_ = focus,
    };

    public static SubForm CreateRamenMoveSkill(RamenRecipe recipe) => CreateRamenMoveSkill([recipe], 0);

    /// <summary>
    /// The heading counts as a row, but only if there are pairs. With 2 skills and 3 pairs there
    /// are 6 rows: 0 and 1 are skills, 2 is the heading, 3 to 5 are pairs.
    /// </summary>
    private int SkillRows => skills_.Count + (toppingPairs_.IsEmpty() ? 0 : 1 + toppingPairs_.Size());

    private void ChangeRamenMoveSkillList()
    {
        var recipe = skilledRamen_[focus_];
        (skills_, toppingPairs_, select_) = ([.. recipe.toppingSkill_], new(), 0);
        // The combos all put their pairs into the one toppingPairs_, which is why it is replaced
        // by an empty one before the loop.
        foreach (var combo in apdat_.toppingComboList_)
        {
            combo.GetCheckList(recipe.topping_, toppingPairs_);
        }
        ResetSlipCameraValue();
    }

    private bool ProRamenMoveSkill()
    {
        formMan_.DrawAllForms();
        int shown = focus_;
        TurnPage(skilledRamen_.Count);
        // Rebuilt only when the page has turned, as rebuilding puts select_ back to 0.
        if (shown != focus_)
        {
            ChangeRamenMoveSkillList();
        }
        SlipScrollControl(SkillRows, 6, 19);
        if (IsPushBack)
        {
            Pop();
        }
        return true;
    }

    private void DrawRamenMoveSkill(Graphics g)
    {
        DrawWindow(g, 222, 211, 0, WINDOW_OFFSET_Y, "ﾄｯﾋﾟﾝｸﾞで発生したｽｷﾙ", focus_, skilledRamen_.Count);
        TextLayout.Draw(
            g, skilledRamen_[focus_].name_, 6, 22, 210, 14, AppData.COLOR_FONT_BLACK, 0, Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE, false);
        apdat_.DrawBox(g, 9, 38, 204, 121);
        if (SkillRows == 0)
        {
            TextLayout.Draw(
                g, "発動中のスキルは<br>ありません", 13, 42, 196, 113, AppData.COLOR_FONT_BLACK, 4,
                Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE, false);
            return;
        }
        foreach (var (i, top) in DrawRows(g, 12, 41, 194, 115, 19, SkillRows, 6))
        {
            // Without pairs the rows end before this number, so the heading doesn't come up alone.
            if (i == skills_.Count)
            {
                g.FillRect(12, top + 2, 194, 15, Palette.Indigo[2]);
                DrawSkillText(g, "トッピング相性", top, AppData.COLOR_FONT_WHITE);
                continue;
            }
            DrawRow(g, 12, top - 1, 194, i, 18);
            if (i < skills_.Count)
            {
                skills_[i].DrawIcon(g, 14, top + 1);
            }
            DrawSkillText(g, i < skills_.Count ? skills_[i].name_ : GetPairing(i).name_, top, AppData.COLOR_FONT_BLACK);
        }
        apdat_.DrawBox(g, 9, 161, 204, 44);
        DrawSkillExplain(g);
    }

    /// <summary>
    /// Takes off the skills and the heading: with 2 skills, row 3 is pair 0. Valid only for rows
    /// below the heading.
    /// </summary>
    private ToppingCombo GetPairing(int row) => (ToppingCombo)toppingPairs_.Get(row - skills_.Count - 1)[0];

    private static void DrawSkillText(Graphics g, string text, int y, int color) => TextLayout.Draw(
        g, text, 34, y + 3, 168, 13, color, 0, Graphics.ANCHOR_LEFT | Graphics.ANCHOR_MIDDLE, false);

    private void DrawSkillExplain(Graphics g)
    {
        // With the heading marked, select_ equals skills_.Count, neither branch runs and the box
        // stays empty.
        if (select_ < skills_.Count)
        {
            string text = skills_[select_].GetExplain() + (skills_[select_].IsRallyOK() ? LT("<br><co=2b3974>大会にも効果を発揮します</co>") : "");
            TextLayout.Draw(g, text, 13, 164, 196, 38, AppData.COLOR_FONT_BLACK, 2, Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE, false);
        }
        else if (select_ > skills_.Count)
        {
            object[] pair = toppingPairs_.Get(select_ - skills_.Count - 1);
            string names = $"{LT(((ToppingMaterial)pair[1]).name_)} + {LT(((ToppingMaterial)pair[2]).name_)}";
            TextLayout.Draw(g, names, 13, 164, 196, 14, AppData.COLOR_FONT_BLACK, 0, Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE, false);
            int[] bonus = GetPairing(select_).param_;
            for (int i = 0; i < bonus.Length; i++)
            {
                int x = 16 + 49 * i;
                apdat_.resWindow_.DrawSeb(g, x, 182, RESWINDOW_SEB_RA_MEN_STATE_ICON, i);
                // The bonus counts once for each time the pair is met: 3 with 2 times gives 6.
                DrawGain(g, x + 14, 182, 34, 16, bonus[i] * ((int[])pair[3])[0]);
            }
        }
    }
}
