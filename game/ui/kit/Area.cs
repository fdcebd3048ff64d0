namespace form;

/// <summary>
/// A place on a screen. It is cut up into smaller ones; what is drawn in one can be touched there. Areas don't change: a cut answers the part
/// and, if asked, the rest.
/// <code>
/// row.Left(30, out var rest).Guest(guest);
/// rest.Right(40, out rest).Money(price);
/// rest.Text(name);
/// </code>
/// </summary>
public readonly partial struct Area(Screen? screen, Graphics g, int x, int y, int width, int height)
{
    /// <summary>Fewer lines than these, and none higher than that, are spread out.</summary>
    private const int FEW = 4, LINE = ROW + 2;

    public Graphics G => g;

    public int X => x;

    public int Y => y;

    public int Width => width;

    public int Height => height;

    /// <summary>Which item of a list or grid stands here; parts of the area know it too.</summary>
    public int Index { get; init; } = -1;

    public Choice? Choice { get; init; }

    /// <summary>A sheet of paper: a picture fills what its list leaves free.</summary>
    private bool IsPaper { get; init; }

    public bool IsChosen => Choice != null && Choice.Current == Index && Choice.IsMarked;

    public Area Left(int size) => At(0, 0, size, height);

    public Area Right(int size) => At(width - size, 0, size, height);

    public Area Top(int size) => At(0, 0, width, size);

    public Area Bottom(int size) => At(0, height - size, width, size);

    public Area Left(int size, out Area rest)
    {
        // The rest may take the place of this very area.
        (var part, rest) = (Left(size), At(size, 0, width - size, height));
        return part;
    }

    public Area Right(int size, out Area rest)
    {
        // The rest may take the place of this very area.
        (var part, rest) = (Right(size), At(0, 0, width - size, height));
        return part;
    }

    public Area Top(int size, out Area rest)
    {
        // The rest may take the place of this very area.
        (var part, rest) = (Top(size), At(0, size, width, height - size));
        return part;
    }

    public Area Bottom(int size, out Area rest)
    {
        // The rest may take the place of this very area.
        (var part, rest) = (Bottom(size), At(0, 0, width, height - size));
        return part;
    }

    public Area Inset(int all) => Inset(all, all, all, all);

    public Area Inset(int left, int top, int right, int bottom) => At(left, top, width - left - right, height - top - bottom);

    /// <summary>A part by its place in this area.</summary>
    public Area At(int left, int top, int w, int h) => new(screen, g, x + left, y + top, w, h) { Index = Index, Choice = Choice };

    /// <summary>A part of some size in the middle.</summary>
    public Area Middle(int w, int h) => At((width - w) / 2, (height - h) / 2, w, h);

    /// <summary>One of several equal columns.</summary>
    public Area Column(int index, int columns, int gap = GAP) => Cell(index, columns, 1, gap);

    /// <summary>The cell of a grid.</summary>
    public Area Cell(int index, int columns, int rows, int gap = GAP)
    {
        int w = width + gap, h = height + gap, column = index % columns, row = index / columns;
        int left = w * column / columns, top = h * row / rows;
        return At(left, top, w * (column + 1) / columns - left - gap, h * (row + 1) / rows - top - gap);
    }

    /// <summary>The place of an item that isn't in a scrolled list.</summary>
    public Area Item(Choice choice, int index)
    {
        screen?.Place(choice, new(x, y, width, height));
        return this with { Choice = choice, Index = index };
    }

    /// <summary>
    /// Draws a list or grid that can be dragged, with its bar, and gives the items that are seen, cut off at its edges. The rows of a list that
    /// is too long are a little higher or lower, so that it doesn't end in half a row; a few lines on a sheet have more room.
    /// </summary>
    /// <param name="empty">What is read there as long as nothing is in the list.</param>
    public Rows Rows(Choice choice, int rowHeight, int gap = 0, string empty = "")
    {
        if (choice.Count == 0 && empty != "")
        {
            CentredLines(empty, Palette.Sumi[1]);
        }
        int higher = rowHeight * 7 / 5;
        if (IsPaper && choice.Count < FEW && rowHeight <= LINE && height - choice.Count * higher >= CORNER)
        {
            rowHeight = higher;
        }
        if (gap == 0 && choice.Columns == 1 && choice.Scrolls(height, rowHeight))
        {
            int seen = height / rowHeight + 1;
            seen -= 16 * (rowHeight - height / seen) > rowHeight && seen > 1 ? 1 : 0;
            int fitting = height / seen;
            if (4 * (fitting - rowHeight) <= rowHeight)
            {
                return Top(seen * fitting).List(choice, fitting, gap);
            }
        }
        return List(choice, rowHeight, gap);
    }

    private Rows List(Choice choice, int rowHeight, int gap)
    {
        screen!.Place(choice, new(x, y, width, height));
        choice.Show(this, rowHeight, gap, screen.CameraOf(choice));
        bool bar = choice.Scrolls(height, rowHeight);
        // An empty list says so in words.
        if (IsPaper && !bar && choice.Count > 0)
        {
            Bottom(height - (choice.Count + choice.Columns - 1) / choice.Columns * rowHeight).Corner();
        }
        return new(this with { Choice = choice }, bar ? width - BAR - 2 : width, rowHeight, gap);
    }

    /// <summary>What stands here can be tapped. Whether that presses it or only chooses it is up to its choice: see <see cref="Choice.ChoosesFirst"/>.</summary>
    /// <param name="right">The right mouse button presses it, too, see <see cref="Canvas.IsRightClick"/>; elsewhere it leads back.</param>
    /// <param name="tip">What it is, told when the mouse rests on it; null where words say it.</param>
    public Area Touch(bool right = false, string? tip = null) => Touch(Choice is Tabs ? GameView.ID_ENTER : GameView.ID_DRUG_CLICK, right, tip);

    private Area Touch(int kind, bool right = false, string? tip = null)
    {
        if (screen is { IsBehind: false } && Choice is { IsDragged: false, OnlyReads: false } choice && Lib.ClipArea(g, x, y, width, height) is { } seen)
        {
            var view = GameView.GetInstance();
            view.AddTouch(
                g, kind, seen[0], seen[1], seen[2], seen[3], screen.ValueOf(choice) + Index,
                TouchOption.Create(TouchOption.FLAG_THROUGH | TouchOption.FLAG_SHOWS_HOVER | (right ? TouchOption.FLAG_RIGHT_CLICK : 0)).Margin(0, 0, 0, 0).Tip(tip));
            if (view.IsUnderMouse(g, seen[0], seen[1], seen[2], seen[3]))
            {
                choice.Hover(Index);
            }
        }
        return this;
    }

    /// <summary>A tap presses a key of <see cref="GameView"/>.</summary>
    /// <param name="isScene">It is a place in a picture, which gets no frame under the mouse.</param>
    public Area Key(int key, bool isScene = false)
    {
        if (screen?.IsBehind != true)
        {
            GameView.GetInstance().AddTouch(g, GameView.ID_KEYCLICK, x, y, width, height, key, isScene ? TouchOption.Create(TouchOption.FLAG_SHOWS_HOVER) : null);
        }
        return this;
    }

    /// <summary>For what belongs to the town and to no choice, as the signs on its cloth: a tap is told to whoever watches for it.</summary>
    /// <param name="kind"><see cref="GameView.ID_UP"/> hands the value to the form, <see cref="GameView.ID_EXT_BUTTON"/> presses the key with that number.</param>
    /// <param name="reach">How far beyond its edges it can be hit.</param>
    /// <param name="tip">What it is, told when the mouse rests on it; null where words say it.</param>
    public Area Press(int kind, int value, int reach = 0, string? tip = null)
    {
        GameView.GetInstance().AddTouch(
            g, kind, x, y, width, height, value, TouchOption.Create(TouchOption.FLAG_SHOWS_HOVER).Margin(reach, reach, reach, reach).Tip(tip));
        return this;
    }

    /// <summary>What can't be pressed tells all the same what it is, when the mouse rests on it.</summary>
    public Area Tip(string tip)
    {
        GameView.GetInstance().NoteTip(g, x, y, width, height, tip);
        return this;
    }

    /// <summary>Until <see cref="Graphics.PopClip"/> nothing is drawn beyond this area, nor beyond the one that holds it.</summary>
    public void Clip() => g.ClipRect(x, y, width, height, true);

    /// <summary>What is drawn here lies over all before it: see <see cref="GameView.Cover"/>.</summary>
    public Area Cover()
    {
        GameView.GetInstance().Cover(g, x, y, width, height);
        return this;
    }

    /// <summary>The mouse is here, and what is here can be pressed.</summary>
    public bool IsHovered => GameView.GetInstance().IsUnderMouse(g, x, y, width, height);

    /// <summary>Its tip is wanted: the mouse is here, or a finger has just tapped here.</summary>
    public bool IsAskedFor => GameView.GetInstance().IsAskedFor(g, x, y, width, height);

    /// <summary>A finger or the mouse's button is down on it.</summary>
    private bool IsHeld => screen != null && Choice != null && GameView.GetInstance().CheckTouch(GameView.ID_DRUG_CLICK, screen.ValueOf(Choice) + Index);
}
