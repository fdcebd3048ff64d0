namespace form;

/// <summary>
/// The cloth at the upper edge: date and clock, the street that is shown, what the player has. An upright view has it in two lines, of which
/// other screens show the first.
/// </summary>
internal sealed class UpperCloth
{
    public const int HEIGHT = 25;

    /// <summary>The purse gains this part of what it lacks in every frame.</summary>
    private const int COUNTING = 3;

    /// <summary>The balloon below an arrow that the player is told to press.</summary>
    private const int HINT = 34, HINT_HEIGHT = 11;

    private const int TEN_MINUTES = 600, CELL = 17, SIGN = 124, NARROW_SIGN = 74, ARROW = 11, GAP = 9, EDGE = 3, SECOND_LINE = HEIGHT, POPULARITY = 56;

    /// <summary>The places of the cells for rank, stamina, research and medals: from the right edge of a wide view, or in the second line.</summary>
    private static readonly (int Wide, int Upright, int Width)[] cells_ = [(304, 19, 44), (256, 66, 56), (196, 125, 50), (142, 178, 44)];

    private readonly Written<(int Year, int Month)> date_ = new(date => MyFormBase.LT("<0>年 <1>", $"{date.Year}\t{MyFormBase.MonthName(date.Month)}"));
    private readonly Written<(int Hour, int Ten)> clock_ = new(time => $"{time.Hour}:{time.Ten}0");
    private readonly Written<int> rank_ = new(rank => Language.LT("ランク<0>", rank));
    private readonly Written<(int Now, int Most)> stamina_ = new(stamina => $"{stamina.Now}/{stamina.Most}");
    private readonly Written<(int Minute, int Second)> rest_ = new(time => Language.LT("スタミナ: あと<0>で+1", $"{time.Minute}:{time.Second:00}"));

    /// <summary>The money that the purse shows: it counts up to what the player has. -1 before the first time.</summary>
    private long shown_ = -1;

    private static AppData Hub => AppData.GetInstance();

    private static Player Player => Hub.player_;

    /// <summary>The town's popularity has a cell. Where there is no room for it, it hangs below the cloth.</summary>
    public bool ShowsPopularity { get; private set; }

    /// <summary>The middle of the purse's coin, and of the pictures of research points and medals.</summary>
    public (int X, int Y) Purse { get; private set; }

    public (int X, int Y) Research { get; private set; }

    public (int X, int Y) Medals { get; private set; }

    /// <param name="coming">Money that is still on its way into the purse.</param>
    /// <param name="cells">What the player has besides money is shown too.</param>
    /// <param name="opens">Cells and the sign can be pressed.</param>
    /// <param name="street">The street or town that is shown, if there are several.</param>
    /// <param name="popularity">Of the town; -1 in a street.</param>
    public void Draw(Graphics g, int width, long coming, bool cells, bool opens, Street? street = null, int popularity = -1)
    {
        bool wide = Desk.IsWide && width == GameView.GetInstance().WholeWidth;
        var cloth = new Area(null, g, 0, 0, width, (cells || street != null) && !wide ? HEIGHT + 21 : HEIGHT);
        cloth.Cloth();
        cloth.Top(3).Fill(Palette.Cedar[0]);
        cloth.Top(2).Fill(Palette.Cedar[2]);
        var line = cloth.At(0, 3, width, CELL + 1);
        DrawPurse(line, coming);
        int clock = GAP + 12 + Letters.Bold.StringWidth("00:00");
        // Beside a festival there may be no room for the year, nor beside the street's sign in a view that is hardly wide.
        int left = DrawTime(line, wide && cells && street != null ? width - cells_[0].Wide - NARROW_SIGN - 2 * EDGE - clock : Purse.X - GAP);
        for (int i = 0; cells && i < cells_.Length; i++)
        {
            var (fromRight, upright, cell) = cells_[i];
            DrawCell(cloth.At(wide ? width - fromRight : upright, wide ? 4 : SECOND_LINE, cell, CELL), i, opens);
        }
        // Its place stays free in the other street, so that the sign and its arrows stand still.
        int room = width - cells_[0].Wide - left - POPULARITY;
        bool hasRoom = wide && cells && room >= (street != null ? SIGN + 2 * GAP : 0);
        ShowsPopularity = hasRoom && popularity >= 0;
        if (ShowsPopularity)
        {
            DrawPopularity(cloth.At(width - cells_[0].Wide - POPULARITY + 2, 4, POPULARITY - 6, CELL), popularity);
        }
        if (street is not { } shown)
        {
            return;
        }
        if (wide)
        {
            DrawStreet(line.At(left, 0, hasRoom ? room : room + POPULARITY, CELL), shown, opens);
        }
        else if (cells)
        {
            // Beside the heading of a window they would look like its own. Whoever speaks of them needs them in sight.
            if (shown.HasArrows)
            {
                var arrows = cloth.At(4, SECOND_LINE, width - 8, CELL);
                DrawArrows(arrows, shown);
                arrows.Inset(0, 13, 0, 0).Mark(false, shown.Trouble != null);
            }
        }
        else
        {
            DrawStreet(cloth.At(0, SECOND_LINE - 1, width, CELL), shown, opens);
        }
    }

    /// <summary>The season, the month that this day stands for, and the time; answers where the longest one ends.</summary>
    /// <param name="end">A date that goes farther leaves its year out.</param>
    private int DrawTime(Area line, int end)
    {
        string date = date_.Of((Hub.Year, Hub.Month)), time = clock_.Of((Hub.GetHour(), Hub.Second % AppData.HOUR / TEN_MINUTES));
        Hub.resCom_.DrawSeb(line.G, 5, 4, RESCOM_SEB_SEASON, Hub.Season);
        date = 26 + Letters.Bold.StringWidth(date) <= end ? date : MyFormBase.MonthName(Hub.Month);
        int x = 26 + Letters.Bold.StringWidth(date);
        line.At(26, 0, x, CELL).Text(date, color: Palette.Cream[4], letters: Letters.Bold);
        if (Hub.frmGame_.GetForeignLight() != null)
        {
            // The hour wouldn't go with the sky.
            return x;
        }
        // The moon stands there while time passes fast, as it does at night.
        line.At(x + GAP - 2, 2, 12, 13).Icon(Hub.IsNightTime() ? Icon.Moon : Icon.Clock);
        x += GAP + 12;
        line.At(x, 0, 40, CELL).Text(time, color: Palette.Cream[4], letters: Letters.Bold);
        return x + Letters.Bold.StringWidth("00:00");
    }

    /// <summary>How popular the town is; the heart has no gauge, for there is no end to it.</summary>
    internal static void DrawPopularity(Area cell, int popularity)
    {
        Cell(cell, Icon.Heart, Area.Figure(popularity), 100, Palette.Sakura);
        cell.Tip("町（ヌボラ館）の人気");
    }

    private void DrawPurse(Area line, long coming)
    {
        long money = Player.GetMoney() - coming;
        shown_ = shown_ < 0 || money <= shown_ ? money : shown_ + (money - shown_ + COUNTING - 1) / COUNTING;
        Purse = (DrawSum(line, shown_) + 7, line.Y + 8);
    }

    /// <summary>Money at the end of the line, with a coin before it; answers where that is.</summary>
    internal static int DrawSum(Area line, long money)
    {
        int coin = Lib.DrawMoney(line.G, money, line.Width - 5, line.Y + 4, Graphics.ANCHOR_RIGHT, Lib.NO)[0] - 17;
        line.At(coin, 1, 14, 15).Icon(Icon.Coin);
        return coin;
    }

    internal static void DrawResearch(Area cell)
    {
        bool full = Player.GetResearchPointRatio() >= 100;
        Cell(cell, Icon.Flask, Area.Figure(Player.GetResearchPoint()), Player.GetResearchPointRatio(), full ? Palette.Shu : Palette.Teal, full);
    }

    private void DrawCell(Area cell, int index, bool opens)
    {
        switch (index)
        {
            case 0:
                Cell(cell, null, rank_.Of(Player.GetStaminaRank()), Player.GetStaminaNextExpRatio(), Palette.Amber);
                if (opens && Player.CheckEventFlag(Player.FLAG_RANK_BONUS))
                {
                    Press(cell, GameForm.VALUE_RANK, "ランクボーナス");
                }
                break;
            case 1:
                Cell(cell, Icon.Bolt, stamina_.Of((Player.GetStamina(), Player.GetStaminaMax())), Player.GetStaminaRatio(), Palette.Amber);
                int rest = Player.GetStaminaTime();
                cell.Tip(Player.IsStaminaMax() ? "スタミナ: まんたん" : rest_.Of((rest / 60, rest % 60)));
                break;
            case 2:
                Research = (cell.X + 8, cell.Y + 8);
                DrawResearch(cell);
                if (opens && Player.GetResearchPointRatio() >= 100 && MedalItem.IsLineUp(MedalItem.TYPE_POINT_LIMIT_UP))
                {
                    Press(cell, GameForm.VALUE_POINT_LIMIT, "魂ポイント: 上限をふやす");
                }
                else
                {
                    cell.Tip("魂ポイント");
                }
                break;
            default:
                Medals = (cell.X + 8, cell.Y + 8);
                bool most = Player.GetMedalRatio() >= 100;
                Cell(cell, Icon.Medal, Area.Figure(Player.GetMedalNum()), Player.GetMedalRatio(), Palette.Shu, most);
                if (opens && !most)
                {
                    Press(cell, GameForm.VALUE_MEDALS, "メダル: ワイロで使う");
                }
                else
                {
                    cell.Tip("メダル");
                }
                break;
        }
    }

    /// <summary>Picture, number and a thin gauge. A full one is red.</summary>
    private static void Cell(Area cell, Icon? icon, string value, int percent, int[] ramp, bool full = false)
    {
        int from = icon == null ? 1 : 9;
        var box = icon == null ? cell : cell.Inset(8, 0, 0, 0);
        Lib.FillCut(cell.G, box.X, box.Y, box.Width, box.Height, 1, Palette.Indigo[1]);
        var gauge = box.At(from, 14, box.Width - from - 1, 2).Fill(Palette.Sumi[0]);
        gauge.Left(gauge.Width * Math.Clamp(percent, 0, 100) / 100).Fill(ramp[3]);
        if (icon is { } picture)
        {
            cell.At(0, 0, 16, 16).Icon(picture);
        }
        box.Inset(2, 0, 5, 3).Text(value, Graphics.ANCHOR_RIGHT, full ? Palette.Shu[4] : Palette.Cream[4], Letters.Bold);
    }

    /// <summary>A wooden sign with the street's name between two arrows, in the middle of the free room.</summary>
    private static void DrawStreet(Area room, Street street, bool opens)
    {
        int size = Math.Min(room.Width - 2 * EDGE, SIGN);
        if (size < NARROW_SIGN)
        {
            return;
        }
        var place = room.At((room.Width - size) / 2, 1, size, CELL);
        var sign = place.Inset(ARROW + 2, 0, ARROW + 2, 0);
        // Where it only tells the place it looks like no button.
        (opens ? sign.Wood(Palette.Hinoki, sign.IsHovered, false) : sign.Plate(Palette.Indigo[0], Palette.Indigo[1]))
            .Centred(street.Name, opens ? null : Palette.Cream[4], Letters.Bold);
        if (opens)
        {
            sign.Press(GameView.ID_UP, GameForm.VALUE_MAP_STRIP, tip: "どこを見ますか");
        }
        if (street.HasArrows)
        {
            DrawArrows(place, street);
        }
        sign.Mark(false, street.Trouble != null);
    }

    private static void DrawArrows(Area place, Street street)
    {
        for (int i = 0; i < 2; i++)
        {
            var arrow = i == 0 ? place.Left(ARROW) : place.Right(ARROW);
            arrow.Arrow(i);
            if (street.Turns)
            {
                GameView.GetInstance().AddTouch(
                    place.G, GameView.ID_EXT_BUTTON, arrow.X, arrow.Y, ARROW, CELL, i == 0 ? GameView.KEYID_2 : GameView.KEYID_1,
                    TouchOption.Create().Margin(4, 4, 4, 4).Tip(street.Trouble ?? "となりを見る"));
            }
            if (street.IsHinted && i == 1)
            {
                int x = arrow.X + ARROW / 2 - (Desk.IsWide ? 0 : 7), y = arrow.Y + CELL;
                Hub.resCom_.DrawSeb(place.G, x, y, RESCOM_SEB_COCO_TOUCH, 0);
                if (KeyCaps.OfPicture(GameView.KEYID_1) is { } key)
                {
                    int width = KeyCaps.Width(key);
                    KeyCaps.Draw(new Area(null, place.G, x - HINT / 2 - width, y + 3, width, HINT_HEIGHT), key);
                }
            }
        }
    }

    private static void Press(Area cell, int value, string tip) => GameView.GetInstance().AddTouch(
        cell.G, GameView.ID_UP, cell.X, cell.Y, cell.Width, cell.Height, value, TouchOption.Create().Margin(0, 0, 0, 0).Tip(tip));

    /// <summary>What the sign says.</summary>
    /// <param name="Turns">The arrows lead to another one.</param>
    /// <param name="IsHinted">The player is told to press them.</param>
    /// <param name="Trouble">What is wrong there, or null.</param>
    internal readonly record struct Street(string Name, bool Turns, bool IsHinted, string? Trouble = null)
    {
        public bool HasArrows => Turns || IsHinted;
    }
}
