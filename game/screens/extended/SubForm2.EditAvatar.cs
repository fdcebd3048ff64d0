namespace form;

/// <summary>The name and looks of the player: before a new game, with the region to begin in, and later in the game.</summary>
public partial class SubForm2
{
    public const int EDIT_AVATAR_MODE_NEW_GAME = 0, EDIT_AVATAR_MODE_EDIT = 1;

    private const int NAME_ROW = 0, LAST_ROW = 4, LOOKS_STEP = 0, REGION_STEP = 1, NAME_LENGTH = 16;

    internal static readonly Screen editAvatarScreen_ = new Screen<SubForm2>(TYPE_EDIT_AVATAR)
    {
        Init = form => form.InitEditAvatar(), Update = form => form.ProEditAvatar(), Draw = (form, g) => form.DrawEditAvatar(g),
        Finish = form => form.FinishEditAvatar(),
    };

    private readonly Written<long> bestResult_ = new(points => LT("最高 <0>P", Comma(points)));

    private static readonly string[] editRows_ = ["店の名前", "頭", "体", "特殊"];

    /// <summary>The parts to choose from, by kind. Null stands for no costume.</summary>
    private List<Avatar>[] avatars_;

    /// <summary>What was collected in a won region goes along.</summary>
    public bool takeData_;

    /// <summary>Regions won before.</summary>
    private int won_;

    /// <summary>With the result 0 a game can begin: with the name <see cref="SubForm.text_"/> in the region <see cref="SubForm.value1_"/>.</summary>
    /// <param name="takeData">Looks that were found in earlier games can be chosen, and won regions count.</param>
    public static SubForm2 CreateNewGame(bool takeData = false) => new(TYPE_EDIT_AVATAR) { mode_ = EDIT_AVATAR_MODE_NEW_GAME, takeData_ = takeData };

    public static SubForm2 CreatePlayerInfo() => new(TYPE_EDIT_AVATAR) { mode_ = EDIT_AVATAR_MODE_EDIT };

    /// <summary>The chosen parts, as <see cref="Player.avatar_"/> keeps them.</summary>
    public int[] GetAvatar() => [.. list1_.Select((choice, kind) => avatars_[kind][choice]?.id_ ?? -1)];

    private bool IsNewGame => mode_ == EDIT_AVATAR_MODE_NEW_GAME;

    private void InitEditAvatar()
    {
        ForceDraw();
        if (takeData_)
        {
            apdat_.ReadTaken(apdat_.avatarList_);
            apdat_.ReadTaken(apdat_.japanRegionList_);
            won_ = apdat_.japanRegionList_.Count(region => region.clear_ == 0);
        }
        avatars_ = [.. Enumerable.Range(0, Avatar.TYPE_MAX).Select(PartsOf)];
        text_ = IsNewGame ? LT(Player.defTeamName) : apdat_.player_.saveName_;
        list1_ = IsNewGame
            ? new int[Avatar.TYPE_MAX]
            : [.. avatars_.Select((parts, kind) => Math.Max(parts.FindIndex(part => (part?.id_ ?? -1) == apdat_.player_.avatar_[kind]), 0))];
    }

    /// <summary>A new game has what everybody begins with, whatever was found in the last one.</summary>
    private List<Avatar> PartsOf(int kind)
    {
        var owned = apdat_.avatarList_.Where(part => part.type_ == kind && (IsNewGame && !takeData_ ? part.firstFind_ : part.find_) == 0);
        return [.. kind == Avatar.TYPE_YURU ? owned.Prepend(null) : owned];
    }

    private bool ProEditAvatar()
    {
        formMan_.DrawAllForms();
        if (processStep_ == REGION_STEP)
        {
            ChooseRegion();
            return true;
        }
        if (dialog_ is SubForm2 { type_: TYPE_AVATAR_LIST } list)
        {
            TakePart(list);
        }
        int down = (IsPushKeyRepeat(Canvas.KEY_DOWN) ? 1 : 0) - (IsPushKeyRepeat(Canvas.KEY_UP) ? 1 : 0);
        select_ = (select_ + down + LAST_ROW + 1) % (LAST_ROW + 1);
        if (select_ is > NAME_ROW and < LAST_ROW)
        {
            ref int choice = ref list1_[select_ - 1];
            choice = Turn(choice, avatars_[select_ - 1].Count);
        }
        if (IsPushSelect)
        {
            ChooseRow();
        }
        else if (IsPushBack)
        {
            EndEditing();
        }
        return true;
    }

    private void ChooseRow()
    {
        if (select_ == NAME_ROW)
        {
            new MainPanel(editRows_[NAME_ROW], text_, NAME_LENGTH).Show(name => text_ = name ?? text_);
        }
        else if (select_ == LAST_ROW && IsNewGame)
        {
            processStep_ = REGION_STEP;
        }
        else if (select_ == LAST_ROW)
        {
            EndEditing();
        }
        else if (!IsNewGame)
        {
            Push(dialog_ = CreateAvatarList(avatars_[select_ - 1][list1_[select_ - 1]]?.id_ ?? -1));
        }
    }

    /// <summary>Puts on what the list has given back.</summary>
    private void TakePart(SubForm2 list)
    {
        dialog_ = null;
        if (list.result_ == 0)
        {
            select_ = list.tab_ + 1;
            list1_[list.tab_] = avatars_[list.tab_].IndexOf((Avatar)list.object_);
        }
    }

    private void EndEditing()
    {
        if (!IsNewGame)
        {
            (apdat_.player_.saveName_, apdat_.player_.avatar_) = (text_, GetAvatar());
        }
        Pop();
    }

    private void ChooseRegion()
    {
        value1_ = Turn(value1_, apdat_.japanRegionList_.Length);
        if (IsPushBack)
        {
            processStep_ = LOOKS_STEP;
        }
        else if (IsPushSelect && apdat_.japanRegionList_[value1_].IsOpen(won_))
        {
            Pop(0);
        }
    }

    /// <summary>Left and right go round a number of things.</summary>
    private int Turn(int index, int count) =>
        (index + (IsPushKeyRepeat(Canvas.KEY_RIGHT) ? 1 : 0) - (IsPushKeyRepeat(Canvas.KEY_LEFT) ? 1 : 0) + count) % count;

    private void DrawEditAvatar(Graphics g)
    {
        DrawWindow(g, 220, 184, 0, WINDOW_OFFSET_Y, "プレイヤー情報");
        if (processStep_ == REGION_STEP)
        {
            DrawRegionChoice(g, apdat_.japanRegionList_[value1_]);
            return;
        }
        apdat_.DrawBox(g, 10, 21, 200, 140);
        for (int i = 0; i < LAST_ROW; i++)
        {
            DrawEditRow(g, i, 25 + 25 * i);
        }
        var (head, body, costume) = (avatars_[0][list1_[0]], avatars_[1][list1_[1]], avatars_[2][list1_[2]]);
        Avatar.Draw(g, 110, 156, head, body, costume, -1);
        DrawSelectBox(
            g, IsNewGame ? "次へ" : "決定", 110, 162, 90, Graphics.ANCHOR_CENTER, true, select_ == LAST_ROW,
            Drug(Tv(GameView.VALUE_SELECT, LAST_ROW)));
        if (IsNewGame)
        {
            DrawMiniBox(g, 12, 188, 196);
            DrawMiddle(g, "※あとで変更できます※", 16, 189, 188, 15, AppData.COLOR_FONT_BLACK);
        }
    }

    private void DrawEditRow(Graphics g, int row, int y)
    {
        bool focus = row == select_;
        DrawLabelled(g, 16, y, 186, 23, 75, editRows_[row], Palette.Indigo);
        int value = Tv(GameView.VALUE_SELECT, row);
        FillCommandArea(g, focus, 94, y + 2, 106, 19, row == NAME_ROW, null);
        if (row == NAME_ROW)
        {
            AddTouch(g, 16, y, 186, 23, Drug(value));
            DrawMiddle(g, text_, 96, y + 2, 102, 19, AppData.COLOR_FONT_BLACK);
            return;
        }
        AddTouch(g, 16, y, 186, 23, IsNewGame ? Enter(value) : Drug_sel(value, 1));
        var parts = avatars_[row - 1];
        int choice = list1_[row - 1], none = parts[0] == null ? 1 : 0;
        string count = choice < none ? "なし" : $"{choice + 1 - none}/{parts.Count - none}";
        DrawMiddle(g, count, 96, y + 2, 102, 19, AppData.COLOR_FONT_BLACK);
        if (focus && parts.Count > 1)
        {
            DrawLRArrow(g, 101, y + 12, 93);
        }
        if (!IsNewGame)
        {
            DrawNew(g, 95, y + 2, parts.Exists(part => part?.new_ == 0));
        }
    }

    private void DrawRegionChoice(Graphics g, JapanRegion region)
    {
        bool open = region.IsOpen(won_);
        DrawMiddle(g, LT("<0>地方", region.name_), 50, 21, 120, 16, AppData.COLOR_FONT_BLACK);
        if (apdat_.japanRegionList_.Length > 1)
        {
            DrawLRArrow(g, 50, 29, 120);
        }
        apdat_.DrawBox(g, 10, 39, 200, 122);
        region.Draw(g, 80, 56, true);
        if (region.clear_ == 0 && takeData_)
        {
            new Area(null, g, 14, 42, 18, 18).Icon(Icon.Tick);
            DrawMiddle(g, bestResult_.Of(region.highScore_), 110, 42, 96, 16, AppData.COLOR_FONT_BLACK);
        }
        DrawMiddle(g, region.GetExplain(won_), 16, 126, 188, 32, AppData.COLOR_FONT_BLACK, 2);
        DrawSelectBox(g, "ゲームスタート", 110, 162, 110, Graphics.ANCHOR_CENTER, open, open, Click());
    }

    /// <summary>What was tried on isn't new any more.</summary>
    private void FinishEditAvatar()
    {
        for (int kind = 0; kind < Avatar.TYPE_MAX; kind++)
        {
            if (avatars_[kind][list1_[kind]] is { } part)
            {
                part.new_ = Lib.NO;
            }
        }
        if (takeData_)
        {
            // A game that begins reads them itself.
            Array.ForEach(apdat_.avatarList_, part => part.NewGame());
            Array.ForEach(apdat_.japanRegionList_, region => region.NewGame());
        }
    }
}
