namespace ext.util;

/// <summary>Only the game's colours are for everyone to see; the builder keeps its own to itself.</summary>
public static partial class Palette;
