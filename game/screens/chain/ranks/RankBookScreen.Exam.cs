namespace form;

/// <summary>The exam for the next grade: what it asks for, and how far the player is.</summary>
internal abstract partial class RankBookScreen
{
    private const int SIGN = 38, SIGN_HEIGHT = 42, SCENE = 214, SCENE_HEIGHT = 58, TERM = 18, COMBOS = 20;

    /// <summary>For how long the examiners eat before they press the seal, and when the player goes home with it.</summary>
    private const int EATS = 30, LEAVES = EATS + 26;

    /// <summary>The pictures of a grade's letters, as the brush writes them.</summary>
    private static readonly char[] written_ = ['一', '二', '三', '四', '五', '六', '七', '八', '九', '十', '初', '級', '段'];

    private const string DIGITS = "123456789";

    private readonly Choice exam_ = new() { IsQuiet = true }, combos_ = new() { IsQuiet = true };

    private GradeReview? next_;
    private Term[] terms_ = [];
    private int[] signs_ = [];
    private string cost_ = "", grade_ = "";
    private bool isSpare_;

    /// <summary>The frames since the exam was passed; -1 before.</summary>
    private int examined_ = -1;

    /// <summary>What is asked.</summary>
    /// <param name="Value">How far the player is.</param>
    /// <param name="IsReached">He is far enough.</param>
    /// <param name="IsMet">He is, or another value is that would do as well.</param>
    /// <param name="IsOther">It would do in place of the one above.</param>
    private sealed record Term(string Text, string Value, bool IsReached, bool IsMet, bool IsOther);

    private bool IsExamined => examined_ >= 0;

    /// <summary>The page has its seal.</summary>
    private bool IsSealed => next_ == null || examined_ >= EATS + PRESSED;

    private static bool HasExams => Player.CheckEventFlag(Player.FLAG_REVIEW_OPEN);

    private void BeginExam()
    {
        Hub.Forget(LT(Hub.evMessageList_[FixEvent.MESSAGE_EXAMS].text_));
        next_ = HasExams || first_ == EXAM ? Player.GetCharengeGradeRank() : null;
        grade_ = Player.GetGradeName();
        // Whoever has passed the last one sees what he has become.
        string written = next_?.grade_ ?? (HasExams ? grade_ : "");
        signs_ = [.. written.Select(sign => DIGITS.IndexOf(sign) is >= 0 and var digit ? digit : Array.IndexOf(written_, sign)).Where(sign => sign >= 0)];
        if (next_ == null)
        {
            return;
        }
        cost_ = LT("<0>Gで受ける", MyFormBase.Comma(next_.cost_));
        isSpare_ = FixEvent.WinsWithoutExam();
        terms_ = [.. next_.term_.SelectMany(Describe)];
        if (Player.GetBoard(next_) is { } board)
        {
            terms_ = [.. terms_, new(LT(board.name_), "", board.clear_ == 0, board.clear_ == 0, false)];
        }
    }

    private static IEnumerable<Term> Describe(int[] term)
    {
        bool isMet = Player.IsTermMet(term);
        for (int i = 0; i + 1 < term.Length; i += 2)
        {
            string[] kind = GradeReview.TERM_LIST[term[i]];
            string text = $"{LT(kind[0])} {MyFormBase.Comma(term[i + 1])}";
            int value = Player.GetTermValue(term[i]);
            yield return new(i == 0 ? text : LT("または") + " " + text, MyFormBase.Comma(value), value >= term[i + 1], isMet, i > 0);
        }
    }

    private bool UpdateExam()
    {
        exam_.Move(next_ == null ? 0 : 1);
        combos_.Move(Player.HasTown ? 1 : 0);
        if (combos_.IsPressed)
        {
            Show(new ComboBookScreen());
            return true;
        }
        if (!exam_.IsPressed)
        {
            return false;
        }
        TakeExam(next_!);
        return true;
    }

    private void TakeExam(GradeReview exam)
    {
        if (!Player.MeetsTerms(exam))
        {
            Say("条件を満たしていません");
        }
        else if (Pay(new(exam.cost_)))
        {
            Player.AddgRadeRank();
            Hub.PlaySe(RESSND_SE_RAMEN);
            Hub.StartEvent(exam.endEvent_, exam.name_);
            examined_ = 0;
        }
    }

    /// <summary>Everything is given already: the examiners only eat up, and a press spares the player the wait.</summary>
    private void EndExam()
    {
        examined_++;
        if (examined_ == EATS + PRESSED)
        {
            Hub.PlayFanfare(RESSND_SE_YOROKOBI);
        }
        if (examined_ >= LEAVES)
        {
            // The town tells of it. But if the book came with a new rank, the bowl that brought that still waits to be tasted.
            Hub.RemoveAllMenuForms();
            Close();
        }
        else if (Enter || Back)
        {
            examined_ = Math.Max(examined_, EATS);
        }
    }

    private void DrawExam(Area page)
    {
        DrawHeading(page.Top(HEADING, out page), next_?.name_ ?? "段位審査", grade_);
        if (signs_.Length > 0)
        {
            DrawGrade(page.Top(SIGN_HEIGHT + 8, out page));
        }
        else
        {
            page.Top(Area.GAP, out page);
        }
        var scene = page.Top(SCENE_HEIGHT, out page);
        scene.Clip();
        pictures_.DrawSeb(scene.G, scene.X + (scene.Width - SCENE) / 2, scene.Y, RESRANKS_EXAMINERS, (next_ == null && HasExams || IsExamined ? 2 : 0) + frame_ / 12 % 2);
        scene.G.PopClip();
        scene.Outline(Palette.Sumi[0]);
        if (next_ == null)
        {
            page.CentredLines(HasExams ? "これ以上昇段できません" : "審査には、会長がよびに来ます", Palette.Sumi[2]);
            return;
        }
        var button = page.Bottom(Area.BUTTON, out page);
        if (Player.HasTown)
        {
            var book = button.Right(COMBOS + 6, out button).Item(combos_, 0);
            book.Tag().Icon(Icon.Book);
            book.Touch(tip: "施設相性図鑑");
            button = button.Inset(0, 0, Area.GAP, 0);
        }
        button.Item(exam_, 0).Button(cost_, !IsExamined && Player.MeetsTerms(next_) && Player.GetMoney() >= next_.cost_);
        page = page.Inset(0, 3, 0, 2);
        int height = Math.Min(TERM, page.Height / Math.Max(terms_.Length + (isSpare_ ? 1 : 0), 1));
        foreach (var term in terms_)
        {
            DrawTerm(page.Top(height, out page), term);
        }
        if (isSpare_)
        {
            page.Top(height).CentredLines("受けなくても、この地方は制覇できます", Palette.Sumi[2]);
        }
    }

    /// <summary>The grade, and the seal or the place where it will be.</summary>
    private void DrawGrade(Area place)
    {
        for (int i = 0; i < signs_.Length; i++)
        {
            pictures_.DrawSeb(place.G, place.X + 6 + (SIGN + 4) * i, place.Y + 4, RESRANKS_GRADE, signs_[i]);
        }
        var seal = place.Right(50).Middle(40, 40);
        if (IsExamined)
        {
            LowerBlock(examined_ - EATS, seal.X + seal.Width / 2, seal.Y + seal.Height / 2);
        }
        if (IsSealed)
        {
            seal.Fill(Palette.Shu[2]).Inset(2).Outline(Palette.Cream[4]);
            seal.CentredLines("合格<br>済", Palette.Cream[4], space: 2);
            return;
        }
        for (int i = 0; i < 40; i += 5)
        {
            seal.At(i, 0, 3, 1).Fill(Palette.Shu[3]);
            seal.At(i, 39, 3, 1).Fill(Palette.Shu[3]);
            seal.At(0, i, 1, 3).Fill(Palette.Shu[3]);
            seal.At(39, i, 1, 3).Fill(Palette.Shu[3]);
        }
        seal.CentredLines("合格<br>の印", Palette.Shu[3], space: 2);
    }

    private static void DrawTerm(Area row, Term term)
    {
        if (!term.IsOther)
        {
            row.Top(1).Fill(Palette.Cream[2]);
            var box = row.Left(16).Middle(11, 11);
            box.Plate(Palette.Sumi[3], Palette.Cream[4]);
            if (term.IsMet)
            {
                row.Left(16).Icon(Icon.Tick);
            }
        }
        row = row.Inset(19, 0, 2, 0);
        row.Right(44, out row).Text(term.Value, Graphics.ANCHOR_RIGHT, term.IsReached ? Palette.Leaf[1] : term.IsMet ? Palette.Sumi[2] : Palette.Shu[1], Letters.Figures);
        row.Text(term.Text);
    }
}
