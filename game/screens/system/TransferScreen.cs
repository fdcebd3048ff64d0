#nullable enable
namespace form;

/// <summary>Takes the game along to another computer, and takes one in that came from there.</summary>
internal sealed class TransferScreen() : Screen(SubForm.TYPE_MIGRATION)
{
    private const int WIDTH = 394, CARD = 32, LABEL = 16, CODE = 22, HINT = 28, CODE_LENGTH = 12;

    private readonly Choice pack_ = new(), open_ = new() { IsQuiet = true }, type_ = new() { IsQuiet = true }, arrived_ = new() { IsQuiet = true };
    private (string Code, SavePackage Package)[] packages_ = [];
    private SavedShop? shop_;
    private string code_ = "";
    private FileSystemWatcher? watcher_;

    /// <summary>A file has come or gone since the folder was read.</summary>
    private volatile bool hasChanged_ = true;

    protected override void Begin()
    {
        watcher_ = PackageFolder.Watch(() => hasChanged_ = true);
        if (Hub.player_ != null)
        {
            // The shop leaves as it stands now.
            Try(() => Hub.SaveGame(false, true));
        }
        shop_ = SavedShop.Read();
        Focus = pack_;
    }

    protected override void End() => watcher_?.Dispose();

    protected override void Update()
    {
        if (hasChanged_)
        {
            hasChanged_ = false;
            packages_ = PackageFolder.Read();
        }
        pack_.Move(shop_ == null ? 0 : 1);
        open_.Move(1);
        arrived_.Move(packages_.Length);
        type_.Move(1);
        if (pack_.IsPressed)
        {
            Pack();
        }
        else if (open_.IsPressed)
        {
            PackageFolder.Show();
        }
        else if (arrived_.IsPressed)
        {
            TakeIn(packages_[arrived_.Current].Package);
        }
        else if (type_.IsPressed)
        {
            new MainPanel("データコード", "", CODE_LENGTH, "ﾃﾞｰﾀｺｰﾄﾞ", MainPanel.ALPHA).Show(Find);
        }
        else if (Back)
        {
            Close();
        }
    }

    private void Pack()
    {
        if (SavePackage.OfSaves() is { } saves)
        {
            Try(() => code_ = PackageFolder.Add(saves.ToBytes()));
        }
        else
        {
            Say("セーブデータを読み込めませんでした。");
        }
    }

    private void Try(Action write)
    {
        try
        {
            write();
        }
        catch (Exception e) when (e is IOException or NotPermitException)
        {
            Say(SaveTrouble.Explain(e));
        }
    }

    private void Find(string? code)
    {
        if (code == null)
        {
            return;
        }
        if (SavePackage.Read(PackageFolder.Find(code)) is { } package)
        {
            TakeIn(package);
        }
        else
        {
            Say("このコードのお店が、見つかりません。");
        }
    }

    private void TakeIn(SavePackage package) => Show(new ReplaceScreen(package, "データの移行が完了しました。"));

    protected override void Draw(Graphics g)
    {
        var view = View(g);
        var desk = Desk(g);
        var page = (IsWide ? view.At(4, desk.Y, Math.Min(WIDTH, desk.X - 8), desk.Height) : desk).Window("引っ越し");
        if (IsWide)
        {
            DrawSending(page.Column(0, 2, 10));
            DrawReceiving(page.Column(1, 2, 10));
        }
        else
        {
            DrawSending(page.Top(LABEL + CARD + Area.GAP + Area.BUTTON + (code_ == "" ? 0 : CODE + HINT), out page));
            DrawReceiving(page.Inset(0, 6, 0, 0));
        }
    }

    private void DrawSending(Area page)
    {
        page.Top(LABEL, out page).Text("このお店を持っていく", letters: Letters.Bold);
        var card = page.Top(CARD, out page).Plate(Palette.Hinoki[1], Palette.Cream[4]).Inset(1);
        if (shop_ == null)
        {
            card.Centred("お店は、まだありません", Palette.Sumi[1]);
            return;
        }
        shop_.Draw(card);
        page = page.Inset(0, Area.GAP, 0, 0);
        page.Top(Area.BUTTON, out page).Item(pack_, 0).Button("ファイルにまとめる");
        page = page.Inset(0, 2, 0, 0);
        if (code_ != "")
        {
            var line = page.Top(CODE, out page);
            line.Text("データコード", color: Palette.Sumi[1]).Text(code_, Graphics.ANCHOR_RIGHT, Palette.Shu[1], Letters.Figures);
            page.Lines("ファイルを、ほかのパソコンの<br>同じフォルダに入れてください。", color: Palette.Sumi[1]);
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
            list.Inset(6, 4, 6, 4).CentredLines("フォルダに入れたファイルが、<br>ここにならびます。", Palette.Sumi[1]);
            return;
        }
        foreach (var row in list.Rows(arrived_, CARD))
        {
            packages_[row.Index].Package.Shop.Draw(row.Ground());
        }
    }
}
