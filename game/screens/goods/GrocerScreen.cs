namespace form;

/// <summary>Marrowby's stall: flour, what soups are made of, and toppings.</summary>
/// <param name="first">One of <c>SubForm.FOOD_SHOP_TAB_</c>.</param>
internal sealed class GrocerScreen(int first = SubForm.FOOD_SHOP_TAB_NOODLE) : StallScreen(SubForm.TYPE_FOOD_SHOP, first)
{
    private const int SKILL = 34, SAMPLE = 24;

    /// <summary>The figures of a bowl to which toppings add, with the tastes after them.</summary>
    private static readonly (string Name, int Figure)[] figures_ =
    [
        ("価格", RamenRecipe.ITEM_PARAM_SALE_PRICE), ("味", RamenRecipe.ITEM_PARAM_TASTE), ("魅力", RamenRecipe.ITEM_PARAM_CHARM),
        ("難しさ", RamenRecipe.ITEM_PARAM_DIFFICULT), ("材料費", RamenRecipe.ITEM_PARAM_COST_PRICE),
    ];

    private static readonly string[] flour_ = ["風味", "コシ", "アタリ率", "ボーナス"], tastes_ = ["コク", "香り", "ボリューム", "カリスマ"];

    private readonly Written<int> level_ = new(level => $"Lv{level}"), rate_ = new(rate => $"{rate}%");

    /// <summary>Everything that he could have.</summary>
    public static IEnumerable<BaseDataExt> Goods => [.. Hub.noodlesMaterialList_, .. Hub.soupMaterialList_, .. Hub.toppingList_];

    protected override int Farewell => FixEvent.EV_MARROWBY_EXIT;

    protected override (int Sign, int Awning) Front => (1, 0);

    protected override int Keeper => RESSTALL_GROCER;

    protected override string Patter => "今朝の採れたてだよ";

    protected override string Title => "マロウビー食材店";

    protected override void Begin()
    {
        Player.EventFlagOn(Player.FLAG_FIND_MARROWBY);
        base.Begin();
    }

    /// <summary>Who can't make noodles and soups yet has no use for what goes into them.</summary>
    protected override StallTab[] ListTabs()
    {
        StallTab toppings = new("トッピング", Hub.toppingList_, WeeklyBonus.TYPE_TOPPING_SALE);
        return Player.CheckEventFlag(Player.FLAG_OPEN_S_N_CREATE)
            ? [new("製麺", [.. Hub.noodlesMaterialList_.OrderBy(good => good.type_)], WeeklyBonus.TYPE_NOODLES_SALE), new("スープ", Hub.soupMaterialList_, WeeklyBonus.TYPE_SOUP_SALE), toppings]
            : [toppings];
    }

    protected override Trade BeginTrade(bool sells) => new Groceries(sells);

    protected override string TellEmpty(int tab, bool sells) => "品物がありません";

    protected override string RemarkOn(BaseDataExt good) => $"Lv{((CookMaterial)good).lv_}";

    protected override void DrawPiece(Graphics g, int x, int y, BaseDataExt good)
    {
        const int half = 11;
        switch (good)
        {
            case NoodlesMaterial noodles:
                Pictures.DrawSeb(g, x, y, noodles.type_ == NoodlesMaterial.TYPE_WHEAT ? RESSTALL_FLOUR : RESSTALL_BRINE, noodles.Look);
                break;
            case SoupMaterial soup:
                soup.DrawIcon(g, x - half, y - half, -1);
                break;
            default:
                good.DrawIcon(g, x - half, y - half);
                break;
        }
    }

    protected override void DrawDish(Area dish, Area note, BaseDataExt good)
    {
        var material = (CookMaterial)good;
        Pictures.DrawSeb(dish.G, dish.X + dish.Width / 2, dish.Y + dish.Height / 2 + 2, RESSTALL_DISH);
        Lib.BeginDouble(dish.G, dish.X + dish.Width / 2, dish.Y + dish.Height / 2 - 2);
        material.DrawCenter(dish.G, -SAMPLE / 2, -SAMPLE / 2, SAMPLE, SAMPLE);
        Lib.EndScale(dish.G);
        var level = note.Bottom(13, out note);
        level.Left(30, out level).Text(level_.Of(material.lv_), letters: Letters.Bold);
        level.Inset(0, 4, 0, 0).Gauge(material.GetNextExpRatio());
        note.Lines(GetNote(material), color: Palette.Cedar[1], space: 2);
    }

    private static string GetNote(CookMaterial material) => material switch
    {
        SoldMaterial sold => sold.explain_,
        SoupMaterial soup => soup.explain_,
        NoodlesMaterial { type_: NoodlesMaterial.TYPE_WHEAT } => "麺の味は粉できまる。",
        _ => "麺のちぢれは水できまる。",
    };

    protected override void DrawValues(Area place, BaseDataExt good)
    {
        switch (good)
        {
            case NoodlesMaterial flour:
                for (int i = 0; i < NoodlesMaterial.PARAM_END; i++)
                {
                    int value = flour.GetParam(i);
                    ValueCell(place, i).Value(flour_[i], i == NoodlesMaterial.PARAM_STABILITY ? rate_.Of(value) : Area.Figure(value));
                }
                break;
            case SoupMaterial soup:
                for (int i = 0; i < SoupRecipe.PARAM_END; i++)
                {
                    place = DrawTaste(place, i, soup.GetParam(i));
                }
                break;
            case ToppingMaterial topping:
                DrawTopping(place, topping);
                break;
        }
    }

    /// <summary>What it adds to a bowl, its strongest taste, and the skills for which it counts.</summary>
    private static void DrawTopping(Area place, ToppingMaterial topping)
    {
        for (int i = 0; i < figures_.Length; i++)
        {
            var (name, figure) = figures_[i];
            int gain = ToppingGains.GetGain(topping, figure) * (figure == RamenRecipe.ITEM_PARAM_COST_PRICE ? -1 : 1);
            ValueCell(place, i).Value(name, gain > 0 ? Area.Gain(gain) : Area.Figure(gain), isLoss: gain < 0);
        }
        int best = 0;
        for (int taste = 1; taste < tastes_.Length; taste++)
        {
            best = topping.GetParam(taste) > topping.GetParam(best) ? taste : best;
        }
        ValueCell(place, figures_.Length).Value(tastes_[best], Area.Gain(topping.GetParam(best)));
        var skills = place.Inset(3, (figures_.Length + 1) / ColumnsOf(place) * FigureHeight, 0, 0);
        for (int type = 0; type < RamenSkill.TYPE_END; type++)
        {
            if (topping.GetSkillPoint(type) is not 0 and var points)
            {
                var skill = skills.Left(SKILL, out skills);
                Hub.resWindow_.DrawSeb(skill.G, skill.X, skill.Y + 1, RESWINDOW_SEB_RAMEN_SKILL_ICON, type);
                skill.Inset(16, 0, 0, 0).Top(FigureHeight).Text(Area.Gain(points), letters: Letters.Bold);
            }
        }
    }

    private static Area ValueCell(Area place, int index)
    {
        int columns = ColumnsOf(place);
        return place.At(0, index / columns * FigureHeight, place.Width, FigureHeight).Column(index % columns, columns);
    }

    /// <summary>A single line, all that there is in a low upright view, takes three of the figures with short names.</summary>
    private static int ColumnsOf(Area place) => place.Height < 2 * FigureHeight ? 3 : 2;
}
