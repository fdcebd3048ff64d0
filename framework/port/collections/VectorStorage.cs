using System.Runtime.CompilerServices;

namespace zanvo.vexa.util;

/// <summary>The elements of a <see cref="Vector{T}"/>, which may have an untyped view, too.</summary>
internal sealed class VectorStorage(int capacity) : List<object>(capacity)
{
    private bool isUntyped_;

    /// <summary>The elements for somebody who may put anything among them. From then on their types are checked.</summary>
    public List<object> Untyped
    {
        get
        {
            isUntyped_ = true;
            return this;
        }
    }

    /// <summary>Types an element that came out of the list. The loops of all game code do that.</summary>
    public T As<T>(object element)
    {
        if (typeof(T).IsValueType)
        {
            return element is null ? default : (T)element;
        }
        return isUntyped_ ? (T)element : Unsafe.As<object, T>(ref element);
    }
}
