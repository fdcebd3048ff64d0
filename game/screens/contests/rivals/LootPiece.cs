namespace form;

/// <summary>Something that bursts out of a beaten shop, bounces in the street, and then flies to where it counts.</summary>
/// <param name="picture">One of the game's pictures.</param>
/// <param name="x">Where it begins on the map, as <paramref name="y"/>.</param>
/// <param name="wait">Frames until it bursts out.</param>
internal sealed class LootPiece(int picture, int frame, int amount, int x, int y, int wait)
{
    private const float GRAVITY = .98f, BOUNCE = .6f, STILL = 2;

    private const int FLIGHT = 10, INTERVAL = 2;

    private float x_ = x + Lib.GetRand(-30, 30), y_ = y + Lib.GetRand(-12, 20), height_;
    private float across_ = Lib.GetRand(-25, 25) / 10f, down_ = Lib.GetRand(2, 12) / 10f, up_ = Lib.GetRand(6, 11);
    private int wait_ = wait, flight_, frame_ = frame;

    public int Picture => picture;

    public int Amount => amount;

    public bool IsChest => picture == RESGAME_SEB_CASKET;

    /// <summary>True while it moves.</summary>
    public bool Bounce()
    {
        if (--wait_ >= 0)
        {
            return true;
        }
        up_ -= GRAVITY;
        (x_, y_, height_) = (x_ + across_, y_ + down_, height_ + up_);
        if (height_ <= 0)
        {
            (height_, across_, down_, up_) = (0, across_ * BOUNCE, down_ * BOUNCE, -up_ * BOUNCE);
            if (up_ < STILL)
            {
                (across_, down_, up_) = (0, 0, 0);
                return false;
            }
        }
        return true;
    }

    /// <param name="order">Which one it is of those that leave.</param>
    public void Leave(int order) => (wait_, height_) = (INTERVAL * order, 0);

    /// <summary>False when it has arrived.</summary>
    public bool Fly() => --wait_ >= 0 || ++flight_ <= FLIGHT;

    public void Open() => frame_++;

    /// <summary>Where it is in the view, given the map's own 0, 0 there.</summary>
    public (int X, int Y) On(int left, int top) => (left + (int)x_, top + (int)(y_ - height_));

    public void Draw(Graphics g, int left, int top, int viewWidth)
    {
        var (fromX, fromY) = On(left, top);
        int toX = viewWidth - 40, toY = picture == RESGAME_SEB_GET_MONEY ? 46 : 66;
        if (wait_ < 0 || height_ > 0 || flight_ > 0 || up_ == 0)
        {
            AppData.GetInstance().resGame_.DrawSeb(
                g, Graph.Easing(fromX, toX, FLIGHT, flight_, 100), Graph.Easing(fromY, toY, FLIGHT, flight_, 100), picture, frame_);
        }
    }
}
