namespace form;

/// <summary>The cabinet beside the counter: a shelf of cards, what is chosen, figures and buttons, each in its one size.</summary>
internal abstract partial class KitchenScreen
{
    protected const int CARD = 50, PAPER_GAP = 3, LOWER_BUTTON = 20, NAME = 14, GAUGE = 6;

    private const int EDGE = 6, SHELF_COLUMNS = 4, KEYS = 31, CARD_HEIGHT = 45, UPRIGHT_SHEET = 90;

    /// <summary>Draws the cabinet with its heading and answers the place for everything in it, 232 wide.</summary>
    protected Area Cabinet(Graphics g, string title, string state, bool isUrgent = false)
    {
        var view = View(g);
        if (!IsWide)
        {
            var below = view.At(0, KitchenStage.UPRIGHT, view.Width, view.Height - KitchenStage.UPRIGHT);
            below.Fill(Palette.Cedar[1]);
            below.Top(1).Fill(Palette.Cedar[0]);
            return below.Inset(4, 3, 4, 3);
        }
        var wood = view.Right(surface.Desk.WIDTH + 2);
        wood.Fill(Palette.Cedar[1]);
        wood.At(0, 0, 1, wood.Height).Fill(Palette.Cedar[0]);
        wood.At(1, 0, 1, wood.Height).Fill(Palette.Cedar[3]);
        wood.At(2, 0, 2, wood.Height).Fill(Palette.Cedar[2]);
        wood.At(4, 0, 1, wood.Height).Fill(Palette.Cedar[0]);
        var inner = wood.Inset(EDGE, 2, 4, KEYS);
        var heading = inner.Top(24, out inner);
        heading.Cloth();
        heading.Inset(9, 0, 8, 3).Text(title, color: Palette.Cream[4], letters: Letters.Figures)
            .Text(state, Graphics.ANCHOR_RIGHT, isUrgent ? Palette.Shu[4] : Palette.Indigo[4]);
        return inner.Inset(0, 4, 0, 0);
    }

    /// <summary>Buttons side by side. The last one sets the speed, and has one arrow or two in place of its name.</summary>
    /// <param name="closed">Those that do nothing right now, or -1.</param>
    protected static void Tools(Area row, Choice buttons, string[] names, params ReadOnlySpan<int> closed)
    {
        int speed = names.Length - 1;
        buttons.Columns = names.Length;
        for (int i = 0; i < speed; i++)
        {
            row.Column(i, names.Length).Item(buttons, i).Button(names[i], !closed.Contains(i));
        }
        var last = row.Column(speed, names.Length).Item(buttons, speed);
        last.Tag().Icon(IsFast ? Icon.Fast : Icon.Normal);
        last.Touch();
        last.Tip(names[speed]);
    }

    /// <summary>After a click no button stays amber: the next one is for what lies on the shelf.</summary>
    /// <param name="goesOn">The button does the next thing with each click, however quickly they come.</param>
    protected void LookBackAt(Choice shelf, bool goesOn = false)
    {
        if (goesOn && !GameView.ShowsKeys)
        {
            // As if it had been touched: that isn't another page.
            Point(shelf, shelf.Current);
            return;
        }
        Focus = GameView.ShowsKeys ? Focus : shelf;
    }

    /// <summary>A shelf of things to cook with, four side by side. One that has run out shows its price, if it is sold.</summary>
    /// <param name="partners">By number, what is known to go with something in the bowl or pot; null if nothing is.</param>
    /// <param name="isLower">There are other cards above, so that the keys' hand shows which ones they move.</param>
    protected void Shelf(Area place, Choice choice, IReadOnlyList<CookMaterial?> goods, bool[]? partners, bool isLower = false)
    {
        choice.Columns = SHELF_COLUMNS;
        for (int board = CARD_HEIGHT; board < place.Height + 6; board += CARD)
        {
            var wood = place.At(-1, board, place.Width + 1, 5);
            wood.Fill(Palette.Cedar[2]);
            wood.Top(1).Fill(Palette.Cedar[3]);
            wood.Bottom(1).Fill(Palette.Cedar[0]);
        }
        foreach (var cell in place.Rows(choice, CARD, 2))
        {
            DrawCard(cell.Top(CARD_HEIGHT), goods[cell.Index], partners);
            if (isLower)
            {
                cell.Hand();
            }
        }
        goods.ElementAtOrDefault(choice.Shown)?.See();
    }

    /// <summary>An upright view has room for one row, or for more if the figures below keep theirs.</summary>
    protected static Area UprightShelf(Area place, int count, out Area rest)
    {
        int rows = Math.Clamp((place.Height - NAME - UPRIGHT_SHEET + CARD - CARD_HEIGHT - 1) / CARD, 1, Math.Max((count + SHELF_COLUMNS - 1) / SHELF_COLUMNS, 1));
        return place.Top(rows * CARD - CARD + CARD_HEIGHT + 1, out rest);
    }

    private void DrawCard(Area card, CookMaterial? goods, bool[]? partners)
    {
        bool isGone = goods?.GetNum() < 1;
        card.Plate(card.IsChosen || card.IsHovered ? Palette.Amber[1] : Palette.Cedar[0], card.IsChosen ? Palette.Amber[4] : isGone ? Palette.Stone[3] : Palette.Cream[3]);
        if (card.IsChosen)
        {
            Outline(card, Palette.Amber[2]);
        }
        card.Touch();
        if (goods == null)
        {
            card.Centred("なし", Palette.Stone[1]);
            return;
        }
        DrawGoods(card.At(0, 1, card.Width, 31), goods);
        var line = card.Bottom(14).Inset(4, 0, 3, 1);
        if (isGone && goods.stockFlag_ == 0)
        {
            DrawPrice(card.Bottom(16).Inset(3, 0, 3, 2).Wood(Palette.Hinoki, false, false, 1).Inset(3, 0, 3, 0), goods);
        }
        else
        {
            line.Text(LevelOf(goods.lv_), color: Palette.Cedar[1]).Text(TimesOf(goods.GetNum()), Graphics.ANCHOR_RIGHT, letters: Letters.Figures);
        }
        if (partners?[goods.id_] == true)
        {
            Stage.Pictures.DrawSeb(card.G, card.X - 1, card.Y, RESKITCHEN_KNOT);
        }
        card.Inset(0, 4, 4, 0).Dot(goods.new_ == 0);
        goods.newDelete_ = 0;
    }

    private static void Outline(Area card, int color)
    {
        card.Inset(1).Top(1).Fill(color);
        card.Inset(1).Bottom(1).Fill(color);
        card.Inset(1).Left(1).Fill(color);
        card.Inset(1).Right(1).Fill(color);
    }

    protected static void DrawGoods(Area place, CookMaterial goods) => goods.DrawCenter(place.G, place.X, place.Y, place.Width, place.Height);

    private static readonly string[] levels_ = new string[1000], times_ = new string[1000];

    /// <summary>Written once for each number.</summary>
    protected static string LevelOf(int level) => levels_[Math.Clamp(level, 0, levels_.Length - 1)] ??= $"Lv{level}";

    protected static string TimesOf(int count) => times_[Math.Clamp(count, 0, times_.Length - 1)] ??= $"×{count}";

    /// <summary>A name, and a line that tells of it.</summary>
    protected static void About(Area place, string name, string words)
    {
        place.Plate(Palette.Cedar[0], Palette.Cream[4]);
        place.Inset(5, 1, 4, 13).Text(name, letters: Letters.Figures);
        place.Inset(5, 13, 4, 1).Text(words, color: Palette.Cedar[1]);
    }

    /// <summary>All that an upright view has room for: a name, and how much more fits.</summary>
    protected static void AboutUpright(Area place, string name, string state, bool isUrgent)
    {
        place.Plate(Palette.Cedar[0], Palette.Cream[4]);
        place.Inset(5, 0, 4, 0).Text(name, letters: Letters.Bold).Text(state, Graphics.ANCHOR_RIGHT, isUrgent ? Palette.Shu[1] : Palette.Cedar[1]);
    }

    /// <summary>A line of a sheet: a name, its value, and the grade.</summary>
    /// <param name="grade">-1 for none.</param>
    protected static void Figure(Area row, Icon icon, string name, int value, int grade)
    {
        Figure(row, icon, name, null, 0, grade);
        row.Top(Math.Min(row.Height, 17)).Inset(0, 0, 19, 0).Number(value);
    }

    /// <summary>How well soup and noodles go together, if that is known.</summary>
    protected void MatchMark(Area place, int match)
    {
        if (match < 0)
        {
            place.Centred("？", Palette.Cream[1], Letters.Bold);
        }
        else
        {
            Stage.Pictures.DrawSeb(place.G, place.X + 1, place.Y + place.Height / 2 - 3, RESKITCHEN_MATCH, Math.Clamp(match + 1, 0, 4));
        }
    }

    /// <summary>A heart if anybody at an event loves it, with their number if there are several.</summary>
    /// <param name="other">Stands there if nobody does.</param>
    protected static void Lovers(Area place, int count, Icon? other = null)
    {
        if ((count > 0 ? Icon.Heart : other) is { } picture)
        {
            place.Icon(picture);
        }
        if (count > 1)
        {
            place.Centred(Area.Figure(count), Palette.Cream[4], Letters.Small);
        }
    }

    /// <summary>A line of a sheet: a name, its value, what would change it, and the grade.</summary>
    /// <param name="grade">-1 for none.</param>
    /// <param name="isCost">More is worse.</param>
    /// <param name="lovers">How many at an event love it.</param>
    protected static void Figure(Area row, Icon? icon, string name, int? value, int change, int grade, bool isCost = false, int lovers = 0)
    {
        if (icon != null)
        {
            Lovers(row.Left(17, out row).Inset(1, 1, 2, 0).Top(Math.Min(row.Height - 1, 14)), lovers, icon);
        }
        var line = row.Top(Math.Min(row.Height, 17));
        var label = line.Inset(icon == null ? 4 : 1, 0, 0, 0);
        if (value is { } now)
        {
            string number = Area.Plain(now);
            var place = line.Inset(0, 0, icon == null ? 41 : 36, 0).Text(number, Graphics.ANCHOR_RIGHT, letters: Letters.Figures);
            label = label.Left(place.X + place.Width - Letters.Figures.StringWidth(number) - label.X);
        }
        // Before four digits a long word has less room.
        label.Text(name, color: Palette.Sumi[1], letters: Letters.Words.StringWidth(name) > label.Width ? Letters.Small : null);
        if (change != 0)
        {
            line.Inset(0, 0, 17, 0).Text(ChangeOf(change), Graphics.ANCHOR_RIGHT, change > 0 != isCost ? Palette.Leaf[1] : Palette.Shu[1]);
        }
        if (grade >= 0)
        {
            line.At(line.Width - 15, (line.Height - 12) / 2, 12, 12).Grade(grade);
        }
    }

    private static readonly RecentCache<int, string> changes_ = new(512);

    /// <summary>With its sign.</summary>
    protected static string ChangeOf(int change) => changes_.TryGet(change, out var text) ? text : changes_.Add(change, change > 0 ? $"+{change}" : $"−{-change}");

    /// <summary>A gauge: amber is there, green would come.</summary>
    /// <param name="now">Percent, as <paramref name="then"/>.</param>
    protected static void Growth(Area place, int now, int then) => place.Growth(now, then);

    /// <summary>What a full gauge stands for on a sheet of several: they can be compared, and none falls as it grows.</summary>
    /// <param name="least">It is enough for a simple one.</param>
    protected static int ScaleOf(int count, Func<int, int> valueOf, int least)
    {
        for (int i = 0; i < count; i++)
        {
            least = Math.Max(least, valueOf(i) * 5 / 4);
        }
        return least;
    }

    /// <summary>A thin line between two rows of a sheet.</summary>
    protected static void Rule(Area row) => row.Bottom(1).Inset(3, 0, 3, 0).Fill(Palette.Cream[2]);
}
