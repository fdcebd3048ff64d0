using System.Text;

namespace zanvo.vexa.util;

/// <summary>Encodes texts for addresses and forms; letters and digits are escaped as well, as the servers expect it.</summary>
public static class URLEncoder
{
    public static string Encode(string s, string enc = "UTF-8")
    {
        var result = new StringBuilder();
        foreach (byte b in StringEx.GetBytes(s, enc))
        {
            result.Append((char)b switch
            {
                ' ' => "+",
                '*' or '-' or '.' or '_' => ((char)b).ToString(),
                _ => $"%{b:X2}",
            });
        }
        return result.ToString();
    }
}
