/*
 * Lets the player choose a ready set of toppings for a bowl, without changing the bowl itself. The
 * first screen lists the skills that have sets and opens the second one, which it keeps in
 * dialog_. A valid choice there is stored in object_ as the skill's id and the number of the set;
 * the first screen finds it in its next update, takes it over as its own object_ and closes too.
 * Whoever opened the first screen reads the result from there.
 */
namespace form;

/// <summary>The known sets of toppings that wake a skill, laid on a bowl in one go. First comes the list of skills, then the sets of one.</summary>
public partial class SubForm2
{
    private const int SKILL_STEP = 22, SKILLS_IN_VIEW = 5, SET_STEP = 26, SETS_IN_VIEW = 4;

    internal static readonly Screen toppingSkillsScreen_ = new Screen<SubForm2>(TYPE_MATOMETE_TOPPING)
    {
        Init = form => form.InitMatometeTopping(), Update = form => form.ProMatometeTopping(), Draw = (form, g) => form.DrawMatometeTopping(g),
    };

    internal static readonly Screen toppingSetsScreen_ = new Screen<SubForm2>(TYPE_MATOMETE_LIST)
    {
        Init = form => form.ListSets(), Update = form => form.ProMatometeList(), Draw = (form, g) => form.DrawMatometeList(g),
    };

    /// <summary>
    /// The skill whose sets are listed; used by the second screen only, and needed before its Init
    /// runs ListSets.
    /// </summary>
    public RamenSkill ramenSkill_;

    private List<RamenSkill> knownSkills_;
    /// <summary>
    /// Has the same order as moves_ of the skill. Don't sort or filter it, since the index of the
    /// chosen row is returned as the number of the set.
    /// </summary>
    private List<ToppingSet> sets_;

    /// <summary>The toppings of a set, each with its number, and whether there are enough of it.</summary>
    private sealed record ToppingSet((ToppingMaterial Topping, int Num, bool Enough)[] Parts, int Size);

    /// <summary>It ends with the chosen set as its <see cref="SubForm.object_"/>: int[] {skill, number of its set}, or null.</summary>
    public static SubForm2 CreateMatometeTopping(RamenRecipe recipe) => new(TYPE_MATOMETE_TOPPING) { ramenRecipe_ = recipe };

    public static SubForm2 CreateMatometeList(RamenSkill skill, RamenRecipe recipe) =>
        new(TYPE_MATOMETE_LIST) { ramenSkill_ = skill, ramenRecipe_ = recipe };

    /// <summary>
    /// A skill without any set in moves_ isn't listed, so the second screen has at least one row.
    /// </summary>
    private void InitMatometeTopping() => knownSkills_ = [.. apdat_.ramenSkillList_.Where(skill => !skill.moves_.IsEmpty())];

    private bool ProMatometeTopping()
    {
        formMan_.DrawAllForms();
        // Filled only when a set was chosen. If the list was left with the back key, object_ is
        // null and the player can pick another skill.
        if (dialog_?.object_ != null)
        {
            object_ = dialog_.object_;
            Pop();
            return true;
        }
        SlipScrollControl(knownSkills_.Count, SKILLS_IN_VIEW, SKILL_STEP);
        if (IsPushSelect && select_ < knownSkills_.Count)
        {
            // Stored as well as pushed, because the result is read from it after it has closed.
            dialog_ = CreateMatometeList(knownSkills_[select_], ramenRecipe_);
            Push(dialog_);
        }
        else if (IsPushBack)
        {
            Pop();
        }
        return true;
    }

    /// <summary>
    /// A set is an array of indices into toppingList_, in which a topping may be repeated. {3, 3,
    /// 5} becomes topping 3 twice and topping 5 once, with Size 3; if only one piece of topping 3
    /// is in stock, that part isn't Enough. The groups keep the order in which the toppings first
    /// appear.
    /// </summary>
    private void ListSets() => sets_ = [.. ramenSkill_.moves_.Select(set => new ToppingSet(
        [.. set.GroupBy(topping => topping).Select(part => (apdat_.toppingList_[part.Key], part.Count(), apdat_.toppingList_[part.Key].GetNum() >= part.Count()))],
        set.Length))];

    private bool ProMatometeList()
    {
        formMan_.DrawAllForms();
        SlipScrollControl(sets_.Count, SETS_IN_VIEW, SET_STEP);
        if (IsPushSelect && select_ < sets_.Count)
        {
            Choose(sets_[select_]);
        }
        else if (IsPushBack)
        {
            Pop();
        }
        return true;
    }

    private void Choose(ToppingSet set)
    {
        // If all parts are there, Find returns a default tuple whose Topping is null, and the
        // pattern doesn't match. Otherwise the first missing one is named.
        if (Array.Find(set.Parts, part => !part.Enough).Topping is { } missing)
        {
            Push(LT("<0>が<br>たりません", missing.GetName()));
        }
        else if (ramenRecipe_.GetToppingRestNum() < set.Size)
        {
            Push("トッピング最大数を<br>超えてしまいます");
        }
        else
        {
            // Only the choice is returned; no topping is used up here.
            object_ = new[] { ramenSkill_.id_, select_ };
            Pop();
        }
    }

    private void DrawMatometeTopping(Graphics g)
    {
        // Draws nothing unless the form is active; the list of sets opened from here uses the same
        // window.
        if (!Active())
        {
            return;
        }
        DrawToppingWindow(g, ramenRecipe_.name_);
        // Returns early, as the explanation below needs a chosen skill.
        if (knownSkills_.Count == 0)
        {
            DrawMiddle(g, "発動中のスキルは<br>ありません", 9, 60, 204, 50, AppData.COLOR_FONT_BLACK, 6);
            return;
        }
        foreach (var (row, top) in DrawRows(g, 11, 42, 196, SKILLS_IN_VIEW * SKILL_STEP, SKILL_STEP, knownSkills_.Count, SKILLS_IN_VIEW))
        {
            DrawRow(g, 11, top, 196, row);
            var skill = knownSkills_[row];
            skill.DrawIcon(g, 15, top + 2);
            TextLayout.Draw(g, skill.name_, 37, top + 4, 118, 14, AppData.COLOR_FONT_BLACK, 0, Graphics.ANCHOR_MIDDLE, false);
            // Marks skills that the bowl already has.
            if (ramenRecipe_.toppingSkill_.Contains(skill))
            {
                g.DrawString2("発動中", 203, top + 5, Graphics.ANCHOR_RIGHT, AppData.COLOR_FONT_BLUE);
            }
        }
        DrawSkillExplanation(g, knownSkills_[select_]);
    }

    private void DrawMatometeList(Graphics g)
    {
        DrawToppingWindow(g, ramenSkill_.name_);
        foreach (var (row, top) in DrawRows(g, 11, 42, 196, SETS_IN_VIEW * SET_STEP, SET_STEP, sets_.Count, SETS_IN_VIEW))
        {
            DrawRow(g, 11, top, 196, row, SET_STEP - 2);
            DrawSet(g, sets_[row], 13, top);
        }
        DrawSkillExplanation(g, ramenSkill_);
    }

    private void DrawToppingWindow(Graphics g, string title)
    {
        DrawWindow(g, 222, 202, 0, WINDOW_OFFSET_Y, "まとめてトッピング");
        DrawMiddle(g, title, 9, 22, 204, 15, AppData.COLOR_FONT_BLACK);
        apdat_.DrawBox(g, 9, 38, 204, 117);
        apdat_.DrawBox(g, 9, 157, 204, 38);
    }

    private static void DrawSkillExplanation(Graphics g, RamenSkill skill)
    {
        // A skill that also counts in the contest leaves the lower half of the box for that note:
        // 18 pixels for the text instead of 34.
        DrawMiddle(g, skill.GetExplain(), 13, 159, 196, skill.IsRallyOK() ? 18 : 34, AppData.COLOR_FONT_BLACK);
        if (skill.IsRallyOK())
        {
            DrawMiddle(g, "大会にも効果を発揮します", 13, 176, 196, 16, AppData.COLOR_FONT_BLUE);
        }
    }

    /// <summary>Equal toppings are drawn once, with their number; what there isn't enough of is pale.</summary>
    private void DrawSet(Graphics g, ToppingSet set, int x, int y)
    {
        // A set that doesn't fit on the bowl is pale as a whole, while one that fits is pale only
        // in the parts that are missing. These are the two tests of Choose.
        bool fits = ramenRecipe_.GetToppingRestNum() >= set.Size;
        foreach (var (topping, num, enough) in set.Parts)
        {
            Lib.SetAlpha(g, fits && enough ? 255 : 100);
            apdat_.resWindow_.DrawSeb(g, x, y + 1, RESWINDOW_SEB_SOUP_MATERIAL_BASE);
            topping.DrawIcon(g, x, y + 1);
            if (num > 1)
            {
                apdat_.DrawNumImage(g, RESCOM_SEB_NUM_BLUE, num, x + 25, y + 14, 0, Graphics.ANCHOR_RIGHT);
            }
            x += 32;
        }
        // The alpha would otherwise carry over to whatever is drawn next.
        Lib.ClearAlpha(g);
    }
}
