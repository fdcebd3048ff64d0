namespace form;

/// <summary>The grocer has new ingredients and shows them, one after the other.</summary>
/// <param name="kind">The step of events that brings them.</param>
internal sealed class ArrivalScreen(int kind, int[] rows) : TellingScreen(SubForm.TYPE_ARRIVAL_MATERIAL)
{
    private const int PAPER = 84;

    private Speaker grocer_ = null!;

    /// <summary>What is still to be shown, and what is shown now.</summary>
    private readonly Queue<GroceryNews> arrivals_ = [];
    private GroceryNews? arrived_;
    private bool greeted_;

    internal int[] Rows => rows;

    internal GroceryNews[] News => Array.ConvertAll(rows, row => new GroceryNews(kind, row));

    /// <summary>The player knows the grocer: what is new needs no other visit.</summary>
    internal bool HasMet => Hub.CheckEvent(FixEvent.EV_ARRIVAL_MATERIAL);

    internal override bool MayLeave => true;

    protected override string Title => "入荷";

    protected override int Cheers => 30;

    protected override int Rest => 19;

    protected override int Sound => RESSND_SE_PINGPONG;

    /// <summary>From now on the shop sells it all.</summary>
    protected override void Begin()
    {
        grocer_ = new(Talk.TYPE_MARROWBY, -1);
        foreach (var news in News)
        {
            news.Begin();
            arrivals_.Enqueue(news);
        }
    }

    protected override void Update()
    {
        if (arrived_ == null)
        {
            arrived_ = arrivals_.Dequeue();
            Form.text_ = arrived_.Text;
        }
        base.Update();
        if (!greeted_ && Frame > Cheers)
        {
            greeted_ = true;
            Hub.eventList_[FixEvent.EV_ARRIVAL_MATERIAL].ExeEvent();
        }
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

    protected override void DrawPicture(Area place)
    {
        NewsStage.DrawScene(place, NewsStage.JOY, Frame);
        if (Form.Active())
        {
            // He steps out of the picture to greet the player.
            grocer_.Draw(place.G, place.X + place.Width - 48, place.Y + place.Height + 8, Form.loopCounter_);
        }
        var paper = place.At(place.Width / 2 - PAPER + 10, 9, PAPER, 64);
        paper.Plate(Palette.Cedar[0], Palette.Cream[4]);
        arrived_?.DrawSmall(paper);
        NewsStage.DrawFellows(place, Frame, false);
    }
}

/// <summary>An ingredient that the grocer sells from now on. The player gets some for a start.</summary>
/// <param name="kind">The step of events that brings it.</param>
internal sealed class GroceryNews(int kind, int row) : NewsItem
{
    private const int SAMPLES = 3;

    private readonly PrizeName name_ = new();

    private readonly int[] samples_ = kind switch
    {
        FixEvent.EVENT_TYPE_ARRIVAL_NOODLES => Get.Noodles(row, SAMPLES), FixEvent.EVENT_TYPE_ARRIVAL_SOUP => Get.Soup(row, SAMPLES), _ => Get.Topping(row, SAMPLES),
    };

    /// <summary>Of what the grocer sells already the player only gets some more.</summary>
    public static Screen Tell(int kind, int row)
    {
        var news = new GroceryNews(kind, row);
        return Get.Goods(news.samples_)!.stockFlag_ == 0 ? new RewardScreen(new GivenReward(news.samples_)) : new ArrivalScreen(kind, [row]);
    }

    public override string Name => name_.Of(samples_);

    public override string Kind => "食材屋に入荷";

    public override int[] Mark => [NewsMark.GROCERY, kind, row];

    public override string Text
    {
        get
        {
            string heading = kind switch
            {
                FixEvent.EVENT_TYPE_ARRIVAL_NOODLES => "<co=ff1919>麺材料</co><br>", FixEvent.EVENT_TYPE_ARRIVAL_SOUP => "<co=ff1919>スープ材料</co><br>",
                _ => "<co=ff1919>トッピング</co><br>",
            };
            return LT(heading) + LT("<co=1919ff><0></co>が<br>入荷しました", Get.GetThing(samples_) ?? "");
        }
    }

    public override void Begin()
    {
        var goods = Get.Goods(samples_)!;
        (goods.stockFlag_, goods.stockNum_) = (0, 1);
        goods.Add(SAMPLES);
    }

    public override void DrawSmall(Area place) => PrizePicture.Draw(place, samples_);
}
