using Noren.Host;

namespace zanvo.vexa.ui;

/// <summary>
/// Backups of the saves that are made by themselves, every three to seven days. The time of the next one survives the end of the program; one
/// that fails is tried again after growing pauses.
/// </summary>
public partial class ZanvoBase
{
    private const string BACKUP_INTERVAL = "BACKUP_INTERVAL", BACKUP_LASTTIME = "BACKUP_LASTTIME", BACKUP_LASTDATE = "BACKUP_LASTDATE",
        BACKUP_RESERVE = "BACKUP_RESERVE";

    private const long INTERVAL_MIN = 3 * DAY, INTERVAL_MORE = 4 * DAY, NO_DATA_PAUSE = 30_000, LOOK = 1_000;

    /// <summary>After a failure, the second one in a row, and so on.</summary>
    private static readonly int[] backupPauses_ = [300_000, 600_000, 1_800_000, 3_600_000];

    /// <summary>The backup that is being written.</summary>
    internal Task thBackupThread;

    private Func<byte[]> backupMethod;
    private long autoBackupInterval, nextBackupLook_;
    private int failedBackupCount;

    private static int Now => (int)(ClockTime.GetTime() / 1000);

    /// <param name="method">Gives what shall be kept, or null while there is nothing.</param>
    public void SetBackupMethod(Func<byte[]> method) => SetBackupMethod(method, INTERVAL_MIN + (long)(Random.Shared.NextDouble() * INTERVAL_MORE));

    /// <param name="autoBackupInterval">Milliseconds; with 0 none is made by itself. One that is planned already keeps its time.</param>
    public void SetBackupMethod(Func<byte[]> method, long autoBackupInterval)
    {
        (backupMethod, this.autoBackupInterval, nextBackupLook_) = (method, autoBackupInterval, 0);
        if (autoBackupInterval > 0 && !PlayerPrefs.HasKey(BACKUP_INTERVAL))
        {
            PlayerPrefs.SetInt(BACKUP_INTERVAL, (int)(autoBackupInterval / 1000));
            PlayerPrefs.Save();
        }
    }

    /// <summary>Begins a backup when its time has come. Called once a frame.</summary>
    public void UpdateBackupReserve()
    {
        if (thBackupThread is { IsCompleted: false } || !start_ || backupMethod == null || Machine.Clock.Monotonic < nextBackupLook_)
        {
            return;
        }
        nextBackupLook_ = Machine.Clock.Monotonic + LOOK;
        if (IsAutoBackup && autoBackupInterval > 0)
        {
            UpdateInterval();
        }
        if (PlayerPrefs.GetInt(BACKUP_RESERVE) == 1)
        {
            BeginBackup();
        }
    }

    /// <summary>Makes a backup now. False when there is nothing to keep.</summary>
    public bool BackupUpload()
    {
        if (backupMethod?.Invoke() is not { } data)
        {
            return false;
        }
        ConnectSaveSet(data);
        NoteBackup();
        return true;
    }

    /// <summary>Lets the next frame make one.</summary>
    public void BackupUploadReserve()
    {
        PlayerPrefs.SetInt(BACKUP_RESERVE, 1);
        PlayerPrefs.Save();
        nextBackupLook_ = 0;
    }

    /// <summary>When the last one was made, in milliseconds; 0 without any.</summary>
    public long GetLastBackupTime() => (uint)PlayerPrefs.GetInt(BACKUP_LASTDATE) * 1000L;

    /// <summary>Keeps a copy beside the saves.</summary>
    public static void ConnectSaveSet(byte[] data) => DatedCopies.Add(data, DateTimeOffset.FromUnixTimeMilliseconds(Machine.Clock.UtcMilliseconds).ToOffset(Machine.Clock.ZoneOffset).DateTime);

    /// <summary>A clock that went back begins the waiting anew.</summary>
    private void UpdateInterval()
    {
        int now = Now, interval = PlayerPrefs.GetInt(BACKUP_INTERVAL, (int)(autoBackupInterval / 1000)), elapsed = now - PlayerPrefs.GetInt(BACKUP_LASTTIME, now);
        if (!PlayerPrefs.HasKey(BACKUP_LASTTIME) || elapsed < 0 || elapsed > interval)
        {
            PlayerPrefs.SetInt(BACKUP_LASTTIME, now);
            if (elapsed > interval)
            {
                PlayerPrefs.SetInt(BACKUP_RESERVE, 1);
                PlayerPrefs.DeleteKey(BACKUP_INTERVAL);
            }
            PlayerPrefs.Save();
        }
    }

    /// <summary>The data is gathered between two saves, and written by a worker.</summary>
    private void BeginBackup()
    {
        try
        {
            if (backupMethod() is { } data)
            {
                thBackupThread = Background.Run(() => TryBackup(data));
            }
            else
            {
                nextBackupLook_ = Machine.Clock.Monotonic + NO_DATA_PAUSE;
            }
        }
        catch (Exception e) when (e is IOException or NotPermitException)
        {
            PutOffBackup(e);
        }
    }

    private void TryBackup(byte[] data)
    {
        try
        {
            ConnectSaveSet(data);
            failedBackupCount = 0;
            NoteBackup();
        }
        catch (Exception e) when (e is IOException or NotPermitException)
        {
            PutOffBackup(e);
        }
    }

    private void PutOffBackup(Exception e)
    {
        Log.Error("A backup failed", e);
        nextBackupLook_ = Machine.Clock.Monotonic + backupPauses_[Math.Min(failedBackupCount++, backupPauses_.Length - 1)];
    }

    /// <summary>Only these let go of older ones: whoever looks through earlier days loses neither them nor the day he came from.</summary>
    private static void NoteBackup()
    {
        DatedCopies.Thin();
        PlayerPrefs.SetInt(BACKUP_LASTDATE, Now);
        PlayerPrefs.SetInt(BACKUP_LASTTIME, Now);
        PlayerPrefs.DeleteKey(BACKUP_RESERVE);
        PlayerPrefs.Save();
    }
}
