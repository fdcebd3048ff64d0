#nullable enable
using System.Text;
using cfg;

namespace main;

/// <summary>Data as a text that can be typed or pasted. Whoever mistypes it is told, but it keeps nothing secret.</summary>
public partial class AppData
{
    public static string PasswordEncode(byte[] src)
    {
        byte[] packed = Compressor.Compress(src);
        byte[] block = [.. BitConverter.GetBytes(CRC64.GetValue(packed)), .. packed];
        Encrypter.Encode(block, PasswordKey);
        return Base64.Encode(block);
    }

    /// <summary>The data of such a text; null when it is none or a letter of it is wrong.</summary>
    public static byte[]? PassworDecode(string src)
    {
        // The last letters may hold bits that no byte needs; a wrong one there counts too.
        if (Base64.Decode(src) is not { Length: >= sizeof(long) } block || Base64.Encode(block) != src)
        {
            return null;
        }
        Encrypter.Decode(block, PasswordKey);
        byte[] packed = block[sizeof(long)..];
        return BitConverter.ToInt64(block) == CRC64.GetValue(packed) ? Compressor.Expand(packed) : null;
    }

    private static byte[] PasswordKey => Encoding.UTF8.GetBytes(MyConfig.PASSWORD_KEY);
}
