/*
 * Holds one batch of coins whose sum CoinManager.GetCoin reports, and saves it field by field in
 * the order in which Deserialize reads it back.
 */
namespace system.coin.ui;

/// <summary>Medals that came together. The game has one set: the earned ones.</summary>
public sealed class CoinSet : ISerializable
{
    public int ItemId { get; set; } = -1;

    /// <summary>
    /// CoinManager changes this in the first set only, by the clamped difference.
    /// </summary>
    public int Num { get; set; }

    public long PurchaseTime { get; set; } = ClockTime.GetTime();

    public long RemainDays { get; set; } = -1;

    /// <summary>
    /// While true, GetCoin counts the set as 0, though Num keeps its value.
    /// </summary>
    public bool Expiration { get; set; }

    public string OrderId { get; set; } = "";

    public void Serialize(OutputStream os)
    {
        StreamUtil.WriteInt(os, ItemId);
        StreamUtil.WriteInt(os, Num);
        StreamUtil.WriteLong(os, PurchaseTime);
        StreamUtil.WriteLong(os, RemainDays);
        StreamUtil.WriteBoolean(os, Expiration);
        StreamUtil.WriteString(os, OrderId);
    }

    public void Deserialize(InputStream stream)
    {
        ItemId = StreamUtil.ReadInt(stream);
        Num = StreamUtil.ReadInt(stream);
        PurchaseTime = StreamUtil.ReadLong(stream);
        RemainDays = StreamUtil.ReadLong(stream);
        Expiration = StreamUtil.ReadBoolean(stream);
        OrderId = StreamUtil.ReadString(stream);
    }
}
