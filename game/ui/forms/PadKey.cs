namespace form;

/// <summary>A key with a picture that a form has besides the soft keys: beside the town, or at the foot of an upright view.</summary>
/// <param name="Key">What it presses, a key of <see cref="GameView"/>.</param>
/// <param name="IsLit">What it stands for is open.</param>
/// <param name="Trouble">What is wrong behind it, in words; null for nothing. It stays until that is mended, while what is new is only to be looked at.</param>
public readonly record struct PadKey(string Caption, Icon Icon, int Key, bool IsNew, bool IsLit, string? Trouble = null);
