namespace game;

/// <summary>How other trucks play their cards.</summary>
public partial class Sugoroku
{
    /// <summary>Below these percentages of load and fuel a truck fills up.</summary>
    private const int LOW_STOCK = 20, LOW_TANK = 20;

    private readonly List<Card> candidates_ = [];

    /// <summary>The card that a truck plays now, or null. It has paid for it.</summary>
    public Card? RivalAI(Car car)
    {
        if (car.cardUseCount_ < 1)
        {
            return null;
        }
        candidates_.Clear();
        foreach (var card in apdat_.cardList_)
        {
            if (!card.isRivalUse() || car.salesCount_ < card.price_ && car.rivalCardNum_ <= 0)
            {
                continue;
            }
            switch (card.type_)
            {
                case Card.TYPE_STOCK_FULL when Lib.GetRatio(car.stock_, car.GetStockMax()) <= LOW_STOCK:
                case Card.TYPE_REFUELING when Lib.GetRatio(car.tank_, car.GetTankMax()) <= LOW_TANK || car.tank_ < car.GetConsume():
                    return card;
                case Card.TYPE_STOCK_FULL or Card.TYPE_REFUELING:
                    break;
                // The later, the more they save their cards.
                case var _ when !Lib.Chance(progressTurnRatio()):
                    candidates_.Add(card);
                    break;
            }
        }
        return candidates_.Count > 0 && car.score_ > 0 && Dares(car) ? Pay(car, candidates_[Lib.Random(candidates_.Count)]) : null;
    }

    /// <summary>Who is behind plays the more, the further behind and the later it is; who leads rather early.</summary>
    private bool Dares(Car car)
    {
        if (car.rank_ == 0 && car.pointBonus_ == 0 && car.offerBonus_ == 0)
        {
            int left = Lib.GetRatio(turn_, GetModel().turn_);
            return Lib.Chance(left >= 80 ? 20 : left >= 50 ? 40 : 80);
        }
        int behind = 100 - Lib.GetRatio(car.score_, cars_.First(other => other.rank_ == 0).score_), played = progressTurnRatio();
        return Lib.Random(100) <= played / 4 + behind / 2 || played >= 50 && behind >= 35;
    }

    private static Card Pay(Car car, Card card)
    {
        if (car.rivalCardNum_ > 0)
        {
            car.rivalCardNum_--;
        }
        else
        {
            car.salesCount_ -= card.price_;
        }
        return card;
    }
}
