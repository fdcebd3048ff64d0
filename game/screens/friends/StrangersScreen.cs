namespace form;

/// <summary>Players of about the same rank have come with their carts. One of them can open his shop next door.</summary>
internal sealed class StrangersScreen() : StreetScreen(SubForm.TYPE_RANDOM_FRIEND_LIST)
{
    private const int LOOK = 0, INVITE = 1, OTHERS = 2;

    private readonly Choice buttons_ = new(3) { IsQuiet = true };
    private bool isLoaded_;

    protected override string Title => Shown?.Info == null ? "旅の店長さんたち" : base.Title;

    protected override void Begin()
    {
        base.Begin();
        Neighbours = [new(null)];
    }

    protected override void Update()
    {
        if (!IsThere)
        {
            return;
        }
        if (!isLoaded_)
        {
            isLoaded_ = true;
            if (Hub.friendList_.IsEmpty())
            {
                Search(0);
            }
            else
            {
                // Who has become a friend since is taken off the list.
                Send(FriendData.GetInstance().RefreshFriendList, List, otherwise: Close);
            }
            return;
        }
        places_.Move(Neighbours.Length);
        buttons_.Move(3);
        if (places_.IsPressed)
        {
            Press(LOOK);
        }
        else if (buttons_.IsPressed)
        {
            Press(buttons_.Current);
        }
        else if (PressedListKey)
        {
            Press(INVITE);
        }
        else if (Back)
        {
            Close();
        }
    }

    private void Press(int button)
    {
        if (button == OTHERS)
        {
            CallOthers();
        }
        else if (Current?.Info is { } who)
        {
            if (button == INVITE)
            {
                Invite(who);
            }
            else
            {
                Visit(who);
            }
        }
    }

    private void CallOthers()
    {
        if (CanPay(new(Strength: Visits.RELOAD_COST)))
        {
            Search(Visits.RELOAD_COST);
        }
    }

    private void Search(int stamina)
    {
        Vector<FriendInfo> found = new();
        Send(() => found = Visits.FindStrangers(Hub.friendList_), () => Welcome(found, stamina), otherwise: stamina == 0 ? Close : null);
    }

    private void Welcome(Vector<FriendInfo> found, int stamina)
    {
        if (found.IsEmpty())
        {
            if (stamina == 0)
            {
                Close();
            }
            Say(stamina == 0 ? "いまはだれも<br>とおりません" : "ほかの人は<br>来ませんでした");
            return;
        }
        // Where few come, some of the others stay.
        Hub.friendList_ = [.. found.Concat(Hub.friendList_).Take(Visits.STRANGERS)];
        Player.Pay(new(Strength: stamina));
        Hub.AutoSave();
        List();
    }

    private void List()
    {
        if (Hub.friendList_.IsEmpty())
        {
            Search(0);
            return;
        }
        Neighbours = [.. Hub.friendList_.Select(info => new Neighbour(info, null, Now))];
        places_.Reset();
        places_.Count = Neighbours.Length;
    }

    protected override void DrawTabs(Area place) => place.Top(Area.TAB).Text("旅の店長さんたち", color: Palette.Cream[4], letters: Letters.Figures);

    protected override void DrawShelf(Area shelf) => shelf.Inset(2, 0, 0, 0).Text("となりに出せるお店はひとつです。", color: Palette.Cream[4]);

    protected override void DrawPage(Area page)
    {
        if (Shown is not { Info: { } info } who)
        {
            return;
        }
        DrawCostly(page.Bottom(Area.BUTTON, out page).Item(buttons_, OTHERS), "ほかの人をよぶ", Visits.RELOAD_COST);
        page.Bottom(Area.GAP, out page);
        var keys = page.Bottom(Area.BUTTON, out page);
        buttons_.Columns = 2;
        keys.Column(0, 2).Item(buttons_, LOOK).Button("見にいく");
        var invite = keys.Column(1, 2).Item(buttons_, INVITE);
        DrawCostly(invite, "よぶ", SubForm2.GetCallRandomStaminaCost());
        invite.ListKey();
        var rest = DrawWho(page, who);
        if (rest.Height >= 2 * Area.FIGURE)
        {
            DrawFact(rest.Top(Area.FIGURE, out rest), "フェスにくる人", Area.Figure(info.eventClerk_.Size()));
            DrawFact(rest.Top(Area.FIGURE), "さいごに会った", who.Seen);
        }
    }
}
