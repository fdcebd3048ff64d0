namespace form;

/// <summary>
/// Toppings are taken from the shelf with chopsticks and laid on the bowl, picked up again, turned, and put back. The guests look into the
/// bowl; what gets on well is tied by a red thread.
/// </summary>
/// <param name="dishes">What bowls are served in, one for each kind of dish; null for the bowls of their own shops.</param>
/// <param name="team">Is to cook it at an event, or null.</param>
internal sealed partial class ToppingScreen(RamenRecipe bowl, Bowl[]? dishes = null, Vector<Clerk>? team = null) : KitchenScreen(SubForm.TYPE_EDIT_TOPPING_2)
{
    private enum Doing { Choosing, Holding, Rolling, Pairing, Falling }

    /// <summary>The buttons while nothing is held, and while something is.</summary>
    private const int SETS = 0, SKILLS = 1, SHOP = 2, TURN = 0, FLIP = 1, OVERTURN = 2, PUT_BACK = 3;

    /// <summary>How long a topping of a set falls, and when the next one follows; how long a laid one is pressed flat.</summary>
    private const int DROP_FRAMES = 11, DROP_INTERVAL = 2, RING_FRAMES = 10, SHAKE = 4;

    /// <summary>How many cells an arrow leads a topping as it is pressed.</summary>
    private const int PRESS_WAY = 5;

    private static readonly string[] idle_ = ["セット", "スキル", "買い物"], holding_ = ["回転", "左右", "上下", "しまう"];

    private readonly Choice shelf_ = new(4), buttons_ = new(4) { IsQuiet = true };

    private ToppingMaterial[] goods_ = [];
    private bool[] partners_ = [];
    private ToppingArea area_ = null!;
    private GreatBowl picture_ = null!;
    private ToppingFigures figures_ = null!;

    /// <summary>What is in the chopsticks, and its place on the bowl if it lay there.</summary>
    private RamenRecipe.Topping? hand_;
    private int held_ = -1;

    /// <summary>A bowl of an earlier region may have more than can be laid in this one, and what is taken off makes room for others all the same.</summary>
    private int most_;

    private ToppingGains? gains_;
    private ToppingPairs? pairs_;
    private List<RamenRecipe.Topping> falling_ = [];
    private int frame_, ringFrame_ = RING_FRAMES, ringX_, ringY_, shake_;
    private string? said_, stressed_;

    internal override int MainKey => GameView.ShowsKeys && buttons_.HasFocus ? -1 : 1;

    protected override Choice Selected => shelf_;

    private RamenRecipe Bowl => bowl;

    private int Dish => Bowl.mainType_;

    /// <summary>How many more toppings it may take.</summary>
    private int Room => most_ - Bowl.topping_.Size();

    private Doing Now
    {
        get => (Doing)Mode;
        set
        {
            // A drag goes on from one to the next.
            Form.GoOnTo((int)value);
            frame_ = 0;
        }
    }

    private bool PressedArrow => Form.canvas_.CheckKeyPulse(Canvas.KEY_LEFT | Canvas.KEY_RIGHT | Canvas.KEY_UP | Canvas.KEY_DOWN);

    private ToppingMaterial? Shelved => goods_.ElementAtOrDefault(shelf_.Current);

    protected override void Begin()
    {
        base.Begin();
        goods_ = [.. Hub.toppingList_.Where(topping => topping.GetNum() > 0 || topping.stockFlag_ == 0).OrderBy(topping => topping.ramenSkil_[0][0])];
        area_ = ToppingArea.Load(Dish);
        picture_ = new(Stage, dishes ?? Bowl.GetBowl());
        figures_ = new(Bowl, team);
        most_ = Bowl.topping_.Size() + Math.Max(Bowl.GetToppingRestNum(), 0);
        partners_ = new bool[Hub.toppingList_.Length];
        FindPartners();
        Focus = shelf_;
        Hub.PlayOn(RESSND_BGM_MAKING);
    }

    protected override void End()
    {
        MarkedData.EndNewMarks(Hub.toppingList_);
        base.End();
    }

    protected override void Update()
    {
        frame_++;
        ringFrame_++;
        shake_ = Math.Max(shake_ - 1, 0);
        if (Now is Doing.Rolling or Doing.Pairing && PressedSoft(AppData.SOFT_KANRYOU))
        {
            CountOut();
            Close();
            return;
        }
        if (Now is Doing.Rolling or Doing.Pairing && shelf_.Move(goods_.Length))
        {
            CountOut();
            return;
        }
        switch (Now)
        {
            case Doing.Choosing:
                Choose();
                break;
            case Doing.Holding:
                Hold();
                break;
            case Doing.Rolling:
                Roll();
                break;
            case Doing.Pairing:
                FindPairs();
                break;
            case Doing.Falling:
                Fall();
                break;
        }
    }

    private void Choose()
    {
        bool isFull = Room < 1;
        SetKeys(isFull ? AppData.SOFT_NONE : AppData.SOFT_KANRYOU, isFull ? AppData.SOFT_KANRYOU : Shelved == null ? AppData.SOFT_NONE : AppData.SOFT_TORU);
        shelf_.Move(goods_.Length);
        buttons_.Move(idle_.Length);
        if (PressedSoft(AppData.SOFT_KANRYOU))
        {
            Close();
        }
        else if (buttons_.IsPressed)
        {
            Open(buttons_.Current);
            LookBackAt(shelf_);
        }
        else if (Shelved != null && (shelf_.IsPressed || PressedMain))
        {
            Take();
        }
    }

    private void Open(int button)
    {
        switch (button)
        {
            case SETS:
                Show(new ToppingSetsScreen(Bowl, room: Room), answer => LetFall(answer.object_ as int[]));
                break;
            case SKILLS:
                Show(new BowlSkillsScreen([Bowl]));
                break;
            case SHOP:
                // Cut words would look out over the awning.
                said_ = null;
                Show(new GrocerScreen(SubForm.FOOD_SHOP_TAB_TOPPING));
                break;
        }
    }

    /// <summary>Takes the chosen topping into the chopsticks, over the middle of the bowl or, if something lies there, where there is most room.</summary>
    private void Take()
    {
        if (Room < 1)
        {
            // Beside the button that leads on stands the name of the key.
            if (GameView.ShowsKeys)
            {
                Close();
            }
            else
            {
                Refuse();
            }
            return;
        }
        if (Shelved!.GetNum() < 1)
        {
            BuyMore(Shelved);
            return;
        }
        var (x, y) = area_.FindRoom(Bowl.topping_);
        (hand_, held_) = (new(Shelved.id_, x, y, 0, 1, 1), -1);
        Hub.PlaySe(RESSND_SE_PANEL_HIGH);
        Now = Doing.Holding;
    }

    /// <summary>A full bowl takes no more: the card shakes its head, and the first time somebody explains it.</summary>
    private void Refuse()
    {
        var lesson = Hub.eventList_[FixEvent.EV_TOPPING_OVER];
        if (!lesson.CheckEvent())
        {
            lesson.ExeEvent();
            shake_ = SHAKE;
        }
        else
        {
            (shake_, said_, stressed_) = (SHAKE, "もうのりません！", null);
        }
        Hub.PlaySe(RESSND_SE_MISS);
    }

    private void Hold()
    {
        SetKeys(AppData.SOFT_MODORU, AppData.SOFT_NOSERU);
        FollowMouse();
        if (shelf_.IsTurned)
        {
            shelf_.Move(goods_.Length);
        }
        else
        {
            LeadByKeys(hand_!);
        }
        if (Back)
        {
            Release();
        }
        else if (Enter || PressedMain || IsForgotten())
        {
            PutDown();
        }
        else if (Pressed(Canvas.KEY_0 | Canvas.KEY_4))
        {
            Handle(TURN);
        }
        else if (Pressed(Canvas.KEY_1))
        {
            Handle(FLIP);
        }
        else if (Pressed(Canvas.KEY_2))
        {
            Handle(OVERTURN);
        }
        else if (Pressed(Canvas.KEY_3))
        {
            Handle(PUT_BACK);
        }
    }

    private void LeadByKeys(RamenRecipe.Topping hand)
    {
        // A short press is seen, too; whoever holds the key finds the very place.
        for (int way = PressedArrow ? PRESS_WAY : 1; way > 0; way--)
        {
            int x = hand.x_ + Step(Canvas.KEY_LEFT, Canvas.KEY_RIGHT), y = hand.y_ + Step(Canvas.KEY_UP, Canvas.KEY_DOWN);
            if (area_.Allows(x, y))
            {
                (hand.x_, hand.y_) = (x, y);
            }
        }

        int Step(int back, int forward) => (Form.canvas_.CheckKeyRepeat(forward) ? 1 : 0) - (Form.canvas_.CheckKeyRepeat(back) ? 1 : 0);
    }

    private void Release()
    {
        (hand_, held_, comesFromShelf_) = (null, -1, false);
        FindPartners();
        Now = Doing.Choosing;
    }

    /// <summary>Some toppings look the same from all sides.</summary>
    private bool Can(int button) => button switch { FLIP => hand_!.CanMirror, PUT_BACK => true, _ => hand_!.CanTurn };

    private void Handle(int button)
    {
        bool turns = button != PUT_BACK && Can(button);
        if (button == PUT_BACK)
        {
            TakeOff();
        }
        else if (turns && button == TURN)
        {
            hand_!.Turn();
        }
        else if (turns)
        {
            hand_!.Mirror(button == OVERTURN);
        }
        Hub.PlaySe(turns ? RESSND_SE_SASAXTU : RESSND_SE_01);
    }

    private void TakeOff()
    {
        if (held_ >= 0 && !Bowl.RemoveTopping(held_))
        {
            Say(LT("<0>の最大数をこえ<br>外すことができません", hand_!.GetMaterial().name_));
            return;
        }
        // A skill or a pair may have gone with it.
        said_ = held_ >= 0 ? null : said_;
        // The shelf had no more of its kind, if nobody sells that here.
        goods_ = goods_.Contains(hand_!.GetMaterial()) ? goods_ : [.. goods_, hand_.GetMaterial()];
        Release();
        // Another button lies where that for putting back was.
        BeginPage();
    }

    private void PutDown()
    {
        var hand = hand_!;
        comesFromShelf_ = false;
        (ringX_, ringY_) = GreatBowl.FootOf(Dish, hand.x_, hand.y_);
        ringFrame_ = 0;
        Hub.PlaySe(RESSND_SE_PANEL_HIGH);
        if (held_ < 0)
        {
            int[] before = figures_.All();
            Begin(hand.GetMaterial(), Bowl.LayTopping(hand), before);
            return;
        }
        var moved = Bowl.topping_.Get(held_);
        (moved.x_, moved.y_, moved.angle_, moved.flipH_, moved.flipV_) = (hand.x_, hand.y_, hand.angle_, hand.flipH_, hand.flipV_);
        Bowl.ToppingSort();
        Release();
    }

    /// <summary>The figures roll on to their new values.</summary>
    private void Begin(ToppingMaterial topping, List<RamenSkill> woken, int[] before)
    {
        gains_ = new(topping, woken, figures_.Since(before));
        (hand_, held_) = (null, -1);
        (said_, stressed_) = woken.Count > 0 ? ("スキル発動！", woken[^1].name_) : (null, null);
        Now = Doing.Rolling;
    }

    private void Roll()
    {
        SetKeys(AppData.SOFT_NONE, Room < 1 ? AppData.SOFT_KANRYOU : AppData.SOFT_NONE);
        gains_!.Update();
        if (Enter)
        {
            while (!gains_.IsOver)
            {
                gains_.Update();
            }
        }
        if (gains_.IsOver)
        {
            pairs_ = new(Bowl);
            Now = Doing.Pairing;
        }
    }

    /// <summary>Whoever already wants the next topping needn't wait for the figures of the last one.</summary>
    private void CountOut()
    {
        while (Now == Doing.Rolling && !gains_!.IsOver)
        {
            gains_.Update();
        }
        pairs_ = Now == Doing.Rolling ? new(Bowl) : pairs_;
        while (Now is Doing.Rolling or Doing.Pairing)
        {
            FindPairs();
        }
    }

    private void FindPairs()
    {
        int found = pairs_!.Found.Count;
        pairs_.Update();
        if (pairs_.Found.Count > found)
        {
            (said_, stressed_) = (pairs_.Found[^1].IsFirst ? "はじめてのコンボ！" : "コンボ成立！", pairs_.Found[^1].Combo.name_);
            Hub.PlaySe(RESSND_SE_KIRAN);
        }
        if (pairs_.IsOver)
        {
            Bowl.UpdateToppingComboEffect();
            (gains_, pairs_) = (null, null);
            FindPartners();
            Now = Doing.Choosing;
        }
    }

    /// <param name="pick">A skill and the number of its set; null for none.</param>
    private void LetFall(int[]? pick)
    {
        if (pick == null)
        {
            return;
        }
        int[] set = Hub.ramenSkillList_[pick[0]].moves_.Get(pick[1]);
        falling_ = [];
        foreach (int id in set)
        {
            var (x, y) = area_.FindRoom(Bowl.topping_.Concat(falling_));
            falling_.Add(new(id, x, y, 0, 1, 1));
        }
        SetKeys(AppData.SOFT_NONE, AppData.SOFT_NONE);
        Now = Doing.Falling;
    }

    /// <summary>Frames since a topping of the set began to fall.</summary>
    private int FallOf(int index) => frame_ - DROP_INTERVAL * index;

    private void Fall()
    {
        for (int i = 0; i < falling_.Count; i++)
        {
            if (FallOf(i) == DROP_FRAMES)
            {
                Hub.PlaySe(RESSND_SE_PANEL_HIGH);
                (ringX_, ringY_) = GreatBowl.FootOf(Dish, falling_[i].x_, falling_[i].y_);
                ringFrame_ = 0;
            }
        }
        if (FallOf(falling_.Count - 1) > DROP_FRAMES)
        {
            // A skill may wake and give way to a stronger one before the last topping lies.
            int[] before = figures_.All();
            List<RamenSkill> woken = [.. falling_.SelectMany(Bowl.LayTopping)];
            Begin(falling_[^1].GetMaterial(), [.. woken.Distinct().Where(skill => Bowl.toppingSkill_.Contains(skill))], before);
            falling_ = [];
        }
    }
}
