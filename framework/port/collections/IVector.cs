namespace zanvo.vexa.util;

/// <summary>A list of the <see cref="Vector{T}"/> family, whatever its element type.</summary>
public interface IVector
{
    /// <summary>The storage, which several lists may share.</summary>
    List<object> List { get; }
}
