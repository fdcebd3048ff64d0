namespace form;

/// <summary>One honest sentence about a bowl: what those who ate it missed most, so that the next one can be better.</summary>
internal readonly record struct Verdict(Icon Icon, string Words)
{
    public const int HEIGHT = 24;

    private const int ENOUGH = 100;

    /// <summary>What each of the bowl's four values may lack.</summary>
    private static readonly string[] missed_ = ["もっと濃い味がほしかったようです。", "もっといい香りがほしかったようです。", "もっと食べたかったようです。", "もっと華がほしかったようです。"];

    public int Width => Letters.Figures.StringWidth(Words) + 46;

    /// <param name="wanted">What is asked of each value, or 0.</param>
    /// <param name="given">What they got of it in hundredths, on average.</param>
    public static Verdict Of(RamenRecipe bowl, ReadOnlySpan<int> wanted, ReadOnlySpan<int> given)
    {
        int worst = FindMissed(wanted, given);
        if (worst >= 0)
        {
            return new(ToppingFigures.Tastes[worst].Icon, MyFormBase.LT(missed_[worst]));
        }
        int lowest = Enumerable.Range(0, missed_.Length).MinBy(taste => bowl.GetParam(taste, false));
        return new(ToppingFigures.Tastes[lowest].Icon, MyFormBase.LT("いい一杯です。次は「<0>」をもっと！", MyFormBase.LT(ToppingFigures.Tastes[lowest].Name)));
    }

    /// <summary>What the judges of a rally missed. If that wasn't it, a defeat came from the stall: too few stopped there, or too few caught fire.</summary>
    public static Verdict Of(RallyEntry entry, RamenRecipe bowl, bool isWon)
    {
        if (!isWon && entry.IsTooHard)
        {
            // The bowl itself may lack nothing.
            return new(Icon.Warning, MyFormBase.LT("チームには、むずかしすぎました。"));
        }
        if (!isWon && OfSoup(bowl, [.. entry.Guests.Select(judge => entry.GetLike(judge.Guest, Customer.RAMEN_S_TYPE))]) is { } other)
        {
            return other;
        }
        var team = entry.Team;
        Span<int> wanted = stackalloc int[missed_.Length], given = stackalloc int[missed_.Length];
        for (int taste = 0; taste < missed_.Length; taste++)
        {
            wanted[taste] = entry.GetWish(taste);
            given[taste] = wanted[taste] > 0 ? Math.Min(100 * bowl.GetEventParam(taste, team, Clerk.EVENT_RALLY) / wanted[taste], ENOUGH) : 0;
        }
        if (!isWon && !entry.IsBattle && FindMissed([wanted[RamenRecipe.PARAM_DEPTH], 0, wanted[RamenRecipe.PARAM_VOLUME], 0], given) >= 0)
        {
            // These two also draw judges to a rally's stall. While they lack something, more of the others turns hardly a defeat.
            wanted[RamenRecipe.PARAM_FLAVOR] = wanted[RamenRecipe.PARAM_CHARISMA] = 0;
        }
        int missed = FindMissed(wanted, given);
        if (isWon && missed >= 0)
        {
            // Nobody wants to hear of his faults with the cup in his hands.
            return new(ToppingFigures.Tastes[missed].Icon, MyFormBase.LT("「<0>」は、まだのびます！", MyFormBase.LT(ToppingFigures.Tastes[missed].Name)));
        }
        if (isWon || missed >= 0 || (entry.Rally.defeat_ ?? Foresee(entry, bowl)) is not var (popularity, charisma) || Math.Min(popularity, charisma) >= ENOUGH)
        {
            // Who was ahead in both has lost by chance.
            return Of(bowl, wanted, given);
        }
        return popularity <= charisma ? new(Icon.Heart, MyFormBase.LT("味は満足。人気で負けました。")) : new(Icon.Star, MyFormBase.LT("味は満足。カリスマで負けました。"));
    }

    /// <summary>Nobody loves the bowl's soup, and no value makes up for that; null if somebody does.</summary>
    /// <param name="loved">The soup that each of those who ate it loves, as far as that is known.</param>
    public static Verdict? OfSoup(RamenRecipe bowl, int[] loved) => loved.Length == 0 || loved.Contains(bowl.soup_.GetFeatureIndex()) ? null
        : new(SoupIcons.Of(loved.MaxBy(soup => loved.Count(other => other == soup))), MyFormBase.LT("ほかのスープが好みだったようです。"));

    /// <summary>What the bowl has of the strongest rival's popularity and charisma before anybody has moved, in percent.</summary>
    private static (int Popularity, int Charisma)? Foresee(RallyEntry entry, RamenRecipe bowl) => entry.Rally.rivals_.MaxBy(rival => rival.taste_) is not { } strongest ? null
        : (Lib.GetRatio(bowl.GetEventTaste(entry.Team, Clerk.EVENT_RALLY), strongest.taste_), Lib.GetRatio(bowl.GetEventCharm(entry.Team, Clerk.EVENT_RALLY), strongest.charm_));

    /// <summary>A strip of paper of its <see cref="Width"/>.</summary>
    public void Draw(Area strip)
    {
        Lib.FillAlpha(strip.G, true, Palette.Sumi[0], strip.X + 2, strip.Y + 3, strip.Width, HEIGHT, 90);
        strip.Plate(Palette.Cedar[0], Palette.Cream[4]);
        strip.Inset(2, 21, 2, 1).Fill(Palette.Cream[2]);
        strip.At(2, 2, 3, 20).Fill(Palette.Shu[2]);
        strip.At(strip.Width - 5, 2, 3, 20).Fill(Palette.Shu[2]);
        strip.At(8, 2, 20, 20).Icon(Icon);
        strip.Inset(31, 1, 8, 2).Centred(Words, letters: Letters.Figures);
    }

    /// <summary>Where there is no room to hang it, it lies on a slip.</summary>
    public void DrawSlip(Area place)
    {
        var slip = place.Paper();
        slip.Left(24, out slip).Icon(Icon);
        slip.Text(Words, letters: Letters.Bold);
    }

    /// <summary>The value of which they got least; -1 if it was enough of all.</summary>
    public static int FindMissed(ReadOnlySpan<int> wanted, ReadOnlySpan<int> given)
    {
        int worst = -1, least = ENOUGH;
        for (int taste = 0; taste < given.Length; taste++)
        {
            (worst, least) = wanted[taste] > 0 && given[taste] < least ? (taste, given[taste]) : (worst, least);
        }
        return worst;
    }
}
