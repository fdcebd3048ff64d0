namespace main;

/// <summary>Scripted events.</summary>
public partial class AppData
{
    /// <summary>Whether the event has run.</summary>
    public bool CheckEvent(int index) => throw null;

    public bool StartEvent(int index) => throw null;

    public bool StartEvent(int index, string rep) => throw null;

    public bool StartEvent(int index, int charType, int charIndex, string rep) => throw null;
}
