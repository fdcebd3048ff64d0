namespace game;

/// <summary>A truck's setup: the bowl it sells and its four parts.</summary>
public class CarData : ISaved
{
    /// <summary>The least that stock, tank and consumption are.</summary>
    private const int LEAST = 5;

    public RamenRecipe? recipe_;

    public int body_, engine_, tank_, tire_;

    public CarData() => Equip();

    private static AppData Hub => AppData.GetInstance();

    public CarParts getModel(int type) => Hub.carPartsList_[type switch
    {
        CarParts.TYPE_BODY => body_,
        CarParts.TYPE_ENGINE => engine_,
        CarParts.TYPE_TANK => tank_,
        CarParts.TYPE_TIRE => tire_,
        _ => 0,
    }];

    /// <summary>Puts a part into its place.</summary>
    public void setModel(CarParts part)
    {
        switch (part.type_)
        {
            case CarParts.TYPE_BODY: body_ = part.id_; break;
            case CarParts.TYPE_ENGINE: engine_ = part.id_; break;
            case CarParts.TYPE_TANK: tank_ = part.id_; break;
            case CarParts.TYPE_TIRE: tire_ = part.id_; break;
        }
    }

    /// <summary>The same truck with another bowl.</summary>
    public CarData With(RamenRecipe? bowl) => new() { recipe_ = bowl, body_ = body_, engine_ = engine_, tank_ = tank_, tire_ = tire_ };

    /// <summary>The fuel of a throw.</summary>
    public int getConsume() => Math.Max(Sum(part => part.consume_), LEAST);

    public int getFuel() => Math.Max(Sum(part => part.gusTank_), LEAST);

    public int getStock() => Math.Max(Sum(part => part.stock_), LEAST);

    /// <summary>What is added to each throw.</summary>
    public int getDice() => Sum(part => part.diceAdd_);

    /// <returns>-1: it suffers more from the weather, 1: it resists, 0: neither.</returns>
    public int checkBodyResistant(int kind) =>
        CarParts.GetResistance(getModel(CarParts.TYPE_BODY).bodyDef_, kind, SugorokuParts.WEATHER_TORNADO);

    /// <summary>The same for the ground.</summary>
    public int checkTireResistant(int kind) => CarParts.GetResistance(getModel(CarParts.TYPE_TIRE).tireDef_, kind, SugorokuParts.TERRIN_SNOW);

    public void Save(OutputStream os) => Transfer(new(os));

    public void Load(InputStream ism)
    {
        Transfer(new(ism));
        if (!Array.TrueForAll([body_, engine_, tank_, tire_], Hub.carPartsList_.Has))
        {
            Equip();
        }
    }

    /// <summary>Takes the parts that are there from the start.</summary>
    private void Equip()
    {
        foreach (var part in Hub.carPartsList_ ?? [])
        {
            if (part.firstFind_ != 1)
            {
                setModel(part);
            }
        }
    }

    private int Sum(Func<CarParts, int> value)
    {
        int sum = 0;
        for (int type = CarParts.TYPE_BODY; type <= CarParts.TYPE_TIRE; type++)
        {
            sum += value(getModel(type));
        }
        return sum;
    }

    private void Transfer(SaveStream save)
    {
        save.Optional(ref recipe_);
        save.Value(ref body_);
        save.Value(ref engine_);
        save.Value(ref tank_);
        save.Value(ref tire_);
    }
}
