namespace Noren.Content.Sets;

/// <summary>All files of pictures.</summary>
public static class Archives
{
    public static IReadOnlyList<PictureArchive> All { get; } =
    [
        new("com", "RESCOM_SEB_", Com.Set),
        new("window", "RESWINDOW_SEB_", Window.Set),
    ];
}
