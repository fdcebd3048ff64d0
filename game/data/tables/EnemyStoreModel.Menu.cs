namespace data;

public partial class EnemyStoreModel
{
    /// <summary>A rival's dish, with what it sold this month and in each month of the last year.</summary>
    public class Menu : ISaved
    {
        public string name_ = "";

        /// <summary>The kind of dish, as for the player's own.</summary>
        public int mainType_;

        public int price_, volume_;

        /// <summary>The soup's base, and the two features it is known for.</summary>
        public int genre_, sub1_, sub2_;

        public int flavor_, charm_, impact_;

        public int monthlyBuyCount_, monthlySalePrice_, monthlyCostPrice_;
        public int[] oldMonthlyBuyCount_ = new int[12], oldMonthlySalePrice_ = new int[12], oldMonthlyCostPrice_ = new int[12];

        /// <summary>Reads a dish from the table.</summary>
        public void Unpack(string d)
        {
            var fields = new StringArrayStream(d, "&");
            name_ = fields.GetString();
            mainType_ = fields.GetInt();
            price_ = fields.GetInt();
            volume_ = fields.GetInt();
            genre_ = fields.GetInt();
            sub1_ = fields.GetInt();
            sub2_ = fields.GetInt();
        }

        /// <summary>The same dish without any sales.</summary>
        public Menu GetCopy() => new()
        {
            name_ = name_,
            mainType_ = mainType_,
            price_ = price_,
            volume_ = volume_,
            genre_ = genre_,
            sub1_ = sub1_,
            sub2_ = sub2_,
            flavor_ = flavor_,
            charm_ = charm_,
            impact_ = impact_,
        };

        /// <summary>Counts one that was sold.</summary>
        public void AddMonthlyReport()
        {
            monthlyBuyCount_++;
            monthlySalePrice_ += price_;
            monthlyCostPrice_ += price_ / 4;
        }

        /// <summary>Closes a month of the year; a month that there isn't clears them all.</summary>
        public void ResetMonthlyReport(int month)
        {
            if (month is >= 1 and <= 12)
            {
                oldMonthlyBuyCount_[month - 1] = monthlyBuyCount_;
                oldMonthlySalePrice_[month - 1] = monthlySalePrice_;
                oldMonthlyCostPrice_[month - 1] = monthlyCostPrice_;
            }
            else
            {
                Array.Clear(oldMonthlyBuyCount_);
                Array.Clear(oldMonthlySalePrice_);
                Array.Clear(oldMonthlyCostPrice_);
            }
            monthlyBuyCount_ = monthlySalePrice_ = monthlyCostPrice_ = 0;
        }

        /// <summary>What the dish takes from the player's.</summary>
        public string GetExplain() => StringUtil.Replace(
            "<co=255,0,0><0></co>-<1>% <co=255,0,0><2></co>-<3>% <co=255,0,0><4></co>-<5>%",
            $"{SoupRecipe.PARAM_BASE_NAMES[genre_]}\t{impact_}\t{RamenRecipe.PARAM_LIST[sub1_]}\t{impact_}\t{RamenRecipe.PARAM_LIST[sub2_]}\t{impact_}");

        public void Save(OutputStream os)
        {
            StreamUtil.WriteString(os, name_);
            StreamUtil.WriteInt(os, mainType_);
            StreamUtil.WriteInt(os, price_);
            StreamUtil.WriteInt(os, volume_);
            StreamUtil.WriteInt(os, genre_);
            StreamUtil.WriteInt(os, sub1_);
            StreamUtil.WriteInt(os, sub2_);
            StreamUtil.WriteInt(os, flavor_);
            StreamUtil.WriteInt(os, charm_);
            StreamUtil.WriteInt(os, impact_);
            StreamUtil.WriteInt(os, monthlyBuyCount_);
            StreamUtil.WriteInt(os, monthlySalePrice_);
            StreamUtil.WriteInt(os, monthlyCostPrice_);
            Lib.WriteIntArray(os, oldMonthlyBuyCount_);
            Lib.WriteIntArray(os, oldMonthlySalePrice_);
            Lib.WriteIntArray(os, oldMonthlyCostPrice_);
        }

        public void Load(InputStream ism)
        {
            name_ = StreamUtil.ReadString(ism);
            mainType_ = StreamUtil.ReadInt(ism);
            price_ = StreamUtil.ReadInt(ism);
            volume_ = StreamUtil.ReadInt(ism);
            genre_ = StreamUtil.ReadInt(ism);
            sub1_ = StreamUtil.ReadInt(ism);
            sub2_ = StreamUtil.ReadInt(ism);
            flavor_ = StreamUtil.ReadInt(ism);
            charm_ = StreamUtil.ReadInt(ism);
            impact_ = StreamUtil.ReadInt(ism);
            monthlyBuyCount_ = StreamUtil.ReadInt(ism);
            monthlySalePrice_ = StreamUtil.ReadInt(ism);
            monthlyCostPrice_ = StreamUtil.ReadInt(ism);
            oldMonthlyBuyCount_ = Lib.ReadIntArray(ism);
            oldMonthlySalePrice_ = Lib.ReadIntArray(ism);
            oldMonthlyCostPrice_ = Lib.ReadIntArray(ism);
        }
    }
}
