namespace form;

/// <summary>What a clerk has learned. Two of the skills work, besides one that is his own.</summary>
/// <param name="place">The place whose skill is changed at first.</param>
internal sealed class SkillsScreen(Clerk clerk, int place = 0, int type = SubForm.TYPE_SKILL_LIST) : Screen(type)
{
    private const int ROW = 36, PLACES = 2, PLACE = 40;

    private readonly Choice places_ = new(PLACES) { Current = place, ChoosesFirst = true }, skills_ = new();
    private Skill[] listed_ = [];

    /// <summary>A learned skill with what it does at its level.</summary>
    private sealed record Skill(int Number, ClerkSkill Data, string Level, string Explanation);

    protected override void Begin()
    {
        listed_ = [.. clerk.learnSkill_.Select(learned => new Skill(learned[0], Hub.clerkSkillList_[learned[0]], $"Lv {learned[1] + 1}", Hub.clerkSkillList_[learned[0]].GetExplain(learned[1])))];
        Focus = skills_;
    }

    protected override void Update()
    {
        if (listed_.Length == 0)
        {
            Close();
            Say("まだスキルが<br>ありません");
            return;
        }
        places_.Move(PLACES);
        skills_.Move(listed_.Length);
        if (skills_.IsPressed)
        {
            Set(listed_[skills_.Current]);
        }
        else if (places_.IsPressed)
        {
            Focus = skills_;
        }
        else if (Back)
        {
            Close();
        }
    }

    private void Set(Skill skill)
    {
        if (clerk.UsesSkill(skill.Number))
        {
            Say(LT("<0>は<br>セットされています", LT(skill.Data.name_)));
            return;
        }
        clerk.UseSkill(places_.Current, skill.Number);
        Hub.PlaySe(RESSND_SE_KIRAN);
    }

    protected override void Draw(Graphics g)
    {
        var page = Window(g, "店員スキル");
        var places = page.Top(PLACE, out page);
        for (int i = 0; i < PLACES; i++)
        {
            var face = places.Column(i, PLACES).Item(places_, i).Tag();
            var used = clerk.GetSkill(i);
            face.Top(12).Text(used == null ? "あいています" : "使うスキル", color: Palette.Cedar[1], letters: Letters.Small);
            face.Inset(0, 12, 0, 0).Centred(used?.name_ ?? "スキルをえらぶ", letters: Letters.Bold);
            places.Column(i, PLACES).Item(places_, i).Touch();
        }
        foreach (var row in page.Inset(0, 5, 0, 0).Paper().Rows(skills_, ROW))
        {
            var skill = listed_[row.Index];
            var line = row.Ground();
            var mark = line.Left(20, out line).Left(17);
            if (clerk.UsesSkill(skill.Number))
            {
                mark.Icon(Icon.Tick);
            }
            line.Top(line.Height / 2, out line).Text(skill.Data.name_, letters: Letters.Bold).Text(skill.Level, Graphics.ANCHOR_RIGHT, letters: Letters.Figures);
            line.Text(skill.Explanation, color: Palette.Sumi[1]);
        }
    }
}
