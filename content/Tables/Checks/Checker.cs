namespace Noren.Content.Tables;

/// <summary>
/// Looks for what the game would stumble over although every table can be read: missing rows that its code counts on,
/// things that nobody can ever get, events that can't begin, streets without a way to the shop.
/// </summary>
public sealed partial class Checker
{
    private readonly Library library;
    private readonly Results results;

    private Checker(Library library) => (this.library, results) = (library, library.Results);

    public static Results Run(Workshop workshop)
    {
        var results = new Results();
        var library = new Library(workshop, results);
        if (results.Problems.Any(problem => !problem.IsWarning))
        {
            return results;
        }
        var checker = new Checker(library);
        foreach (var check in (Action[])
        [
            checker.CheckFixedRows, checker.CheckUniqueRows, checker.CheckPictures, checker.CheckItems, checker.CheckPlaces, checker.CheckCooking, checker.CheckChances,
            checker.CheckRankBonuses, checker.CheckInvestments, checker.CheckTrucks, checker.CheckBuildings, checker.CheckTrends,
            checker.CheckFirstDay, checker.CheckSources, checker.CheckRegions,
            checker.CheckEventNumbers, checker.CheckEventTexts, checker.CheckConditions, checker.CheckRivalEvents, checker.CheckFeatures,
            checker.CheckLayouts, checker.CheckStreets, checker.CheckTown, checker.CheckBoards, checker.CheckNation,
            () => checker.CheckTexts(workshop),
        ])
        {
            results.Collect(check);
        }
        return results;
    }

    /// <summary>Reports a record or a whole table when something doesn't hold.</summary>
    private void Expect(bool holds, Row row, string message, bool isWarning = false)
    {
        if (!holds)
        {
            results.Report(row.Place, message, isWarning);
        }
    }

    private void Expect(bool holds, string table, string message)
    {
        if (!holds)
        {
            results.Report(new Place($"sources/tables/{table}.txt", 1), message);
        }
    }

    /// <summary>The records that are written.</summary>
    private IEnumerable<Row> Rows(string table) => library[table].Rows.Where(row => !row.IsStub);
}
