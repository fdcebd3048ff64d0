#nullable enable
using zanvo.vexa.surface;
using Lib = DudeVuziveda.util.Lib;

namespace DudeVuziveda.ui;

/// <summary>Drawing the list; what is drawn can be touched.</summary>
public partial class ScrollList
{
    private const int LONG_TOUCH = 20;

    private readonly int[] command_ = new int[2];

    /// <summary>The item under a resting finger and since how many frames; after a long touch none can be tapped until the finger leaves.</summary>
    private int longTouchValue_ = NONE, longTouchWait_;
    private bool longTouchFlag_;

    /// <summary>What a touch on an item does: choose it and press the select key, or only choose it.</summary>
    public enum Mode
    {
        Normal,
        Enter,
    }

    /// <summary>Stands in the place of an empty list.</summary>
    public string? emptyText_ { get; set; }

    /// <summary>Whether an item must be tapped twice, if not all.</summary>
    public Func<object?, int, bool>? funcMarker_ { get; set; }

    /// <summary>Draws beside the selected item, in place of the hand; gets the item and its size.</summary>
    public Action<Graphics, object?, int, int>? funcDrawArrow_ { get; set; }

    /// <summary>The finger has rested on an item; told once.</summary>
    public bool IsLongTouch
    {
        get
        {
            bool rested = !longTouchFlag_ && longTouchWait_ > LONG_TOUCH;
            longTouchFlag_ |= rested;
            return rested;
        }
    }

    /// <summary>Draws the list and answers its place.</summary>
    /// <param name="isMark">The first tap on an item only marks it.</param>
    /// <param name="arrowLeft">The hand stands to the left of the selected item.</param>
    public RectF DrawList(
        Graphics g, int dx, int dy, bool isMark = false, bool isTouch = true, Mode mode = Mode.Normal, bool arrowLeft = false, bool showArrow = true,
        int anchor = 0)
    {
        int wide = isHorizontal_ ? Length : (div_ - 1) * STEP_X + boxW_, high = isHorizontal_ ? (div_ - 1) * STEP_Y + boxH_ : Length;
        int[] corner = Graphics.GetAnchorPosition(dx, dy, wide, high, anchor);
        var area = new RectF(corner[0], corner[1], wide, high);
        if (isTouch)
        {
            GameView.GetInstance().AddDragTouch(g, idCamera_, (int)area.X, (int)area.Y, wide, high);
        }
        int touched = NONE;
        for (int i = _scrollValue; i < Math.Min(Max, _scrollValue + showMax_ + div_); i++)
        {
            touched = DrawItem(g, area, i, mode, isTouch, isMark) ? i : touched;
        }
        if (showArrow && select_ >= 0 && select_ < Max)
        {
            DrawArrow(g, area, arrowLeft);
        }
        longTouchWait_ = touched == NONE ? 0 : touched == longTouchValue_ ? longTouchWait_ + 1 : 1;
        (longTouchValue_, longTouchFlag_) = (touched, longTouchFlag_ && touched != NONE);
        if (Max == 0 && !string.IsNullOrEmpty(emptyText_))
        {
            g.DrawString(
                emptyText_, area.X + area.Width / 2, area.Y + area.Height / 4, Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE, AppData.COLOR_FONT_BLACK);
        }
        return area;
    }

    /// <summary>Draws the bar beside an upright list.</summary>
    /// <param name="drag">It can be dragged.</param>
    public void DrawScrollBar(Graphics g, int x, int y, int h, bool drag = true)
    {
        if (drag)
        {
            GameView.GetInstance().AddTouch(g, GameView.ID_VSCROLLBAR, x, y, 3, h, valueScroll_, TouchOption.Create([Rows, showMax_ / div_, -1]));
        }
        else
        {
            FillScrollBar(g, x, y, h, false);
        }
    }

    /// <summary>Draws a bar that can't be dragged.</summary>
    /// <param name="side">It lies below the list, and <paramref name="h"/> is its width.</param>
    public void FillScrollBar(Graphics g, int x, int y, int h, bool side)
    {
        if (side)
        {
            Lib.FillHorizontallScroll(g, x, y, h, _scrollValue / div_, Rows - 1, showMax_ / div_);
        }
        else
        {
            Lib.FillVerticalScroll(g, x, y, h, _scrollValue / div_, Rows - 1, showMax_ / div_);
        }
    }

    /// <summary>Draws a bar below a sideways list that fades while nobody drags it.</summary>
    public void DrawHorizontallScroll(Graphics g, int x, int y, int w) => AppData.GetInstance().DrawHorizontallScroll(
        g, x, y, w, 4, _scrollValue / div_, Rows - 1, showMax_ / div_, GameView.GetInstance().CheckFirstTouch(idCamera_));

    private (int X, int Y) PlaceOf(RectF area, int index)
    {
        int row = index / div_, place = index % div_, moved = (int)effectCamera_ - (int)Camera;
        return isHorizontal_
            ? ((int)area.X + row * STEP_X + moved, (int)area.Y + place * STEP_Y) : ((int)area.X + place * STEP_X, (int)area.Y + row * STEP_Y + moved);
    }

    /// <summary>Answers whether the item is touched.</summary>
    private bool DrawItem(Graphics g, RectF area, int index, Mode mode, bool isTouch, bool isMark)
    {
        var (x, y) = PlaceOf(area, index);
        var view = GameView.GetInstance();
        (command_[0], command_[1]) = (mode == Mode.Enter ? GameView.ID_ENTER : GameView.ID_DRUG_CLICK, valueSelect_ | index);
        Lib.PushClip(g, area.X, area.Y, area.Width, area.Height);
        if (button_ != null)
        {
            g.PushOrigin(x, y, true);
            button_.DrawScrollList(g, boxW_, boxH_, index, index == select_, command_, list_[index]);
            g.PopOrigin();
        }
        if (isTouch && !touchCommandCnacel_ && !longTouchFlag_ && Lib.ClipAreaF(g, x, y, boxW_, boxH_) is { IsEmpty: false } part)
        {
            bool marks = isMark && mode == Mode.Normal && funcMarker_?.Invoke(list_[index], index) != false;
            GameView.AddTouchExt(
                g, command_[0], part.X, part.Y, part.Width, part.Height, command_[1],
                TouchOption.Create(TouchOption.FLAG_THROUGH | (marks ? TouchOption.FLAG_MARKER : 0)).Margin(0, 0, 0, 0));
        }
        g.PopClip();
        return view.CheckTouch(command_[0], command_[1]);
    }

    /// <summary>Points at the selected item, if that shows.</summary>
    private void DrawArrow(Graphics g, RectF area, bool left)
    {
        var (x, y) = PlaceOf(area, select_);
        if (Lib.ClipAreaF(area, new(x, y, boxW_, boxH_)).IsEmpty)
        {
            return;
        }
        if (funcDrawArrow_ != null)
        {
            g.PushOrigin(x, y, true);
            funcDrawArrow_(g, list_[select_], boxW_, boxH_);
            g.PopOrigin();
        }
        else
        {
            AppData.GetInstance().resCom_.DrawSeb(
                g, left ? x : x + boxW_, y + boxH_ / 2, left ? RESCOM_SEB_FINGER_R : RESCOM_SEB_FINGER_L, UIButton.loopCounter_);
        }
    }
}
