namespace form;

/// <summary>Takes the game along to another computer, and takes one in that came from there.</summary>
internal sealed class TransferScreen() : Screen(SubForm.TYPE_MIGRATION)
{
    private const int CARD = 32, LABEL = 16, CODE = 22, HINT = 32, CODE_LENGTH = 12, PICTURE = 183, PICTURE_HEIGHT = 112;

    private readonly Choice pack_ = new(), open_ = new() { IsQuiet = true }, type_ = new() { IsQuiet = true }, cancel_ = new() { IsQuiet = true }, arrived_ = new() { IsQuiet = true };
    private (string Code, SavePackage Package)[] packages_ = [];
    private SavedShop? shop_;
    private Task<int>? state_;
    private FileSystemWatcher? watcher_;

    /// <summary>A file has come or gone since the folder was read.</summary>
    private volatile bool hasChanged_ = true;

    /// <summary>The code under which the game waits for another machine; empty when it doesn't.</summary>
    private static string Code => Hub.sysSave_.strs[AppData.SYSSAVES_MIGRATION_CODE];

    protected override void Begin()
    {
        watcher_ = PackageFolder.Watch(() => hasChanged_ = true);
        if (Hub.player_ != null)
        {
            // The shop leaves as it stands now, or as it did before something that is half done.
            TryToWrite(Hub.SaveToLeave);
        }
        shop_ = SavedShop.Read();
        Focus = pack_;
        if (Code is var code and not "")
        {
            state_ = Background.Run(() => ZanvoBase.ConnectMigrationState(code));
        }
    }

    protected override void End() => watcher_?.Dispose();

    protected override void Update()
    {
        if (hasChanged_)
        {
            hasChanged_ = false;
            // The player's own parcel isn't one that came.
            packages_ = [.. PackageFolder.Read().Where(package => package.Code != Code)];
        }
        if (state_ is { IsCompleted: true })
        {
            if (state_ is { IsCompletedSuccessfully: true, Result: not ZanvoBase.MIGRATION_START })
            {
                Remember("", ZanvoBase.MIGRATION_NONE);
            }
            state_ = null;
        }
        cancel_.Move(Code == "" ? 0 : 1);
        pack_.Move(shop_ == null ? 0 : 1);
        open_.Move(1);
        arrived_.Move(packages_.Length);
        type_.Move(1);
        if (pack_.IsPressed)
        {
            Pack();
        }
        else if (cancel_.IsPressed)
        {
            string code = Code;
            Show(new RequestScreen(() => ZanvoBase.ConnectMigrationCancel(code), _ => Remember("", ZanvoBase.MIGRATION_NONE)));
        }
        else if (open_.IsPressed)
        {
            if (PackageFolder.Show() is { } place)
            {
                Say(place);
            }
        }
        else if (arrived_.IsPressed)
        {
            TakeIn(packages_[arrived_.Current].Package);
        }
        else if (type_.IsPressed)
        {
            Show(new MainPanel("データコード", "", CODE_LENGTH, Find, "ﾃﾞｰﾀｺｰﾄﾞ", MainPanel.ALPHA));
        }
        else if (Back)
        {
            Close();
        }
    }

    /// <summary>A code from before is of no use any more, and doesn't go along.</summary>
    private void Pack()
    {
        string before = Code;
        Remember("", ZanvoBase.MIGRATION_NONE);
        TryToWrite(Hub.SaveSystem);
        if (SavePackage.OfSaves() is { } saves)
        {
            Show(new RequestScreen(() => Leave(saves, before), code => Remember((string)code!, ZanvoBase.MIGRATION_START)));
        }
        else
        {
            Say("セーブデータを読み込めませんでした。");
        }
    }

    private static string Leave(SavePackage saves, string before)
    {
        if (before != "")
        {
            ZanvoBase.ConnectMigrationCancel(before);
        }
        return ZanvoBase.ConnectMigrationStart(saves.ToBytes()) is { } code && PackageFolder.IsCode(code) ? code : throw new IOException("Nobody can keep it, or fetch it by its code");
    }

    /// <summary>The code is still there when the player comes back.</summary>
    private void Remember(string code, int state)
    {
        hasChanged_ = true;
        (Hub.sysSave_.strs[AppData.SYSSAVES_MIGRATION_CODE], Hub.sysSave_.ints[AppData.SYSSAVEI_MIGRATION_STATE]) = (code, state);
        Hub.ReserveSystem();
    }

    private void Find(string code) => Show(new RequestScreen(() => Fetch(code), package => TakeIn((SavePackage)package!)));

    /// <summary>What comes is kept before the server hears that it has arrived. One that was mended waits on the support server, under a code too.</summary>
    private static SavePackage Fetch(string code)
    {
        byte[] data;
        try
        {
            data = ZanvoBase.ConnectMigrationRead(code);
        }
        catch (Exception e) when (e is IOException or ZanvoException)
        {
            if (FetchMended(code) is { } mended)
            {
                return mended;
            }
            throw;
        }
        var package = Keep(code, data) ?? throw new IllegalFileException("This is no game");
        ZanvoBase.ConnectMigrationComplete(code);
        return package;
    }

    /// <summary>Null when there is none. Then the player reads what the first server said, since this one has a connection of its own.</summary>
    private static SavePackage? FetchMended(string code)
    {
        if (ZanvoBase.URL_SP == "")
        {
            return null;
        }
        using var connection = ZanvoBase.GetInstance().ReadyConnection();
        SavePackage? mended = null;
        try
        {
            ZanvoBase.SpIn(null, code, data => (mended = Keep(code, Parcel.Unwrap(data))) != null);
        }
        catch (Exception e) when (e is IOException or ZanvoException)
        {
            Log.Info("The support server has no shop", e);
        }
        return mended;
    }

    private static SavePackage? Keep(string code, byte[]? data)
    {
        var package = SavePackage.Read(data);
        if (package != null)
        {
            PackageFolder.Keep(code, data!);
        }
        return package;
    }

    private void TakeIn(SavePackage package) => Show(new ReplaceScreen(package, "データの移行が完了しました。"));

    protected override void Draw(Graphics g)
    {
        var page = WideWindow(g, "引っこし");
        if (page.Width >= 2 * PICTURE)
        {
            var left = page.Column(0, 2, Area.GAP * 2);
            DrawSending(left);
            var truck = Hub.resWindow_.seb[RESWINDOW_SEB_MOVING_DAY];
            left.Bottom(PICTURE_HEIGHT).Picture(Hub.resWindow_, RESWINDOW_SEB_MOVING_DAY, Form.loopCounter_ % truck.Length);
            DrawReceiving(page.Column(1, 2, Area.GAP * 2));
        }
        else
        {
            DrawSending(page.Top(LABEL + CARD + Area.GAP + Area.BUTTON + (Code == "" ? 0 : CODE + HINT), out page));
            DrawReceiving(page.Inset(0, 6, 0, 0));
        }
    }

    private void DrawSending(Area page)
    {
        page.Top(LABEL, out page).Text("このお店を持っていく", letters: Letters.Bold);
        var card = page.Top(CARD, out page).Plate(Palette.Hinoki[1], Palette.Cream[4]).Inset(1);
        if (shop_ == null)
        {
            card.Centred("お店はまだありません", Palette.Sumi[1]);
            return;
        }
        shop_.Draw(card);
        page = page.Inset(0, Area.GAP, 0, 0);
        page.Top(Area.BUTTON, out page).Item(pack_, 0).Button("ファイルにまとめる");
        page = page.Inset(0, 2, 0, 0);
        if (Code == "" && page.Height > HINT)
        {
            page.Inset(0, 6, 0, 0).Lines("ひとつのファイルになって、<br>ほかのパソコンへ行けます。", color: Palette.Sumi[1]);
        }
        else if (Code != "")
        {
            var line = page.Inset(0, 4, 0, 0).Top(CODE, out page);
            line.Right(CODE, out line).Item(cancel_, 0).Button("×");
            line.Inset(0, 0, 6, 0).Text("データコード", color: Palette.Sumi[1]).Text(Code, Graphics.ANCHOR_RIGHT, Palette.Shu[1], Letters.Figures);
            page.Lines(
                ZanvoBase.GetInstance().HasServer ? "ほかのパソコンでコードを<br>入れてください。一週間使えます。" : "ファイルを、ほかのパソコンの<br>同じフォルダに入れてください。",
                color: Palette.Sumi[1]);
        }
    }

    private void DrawReceiving(Area page)
    {
        page.Top(LABEL, out page).Text("お店を受け取る", letters: Letters.Bold);
        var keys = page.Bottom(Area.BUTTON, out page);
        keys.Column(0, 2).Item(open_, 0).Button("フォルダを開く");
        keys.Column(1, 2).Item(type_, 0).Button("コードを入れる");
        var list = page.Inset(0, 0, 0, Area.GAP).Paper();
        if (packages_.Length == 0)
        {
            list.Inset(6, 4, 6, 4).CentredLines("フォルダに入れたファイルが<br>ここにならびます。", Palette.Sumi[1]);
            return;
        }
        foreach (var row in list.Rows(arrived_, CARD))
        {
            packages_[row.Index].Package.Shop.Draw(row.Ground());
        }
    }
}
