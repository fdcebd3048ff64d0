namespace form;

/// <summary>All heads, bodies or costumes that the player has, to put one on.</summary>
public partial class SubForm2
{
    private const int AVATAR_COLUMNS = 3, AVATAR_STEP = 53, AVATAR_ROWS = 2;

    private static readonly string[] AVATAR_TAB = ["頭", "体", "特殊"];

    internal static readonly Screen avatarListScreen_ = new Screen<SubForm2>(TYPE_AVATAR_LIST)
    {
        LeftKey = AppData.SOFT_KIRIKAE, Init = form => form.InitAvatarList(), Update = form => form.ProAvatarList(), Draw = (form, g) => form.DrawAvatarList(g),
        Finish = form => form.FinishAvatarList(),
    };

    /// <summary>
    /// With the result 0, <see cref="SubForm.object_"/> is the chosen part of the kind <see cref="SubForm.tab_"/>, or null for no costume.
    /// </summary>
    /// <param name="index">The part that is worn; -1 for no costume.</param>
    public static SubForm2 CreateAvatarList(int index) => new(TYPE_AVATAR_LIST) { mode_ = EDIT_AVATAR_MODE_EDIT, value1_ = index };

    private void InitAvatarList()
    {
        avatars_ = [.. Enumerable.Range(0, Avatar.TYPE_MAX).Select(PartsOf)];
        var worn = apdat_.avatarList_.At(value1_);
        tab_ = worn?.type_ ?? Avatar.TYPE_YURU;
        select_ = Math.Max(avatars_[tab_].IndexOf(worn), 0);
        Array.ForEach(apdat_.avatarList_, part => part.newDelete_ = 1);
    }

    private bool ProAvatarList()
    {
        formMan_.DrawAllForms();
        var parts = avatars_[tab_];
        SlipScrollControl(parts.Count, AVATAR_COLUMNS * AVATAR_ROWS, AVATAR_STEP, AVATAR_COLUMNS);
        if (IsPushSoftLabel(AppData.SOFT_KIRIKAE))
        {
            tab_ = (tab_ + 1) % AVATAR_TAB.Length;
        }
        if (avatars_[tab_] != parts)
        {
            select_ = 0;
            ResetSlipCameraValue();
        }
        else if (IsPushSelect)
        {
            object_ = parts[select_];
            return Pop(0);
        }
        return !IsPushBack || Pop(-1);
    }

    private void DrawAvatarList(Graphics g)
    {
        DrawWindow(g, 222, 164, 0, WINDOW_OFFSET_Y, "アバター一覧");
        for (int i = 0; i < AVATAR_TAB.Length; i++)
        {
            AddTouch(g, Lib.DrawTab(g, AVATAR_TAB[i], 10 + 68 * i, 23, 64, 20, i == tab_), Enter(Tv(GameView.VALUE_TAB, i)));
            DrawNew(g, 4 + 68 * i, 17, avatars_[i].Exists(part => part?.new_ == 0));
        }
        apdat_.DrawBox(g, 9, 43, 204, 113);
        var parts = avatars_[tab_];
        foreach (var (cell, top) in DrawRows(g, 10, 46, 202, AVATAR_STEP * AVATAR_ROWS, AVATAR_STEP, parts.Count, AVATAR_COLUMNS * AVATAR_ROWS, AVATAR_COLUMNS))
        {
            DrawAvatarCell(g, 15 + 64 * (cell % AVATAR_COLUMNS), top + 1, parts[cell], cell == select_);
            AddTouchSlipClick(g, 15 + 64 * (cell % AVATAR_COLUMNS), top + 1, 60, AVATAR_STEP - 3, Tv(GameView.VALUE_SELECT, cell), true);
        }
        DrawFinger(g, 75 + 64 * (select_ % AVATAR_COLUMNS), 71 + AVATAR_STEP * (select_ / AVATAR_COLUMNS) - (int)camY_);
    }

    private void DrawAvatarCell(Graphics g, int x, int y, Avatar part, bool focus)
    {
        Lib.DrawTag(g, x, y, 60, AVATAR_STEP - 3, focus ? Palette.Amber : Palette.Indigo);
        if (part == null)
        {
            DrawMiddle(g, "なし", x + 4, y + 16, 52, 16, focus ? AppData.COLOR_FONT_BLACK : AppData.COLOR_FONT_WHITE);
        }
        else
        {
            part.Draw(g, x + 30, y + 44);
            part.newDelete_ = 0;
            DrawNew(g, x + 2, y + 2, part.new_ == 0);
        }
    }

    private void FinishAvatarList()
    {
        foreach (var part in apdat_.avatarList_)
        {
            part.new_ = part.newDelete_ == 0 ? Lib.NO : part.new_;
        }
    }
}
