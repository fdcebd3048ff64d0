using System.Text;

namespace zanvo.vexa.util;

/// <summary>Bytes as standard Base64 text in one line, and back.</summary>
public static class Base64
{
    public static string Encode(byte[] data) => Convert.ToBase64String(data);

    public static string Encode(string text) => Encode(Encoding.UTF8.GetBytes(text));

    /// <summary>The bytes, or null when the text is no Base64. White space inside doesn't matter.</summary>
    public static byte[] Decode(string text)
    {
        var data = new byte[(text?.Length ?? 0) / 4 * 3];
        return text != null && Convert.TryFromBase64String(text, data, out int count) ? data[..count] : null;
    }

    public static byte[] Decode(byte[] text) => Decode(Encoding.UTF8.GetString(text));
}
