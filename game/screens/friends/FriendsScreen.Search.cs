namespace form;

/// <summary>Finding somebody: by his number, which only people on a server can tell each other, or somebody whom the server proposes.</summary>
internal sealed partial class FriendsScreen
{
    private const int NUMBER = 0, FIND = 1, PROPOSE = 2, TELL = 3, STRANGERS = 4, SEARCH_PARTS = 120 + Area.BUTTON;

    /// <summary>Who was found, on the empty lot; null for nobody.</summary>
    private Neighbour? found_;

    /// <summary>What strangers look like who pass by.</summary>
    private readonly int[][] strangers_ = [.. Enumerable.Range(0, STRANGERS).Select(Dress)];

    private static int[] Dress(int stranger)
    {
        int Choose(int type)
        {
            int[] all = [.. Hub.avatarList_.Where(part => part.type_ == type && part.firstFind_ == 0).Select(part => part.id_)];
            return all[(3 * stranger + 1) % all.Length];
        }
        return [Choose(Avatar.TYPE_HEAD), Choose(Avatar.TYPE_BODY), -1];
    }

    protected override void DrawStreet(Area street)
    {
        base.DrawStreet(street);
        if (tabs_.Current == SEARCH && found_ == null)
        {
            Pictures.DrawPassing(street.Inset(1), strangers_, Form.loopCounter_);
        }
    }

    private void PressSearch(int button)
    {
        if (button == NUMBER)
        {
            Show(new MainPanel("フレンドのID", wanted_, ID_LENGTH, number => wanted_ = number, "フレンドのID", MainPanel.NUMBER));
        }
        else if (button == PROPOSE)
        {
            Friend? proposed = null;
            Send(() => proposed = Meet(Friends.UpdateRandomFriend() ? Friends.GetRandomFriend() : null), () => Find(proposed, "いまはだれも<br>とおりません"));
        }
        else if (button == TELL)
        {
            TellNumber();
        }
        else if (wanted_.Replace(",", "") is { Length: > 0 } number)
        {
            Friend? asked = null;
            Send(() => asked = Meet(Friends.CgiSearchFriend(number)), () => Find(asked, "そのIDの人は<br>見つかりません"));
        }
        else
        {
            Say("フレンドIDを入力してください");
        }
    }

    /// <summary>Gets the shop of somebody who was found.</summary>
    private static Friend? Meet(Friend? friend)
    {
        if (friend != null)
        {
            var row = ZanvoBase.ConnectGameData(new GameDataRecord(JInteger.ParseInt(friend.friendId_), 0, "v0,d0", true));
            friend.storeInfo_ = FriendInfo.Receive(row, friend.name_, friend.updated_);
        }
        return friend;
    }

    private void Find(Friend? friend, string nobody)
    {
        if (friend?.storeInfo_ == null)
        {
            Say(nobody);
            return;
        }
        found_ = new(friend.storeInfo_, friend, Now);
        buttons_.Current = 0;
        List();
        Hub.PlaySe(RESSND_SE_01);
    }

    private void Apply(Friend friend) => Send(() => Friends.CgiApplyFriend(friend.friendId_), () =>
    {
        found_ = null;
        List();
        string news = LT("<0>さんに申請しました。<br>許可されるまでお待ちください。", friend.name_);
        if (HasServer)
        {
            Ask(news, "友達に知らせよう", "閉じる", () => Write(Friends.INTRODUCTION_APPLY_SUBJECT, Friends.INTRODUCTION_APPLY_TEXT));
        }
        else
        {
            Say(news);
        }
    }, friend.name_);

    /// <summary>Invites people who don't play yet.</summary>
    private void TellNumber() => Write(Friends.INTRODUCTION_SUBJECT, Friends.INTRODUCTION_TEXT);

    private void Write(string subject, string text)
    {
        if (!FriendData.ActionSendMail(subject, text))
        {
            Say("メールを開けませんでした");
        }
    }

    private void DrawSearch(Area page)
    {
        if (!HasServer)
        {
            page.Bottom(Area.BUTTON, out page).Item(buttons_, 0).Button("とおりかかった人に会う");
            Pictures.DrawCaller(page.Inset(0, 0, 0, Area.GAP), strangers_[0], Form.loopCounter_);
            return;
        }
        if (IsWide)
        {
            var scene = page.Top(page.Height - SEARCH_PARTS, out page);
            Pictures.DrawCaller(scene, strangers_[0], Form.loopCounter_);
            scene.Top(32).Inset(6, 4, 6, 0).Balloon(106).CentredLines("IDを知っていれば、すぐに会えます。", space: 1);
            page.Top(4, out page);
        }
        // Upright the fourth button needs the room.
        var letter = page.Top(IsWide ? 62 : 42, out page).Plate(Palette.Hinoki[1], Palette.Hinoki[4]).Inset(8, IsWide ? 6 : 2, 8, 3);
        letter.Top(14, out letter).Text("フレンドのID", color: Palette.Sumi[1]);
        var line = letter.Inset(0, IsWide ? 4 : 1, 0, 0).Top(Area.BUTTON).Item(buttons_, NUMBER);
        line.Plate(line.IsChosen ? Palette.Amber[1] : Palette.Cedar[0], line.IsHovered ? Palette.Amber[4] : Palette.Cream[4]);
        line.Centred(wanted_ == "" ? "ここに入力" : wanted_, wanted_ == "" ? Palette.Sumi[3] : null, Letters.Figures);
        line.Touch();
        page.Top(4, out page);
        page.Top(Area.BUTTON + 2, out page).Inset(0, 0, 0, 2).Item(buttons_, FIND).Button("この人をさがす");
        page.Top(2, out page);
        page.Top(Area.BUTTON + 2, out page).Inset(0, 0, 0, 2).Item(buttons_, PROPOSE).Button("とおりかかった人に会う");
        page.Top(2, out page);
        // Upright there is no shelf on which the number stands, and not everybody sends letters.
        page.Top(Area.BUTTON + 2).Inset(0, 0, 0, 2).Item(buttons_, TELL).Button(IsWide ? "IDを教える" : tell_);
    }
}
