namespace form;

/// <summary>Somebody's shop in the street where it stands at home, with his people in it and guests who eat there.</summary>
internal sealed class HomeStreet : IDisposable
{
    /// <summary>The street goes on as far beyond its map as any view reaches.</summary>
    private const int BEYOND = 600;

    private readonly ShopMap map_;
    private readonly StoreInfo shop_;
    private readonly HumanCustomer[] guests_;
    private Offscreen? picture_;

    /// <summary>Land, trees and houses of his prefecture.</summary>
    private readonly ResourceManager look_;

    /// <summary>What of the map is seen.</summary>
    private int x_, y_, width_, height_;

    private int tick_;

    private HomeStreet(ShopMap map)
    {
        (map_, shop_) = (map, map.GuestShop!);
        guests_ = Seat();
        look_ = AppData.OpenStreet(Weather is >= 0 and var season ? season : Hub.Season, shop_.Friend.prefecture_);
    }

    private static AppData Hub => AppData.GetInstance();

    /// <summary>The season that it always is where snow, blossoms or red leaves fall; -1 elsewhere.</summary>
    private int Weather => Neighbour.WeatherOf(shop_.Friend);

    /// <summary>Null if nobody knows such a street.</summary>
    public static HomeStreet? Find(FriendInfo who) => ShopMap.CreateHome(who) is { } map ? new(map) : null;

    public void Dispose()
    {
        picture_?.Dispose();
        map_.ReleaseGround();
        look_.Dispose();
    }

    /// <summary>Draws the shop in the middle of a place, or pushed aside by so much.</summary>
    public void Draw(Area place, int pushedX, int pushedY, int tick)
    {
        tick_ = tick;
        int[] middle = map_.GetStoreMiddle(shop_);
        (x_, y_, width_, height_) = (middle[0] - place.Width / 2 - pushedX, middle[1] - place.Height / 2 - pushedY, place.Width, place.Height);
        if (picture_ == null)
        {
            // How large it is isn't known before.
            picture_ = Offscreen.CreateOffscreen((g, offscreen) => DrawAtHome(DrawPeople, g, offscreen), (g, offscreen) => DrawAtHome(DrawGround, g, offscreen), GetLayout, 0, 1);
            picture_.Render();
        }
        if (!picture_.IsEmpty)
        {
            place.G.DrawScaledImage(picture_.Image, place.X, place.Y, width_, height_, 0, 0, width_, height_);
        }
        if (Weather is >= 0 and var season && !Hub.IsQualityLow())
        {
            place.Clip();
            SeasonDrift.Draw(place.G, place, x_, y_, season, LampLight.GetDarkness(Hub.GetTimeZoneColor()), tick);
            place.G.PopClip();
        }
    }

    private void GetLayout(out int width, out int height, out Image.Format format, out Image.Filter filterMode) =>
        (width, height, format, filterMode) = (width_, height_, Image.Format.ARGB32, Image.Filter.Point);

    /// <summary>Meanwhile everything takes the look of his prefecture for that of the player's.</summary>
    private bool DrawAtHome(Func<Graphics, Offscreen, bool> draw, Graphics g, Offscreen offscreen)
    {
        var own = Hub.resSeason_;
        (Hub.resSeason_, Hub.IsAway) = (look_, true);
        try
        {
            return draw(g, offscreen);
        }
        finally
        {
            (Hub.resSeason_, Hub.IsAway) = (own, false);
        }
    }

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
        for (int i = 0; i < guests_.Length; i++)
        {
            // Everybody is at another bite.
            guests_[i].frame_ = (tick_ + 7 * i) % Math.Max(Hub.resBody_.seb[guests_[i].overwriteSeb_].maxFrame_, 1);
            guests_[i].RegistZSort(map_, i, -x_, -y_);
        }
        map_.RegistZSort(-x_, -y_);
        Hub.Zsort(0);
        Hub.DrawZSortObjects(g, 0);
        Hub.ClearZSortObjects();
        return true;
    }

    /// <summary>Two of three seats are taken, by people whom the player knows from his own shop.</summary>
    private HumanCustomer[] Seat()
    {
        var known = Hub.player_.GetRegion().GetAllEnableCustomer();
        var guests = new List<HumanCustomer>();
        var seats = shop_.GetChair();
        for (int i = 0; i < seats.Count && !known.IsEmpty(); i++)
        {
            if ((i + shop_.parentX_) % 3 == 0)
            {
                continue;
            }
            var seat = seats[i];
            var guest = new HumanCustomer(known.Get(5 * i % known.Size()))
            {
                map_ = map_, storeID_ = shop_.id_, storeAx_ = (short)shop_.parentX_, storeAy_ = (short)shop_.parentY_, ticket_ = new(),
            };
            guest.SetPosition(seat.x_, seat.y_, seat.dir_);
            guest.overwriteSeb_ = RESBODY_SEB_EAT_UP + seat.dir_;
            guests.Add(guest);
        }
        return [.. guests];
    }
}
