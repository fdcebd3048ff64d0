namespace data;

public partial class RallyData
{
    /// <summary>A rival team, as strong as it was drawn.</summary>
    public class Rival
    {
        /// <summary>The rival shop's owner, when the battle is about that shop.</summary>
        public EnemyStoreModel? enemyStore_;

        public int modelID_, taste_, charm_, rank_;

        /// <summary>0: a super rival.</summary>
        public sbyte super_;

        public Rival()
        {
        }

        /// <summary>Draws the strength: each team is weaker than the one before, a super rival stronger by a fifth.</summary>
        public Rival(RallyData data, sbyte isSuper, RallyStore model, int index)
        {
            (modelID_, super_) = (model.id_, isSuper);
            rank_ = Lib.GetRatioValue(data.rank_, 90, 110);
            taste_ = Lib.GetRatioValue(data.GetRivalTaste(), 100 - 15 * index, 120 - 5 * index);
            charm_ = Lib.GetRatioValue(data.GetRivalCharm(), 100 - 15 * index, 120 - 5 * index);
            if (super_ == 0)
            {
                (rank_, taste_, charm_) = (rank_ * 120 / 100, taste_ * 120 / 100, charm_ * 120 / 100);
            }
        }

        /// <summary>The team of the table; null for the owner of a shop.</summary>
        public RallyStore? GetModel() => apdat_.rallyStoreList_.At(modelID_);

        public string Name => enemyStore_?.name_ ?? GetModel()?.name_ ?? "";

        /// <summary>Its cooks, as rows of their table.</summary>
        public int[] Staff => enemyStore_?.clerk_ ?? GetModel()?.clerk_ ?? [];

        /// <summary>How strong its commands are.</summary>
        public int GetCommandAdd(RallyData data) => enemyStore_ != null ? enemyStore_.id_ / 4 : data.gradeRank_ / 2;

        public void DrawOwner(Graphics g, int x, int y, int frame, bool right)
        {
            enemyStore_?.DrawOwner(g, x, y, frame, right);
            if (GetModel() is { } team)
            {
                EnemyStoreModel.DrawOwner(g, x, y, frame, right, team.imgU_, team.imgV_);
            }
        }

        internal void Transfer(SaveStream save)
        {
            save.Value(ref modelID_);
            save.Value(ref taste_);
            save.Value(ref charm_);
            save.Value(ref super_);
            save.Value(ref rank_);
        }
    }
}
