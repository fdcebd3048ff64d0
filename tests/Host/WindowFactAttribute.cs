using Xunit;

namespace Noren.Tests;

/// <summary>A test that opens the real window. It is left out where there is no display; ./test brings a virtual one.</summary>
public sealed class WindowFactAttribute : FactAttribute
{
    public WindowFactAttribute()
    {
        if (OperatingSystem.IsLinux() && string.IsNullOrEmpty(Environment.GetEnvironmentVariable("DISPLAY")))
        {
            Skip = "There is no display.";
        }
    }
}
