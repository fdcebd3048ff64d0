namespace game;

/// <summary>The player's cards on this drive. Those he doesn't own are paid with sold bowls.</summary>
public partial class Car
{
    /// <summary>Why a card can't be played now; null if it can.</summary>
    public string? GetObjection(Card card) => card switch
    {
        _ when cardUseCount_ < 1 => "カードの残り使用回数が<br>ありません",
        _ when IsAtWork(card) => MyFormBase.LT("<0>は<br>発動中です", card.name_),
        _ when IsFullAlready(card) || card.type_ == Card.TYPE_GROW && apdat_.player_.sugoroku_?.CanGrowTowns(this) == false => MyFormBase.LT("<0>は<br>効果がありません", card.name_),
        _ when salesCount_ < PriceOf(card) => "売上が<br>足りません",
        _ => null,
    };

    /// <summary>The bonus of such a card still lasts.</summary>
    public bool IsAtWork(Card card) => card.type_ switch { Card.TYPE_POINT_MUL => pointBonus_ > 0, Card.TYPE_OFFER_MUL => offerBonus_ > 0, _ => false };

    /// <summary>There is no room for what the card would fill up.</summary>
    public bool IsFullAlready(Card card) => card.type_ switch { Card.TYPE_REFUELING => tank_ >= GetTankMax(), Card.TYPE_STOCK_FULL => stock_ >= GetStockMax(), _ => false };

    /// <summary>What a card costs in sold bowls; nothing if the player has it.</summary>
    public static int PriceOf(Card card) => card.num_.Get() > 0 ? 0 : card.price_;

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
