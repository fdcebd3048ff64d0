namespace form;

/// <summary>An item works: everybody cheers, it jumps, and a text tells what it does.</summary>
/// <param name="points">How many it brings, if it is one for ranks.</param>
internal sealed class ItemWorksScreen(ItemData item, int points = 0) : TellingScreen(SubForm.TYPE_USE_ITEM_EVENT)
{
    private const int FLIGHT = 16, PAPER = 84, ICON = 10;

    protected override string Title => "イベント";

    protected override int Cheers => 30;

    protected override int Rest => 19;

    protected override void Begin()
    {
        if (item == ItemData.rankBonus_)
        {
            Hub.player_.rankUpBonusPoint_.Add(points);
            Form.text_ = LT("<po=m>ランクポイントを<br><0>pt手にいれました", points);
            return;
        }
        Form.text_ = item.IsTimeType()
            ? LT("<0>秒間<br><1>が<br>発動しました", $"{item.GetEffectTime()}\t{LT(item.explain_)}") : LT("<0>が<br>発動しました", LT(item.explain_));
    }

    protected override void DrawPicture(Area place)
    {
        var paper = NewsStage.DrawShow(place, PAPER, NewsStage.JOY, Frame);
        int flight = Math.Clamp(Frame - Cheers, 0, FLIGHT), jump = Lib.Bezier(0, -40, -4, flight * 4096 / FLIGHT);
        int x = paper.X + paper.Width / 2, y = paper.Y + paper.Height / 2;
        Lib.BeginDouble(place.G, x, y);
        item.DrawIcon(place.G, -ICON, jump / 2 - ICON, false);
        Lib.EndScale(place.G);
        if (flight == FLIGHT)
        {
            Hub.DrawEffect(place.G, x, y + jump, RESEFFECT_SEB_GET_EFFECT, Frame - Cheers - FLIGHT, false);
        }
        NewsStage.DrawFellows(place, Frame);
    }
}
