using System.Diagnostics;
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

    /// <summary>Pictures with a texture that may go: it can be made again, or the picture was only drawn here.</summary>
    private static readonly List<Image> sourceImageList_ = [];

    private static int sourceImageMaxCount_, sourceImageMaxPixels_, sourceImageValidateFrames_;

    /// <summary>Makes room for the first pictures while others decode them. For the UI thread.</summary>
    public static void Prepare() => ImagePage.Prepare();

    /// <summary>Where pictures are decoded, one after the other, on their way to their textures.</summary>
    private static uint[] decoded_;

    /// <summary>The number of the paint that is going on or comes next.</summary>
    private static int paint_;

    /// <summary>Read the picture's file and the option file beside it; null if there is none.</summary>
    private Func<byte[]> source_, option_;

    private bool lockExpiration_;
    private int lastPaint_, validateFrames_ = -1;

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
            UiThread.Run(() =>
            {
                sourceImageList_.Remove(this);
                Release();
            });
        }
    }

    /// <summary>
    /// Lets the picture go when it wasn't drawn for some frames: a loaded one releases its texture until it is drawn again,
    /// one that can't be made again is disposed.
    /// </summary>
    /// <param name="validateFrames">-1 for what <see cref="SetSourceImageValidateFrames"/> says.</param>
    public void SetExpiration(bool yes, int validateFrames)
    {
        (lockExpiration_, validateFrames_, lastPaint_) = (!yes, validateFrames, paint_);
        sourceImageList_.Remove(this);
        if (image_ != null && (yes || source_ != null))
        {
            sourceImageList_.Add(this);
        }
    }

    public bool IsExpiration() => !lockExpiration_;

    /// <summary>How many pictures may have a texture, of those that can do without; 0 for any number.</summary>
    public static void SetSourceImageMaxCount(int max) => sourceImageMaxCount_ = max;

    /// <summary>How many pixels they may have together; 0 for any number.</summary>
    public static void SetSourceImageMaxPixels(int max) => sourceImageMaxPixels_ = max;

    /// <summary>How long they keep it without being drawn, if they have no number of their own; 0 for ever.</summary>
    public static void SetSourceImageValidateFrames(int frames) => sourceImageValidateFrames_ = frames;

    /// <summary>Ends a paint: releases the textures that have expired and those disposed since the last one.</summary>
    public static void UnuseExpirationImages()
    {
        for (int i = sourceImageList_.Count - 1; i >= 0; i--)
        {
            var image = sourceImageList_[i];
            int frames = image.validateFrames_ == -1 ? sourceImageValidateFrames_ : image.validateFrames_;
            if (frames > 0 && !image.lockExpiration_ && paint_ - image.lastPaint_ > frames)
            {
                image.Expire();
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
                    long start = Stopwatch.GetTimestamp();
                    image.Become(method());
                    asyncImageTime_ += (long)Stopwatch.GetElapsedTime(start).TotalMilliseconds;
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
            byte[] file = source_() ?? throw new FileNotFoundException("The picture's file is missing.", name_);
            Put(Picture.Decode(file, ref decoded_));
            if (!HasOptimize)
            {
                LoadOptimize(option_?.Invoke(), null);
            }
            alphaType_ = alphaType_ < 0 ? GetAlphaType(file) : alphaType_;
            lastPaint_ = paint_;
            sourceImageList_.RemoveAll(image => image.page_ is { IsLost: true });
            sourceImageList_.Add(this);
            KeepLimits();
        }
    }

    /// <summary>Takes textures from pictures until there are few enough: from old and small ones first, never from the newest.</summary>
    private static void KeepLimits()
    {
        while (sourceImageList_.Count > 1 && (IsOver(sourceImageList_.Count, sourceImageMaxCount_)
            || IsOver(sourceImageList_.Sum(image => (long)image.width_ * image.height_), sourceImageMaxPixels_)))
        {
            sourceImageList_.SkipLast(1).MaxBy(image => (paint_ - image.lastPaint_) * 1000L - image.width_ * image.height_ / 100).Expire();
        }

        static bool IsOver(long value, int max) => max > 0 && value > max;
    }

    private void Expire()
    {
        if (source_ != null)
        {
            Unuse();
        }
        else
        {
            Dispose();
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
        (name_, Resource, source_, option_, pieces_) = (other.name_, other.Resource, other.source_, other.option_, other.pieces_);
        (format_, filter_, repeat_, renderQueue_) = (other.format_, other.filter_, other.repeat_, other.renderQueue_);
        (lockExpiration_, alphaType_, transparentColor_) = (other.lockExpiration_, other.alphaType_, other.transparentColor_);
        (width_, height_, standardWidth_, standardHeight_) = (other.width_, other.height_, other.standardWidth_, other.standardHeight_);
        if (other.page_ != null)
        {
            SetPage(other.page_, other.place_);
        }
        if (sourceImageList_.Remove(other))
        {
            lastPaint_ = paint_;
            sourceImageList_.Add(this);
        }
        (other.page_, other.image_) = (null, null);
        other.Dispose();
    }
}
