namespace zanvo.vexa.util;

/// <summary>The MD5 digest as 32 hexadecimal digits.</summary>
public static class MD5
{
    public static string GetValue(byte[] data) =>
        Convert.ToHexStringLower(System.Security.Cryptography.MD5.HashData(data));
}
