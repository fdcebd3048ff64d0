namespace Noren.Host;

/// <summary>What became of the wish to have the player's folder.</summary>
public enum FolderState
{
    /// <summary>It belongs to this copy of the program until that ends.</summary>
    Taken,

    /// <summary>Another copy has it.</summary>
    InUse,

    /// <summary>The system doesn't let the program write there.</summary>
    Denied,
}
