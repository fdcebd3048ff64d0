namespace form;

/// <summary>The last evening of a month: the shops are counted from the smallest to the largest, and then the newspaper comes.</summary>
internal sealed partial class ReportScreen
{
    /// <summary>After so many frames the first row is counted; all of them take no longer than that, and the paper falls in some more.</summary>
    private const int OPENS = 6, COUNTS = 30, ROW_FRAMES = 3, FALLS = 6;

    private const int BOOK = 520, SPINE = 10, COVER = 4, HEADING = 22, PAPER = 236, PAPER_HEIGHT = 328, KEYS = 32, UPRIGHT_HEAD = 50, WHOLE = 350;

    /// <summary>The stories of the paper: a pressed one is read from near.</summary>
    private readonly Choice stories_ = new(2) { IsQuiet = true };

    /// <summary>The front page itself: while the keys are here, they go on to the next month.</summary>
    private readonly Choice front_ = new() { IsQuiet = true };

    private CountingRoom room_ = null!;
    private MonthPaper paper_ = null!;
    private int frame_;
    private bool readsPaper_;

    /// <summary>The frame in which everything is counted.</summary>
    private int AllCounted => OPENS + Math.Min(ROW_FRAMES * report_.Count, COUNTS);

    private bool IsDone => frame_ >= AllCounted + FALLS;

    private void BeginCount() => (room_, paper_) = (new(), new(month));

    private void EndCount()
    {
        room_?.Dispose();
        paper_?.Dispose();
    }

    /// <summary>The last row comes first.</summary>
    private bool IsCounted(int row) => !IsMonthEnd || frame_ - OPENS > (report_.Count - 1 - row) * (AllCounted - OPENS) / Math.Max(report_.Count, 1);

    /// <summary>Goes on counting. Answers true when the player has seen all and goes on to the next month.</summary>
    private bool Count()
    {
        long before = Counted;
        frame_++;
        if (Counted != before)
        {
            Hub.PlaySe(RESSND_SE_01);
        }
        if (frame_ == AllCounted)
        {
            Hub.PlaySe(RESSND_SE_GOUKEICHI);
        }
        front_.Move(1);
        stories_.Move(IsDone ? MonthPaper.STORIES : 0);
        // The stories stand on the front page, so that no arrow leads from one to the other by itself.
        Focus = Focus == front_ && Pressed(Canvas.KEY_DOWN) ? stories_ : Focus == stories_ && Pressed(Canvas.KEY_UP) ? front_ : Focus;
        if (paper_.IsOpen)
        {
            if (Enter || Back || PressedSoft(AppData.SOFT_KANRYOU))
            {
                Read(null);
                Focus = null;
            }
            return false;
        }
        if (stories_.IsPressed)
        {
            Read(stories_.Current);
            return false;
        }
        if (PressedSoft(AppData.SOFT_SHINBUN))
        {
            Show(new PapersScreen());
            return false;
        }
        if (!(Enter || PressedSoft(AppData.SOFT_KANRYOU)))
        {
            return false;
        }
        if (!IsDone)
        {
            frame_ = AllCounted + FALLS;
            BeginPage();
            return false;
        }
        if (IsWide || readsPaper_)
        {
            return true;
        }
        readsPaper_ = true;
        BeginPage();
        return false;
    }

    /// <summary>Opens a story, or the front page again, from which other papers can be read as well.</summary>
    private void Read(int? story)
    {
        paper_.Open(story);
        BeginPage();
        SetKeys(story == null ? AppData.SOFT_SHINBUN : AppData.SOFT_NONE, AppData.SOFT_KANRYOU);
    }

    /// <summary>What the shops have earned for the player, as far as they are counted.</summary>
    private long Counted
    {
        get
        {
            long sum = 0;
            for (int i = 0; i < report_.Count; i++)
            {
                sum += IsCounted(i) ? report_[i].Earnings : 0;
            }
            return sum;
        }
    }

    private void DrawMonthEnd(Graphics g)
    {
        if (!IsWide)
        {
            DrawUpright(g);
            return;
        }
        var view = View(g);
        room_.Draw(view, view.Width - PAPER, Counted, Form.loopCounter_);
        int up = Graph.Easing(view.Height, 0, OPENS, Form.update_, 80);
        int free = view.Width - PAPER - 12, width = Math.Min(BOOK, free);
        DrawBook(view.At(6 + (free - width) / 2, CountingRoom.HEIGHT + 4 + up, width, view.Height - CountingRoom.HEIGHT - 8));
        if (!hasPicture_)
        {
            room_.DrawCat(view, Form.loopCounter_);
        }
        int late = Graph.Easing(-view.Height, 0, FALLS, frame_ - AllCounted, 60);
        if (frame_ > AllCounted)
        {
            paper_.Draw(view.At(view.Width - PAPER - 1, 3 + late, PAPER - 1, Math.Min(PAPER_HEIGHT, view.Height - KEYS)), front_, stories_, Form.loopCounter_);
        }
    }

    /// <summary>Bound in indigo; the heading tells what is left.</summary>
    private void DrawBook(Area book)
    {
        book.At(2, 3, book.Width, book.Height).Fill(Palette.Hinoki[0]);
        book.Plate(Palette.Indigo[0], Palette.Indigo[1]);
        for (int y = HEADING + 12; y < book.Height; y += 56)
        {
            book.At(1, y, SPINE, 1).Fill(Palette.Cream[4]);
        }
        book.At(SPINE - 2, HEADING, 1, book.Height - HEADING - 2).Fill(Palette.Cream[4]);
        var heading = book.Top(HEADING).Inset(1, 1, 1, 0);
        heading.Cloth();
        var line = heading.Inset(8, 0, 8, 3);
        line.Text(title_, color: Palette.Cream[4], letters: Letters.Figures);
        DrawTotal(line);
        var paper = book.Inset(SPINE + 2, HEADING, COVER, COVER);
        paper.Fill(Palette.Cream[4]);
        DrawPage(paper.Inset(5, 4, 5, 4), book.Width >= WHOLE);
    }

    private void DrawTotal(Area line) => Lib.DrawMoney(line.G, Counted, line.X + line.Width, line.Y + (line.Height - 9) / 2, Graphics.ANCHOR_RIGHT, Counted < 0 ? Lib.YES : Lib.NO);

    /// <summary>The book fills the view below the abacus; the paper comes after it.</summary>
    private void DrawUpright(Graphics g)
    {
        var desk = Desk(g);
        if (readsPaper_)
        {
            paper_.Draw(desk, front_, stories_, Form.loopCounter_);
            return;
        }
        var page = desk.Window(title_);
        var head = page.Top(UPRIGHT_HEAD, out page);
        CountingRoom.DrawAbacus(head.Left(CountingRoom.ABACUS, out head), Counted);
        head = head.Inset(6, 4, 0, 12);
        head.Top(14, out head).Text("今月の利益", Graphics.ANCHOR_RIGHT, Palette.Sumi[1]);
        DrawTotal(head);
        DrawPage(page, false);
    }
}
