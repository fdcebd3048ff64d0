namespace Noren.Content.Drawing;

/// <summary>What the letters of a grid stand for: every letter is an ink, a point is empty.</summary>
public sealed class Letters
{
    /// <summary>The letters of all grids, for each ramp those of its steps 0 to 4.</summary>
    public static readonly Letters Common = new Letters()
        .With("okK..", Sumi).With(".IilL", Indigo).With(".Rrq.", Shu).With("..aAy", Amber).With("DCcd.", Cedar)
        .With("UuvVw", Cream).With("..Ss.", Steel).With(".Tt..", Teal).With(".Gg..", Leaf).With("..Hh.", Hinoki)
        .With(".Ppb.", Sakura).With("..Ff.", Skin);

    private readonly Dictionary<char, Ink> inks = [];

    public Ink this[char letter] => inks[letter];

    /// <summary>The same with other inks for some letters, by default the steps of the ramp in their order.</summary>
    public Letters With(string letters, Ramp ramp, params ReadOnlySpan<int> steps)
    {
        var result = new Letters();
        foreach (var (letter, ink) in inks)
        {
            result.inks[letter] = ink;
        }
        for (int i = 0; i < letters.Length; i++)
        {
            if (letters[i] != '.')
            {
                result.inks[letters[i]] = ramp[steps.Length > 0 ? steps[i] : i];
            }
        }
        return result;
    }
}
