namespace zanvo.vexa.util;

/// <summary>A stream ended inside a value.</summary>
public class EOFException(string message) : EndOfStreamException(message);
