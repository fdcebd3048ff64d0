namespace game;

/// <summary>The news that is told now: what belongs to the month, and hints at what the player hasn't found out yet. They change with the months.</summary>
public sealed partial class NewsForm
{
    /// <summary>So many hints a month; the others have their turn later.</summary>
    private const int HINTS = 3;

    private const string OFF = "NEWS_OFF";

    private static readonly NewsForm news_ = new();

    private Item[] items_ = [];

    private NewsForm()
    {
    }

    /// <summary>A headline with its text, in the player's language, and perhaps a page on the web.</summary>
    private sealed record Item(string Headline, string Text, string Url = "");

    private static AppData Hub => AppData.GetInstance();

    /// <summary>The player wants to see them.</summary>
    public static bool IsWanted
    {
        get => !PlayerPrefs.HasKey(OFF);
        set
        {
            if (value)
            {
                PlayerPrefs.DeleteKey(OFF);
            }
            else
            {
                PlayerPrefs.SetInt(OFF, 1);
            }
            PlayerPrefs.Save();
        }
    }

    public static NewsForm GetInstance() => news_;

    /// <summary>There is something to tell, and somebody who wants to hear it.</summary>
    public bool isNewsActive() => IsWanted && items_.Length > 0;

    public int Count => items_.Length;

    public string GetBnrIntro(int index) => items_[index].Headline;

    public string GetIntro(int index) => items_[index].Text;

    /// <summary>Where there is more to read; empty if nowhere.</summary>
    public string GetUrl(int index) => items_[index].Url;

    /// <summary>Chooses the news of the month.</summary>
    public void GetNewsData()
    {
        int year = Hub.Year, month = Hub.Month;
        var told = Hub.headlineList_.Where(item => item.IsTold(month)).ToLookup(item => item.IsSeasonal);
        Headline[] hints = [.. told[false]];
        int first = (year * 12 + month) * HINTS;
        items_ =
        [
            .. served_,
            .. told[true].Concat(Enumerable.Range(first, Math.Min(HINTS, hints.Length)).Select(i => hints[i % hints.Length]))
                .Select(item => new Item(MyFormBase.LT(item.headLine_), MyFormBase.LT(item.text_))),
        ];
    }
}
