namespace Noren.Content.Art;

/// <summary>Digits with a dark outline, lighter in their upper half.</summary>
public static class Digits
{
    /// <summary>8 high.</summary>
    public static readonly Grids Large = new("""
        0      1    2      3      4      5      6      7      8      9      ,  G       +      -     :
        .####. ..## .####. .####. ...##. ###### .####. ###### .####. .####. .. ..###.. ...... ..... ..
        ##..## .### ##..## ##..## ..###. ##.... ##..## ##..## ##..## ##..## .. .##.##. ...... ..... ..
        ##..## #### ....## ....## .####. ##.... ##.... ....## ##..## ##..## .. ##..... ..##.. ..... ##
        ##..## ..## ...##. ..###. ##.##. #####. #####. ...##. .####. ##..## .. ##..... ..##.. ..... ##
        ##..## ..## ..##.. ....## ##.##. ....## ##..## ...##. ##..## .##### .. ##..### ###### ##### ..
        ##..## ..## .##... ....## ###### ....## ##..## ..##.. ##..## ....## ## ##...## ###### ##### ##
        ##..## ..## ##.... ##..## ...##. ##..## ##..## ..##.. ##..## ##..## ## .##..## ..##.. ..... ##
        .####. ..## ###### .####. ...##. .####. .####. ..##.. .####. .####. #. ..####. ..##.. ..... ..

        x      /     %
        ...... ...## ##..##
        ...... ...## ##.##.
        ##..## ..##. ...##.
        .####. ..##. ..##..
        ..##.. .##.. ..##..
        .####. .##.. .##...
        ##..## ##... .##.##
        ...... ##... ##..##
        """);

    /// <summary>5 high.</summary>
    public static readonly Grids Small = new("""
        0   1  2   3   4   5   6   7   8   9   +   -   /
        ### .# ### ### #.# ### ### ### ### ### ... ... ..#
        #.# ## ..# ..# #.# #.. #.. ..# #.# #.# .#. ... ..#
        #.# .# ### .## ### ### ### .#. ### ### ### ### .#.
        #.# .# #.. ..# ..# ..# #.# .#. #.# ..# .#. ... #..
        ### .# ### ### ..# ### ### .#. ### ### ... ... #..

        x   : ?   L   v
        ... . ### #.. ...
        #.# # ..# #.. #.#
        .#. . .#. #.. #.#
        #.# # ... #.. #.#
        ... . .#. ### .#.
        """);

    public static Picture Draw(string text, Ramp ramp, Grids? grids = null)
    {
        string[][] glyphs = [.. text.Select(letter => (grids ?? Large)[letter.ToString()])];
        int height = glyphs[0].Length;
        string[] lines = [.. Enumerable.Range(0, height).Select(row => string.Join('.', glyphs.Select(glyph => glyph[row])))];
        var canvas = new Canvas(lines[0].Length + 2, height + 2);
        canvas.Grid(lines, 1, 1, new Letters().With("#", ramp, 3));
        var ink = canvas.Painted;
        canvas.Fill(ink.Thickened(), Sumi[0]);
        canvas.Fill(ink, ramp[3]);
        canvas.Fill(ink & canvas.Where((_, y) => y < height / 2 + 1), ramp[4]);
        return canvas.ToPicture();
    }
}
