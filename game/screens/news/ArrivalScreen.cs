#nullable enable
namespace form;

/// <summary>The grocer has new ingredients and shows them, one after the other.</summary>
/// <param name="kind">The step of events that brings them.</param>
internal sealed class ArrivalScreen(int kind = FixEvent.EVENT_TYPE_ARRIVAL_TOPPING, int[]? rows = null) : TellingScreen(SubForm.TYPE_ARRIVAL_MATERIAL)
{
    /// <summary>What the player gets of each for a start.</summary>
    private const int SAMPLES = 3;

    private const int PAPER = 84;

    private Speaker grocer_ = null!;
    /// <summary>What is shown now, as a reward of <see cref="Get"/>.</summary>
    private int[]? arrived_;
    private int next_;
    private bool greeted_;

    protected override string Title => "入荷";

    protected override int Cheers => 30;

    protected override int Rest => 19;

    protected override void Begin() => grocer_ = new(Talk.TYPE_MARROWBY, -1);

    protected override void Update()
    {
        if (!greeted_)
        {
            greeted_ = true;
            Hub.eventList_[FixEvent.EV_ARRIVAL_MATERIAL].ExeEvent();
            return;
        }
        if (arrived_ == null)
        {
            Stock(rows![next_++]);
        }
        base.Update();
    }

    protected override void GoOn()
    {
        if (next_ == rows!.Length)
        {
            Close();
            return;
        }
        (arrived_, Frame) = (null, 0);
    }

    /// <summary>From now on the shop sells it.</summary>
    private void Stock(int row)
    {
        (arrived_, string name) = kind switch
        {
            FixEvent.EVENT_TYPE_ARRIVAL_NOODLES => (Get.Noodles(row, SAMPLES), "<co=ff1919>麺材料</co><br>"),
            FixEvent.EVENT_TYPE_ARRIVAL_SOUP => (Get.Soup(row, SAMPLES), "<co=ff1919>スープ材料</co><br>"),
            _ => (Get.Topping(row, SAMPLES), "<co=ff1919>トッピング</co><br>"),
        };
        var goods = Get.Goods(arrived_);
        (goods.stockFlag_, goods.stockNum_) = (0, 1);
        goods.Add(SAMPLES);
        Form.text_ = LT(name) + LT("<co=1919ff><0></co><br>を入荷しました", goods.GetName());
    }

    protected override void DrawPicture(Area place)
    {
        NewsStage.DrawScene(place, NewsStage.JOY, Frame);
        grocer_.Draw(place.G, place.X + place.Width - 48, place.Y + place.Height + 8, Form.loopCounter_);
        var paper = place.At(place.Width / 2 - PAPER + 10, 9, PAPER, 64);
        paper.Plate(Palette.Cedar[0], Palette.Cream[4]);
        if (arrived_ is { } goods)
        {
            PrizePicture.Draw(paper, goods);
        }
        NewsStage.DrawFellows(place, Frame, false);
    }
}
