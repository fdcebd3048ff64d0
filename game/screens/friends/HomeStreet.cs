#nullable enable
namespace form;

/// <summary>Somebody's shop in the street where it stands at home, with his people in it.</summary>
internal sealed class HomeStreet : IDisposable
{
    /// <summary>The street goes on as far beyond its map as any view reaches.</summary>
    private const int BEYOND = 600;

    private readonly ShopMap map_;
    private readonly StoreInfo shop_;
    private readonly Offscreen picture_;

    /// <summary>What of the map is seen.</summary>
    private int x_, y_, width_ = 1, height_ = 1;

    private HomeStreet(ShopMap map)
    {
        (map_, shop_) = (map, map.GuestShop!);
        picture_ = Offscreen.CreateOffscreen(DrawPeople, DrawGround, GetLayout, 0, 1);
    }

    private static AppData Hub => AppData.GetInstance();

    /// <summary>Null if nobody knows such a street.</summary>
    public static HomeStreet? Find(FriendInfo who) => ShopMap.CreateHome(who) is { } map ? new(map) : null;

    public void Dispose() => picture_.Dispose();

    /// <summary>Draws the shop in the middle of a place, or pushed aside by so much.</summary>
    public void Draw(Area place, int pushedX, int pushedY, int tick)
    {
        int[] middle = map_.GetStoreMiddle(shop_);
        (x_, y_, width_, height_) = (middle[0] - place.Width / 2 - pushedX, middle[1] - place.Height / 2 - pushedY, place.Width, place.Height);
        if (!picture_.IsEmpty)
        {
            place.G.DrawScaledImage(picture_.Image, place.X, place.Y, width_, height_, 0, 0, width_, height_);
        }
        if (Neighbour.WeatherOf(shop_.friendInfo_) is >= 0 and var season && !Hub.IsQualityLow())
        {
            place.G.ClipRect(place.X, place.Y, place.Width, place.Height, true);
            SeasonDrift.Draw(place.G, place, x_, y_, season, LampLight.GetDarkness(Hub.GetTimeZoneColor()) > 50, tick);
            place.G.PopClip();
        }
    }

    private void GetLayout(out int width, out int height, out Image.Format format, out Image.Filter filterMode) =>
        (width, height, format, filterMode) = (width_, height_, Image.Format.ARGB32, Image.Filter.Point);

    private bool DrawGround(Graphics g, Offscreen offscreen)
    {
        map_.DrawOffScreen(g, map_.viewX_ - BEYOND, map_.viewY_ - BEYOND, map_.viewW_ + 2 * BEYOND, map_.viewH_ + 2 * BEYOND, 0, 0);
        return true;
    }

    private bool DrawPeople(Graphics g, Offscreen offscreen)
    {
        map_.SetDrawArea(0, 0, width_, height_, x_, y_);
        offscreen.SetStaticsTransform(-x_, -y_, 0, 1, 1);
        Hub.ClearZSortObjects();
        for (int i = 0; i < shop_.clerk_.Size(); i++)
        {
            shop_.clerk_.ElementAt(i).RegistZSort(map_, i, -x_, -y_);
        }
        map_.RegistZSort(-x_, -y_);
        Hub.Zsort(0);
        Hub.DrawZSortObjects(g, 0);
        Hub.ClearZSortObjects();
        return true;
    }
}
