namespace form;

/// <summary>What the boosts of a time table have learned. Those that were won are used up.</summary>
internal sealed class BoostGrowthScreen(FestivalOutcome outcome) : Screen(SubForm.TYPE_FES_EVENT_ADD_EXP, right: AppData.SOFT_NONE)
{
    private const int BEGIN = 10, TIME = 20, ROW = 36;

    private int tick_;

    internal override bool MayLeave => true;

    protected override void Update()
    {
        bool isPressed = Enter;
        tick_ = isPressed && tick_ < BEGIN + TIME ? BEGIN + TIME : tick_ + 1;
        if (tick_ is > BEGIN and <= BEGIN + TIME)
        {
            Hub.PlayGrowth(tick_ - BEGIN);
        }
        if (tick_ > BEGIN + TIME && isPressed)
        {
            Close();
        }
    }

    protected override void Draw(Graphics g)
    {
        var page = Window(g, "タイムテーブルの成長");
        foreach (var growth in outcome.Boosts)
        {
            DrawRow(page.Top(ROW, out page), growth);
        }
        if (tick_ > BEGIN + TIME)
        {
            Hub.resCom_.DrawSeb(g, page.X + page.Width - 12, page.Y + page.Height - 12, RESCOM_SEB_PUSH_BLINK, tick_);
        }
        View(g).Key(GameView.KEYID_SELECT);
    }

    private void DrawRow(Area row, BoostGrowth growth)
    {
        int done = Math.Clamp(tick_ - BEGIN, 0, TIME);
        row = row.Inset(2, 3, 2, 0);
        row.Bottom(1).Fill(Palette.Cream[2]);
        var line = row.Top(16, out row);
        line.Left(18, out line).Icon(BoostPicture.IconOf(growth.Boost));
        line.Text(growth.Boost.GetName(), letters: Letters.Bold);
        if (growth.Boost.IsCreate())
        {
            line.Text("使いきりました", Graphics.ANCHOR_RIGHT, Palette.Shu[1]);
            return;
        }
        int percent = growth.Before + (growth.After - growth.Before) * done / TIME;
        line.Text(growth.Before > 99 ? "MAX" : percent > 99 ? "次のレベルへ！" : Area.Gain(growth.Boost.workExp_ * done / TIME), Graphics.ANCHOR_RIGHT, percent > 99 ? Palette.Leaf[1] : null, Letters.Bold);
        row.Inset(18, 3, 0, 0).Gauge(percent, percent > 99 ? Palette.Leaf : null);
    }
}
