namespace Noren.Content.Art;

/// <summary>The round keys of the screens: a sign on a slice of wood.</summary>
public static class Shortcuts
{
    private const int Size = 31, Columns = 7, Rows = 5;

    private static readonly Dictionary<int, Action<Canvas>> signs = new()
    {
        [SHORTCUT_BATTLE] = SignIcons.Flame,
    };

    public static bool Has(int cell) => signs.ContainsKey(cell);

    /// <summary>All keys side by side; those without a sign stay empty.</summary>
    public static Picture Sheet(bool isPressed)
    {
        var sheet = new Picture(Size * Columns, Size * Rows);
        foreach (var (cell, sign) in signs)
        {
            int x = cell % Columns * Size, y = cell / Columns * Size;
            sheet.Put(Slice(isPressed), x, y).Put(Icons.Draw(sign, 18), x + 6, y + (isPressed ? 7 : 5));
        }
        return sheet;
    }

    /// <summary>A round piece of wood that goes down when it is pressed.</summary>
    private static Picture Slice(bool isPressed)
    {
        var c = new Canvas(Size, Size);
        double y = isPressed ? 16 : 14.5;
        c.Fill(c.Disc(15.5, 16, 14.5) | c.Disc(15.5, y, 14.5), Hinoki[1]);
        c.Fill(c.Disc(15.5, y, 14.4), (isPressed ? Amber : Hinoki)[3]);
        c.Fill(c.Disc(15.5, y, 13.4).Crescent(0, 1), (isPressed ? Amber : Hinoki)[4]);
        c.Line();
        return c.ToPicture();
    }
}
