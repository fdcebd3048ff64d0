#nullable enable
namespace Noren.Tests;

/// <summary>What somebody does without, so that it shows what it is worth.</summary>
[Flags]
internal enum Renounced
{
    Nothing = 0,

    /// <summary>Buildings in town, training, and new staff better than the first who ask.</summary>
    People = 1,

    /// <summary>Better kitchens and rooms, side dishes, flyers, the prize machine and the doctor.</summary>
    Equipment = 2,

    /// <summary>Every bowl after the fifth.</summary>
    Cooking = 4,

    /// <summary>Battles, but for those that end a region.</summary>
    Rivals = 8,
}
