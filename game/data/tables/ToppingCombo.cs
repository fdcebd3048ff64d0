namespace data;

/// <summary>Two toppings that are better together.</summary>
public class ToppingCombo : BaseData
{
    public string name_ = "";

    /// <summary>0: known from the start.</summary>
    public sbyte firstFind_;

    /// <summary>Two rows {kind, or the topping itself}, -1 for what doesn't count.</summary>
    public int[][] types_ = [];

    /// <summary>What each topping of a pair adds to the bowl's parameters.</summary>
    public int[] param_ = [];

    public sbyte new_, find_ = 1;

    /// <summary>What the pairing does on a bowl: {this, int[] bonus, Vector&lt;int[]&gt; the toppings' places as {place}}, or null.</summary>
    public object[]? Check(Vector<RamenRecipe.Topping> toppings)
    {
        var hits = new Vector<int[]>();
        for (var i = 0; i < toppings.Size(); i++)
        {
            for (var j = 0; j < toppings.Size(); j++)
            {
                if (i != j && !IsMarked(toppings.Get(i)) && _check(toppings.Get(i).GetMaterial(), toppings.Get(j).GetMaterial()))
                {
                    hits.Add([i]);
                }
            }
        }
        return hits.IsEmpty() ? null : [this, Array.ConvertAll(param_, value => value * hits.Size()), hits];
    }

    /// <summary>Lists the bowl's pairs as {this, topping, topping, int[] {times met}}.</summary>
    public void GetCheckList(Vector<RamenRecipe.Topping> toppings, Vector<object[]> output)
    {
        for (var i = 0; i < toppings.Size(); i++)
        {
            for (var j = 0; j < toppings.Size(); j++)
            {
                ToppingMaterial first = toppings.Get(i).GetMaterial(), second = toppings.Get(j).GetMaterial();
                if (i == j || !_check(first, second))
                {
                    continue;
                }
                if (output.FirstOrDefault(row => IsPair(row, first, second)) is { } known)
                {
                    ((int[])known[3])[0]++;
                }
                else
                {
                    output.Add([this, first, second, new[] { 1 }]);
                }
            }
        }
    }

    public bool _check(ToppingMaterial m1, ToppingMaterial m2) => m1.id_ != m2.id_ && (Fit(m1, m2) || Fit(m2, m1));

    public override void DataLoad(StringArrayStream sa)
    {
        id_ = sa.GetInt();
        name_ = sa.GetString();
        firstFind_ = sa.GetByte();
        types_ = sa.GetDoubleArray();
        param_ = sa.GetIntArray();
    }

    public override void NewGame()
    {
        new_ = 0;
        find_ = firstFind_;
    }

    protected override void Transfer(SaveStream save)
    {
        save.Value(ref new_);
        save.Value(ref find_);
    }

    private bool IsMarked(RamenRecipe.Topping topping) => topping.combo_.Any(mark => mark[0] == id_);

    private bool IsPair(object[] row, ToppingMaterial first, ToppingMaterial second) =>
        row[0] == this && (row[1] == first && row[2] == second || row[1] == second && row[2] == first);

    private bool Fit(ToppingMaterial first, ToppingMaterial second) => Fits(types_[0], first) && Fits(types_[1], second);

    private static bool Fits(int[] slot, ToppingMaterial topping) => slot[0] == topping.attribute_ || slot[1] == topping.id_;
}
