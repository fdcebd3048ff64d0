namespace form;

/// <summary>Items used on a clerk: several at once if the player likes, or a new name.</summary>
public partial class SubForm2
{
    private const int CLERK_NAME_LENGTH = 12;

    /// <summary>Frames that the item still sparkles over the clerk.</summary>
    private int sparkle_;

    /// <summary>All clerks, to choose who gets the item.</summary>
    public static SubForm2 CreateUseItemClerkList(ItemData item) => new(TYPE_CLERK_LIST) { mode_ = CLERK_LIST_ALL, item_ = item };

    public static SubForm2 CreateClerkUseItem(Clerk clerk, ItemData item) => CreateClerkUseItem([new(clerk)], 0, item);

    private static SubForm2 CreateClerkUseItem(List<ClerkRow> clerks, int index, ItemData item) =>
        new(TYPE_CLERK_DETAIL) { clerkRows_ = clerks, focus_ = index, item_ = item, selectX_ = 1 };

    private bool IsRename => item_.subType_ == ItemData.OTHER_TYPE_NAME_CHANGE && item_.mainType_ == ItemData.MAIN_TYPE_OTHER;

    private void ProClerkItem(Clerk clerk)
    {
        sparkle_ = Math.Max(sparkle_ - 1, 0);
        selectX_ = ChangeNumber(selectX_, IsRename ? 1 : item_.GetNum());
        if (item_.GetNum() < 1 && sparkle_ == 0 || IsPushBack)
        {
            Pop();
        }
        else if (!IsPushSelect || sparkle_ > 0)
        {
            return;
        }
        else if (IsRename)
        {
            new MainPanel("店員の名前", clerk.name_, CLERK_NAME_LENGTH).Show(name => Rename(clerk, name));
        }
        else if (!Helps(clerk))
        {
            Push("これ以上強化できません");
        }
        else if (item_.subType_ == ItemData.CLERK_TYPE_PARAM_UP)
        {
            Push(CreateUseItemClerkEvent(item_, selectX_, clerk, true, 0, 0));
            selectX_ = 1;
        }
        else
        {
            Teach(clerk);
        }
    }

    /// <param name="name">Null if the player went back.</param>
    private void Rename(Clerk clerk, string name)
    {
        if (name != null && name != clerk.name_)
        {
            clerk.name_ = name;
            item_.Add(-1);
        }
    }

    /// <summary>Whether the clerk can get any better by the item.</summary>
    private bool Helps(Clerk clerk) => item_.subType_ switch
    {
        ItemData.CLERK_TYPE_PARAM_UP => Enumerable.Range(0, Clerk.PARAM_LENGTH + 1)
            .Any(param => item_.CheckClerkParamUp(param) && clerk.GetAddParam(param) < item_.clerkLimit_),
        ItemData.CLERK_TYPE_SKILL_UP => clerk.GetPeculiarSkill() != null && !clerk.IsPeculiarSkillLvMax(),
        _ => clerk.GetMaster() != null && !clerk.IsLvMax(),
    };

    /// <summary>Uses the items one by one, as long as they help.</summary>
    private void Teach(Clerk clerk)
    {
        for (; selectX_ > 0 && Helps(clerk); selectX_--)
        {
            item_.Add(-1);
            if (item_.subType_ == ItemData.CLERK_TYPE_SKILL_UP)
            {
                clerk.AddSkill(clerk.peculiarSkill_);
            }
            else
            {
                clerk.AddBaseExp(item_.subType_ == ItemData.CLERK_TYPE_EXP
                    ? Lib.GetRatioValue(item_.effectValue_, 80, 120) + 100 : (int)clerk.GetLvExp(clerk.GetLv() + 1, clerk.GetMasterNum()));
            }
        }
        (selectX_, sparkle_) = (1, apdat_.GetEffectMaxFrame(RESEFFECT_SEB_GET_EFFECT));
        apdat_.PlaySe(RESSND_SE_KIRAN);
    }

    /// <summary>The button that uses the items, and how many.</summary>
    private void DrawClerkItem(Graphics g, int y)
    {
        item_.DrawIcon(g, 20, y - 3);
        apdat_.DrawNumImage(g, RESCOM_SEB_NUM_YELLOW_2, item_.GetNum(), 64, y + 6, 0, Graphics.ANCHOR_RIGHT);
        DrawSelectBox(
            g, IsRename ? "使用する" : LT("<0>個使用", selectX_), 138, y, 96, Graphics.ANCHOR_CENTER, item_.GetNum() > 0, true, Click());
        if (!IsRename && item_.GetNum() > 1)
        {
            DrawLRArrow(g, 80, y + 9, 118);
        }
        if (sparkle_ > 0)
        {
            apdat_.DrawEffect(g, 61, 62, RESEFFECT_SEB_GET_EFFECT, apdat_.GetEffectMaxFrame(RESEFFECT_SEB_GET_EFFECT) - sparkle_);
        }
    }
}
