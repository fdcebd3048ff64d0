namespace Noren.Content.Art;

/// <summary>Words on little tags, and words by themselves.</summary>
public static class Badges
{
    /// <summary>A word on a tag with cut corners.</summary>
    public static Picture Tag(string word, Ramp ramp, Lettering? lettering = null, int width = 0, int height = 0)
    {
        var ink = ramp == Amber || ramp == Hinoki || ramp == Cream ? Sumi[0] : Cream[4];
        var letters = (lettering ?? Lettering.Small).Write(word, ink);
        width = Math.Max(width, letters.Width + 4);
        height = Math.Max(height, letters.Height + 4);
        var c = new Canvas(width, height);
        c.Plate(0, 0, width, height, 1, ramp[0]);
        c.Box(1, 1, width - 2, height - 2, ramp[2]);
        c.Box(1, 1, width - 2, 1, ramp[3]);
        c.Box(1, height - 2, width - 2, 1, ramp[1]);
        c.Put(letters, (width - letters.Width + 1) / 2, (height - letters.Height) / 2);
        return c.ToPicture();
    }

    /// <summary>A word in digits' clothes.</summary>
    public static Picture Word(string word, Ramp ramp, Lettering? lettering = null) => (lettering ?? Lettering.Small).WriteEdged(word, ramp, Sumi[0]);

    /// <summary>A tag that flashes: the same in a second colour from time to time.</summary>
    public static Animation Flashing(string word, Ramp ramp, Ramp flash, Lettering? lettering = null, int width = 0, int height = 0) =>
        Animation.Loop(8, Tag(word, ramp, lettering, width, height), Tag(word, ramp, lettering, width, height), Tag(word, flash, lettering, width, height));

    /// <summary>Held by its middle.</summary>
    public static Stamp InTheMiddle(this Picture picture) => new(picture, picture.Width / 2, picture.Height / 2);

    /// <summary>Held by the middle of its lower edge.</summary>
    public static Stamp OnItsFoot(this Picture picture) => new(picture, picture.Width / 2, picture.Height);
}
