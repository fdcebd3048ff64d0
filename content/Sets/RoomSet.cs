using Noren.Content.Art;

namespace Noren.Content.Sets;

/// <summary>The room behind the shop.</summary>
internal static class RoomSet
{
    private const int Columns = 8;

    /// <summary>What costs medals besides the goods of the table: strength, old recipes, old clerks, the vault, the list of changes.</summary>
    private static readonly Action<Canvas>[] services = [SignIcons.Bolt, ThingIcons.Scroll, PlaceIcons.Cook, ThingIcons.Medal, ThingIcons.Clipboard];

    public static PictureSet Set => new()
    {
        { RESROOM_ITEM, () => Standard.IconSheet(32, Columns, [.. Com.Items.Select(item => Icons.Draw(item, 30))]) },
        { RESROOM_OFFER, () => Standard.IconSheet(34, Columns, [.. Window.MedalGoods.Select(Glowing)]) },
        { RESROOM_SERVICE, () => Standard.IconSheet(34, Columns, [.. services.Select(Glowing)]) },
        { RESROOM_SUNLIGHT, () => Animation.Still(BackRoom.Sunlight()) },
        { RESROOM_CAT, () => Animation.Still(BackRoom.LuckyCat()) },
        { RESROOM_CURTAIN, () => Animation.Frames(BackRoom.Curtain(false), BackRoom.Curtain(true)) },
        { RESROOM_VALANCE, () => Animation.Still(BackRoom.Valance()) },
        { RESROOM_KEEPER, () => Figure.Speaking(Speakers.Kid with { Scale = 1.6 }) },
    };

    private static Picture Glowing(Action<Canvas> icon) => BackRoom.Glowing(Icons.Draw(icon, 28));
}
