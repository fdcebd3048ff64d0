namespace Noren.Content.Art;

/// <summary>Something that stands in the town, facing the lower left; it is drawn turned to the lower right as well.</summary>
/// <param name="Cells">The cells of each side.</param>
/// <param name="Build">Builds one of the frames.</param>
/// <param name="Visitors">Where people stand or sit.</param>
public sealed record TownPiece(string Name, int Cells, int Frames, Action<Turntable, int> Build, params (int A, int B)[] Visitors)
{
    /// <summary>Whether visitors are on it, not before it.</summary>
    public bool IsRidden { get; init; }

    /// <summary>How high above the ground visitors stand on it.</summary>
    public int Height { get; init; }

    public bool IsStage { get; init; }

    /// <summary>How many frames each picture stays.</summary>
    public int Pace { get; init; } = 5;
}
