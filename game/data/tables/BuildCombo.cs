namespace data;

/// <summary>Two buildings that draw more people when they stand near each other.</summary>
public class BuildCombo : MarkedData
{
    /// <summary>The names of the buildings' sub-types.</summary>
    public static readonly string[] TYPE_LIST = ["植物", "音響", "水場", "風情", "運動", "娯楽", "広告", "休息"];

    public string name_ = "";
    public sbyte firstFind_;

    /// <summary>What fits each of the two slots: {sub-type, chip model}.</summary>
    public int[][] types_ = [];

    public int popular_;

    public sbyte find_;

    /// <summary>Notes the combination at the first building when the second one completes it.</summary>
    public void Combo(ShopBuild m1, ShopBuild m2)
    {
        if (_combo(m1, m2))
        {
            find_ = 0;
            if (!m1.combo_.Contains(this))
            {
                m1.combo_.AddElement(this);
            }
        }
    }

    /// <summary>Whether two different buildings fill the two slots, either way round.</summary>
    public bool _combo(ShopBuild m1, ShopBuild m2)
    {
        ChipModel a = m1.GetModel(), b = m2.GetModel();
        return a != b && (Fits(0, a) && Fits(1, b) || Fits(0, b) && Fits(1, a));
    }

    public override void DataLoad(StringArrayStream sa)
    {
        id_ = sa.GetInt();
        name_ = sa.GetString();
        firstFind_ = sa.GetByte();
        types_ = sa.GetDoubleArray();
        popular_ = sa.GetInt() * 10;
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

    private bool Fits(int slot, ChipModel model) =>
        model.buildType_ != ChipModel.BUILD_TYPE_ATM && (types_[slot][0] == model.buildSubType_ || types_[slot][1] == model.id_);
}
