using Noren.Content.Art;

namespace Noren.Content.Sets;

/// <summary>The house in which clerks rest, work and apply, and the rooms of their masters.</summary>
internal static class Staff
{
    /// <summary>How much larger somebody is on his own page.</summary>
    private const double Large = 1.5;

    /// <summary>Blossoms, leaves, red leaves, snow, and what is dry where no snow falls.</summary>
    private static readonly Ramp[] seasons = [Sakura, Leaf, Shu, Steel, Hinoki];

    public static PictureSet Set
    {
        get
        {
            var set = new PictureSet
            {
                { RESSTAFF_WINDOW, () => Animation.Frames(seasons.Select(ramp => (Cel)StaffRooms.RoundWindow(ramp))) },
                { RESSTAFF_TABLE, () => Animation.Frames(StaffRooms.Table(false), StaffRooms.Table(true)) },
                { RESSTAFF_CUSHION, () => Animation.Still(StaffRooms.Cushion()) },
                { RESSTAFF_STRIP, () => Animation.Frames(StaffRooms.Strips()) },
                { RESSTAFF_STREET, () => Animation.Still(StaffRooms.Street()) },
                { RESSTAFF_NOTICE, () => Animation.Still(StaffRooms.Notice()) },
                { RESSTAFF_TREE, () => Animation.Frames(seasons.Select(ramp => (Cel)StaffRooms.BigTree(ramp))) },
                { RESSTAFF_GLOW, () => Animation.Frames(StaffRooms.Glow(26), StaffRooms.Glow(35)) },
                { RESSTAFF_SHADE, () => Animation.Frames(StaffRooms.Shade(34, 8), StaffRooms.Shade(46, 12)) },
                { RESSTAFF_ROOM, () => Animation.Frames(MasterRooms.Kitchen(), MasterRooms.TeaRoom(), MasterRooms.Field(),
                    MasterRooms.SteamKitchen(), MasterRooms.CountingRoom(), MasterRooms.TempleGate(), MasterRooms.Echo()) },
                { RESSTAFF_MASTER, () => Animation.Frames(MasterRooms.Masters(Large)) },
                { RESSTAFF_STONE, () => Animation.Frames(MasterRooms.SteppingStone(Stone), MasterRooms.SteppingStone(Amber)) },
                { RESSTAFF_STAR, () => Animation.Frames(Stars.Draw(6, Stone), Stars.Draw(6, Amber)) },
            };
            Entry.Add(set, RESSTAFF_HEAD, Wardrobe.Heads, head => Dolls.Head(head, Large));
            Entry.Add(set, RESSTAFF_UNIFORM, Wardrobe.Uniforms, body => Dolls.Body(body, Large));
            return set;
        }
    }
}
