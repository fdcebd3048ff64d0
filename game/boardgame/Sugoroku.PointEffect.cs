namespace game;

public partial class Sugoroku
{
    /// <summary>A sale in a town: the bowls fly one after the other, each brings its points when it lands, and the town grows by them.</summary>
    public class PointEffect
    {
        /// <summary>The numbers of a bowl: frames until it flies, frames of its flight, and its points.</summary>
        public const int EFF_WAIT = 0, EFF_FRAME = 1, EFF_POINT = 2;

        /// <summary>The frames of a flight.</summary>
        public const int FLIGHT = 13;

        private const int NEXT_BOWL = 5, LAST_FRAME = 16, STRANGE_TOWN = 75, GROWTH_BONUS = 10;

        /// <summary>What a town buys by the level of its branch shop, and where an investment stands.</summary>
        private static readonly int[] servings_ = [1, 2, 4, 8];

        private const int INVESTMENT_SERVINGS = 5;

        /// <summary>Nothing has landed yet, something has, or there was nothing to sell.</summary>
        private const int COUNT_FLYING = 0, COUNT_LANDED = 1, COUNT_EMPTY = 2;

        private readonly Sugoroku parent_;

        public Vector<int[]> effect_ = new();

        /// <summary>The truck that sells, and the town's place.</summary>
        public int carIndex_, ax_, ay_;

        /// <summary>The points that have landed.</summary>
        public int totalPoint_;

        public int frame_, count_;

        /// <summary>The bonuses for a town that grew, each {points, frames on show}.</summary>
        public Vector<int[]> cityBonus_ = new();

        // Saves have room for them.
        private int step_, comboCount_, comboFrame_;

        public PointEffect(Sugoroku parent) => parent_ = parent;

        public PointEffect(Sugoroku parent, Car car, SugorokuChip chip) : this(parent)
        {
            (carIndex_, ax_, ay_) = (car.index_, chip.GetAX(), chip.GetAY());
            int servings = (chip.InvestBuildActive() ? INVESTMENT_SERVINGS : servings_[chip.branchLv_]) * (car.offerBonus_ > 0 ? 2 : 1);
            int bowls = Math.Min(servings, car.stock_);
            count_ = bowls > 0 ? COUNT_FLYING : COUNT_EMPTY;
            car.stock_ -= bowls;
            for (int i = 0; i < bowls; i++)
            {
                effect_.Add([NEXT_BOWL * i, 0, PointOf(car, chip)]);
            }
        }

        public bool IsEmpty => count_ == COUNT_EMPTY;

        private Car Seller => parent_.cars_.Get(carIndex_);

        private SugorokuChip Town => parent_.map_.mapchips_[ay_][ax_];

        /// <summary>One frame; false when it is over.</summary>
        public bool Process()
        {
            if (count_ == COUNT_EMPTY)
            {
                return false;
            }
            for (int i = cityBonus_.Size() - 1; i >= 0; i--)
            {
                if (++cityBonus_.Get(i)[1] > 3 * apdat_.GetEffectMaxFrame(RESEFFECT_SEB_GET_EFFECT))
                {
                    cityBonus_.Remove(i);
                }
            }
            if (count_ == COUNT_LANDED && ++frame_ > LAST_FRAME && effect_.IsEmpty() && cityBonus_.IsEmpty())
            {
                return false;
            }
            for (int i = effect_.Size() - 1; i >= 0; i--)
            {
                int[] bowl = effect_.Get(i);
                if (--bowl[EFF_WAIT] <= 0 && ++bowl[EFF_FRAME] >= FLIGHT)
                {
                    Land(bowl[EFF_POINT]);
                    effect_.Remove(i);
                }
            }
            return true;
        }

        /// <summary>Where another truck has its shop, bowls bring less.</summary>
        private static int PointOf(Car car, SugorokuChip chip)
        {
            int point = car.GetPoint();
            point = Math.Max(chip.IsBranchOfOther(car) ? point * STRANGE_TOWN / 100 : point, 1);
            return car.pointBonus_ > 0 ? point * 2 : point;
        }

        private void Land(int points)
        {
            (frame_, count_) = (0, COUNT_LANDED);
            totalPoint_ += points;
            Seller.score_ += points;
            Seller.salesCount_++;
            if (Town.InvestBuildActive())
            {
                return;
            }
            for (int i = 0; i < points; i++)
            {
                if (Town.Grow())
                {
                    int bonus = points * (Town.cityLv_ + 1) * GROWTH_BONUS + parent_.progressTurn() * GROWTH_BONUS;
                    Seller.score_ += bonus;
                    cityBonus_.Add([bonus, 0]);
                }
            }
        }

        public void Transfer(SaveStream save)
        {
            save.IntArrays(ref effect_);
            save.Value(ref carIndex_);
            save.Value(ref ax_);
            save.Value(ref ay_);
            save.Value(ref totalPoint_);
            save.Value(ref step_);
            save.Value(ref frame_);
            save.Value(ref count_);
            save.IntArrays(ref cityBonus_);
            save.Value(ref comboCount_);
            save.Value(ref comboFrame_);
        }
    }

    private void MoveSales()
    {
        for (int i = pointEffect_.Size() - 1; i >= 0; i--)
        {
            if (!pointEffect_.Get(i).Process())
            {
                pointEffect_.Remove(i);
            }
        }
    }
}
