namespace zanvo.vexa.io;

/// <summary>Records that belong together: all of them are replaced, or none, whenever the program or the machine dies.</summary>
public sealed partial class RecordStore
{
    /// <summary>How the names of files end that wait for the others.</summary>
    private const string WAITING = "_waiting";

    /// <summary>The file that tells that none is missing.</summary>
    private const string ALL_THERE = "all_there";

    /// <summary>Replaces records of store 0. When that fails they are as before.</summary>
    public static void WriteTogether(params (int RcId, byte[] Data)[] records)
    {
        var store = OpenRecordStore(0);
        try
        {
            foreach (var (rcId, data) in records)
            {
                byte[] stored = store.Stored(data);
                Insist(() => store.storage_.Write(store.NameOf(rcId) + WAITING, stored));
            }
            Insist(() => store.storage_.Write(ALL_THERE, []));
        }
        catch
        {
            FinishTogether();
            throw;
        }
        FinishTogether();
    }

    /// <summary>
    /// Takes the step that a dying program couldn't: what was written whole takes its place, what wasn't goes. Called at the start, before
    /// anything is read.
    /// </summary>
    public static void FinishTogether()
    {
        var store = OpenRecordStore(0);
        bool whole = store.storage_.Exists(ALL_THERE);
        foreach (string file in store.storage_.GetFiles().Where(file => file.EndsWith(WAITING, StringComparison.Ordinal)))
        {
            if (whole && store.NumberOf(file[..^WAITING.Length]) is >= 0 and var rcId)
            {
                Insist(() => store.Record(rcId).Take(file));
            }
            else
            {
                store.storage_.Delete(file);
            }
        }
        store.storage_.Delete(ALL_THERE);
    }
}
