using Noren.Content.Art;

namespace Noren.Content.Sets;

/// <summary>The keys on the screen, and the signs beside values that can be changed.</summary>
internal static class SystemPictures
{
    public static PictureSet Set => new()
    {
        { RESSYSTEM_BAND, () => Animation.Still(Windows.WaveScales(40, 40)) },
        { RESSYSTEM_PLUS, () => Sign(c => c.Box(7, 4, 2, 8, Sumi[0])) },
        { RESSYSTEM_MINUS, () => Sign(_ => { }) },
        { RESSYSTEM_KNOB, () => Animation.Still(Controls.ScrollThumb(Cedar).InTheMiddle()) },
        { RESSYSTEM_ARROW, () => Animation.Frames(Enumerable.Range(0, 8).Select(i => (Cel)KeyPad.Arrow(i / 2, i % 2 == 1))) },
        { RESSYSTEM_SELECT, () => Animation.Frames(KeyPad.Select(false), KeyPad.Select(true)) },
        { RESSYSTEM_SWITCH, () => Animation.Frames(KeyPad.Switch(true), KeyPad.Switch(false)) },
    };

    /// <summary>A small tag with a bar, and whatever is added to that.</summary>
    private static Animation Sign(Action<Canvas> add) => Animation.Frames(((Ramp[])[Hinoki, Amber]).Select(ramp =>
    {
        var tag = Controls.Tag(16, 16, ramp, 0, 2);
        tag.Box(4, 7, 8, 2, Sumi[0]);
        add(tag);
        return (Cel)tag.ToPicture().InTheMiddle();
    }));
}
