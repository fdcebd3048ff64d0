using Noren.Content.Art;

namespace Noren.Content.Sets;

/// <summary>The keys around the game's view.</summary>
internal static class SystemPictures
{
    public static readonly PictureFolder Folder = new("system",
        ("buttoneffect.png", ButtonEffects), ("notes.png", () => new Picture(63, 22)), ("keypad01.png", Keys), ("keypad02.png", Bands), ("battery.png", Battery));

    /// <summary>Arrows at rest and lit, and the outline of what is selected.</summary>
    private static Picture ButtonEffects()
    {
        var sheet = new Picture(128, 128);
        (int X, int Y, int Way, int Width, int Height)[] arrows =
            [(0, 57, 0, 15, 20), (15, 57, 1, 15, 20), (0, 0, 2, 20, 18), (0, 19, 3, 20, 18), (31, 57, 0, 20, 26), (52, 57, 1, 20, 26), (21, 0, 2, 26, 19), (21, 20, 3, 26, 19)];
        foreach (var (x, y, way, width, height) in arrows)
        {
            var arrow = Hands.Arrow(way);
            sheet.Put(arrow, x + (width - arrow.Width) / 2, y + (height - arrow.Height) / 2);
        }
        sheet.Put(Icons.Draw(SignIcons.Plus, 20), 24, 85).Put(Badges.Word("-", Amber, Lettering.Large), 4, 92);
        var frame = new Canvas(24, 26);
        frame.Plate(0, 0, 24, 26, 2, Amber[3]);
        frame.Plate(2, 2, 20, 22, 1, Ink.None);
        return sheet.Put(frame.ToPicture().Cut(0, 0, 7, 26), 70, 1).Put(frame.ToPicture().Cut(8, 0, 8, 26), 78, 1).Put(frame.ToPicture().Cut(17, 0, 7, 26), 87, 1)
            .Put(Controls.ScrollThumb(Cedar), 74, 62);
    }

    /// <summary>The keys, drawn for a sheet 384 wide, in which one pixel is one unit of the game.</summary>
    private static Picture Keys()
    {
        var sheet = new Picture(384, 192);
        void Put(Picture picture, double x, double y) => sheet.Put(picture, (int)Math.Round(x * .75), (int)Math.Round(y * .75));
        Put(Controls.Button(55, 28, Hinoki, foot: 3), 1, 161);
        Put(Controls.Button(61, 35, Amber, true, 3), 75, 161);
        Put(Controls.Button(55, 25, Stone, foot: 3), 237, 161);
        Put(Controls.Button(56, 15, Hinoki), 0, 198);
        Put(Controls.Button(61, 16, Amber, true), 320, 230);
        Put(Controls.Button(55, 13, Stone), 237, 196);
        Put(Icons.Draw(PlaceIcons.Globe, 14), 432, 13);
        Put(Icons.Draw(PlaceIcons.Globe, 14).Mirrored(), 454, 13);
        Put(Pad(), 0, 0);
        for (int way = 0; way < 4; way++)
        {
            Put(Icons.Draw(SignIcons.Arrow, 24), 340 + 20 * (way % 2), 20 + 40 * way);
        }
        Put(Controls.Button(58, 58, Amber, true, 3), 157, 161);
        return sheet;
    }

    /// <summary>The direction pad with its key in the middle.</summary>
    private static Picture Pad()
    {
        var pad = Windows.WaveScales(240, 120);
        pad.Put(Controls.Button(58, 58, Hinoki, foot: 3), 91, 31);
        foreach (var (way, x, y) in (ReadOnlySpan<(int, int, int)>)[(2, 100, 2), (3, 100, 92), (0, 56, 47), (1, 144, 47)])
        {
            pad.Put(Controls.Button(40, 26, Hinoki), x, y).Put(Hands.Arrow(way), x + 14, y + 6);
        }
        return pad;
    }

    private static Picture Bands()
    {
        var sheet = new Picture(512, 256).Put(Windows.WaveScales(320, 50), 0, 67).Put(Windows.WaveScales(320, 90), 0, 118);
        return sheet.Put(Windows.WaveScales(85, 46), 320, 0).Put(Windows.WaveScales(85, 46), 320, 46);
    }

    private static Picture Battery()
    {
        var sheet = new Picture(128, 64);
        for (int digit = 0; digit < 10; digit++)
        {
            sheet.Put(Digits.Draw(digit.ToString(), Cream).Cut(0, 0, 8, 10), 2 + 10 * digit, 1);
        }
        sheet.Put(Digits.Draw(":", Cream), 101, 1).Put(Lettering.Tiny.Write("AM", Cream[4]).ToPicture(), 106, 1).Put(Lettering.Tiny.Write("PM", Cream[4]).ToPicture(), 106, 7);
        for (int level = 0; level < 14; level++)
        {
            var c = new Canvas(21, 11);
            c.Plate(0, 0, 19, 11, 1, Sumi[0]);
            c.Box(19, 3, 2, 5, Sumi[0]);
            c.Box(2, 2, 15, 7, Cream[3]);
            c.Box(2, 2, level * 15 / 13, 7, level < 3 ? Shu[2] : Leaf[2]);
            sheet.Put(c.ToPicture(), 21 * (level % 5), 15 + 12 * (level / 5));
        }
        return sheet.Put(Icons.Draw(SignIcons.Bolt, 11), 89, 39);
    }
}
