using System.Text;

namespace zanvo.vexa.ui;

/// <summary>A texture for pictures that are drawn together, which tells where they lie on it.</summary>
public sealed class ImageAtlas
{
    private static readonly SortedDictionary<int, ImageAtlas> all_ = [];

    private readonly ImagePage page_;
    private readonly Dictionary<Image, Rect> regions_ = [];
    private readonly int size_;

    private ImageAtlas(int size) => (size_, page_) = (size, ImagePage.Share(size, size));

    public enum Result
    {
        Success,

        /// <summary>There is no room left.</summary>
        Over,

        /// <summary>The picture stays where it was: it is too large, or stretched in a way of its own.</summary>
        Failure,
    }

    /// <summary>All of them by their numbers.</summary>
    public static IReadOnlyDictionary<int, ImageAtlas> All => all_;

    /// <summary>Makes an empty one, in place of the one that had its number.</summary>
    public static ImageAtlas CreateImageAtlas(int id, int size)
    {
        UiThread.Run(() =>
        {
            all_.GetValueOrDefault(id)?.Release();
            all_[id] = new ImageAtlas(size);
        });
        return all_[id];
    }

    /// <summary>Forgets all. Pictures keep their places.</summary>
    public static void Clear() => UiThread.Run(() =>
    {
        foreach (var atlas in all_.Values)
        {
            atlas.Release();
        }
        all_.Clear();
    });

    public Result ImageToAtlas(Image image)
    {
        var result = Result.Failure;
        UiThread.Run(() =>
        {
            image.Use();
            if (image.CanShare && image.Width <= size_ && image.Height <= size_)
            {
                result = page_.TryPlace(image.Width, image.Height, out var place) ? Result.Success : Result.Over;
                if (result == Result.Success)
                {
                    image.MoveTo(page_, place);
                    regions_[image] = place;
                }
            }
        });
        return result;
    }

    /// <summary>Where the pictures lie, for <see cref="SetHint"/>: the height of every column, and then the pictures.</summary>
    public string GetHint()
    {
        var heights = new int[size_];
        var text = new StringBuilder();
        var named = regions_.Where(region => region.Key.image_ == page_.Texture && region.Key.name_ != "").ToList();
        foreach (var (_, place) in named)
        {
            for (int x = place.X; x < place.Right; x++)
            {
                heights[x] = Math.Max(heights[x], place.Bottom);
            }
        }
        text.Append(size_);
        for (int x = 0; x < size_; x++)
        {
            text.Append('\n').Append(x).Append(',').Append(heights[x]);
        }
        text.Append('\n').Append(named.Count);
        foreach (var (image, place) in named)
        {
            text.Append($"\n{image.name_},{place.X},{place.Y},{place.Width},{place.Height}");
        }
        return text.ToString();
    }

    /// <summary>Keeps places free that fit the pictures that lay there. Called while it is empty.</summary>
    public void SetHint(string data) =>
        UiThread.Run(() => page_.Divide(new ext.util.ImageAtlasUtil.Hint(0, data).imgInfoList_
            .Where(info => info is { x_: >= 0, y_: >= 0, w_: > 0, h_: > 0 } && info.w_ <= size_ - info.x_ && info.h_ <= size_ - info.y_)
            .Select(info => new Rect(info.x_, info.y_, info.w_, info.h_))));

    /// <summary>Lets go of the texture, which stays as long as pictures are on it.</summary>
    private void Release() => page_.Remove(default);
}

public static class ImageAtlases
{
    /// <summary>Moves the picture to an atlas; for -1 it stays where it is.</summary>
    public static ImageAtlas.Result SetImageAtlasId(this Image image, int id) =>
        id == -1 ? ImageAtlas.Result.Success : ImageAtlas.All.GetValueOrDefault(id)?.ImageToAtlas(image) ?? ImageAtlas.Result.Failure;
}
