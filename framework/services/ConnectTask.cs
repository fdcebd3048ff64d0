namespace zanvo.vexa.ui;

/// <summary>A request that waits to be sent.</summary>
/// <param name="Send">What is posted, or null.</param>
/// <param name="Time">When it was made, in milliseconds.</param>
/// <param name="Count">How often it was tried.</param>
/// <param name="DayLimit">For how many days it is tried.</param>
/// <param name="CountLimit">How often it is tried at most.</param>
public sealed record ConnectTask(string Url, byte[] Send, long Time, sbyte Count, sbyte DayLimit, sbyte CountLimit)
{
    public static ConnectTask Read(InputStream stream) => new(
        StreamUtil.ReadString(stream), StreamUtil.ReadBoolean(stream) ? StreamUtil.Read(stream, true) : null, StreamUtil.ReadLong(stream),
        StreamUtil.ReadByte(stream), StreamUtil.ReadByte(stream), StreamUtil.ReadByte(stream));

    public void Write(OutputStream os)
    {
        StreamUtil.WriteString(os, Url);
        StreamUtil.WriteBoolean(os, Send != null);
        if (Send != null)
        {
            StreamUtil.Write(os, Send, true);
        }
        StreamUtil.WriteLong(os, Time);
        StreamUtil.WriteByte(os, Count);
        StreamUtil.WriteByte(os, DayLimit);
        StreamUtil.WriteByte(os, CountLimit);
    }
}
