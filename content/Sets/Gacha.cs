using Noren.Content.Art;

namespace Noren.Content.Sets;

/// <summary>The prize machine and, in marks, its layout. What stands in the room has the view's corner for its origin.</summary>
internal static class Gacha
{
    private const int Nail = -100, Field = -101, Hole = -102, Slot = -103, Button = -104, FirstBoard = 24, PinwheelTurns = 16, BoardsDrawn = 4, CapsuleFrames = 10;

    private static readonly Ramp[] glass = [Shu, Teal, Indigo, Amber, Sakura, Leaf];

    public static PictureSet Set => new()
    {
        { RESGACHA_SEB_BALL, () => Animation.Frames(glass.Select(ramp => (Cel)new Stamp(MarbleField.Marble(ramp), 5, 5))) },
        { RESGACHA_SEB_FIRING_PORTS, () => Animation.Frames(MarbleField.Cook(0, false), MarbleField.Cook(-1, false), MarbleField.Cook(1, false), MarbleField.Cook(0, true)) },
        { RESGACHA_SEB_MAIN_PANEL_BASE, Cabinets },
        { RESGACHA_SEB_CAPSULE, Capsule },
        { FirstBoard, () => Board(0) },
        { FirstBoard + 1, () => Board(1) },
        { FirstBoard + 2, () => Board(2) },
        { FirstBoard + 3, () => Board(3) },
        { RESGACHA_ROOM, () => Animation.Still(new Stamp(SweetShop.Room(), SweetShop.Beyond, 0)) },
        { RESGACHA_GLOW, () => Animation.Still(new Stamp(PrizeMachine.Glow(), 0, 0).Trimmed()) },
        { RESGACHA_LANTERN, () => Animation.Frames(PrizeMachine.Lantern(false), PrizeMachine.Lantern(true)) },
        { RESGACHA_DRUM, () => Animation.Frames(Symbols().Select(symbol => (Cel)new Stamp(symbol, symbol.Width / 2, symbol.Height / 2))) },
        { RESGACHA_DRUM_SHADE, () => Animation.Still(PrizeMachine.DrumShade()) },
        { RESGACHA_TRAIL, () => Animation.Frames(Enumerable.Range(0, 3).Select(step => (Cel)new Stamp(MarbleField.Trail(step), 5, 5))) },
        { RESGACHA_WHEEL, () => Animation.Frames([.. Wheels(MarbleField.Naruto), .. Wheels(MarbleField.Lotus)]) },
        { RESGACHA_PINWHEEL, () => Animation.Frames(Enumerable.Range(0, PinwheelTurns).Select(turn => (Cel)new Stamp(MarbleField.Pinwheel(turn * 2 * Math.PI / PinwheelTurns + .1), 17, 17))) },
        { RESGACHA_BOWL, () => Animation.Frames(Enumerable.Range(0, 12).Select(frame => (Cel)MarbleField.Bowl(frame / 4, frame % 4))) },
        { RESGACHA_BURST, () => Animation.Frames(MarbleField.Burst(0), MarbleField.Burst(1)) },
        { RESGACHA_BEAM, () => Animation.Still(MarbleField.Beam()) },
        { RESGACHA_SOUP_DROP, () => Animation.Still(new Stamp(MarbleField.Drop(), 2, 2)) },
        { RESGACHA_DOOR, () => Animation.Frames(Enumerable.Range(0, 4).Select(way => (Cel)PrizeMachine.DoorCloth(way))) },
        { RESGACHA_RACK, () => Animation.Still(SweetShop.Rack()) },
        { RESGACHA_JAR, () => Animation.Frames(SweetShop.JarBack(), SweetShop.JarFront(), SweetShop.Gutter()) },
        { RESGACHA_SMALL_BOARD, () => Animation.Frames(Enumerable.Range(0, BoardsDrawn + 1).Select(board => (Cel)SweetShop.SmallBoard(board))) },
        { RESGACHA_GRANNY, () => Animation.Frames(Enum.GetValues<GrannyAndCat.Pose>().Select(pose => (Cel)GrannyAndCat.Granny(pose))) },
        { RESGACHA_CAT, () => Animation.Frames(Enum.GetValues<GrannyAndCat.Look>().Select(look => (Cel)GrannyAndCat.Cat(look))) },
        { RESGACHA_SPARK, () => Animation.Frames(((int[])[2, 3, 4, 5]).Select(radius => (Cel)new Stamp(PrizeMachine.Spark(radius), radius, radius))) },
        { RESGACHA_BALLOON, () => Animation.Still(Windows.Balloon(162, 32, 82, Indigo)) },
    };

    /// <summary>Of cedar, steel and gold; the first one says where everything is.</summary>
    private static Animation Cabinets() => new(
        [PrizeMachine.Cabinet(Cedar), Place(Field, PrizeMachine.Field), Place(Slot, PrizeMachine.Slot), Place(Button, PrizeMachine.Button)],
        [PrizeMachine.Cabinet(Steel)], [PrizeMachine.Cabinet(Amber)]);

    private static Cel Place(int mark, (int X, int Y, int Width, int Height) place) => Cel.Mark(mark, place.X, place.Y, place.Width, place.Height);

    private static Animation Board(int number) => Animation.Still(
    [
        MarbleField.Board(number),
        .. MarbleField.Nails(number).Concat(MarbleField.HiddenNails).Select(nail => Cel.Mark(Nail, nail.X, nail.Y, u: nail.IsDull ? 1 : 0)),
        .. Enumerable.Range(0, MarbleField.Bowls).Select(hole => Cel.Mark(
            Hole, hole * MarbleField.BowlWidth, MarbleField.Height - MarbleField.HoleHeight, MarbleField.BowlWidth, MarbleField.HoleHeight, hole)),
    ]);

    private static IEnumerable<Cel> Wheels(Func<int, Picture> slice) => Enumerable.Range(0, MarbleField.Turns).Select(turn => (Cel)new Stamp(slice(turn), 26, 26));

    /// <summary>A star, and what is on the drums when there is none.</summary>
    private static Picture[] Symbols() => [PrizeMachine.BigStar(), .. ((Action<Canvas>[])[ToppingIcons.Naruto, ToppingIcons.Egg]).Select(topping => Icons.Draw(topping, 34))];

    /// <summary>In the colours of one, two and three stars: it opens, and its upper half springs off.</summary>
    private static Animation Capsule() => new(Enumerable.Range(0, 3 * CapsuleFrames).Select(frame =>
    {
        int grade = frame / CapsuleFrames, way = Math.Max(0, frame % CapsuleFrames - 2);
        return new Cel[]
        {
            new Stamp(PrizeMachine.Half(false, grade), 14, 14),
            way < 7 ? new Stamp(PrizeMachine.Half(true, grade), 14 - 2 * way, 28 + 5 * way) : Cel.Empty,
        };
    }));
}
