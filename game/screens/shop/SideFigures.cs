namespace form;

/// <summary>A dish, a drink or a topping in a list, with its level and what it is worth.</summary>
internal sealed record SideFigures(CookMaterial Goods, string Level, string Price)
{
    public const int ROW = 34;

    private const int PICTURE = 30, LOCK = 16, LEVEL = 36;

    public static SideFigures Of(CookMaterial goods) => new(goods, goods.IsLvMax() ? "Lv Max" : $"Lv {goods.lv_}", Area.Sum(goods.GetSalePrice()));

    /// <param name="number">How many there are; -1 tells nothing of it.</param>
    /// <param name="isOff">The shop can't make it.</param>
    public void Draw(Area line, int number = -1, bool isOff = false)
    {
        var picture = line.Left(PICTURE, out line);
        Goods.DrawIcon(picture.G, picture.X + 1, picture.Y + (picture.Height - 22) / 2);
        if (isOff)
        {
            picture.At(picture.Width - LOCK, picture.Height - LOCK, LOCK, LOCK).Icon(Icon.Lock);
        }
        var name = line.Top(line.Height / 2, out var figures);
        name.Right(Letters.Figures.StringWidth(Price) + 4, out name).Text(Price, Graphics.ANCHOR_RIGHT, letters: Letters.Figures);
        name.Text(Goods.GetName(), letters: Letters.Bold);
        figures.Left(LEVEL, out figures).Text(Level, color: Palette.Cedar[1], letters: Letters.Bold);
        if (number >= 0)
        {
            figures.Right(32, out figures).Text(Area.Count(number), Graphics.ANCHOR_RIGHT, letters: Letters.Figures);
        }
        BowlRow.DrawFigures(figures, ("味", Goods.GetFlavor()), ("魅力", Goods.GetCharm()));
    }
}
