namespace game;

/// <summary>The player's cards on this drive. Those he doesn't own are paid with sold bowls.</summary>
public partial class Car
{
    /// <summary>Why a card can't be played now; null if it can.</summary>
    public string? GetObjection(Card card) => card.type_ switch
    {
        _ when cardUseCount_ < 1 => "カードの残り使用回数が<br>ありません",
        Card.TYPE_POINT_MUL when pointBonus_ > 0 => MyFormBase.LT("<0>は<br>発動中です", card.name_),
        Card.TYPE_OFFER_MUL when offerBonus_ > 0 => MyFormBase.LT("<0>は<br>発動中です", card.name_),
        Card.TYPE_REFUELING when tank_ >= GetTankMax() => MyFormBase.LT("<0>は<br>効果がありません", card.name_),
        Card.TYPE_STOCK_FULL when stock_ >= GetStockMax() => MyFormBase.LT("<0>は<br>効果がありません", card.name_),
        _ when card.num_.Get() < 1 && salesCount_ < card.price_ => "売上ポイントが<br>足りません",
        _ => null,
    };

    public void Pay(Card card)
    {
        if (card.num_.Get() > 0)
        {
            card.Add(-1);
        }
        else
        {
            salesCount_ -= card.price_;
        }
    }
}
