#nullable disable
namespace form;

/// <summary>
/// Touch commands: a kind, a value and two marks that say how a place can be touched. The builders share one array, so whoever keeps a command
/// copies it.
/// </summary>
public partial class MyFormBase
{
    private static readonly int[] touchCommand = new int[5], touchArea_ = new int[4];

    /// <summary>The icon that was held in the last repaint.</summary>
    private (int Id, int Value)? heldIcon_;

    /// <summary>Makes a touch value of a kind and an index.</summary>
    public static int Tv(int type, int value) => type | value & 0xFFFF;

    /// <summary>Touching chooses, letting go presses.</summary>
    public static int[] Drug(int value) => Command(GameView.ID_DLGSEL, value, 0, 1);

    public static int[] Drug(int value, int mark, int margin = 0) => Command(GameView.ID_DLGSEL, value, mark, margin);

    /// <summary>The same; it sets another value too.</summary>
    public static int[] DrugExt(int value, int extValue)
    {
        Command(GameView.ID_DLGSEL, value, 1);
        touchCommand[4] = extValue;
        return touchCommand;
    }

    /// <summary>The first tap marks, the second one presses.</summary>
    public static int[] Drug_sel(int value, int mark, int frect = 1) => Command(GameView.ID_DRUG_SEL, value, mark, frect);

    /// <summary>A tap presses a key; 0 is the select key.</summary>
    public static int[] Click(int keyID = 0, int margin = 0, int mark = 0) => Command(GameView.ID_KEYCLICK, keyID, mark, margin);

    /// <summary>A row of a list.</summary>
    public static int[] Slist(int value, int marker = 1) => Command(GameView.ID_SLIST, value, marker);

    /// <summary>Touching chooses, and that is all.</summary>
    public static int[] Enter(int value, int mark = 1, int margin = 0) => Command(GameView.ID_ENTER, value, mark, margin);

    /// <summary>A tap chooses and presses; a drag goes to the camera below.</summary>
    public static int[] Camera(int value, int marker = 1) => Command(GameView.ID_DRUG_CLICK, value, marker);

    /// <summary>Letting go chooses.</summary>
    public static int[] Touch_up(int value, int marker) => Command(GameView.ID_UP, value, marker);

    public static int[] sugoroku(int value) => Command(GameView.ID_SUGOROKU, value, 0, 1);

    /// <summary>Makes a place touchable and answers it, valid until the next call.</summary>
    /// <param name="command">Null registers nothing.</param>
    public int[] AddTouch(Graphics g, int x, int y, int w, int h, int[] command)
    {
        (touchArea_[0], touchArea_[1], touchArea_[2], touchArea_[3]) = (x, y, w, h);
        if (command is [var kind, var value, ..] && !(kind == GameView.ID_DRUG_CLICK && IsDragging()))
        {
            GameView.GetInstance().AddTouch(g, kind, x, y, w, h, value, OptionOf(command));
        }
        return touchArea_;
    }

    public int[] AddTouch(Graphics g, int[] area, int[] command) => AddTouch(g, area[0], area[1], area[2], area[3], command);

    /// <summary>Presses the select key, and shows that under the mouse.</summary>
    public void AddFillTouch(Graphics g, int x, int y, int w, int h) => AddTouch(g, x, y, w, h, Click());

    /// <summary>Draws a round icon that presses a key.</summary>
    /// <param name="effect">Lets it flash even without a tap.</param>
    public void AddTouchShortcut(Graphics g, int type, int x, int y, int value, bool effect) =>
        AddTouchShortcut(g, GameView.ID_KEYCLICK, type, x, y, value, effect);

    public void AddTouchShortcut(Graphics g, int touchID, int type, int x, int y, int value, bool effect)
    {
        var view = GameView.GetInstance();
        bool held = view.CheckFirstTouch(touchID, value);
        int[] area = apdat_.DrawShortcutIcon(g, type, x, y, held);
        view.AddTouch(g, touchID, area[0], area[1], area[2], area[3], value);
        if (effect || !held && heldIcon_ == (touchID, value))
        {
            var sheet = apdat_.resCom_.seb[RESCOM_SEB_SHORTCUT_ICON].Get(1, 0);
            int[] cell = AppData.SHORTCUT_ICON[type];
            view.AddEffect(
                apdat_.resCom_.GetImage(sheet.TexId), area[0] + g.GetOriginX(), area[1] + g.GetOriginY(), cell[0] * sheet.W,
                cell[1] * sheet.H, sheet.W, sheet.H);
            heldIcon_ = null;
        }
        heldIcon_ = held ? (touchID, value) : heldIcon_;
    }

    private bool IsDragging() => touchCommandCnacel_ || parent_?.touchCommandCnacel_ == true;

    private static int[] Command(int kind, int value, int mark, int margin = 0)
    {
        (touchCommand[0], touchCommand[1], touchCommand[2], touchCommand[3], touchCommand[4]) = (kind, value, mark, margin, 0);
        return touchCommand;
    }

    private static TouchOption OptionOf(int[] command)
    {
        bool plain = command[2] != 0, margin = command[3] != 0;
        return command[0] switch
        {
            GameView.ID_DLGSEL => Wide(Extended(TouchOption.Create(), command[4]), command[3] != 1),
            GameView.ID_KEYCLICK => Wide(TouchOption.Create(plain ? 0 : TouchOption.FLAG_TOUCH_F_RECT), !margin),
            GameView.ID_ENTER => TouchOption.Create(plain ? 0 : TouchOption.FLAG_TOUCH_F_RECT).Margin(5, 5, 5, 5),
            GameView.ID_DRUG_CLICK => TouchOption.Create(TouchOption.FLAG_THROUGH | (plain ? 0 : TouchOption.FLAG_MARKER)),
            GameView.ID_DRUG_SEL => Wide(
                TouchOption.Create((plain ? 0 : TouchOption.FLAG_MARKER) | (margin ? 0 : TouchOption.FLAG_TOUCH_F_RECT)), wide: true),
            _ => TouchOption.Create(plain ? 0 : TouchOption.FLAG_MARKER),
        };
    }

    private static TouchOption Extended(TouchOption option, int value) => value == 0 ? option : option.ExtendValues(value);

    /// <summary>Gives the area some room around what is drawn, or none.</summary>
    private static TouchOption Wide(TouchOption option, bool wide) => wide ? option.Margin(20, 20, 10, 10) : option.Margin(0, 0, 0, 0);
}
