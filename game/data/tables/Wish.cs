namespace data;

/// <summary>A bowl that a guest dreams of.</summary>
public class Wish : BaseData
{
    public const int TIME_MONTH = 0, TIME_HOUR = 1;

    public const int SCR_MAIN_TYPE = 0;
    public const int SCR_SOUP_MATERIAL = 1;
    public const int SCR_SOUP_TASTE = 2;
    public const int SCR_SOUP_INSTANT_ = 3;
    public const int SCR_NOODLES_INSTANT = 4;
    public const int SCR_NOODLES_THICK = 5;
    public const int SCR_NOODLES_SHAPE = 6;
    public const int SCR_TOPPING = 7;
    public const int SCR_TOOPING_NUM = 8;

    public static readonly string[] RAMEN_TYPE_LIST = ["ラーメン", "油そば", "つけ麺", "冷やし中華"];
    public static readonly string[] NOODLES_THICK_TYPE_LIST = ["極細", "細い", "普通", "太い", "極太"];
    public static readonly string[] NOODLES_SHAPE_TYPE_LIST = ["ストレート", "弱ウェーブ", "ちぢれ", "強ウェーブ"];
    public static readonly string[] SOUP_TYPE_LIST = ["醤油", "味噌", "豚骨", "塩"];

    /// <summary>The exam that must be passed first; -1: only an event can open it.</summary>
    public int gradeReview_;

    /// <summary>When it opens: {TIME_MONTH or TIME_HOUR, value}.</summary>
    public int[][] time_ = [];

    /// <summary>The medals for it, and those that earlier versions gave.</summary>
    public int medalGetNum_, oldMedalNum_;

    public int customer_;

    /// <summary>What the bowl must have: {one of the constants SCR_*, value}.</summary>
    public int[][] script_ = [];

    public string explain_ = "";

    /// <summary>The pages of what the guest says, divided by TABs.</summary>
    public string talk_ = "";

    public sbyte find_ = 1, new_, clear_ = 1;

    /// <summary>Called at each hour.</summary>
    public void Open(int month, int hour)
    {
        if (!IsListUp() && apdat_.gradeReviewList_.At(gradeReview_)?.clear_ == 0 && time_.Length > 0 && IsTime(month, hour) && CanBeFulfilled)
        {
            find_ = 0;
        }
    }

    public bool IsListUp() => find_ == 0 && clear_ == 1;

    /// <summary>What the bowl must have, in words divided by TABs.</summary>
    public string GetArg() => string.Join('\t', Words);

    public string GetExplain()
    {
        string text = MyFormBase.LT(explain_);
        return StringUtil.Replace(text, string.Join('\t', Words.Select((word, i) => text.StartsWith($"<{i}>") ? word : Naming.Within(word))));
    }

    private IEnumerable<string> Words => script_.Select(term => MyFormBase.LT(GetWord(term[0], term[1])));

    public string GetTalk() => apdat_.Replace(talk_, GetArg());

    /// <summary>Whether this is the bowl.</summary>
    public bool Check(RamenRecipe recipe) => Check(recipe.mainType_, recipe.soup_, recipe.noodles_, recipe.topping_);

    /// <summary>The same for a bowl that isn't finished: toppings that aren't chosen yet may still be as many as it takes.</summary>
    public bool Check(int dish, SoupRecipe? soup, NoodlesRecipe? noodles, Vector<RamenRecipe.Topping>? toppings) =>
        Array.TrueForAll(script_, term => Has(term[0], term[1], dish, soup, noodles, toppings));

    public override void DataLoad(StringArrayStream sa)
    {
        id_ = sa.GetInt();
        gradeReview_ = sa.GetInt();
        time_ = sa.GetDoubleArray() ?? [];
        oldMedalNum_ = sa.GetInt();
        medalGetNum_ = sa.GetInt();
        customer_ = sa.GetInt();
        script_ = sa.GetDoubleArray();
        explain_ = sa.GetString();
        talk_ = string.Join('\t', sa.GetStringArray() ?? []);
    }

    public override void NewGame() => (find_, new_, clear_) = (1, 0, 1);

    /// <summary>People of the player's region help him to what they dream of. From elsewhere they only ask for what he can have.</summary>
    private bool CanBeFulfilled => apdat_.player_.GetRegion().CheckPrefecture(apdat_.customerList_[customer_].GetPrefecture())
        || Array.TrueForAll(script_, term => GetGoods(term[0], term[1]) is not { } goods || goods.stockFlag_ == 0 || goods.GetNum() > 0);

    private static BaseDataExt? GetGoods(int kind, int value) => kind switch
    {
        SCR_SOUP_MATERIAL => apdat_.soupMaterialList_[value],
        SCR_TOPPING => apdat_.toppingList_[value],
        _ => null,
    };

    private bool IsTime(int month, int hour)
    {
        foreach (int[] time in time_)
        {
            if (time[0] == TIME_MONTH && time[1] != month || time[0] == TIME_HOUR && time[1] != hour)
            {
                return false;
            }
        }
        return true;
    }

    private static string GetWord(int kind, int value) => kind switch
    {
        SCR_MAIN_TYPE => RAMEN_TYPE_LIST[value],
        SCR_SOUP_MATERIAL => apdat_.soupMaterialList_[value].name_,
        SCR_SOUP_TASTE => SOUP_TYPE_LIST[value],
        SCR_SOUP_INSTANT_ => apdat_.instantSoupList_[value].name_,
        SCR_NOODLES_INSTANT => apdat_.instandNoodlesList_[value].name_,
        SCR_NOODLES_THICK => NOODLES_THICK_TYPE_LIST[value],
        SCR_NOODLES_SHAPE => NOODLES_SHAPE_TYPE_LIST[value],
        SCR_TOPPING => apdat_.toppingList_[value].name_,
        SCR_TOOPING_NUM => JString.ValueOf(value),
        _ => "",
    };

    private static bool Has(int kind, int value, int dish, SoupRecipe? soup, NoodlesRecipe? noodles, Vector<RamenRecipe.Topping>? toppings) => kind switch
    {
        SCR_MAIN_TYPE => dish == value,
        SCR_SOUP_MATERIAL => soup?.IsOriginal() == true && soup.materials_.Contains(value),
        SCR_SOUP_TASTE => soup?.GetFeatureIndex() == value,
        SCR_SOUP_INSTANT_ => soup?.GetModel()?.id_ == value,
        SCR_NOODLES_INSTANT => noodles?.GetModel()?.id_ == value,
        SCR_NOODLES_THICK => noodles?.thickType_ == value,
        SCR_NOODLES_SHAPE => noodles?.shapeType_ == value,
        SCR_TOPPING => toppings?.Any(topping => topping.GetMaterial().id_ == value) == true,
        SCR_TOOPING_NUM => toppings is null || toppings.Size() >= value,
        _ => true,
    };

    protected override void Transfer(SaveStream save)
    {
        save.Value(ref find_);
        save.Value(ref new_);
        save.Value(ref clear_);
    }
}
