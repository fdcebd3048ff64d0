using System.Runtime.CompilerServices;

namespace form;

/// <summary>What touches set, and what they drag.</summary>
public partial class SubForm
{
    public int buildCategory_, quickShopSelectX_, quickShopSelectY_, fesProcess_;

    /// <summary>How far a picture was dragged, without a limit.</summary>
    public float drugTouchX_, drugTouchY_;

    private readonly DragGlide camera_ = new(), picture_ = new();

    /// <summary>The largest position of the list.</summary>
    private int cameraMax_;

    /// <summary>The field that a kind of touch value stands for, or a null reference.</summary>
    private ref int FieldOf(int type)
    {
        switch (type & ~0xFFFF)
        {
            case GameView.VALUE_SELECT: return ref select_;
            case GameView.VALUE_SCROLL: return ref scrollValue_;
            case GameView.VALUE_BUILDCATEGORY: return ref buildCategory_;
            case GameView.VALUE_SELECT_X: return ref selectX_;
            case GameView.VALUE_SELECT_Y: return ref selectY_;
            case GameView.VALUE_1: return ref value1_;
            case GameView.VALUE_2: return ref value2_;
            case GameView.VALUE_3: return ref value3_;
            case GameView.VALUE_4: return ref value4_;
            case GameView.VALUE_5: return ref value5_;
            case GameView.VALUE_6: return ref value6_;
            case GameView.VALUE_7: return ref value7_;
            case GameView.VALUE_8: return ref value8_;
            case GameView.VALUE_9: return ref value9_;
            case GameView.VALUE_RESLUT: return ref result_;
            case GameView.VALUE_FOCUS: return ref focus_;
            case GameView.VALUE_MODE: return ref mode_;
            case GameView.VALUE_TAB: return ref tab_;
            case GameView.VALUE_PAGE: return ref page_;
            case GameView.VALUE_QUICK_SHOP_SELECT_X: return ref quickShopSelectX_;
            case GameView.VALUE_QUICK_SHOP_SELECT_Y: return ref quickShopSelectY_;
            case GameView.VALUE_PROCESS_STEP: return ref processStep_;
            case GameView.VALUE_COMMAND_FOCUS: return ref commandFocus_;
            case GameView.VALUE_FES_PROCESS: return ref fesProcess_;
            default: return ref Unsafe.NullRef<int>();
        }
    }

    public override int GetTouchValue(int type, int index)
    {
        if (screen_?.ChoiceOf(type) is { } choice)
        {
            return choice.Current;
        }
        ref int field = ref FieldOf(type);
        return Unsafe.IsNullRef(ref field) ? base.GetTouchValue(type, index) : field;
    }

    public override void SetTouchValue(int type, int value)
    {
        if (screen_?.ChoiceOf(type) is { } choice)
        {
            screen_.Point(choice, value);
            return;
        }
        switch (type & ~0xFFFF)
        {
            case GameView.VALUE_BUILDCATEGORY when value != buildCategory_:
                (buildCategory_, scrollValue_, select_) = (value, 0, 0);
                ResetSlipCameraValue();
                break;
            case GameView.VALUE_INTERIOR_CHANGE when value is >= 0 and < 4:
                (selectX_, selectY_) = (value % 2, value / 2);
                break;
            case GameView.VALUE_SUGOROKU_ITEM:
                (select_, focus_) = (value / 100, value % 100);
                break;
            default:
                ref int field = ref FieldOf(type);
                if (Unsafe.IsNullRef(ref field))
                {
                    base.SetTouchValue(type, value);
                }
                else
                {
                    field = value;
                }
                break;
        }
    }

    public override bool OnTouchEvent(TouchEvent e)
    {
        if (screen_?.DoTouch(this, e) == false)
        {
            return false;
        }
        switch (e.component.id)
        {
            case GameView.ID_CAMERA:
                OnTouchCamera(e.type, e.component.value, e);
                return false;
            case GameView.ID_DRUG_CAMERA:
                OnDrugTouchCamera(e);
                return true;
            default:
                return true;
        }
    }

    /// <summary>Drags the list.</summary>
    /// <param name="v">Its largest position.</param>
    public virtual void OnTouchCamera(int type, int v, TouchEvent e)
    {
        var (x, y) = Drag(camera_, e);
        if ((x, y) != default)
        {
            SetCamera(camX_ - x, camY_ - y, v);
        }
    }

    /// <summary>Drags the picture.</summary>
    public void OnDrugTouchCamera(TouchEvent e)
    {
        var (x, y) = Drag(picture_, e);
        (drugTouchX_, drugTouchY_) = (drugTouchX_ + x, drugTouchY_ + y);
    }

    /// <summary>Moves the list to a position between 0 and the largest.</summary>
    public void SetCamera(float x, float y, int value)
    {
        cameraMax_ = value;
        (camX_, camY_) = (Math.Clamp(x, 0, value), Math.Clamp(y, 0, value));
    }

    private (int X, int Y) Drag(DragGlide glide, TouchEvent e)
    {
        if (e.type == TouchEvent.TYPE_CLICK && !glide.Moved)
        {
            screen_?.DoTap(this, e.x, e.y);
        }
        var way = glide.Follow(e);
        touchCommandCnacel_ = glide.IsDrag;
        return way;
    }

    private void Glide()
    {
        var (x, y) = camera_.Glide();
        if ((x, y) != default)
        {
            SetCamera(camX_ - x, camY_ - y, cameraMax_);
        }
        (x, y) = picture_.Glide();
        (drugTouchX_, drugTouchY_) = (drugTouchX_ + x, drugTouchY_ + y);
    }
}
