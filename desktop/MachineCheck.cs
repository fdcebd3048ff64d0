using Noren.Host;

namespace Noren;

/// <summary>
/// Shows in one picture whether the machine can do what the game needs: pictures, shapes, Japanese and English text,
/// sound, keys, mouse and typed text. A click plays a sound, the Enter key asks a question.
/// </summary>
public sealed class MachineCheck : IProgram
{
    private const uint Ink = 0xFF1E1836, Paper = 0xFFFFFBEF, Indigo = 0xFF41609F, Amber = 0xFFEE9F37;

    private readonly Lettering lettering = new(Machine.Glyphs);
    private readonly List<Vertex> corners = [];
    private readonly List<Batch> batches = [];
    private ITexture icon = null!;
    private ITexture text = null!;
    private IClip chime = null!;
    private ITextEntry entry = null!;
    private string written = "";
    private float angle;

    /// <summary>What the player did last.</summary>
    public string Note { get; private set; } = "Click, type, press Enter";

    private static int Scale => Machine.Window.Width / 240;

    public void Start()
    {
        var picture = Picture.Decode(Resources.Read("icon.png"));
        icon = Machine.Renderer.CreateTexture(picture.Width, picture.Height);
        icon.Write(0, 0, picture.Width, picture.Height, picture.Pixels);
        text = Machine.Renderer.CreateTexture(1, 1);
        chime = Machine.Audio.Load(Resources.Read("chime.ogg"));
        entry = Machine.Window.BeginTextEntry("", 24);
    }

    public void Update()
    {
        angle += 0.05f;
        foreach (var pointer in Machine.Input.Pointers)
        {
            Note = $"{pointer.Kind} {pointer.X:0}, {pointer.Y:0}";
            if (pointer.Kind == PointerKind.Down)
            {
                Machine.Audio.Voices[0].Play(chime);
            }
        }
        if (entry.Accepted)
        {
            Ask();
        }
    }

    public void Repaint()
    {
        corners.Clear();
        batches.Clear();
        float unit = Scale;
        Quad(null, 120, 180, 240, 360, 0, Paper);
        Quad(null, 120, 14, 240, 28, 0, Indigo);
        Quad(null, 60, 200, 40, 40, angle, Amber);
        Quad(null, 180, 200, 40, 40, -angle, 0x80DE4C3E);
        Quad(icon, 120, 110, 64, 64, 0, uint.MaxValue);
        WriteText();
        Quad(text, 120, 180, text.Width / unit, text.Height / unit, 0, uint.MaxValue);
        Quad(null, Machine.Input.MouseX / unit, Machine.Input.MouseY / unit, 4, 4, angle, Ink);
        Machine.Renderer.Draw(null, [.. corners], [.. batches]);
    }

    public void Pause(bool paused)
    {
    }

    public void Quit() => entry.Dispose();

    private void Ask()
    {
        entry.Dispose();
        string name = entry.Text.Length > 0 ? entry.Text : "のれん";
        int answer = Machine.Window.Ask("かくにん", $"「{name}」でよろしいですか？\nIs this name all right?", "はい", "いいえ");
        Note = answer switch { 0 => "はい", 1 => "いいえ", _ => "—" };
        entry = Machine.Window.BeginTextEntry("", 24);
    }

    /// <summary>Renews the text when it changed.</summary>
    private void WriteText()
    {
        string typed = entry.Text.Insert(entry.Cursor, $"[{entry.Composition}]");
        string now = $"{Machine.Window.Width} {Note} {typed}";
        if (now == written)
        {
            return;
        }
        written = now;
        var picture = new Picture(Machine.Window.Width, Machine.Window.Height);
        Write(picture, 19, 12, "のれん Noren", GlyphStyle.Bold, Paper);
        Write(picture, 60, 10, "一杯からはじまる町 ﾗｰﾒﾝ", GlyphStyle.Regular, Ink);
        Write(picture, 260, 10, Note, GlyphStyle.Regular, Ink);
        Write(picture, 290, 10, typed, GlyphStyle.Bold, Ink);
        text.Dispose();
        text = Machine.Renderer.CreateTexture(picture.Width, picture.Height);
        text.Write(0, 0, picture.Width, picture.Height, picture.Pixels);
    }

    private void Write(Picture picture, int baseLine, int size, string line, GlyphStyle style, uint colour)
    {
        float left = (picture.Width - lettering.Width(line, size * Scale, style)) / 2;
        lettering.Write(picture, left, baseLine * Scale, line, size * Scale, style, colour);
    }

    /// <summary>Adds a rectangle by its middle, in the game's pixels.</summary>
    private void Quad(ITexture? texture, float x, float y, float width, float height, float angle, uint argb)
    {
        // Corners take red, green, blue, alpha from the lowest byte up.
        uint rgba = argb & 0xFF00FF00 | argb >> 16 & 0xFF | (argb & 0xFF) << 16;
        var (sin, cos) = MathF.SinCos(angle);
        foreach (var (u, v) in ((float, float)[])[(0, 0), (1, 0), (1, 1), (0, 1)])
        {
            var (dx, dy) = ((u - 0.5f) * width, (v - 0.5f) * height);
            corners.Add(new() { X = (x + dx * cos - dy * sin) * Scale, Y = (y + dx * sin + dy * cos) * Scale, U = u, V = v, Rgba = rgba });
        }
        batches.Add(new() { State = new() { Texture = texture, Blend = Blend.Alpha }, FirstQuad = batches.Count, QuadCount = 1 });
    }
}
