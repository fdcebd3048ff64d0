namespace game;

public partial class SoupRecipe
{
    /// <summary>Drawn beside the four colours that materials have.</summary>
    private const int SHOWN_MISO = COLOR_END;

    /// <summary>Nothing has fallen into the pot yet.</summary>
    public const int SHOWN_WATER = SHOWN_MISO + 1;

    private static readonly int[] soupColor_ = new int[2];

    public int[] GetSoupColor() => GetSoupColor(color_);

    /// <summary>A clear broth has the colour of whatever has tinted it so much, in percent.</summary>
    private const int TINTED = 10;

    /// <summary>The colour that is seen: one of the four, or the cloudy yellow of miso. Bones don't bleach a soup that is called after soy or miso.</summary>
    public int GetShownColor()
    {
        int shown = GetShownColor(color_);
        bool isSeasoned = shown is COLOR_BROWN or COLOR_WHITE && (color_[COLOR_BROWN] >= TINTED || GetParam(GetFeatureIndex()) > 0);
        return !isSeasoned ? shown : GetFeatureIndex() switch { PARAM_SOY_SAUCE => COLOR_BROWN, PARAM_MISO => SHOWN_MISO, _ => shown };
    }

    /// <summary>The one of the four colours that is seen.</summary>
    public static int GetShownColor(int[] color)
    {
        int tint = GetStrongest(color, 0);
        return color[tint] >= TINTED ? tint : GetSoupColor(color)[1];
    }

    /// <summary>The two strongest colours, the strongest last; valid until the next call.</summary>
    public static int[] GetSoupColor(int[] color)
    {
        int strongest = GetStrongest(color, -1), second = GetStrongest(color, strongest);
        (soupColor_[0], soupColor_[1]) = color[second] < color[strongest] ? (second, strongest) : (strongest, second);
        return soupColor_;
    }

    /// <summary>The colour with the largest share apart from one, the first of equals.</summary>
    private static int GetStrongest(int[] color, int except)
    {
        var strongest = except == 0 ? 1 : 0;
        for (var i = strongest + 1; i < color.Length; i++)
        {
            if (i != except && color[i] > color[strongest])
            {
                strongest = i;
            }
        }
        return strongest;
    }
}
