namespace Noren.Content.Tables;

/// <summary>The small map on which a new game chooses its region: a digit for the region of each cell.</summary>
public sealed class RegionMap(Workshop workshop)
{
    private readonly Cell[] lines = [.. workshop.LinesOf("sources/region.txt")];

    public Place Place => lines[0].Place;

    /// <summary>The region of each cell, row by row; -1 is the sea.</summary>
    public int[] Regions => [.. lines.SelectMany(line => line.Text).Select(letter => letter == '.' ? -1 : letter - '0')];

    /// <summary>The file "map.map" beside the pictures of the regions.</summary>
    public string ToText() => string.Join('\n', [$"{lines[0].Text.Length}\t{lines.Length}", .. Regions.Select(region => region.ToString())]);
}
