namespace form;

/// <summary>The grocer has new ingredients and shows them, one after the other.</summary>
/// <param name="kind">The step of events that brings them.</param>
internal sealed class ArrivalScreen(int kind, int[] rows) : TellingScreen(SubForm.TYPE_ARRIVAL_MATERIAL)
{
    /// <summary>What the player gets of each for a start.</summary>
    private const int SAMPLES = 3;

    private const int PAPER = 84;

    private Speaker grocer_ = null!;
    /// <summary>What is still to be shown, as rewards of <see cref="Get"/> with their words; and what is shown now.</summary>
    private readonly Queue<(int[] Goods, string Words)> arrivals_ = [];
    private int[]? arrived_;
    private bool greeted_;

    internal int[] Rows => rows;

    internal override bool MayLeave => true;

    protected override string Title => "入荷";

    protected override int Cheers => 30;

    protected override int Rest => 19;

    protected override int Sound => RESSND_SE_PINGPONG;

    /// <summary>From now on the shop sells it all.</summary>
    protected override void Begin()
    {
        grocer_ = new(Talk.TYPE_MARROWBY, -1);
        Array.ForEach(rows, Stock);
    }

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
            (arrived_, Form.text_) = arrivals_.Dequeue();
        }
        base.Update();
    }

    protected override void GoOn()
    {
        if (arrivals_.Count == 0)
        {
            Close();
            return;
        }
        (arrived_, Frame) = (null, 0);
    }

    private void Stock(int row)
    {
        var (arrived, name) = kind switch
        {
            FixEvent.EVENT_TYPE_ARRIVAL_NOODLES => (Get.Noodles(row, SAMPLES), "<co=ff1919>麺材料</co><br>"),
            FixEvent.EVENT_TYPE_ARRIVAL_SOUP => (Get.Soup(row, SAMPLES), "<co=ff1919>スープ材料</co><br>"),
            _ => (Get.Topping(row, SAMPLES), "<co=ff1919>トッピング</co><br>"),
        };
        if (Get.Goods(arrived) is not { } goods)
        {
            return;
        }
        (goods.stockFlag_, goods.stockNum_) = (0, 1);
        goods.Add(SAMPLES);
        arrivals_.Enqueue((arrived, LT(name) + LT("<co=1919ff><0></co><br>を入荷しました", goods.GetName())));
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
