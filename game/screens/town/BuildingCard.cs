namespace form;

/// <summary>Something built, on a card with its name.</summary>
internal static class BuildingCard
{
    public const int HEIGHT = 70;

    private const int SIGN = 14;

    /// <summary>Draws two partners with a plus between them; the answers are their places.</summary>
    public static (Area First, Area Second) Pair(Area place)
    {
        const int plus = 18;
        int width = (place.Width - plus) / 2;
        place.Middle(plus, plus).Icon(Icon.Plus);
        return (place.Left(width), place.Right(width));
    }

    public static void Draw(Area card, ChipModel model, string name)
    {
        var picture = Draw(card, name);
        picture.Clip();
        model.DrawCenter(picture.G, picture.X, picture.Y, picture.Width, picture.Height);
        picture.G.PopClip();
    }

    /// <summary>In the lower corner of a building's picture, the sign of its style: combinations ask for that.</summary>
    /// <param name="isNamed">The word stands beside it.</param>
    public static void DrawStyle(Area picture, ChipModel model, bool isNamed = false)
    {
        if (model.StyleName is { Length: > 0 } style)
        {
            var sign = SignOf(picture, style, isNamed ? Letters.Words.StringWidth(MyFormBase.LT(style)) + 4 : 0);
            sign.Left(SIGN, out var word).Picture(AppData.GetInstance().resCom_, RESCOM_SEB_BUILD_TYPE_ICON, model.buildSubType_);
            if (isNamed)
            {
                word.Text(style);
            }
        }
    }

    /// <summary>The same for equipment: whether it makes bowls, side dishes or drinks.</summary>
    public static void DrawStyle(Area picture, StoreEquip equipment)
    {
        if (equipment.type_ < StoreEquip.TYPE_OTHER)
        {
            var (icon, word) = equipment.type_ switch
            {
                StoreEquip.TYPE_FOOD => (Icon.Dumplings, "食べ物"),
                StoreEquip.TYPE_DRINK => (Icon.Cup, "飲み物"),
                _ => (Icon.Bowl, "ラーメン"),
            };
            SignOf(picture, word, 0).Icon(icon);
        }
    }

    /// <param name="more">The room for words beside the sign.</param>
    private static Area SignOf(Area picture, string tip, int more)
    {
        var sign = picture.At(1, picture.Height - SIGN - 1, SIGN + more, SIGN);
        sign.Plate(Palette.Hinoki[1], Palette.Cream[4]);
        sign.Tip(tip);
        return sign;
    }

    /// <summary>A card whose picture is still to come, into the place that is answered.</summary>
    public static Area Draw(Area card, string name)
    {
        card.Plate(Palette.Hinoki[1], Palette.Grass[3]);
        var label = card.Inset(1).Bottom(15);
        label.Fill(Palette.Cream[4]);
        label.Inset(2, 0, 2, 0).Centred(name, letters: Letters.Bold);
        return card.Inset(1, 1, 1, 16);
    }
}
