namespace form;

/// <summary>
/// A drive on a board: the landscape with all trucks, above it the curtain with the scores, at the foot what the player can do.
/// One file a concern.
/// </summary>
internal sealed partial class BoardScreen : Screen
{
    private const int CURTAIN = 25, ORDER_THROW = 0, ORDER_CARDS = 1, ORDERS = 2, EXTRA_FAST = 0, EXTRA_MENU = 1, EXTRAS = 2;

    /// <summary>Frames that a tapped square is told about.</summary>
    private const int TOLD = 100;

    /// <summary>Frames in which somebody who hurries the others hasn't seen yet that it is his turn.</summary>
    private const int HASTE = 24;

    private readonly Choice orders_ = new(ORDERS) { IsQuiet = true }, extras_ = new(EXTRAS) { IsQuiet = true }, hand_ = new(CARDS_SHOWN) { IsQuiet = true };
    private readonly MapTouch touch_ = new();

    private BoardPicture picture_ = null!;
    private BoardTag? told_;
    private int toldFrames_;

    /// <summary>Whose turn it is, and since when. He also sees it while he looks at his cards.</summary>
    private (int Car, int Since) turn_;

    /// <summary>The drive goes on at the shop.</summary>
    public BoardScreen() => RightKey = AppData.SOFT_MISEHE;

    /// <summary>The drive that is under way, or the roads that can be driven.</summary>
    public static Screen OrRoads() => Hub.player_.sugoroku_ == null ? new RoadsScreen() : new BoardScreen();

    internal override bool IsScene => true;

    internal override bool ShowsMap => true;

    private static Sugoroku Game => Hub.player_.sugoroku_!;

    /// <summary>He has bought that the whole drive can be faster.</summary>
    private static bool ChoosesPace => Hub.CheckMedalItem(MedalItem.TYPE_SUGOROKU_SPEED);

    /// <summary>The first extra button changes the pace now, and doesn't hurry.</summary>
    private bool TurnsPace => Game.IsChoosing && ChoosesPace;

    private int Frame => Form.loopCounter_;

    protected override void Begin()
    {
        Form.ForceDraw();
        // Whoever is called to town, or goes there, doesn't find them in his way.
        Hub.RemoveAllMenuForms();
        Hub.frmGame_.ChangeState(GameForm.STATE_SUGOROKU);
        picture_ = new(Game);
        turn_ = (Game.activeCar_, IApplication.TotalFrames - HASTE);
        Focus = orders_;
        CountScores();
        FindWords();
    }

    protected override void End() => Hub.frmGame_.ChangeState(GameForm.STATE_MAIN);

    protected override void Update()
    {
        if (Game == null || !Hub.frmGame_.PassTimeBehind())
        {
            Close();
            return;
        }
        Game.Process();
        turn_ = turn_.Car == Game.activeCar_ ? turn_ : (Game.activeCar_, IApplication.TotalFrames);
        PlaySounds();
        CountScores();
        touch_.Glide(Game.camera_);
        toldFrames_ = Math.Max(toldFrames_ - 1, 0);
        FindWords();
        orders_.Move(ORDERS);
        extras_.Move(EXTRAS);
        hand_.Move(CARDS_SHOWN);
        if (HasMovedFocus && Focus != extras_)
        {
            // From above and to the cards the way leads to their holder, which opens the same list, and from there on to the throw.
            (Focus, orders_.Current) = (orders_, ORDER_CARDS);
        }
        if (Game.IsOver)
        {
            Show(new BoardResultScreen(Game));
        }
        else if (Game.IsChoosing && GameForm.FinishedPlan is { } plan)
        {
            Show(new InvestEndScreen(plan));
        }
        else if (PressedSoft(AppData.SOFT_MISEHE))
        {
            Close();
        }
        else if (extras_.IsPressed)
        {
            PressExtra();
        }
        else if (hand_.IsPressed)
        {
            ShowCards(CardInHand(hand_.Current));
        }
        else if (Game.IsChoosing)
        {
            Order();
        }
        else if (Enter)
        {
            Game.SkipTurn();
        }
    }

    internal override bool DoTouch(TouchEvent e)
    {
        if (e.component.id != GameView.ID_CAMERA)
        {
            return base.DoTouch(e);
        }
        if (touch_.Follow(e, Game.camera_, CURTAIN - 1) is var (x, y))
        {
            Tap(Game.map_.GetRoadAt(x, y));
        }
        return false;
    }

    /// <summary>A square tells what it does, and a second tap leads to its investment; beside the road a tap hurries.</summary>
    private void Tap(SugorokuChip? square)
    {
        if (square == null)
        {
            toldFrames_ = 0;
            Game.SkipTurn();
            return;
        }
        var plan = Game.IsChoosing && square.GetBuild() is { } build && build.isListup() ? build : null;
        if (plan != null && toldFrames_ > 0 && told_?.Square == square)
        {
            Show(new InvestScreen(plan));
            return;
        }
        (told_, toldFrames_) = (new(Game, square, plan != null), TOLD);
    }

    /// <summary>The owned cards stand in the order of their table.</summary>
    private static Card? CardInHand(int place) => Hub.cardList_.Where(card => card.num_.Get() > 0).ElementAtOrDefault(place);

    /// <summary>Time stands still over the cards, so they don't wait for the ribbon. After them comes the throw.</summary>
    private void ShowCards(Card? first = null)
    {
        Game.BeginChoice();
        Show(new CardsScreen(Game.PlayersCar, first), _ => BeAtThrow());
    }

    /// <summary>The next press throws.</summary>
    private void BeAtThrow() => (Focus, orders_.Current) = (orders_, ORDER_THROW);

    private void Order()
    {
        if (!orders_.IsPressed)
        {
            return;
        }
        if (orders_.Current == ORDER_CARDS)
        {
            ShowCards();
        }
        else if (IApplication.TotalFrames - turn_.Since >= HASTE)
        {
            // The presses before that were still for the others, and he may want to play a card.
            Game.Throw();
            // A second half of the press would hurry his own truck to the end of its turn.
            BeginPage();
        }
    }

    /// <summary>During a move the first button hurries; at the player's turn it changes the pace, if he has bought that.</summary>
    private void PressExtra()
    {
        if (extras_.Current == EXTRA_MENU)
        {
            Show(new BoardMenuScreen(), _ => BeAtThrow());
            return;
        }
        BeAtThrow();
        if (TurnsPace)
        {
            Game.debugSkip_ = 1 - Game.debugSkip_;
        }
        else
        {
            Game.SkipTurn();
        }
    }
}
