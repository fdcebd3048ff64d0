namespace form;

/// <summary>The time table, and the shelf from which boosts are put on it or partners are asked.</summary>
internal sealed partial class FestivalScreen
{
    private const int BOOSTS = 5, BOOST = 37, TOOL = 54;

    private const string ONCE = "一度で使いきります";

    private static readonly string[] tabNames_ = ["味", "分類", "お客"];

    private readonly Written<int> length_ = new(FestivalPanel.Clock);

    /// <summary>How long it lasts and what the boosts cost.</summary>
    private void DrawShelf(Area shelf)
    {
        shelf = shelf.Inset(8, 3, 4, 3);
        shelf.Left(Letters.Figures.StringWidth("タイムテーブル") + 10, out shelf).Text("タイムテーブル", color: Palette.Cream[4], letters: Letters.Figures);
        var time = shelf.Left(62, out shelf);
        time.Plate(Palette.Cedar[0], Palette.Cream[4]);
        time.At(3, 0, 14, time.Height).Icon(Icon.Hourglass);
        time.Inset(0, 0, 4, 0).Text(length_.Of(FestivalPlan.Length), Graphics.ANCHOR_RIGHT, letters: Letters.Bold);
        var price = shelf.Inset(3, 0, 0, 0).Left(76, out shelf);
        price.Plate(Palette.Cedar[0], Palette.Cream[4]);
        price.At(3, 0, 14, price.Height).Icon(Icon.Coin);
        price.Inset(0, 0, 4, 0).Price(FestivalPlan.Price, Player.GetMoney());
        DrawTools(shelf.Right(invites_ == NOBODY ? 2 * TOOL + Area.GAP : 150, out shelf));
        if (Explained is { } words)
        {
            shelf.Inset(10, 0, 4, 0).Text(words, color: Palette.Cream[4]);
        }
    }

    /// <summary>What the chosen boost does, for those who choose by keys; the mouse gets it as a tip. One that was won says in turn that it is used up.</summary>
    private string? Explained => invites_ != NOBODY || !boosts_.HasFocus || !GameView.ShowsKeys || shelf_.ElementAtOrDefault(boosts_.Current) is not { } boost ? null
        : boost.IsCreate() && tick_ / 60 % 2 == 1 ? ONCE : boost.Explain();

    private void DrawTools(Area place)
    {
        place.Right(TOOL, out place).Item(tools_, 1).Button("戻る", foot: 1);
        place = place.Inset(0, 0, Area.GAP, 0);
        if (invites_ != NOBODY)
        {
            DrawOthers(place);
        }
        else if (IsFilled)
        {
            place.Right(TOOL).Item(tools_, 0).Button("消去", foot: 1);
        }
    }

    /// <summary>The button that lets others come by, with the stamina that it takes.</summary>
    private void DrawOthers(Area place)
    {
        var button = place.Item(tools_, 0);
        var face = button.Tag(foot: 1);
        button.Touch();
        face.Right(10, out face).Text(Area.Figure(FestivalPartners.CALL_RAMDOM_RELOAD_COST), Graphics.ANCHOR_RIGHT, letters: Letters.Bold);
        face.Right(14, out face).Icon(Icon.Bolt);
        face.Text("ほかの人", letters: Letters.Bold);
    }

    private void DrawSlots(Area row)
    {
        row.Top(3).Fill(Palette.Cedar[0]);
        row.At(0, 1, row.Width, 1).Fill(Palette.Cedar[3]);
        row = row.Inset(2, 2, 2, 0);
        FestivalPanel.DrawEnd(row.Left(34, out row), "開会");
        FestivalPanel.DrawEnd(row.Right(34, out row), "閉会");
        // For the arrows it is as wide as this, however few boosts are on it.
        row = row.Inset(2, 0, 2, 0).Item(slots_, 0);
        for (int i = 0; i < Player.FES_EVENT_MAX; i++)
        {
            DrawSlot(row.Column(i, Player.FES_EVENT_MAX, 2), i);
        }
    }

    private void DrawSlot(Area slot, int index)
    {
        int filled = FestivalPlan.TimeTable.Size();
        if (index > filled)
        {
            slot.Wood(Palette.Stone, false, false).Centred(Area.Figure(index + 1), Palette.Stone[0], Letters.Bold);
            return;
        }
        var item = slot.Item(slots_, index);
        bool isCurrent = slots_.Current == index;
        var face = item.Wood(isCurrent ? Palette.Amber : Palette.Hinoki, item.IsHovered, false);
        item.Hand();
        item.Touch();
        if (index < filled)
        {
            DrawBoost(face, FestivalPlan.TimeTable.Get(index), false);
            return;
        }
        face.Left(18, out face).Icon(Icon.Plus);
        face.Text("追加する", letters: Letters.Bold);
    }

    private void DrawBoost(Area face, FesEvent.Data boost, bool tellsPrice)
    {
        var sign = face.Left(18, out face);
        if (boost.IsCreate())
        {
            var ticket = sign.Bottom(sign.Height / 2, out sign).Icon(Icon.Ticket);
            ticket.Tip(ONCE);
        }
        sign.Icon(BoostPicture.IconOf(boost));
        face = face.Inset(2, 0, 0, 0);
        face.Top(face.Height / 2, out face).Text(boost.GetName(), letters: Letters.Bold);
        face.Text(FestivalPanel.MinutesOf(boost), letters: Letters.Small);
        if (tellsPrice)
        {
            face.Text(Area.Sum(boost.GetCost()), Graphics.ANCHOR_RIGHT, boost.GetCost() > Player.GetMoney() ? Palette.Shu[1] : null, Letters.Small);
        }
    }

    /// <summary>Boosts under their tabs, or people who can be asked.</summary>
    private void DrawChoices(Area place)
    {
        if (invites_ == NOBODY)
        {
            var tabs = place.At(6, 0, 58 * TAB_COUNT, 16);
            DrawTabs(tabs);
            tabs.At(tabs.Width, 0, Area.TAB_KEY, tabs.Height).TabKey();
        }
        else
        {
            place.At(6, 0, place.Width, 15).Text("だれをよびますか", color: Palette.Cream[4], letters: Letters.Bold);
        }
        DrawList(place.Inset(0, 15, 0, 0).Paper().Inset(2, 2, 2, 0), invites_ == NOBODY ? boosts_ : people_, BOOSTS);
    }

    private void DrawList(Area place, Choice list, int columns)
    {
        list.Columns = columns;
        foreach (var cell in place.Rows(list, BOOST, 2))
        {
            if (list == boosts_)
            {
                DrawOffer(cell, shelf_[cell.Index]);
            }
            else
            {
                DrawCandidate(cell);
            }
        }
    }

    private void DrawTabs(Area row)
    {
        row.Tabs(tabs_, 0, tabNames_);
        for (int tab = 0; tab < TAB_COUNT; tab++)
        {
            row.Column(tab, TAB_COUNT, 0).Inset(0, 3, 4, 0).Dot(news_[tab]);
        }
    }

    private void DrawOffer(Area cell, FesEvent.Data boost)
    {
        int place = FestivalPlan.IndexOfFesEvent(boost);
        var face = cell.Tag(place < 0);
        DrawBoost(face, boost, true);
        cell.Inset(0, 4, 4, 0).Dot(boost.IsNew);
        cell.Touch(tip: boost.Explain());
        cell.Hand();
    }

    private void DrawCandidate(Area cell)
    {
        var face = cell.Tag();
        cell.Touch();
        cell.Hand();
        if (cell.Index >= candidates_.Count)
        {
            face.Left(18, out face).Icon(Icon.Cross);
            face.Text("はずす", letters: Letters.Bold);
            return;
        }
        if (candidates_[cell.Index] is not { friendInfo_: { } owner, recipe_: { } bowl } who)
        {
            return;
        }
        if (owner.eventClerk_.FirstElement() is { } cook)
        {
            cook.DrawHead(cell.G, face.X + 8, face.Y + 22, 0, 1);
        }
        face = face.Inset(20, 0, 0, 0);
        if (!IsRoomy)
        {
            DrawOffer(face, offers_[cell.Index]);
            return;
        }
        face.Top(face.Height / 2, out face).Text(owner.name_, letters: Letters.Bold);
        face.Text(SoupRecipe.PARAM_BASE_NAMES[bowl.soup_.GetFeatureIndex()], letters: Letters.Small);
        face.Text(Area.Gain(Player.GetFesFriendStamina(who)), Graphics.ANCHOR_RIGHT, letters: Letters.Small);
    }

    private void DrawOpen(Area place)
    {
        bool isReady = Obstacle == FestivalObstacle.None;
        var item = place.Item(open_, 0);
        var face = isReady ? item.Tag(foot: 3) : item.Wood(Palette.Stone, item.IsHovered, false, 3);
        item.Touch();
        item.Hand();
        int? ink = isReady ? null : Palette.Stone[0];
        face.Top(face.Height / 2, out face).Centred("フェスをはじめる", ink, Letters.Figures);
        if (!isReady)
        {
            face.CentredLines(ObstacleText, Palette.Shu[0], Letters.Small, 0);
            return;
        }
        var stamina = face.Column(0, 2);
        stamina = stamina.Inset(stamina.Width / 2 - 14, 0, 0, 0);
        stamina.Left(16, out stamina).Icon(Icon.Bolt);
        stamina.Text(Area.Figure(plan_.GetFesStamina()), letters: Letters.Bold);
        var price = face.Column(1, 2);
        price.Left(18, out price).Left(16).Icon(Icon.Coin);
        price.Text(Area.Sum(FestivalPlan.Price), letters: Letters.Bold);
    }
}
