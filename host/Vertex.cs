using System.Runtime.InteropServices;

namespace Noren.Host;

/// <summary>A corner of a quad: target pixels from the upper left, texture share 0 to 1, and the bytes red, green, blue, alpha.</summary>
[StructLayout(LayoutKind.Sequential)]
public struct Vertex
{
    public float X;
    public float Y;
    public float U;
    public float V;
    public uint Rgba;
}
