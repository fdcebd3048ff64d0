namespace form;

/// <summary>The pot on its fire in a dark room with the first light outside, and the cabinet with what can go into it.</summary>
internal sealed partial class SoupScreen
{
    private const int POT_X = 200, POT_Y = 178, POT_UP = 82, CLERK_X = 340, CLERK_FOOT = 124, STIR_FRAMES = 60, SLOT = 27, ICON_SIZE = 14;

    /// <summary>Where things float, from the middle of the rim; those behind first.</summary>
    private static readonly (int X, int Y)[] floats_ = [(-58, -10), (44, -14), (96, 4), (-102, 8), (-6, 12), (62, 28), (-56, 32), (10, 38), (-20, -24), (112, -10)];

    /// <summary>Where the chopsticks hold what is chosen: beside the cook's words.</summary>
    private static (int X, int Y) Held => IsWide ? (176, 84) : (108, 138);

    /// <summary>Where the last one was let go.</summary>
    private (int X, int Y) fallsFrom_;

    private readonly Written<int> room_ = new(rest => rest > 0 ? LT("あと<0>個入ります", rest) : LT("鍋はいっぱいです"));

    /// <summary>Where each taste was drawn, so that what flies finds it.</summary>
    private readonly (int X, int Y)[] gauges_ = new (int, int)[SoupRecipe.PARAM_END];

    protected override void Draw(Graphics g)
    {
        Stage.Measure(View(g), POT_UP);
        DrawRoom();
        DrawPot(g);
        if (making_.Soup.GetParam(making_.Soup.GetFeatureIndex()) > 0)
        {
            DrawName(g);
        }
        Stage.DrawSpeech(Stage.Inside(CLERK_X), LT(said_), stressed_);
        TouchPot(g);
        DrawCabinet(g);
        DrawGains(g);
    }

    private void TouchPot(Graphics g)
    {
        var (left, top) = Stage.ToView(POT_X - 160, POT_Y - 60, true);
        var (right, bottom) = Stage.ToView(POT_X + 160, POT_Y + 130, true);
        if (!making_.IsFull)
        {
            new Area(this, g, left, top, right - left, bottom - top).Key(GameView.KEYID_SOFT2, isScene: true);
        }
    }

    /// <summary>A cloth on the pot names the soup by its strongest taste, until it has a name of its own. Below it stands how well the noodles go with that.</summary>
    private void DrawName(Graphics g)
    {
        // Upright, the slip must end above the buttons.
        var (x, y) = Stage.ToView(POT_X, noodles != null && !IsWide ? 264 : 271, true);
        string name = madeName_ ?? names_.Of(making_.Soup.GetFeatureIndex());
        int half = Math.Max(56, Letters.Bold.StringWidth(name) / 2 + 6);
        var cloth = new Area(null, g, x - half, y - 13, 2 * half, 26);
        cloth.Cloth();
        cloth.Inset(2, 0, 2, 5).Centred(name, Palette.Cream[4], Letters.Bold);
        if (noodles != null)
        {
            var slip = new Area(null, g, x - 23, y + 11, 46, 16).Plate(Palette.Cedar[0], Palette.Cream[4]).Inset(1, 0, 3, 0);
            slip.Left(18, out slip).Icon(Icon.Flour);
            MatchMark(slip, Player.CheckCompati(noodles, making_.Soup));
        }
    }

    private readonly Written<int> names_ = new(taste => LT("<0>のスープ", LT(SoupRecipe.PARAM_BASE_NAMES[taste])));

    private void DrawRoom()
    {
        bool isAwake = making_.Splashes.Count > 0;
        Stage.Enter(false);
        Stage.DrawRoom();
        Outlook.DrawWindow(Stage.G, KitchenStage.WINDOW_X, KitchenStage.WINDOW_Y, Frame);
        Stage.DrawClerk(Stage.Inside(CLERK_X), CLERK_FOOT, isAwake ? Customer.HEAD_WOW : making_.Items.Count > 0 ? Customer.HEAD_SMILE : Customer.HEAD_NORMAL, Frame);
        Stage.DrawLedge();
        Stage.DrawHands(Stage.Inside(CLERK_X), 14);
        if (isAwake)
        {
            Stage.Draw(RESKITCHEN_CAT, Math.Max(12, Stage.Left + 2), KitchenStage.LEDGE + 5, 1);
        }
        else
        {
            Stage.Draw(RESKITCHEN_CAT_ASLEEP, Math.Max(4, Stage.Left), KitchenStage.LEDGE + 5, Frame / 24 % 2);
        }
        Stage.Leave();
    }

    private void DrawPot(Graphics g)
    {
        Stage.Enter(true);
        DrawStove(g);
        Stage.Draw(RESKITCHEN_FIRE, POT_X, POT_Y, Frame / 2 % 3);
        Stage.Draw(RESKITCHEN_POT, POT_X, POT_Y);
        DrawSoup(g);
        for (int slot = 0; slot < making_.Items.Count; slot++)
        {
            DrawItem(g, making_.Items[slot], slot);
        }
        DrawFalling();
        DrawHeld();
        DrawPairs();
        for (int plume = 0; plume < Math.Min(making_.Items.Count, 2); plume++)
        {
            Stage.DrawSteam(plume == 0 ? 104 : 276, 176, Frame, 4 * plume);
        }
        if (making_.Phase is SoupMaking.Step.Stir or SoupMaking.Step.Complete)
        {
            int turn = 8 * Frame;
            Stage.Draw(RESKITCHEN_CHOPSTICKS, POT_X + (int)(Lib.Cos(turn) * 60), POT_Y + 14 + (int)(Lib.Sin(turn) * 18), 1);
            Stage.Draw(RESKITCHEN_SPARK, POT_X - (int)(Lib.Cos(turn) * 70), POT_Y - 30, Frame / 3 % 4);
        }
        Stage.Leave();
    }

    private void DrawStove(Graphics g)
    {
        int left = Stage.Left, width = Stage.Right - Stage.Left, top = Stage.CounterTop;
        g.FillRect(left, top, width, Stage.CounterBottom - top, Palette.Steel[3]);
        foreach (int y in (ReadOnlySpan<int>)[top, top + 46, top + 114])
        {
            g.FillRect(left, y, width, 1, Palette.Steel[2]);
            g.FillRect(left, y + 1, width, 1, Palette.Steel[4]);
        }
        g.FillRect(left, 334, width, Math.Max(Stage.CounterBottom - 334, 0), Palette.Steel[1]);
        g.FillRect(left, 334, width, 1, Palette.Steel[0]);
        g.FillRect(left, 335, width, 2, Palette.Steel[3]);
        foreach (var (x, isOn) in (ReadOnlySpan<(int, int)>)[(34, 0), (92, 1), (310, 1), (368, 0)])
        {
            Stage.Draw(RESKITCHEN_KNOB, x, 348, isOn);
        }
    }

    /// <summary>The soup, and the ripples in it, take their new colour slowly.</summary>
    private void DrawColoured(Graphics g, int image, int x, int y)
    {
        Stage.Draw(image, x, y, making_.OldColor);
        if (making_.ColorFrame < SoupMaking.COLOR_FRAMES)
        {
            Lib.SetAlpha(g, 255 * making_.ColorFrame / SoupMaking.COLOR_FRAMES);
            Stage.Draw(image, x, y, making_.Color);
            Lib.ClearAlpha(g);
        }
    }

    private void DrawSoup(Graphics g)
    {
        DrawColoured(g, RESKITCHEN_POT_SOUP, POT_X, POT_Y);
        foreach (var bubble in making_.Bubbles)
        {
            if (bubble.Frame > 0)
            {
                int size = 2 + 2 * bubble.Size;
                Lib.FillCut(g, POT_X + 3 * bubble.X, POT_Y + 12 + bubble.Y, size, size - 1, 1, Palette.Amber[4]);
            }
        }
    }

    private static (int X, int Y) PlaceOf(int slot) => (POT_X + floats_[slot % floats_.Length].X, POT_Y + floats_[slot % floats_.Length].Y);

    private void DrawItem(Graphics g, SoupItem item, int slot)
    {
        if (item.Age < 0)
        {
            return;
        }
        var (x, y) = PlaceOf(slot);
        DrawColoured(g, RESKITCHEN_RIPPLE, x, y - 3);
        g.ClipRect(x - 26, y - 70, 52, 69, true);
        Stage.Draw(RESKITCHEN_INGREDIENTS, x, y + 3 + item.Depth / 2, item.Material.imgID_);
        g.PopClip();
        foreach (var splash in making_.Splashes)
        {
            if (splash.X == slot && splash.Frame is >= 0 and < 8)
            {
                Stage.Draw(RESKITCHEN_SPLASH, x, y, splash.Frame);
            }
        }
    }

    /// <summary>Whatever is on its way into the pot falls faster and faster.</summary>
    private void DrawFalling()
    {
        var poured = making_.Poured;
        for (int i = 0; i < poured.Length; i++)
        {
            int frame = making_.Frame - SoupMaking.POUR_INTERVAL * i;
            if (poured[i].Age < 0 && frame >= 0)
            {
                DrawFall(poured[i], i, frame);
            }
        }
        if (poured.Length == 0 && making_.Phase == SoupMaking.Step.Fall)
        {
            DrawFall(making_.Items[^1], making_.Items.Count - 1, making_.Frame);
        }
    }

    /// <summary>What is chosen hangs over the pot, and a tap on the pot lets it fall.</summary>
    private void DrawHeld()
    {
        if (!IsReady && carried_ == null || making_.IsFull || Shelved is not { } material || material.GetNum() < 1)
        {
            return;
        }
        var (x, y) = carried_ ?? (Held.X, Held.Y + Frame / 10 % 2);
        Stage.Draw(RESKITCHEN_CHOPSTICKS, x + 14, y - 14, 0);
        Stage.Draw(RESKITCHEN_INGREDIENTS, x, y, material.imgID_);
        Stage.Draw(RESKITCHEN_CHOPSTICKS, x + 7, y - 11, 1);
    }

    private void DrawFall(SoupItem item, int slot, int frame)
    {
        var (x, y) = fallsFrom_;
        var (toX, toY) = PlaceOf(slot);
        const int frames = SoupMaking.FALL_FRAMES;
        Stage.Draw(RESKITCHEN_INGREDIENTS, x + (toX - x) * frame / frames, y + (toY - y) * frame * frame / (frames * frames), item.Material.imgID_);
    }

    /// <summary>The red thread runs from the newest thing to its partners.</summary>
    private void DrawPairs()
    {
        var (x, y) = PlaceOf(Math.Max(making_.Items.Count - 1, 0));
        foreach (var combo in making_.Combos)
        {
            if (combo.Frame >= 0)
            {
                var (toX, toY) = PlaceOf(combo.Slot);
                Stage.DrawThread(x, y - 18, toX, toY - 18, Math.Max(SoupMaking.COMBO_FRAMES - combo.Frame, 2));
                Stage.Draw(RESKITCHEN_KNOT, (x + toX) / 2 - 7, (y + toY) / 2 - 22);
            }
        }
    }

    private void DrawCabinet(Graphics g)
    {
        int rest = making_.Soup.materials_.Length - making_.Items.Count;
        var inner = Cabinet(g, "スープの材料", room_.Of(rest), rest == 0);
        var material = goods_.ElementAtOrDefault(shelf_.Shown);
        if (!IsWide)
        {
            Shelf(UprightShelf(inner, goods_.Length, out inner), shelf_, goods_, partners_);
            AboutUpright(inner.Top(NAME, out inner), material?.name_ ?? "", room_.Of(rest), rest == 0);
            DrawTastes(inner.Inset(0, 1, 0, 0), material);
            inner = View(g).At(3, 151, 234, LOWER_BUTTON);
            Tools(inner, buttons_, buttonNames_, IsLesson ? SHOP : -1, IsReady ? -1 : OLD);
            return;
        }
        int shelf = Math.Max(inner.Height - 115 - 30 - 30 - LOWER_BUTTON, 2 * CARD) / CARD * CARD;
        Shelf(inner.Top(shelf, out inner), shelf_, goods_, partners_);
        Tools(inner.Bottom(LOWER_BUTTON, out inner), buttons_, buttonNames_, IsLesson ? SHOP : -1, IsReady ? -1 : OLD);
        About(inner.Top(27, out inner), material?.name_ ?? "", material?.explain_ ?? "");
        DrawSlots(inner.Inset(0, 3, 0, 0).Top(SLOT));
        DrawTastes(inner.Inset(0, SLOT + 6, 0, 4), material);
    }

    /// <summary>Notes which materials are known to go with something in the pot.</summary>
    private void FindPartners()
    {
        foreach (var material in goods_)
        {
            partners_[material.id_] = making_.Items.Exists(item => item.Material != material && item.Material.combo_[material.id_] == SoupMaterial.COMBO_OK);
        }
    }

    /// <summary>What is in the pot, in its order. Four dots tell how well each has boiled.</summary>
    private void DrawSlots(Area row)
    {
        int count = making_.Soup.materials_.Length, step = Math.Min(SLOT + 2, row.Width / Math.Max(count, 1));
        for (int i = 0; i < count; i++)
        {
            var slot = row.At(i * step, 0, step - 2, SLOT);
            bool isFull = i < making_.Items.Count && making_.Items[i].Age >= 0;
            slot.Plate(Palette.Cedar[0], isFull ? Palette.Cream[3] : Palette.Cedar[2]);
            if (!isFull)
            {
                continue;
            }
            var item = making_.Items[i];
            item.Material.DrawIcon(slot.G, slot.X + (slot.Width - 22) / 2, slot.Y - 1);
            for (int dot = 0; dot < 4; dot++)
            {
                slot.At((slot.Width - 19) / 2 + 5 * dot, 21, 4, 4).Fill(dot < item.BoilState ? Palette.Amber[2] : Palette.Sumi[1]);
            }
        }
    }

    private Func<int, int>? tasteOf_;

    private void DrawTastes(Area place, SoupMaterial? material)
    {
        int full = ScaleOf(SoupRecipe.PARAM_END, tasteOf_ ??= taste => making_.Soup.GetParam(taste, false), 70);
        for (int i = 0; i < SoupRecipe.PARAM_END; i++)
        {
            var sheet = place.Column(i / 4, 2, 2);
            if (i % 4 == 0)
            {
                sheet.Plate(Palette.Cedar[0], Palette.Cream[4]);
            }
            int step = (sheet.Height - 3) / 4, value = making_.Soup.GetParam(i, false);
            var (amount, age) = making_.Gains[i];
            int change = !IsReady ? age < SoupMaking.GAIN_FRAMES ? amount : 0 : making_.IsFull ? 0 : material?.GetParam(i) ?? 0;
            var row = sheet.At(1, 2 + step * (i % 4), sheet.Width - 2, step);
            gauges_[i] = (row.X + 8, row.Y + 8);
            Figure(
                row.Inset(0, 0, 0, GAUGE), SoupIcons.Of(i), SoupRecipe.PARAM_BASE_NAMES[i], value, change, making_.Soup.GetParamRank(i, false),
                lovers: EventTaste.CountLovers(Occasion, (Customer.RAMEN_S_TYPE, i)));
            Growth(row.At(3, Math.Min(17, step - GAUGE - 1), row.Width - 6, GAUGE), 100 * value / full, IsReady ? 100 * (value + Math.Max(change, 0)) / full : 0);
        }
    }

    /// <summary>Tastes rise out of the pot and fly to their gauges in an arc.</summary>
    private void DrawGains(Graphics g)
    {
        foreach (var piece in making_.Pieces)
        {
            if (piece.Frame < 1)
            {
                continue;
            }
            var (slotX, slotY) = PlaceOf(piece.Slot);
            var (x, y) = Stage.ToView(slotX, slotY - 24, true);
            var (toX, toY) = gauges_[piece.Param];
            int way = piece.Frame * 4096 / SoupMaking.FLIGHT_FRAMES;
            int px = Lib.Bezier(x, (x + toX) / 2, toX, way), py = Lib.Bezier(y, Math.Min(y, toY) - 70, toY, way);
            new Area(null, g, px - ICON_SIZE / 2, py - ICON_SIZE / 2, ICON_SIZE, ICON_SIZE).Icon(SoupIcons.Of(piece.Param));
        }
    }
}
