#nullable disable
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
    public int[][] time_;

    /// <summary>The medals for it, and those that earlier versions gave.</summary>
    public int medalGetNum_, oldMedalNum_;

    public int customer_;

    /// <summary>What the bowl must have: {one of the constants SCR_*, value}.</summary>
    public int[][] script_;

    public string explain_;

    /// <summary>The pages of what the guest says, divided by TABs.</summary>
    public string talk_;

    public sbyte find_ = 1, new_, clear_ = 1;

    /// <summary>Called at each hour.</summary>
    public void Open(int month, int hour)
    {
        if (!IsListUp() && apdat_.gradeReviewList_.At(gradeReview_)?.clear_ == 0 && time_.Length > 0 && IsTime(month, hour))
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
    public bool Check(RamenRecipe recipe) => Array.TrueForAll(script_, term => Has(recipe, term[0], term[1]));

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

    private static bool Has(RamenRecipe bowl, int kind, int value) => kind switch
    {
        SCR_MAIN_TYPE => bowl.mainType_ == value,
        SCR_SOUP_MATERIAL => bowl.soup_?.IsOriginal() == true && bowl.soup_.materials_.Contains(value),
        SCR_SOUP_TASTE => bowl.soup_?.GetFeatureIndex() == value,
        SCR_SOUP_INSTANT_ => bowl.soup_?.GetModel()?.id_ == value,
        SCR_NOODLES_INSTANT => bowl.noodles_?.GetModel()?.id_ == value,
        SCR_NOODLES_THICK => bowl.noodles_?.thickType_ == value,
        SCR_NOODLES_SHAPE => bowl.noodles_?.shapeType_ == value,
        SCR_TOPPING => bowl.topping_?.Any(topping => topping.GetMaterial().id_ == value) == true,
        SCR_TOOPING_NUM => bowl.topping_ is null || bowl.topping_.Size() >= value,
        _ => true,
    };

    protected override void Transfer(SaveStream save)
    {
        save.Value(ref find_);
        save.Value(ref new_);
        save.Value(ref clear_);
    }
}
