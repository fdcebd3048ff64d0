using Noren.Host;

namespace zanvo.vexa.ui;

/// <summary>
/// A texture with the pictures on it. Small ones share it, so that drawing them one after the other is one batch;
/// large and smooth ones have it for themselves.
/// </summary>
internal sealed class ImagePage(ITexture texture)
{
    /// <summary>Everything that the main screen shows fits on one page. Those after it are half as high, since less is left for them.</summary>
    private const int WIDTH = 2048, HEIGHT = 4096;

    private const int SHARED_MAX = 512;

    private static readonly List<ImagePage> shared_ = [];
    private static readonly List<(ImagePage Page, Rect Place)> removed_ = [];

    private readonly IRenderer renderer_ = Machine.Renderer;
    private readonly List<Rect> free_ = [];
    private int pictures_ = 1;

    public ITexture Texture { get; } = texture;

    /// <summary>Goes up whenever something looks different that may have been painted already.</summary>
    public static int Changes { get; set; }

    /// <summary>A page of another machine, which only tests have, is neither used nor disposed any more.</summary>
    public bool IsLost => renderer_ != Machine.Renderer;

    /// <summary>Finds a place for a picture. Called on the UI thread, as everything here.</summary>
    public static ImagePage Add(Picture picture, bool smooth, bool repeat, out Rect place)
    {
        var page = smooth || repeat ? Own(picture.Width, picture.Height, out place) : Find(picture.Width, picture.Height, out place);
        page.SetMode(smooth, repeat);
        page.Write(place, picture.Pixels);
        return page;
    }

    public void Write(Rect place, ReadOnlySpan<uint> pixels)
    {
        Texture.Write(place.X, place.Y, place.Width, place.Height, pixels);
        Changes++;
    }

    /// <summary>Makes the first page, which takes a while, before there is a picture for it.</summary>
    public static void Prepare()
    {
        shared_.RemoveAll(page => page.IsLost);
        if (shared_.Count == 0)
        {
            ShareNext();
        }
    }

    /// <summary>A page that small pictures find places on. It stays until it was removed, too, like one of them.</summary>
    public static ImagePage Share(int width, int height)
    {
        var page = new ImagePage(Machine.Renderer.CreateTexture(width, height));
        page.free_.Add(new Rect(0, 0, width, height));
        shared_.Add(page);
        return page;
    }

    /// <summary>Leaves these places free and nothing else. Called while the page is empty.</summary>
    public void Divide(IEnumerable<Rect> places)
    {
        free_.Clear();
        free_.AddRange(places);
    }

    /// <summary>Gives a place back after the current picture was painted, which may still show it.</summary>
    public void Remove(Rect place) => removed_.Add((this, place));

    /// <summary>Frees what was removed. Called between two paints.</summary>
    public static void Sweep()
    {
        foreach (var (page, place) in removed_)
        {
            page.free_.Add(place);
            if (--page.pictures_ == 0 && !page.IsLost)
            {
                page.Texture.Dispose();
                shared_.Remove(page);
            }
        }
        removed_.Clear();
    }

    /// <summary>How the picture is stretched and repeated; false if it shares the texture with others, which it can't decide for.</summary>
    public bool SetMode(bool smooth, bool repeat)
    {
        if (!shared_.Contains(this))
        {
            Changes++;
            (Texture.Smooth, Texture.Repeat) = (smooth, repeat);
            return true;
        }
        return !smooth && !repeat;
    }

    private static ImagePage Own(int width, int height, out Rect place)
    {
        place = new Rect(0, 0, width, height);
        return new ImagePage(Machine.Renderer.CreateTexture(width, height));
    }

    private static ImagePage Find(int width, int height, out Rect place)
    {
        if (width > SHARED_MAX || height > SHARED_MAX)
        {
            return Own(width, height, out place);
        }
        shared_.RemoveAll(page => page.IsLost);
        foreach (var page in shared_)
        {
            if (page.TryPlace(width, height, out place))
            {
                return page;
            }
        }
        var next = ShareNext();
        next.TryPlace(width, height, out place);
        return next;
    }

    private static ImagePage ShareNext()
    {
        int high = shared_.Count == 0 ? HEIGHT : HEIGHT / 2;
        var next = Share(Math.Min(WIDTH, Machine.Renderer.MaxTextureSize), Math.Min(high, Machine.Renderer.MaxTextureSize));
        next.pictures_ = 0;
        return next;
    }

    /// <summary>Takes the free rectangle that the picture fills best and cuts off what it leaves.</summary>
    public bool TryPlace(int width, int height, out Rect place)
    {
        int best = -1, least = int.MaxValue;
        for (int i = 0; i < free_.Count; i++)
        {
            int right = free_[i].Width - width, below = free_[i].Height - height;
            int waste = Math.Min(right, below) * HEIGHT + Math.Max(right, below);
            if (right >= 0 && below >= 0 && waste < least)
            {
                (best, least) = (i, waste);
            }
        }
        if (best < 0)
        {
            place = default;
            return false;
        }
        var space = free_[best];
        free_[best] = free_[^1];
        free_.RemoveAt(free_.Count - 1);
        place = new Rect(space.X, space.Y, width, height);
        // The cut goes along the shorter rest, which keeps the larger one whole.
        bool wide = space.Width - width < space.Height - height;
        Free(place.Right, space.Y, space.Width - width, wide ? height : space.Height);
        Free(space.X, place.Bottom, wide ? space.Width : width, space.Height - height);
        pictures_++;
        return true;
    }

    private void Free(int x, int y, int width, int height)
    {
        if (width > 0 && height > 0)
        {
            free_.Add(new Rect(x, y, width, height));
        }
    }
}
