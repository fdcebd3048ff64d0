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
            Months.Close(month, oldMonthlyBuyCount_, ref monthlyBuyCount_);
            Months.Close(month, oldMonthlySalePrice_, ref monthlySalePrice_);
            Months.Close(month, oldMonthlyCostPrice_, ref monthlyCostPrice_);
        }

        /// <summary>What the dish takes from the player's.</summary>
        public string GetExplain() => StringUtil.Replace(
            "<co=255,0,0><0></co>-<1>% <co=255,0,0><2></co>-<3>% <co=255,0,0><4></co>-<5>%",
            $"{SoupRecipe.PARAM_BASE_NAMES[genre_]}\t{impact_}\t{RamenRecipe.PARAM_LIST[sub1_]}\t{impact_}\t{RamenRecipe.PARAM_LIST[sub2_]}\t{impact_}");

        public void Save(OutputStream os) => Transfer(new(os));

        public void Load(InputStream ism) => Transfer(new(ism));

        private void Transfer(SaveStream save)
        {
            save.Value(ref name_);
            save.Value(ref mainType_);
            save.Value(ref price_);
            save.Value(ref volume_);
            save.Value(ref genre_);
            save.Value(ref sub1_);
            save.Value(ref sub2_);
            save.Value(ref flavor_);
            save.Value(ref charm_);
            save.Value(ref impact_);
            save.Value(ref monthlyBuyCount_);
            save.Value(ref monthlySalePrice_);
            save.Value(ref monthlyCostPrice_);
            save.Ints(ref oldMonthlyBuyCount_);
            save.Ints(ref oldMonthlySalePrice_);
            save.Ints(ref oldMonthlyCostPrice_);
        }
    }
}
