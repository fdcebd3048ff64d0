namespace form;

/// <summary>A friend's shop stands next door: what it sells can be bought, medals say thank you, and one day it leaves.</summary>
/// <param name="shop">The shop in the street; without one, the guest's who is there.</param>
internal sealed class FriendShopScreen(StoreInfo shop) : Screen(SubForm.TYPE_FRIEND_SHOP)
{
    private const int SCENE = 86, CARD = 36, CARDS = 4, MEDALS = 3;

    private const int GOODBYE = 0;

    /// <summary>Frames between two medals that hop out of the button, and those that each needs to the guest's gate.</summary>
    private const int HOP = 6, FLIGHT = 18, ARC = 46;

    /// <summary>What every guest brings along, in the order of the landscapes; when it is gone, so is he.</summary>
    private static readonly string[] weather_ = ["雪がとけるまで", "花がちるまで", "もみじがちるまで", "湯気がきえるまで", "潮風がやむまで"];

    private static readonly string[] greetings_ = ["雪をつれてきたよ。", "花びら、ついてきちゃった。", "もみじ、きれいでしょ？", "湯けむりといっしょだよ。", "海のにおい、する？"];

    private readonly Choice dishes_ = new(), goods_ = new(CARDS) { ChoosesFirst = true }, buttons_ = new(2) { IsQuiet = true };
    private readonly Amount medals_ = new(0);
    private readonly Written<int> rest_ = new(seconds => $"{seconds / 60}:{seconds % 60:00}");
    private FriendPictures? pictures_;
    private Neighbour? owner_;
    private BaseDataExt[] sold_ = [];

    /// <summary>What the player was looking at.</summary>
    private (int X, int Y) before_;

    /// <summary>How many medals fly, and for how long already.</summary>
    private int flying_, flight_;

    /// <summary>What the guest gives for the medals that fly, or null.</summary>
    private int[]? present_;

    private static Player Player => Hub.player_;

    private StoreInfo? Shop => shop ?? Visits.GuestShop;

    private int Rest => Math.Clamp(owner_!.Info!.escapeTime_.Get(), 0, FriendInfo.SALE_TIME);

    protected override void Begin()
    {
        pictures_ = new();
        Hub.frmGame_.RestCursor();
        before_ = (Player.GetCursor()[0], Player.GetCursor()[1]);
        if (Shop?.friendInfo_ is { } friend)
        {
            owner_ = new(friend, null, friend.loginTime_);
            sold_ = Visits.GetGoods(Shop);
            Visits.ShowGuest();
        }
        Focus = goods_;
    }

    protected override void End()
    {
        pictures_?.Dispose();
        Hub.frmGame_.SetCursor(before_.X, before_.Y);
    }

    protected override void Update()
    {
        if (owner_ == null || Shop is not { IsClosed: false } open)
        {
            Close();
            return;
        }
        SetKeys(AppData.SOFT_SYOUSAI, AppData.SOFT_MODORU);
        if (flying_ > 0)
        {
            Fly();
            return;
        }
        dishes_.Move(open.menu_.Size());
        goods_.Columns = CARDS;
        goods_.Move(sold_.Length);
        medals_.Move(MEDALS);
        buttons_.Move(2);
        if (goods_.IsPressed)
        {
            Buy(sold_[goods_.Current]);
        }
        else if (dishes_.IsPressed)
        {
            Show(BowlPageScreen.OnMenu(open, dishes_.Current, true));
        }
        else if (buttons_.IsPressed)
        {
            Press(buttons_.Current, open);
        }
        else if (PressedSoft(AppData.SOFT_SYOUSAI))
        {
            Show(new FriendVisitScreen(owner_.Info!));
        }
        else if (Back)
        {
            Close();
        }
    }

    private void Press(int button, StoreInfo open)
    {
        if (button == GOODBYE)
        {
            Show(new FriendGoodbyeScreen(open));
        }
        else
        {
            Thank();
        }
    }

    private void Buy(BaseDataExt good)
    {
        if (Visits.IsSoldOut(good))
        {
            Say("おみやげはひとつずつです");
        }
        else if (good.IsMaxNum())
        {
            Say("もうこれいじょう<br>持てません");
        }
        else if (Pay(Price.Of(good)))
        {
            Visits.Buy(good);
            Hub.PlaySe(RESSND_SE_MONEY_NYUUKIN);
        }
    }

    private void Thank()
    {
        int medals = medals_.Value;
        if (medals == 0)
        {
            Say("おくるメダルを<br>えらんでください");
        }
        else if (CanPay(new(Medals: medals)))
        {
            var friend = owner_!.Info!;
            Show(new HttpForm(() => Visits.Thank([friend], medals), owner_.Name), answer =>
            {
                if (answer.result_ == HttpForm.SUCCESS)
                {
                    Player.Pay(new(Medals: medals), MyCoin.LOGTYPE_NET);
                    medals_.Value = 0;
                    (flying_, flight_, present_) = (medals, 0, Visits.TakePresent(sold_));
                }
            });
        }
    }

    /// <summary>Each medal rings a little higher than the one before.</summary>
    private void Fly()
    {
        if (flight_ % HOP == 0 && flight_ / HOP < flying_)
        {
            Hub.PlaySe(RESSND_SE_GACHA_CHIME + flight_ / HOP);
        }
        if (++flight_ >= HOP * (flying_ - 1) + FLIGHT)
        {
            flying_ = 0;
            Hub.PlaySe(RESSND_SE_KIRAN_2);
            Answer(owner_!.Info!);
        }
    }

    private void DrawFlight(Area view, (int X, int Y) from, StoreInfo open)
    {
        int[] middle = open.Map.GetStoreMiddle(open);
        var (toX, toY) = IsWide ? Hub.frmGame_.ToView(middle[0], middle[1]) : (view.Width / 2, 0);
        for (int i = 0; i < flying_; i++)
        {
            int frame = flight_ - HOP * i;
            if (frame is > 0 and < FLIGHT)
            {
                int rise = ARC * 4 * frame * (FLIGHT - frame) / (FLIGHT * FLIGHT);
                view.At(from.X + (toX - from.X) * frame / FLIGHT - 8, from.Y + (toY - from.Y) * frame / FLIGHT - rise - 8, 16, 16).Icon(Icon.Medal);
            }
        }
    }

    /// <summary>The first medals of a visit bring a present: one of what the guest cooks with.</summary>
    private void Answer(FriendInfo friend)
    {
        Show(SubForm.MakeTalkForm("わあ、ありがとう！　<br>またよんでね。", "", Talk.TYPE_INVITATION_FRIEND, Player.invitationFriend_.IndexOf(friend), ""));
        if (present_ != null)
        {
            Show(new RewardScreen(new GivenReward(present_, hands: false)));
        }
        Hub.AutoSave();
    }

    protected override void Draw(Graphics g)
    {
        if (owner_ == null || Shop is not { IsClosed: false } open)
        {
            return;
        }
        var page = Window(g, owner_.ShopName);
        var keys = page.Bottom(Area.BUTTON, out page);
        keys.Buttons(buttons_, "おわかれ", "メダルをおくる");
        if (IsWide)
        {
            var scene = page.Top(SCENE, out page);
            pictures_!.DrawHome(scene, owner_, open.menu_.Get(dishes_.Current), open.GetBowl(), Form.loopCounter_);
            if (!owner_.HasComeForward)
            {
                string words = greetings_[owner_.Landscape];
                scene.At(5, 3, Letters.Bold.StringWidth(LT(words)) + 10, 16).Balloon(28).Text(words, letters: Letters.Bold);
            }
            page.Top(2, out page);
        }
        var slips = page.Top(Area.SLIP, out page);
        slips.Column(0, 2).Slip(owner_.Name).Icon(Icon.Heart);
        slips.Column(1, 2).Slip(owner_.Prefecture.name_).Icon(Icon.Map);
        DrawFoot(page.Bottom(Area.FIGURE + Area.BUTTON + 3, out page));
        // Where nothing shows the owner's home there is room for more of what he brought.
        int lines = !IsWide && sold_.Length > CARDS ? 2 : 1;
        var cards = page.Bottom(lines * CARD + 11, out page);
        cards.Top(11, out cards).Text("おみやげに", color: Palette.Sumi[2], letters: Letters.Small)
            .Text(sold_.ElementAtOrDefault(goods_.Shown)?.GetName() ?? "", Graphics.ANCHOR_RIGHT, letters: Letters.Small);
        foreach (var card in cards.Rows(goods_, CARD, 3))
        {
            DrawGood(card, sold_[card.Index]);
        }
        foreach (var row in page.Rows(dishes_, Area.FIGURE))
        {
            DrawDish(row.Ground(), open.menu_.Get(row.Index));
        }
        DrawFlight(View(g), (keys.X + keys.Width * 3 / 4, keys.Y), open);
    }

    private void DrawFoot(Area foot)
    {
        var time = foot.Top(Area.FIGURE, out foot);
        time.Inset(3, 0, 0, 1).Text(weather_[owner_!.Landscape], color: Palette.Sumi[1]);
        time.Inset(86, 6, 34, 0).Gauge(Rest * 100 / FriendInfo.SALE_TIME, Palette.Indigo);
        time.Inset(0, 0, 3, 1).Text(rest_.Of(Rest), Graphics.ANCHOR_RIGHT, letters: Letters.Figures);
        time.Bottom(1).Fill(Palette.Cream[2]);
        foot = foot.Inset(0, 1, 0, 2);
        foot.Inset(3, 0, 0, 0).Text("お礼のメダル", color: Palette.Sumi[1]);
        foot.Right(120).Amount(medals_);
    }

    private static void DrawGood(Area card, BaseDataExt good)
    {
        bool isSold = Visits.IsSoldOut(good);
        card.Plate(card.IsChosen ? Palette.Amber[2] : Palette.Hinoki[1], isSold ? Palette.Stone[3] : card.IsChosen ? Palette.Amber[4] : card.IsHovered ? Palette.Cream[4] : Palette.Hinoki[4]);
        good.DrawIcon(card.G, card.X + (card.Width - 22) / 2, card.Y + 1);
        var price = card.Bottom(13);
        if (isSold)
        {
            price.Centred("売切れ", Palette.Sumi[2]);
        }
        else
        {
            price.Centred(Area.Sum(good.GetShopBuyPrice()), Player.GetMoney() < good.GetShopBuyPrice() ? Palette.Shu[1] : null, Letters.Bold);
        }
        card.Touch();
        card.Hand();
    }

    private static void DrawDish(Area row, RamenRecipe dish)
    {
        row.Right(56, out row).Price(dish.GetSalePrice());
        if (dish.topping_.IsEmpty())
        {
            row.At(0, 0, 16, row.Height).Icon(Icon.Bowl);
        }
        else
        {
            dish.topping_.Get(0).GetMaterial().DrawIcon(row.G, row.X - 2, row.Y - 3);
        }
        row = row.Inset(20, 0, 0, 0);
        row.Name(Neighbour.Own(BowlRow.Fit(dish.name_, row.Width)), false);
    }
}
