namespace form;

/// <summary>
/// Touch commands: five numbers that say how a place can be touched. The builders share one array, so whoever keeps a command
/// copies it.
/// </summary>
public partial class MyFormBase
{
    private static readonly int[] touchCommand = new int[5], touchArea_ = new int[4];

    /// <summary>Makes a touch value of a kind and an index.</summary>
    public static int Tv(int type, int value) => type | value & 0xFFFF;

    /// <summary>Choosing sets one more value.</summary>
    public static int[] DrugExt(int value, int extValue) => Command(GameView.ID_DLGSEL, value, 1, 0, extValue);

    /// <summary>Touching chooses, letting go presses.</summary>
    public static int[] Drug(int value) => Command(GameView.ID_DLGSEL, value, 0, 1, 0);

    public static int[] Drug(int value, int mark, int margin = 0) => Command(GameView.ID_DLGSEL, value, mark, margin, 0);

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

    public static int[] Touch_up(int value, int marker) => Command(GameView.ID_UP, value, marker);

    public static int[] sugoroku(int value) => Command(GameView.ID_SUGOROKU, value, 0, 1);

    /// <summary>Makes a place touchable and answers it, valid until the next call.</summary>
    /// <param name="command">Null registers nothing.</param>
    public int[] AddTouch(Graphics g, int x, int y, int w, int h, int[] command) => throw null;

    public int[] AddTouch(Graphics g, int[] area, int[] command) => AddTouch(g, area[0], area[1], area[2], area[3], command);

    /// <summary>A tap on the place presses the select key.</summary>
    public void AddFillTouch(Graphics g, int x, int y, int w, int h) => throw null;

    /// <summary>Draws a round icon that presses a key.</summary>
    /// <param name="effect">Lets it flash even without a tap.</param>
    public void AddTouchShortcut(Graphics g, int type, int x, int y, int value, bool effect) =>
        AddTouchShortcut(g, GameView.ID_KEYCLICK, type, x, y, value, effect);

    public void AddTouchShortcut(Graphics g, int touchID, int type, int x, int y, int value, bool effect) => throw null;

    private static int[] Command(int kind, int value, int mark, int margin = 0, int extra = 0)
    {
        (touchCommand[0], touchCommand[1], touchCommand[2], touchCommand[3], touchCommand[4]) = (kind, value, mark, margin, extra);
        return touchCommand;
    }
}
