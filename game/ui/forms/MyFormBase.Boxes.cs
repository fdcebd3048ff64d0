namespace form;

/// <summary>Boxes, rows and buttons that can be chosen, and the arrows beside them.</summary>
public partial class MyFormBase
{
    public const int WINDOW_OFFSET_Y = 0, SELECT_BOX_STEP = 30;

    /// <summary>Moves the next box in the middle, once; without the origin flag the origin stays.</summary>
    public static int SelectBoxX, SelectBoxY;
    public static bool SelectBoxOrigin = true;

    /// <summary>Cleared, the next box that can be chosen has no hand beside it.</summary>
    public static bool drawSelectShowFinger_ = true;

    /// <summary>A held arrow, as <see cref="DrawLRArrow3"/> found it.</summary>
    public bool pressArrowLeft_, pressArrowRight_;

    /// <summary>Draws a box in the middle of the view and moves the origin to its corner.</summary>
    public void DrawSelectBox(Graphics g, int width, int height, int offY = WINDOW_OFFSET_Y) => throw null;

    public void DrawSelectBox(Graphics g, int x, int y, int width, int height, int offY, bool origin) => throw null;

    public int[] DrawSelectBox(Graphics g, int x, int y, int w, int h, bool active, bool cursor, int[] touch) =>
        DrawSelectBox(g, "", x, y, w, h, Graphics.ANCHOR_LEFT, active, cursor, touch, 0);

    public int[] DrawSelectBox(Graphics g, string text, int x, int y, int anchor, bool active, bool cursor, int[] touch) => throw null;

    public int[] DrawSelectBox(Graphics g, string text, int x, int y, int w, int anchor, bool active, bool cursor, int[] touch) =>
        DrawSelectBox(g, text, x, y, w, 19, anchor, active, cursor, touch, 0);

    /// <summary>Draws a button and answers where the hand beside it points, valid until the next call.</summary>
    /// <param name="active">It can be chosen.</param>
    /// <param name="cursor">It is chosen.</param>
    /// <param name="addRight">Room that stays free at the right.</param>
    public int[] DrawSelectBox(
        Graphics g, string text, int x, int y, int w, int h, int anchor, bool active, bool cursor, int[] touch, int addRight = 0) => throw null;

    public int[] DrawSubCommandBox(Graphics g, string title, string[] command, int focus, int valueID, int[] checkBox) =>
        DrawSubCommandBox(g, title, command, focus, valueID, checkBox, null, 0);

    public int[] DrawSubCommandBox(Graphics g, string title, string[] command, int focus, int valueID, sbyte[] ext) =>
        DrawSubCommandBox(g, title, command, focus, valueID, null, ext, 0);

    /// <summary>Draws a box of commands over the darkened screen and answers its place, valid until the next call.</summary>
    /// <param name="checkBox">A mark before each command: set unless 0.</param>
    /// <param name="ext">Commands with arrows: those that aren't 0.</param>
    /// <param name="touchType">Unless 0 the first tap only marks.</param>
    public int[] DrawSubCommandBox(
        Graphics g, string title, string[] command, int focus, int valueID, int[] checkBox = null, sbyte[] ext = null, int touchType = 0) =>
        throw null;

    public void FillCommandArea(Graphics g, bool focus, int x, int y, int w, int h, int[] touch) =>
        FillCommandArea(g, focus, x, y, w, h, true, touch);

    /// <summary>Makes a row touchable as far as it shows, and lights it up when it has the focus.</summary>
    public void FillCommandArea(Graphics g, bool focus, int x, int y, int w, int h, bool finger, int[] touch) => throw null;

    public void DrawCommandString(Graphics g, bool focus, string text, int x, int y, int anchor = 0) =>
        DrawCommandString(g, focus, text, x, y, anchor, AppData.COLOR_FONT_WHITE);

    public void DrawCommandString(Graphics g, bool focus, string text, int x, int y, int anchor, int color) => throw null;

    /// <summary>Draws an animation of the common set as a button that presses a key.</summary>
    public void DrawTouchButton(Graphics g, string text, int x, int y, int seb, int keyID) => throw null;

    public void DrawMapChangeButton(Graphics g, int x, int y, int frame, int keyID, bool alpha, int alphaFrame) => throw null;

    /// <summary>Arrows left and right of a strip, which press the arrow keys.</summary>
    public void DrawLRArrow(Graphics g, int x, int y, int w, bool addTouch = true) => throw null;

    /// <summary>The same with as much room around them as there is.</summary>
    public void DrawLRTouchMaxArrow(Graphics g, int x, int y, int w) => throw null;

    /// <summary>The same with little room.</summary>
    public void DrawLRArrow2(Graphics g, int x, int y, int w) => throw null;

    /// <summary>The same; held on, they set <see cref="pressArrowLeft_"/> and its twin.</summary>
    public void DrawLRArrow3(Graphics g, int x, int y, int w) => throw null;

    /// <summary>The same, but they set values.</summary>
    public void DrawSetValueLRArrow(Graphics g, int x, int y, int w, int leftValue, int rightValue) => throw null;

    /// <summary>Arrows above and below a strip.</summary>
    public void DrawUDArrow(Graphics g, int x, int y, int h, bool addTouch) => throw null;
}
