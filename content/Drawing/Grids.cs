namespace Noren.Content.Drawing;

/// <summary>Letter grids by name.</summary>
public sealed class Grids
{
    private readonly Dictionary<string, string[]> grids = [];

    /// <summary>Reads blocks with an empty line between them: a line of names, below it the grids side by side with blanks between them.</summary>
    public Grids(string text)
    {
        foreach (string block in text.Split("\n\n"))
        {
            Read(block.Split('\n'));
        }
    }

    public string[] this[string name] => grids[name];

    private void Read(string[] lines)
    {
        string names = lines[0];
        string[] rows = [.. lines[1..].Select(line => line.PadRight(lines.Max(other => other.Length) + 1))];
        int start = 0;
        for (int column = 0; column < rows[0].Length; column++)
        {
            if (rows.All(row => row[column] == ' '))
            {
                if (column > start)
                {
                    string name = names[Math.Min(start, names.Length)..Math.Min(column, names.Length)].Trim();
                    grids[name] = [.. rows.Where(row => row[start] != ' ').Select(row => row[start..column].TrimEnd())];
                }
                start = column + 1;
            }
        }
    }
}
