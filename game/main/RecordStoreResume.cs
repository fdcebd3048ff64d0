namespace main;

/// <summary>Writes a record again that a busy disk or a program that looks at the file has refused.</summary>
public sealed class RecordStoreResume : RecordStoreListener
{
    private const int STEPS = 4, PAUSE = 50;

    /// <summary>A full disk needs more than a moment, so the game doesn't stop for it.</summary>
    public bool OnWriteRecordError(Action write, IOException err)
    {
        for (int step = 0; step < STEPS && !SaveTrouble.IsFull(err); step++)
        {
            Log.Info($"Writing failed, step {step}", err);
            JThread.Sleep(PAUSE << step);
            try
            {
                write();
                return true;
            }
            catch (IOException e)
            {
                err = e;
            }
        }
        return false;
    }
}
