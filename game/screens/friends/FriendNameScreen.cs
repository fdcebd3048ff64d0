namespace form;

/// <summary>The name by which other players know the player. The first time he agrees to the rules with it.</summary>
/// <param name="next">What opens once there is a name, if anything.</param>
internal sealed class FriendNameScreen(Screen? next = null) : Screen
{
    private const int NAME_LENGTH = 12, LETTER = 80, HOME = 84;

    private readonly Choice name_ = new() { IsQuiet = true }, rules_ = new() { IsQuiet = true }, done_ = new() { IsQuiet = true };
    private string text_ = "";
    private bool isNew_;
    private FriendPictures? pictures_;
    private Neighbour? self_;

    private static FriendData Friends => FriendData.GetInstance();

    protected override void Begin()
    {
        Form.ForceDraw();
        text_ = Friends.GetFriendName();
        isNew_ = !Friends.CheckRegistFriend();
        Focus = name_;
        pictures_ = new();
        self_ = new(new FriendInfo { name_ = "", storeName_ = "", avater_ = Hub.player_.avatar_, prefecture_ = Hub.player_.prefectureIndex_ });
    }

    protected override void End() => pictures_?.Dispose();

    protected override void Update()
    {
        name_.Move(1);
        rules_.Move(isNew_ ? 1 : 0);
        done_.Move(1);
        if (name_.IsPressed)
        {
            Show(new MainPanel("ニックネーム", text_, NAME_LENGTH, name => text_ = name, "ニックネーム"));
        }
        else if (rules_.IsPressed)
        {
            Lib.OpenNotesPage(Form);
        }
        else if (done_.IsPressed)
        {
            Accept();
        }
        else if (Back)
        {
            Form.Pop(1);
        }
    }

    private void Accept()
    {
        string bare = text_.Replace("\b", "");
        if (bare == "")
        {
            Say("ニックネームを入力してください");
        }
        else if (string.IsNullOrWhiteSpace(bare))
        {
            Say("空白以外で入力してください");
        }
        else if (!FriendData.IsEffectiveRegistName(bare))
        {
            Say("利用できない文字があります");
        }
        else if (text_ == Friends.GetFriendName())
        {
            Close();
        }
        else
        {
            int minutes = isNew_ ? Friends.friSave_.ints[FriendData.FRISAVEI_MINUTE_MY] : -1;
            Show(new HttpForm(() => Friends.CgiRegistFriend(text_, minutes)), Keep);
        }
    }

    /// <summary>The name counts once the server knows it.</summary>
    private void Keep(SubForm answer)
    {
        if (answer.result_ != HttpForm.SUCCESS)
        {
            return;
        }
        Friends.SetFriendName(text_);
        ZanvoBase.GetInstance().Save();
        Close();
        if (next != null)
        {
            Show(next);
        }
    }

    protected override void Draw(Graphics g)
    {
        var page = Window(g, isNew_ ? "はじめまして" : "改名");
        page.Top(44, out page).CentredLines(isNew_ ? "ほかの町の店長さんに<br>なんとよばれたいですか。" : "新しいニックネームを入力してね", Palette.Sumi[1]);
        var letter = page.Top(LETTER, out page).Plate(Palette.Hinoki[1], Palette.Hinoki[4]).Inset(12, 10, 12, 8);
        letter.Top(16, out letter).Left(16).Icon(Icon.Letter);
        var line = letter.Top(Area.KEY, out letter).Item(name_, 0);
        line.Plate(line.IsChosen ? Palette.Amber[1] : Palette.Cedar[0], line.IsHovered ? Palette.Amber[4] : Palette.Cream[4]);
        line.Centred(text_ == "" ? "ここをタッチ" : text_, text_ == "" ? Palette.Sumi[3] : null, Letters.Figures);
        line.Touch();
        letter.Centred("※あとで変更できます※", Palette.Sumi[2], Letters.Small);
        page.Bottom(Area.BUTTON, out page).Item(done_, 0).Button(isNew_ ? "規約に同意して進む" : "決定");
        if (isNew_)
        {
            page.Bottom(Area.BUTTON + 4, out page).Inset(0, 0, 0, 4).Item(rules_, 0).Button("利用規約を読む(必読)");
        }
        if (page.Height >= HOME + 8)
        {
            // So the others will see him.
            pictures_!.DrawHome(page.Inset(0, 4, 0, 4).Top(Math.Min(page.Height - 8, 104)), self_!, self_!.Favourite ?? Hub.player_.ramenRecipe_.FirstOrDefault(), null, Form.loopCounter_);
        }
    }
}
