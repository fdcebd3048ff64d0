namespace form;

/// <summary>The small stage on which good and bad news are played: operator and player jump up, and bowls with legs come running.</summary>
internal static class NewsStage
{
    /// <summary>The size of a scene; a narrower place cuts its sides off.</summary>
    public const int WIDTH = 226, HEIGHT = 92;

    public const int JOY = 0, SORROW = 1, LABORATORY = 2, FAIR = 3, KITCHEN = 4;

    /// <summary>Faces of large figures.</summary>
    public const int GLAD = Customer.HEAD_SMILE, SURPRISED = Customer.HEAD_WOW, SAD = 4;

    private const int STEP = 8, RUN = 20, FLOOR = 4, ASIDE = 32, PAPER = 9, SHELF = 19;

    /// <summary>How deep people still stand: they rise, and dip once.</summary>
    private static readonly int[] depth_ = [60, 52, 44, 36, 29, 22, 16, 11, 7, 4, 2, 0, 0, 0, 0, 1, 3, 5, 6, 5, 3, 1, 0];

    /// <summary>Where the fellows stand, from the edges: at the sides, or before what is shown.</summary>
    private static readonly int[] places_ = [12, 32], before_ = [74, 94];

    private static AppData Hub => AppData.GetInstance();

    private static ResourceManager Pictures => Hub.resNews_;

    public static void DrawScene(Area place, int scene, int frame) =>
        Pictures.DrawSeb(place.G, place.X + (place.Width - WIDTH) / 2, place.Y, RESNEWS_SCENE, 2 * scene + frame / STEP % 2);

    /// <summary>The crew beside a sheet of paper, for something to be seen; a wide one has the stage for itself. The answer is the place on the paper.</summary>
    public static Area DrawShow(Area place, int width, int scene, int frame)
    {
        DrawScene(place, scene, frame);
        if (place.Width - width >= 3 * ASIDE)
        {
            DrawCrew(place, GLAD, place.Width / 2 - ASIDE, frame);
        }
        var paper = place.At((place.Width - width) / 2, PAPER, width, HEIGHT - PAPER - SHELF);
        paper.Plate(Palette.Cedar[0], Palette.Cream[4]);
        return paper.Inset(3);
    }

    /// <summary>The operator, and the player as he looks.</summary>
    /// <param name="apart">How far each stands from the middle.</param>
    public static void DrawCrew(Area place, int face, int apart, int frame)
    {
        int middle = place.X + place.Width / 2;
        Pictures.DrawSeb(place.G, middle - apart, FootAt(frame), RESNEWS_OPERATOR, face);
        FriendPictures.DrawDoll(place.G, middle + apart, FootAt(frame - 4), Hub.player_.avatar_, face, frame, Pictures, RESNEWS_HEAD, RESNEWS_BODY, 0);

        int FootAt(int rising) => place.Y + place.Height + 4 + depth_[Math.Clamp(rising, 0, depth_.Length - 1)];
    }

    /// <summary>They come in from both sides.</summary>
    /// <param name="isShow">Something stands in the middle, and they before it.</param>
    public static void DrawFellows(Area place, int frame, bool isShow = true, bool isSad = false)
    {
        int[] places = isShow ? before_ : places_;
        for (int i = 0; i < places.Length; i++)
        {
            int way = Graph.Easing(-40, places[i], RUN, frame, 80), picture = (isSad ? 2 : 0) + (frame + 5 * i) / 6 % 2;
            Pictures.DrawSeb(place.G, place.X + way, place.Y + place.Height - FLOOR, RESNEWS_FELLOW, picture);
            Pictures.DrawSeb(place.G, place.X + place.Width - way, place.Y + place.Height - FLOOR, RESNEWS_FELLOW, picture);
        }
    }
}
