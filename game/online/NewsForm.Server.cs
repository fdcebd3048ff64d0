using System.Text;

namespace game;

/// <summary>News of a server that the settings name. The last ones that came are told until others do.</summary>
public sealed partial class NewsForm
{
    private const string CGI = "com/cgi/getCommonNews.php", FILE_NAME = "news/news.bin";

    private const char ITEMS = '|', DELIMITER = '#';

    /// <summary>The fields of an item; the first one names a picture, for which the strip has no room.</summary>
    private const int INTRO = 1, BNR_INTRO = 2, URL = 3, FIELDS = 4;

    /// <summary>A server may send anything.</summary>
    private const int LIST_MAX = 100_000, SHOWN_MAX = 10, TEXT_MAX = 300, HEADLINE_MAX = 30;

    private volatile Item[] served_ = [];

    /// <summary>Asks the server, or reads what it said last. Called by a worker.</summary>
    public void FetchNews()
    {
        if (Config.SERVER == "")
        {
            served_ = [];
            return;
        }
        var files = Storage.Open(Storage.MEDIA_DATAFOLDER);
        byte[]? list = null;
        try
        {
            string query = ZanvoBase.MakeQuery("lang", Language.GetLanguageCode().Replace("-", "")) + ZanvoBase.MakeQuery("platform", 0) + ZanvoBase.MakeQuery("gid", Config.PID);
            list = ZanvoBase.Connect(Config.SERVER + CGI + "?" + query.TrimStart('&'));
            if (list is { Length: > 0 and <= LIST_MAX })
            {
                files.Write(FILE_NAME, list);
            }
        }
        catch (Exception e) when (e is not ThreadEndException)
        {
            Log.Info("サーバ取得に失敗したため、端末からお知らせ情報を復帰します。", e);
        }
        served_ = Read(list is { Length: > 0 } ? list : files.GetSize(FILE_NAME) <= LIST_MAX ? files.Read(FILE_NAME) : null);
    }

    /// <summary>The last item is about the look of a larger strip.</summary>
    private static Item[] Read(byte[]? list) => list is not { Length: > 0 and <= LIST_MAX } ? [] :
    [
        .. Encoding.UTF8.GetString(list).Split(ITEMS).SkipLast(1).Select(item => item.Trim().Split(DELIMITER, FIELDS)).Where(fields => fields.Length == FIELDS)
            .Select(fields => new Item(Clean(fields[BNR_INTRO], HEADLINE_MAX), Clean(fields[INTRO], TEXT_MAX), fields[URL].Trim())).Where(item => item.Headline != "").Take(SHOWN_MAX),
    ];

    /// <summary>One line of plain words that nobody translates.</summary>
    private static string Clean(string text, int length)
    {
        string plain = string.Concat(TextLayout.RemoveTag(text.Replace("<br>", " ")).Where(letter => !char.IsControl(letter) && letter is not ('<' or '>'))).Trim();
        return plain == "" ? "" : plain[..Math.Min(plain.Length, length)] + '\b';
    }
}
