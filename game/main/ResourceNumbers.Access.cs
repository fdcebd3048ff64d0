namespace main;

/// <summary>Only the game's numbers are for everyone to see; the builder keeps its own to itself.</summary>
public static partial class ResourceNumbers;
