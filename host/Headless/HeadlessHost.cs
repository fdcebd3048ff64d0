namespace Noren.Host;

/// <summary>
/// A machine without window, graphics card or sound device, for tests and benchmarks.
/// <code>
/// using var host = HeadlessHost.Install();
/// host.Window.Begin(program);
/// host.Window.Tap(120, 180);
/// host.Window.Step(20);
/// </code>
/// </summary>
public sealed class HeadlessHost : IDisposable
{
    private HeadlessHost(int width, int height)
    {
        Clock = new();
        Input = new();
        Renderer = new();
        Window = new(Input, Clock, Renderer, width, height);
        Audio = new(Clock);
        System = new();
        Web = new();
    }

    public HeadlessWindow Window { get; }

    public InputState Input { get; }

    public HeadlessRenderer Renderer { get; }

    public HeadlessAudio Audio { get; }

    public HeadlessClock Clock { get; }

    public HeadlessSystem System { get; }

    public HeadlessWeb Web { get; }

    /// <summary>Sets all of <see cref="Machine"/> to a fresh headless machine with an empty data folder.</summary>
    public static HeadlessHost Install(int width = 240, int height = 360)
    {
        var host = new HeadlessHost(width, height);
        Machine.Window = host.Window;
        Machine.Input = host.Input;
        Machine.Renderer = host.Renderer;
        Machine.Audio = host.Audio;
        Machine.Glyphs = Glyphs.Value;
        Machine.Clock = host.Clock;
        Machine.System = host.System;
        Machine.Web = host.Web;
        return host;
    }

    /// <summary>Removes the data folder.</summary>
    public void Dispose() => System.Dispose();

    /// <summary>Looking the fonts up takes a moment, and they don't change.</summary>
    private static readonly Lazy<FontGlyphs> Glyphs = new();
}
