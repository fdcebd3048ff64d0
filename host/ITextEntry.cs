namespace Noren.Host;

/// <summary>One line of text being typed. Polled once a frame by whoever draws it.</summary>
public interface ITextEntry : IDisposable
{
    string Text { get; set; }

    /// <summary>Where the next letter goes, in characters from the start of <see cref="Text"/>.</summary>
    int Cursor { get; set; }

    /// <summary>All of it is marked: the next letter takes its place.</summary>
    bool IsMarked { get; set; }

    /// <summary>What the input method is still composing, shown at the cursor; empty when it isn't.</summary>
    string Composition { get; }

    /// <summary>Enter was pressed outside a composition.</summary>
    bool Accepted { get; }

    /// <summary>Escape was pressed outside a composition.</summary>
    bool Cancelled { get; }

    /// <summary>Where the text stands in the view, so that an input method can open its list beside it.</summary>
    void Place(int x, int y, int width, int height);
}
