namespace Noren.Content.Sound;

/// <summary>A note of a piece: which part plays it, when and how long in seconds, and how high.</summary>
public readonly record struct Note(string Part, double At, double Seconds, double Frequency, bool IsLoud);
