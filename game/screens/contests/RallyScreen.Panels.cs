namespace form;

/// <summary>What is beside the arena: the ranking, the flames, and the commands that they pay.</summary>
internal sealed partial class RallyScreen
{
    private const int COLUMN = 174, PRESS_TIME = 8, PLACES = Rally.Team.COMMAND_MAX_POINT;

    private const int COMMAND_GAP = 4, UPRIGHT_COMMANDS = 103, PRIZE = 26, VERDICT = 26;

    private static readonly (Icon Icon, string Effect)[] looks_ =
        [(Icon.Heart, "30秒間 +20%"), (Icon.Star, "+20%、ひとり燃える"), (Icon.Bowl, "列の全員が燃える")];

    private readonly int[] pressed_ = new int[3];
    private readonly (int X, int Y)[] places_ = new (int, int)[3];
    private int missing_;

    /// <summary>Null when two shops fight for money.</summary>
    private string? prize_;

    /// <summary>Two teams have room for long names.</summary>
    private int UprightRow => Rally.team_.Count > 2 ? RallyRanking.LOW_ROW : RallyRanking.ROW;

    /// <summary>The arena has what the ranking and the commands leave, however high the window is.</summary>
    private int GetUprightScene(Area view) => Math.Min(view.Height - UprightRow * Rally.team_.Count - UPRIGHT_COMMANDS, RallyScene.HEIGHT);

    /// <summary>Flames leave the command here.</summary>
    private (int X, int Y) PlaceOf(int command) => places_[command];

    private void DrawColumn(Area column)
    {
        column.Waves().Left(6).Plank();
        int teams = Rally.team_.Count;
        var ranking = column.Inset(10, 3, 4, 0).Top(RallyRanking.ROW * 4 + 32);
        var rows = ranking.Window(Rally.data_.name_);
        ranking_!.Draw(rows.At(-3, -2, rows.Width + 6, RallyRanking.ROW * teams), scene_!.Pictures);
        if (prize_ != null && rows.Height - RallyRanking.ROW * teams is >= PRIZE and var room)
        {
            var prize = rows.Bottom(room).Middle(rows.Width, PRIZE);
            prize.Top(PRIZE / 2, out prize).Centred("優勝賞品", Palette.Shu[1], Letters.Small);
            prize.Centred(prize_, letters: Letters.Bold);
        }
        var strategy = column.Inset(10, ranking.Height + 6, 4, 4);
        strategy.Frame();
        DrawFlames(strategy.At(5, 5, strategy.Width - 10, 27));
        var buttons = strategy.Inset(8, 35, 8, 7);
        int height = (buttons.Height + COMMAND_GAP) / looks_.Length;
        for (int i = 0; i < looks_.Length; i++)
        {
            DrawCommand(buttons.At(0, i * height, buttons.Width, height - COMMAND_GAP), i);
        }
    }

    /// <summary>The points that burn already, and the one that is about to.</summary>
    private void DrawFlames(Area strip)
    {
        strip.Fill(Palette.Sumi[1]);
        strip.Bottom(1).Fill(Palette.Sumi[0]);
        strip.Inset(7, 0, 0, 0).Text("戦略", color: Palette.Cream[4], letters: Letters.Bold);
        var team = Rally.GetPlayerTeam();
        int points = team.GetCommandPoint(), x = strip.Width - 17 * PLACES - 4;
        bool blinks = missing_ > 0 && missing_ / 2 % 2 == 0;
        for (int i = 0; i < PLACES; i++)
        {
            var place = strip.At(x + 17 * i, (strip.Height - 16) / 2, 16, 16);
            if (!blinks)
            {
                scene_!.Pictures.DrawSeb(place.G, place.X, place.Y, RESRALLY_FIRE_GAUGE);
            }
            int full = i < points ? 16 : i == points ? 16 * team.commandGauge_ / Rally.Team.COMMAND_GAUGE_MAX : 0;
            if (full > 0)
            {
                place.G.ClipRect(place.X, place.Y + 16 - full, 16, full, true);
                place.Icon(Icon.Flame);
                place.G.PopClip();
            }
        }
        if (points > PLACES)
        {
            strip.At(x - 24, 0, 22, strip.Height).Text(Area.Figure(points), Graphics.ANCHOR_RIGHT, Palette.Amber[3], Letters.Figures);
        }
        missing_ = Math.Max(missing_ - 1, 0);
    }

    private void DrawCommand(Area place, int index)
    {
        var (command, look) = (Rally.commandList_[index], looks_[index]);
        places_[index] = (place.X + 18, place.Y + place.Height / 2);
        var item = place.Item(commands_, index);
        var face = pressed_[index] > 0 || !command.IsExe() ? (item with { Choice = null }).Tag(command.IsExe(), 3) : item.Tag(foot: 3);
        pressed_[index] = Math.Max(pressed_[index] - 1, 0);
        item.Touch();
        if (IsWide)
        {
            face.Left(28, out face).Icon(look.Icon);
            var (name, effect) = (face.Top(face.Height / 2, out var rest), rest);
            DrawPrice(name.Right(12 * command.cost_, out name), command.cost_);
            name.Text(command.name_, letters: Letters.Bold);
            var key = effect.Right(12, out effect);
            if (KeyCaps.Of(GameView.KEYID_1 + index) is { } cap)
            {
                KeyCaps.Draw(key, cap);
            }
            effect.Text(look.Effect, color: Palette.Sumi[1], letters: Letters.Small);
        }
        else
        {
            face.Top(22, out face).Icon(look.Icon);
            DrawPrice(face.Bottom(12, out face).Middle(12 * command.cost_, 12), command.cost_);
            face.Top(15, out face).Centred(command.name_, letters: Letters.Bold);
            face.CentredLines(look.Effect, Palette.Sumi[1], Letters.Small, 1);
        }
    }

    private static void DrawPrice(Area place, int flames)
    {
        for (int i = 0; i < flames; i++)
        {
            place.At(12 * i, (place.Height - 12) / 2, 12, 12).Icon(Icon.Flame);
        }
    }

    /// <summary>What each judge thinks of the player's bowl.</summary>
    private void DrawJudges(Area arena)
    {
        int count = judges_.Length, width = 28 * count + 56;
        var frame = arena.At(Math.Min((arena.Width - width) / 2, arena.Width - width - 104), arena.Height - 35, width, 33);
        frame.Frame();
        frame.At(10, 5, 46, 23).Text("審査員席", letters: Letters.Bold);
        scene_!.PointedJudge = -1;
        for (int i = 0; i < count; i++)
        {
            var (guest, isSpecial, face) = judges_[i];
            var place = frame.At(50 + 28 * i, 5, 28, 23);
            scene_.PointedJudge = place.IsHovered ? guest.id_ : scene_.PointedJudge;
            if (isSpecial)
            {
                place.Plate(Palette.Amber[4], Palette.Amber[4]);
                place.Bottom(1).Fill(Palette.Amber[2]);
            }
            guest.DrawHead(place.G, place.X + 14, place.Y + 20, face == Customer.HEAD_WOW ? Customer.HEAD_SMILE : face, 1);
            if (face == Customer.HEAD_WOW)
            {
                place.At(16, -4, 12, 12).Icon(Icon.Heart);
            }
            if (isSpecial)
            {
                place.At(-3, -5, 12, 12).Icon(Icon.Star);
            }
        }
    }

    /// <summary>"Ready" and "go" over the arena, which lies in the dark until then, "time up" at the end.</summary>
    private void DrawCurtainsAndCalls(Area view)
    {
        const int lift = 10, call = 16, dark = 120;
        var arena = IsWide ? view.Inset(0, 0, COLUMN, 0) : view.Top(GetUprightScene(view));
        var (g, pictures, ready) = (view.G, scene_!.Pictures, Rally.ReadyTime);
        int left = Rally.READY_TIME - ready, x = arena.X + arena.Width / 2, y = arena.Y + arena.Height * 2 / 5;
        if (left > 0)
        {
            Lib.FillAlpha(g, true, Palette.Indigo[0], arena.X, arena.Y, arena.Width, arena.Height, dark * Math.Min(left, lift) / lift);
        }
        if (left > lift)
        {
            // Beside the small clock.
            int from = IsWide ? 0 : 62;
            arena.At(from + (arena.Width - from - 176) / 2, Math.Max(y - arena.Y - 60, 0), 176, 26).Heading(Rally.data_.name_);
        }
        if (Rally.time_ < call)
        {
            pictures.DrawSeb(g, x, y, RESRALLY_START_FONT, left > lift ? 0 : 1);
        }
        if (Mode >= RESULT)
        {
            DrawResult(arena);
        }
        if (Rally.ClosingTime is > 0 and < 2 * call and var closing)
        {
            Lib.DrawScaleSeb(g, pictures, x, y, RESRALLY_END_FONT, 0, closing < 6 ? 0.5f + 0.25f * closing : Math.Max(2 - 0.5f * (closing - 6), 1));
        }
    }

    /// <summary>For the mouse; the keys have caps of their own elsewhere.</summary>
    private void DrawKeys(Area arena)
    {
        var keys = arena.At(arena.Width - 100, arena.Height - 26, 96, 20);
        var speed = keys.Column(0, 2);
        var face = speed.Tag();
        if (KeyCaps.Of(GameView.KEYID_SPEED) is { } cap)
        {
            KeyCaps.Draw(face, cap);
            face = face.Inset(0, 0, KeyCaps.Width(cap), 0);
        }
        face.Icon(Speed == 1 ? Icon.Normal : Icon.Fast);
        speed.Key(GameView.KEYID_SOFT1);
        var settings = keys.Column(1, 2);
        settings.Tag().Centred("設定", letters: Letters.Bold);
        settings.Key(GameView.KEYID_SOFT2);
    }

    /// <summary>The player's place, what the judges missed, and in a victory paper that rains.</summary>
    private void DrawResult(Area arena)
    {
        if (Rally.IsWon())
        {
            for (int i = 0; i < 60; i++)
            {
                int x = (i * 83 + Form.loopCounter_ / 3 % 5) % arena.Width, y = (i * 47 + Form.loopCounter_ * (2 + i % 3)) % arena.Height;
                arena.At(x, y, 3, 2).Fill(RallyRanking.ColorOf(i % 4)[3]);
            }
        }
        scene_!.Pictures.DrawSeb(arena.G, arena.X + arena.Width / 2, arena.Y + arena.Height * 3 / 5, RESRALLY_RESULT, Rally.GetPlayerTeam().rank_);
        Hub.resCom_.DrawSeb(arena.G, arena.X + arena.Width - 20, arena.Y + arena.Height - 44, RESCOM_SEB_PUSH_BLINK, Form.loopCounter_);
        if (verdict_ is not { } verdict)
        {
            return;
        }
        if (IsWide)
        {
            verdict.Draw(arena.At((arena.Width - verdict.Width) / 2, arena.Height * 3 / 5 + VERDICT, verdict.Width, Verdict.HEIGHT));
        }
        else
        {
            verdict.DrawSlip(arena.Bottom(Verdict.HEIGHT).Inset(4, 0, 24, 2));
        }
    }

    /// <summary>A view that is narrower than the arena begins at the player's stall, and is dragged to the others.</summary>
    private void DrawPart(Area arena, int x, int y)
    {
        GameView.GetInstance().AddDragTouch(arena.G, GameView.ID_DRUG_CAMERA, arena.X, arena.Y, arena.Width, arena.Height);
        Form.drugTouchX_ = Math.Clamp(Form.drugTouchX_, arena.Width - RallyScene.WIDTH - x, -x);
        Form.drugTouchY_ = Math.Clamp(Form.drugTouchY_, Math.Min(arena.Height - RallyScene.HEIGHT, 0) - y, -y);
        scene_!.Draw(arena, x + (int)Form.drugTouchX_, y + (int)Form.drugTouchY_);
    }

    private void DrawUpright(Area view)
    {
        var arena = view.Waves().Top(GetUprightScene(view), out var rest);
        DrawPart(arena, RallyScene.UPRIGHT_X, RallyScene.UPRIGHT_Y);
        arena.Bottom(2).Fill(Palette.Cedar[2]);
        var rows = rest.Inset(3, 2, 3, 0).Top(UprightRow * Rally.team_.Count, out rest);
        ranking_!.Draw(rows, scene_!.Pictures);
        rest = rest.Inset(0, 2, 0, 2);
        DrawFlames(rest.Top(18, out rest));
        for (int i = 0; i < looks_.Length; i++)
        {
            DrawCommand(rest.Inset(0, 2, 0, 0).Column(i, looks_.Length, 3), i);
        }
    }
}
