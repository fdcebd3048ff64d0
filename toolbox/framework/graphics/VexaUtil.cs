using Noren.Host;

namespace zanvo.vexa.util;

/// <summary>Services around pictures, and the version of the engine that the framework stands for.</summary>
public static class VexaUtil
{
    /// <summary>What code that knows several engines is told.</summary>
    private static readonly Version VERSION = new(6000, 0, 0);

    /// <summary>Whether the engine is at least of a version such as "2021.3.11"; numbers that it lacks aren't compared.</summary>
    public static bool CheckVexaVersion(string version)
    {
        string digits = new([.. version.Trim().TakeWhile(letter => char.IsAsciiDigit(letter) || letter == '.')]);
        int[] wanted = Array.ConvertAll(digits.Split('.'), JInteger.ParseInt), own = [VERSION.Major, VERSION.Minor, VERSION.Build];
        for (int i = 0; i < Math.Min(wanted.Length, own.Length); i++)
        {
            if (own[i] != wanted[i])
            {
                return own[i] > wanted[i];
            }
        }
        return true;
    }

    /// <summary>Saves what the window shows as a PNG.</summary>
    public static void CaptureScreenshot(string path)
    {
        byte[] png = [];
        UiThread.Run(() => png = Machine.Window.Capture().EncodePng());
        File.WriteAllBytes(path, png);
    }

    /// <summary>The picture as a PNG.</summary>
    public static byte[] EncodeToPNG(Image image)
    {
        var picture = new Picture(image.GetWidth(), image.GetHeight());
        UiThread.Run(() => image.Read(0, 0, picture.Width, picture.Height, picture.Pixels));
        return picture.EncodePng();
    }

    /// <summary>Decodes a PNG or JPEG; null if it is neither.</summary>
    public static Image LoadImage(byte[] data)
    {
        try
        {
            return Image.Load(data);
        }
        catch (InvalidDataException e)
        {
            Log.Info("A picture can't be read", e);
            return null;
        }
    }
}
