namespace form;

/// <summary>
/// All cards of the board game: they are bought for medals at any time, and played in the truck's own turn, for nothing if owned, else for sold
/// bowls.
/// </summary>
/// <param name="first">The card that is chosen already.</param>
internal sealed class CardsScreen(Car? truck = null, Card? first = null) : Screen(SubForm.TYPE_CARD_LIST)
{
    private const int PLAY = 0, BUY = 1, DEEDS = 2;

    private readonly Choice list_ = new() { ChoosesFirst = true, IsFree = true }, deeds_ = new(DEEDS);
    private Card[] cards_ = [];
    private string[] owned_ = [], states_ = [], explains_ = [];

    private static bool CanPlay => Hub.player_.sugoroku_?.IsChoosing == true;

    protected override int? Lesson => FixEvent.EV_SUGOROKU_FIRST_CARD_LIST;

    protected override void Begin()
    {
        cards_ = [.. Hub.cardList_.OrderBy(card => card.sortID_)];
        (list_.Count, list_.Current) = (cards_.Length, Math.Max(Array.IndexOf(cards_, first), 0));
        states_ = [.. cards_.Select(card => truck?.IsAtWork(card) == true ? "発動中" : truck?.IsFullAlready(card) == true ? "もう満タン" : "")];
        explains_ = [.. cards_.Select(card => LT(card.explain_, card.effect_))];
        Count();
    }

    protected override void Update()
    {
        list_.Move(cards_.Length);
        deeds_.Move(DEEDS);
        var card = cards_[list_.Current];
        if (list_.IsPressed || deeds_.IsPressed && deeds_.Current == PLAY)
        {
            Play(card);
        }
        else if (deeds_.IsPressed || PressedListKey)
        {
            Buy(card);
        }
        else if (Back)
        {
            Close();
        }
    }

    protected override void Draw(Graphics g)
    {
        var page = Window(g, "カード一覧");
        if (truck != null)
        {
            page.Top(Area.FIGURE, out page).Value("売上", truck.salesCount_);
        }
        var keys = page.Bottom(Area.BUTTON, out page);
        var text = page.Bottom(40, out page);
        foreach (var row in page.Inset(0, 2, 0, Area.GAP).Paper().Rows(list_, Area.ROW))
        {
            DrawCard(row.Ground(), row.Index);
        }
        text.Top(28).CentredLines(explains_[list_.Shown]);
        keys.Column(PLAY, DEEDS).Item(deeds_, PLAY).Button("使う", CanPlay);
        keys.Column(BUY, DEEDS).Item(deeds_, BUY).Button("購入").ListKey();
    }

    protected override void End() => MarkedData.EndNewMarks(Hub.cardList_);

    /// <summary>At the right: how many there are, or the price in bowls; then the one in medals.</summary>
    private void DrawCard(Area line, int index)
    {
        var card = cards_[index];
        card.newDelete_ = 0;
        card.new_ = index == list_.Shown ? Lib.NO : card.new_;
        var picture = line.Left(22, out line);
        picture.Picture(Hub.resWindow_, RESWINDOW_SEB_SUGOROKU_CARD_ICON, card.type_);
        picture.Dot(card.new_ == 0);
        var medals = line.Right(30, out line);
        medals.Left(14, out medals).Icon(Icon.Medal);
        medals.Number(card.GetPriceMedal());
        bool isPoor = card.num_.Get() == 0 && truck != null && truck.salesCount_ < card.price_;
        line.Right(Letters.Words.StringWidth(owned_[index]) + 4, out line).Text(owned_[index], color: isPoor ? Palette.Shu[1] : Palette.Sumi[1]);
        line.Text(card.name_).Inset(0, 0, 4, 0).Text(states_[index], Graphics.ANCHOR_RIGHT, Palette.Shu[1], Letters.Small);
    }

    /// <summary>A card that can't be played now has no price in bowls.</summary>
    private void Count() => owned_ = [.. cards_.Select((card, i) => card.num_.Get() > 0 ? $"×{card.num_.Get()}" : states_[i] == "" ? LT("<0>杯", card.price_) : "")];

    private void Play(Card card)
    {
        if (truck == null)
        {
            return;
        }
        if (!CanPlay)
        {
            Say("カードは、自分の番に<br>使えます");
        }
        else if (truck.GetObjection(card) is { } objection)
        {
            Say(objection);
        }
        else
        {
            // The question covers the list with the price.
            string price = Car.PriceOf(card) is > 0 and var bowls ? "<br>" + LT("売上の<0>杯と引きかえです", bowls) : "";
            Ask(LT("<0>を<br>使用しますか", card.name_) + price, () =>
            {
                Hub.player_.sugoroku_?.Play(card);
                Close();
            });
        }
    }

    private void Buy(Card card)
    {
        if (!card.AddCheck(1))
        {
            Say("最大数を超えてしまいます");
        }
        else
        {
            AskToPay(LT("<0>を<br>購入しますか", card.name_), new(Medals: card.GetPriceMedal()), () =>
            {
                card.Add(1);
                ZanvoService.Count("card");
                Hub.AutoSave();
                Count();
            });
        }
    }
}
