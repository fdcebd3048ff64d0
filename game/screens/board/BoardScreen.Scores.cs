namespace form;

/// <summary>The flaps with the scores. Stars bring what a sale has earned, then its truck's flap counts up, and who overtakes slides past.</summary>
internal sealed partial class BoardScreen
{
    private const int STARS = 5, STARS_LEAVE = 2, STARS_FLY = 10, STARS_STEP = 1;

    /// <summary>A hundred is the way from one flap to the next, which takes ten frames.</summary>
    private const int WHOLE = 100, SLIDE = 10;

    /// <summary>By the trucks' numbers: the score that is shown, and where the flap hangs.</summary>
    private int[] scores_ = [], places_ = [];

    /// <summary>Whoever speaks finds all flaps in their places, since nothing moves while he does.</summary>
    private void CountScores()
    {
        bool isAtOnce = scores_.Length == 0 || !Hub.IsTopForm(Form);
        if (scores_.Length == 0)
        {
            (scores_, places_) = (new int[Game.cars_.Size()], new int[Game.cars_.Size()]);
        }
        foreach (var car in Game.cars_)
        {
            ref int score = ref scores_[car.index_], place = ref places_[car.index_];
            int rank = WHOLE * car.rank_;
            if (isAtOnce)
            {
                (score, place) = (car.score_, rank);
            }
            else if (!IsStillPaid(car))
            {
                int rest = car.score_ - score;
                score += Math.Sign(rest) * Math.Min(Math.Abs(rest), Math.Abs(rest) / 6 + 1);
                if (car.isPlayer() && rank < place && place % WHOLE == 0)
                {
                    Hub.PlaySe(RESSND_SE_KIRAN);
                }
                place += Math.Clamp(rank - place, -SLIDE, SLIDE);
            }
        }
    }

    /// <summary>Bowls or stars of the truck are on their way.</summary>
    private static bool IsStillPaid(Car car)
    {
        foreach (var sale in Game.pointEffect_)
        {
            if (sale.carIndex_ == car.index_ && !sale.IsEmpty && (!sale.effect_.IsEmpty() || sale.frame_ < STARS_LEAVE + STARS_FLY))
            {
                return true;
            }
        }
        return false;
    }

    /// <summary>Slow at first, the stars of a sale fly to the flap of its truck.</summary>
    private void DrawStars(Area view, Area scene)
    {
        foreach (var sale in Game.pointEffect_)
        {
            if (sale.totalPoint_ == 0 || !sale.effect_.IsEmpty())
            {
                continue;
            }
            var town = Game.map_.mapchips_[sale.ay_][sale.ax_];
            var (x, y) = OnScreen(scene, town.GetDrawX() + SugorokuMap.STEP_X, town.GetDrawY() - 30);
            var flap = PlaceOfFlap(view, Game.cars_.Get(sale.carIndex_));
            int toX = flap.X + flap.Width / 2, toY = flap.Y + flap.Height / 2;
            for (int i = 0; i < STARS; i++)
            {
                int flown = sale.frame_ - STARS_LEAVE - STARS_STEP * i;
                if (flown is > 0 and < STARS_FLY)
                {
                    int part = flown * flown, whole = STARS_FLY * STARS_FLY, aside = (i - STARS / 2) * 12 * (STARS_FLY - flown) / STARS_FLY;
                    Hub.resSugorokuParts_.DrawSeb(view.G, x + (toX - x) * part / whole + aside, y + (toY - y) * part / whole, RESSUGOROKU_PARTS_STAR, i % 3);
                }
            }
        }
    }
}
