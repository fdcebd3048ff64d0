namespace form;

/// <summary>Items used on a clerk: several at once if the player likes, or a new name.</summary>
internal abstract partial class ClerkPageScreen
{
    private const int NAME_LENGTH = 12;

    /// <summary>Experience comes in parts of a hundred and whatever chance adds to the item's own.</summary>
    private const int EXPERIENCE = 100;

    private void Use(Clerk clerk, ItemData? item)
    {
        if (item == null)
        {
            return;
        }
        if (item.GetNum() < 1 && item.stockFlag_ != 0)
        {
            Say("今は売っていません");
        }
        else if (item.GetNum() < 1)
        {
            Ask(LT("<0>がありません<br>買いにいきますか", LT(item.GetName())), () => Show(new ItemsScreen(isShop: true, wanted: item), _ => Refresh()));
        }
        else if (item.IsRenamer())
        {
            Show(new MainPanel("店員の名前", clerk.name_, NAME_LENGTH, name => Rename(clerk, item, name)));
        }
        else if (!ClerkItems.Helps(item, clerk))
        {
            Say(item.subType_ != ItemData.CLERK_TYPE_PARAM_UP && clerk.GetMaster() == null ? "まず師匠が必要です" : "これ以上強化できません");
        }
        else if (CountUseful(clerk, item) > 1)
        {
            AskNumber(LT(item.GetName()), () => CountUseful(clerk, item), count => Train(clerk, item, count));
        }
        else
        {
            Train(clerk, item, 1);
        }
    }

    private static int CountUseful(Clerk clerk, ItemData item) =>
        item.subType_ == ItemData.CLERK_TYPE_PARAM_UP ? Math.Min(item.GetNum(), Training.GetMost(item, clerk)) : item.GetNum();

    private void Rename(Clerk clerk, ItemData brush, string name)
    {
        if (name != clerk.name_)
        {
            clerk.name_ = name;
            brush.Add(-1);
            Refresh();
        }
    }

    private void Train(Clerk clerk, ItemData item, int count)
    {
        if (item.subType_ == ItemData.CLERK_TYPE_PARAM_UP)
        {
            Show(new TrainingScreen(item, count, clerk, takes: true), _ => Refresh());
            return;
        }
        for (; count > 0 && ClerkItems.Helps(item, clerk); count--)
        {
            item.Add(-1);
            Teach(clerk, item);
        }
        Hub.PlaySe(RESSND_SE_KIRAN);
        Refresh();
    }

    private static void Teach(Clerk clerk, ItemData item)
    {
        switch (item.subType_)
        {
            case ItemData.CLERK_TYPE_SKILL_UP:
                clerk.AddSkill(clerk.peculiarSkill_);
                break;
            case ItemData.CLERK_TYPE_EXP:
                clerk.AddBaseExp(Lib.GetRatioValue(item.effectValue_, 80, 120) + EXPERIENCE);
                break;
            default:
                clerk.AddBaseExp((int)clerk.GetLvExp(clerk.GetLv() + 1, clerk.GetMasterNum()));
                break;
        }
    }
}
