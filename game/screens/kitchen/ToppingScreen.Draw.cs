namespace form;

/// <summary>The bowl before its guests, and the cabinet with shelf and figures.</summary>
internal sealed partial class ToppingScreen
{
    /// <summary>How high a topping hangs over its place, and how far from each other the guests stand.</summary>
    private const int HOVER = 30, HOP = 3, GUEST_STEP = 75, GUEST_X = 38, CLERK_X = 356, CLERK_FOOT = 124, FALL = 170, FIGURES = 95, ABOUT = 27, SIDE_BUTTON = 42, MAIN_FIGURES = 110, GRADE = 12;

    private static readonly (string Words, int Param)[] thoughts_ = [("コクがある！", 0), ("いい香り！", 1), ("おっ、ふえた！", 2), ("すごい一杯！", 3)];

    private Customer[]? guests_;

    /// <summary>Those of the head shop's town who come to look.</summary>
    private Customer[] Guests => guests_ ??= [.. Player.GetPrefecture().GetEnableCustomer().Take(3)];

    private int ClerkX => Stage.Inside(CLERK_X);

    private int GuestX(int i) => Stage.Inside(GUEST_X) + GUEST_STEP * i;

    protected override void Draw(Graphics g)
    {
        Stage.Measure(View(g));
        DrawRoom();
        DrawTable(g);
        DrawWords(g);
        DrawCabinet(g);
    }

    private void DrawRoom()
    {
        Stage.Enter(false);
        Stage.DrawRoom(lanterns: [77, 257]);
        bool marvels = Now is Doing.Rolling or Doing.Pairing;
        for (int i = 0; i < Guests.Length; i++)
        {
            Stage.DrawGuest(Guests[i], GuestX(i), 130, marvels ? (i == 1 ? Customer.HEAD_WOW : Customer.HEAD_SMILE) : Customer.HEAD_NORMAL, Frame);
        }
        Stage.DrawClerk(ClerkX, CLERK_FOOT, shake_ > 0 ? Customer.HEAD_WOW : Customer.HEAD_SMILE, Frame);
        Stage.DrawLedge();
        for (int i = 0; i < Guests.Length; i++)
        {
            Stage.DrawHands(GuestX(i));
        }
        Stage.DrawHands(ClerkX, 20);
        Stage.Leave();
    }

    private void DrawTable(Graphics g)
    {
        Stage.Enter(true);
        Stage.DrawCounter();
        picture_.DrawMat();
        picture_.Draw(Dish, Bowl.soup_, Bowl.noodles_);
        picture_.DrawToppings(Bowl, held_ < 0 ? null : Bowl.topping_.Get(held_), HOP * (Frame / 2 % 2), pairs_?.Shown);
        if (pairs_?.Shown is { } places)
        {
            TiePair(places);
        }
        DrawRing(g);
        picture_.DrawSteam(Dish, 74, 200, Frame, 0);
        picture_.DrawSteam(Dish, 316, 194, Frame, 3);
        for (int i = 0; i < falling_.Count; i++)
        {
            int left = Math.Max(DROP_FRAMES - FallOf(i), 0);
            picture_.DrawTopping(Dish, falling_[i], -FALL * left * left / (DROP_FRAMES * DROP_FRAMES));
        }
        if (hand_ is { } hand)
        {
            picture_.DrawShade(Dish, hand);
            var (x, y) = GreatBowl.FootOf(Dish, hand.x_, hand.y_);
            int top = y - HOVER - picture_.PlaceOf(Dish, hand).Height / 2;
            Stage.Draw(RESKITCHEN_CHOPSTICKS, x + 14, top, 0);
            picture_.DrawTopping(hand, x, y - HOVER);
            Stage.Draw(RESKITCHEN_CHOPSTICKS, x + 7, top + 3, 1);
        }
        Stage.Leave();
        if (IsWide)
        {
            var (x, y) = Stage.ToView(200, 345, true);
            new Area(this, g, x - 90, y - 8, 180, 16).Centred(Bowl.name_ ?? "新しいラーメン", Palette.Cream[4], Letters.Figures);
        }
        if (Active && !IsBehind && Now != Doing.Falling)
        {
            var view = View(g);
            int width = IsWide ? view.Width - surface.Desk.WIDTH - 2 : view.Width, height = IsWide ? view.Height : KitchenStage.UPRIGHT;
            GameView.GetInstance().AddTouch(g, GameView.ID_TOPPING, 0, 0, width, height, 0, TouchOption.Drag(1, 1));
        }
    }

    private bool Active => Form.Active();

    /// <summary>The thread runs between the toppings of a pair, with a knot in its middle.</summary>
    private void TiePair(int[] places)
    {
        if (places.Length < 2 || !Lib.CheckLength(Bowl.topping_, places[0]) || !Lib.CheckLength(Bowl.topping_, places[1]))
        {
            return;
        }
        Rect one = picture_.PlaceOf(Dish, Bowl.topping_.Get(places[0])), other = picture_.PlaceOf(Dish, Bowl.topping_.Get(places[1]));
        int x = one.X + one.Width / 2, y = one.Y + one.Height / 2, toX = other.X + other.Width / 2, toY = other.Y + other.Height / 2;
        int sag = Math.Max(12 - 2 * pairs_!.Found[^1].Frame, 2);
        Stage.DrawThread(x, y, toX, toY, sag);
        Stage.Draw(RESKITCHEN_KNOT, (x + toX) / 2 - 7, (y + toY) / 2 + sag - 6);
        Stage.Draw(RESKITCHEN_SPARK, (x + toX) / 2 + 14, (y + toY) / 2 - 8, Frame / 3 % 4);
    }

    /// <summary>Where something was just laid, a ring runs out over the soup.</summary>
    private void DrawRing(Graphics g)
    {
        if (ringFrame_ >= RING_FRAMES)
        {
            return;
        }
        Lib.SetAlpha(g, 200 - 18 * ringFrame_);
        for (int turn = 0; turn < 360; turn += 5)
        {
            g.FillRect(ringX_ + (int)(Lib.Cos(turn) * (20 + 3 * ringFrame_)), ringY_ - 10 + (int)(Lib.Sin(turn) * (12 + 2 * ringFrame_)), 2, 1, Palette.Cream[4]);
        }
        Lib.ClearAlpha(g);
    }

    private void DrawWords(Graphics g)
    {
        int limit = IsWide ? View(g).Width - surface.Desk.WIDTH : View(g).Width;
        if (said_ != null)
        {
            Stage.DrawSpeech(ClerkX, LT(said_), stressed_ == null ? null : LT(stressed_));
        }
        if (Now is Doing.Rolling or Doing.Pairing && gains_ != null && IsWide)
        {
            var (words, param) = thoughts_[StrongestOf(gains_.Topping)];
            var (x, y) = Stage.ToView(GuestX(1), 32, false);
            KitchenStage.DrawWords(g, x, y, LT(words), icon: ToppingFigures.Tastes[param].Icon, limit: limit);
        }
    }

    /// <summary>The taste to which a topping adds most.</summary>
    private static int StrongestOf(ToppingMaterial topping)
    {
        int best = 0;
        for (int param = 1; param < ToppingFigures.Tastes.Length; param++)
        {
            best = topping.GetParam(param) > topping.GetParam(best) ? param : best;
        }
        return best;
    }

    private readonly Written<int> room_ = new(rest => rest > 0 ? LT("あと<0>個のせられます", rest) : LT("丼はいっぱいです"));

    private void DrawCabinet(Graphics g)
    {
        int rest = Room;
        var inner = Cabinet(g, "トッピング", room_.Of(rest), rest == 0);
        int shake = shake_ % 2 == 0 ? 0 : 2;
        var topping = hand_?.GetMaterial() ?? goods_.ElementAtOrDefault(shelf_.Shown);
        if (!IsWide)
        {
            Shelf(UprightShelf(inner, goods_.Length, out inner).Inset(shake, 0, -shake, 0), shelf_, goods_, partners_);
            AboutUpright(inner.Top(NAME, out inner), topping?.name_ ?? "", room_.Of(rest), rest == 0);
            DrawFigures(inner.Inset(0, 1, 0, 0), topping);
            DrawButtons(View(g).At(3, 151, 234, LOWER_BUTTON));
            return;
        }
        int shelf = Math.Max(inner.Height - FIGURES - 7 - ABOUT - LOWER_BUTTON, CARD) / CARD * CARD;
        Shelf(inner.Top(shelf, out inner).Inset(shake, 0, -shake, 0), shelf_, goods_, partners_);
        DrawButtons(inner.Bottom(LOWER_BUTTON, out inner));
        About(inner.Top(ABOUT, out inner), topping?.name_ ?? "", topping?.explain_ ?? "");
        DrawFigures(inner.Inset(0, 3, 0, 4), topping);
    }

    /// <summary>Notes which toppings are known to go with something on the bowl.</summary>
    private void FindPartners()
    {
        foreach (var goods in goods_)
        {
            partners_[goods.id_] = Bowl.topping_.Any(topping => Array.Exists(Hub.toppingComboList_, pair => pair.find_ == 0 && pair._check(goods, topping.GetMaterial())));
        }
    }

    private void DrawButtons(Area row)
    {
        bool holds = Now == Doing.Holding;
        string[] captions = holds ? holding_ : idle_;
        buttons_.Columns = captions.Length;
        for (int i = 0; i < captions.Length; i++)
        {
            // Upright they stand at both sides of the bowl's foot.
            var cell = IsWide ? row.Column(i, captions.Length) : row.At(i < 2 ? i * (SIDE_BUTTON + 2) : row.Width - (captions.Length - i) * (SIDE_BUTTON + 2) + 2, 0, SIDE_BUTTON, LOWER_BUTTON);
            if (!holds)
            {
                cell.Item(buttons_, i).Button(captions[i]);
                continue;
            }
            bool can = Can(i);
            var face = cell.Tag(can);
            if (can)
            {
                int key = GameView.KEYID_0 + i;
                // A tap can't press 0: without a number it means Enter.
                cell.Key(key == GameView.KEYID_0 ? GameView.KEYID_4 : key);
                if (KeyCaps.Of(key) is { } cap)
                {
                    KeyCaps.Draw(face, cap);
                    face = face.Inset(0, 0, KeyCaps.Width(cap), 0);
                }
            }
            var letters = Letters.Bold.StringWidth(LT(captions[i])) + 4 < face.Width ? Letters.Bold : Letters.Small;
            face.Centred(captions[i], can ? null : Palette.Stone[1], letters);
        }
    }

    private void DrawFigures(Area place, ToppingMaterial? topping)
    {
        var left = place.Left(MAIN_FIGURES);
        var right = place.Inset(MAIN_FIGURES + PAPER_GAP, 0, 0, 0);
        left.Plate(Palette.Cedar[0], Palette.Cream[4]);
        right.Plate(Palette.Cedar[0], Palette.Cream[4]);
        int step = (place.Height - 2) / ToppingFigures.Main.Length;
        for (int i = 0; i < ToppingFigures.Main.Length; i++)
        {
            var (name, figure, grade) = ToppingFigures.Main[i];
            var row = left.At(1, 1 + step * i, left.Width - 2, step);
            bool isDifficulty = figure == RamenRecipe.ITEM_PARAM_DIFFICULT;
            int value = ValueOf(figure), change = ChangeBy(topping, figure), sign = figure == RamenRecipe.ITEM_PARAM_COST_PRICE ? -1 : 1;
            Figure(row, null, name, sign * value, sign * change, grade < 0 ? -1 : Bowl.GetMainParamRank(grade, false), isDifficulty);
            if (isDifficulty && Bowl.IsTooHardFor(team, value + change))
            {
                row.At(row.Width - 15, 0, GRADE, row.Height - 1).Icon(Icon.Warning).Tip(LT(SubForm.TOO_HARD));
            }
            Rule(row);
        }
        step = (place.Height - 2) / ToppingFigures.Tastes.Length;
        int full = ScaleOf(ToppingFigures.Tastes.Length, tasteOf_ ??= taste => ValueOf(RamenRecipe.ITEM_PARAM_DEPTH + taste), 60);
        for (int i = 0; i < ToppingFigures.Tastes.Length; i++)
        {
            var (name, icon) = ToppingFigures.Tastes[i];
            int figure = RamenRecipe.ITEM_PARAM_DEPTH + i, value = ValueOf(figure), change = ChangeBy(topping, figure), grade = RamenRecipe._getParamRank(false, value);
            var row = right.At(1, 1 + step * i, right.Width - 2, step);
            Figure(row.Inset(0, 0, 0, GAUGE), icon, name, value, change, grade);
            Growth(row.At(3, Math.Min(15, step - GAUGE), row.Width - 6, GAUGE), 100 * value / full, 100 * (value + Math.Max(change, 0)) / full);
        }
    }

    private Func<int, int>? tasteOf_;

    /// <summary>A figure while it rolls on: what the newest topping has brought comes bit by bit, and what pairs add when it arrives.</summary>
    private int ValueOf(int figure)
    {
        int value = figures_[figure], param = figure - RamenRecipe.ITEM_PARAM_DEPTH;
        if (Now == Doing.Rolling && gains_ != null)
        {
            value -= gains_.GetRest(figure);
        }
        return param >= 0 && Now == Doing.Pairing && pairs_ != null ? value + pairs_.Gained[param] : value;
    }

    private int ChangeBy(ToppingMaterial? topping, int figure) =>
        topping == null || Now is not (Doing.Choosing or Doing.Holding) || held_ >= 0 || Now == Doing.Choosing && Room < 1 ? 0 : figures_.ChangeBy(topping, figure);
}
