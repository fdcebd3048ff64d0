#nullable enable
using zanvo.vexa.surface;
using Lib = DudeVuziveda.util.Lib;
using Touch = zanvo.vexa.surface.TouchEvent;

namespace DudeVuziveda.ui;

/// <summary>What touches on a button do.</summary>
public partial class UIButton
{
    /// <summary>For so many frames a held button that repeats does nothing after its first time.</summary>
    private const int REPEAT_WAIT = 10;

    /// <summary>Filled anew for every command, so that none takes memory; drawing the button copies it.</summary>
    private static readonly TouchCommand touchCommand_ = new();

    /// <summary>The commands since the last update, and used ones that wait for the next.</summary>
    private readonly List<TouchCommand> touchEventList_ = [];
    private readonly Dictionary<int, int> repeatList_ = [];
    private int touchEventListIndex_;

    /// <param name="valueId">The kind of the command's value, as its number.</param>
    public delegate void TouchMethod(int valueId, int value, object? obj);

    public delegate bool GetValueMethod(int kind, out int value);

    /// <summary>The command's own event: it was tapped, repeats, or the touch came over it.</summary>
    public TouchMethod? TouchEvent { get; set; }

    /// <summary>The touch came over the button, is on it, or has left it.</summary>
    public TouchMethod? TouchEventEnter { get; set; }

    public TouchMethod? TouchEventOn { get; set; }

    public TouchMethod? TouchEventLost { get; set; }

    /// <summary>A key of the button went down; without a listener the button keeps the value.</summary>
    public TouchMethod? TouchKeyPress { get; set; }

    /// <summary>A first tap marked the button.</summary>
    public TouchMethod? MarkerEvent { get; set; }

    /// <summary>Takes the place of all that a touch does otherwise.</summary>
    public Action<Touch, TouchCommand>? OnTouchEvent { get; set; }

    /// <summary>Answers and takes values of the form, by their kinds.</summary>
    public GetValueMethod? GetTouchValue { get; set; }

    public Func<int, int, bool>? SetTouchValue { get; set; }

    public static TouchCommand Click(int value) => touchCommand_.Set(TouchCommand.TYPE_CLICK, value);

    public static TouchCommand Repeat(int value) => touchCommand_.Set(TouchCommand.TYPE_REPEAT, value);

    public static TouchCommand Enter(int value) => touchCommand_.Set(TouchCommand.TYPE_ENTER, value);

    /// <param name="keyId">A KEYID of <see cref="GameView"/>; 0 is the select key.</param>
    public static TouchCommand KeyClick(int keyId, int value = 0) => touchCommand_.Set(TouchCommand.TYPE_KEY_CLICK, keyId << 16 | value & 0xFFFF);

    public static TouchCommand KeyRepeat(int keyId, int value = 0) => touchCommand_.Set(TouchCommand.TYPE_KEY_REPEAT, keyId << 16 | value & 0xFFFF);

    internal void ButtonTouchEvent(Touch e)
    {
        for (int i = 0; i < touchEventListIndex_; i++)
        {
            if (touchEventList_[i] is var command && command.value_ == e.component.value)
            {
                (OnTouchEvent ?? Handle)(e, command);
                return;
            }
        }
    }

    private void Regist(Graphics g, object? command, object? obj)
    {
        var (x, y, w, h) = LastDraw;
        if (command is int[] of)
        {
            parent_?.AddTouch(g, (int)x, (int)y, (int)w, (int)h, of);
        }
        else if (command is TouchCommand own && Lib.ClipAreaF(g, x, y, w, h) is { IsEmpty: false } part)
        {
            int flag = (own.through_ ? TouchOption.FLAG_THROUGH : 0) | (own.mark_ ? TouchOption.FLAG_MARKER : 0)
                | (own.maxPriority_ ? TouchOption.FLAG_MAX_PRIORITY : 0);
            GameView.AddTouchExt(
                g, touchId_, part.X, part.Y, part.Width, part.Height, own.value_,
                TouchOption.Create(flag).Margin(own.left_, own.right_, own.top_, own.bottom_));
            if (touchEventListIndex_ == touchEventList_.Count)
            {
                touchEventList_.Add(new());
            }
            var copy = touchEventList_[touchEventListIndex_++];
            own.Copy(copy);
            copy.object_ = obj;
        }
    }

    private void Handle(Touch e, TouchCommand command)
    {
        switch (e.type)
        {
            case Touch.TYPE_ENTER:
                Tell(TouchEventEnter, command);
                break;
            case Touch.TYPE_ON:
                Tell(TouchEventOn, command);
                break;
            case Touch.TYPE_LEAVE or Touch.TYPE_LOST or Touch.TYPE_CANCEL:
                Tell(TouchEventLost, command);
                break;
        }
        bool held = e.type is Touch.TYPE_DOWN or Touch.TYPE_ON, lost = e.type is Touch.TYPE_LEAVE or Touch.TYPE_LOST or Touch.TYPE_CANCEL;
        switch (command.commandType_)
        {
            case TouchCommand.TYPE_CLICK when e.type == Touch.TYPE_CLICK:
                if (command.ValueId != 0)
                {
                    parent_?.SetTouchValue(command.ValueId, command.Value);
                }
                Tell(Marks(e.component) ? MarkerEvent : TouchEvent, command);
                break;
            case TouchCommand.TYPE_REPEAT when held && Repeats(command.value_):
                Tell(TouchEvent, command);
                break;
            case TouchCommand.TYPE_REPEAT when lost:
                repeatList_.Remove(command.value_);
                break;
            case TouchCommand.TYPE_ENTER when e.type is Touch.TYPE_UP or Touch.TYPE_ENTER:
                index_ = TouchEventEnter == null ? command.Value : index_;
                Tell(TouchEvent, command);
                break;
            case TouchCommand.TYPE_KEY_CLICK when e.type == Touch.TYPE_CLICK:
                PressKey(command);
                if (!Marks(e.component))
                {
                    Canvas.GetInstance().KeyClick(KeyOf(command));
                }
                break;
            case TouchCommand.TYPE_KEY_REPEAT when held:
                PressKey(command);
                Canvas.GetInstance().KeyDown(KeyOf(command), true);
                break;
            case TouchCommand.TYPE_KEY_REPEAT when lost:
                Canvas.GetInstance().KeyUp(KeyOf(command));
                break;
        }
    }

    private static void Tell(TouchMethod? method, TouchCommand command) => method?.Invoke(command.ValueId >> 16, command.Value, command.object_);

    private static int KeyOf(TouchCommand command) => command.ValueId == 0 ? Canvas.KEY_SELECT : 1 << (command.ValueId >> 16);

    /// <summary>Whether this tap is the first of two, which only marks the area.</summary>
    private static bool Marks(TouchComponent component)
    {
        bool marks = component.Check(TouchOption.FLAG_MARKER) && !GameView.CheckMarker(component.GetKey());
        if (marks)
        {
            GameView.GetInstance().MarkComponentKey = component.GetKey();
        }
        return marks;
    }

    /// <summary>At once, and then all the time once the touch has rested for a while.</summary>
    private bool Repeats(int value) => (repeatList_[value] = repeatList_.GetValueOrDefault(value, -1) + 1) is 0 or > REPEAT_WAIT;

    private void PressKey(TouchCommand command)
    {
        if (TouchKeyPress == null)
        {
            index_ = command.Value;
        }
        Tell(TouchKeyPress, command);
    }
}
