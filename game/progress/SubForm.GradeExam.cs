/*
 * Shows the terms of the player's next grade and takes the application for it. The update and the
 * drawing each ask the player for the exam on every pass, and null means that no grade is left. An
 * application needs the terms and then the money; it pays, raises the grade, starts the exam's
 * closing event and returns to the game's form.
 */
namespace form;

/// <summary>The exam for the next grade: what it asks for, and how far the player is.</summary>
public partial class SubForm
{
    internal static readonly Screen gradeExamScreen_ = new Screen<SubForm>(TYPE_GRADE_REVIEW)
    {
        LeftKey = AppData.SOFT_INFO, Update = form => form.ProGradeReview(), Draw = (form, g) => form.DrawGradeReview(g),
    };

    private bool ProGradeReview()
    {
        formMan_.DrawAllForms();
        var player = apdat_.player_;
        var exam = player.GetCharengeGradeRank();
        if (exam == null)
        {
            Pop();
            return Push("これ以上昇段できません");
        }
        if (IsPushSelect)
        {
            // Comes before the money check, so a player short of both hears about the terms.
            if (!player.MeetsTerms(exam))
            {
                return Push("条件を満たしていません");
            }
            if (player.GetMoney() < exam.cost_)
            {
                return Push(player.CreateLowMoneyDialog(exam.cost_));
            }
            // exam is kept from before the rise in grade. Asking the player again after
            // AddgRadeRank could give the following exam, with another event and name.
            player.AddMoney(Player.MONEY_TYPE_OTHER, -exam.cost_);
            player.AddgRadeRank();
            apdat_.StartEvent(exam.endEvent_, exam.name_);
            formMan_.ChangeCurrentForm(apdat_.frmGame_);
            return true;
        }
        if (IsPushSoftLabel(AppData.SOFT_INFO))
        {
            return Push(new SubForm(TYPE_INFO));
        }
        // The same flag decides whether DrawGradeReview shows the shortcut, so key and touch area
        // appear together.
        if (player.CheckEventFlag(Player.FLAG_MAP_CHANGE) && canvas_.CheckKeyPulse(Canvas.KEY_1))
        {
            return Push(SubForm2.CreateBuildComboPictureBook());
        }
        // Stays open with true until back is pressed; then the answer is that of Pop.
        return !IsPushBack || Pop();
    }

    private void DrawGradeReview(Graphics g)
    {
        var player = apdat_.player_;
        if (player.GetCharengeGradeRank() is not { } exam)
        {
            return;
        }
        DrawWindow(g, 224, 210, 0, WINDOW_OFFSET_Y, "段位審査");
        if (player.CheckEventFlag(Player.FLAG_MAP_CHANGE))
        {
            AddTouchShortcut(g, SHORTCUT_BUILD_COMPATI, 17, 0, GameView.KEYID_1, false);
        }
        TextLayout.Draw(g, player.saveName_, 46, 23, 74, 14, AppData.COLOR_FONT_BLACK, 0, Graphics.ANCHOR_MIDDLE, false);
        TextLayout.Draw(
            g, exam.name_, 122, 23, 86, 14, AppData.COLOR_FONT_BLACK, 0, Graphics.ANCHOR_RIGHT | Graphics.ANCHOR_MIDDLE, false);
        apdat_.DrawBox(g, 13, 40, 198, 142);
        apdat_.resWindow_.DrawSeb(g, 37, 43, RESWINDOW_SEB_GRADE_REVIEW_MANS);
        DrawMiddle(g, "昇段条件", 80, 56, 64, 14, AppData.COLOR_FONT_BLUE);
        var board = player.GetBoard(exam);
        // A board adds a row, so rows move closer. With three terms they stand at 87, 111 and 135
        // and the board at 159, whose text ends at 182, the lower edge of the box.
        int step = board == null ? 31 : 24;
        for (int i = 0; i < exam.term_.Length; i++)
        {
            DrawTerm(g, 87 + step * i, DescribeTerm(exam.term_[i]), player.IsTermMet(exam.term_[i]));
        }
        if (board != null)
        {
            DrawTerm(g, 87 + step * exam.term_.Length, LT("<co=1d33ab>ｽｺﾞﾛｸ</co> <0>", board.name_), board.clear_ == 0);
        }
        bool ready = player.MeetsTerms(exam);
        DrawSelectBox(g, "", 112, 185, 170, Graphics.ANCHOR_CENTER, ready, ready, Click());
        DrawCost(g, exam.cost_, player.GetMoney(), 34, 190, Graphics.ANCHOR_LEFT);
        DrawMiddle(g, "で昇段申請する", 80, 187, 112, 16, AppData.COLOR_FONT_BLACK);
    }

    /// <summary>One of the pairs of kind and value will do.</summary>
    private static string DescribeTerm(int[] term)
    {
        string or = LT("または");
        // term is a flat list of kind, value, kind, value, so its length must be even. Four
        // numbers make two lines with the word for "or" between them.
        return string.Join($" {or}<br>", term.Chunk(2).Select(pair =>
        {
            string[] kind = GradeReview.TERM_LIST[pair[0]];
            string unit = kind[1] == "" ? "" : LT(kind[1]);
            // The three values go in as one string parted by tabs, in the order of the
            // placeholders. An empty unit leaves the last one blank.
            return LT("<co=1d33ab><0></co> <1><2>以上", $"{LT(kind[0])}\t{AppData.CommaSeparate(pair[1])}\t{unit}");
        }));
    }

    private static void DrawTerm(Graphics g, int y, string text, bool met)
    {
        // The text area is 27 high and starts 4 above y, which centres it on the 20 pixel check
        // box.
        DrawMiddle(g, text, 18, y - 4, 158, 27, AppData.COLOR_FONT_BLACK, 1);
        g.FillRect(180, y, 20, 20, Palette.Sumi[3]);
        // Leaves one pixel of the darker square as a border.
        g.FillRect(181, y + 1, 18, 18, AppData.COLOR_FONT_WHITE);
        apdat_.resWindow_.DrawSeb(g, 183, y + 3, RESWINDOW_SEB_GRADE_CHECK, met ? 0 : 1);
    }
}
