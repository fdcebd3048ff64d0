namespace Noren.Content.Art;

/// <summary>Plain stand-ins of the right size, to be drawn with care later. They are counted.</summary>
public static class Draft
{
    /// <summary>A tag with a word.</summary>
    public static Animation Tag(int width, int height, string word = "") => Frames(1, width, height, word);

    public static Animation Frames(int count, int width, int height, string word = "") =>
        Animation.Frames(Enumerable.Range(0, count).Select(frame => (Cel)Draw(width, height, count > 1 ? $"{word}{frame}" : word))).AsDraft();

    /// <summary>One that stands on its foot.</summary>
    public static Animation Standing(int count, int width, int height, string word = "") =>
        Animation.Frames(Enumerable.Range(0, count).Select(frame => (Cel)Draw(width, height, count > 1 ? $"{word}{frame}" : word).OnItsFoot())).AsDraft();

    public static Picture Draw(int width, int height, string word = "")
    {
        var c = new Canvas(width, height);
        c.Plate(0, 0, width, height, 1, Stone[0]);
        c.Box(1, 1, width - 2, height - 2, Stone[3]);
        if (word != "")
        {
            var letters = Lettering.Tiny.Write(word, Stone[0]);
            c.Put(letters, (width - letters.Width) / 2, (height - letters.Height) / 2);
        }
        return c.ToPicture();
    }
}
