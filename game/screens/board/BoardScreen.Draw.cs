namespace form;

/// <summary>The board's picture, and what lies on the cloth: the curtain with the scores, the tray and the cards.</summary>
internal sealed partial class BoardScreen
{
    private const int FLAP = 98, FLAP_STEP = 104, SMALL_FLAP = 78, FLAP_HEIGHT = 25, OWN_DROP = 10, STATIONS = 206, KEY = 117;

    private const int TRAY = 306, TRAY_HEIGHT = 46, HOLDER = 118, THROW = 74, CARDS_SHOWN = 5, LIFT = 6, WOOD = 22;

    protected override void Draw(Graphics g)
    {
        if (Game == null)
        {
            return;
        }
        var view = View(g);
        var scene = view.Inset(0, CURTAIN - 1, 0, 0);
        var land = scene;
        if (!IsWide)
        {
            // Below the land lies the cloth with the tray, which would hide the southern road.
            scene.Bottom(TRAY_HEIGHT + 6, out land).Waves().Top(1).Fill(Palette.Indigo[0]);
        }
        picture_.Draw(land, Game.camera_, Frame);
        if (Form.Active())
        {
            GameView.GetInstance().AddDragTouch(g, GameView.ID_CAMERA, scene.X, scene.Y, scene.Width, scene.Height - (IsWide ? 1 : 2) * (TRAY_HEIGHT + 12));
        }
        NoteTips(scene, view.Height - TRAY_HEIGHT - 6);
        DrawNews(scene);
        DrawCurtain(view);
        DrawStars(view, scene);
        int foot = view.Height - TRAY_HEIGHT - 6;
        if (IsWide)
        {
            DrawTray(view.At(8, foot, TRAY, TRAY_HEIGHT), false);
            // Beside the tray, or above the key if that isn't far enough away.
            bool isBeside = view.Width > TRAY + HOLDER + KEY + 3 * 8;
            var holder = isBeside ? view.At(8 + TRAY + 8, foot - 2, HOLDER, TRAY_HEIGHT + 2) : view.At(view.Width - HOLDER - 4, foot - 26, HOLDER, TRAY_HEIGHT + 2);
            // Of one that lies half under a page nothing would be left to read.
            if (!IsBesidePage || holder.X + HOLDER <= view.X + view.Width - surface.Desk.WIDTH)
            {
                DrawHolder(holder);
            }
        }
        else
        {
            DrawHolder(view.At((view.Width - HOLDER) / 2, foot - TRAY_HEIGHT - 4, HOLDER, TRAY_HEIGHT + 2));
            DrawTray(view.At(4, foot + 2, view.Width - 8, TRAY_HEIGHT), true);
        }
    }

    /// <summary>The road, the turns left, and a flap for each truck, the leader's first.</summary>
    private void DrawCurtain(Area view)
    {
        var cloth = view.Top(CURTAIN);
        cloth.Cloth();
        var line = cloth.Inset(12, 1, 12, 3);
        if (IsWide && LeftOfFlaps(view) < STATIONS)
        {
            // A nearly square view has only room for the turns.
            line.Text(turns_, color: Palette.Cream[4]);
        }
        else
        {
            line.Text(Game.GetModel().name_, color: Palette.Cream[4], letters: Letters.Figures);
            (IsWide ? line.At(126, 0, 90, line.Height) : line.Inset(0, 0, 50, 0)).Text(turns_, IsWide ? Graphics.ANCHOR_LEFT : Graphics.ANCHOR_RIGHT, Palette.Indigo[4]);
        }
        var buttons = cloth.Right(50).Inset(0, 3, 4, 3);
        DrawExtra(buttons, EXTRA_FAST, TurnsPace && Game.debugSkip_ == 0 ? Icon.Normal : Icon.Fast, "早送り", !Game.IsChoosing || ChoosesPace);
        DrawExtra(buttons, EXTRA_MENU, Icon.Clipboard, "設定・リタイア");
        if (IsWide)
        {
            DrawStations(cloth.At(STATIONS, 0, LeftOfFlaps(view) - STATIONS - 8, CURTAIN - 3));
        }
        foreach (var car in Game.cars_)
        {
            if (!car.isPlayer())
            {
                DrawFlap(PlaceOfFlap(view, car), car);
            }
        }
        DrawFlap(PlaceOfFlap(view, Game.PlayersCar), Game.PlayersCar);
    }

    private static int LeftOfFlaps(Area view) => IsWide ? view.Width - 52 - FLAP_STEP * Game.cars_.Size() : (view.Width - SMALL_FLAP * Game.cars_.Size()) / 2;

    private Area PlaceOfFlap(Area view, Car car) =>
        view.At(LeftOfFlaps(view) + (IsWide ? FLAP_STEP : SMALL_FLAP) * places_[car.index_] / WHOLE, IsWide ? 3 : CURTAIN - 1, IsWide ? FLAP : SMALL_FLAP, FLAP_HEIGHT);

    /// <summary>The turns as stations of a line, as far as there is room for them; the one where the trucks are is red.</summary>
    private static void DrawStations(Area place)
    {
        const int LEAST = 3, MOST = 7, SIZE = 3;
        int passed = Game.progressTurn(), count = passed + Game.turn_, step = Math.Min(place.Width / Math.Max(count, 1), MOST), y = place.Height / 2;
        if (step < LEAST)
        {
            return;
        }
        int dot = Math.Min(step - 1, SIZE);
        place.At(0, y, step * (count - 1), 1).Fill(Palette.Indigo[1]);
        place.At(0, y, step * Math.Min(passed, count - 1), 1).Fill(Palette.Amber[2]);
        for (int i = 0; i < count; i++)
        {
            place.At(step * i - dot / 2, y - dot / 2, dot, dot).Fill(i < passed ? Palette.Amber[3] : Palette.Indigo[4]);
        }
        var here = place.At(step * passed - 2, y - 2, 5, 5);
        here.Fill(Palette.Cream[4]);
        here.Inset(1).Fill(Palette.Shu[2]);
    }

    private void DrawExtra(Area row, int index, Icon icon, string tip, bool enabled = true)
    {
        var button = row.Column(index, EXTRAS, 2).Item(extras_, index).Button("", enabled).Icon(icon);
        button.Tip(tip);
    }

    /// <summary>The player's flap hangs lower and tells how far the lead is.</summary>
    private void DrawFlap(Area flap, Car car)
    {
        int[] ramp = picture_.RampOf(car);
        bool isOwn = car.isPlayer() && IsWide;
        var cloth = flap.At(0, 0, flap.Width, flap.Height + (isOwn ? OWN_DROP : 0));
        cloth.Cover().Fill(ramp[1]);
        cloth.Inset(1, 0, 1, 1).Fill(ramp[2]);
        cloth.Inset(1, cloth.Height - 4, 1, 3).Fill(car.isPlayer() ? Palette.Amber[3] : ramp[4]);
        var line = cloth.Top(21).Inset(4, 2, 4, 0);
        line.Left(10, out line).Text(Area.Figure((places_[car.index_] + WHOLE / 2) / WHOLE + 1), color: Palette.Cream[4], letters: Letters.Figures);
        var slot = line.Left(24, out line).Inset(1, 0, 1, 3);
        slot.Plate(Palette.Cream[4], Palette.Cream[4]);
        slot.Picture(Hub.resSugorokuParts_, RESSUGOROKU_PARTS_TRUCK_ICON, picture_.ColorOf(car));
        line.Number(scores_[car.index_], car.isPlayer() ? Palette.Amber[4] : Palette.Cream[4]);
        if (isOwn)
        {
            cloth.At(0, 20, cloth.Width, 12).Centred(lead_, Palette.Cream[4]);
        }
    }

    /// <summary>Fuel, load and sales of the player's truck, whoever's turn it is, and the die with the fuel that a throw takes.</summary>
    private void DrawTray(Area tray, bool isNarrow)
    {
        BoardTray.Wood(tray);
        var car = Game.PlayersCar;
        var inside = tray.Inset(5);
        var throwing = inside.Right(isNarrow ? 70 : THROW, out inside).Item(orders_, ORDER_THROW);
        inside = inside.Inset(0, 0, 2, 0);
        // A tank of three digits needs more room than the rest of a narrow tray.
        int gauge = inside.Width * 4 / 11, fuel = isNarrow ? inside.Width * 9 / 20 : gauge;
        BoardTray.Gauge(inside.Left(fuel, out inside).Inset(0, 0, 2, 0), Icon.FuelCan, isNarrow ? "" : "燃料", car.tank_, car.GetTankMax());
        BoardTray.Gauge(inside.Left(gauge, out inside).Inset(0, 0, 2, 0), Icon.Bag, isNarrow ? "" : "在庫", car.stock_, car.GetStockMax());
        BoardTray.Count(inside, Icon.Bowl, isNarrow ? "" : "売上", car.salesCount_);
        bool isEmpty = car.tank_ < car.GetConsume(), mayThrow = Game.IsChoosing && !IsBesidePage;
        // Nobody has to look for the keys while others drive: a hand would hide the sales.
        var face = mayThrow ? throwing.Tag(foot: 3) : throwing.Wood(Palette.Stone, throwing.IsPointedAt, false, 3);
        throwing.Touch();
        int eyes = Game.dice_ is [var first, ..] && !Game.IsChoosing ? first : 6;
        face.Left(22, out face).Picture(Hub.resSugorokuParts_, RESSUGOROKU_PARTS_DIE_MINI, eyes - 1);
        int? color = mayThrow ? null : Palette.Stone[1];
        face.Top(face.Height / 2 + 1, out face).Centred(isEmpty ? "ガス欠" : "なげる", color, Letters.Bold);
        var price = face.Middle(26, face.Height);
        price.Left(13, out price).Icon(Icon.FuelCan);
        price.Text(Area.Figure(car.GetConsume()), Graphics.ANCHOR_RIGHT, color, Letters.Bold);
    }

    private static void DrawName(Area card, string name)
    {
        int width = card.G.StringWidth(name) + 12;
        card.At((card.Width - width) / 2, -18, width, 16).Plate(Palette.Cedar[0], Palette.Cream[4]).Centred(name, letters: Letters.Bold);
    }

    /// <summary>The cards that the player has, tucked into a wooden holder. The one under the mouse comes out and says its name.</summary>
    private void DrawHolder(Area holder)
    {
        int shown = 0;
        foreach (var card in Hub.cardList_)
        {
            if (card.num_.Get() > 0 && shown < CARDS_SHOWN)
            {
                int top = Math.Abs(shown - 2) - 2;
                var place = holder.At(4 + 22 * shown, top, 25, 36).Item(hand_, shown);
                // Where it is tucked in, a press means the holder; on both at once neither would hear it.
                var seen = place.Top(holder.Height - WOOD - top);
                if (seen.IsHovered)
                {
                    seen = seen.At(0, -LIFT, seen.Width, seen.Height + LIFT);
                    place = place.At(0, -LIFT, place.Width, place.Height);
                    DrawName(place, card.name_);
                }
                seen.Touch();
                place.Plate(Palette.Sumi[1], Palette.Cream[4]);
                place.Inset(3, 3, 3, 3).Fill(BoardPicture.Colors[shown % BoardPicture.Colors.Length][3]);
                place.Top(26).Picture(Hub.resWindow_, RESWINDOW_SEB_SUGOROKU_CARD_ICON, card.type_);
                shown++;
            }
        }
        var wood = holder.Bottom(WOOD).Item(orders_, ORDER_CARDS);
        BoardTray.Wood(wood);
        var label = wood.Inset(4, 3, 4, 4);
        label.Plate(Palette.Cedar[0], orders_.Current == ORDER_CARDS && orders_.HasFocus ? Palette.Amber[3] : Palette.Cream[4]);
        label.Inset(5, 0, 5, 0).Text("もちカード", letters: Letters.Bold).Text(plays_, Graphics.ANCHOR_RIGHT, Palette.Sumi[1]);
        wood.Touch();
    }
}
