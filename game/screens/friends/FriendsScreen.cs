namespace form;

/// <summary>All friends as neighbours of one street: who has come to stay, who can be found, and who does best.</summary>
/// <param name="tab">What is open first.</param>
internal sealed partial class FriendsScreen(int tab = FriendsScreen.FRIENDS) : StreetScreen
{
    public const int FRIENDS = 0, REQUESTS = 1, SEARCH = 2, RANKING = 3;

    /// <summary>The buttons of a friend's page.</summary>
    private const int VISIT = 0, INVITE = 1, PART = 2;

    private const int ID_LENGTH = 9;

    private static readonly string[] names_ = ["フレンド", "申請", "さがす", "ランキング"];

    private readonly Tabs tabs_ = new() { Current = tab };
    private readonly Choice buttons_ = new(3) { IsQuiet = true };
    private readonly Written<(int Now, int Most)> count_ = new(count => $"{count.Now}/{count.Most}");
    private string myNumber_ = "", wanted_ = "", tell_ = "";
    private bool isLoaded_;

    /// <summary>The player's number on the shelf, which he can send to others.</summary>
    private readonly Choice number_ = new() { IsQuiet = true };

    /// <summary>Only on a server can people who know each other meet by their numbers.</summary>
    private static bool HasServer => ZanvoBase.GetInstance().HasServer;

    private static FriendData Friends => FriendData.GetInstance();

    private static Property Record => Friends.friSave_;

    protected override string Title => tabs_.Current == RANKING ? "ランキング" : tabs_.Current == SEARCH && Shown?.Info == null ? "フレンドを探す" : base.Title;

    protected override void Begin()
    {
        base.Begin();
        string number = Friends.GetFriendID();
        myNumber_ = long.TryParse(number, out long id) ? MyFormBase.Comma(id) : "-";
        tell_ = $"{LT("IDを教える")}  {myNumber_}";
        // Who is known is there before the server has answered.
        List();
    }

    private void Load()
    {
        isLoaded_ = true;
        int minutes = Record.ints[FriendData.FRISAVEI_MINUTE_MY];
        Send(() =>
        {
            if (Friends.previousUpdateMinute_ != minutes)
            {
                Friends.CgiRegistFriend("", minutes);
                Friends.previousUpdateMinute_ = minutes;
            }
            Friends.RefreshFriendList();
        }, Welcome, otherwise: Close);
    }

    /// <summary>The first time somebody explains what friends are for.</summary>
    private void Welcome()
    {
        List();
        if (tabs_.Current == RANKING)
        {
            LoadRanking();
            return;
        }
        if ((Record.ints[FriendData.FRISAVEI_FLAG] & FriendData.FRISAVE_FLAG_ABOUT_FRIEND) == 0)
        {
            Record.ints[FriendData.FRISAVEI_FLAG] |= FriendData.FRISAVE_FLAG_ABOUT_FRIEND;
            Show(SubForm.MakeTalkForm(Talk.TYPE_OPERATOR, LT("ここは、フレンド通り。ほかの町の店長さんが、ご近所さんです。\tあかりがついていたら、きょう会えた人。<0>人まで住めますよ！", Friends.FRIEND_MAX), ""));
        }
    }

    /// <summary>Fills the street for the tab that is open.</summary>
    private void List()
    {
        Friends.requestFlag_ = false;
        long now = Now;
        var friends = Friends.friendList_.Select(friend => new Neighbour(friend.storeInfo_, friend, now)).ToList();
        var newcomers = Friends.applyList_.Select(friend => new Neighbour(friend.storeInfo_, friend, now)).ToList();
        switch (tabs_.Current)
        {
            case FRIENDS:
                var shown = friends.Count < Friends.FRIEND_MAX ? newcomers.Take(1).Concat(friends) : friends;
                Neighbours = [.. shown, .. Enumerable.Range(0, Math.Max(Friends.FRIEND_MAX - shown.Count(), 0)).Select(_ => new Neighbour(null))];
                break;
            case REQUESTS:
                Neighbours = newcomers.Count > 0 ? [.. newcomers] : [new(null)];
                break;
            case SEARCH:
                Neighbours = found_ is { } found ? [found] : [new(null)];
                break;
            case RANKING:
                // The last one, until the new one has come.
                SortRanking();
                break;
        }
        places_.Count = Neighbours.Length;
    }

    protected override void Update()
    {
        if (!isLoaded_)
        {
            if (IsThere)
            {
                Load();
            }
            return;
        }
        SetKeys(AppData.SOFT_RENAME, AppData.SOFT_MODORU);
        if (tabs_.Turn(names_.Length))
        {
            places_.Reset();
            buttons_.Current = 0;
            found_ = null;
            List();
            if (tabs_.Current == RANKING)
            {
                LoadRanking();
                return;
            }
        }
        places_.Move(Neighbours.Length);
        buttons_.Move(CountButtons());
        number_.Move(HasServer && IsWide ? 1 : 0);
        if (number_.IsPressed)
        {
            TellNumber();
        }
        else if (places_.IsPressed)
        {
            // In the ranking the buttons are about the ranking and not about who is chosen.
            if (tabs_.Current != RANKING)
            {
                Press(0);
            }
        }
        else if (buttons_.IsPressed)
        {
            Press(buttons_.Current);
        }
        else if (tabs_.Current != RANKING && Current is { Friend.state_: Friend.STATE_FRIEND } && PressedListKey)
        {
            Press(INVITE);
        }
        else if (PressedSoft(AppData.SOFT_RENAME))
        {
            Show(new FriendNameScreen(), _ =>
            {
                if (tabs_.Current == RANKING)
                {
                    // There his name stands among the others.
                    LoadRanking();
                }
            });
        }
        else if (Back)
        {
            Close();
        }
    }

    private int CountButtons() => tabs_.Current == RANKING ? RANKING_KEYS : Current switch
    {
        { Friend.state_: Friend.STATE_FRIEND } => 3,
        { HasJustCome: true } => 2,
        _ => tabs_.Current == SEARCH && HasServer ? 4 : 1,
    };

    private void Press(int button)
    {
        if (tabs_.Current == RANKING)
        {
            TurnRanking(button);
        }
        else if (Current is { Info: { } info, Friend: { } friend } who)
        {
            if (friend.state_ == Friend.STATE_FRIEND)
            {
                PressFriend(button, info, friend);
            }
            else if (friend.state_ == Friend.STATE_APPLY && who != found_)
            {
                Answer(friend, button == 0);
            }
            else if (button == 0)
            {
                Apply(friend);
            }
            else
            {
                ShowEmptyLot();
            }
        }
        else if (tabs_.Current == SEARCH)
        {
            PressSearch(HasServer ? button : PROPOSE);
        }
        else
        {
            ShowEmptyLot();
        }
    }

    /// <summary>Nobody stands there, and the buttons that look for somebody lie where others were.</summary>
    private void ShowEmptyLot()
    {
        (tabs_.Current, found_) = (SEARCH, null);
        List();
        BeginPage();
    }

    private void PressFriend(int button, FriendInfo info, Friend friend)
    {
        switch (button)
        {
            case VISIT:
                Visit(info);
                break;
            case INVITE:
                Invite(info);
                break;
            case PART:
                Ask(LT("<0>さんの店が<br>なくなります", friend.name_), "おわかれする", "やめる",
                    () => Ask(LT("ほんとうに、<0>さんと<br>おわかれしますか", friend.name_), "おわかれする", "やめる", () => Refuse(friend)));
                break;
        }
    }

    private void Answer(Friend friend, bool isWelcome)
    {
        if (isWelcome)
        {
            Send(() =>
            {
                Friends.CgiApproveFriend(friend.friendId_);
                Friends.RefreshFriendList();
            }, () =>
            {
                List();
                // Behind the words he stands in his shop, and not whoever asks next.
                places_.Current = Math.Max(Array.FindIndex(Neighbours, one => one.Friend?.friendId_ == friend.friendId_), 0);
                Hub.PlaySe(RESSND_SE_KIRAN_2);
                Say(LT("<0>さんが<br>ご近所さんになりました", friend.name_));
            }, friend.name_);
        }
        else
        {
            Ask(LT("<0>さんに<br>ことわりますか", friend.name_), "ことわる", "やめる", () => Refuse(friend));
        }
    }

    private void Refuse(Friend friend) => Send(() =>
    {
        Friends.CgiRefuseFriend(friend.friendId_);
        Friends.RefreshFriendList();
    }, () =>
    {
        // He may have been looked for by his number.
        found_ = null;
        List();
    }, friend.name_);
}
