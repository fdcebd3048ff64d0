#nullable enable

namespace form;

/// <summary>Shows another title of the maker once when the program starts: its picture opens the link, the button goes on to the game.</summary>
public sealed class LineupForm : SelectForm
{
    public const int FORMID_LINEUP = 903;

    private const int WIDTH = 226, HEIGHT = 150, TEXT = 146, LINE = 19, TEXT_LINES = 3, STEP = 10;

    private readonly TitleLineup lineup_;
    private readonly LineupData[] linups_;

    /// <param name="lineup">Has chosen what is shown. The button behind that is selected first.</param>
    public LineupForm(TitleLineup lineup) : base(FORMID_LINEUP)
    {
        (lineup_, linups_) = (lineup, lineup.showLineups_);
        select_ = linups_.Length;
    }

    /// <summary>The text appears line by line, and only then can anything be chosen.</summary>
    private int Lines => Math.Clamp(update_ / STEP, 0, TEXT_LINES + 1);

    private bool CanChoose => Lines > TEXT_LINES;

    public override bool Init()
    {
        base.Init();
        AppData.GetInstance().SaveSystem();
        SetSoftLabel(AppData.SOFT_NONE, AppData.SOFT_NONE);
        return true;
    }

    public override bool Update()
    {
        base.Update();
        if (!CanChoose)
        {
            return true;
        }
        MoveSelection(linups_.Length + 1);
        if (!IsPushSelect)
        {
            return true;
        }
        if (select_ < linups_.Length)
        {
            Canvas.OpenBrowser(linups_[select_].url_);
        }
        else
        {
            Pop();
        }
        return true;
    }

    public override void Draw(Graphics g)
    {
        base.Draw(g);
        this.DrawWindow(g, WIDTH, HEIGHT, 0, 0, "オススメアプリ情報");
        var title = linups_[0];
        if (CanChoose)
        {
            this.FillCommandArea(g, select_ == 0, 6, 24, WIDTH - 12, LINE * TEXT_LINES + 6, MyFormBase.Drug(Tv(GameView.VALUE_SELECT, 0)));
        }
        g.DrawImage(title.image_, 10, 28);
        g.PushClip();
        g.ClipRect(0, 0, WIDTH, 28 + Math.Min(Lines, TEXT_LINES) * LINE, false);
        TextLayout.Draw(
            g, title.explain_, WIDTH - TEXT - 10, 28, TEXT, LINE * TEXT_LINES, AppData.COLOR_FONT_BLACK, 6, Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE, false);
        g.PopClip();
        this.DrawSelectBox(
            g, "タイトル画面へ", WIDTH / 2, HEIGHT - 30, 120, Graphics.ANCHOR_CENTER, CanChoose, select_ == linups_.Length,
            MyFormBase.Drug(Tv(GameView.VALUE_SELECT, linups_.Length)));
    }

    public override bool Finish()
    {
        lineup_.UnloadImage();
        return base.Finish();
    }
}
