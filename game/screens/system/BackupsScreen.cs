using System.Globalization;

namespace form;

/// <summary>The game as it was on earlier days. It can go back to any of them.</summary>
internal sealed class BackupsScreen() : Screen
{
    private const int ROW = 46, DATE = 13;

    private readonly Choice days_ = new();

    /// <summary>Damaged ones aren't offered.</summary>
    private (string Date, SavePackage Package)[] backups_ = [];

    /// <summary>There is something to go back to.</summary>
    public static bool HasAny => Read().Any();

    protected override void Begin() => backups_ = [.. Read()];

    protected override void Update()
    {
        days_.Move(backups_.Length);
        if (days_.IsPressed)
        {
            Show(new ReplaceScreen(backups_[days_.Current].Package, "この日の続きから遊べます。"));
        }
        else if (Back)
        {
            Close();
        }
    }

    protected override void Draw(Graphics g)
    {
        var page = Window(g, "バックアップ");
        page.Bottom(32, out page).CentredLines("何日かごとに自動で残します。", Palette.Sumi[1]);
        foreach (var row in page.Paper().Rows(days_, ROW, empty: "バックアップはまだありません。<br>遊んでいるうちにできてきます。"))
        {
            var (date, package) = backups_[row.Index];
            var card = row.Ground();
            card.Top(DATE, out card).Text(date, letters: Letters.Small);
            package.Shop.Draw(card.Inset(0, 0, 0, 1));
        }
    }

    private static IEnumerable<(string Date, SavePackage Package)> Read() =>
        from copy in DatedCopies.All
        let package = SavePackage.Read(DatedCopies.Open(copy))
        where package != null
        select (copy.Made.ToString("yyyy/M/d H:mm", CultureInfo.InvariantCulture), package);
}
