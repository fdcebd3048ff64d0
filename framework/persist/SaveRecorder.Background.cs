namespace zanvo.vexa.ui;

/// <summary>
/// Saving while the game goes on: the data is packed at the end of a frame's update, when all of it belongs together, and
/// made into a file on a worker.
/// </summary>
public abstract partial class SaveRecorder
{
    private readonly Lock asLock_ = new();
    private BackgroundSave asNext_;
    private bool asWriting_;

    /// <summary>Packs a part of the data into bytes.</summary>
    /// <param name="id">Its place among the record's byte arrays.</param>
    public delegate byte[] PackMethod(int id);

    /// <summary>A background save waits or runs.</summary>
    public bool IsAutoSaving()
    {
        lock (asLock_)
        {
            return asNext_ != null || asWriting_;
        }
    }

    /// <summary>Saves a record whose byte arrays are packed first.</summary>
    /// <param name="auto">
    /// In the background; a request that comes meanwhile is served after it, and only the last of several. While the program ends there is no
    /// time for that.
    /// </param>
    /// <param name="postSave">Gets the record's bytes, to write them.</param>
    public void SaveGame(bool auto, Property property, PackMethod pack, Action<byte[]> postSave, Action preSave = null)
    {
        var save = new BackgroundSave(property, pack, postSave, preSave);
        if (auto && IApplication.GetCurrentApp()?.termination_ != true)
        {
            lock (asLock_)
            {
                asNext_ = save;
            }
            return;
        }
        CancelAutoSave();
        runOnUiThread_(() => save.Write(save.Pack()));
    }

    /// <summary>Drops a background save that hasn't begun, and waits for one that has.</summary>
    public void CancelAutoSave()
    {
        lock (asLock_)
        {
            asNext_ = null;
        }
        while (IsAutoSaving())
        {
            JThread.Sleep(1);
        }
    }

    private void BeginBackgroundSave()
    {
        BackgroundSave save;
        lock (asLock_)
        {
            if (asNext_ == null || asWriting_)
            {
                return;
            }
            (save, asNext_, asWriting_) = (asNext_, null, true);
        }
        Begin(save);
    }

    private void Begin(BackgroundSave save)
    {
        try
        {
            var record = save.Pack();
            new JThread(() => Finish(() => save.Write(record))).Start();
        }
        catch (Exception e)
        {
            Finish(() => Log.Error("The game can't be packed", e));
        }
    }

    private void Finish(Action write)
    {
        try
        {
            write();
        }
        finally
        {
            lock (asLock_)
            {
                asWriting_ = false;
            }
        }
    }

    private sealed record BackgroundSave(Property Record, PackMethod PackPart, Action<byte[]> PostSave, Action PreSave)
    {
        public Property Pack()
        {
            PreSave?.Invoke();
            var copy = Record.ToProperty();
            for (int id = 0; id < copy.Size(Property.TYPE_BIN); id++)
            {
                copy.bins[id] = PackPart(id);
            }
            return copy;
        }

        public void Write(Property record) => PostSave(record.ToByteArray());
    }
}
