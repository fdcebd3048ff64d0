namespace zanvo.vexa.surface;

/// <summary>
/// Holds the values that touches set, by their kind: the upper half of <c>type</c>.
/// Every form does.
/// </summary>
public interface TouchValueAccessor
{
    int GetTouchValue(int type, int index);

    void SetTouchValue(int type, int value);
}
