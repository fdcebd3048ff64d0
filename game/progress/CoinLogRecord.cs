/*
 * Carries one change of the wallet's count between CoinManager's log and the game save. Serialize
 * and Deserialize keep the same field order and widths, so a change to one needs the same change
 * in the other.
 */
namespace system.coin.ui;

/// <summary>A change of the medal count.</summary>
public sealed class CoinLogRecord : ISerializable
{
    /// <summary>The source, one of <see cref="MyCoin"/>'s <c>LOGTYPE_</c>.</summary>
    public int Type { get; set; }

    public int Before { get; set; }

    /// <summary>
    /// The count after clamping: adding 20 to 9990 gives 9999, a difference of 9.
    /// </summary>
    public int After { get; set; }

    /// <summary>Trusted time in milliseconds.</summary>
    public long Time { get; set; }

    public int[] Params { get; set; } = [];

    public void Serialize(OutputStream os)
    {
        StreamUtil.WriteInt(os, Type);
        StreamUtil.WriteInt(os, Before);
        StreamUtil.WriteInt(os, After);
        StreamUtil.WriteLong(os, Time);
        StreamUtil.WriteArray(os, Params, 4);
    }

    public void Deserialize(InputStream stream)
    {
        Type = StreamUtil.ReadInt(stream);
        Before = StreamUtil.ReadInt(stream);
        After = StreamUtil.ReadInt(stream);
        Time = StreamUtil.ReadLong(stream);
        Params = StreamUtil.ReadArray<int[]>(stream, 4);
    }
}
