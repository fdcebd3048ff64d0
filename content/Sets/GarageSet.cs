using Noren.Content.Art;

namespace Noren.Content.Sets;

/// <summary>The truck from near, with all that can be mounted on it.</summary>
internal static class GarageSet
{
    public static PictureSet Set => new()
    {
        { RESGARAGE_ROOM, () => Animation.Still(Garage.Room()) },
        { RESGARAGE_THINGS, () => Animation.Still(Garage.Things()) },
        { RESGARAGE_LAMP, () => Animation.Still(Garage.Lamp()) },
        { RESGARAGE_STEAM, () => Animation.Frames(KitchenScenery.Steam()) },
        { RESGARAGE_PART, () => Animation.Frames(GreatTruck.Parts().Select(part => (Cel)part)) },
        { RESGARAGE_LIT_PART, () => Animation.Frames(GreatTruck.Parts().Select(part => (Cel)FoodTruck.Lit(part))) },
    };
}
