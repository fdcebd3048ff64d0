using Noren.Content.Art;

namespace Noren.Content.Sets;

/// <summary>The dojo, where food gets stronger.</summary>
internal static class Dojo
{
    public static PictureSet Set
    {
        get
        {
            var set = new PictureSet
            {
                { RESDOJO_SIGN, () => Animation.Still(DojoRoom.Sign().InTheMiddle()) },
                { RESDOJO_BAY, () => Animation.Frames(DojoRoom.Bay(false), DojoRoom.Bay(true)) },
                { RESDOJO_FRAME, () => Animation.Still(DojoRoom.Frame()) },
                { RESDOJO_BEAD, () => Animation.Frames([.. DojoRoom.Belts.Select(belt => (Cel)DojoRoom.Bead(belt, false)), DojoRoom.Bead(Hinoki[2], false), DojoRoom.Bead(Cream[2], true)]) },
                { RESDOJO_BELT, () => Animation.Frames(DojoRoom.Belts.Select(belt => (Cel)DojoRoom.Belt(belt))) },
                { RESDOJO_TRAINER, Trainer },
            };
            for (int i = 0; i < DojoPupils.All.Length; i++)
            {
                var pupil = DojoPupils.All[i];
                set.Add(RESDOJO_PUPIL + i, () => Animation.Frames(DojoRoom.Belts.SelectMany(belt => new Cel[] { pupil(belt, false), pupil(belt, true) })));
            }
            return set;
        }
    }

    private static Animation Trainer()
    {
        var trainer = Speakers.Upgrader with { Scale = 1.6, Mood = Mood.Smiling };
        return Animation.Loop(12, DojoRoom.Window(trainer), DojoRoom.Window(trainer with { Lift = 1 }));
    }
}
