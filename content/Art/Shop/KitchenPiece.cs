namespace Noren.Content.Art;

/// <summary>A piece of equipment, facing the lower left; it is drawn turned to the lower right as well.</summary>
/// <param name="Build">Builds one of the frames.</param>
/// <param name="Places">Pictures that stand on it: their number, and where their foot is.</param>
public sealed record KitchenPiece(string Name, int Frames, Action<Turntable, int> Build, params (int Picture, double A, double B, double H)[] Places)
{
    /// <summary>Whether a clerk stands before it.</summary>
    public bool HasClerk { get; init; }

    /// <summary>Whether he sits on it, not before it.</summary>
    public bool IsSeat { get; init; }
}
