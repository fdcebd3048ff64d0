#nullable enable

namespace form;

/// <summary>A screen on which one thing at a time is selected, by keys or by touch.</summary>
public abstract class SelectForm(int id) : MyFormBase(id)
{
    protected int select_;

    public override int GetTouchValue(int type, int index) => (type & ~0xFFFF) == GameView.VALUE_SELECT ? select_ : base.GetTouchValue(type, index);

    public override void SetTouchValue(int type, int value)
    {
        if ((type & ~0xFFFF) == GameView.VALUE_SELECT)
        {
            select_ = value;
        }
        else
        {
            base.SetTouchValue(type, value);
        }
    }

    /// <summary>Lets the keys go through the rows in a circle.</summary>
    protected void MoveSelection(int rows)
    {
        int step = (IsPushKeyRepeat(Canvas.KEY_DOWN) ? 1 : 0) - (IsPushKeyRepeat(Canvas.KEY_UP) ? 1 : 0);
        select_ = rows == 0 ? 0 : (select_ + step + rows) % rows;
    }
}
