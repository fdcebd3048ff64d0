namespace zanvo.vexa.util;

/// <summary>
/// Ends a worker when the program ends. Every catch-all on a worker must let it pass:
/// <c>catch (Exception e) when (e is not ThreadEndException)</c>.
/// </summary>
public sealed class ThreadEndException : Exception;
