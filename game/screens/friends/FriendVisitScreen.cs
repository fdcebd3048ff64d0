namespace form;

/// <summary>Somebody's shop as it stands at home. It can be pushed about; its people and its menu can be looked at.</summary>
internal sealed class FriendVisitScreen(FriendInfo friend) : Screen(SubForm.TYPE_SHOW_FRIEND_DETAIL)
{
    private const int STAFF = 0, MENU = 1;

    /// <summary>Round the shop, and for the roof that it hasn't.</summary>
    private const int EDGE = 12, WALL = 40;

    private const int CAMERA = GameView.ID_SCROLL_CAMERA + 99;

    private readonly Choice buttons_ = new(2);
    private readonly DragGlide glide_ = new();
    private FriendPictures? pictures_;
    private HomeStreet? street_;
    private Neighbour owner_ = new(null);
    private StoreInfo? shop_;
    private float x_, y_;

    private NetStoreData Data => friend.info_!;

    protected override void Begin()
    {
        Form.ForceDraw();
        pictures_ = new();
        owner_ = new(friend, null, friend.loginTime_);
        // Whoever stands next door has his prices and his people there.
        shop_ = Visits.GuestShop is { } open && open.Friend.friendID_.Get() == friend.friendID_.Get() ? open : Data.ToStoreInfo();
        shop_.name_ = owner_.ShopName;
        street_ = HomeStreet.Find(friend);
    }

    protected override void End()
    {
        pictures_?.Dispose();
        street_?.Dispose();
    }

    protected override void Update()
    {
        var (x, y) = glide_.Glide();
        (x_, y_) = (x_ + x, y_ + y);
        buttons_.Move(2);
        if (buttons_.IsPressed)
        {
            Show(buttons_.Current == STAFF ? new StaffListScreen(friends: shop_) : new DishesScreen(shop_!, isForeign: true));
        }
        else if (Back)
        {
            Close();
        }
    }

    internal override bool DoTouch(TouchEvent e)
    {
        if (e.component.id != CAMERA)
        {
            return base.DoTouch(e);
        }
        var (x, y) = glide_.Follow(e);
        (x_, y_) = (x_ + x, y_ + y);
        return false;
    }

    protected override void Draw(Graphics g)
    {
        var view = BelowCloth(g);
        if (IsWide)
        {
            DrawShop(view.Inset(0, 0, surface.Desk.WIDTH, 0));
            view.Desk(out _).Left(1).Fill(Palette.Cedar[0]);
            DrawPage(Window(g, owner_.ShopName));
        }
        else
        {
            var page = view.Bottom(96, out view);
            DrawShop(view);
            DrawPage(page.Plank().Inset(3, 0, 3, 2).Paper().Inset(6, 4, 6, 4));
        }
    }

    private void DrawShop(Area place)
    {
        int[] box = Data.GetBBox();
        x_ = Limit(x_, place.Width - box[2]);
        y_ = Limit(y_, place.Height - box[3] - WALL);
        place.Fill(Palette.Grass[2]);
        street_?.Draw(place, (int)x_, (int)y_, Form.loopCounter_);
        GameView.GetInstance().AddDragTouch(place.G, CAMERA, place.X, place.Y, place.Width, place.Height);
    }

    /// <summary>A shop that fits stays where it can be seen whole; of a larger one every corner can be reached.</summary>
    private static float Limit(float way, int spare)
    {
        int most = Math.Abs(spare) / 2 + (spare < 0 ? EDGE : 0);
        return Math.Clamp(way, -most, most);
    }

    private void DrawPage(Area page)
    {
        page.Bottom(Area.BUTTON, out page).Buttons(buttons_, "店員", "お品書き");
        if (IsWide)
        {
            pictures_!.DrawHome(page.Top(104, out page), owner_, shop_!.menu_.FirstOrDefault() ?? owner_.Favourite, shop_.GetBowl(), Form.loopCounter_);
            page.Top(3, out page);
        }
        var slips = page.Top(Area.SLIP, out page);
        slips.Column(0, 2).Slip(owner_.Name).Icon(Icon.Heart);
        slips.Column(1, 2).Slip(owner_.Prefecture.name_).Icon(Icon.Map);
        page.Top(2, out page);
        var row = page.Top(Area.FIGURE, out page);
        row.Column(0, 2).Value("ラーメン", shop_!.menu_.Size());
        row.Column(1, 2).Value("サイド", shop_.sideMenu_.Size());
        if (page.Height >= Area.FIGURE)
        {
            row = page.Top(Area.FIGURE, out page);
            row.Column(0, 2).Value("店員", shop_.clerk_.Size());
            row.Column(1, 2).Value("ランク", friend.rank_);
        }
        foreach (var recipe in shop_.menu_)
        {
            if (page.Height < Area.FIGURE)
            {
                break;
            }
            row = page.Top(Area.FIGURE, out page);
            row.Left(20, out row).Icon(Icon.Bowl);
            row.Right(54, out row).Inset(0, 0, 3, 0).Price(recipe.GetSalePrice());
            row.Text(Neighbour.Own(BowlRow.Fit(recipe.name_, row.Width)));
        }
    }
}
