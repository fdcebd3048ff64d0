using System.Globalization;

namespace form;

/// <summary>What the title knows of the game that waits to be continued.</summary>
public sealed record SavedShop(string Name, string Money, string Played, string Date, int Rank, int[]? Avatar, int Region = 0)
{
    private const int YEAR = 0, MONTH = 1, RANK = 2, REGION = 3, AVATAR = 4, FIELDS = 7;

    /// <summary>All in one line.</summary>
    public string Line { get; } = $"{MyFormBase.LT(Name)} {Played} {Money}".Trim();

    private static AppData Hub => AppData.GetInstance();

    /// <summary>Null without a game; a damaged summary has no name.</summary>
    public static SavedShop? Read() => Read(Hub.sysSave_);

    /// <param name="save">A system save.</param>
    public static SavedShop? Read(Property save)
    {
        if (save.ints[AppData.SYSSAVEI_SAVE1_DATE] == -1)
        {
            return null;
        }
        int[] time = Lib.GetTimeSplit(save.ints[AppData.SYSSAVEI_SAVE1_DATE]);
        string name = save.strs[AppData.SYSSAVES_SAVE1_NAME];
        if (name == "" || !long.TryParse(save.strs[AppData.SYSSAVES_SAVE1_MONEY], CultureInfo.InvariantCulture, out long money))
        {
            return new("？？？", "", "", "", 1, null);
        }
        int[] place = [.. save.strs[AppData.SYSSAVES_SAVE1_PLACE].Split(' ').Select(field => int.TryParse(field, CultureInfo.InvariantCulture, out int number) ? number : -1)];
        var known = place.Length == FIELDS ? place : null;
        string date = known == null ? "" : $"{MyFormBase.LT(Hub.japanRegionList_.At(known[REGION])?.name_ ?? "")} {MyFormBase.LT("<0>年 <1>", $"{known[YEAR]}\t{MyFormBase.MonthName(known[MONTH])}")}".Trim();
        return new(name, Area.Sum(money), $"{time[0]}:{time[1]:00}", date, known?[RANK] ?? 1, known?[AVATAR..], Hub.japanRegionList_.At(known?[REGION] ?? 0)?.id_ ?? 0);
    }

    /// <summary>Who runs it under the sky of the region, its purse, when it is there, and how long it was played.</summary>
    public void Draw(Area slip)
    {
        slip.Left(24).Clip();
        slip.At(0, 0, 24, 38).Picture(Hub.resWindow_, RESWINDOW_SEB_REGION_LIGHT, Region);
        if (Avatar is { } looks)
        {
            data.Avatar.Draw(slip.G, slip.X + 12, slip.Y + slip.Height + 1, looks);
        }
        slip.G.PopClip();
        slip.At(24, 0, 1, slip.Height).Fill(Palette.Amber[1]);
        var words = slip.Inset(29, 1, 4, 1);
        words.Top(words.Height / 2, out var below).Text(Money, Graphics.ANCHOR_RIGHT, letters: Letters.Bold).Inset(0, 0, Letters.Bold.StringWidth(Money) + 4, 0).Name(Name);
        below.Text(Date, color: Palette.Sumi[1]).Text(Played, Graphics.ANCHOR_RIGHT, Palette.Sumi[1]);
    }

    /// <summary>What a save tells the title beside its name and money.</summary>
    public static string Describe(Player player, Property save) => string.Join(
        ' ', [save.ints[AppData.SAVEI_YEAR], save.ints[AppData.SAVEI_MONTH], player.GetStaminaRank(), player.GetRegion().id_, .. player.avatar_.Take(FIELDS - AVATAR)]);
}
