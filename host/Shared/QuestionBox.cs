namespace Noren.Host;

/// <summary>A question over the dimmed last picture, answered by mouse, finger, keys or controller.</summary>
internal sealed class QuestionBox : IDisposable
{
    private const int Width = 208, Margin = 14, ButtonHeight = 22, Gap = 5;

    /// <summary>Darkens the picture under the box to the share of the first byte.</summary>
    private const uint Dimmed = 0x901E1836;

    private readonly IWindow window;
    private readonly IRenderer renderer;
    private readonly IGlyphs glyphs;
    private readonly Lettering lettering;
    private readonly string title, message;
    private readonly string[] buttons;
    private readonly ITexture last;

    private ITexture? box;
    private int scale, height, chosen;
    private int pressed = -1;
    private (int X, int Y, int Width)[] places = [];
    private (int, int, int) drawn;

    public QuestionBox(IWindow window, IRenderer renderer, IGlyphs glyphs, string title, string message, string[] buttons)
    {
        (this.window, this.renderer, this.glyphs) = (window, renderer, glyphs);
        (this.title, this.message, this.buttons) = (title, message, buttons);
        lettering = new(glyphs);
        // The last answer is the one that does no harm: a hasty Enter mustn't end the game.
        chosen = buttons.Length - 1;
        var picture = window.Capture();
        last = renderer.CreateTexture(picture.Width, picture.Height);
        last.Write(0, 0, picture.Width, picture.Height, picture.Pixels);
    }

    /// <summary>The number of the button that was pressed in this frame, -1 for backing out, null for neither.</summary>
    public int? Answer(InputState input)
    {
        foreach (var pointer in input.Pointers)
        {
            int button = ButtonAt(pointer.X, pointer.Y);
            if (pointer.Kind == PointerKind.Down)
            {
                pressed = button;
                chosen = button >= 0 ? button : chosen;
            }
            else if (pointer.Kind == PointerKind.Up)
            {
                if (button >= 0 && button == pressed)
                {
                    return button;
                }
                pressed = -1;
            }
        }
        if (input.Pressed(Key.Escape) || input.Pressed(PadButton.East))
        {
            return -1;
        }
        if (input.Pressed(Key.Enter) || input.Pressed(Key.PadEnter) || input.Pressed(Key.Space) || input.Pressed(PadButton.South))
        {
            return chosen;
        }
        bool back = input.Pressed(Key.Left) || input.Pressed(Key.Up) || input.Pressed(PadButton.Left) || input.Pressed(PadButton.Up);
        bool forth = input.Pressed(Key.Right) || input.Pressed(Key.Down) || input.Pressed(Key.Tab) || input.Pressed(PadButton.Right) || input.Pressed(PadButton.Down);
        int step = (forth ? 1 : 0) - (back ? 1 : 0);
        chosen = (chosen + step + buttons.Length) % buttons.Length;
        return null;
    }

    public void Draw()
    {
        if (drawn != (window.Width, chosen, pressed))
        {
            drawn = (window.Width, chosen, pressed);
            Paint();
        }
        var (x, y) = Corner();
        DrawLast(Dimmed);
        Draw(box!, x, y, box!.Width, box.Height, 0);
    }

    /// <summary>Leaves the picture as it was before the question.</summary>
    public void Dispose()
    {
        DrawLast(0);
        last.Dispose();
        box?.Dispose();
    }

    /// <summary>It covers the window, even one that has another shape by now.</summary>
    private void DrawLast(uint tint)
    {
        float share = Math.Max((float)window.Width / last.Width, (float)window.Height / last.Height), width = last.Width * share, height = last.Height * share;
        Draw(last, (window.Width - width) / 2, (window.Height - height) / 2, width, height, tint);
    }

    private void Draw(ITexture texture, float x, float y, float width, float height, uint tint)
    {
        ReadOnlySpan<Vertex> corners =
        [
            new() { X = x, Y = y, U = 0, V = 0, Rgba = uint.MaxValue },
            new() { X = x + width, Y = y, U = 1, V = 0, Rgba = uint.MaxValue },
            new() { X = x + width, Y = y + height, U = 1, V = 1, Rgba = uint.MaxValue },
            new() { X = x, Y = y + height, U = 0, V = 1, Rgba = uint.MaxValue },
        ];
        var state = new DrawState { Texture = texture, Tint = tint, Blend = Blend.Alpha };
        renderer.Draw(null, corners, [new() { State = state, QuadCount = 1 }]);
    }

    private (int X, int Y) Corner() => ((window.Width - Width * scale) / 2, (window.Height - height * scale) / 2);

    private int ButtonAt(float x, float y)
    {
        var (left, top) = Corner();
        (x, y) = ((x - left) / scale, (y - top) / scale);
        return Array.FindIndex(places, p => x >= p.X && x < p.X + p.Width && y >= p.Y && y < p.Y + ButtonHeight);
    }

    /// <summary>Lays the box out for the view's present scale and paints it.</summary>
    private void Paint()
    {
        scale = Math.Max(1, (int)UnitSize.Of(window.Width, window.Height));
        int frameTop = title.Length > 0 ? 10 : 0;
        int textTop = frameTop + (title.Length > 0 ? 22 : 16);
        int columns = ButtonsFitSideBySide() ? buttons.Length : 1;
        int buttonsHeight = buttons.Length / columns * (ButtonHeight + Gap) - Gap;

        // A long message is written smaller until the box fits the view.
        float size = 9.5f;
        List<string> lines;
        int lineHeight;
        do
        {
            size -= 0.5f;
            lineHeight = (int)(size * 1.5f);
            lines = LineBreaker.Break(message, Width - Margin * 2, c => glyphs.Advance(c, size, GlyphStyle.Regular));
            height = textTop + lines.Count * lineHeight + 10 + buttonsHeight + Margin;
        }
        while (height > window.Height / scale - 8 && size > 5);
        PlaceButtons(height - Margin - buttonsHeight, columns);

        var painter = new BoxPainter(Width, height, scale, lettering);
        painter.Frame(0, frameTop, Width, height - frameTop);
        if (title.Length > 0)
        {
            painter.Heading(4, 0, Width - 8, 24, title);
        }
        for (int i = 0; i < lines.Count; i++)
        {
            painter.Line(Width / 2, textTop + i * lineHeight + lineHeight / 2, lines[i], size);
        }
        for (int i = 0; i < buttons.Length; i++)
        {
            painter.Button(places[i].X, places[i].Y, places[i].Width, ButtonHeight, buttons[i], i == chosen, i == pressed);
        }
        Show(painter.Picture);
    }

    private bool ButtonsFitSideBySide()
    {
        int room = (Width - Margin * 2 + Gap) / buttons.Length - Gap;
        return buttons.All(caption => lettering.Width(caption, 9, GlyphStyle.Bold) + 10 <= room);
    }

    private void PlaceButtons(int top, int columns)
    {
        int width = (Width - Margin * 2 + Gap) / columns - Gap;
        places = [.. buttons.Select((_, i) => (Margin + i % columns * (width + Gap), top + i / columns * (ButtonHeight + Gap), width))];
    }

    private void Show(Picture picture)
    {
        box?.Dispose();
        box = renderer.CreateTexture(picture.Width, picture.Height);
        box.Write(0, 0, picture.Width, picture.Height, picture.Pixels);
    }
}
