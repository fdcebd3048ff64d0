#nullable enable
using Noren.Host;
using R.Library;

namespace zanvo.vexa.ui;

/// <summary>
/// The maker's logo for three seconds when a program starts, in place of its forms:
/// <code>
/// protected override void OnStart() => splash = SplashScreen.Start;
/// protected override void OnDraw()
/// {
///     if (splash.IsDisposed) forms.OnDraw(); else splash.Draw();
/// }
/// </code>
/// </summary>
public sealed class SplashScreen
{
    private const int DURATION = 3_000, FADE = 500, FADE_IN = 300, FADE_OUT = 2_000, FRAME_RATE = 60, WIDE = 1920, HIGH = 1080;

    private readonly int bkTargetFrameRate_ = Machine.Window.FrameRate;

    /// <summary>When it was first drawn.</summary>
    private long? beginTime_;

    private SplashScreen()
    {
    }

    /// <summary>A new one. Its time begins when it is first drawn.</summary>
    public static SplashScreen Start => new();

    /// <summary>Called once it is over.</summary>
    public static Action? OnFinishedMethod { get; set; }

    /// <summary>It is over.</summary>
    public bool IsDisposed { get; set; }

    public void Draw()
    {
        if (IsDisposed)
        {
            return;
        }
        beginTime_ ??= Machine.Clock.Monotonic;
        int time = (int)(Machine.Clock.Monotonic - beginTime_.Value);
        var canvas = Canvas.GetInstance();
        if (Zanvolib.resource != null && canvas.BeginPaint() is { } g)
        {
            try
            {
                Draw(g, time);
            }
            finally
            {
                canvas.EndPaint();
            }
        }
        IsDisposed = time >= DURATION;
        // The forms below set their own rate in every frame.
        Machine.Window.FrameRate = IsDisposed ? bkTargetFrameRate_ : FRAME_RATE;
        if (IsDisposed)
        {
            OnFinishedMethod?.Invoke();
        }
    }

    /// <summary>A picture for the whole screen: as large as fits, and its edges go on to those of the screen.</summary>
    internal static void DrawWide(Graphics g, Image picture, int u, int v)
    {
        var (left, top, canvasWidth, canvasHeight) = Place();
        int screenWidth = Machine.Window.Width, screenHeight = Machine.Window.Height;
        int width = Math.Min(canvasWidth, canvasHeight * WIDE / HIGH), height = Math.Min(canvasHeight, canvasWidth * HIGH / WIDE);
        int x = left + canvasWidth / 2 - width / 2, y = top + canvasHeight / 2 - height / 2, right = x + width, bottom = y + height;
        if (y > 0)
        {
            g.DrawScaledImage(picture, x, 0, width, y + 1, u, v, WIDE, 1);
        }
        if (bottom < screenHeight)
        {
            g.DrawScaledImage(picture, x, bottom - 1, width, screenHeight - bottom + 1, u, v + HIGH - 1, WIDE, 1);
        }
        if (x > 0)
        {
            g.DrawScaledImage(picture, 0, y, x, height, u, v, 1, HIGH);
        }
        if (right < screenWidth)
        {
            g.DrawScaledImage(picture, right - 1, y, screenWidth - right + 1, height, u + WIDE - 1, v, 1, HIGH);
        }
        g.DrawScaledImage(picture, x, y, width, height, u, v, WIDE, HIGH);
    }

    private static void Draw(Graphics g, int time)
    {
        var logo = Zanvolib.Splash.Get(0, 0);
        var picture = Zanvolib.Splash.GetImage(logo.TexId);
        if ((logo.W, logo.H) == (WIDE, HIGH))
        {
            DrawWide(g, picture, logo.U, logo.V);
            return;
        }
        var (left, top, canvasWidth, canvasHeight) = Place();
        int width = canvasWidth / 2, height = logo.H * width / logo.W;
        int alpha = time < FADE_OUT ? Graph.Easing(0, 255, FADE, time - FADE_IN, 0) : Graph.Easing(255, 0, FADE, time - FADE_OUT, 0);
        g.FillRect(0, 0, Machine.Window.Width, Machine.Window.Height, picture.GetRGBPixel(logo.U, logo.V));
        g.PushRenderMode(Graphics.OP_ADD, alpha, 255 - alpha);
        g.DrawScaledImage(
            picture, left + canvasWidth / 2 - canvasWidth / 4, top + canvasHeight / 2 - height / 2, width, height, logo.U, logo.V, logo.W, logo.H);
        g.PopRenderMode();
    }

    /// <summary>The canvas in the middle of the screen.</summary>
    private static (int Left, int Top, int Width, int Height) Place()
    {
        int width = Canvas.GetInstance().GetWidth(), height = Canvas.GetInstance().GetHeight();
        return ((Machine.Window.Width - width) / 2, (Machine.Window.Height - height) / 2, width, height);
    }
}
