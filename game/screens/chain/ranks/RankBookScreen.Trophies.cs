namespace form;

/// <summary>The trophies that were won, as seals, and those that can be. New ones are pressed before the player's eyes.</summary>
internal abstract partial class RankBookScreen
{
    private const int COLUMNS = 5, SEAL_ROW = 36, SLIP = 52, PRESS = 10, WAITS = 10, PRESSED = 3;

    /// <summary>How high the block is over the paper while it presses a seal.</summary>
    private static readonly int[] heights_ = [34, 18, 4, 0, 0, 0, 6, 18, 34, 50];

    private readonly Choice trophies_ = new(COLUMNS) { OnlyChooses = true };

    private Trophy[] known_ = [];

    /// <summary>For each trophy the frame in which its seal is pressed; 0 if it is old.</summary>
    private int[] pressed_ = [];
    private string won_ = "";
    private string[] trophyNames_ = [], dates_ = [], prizes_ = [];
    private (int X, int Y)? block_;

    private void BeginTrophies()
    {
        int rank = Player.GetStaminaRank(), moment = WAITS;
        foreach (var trophy in Hub.trophyList_)
        {
            trophy.find_ = trophy.clear_ == 0 || trophy.openRank_ > 0 && rank >= trophy.openRank_ ? Lib.YES : trophy.find_;
        }
        known_ = Array.FindAll(Hub.trophyList_, trophy => trophy.find_ != 1);
        pressed_ = [.. known_.Select(trophy => trophy.clear_ == 0 && trophy.new_ == 0 ? moment += PRESS : 0)];
        won_ = LT("全<0>個中 <1>個", $"{known_.Length}\t{known_.Count(trophy => trophy.clear_ == 0)}");
        trophyNames_ = [.. known_.Select(trophy => trophy.GetName())];
        dates_ = [.. known_.Select(trophy => trophy.clear_ != 0 ? LT("いま <0>/<1>", $"{Area.Figure(trophy.GetValue())}\t{Area.Figure(trophy.Goal)}") : trophy.year_ < 0 ? LT("前の地方でもらいました") : LT("<0>年 <1>", $"{trophy.year_}\t{MyFormBase.MonthName(trophy.month_)}"))];
        // On a line of their own the numbers need no brackets.
        prizes_ = [.. known_.Select(trophy => LT("賞品 <0>", trophy.GetPrizeName().Replace('「', ' ').TrimEnd('」')))];
        trophies_.Count = known_.Length;
    }

    private void EndTrophies() => MarkedData.EndNewMarks(known_);

    private bool UpdateTrophies()
    {
        trophies_.Move(known_.Length);
        if (Array.IndexOf(pressed_, frame_ - PRESSED) >= 0 && frame_ > WAITS)
        {
            Hub.PlaySe(RESSND_SE_KIRAN);
        }
        return false;
    }

    private void DrawTrophies(Area page)
    {
        DrawHeading(page.Top(HEADING, out page), "トロフィー", won_);
        if (known_.Length == 0)
        {
            return;
        }
        DrawTrophy(page.Bottom(SLIP, out page), Math.Min(trophies_.Shown, known_.Length - 1));
        var seals = page.Inset(0, 3, 0, Area.GAP);
        int rows = Math.Max(seals.Height / SEAL_ROW, 1), height = seals.Height / rows;
        foreach (var cell in seals.Top(rows * height).Rows(trophies_, height))
        {
            DrawSeal(cell.Touch());
        }
    }

    private void DrawSeal(Area cell)
    {
        var trophy = known_[cell.Index];
        trophy.newDelete_ = 0;
        int age = frame_ - pressed_[cell.Index], x = cell.X + cell.Width / 2, y = cell.Y + cell.Height / 2;
        bool isPressing = pressed_[cell.Index] > 0 && age < heights_.Length, isWon = trophy.clear_ == 0 && (!isPressing || age >= PRESSED);
        if (cell.IsChosen)
        {
            cell.Plate(Palette.Amber[2], Palette.Amber[4]);
        }
        pictures_.DrawSeb(cell.G, x, y, RESRANKS_SEAL, (isWon ? SealKinds : 0) + Math.Clamp(trophy.type_, 0, SealKinds - 1));
        if (isPressing)
        {
            LowerBlock(age, x, y);
        }
        cell.Hand();
    }

    /// <summary>Presses a seal, whose middle this is.</summary>
    /// <param name="age">For how many frames.</param>
    private void LowerBlock(int age, int x, int y)
    {
        if (Lib.CheckLength(heights_, age))
        {
            block_ = (x, y + 12 - heights_[age]);
        }
    }

    private int SealKinds => pictures_.seb[RESRANKS_SEAL].Length / 2;

    private void DrawBlock(Graphics g)
    {
        if (block_ is var (x, y))
        {
            pictures_.DrawSeb(g, x, y, RESRANKS_BLOCK);
        }
    }

    private void DrawTrophy(Area slip, int index)
    {
        var trophy = known_[index];
        slip.Plate(Palette.Hinoki[1], Palette.Hinoki[4]);
        slip = slip.Inset(7, 4, 6, 4);
        var name = slip.Top(16, out slip);
        var stars = name.Right(trophy.difficult_ * 11, out name);
        for (int i = 0; i < trophy.difficult_; i++)
        {
            stars.Left(11, out stars).Icon(Icon.Star);
        }
        name.Text(trophyNames_[index], letters: Letters.Bold);
        slip.Top(slip.Height / 2, out slip).Text(dates_[index], color: Palette.Sumi[1]);
        slip.Text(prizes_[index], color: Palette.Leaf[1], letters: Letters.Bold);
    }
}
