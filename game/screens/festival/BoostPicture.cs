namespace form;

/// <summary>The small pictures that stand for boosts.</summary>
internal static class BoostPicture
{
    private static readonly Icon[] icons_ =
    [
        Icon.Clock, Icon.SoySauce, Icon.Miso, Icon.Bone, Icon.Salt, Icon.Bowl, Icon.Drop, Icon.Ladle, Icon.Sparkle, Icon.Flame, Icon.People, Icon.Seat,
    ];

    public static Icon IconOf(FesEvent.Data boost) => icons_[boost.type_];
}
