namespace form;

/// <summary>The end of a region: what it was worth is counted, one thing after the other, and then the region is won for good.</summary>
internal sealed class ClearPointScreen : Screen
{
    /// <summary>The paper comes down after so many frames; each row counts, then the sum, and then the stamp falls.</summary>
    private const int PAPER = 100, DROPS = 12, COUNTS = 11, SUMS = 20;

    private const int ROW = 22, SUM = 50, OPENS = 20;

    private static readonly Icon[] icons_ = [Icon.Scroll, Icon.Trophy, Icon.Star, Icon.Up, Icon.Ladle, Icon.Heart, Icon.Dice, Icon.Lantern];

    private readonly Choice rows_ = new() { IsQuiet = true, OnlyChooses = true }, next_ = new();

    private ClearPoints points_ = null!;
    private EndingPicture picture_ = null!;
    private string region_ = "", best_ = "", opens_ = "";
    private int frame_;

    public ClearPointScreen() : base(SubForm.TYPE_CLEAR_POINT) => RightKey = AppData.SOFT_NONE;

    internal override bool IsScene => true;

    private int Counted => Math.Clamp((frame_ - PAPER - DROPS) / COUNTS, 0, points_.Rows.Length);

    private int AllCounted => PAPER + DROPS + COUNTS * points_.Rows.Length;

    private bool IsDone => frame_ >= AllCounted + SUMS;

    /// <summary>Whoever has pressed to see the sum at once reads it all the same.</summary>
    private bool IsRead => frame_ > AllCounted + SUMS + READS;

    protected override void Begin()
    {
        Form.ForceDraw();
        points_ = new();
        picture_ = new(points_.Opens);
        opens_ = string.Join(" / ", points_.Opens.Select(region => LT(region.name_)));
        region_ = Hub.player_.GetRegion().name_;
        best_ = points_.Best == 0 ? "" : LT("これまでの最高 <0>P", Area.Figure(points_.Best));
        Focus = next_;
        // The road begins with the tune that the game begins with; in town its own music comes back.
        Hub.PlayBgm(RESSND_BGM_TITLE_INTRO, RESSND_BGM_TITLE);
        Hub.eventList_[FixEvent.EV_ENDING].ExeEvent();
    }

    protected override void End() => picture_.Dispose();

    protected override void Update()
    {
        int counted = Counted;
        frame_++;
        rows_.Move(points_.Rows.Length);
        next_.Move(1);
        if (frame_ <= AllCounted + SUMS)
        {
            rows_.Current = Math.Min(Counted, points_.Rows.Length - 1);
        }
        if (Counted != counted)
        {
            Hub.PlaySe(RESSND_SE_COMBO_0 + Math.Min(counted / 2, 3));
        }
        if (frame_ == AllCounted + SUMS)
        {
            Hub.PlayFanfare(RESSND_SE_YOROKOBI);
            if (points_.IsRecord)
            {
                Hub.PlaySe(RESSND_SE_KIRAN_2);
            }
        }
        if (!Enter)
        {
            return;
        }
        if (IsRead)
        {
            Win();
        }
        else if (!IsDone)
        {
            frame_ = frame_ < PAPER ? PAPER : AllCounted + SUMS - 1;
        }
    }

    protected override void Draw(Graphics g)
    {
        var view = View(g);
        picture_.Draw(view, IsWide ? 0 : view.Width / 2 - EndingPicture.MIDDLE, frame_);
        if (frame_ < PAPER)
        {
            return;
        }
        int high = Graph.Easing(-view.Height, 0, DROPS, frame_ - PAPER, 80);
        var paper = IsWide ? view.At(Math.Min(424, view.Width - 212), 6 + high, 206, 318) : view.At(4, 112 + high, view.Width - 8, view.Height - 114);
        var page = paper.Window(region_);
        var button = page.Bottom(Area.KEY, out page);
        if (opens_ != "")
        {
            var open = page.Bottom(OPENS, out page);
            if (IsDone)
            {
                open.Inset(4, 0, 4, 4).Text("つぎの道", color: Palette.Sumi[1]).Text(opens_, Graphics.ANCHOR_RIGHT, letters: Letters.Bold);
            }
        }
        var sum = page.Bottom(SUM, out page);
        foreach (var row in page.Inset(0, 0, 0, Area.GAP).Rows(rows_, ROW))
        {
            DrawRow(row);
        }
        DrawSum(sum.Inset(0, 0, 0, Area.GAP));
        button.Item(next_, 0).Button("道をひらく", IsRead, isNext: rows_.HasFocus);
    }

    /// <summary>What hasn't been counted yet is only named.</summary>
    private void DrawRow(Area row)
    {
        var point = points_.Rows[row.Index];
        row.Bottom(1).Fill(Palette.Cream[2]);
        row.Left(20, out row).Middle(16, 16).Icon(icons_[row.Index]);
        int frame = frame_ - PAPER - DROPS - COUNTS * row.Index;
        var figures = row.Right(46, out row);
        if (frame > 0)
        {
            figures.Number(Graph.Easing(0, point.Points, COUNTS - 1, frame, 100));
            row.Text(point.Text, Graphics.ANCHOR_RIGHT, Palette.Sumi[2]);
        }
        row.Inset(3, 0, 0, 0).Text(point.Title);
    }

    private void DrawSum(Area place)
    {
        place.Plate(Palette.Amber[1], Palette.Amber[4]);
        if (frame_ < AllCounted)
        {
            return;
        }
        long total = points_.Total * Math.Min(frame_ - AllCounted, SUMS) / SUMS;
        var g = place.G;
        float scale = g.GetScale();
        int top = best_ == "" ? 12 : 5;
        g.Scale(scale * 2);
        int right = 2 * Lib.DrawCommaNum(g, total, (place.X + 10) / 2f, (place.Y + top) / 2f, Graphics.ANCHOR_LEFT, Lib.NO, Lib.NO)[1];
        g.Scale(scale);
        place.At(right + 5 - place.X, top + 7, 50, 14).Text("P", letters: Letters.Bold);
        place.Bottom(14).Inset(8, 0, 8, 0).Text(best_, color: Palette.Sumi[1]);
        if (IsDone && points_.IsRecord)
        {
            var stamp = place.At(place.Width - 66, -7, 60, 20);
            stamp.Plate(Palette.Shu[1], Palette.Shu[2]).Centred("新記録!!", Palette.Cream[4], Letters.Bold);
        }
    }

    private void Win()
    {
        var told = Hub.eventList_[points_.IsRecord ? FixEvent.EV_ENDING_HIGH_SCORE : FixEvent.EV_ENDING_LOW_SCORE];
        points_.Win();
        Close();
        told.ExeEvent(LT("<0>P", Area.Figure(points_.Total)));
    }
}
