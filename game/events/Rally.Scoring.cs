namespace game;

public partial class Rally
{
    /// <summary>A judge of a rally.</summary>
    public partial class Guest
    {
        /// <summary>What a judge gives for a team's bowl: {points, how much it is liked, how well it meets the judge's wishes}.</summary>
        /// <param name="obj">The player's bowl, or a rival.</param>
        public static int[] GetPoint(object obj, Customer c, RallyData data, int storeRank, Vector<Clerk>? clerkList) => obj switch
        {
            RamenRecipe recipe => Judge(recipe, c, data, clerkList),
            RallyData.Rival rival => Judge(rival, c, data),
            _ => [0, 0, 0],
        };

        private static int[] Judge(RamenRecipe recipe, Customer c, RallyData data, Vector<Clerk>? clerkList)
        {
            int like = c.GetLikePoint(data, recipe), wishes = c.ramenParam_.Count(wish => wish > 0);
            int criteria = Enumerable.Range(0, c.ramenParam_.Length).Count(i => data.GetCustomerTaste(i)[0] > 0);
            float match = 0, taste = 0;
            for (int i = 0; i < c.ramenParam_.Length; i++)
            {
                int value = recipe.GetEventParam(i, clerkList ?? new(), Clerk.EVENT_RALLY), criterion = data.GetCustomerTaste(i)[0];
                match += wishes == 0 ? 0 : 50f / wishes * Lib.GetRatio(value, c.GetRamenParam(data, i)) / 100;
                taste += value > 0 && criterion > 0 ? (int)(50f / criteria * (value * 100L / criterion) / 100) : 0;
            }
            taste = taste > 50 ? (taste - 50) / 5 + 50 : taste;
            int extra = recipe.GetEventGain(c, AppData.GetInstance().player_.waitingRoom_, Clerk.EVENT_RALLY);
            return [(int)(like + taste + extra), like / 10, (int)(match / 2 / 10)];
        }

        private static int[] Judge(RallyData.Rival rival, Customer c, RallyData data)
        {
            int taste = Lib.GetRatio(rival.taste_, (c.GetRamenParam(data, 0) + c.GetRamenParam(data, 2)) / 2);
            int charm = Lib.GetRatio(rival.charm_, (c.GetRamenParam(data, 1) + c.GetRamenParam(data, 3)) / 2);
            float points = Math.Max(taste * (rival.super_ == 0 ? 1f : 0.75f), 35);
            return [(int)points, (int)(points / 20), charm / 2 / 10];
        }
    }
}
