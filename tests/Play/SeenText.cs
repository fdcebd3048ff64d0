#nullable enable
namespace Noren.Tests;

/// <summary>A line of text that can be read in the view, and the pixels that it takes.</summary>
internal readonly record struct SeenText(string Text, float X, float Y, float Width, float Height)
{
    public override string ToString() => Text;
}
