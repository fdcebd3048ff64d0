#nullable enable

namespace form;

/// <summary>For developers: how fast the program runs and how much it holds. <see cref="FormManagerBase.SetPrintForm"/> lays it over all screens.</summary>
public sealed class PrintForm() : MyFormBase(FORMID_PRINT)
{
    public const int FORMID_PRINT = 6;

    /// <summary>So long the cells tell what they are.</summary>
    private const int LABEL_FRAMES = 40;

    private const int HEIGHT = 13;

    private static readonly (string Label, int Width, int Color, Func<long> Value)[] cells_ =
    [
        ("FPS", 21, Graphics.BLACK, () => FormManagerBase.GetInstance().GetFps()),
        ("HEAP", 42, Graphics.BLACK, () => GC.GetTotalMemory(false) / 1024),
        ("imake", 49, Graphics.RED, CountPixels),
        ("drw", 21, Graphics.BLUE, () => IApplication.GetCurrentApp().renderTime_),
        ("upd", 21, Graphics.GRAY, () => IApplication.GetCurrentApp().updateTime_),
    ];

    public override void Draw(Graphics g)
    {
        base.Draw(g);
        g.Scale(GameView.GetInstance().GetScaleRatio());
        int x = 2;
        foreach (var (label, width, color, value) in cells_)
        {
            g.FillRect(x, 2, width, HEIGHT, Graphics.WHITE);
            g.DrawRect2(x, 2, width, HEIGHT, color);
            if (draw_ <= LABEL_FRAMES)
            {
                g.DrawString(label, x + width / 2, 2 + HEIGHT / 2, Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE, AppData.COLOR_FONT_BLACK);
            }
            else
            {
                g.DrawString(JString.ValueOf(value()), x + width - 2, 2 + HEIGHT / 2, Graphics.ANCHOR_RIGHT | Graphics.ANCHOR_MIDDLE, AppData.COLOR_FONT_BLACK);
            }
            x += width + 5;
        }
    }

    /// <summary>All pictures together, in percent of a small screen.</summary>
    private static long CountPixels() => Image.All.Sum(image => (long)image.Width * image.Height) * 100 / (240 * 240);
}
