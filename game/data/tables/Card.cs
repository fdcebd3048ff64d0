/*
 * Keeps one kind of card: its table values, whether it has been found and how many copies the
 * player owns. Add is the way copies come and go, and data taken over from another game passes
 * through it too, so the limit and the found mark hold there as well.
 */
namespace data;

/// <summary>A card of the board game.</summary>
public class Card : MarkedData
{
    public const int TYPE_DICE_2 = 0;
    public const int TYPE_DICE_3 = 1;
    public const int TYPE_STOP = 2;
    public const int TYPE_ADD_TURN = 3;
    public const int TYPE_POINT_MUL = 4;
    public const int TYPE_OFFER_MUL = 5;
    public const int TYPE_STOCK_FULL = 6;
    public const int TYPE_REFUELING = 7;
    public const int TYPE_X_FORWARD = 8;
    public const int TYPE_GROW = 9;
    public const int TYPE_CARD_ADD = 10;

    private const int MAX = 99;

    public string name_ = "";
    public int sortID_, rare_;
    public string shortName_ = "";

    /// <summary>What playing it costs in a game when none is owned, and what the card shop asks in medals.</summary>
    public int price_, priceMedal_;

    public int firstGet_, type_, effect_;
    public string explain_ = "";

    public sbyte find_ = 1;
    public ExInt num_ = new();

    /// <summary>Whether rival trucks play it too.</summary>
    public bool isRivalUse() => type_ is TYPE_DICE_2 or TYPE_DICE_3 or TYPE_POINT_MUL or TYPE_OFFER_MUL or TYPE_STOCK_FULL or TYPE_REFUELING;

    /// <summary>
    /// The sale halves in whole numbers, so a price of 15 becomes 7.
    /// </summary>
    public int GetPriceMedal() =>
        apdat_.player_.checkWeeklyBonus(WeeklyBonus.TYPE_SUGOROKU_CARD_SALE) ? priceMedal_ / 2 : priceMedal_;

    public void DrawIcon(Graphics g, float x, float y) => apdat_.resWindow_.DrawSeb(g, x, y, RESWINDOW_SEB_SUGOROKU_CARD_ICON, type_);

    /// <summary>
    /// A negative num takes cards away. The count stays within 0 and 99: 97 and 5 more give 99, and
    /// the rest is lost. Once found, a card stays found even when the last copy is gone.
    /// </summary>
    public void Add(int num)
    {
        num_.Set(Math.Clamp(num_.Get() + num, 0, MAX));
        if (num_.Get() > 0)
        {
            find_ = 0;
        }
    }

    /// <summary>
    /// Tells beforehand whether Add would lose any: with 97 owned, 2 more fit but 3 don't.
    /// </summary>
    public bool AddCheck(int num) => num_.Get() + num <= MAX;

    public override void DataLoad(StringArrayStream sa)
    {
        id_ = sa.GetInt();
        name_ = sa.GetString();
        sortID_ = sa.GetInt();
        rare_ = sa.GetInt();
        shortName_ = sa.GetString();
        price_ = sa.GetInt();
        priceMedal_ = sa.GetInt();
        firstGet_ = sa.GetInt();
        type_ = sa.GetInt();
        effect_ = sa.GetInt();
        explain_ = sa.GetString();
    }

    public override void NewGame()
    {
        // A card known from the start still begins without copies; firstGet_ only sets the marks
        // below.
        num_.Set(0);
        (find_, new_) = firstGet_ > 0 ? (Lib.YES, Lib.NO) : (Lib.NO, Lib.YES);
    }

    public override void SaveTakeData(OutputStream os) => StreamUtil.WriteInt(os, num_.Get());

    /// <summary>
    /// Adds to the present count instead of replacing it, so it has to come after NewGame, which
    /// sets the count to 0.
    /// </summary>
    public override void LoadTakeData(InputStream ism) => Add(StreamUtil.ReadInt(ism));

    protected override void Transfer(SaveStream save)
    {
        save.Value(ref find_);
        save.Value(ref new_);
        save.Value(num_);
    }
}
