namespace zanvo.vexa.io;

/// <summary>Tries to help when a record can't be written.</summary>
public interface RecordStoreListener
{
    /// <param name="write">Writes the record again.</param>
    /// <returns>The record is written.</returns>
    bool OnWriteRecordError(Action write, IOException err);
}
