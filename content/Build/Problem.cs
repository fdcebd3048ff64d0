namespace Noren.Content;

/// <summary>Something wrong in a source. Written out, editors and build logs lead to the place.</summary>
/// <param name="File">Below content/.</param>
/// <param name="Line">From 1; 0 for the whole file.</param>
/// <param name="IsWarning">For what works but is surely not meant.</param>
public sealed record Problem(string File, int Line, int Column, string Message, bool IsWarning = false)
{
    public override string ToString() => $"{(File.StartsWith("../", StringComparison.Ordinal) ? File[3..] : $"content/{File}")}({Line},{Column}): {(IsWarning ? "warning" : "error")}: {Message}";
}
