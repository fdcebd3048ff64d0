namespace Noren.Content.Drawing;

/// <summary>A side of a solid: everything with A a + B b + H h up to End is inside.</summary>
public readonly record struct Plane(double A, double B, double H, double End, Face Face);
