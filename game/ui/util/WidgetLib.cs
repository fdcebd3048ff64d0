namespace DudeVuziveda.util;

/// <summary>What everything shares that can be touched.</summary>
public static class Lib
{
    /// <summary>Frames what a first touch has marked.</summary>
    public static readonly int COLOR_MARKER = Palette.Amber[2];
}
