namespace form;

/// <summary>What a guest thinks of a bowl: the face he makes, what it lacks for him, and his words.</summary>
/// <param name="Loves">It is one of his favourites.</param>
/// <param name="Lack">What is wrong with it, as a picture; null if nothing is.</param>
internal sealed record Opinion(Customer Guest, int Face, bool Loves, Icon? Lack, string Words)
{
    /// <summary>The place of a face with its mark below it.</summary>
    public const int WIDTH = 23, HEIGHT = 30;

    private const int FACES = 6;

    /// <summary>The known guests of a place, those who have eaten most at first.</summary>
    public static Customer[] GuestsOf(Prefecture place) => [.. place.GetEnableCustomer().OrderByDescending(guest => guest.exp_)];

    /// <summary>Who eats in a shop.</summary>
    public static Customer[] GuestsOf(StoreInfo shop) => RegularsOf(shop) is { Length: > 0 } regulars ? regulars : GuestsOf(Hub.player_.GetPrefecture());

    /// <summary>In town only regulars eat, from wherever the chain has been in the region. As many as have room beside a bowl.</summary>
    public static Customer[] RegularsOf(StoreInfo shop) => !shop.IsPlayerStore() || shop.IsMainShop() ? []
        : [.. Hub.player_.GetRegion().GetAllEnableCustomer().Where(guest => guest.IsRegular()).OrderByDescending(guest => guest.exp_).Take(FACES)];

    /// <summary>Nobody who is known here can pay for it, as at the beginning of a region with a bowl from an earlier one.</summary>
    public static bool IsTooDear(RamenRecipe bowl) => IsTooDear(bowl, bowl.Shop);

    /// <summary>The same for a shop that may get it.</summary>
    public static bool IsTooDear(RamenRecipe bowl, StoreInfo shop) =>
        GuestsOf(shop) is { Length: > 0 } guests && Array.TrueForAll(guests, guest => bowl.GetSalePrice() > guest.GetShowParam(Customer.PARAM_BUDGET));

    public static Opinion Of(Customer guest, RamenRecipe bowl)
    {
        int budget = guest.GetShowParam(Customer.PARAM_BUDGET);
        if (bowl.GetSalePrice() > budget)
        {
            return new(guest, Customer.HEAD_SLEEP, false, Icon.Coin, Say(guest, LT("予算は<0>Gまでです", Area.Figure(budget))));
        }
        if (!guest.IsLikeFound())
        {
            return new(guest, Customer.HEAD_NORMAL, false, null, Say(guest, LT("好みはまだわかりません")));
        }
        object[] comment = guest.GetLikeRamenComment(bowl.noodles_, bowl.soup_, bowl, false);
        string words = LT(((string[])comment[0])[0]);
        int face = ((int[])comment[1])[0];
        if (face != Customer.HEAD_SLEEP)
        {
            bool loves = face is Customer.HEAD_WOW or Customer.HEAD_SMILE;
            return new(guest, loves ? Customer.HEAD_SMILE : face, loves, null, Say(guest, words));
        }
        if (guest.FindsFavourite(bowl.noodles_, bowl.soup_))
        {
            return FindLack(guest, bowl) is { } lack
                ? new(guest, face, false, ToppingFigures.Tastes[lack].Icon, Say(guest, LT("<0>が足りません", LT(ToppingFigures.Tastes[lack].Name))))
                : new(guest, face, false, Icon.Cross, Say(guest, words));
        }
        // Whoever likes another kind of bowl wouldn't like this one better for more of a taste. He may have praised it all the same.
        return HumanCustomer.RatingRamen(bowl, guest, false) >= guest.PassPoint()
            ? new(guest, Customer.HEAD_NORMAL, false, Icon.Cross, Say(guest, LT("おいしいけど、好みは別の味です")))
            : new(guest, face, false, Icon.Cross, Say(guest, words));
    }

    /// <summary>A card of 23 by 30: the face, and a heart or what is wrong.</summary>
    /// <param name="isChosen">His words are read now.</param>
    public void Draw(Area card, bool isChosen)
    {
        var (edge, ground) = Loves ? (Palette.Sakura[2], Palette.Sakura[4]) : Lack == null ? (Palette.Cream[2], Palette.Cream[3]) : (Palette.Steel[2], Palette.Steel[3]);
        card.Fill(isChosen ? Palette.Amber[1] : edge);
        card.Inset(1).Fill(ground);
        Guest.DrawHead(card.G, card.X + WIDTH / 2, card.Y + 20, Face);
        if (Loves || Lack != null)
        {
            card.Bottom(12).Icon(Loves ? Icon.Heart : Lack!.Value);
        }
        else if (!Guest.IsLikeFound())
        {
            card.Bottom(12).Centred("？", Palette.Cream[1], Letters.Bold);
        }
    }

    /// <summary>The taste of which he wants most in vain.</summary>
    private static int? FindLack(Customer guest, RamenRecipe bowl)
    {
        int? worst = null;
        int least = 100;
        for (int taste = 0; taste < ToppingFigures.Tastes.Length; taste++)
        {
            int share = guest.GetShare(bowl, taste) ?? 100;
            (worst, least) = share < least ? (taste, share) : (worst, least);
        }
        return worst;
    }

    private static AppData Hub => AppData.GetInstance();

    private static string Say(Customer guest, string words) => LT("<0>：<1>", $"{LT(guest.name_)}\t{words}");

    private static string LT(string text) => MyFormBase.LT(text);

    private static string LT(string text, string arg) => MyFormBase.LT(text, arg);

    private static string LT(string text, long arg) => MyFormBase.LT(text, arg);
}
