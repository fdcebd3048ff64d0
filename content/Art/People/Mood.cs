namespace Noren.Content.Art;

/// <summary>The faces that people make, in the order in which the game's pictures have them.</summary>
public enum Mood
{
    Normal,
    Asleep,
    Surprised,
    Smiling,

    /// <summary>Only large figures weep.</summary>
    Sad,

    /// <summary>Something is missing. Only large figures know this one and the next.</summary>
    Puzzled,

    Loving,
}
