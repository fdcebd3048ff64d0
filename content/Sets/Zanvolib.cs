using Noren.Content.Art;
using static R.Library.Zanvolib;

namespace Noren.Content.Sets;

/// <summary>The framework's own pictures: its windows, the wheel that turns while one waits, keys and locks.</summary>
internal static class Zanvolib
{
    private const int ControllerButtons = 36;

    public static PictureSet Set => new()
    {
        { BUTTON_LANGUAGE, () => Animation.Still(Controls.IconButton(64, 64, PlaceIcons.Globe).InTheMiddle()) },
        { CONNECTING_BG, () => Animation.Still(Waiting()) },
        { CONNECTING_ANIM, () => Animation.Still(Logo.Mark(68).InTheMiddle()) },
        { BALLOON, () => Balloons.Pieces(Indigo) },
        { BUTTON_CANCEL, () => Animation.Still(Controls.IconButton(80, 40, SignIcons.Cross)) },
        { RANKING, () => Animation.Still(Controls.IconButton(80, 40, ThingIcons.Trophy)) },
        { LINKED, () => Animation.Still(Icons.Draw(ThingIcons.Lock, 64).InTheMiddle()) },
        { UNLINKED, () => Animation.Still(Icons.Draw(ThingIcons.Key, 64).InTheMiddle()) },
        { SAFEAREA_BG, () => Animation.Still(Panels.Waves()) },
        { IPHONEX, () => Animation.Still(Panels.Waves()) },
        { SCREEN_CURSOR, ScreenCursor },
        { BUTTON_MIGRATION, () => Animation.Still(Controls.IconButton(80, 60, SignIcons.Back)) },
        { DATA_TRANSFER, () => Animation.Frames(Badges.Tag("送る", Indigo, width: 40), Badges.Tag("受け取る", Teal, width: 40)) },
        { BUTTONS_SWITCH, () => Controller("BAXY") },
        { WINDOW, Window },
        { PRIVACY_POLICY, () => Animation.Frames(PrivacyButton(Hinoki), PrivacyButton(Amber)) },
        { AUTO_SAVE, () => Animation.Still(Icons.Draw(ThingIcons.Book, 40).InTheMiddle()) },
        { VADIVADE, () => Animation.Still(Mascots.Sheet().Cut(0, 0, 25, 30).OnItsFoot()) },
        { BUTTONS_PS4, () => Controller("×○△□") },
        { EMOJI, () => Animation.Frames(Art.Signs.Feelings()) },
        { NEW, () => Animation.Loop(4, Badges.Tag("NEW", Shu, Lettering.Tiny), Badges.Tag("NEW", Shu, Lettering.Tiny), Badges.Tag("NEW", Amber, Lettering.Tiny), Badges.Tag("NEW", Amber, Lettering.Tiny)) },
        { STEAM_BG, () => Animation.Still(Panels.Waves()) },
        { BUTTON_GAMEPAD, () => Animation.Still(Controls.IconButton(80, 80, ThingIcons.Dice)) },
        { SPLASH, () => Animation.Still(Logo.Draw().InTheMiddle()) },
        { BUTTON_KEYBOARD, () => Animation.Still(Controls.IconButton(80, 80, ThingIcons.Clipboard)) },
        { BUTTON_REVIEW, () => Animation.Still(Controls.IconButton(80, 80, ThingIcons.Star)) },
        { RIGHT_CLICK, () => Animation.Still(Controls.IconButton(80, 80, SignIcons.Back)) },
        { BUTTON_STORAGE_DELETE, () => Animation.Still(Controls.IconButton(48, 48, SignIcons.Cross)) },
        { BUTTONS_XBOX, () => Controller("ABYX") },
        { REVIEW, Review },
    };

    /// <summary>
    /// Frame 0: the smallest whole window in nine pieces and a title bar in three. Then bars: normal, selected, and the
    /// current one, 2 larger.
    /// </summary>
    private static Animation Window()
    {
        Picture[] pieces = [.. Standard.Nine(Panels.Framed(24, 24, Cedar, Cream[4]), 8, 8)];
        var window = pieces.Select((piece, i) => (Cel)new Stamp(piece, -8 * (i % 3), -8 * (i / 3)));
        return new([.. window, .. Bar(Panels.Ribbon(24, 21, Indigo))], Bar(Controls.Button(24, 16, Hinoki)), Bar(Controls.Button(24, 16, Amber)), Bar(Controls.Button(24, 18, Amber)));
    }

    private static Cel[] Bar(Picture bar) => [.. Enumerable.Range(0, 3).Select(i => (Cel)new Stamp(bar.Cut(8 * i, 0, 8, bar.Height), -8 * i, 0))];

    /// <summary>The dark ground of the wheel.</summary>
    private static Stamp Waiting()
    {
        var c = new Canvas(200, 200);
        c.Plate(0, 0, 200, 200, 12, Sumi[0]);
        return c.Washed(Sumi[0].Wash(190)).InTheMiddle();
    }

    private static Animation ScreenCursor()
    {
        Cel[] Layers(int pressed) =>
            [Panels.Framed(310, 170, Cedar, Cream[4]), Hands.OnMap(true)[0].Moved(0, pressed), Mascots.Sheet().Cut(0, 0, 25, 30).OnItsFoot().Moved(40, 160), Mascots.Sheet().Cut(25, 0, 25, 30).OnItsFoot().Moved(270, 160)];
        return new(Layers(0), Layers(1));
    }

    /// <summary>Four round buttons, those at the edge, the cross of directions and both sticks.</summary>
    /// <param name="marks">Of the lower, right, upper and left button.</param>
    private static Animation Controller(string marks) => Animation.Frames(Enumerable.Range(0, ControllerButtons).Select<int, Cel>(button => button switch
    {
        < 4 => ControllerKeys.Face(marks[button], button),
        >= 6 and < 10 => ControllerKeys.Shoulder(((string[])["L", "R", "ZL", "ZR"])[button - 6]),
        >= 12 and < 16 => ControllerKeys.Cross(button == 12 ? 0 : button == 14 ? 1 : button == 13 ? 2 : 3),
        >= 16 and < 20 or >= 32 => ControllerKeys.Stick(button % 4),
        _ => Cel.Empty,
    }));

    private static Picture PrivacyButton(Ramp ramp)
    {
        var word = Lettering.Small.Write("個人情報", Sumi[0]).ToPicture();
        return Controls.Button(word.Width + 10, 17, ramp).Put(word, 5, 3);
    }

    private static Animation Review()
    {
        var layers = Enumerable.Repeat(Cel.Empty, 16).ToArray();
        layers[12] = Mascots.Sheet().Cut(0, 0, 25, 30).OnItsFoot();
        layers[13] = Mascots.Sheet().Cut(25, 0, 25, 30).OnItsFoot();
        layers[14] = Balloons.Long(180, 22);
        layers[15] = Hands.Right;
        return Animation.Still(layers);
    }
}
