namespace Noren.Host;

/// <summary>There is no display, or its graphics driver is too old.</summary>
public sealed class MissingDisplayException(string reason) : Exception(reason);
