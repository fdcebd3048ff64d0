namespace Noren.Content.Tables;

/// <summary>A road to another prefecture: scenery, squares, and the investments that stand beside them.</summary>
public sealed class BoardMap(IEnumerable<Cell> source, Library library)
{
    public Grid Grid { get; } = new(source, library["BoardCell"], "invest");

    /// <summary>The board as the game reads it, for the region in which it is driven.</summary>
    public string ToText(int region)
    {
        var investments = Grid.Notes.ToDictionary(note => Grid.PlaceOf(note, library), note => InRegion(region, note));
        return string.Join('\n', [region.ToString(), $"{Grid.Width}\t{Grid.Height}",
            .. Grid.Cells.Select(cell => $"{Grid[cell.X, cell.Y].Line.Split('\t', 2)[1]}\t{investments.GetValueOrDefault(cell, "-1\t-1")}")]);
    }

    /// <summary>The places of an investment's prefecture in the region, and of the investment in the prefecture.</summary>
    private string InRegion(int region, Cell note)
    {
        int investment = library.Find("InvestBuild", note.Split(' ').ElementAt(1));
        int[] prefectures = library["JapanRegion"][region].List("prefectures");
        int place = Array.FindIndex(prefectures, number => library["Prefecture"][number].List("investments").Contains(investment));
        return place >= 0 ? $"{place}\t{Array.IndexOf(library["Prefecture"][prefectures[place]].List("investments"), investment)}"
            : throw note.Error("No prefecture of this board's region has this investment");
    }
}
