namespace Noren.Content.Art;

/// <summary>What rivals have made of the same plan.</summary>
public static partial class RivalHouses
{
    /// <summary>By the row of their owners in the table.</summary>
    private static readonly Func<RivalHouse>[] all =
    [
        SproutPalace, Whitecap, MisoRock, BlackNoren,
        SnowHut, ButterVilla, KelpHut,
        NinetySeconds, StandAndGo, Escalator, LastTrain,
        ThreePeaks, WasabiInstitute, Mirage, Spring,
        HalfPrice, LidAndBowl, Since1500, ChangeShop,
        OldHen, DunePalace, ClamManor, DoubleLemon, Strait, JustNoodles,
        UdonAlliance, Whirl, WalkingPot,
        SmokeAndSon, RefillRin, CakeConsulate, BareStall,
    ];

    /// <summary>The house of a rival by the row of his table, with his dish over the street.</summary>
    public static RivalHouse Of(int rival, RivalHall hall) => all[rival]() with { Sign = () => hall.Bowls().First() };
}
