namespace zanvo.vexa.ui;

/// <summary>A line of text with its size, colours and style.</summary>
public struct TextContents
{
    public enum Styles
    {
        Plain,
        Bold,
        Shadow,
    }

    /// <summary>Nothing is drawn when it is null.</summary>
    public string Text { get; set; }

    public void Draw(Graphics g, float x, float y, int anchor) => throw null;
}
