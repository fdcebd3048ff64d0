namespace zanvo.vexa.type;

/// <summary>Arithmetic of whole numbers that never fails.</summary>
internal static class Whole
{
    /// <summary>Divides towards zero; by zero gives zero.</summary>
    public static int Divide(int a, int b) => b == 0 ? 0 : (int)((long)a / b);
}
