namespace form;

/// <summary>Touches set the choices of the screen, or drag its picture.</summary>
public partial class SubForm
{
    /// <summary>How far a picture was dragged, without a limit.</summary>
    public float drugTouchX_, drugTouchY_;

    private readonly DragGlide picture_ = new();

    public override int GetTouchValue(int type, int index) => screen_?.ChoiceOf(type) is { } choice ? choice.Current : base.GetTouchValue(type, index);

    public override void SetTouchValue(int type, int value)
    {
        if (screen_?.ChoiceOf(type) is { } choice)
        {
            screen_.Point(choice, value);
        }
        else
        {
            base.SetTouchValue(type, value);
        }
    }

    public override bool OnTouchEvent(TouchEvent e)
    {
        if (screen_?.DoTouch(e) == false)
        {
            return false;
        }
        if (e.component.id == GameView.ID_DRUG_CAMERA)
        {
            Drag(picture_.Follow(e));
        }
        return true;
    }

    private void Drag((int X, int Y) way) => (drugTouchX_, drugTouchY_) = (drugTouchX_ + way.X, drugTouchY_ + way.Y);
}
