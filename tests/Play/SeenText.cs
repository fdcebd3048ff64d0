#nullable enable
namespace Noren.Tests;

/// <summary>A line of text that can be read in the view, and the pixels that it takes.</summary>
/// <param name="Size">Of its smallest letters.</param>
internal readonly record struct SeenText(string Text, float X, float Y, float Width, float Height, int Size)
{
    public override string ToString() => Text;
}
