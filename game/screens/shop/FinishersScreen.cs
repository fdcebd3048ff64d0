namespace form;

/// <summary>Who gives a new bowl its finishing touch: for each such skill, the clerk who is best at it. Its form ends with him as its object.</summary>
internal sealed class FinishersScreen : Screen
{
    private const int EXPLANATION = 52;

    private readonly Choice finishers_ = new() { ChoosesFirst = true };
    private Finisher[] listed_ = [];

    /// <param name="Abilities">Those that the skill needs, as he has them.</param>
    private sealed record Finisher(Member Member, FinishSkill Skill, string Abilities, string Explanation);

    public FinishersScreen() : base(SubForm.TYPE_FINISH_SKILL_LIST) => RightKey = AppData.SOFT_KETTEI;

    internal override int MainKey => 1;

    protected override Choice Selected => finishers_;

    /// <summary>A later clerk comes in the place of an earlier one who has the skill, if he is at least as good at it and the abilities are higher.</summary>
    protected override void Begin()
    {
        var best = new Clerk?[Hub.finishSkillList_.Length];
        foreach (var clerk in Hub.player_.GetAllClerk())
        {
            if (Hub.finishSkillList_.ElementAtOrDefault(clerk.finishSkill_) is { } skill)
            {
                ref var holder = ref best[clerk.finishSkill_];
                bool better = holder == null || skill.GetValue(clerk) >= skill.GetValue(holder) && skill.GetParamMaxValue(clerk) > skill.GetParamMaxValue(holder);
                holder = better ? clerk : holder;
            }
        }
        listed_ = [.. best.OfType<Clerk>().Select(Read)];
    }

    protected override void Announce() => Hub.PlaySe(RESSND_SE_PANEL_LOW);

    private static Finisher Read(Clerk clerk)
    {
        var skill = clerk.GetFinishSkill();
        return new(new(clerk), skill, skill.GetEffectParamClerk(clerk), skill.Describe(clerk));
    }

    /// <summary>Without anybody the finishing touch is passed over. The first presses were still to hurry the cook.</summary>
    protected override void Update()
    {
        finishers_.Move(listed_.Length);
        if (listed_.Length == 0 || Form.update_ >= READS && (finishers_.IsPressed || PressedSoft(AppData.SOFT_KETTEI)))
        {
            Form.object_ = listed_.ElementAtOrDefault(finishers_.Current)?.Member.Clerk;
            Close();
        }
    }

    protected override void Draw(Graphics g)
    {
        var page = Window(g, "仕上げの選択");
        page.Top(16, out page).Centred("だれに仕上げてもらいますか");
        var explanation = page.Bottom(EXPLANATION, out page);
        explanation.Plate(Palette.Hinoki[1], Palette.Hinoki[4]);
        explanation.Inset(6).CentredLines(listed_.ElementAtOrDefault(finishers_.Shown)?.Explanation ?? "");
        foreach (var row in page.Inset(0, 2, 0, 4).Paper().Rows(finishers_, ClerkRow.HEIGHT))
        {
            var finisher = listed_[row.Index];
            var line = ClerkRow.DrawHead(row.Ground(), finisher.Member);
            line.Top(line.Height / 2, out line).Text(finisher.Member.Clerk.name_, letters: Letters.Bold).Text(finisher.Abilities, Graphics.ANCHOR_RIGHT);
            finisher.Skill.DrawIcon(g, line.X, line.Y);
            line.Inset(20, 0, 0, 0).Text(finisher.Skill.name_);
        }
    }
}
