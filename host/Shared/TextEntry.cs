using System.Globalization;

namespace Noren.Host;

/// <summary>A line of text being edited; its length counts as <see cref="string.Length"/> does, and no character is ever cut in two.</summary>
public sealed class TextEntry : ITextEntry
{
    private readonly int maxLength;
    private readonly Action<TextEntry> closed;
    private string text = "";
    private int cursor;
    private bool isMarked;

    internal TextEntry(string text, int maxLength, Action<TextEntry> closed)
    {
        this.maxLength = maxLength;
        this.closed = closed;
        Text = text;
    }

    public string Text
    {
        get => text;
        set
        {
            Clear();
            Insert(value);
        }
    }

    public int Cursor
    {
        get => cursor;
        set => (cursor, IsMarked) = (StartOfCharacter(Math.Clamp(value, 0, text.Length)), false);
    }

    public bool IsMarked
    {
        get => isMarked;
        set => isMarked = value && text != "";
    }

    public string Composition { get; private set; } = "";

    public bool Accepted { get; private set; }

    public bool Cancelled { get; private set; }

    /// <summary>Where the text stands in the view.</summary>
    public (int X, int Y, int Width, int Height) Area { get; private set; }

    public void Place(int x, int y, int width, int height) => Area = (x, y, width, height);

    public void Dispose() => closed(this);

    /// <summary>Puts typed or pasted text at the cursor, as much of it as fits.</summary>
    internal void Insert(string typed)
    {
        Composition = "";
        typed = string.Concat(typed.Where(c => !char.IsControl(c)));
        if (IsMarked && typed != "")
        {
            Clear();
        }
        int room = Math.Max(0, maxLength - text.Length);
        int length = 0;
        while (length < typed.Length)
        {
            int next = StringInfo.GetNextTextElementLength(typed, length);
            if (length + next > room)
            {
                break;
            }
            length += next;
        }
        text = text.Insert(cursor, typed[..length]);
        cursor += length;
    }

    internal void Compose(string composition) => Composition = composition;

    internal void Press(Key key, bool control)
    {
        // While the input method composes, the keys are its own.
        if (Composition.Length > 0)
        {
            return;
        }
        if (IsMarked && key is Key.Backspace or Key.Delete)
        {
            Clear();
            return;
        }
        switch (key)
        {
            case Key.Enter or Key.PadEnter:
                Accepted = true;
                break;
            case Key.Escape:
                Cancelled = true;
                break;
            case Key.Left:
                Cursor = cursor - 1;
                break;
            case Key.Right:
                Cursor = EndOfCharacter();
                break;
            case Key.Home:
                Cursor = 0;
                break;
            case Key.End:
                Cursor = text.Length;
                break;
            case Key.Backspace:
                int end = cursor;
                Cursor = cursor - 1;
                text = text.Remove(cursor, end - cursor);
                break;
            case Key.Delete:
                text = text.Remove(cursor, EndOfCharacter() - cursor);
                break;
            case Key.A when control:
                IsMarked = true;
                break;
            case Key.V when control:
                Insert(Machine.System.Clipboard);
                break;
        }
    }

    private void Clear() => (text, cursor, IsMarked) = ("", 0, false);

    private int EndOfCharacter() => cursor + StringInfo.GetNextTextElementLength(text, cursor);

    private int StartOfCharacter(int index)
    {
        int start = 0;
        while (start < index)
        {
            int next = start + StringInfo.GetNextTextElementLength(text, start);
            if (next > index)
            {
                break;
            }
            start = next;
        }
        return start;
    }
}
