namespace Noren.Host;

/// <summary>
/// The services of the machine the program runs on. Set once, before anything else runs:
/// by the desktop program to the real ones, by tests and benchmarks to the headless ones.
/// </summary>
public static class Machine
{
    public static IWindow Window { get; set; } = null!;
    public static IInput Input { get; set; } = null!;
    public static IRenderer Renderer { get; set; } = null!;
    public static IAudio Audio { get; set; } = null!;
    public static IGlyphs Glyphs { get; set; } = null!;
    public static IClock Clock { get; set; } = null!;
    public static ISystem System { get; set; } = null!;
    public static IWeb Web { get; set; } = null!;
}
