namespace form;

/// <summary>A bowl from near, on the counter below the shop's menu strips.</summary>
internal sealed class BowlPortrait : IDisposable
{
    private const int STRIP = 11, STRIP_HEIGHT = 24, COUNTER = 30, MIDDLE = 196, STEAM_Y = 196;

    /// <summary>The wall from January to December.</summary>
    private static readonly int[] walls_ =
    [
        Palette.Indigo[4], Palette.Steel[4], Palette.Sakura[4], Palette.Sakura[3], Palette.Leaf[4], Palette.Teal[4],
        Palette.Indigo[3], Palette.Amber[4], Palette.Cedar[4], Palette.Hinoki[4], Palette.Amber[3], Palette.Shu[4],
    ];

    private readonly KitchenStage stage_ = new();
    private GreatBowl picture_ = null!;
    private RamenRecipe? bowl_;
    private SoupRecipe? soup_;
    private NoodlesRecipe? noodles_;
    private int rise_;

    /// <summary>The month that the wall and what drifts before it belong to, from 1 on; 0 for a plain wall.</summary>
    public int Month { get; init; }

    /// <summary>Chooses what is shown.</summary>
    /// <param name="bowls">What it is served in; null for the bowls of its own shop.</param>
    public void Show(RamenRecipe bowl, Bowl[]? bowls)
    {
        (bowl_, soup_, noodles_) = (bowl, bowl.soup_, bowl.noodles_);
        picture_ = new(stage_, bowls ?? bowl.GetBowl());
        rise_ = picture_.GetRise(bowl);
    }

    /// <summary>Shows soup and noodles without anything on them; one of them or both may be missing.</summary>
    public void Show(SoupRecipe? soup, NoodlesRecipe? noodles, Bowl[]? bowls = null)
    {
        (bowl_, soup_, noodles_, rise_) = (null, soup, noodles, 0);
        picture_ = new(stage_, bowls ?? AppData.GetInstance().player_.GetMainShopInfo().GetBowl());
    }

    public void Draw(Area place, int frame)
    {
        place.Fill(Palette.Hinoki[1]);
        place = place.Inset(1);
        place.Fill(Month > 0 ? walls_[Month - 1] : Palette.Cream[3]);
        DrawStrips(place);
        if (Month > 0)
        {
            SeasonDrift.Draw(place.G, place.Inset(0, 0, 0, COUNTER + 14), 0, 0, AppData.GetSeason(Month), 100, frame);
        }
        var rail = place.At(0, place.Height - COUNTER - 14, place.Width, 14);
        rail.Fill(Palette.Cedar[2]);
        rail.Top(1).Fill(Palette.Cedar[3]);
        rail.Bottom(1).Fill(Palette.Cedar[1]);
        var counter = place.Bottom(COUNTER);
        counter.Fill(Palette.Hinoki[3]);
        counter.Top(2).Fill(Palette.Hinoki[4]);
        counter.At(0, 16, counter.Width, 1).Fill(Palette.Hinoki[2]);
        stage_.EnterSmall(place, rise_);
        picture_.Draw(bowl_?.mainType_ ?? Bowl.TYPE_RAMEN, soup_, noodles_);
        if (bowl_ != null)
        {
            picture_.DrawToppings(bowl_);
        }
        if (soup_ != null)
        {
            int dish = bowl_?.mainType_ ?? Bowl.TYPE_RAMEN;
            picture_.DrawSteam(dish, MIDDLE - 70, STEAM_Y, frame, 0);
            picture_.DrawSteam(dish, MIDDLE + 80, STEAM_Y, frame, 3);
        }
        stage_.Leave();
    }

    /// <summary>Too small to be read: a red edge and some strokes.</summary>
    private static void DrawStrips(Area wall)
    {
        foreach (int x in (ReadOnlySpan<int>)[8, 22, wall.Width - 33, wall.Width - 19])
        {
            var strip = wall.At(x, 5, STRIP, STRIP_HEIGHT);
            strip.Plate(Palette.Cream[1], Palette.Cream[4]);
            for (int letter = 0; letter < 2; letter++)
            {
                strip.At(3, 3 + 8 * letter, 5, 1).Fill(Palette.Sumi[1]);
                strip.At(5, 3 + 8 * letter, 1, 6).Fill(Palette.Sumi[1]);
                strip.At(3, 6 + 8 * letter, 5, 1).Fill(Palette.Sumi[1]);
            }
            strip.At(1, STRIP_HEIGHT - 4, STRIP - 2, 2).Fill(Palette.Shu[2]);
        }
    }

    public void Dispose() => stage_.Dispose();
}
