namespace form;

/// <summary>A guest comes with his shop on a truck, and it is put up next door. A press makes that faster.</summary>
internal sealed class GuestArrivalScreen(StoreInfo shop) : StreetScene(UNLISTED)
{
    private const int FAST = 4;

    /// <summary>A narrow view first looks at the truck, then at the shop.</summary>
    private const int GLIDE = 16;

    /// <summary>How high over the road the truck says something.</summary>
    private const int HORN = 62;

    private bool isFast_;
    private int atTruck_;

    protected override ShopMap Map => shop.Map;

    protected override IEnumerable<ShopChip> Ground => shop.chips_.SelectMany(row => row);

    protected override void Begin()
    {
        base.Begin();
        Hub.MovingIn.Begin(shop);
    }

    protected override void End()
    {
        base.End();
        Hub.MovingIn.End();
    }

    protected override void Play()
    {
        isFast_ |= Enter || Back;
        for (int i = isFast_ ? FAST : 1; i > 0; i--)
        {
            if (!Hub.MovingIn.Move())
            {
                Close();
                return;
            }
        }
        if (!IsWide && Hub.MovingIn.FindStop() is { } stop)
        {
            atTruck_ = Math.Clamp(atTruck_ + (Hub.MovingIn.IsUnloading ? -1 : 1), 0, GLIDE);
            LookAt(stop, GLIDE, atTruck_);
        }
    }

    protected override void DrawScene(Graphics g, int x, int y)
    {
        if (Hub.MovingIn.IsHonking && Hub.MovingIn.FindStop() is { } stop)
        {
            const string HONK = "プップー！";
            int width = Letters.Bold.StringWidth(LT(HONK)) + 10;
            View(g).At(x + stop.GetDrawX() + ShopMap.STEP_X - width / 2, y + stop.GetDrawY() - HORN + ShopMap.STEP_Y, width, 17).Balloon(width / 2).Text(HONK, letters: Letters.Bold);
        }
    }
}
