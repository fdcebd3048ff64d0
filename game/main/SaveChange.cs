namespace main;

/// <summary>
/// Other saves take the place of the player's, or none do. It happens while the game loads, when nobody uses them. Where there is no room, and
/// where the new ones turn out to be no game, the player's come back.
/// </summary>
/// <param name="next">Null deletes all that there is.</param>
/// <param name="done">What the player reads when all went well.</param>
public sealed class SaveChange(SavePackage? next, string done)
{
    private SavePackage? before_;
    private bool isMade_;

    /// <summary>How it went.</summary>
    public string Message { get; private set; } = done;

    private static AppData Hub => AppData.GetInstance();

    /// <summary>Called before the saves are read. False when they stay as they are, and so does the game that ran.</summary>
    public bool Make()
    {
        Hub.DropReservedGame();
        before_ = SavePackage.OfSaves();
        try
        {
            if (next == null)
            {
                DeleteAll();
            }
            else
            {
                next.Write();
            }
            Forget();
            isMade_ = true;
        }
        catch (Exception e) when (e is IOException or NotPermitException)
        {
            Log.Error("The saves can't be changed", e);
            Message = MyFormBase.LT("お店はもとのままです。<br><0>", SaveTrouble.Explain(e));
        }
        return isMade_;
    }

    /// <summary>Called when everything is loaded that a game needs. False when the player's own saves had to come back.</summary>
    public bool Prove()
    {
        if (!isMade_ || next == null)
        {
            return true;
        }
        try
        {
            Hub.LoadGame();
            (Hub.player_, Hub.save_) = (null, null);
            return true;
        }
        catch (Exception e) when (e is not ThreadEndException)
        {
            Log.Error("The new saves are no game", e);
            Message = MyFormBase.LT("お店はもとのままです。<br><0>", MyFormBase.LT("このファイルは読み込めませんでした。"));
            before_?.Write();
            Forget();
            Hub.LoadSystem();
            return false;
        }
    }

    /// <summary>Whoever ran and was known until now is somebody else's matter.</summary>
    private static void Forget()
    {
        BootForm.EndServices();
        (Hub.player_, Hub.save_) = (null, null);
        ZanvoService.GetInstance().Reboot();
    }

    /// <summary>Settings aren't about the player; everything else in his folder is.</summary>
    private static void DeleteAll()
    {
        foreach (var folder in (Storage[])[Storage.Open(Storage.MEDIA_RECORDSTORE), Storage.Open(Storage.MEDIA_DATAFOLDER)])
        {
            foreach (string file in folder.GetFiles().Where(file => !file.StartsWith("settings", StringComparison.Ordinal)))
            {
                folder.Delete(file);
            }
        }
    }
}
