#nullable enable
namespace DudeVuziveda.ui;

/// <summary>Tabs side by side: a button that is drawn once for each, with the tab's number as its object.</summary>
public class UITab : UIButton
{
    /// <summary>Told before another tab is chosen, and before the first one is.</summary>
    private bool isNotSet_ = true;

    public UITab() => TouchEvent = (_, value, _) => Index = value;

    public Action<int>? ChangeTab { get; set; }

    public string[] title_ = [];

    /// <summary>What belongs to each tab.</summary>
    public List<object?>[] items_ = [];

    public int Index
    {
        get => index_;
        set
        {
            if (isNotSet_ || value != index_)
            {
                ChangeTab?.Invoke(value);
            }
            (isNotSet_, index_) = (false, value);
        }
    }

    public string TabTitle => title_[index_];

    public void InitItems(string[] titles, Action<List<object?>[]>? fill = null)
    {
        title_ = titles;
        InitItems(titles.Length, fill);
    }

    public void InitItems(int tabNum, Action<List<object?>[]>? fill = null)
    {
        items_ = [.. Enumerable.Range(0, tabNum).Select(_ => new List<object?>())];
        fill?.Invoke(items_);
    }

    /// <summary>Lets the left and right keys change the tab.</summary>
    public void LR()
    {
        var canvas = Canvas.GetInstance();
        int step = (canvas.CheckKeyRepeat(Canvas.KEY_RIGHT) ? 1 : 0) - (canvas.CheckKeyRepeat(Canvas.KEY_LEFT) ? 1 : 0);
        if (items_.Length > 0 && step != 0)
        {
            Index = (Index + step + items_.Length) % items_.Length;
        }
    }

    /// <param name="width">Of one tab; -1 for that of the touch area, as the height.</param>
    public void DrawTab(Graphics g, float x, float y, float margin, int anchor, float width = -1, float height = -1, bool isTouch = true)
    {
        var box = TouchArea?.Invoke(null) ?? default;
        width = width < 0 ? box.Width : width;
        height = height < 0 ? box.Height : height;
        float[] corner = Graphics.GetAnchorPositionF(x, y, items_.Length * (width + margin) - margin, height, anchor);
        (x, y) = (corner[0], corner[1]);
        for (int i = 0; i < items_.Length; i++)
        {
            Draw(g, x + i * (width + margin), y, width, height, isTouch ? Click(i).Margin(5, 5, 10, 5) : null, i);
        }
    }
}
