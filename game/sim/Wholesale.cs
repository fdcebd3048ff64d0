#nullable enable
namespace game;

/// <summary>
/// Trading with the wholesaler: goods are put into a basket and settled in one go. Whatever is bought becomes a recipe of the player's, and with
/// whatever is sold one of them goes.
/// </summary>
public sealed class Wholesale(bool sells)
{
    /// <summary>Nobody keeps more of a kind.</summary>
    public const int MOST = 99;

    private readonly Dictionary<ReadyMade, int> basket_ = [];

    private static AppData Hub => AppData.GetInstance();

    private static Player Player => Hub.player_;

    /// <summary>The player sells.</summary>
    public bool Sells => sells;

    public IReadOnlyDictionary<ReadyMade, int> Basket => basket_;

    public int Count { get; private set; }

    public long Total { get; private set; }

    /// <summary>How many recipes of the player's are made of it.</summary>
    public static int CountOwned(ReadyMade good)
    {
        int count = 0;
        if (good is InstantNoodles)
        {
            foreach (var recipe in Player.noodlesRecipes_)
            {
                count += recipe.GetModel() == good ? 1 : 0;
            }
        }
        else
        {
            foreach (var recipe in Player.soupRecipe_)
            {
                count += recipe.GetModel() == good ? 1 : 0;
            }
        }
        return count;
    }

    /// <summary>What can be traded of a kind.</summary>
    public ReadyMade[] List(IEnumerable<ReadyMade> goods) => [.. goods.Where(good => sells ? CountOwned(good) > 0 : good.stockFlag_ == 0)];

    public int PriceOf(ReadyMade good) => sells ? good.GetShopSalePrice() : good.GetShopBuyPrice();

    public int TakenOf(ReadyMade good) => basket_.GetValueOrDefault(good);

    /// <summary>How many of it can lie in the basket.</summary>
    public int LimitOf(ReadyMade good)
    {
        int owned = CountOwned(good);
        return sells ? owned : (int)Math.Min(MOST - owned, TakenOf(good) + (Player.GetMoney() - Total) / PriceOf(good));
    }

    /// <summary>Puts so many of it into the basket, or answers why they can't be there.</summary>
    public string? Take(ReadyMade good, int number)
    {
        if (number > LimitOf(good))
        {
            return sells ? null : CountOwned(good) + number > MOST ? "最大数をこえます" : "お金が足りないよ";
        }
        int more = Math.Max(number, 0) - TakenOf(good);
        basket_[good] = TakenOf(good) + more;
        Count += more;
        Total += (long)more * PriceOf(good);
        return null;
    }

    /// <summary>Pays, and hands everything over.</summary>
    public void Settle()
    {
        Player.AddMoney(Player.MONEY_TYPE_OTHER, sells ? Total : -Total);
        foreach (var (good, number) in basket_)
        {
            for (int i = 0; i < number; i++)
            {
                HandOver(good);
            }
        }
        basket_.Clear();
        (Count, Total) = (0, 0);
    }

    private void HandOver(ReadyMade good)
    {
        switch (good)
        {
            case InstantNoodles noodles when sells:
                Player.noodlesRecipes_.RemoveElement(Player.noodlesRecipes_.First(recipe => recipe.GetModel() == noodles));
                break;
            case InstantNoodles noodles:
                Player.AddNoodlesRecipe(noodles.GetRecipe());
                break;
            case InstantSoup soup when sells:
                Player.soupRecipe_.RemoveElement(Player.soupRecipe_.First(recipe => recipe.GetModel() == soup));
                break;
            case InstantSoup soup:
                Player.AddSoupRecipe(soup.GetRecipe());
                break;
        }
    }
}
