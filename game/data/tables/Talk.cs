namespace data;

/// <summary>What somebody says in the talk window.</summary>
public class Talk : BaseData
{
    // Who speaks. With the default the talk itself says it.
    public const int TALK_DEFAULT = -99;
    public const int TYPE_SHOP_WAIRO = -97;
    public const int TYPE_INVITATION_FRIEND = -96;
    public const int TYPE_OPERATOR = 0;
    public const int TYPE_MARROWBY = 1;
    public const int TYPE_CLERK = 2;
    public const int TYPE_CUSTOMER = 3;
    public const int TYPE_MASTER = 4;
    public const int TYPE_BRUMO = 5;
    public const int TYPE_HAMU = 6;
    public const int TYPE_RIVAL = 7;
    public const int TYPE_CUSTOM = 8;
    public const int TYPE_DOCTOR = 9;
    public const int TYPE_INVEST = 10;
    public const int TYPE_WHOLESAER = 11;
    public const int TYPE_CHAIRAMAN = 12;
    public const int TYPE_GACHA = 13;
    public const int TYPE_YURUCHAR = 14;
    public const int TYPE_WAIRO = 15;

    public static readonly string operatorName = "こむぎ";

    /// <summary>The five investors.</summary>
    public static readonly string[] INVEST_CHAR = ["近所の八百屋", "さすらい漁師", "おひさま牧場主", "ふれあい農家", "製麺工場長"];

    /// <summary>The usual speaker as {kind, index}; may be shorter.</summary>
    public int[] charIndex_ = [];

    /// <summary>The pages, divided by TABs.</summary>
    public string txt_ = "";

    public int GetTalkType() => charIndex_ is [not -1 and var type, ..] ? type : TALK_DEFAULT;

    public override void DataLoad(StringArrayStream sa)
    {
        id_ = sa.GetInt();
        charIndex_ = sa.GetIntArray();
        txt_ = string.Join('\t', sa.GetStringArray() ?? []);
    }
}
