namespace data;

public partial class FesEvent
{
    /// <summary>A boost that the player owns or has put on the time table: a level of its kind, or one that was won.</summary>
    public class Data : ISaved
    {
        private const int CREATED = -1;

        /// <summary>Its kind's row; a running number for one that was won.</summary>
        public int id_;

        /// <summary>The level from 0, or -1 for one that was won.</summary>
        public int lv_;

        public int type_;

        /// <summary>The effect in tenths, and its seconds.</summary>
        public int mul_, effectTime_;

        public int cost_;
        public sbyte new_, newDelete_ = 1;

        /// <summary>The experience that a screen is about to add.</summary>
        public int workExp_;

        private string nameTmp_ = "", explainTmp_ = "";

        public Data()
        {
        }

        public Data(int orgId, int lv, int type, int mul, int time, int cost) => Init(orgId, lv, type, mul, time, cost);

        /// <summary>One that was won.</summary>
        public Data(int type, int mul, int time, int cost) => Init(NextId(), CREATED, type, mul, time, cost);

        /// <summary>A sample for a picture.</summary>
        public Data(int type, int mul, int time, int cost, bool fake) => Init(0, CREATED, type, mul, time, cost);

        public void Init(int orgId, int lv, int type, int mul, int time, int cost) =>
            (id_, lv_, type_, mul_, effectTime_, cost_) = (orgId, lv, type, mul, time, cost);

        public bool IsCreate() => lv_ == CREATED;

        /// <summary>Whether today's game still has its kind.</summary>
        public bool IsKnown() => Lib.CheckLength(TYPE_LIST, type_) && (IsCreate() || apdat_.fesEvent_.Has(id_));

        public FesEvent? GetModel() => IsCreate() ? null : apdat_.fesEvent_[id_];

        public int GetTab() => FesEvent.GetTab(type_);

        public string GetName() => nameTmp_ = nameTmp_ != "" ? nameTmp_ : Describe(0);

        public string Explain() => explainTmp_ = explainTmp_ != "" ? explainTmp_ : Describe(1);

        /// <summary>Half with the bonus of the day.</summary>
        public int GetCost() => apdat_.player_.checkWeeklyBonus(WeeklyBonus.TYPE_FES_EVENT_SALE) ? cost_ / 2 : cost_;

        /// <summary>The player hasn't looked at it yet. The first level of a kind is there from the start.</summary>
        public bool IsNew => GetModel() is { } model ? lv_ > 0 && model.news_[lv_] == 0 : new_ == 0;

        public void See()
        {
            new_ = 1;
            if (GetModel() is { } kind)
            {
                kind.news_[lv_] = 1;
            }
        }

        /// <summary>It makes guests give more points for a bowl.</summary>
        public bool Suits(RamenRecipe? bowl) => bowl != null && type_ switch
        {
            >= TYPE_SOY_SAUCE and <= TYPE_SALT => bowl.soup_.GetFeatureIndex() == type_ - TYPE_SOY_SAUCE,
            >= TYPE_RAMEN and <= TYPE_HIYASHI => bowl.mainType_ == type_ - TYPE_RAMEN,
            _ => false,
        };

        /// <summary>How far its kind has grown towards the next level, in percent.</summary>
        public int GetNextLvExpRatio()
        {
            if (GetModel() is not { } model)
            {
                return 0;
            }
            if (lv_ + 1 >= model.expList_.Length)
            {
                return 100;
            }
            long exp = model.exp_;
            for (int lv = 1; lv < lv_; lv++)
            {
                exp -= model.expList_[lv];
            }
            return Lib.GetRatio(exp, model.expList_[lv_ + 1]);
        }

        public void Save(OutputStream os) => Transfer(new(os));

        public void Load(InputStream ism) => Transfer(new(ism));

        /// <summary>Takes the next running number that none of the player's boosts has. A new region counts from 0 again, and boosts come along to it.</summary>
        private static int NextId()
        {
            int[] state = apdat_.save_.ints;
            int id = FindFree(state[AppData.SAVEI_FES_EVENT_ID]);
            state[AppData.SAVEI_FES_EVENT_ID] = FindFree((id + 1) % int.MaxValue);
            return id;
        }

        private static int FindFree(int id)
        {
            while (apdat_.player_.getFesEventData_.Any(owned => owned.id_ == id))
            {
                id = (id + 1) % int.MaxValue;
            }
            return id;
        }

        private string Describe(int text) => StringUtil.Replace(MyFormBase.LT(TYPE_LIST[type_][text]), $"{mul_ / 10}.{mul_ % 10}");

        private void Transfer(SaveStream save)
        {
            save.Value(ref id_);
            save.Value(ref lv_);
            save.Value(ref type_);
            save.Value(ref mul_);
            save.Value(ref effectTime_);
            save.Value(ref cost_);
            save.Value(ref new_);
        }
    }
}
