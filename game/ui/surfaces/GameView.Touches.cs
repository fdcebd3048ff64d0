namespace surface;

/// <summary>
/// What touches do: they set values of the top form and press keys, so that every screen works by touch, mouse and keyboard alike.
/// </summary>
public partial class GameView
{
    private const int ARROW_SPEED = 10;

    /// <summary>So near to the last tap a finger means the same key, and a mouse the same place: the next line is farther away.</summary>
    private const int SAME_KEY = 30, SAME_PLACE = 12;

    private readonly HashSet<int> clickedButtons_ = [];

    /// <summary>Where the last press began: there its end is told, too, whatever has opened since.</summary>
    private FormBase? pressed_;

    public (int X, int Y) LastTouch => (lastTouchX, lastTouchY);

    /// <summary>Whether the last tap was at this place, or none has come since. A finger never lands twice on one point, but on one key.</summary>
    public bool IsStillAt((int X, int Y) place)
    {
        int reach = Canvas.GetInstance().IsPointing() ? SAME_PLACE : SAME_KEY;
        return Math.Abs(lastTouchX - place.X) < reach && Math.Abs(lastTouchY - place.Y) < reach;
    }

    /// <summary>Whether a button was clicked since the last question.</summary>
    public bool IsClickExtButton(int keyID) => clickedButtons_.Remove(keyID);

    /// <summary>Tells the next question that a button was clicked.</summary>
    public void ClickExtButtonState(int keyID) => clickedButtons_.Add(keyID);

    /// <summary>The touch went down beside what can be chosen, to move what is shown.</summary>
    public bool CheckFirstTouchCamera() => CheckFirstTouch(ID_CAMERA);

    /// <summary>Tells the form what is touched, as it comes under the touch and when that ends.</summary>
    public void OnTouchEnter(int type, int v, TouchEvent e)
    {
        if (type is TouchEvent.TYPE_UP or TouchEvent.TYPE_ENTER)
        {
            Set(v, e.component);
        }
    }

    protected override void OnTouchEvent(TouchEvent e)
    {
        if (e.type is TouchEvent.TYPE_DOWN or TouchEvent.TYPE_UP or TouchEvent.TYPE_CLICK)
        {
            FormManager.GetInstance().Touch(e.type == TouchEvent.TYPE_DOWN);
        }
        var top = FormManagerBase.GetInstance().GetTopForm();
        pressed_ = e.type == TouchEvent.TYPE_DOWN ? top : pressed_;
        bool ends = e.type is TouchEvent.TYPE_LOST or TouchEvent.TYPE_CANCEL;
        if ((ends && pressed_?.IsAlive() == true ? pressed_ : top) is MyFormBase form && !form.OnTouchEvent(e))
        {
            return;
        }
        var c = e.component;
        switch (c.id)
        {
            case ID_TITLEMENU when e.type == TouchEvent.TYPE_ENTER:
                Set(VALUE_SELMENU, c.value, c);
                break;
            case ID_TITLEMENU when e.type == TouchEvent.TYPE_UP:
                Canvas.GetInstance().KeyClick(Canvas.KEY_SELECT);
                break;
            case ID_MAINMENU when e.type is TouchEvent.TYPE_UP or TouchEvent.TYPE_ENTER:
                ChooseInMainMenu(e);
                break;
            case ID_DLGPAGE or ID_ARROW or ID_KEYCLICK or ID_PLUS or ID_MINUS or ID_ARROWPRESS_3 or ID_ARROW_UD when e.type == TouchEvent.TYPE_CLICK:
            case ID_KEYDOWN when e.type == TouchEvent.TYPE_DOWN:
            case ID_KEYUP when e.type == TouchEvent.TYPE_UP:
                SetOrClick(c);
                break;
            case ID_KEYPRESS or ID_ARROWPRESS or ID_PLUS_PRESS or ID_MINUS_PRESS or ID_ARROWPRESS_2 or ID_ARROW_UD_PRESS:
                SetOrHold(e);
                break;
            case ID_EXT_BUTTON when e.type == TouchEvent.TYPE_CLICK:
                ClickExtButtonState(c.value);
                SetOrClick(c);
                break;
            case ID_DLGCMD or ID_DLGSEL or ID_SUBMENU or ID_LIST or ID_SLIST or ID_DRUG_SEL or ID_RECT:
                Choose(e, Canvas.KEY_SELECT);
                break;
            case ID_SUGOROKU:
                Choose(e, Canvas.KEY_ASTERISK);
                break;
            case ID_UP when e.type == TouchEvent.TYPE_UP:
                Set(c.value, c);
                if (c.Check(TouchOption.FLAG_MARKER))
                {
                    MarkOrClick(c, Canvas.KEY_1);
                }
                break;
            case ID_ENTER or ID_ENTER_TAB:
                OnTouchEnter(e.type, c.value, e);
                break;
            case ID_DRUG_CLICK when e.type is TouchEvent.TYPE_DOWN or TouchEvent.TYPE_CLICK:
                Set(c.value, c);
                if (e.type == TouchEvent.TYPE_CLICK)
                {
                    MarkOrClick(c, Canvas.KEY_SELECT);
                }
                break;
            case ID_VSCROLLBAR or ID_VSCROLLBAR2 or ID_VSCROLLBAR3 when e.type == TouchEvent.TYPE_GRID_DRAG:
                Scroll(c, e.dy);
                break;
            case ID_VSCROLLBAR or ID_VSCROLLBAR2 or ID_VSCROLLBAR3 when e.type == TouchEvent.TYPE_CELL_DRAG:
                Scroll(c, e.dy - Get(c.value));
                break;
            case ID_OVER when e.type == TouchEvent.TYPE_ON:
                Set(c.value, c);
                break;
            case ID_SET_AND_CLICK when e.type == TouchEvent.TYPE_CLICK:
                Set(c.value, c);
                Canvas.GetInstance().KeyClick(Canvas.KEY_SELECT);
                break;
            case ID_VSCROLLBTN when e.type == TouchEvent.TYPE_ON:
                ScrollOn(c);
                break;
            case ID_TRACKBAR when e.type == TouchEvent.TYPE_CELL_DRAG:
                Set(c.value & ~0xFFFF, e.dx, c);
                break;
            case ID_SLIDER when e.type is TouchEvent.TYPE_DOWN or TouchEvent.TYPE_ENTER or TouchEvent.TYPE_ON:
                Slide(c);
                break;
        }
    }

    /// <summary>The key that an area stands for; without a number it is the select key.</summary>
    private static int KeyOf(TouchComponent c) => 1 << (c.value == 0 ? KEYID_SELECT : c.value);

    private void SetOrClick(TouchComponent c)
    {
        if (HasKind(c.value))
        {
            Set(c.value, c);
            return;
        }
        SetExtValue(GetTouchValueAccessor(), c);
        Canvas.GetInstance().KeyClick(KeyOf(c));
        if (c.id is ID_DLGPAGE or ID_ARROW or ID_ARROW_UD)
        {
            FlashArrow(c);
        }
    }

    private void SetOrHold(TouchEvent e)
    {
        var c = e.component;
        if (HasKind(c.value))
        {
            if (e.type == TouchEvent.TYPE_DOWN)
            {
                Set(c.value, c);
            }
        }
        else if (e.type == TouchEvent.TYPE_DOWN)
        {
            Canvas.GetInstance().KeyDown(KeyOf(c), true);
            SetExtValue(GetTouchValueAccessor(), c);
        }
        else if (e.type is TouchEvent.TYPE_LOST or TouchEvent.TYPE_CANCEL)
        {
            Canvas.GetInstance().KeyUp(KeyOf(c));
        }
    }

    /// <summary>What comes under the touch is selected; letting go presses the key.</summary>
    private void Choose(TouchEvent e, int key)
    {
        OnTouchEnter(e.type, e.component.value, e);
        if (e.type == TouchEvent.TYPE_UP)
        {
            MarkOrClick(e.component, key);
        }
    }

    /// <summary>Sets the value under the touch. The option holds the largest one and the room at both ends.</summary>
    private void Slide(TouchComponent c)
    {
        int max = c.option.args[0], margin = c.option.args[1];
        int value = (int)((float)(lastTouchX - margin - c.x) / (c.width - 2 * margin) * max + 0.5f);
        Set(c.value & ~0xFFFF, Math.Clamp(value, 0, max), c);
    }

    /// <summary>With a part of the menu open, another entry closes that first and is then selected.</summary>
    private void ChooseInMainMenu(TouchEvent e)
    {
        if (GetComponentId(ID_SUBMENU) == null)
        {
            Choose(e, Canvas.KEY_SELECT);
            return;
        }
        var forms = FormManagerBase.GetInstance();
        for (int i = 0; i < forms.GetFormsNum(); i++)
        {
            if (forms.GetForm(i) is SubForm { type_: SubForm.TYPE_MAIN_MENU } menu)
            {
                if (Get(menu, e.component.value) != (e.component.value & 0xFFFF))
                {
                    forms.GetTopForm().Pop();
                    Set(menu, e.component.value, e.component);
                }
                return;
            }
        }
    }

    /// <summary>The arrow moves on a little in its direction.</summary>
    private void FlashArrow(TouchComponent c)
    {
        var arrows = AppData.GetInstance().resCom_;
        var part = arrows.seb[RESCOM_SEB_SCROLL_ARROW].Get(c.paintFrame, 0);
        var effect = AddEffect(arrows.GetImage(part.TexId), c.paintX + part.X, c.paintY + part.Y, part.U, part.V, part.W, part.H);
        (effect.vx_, effect.vy_) = c.paintFrame switch { 0 => (-ARROW_SPEED, 0), 1 => (ARROW_SPEED, 0), 2 => (0, -ARROW_SPEED), _ => (0, ARROW_SPEED) };
    }
}
