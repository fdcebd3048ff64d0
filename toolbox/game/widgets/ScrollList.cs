#nullable enable
using zanvo.vexa.surface;

namespace DudeVuziveda.ui;

/// <summary>
/// A list or grid of a <see cref="WidgetForm"/> that is dragged, or moved by keys. The selected item stays in view; who drags the list
/// looks elsewhere until he selects another one.
/// </summary>
public partial class ScrollList(WidgetForm parent)
{
    /// <summary>No row was brought into view yet.</summary>
    private const int NONE = int.MaxValue;

    private const float EFFECT_LEFT = 0.85f, EFFECT_LEAST = 0.1f;

    private readonly int scrollId_ = parent.GetScrollId();
    private TouchCamera touchCamera_ = new();
    private int select_, _scrollValue;

    /// <summary>The row and the length of the list that were brought into view last.</summary>
    private (int Row, int Size) shown_ = (NONE, NONE);

    /// <summary>How far the list was dragged beyond its end.</summary>
    private float effectCamera_;

    public List<object?> list_ = [];

    /// <summary>How many items show at once, and how many stand side by side.</summary>
    public int showMax_, div_ = 1;

    /// <summary>The size of an item, and the way from one to the next.</summary>
    public int boxW_, boxH_, STEP_X, STEP_Y;

    /// <summary>The list moves sideways.</summary>
    public bool isHorizontal_;

    /// <summary>Draws the items.</summary>
    public UIButton? button_;

    /// <summary>A drag is under way, so that no item can be tapped.</summary>
    public bool touchCommandCnacel_ => touchCamera_.IsDrag;

    /// <summary>The kinds of the values that the form keeps for the list, and of its touch area.</summary>
    public int valueSelect_ => GameView.ID_SCROLL_CAMERA + scrollId_ << 16;

    public int valueScroll_ => GameView.ID_SCROLL_CHANGE + scrollId_ << 16;

    public int idCamera_ => GameView.ID_SCROLL_CAMERA + scrollId_;

    /// <summary>Told of a tap beside the items, and of every touch that goes down on the list.</summary>
    public Action<TouchEvent>? clickEvent_ { get; set; }

    public Action<TouchEvent>? onEvent_ { get; set; }

    /// <summary>Told the old and the new index when the player selects another item.</summary>
    public Action<int, int>? selectChangeEvent_ { get; set; }

    /// <summary>The index of the selected item.</summary>
    public int Select
    {
        get => select_;
        set
        {
            int old = select_;
            select_ = value;
            if (old != value)
            {
                selectChangeEvent_?.Invoke(old, value);
            }
        }
    }

    /// <summary>The first item that shows.</summary>
    public int ScrollValue
    {
        get => _scrollValue;
        set
        {
            _scrollValue = Math.Clamp(value, 0, ScrollMax);
            Camera = _scrollValue >= ScrollMax ? CamMax : _scrollValue / div_ * Step;
        }
    }

    public int Max => list_.Count;

    /// <summary>The first item of the last page.</summary>
    public int ScrollMax => Math.Max(Rows - showMax_ / div_, 0) * div_;

    /// <summary>How far the list has moved, in units.</summary>
    public float Camera
    {
        get => isHorizontal_ ? touchCamera_.x_ : touchCamera_.y_;
        set => (isHorizontal_ ? ref touchCamera_.x_ : ref touchCamera_.y_) = value;
    }

    /// <summary>How far it can move.</summary>
    public int CamMax => Math.Max(Rows * Step + Box - Step - Length, 0);

    private int Rows => (Max + div_ - 1) / div_;

    private int Step => isHorizontal_ ? STEP_X : STEP_Y;

    private int Box => isHorizontal_ ? boxW_ : boxH_;

    /// <summary>How much of the list shows, in units along its way.</summary>
    private int Length => Math.Max(showMax_ / div_, 1) * Step + Box - Step;

    public void Init(List<object?> list, int showMax, int boxW, int boxH, int stepX, int stepY, int div, bool sideMode)
    {
        (list_, showMax_, boxW_, boxH_, STEP_X, STEP_Y, div_, isHorizontal_) = (list, showMax, boxW, boxH, stepX, stepY, Math.Max(div, 1), sideMode);
        ResetCamera();
    }

    /// <summary>Selects an item without telling anybody, and shows it.</summary>
    /// <param name="marker">Marks it too, as a first tap does.</param>
    public void Set(int value, bool marker = false)
    {
        select_ = Math.Min(Math.Max(value, 0), Max - 1);
        ResetCamera();
        if (marker)
        {
            GameView.GetInstance().MarkComponentKey = TouchComponent.GetKey(GameView.ID_DRUG_CLICK, valueSelect_ | select_);
        }
    }

    /// <summary>Brings the selected item into view again.</summary>
    public void ResetCamera()
    {
        shown_ = (NONE, NONE);
        Update(false);
    }

    /// <summary>The list has become longer or shorter in the middle and shall stay where it is.</summary>
    public void SizeChange() => shown_ = (select_ / div_, Max);

    /// <summary>Once a frame: lets the keys move the selection, and brings it into view.</summary>
    public void Update(bool keyCheck)
    {
        bool moved = keyCheck && MoveByKeys();
        Show();
        if (moved && _scrollValue >= ScrollMax)
        {
            Camera = CamMax;
        }
    }

    /// <summary>Lets the left and right keys go through all items in a circle.</summary>
    public bool PageLR()
    {
        var canvas = Canvas.GetInstance();
        int step = canvas.CheckKeyRepeat(Canvas.KEY_RIGHT) ? 1 : canvas.CheckKeyRepeat(Canvas.KEY_LEFT) ? -1 : 0;
        if (step == 0 || Max == 0)
        {
            return false;
        }
        Set((select_ + step + Max) % Max);
        return true;
    }

    /// <summary>Once a frame: the list glides on, or comes back from beyond its end.</summary>
    internal void CameraUpdate()
    {
        touchCamera_.Update();
        if (!touchCamera_.dragCamera_)
        {
            effectCamera_ = Math.Abs(effectCamera_ * EFFECT_LEFT) < 1 ? 0 : effectCamera_ * EFFECT_LEFT;
        }
    }

    internal void OnTouchEvent(TouchEvent e)
    {
        if (e.component.id != idCamera_)
        {
            return;
        }
        switch (e.type)
        {
            case TouchEvent.TYPE_DOWN:
                touchCamera_.OnDown(e);
                onEvent_?.Invoke(e);
                break;
            case TouchEvent.TYPE_UP:
                touchCamera_.OnUp(e);
                break;
            case TouchEvent.TYPE_CLICK:
                touchCamera_.OnClick(() => clickEvent_?.Invoke(e));
                break;
            case TouchEvent.TYPE_GRID_DRAG:
                Stretch(isHorizontal_ ? e.dx : e.dy);
                touchCamera_.OnDrag(e, CamMax, CamMax);
                break;
        }
    }

    /// <summary>Beyond its ends the list follows the finger less and less.</summary>
    private void Stretch(int way)
    {
        int most = 2 * Box;
        if (touchCamera_.dragCamera_ && (Camera - way < 0 || Camera - way > CamMax))
        {
            effectCamera_ = Math.Clamp(effectCamera_ + way * Math.Max(1 - Math.Abs(effectCamera_) / most, EFFECT_LEAST), -most, most);
        }
    }

    /// <summary>Moves to the selected item if that, or the length of the list, has changed.</summary>
    private void Show()
    {
        int row = select_ / div_, first = _scrollValue / div_, rows = showMax_ / div_;
        if (shown_ != (row, Max))
        {
            (Camera, first) = shown_.Size == Max ? (Camera, first) : (0, 0);
            shown_ = (row, Max);
            Camera = row < first ? row * Step : row >= first + rows ? (row - rows + 1) * Step : Camera;
        }
        _scrollValue = Camera >= CamMax ? ScrollMax : Math.Min((int)(Math.Max(Camera, 0) / Math.Max(Step, 1)) * div_, ScrollMax);
    }

    /// <summary>Along the list from end to end; across a grid within the row.</summary>
    private bool MoveByKeys()
    {
        var canvas = Canvas.GetInstance();
        int Way(int back, int forward) => canvas.CheckKeyRepeat(back) ? -1 : canvas.CheckKeyRepeat(forward) ? 1 : 0;
        int upright = Way(Canvas.KEY_UP, Canvas.KEY_DOWN), level = Way(Canvas.KEY_LEFT, Canvas.KEY_RIGHT);
        var (along, across) = isHorizontal_ ? (level, upright) : (upright, level);
        across = div_ > 1 ? across : 0;
        if (Max == 0 || along == 0 && across == 0)
        {
            return false;
        }
        int row = select_ / div_, place = select_ % div_;
        (row, place) = across != 0 ? (row, (place + across + div_) % div_) : ((row + along + Rows) % Rows, place);
        Select = Math.Min(row * div_ + place, Max - 1);
        return true;
    }
}
