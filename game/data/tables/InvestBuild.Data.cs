namespace data;

public partial class InvestBuild
{
    /// <summary>A level of an investment, and what it takes.</summary>
    public class Data
    {
        /// <summary>What it has for a truck that stops there.</summary>
        public const int STOP_MONEY = 0, STOP_POINT = 1, STOP_ITEM = 2, STOP_SOUP = 3, STOP_NOODLES = 4, STOP_TOPPING = 5;

        private const int LEAST_MONEY = 500, DEAR_POINTS = 300;

        public string name_ = "";

        /// <summary>Its building on the national map, row by row.</summary>
        public int[][] chipset_ = [];

        /// <summary>The rewards for who stops there, one of which is drawn: {kind, place in the kind's table}.</summary>
        public int[][] stopEvent_ = [];

        /// <summary>What it costs before the player's progress counts, and its time in seconds.</summary>
        public int costMoney_, costDevelopment_, buildTime_;

        public InvestBuild parent_ = null!;

        public void DataLoad(InvestBuild ib, StringArrayStream sa)
        {
            parent_ = ib;
            name_ = sa.GetString();
            chipset_ = sa.GetDoubleArray();
            stopEvent_ = sa.GetDoubleArray();
            costMoney_ = sa.GetInt();
            costDevelopment_ = sa.GetInt();
            buildTime_ = sa.GetInt() * 60;
        }

        /// <param name="value">An amount of money or points, or a place in the kind's table.</param>
        public static int[] GetStopReward(int kind, int value) => kind switch
        {
            STOP_MONEY => Get.Money(value),
            STOP_POINT => Get.PointsOrVouchers(value),
            STOP_SOUP => Get.Soup(value, 1),
            STOP_NOODLES => Get.Noodles(value, 1),
            STOP_TOPPING => Get.Topping(value, 1),
            _ => Get.Item(value, 1),
        };

        public int GetBuildTime() => IsCheap() ? buildTime_ / 4 : buildTime_;

        /// <summary>In whole thousands, but at least 500. The product of a dear project doesn't fit 32 bits.</summary>
        public int GetCostMoney()
        {
            long money = (long)costMoney_ * GetRise() / (IsCheap() ? 200 : 100) / 1000 * 1000;
            return (int)Math.Clamp(money, LEAST_MONEY, int.MaxValue);
        }

        /// <summary>Above 300 points every further 20 cost only 5.</summary>
        public int GetCostPoint()
        {
            long points = (long)costDevelopment_ * GetRise() / 100;
            if (points > DEAR_POINTS)
            {
                points = (points - DEAR_POINTS) / 20 * 5 + DEAR_POINTS;
            }
            if (IsCheap())
            {
                points /= 2;
            }
            return (int)(apdat_.player_.checkWeeklyBonus(WeeklyBonus.TYPE_INVEST_POINT) ? points / 2 : points);
        }

        private bool IsCheap() => parent_.GetPriority() <= 0;

        /// <summary>How the costs grow, in percent: with what was found before, and with the regions won.</summary>
        private int GetRise() => Math.Clamp(parent_.findCount_, 0, 40) * 5 + 50 * apdat_.player_.regionClearCount_ + 100;
    }
}
