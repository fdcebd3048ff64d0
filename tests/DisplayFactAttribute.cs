using Xunit;

namespace Noren.Tests;

/// <summary>A test that needs a display, a virtual one will do. Without one it is skipped.</summary>
public sealed class DisplayFactAttribute : FactAttribute
{
    public DisplayFactAttribute()
    {
        if (OperatingSystem.IsLinux() && Environment.GetEnvironmentVariable("DISPLAY") == null && Environment.GetEnvironmentVariable("WAYLAND_DISPLAY") == null)
        {
            Skip = "There is no display.";
        }
    }
}
