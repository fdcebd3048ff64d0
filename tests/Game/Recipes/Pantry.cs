using data;
using game;
using main;
using Noren.Host;

namespace Noren.Tests;

/// <summary>A few rows of the tables about food, made by hand, and a player with no past.</summary>
internal sealed class Pantry : IDisposable
{
    public static readonly AppData Hub = AppData.GetInstance();

    private readonly HeadlessHost host = HeadlessHost.Install();
    private readonly HubState before = new();

    public readonly Player Player = new() { getClearRegionNumTmp_ = 0 };

    public Pantry()
    {
        Hub.player_ = Player;
        Hub.economyList_ = [];
        Hub.itemList_ = [];
        Hub.customList_ = [new() { upPoint_ = 3 }, new() { upPoint_ = 12 }, new() { upPoint_ = 10 }, new() { upPoint_ = 4 }];
        Hub.soupBoilTimeList_ = [new() { time_ = [0.5f, 1.2f, 1, 0, -0.3f, -0.5f] }];
        Hub.soupMaterialList_ = Rows(
            Soup("醤油", soy: 100, kind: 4), Soup("鶏ガラ", soy: 20, kind: 2), Soup("昆布", soy: 0, kind: 3), Soup("水", soy: 0, kind: 0));
        Hub.noodlesMaterialList_ = Rows(
            Flour(flavor: 10, hitRate: 50),
            new NoodlesMaterial { type_ = 1, brineShape_ = 2, brineGetPoint_ = [10, 10], defParam_ = Levels(0, 5, 45, 0) },
            Flour(flavor: 0, hitRate: 0));
        Hub.instandNoodlesList_ = Rows(
            new InstantNoodles { name_ = "製麺所の麺", salePrice_ = 60, costPrice_ = 15, stamina_ = 1, thickType_ = 2 });
        Hub.instantSoupList_ = Rows(new InstantSoup
        {
            name_ = "業務用醤油", salePrice_ = 50, costPrice_ = 15, stamina_ = 2, colorType_ = 2, param_ = [40, 90, 90, 10, 300, 0, 0, 0],
        });
        Hub.toppingList_ = Rows(
            Topping("チャーシュー", kind: 3, skill: RamenSkill.TYPE_PRICE, points: 5),
            Topping("味玉", kind: 1, skill: RamenSkill.TYPE_GRADING, points: 3),
            Topping("ねぎ", kind: 2, skill: RamenSkill.TYPE_PRICE, points: 1),
            Topping("なると", kind: 3, skill: -1, points: 0));
        Hub.toppingComboList_ = Rows(new ToppingCombo { types_ = [[3, -1], [-1, 1]], param_ = [7, 0, 0, 2] });
        Hub.ramenSkillList_ = Rows(
            new RamenSkill { type_ = RamenSkill.TYPE_GRADING, value1_ = 5, taste_ = 0, toppingSkill_ = 1 },
            new RamenSkill { type_ = RamenSkill.TYPE_GRADING, value1_ = 9, taste_ = 0, toppingSkill_ = 3 },
            new RamenSkill { type_ = RamenSkill.TYPE_GRADING, value1_ = 99, taste_ = 1, toppingSkill_ = 3 },
            new RamenSkill { type_ = RamenSkill.TYPE_PRICE, value1_ = 20, toppingSkill_ = 5 },
            new RamenSkill { type_ = RamenSkill.TYPE_PRICE, value1_ = 15, value2_ = 5, toppingSkill_ = 5 },
            new RamenSkill { type_ = RamenSkill.TYPE_PRICE, value1_ = 50, toppingSkill_ = 6 });
        Hub.ramenNameList_ = [];
    }

    public void Dispose()
    {
        before.Dispose();
        host.Dispose();
    }

    /// <summary>A bowl of ready-made noodles and soup.</summary>
    public static RamenRecipe Bowl() => new(Hub.instandNoodlesList_[0].GetRecipe(), Hub.instantSoupList_[0].GetRecipe());

    /// <summary>Numbers the rows as the loader's tables are.</summary>
    public static T[] Rows<T>(params T[] rows) where T : BaseData
    {
        for (int i = 0; i < rows.Length; i++)
        {
            rows[i].id_ = i;
        }
        return rows;
    }

    /// <summary>Values that no level changes.</summary>
    public static int[][] Levels(params int[] values) => Array.ConvertAll(values, value => new[] { value, value });

    private static SoupMaterial Soup(string name, int soy, int kind) => new()
    {
        name_ = name, subName_ = name, lv_ = 1, firstType_ = kind, secondType_ = 7, stamina_ = 0.5f, salePriceDef_ = 30, costPriceDef_ = 20,
        defParam_ = Levels(soy, 0, 0, 0, 0, 0, 0, 45), colorType_ = 2, colorRatio_ = 3,
    };

    private static NoodlesMaterial Flour(int flavor, int hitRate) => new()
    {
        type_ = NoodlesMaterial.TYPE_WHEAT, lv_ = 1, stamina_ = 1.5f, salePriceDef_ = 40, costPriceDef_ = 20,
        defParam_ = Levels(flavor, 5, hitRate, 20),
    };

    private static ToppingMaterial Topping(string name, int kind, int skill, int points) => new()
    {
        name_ = name, attribute_ = kind, lv_ = 1, salePriceDef_ = 100, costPriceDef_ = 50, flavorDef_ = 8, charmDef_ = 6, difficultDef_ = 20,
        defParam_ = Levels(10, 0, 5, 0), ramenSkil_ = [[skill, points]],
    };
}
