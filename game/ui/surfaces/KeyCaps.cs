#nullable enable
namespace surface;

/// <summary>Small pictures of keys. They tell on buttons and tips what does the same, once the player has used the keyboard.</summary>
internal static class KeyCaps
{
    private const int LEAST = 11, HEIGHT = 11;

    /// <summary>The names of the keys that stand for a key of <see cref="GameView"/>.</summary>
    private static readonly Dictionary<int, string> names_ = new()
    {
        [GameView.KEYID_1] = "1", [GameView.KEYID_2] = "2", [GameView.KEYID_3] = "3", [GameView.KEYID_6] = "6", [GameView.KEYID_7] = "7",
        [GameView.KEYID_8] = "8", [GameView.KEYID_9] = "9", [GameView.KEYID_SELECT] = "Enter", [GameView.KEYID_SPEED] = "Tab", [GameView.KEYID_BUILD] = "B",
    };

    /// <summary>The name of a key, or null if none shall be shown.</summary>
    public static string? Of(int key) => Desk.IsWide && GameView.ShowsKeys ? names_.GetValueOrDefault(key) : null;

    /// <summary>The name of the key that presses a soft key.</summary>
    public static string? OfSoftKey(int index)
    {
        if (!Desk.IsWide || !GameView.ShowsKeys)
        {
            return null;
        }
        var canvas = Canvas.GetInstance();
        int key = Canvas.KEY_SOFT1 << index;
        bool isMain = FormManager.GetInstance().GetTopForm() is SubForm { Screen: { } screen } && screen.MainKey == index;
        return isMain ? "Enter" : canvas.GetShowBackSoftKey() == key ? "Esc" : canvas.GetShowMenuSoftKey() == key ? "M"
            : canvas.GetSoftLabel(index) == AppData.softLabels_[AppData.SOFT_SPEED] ? "Tab" : index < 2 ? "Shift" : null;
    }

    public static int Width(string name) => Math.Max(LEAST, Letters.Small.StringWidth(name) + 6);

    /// <summary>Draws a cap at the right of a place.</summary>
    public static void Draw(Area place, string name)
    {
        var cap = place.Right(Width(name)).Middle(Width(name), HEIGHT);
        cap.Plate(Palette.Sumi[2], Palette.Cream[4]);
        cap.At(1, HEIGHT - 2, cap.Width - 2, 1).Fill(Palette.Cream[1]);
        cap.Inset(0, 0, 0, 1).Centred(name, Palette.Sumi[1], Letters.Small);
    }
}
