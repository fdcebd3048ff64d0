namespace game;

/// <summary>A guest brings his shop along: a truck stops and honks, and column by column everything on it drops into its place. Then it drives on.</summary>
public sealed class MovingIn
{
    private const int COMES = 30, HONKS = 18, COLUMN = 4, LEAVES = 30;

    /// <summary>How far from its stop the truck comes into view, and its length, in units of the ground.</summary>
    private const int WAY = 420, LENGTH = 58;

    /// <summary>The road lies at most so many cells before the shop.</summary>
    private const int REACH = 6;

    private const int BOUNCE_FRAMES = 8;

    /// <summary>How high things are over the floor from the frame on in which they fall; as they hit it, they give a little.</summary>
    private static readonly int[] heights_ = [52, 45, 33, 16, -2, 3, 5, 3, -1, 1, 0];

    private StoreInfo? shop_;
    private int frame_;

    private static AppData Hub => AppData.GetInstance();

    private int Unloaded => COMES + HONKS + COLUMN * (shop_?.GetWidth() ?? 0) + heights_.Length;

    public bool IsUnderWay => shop_ != null;

    public bool IsHonking => shop_ != null && frame_ is >= COMES and < COMES + HONKS;

    public bool IsUnloading => frame_ >= COMES + HONKS;

    public void Begin(StoreInfo shop) => (shop_, frame_) = (shop, 0);

    /// <summary>Whatever isn't there yet is there now.</summary>
    public void End() => shop_ = null;

    /// <summary>Moves it on by a frame; false when the truck has left.</summary>
    public bool Move()
    {
        frame_++;
        int fall = frame_ - COMES - HONKS - Array.IndexOf(heights_, -2);
        if (frame_ == COMES)
        {
            Hub.PlaySe(RESSND_SE_ROULETTE);
        }
        else if (fall >= 0 && fall % COLUMN == 0 && fall / COLUMN < shop_?.GetWidth())
        {
            Hub.PlaySe(fall / COLUMN % 2 == 0 ? RESSND_SE_PANEL_HIGH : RESSND_SE_PANEL_LOW);
        }
        return frame_ < Unloaded + LEAVES;
    }

    /// <summary>How high what stands on a cell is over it; null while it is still on the truck.</summary>
    public int? HeightOf(ShopChip cell)
    {
        if (shop_ == null || cell.store_?.info_ != shop_)
        {
            return 0;
        }
        int age = frame_ - COMES - HONKS - COLUMN * (cell.GetAX() - shop_.parentX_);
        return age < 0 ? null : age < heights_.Length ? heights_[age] : 0;
    }

    /// <summary>The cell on the road beside which the truck stops, or null without a road.</summary>
    public ShopChip? FindStop()
    {
        if (shop_ is not { chips_: { } cells, map_: { } map })
        {
            return null;
        }
        int column = shop_.parentX_ + cells[0].Length / 2, bottom = shop_.parentY_ + cells.Length;
        for (int row = bottom + REACH; row >= bottom; row--)
        {
            if (map.GetMapChip(column, row) is { } cell && cell.GetBaseModel()?.type_ == ChipModel.TYPE_ROAD)
            {
                return cell;
            }
        }
        return null;
    }

    /// <summary>Hands the truck over to be drawn, on the far side of the road.</summary>
    public void Regist(ShopMap map, int ofX, int ofY)
    {
        if (shop_?.map_ != map || FindStop() is not { } stop)
        {
            return;
        }
        int way = frame_ < COMES ? Graph.Easing(WAY, 0, COMES, frame_, 100) : Graph.Easing(0, -WAY, LEAVES, frame_ - Unloaded, -100);
        bool drives = way != 0;
        int picture = (frame_ < COMES + HONKS + COLUMN * shop_.GetWidth() / 2 ? 0 : 2) + (drives ? frame_ / BOUNCE_FRAMES % 2 : 0);
        NoodleTruck.Put(RESGAME_SEB_GUEST_TRUCK, picture, stop.GetAX() * ShopMap.STEP_X - LENGTH / 2 + way, stop.GetAY(), ofX, ofY);
    }
}
