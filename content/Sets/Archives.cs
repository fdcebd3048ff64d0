namespace Noren.Content.Sets;

/// <summary>All files of pictures.</summary>
public static class Archives
{
    public static IReadOnlyList<PictureArchive> All { get; } =
    [
        new("com", null, Com.Set),
    ];
}
