namespace main;

/// <summary>Why something can't be written, in the player's words.</summary>
internal static class SaveTrouble
{
    /// <summary>What systems answer when a disk, or the player's part of it, is full.</summary>
    private static readonly int[] FULL = [28, 122, unchecked((int)0x80070070), unchecked((int)0x80070027)];

    public static bool IsFull(Exception e) => e is IOException && FULL.Contains(e.HResult);

    public static string Explain(Exception e) => e switch
    {
        NotPermitException denied => denied.DisplayMessage,
        _ when IsFull(e) => MyFormBase.LT("ディスクがいっぱいです。"),
        _ => MyFormBase.LT("ファイルに書き込めません。"),
    };
}
