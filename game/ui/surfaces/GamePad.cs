namespace surface;

/// <summary>
/// The keys on the screen. They stand in a band below the game view or, in a wide one, below its <see cref="Desk"/>. A tall window has
/// room for arrow keys too.
/// </summary>
public sealed partial class GamePad : SurfaceBase
{
    /// <summary>Soft keys and arrow keys, soft keys alone, or soft keys below the desk of a wide view.</summary>
    public const int MODE_FULL = 0, MODE_PLAIN = 1, MODE_OVERLAP = 2;

    private const int BAND = 40, WIDTH = 240;

    private const int REST = 0, HELD = 1;

    private static GamePad? instance_;

    /// <summary>Set by the layout for every repaint.</summary>
    public int mode_ = MODE_PLAIN;

    /// <summary>What the pad takes of the view's height, in units.</summary>
    public int Height =>
        !IsVisible() ? 0 : (mode_ switch
        {
            MODE_OVERLAP => Desk.KEYS_HEIGHT,
            MODE_FULL => FULL,
            _ => BAND + (HasSwitch && !HasDeveloperKeys ? SWITCH_ROW : 0),
        }) + (HasDeveloperKeys ? DEVELOPER_ROW : 0);

    public static GamePad GetInstance() => instance_ ??= new GamePad();

    public int GetMode() => mode_;

    /// <summary>The mouse is on one of the keys.</summary>
    public bool IsOnKey { get; private set; }

    /// <summary>Shows or hides the arrow keys from now on, where there is room for them.</summary>
    public void SetMode(int mode)
    {
        AppData.GetInstance().sysSave_.ints[AppData.SYSSAVEI_PADMODE] = mode;
        AppData.GetInstance().ReserveSystem();
    }

    /// <summary>Loading and title fill the whole window as long as there is nothing to press.</summary>
    public bool IsVisible() => HasDeveloperKeys || HasKeys && !(Desk.IsWide && AreHidden());

    private static bool HasKeys => FormManagerBase.GetInstance().GetForm(0).GetId() is not (AppData.FORMID_BOOT or AppData.FORMID_TITLE)
        || Array.Exists(ORDER, HasCaption);

    /// <summary>The screen has keys of its own there, or one lies below that has, and what is over it needs none.</summary>
    private static bool AreHidden()
    {
        var forms = FormManagerBase.GetInstance();
        for (int i = forms.GetFormsNum() - 1; i >= 0; i--)
        {
            if (forms.GetForm(i) is MyFormBase { HidesKeys: true })
            {
                return true;
            }
            if (Array.Exists(ORDER, HasCaption))
            {
                return false;
            }
        }
        return false;
    }

    /// <summary>Chooses the mode for a view.</summary>
    /// <param name="height">In units.</param>
    public void Fit(bool wide, int height)
    {
        hasRoom_ = !wide && height >= VIEW_HEIGHT + FULL;
        bool full = HasSwitch && AppData.GetInstance().sysSave_.ints[AppData.SYSSAVEI_PADMODE] == MODE_FULL;
        mode_ = wide ? MODE_OVERLAP : full ? MODE_FULL : MODE_PLAIN;
    }

    /// <summary>A cell of equal ones between two edges: where it begins, where it ends, and its middle.</summary>
    public static float[] GetDivisionArea(float left, float right, float padding, int index, int max)
    {
        float width = (right - left - (max - 1) * padding) / max, offset = (width + padding) * Math.Min(index, max - 1);
        float begin = left + (int)(offset + 0.1f), end = max == 1 ? right : left + (int)(width + offset + 0.1f);
        return [begin, end, (begin + end) / 2];
    }

    protected override void Draw(Graphics g)
    {
        IsOnKey = false;
        if (!IsVisible())
        {
            return;
        }
        g.SetRenderRect(x_, y_, width_, height_);
        g.Scale(scaleRatio_);
        if (!IsOnScene)
        {
            DrawBand(g);
        }
        switch (mode_)
        {
            case MODE_OVERLAP:
                DrawKeysOnDesk(g);
                break;
            case MODE_FULL:
                DrawKeysBesideArrows(g);
                DrawArrows(g);
                break;
            default:
                DrawKeysAtFoot(g);
                break;
        }
        if (HasDeveloperKeys)
        {
            DrawDeveloperKeys(g);
        }
        TouchEffectManager.GetInstance().Draw(g, this);
    }

    protected override void OnTouchEvent(TouchEvent e)
    {
        int id = e.component.id;
        if (id is >= GameView.KEYID_LEFT and <= GameView.KEYID_DOWN)
        {
            HoldArrow(1 << id, e.type);
        }
        else if (e.type == TouchEvent.TYPE_DOWN)
        {
            FormManager.GetInstance().Touch(true);
        }
        else if (e.type != TouchEvent.TYPE_CLICK)
        {
            return;
        }
        else if (id >= DEVELOPER_KEY)
        {
            DEVELOPER_KEYS[id - DEVELOPER_KEY].Press(this);
        }
        else if (id == SWITCH)
        {
            SetMode(mode_ == MODE_FULL ? MODE_PLAIN : MODE_FULL);
        }
        else
        {
            Canvas.GetInstance().KeyClick(1 << id);
            if (id == GameView.KEYID_SELECT)
            {
                Flash(e.component);
            }
        }
    }

    private void DrawBand(Graphics g) => SurfaceManager.Pictures.seb[RESSYSTEM_BAND].DrawRepeat(g, 0, 0, WIDTH, Height, 0);

    /// <summary>The key lights up and fades.</summary>
    private void Flash(TouchComponent key)
    {
        var picture = SurfaceManager.Pictures.seb[RESSYSTEM_SELECT].Get(HELD, 0);
        TouchEffectManager.GetInstance().AddEffect(
            this, SurfaceManager.Pictures.GetImage(picture.TexId), key.paintX, key.paintY, new(picture.U, picture.V, picture.W, picture.H));
    }
}
