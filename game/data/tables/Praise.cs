namespace data;

/// <summary>A headline about the bowl of the month, with the line below it.</summary>
public class Praise : Printed
{
    /// <summary>As <see cref="value_"/>: there is no bowl to praise.</summary>
    public const int NOTHING = 4;

    /// <summary>Which of a bowl's values it praises.</summary>
    public int value_;

    public override void DataLoad(StringArrayStream sa)
    {
        id_ = sa.GetInt();
        value_ = sa.GetInt();
        headLine_ = sa.GetString();
        text_ = sa.GetString();
    }
}
