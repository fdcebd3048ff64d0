namespace game;

/// <summary>
/// What a resident has made of his shop at a rank: layout, bowls and staff, out of the same tables that the player's are made of. Whatever is drawn
/// depends on who he is alone, so that he is the same tomorrow. Records of the same name are one: closed ones are copies.
/// </summary>
internal sealed class ResidentShop(Resident who, int rank)
{
    /// <summary>What he draws for. Numbers stay as they are: others would make everybody somebody else.</summary>
    private const int PART = 100, PART_KIND = 200, BOWL = 300, SIDE = 400, FACE = 500, BODY = 600, FAMILY = 700, GIVEN = 800, FINISH = 900, SKILL = 1000,
        DISH = 2000, DISH_STEP = 100, NOODLES = 1, MATERIAL = 10, TOPPING = 30, TURN = 50;

    /// <summary>Ranks after which he can get hold of the next rarer goods, and hires people of the next grade.</summary>
    private const int RARE_RANKS = 12, GRADE_RANKS = 10;

    /// <summary>At this rank ingredients are as good as they get.</summary>
    private const int BEST_RANK = 120;

    private const int SOUP_MAX = 8, TOPPINGS_MAX = 6;

    private RamenRecipe[]? menu_;

    private static AppData Hub => AppData.GetInstance();

    /// <summary>The best kinds of goods that he gets.</summary>
    private int Rare => rank / RARE_RANKS;

    /// <summary>Who comes from a region that isn't there yet lives elsewhere until then.</summary>
    private int Home => who.prefecture_ % Hub.prefectureList_.Length;

    /// <summary>His bowls stay as hard as he cooks them today, however much the player's toppings grow, which they are made with.</summary>
    private RamenRecipe[] Menu => menu_ ??= [.. Enumerable.Range(0, Size.menuNum_).Select(number => Cook(number).GetCopyToGo())];

    private int Hardest => Menu.Max(static bowl => bowl.GetDifficult());

    /// <summary>Shops grow quickly at first, and the largest takes its time.</summary>
    private StoreData Size
    {
        get
        {
            var sizes = Array.FindAll(Hub.storeDataList_, model => model.type_ == StoreData.TYPE_MAIN_SHOP);
            return sizes[sizes.Length * rank / (rank + 10)];
        }
    }

    /// <summary>What he can spend on a single thing.</summary>
    private int Budget => 60 * rank * rank;

    /// <summary>What he shows of himself, as every player does.</summary>
    public FriendInfo Introduce()
    {
        var info = new FriendInfo { storeName_ = MyFormBase.LT(who.shopName_), avater_ = [.. who.avatar_], prefecture_ = Home };
        foreach (var clerk in new[] { Hire(0), Hire(1) })
        {
            Array.Fill(clerk.event_, Lib.YES);
            // At a stall the bowl is as good as the one who cooks it worst.
            clerk.param_[Clerk.PARAM_COOK] = Math.Max(clerk.param_[Clerk.PARAM_COOK], Hardest);
            info.eventClerk_.Add(clerk);
        }
        for (int type = 0; type < Clerk.EVENT_LIST.Length; type++)
        {
            info.eventRecipe_.Add(Menu[type % Menu.Length]);
            info.eventBowl_.Add(ChooseBowls());
        }
        foreach (var part in Hub.carPartsList_.Where(part => part.cost_ <= Budget).OrderBy(part => part.cost_))
        {
            info.sugorokuCar_.setModel(part);
        }
        return info;
    }

    /// <summary>His shop as it stands at home.</summary>
    public NetStoreData Open()
    {
        var model = Size;
        var shop = new NetStoreData { pattern_ = Decorate(), dataModelID_ = model.id_, bowlIndex_ = ChooseBowls() };
        Array.ForEach(Menu, shop.menu_.Add);
        var known = Hub.sideMenuList_.DistinctBy(side => side.name_).Where(side => side.rare_ <= Rare).OrderBy(side => Draw(SIDE + side.id_, int.MaxValue)).ToArray();
        // Food and drinks take a machine each, and few kitchens have room for both.
        int[] kinds = [.. known.Select(side => side.mainType_).Distinct().Take(model.equip_.Count(id => id == -1))];
        var sides = known.Where(side => kinds.Contains(side.mainType_)).Take(model.sideMenuNum_).ToArray();
        Array.ForEach(sides, shop.sideMenu_.Add);
        for (int i = 0; i < model.clerkNum_; i++)
        {
            shop.clerk_.Add(new() { clerk_ = Hire(i), mainCategory_ = i % 2 == 0 ? HumanClerk.MAIN_CATEGORY_COOKING : HumanClerk.MAIN_CATEGORY_SERVICE });
        }
        shop.LayOut(model.GetModel(), Equip(model, sides));
        return shop;
    }

    /// <summary>About as strong as what a player of the rank cooks, who begins anew in each region.</summary>
    private static int GetStrength(int rank) => Math.Clamp(85 * rank * rank / (rank + 3), 30, RamenRecipe.GetMaxParam() / 2);

    private int Draw(int topic, int range)
    {
        ulong mixed = (ulong)(who.id_ + 1) * 0x9E3779B97F4A7C15 + (ulong)topic * 0xBF58476D1CE4E5B9;
        mixed = (mixed ^ mixed >> 30) * 0xBF58476D1CE4E5B9;
        mixed = (mixed ^ mixed >> 27) * 0x94D049BB133111EB;
        return (int)((mixed ^ mixed >> 31) % (ulong)Math.Max(range, 1));
    }

    private T Pick<T>(int topic, IReadOnlyList<T> choice) => choice[Draw(topic, choice.Count)];

    /// <summary>The interior that he began with, with two things that he has chosen himself.</summary>
    private int[] Decorate()
    {
        int[] pattern = [.. Hub.storePatternList_[who.patternID_].modelID_];
        for (int i = 0; i < 2; i++)
        {
            int slot = Draw(PART_KIND + i, pattern.Length), kind = Hub.storePartsList_[pattern[slot]].type_;
            pattern[slot] = Pick(PART + i, [.. Hub.storePartsList_.DistinctBy(part => part.name_).Where(part => part.type_ == kind)]).id_;
        }
        return pattern;
    }

    /// <summary>Kitchens have what they need, as good as he can pay for; then machines for what he sells beside, and what he is fond of.</summary>
    private int[] Equip(StoreData model, SideMenu[] sides)
    {
        var wishes = new Queue<int>(sides.Select(side => side.mainType_ == 0 ? StoreEquip.sideFoodModel_ : StoreEquip.sideDrinkModel_).Distinct().Select(machine => machine.id_));
        wishes.Enqueue(who.equipID_);
        return Array.ConvertAll(model.equip_, id => id == -1
            ? wishes.TryDequeue(out int wish) ? wish : -1
            : Hub.storeEquipList_.Where(other => other.type_ == Hub.storeEquipList_[id].type_ && other.price_ <= Budget).MaxBy(other => other.price_)?.id_ ?? id);
    }

    private int[] ChooseBowls() =>
        [.. Enumerable.Range(0, Bowl.TYPE_ALL).Select(type => Pick(BOWL + type, [.. Hub.bowlList_.DistinctBy(bowl => bowl.name_).Where(bowl => bowl.type_ == type)]).id_)];

    /// <summary>Every other one is a cook, the first one too, and can cook all that there is.</summary>
    private Clerk Hire(int number)
    {
        var grade = Hub.clerkCreateList_[Math.Min(rank / GRADE_RANKS, Hub.clerkCreateList_.Length - 1)];
        var face = Pick(FACE + number, Hub.clerkPartsList_);
        int body = Draw(BODY + number, grade.body_.Length), points = grade.param_[^1], ability = Math.Max(points / 2, GetStrength(rank) * 3 / 5);
        return new()
        {
            name_ = Name(number, face.gender_), imgHead_ = face.headImgID_, imgBody_ = grade.body_[body], imgArm_ = grade.arm_[body % grade.arm_.Length],
            param_ = number % 2 == 0 ? [Math.Max(ability, Hardest), points / 4, points / 4] : [points / 4, ability, points / 4],
            physicalMax_ = grade.physical_, salary_ = grade.salary_,
            finishSkill_ = Pick(FINISH + number, grade.finishSkill_), eventSkill_ = Pick(SKILL + number, grade.eventSkill_),
        };
    }

    private string Name(int number, int gender)
    {
        string family = MyFormBase.LT(Pick(FAMILY + number, NamesOf(NameData.TYPE_LAST_FULL)).name_), given = MyFormBase.LT(Pick(GIVEN + number, NamesOf(NameData.TYPE_FIRST_FULL)).name_);
        return AppData.IsJapaneseStyle() ? family + given : $"{given} {family}";

        NameData[] NamesOf(int type) =>
            Array.FindAll(Hub.nameList_, name => name.type_ == type && (name.gender_ == gender || name.gender_ == NameData.GENDER_FULL));
    }

    /// <summary>The first bowl is what he cooks best; the others are what else he can do. Each is what its name says.</summary>
    private RamenRecipe Cook(int number)
    {
        int topic = DISH + DISH_STEP * number;
        string name = who.bowls_.ElementAtOrDefault(number) ?? "";
        int kind = Array.FindIndex(SoupRecipe.MAIN_PARAM_TYPES, soup => name.Contains(SoupRecipe.PARAM_BASE_NAMES[soup]));
        int dish = Array.FindIndex(Lib.DishWords, words => Array.Exists(words, word => name.Contains(word)));
        if (kind < 0)
        {
            kind = number == 0 ? who.soupType_ : (who.soupType_ + 1 + Draw(topic, SoupRecipe.MAIN_PARAM_TYPES.Length - 1)) % SoupRecipe.MAIN_PARAM_TYPES.Length;
        }
        var noodles = Pick(topic + NOODLES, Array.FindAll(Hub.instandNoodlesList_, noodles => noodles.rare_ <= Rare)).GetRecipe();
        var bowl = new RamenRecipe(noodles, Boil(topic, kind)) { mainType_ = dish >= 0 ? dish : number == 0 ? who.mainType_ : number % Bowl.TYPE_ALL };
        bowl.name_ = name != "" ? MyFormBase.LT(name) : Naming.Join([MyFormBase.LT(bowl.soup_.GetFeatureName()), MyFormBase.LT(Bowl.TYPE_LIST[bowl.mainType_])]);
        // The toppings add the rest.
        int strength = GetStrength(rank) * (80 - 7 * number) / 100;
        for (int value = 0; value < bowl.param_.Length; value++)
        {
            bowl.param_[value] = strength * (70 + Draw(topic + value, 60)) / 100;
        }
        Garnish(bowl, topic);
        return bowl;
    }

    /// <summary>A soup of one kind: what makes the kind, and then only what leaves it that.</summary>
    private SoupRecipe Boil(int topic, int kind)
    {
        var pot = new List<SoupMaterial>();
        SoupMaterial[] known = [.. Hub.soupMaterialList_.DistinctBy(material => material.name_).Where(material => material.rare_ <= Rare)];
        var bases = Array.FindAll(known, material => material.defParam_[kind][0] > 0 && SoupRecipe.GetFeatureIndex(Taste(material)) == kind);
        pot.Add(Pick(topic + MATERIAL, bases));
        pot.Add(Pick(topic + MATERIAL, bases));
        var others = Array.FindAll(known, material => SoupRecipe.MAIN_PARAM_TYPES.All(main => main == kind || material.defParam_[main][0] * 4 <= pot[0].defParam_[kind][0]));
        for (int i = pot.Count; i < Math.Min(3 + rank / 8, SOUP_MAX); i++)
        {
            pot.Add(Pick(topic + MATERIAL + i, others));
        }
        var soup = new SoupRecipe(pot.Count) { materials_ = [.. pot.Select(material => material.id_)] };
        foreach (var material in pot)
        {
            int[] taste = Taste(material);
            for (int i = 0; i < taste.Length; i++)
            {
                soup.AddParam(i, taste[i]);
            }
            soup.AddColor(material);
        }
        soup.name_ = MyFormBase.LT("<0>スープ").Replace("<0>", Naming.Join([.. pot.Select(material => MyFormBase.LT(material.subName_)).Distinct().Take(2)]));
        return soup;
    }

    private int[] Taste(SoupMaterial material) =>
        Array.ConvertAll(material.defParam_, line => line[0] + (line[1] - line[0]) * Math.Min(rank, BEST_RANK) / BEST_RANK);

    /// <summary>Different toppings in a ring, as far from each other as they get.</summary>
    private void Garnish(RamenRecipe bowl, int topic)
    {
        var area = ToppingArea.Load(bowl.mainType_);
        var chosen = Hub.toppingList_.DistinctBy(topping => topping.name_).Where(topping => topping.rare_ <= Rare).OrderBy(topping => Draw(topic + TOPPING + 1000 * topping.id_, int.MaxValue))
            .Take(Math.Min(1 + rank / 4, TOPPINGS_MAX)).ToArray();
        double turn = Draw(topic + TURN, 360) * Math.PI / 180;
        for (int i = 0; i < chosen.Length; i++)
        {
            double angle = turn + i * 2 * Math.PI / chosen.Length;
            int x = (int)(area.Width * (0.5 + 0.32 * Math.Cos(angle))), y = (int)(area.Height * (0.5 + 0.32 * Math.Sin(angle)));
            var (footX, footY) = area.Lead(x, y) ?? (area.Width / 2, area.Height / 2);
            bowl.AddTopping(new(chosen[i].id_, footX, footY, 0, Lib.NO, Lib.NO));
        }
        bowl.UpdateToppingComboEffect();
    }
}
