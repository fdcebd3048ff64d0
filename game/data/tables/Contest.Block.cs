namespace data;

public partial class Contest
{
    /// <summary>A level of a contest.</summary>
    public class Block
    {
        public Contest parent_;
        public int typeID_, level_;

        /// <summary>The score to reach, and the number of entrants.</summary>
        public int clearPoint_, humanNum_;

        public int failedEvent_, clearEvent_;
        public sbyte new_, clear_ = 1;

        /// <summary>The last result, or -1.</summary>
        public int oldRank_ = -1, oldPoint_ = -1;

        public Block(Contest parent, int level, StringArrayStream sa)
        {
            (parent_, typeID_, level_) = (parent, parent.id_, level);
            clearPoint_ = sa.GetInt();
            humanNum_ = sa.GetInt();
            failedEvent_ = sa.GetInt();
            clearEvent_ = sa.GetInt();
        }

        public void NewGame() => (new_, clear_, oldRank_, oldPoint_) = (0, 1, -1, -1);

        public string GetContestName() => MyFormBase.LT("<0>コンテスト", MyFormBase.LT(TYPE_LIST[typeID_]));

        public int GetScore() => typeID_ switch
        {
            KIND_CLERKS => SumStores(store => store.GetContestClerkPoint()),
            KIND_SHOPS => SumStores(store => store.GetContestStorePoint()),
            KIND_GUESTS => apdat_.player_.GetGuestLevels(),
            _ => 0,
        };

        /// <summary>The score without what will have passed by the day of the result.</summary>
        public int GetLastingScore() => typeID_ == KIND_CLERKS ? SumStores(store => store.GetLastingClerkPoint()) : GetScore();

        /// <summary>How much of the goal a score is, in percent.</summary>
        public int GetPercent(int score) => (int)Math.Clamp(score * 100L / clearPoint_, 0, 100);

        /// <summary>Takes the score of the day. Only who reaches the goal is first, and comes to the next level.</summary>
        public void Decide()
        {
            oldPoint_ = GetScore();
            int percent = GetPercent(oldPoint_);
            clear_ = (sbyte)(percent < 100 ? 1 : 0);
            oldRank_ = percent < 100 ? Math.Max((int)(humanNum_ - (long)humanNum_ * percent / 100), 2) : 1;
        }

        internal void Transfer(SaveStream save)
        {
            save.Value(ref new_);
            save.Value(ref clear_);
            save.Value(ref oldRank_);
            save.Value(ref oldPoint_);
        }

        private static int SumStores(Func<StoreInfo, int> points)
        {
            int sum = 0;
            foreach (var map in apdat_.player_.GetShopMaps())
            {
                foreach (var store in map.stores_)
                {
                    sum += store.IsPlayerStore() ? points(store) : 0;
                }
            }
            return sum;
        }
    }
}
