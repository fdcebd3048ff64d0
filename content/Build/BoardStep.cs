using System.Text;
using Noren.Content.Art;
using Noren.Content.Tables;
using zanvo.vexa.util;

namespace Noren.Content;

/// <summary>Paints the landscapes of the boards, and lists what stands on them.</summary>
public sealed class BoardStep : IStep
{
    public string Name => "sugoroku_land";

    public IReadOnlyList<string> Sources => ["Build/BoardStep.cs", "Drawing", "Art/Board", "Tables", "sources/boards", "sources/tables", Regions.Folder];

    public void Run(Workshop workshop, Results results)
    {
        // What is wrong with the tables is reported with them, and nothing can be painted until it is mended.
        var tables = new Results();
        var library = new Library(workshop, tables);
        if (!tables.Problems.All(problem => problem.IsWarning))
        {
            return;
        }
        var files = new (byte[] Picture, byte[] Text)[library.Boards.Length];
        results.Collect(() =>
        {
            int[] written = [.. Enumerable.Range(0, files.Length).Where(board => library.IsPlanWritten("boards", board))];
            Parallel.ForEach(written, i => files[i] = Paint(library.Boards[i], library));
            var archive = new JarDeflater();
            foreach (int i in written)
            {
                archive.Add($"{i}.png", files[i].Picture);
                archive.Add($"{i}.txt", files[i].Text);
            }
            results.Pack($"{Name}.dat", archive.ToByteArray());
        });
    }

    /// <summary>The picture, and a text with its place on the board and then a thing a line: its kind and where its foot is.</summary>
    private static (byte[] Picture, byte[] Text) Paint(BoardMap board, Library library)
    {
        var plan = board.ToPlan();
        var land = new BoardLand(plan, board.Landmarks.Select(landmark => (landmark.Column, landmark.Row)));
        var picture = land.Paint();
        string[] lines = [$"{-picture.X}\t{-picture.Y}", .. new BoardScenery(plan, land).Place(board.Landmarks)
            .Select(thing => $"{library.Find("SugorokuBack", new Cell(thing.Name, board.Grid.Place))}\t{thing.X}\t{thing.Y}")];
        return (picture.Picture.EncodePng(), Encoding.UTF8.GetBytes(string.Join('\n', lines)));
    }
}
