namespace zanvo.vexa.io;

/// <summary>A stored record is damaged.</summary>
public class IllegalFileException(string message) : IOException(message);
