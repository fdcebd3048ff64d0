namespace data;

/// <summary>An article of the newspaper.</summary>
public class News : MarkedData
{
    public string headLine_ = "", text_ = "";

    /// <summary>Which photograph stands beside it, and the <see cref="Customer"/> who is on it, or -1.</summary>
    public int photograph_, who_ = -1;

    /// <summary>0 once it was published.</summary>
    public sbyte find_ = 1;

    /// <summary>When it was published, or -1.</summary>
    public int year_ = -1, month_ = -1, hour_ = -1;

    /// <summary>What stood in the article's &lt;0&gt;.</summary>
    public string reprace_ = "";

    /// <summary>Notes that it is published now.</summary>
    public void SaveLog(string arg)
    {
        find_ = 0;
        reprace_ = arg;
        (year_, month_, hour_) = (apdat_.Year, apdat_.Month, apdat_.GetHour());
    }

    /// <summary>Japanese counts the months, other languages name them.</summary>
    public string GetDate() => year_ < 0 ? "" : MyFormBase.LT("<0>年<1>月<2>時", MyFormBase.Jp()
        ? StringUtil.Join("\t", year_, StringUtil.FormatString(month_, 2), StringUtil.FormatString(hour_, 2))
        : StringUtil.Join("\t", year_, MyFormBase.MonthName(month_), hour_));

    /// <summary>For the side of a newspaper, which is too narrow for year and month in one line.</summary>
    public string GetDateInLines() => year_ < 0 ? "" : MyFormBase.LT("<0>年<br><1><br><2>時", StringUtil.Join("\t", year_, MyFormBase.MonthName(month_), hour_));

    /// <summary>What articles are ordered by.</summary>
    public int DateWeight() => year_ < 0 ? 0 : year_ * 288 + month_ * 24 + hour_;

    public override void DataLoad(StringArrayStream sa)
    {
        id_ = sa.GetInt();
        headLine_ = sa.GetString();
        text_ = sa.GetString();
        photograph_ = sa.GetInt();
        who_ = sa.GetInt();
    }

    public override void NewGame()
    {
        (find_, new_, reprace_) = (1, 0, "");
        year_ = month_ = hour_ = -1;
    }

    protected override void Transfer(SaveStream save)
    {
        save.Value(ref find_);
        save.Value(ref new_);
        save.Value(ref year_);
        save.Value(ref month_);
        save.Value(ref hour_);
        save.Value(ref reprace_);
    }
}
