using System.Buffers.Binary;
using System.Text.Unicode;

namespace main;

/// <summary>
/// A save for others to see, without the names that players have typed and without the numbers by which friends are known. They are looked for in its
/// bytes, so that it works with saves that can't be read any more: those are what reports are for. All else stays in its place.
/// </summary>
public static class NamelessSave
{
    /// <summary>No text with a name is longer, in bytes.</summary>
    private const int TEXT_MAX = 400;

    private const int INT = sizeof(int);

    public static byte[] Of(byte[] save)
    {
        byte[] nameless = [.. save];
        for (int at = 0; at < nameless.Length - INT; at++)
        {
            var text = ReadText(nameless.AsSpan(at));
            // Whatever somebody has typed is marked as his own.
            if (text.Contains((byte)Friend.OWN_TEXT))
            {
                StandIn.Replace(text);
                HideFriend(nameless, at, at + INT + text.Length);
                at += INT + text.Length - 1;
            }
        }
        return nameless;
    }

    /// <summary>The text behind its length that may begin here; nothing if it can't be one.</summary>
    private static Span<byte> ReadText(Span<byte> save)
    {
        int length = BinaryPrimitives.ReadInt32BigEndian(save);
        if (length is < 2 or > TEXT_MAX || length > save.Length - INT)
        {
            return [];
        }
        var text = save.Slice(INT, length);
        foreach (byte sign in text)
        {
            if (sign < ' ' && sign is not ((byte)'\b' or (byte)'\t' or (byte)'\n'))
            {
                return [];
            }
        }
        return Utf8.IsValid(text) ? text : [];
    }

    /// <summary>Another player's record begins with its version and his name. Then come his number, that of his row, when he was last there, his rank and his shop's name.</summary>
    private static void HideFriend(Span<byte> save, int name, int end)
    {
        const int Login = 2 * INT, Rank = Login + sizeof(long), Shop = Rank + INT;
        if (name < INT || BinaryPrimitives.ReadInt32BigEndian(save[(name - INT)..]) != FriendInfo.SAVE_VERSION || end + Shop + INT > save.Length)
        {
            return;
        }
        var record = save[end..];
        if (BinaryPrimitives.ReadInt64BigEndian(record[Login..]) is >= 0 and <= uint.MaxValue && BinaryPrimitives.ReadInt32BigEndian(record[Rank..]) is >= 0 and <= short.MaxValue)
        {
            record[..Login].Clear();
            StandIn.Replace(ReadText(record[Shop..]));
        }
    }
}
