using data;
using game;
using main;
using Noren.Content;
using Noren.Content.Tables;
using zanvo.vexa.io;
using zanvo.vexa.ui;

namespace Noren.Tests;

/// <summary>Ten bowls as a player may make them, from the game's own tables and pictures.</summary>
internal sealed class BowlSheet : IDisposable
{
    public const int HEIGHT = 5 * ROW;

    private const int ROW = 84;

    private static readonly AppData hub = AppData.GetInstance();

    private readonly HubState before = new();
    private readonly Library library = new(Workshop.Find(), new Results());
    private readonly (Bowl Bowl, RamenRecipe Recipe)[] dishes;

    public BowlSheet()
    {
        foreach (string table in (string[])["Bowl", "ToppingMaterial", "RamenSkill"])
        {
            DataTables.All.First(entry => entry.Name == table).Load(hub, table, [.. library[table].Rows.Select(row => row.Line)]);
        }
        RecordStore.SetResourceFiles(AppData.RSFILENAMESS[1]);
        hub.resBowl_ = Load(AppData.RES_BOWL);
        hub.resTopping_ = Load(AppData.RES_TOPPING);
        dishes =
        [
            Dish("plain", [10, 0, 90, 0], 2, ("nori", 70, 18), ("chashu", 26, 24), ("chashu", 38, 28), ("egg", 64, 30), ("leek", 44, 36)),
            Dish("lotus", [95, 0, 0, 5], 1, ("nori", 68, 18), ("chicken-ham", 26, 26), ("menma", 46, 26), ("plum", 62, 32), ("leek", 40, 36)),
            Dish("mountain", [10, 0, 60, 30], 3, ("sprouts", 42, 24), ("pork-belly", 64, 28), ("corn", 26, 32), ("butter", 40, 30), ("leek", 54, 38)),
            Dish("dragon", [0, 20, 0, 80], 0, ("nori", 70, 18), ("wood-ear", 46, 24), ("chashu", 26, 28), ("ajitama-gold", 62, 32), ("leek", 42, 38)),
            Dish("plate", [100, 0, 0, 0], 4, ("bacon", 30, 26), ("fried-tofu", 58, 26), ("egg", 44, 32), ("leek", 62, 36)),
            Dish("pair", [10, 0, 90, 0], 4, ("nori", 66, 18), ("chashu", 30, 26), ("menma", 50, 34)),
            Dish("glass", [95, 0, 5, 0], 1, ("tomato", 60, 26), ("shrimp", 28, 28), ("egg", 46, 34)),
            Dish("plain", [0, 100, 0, 0], 2, ("chilli-thread", 44, 24), ("cabbage", 26, 30), ("spinach", 62, 30), ("egg", 44, 38)),
            Dish("lotus", [40, 0, 0, 60], 2, ("oyster", 44, 22), ("scallop", 26, 28), ("spinach", 64, 28), ("roe", 44, 36)),
            Dish("mountain", [0, 0, 40, 60], 4, ("cheese", 44, 24), ("fried-chicken", 26, 28), ("croquette", 62, 28), ("chick", 44, 38)),
        ];
    }

    public void Draw(Graphics g)
    {
        g.FillRect(0, 0, 240, HEIGHT, AppData.COLOR_FONT_WHITE);
        for (int i = 0; i < dishes.Length; i++)
        {
            var (bowl, recipe) = dishes[i];
            recipe.Draw(g, 60 + 120 * (i % 2), ROW * (i / 2 + 1) - 6, [bowl, bowl, bowl, bowl]);
        }
    }

    public void Dispose()
    {
        hub.resBowl_.Dispose();
        hub.resTopping_.Dispose();
        before.Dispose();
    }

    private static ResourceManager Load(int record)
    {
        var set = new ResourceManager();
        set.Load(1, record, 0);
        return set;
    }

    private (Bowl, RamenRecipe) Dish(string bowl, int[] color, int thickness, params (string Key, int X, int Y)[] toppings)
    {
        var row = hub.bowlList_[Find("Bowl", bowl)];
        var recipe = new RamenRecipe(new NoodlesRecipe { thickType_ = thickness }, new SoupRecipe { color_ = color }) { mainType_ = row.type_ };
        foreach (var (key, x, y) in toppings)
        {
            recipe.AddTopping(new RamenRecipe.Topping(Find("ToppingMaterial", key), x, y, 0, 1, 1));
        }
        return (row, recipe);
    }

    private int Find(string table, string key) => library[table].Rows.First(row => row.Key == key).Number;
}
