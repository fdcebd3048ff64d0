namespace form;

/// <summary>Something built, on a card with its name.</summary>
internal static class BuildingCard
{
    public const int HEIGHT = 70;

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
        picture.G.ClipRect(picture.X, picture.Y, picture.Width, picture.Height, true);
        model.DrawCenter(picture.G, picture.X, picture.Y, picture.Width, picture.Height);
        picture.G.PopClip();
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
