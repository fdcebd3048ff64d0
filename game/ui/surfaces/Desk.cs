namespace surface;

/// <summary>
/// The right part of a wide view, where all windows hang, with the soft keys below them. The town or a scene takes the whole view
/// and is the picture beside it. An upright view is a desk as a whole.
/// <para>
/// A form draws on the desk and is touched there without knowing it: 0, 0 is the desk's corner for it, <see cref="GameView.GetGameWidth"/>
/// and <see cref="GameView.GetGameHeight"/> are the desk's size. One whose <see cref="form.MyFormBase.UsesWholeView"/> is true gets the view.
/// </para>
/// </summary>
public static class Desk
{
    public const int WIDTH = 240;

    /// <summary>The height of the cloth with the soft keys.</summary>
    public const int KEYS_HEIGHT = 29;

    /// <summary>A view is wide from here on.</summary>
    private const int WIDE = 480;

    /// <summary>The lower edge of the upper cloth, from which windows hang.</summary>
    public const int CLOTH = 25;

    /// <summary>How far windows are from the desk's left edge.</summary>
    private const int WINDOW_X = 4;

    /// <summary>Of the windows in a wide view, if it has the room.</summary>
    private const int HEIGHT = 306;

    private const int UPRIGHT_HEIGHT = 297;

    /// <summary>The desk lies beside the picture; else it is the whole view.</summary>
    public static bool IsWide { get; private set; }

    /// <summary>Where the desk is in the view, without the soft keys.</summary>
    public static Rect Place { get; private set; } = new(0, 0, WIDTH, 320);

    /// <summary>Where a new window hangs, as the form whose turn it is counts places.</summary>
    public static Rect Window
    {
        get
        {
            int x = WINDOW_X + (IsWide && GameView.GetInstance().IsWhole ? Place.X : 0);
            if (IsWide)
            {
                return new(x, CLOTH, 236, Math.Min(HEIGHT, Place.Height - CLOTH));
            }
            // The shelf below the town is seen whole, or not at all.
            int room = Place.Height - CLOTH + 2;
            return new(x, CLOTH - 2, 232, room < UPRIGHT_HEIGHT + KEYS_HEIGHT ? room : UPRIGHT_HEIGHT);
        }
    }

    /// <summary>Whether a view of this width has a desk beside the picture.</summary>
    internal static bool Fits(int viewWidth) => viewWidth >= WIDE;

    internal static void Lay(bool wide, int viewWidth, int viewHeight)
    {
        IsWide = wide;
        Place = wide ? new(viewWidth - WIDTH, 0, WIDTH, viewHeight - KEYS_HEIGHT) : new(0, 0, viewWidth, viewHeight);
    }
}
