namespace zanvo.vexa.util;

/// <summary>A failure with a text for the player.</summary>
public class ZanvoException(string message, string displayMessage, Exception inner) : Exception(message, inner)
{
    public ZanvoException(string displayMessage) : this("", displayMessage, null)
    {
    }

    public string DisplayMessage { get; protected init; } = displayMessage;
}
