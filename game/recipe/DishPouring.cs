namespace game;

/// <summary>Dishes without a bowlful of soup have their own: a ladle of sauce, a pan for the dipping cup, or a cold soup that is stirred.</summary>
public sealed class DishPouring(int dish)
{
    /// <summary>How long a vessel comes and goes, and how long each picture of its pouring shows.</summary>
    public const int COME_FRAMES = 13, LEAVE_FRAMES = 10, PICTURE_FRAMES = 3;

    /// <summary>The picture at which a ladle has poured.</summary>
    private const int LADLE_POURED = 7, PAN_LEAVES = 8;

    public const int STIR_FRAMES = 152, STIR_BEGIN = COME_FRAMES + 4, STIR_END = STIR_BEGIN + STIR_FRAMES;

    public int Dish => dish;

    public int Frame { get; private set; }

    /// <summary>Frames since it has poured; below 0 before.</summary>
    public int Poured => dish switch
    {
        Bowl.TYPE_OIL => Frame - COME_FRAMES - LADLE_POURED * PICTURE_FRAMES,
        Bowl.TYPE_TUKE => Frame - PanFrames * PICTURE_FRAMES,
        _ => Frame - STIR_END,
    };

    /// <summary>The picture of its pouring.</summary>
    public int Picture => Math.Max(dish == Bowl.TYPE_OIL ? Frame - COME_FRAMES : Frame, 0) / PICTURE_FRAMES;

    /// <summary>The noodles may come. Cold ones are there from the beginning.</summary>
    public bool IsReady => dish == Bowl.TYPE_HIYASHI || Poured >= (dish == Bowl.TYPE_TUKE ? PAN_LEAVES : 0);

    private static int PanFrames => AppData.GetInstance().resCook_.seb[RESCOOK_SEB_TUKE_PAN].Length;

    public void Update() => Frame++;
}
