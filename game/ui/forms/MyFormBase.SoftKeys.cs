namespace form;

/// <summary>The captions of the soft keys, by their numbers, and the keys that forms ask for.</summary>
public partial class MyFormBase
{
    public int leftSoftLabelCode_, rightSoftLabelCode_;

    private readonly Stack<(int Left, int Right)> softLabelStack_ = [];

    /// <summary>The key that shows "back" was pressed.</summary>
    public bool IsPushBack => IsPushSoftLabel(AppData.SOFT_MODORU);

    /// <summary>
    /// Closing the window here is like going back, so the game is saved as it is. As long as a form says no, closing leaves the game as it was
    /// before, and what came by itself comes again.
    /// </summary>
    public virtual bool MayLeave => ShowsBack;

    /// <summary>One of the keys leads back, or from a board to the shop.</summary>
    public bool ShowsBack => LeadBack(leftSoftLabelCode_, rightSoftLabelCode_);

    /// <summary>Among the keys is the one that shows "back".</summary>
    internal bool LeadsBack(int keys) =>
        (keys & Canvas.KEY_SOFT1) != 0 && leftSoftLabelCode_ == AppData.SOFT_MODORU || (keys & Canvas.KEY_SOFT2) != 0 && rightSoftLabelCode_ == AppData.SOFT_MODORU;

    /// <summary>The same for captions that something else has taken the place of.</summary>
    internal static bool LeadBack(int left, int right) => left == AppData.SOFT_MODORU || right is AppData.SOFT_MODORU or AppData.SOFT_MISEHE;

    public bool IsPushSelect
    {
        get
        {
            bool isPushed = canvas_.CheckKeyPulse(Canvas.KEY_SELECT);
            if (isPushed)
            {
                apdat_.AnswerPress();
            }
            return isPushed;
        }
    }

    public virtual void SetSoftLabel(int left, int right)
    {
        (leftSoftLabelCode_, rightSoftLabelCode_) = (left, right);
        SetSoftLabel(AppData.softLabels_[left], AppData.softLabels_[right], null, null);
    }

    /// <summary>Changes the captions until <see cref="PopSoftLabel"/> or the next update.</summary>
    public void PushSoftLabel(int left, int right)
    {
        softLabelStack_.Push((leftSoftLabelCode_, rightSoftLabelCode_));
        SetSoftLabel(left, right);
    }

    /// <summary>Brings the captions back that were there before.</summary>
    public void PopSoftLabel()
    {
        if (softLabelStack_.TryPop(out var labels))
        {
            SetSoftLabel(labels.Left, labels.Right);
        }
    }

    public bool IsPushSoftLabel(int labelID) => apdat_.IsPushSoftLabel(labelID);

    public bool IsPushKeyRepeat(int key) => canvas_.CheckKeyRepeat(key);
}
