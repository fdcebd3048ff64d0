namespace form;

/// <summary>Where a screen draws: in the window on the desk, in a box over everything, or on the whole view.</summary>
public abstract partial class Screen
{
    /// <summary>The size of a question of two lines, what each line more takes, and the width of the largest windows.</summary>
    private const int QUESTION_WIDTH = 244, QUESTION_HEIGHT = 102, LINE = 13, WIDE_WINDOW = 394;

    /// <summary>How far a window still has to drop from the cloth above it, in each frame since it opened.</summary>
    private static readonly int[] drop_ = [-24, -24, -9, -2, 2, 0];

    private readonly List<(int X, int Y)> hands_ = [];

    /// <summary>The screen shows a window on the desk.</summary>
    internal bool HangsWindow { get; private set; }

    /// <summary>The screen is a small window, and what lies below it is seen around it.</summary>
    internal bool IsSmall { get; private set; }

    /// <summary>The view is so wide that scene and desk lie side by side.</summary>
    protected static bool IsWide => surface.Desk.IsWide;

    /// <summary>All of the view.</summary>
    protected Area View(Graphics g)
    {
        var view = GameView.GetInstance();
        return new(this, g, 0, 0, view.GetGameWidth(), view.GetGameHeight());
    }

    /// <summary>All of the view below the cloth above the town. Where another page has covered that, it is shown again.</summary>
    protected Area BelowCloth(Graphics g)
    {
        var forms = FormManager.GetInstance();
        for (int i = forms.GetFormIndex(Form) - 1; i > 0; i--)
        {
            if (forms.GetForm(i) is SubForm { Screen.CoversCloth: true })
            {
                Hub.frmGame_.DrawClothAgain(g);
                break;
            }
        }
        return View(g).Inset(0, UpperCloth.HEIGHT, 0, 0);
    }

    /// <summary>The place of windows: at the right, or over the town in an upright view.</summary>
    protected Area Desk(Graphics g)
    {
        var place = surface.Desk.Window;
        return new(this, g, place.X, place.Y, place.Width, place.Height);
    }

    /// <summary>Draws the screen's window and answers the place inside it, 218 by 271, or 214 by 260 upright.</summary>
    protected Area Window(Graphics g, string title)
    {
        HangsWindow = true;
        var desk = Desk(g);
        int late = drop_[Math.Min(Form.draw_, drop_.Length - 1)];
        if (late < 0)
        {
            // It comes from behind the cloth, on which date and money stay in sight.
            var view = View(g);
            g.SetClip(0, desk.Y, view.Width, view.Height - desk.Y);
        }
        return desk.At(0, late, desk.Width, desk.Height).Window(title);
    }

    /// <summary>Draws a window of more than half a wide view: at the right in a town, whose shop stays in sight beside it, and at the left of the title's bowl.</summary>
    protected Area WideWindow(Graphics g, string title)
    {
        var (view, desk) = (View(g), Desk(g));
        int width = Math.Min(WIDE_WINDOW, desk.X - 8), x = FormManager.GetInstance().GetForm(0) is GameForm ? view.Width - width - 4 : 4;
        return (IsWide ? view.At(x, desk.Y, width, desk.Height) : desk).Window(title);
    }

    /// <summary>Draws a small window over everything and answers the place inside it. What lies behind it is darker.</summary>
    /// <param name="opener">The button that has opened it, where the eye is: the window stands below it, or above if there is no room. Beside a list it has its usual place.</param>
    internal Area Box(Graphics g, string title, int width, int height, Rect? opener = null)
    {
        const int GAP = 6, HIGHEST = 30;
        IsSmall = true;
        var view = View(g);
        Lib.FillAlpha(g, true, Palette.Indigo[0], 0, 0, view.Width, view.Height, 60);
        if (opener is not { Height: <= HIGHEST } button)
        {
            return Desk(g).Middle(width, height).Window(title);
        }
        int side = Math.Min(GAP, (view.Width - width) / 2);
        int below = button.Y + button.Height + GAP, x = Math.Clamp(button.X + (button.Width - width) / 2, side, view.Width - width - side);
        // The window may have been made lower since the button was seen.
        int above = Math.Clamp(button.Y - GAP - height, GAP, Math.Max(view.Height - GAP - height, GAP));
        return view.At(x, below + height <= view.Height - GAP ? below : above, width, height).Window(title);
    }

    /// <summary>Another page lies on the desk, and nothing beside it can be pressed.</summary>
    protected bool IsBesidePage => IsBelow(static form => form is MyFormBase { CoversDesk: true });

    /// <summary>A page with a window of its own lies over this one, whatever is asked or said above it.</summary>
    protected bool IsUnderWindow => IsBelow(static form => form is SubForm { Screen.HangsWindow: true });

    private bool IsBelow(Func<FormBase, bool> kind)
    {
        var forms = FormManager.GetInstance();
        for (int i = forms.GetFormsNum() - 1; i > 0 && forms.GetForm(i) != Form; i--)
        {
            if (kind(forms.GetForm(i)))
            {
                return true;
            }
        }
        return false;
    }

    /// <summary>Darkens a scene as long as another page lies on the desk.</summary>
    protected void Dim(Area scene)
    {
        if (IsBesidePage)
        {
            Lib.FillAlpha(scene.G, true, Palette.Indigo[1], scene.X, scene.Y, scene.Width, scene.Height, 90);
        }
    }

    /// <summary>Draws a question or message with its buttons, where hand and eye are already: above the keys.</summary>
    protected void Question(Graphics g, string text, Choice buttons, ReadOnlySpan<string> captions)
    {
        int height = QUESTION_HEIGHT + LINE * Math.Max(text.AsSpan().Count("<br>") - 1, 0);
        var view = View(g);
        Lib.FillAlpha(g, true, Palette.Indigo[0], 0, 0, view.Width, view.Height, 40);
        var page = Sheet(g, captions.Length > 1 ? "確認" : "メッセージ", height);
        var keys = page.Bottom(Area.BUTTON, out page);
        page.Inset(0, 0, 0, 3).CentredLines(text, letters: Letters.Bold);
        if (captions.Length > 0)
        {
            (captions.Length == 1 ? keys.Middle(104, Area.BUTTON) : keys).Buttons(buttons, captions);
        }
    }

    /// <summary>Draws a window where hand and eye are already, above the keys, and answers the place inside it, 226 or 214 wide.</summary>
    protected Area Sheet(Graphics g, string title, int height) => SheetPlace(g, height).Window(title);

    protected Area SheetPlace(Graphics g, int height)
    {
        IsSmall = true;
        var desk = Desk(g);
        int late = drop_[Math.Min(Form.draw_, drop_.Length - 1)] / 3;
        return IsWide ? desk.At(desk.Width - QUESTION_WIDTH, desk.Height - height - 3 + late, QUESTION_WIDTH, height) : desk.At(0, desk.Height - height + late, desk.Width, height);
    }

    /// <summary>Lets the hand point at a place; hands are drawn last.</summary>
    internal void PointAt(int x, int y) => hands_.Add((x, y));

    private void DrawHands(Graphics g)
    {
        foreach (var (x, y) in hands_)
        {
            Hub.resCom_.DrawSeb(g, x, y, RESCOM_SEB_FINGER_R);
        }
        hands_.Clear();
    }
}
