namespace game;

/// <summary>Rivals' and friends' shops.</summary>
public partial class StoreInfo
{
    /// <summary>What the clerks of rivals learn, in turn.</summary>
    private static readonly int[] rivalSkills_ = [ClerkSkill.TYPE_QUICK_BOIL, ClerkSkill.TYPE_BOIL_NOODLE, ClerkSkill.TYPE_TECHNIQUE];

    /// <summary>Makes a new shop a rival's: with staff as strong as the player's rank asks for, and full pots.</summary>
    public void SetEnemyStore(EnemyStoreModel model)
    {
        int rank = apdat_.player_.GetStaminaRank();
        int[] skills = Array.ConvertAll(rivalSkills_, type => Array.FindLastIndex(apdat_.clerkSkillList_, skill => skill.type_ == type));
        for (int i = 0; i < model.clerk_.Length; i++)
        {
            var clerk = new Clerk(apdat_.clerkList_[model.clerk_[i]]);
            AddClerk(clerk, true).mainCategory_ = i % 2 == 0 ? HumanClerk.MAIN_CATEGORY_SERVICE : HumanClerk.MAIN_CATEGORY_COOKING;
            Teach(clerk, skills, rank / 10 * skills.Length);
        }
        enemyInfo_ = new EnemyStore(this, model, rank);
        SoupCharge();
    }

    /// <summary>Draws the mark of a rival's shop, which shows how strong it is.</summary>
    public void DrawRivalStoreIcon(Graphics g, int x, int y)
    {
        if (IsEnemyStore())
        {
            apdat_.resGame_.DrawSeb(g, x, y, RESGAME_SEB_STORE_ICON, enemyInfo_.GetModel().super_ == 0 ? 3 : 1);
        }
    }

    /// <summary>How many bowls a friend's shop has sold.</summary>
    public int GetFriendBuyCount()
    {
        int count = 0;
        foreach (RamenRecipe recipe in menu_)
        {
            count += IsFriendStore() ? recipe.buyCount_ : 0;
        }
        return count;
    }

    /// <summary>What can be bought of a friend: the toppings and side dishes of the shop, each as {item, {1}}.</summary>
    public Vector GetFriendBuyList()
    {
        var toppings = new SortedSet<int>();
        var dishes = new SortedSet<int>();
        foreach (RamenRecipe recipe in menu_)
        {
            foreach (RamenRecipe.Topping topping in recipe.topping_)
            {
                toppings.Add(topping.id_);
            }
        }
        foreach (CookMaterial item in sideMenu_)
        {
            (item is SideMenu ? dishes : toppings).Add(item.id_);
        }
        var list = new Vector();
        foreach (BaseData item in toppings.Select(id => (BaseData)apdat_.toppingList_[id]).Concat(dishes.Select(id => apdat_.sideMenuList_[id])))
        {
            list.AddElement(new object[] { item, new sbyte[] { 1 } });
        }
        return list;
    }

    private static void Teach(Clerk clerk, int[] skills, int lessons)
    {
        clerk.learnSkill_.Clear();
        Array.Fill(clerk.skill_, -1);
        clerk.peculiarSkill_ = -1;
        for (int i = 0; i < lessons; i++)
        {
            clerk.AddSkill(skills[i % skills.Length]);
        }
        for (int i = 0; i < clerk.learnSkill_.Size(); i++)
        {
            int skill = clerk.learnSkill_.ElementAt(i)[0];
            if (i < clerk.skill_.Length)
            {
                clerk.skill_[i] = skill;
            }
            else
            {
                clerk.peculiarSkill_ = skill;
            }
        }
    }
}
