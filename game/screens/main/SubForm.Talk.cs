namespace form;

/// <summary>Somebody talks to the player, page by page.</summary>
public partial class SubForm
{
    /// <summary>Who speaks: one of the constants of <see cref="Talk"/>, and which of them.</summary>
    public int talkType_, humanCharaIndex_;

    /// <summary>The pages of a talk.</summary>
    public string[] textAry_;

    public TextLayout textLay_;

    /// <summary>The page that is shown.</summary>
    private int textIdx_;

    /// <summary>Those of whom there is only one.</summary>
    private static readonly Dictionary<int, (int Figure, string Name)> speakers_ = new()
    {
        [Talk.TYPE_MARROWBY] = (RESWINDOW_SEB_TALK_MARROWBY, "よろずや　ﾏﾛｳﾋﾞｰ"),
        [Talk.TYPE_BRUMO] = (RESWINDOW_SEB_TALK_BRUMO, "ブルーモ工務店"),
        [Talk.TYPE_HAMU] = (RESWINDOW_SEB_TALK_HAMU, "daz"),
        [Talk.TYPE_CUSTOM] = (RESWINDOW_SEB_TALK_CUSTOM, "材料強化屋さん"),
        [Talk.TYPE_DOCTOR] = (RESWINDOW_SEB_DR_RAMEN_WAIT, "ラーメン博士"),
        [Talk.TYPE_WHOLESAER] = (RESWINDOW_SEB_TALK_WHOLESALER, "卸問屋"),
        [Talk.TYPE_CHAIRAMAN] = (RESWINDOW_SEB_TALK_CHAIRAMAN, "ﾗｰﾒﾝ協会 会長"),
        [Talk.TYPE_GACHA] = (RESWINDOW_SEB_TALK_GACHA, "ガチャ婆"),
        [Talk.TYPE_WAIRO] = (RESWINDOW_SEB_TALK_WAIRO, "ワイロくん"),
        [Talk.TYPE_SHOP_WAIRO] = (RESWINDOW_SEB_TALK_WAIRO, "ワイロくん"),
    };

    internal static readonly Screen talkScreen_ = new Screen<SubForm>(TYPE_TALK)
    {
        RightKey = AppData.SOFT_NONE, Init = form => form.ShowPage(0), Update = form => form.ProTalk(),
        Draw = (form, g) => form.DrawTalk(g),
    };

    /// <summary>A talk of the tables; with the default speaker it says itself who speaks.</summary>
    public static SubForm MakeTalkForm(int msgID, int charType, int talkChar, string rep = "", string name = "")
    {
        var talk = AppData.GetInstance().talkList_[msgID];
        if (charType == Talk.TALK_DEFAULT)
        {
            charType = talk.GetTalkType();
            talkChar = talk.charIndex_ is [_, var index, ..] ? index : 0;
        }
        return MakeTalkForm(talk.txt_, rep, charType, talkChar, name);
    }

    /// <summary>Somebody says a text.</summary>
    public static SubForm MakeTalkForm(int talkType, string txt, string rep) => MakeTalkForm(txt, rep, talkType, -1, "");

    /// <param name="rep">What fills the places in the text, separated by TABs; a clerk's name stands before it.</param>
    public static SubForm MakeTalkForm(string txt, string rep, int talkType, int talkChar, string name)
    {
        if (talkType == Talk.TYPE_CLERK)
        {
            string[] parts = rep.Split('\t', 2);
            (name, rep) = (parts[0], parts.Length > 1 ? parts[1] : "");
        }
        return MakeTalkForm(AppData.GetInstance().Replace(txt, rep), talkType, talkChar, name);
    }

    /// <summary>A guest tells a wish.</summary>
    public static SubForm MakeTalkForm(Wish wish) => MakeTalkForm(wish.GetTalk(), Talk.TYPE_CUSTOMER, wish.customer_, "");

    /// <summary>A text that writes itself in a box.</summary>
    /// <param name="speed">1000 writes 20 letters a second.</param>
    public static TextLayout CreateTextLayout(int width, int height, int speed, int color, int lineSpace, string text = null)
    {
        var layout = new TextLayout();
        layout.SetSize(width, height);
        layout.SetSpeed(speed);
        layout.SetColor(color);
        layout.SetLineSpace(lineSpace);
        layout.SetText(text);
        return layout;
    }

    private static SubForm MakeTalkForm(string text, int talkType, int talkChar, string name) => new(TYPE_TALK)
    {
        text_ = name, talkType_ = talkType, humanCharaIndex_ = talkChar,
        textAry_ = text.Split('\t', StringSplitOptions.RemoveEmptyEntries),
    };

    public bool ProTalk()
    {
        formMan_.DrawAllForms();
        textLay_.Frame();
        if (!IsPushSelect)
        {
            return true;
        }
        if (!textLay_.IsEnd())
        {
            textLay_.Flush();
        }
        else if (textIdx_ + 1 < textAry_.Length)
        {
            ShowPage(textIdx_ + 1);
        }
        else
        {
            Pop();
        }
        return true;
    }

    public void DrawTalk(Graphics g)
    {
        apdat_.DrawWindow(g, 212, 130, 0, WINDOW_OFFSET_Y, "会話ウィンドウ", true);
        apdat_.DrawBox(g, 10, 24, 192, 78);
        textLay_.Draw(g, 20, 31);
        if (textLay_.IsEnd())
        {
            apdat_.resCom_.DrawSeb(g, 144, 92, RESCOM_SEB_PUSH_BLINK);
        }
        apdat_.resWindow_.DrawSeb(g, 154, 97, RESWINDOW_SEB_FUKI);
        string name = DrawSpeaker(g, 178, 124);
        TextLayout.Draw(
            g, name, 48, 108, 112, 14, AppData.COLOR_FONT_WHITE, 0, Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE, false);
        view_.AddTouch(GameView.ID_KEYCLICK);
    }

    private void ShowPage(int page)
    {
        textIdx_ = page;
        textLay_ = CreateTextLayout(172, 66, 3000, AppData.COLOR_FONT_BLACK, 4, textAry_.ElementAtOrDefault(page));
    }

    /// <summary>Draws who speaks and answers the name.</summary>
    private string DrawSpeaker(Graphics g, int x, int y)
    {
        switch (talkType_)
        {
            case Talk.TYPE_CLERK:
                ClerkModel.Draw(
                    g, x, y, RESCLERK_SEB_WAIT_DOWN, apdat_.resClerk_.seb[RESCLERK_SEB_WAIT_DOWN].GetCurFrame(), humanCharaIndex_ / 10000,
                    humanCharaIndex_ / 100 % 100, humanCharaIndex_ % 100, -1, -1, null, 0, null, null);
                return text_;
            case Talk.TYPE_CUSTOMER:
                var customer = apdat_.customerList_[humanCharaIndex_];
                customer.Draw(g, x, y, RESBODY_SEB_WAIT_DOWN, apdat_.resBody_.seb[RESBODY_SEB_WAIT_DOWN].GetCurFrame(), null);
                return customer.name_;
            case Talk.TYPE_MASTER when apdat_.masterList_.ElementAtOrDefault(humanCharaIndex_) is { } master:
                master.Draw(g, x, y, RESCLERK_SEB_WAIT_DOWN, apdat_.resClerk_.seb[RESCLERK_SEB_WAIT_DOWN].GetCurFrame());
                return master.name_;
            case Talk.TYPE_RIVAL:
                var rival = apdat_.enemyStoreList_[humanCharaIndex_];
                rival.DrawOwner(g, x, y, apdat_.resWindow_.seb[RESWINDOW_SEB_RIVAL_CLERK].GetCurFrame(), false);
                return rival.ownerName_;
            case Talk.TYPE_INVEST:
                Talk.DrawInvestChar(g, x, y, humanCharaIndex_);
                return Talk.INVEST_CHAR[humanCharaIndex_];
            case Talk.TYPE_YURUCHAR:
                apdat_.yuruCharList_[humanCharaIndex_].Draw(g, x, y);
                return apdat_.yuruCharList_[humanCharaIndex_].name_;
            case Talk.TYPE_INVITATION_FRIEND when apdat_.player_.invitationFriend_.ElementAtOrDefault(humanCharaIndex_) is { } friend:
                Avatar.Draw(g, x, y, friend.avater_);
                return Neighbour.Own(friend.name_);
            case Talk.TYPE_OPERATOR:
                apdat_.resGame_.DrawSeb(g, x, y, RESGAME_SEB_OPERATOR);
                return Talk.operatorName;
            default:
                if (!speakers_.TryGetValue(talkType_, out var speaker))
                {
                    return "";
                }
                apdat_.resWindow_.DrawSeb(g, x, y, speaker.Figure);
                return speaker.Name;
        }
    }
}
