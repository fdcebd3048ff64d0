namespace data;

/// <summary>A bonus on certain days of the real calendar.</summary>
public class WeeklyBonus : BaseData
{
    public const int TYPE_RAMEN_CHANCE_DAY = 0;
    public const int TYPE_SOUP_SALE = 1;
    public const int TYPE_FES_EVENT_SALE = 2;
    public const int TYPE_TOPPING_SALE = 3;
    public const int TYPE_SUGOROKU_CARD_SALE = 4;
    public const int TYPE_NOODLES_SALE = 5;
    public const int TYPE_RALLY_STAMINA = 6;
    public const int TYPE_GACHA_SALE = 7;
    public const int TYPE_OMIKUJI_ADD = 8;
    public const int TYPE_FES_STAMINA = 9;
    public const int TYPE_FRIEND_ATTRACTION = 10;
    public const int TYPE_RAMEN_KAN_UP = 11;
    public const int TYPE_EXP_NOODLES = 12;
    public const int TYPE_EXP_SOUP = 13;
    public const int TYPE_RAMEN_STAMINA = 14;
    public const int TYPE_INVEST_POINT = 15;
    public const int TYPE_EXP_SIDE_MENU = 16;
    public const int TYPE_STAMINA_SALE = 17;
    public const int TYPE_ANALYSIS_EXP_ADD = 18;
    public const int TYPE_ITEM_TIME = 19;
    public const int TYPE_ITEM_EXP = 20;
    public const int TYPE_WAIRO_SALE = 21;

    public const int SCR_YEAR = 0;
    public const int SCR_MONTH = 1;
    public const int SCR_DAY = 2;
    public const int SCR_END_DAY = 3;
    public const int SCR_WEEK = 4;
    public const int SCR_EVERYDAY = 5;
    public const int SCR_HOLIDAY = 6;
    public const int SCR_WEEKS = 7;

    private const int SUNDAY = 1, SATURDAY = 7;

    private static readonly string[] weekList = ["日曜日", "月曜日", "火曜日", "水曜日", "木曜日", "金曜日", "土曜日"];
    private static readonly string[] ordinals = ["First", "Second", "Third", "Fourth", "Fifth", "Sixth", "Seventh", "Eighth", "Ninth"];

    public string name_ = "";
    public int type_;

    /// <summary>The days: {one of the constants SCR_*, value, …}; all must hold.</summary>
    public int[][] script_ = [];

    public string informationText_ = "";

    /// <summary>0 while it is active, and then the words for the day.</summary>
    public sbyte enable_ = 1;
    public string explain_ = "";

    public bool IsEnable() => enable_ == 0;

    public void Unuse() => (enable_, explain_) = (1, "");

    public bool check(int year, int month, int day, int week) => Check(year, month, day, week, script_, this);

    /// <summary>Whether a day meets the conditions.</summary>
    /// <param name="week">From 1 for Sunday to 7.</param>
    /// <param name="bonus">Becomes active or not accordingly; may be null.</param>
    public static bool Check(int year, int month, int day, int week, int[][] script, WeeklyBonus bonus)
    {
        bonus?.Unuse();
        string words = "";
        foreach (int[] term in script)
        {
            if (!Holds(year, month, day, week, term))
            {
                return false;
            }
            words += Describe(term, week);
        }
        if (bonus != null)
        {
            (bonus.enable_, bonus.explain_) = (0, MyFormBase.LT("<0>ボーナス", words));
        }
        return true;
    }

    public override void DataLoad(StringArrayStream sa)
    {
        id_ = sa.GetInt();
        name_ = sa.GetString();
        type_ = sa.GetInt();
        script_ = sa.GetDoubleArray();
        informationText_ = sa.GetString();
    }

    private static bool Holds(int year, int month, int day, int week, int[] term) => term[0] switch
    {
        SCR_YEAR => term[1] == year,
        SCR_MONTH => term[1] == month,
        SCR_DAY => term[1] == day,
        SCR_END_DAY => term[1] == day % 10,
        SCR_WEEK => term[1] + 1 == week,
        SCR_EVERYDAY => week is > SUNDAY and < SATURDAY,
        SCR_HOLIDAY => week is SUNDAY or SATURDAY,
        SCR_WEEKS => term.AsSpan(1).Contains(week - 1),
        _ => false,
    };

    private static string Describe(int[] term, int week) => term[0] switch
    {
        SCR_YEAR => term[1] + MyFormBase.LT("年"),
        SCR_MONTH => term[1] + MyFormBase.LT("月"),
        SCR_DAY when Language.Japanese() => MyFormBase.LT("<0>日", term[1]),
        SCR_DAY => (term[1] <= ordinals.Length ? ordinals[term[1] - 1] : term[1]) + " Day",
        SCR_END_DAY => MyFormBase.LT("<0>の付く日", term[1]),
        SCR_EVERYDAY => MyFormBase.LT("<bold>月～金</bold>曜日"),
        SCR_HOLIDAY => MyFormBase.LT("<bold>土日</bold>"),
        _ when Language.Japanese() => MyFormBase.LT("<bold><0></bold>曜日", weekList[week - 1][..1]),
        _ => "<bold>" + MyFormBase.LT(weekList[week - 1]) + "</bold>",
    };
}
