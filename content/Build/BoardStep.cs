using System.Text;
using Noren.Content.Art;
using Noren.Content.Tables;
using zanvo.vexa.util;

namespace Noren.Content;

/// <summary>Paints the landscapes of the boards, and lists what stands on them.</summary>
public sealed class BoardStep : IStep
{
    /// <summary>What the pictures depend on besides the tables.</summary>
    private static readonly string[] painter = ["Build/BoardStep.cs", "Build/PalettePng.cs", "Drawing", "Art/Board"];

    public string Name => "sugoroku_land";

    public IReadOnlyList<string> Sources => [.. painter, "Tables", "sources/boards", "sources/tables", Regions.Folder];

    public void Run(Workshop workshop, Results results)
    {
        if (Library.ForPainting(workshop, results) is not { } library)
        {
            return;
        }
        var files = new (byte[] Picture, byte[] Text)[library.Boards.Length];
        results.Collect(() =>
        {
            int[] written = [.. Enumerable.Range(0, files.Length).Where(board => library.IsPlanWritten("boards", board))];
            var painted = new Painted(workshop, painter);
            Parallel.ForEach(written, i =>
            {
                var (board, region) = (library.Boards[i], Regions.OwnerOf("boards", i));
                var plan = board.ToPlan();
                string what = string.Join('\n', [$"{region} {plan.Width}", .. board.Grid.Cells.Select(cell => $"{plan.GroundAt(cell.X, cell.Y)} {plan.SquareAt(cell.X, cell.Y)}"),
                    .. board.Landmarks.Select(landmark => landmark.ToString()), .. library["SugorokuBack"].Rows.Select(row => row.Key)]);
                var both = painted.Once("board", what, () => Paint(board, region, library));
                files[i] = (both["picture"], both["text"]);
            });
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
    private static Dictionary<string, byte[]> Paint(BoardMap board, int region, Library library)
    {
        var plan = board.ToPlan();
        var land = new BoardLand(plan, board.Landmarks.Select(landmark => (landmark.Column, landmark.Row)), region);
        var picture = land.Paint();
        // Squares whose middle is water stand on posts.
        var wet = plan.Road.Where(square => land.InlandAt((square.Column + .5) * BoardLand.Cell, (square.Row + .5) * BoardLand.Cell) < 0);
        string rails = land.Rails is var (from, to) ? $"\t{from.X:0}\t{from.Y:0}\t{to.X:0}\t{to.Y:0}" : "";
        string[] lines = [$"{-picture.X}\t{-picture.Y}{rails}", string.Join('\t', wet.Select(square => $"{square.Column}\t{square.Row}")), .. new BoardScenery(plan, land).Place(board.Landmarks)
            .Select(thing => $"{library.Find("SugorokuBack", new Cell(thing.Name, board.Grid.Place))}\t{thing.X}\t{thing.Y}")];
        return new() { ["picture"] = PalettePng.Encode(picture.Picture), ["text"] = Encoding.UTF8.GetBytes(string.Join('\n', lines)) };
    }
}
