namespace form;

/// <summary>The shelf beside the machine: what a bowl gives for three, two and one star.</summary>
internal sealed class PrizeRack
{
    public const int WIDTH = 170, NARROW = 72;

    private const int EDGE = 7;

    private const int NICHES = 3, NICHE_HEIGHT = 62;

    private readonly PrizeName[] names_ = [new(), new(), new()];

    /// <param name="place">214 high; a narrow one has room for the things alone.</param>
    public void Draw(Area place, ResourceManager pictures, Gacha machine, int bowl)
    {
        int rank = machine.Board.inputLv_[bowl];
        var prizes = AppData.GetInstance().gachaPrizeList_[rank];
        bool isNarrow = place.Width < WIDTH;
        DrawWood(place.Left(place.Width - EDGE), pictures, place.X);
        DrawWood(place.Right(EDGE), pictures, place.X + place.Width - WIDTH);
        place.Top(20).Heading(isNarrow ? "" : "ランクの景品");
        place.At(isNarrow ? (NARROW - 12) / 2 : 12, 4, 12, 12).Grade(rank);
        for (int niche = 0; niche < NICHES; niche++)
        {
            int star = NICHES - 1 - niche;
            if (prizes.get_[star] is { } prize)
            {
                var thing = place.At(9, 25 + niche * NICHE_HEIGHT, 52, 52);
                PrizePicture.Draw(thing.Inset(4, 6, 4, 2), prize);
                if (!isNarrow)
                {
                    DrawLabel(place.At(68, 37 + niche * NICHE_HEIGHT, 86, 28), star, names_[niche].Of(prize));
                }
            }
        }
    }

    private static void DrawWood(Area part, ResourceManager pictures, int left)
    {
        part.Clip();
        pictures.DrawSeb(part.G, left, part.Y, RESGACHA_RACK);
        part.G.PopClip();
    }

    private static void DrawLabel(Area label, int star, string name)
    {
        for (int i = 0; i <= star; i++)
        {
            label.At(13 * i, 0, 14, 14).Icon(Icon.Star);
        }
        label.Bottom(13).Text(name, letters: Letters.Bold);
    }
}
