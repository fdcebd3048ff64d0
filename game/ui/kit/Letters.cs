namespace form;

/// <summary>
/// The sizes in which everything is written. There are no others: what is too long for its place gets a shorter word. Only the newspaper has
/// headlines.
/// </summary>
public static class Letters
{
    public static readonly Font Words = Of(9, Font.STYLE_PLAIN), Bold = Of(9, Font.STYLE_BOLD), Figures = Of(10, Font.STYLE_BOLD), Small = Of(8, Font.STYLE_PLAIN), Headline = Of(17, Font.STYLE_BOLD);

    private static Font Of(int size, int style) => new() { size_ = size, usedSize_ = size, style_ = style };
}
