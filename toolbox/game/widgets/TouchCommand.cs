#nullable enable
namespace DudeVuziveda.ui;

/// <summary>What a touch on a <see cref="UIButton"/> does, made by <see cref="UIButton.Click"/> and its like.</summary>
public sealed class TouchCommand
{
    /// <summary>A tap; a touch that may be held; a touch that comes over it; a key that is tapped, and one that is held.</summary>
    public const int TYPE_CLICK = 0, TYPE_REPEAT = 1, TYPE_ENTER = 2, TYPE_KEY_CLICK = 3, TYPE_KEY_REPEAT = 4;

    /// <summary>The kind in the upper half, which one in the lower.</summary>
    public int commandType_, value_;

    /// <summary>What the button was drawn for.</summary>
    public object? object_;

    /// <summary>The first tap only marks; areas below get the touch too; it comes before other areas.</summary>
    public bool mark_, through_, maxPriority_;

    /// <summary>How far the area reaches beyond what is drawn.</summary>
    public int left_, right_, top_, bottom_;

    public int Value => (short)value_;

    public int ValueId => value_ & ~0xFFFF;

    public TouchCommand Through()
    {
        through_ = true;
        return this;
    }

    public TouchCommand Mark()
    {
        mark_ = true;
        return this;
    }

    public TouchCommand Margin(int left, int right, int top, int bottom)
    {
        (left_, right_, top_, bottom_) = (left, right, top, bottom);
        return this;
    }

    /// <summary>Writes all but the object into another one.</summary>
    public void Copy(TouchCommand to)
    {
        (to.commandType_, to.value_, to.mark_, to.through_, to.maxPriority_) = (commandType_, value_, mark_, through_, maxPriority_);
        to.Margin(left_, right_, top_, bottom_);
    }

    internal TouchCommand Set(int type, int value)
    {
        (commandType_, value_, mark_, through_, maxPriority_) = (type, value, false, false, false);
        return Margin(0, 0, 0, 0);
    }
}
