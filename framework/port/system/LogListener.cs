namespace zanvo.vexa.util;

/// <summary>Receives every error line of the <see cref="Log"/>.</summary>
public interface LogListener
{
    void OnRecvLog(string log);
}
