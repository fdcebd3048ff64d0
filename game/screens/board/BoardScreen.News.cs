namespace form;

/// <summary>What the board tells in passing: ribbons, dice, balloons over trucks, and what a square does.</summary>
internal sealed partial class BoardScreen
{
    private const int RIBBON = 28, DIE_STEP = 50;

    /// <summary>Frames in which a ribbon runs through, and from which it leaves.</summary>
    private const int RIBBON_COMES = 8, RIBBON_LEAVES = 24;

    /// <summary>What the engine adds to the dice, or takes off.</summary>
    private readonly Written<int> diceBonus_ = new(static bonus => $"{(bonus > 0 ? "+" : "−")}{Area.Figure(Math.Abs(bonus))}");

    private void DrawNews(Area scene)
    {
        int[] command = Game.GetFirstScript() ?? [-1];
        var car = Game.getCurrentCar();
        switch (command[0])
        {
            case Sugoroku.SCR_THINK when new TurnChoice(command) is { Ready: 0 } choice:
                DrawRibbon(scene, car, choice.Frame);
                break;
            case Sugoroku.SCR_THINK when car.isPlayer():
                DrawNumbers(scene);
                break;
            case Sugoroku.SCR_USE_CARD when new CardPlay(command) is { Step: CardPlay.COMES or CardPlay.STANDS } play:
                DrawRibbon(scene, car, play.Step == CardPlay.COMES ? play.Frame : RIBBON_COMES);
                break;
            case Sugoroku.SCR_GET_CARD when new CardDraw(command).Step == CardDraw.DRAWN:
            case Sugoroku.SCR_GAME_END:
                DrawRibbon(scene, car, RIBBON_COMES);
                break;
            case Sugoroku.SCR_GET_CARD when new CardDraw(command) is { Step: > 0 } draw:
                DrawRoulette(scene, draw);
                break;
            case Sugoroku.SCR_THROW_DICE when new DiceThrow(command) is { Step: > 0 } roll:
                DrawDice(scene, roll);
                DrawGoal(scene);
                break;
            case Sugoroku.SCR_MOVE_ON:
                DrawCounter(scene, new TruckDrive(command).SquaresLeft);
                DrawGoal(scene);
                break;
        }
        if (balloon_ != "")
        {
            DrawTag(scene, car.drawX_, car.drawY_ - 38 - Frame / 5 % 2, balloon_);
        }
        if (toldFrames_ > 0 && told_ != null)
        {
            var (x, y) = OnScreen(scene, told_.Square.GetDrawX() + SugorokuMap.STEP_X, told_.Square.GetDrawY() - 14);
            told_.Draw(scene, x, y, CURTAIN + 14);
        }
    }

    /// <summary>Where the mouse rests on a square, a tip tells what a stop there brings.</summary>
    /// <param name="foot">Below it lies the tray.</param>
    private void NoteTips(Area scene, int foot)
    {
        int width = 32 * Game.camera_.scale_ / 100, height = width / 2;
        foreach (var square in picture_.Road)
        {
            var (x, y) = OnScreen(scene, square.GetDrawX() + SugorokuMap.STEP_X, square.GetDrawY() + SugorokuMap.STEP_Y);
            if (y > scene.Y && y < foot)
            {
                GameView.GetInstance().NoteTip(scene.G, x - width / 2, y - height / 2, width, height, BoardTexts.OfStop(square));
            }
        }
    }

    /// <summary>A ribbon in the truck's colour runs through the picture.</summary>
    private void DrawRibbon(Area scene, Car car, int frame)
    {
        int[] ramp = picture_.RampOf(car);
        int width = Graph.Easing(0, scene.Width, RIBBON_COMES, frame, 0), gone = Graph.Easing(0, scene.Width, RIBBON_COMES, frame - RIBBON_LEAVES, 0);
        var ribbon = scene.At(gone, (scene.Height - RIBBON) / 2 - 20, width - gone, RIBBON);
        if (ribbon.Width <= 0)
        {
            return;
        }
        ribbon.Fill(ramp[1]);
        ribbon.Inset(0, 1, 0, 1).Fill(ramp[2]);
        ribbon.Inset(0, 4, 0, RIBBON - 5).Fill(ramp[4]);
        ribbon.Inset(0, RIBBON - 5, 0, 4).Fill(ramp[4]);
        if (ribbon.Width > scene.Width / 2)
        {
            ribbon.Centred(ribbon_, Palette.Cream[4], Letters.Figures);
        }
    }

    /// <summary>One to six stand over the squares ahead.</summary>
    private void DrawNumbers(Area scene)
    {
        var ahead = Game.getCurrentCar().GetNextChips(Game.map_, 6);
        for (int i = 0; i < ahead.Count; i++)
        {
            var (x, y) = OnScreen(scene, ahead[i].GetDrawX() + SugorokuMap.STEP_X, ahead[i].GetDrawY() - 8);
            var tag = scene.At(x - scene.X - 6, y - scene.Y - 6, 12, 12);
            tag.Plate(Palette.Sumi[1], Palette.Cream[4]).Centred(Area.Figure(i + 1), letters: Letters.Bold);
        }
    }

    /// <summary>The dice hop in from the tray, each hop lower, and lie side by side.</summary>
    private void DrawDice(Area scene, DiceThrow roll)
    {
        int count = Game.dice_.Length, frame = roll.Frame;
        bool lies = roll.Step == DiceThrow.LIE;
        for (int i = 0; i < count; i++)
        {
            int x = DiceX(scene, count) + DIE_STEP * i, y = DiceY(scene), rolled = lies ? int.MaxValue : frame - DiceThrow.NEXT_DIE * i;
            int left = Hop(rolled, out int height);
            bool rolls = left > 0;
            Hub.resSugorokuParts_.DrawSeb(scene.G, x - left, y - height, rolls ? RESSUGOROKU_PARTS_DIE_ROLL : RESSUGOROKU_PARTS_DIE, rolls ? frame + i : Game.dice_[i] - 1);
        }
        if (lies && Game.getCurrentCar().GeDiceAdd() is not 0 and var bonus)
        {
            scene.At(DiceX(scene, count) - scene.X + DIE_STEP * count - 20, DiceY(scene) - scene.Y - 18, 20, 14).Plate(Palette.Sumi[1], Palette.Cream[4])
                .Centred(diceBonus_.Of(bonus), letters: Letters.Bold);
        }
    }

    private static int DiceX(Area scene, int count) => scene.X + Math.Max(scene.Width / 4 - DIE_STEP * (count - 1) / 2, DIE_STEP / 2);

    /// <summary>An upright board has its cards above the tray, and the dice lie above them.</summary>
    private static int DiceY(Area scene) => scene.Y + (IsWide ? scene.Height * 3 / 4 : scene.Height - 2 * TRAY_HEIGHT - 36);

    /// <summary>How far a die still has to roll, and how high it is.</summary>
    private static int Hop(int frame, out int height)
    {
        height = 0;
        int left = 0;
        foreach (var (length, way, top) in (ReadOnlySpan<(int, int, int)>)[(DiceThrow.HOP_1, 90, 60), (DiceThrow.HOP_2, 46, 30), (DiceThrow.HOP_3, 24, 12)])
        {
            if (frame < length)
            {
                int up = Math.Max(frame, 0);
                height = left == 0 ? 4 * top * up * (length - up) / (length * length) : height;
                left += way * (length - up) / length;
            }
            frame -= length;
        }
        return left;
    }

    /// <summary>The die is the counter: it tips over at every square.</summary>
    private static void DrawCounter(Area scene, int left)
    {
        int x = DiceX(scene, 1), y = DiceY(scene);
        if (left is > 0 and <= 6)
        {
            Hub.resSugorokuParts_.DrawSeb(scene.G, x, y, RESSUGOROKU_PARTS_DIE, left - 1);
        }
        else if (left > 6)
        {
            Hub.resSugorokuParts_.DrawSeb(scene.G, x, y, RESSUGOROKU_PARTS_DIE, 5);
            Hub.resSugorokuParts_.DrawSeb(scene.G, x + DIE_STEP, y, RESSUGOROKU_PARTS_DIE, Math.Min(left - 6, 6) - 1);
        }
    }

    private void DrawGoal(Area scene)
    {
        if (goalChip_ != null)
        {
            int x = goalChip_.GetDrawX() + SugorokuMap.STEP_X, y = goalChip_.GetDrawY();
            var (arrowX, arrowY) = OnScreen(scene, x, y - 10 + Frame / 5 % 2);
            Hub.resSugorokuParts_.DrawSeb(scene.G, arrowX, arrowY, RESSUGOROKU_PARTS_ARROW);
            DrawTag(scene, x, y - 26, goal_);
        }
    }

    /// <summary>Cards roll through the holder; the last one stays.</summary>
    private static void DrawRoulette(Area scene, CardDraw draw)
    {
        int rolled = draw.Step == CardDraw.ROLLS ? draw.Frame : 0;
        int way = Graph.Easing(0, 26 * (Game.cardRoulette_.Length - 1), CardDraw.ROLL_FRAMES, rolled, 80);
        var window = scene.Middle(150, 30);
        BoardTray.Wood(window);
        var paper = window.Inset(3);
        paper.Plate(Palette.Cedar[0], Palette.Cream[4]);
        paper.Clip();
        for (int i = 0; i < Game.cardRoulette_.Length; i++)
        {
            var card = Hub.cardList_[Game.cardRoulette_[i]];
            var line = paper.At(4, way - 26 * i, paper.Width - 8, 24);
            line.Left(22, out line).Picture(Hub.resWindow_, RESWINDOW_SEB_SUGOROKU_CARD_ICON, card.type_);
            line.Text(card.name_, letters: Letters.Bold);
        }
        scene.G.PopClip();
    }

    /// <summary>A paper tag whose lower middle is at a place of the board.</summary>
    private static void DrawTag(Area scene, int boardX, int boardY, string text)
    {
        var (x, y) = OnScreen(scene, boardX, boardY);
        int width = (int)scene.G.StringWidth(text) + 14;
        var tag = scene.At(Math.Clamp(x - scene.X - width / 2, 2, Math.Max(scene.Width - width - 2, 2)), y - scene.Y - 16, width, 16);
        tag.Plate(Palette.Cedar[0], Palette.Cream[4]).Centred(text, letters: Letters.Bold);
    }

    private static (int X, int Y) OnScreen(Area scene, int x, int y)
    {
        var camera = Game.camera_;
        return (scene.X + (x - camera.camX_) * camera.scale_ / 100, scene.Y + (y - camera.camY_) * camera.scale_ / 100);
    }
}
