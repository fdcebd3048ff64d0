using Noren.Host;

namespace zanvo.vexa.ui;

/// <summary>Which pictures have a texture: made on first use, released when nobody draws them.</summary>
public partial class Image
{
    /// <summary>How long pictures may take in one frame that are made one by one in the background, in milliseconds.</summary>
    private const int ASYNC_TIME_MAX = 9;

    /// <summary>What was spent on them in this frame; set to 0 at the start of each.</summary>
    public static long asyncImageTime_;

    private static readonly Lock asyncImageLock_ = new();
    private static readonly List<Image> expiring_ = [];

    /// <summary>The number of the paint that is going on or comes next.</summary>
    private static int paint_;

    private Func<byte[]> source_;
    private int lastPaint_, validateFrames_;

    /// <summary>How often the texture was made: what was painted before the last time may look different now.</summary>
    internal int loads_;

    public delegate Image CreateAsyncMethod();

    /// <summary>Makes the texture if it isn't there.</summary>
    public void Use()
    {
        if (image_ == null && source_ != null)
        {
            UiThread.Run(Make);
        }
    }

    /// <summary>Makes the texture for drawing. A picture that can't be made is reported once and not drawn.</summary>
    public void CheckUse()
    {
        lastPaint_ = paint_;
        if (image_ == null && source_ != null)
        {
            TryUse();
        }
    }

    /// <summary>Releases the texture if it can be made again.</summary>
    public void Unuse()
    {
        if (source_ != null)
        {
            UiThread.Run(Release);
        }
    }

    /// <summary>
    /// Lets the picture go when it wasn't drawn for some frames: a loaded one releases its texture until it is drawn again,
    /// one that can't be made again is disposed.
    /// </summary>
    public void SetExpiration(bool yes, int validateFrames)
    {
        expiring_.Remove(this);
        if (yes && validateFrames > 0)
        {
            (validateFrames_, lastPaint_) = (validateFrames, paint_);
            expiring_.Add(this);
        }
    }

    /// <summary>Ends a paint: releases the textures that have expired and those disposed since the last one.</summary>
    public static void UnuseExpirationImages()
    {
        for (int i = expiring_.Count - 1; i >= 0; i--)
        {
            var image = expiring_[i];
            if (image.image_ == null || paint_ - image.lastPaint_ <= image.validateFrames_)
            {
                continue;
            }
            if (image.source_ != null)
            {
                image.Unuse();
            }
            else
            {
                image.Dispose();
            }
        }
        ImagePage.Sweep();
        paint_++;
    }

    /// <summary>Answers an empty picture at once and makes it a little later, when a frame has time for it.</summary>
    public static Image CreateAsyncImage(CreateAsyncMethod method)
    {
        var image = new Image();
        new JThread(() =>
        {
            JThread.Sleep(50);
            while (asyncImageTime_ > ASYNC_TIME_MAX)
            {
                JThread.Sleep(10);
            }
            lock (asyncImageLock_)
            {
                UiThread.Run(() =>
                {
                    long start = JSystem.CurrentTimeMillis();
                    image.Become(method());
                    asyncImageTime_ += JSystem.CurrentTimeMillis() - start;
                });
            }
        }).Start();
        return image;
    }

    private void TryUse()
    {
        try
        {
            Use();
        }
        catch (Exception e) when (e is not ThreadEndException)
        {
            Log.Info($"Image.use() 失敗 [{name_}]", e);
            source_ = null;
        }
    }

    private void Make()
    {
        if (image_ == null)
        {
            Put(Picture.Decode(source_() ?? throw new FileNotFoundException("The picture's file is missing.", name_)));
            lastPaint_ = paint_;
        }
    }

    private void Release()
    {
        page_?.Remove(place_);
        (page_, image_) = (null, null);
    }

    /// <summary>Takes over another picture, which is empty afterwards.</summary>
    private void Become(Image other)
    {
        (name_, Resource, source_, lastPaint_) = (other.name_, other.Resource, other.source_, paint_);
        (width_, height_, standardWidth_, standardHeight_) = (other.width_, other.height_, other.standardWidth_, other.standardHeight_);
        if (other.page_ != null)
        {
            SetPage(other.page_, other.place_);
        }
        (other.page_, other.image_) = (null, null);
        other.Dispose();
    }
}
