using Noren.Content.Art;

namespace Noren.Content.Sets;

/// <summary>The prize machine and, in marks, its layout.</summary>
internal static class Gacha
{
    private const int Nail = -100, Field = -101, Hole = -102, Slot = -103, Button = -104, FirstBoard = 24;

    public static PictureSet Set => new()
    {
        { RESGACHA_SEB_INPUT_COIN, () => Animation.Frames(Enumerable.Range(0, 8).Select(step => (Cel)new Stamp(Icons.Draw(ThingIcons.Medal, 14).Cut(0, 0, 14, 14 - Math.Max(0, 2 * step - 4)), 7, 14 - 2 * step))) },
        { RESGACHA_SEB_BALL, () => Animation.Still(new Stamp(Ball(), 3, 3)) },
        { RESGACHA_SEB_NUM_CREDIT, () => new([.. Enumerable.Range(0, 10).Select(digit => new Cel[] { Lamp(digit.ToString(), false) }), [Lamp("", false)], [Lamp("", true)]]) },
        { RESGACHA_SEB_START_BUTTON, () => Animation.Loop(10, Fire(Shu), Fire(Amber)) },
        { RESGACHA_SEB_FIRING_PORTS, () => Animation.Still(Launcher()) },
        { RESGACHA_SEB_SIDE_MACHINE, () => Animation.Still(PrizeMachine.Side()) },
        { RESGACHA_SEB_LV, () => Animation.Still(Badges.Word("Lv", Amber, Lettering.Tiny)) },
        { RESGACHA_SEB_NUM_LV, () => NumberSets.Plain(Amber) },
        { RESGACHA_SEB_UP_DOWN, () => Animation.Still(Icons.Draw(SignIcons.Up, 10)) },
        { RESGACHA_SEB_EXP_GAUGE, () => Animation.Frames(Segment(Sumi[2]), Segment(Amber[3])) },
        { RESGACHA_SEB_ARROW, () => Animation.Frames(Enumerable.Range(0, 4).Select(step => (Cel)PrizeMachine.Chute(step))) },
        { RESGACHA_SEB_COUNT_LAMP, () => Animation.Frames(CountLamp(Sumi), CountLamp(Amber)) },
        { RESGACHA_SEB_SLOT_SHADOW_00, () => Animation.Still(PrizeMachine.ReelShadow(true)) },
        { RESGACHA_SEB_SLOT_SHADOW_01, () => Animation.Still(PrizeMachine.ReelShadow(false)) },
        { RESGACHA_SEB_GET, () => Animation.Frames(Badges.Word("GET", Stone, Lettering.Tiny), Badges.Word("GET", Amber, Lettering.Tiny)) },
        { RESGACHA_SEB_PUSH_INPUT_MEDAL, () => Animation.Loop(8, Insert(0), Insert(1)) },
        { RESGACHA_SEB_MAIN_PANEL_BASE, Frames },
        { RESGACHA_SEB_RARE_STAR, () => Animation.Frames(((Ramp[])[Teal, Shu, Amber]).Select(ramp => (Cel)Star(ramp))) },
        { RESGACHA_SEB_SLOT_FRAME, () => Animation.Frames(WinLine(Cedar), WinLine(Shu), WinLine(Amber)) },
        { RESGACHA_SEB_CAPSULE, Capsule },
        { RESGACHA_SEB_CHANCE_COUNT, () => Animation.Still(Lettering.Tiny.Write("CHANCE", Amber[3]).ToPicture()) },
        { RESGACHA_SEB_FONT, () => Animation.Frames(Badges.Word("ふつう", Teal).InTheMiddle(), Badges.Word("レア", Shu).InTheMiddle(), Badges.Word("超レア", Amber).InTheMiddle()) },
        { RESGACHA_SEB_MEDAL_EXPLAIN, () => Animation.Frames(Lettering.Small.Write("で", Sumi[0]).ToPicture(), Lettering.Small.Write("打てる", Sumi[0]).ToPicture()) },
        { RESGACHA_SEB_PUSH_INPUT_MEDAL_FONT, () => Animation.Loop(8, Word(Amber), Word(Cream)) },
        { FirstBoard, () => Board(0) },
        { FirstBoard + 1, () => Board(1) },
    };

    /// <summary>The frames of the three kinds of machine; the first one says where everything is.</summary>
    private static Animation Frames() => new(
        [PrizeMachine.Frame(Shu), Place(Field, PrizeMachine.Field), Place(Slot, PrizeMachine.Slot), Place(Button, PrizeMachine.Button)],
        [PrizeMachine.Frame(Steel)], [PrizeMachine.Frame(Amber)]);

    private static Cel Place(int mark, (int X, int Y, int Width, int Height) place) => Cel.Mark(mark, place.X, place.Y, place.Width, place.Height);

    private static Animation Board(int number) => Animation.Still(
    [
        PrizeMachine.Board(number),
        .. PrizeMachine.Nails(number).Select(nail => Cel.Mark(Nail, nail.X, nail.Y, u: nail.IsDull ? 1 : 0)),
        .. PrizeMachine.Holes.Select((x, hole) => Cel.Mark(Hole, x, PrizeMachine.Field.Height - PrizeMachine.HoleHeight, PrizeMachine.HoleWidth, PrizeMachine.HoleHeight, hole)),
    ]);

    /// <summary>The lower half, what is inside, the upper half, which springs off.</summary>
    private static Animation Capsule()
    {
        Picture lower = PrizeMachine.Half(false), upper = PrizeMachine.Half(true), inside = Icons.Draw(SignIcons.Sparkle, 14);
        const int width = PrizeMachine.CapsuleWidth;
        return new(Enumerable.Range(0, 10).Select(frame =>
        {
            int shake = frame is 1 or 3 ? 1 : 0, way = Math.Max(0, frame - 4);
            return new[]
            {
                Cel.FirstOf(lower, width, 14, -14 + shake, -14),
                frame > 5 ? new Stamp(inside, 7, 22) : Cel.Empty,
                way < 5 ? Cel.FirstOf(upper, width, 14, -14 + shake + 3 * way, -28 - 6 * way) : Cel.Empty,
            };
        }));
    }

    private static Picture Ball()
    {
        var c = new Canvas(6, 6);
        c.Fill(c.Disc(3, 3, 3), Steel[1]);
        c.Fill(c.Disc(2.8, 2.8, 2.2), Steel[3]);
        c.Box(1, 1, 2, 2, Cream[4]);
        return c.ToPicture();
    }

    private static Picture Lamp(string digit, bool isLit)
    {
        var c = new Canvas(11, 10);
        c.Plate(0, 0, 10, 9, 2, isLit ? Amber[1] : Sumi[0]);
        c.Plate(1, 1, 8, 7, 1, isLit ? Amber[3] : Sumi[2]);
        return digit == "" ? c.ToPicture() : c.ToPicture().Put(Digits.Draw(digit, Cream, Digits.Small), 3, 1);
    }

    private static Picture Fire(Ramp ramp)
    {
        var (_, _, width, height) = PrizeMachine.Button;
        var word = Lettering.Small.Write("発射", ramp == Amber ? Sumi[0] : Cream[4]).ToPicture();
        return Controls.Button(width, height, ramp).Put(word, (width - word.Width) / 2, 2);
    }

    private static Picture Launcher()
    {
        var c = new Canvas(16, 10);
        c.Body(c.Polygon((0, 0), (16, 0), (11, 10), (5, 10)), Steel[3]);
        c.Box(6, 7, 4, 3, Sumi[0]);
        c.Line();
        return c.ToPicture();
    }

    private static Picture Segment(Ink ink) => Pictures.Plain(3, 5, Sumi[0]).Put(Pictures.Plain(2, 4, ink), 0, 0);

    private static Picture CountLamp(Ramp ramp)
    {
        var c = new Canvas(14, 5);
        c.Plate(1, 0, 12, 4, 1, ramp[0]);
        c.Box(2, 1, 10, 2, ramp[ramp == Sumi ? 2 : 3]);
        return c.ToPicture();
    }

    private static Stamp Insert(int step) => Icons.Draw(SignIcons.Up, 14).InTheMiddle().Moved(0, 8 - step);

    private static Stamp Word(Ramp ramp) => Badges.Word("IN", ramp, Lettering.Tiny).InTheMiddle();

    private static Picture Star(Ramp ramp)
    {
        var c = new ScaledCanvas(13, 13, 0, 0, 13 / 16.0);
        c.Body(c.Polygon((8, .5), (10.4, 5.6), (15.8, 6.2), (11.8, 10), (13, 15.6), (8, 12.8), (3, 15.6), (4.2, 10), (.2, 6.2), (5.6, 5.6)), ramp[3]);
        c.Line();
        return c.ToPicture();
    }

    private static Picture WinLine(Ramp ramp)
    {
        var c = new Canvas(61, 20);
        c.Plate(0, 0, 61, 20, 2, ramp[0]);
        c.Plate(1, 1, 59, 18, 1, ramp[3]);
        c.Box(3, 3, 55, 14, Ink.None);
        return c.ToPicture();
    }
}
