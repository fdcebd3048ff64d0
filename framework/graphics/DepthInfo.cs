namespace zanvo.vexa.ui;

/// <summary>Layers of a frame, one after the other, that are drawn at one depth.</summary>
public readonly record struct DepthInfo(int start, int length, int depth);
