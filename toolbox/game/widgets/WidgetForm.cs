#nullable enable
using zanvo.vexa.surface;

namespace DudeVuziveda.ui;

/// <summary>
/// A screen with buttons and lists that it makes once and draws in every frame. They get numbers of their own, by which touches
/// find them; the lowest free one is given first.
/// </summary>
public abstract class WidgetForm(int id) : MyFormBase(id)
{
    private readonly List<UIButton> buttonManage_ = [];
    private readonly List<ScrollList> scrollManage_ = [];
    private readonly List<bool> buttonIdManage_ = [], scrollIdManage_ = [];

    /// <summary>A button has come or gone while the buttons were told of a touch.</summary>
    private bool changeButton_;

    public delegate void SetButtonInfo<T>(T button);

    public int GetButtonId() => GetTouchId(buttonIdManage_);

    public int GetScrollId() => GetTouchId(scrollIdManage_);

    /// <summary>Makes a button in place of the one that is there.</summary>
    /// <param name="info">Says what the button looks like and does.</param>
    public void CreateButton<T>(ref T? button, SetButtonInfo<T>? info = null) where T : UIButton, new()
    {
        RemoveButton(ref button);
        button = new T();
        button.Init(this);
        buttonManage_.Add(button);
        info?.Invoke(button);
        if (button is UITab tabs)
        {
            tabs.Index = 0;
        }
    }

    public void CreateButton<T>(ref T?[]? buttons, int createNum) where T : UIButton, new()
    {
        RemoveButton(ref buttons);
        buttons = new T?[createNum];
        for (int i = 0; i < createNum; i++)
        {
            CreateButton(ref buttons[i]);
        }
    }

    /// <summary>Makes the button that draws the rows of a list.</summary>
    public void CreateButton(ScrollList list, SetButtonInfo<UIButton>? info) => CreateButton(ref list.button_, info);

    public void RemoveButton<T>(ref T? button) where T : UIButton
    {
        changeButton_ = true;
        if (button != null)
        {
            Free(buttonIdManage_, button.touchId_ - GameView.ID_BUTTON_EVENT);
            buttonManage_.Remove(button);
            button = null;
        }
    }

    public void RemoveButton<T>(ref T?[]? buttons) where T : UIButton
    {
        for (int i = 0; i < buttons?.Length; i++)
        {
            RemoveButton(ref buttons[i]);
        }
        buttons = null;
    }

    /// <summary>Makes a list in place of the one that is there.</summary>
    /// <param name="showMax">How many items show at once.</param>
    /// <param name="div">How many stand side by side.</param>
    /// <param name="sideMode">The list moves sideways.</param>
    public void CreateScrollList(
        ref ScrollList? scroll, List<object?> list, int showMax, int boxW, int boxH, int stepX, int stepY, int div = 1, bool sideMode = false)
    {
        RemoveScrollList(ref scroll);
        scroll = new ScrollList(this);
        scrollManage_.Add(scroll);
        scroll.Init(list, showMax, boxW, boxH, stepX, stepY, div, sideMode);
    }

    public void RemoveScrollList(ref ScrollList? scroll)
    {
        if (scroll != null)
        {
            Free(scrollIdManage_, scroll.idCamera_ - GameView.ID_SCROLL_CAMERA);
            RemoveButton(ref scroll.button_);
            scrollManage_.Remove(scroll);
            scroll = null;
        }
    }

    public override bool Update()
    {
        base.Update();
        foreach (var list in scrollManage_)
        {
            list.CameraUpdate();
        }
        UIButton.loopCounter_ = (UIButton.loopCounter_ + 1) % int.MaxValue;
        foreach (var button in buttonManage_)
        {
            button.SystemUpdate();
        }
        return true;
    }

    public override bool OnTouchEvent(TouchEvent e)
    {
        ButtonTouchEvent(e);
        for (int i = 0; i < scrollManage_.Count; i++)
        {
            scrollManage_[i].OnTouchEvent(e);
        }
        return base.OnTouchEvent(e);
    }

    /// <summary>Buttons answer before lists, and these before the form.</summary>
    public override int GetTouchValue(int type, int index)
    {
        int kind = type & ~0xFFFF;
        foreach (var button in buttonManage_)
        {
            if (button.GetTouchValue?.Invoke(kind, out int value) == true)
            {
                return value;
            }
        }
        return Find(kind) is { } list ? (kind == list.valueSelect_ ? list.Select : list.ScrollValue) / list.div_ : base.GetTouchValue(type, index);
    }

    public override void SetTouchValue(int type, int value)
    {
        int kind = type & ~0xFFFF;
        if (buttonManage_.Exists(button => button.SetTouchValue?.Invoke(kind, value) == true))
        {
            return;
        }
        if (Find(kind) is not { } list)
        {
            base.SetTouchValue(type, value);
        }
        else if (kind == list.valueSelect_)
        {
            list.Select = value;
        }
        else
        {
            // A bar counts rows, the list the items in them.
            list.ScrollValue = value * list.div_;
        }
    }

    private static int GetTouchId(List<bool> list)
    {
        int id = list.IndexOf(false);
        if (id < 0)
        {
            id = list.Count;
            list.Add(true);
        }
        list[id] = true;
        return id;
    }

    private static void Free(List<bool> list, int id)
    {
        if (id >= 0 && id < list.Count)
        {
            list[id] = false;
        }
    }

    private void ButtonTouchEvent(TouchEvent e)
    {
        changeButton_ = false;
        for (int i = 0; i < buttonManage_.Count && !changeButton_; i++)
        {
            if (buttonManage_[i].touchId_ == e.component.id)
            {
                buttonManage_[i].ButtonTouchEvent(e);
            }
        }
    }

    private ScrollList? Find(int kind)
    {
        foreach (var list in scrollManage_)
        {
            if (kind == list.valueSelect_ || kind == list.valueScroll_)
            {
                return list;
            }
        }
        return null;
    }
}
