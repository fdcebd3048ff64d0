using Noren.Content.Art;

namespace Noren.Content.Sets;

/// <summary>The street of friends, and everybody who can live there, from near.</summary>
internal static class Friends
{
    /// <summary>How much larger somebody is on his own page.</summary>
    private const double Large = 1.7;

    public static PictureSet Set
    {
        get
        {
            var set = new PictureSet
            {
                { RESFRIEND_TERRACE, () => Animation.Frames(FriendStreet.Terraces()) },
                { RESFRIEND_HOUSE, () => Animation.Frames(FriendStreet.Houses()) },
                { RESFRIEND_FRONT, () => Animation.Frames(FriendStreet.Fronts()) },
                { RESFRIEND_BOWL, () => Animation.Frames(FriendStreet.Bowls()) },
                { RESFRIEND_CART, () => Animation.Still(FriendStreet.Cart()) },
                { RESFRIEND_PLOT, () => Animation.Frames(FriendStreet.FreePlot(true, false), FriendStreet.FreePlot(false, false), FriendStreet.FreePlot(true, true), FriendStreet.FreePlot(false, true)) },
                { RESFRIEND_LANTERN, () => Animation.Still(GuestRoom.Lantern()) },
                { RESFRIEND_STEAM, () => Animation.Loop(10, Enumerable.Range(0, 2).Select(number => (Cel)GuestRoom.Steam(number))) },
                { RESFRIEND_HOME, () => Animation.Frames(FriendHome.All()) },
            };
            Entry.Add(set, RESFRIEND_HEAD, Wardrobe.Heads, head => Dolls.Head(head, Large));
            Entry.Add(set, RESFRIEND_BODY, Wardrobe.Bodies, body => Dolls.Body(body, Large));
            return set;
        }
    }
}
