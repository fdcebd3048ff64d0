namespace form;

/// <summary>A cupboard in the daylight, and a stand behind a red curtain.</summary>
internal abstract partial class BackRoomScreen
{
    private const int POST = 10, EDGE = 8, INFO = 84, FLOOR = 76;

    private const int CUPBOARD = 41, THING = 55, PICTURE = 30, SHELF = 14, SHEET = 8;

    private const int STAND = 75, OFFER = 65, BOARD = 25, GLOW = 34;

    private const int HEAD = 26, HEADS = 5, BUTTON = 64, TAKE = 74;

    private static readonly string[] kinds_ = ["すべて", .. ItemData.MAIN_TYPE_LIST];

    private readonly Written<int> time_ = new(seconds => LT("<0>秒", seconds));
    private readonly Written<int> take_ = new(price => LT("メダル<0>枚", price));

    protected override void Draw(Graphics g)
    {
        var view = BelowCloth(g);
        if (!IsWide)
        {
            if (isAtMedals_)
            {
                DrawCorner(view);
            }
            else
            {
                DrawHome(view);
            }
            return;
        }
        var foot = view.Bottom(surface.Desk.KEYS_HEIGHT, out view).Fill(Palette.Cedar[2]);
        DrawFoot(RoomShelf.Draw(foot.Inset(0, 0, surface.Desk.WIDTH, 0).Bottom(RoomShelf.HEIGHT)));
        int half = (view.Width - POST) / 2;
        DrawHome(view.Left(half, out view));
        var post = view.Left(POST, out view).Fill(Palette.Cedar[0]).Inset(1, 0, 1, 0).Fill(Palette.Cedar[2]);
        post.Left(2).Fill(Palette.Cedar[3]);
        post.Right(2).Fill(Palette.Cedar[1]);
        DrawCorner(view);
    }

    private static void DrawFoot(Area cells)
    {
        RoomShelf.Cell(cells, 0, Icon.Medal, "", Area.Figure(Player.GetMedalNum()));
        RoomShelf.Cell(cells, 1, Icon.Flask, "", Area.Figure(Player.GetResearchPoint()));
        RoomShelf.Cell(cells, 2, Icon.Bolt, "", Area.Figure(Player.GetStamina()));
        RoomShelf.Cell(cells, 3, Icon.MoneyBag, "", Area.Sum(Player.GetMoney()));
    }

    private void DrawHome(Area side)
    {
        var g = side.G;
        side.Fill(Palette.Cream[3]);
        side.Top(3).Fill(Palette.Cedar[2]);
        if (Outlook.IsSunny)
        {
            side.Inset(0, 3, 0, 0).Clip();
            pictures_!.DrawSeb(g, side.X + 40, side.Y + 3, RESROOM_SUNLIGHT);
            g.PopClip();
        }
        var floor = side.Bottom(FLOOR).Fill(Palette.Leaf[4]);
        floor.Top(2).Fill(Palette.Leaf[3]);
        if (side.Width > 290)
        {
            pictures_!.DrawSeb(g, side.X + side.Width - 46, side.Y + 3, RESROOM_CAT);
        }
        var head = side.At(EDGE + 2, CUPBOARD - Area.TAB - 1, Math.Min(4 * 54, side.Width - 2 * EDGE), Area.TAB);
        if (IsForOne)
        {
            head.Plate(Palette.Cedar[0], Palette.Cream[4]).Centred(clerk?.name_ ?? bowl?.name_ ?? "", letters: Letters.Bold);
        }
        else
        {
            // The key that turns them needs room beside them.
            head = IsWide ? head.Left(Math.Min(head.Width, side.Width - 2 * EDGE - 2 - Area.TAB_KEY)) : head;
            head.Tabs(tabs_, 0, kinds_);
            if (!isAtMedals_)
            {
                head.At(head.Width, 0, Area.TAB_KEY, head.Height).TabKey();
            }
        }
        var info = side.Bottom(INFO + 4).Inset(EDGE, 0, EDGE, 4);
        var cupboard = side.Inset(EDGE, CUPBOARD, EDGE, INFO + 9).Plate(Palette.Cedar[0], Palette.Cedar[2]).Inset(4, 5, 3, 3);
        things_.Columns = Math.Max((cupboard.Width - Area.BAR) / (THING + 2), 1);
        // Whole rows, also where there is less room.
        foreach (var cell in cupboard.Rows(things_, Math.Min(cupboard.Height / 3, THING), 2))
        {
            DrawThing(cell, items_[cell.Index]);
        }
        if (items_.Length > 0)
        {
            DrawThingInfo(info, items_[things_.Shown]);
        }
        else
        {
            cupboard.Top(THING).Middle(170, 30).Plate(Palette.Hinoki[1], Palette.Cream[4]).Centred("ここにはまだ何もありません。", Palette.Sumi[1]);
        }
    }

    /// <summary>A picture over its number. What the player could buy but doesn't have is grey and shows its price.</summary>
    private void DrawThing(Area cell, ItemData item)
    {
        bool isOut = item.GetNum() == 0, isLit = cell.IsChosen && !isAtMedals_;
        int[] ramp = cell.IsChosen ? Palette.Amber : isOut ? Palette.Stone : Palette.Hinoki;
        cell.Plate(isLit ? Palette.Amber[1] : Palette.Cedar[0], ramp[cell.IsChosen ? 4 : 3]);
        var board = cell.Inset(1).Bottom(SHELF).Fill(ramp[cell.IsChosen ? 3 : 2]).Inset(2, 0, 3, 0);
        IconSheet.Draw(cell.G, pictures_!, RESROOM_ITEM, item.iconU_, item.iconV_, cell.X + (cell.Width - PICTURE) / 2 - 1, cell.Y + (cell.Height - SHELF - PICTURE) / 2);
        if (isShop || isOut && item.stockFlag_ == 0)
        {
            DrawPrice(board, item);
        }
        else
        {
            board.Text(Area.Count(item.GetNum()), Graphics.ANCHOR_RIGHT, letters: Letters.Figures);
        }
        // The shop's goods and the player's own things have marks of their own.
        ref sbyte isNew = ref isShop ? ref item.stockNew_ : ref item.new_, isSeen = ref isShop ? ref item.stockNewDelete_ : ref item.newDelete_;
        isNew = cell.Index == things_.Shown ? Lib.NO : isNew;
        cell.Inset(0, 4, 4, 0).Dot(isNew == Lib.YES && (!isOut || isShop));
        isSeen = Lib.YES;
        cell.Touch().Hand();
    }

    private void DrawThingInfo(Area slip, ItemData item)
    {
        var (picture, words) = Info(slip, !isAtMedals_);
        IconSheet.Draw(slip.G, pictures_!, RESROOM_ITEM, item.iconU_, item.iconV_, picture.X + (picture.Width - PICTURE) / 2, picture.Y + (picture.Height - PICTURE) / 2);
        var name = words.Top(14, out words);
        if (item.IsTimeType())
        {
            var time = name.Right(46, out name);
            time.Left(14, out time).Icon(Icon.Clock);
            time.Text(time_.Of(item.GetEffectTime()), Graphics.ANCHOR_RIGHT, letters: Letters.Bold);
        }
        name.Text(item.GetName(), letters: Letters.Figures);
        words.Lines(item.explain_, color: Palette.Cedar[1], space: 2);
        var foot = slip.Inset(6, 0, 6, 5).Bottom(Area.BUTTON);
        foot.Right(BUTTON, out foot).Item(thingButtons_, USE).Button("使う", item.GetNum() > 0, isNext: things_.HasFocus && !Buys(item));
        foot.Right(Area.GAP, out foot);
        foot.Right(BUTTON, out foot).Item(thingButtons_, BUY).Button("買う", item.stockFlag_ == 0, isNext: things_.HasFocus && Buys(item));
        if (item is { mainType_: ItemData.MAIN_TYPE_CLERK, subType_: ItemData.CLERK_TYPE_HP_HEAL })
        {
            DrawWorkers(foot);
        }
    }

    /// <summary>Whom it would help: the most tired first.</summary>
    private void DrawWorkers(Area place)
    {
        for (int i = 0; i < Math.Min(Math.Min(workers_.Length, HEADS), place.Width / HEAD); i++)
        {
            var face = place.Left(HEAD, out place);
            int strength = Member.FreshnessOf(workers_[i].clerk_, workers_[i]);
            workers_[i].clerk_.DrawHead(face.G, face.X + HEAD / 2 - 1, face.Y + 14, strength < 20 ? Clerk.HEAD_SLEEP : Clerk.HEAD_NORMAL);
            face.Inset(0, 16, 3, 0).Gauge(strength, strength < 20 ? Palette.Shu : strength < 50 ? Palette.Amber : Palette.Leaf);
        }
    }

    /// <summary>The paper that tells about what is chosen: the place of its picture and that of the words.</summary>
    private static (Area Picture, Area Words) Info(Area slip, bool isLit)
    {
        slip.Plate(isLit ? Palette.Amber[1] : Palette.Cedar[0], isLit ? Palette.Amber[4] : Palette.Cream[4]);
        return (slip.At(5, 5, 46, 46).Plate(Palette.Hinoki[1], Palette.Cream[3]), slip.Inset(57, 5, 6, 28));
    }

    private void DrawCorner(Area side)
    {
        var g = side.G;
        side.Fill(Palette.Sumi[1]);
        for (int x = 0; x < side.Width; x += 16)
        {
            side.At(x, 0, 1, side.Height).Fill(Palette.Sumi[0]);
        }
        side.Bottom(FLOOR).Fill(Palette.Leaf[1]).Top(2).Fill(Palette.Leaf[0]);
        DrawKeeper(side);
        var stand = side.Inset(EDGE, STAND, EDGE, INFO + 9).Plate(Palette.Shu[0], Palette.Shu[1]);
        stand.Inset(1).Top(2).Fill(Palette.Amber[3]);
        stand.Inset(1).Bottom(2).Fill(Palette.Amber[1]);
        stand = stand.Inset(4, 5, 3, 3);
        offers_.Columns = Math.Max((stand.Width - Area.BAR) / 71, 1);
        foreach (var cell in stand.Rows(offers_, Math.Min(stand.Height / 2, OFFER), 2))
        {
            DrawOffer(cell, stand_[cell.Index]);
        }
        DrawOfferInfo(side.Bottom(INFO + 4).Inset(EDGE, 0, EDGE, 4), stand_[offers_.Shown]);
        side.Top(STAND).Clip();
        pictures_!.DrawSeb(g, side.X, side.Y, RESROOM_CURTAIN, 0);
        pictures_.DrawSeb(g, side.X + side.Width - 34, side.Y, RESROOM_CURTAIN, 1);
        for (int x = 0; x < side.Width; x += 16)
        {
            pictures_.DrawSeb(g, side.X + x, side.Y, RESROOM_VALANCE);
        }
        g.PopClip();
    }

    private void DrawKeeper(Area side)
    {
        var g = side.G;
        side.Top(STAND).Clip();
        pictures_!.DrawSeb(g, side.X + 62, side.Y + STAND + 28, RESROOM_KEEPER, Form.loopCounter_);
        g.PopClip();
        side.At(98, 30, Math.Min(side.Width - 98 - 36, 150), 30).Balloon(-1).CentredLines("メダルだけだよ。<br>ワイロはたまにしか。", letters: Letters.Bold, space: 1);
    }

    private void DrawOffer(Area cell, Offer offer)
    {
        bool isLit = cell.IsChosen && isAtMedals_;
        cell.Plate(isLit ? Palette.Amber[1] : Palette.Sumi[0], cell.IsChosen ? Palette.Amber[4] : Palette.Indigo[1]);
        var board = cell.Inset(1).Bottom(BOARD).Fill(cell.IsChosen ? Palette.Amber[3] : Palette.Cream[4]).Inset(3, 0, 2, 0);
        DrawGoods(cell.G, cell.X + (cell.Width - GLOW) / 2, cell.Y + (cell.Height - BOARD - GLOW) / 2, offer);
        board.Top(13, out board).Text(offer.Name, letters: Letters.Bold);
        if (offer.Price > 0)
        {
            board.Left(13, out board).Icon(Icon.Medal);
            board.Inset(2, 0, 0, 0).Text(Area.Figure(offer.Price), color: offer.Price > Player.GetMedalNum() ? Palette.Shu[1] : null, letters: Letters.Bold);
        }
        if (offer.Good is { } good)
        {
            good.new_ = cell.Index == offers_.Shown ? (sbyte)1 : good.new_;
            cell.Inset(0, 4, 4, 0).Dot(good.new_ == 0);
            good.newDelete_ = 0;
        }
        cell.Touch().Hand();
    }

    private void DrawGoods(Graphics g, int x, int y, Offer offer)
    {
        if (offer.Good is { } good)
        {
            IconSheet.Draw(g, pictures_!, RESROOM_OFFER, good.iconU_, good.iconV_, x, y);
        }
        else
        {
            IconSheet.Draw(g, pictures_!, RESROOM_SERVICE, offer.Service % SHEET, 0, x, y);
        }
    }

    private void DrawOfferInfo(Area slip, Offer offer)
    {
        var (picture, words) = Info(slip, isAtMedals_);
        picture.Inset(2).Fill(Palette.Indigo[1]);
        DrawGoods(slip.G, picture.X + (picture.Width - GLOW) / 2, picture.Y + (picture.Height - GLOW) / 2, offer);
        var heading = words.Top(14, out words).Text(offer.Name, letters: Letters.Figures);
        if (offer.Price > 0 && offer.Price <= Player.GetMedalNum())
        {
            DrawRest(heading, offer.Price);
        }
        words.Lines(offer.Explanation, color: Palette.Cedar[1], space: 2);
        var foot = slip.Inset(6, 0, 6, 5).Bottom(Area.BUTTON);
        foot.Right(TAKE, out foot).Item(offerButton_, 0).Button(offer.Price > 0 ? take_.Of(offer.Price) : "見る");
        if (offer.Good is { type_: MedalItem.TYPE_BUY } good)
        {
            DrawContents(foot, good);
        }
    }

    /// <summary>The medals now and after buying.</summary>
    private static void DrawRest(Area line, int price)
    {
        var rest = Area.Figure(Player.GetMedalNum() - price);
        line.Right(Letters.Bold.StringWidth(rest), out line).Text(rest, Graphics.ANCHOR_RIGHT, Palette.Shu[1], Letters.Bold);
        line.Right(16, out line).Icon(Icon.Arrow);
        line.Text(Area.Figure(Player.GetMedalNum()), Graphics.ANCHOR_RIGHT, Palette.Sumi[1]);
    }

    private static void DrawContents(Area place, MedalItem bundle)
    {
        int step = Math.Clamp(place.Width / bundle.script_.Length, 34, 42);
        foreach (int[] line in bundle.script_)
        {
            if (place.Width < step)
            {
                break;
            }
            var thing = place.Left(step, out place);
            GoodsOf(line).DrawIcon(thing.G, thing.X, thing.Y);
            thing.Inset(step / 2 + 2, 4, 0, 0).Text(Area.Count(bundle.value_), letters: Letters.Bold);
        }
    }

    private static BaseDataExt GoodsOf(int[] line) => line[0] switch
    {
        MedalItem.SCR_NOODLES => Hub.noodlesMaterialList_[line[1]],
        MedalItem.SCR_SOUP => Hub.soupMaterialList_[line[1]],
        MedalItem.SCR_TOPPING => Hub.toppingList_[line[1]],
        MedalItem.SCR_SIDE => Hub.sideMenuList_[line[1]],
        _ => Hub.itemList_[line[1]],
    };
}
