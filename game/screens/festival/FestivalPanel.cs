namespace form;

/// <summary>What is told beside a festival's ground: its name, how it goes, and the time table.</summary>
internal sealed class FestivalPanel(Fes festival)
{
    /// <summary>The height of all figures of an upright view.</summary>
    public const int LOW = 24;

    private const int BOX = 19, EDGE_TAG = 30, TAG = 57, TAG_GAP = 2;

    private static readonly RecentCache<int, string> minutes_ = new(32);

    /// <summary>The boxes' widths for a ground of full width.</summary>
    private static readonly int[] boxes_ = [72, 90, 142, 105];

    /// <summary>How long the beginning and the end take.</summary>
    private static readonly string edge_ = Clock(Fes.EDGE_TIME);

    private readonly Written<int> rest_ = new(Clock), score_ = new(score => MyFormBase.Comma(score));
    private readonly string goal_ = "/" + MyFormBase.Comma(festival.GetModel().point_), name_ = festival.GetModel().GetLongName();
    private readonly string[] times_ = [.. festival.timeTable_.Select(entry => Clock(entry[1] / Fes.FPS_MUL))];

    /// <summary>Minutes and seconds.</summary>
    public static string Clock(int seconds) => $"{seconds / 60}:{seconds % 60:00}";

    /// <summary>How long a boost lasts, written out once.</summary>
    public static string MinutesOf(FesEvent.Data boost) => minutes_.TryGet(boost.effectTime_, out var text) ? text : minutes_.Add(boost.effectTime_, Clock(boost.effectTime_));

    public void DrawCloth(Area cloth)
    {
        cloth.Cloth();
        cloth.Top(3).Fill(Palette.Cedar[0]);
        cloth.Top(2).Fill(Palette.Cedar[2]);
        int width = Letters.Figures.StringWidth(name_), left = (cloth.Width - width) / 2;
        cloth.At(left, 3, width + 2, 18).Text(name_, color: Palette.Cream[4], letters: Letters.Figures);
        cloth.At(left - 20, 3, 14, 16).Icon(Icon.Drum);
        cloth.At(left + width + 6, 3, 14, 16).Icon(Icon.Drum);
    }

    public void DrawRest(Area place) => place.Text(rest_.Of(festival.RestTime), Graphics.ANCHOR_RIGHT, letters: Letters.Figures);

    public void DrawFigures(Area shelf)
    {
        shelf.Plank();
        int x = 3;
        for (int i = 0; i < boxes_.Length && x + boxes_[i] <= shelf.Width; i++)
        {
            var box = shelf.At(x, 5, boxes_[i], BOX);
            box.Plate(Palette.Cedar[0], Palette.Cream[4]);
            DrawFigure(box.Inset(3, 0, 5, 0), i);
            x += boxes_[i] + 3;
        }
    }

    /// <summary>The same in one line, with the boost that works now.</summary>
    public void DrawLow(Area shelf)
    {
        shelf.Waves().Top(1).Fill(Palette.Indigo[0]);
        var (entry, _) = festival.GetProgress();
        shelf = shelf.Inset(3, 2, 3, 2);
        var time = shelf.Left(56, out shelf);
        time.Plate(Palette.Cedar[0], Palette.Cream[4]);
        DrawFigure(time.Inset(3, 0, 4, 0), 0);
        var score = shelf.Inset(3, 0, 0, 0).Left(98, out shelf);
        score.Plate(Palette.Cedar[0], Palette.Cream[4]);
        DrawScore(score.Inset(3, 0, 4, 0));
        var tag = shelf.Inset(3, 0, 0, 0);
        tag.Plate(Palette.Cedar[0], Palette.Amber[4]).Centred(festival.IsFrenzy() ? "熱狂！" : NameOf(entry), letters: Letters.Bold);
        if (!festival.IsFrenzy() && festival.GetBoost(entry) is { } boost)
        {
            tag.Tip(boost.Explain());
        }
    }

    /// <summary>Wooden tags on a rod: what is over, what works, and what is still to come. An arrow walks along.</summary>
    public void DrawTimeTable(Area place, bool hasTags)
    {
        place.Waves().Top(1).Fill(Palette.Indigo[0]);
        if (!hasTags || festival.processStep_ == Fes.PRO_END)
        {
            return;
        }
        var rod = place.At(3, 4, place.Width - 6, 4);
        rod.Fill(Palette.Cedar[0]);
        rod.Inset(1, 1, 1, 2).Fill(Palette.Cedar[3]);
        rod.Inset(1, 2, 1, 1).Fill(Palette.Cedar[2]);
        var (now, passed) = festival.GetProgress();
        int x = 5;
        for (int i = FindFirst(now, rod.Width); i < festival.timeTable_.Size() && x + WidthOf(i) <= place.Width; i++)
        {
            int width = WidthOf(i);
            var tag = place.At(x, 7, width, 29);
            DrawTag(tag, i, now);
            if (i == now)
            {
                DrawArrow(place, x + 2 + (width - 4) * passed / festival.timeTable_.Get(i)[1]);
            }
            x += width + TAG_GAP;
        }
    }

    /// <summary>Where not everything fits on the rod, what is over makes room for what comes.</summary>
    private int FindFirst(int now, int width)
    {
        int first = festival.timeTable_.Size();
        while (first > 0 && (first > now || width >= WidthOf(first - 1)))
        {
            width -= WidthOf(--first) + TAG_GAP;
        }
        return first;
    }

    private int WidthOf(int entry) => festival.GetBoost(entry) == null ? EDGE_TAG : TAG;

    private void DrawTag(Area tag, int entry, int now)
    {
        bool isOver = entry < now || festival.processStep_ == Fes.PRO_END, isNow = entry == now && festival.processStep_ == Fes.PRO_FES;
        if (festival.GetBoost(entry) is not { } boost)
        {
            DrawEnd(tag, NameOf(entry), isOver ? Palette.Indigo[4] : isNow ? Palette.Amber[3] : Palette.Cream[4]);
            return;
        }
        var face = tag.Wood(isOver ? Palette.Stone : isNow ? Palette.Amber : Palette.Hinoki, false, false).Inset(-2, 0, -1, 0);
        int ink = isOver ? Palette.Stone[0] : Palette.Sumi[0];
        face.Top(13, out face).Text(boost.GetName(), color: ink, letters: Letters.Bold);
        face.Text(times_[entry], Graphics.ANCHOR_RIGHT, ink, Letters.Small);
        tag.Tip(boost.Explain());
    }

    /// <summary>The first and the last thing on a time table: they are always there, so they are written on the cloth and look like nothing that can be pressed.</summary>
    public static void DrawEnd(Area place, string name, int? ink = null)
    {
        place.Top(place.Height / 2, out place).Centred(name, ink ?? Palette.Cream[4], Letters.Bold);
        place.Centred(edge_, ink ?? Palette.Cream[4], Letters.Small);
    }

    private string NameOf(int entry) => festival.GetBoost(entry)?.GetName() ?? (entry == 0 ? "開会" : "閉会");

    private static void DrawArrow(Area place, int x)
    {
        for (int i = 0; i < 6; i++)
        {
            place.At(x - 6 + i, 1 + i, 12 - 2 * i, 1).Fill(Palette.Shu[0]);
            place.At(x - 5 + i, 1 + i, Math.Max(10 - 2 * i, 0), 1).Fill(Palette.Shu[i < 1 ? 3 : 2]);
        }
    }

    private void DrawFigure(Area box, int figure)
    {
        switch (figure)
        {
            case 0:
                box.Left(14, out box).Icon(Icon.Hourglass);
                DrawRest(box);
                box.Tip("残り時間: フェスの時計はいつも同じ速さです");
                break;
            case 1:
                box.Left(14, out box).Icon(Icon.Coin);
                box.Text(Area.Sum(festival.GetTotalSalePrice()), Graphics.ANCHOR_RIGHT, letters: Letters.Figures);
                box.Tip("四つの屋台の売上");
                break;
            case 2:
                DrawScore(box);
                break;
            default:
                bool isFrenzy = festival.IsFrenzy();
                box.Left(14, out box).Icon(Icon.Flame);
                box.Left(42, out box).Text(isFrenzy ? "熱狂！" : "熱狂", color: isFrenzy ? Palette.Shu[1] : Palette.Sumi[1], letters: Letters.Bold);
                int percent = isFrenzy ? Lib.GetRatio(festival.frenzyTime_, Fes.FRENZY_TIME) : Lib.GetRatio(festival.frenzyGauge_, Fes.FRENZY_MAX);
                box.Middle(box.Width, 6).Gauge(percent, Palette.Shu);
                box.Tip("いっぱいになると、みんなが倍の速さで動きます");
                break;
        }
    }

    private void DrawScore(Area box)
    {
        int score = festival.score_.Get(), wide = Letters.Figures.StringWidth(goal_);
        box.Left(14, out box).Icon(Icon.Drum);
        box.Tip("得点とノルマ");
        box.Text(goal_, Graphics.ANCHOR_RIGHT, Palette.Sumi[1], Letters.Figures);
        box = box.Inset(0, 0, wide, 0);
        box.Text(score_.Of(score), Graphics.ANCHOR_RIGHT, score >= festival.GetModel().point_ ? Palette.Leaf[1] : null, Letters.Figures);
        // It keeps its length while the score grows to the goal.
        int free = box.Width - Math.Max(Letters.Figures.StringWidth(score_.Of(score)), wide) - 6;
        if (free > 20)
        {
            box.Left(free).Middle(free, 6).Gauge(Lib.GetRatio(score, festival.GetModel().point_));
        }
    }
}
