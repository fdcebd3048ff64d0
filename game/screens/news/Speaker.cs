namespace form;

/// <summary>Somebody who talks to the player, as large as people at the counter: the name and the picture.</summary>
internal sealed class Speaker
{
    private const int BREATH = 12, BLINK = 72, BLINKS = 3;

    /// <summary>Where he stands behind the sign with his name, and how far left of it in a kitchen.</summary>
    private const int BEHIND = 46, HIDDEN = 12, BESIDE = 42;

    private static readonly (int X, int Y)[] edge_ = [(-1, 0), (1, 0), (0, -1)];

    /// <summary>How a clerk's looks are packed into one number.</summary>
    private const int HEADS = 10000, BODIES = 100;

    /// <summary>Those of whom there is only one.</summary>
    private static readonly Dictionary<int, string> names_ = new()
    {
        [Talk.TYPE_OPERATOR] = Talk.operatorName, [Talk.TYPE_MARROWBY] = "食材屋　マロウビー", [Talk.TYPE_BRUMO] = "ブルーモ工務店", [Talk.TYPE_HAMU] = "daz",
        [Talk.TYPE_CUSTOM] = "材料強化屋さん", [Talk.TYPE_DOCTOR] = "ラーメン博士", [Talk.TYPE_WHOLESAER] = "卸問屋", [Talk.TYPE_CHAIRAMAN] = "ラーメン協会 会長",
        [Talk.TYPE_GACHA] = "ガチャ婆", [Talk.TYPE_WAIRO] = "ワイロくん",
    };

    /// <summary>What is drawn: a picture that speaks by itself, or a body and a head of <see cref="Customer"/>; -1 for none.</summary>
    private readonly int picture_ = -1, body_ = -1, head_ = -1;

    private readonly int type_, index_;

    private readonly YuruChar? mascot_;

    /// <param name="type">One of the constants of <see cref="Talk"/>.</param>
    /// <param name="index">Which of them.</param>
    /// <param name="name">Of a clerk.</param>
    public Speaker(int type, int index, string name = "")
    {
        type = type == Talk.TYPE_SHOP_WAIRO ? Talk.TYPE_WAIRO : type;
        (type_, index_) = (type, index);
        switch (type)
        {
            case Talk.TYPE_CLERK:
                (Name, head_, body_) = (name, index / HEADS, RESGUESTS_UNIFORM + index / BODIES % BODIES);
                break;
            case Talk.TYPE_CUSTOMER:
                var guest = Hub.customerList_[index];
                (Name, head_, body_) = (guest.name_, guest.imgHead_, RESGUESTS_BODY + guest.imgBody_);
                break;
            case Talk.TYPE_MASTER when Hub.masterList_.ElementAtOrDefault(index) is { } master:
                (Name, picture_) = (master.name_, RESNEWS_MASTER + index);
                break;
            case Talk.TYPE_RIVAL:
                var rival = Hub.enemyStoreList_[index];
                (Name, picture_) = (rival.ownerName_, RESNEWS_RIVAL + index);
                break;
            case Talk.TYPE_INVEST:
                (Name, picture_) = (Talk.INVEST_CHAR[index], RESNEWS_INVESTOR + index);
                break;
            case Talk.TYPE_YURUCHAR:
                mascot_ = Hub.yuruCharList_[index];
                Name = mascot_.name_;
                break;
            case Talk.TYPE_INVITATION_FRIEND when Hub.player_.invitationFriend_.ElementAtOrDefault(index) is { } friend:
                var (head, body, costume) = Avatar.Find(friend.avater_);
                Name = Neighbour.Own(friend.name_);
                mascot_ = Hub.yuruCharList_.At(costume?.yuruID_ ?? -1);
                (head_, body_) = (head?.imgHead_ ?? -1, RESGUESTS_BODY + (body?.imgBody_ ?? 0));
                break;
            default:
                (Name, picture_) = names_.TryGetValue(type, out string? only) ? (only, RESNEWS_SPEAKER + type) : ("", -1);
                break;
        }
    }

    public string Name { get; }

    private static AppData Hub => AppData.GetInstance();

    /// <summary>Whether somebody leans over the sign with his name and talks right now. Meanwhile his place on the page below is empty.</summary>
    /// <param name="index">Which of them, unless there is only one.</param>
    public static bool HasComeForward(int type, int index = 0) => Present is { } speaker && speaker.type_ == type && (names_.ContainsKey(type) || speaker.index_ == index);

    public static bool HasComeForward(Clerk clerk) => HasComeForward(Talk.TYPE_CLERK, clerk.GetModelData()) && Present?.Name == clerk.name_;

    private static Speaker? Present => (FormManagerBase.GetInstance().GetTopForm() as SubForm)?.Screen?.Speaker;

    /// <summary>
    /// Draws him leaning over the sign with his name. In a kitchen and at a contest he stands beside it if there is room, because he talks about the panel. A pale
    /// edge keeps him apart from people behind.
    /// </summary>
    /// <param name="bottom">The lower edge of the view.</param>
    /// <param name="atRight">He leans over the sign's other end.</param>
    public void LeanOver(Area sign, int bottom, int frame, bool atRight = false)
    {
        bool isBeside = surface.Desk.IsWide && IsAtPanel && sign.X >= 2 * BESIDE;
        var (x, foot) = isBeside ? (sign.X - BESIDE, bottom + HIDDEN) : (sign.X + (atRight ? sign.Width - BEHIND : BEHIND), sign.Y + HIDDEN);
        sign.G.PushBlendMode(Graphics.BLEND_COLOR, Palette.Cream[4]);
        foreach (var (dx, dy) in edge_)
        {
            Draw(sign.G, x + dx, foot + dy, frame);
        }
        sign.G.PopBlendMode();
        Draw(sign.G, x, foot, frame);
    }

    private static bool IsAtPanel
    {
        get
        {
            var forms = FormManager.GetInstance();
            for (int i = forms.GetFormsNum() - 1; i >= 0; i--)
            {
                if (forms.GetForm(i) is SubForm { Screen: KitchenScreen or ContestScreen })
                {
                    return true;
                }
            }
            return false;
        }
    }

    /// <summary>Draws him breathing and blinking, his feet at a place.</summary>
    public void Draw(Graphics g, int x, int foot, int frame, bool isGlad = false)
    {
        if (mascot_ != null)
        {
            Lib.BeginDouble(g, x, foot);
            mascot_.Draw(g, 0, 0);
            Lib.EndScale(g);
        }
        else if (head_ >= 0)
        {
            int face = isGlad ? Customer.HEAD_SMILE : frame % BLINK < BLINKS ? Customer.HEAD_SLEEP : Customer.HEAD_NORMAL;
            Hub.resGuests_.DrawSeb(g, x, foot, body_);
            Hub.resGuests_.DrawSeb(g, x, foot - frame / BREATH % 2, RESGUESTS_HEAD + head_, face);
        }
        else if (picture_ >= 0)
        {
            Hub.resNews_.DrawSeb(g, x, foot, picture_, frame);
        }
    }
}
