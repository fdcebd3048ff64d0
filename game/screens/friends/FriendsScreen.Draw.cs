namespace form;

/// <summary>The tabs over the street, the shelf below it, and the neighbour's page.</summary>
internal sealed partial class FriendsScreen
{
    private const int DOOR = 28;

    private readonly Written<int> played_ = new(minutes => LT("<0>時間", minutes / 60));

    protected override void DrawTabs(Area place)
    {
        int width = Math.Min(place.Width / names_.Length, 68);
        place.Top(Area.TAB).Tabs(tabs_, width, names_);
        place.At(width, 0, width, Area.TAB).Dot(!Friends.applyList_.IsEmpty());
        const string LIGHT = "あかり: きょう会えた人";
        if (place.Width - 4 * width > Letters.Small.StringWidth(LT(LIGHT)))
        {
            place.Inset(0, 0, 2, 2).Text(LIGHT, Graphics.ANCHOR_RIGHT, Palette.Cream[3], Letters.Small);
        }
    }

    protected override void DrawShelf(Area shelf)
    {
        int gifts = Math.Max(FriendData.BONUSES - Record.ints[FriendData.FRISAVEI_NEW_FRIEND_COUNT], 0);
        int width = Math.Min((shelf.Width - 3) / 4, 95);
        DrawBox(shelf.Left(width, out shelf), Icon.People, "フレンド", count_.Of((Friends.friendList_.Size(), Friends.FRIEND_MAX)));
        DrawBox(shelf.Inset(3, 0, 0, 0).Left(width), Icon.Gift, "お祝い", Area.Figure(gifts));
        if (HasServer)
        {
            DrawBox(shelf.Inset(width + 6, 0, 0, 0).Item(number_, 0).Touch(), Icon.Letter, "わたしのID", myNumber_);
        }
    }

    private static void DrawBox(Area box, Icon icon, string name, string value)
    {
        box.Plate(Palette.Cedar[0], box.IsChosen ? Palette.Amber[4] : Palette.Cream[4]);
        box.At(3, 3, 14, 13).Icon(icon);
        var words = box.Inset(19, 0, 6, 0);
        words.Text(value, Graphics.ANCHOR_RIGHT, letters: Letters.Figures);
        if (Letters.Words.StringWidth(LT(name)) + Letters.Figures.StringWidth(value) < words.Width)
        {
            words.Text(name, color: Palette.Sumi[1]);
        }
    }

    protected override void DrawPage(Area page)
    {
        if (tabs_.Current == RANKING)
        {
            DrawRankingPage(page);
        }
        else if (Shown is { Info: not null } who)
        {
            DrawNeighbour(page, who);
        }
        else if (tabs_.Current == SEARCH)
        {
            DrawSearch(page);
        }
        else
        {
            page.Bottom(Area.BUTTON, out page).Item(buttons_, 0).Button("フレンドを探す");
            page.CentredLines(tabs_.Current == REQUESTS ? "いまはだれも<br>待っていません。" : "ここには、まだだれも<br>住んでいません。", Palette.Sumi[1]);
        }
    }

    private void DrawNeighbour(Area page, Neighbour who)
    {
        var keys = page.Bottom(Area.BUTTON, out page);
        if (who.Friend!.state_ == Friend.STATE_FRIEND)
        {
            buttons_.Columns = 3;
            var door = keys.Right(DOOR, out keys).Item(buttons_, PART);
            door.Tag().Icon(Icon.Door);
            door.Touch();
            keys = keys.Inset(0, 0, Area.GAP, 0);
            keys.Column(0, 2).Item(buttons_, VISIT).Button("見にいく");
            var invite = keys.Column(1, 2).Item(buttons_, INVITE);
            DrawCostly(invite, "よぶ", SubForm2.GetCallRandomStaminaCost());
            invite.ListKey();
        }
        else if (who == found_)
        {
            keys.Buttons(buttons_, "申請する", "やめる");
        }
        else
        {
            keys.Buttons(buttons_, "ようこそ！", "また今度");
        }
        var rest = DrawWho(page.Inset(0, 0, 0, 3), who);
        if (rest.Height >= 3 * Area.FIGURE)
        {
            DrawFact(rest.Top(Area.FIGURE, out rest), "遊んだ時間", played_.Of(who.Friend.minute_));
            DrawFact(rest.Top(Area.FIGURE, out rest), "フェスにくる人", Area.Figure(who.Info!.eventClerk_.Size()));
            DrawFact(rest.Top(Area.FIGURE, out rest), "さいごに会った", who.Seen);
        }
    }
}
