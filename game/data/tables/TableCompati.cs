namespace data;

/// <summary>What tables near a piece of scenery do for their guests.</summary>
public class TableCompati : BaseData
{
    public const int TYPE_MAN = 0;
    public const int TYPE_WOMAN = 1;
    public const int TYPE_BOTH = 2;
    public const int TYPE_SIDE = 3;
    public const int TYPE_MONEY = 4;
    public const int TYPE_SPEED = 5;

    private static readonly string[] EXPLAINS =
    [
        "<po=m><co=0000ff>男性</co>の得点 +<0>点", "<po=m><co=ff0000>女性</co>の得点 +<0>点",
        "<po=m><co=0000ff>男<co=ff0000>女</co>の得点 +<0>点", "サイドメニューの注文数 +<0>個", "メニュー注文時の所持金 +<0>Ｇ", "食事の早さ+<0>%",
    ];

    private static readonly string[] SHORT_EXPLAINS =
    [
        "<po=m><co=0000ff>男性</co> +<0>点", "<po=m><co=ff0000>女性</co> +<0>点",
        "<po=m><co=0000ff>男<co=ff0000>女</co> +<0>点", "サイド +<0>個", "所持金 +<0>Ｇ", "早さ+<0>%",
    ];

    public string name_ = "";
    public int type_, value_;

    public string GetExplain() => MyFormBase.LT("テーブル相性:<0>").Replace("<0>", Fill(EXPLAINS));

    public string GetExplainShort() => Fill(SHORT_EXPLAINS);

    public override void DataLoad(StringArrayStream sa)
    {
        id_ = sa.GetInt();
        name_ = sa.GetString();
        type_ = sa.GetInt();
        value_ = sa.GetInt();
    }

    private string Fill(string[] texts) => MyFormBase.LT(texts[type_]).Replace("<po=m>", "")
        .Replace("<0>", type_ == TYPE_MONEY ? AppData.CommaSeparate(value_) : JString.ValueOf(value_));
}
