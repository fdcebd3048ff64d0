namespace form;

/// <summary>What is pressed and read, each in its one size. What only one screen needs stands in its own file.</summary>
public readonly partial struct Area
{
    /// <summary>Sizes that everything keeps to. A window is so much higher than the place inside it.</summary>
    public const int BUTTON = 22, KEY = 25, ROW = 20, FIGURE = 18, SLIP = 18, TAB = 18, TAB_KEY = 23, GAP = 4, BAR = 7, WINDOW = 35;

    private const int GRADE = 12, CAP = 13, DOT = 9, ARROW = 14, ICON_COLUMNS = 16;

    /// <summary>Grades from F to S, and what is beyond.</summary>
    private static readonly (string Letter, int[] Ramp, int Shade)[] grades_ =
    [
        ("F", Palette.Stone, 1), ("E", Palette.Steel, 1), ("D", Palette.Teal, 2), ("C", Palette.Leaf, 2), ("B", Palette.Indigo, 2), ("A", Palette.Shu, 2),
        ("S", Palette.Amber, 2), ("SS", Palette.Sakura, 1), ("SSS", Palette.Sumi, 1),
    ];

    /// <summary>A row of buttons side by side. Ask the choice which one was pressed.</summary>
    public void Buttons(Choice buttons, params ReadOnlySpan<string> captions)
    {
        buttons.Columns = captions.Length;
        for (int i = 0; i < captions.Length; i++)
        {
            Column(i, captions.Length).Item(buttons, i).Button(captions[i]);
        }
    }

    /// <summary>A wooden button of a choice. It is amber while it is chosen; one that can't be pressed still shows that the keys are there.</summary>
    /// <param name="isNext">Enter and a second tap on the list above press it: it is amber, and names the key.</param>
    public Area Button(string caption, bool enabled = true, int foot = 2, bool isNext = false)
    {
        // While the keys are on the button beside it, Enter presses that one.
        isNext &= screen is not { IsUnasked: true } && (IsChosen || !GameView.ShowsKeys || Choice is not { HasFocus: true });
        var face = Tag(enabled, foot, isNext);
        // While something else is open, the key belongs to that.
        if (isNext && enabled && screen?.Form.Active() != false && KeyCaps.Of(GameView.KEYID_SELECT) is { } key)
        {
            int width = KeyCaps.Width(key);
            KeyCaps.Draw(face.Left(width), key);
            // On a narrow button the caption has what the key leaves.
            face = Letters.Bold.StringWidth(MyFormBase.LT(caption)) + 2 * width > face.Width ? face.Inset(width, 0, 0, 0) : face;
        }
        face.Centred(caption, enabled ? null : Palette.Stone[1], Letters.Bold);
        return Touch();
    }

    /// <summary>The wood of a button, and its face to write on.</summary>
    public Area Tag(bool enabled = true, int foot = 2, bool isNext = false)
    {
        if (Choice is { } choice)
        {
            choice.IsButton = true;
        }
        if (!enabled)
        {
            // Beside what is amber elsewhere on the page its edge alone would be overlooked.
            Hand();
        }
        bool held = enabled && IsHeld;
        int[] ramp = !enabled ? Palette.Stone : held || IsChosen || isNext ? Palette.Amber : Palette.Hinoki;
        return Wood(ramp, enabled && IsHovered || IsPointedAt, held, foot);
    }

    /// <summary>A wooden key with a picture over its word. Who plays by keys sees in the left corner which one presses it.</summary>
    public void PictureButton(in PadKey key, int size, int foot, bool hovered, bool held)
    {
        var face = Wood(key.IsLit || held ? Palette.Amber : Palette.Hinoki, hovered, held, foot);
        var cap = KeyCaps.OfPicture(key.Key);
        int corner = cap == null ? 0 : KeyCaps.Width(cap.Value) + 1;
        face.Top(size).Middle(size, size).At(Math.Max(corner - (width - size) / 2, 0), 1, size, size).Icon(key.Icon);
        if (cap != null)
        {
            KeyCaps.Draw(At(1, 1, corner - 1, CAP), cap.Value);
        }
        new Area(screen, g, x + 1, face.Y + size + 2, width - 2, face.Height - size - 2).Centred(key.Caption, letters: Letters.Bold);
        // Upright the next key begins right there.
        (surface.Desk.IsWide ? this : Inset(0, 4, 5, 0)).Mark(key.IsNew, key.Trouble != null);
    }

    /// <summary>Cloth tabs; the open one is paper and hangs lower.</summary>
    /// <param name="tabWidth">0 shares the whole width.</param>
    public void Tabs(Tabs tabs, int tabWidth, params ReadOnlySpan<string> names)
    {
        for (int i = 0; i < names.Length; i++)
        {
            var tab = tabWidth == 0 ? Column(i, names.Length, 0) : At(i * tabWidth, 0, tabWidth, height);
            tab.Item(tabs, i).Tab(names[i]);
        }
    }

    /// <summary>At the right end, the key that turns tabs where left and right lead through a grid.</summary>
    public void TabKey()
    {
        if (KeyCaps.Of(GameView.KEYID_SPEED) is { } key)
        {
            KeyCaps.Draw(this, key);
        }
    }

    /// <summary>At the right end of a button, the key that presses it while the arrows stay in the list.</summary>
    public void ListKey()
    {
        if (KeyCaps.Of(GameView.KEYID_1) is { } key)
        {
            KeyCaps.Draw(Inset(0, 0, 5, 2), key);
        }
    }

    /// <summary>In the window's heading, arrows to the pages before and after, if there are several, and the key that turns them if the title leaves room.</summary>
    public void Pages(Tabs pages, string title)
    {
        if (pages.Count < 2)
        {
            return;
        }
        var heading = At(0, -24, width, 16);
        heading.Left(ARROW, out heading).Turner(pages, pages.Count, 0);
        heading.Right(ARROW, out heading).Turner(pages, pages.Count, 1);
        if (Letters.Figures.StringWidth(MyFormBase.LT(title)) + 2 * TAB_KEY <= heading.Width)
        {
            heading.TabKey();
        }
    }

    /// <summary>
    /// An arrow to the one before, 0, or after. It counts when it is let go: as soon as another one is there, the arrow leads on from that.
    /// </summary>
    public void Turner(Choice choice, int count, int way) =>
        Item(choice, (choice.Current + (way == 0 ? count - 1 : 1)) % count).Arrow(way).Touch(GameView.ID_UP);

    /// <summary>In the middle, an arrow to the left, 0, or to the right.</summary>
    public Area Arrow(int way)
    {
        AppData.GetInstance().resCom_.DrawSeb(g, x + width / 2, y + height / 2, RESCOM_SEB_SCROLL_ARROW, way);
        return this;
    }

    /// <summary>A tab of a choice.</summary>
    public Area Tab(string name)
    {
        if (IsChosen)
        {
            g.FillRect(x, y, width, height + 2, Palette.Cedar[0]);
            g.FillRect(x + 1, y, width - 2, height + 2, Palette.Cream[4]);
        }
        else
        {
            g.FillRect(x, y, width, height, Palette.Indigo[0]);
            g.FillRect(x + 1, y, width - 2, height - 1, Palette.Indigo[IsHovered ? 3 : 2]);
            g.FillRect(x + 1, y + height - 3, width - 2, 1, Palette.Indigo[4]);
        }
        Inset(2, 0, 2, 2).Centred(name, IsChosen ? Palette.Sumi[0] : Palette.Cream[4], Letters.Bold);
        return Touch();
    }

    /// <summary>The ground of a list's row: it shows what is chosen and what the mouse is on, and can be tapped.</summary>
    public Area Ground()
    {
        bool reads = Choice is { OnlyReads: true }, isLit = reads ? IsPointedAt : IsChosen;
        if (isLit || !reads && IsHovered)
        {
            Inset(0, 0, 0, 1).Fill(isLit ? Palette.Amber[4] : Palette.Hinoki[4]);
        }
        Bottom(1).Fill(isLit ? Palette.Amber[2] : Palette.Cream[2]);
        Touch();
        Hand();
        return Inset(4, 0, 4, 1);
    }

    /// <summary>The keys would press what stands here.</summary>
    public bool IsPointedAt => IsChosen && Choice!.HasFocus && GameView.ShowsKeys;

    /// <summary>The hand left of what is chosen, while the player chooses by keys.</summary>
    public void Hand()
    {
        if (IsPointedAt && !Choice!.OnlyReads)
        {
            screen!.PointAt(x + 2, y + height / 2);
        }
    }

    /// <summary>A row that tells a value: its name, the figure and perhaps a grade.</summary>
    /// <param name="grade">0 F to 8 SSS; -1 for none.</param>
    public void Value(string name, long value, int grade = -1) => Value(name, Figure(value), grade, value < 0);

    public void Value(string name, string value, int grade = -1, bool isLoss = false)
    {
        var row = Top(FIGURE);
        row.Inset(3, 0, 19, 1).Text(name, color: Palette.Sumi[1]).Text(value, Graphics.ANCHOR_RIGHT, isLoss ? Palette.Shu[1] : null, Letters.Figures);
        if (grade >= 0)
        {
            row.At(width - 14, 3, GRADE, GRADE).Grade(grade);
        }
        row.Bottom(1).Fill(Palette.Cream[2]);
    }

    /// <summary>A row that tells an amount of money; red if it is a loss.</summary>
    public void Money(string name, long money) => Value(name, Sum(money), isLoss: money < 0);

    /// <summary>A grade, 0 F to 8 SSS, 12 by 12 at the upper left.</summary>
    public void Grade(int grade)
    {
        var (letter, ramp, shade) = grades_[Math.Clamp(grade, 0, grades_.Length - 1)];
        var box = At(0, 0, GRADE, GRADE);
        box.Plate(ramp[0], ramp[shade]);
        box.At(1, 10, 10, 1).Fill(ramp[1]);
        box.Centred(letter, ramp == Palette.Amber ? Palette.Sumi[0] : Palette.Cream[4], letter.Length > 1 ? Letters.Small : Letters.Bold);
    }

    /// <summary>A slip of paper that tells what a thing is made of. The answer is where its picture goes.</summary>
    public Area Slip(string text)
    {
        Plate(Palette.Hinoki[1], Palette.Hinoki[4]);
        Inset(20, 0, 1, 0).Text(text, letters: Letters.Bold);
        return At(4, (height - 14) / 2, 14, 14);
    }

    /// <summary>What somebody says. The answer is the place inside.</summary>
    /// <param name="tail">How far from the left it points down at him; -1 for nobody.</param>
    public Area Balloon(int tail = -1)
    {
        const int LENGTH = 4;
        Plate(Palette.Indigo[1], Palette.Cream[4]);
        for (int row = 0; row < LENGTH && tail >= 0; row++)
        {
            At(tail - 3 + row, height - 1 + row, 7 - 2 * row, 1).Fill(Palette.Indigo[1]);
            At(tail - 2 + row, height - 1 + row, 5 - 2 * row, 1).Fill(Palette.Cream[4]);
        }
        return Inset(5, 2, 3, 2);
    }

    /// <summary>Soup in a trough, 6 high.</summary>
    /// <param name="percent">0 to 100.</param>
    public void Gauge(int percent, int[]? ramp = null)
    {
        ramp ??= Palette.Amber;
        Top(6).Plate(Palette.Sumi[0], Palette.Sumi[1]);
        int full = (width - 2) * Math.Clamp(percent, 0, 100) / 100;
        g.FillRect(x + 1, y + 1, full, 4, ramp[2]);
        g.FillRect(x + 1, y + 1, full, 1, ramp[3]);
        g.FillRect(x + full, y + 1, 1, 4, ramp[4]);
    }

    /// <summary>A gauge that grows: amber was there, green comes.</summary>
    /// <param name="now">Percent, as <paramref name="then"/>.</param>
    public void Growth(int now, int then)
    {
        var trough = Top(6);
        trough.Plate(Palette.Sumi[0], Palette.Sumi[1]);
        int room = trough.Width - 2, has = room * Math.Clamp(now, 0, 100) / 100, gets = room * Math.Clamp(then, 0, 100) / 100;
        trough.At(1, 1, Math.Max(has, gets), 4).Fill(Palette.Leaf[3]);
        trough.At(1, 1, has, 4).Fill(Palette.Amber[2]);
        trough.At(1, 1, has, 1).Fill(Palette.Amber[3]);
        if (has > 0)
        {
            trough.At(has, 1, 1, 4).Fill(Palette.Amber[4]);
        }
    }

    /// <summary>A level that is set by pressing or dragging along the trough, from 0 at its left end.</summary>
    public void Slider(Choice levels, int count)
    {
        levels.Columns = count;
        var trough = Inset(10, (height - 6) / 2, 28, (height - 6) / 2);
        trough.Gauge(levels.Current * 100 / (count - 1));
        int step = trough.Width / (count - 1);
        for (int i = 0; i < count; i++)
        {
            trough.At(i * step, 8, 1, 3).Fill(Palette.Cream[1]);
            At(10 + i * step - step / 2, 0, step, height).Item(levels, i).Touch(GameView.ID_ENTER);
        }
        var handle = trough.At(levels.Current * step - 5, -5, 11, 16);
        handle.Plate(Palette.Cedar[0], levels.HasFocus && GameView.ShowsKeys ? Palette.Amber[2] : Palette.Cedar[2]);
        handle.At(1, 1, 9, 1).Fill(Palette.Cedar[3]);
        handle.At(3, 5, 5, 1).Fill(Palette.Cedar[0]);
        handle.At(3, 8, 5, 1).Fill(Palette.Cedar[0]);
        Right(20).Number(levels.Current);
    }

    /// <summary>A number between minus and plus.</summary>
    public void Amount(Amount amount)
    {
        var row = Middle(Math.Min(width, 120), BUTTON);
        bool chosen = amount.HasFocus && GameView.ShowsKeys;
        row.Left(28, out row).Item(amount, form.Amount.MINUS).Sign("−", !amount.Stops || amount.Value > amount.Least);
        row.Right(28, out row).Item(amount, form.Amount.PLUS).Sign("＋", !amount.Stops || amount.Value < amount.Most);
        row.Inset(4, 0, 4, 0).Plate(Palette.Cedar[0], chosen ? Palette.Amber[4] : Palette.Cream[4]).Centred(Figure(amount.Value), letters: Letters.Figures);
    }

    /// <summary>On the upper right corner a warning, or else the dot of what is new.</summary>
    public void Mark(bool isNew, bool isTrouble)
    {
        if (isTrouble)
        {
            At(width - 12, -5, 14, 14).Icon(form.Icon.Warning);
        }
        else
        {
            Dot(isNew);
        }
    }

    /// <summary>A red dot on the upper right corner: something new is behind this, until it has been looked at.</summary>
    public void Dot(bool isNew = true)
    {
        if (isNew)
        {
            int left = x + width - 5, top = y - 3;
            Lib.FillCut(g, left, top, DOT, DOT, 2, Palette.Cream[4]);
            Lib.FillCut(g, left + 1, top + 1, DOT - 2, DOT - 2, 2, Palette.Shu[2]);
            g.FillRect(left + 3, top + 2, 2, 1, Palette.Shu[3]);
        }
    }

    /// <summary>A picture in the middle.</summary>
    public Area Picture(ResourceManager set, int animation, int frame = 0)
    {
        var box = set.seb[animation].GetBRect(frame);
        set.DrawSeb(g, x + (width - box.Width) / 2 - box.X, y + (height - box.Height) / 2 - box.Y, animation, frame);
        return this;
    }

    /// <summary>A small picture in the middle: 12, 14, 16 or 20 high, as large as it fits.</summary>
    public Area Icon(Icon icon)
    {
        int room = Math.Min(width, height), size = room >= 20 ? 20 : room >= 16 ? 16 : room >= 14 ? 14 : 12;
        int sheet = size switch { 20 => RESCOM_SEB_ICONS_20, 16 => RESCOM_SEB_ICONS_16, 14 => RESCOM_SEB_ICONS_14, _ => RESCOM_SEB_ICONS_12 };
        IconSheet.Draw(g, AppData.GetInstance().resCom_, sheet, (int)icon % ICON_COLUMNS, (int)icon / ICON_COLUMNS, x + (width - size) / 2, y + (height - size) / 2);
        return this;
    }

    /// <summary>One twice as large as they are made.</summary>
    public void Large(Icon icon)
    {
        Lib.BeginDouble(g, x + width / 2, y + height / 2);
        new Area(null, g, -10, -10, 20, 20).Icon(icon);
        Lib.EndScale(g);
    }

    /// <summary>Somebody who stands at the foot of the area.</summary>
    public void Guest(int guest) =>
        AppData.GetInstance().customerList_[guest].Draw(g, x + width / 2, y + height, RESBODY_SEB_WAIT_DOWN, 0, null);

    /// <summary>How far something is scrolled.</summary>
    internal void ScrollBar(int max, int position, bool isTouched)
    {
        var (top, length) = HandleOf(height, max, position);
        At(2, 0, 3, height).Fill(Palette.Cream[2]);
        int[] ramp = isTouched ? Palette.Amber : Palette.Cedar;
        var thumb = At(0, top, BAR, length);
        thumb.Plate(Palette.Cedar[0], ramp[2]);
        thumb.At(1, 1, 2, length - 2).Fill(ramp[3]);
    }

    /// <summary>Where the handle of such a bar begins, and how long it is.</summary>
    internal static (int Top, int Length) HandleOf(int height, int max, int position)
    {
        int length = Math.Max(height * height / (height + max), 12);
        return ((height - length) * position / max, length);
    }

    /// <summary>A button that changes a number each time it is touched.</summary>
    private void Sign(string sign, bool enabled)
    {
        (this with { Choice = null }).Tag(enabled).Centred(sign, enabled ? null : Palette.Stone[1], Letters.Figures);
        if (!screen!.IsBehind)
        {
            GameView.GetInstance().AddTouch(g, GameView.ID_UP, x, y, width, height, screen.ValueOf(Choice!) + Index);
        }
    }
}
