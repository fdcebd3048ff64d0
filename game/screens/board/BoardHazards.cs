namespace form;

/// <summary>The weather and the ground of a road in small pictures, and how the truck bears them.</summary>
internal static class BoardHazards
{
    private const int CAPTION = 44, STEP = 20;

    /// <param name="hazards">0 for each that there is.</param>
    /// <param name="pictures">The animation with a frame for each.</param>
    /// <param name="resistance">1 where the truck resists, -1 where it suffers more than others; none without it.</param>
    public static void Draw(Area row, string caption, sbyte[] hazards, int pictures, Func<int, int>? resistance = null)
    {
        row.Left(Math.Min(CAPTION, row.Width / 3), out row).Inset(3, 0, 0, 0).Text(caption, color: Palette.Sumi[1]);
        int all = hazards.Length - hazards.AsSpan().Count((sbyte)1), count = 0;
        for (int i = 0; i < hazards.Length; i++)
        {
            if (hazards[i] != 1)
            {
                int bears = resistance?.Invoke(i) ?? 0;
                var place = row.Column(count++, all);
                var icon = place.Left(STEP, out place).Picture(AppData.GetInstance().resWindow_, pictures, i);
                DrawMark(icon.At(10, -2, 12, 12), bears);
                // Two on the sign in the garage have room for their pictures only.
                if (place.Width > STEP)
                {
                    place.Inset(3, 0, 0, 0).Text(NameOf(pictures == RESWINDOW_SEB_SUGOROKU_ERR_BODY, i), color: bears < 0 ? Palette.Shu[1] : null);
                }
            }
        }
        if (count == 0)
        {
            row.Inset(3, 0, 0, 0).Text("なし", color: Palette.Sumi[2]);
        }
    }

    /// <summary>What its squares are called.</summary>
    private static string NameOf(bool isWeather, int hazard)
    {
        foreach (var square in AppData.GetInstance().sugorokuPartsList_)
        {
            if (square.type_ == (isWeather ? SugorokuParts.TYPE_WEATHER : SugorokuParts.TYPE_TERRAIN) && (isWeather ? square.weather_ : square.terrin_) == hazard)
            {
                return square.name_;
            }
        }
        return "";
    }

    /// <summary>How a part of the truck bears everything that it can meet.</summary>
    public static void Draw(Area row, CarParts part)
    {
        var (defence, pictures, count) = part.type_ switch
        {
            CarParts.TYPE_BODY => (part.bodyDef_, RESWINDOW_SEB_SUGOROKU_ERR_BODY, SugorokuParts.WEATHER_TORNADO + 1),
            CarParts.TYPE_TIRE => (part.tireDef_, RESWINDOW_SEB_SUGOROKU_ERR_TIRE, SugorokuParts.TERRIN_SNOW + 1),
            _ => ([], 0, 0),
        };
        for (int i = count - 1, x = row.Width; i >= 0; i--)
        {
            int resistance = CarParts.GetResistance(defence, i, count - 1);
            if (resistance != 0)
            {
                x -= STEP;
                var place = row.At(x, 0, STEP, row.Height);
                place.Picture(AppData.GetInstance().resWindow_, pictures, i);
                place.Tip(NameOf(pictures == RESWINDOW_SEB_SUGOROKU_ERR_BODY, i));
                DrawMark(place.At(10, -2, 12, 12), resistance);
            }
        }
    }

    private static void DrawMark(Area place, int resistance)
    {
        if (resistance != 0)
        {
            place.Icon(resistance > 0 ? Icon.Tick : Icon.Cross);
        }
    }
}
