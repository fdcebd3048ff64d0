namespace data;

/// <summary>What a soup's taste and the noodles' properties give to a bowl.</summary>
public class RamenCalc : BaseData
{
    /// <summary>By property of the noodles: formulas "parameter,term,term…" in postfix order.</summary>
    public string[][] calc_ = [];

    /// <summary>What the meeting of a noodle property with this taste gives, as {parameter, gain}.</summary>
    public Vector<int[]> GetParam(int noodlesType, SoupRecipe soup, NoodlesRecipe noodles)
    {
        var formulas = noodlesType == 3 ? calc_[3].Concat(calc_[4]) : calc_[noodlesType];
        var sums = new int[RamenRecipe.PARAM_LIST.Length];
        foreach (var formula in formulas)
        {
            var terms = StringUtil.Split(formula, ",", true);
            if (terms.Length > 0 && Lib.CheckLength(sums, JInteger.ParseInt(terms[0])))
            {
                sums[JInteger.ParseInt(terms[0])] += Evaluate(terms.AsSpan(1), soup, noodles);
            }
        }
        var gains = new Vector<int[]>();
        for (var i = 0; i < sums.Length; i++)
        {
            if (Lib.GetRatioValue(sums[i], 90, 110) is > 0 and var gain)
            {
                gains.Add([i, gain]);
            }
        }
        return gains;
    }

    public override void DataLoad(StringArrayStream sa)
    {
        id_ = sa.GetInt();
        calc_ = [sa.GetStringArray(), sa.GetStringArray(), sa.GetStringArray(), sa.GetStringArray(), sa.GetStringArray()];
    }

    private static int Evaluate(ReadOnlySpan<string> terms, SoupRecipe soup, NoodlesRecipe noodles)
    {
        var stack = new Stack<int>();
        foreach (var term in terms)
        {
            var sign = term.Length == 1 ? "+-*/%".IndexOf(term[0]) : -1;
            if (sign < 0)
            {
                stack.Push(GetValue(term, soup, noodles));
                continue;
            }
            var value = stack.Pop();
            stack.Push(Lib.Col(Lib.COL_ADD + sign, stack.Pop(), value));
        }
        return stack.Pop();
    }

    /// <summary>s0 to s7 are the soup's tastes. Of the noodles, n3 is how far they are from normal, n5 how thin, n6 how thick.</summary>
    private static int GetValue(string term, SoupRecipe soup, NoodlesRecipe noodles) => term switch
    {
        ['s', >= '0' and <= '7' and var taste] => soup.GetParam(taste - '0', false),
        "n0" => noodles.flavor_,
        "n1" => noodles.texture_,
        "n2" => 0,
        "n3" => Math.Abs(noodles.thickType_ - NoodlesRecipe.THICK_TYPE_NORMAL) + 1,
        "n4" => noodles.shapeType_ + 1,
        "n5" => NoodlesRecipe.THICK_TYPE_EX_THICK + 1 - noodles.thickType_,
        "n6" => noodles.thickType_ + 1,
        _ => JInteger.ParseInt(term),
    };
}
