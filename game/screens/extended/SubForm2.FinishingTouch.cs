namespace form;

/// <summary>Who gives a new bowl its finishing touch: for each such skill, the clerk who is best at it.</summary>
public partial class SubForm2
{
    internal static readonly Screen finishSkillScreen_ = new Screen<SubForm2>(TYPE_FINISH_SKILL_LIST)
    {
        RightKey = AppData.SOFT_NONE, Init = form => form.finishers_ = ListFinishers(), Update = form => form.ProFinishSkillList(),
        Draw = (form, g) => form.DrawFinishSkillList(g),
    };

    private List<Finisher> finishers_;

    private sealed record Finisher(Clerk Clerk, FinishSkill Skill, string Abilities, string Explanation);

    /// <summary>A later clerk comes in the place of an earlier one who has the skill, if he is at least as good at it and the abilities are higher.</summary>
    private static List<Finisher> ListFinishers()
    {
        var best = new Clerk[apdat_.finishSkillList_.Length];
        foreach (var clerk in apdat_.player_.GetAllClerk())
        {
            if (apdat_.finishSkillList_.At(clerk.finishSkill_) is { } skill)
            {
                ref var holder = ref best[clerk.finishSkill_];
                bool better = holder == null || skill.GetValue(clerk) >= skill.GetValue(holder)
                    && skill.GetParamMaxValue(clerk) > skill.GetParamMaxValue(holder);
                holder = better ? clerk : holder;
            }
        }
        return [.. best.Where(clerk => clerk != null).Select(clerk =>
        {
            var skill = apdat_.finishSkillList_[clerk.finishSkill_];
            return new Finisher(clerk, skill, skill.GetEffectParamClerk(clerk), $"{LT(skill.explain_)}<br>{skill.GetEffectParamStr()}");
        })];
    }

    /// <summary>Ends with the clerk as its <see cref="SubForm.object_"/>; null if there is nobody.</summary>
    private bool ProFinishSkillList()
    {
        formMan_.DrawAllForms();
        SlipScrollControl(finishers_.Count, CLERKS_IN_VIEW, CLERK_STEP);
        if (finishers_.Count == 0 || IsPushSelect)
        {
            object_ = finishers_.ElementAtOrDefault(select_)?.Clerk;
            Pop();
        }
        return true;
    }

    private void DrawFinishSkillList(Graphics g)
    {
        DrawWindow(g, 230, 236, 0, 0, "仕上げの選択");
        DrawMiddle(g, "各ｽｷﾙ毎に効果が一番高い店員", 8, 22, 214, 14, AppData.COLOR_FONT_BLACK);
        apdat_.DrawBox(g, 6, 38, 218, 138);
        foreach (var (row, top) in DrawRows(g, 8, 41, 211, 132, CLERK_STEP, finishers_.Count, CLERKS_IN_VIEW))
        {
            DrawFinishSkillBox(g, 9, top + 1, finishers_[row], row == select_);
            AddTouchSlipClick(g, 8, top, 211, CLERK_STEP, Tv(GameView.VALUE_SELECT, row), true);
        }
        DrawExBox(g, 6, 179, 218, 50);
        if (select_ < finishers_.Count)
        {
            DrawMiddle(g, finishers_[select_].Explanation, 10, 181, 210, 46, AppData.COLOR_FONT_BLACK, 4);
        }
    }

    private static void DrawFinishSkillBox(Graphics g, int x, int y, Finisher finisher, bool focus)
    {
        DrawClerkRow(g, x, y, 208, finisher.Clerk, focus);
        TextLayout.Draw(g, finisher.Clerk.name_, x + 27, y + 4, 72, 15, AppData.COLOR_FONT_BLACK, 0, Graphics.ANCHOR_MIDDLE, false);
        DrawMiddle(g, finisher.Abilities, x + 100, y + 4, 104, 15, AppData.COLOR_FONT_BLACK);
        g.FillRect(x + 3, y + 21, 202, 17, Palette.Cream[4]);
        DrawMiddle(g, "仕上げスキル", x + 5, y + 22, 78, 14, AppData.COLOR_FONT_BLUE);
        finisher.Skill.DrawIcon(g, x + 86, y + 22);
        TextLayout.Draw(g, finisher.Skill.name_, x + 105, y + 22, 98, 14, AppData.COLOR_FONT_BLACK, 0, Graphics.ANCHOR_MIDDLE, false);
    }
}
