namespace form;

/// <summary>What a soup was boiled from, and a button that tells how many of that are better together.</summary>
internal sealed class SoupIngredients
{
    public const int HEIGHT = 26;

    private const int STEP = 25, BUTTON = 70;

    private SoupRecipe? soup_;
    private SoupMaterial[] materials_ = [];
    private string pairs_ = "";

    public void Show(SoupRecipe soup)
    {
        if (soup != soup_)
        {
            (soup_, materials_, pairs_) = (soup, [.. SoupPair.GetMaterials(soup)], MyFormBase.LT("コンボ <0>組", SoupPair.Find(soup).Count));
        }
    }

    public void Draw(Area place, Choice button)
    {
        place.Right(BUTTON, out place).Inset(0, 2, 0, 2).Item(button, 0).Button(pairs_);
        int step = Math.Min(STEP, (place.Width - STEP) / Math.Max(materials_.Length - 1, 1));
        for (int i = 0; i < materials_.Length; i++)
        {
            materials_[i].DrawIcon(place.G, place.X + step * i, place.Y + 1);
        }
    }
}
