namespace game;

/// <summary>What is put down drops the rest of its way from the rope, bounces and raises dust. Only the last thing is on its way.</summary>
public sealed class Landing
{
    /// <summary>The frame in which it hits the floor.</summary>
    private const int HITS = 3;

    /// <summary>How high it is over the floor at each frame.</summary>
    private static readonly int[] heights_ = [18, 13, 6, 0, 0, 4, 6, 4, 0, 2, 0, 0];

    /// <summary>How much it gives as it hits the floor, in pixels of a low piece of furniture.</summary>
    private static readonly int[] squashes_ = [0, 0, 0, 2, 1, 0, 0, 0, 1, 0, 0, 0];

    private object? thing_;
    private ShopMap? map_;
    private int x_, y_, frame_;

    private static AppData Hub => AppData.GetInstance();

    /// <param name="cell">The cell that holds the thing.</param>
    public void Begin(ShopMap map, ShopChip cell)
    {
        if (thing_ != null && frame_ < HITS)
        {
            Hit();
        }
        (thing_, map_, frame_) = (ThingOn(cell), map, 0);
        (x_, y_) = (cell.GetDrawX() + ShopMap.STEP_X, cell.GetDrawY() + ShopMap.STEP_Y);
    }

    /// <summary>Moves it on by a frame.</summary>
    public void Move()
    {
        if (thing_ == null)
        {
            return;
        }
        frame_++;
        if (frame_ == HITS)
        {
            Hit();
        }
        if (frame_ == heights_.Length)
        {
            End();
        }
    }

    /// <summary>Nothing is on its way any more.</summary>
    public void End() => (thing_, map_) = (null, null);

    /// <summary>Until it has landed, a building is seen as a whole; then the work on it begins.</summary>
    public bool Brings(object thing) => thing == thing_;

    /// <summary>How high a building, a piece of equipment or furniture is over the floor at the moment.</summary>
    public int HeightOf(object? thing) => thing != null && thing == thing_ ? heights_[frame_] : 0;

    /// <summary>By how many pixels it is flatter at the moment.</summary>
    public int SquashOf(object? thing) => thing != null && thing == thing_ ? squashes_[frame_] : 0;

    private static object? ThingOn(ShopChip cell) => cell.building_ ?? cell.store_?.equip_ ?? (object?)cell.store_?.parts_;

    private void Hit()
    {
        Hub.PlaySe(RESSND_SE_SECCHI);
        Hub.AddEffect(0, map_, x_, y_, RESEFFECT_SEB_DUST);
    }
}
