namespace form;

/// <summary>Puts together a report for whoever mends the game. The player sees what is in it, and leaves out what he wants.</summary>
internal sealed class SupportScreen() : Screen
{
    private const int ROW = 30, KILOBYTE = 1024, INTRO = 44, FILE = 30;

    private readonly Choice rows_ = new(), make_ = new(), send_ = new() { IsQuiet = true };
    private SupportReport.Part[] parts_ = [];
    private string[] sizes_ = [];
    private bool[] taken_ = [];
    private string file_ = "";

    /// <summary>What is being sent; what has arrived of it isn't sent again. Null when the player has chosen anew.</summary>
    private SpReport? letter_;

    protected override void Begin()
    {
        if (Hub.player_ != null)
        {
            TryToWrite(Hub.SaveToLeave);
        }
        parts_ = new SupportReport().Parts;
        sizes_ = [.. parts_.Select(part => $"{(part.Content.Length + KILOBYTE - 1) / KILOBYTE} KB")];
        taken_ = [.. parts_.Select(_ => true)];
        Focus = make_;
    }

    protected override void Update()
    {
        rows_.Move(parts_.Length);
        make_.Move(1);
        send_.Move(HasServer ? 1 : 0);
        if (rows_.IsPressed)
        {
            taken_[rows_.Current] = !taken_[rows_.Current];
            letter_ = null;
        }
        else if (make_.IsPressed && taken_.Contains(true))
        {
            TryToWrite(Make);
        }
        else if (send_.IsPressed && taken_.Contains(true))
        {
            Send(letter_ ??= SupportReport.Address([.. parts_.Where((_, i) => taken_[i])]));
        }
        else if (Back)
        {
            Close();
        }
    }

    private void Send(SpReport letter) => Show(new RequestScreen(() =>
    {
        letter.Send();
        return null;
    }, _ =>
    {
        letter_ = null;
        Say("報告を送りました。<br>ありがとうございます。");
    }, () => letter.Progress));

    private void Make()
    {
        file_ = SupportReport.Write(parts_.Where((_, i) => taken_[i]));
        if (SupportReport.Show() is { } place)
        {
            Say(place);
        }
    }

    /// <summary>The settings name a server that takes reports.</summary>
    private static bool HasServer => ZanvoBase.URL_SP != "";

    protected override void Draw(Graphics g)
    {
        var page = Window(g, "こまったときの報告");
        page.Top(INTRO, out page).CentredLines("これをひとつのファイルにします。<br>送る前に中を見られます。", Palette.Sumi[1]);
        foreach (var row in page.Top(ROW * Math.Max(parts_.Length, 1) + 4, out page).Paper().Rows(rows_, ROW))
        {
            var line = row.Ground();
            line.Left(18, out line).Middle(14, 14).Icon(taken_[row.Index] ? Icon.Tick : Icon.Cross);
            line = line.Inset(4, 0, 2, 0);
            line.Right(34, out line).Text(sizes_[row.Index], Graphics.ANCHOR_RIGHT, Palette.Sumi[1], Letters.Small);
            line.Text(parts_[row.Index].Name, letters: Letters.Bold);
        }
        page = page.Inset(0, 8, 0, 0);
        page.Top(Area.KEY, out page).Item(make_, 0).Button("ファイルを作る", taken_.Contains(true), 3);
        if (HasServer)
        {
            page.Inset(0, 4, 0, 0).Top(Area.BUTTON, out page).Item(send_, 0).Button("サポートに送る", taken_.Contains(true));
        }
        if (file_ != "")
        {
            page = page.Inset(0, 6, 0, 0);
            page.Top(16, out page).Centred("できました", letters: Letters.Bold);
            page.Top(FILE).CentredLines(file_, Palette.Shu[1], Letters.Small);
        }
        else
        {
            page.Inset(0, 6, 0, 0).CentredLines("お名前やサービスの番号は<br>入りません。", Palette.Sumi[1]);
        }
    }
}
