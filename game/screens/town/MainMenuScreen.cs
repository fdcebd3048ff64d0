namespace form;

/// <summary>
/// The main menu: a curtain of five flaps over the town, each with its tags. Upright there is room for one of them; the others hang below it.
/// </summary>
internal sealed class MainMenuScreen : Screen
{
    /// <summary>What its five flaps take of a wide view.</summary>
    internal const int WIDTH = 5 * FLAP_STEP;

    private const int FLAP = 76, FLAP_STEP = 79, HEAD = 34, TAG = 19, TAG_STEP = 21, HEM = 14, TOP = 25;

    private const int LARGE_TAG = 31, SMALL_FLAP = 37, ROD = 4;

    /// <summary>Repaints in which a flap falls, and how much later the next one begins. It falls on behind what was opened meanwhile.</summary>
    private const int FALL = 3, LATER = 1;

    private static readonly int[] fall_ = [-200, -70, 3, 0];

    /// <summary>The flap that the menu opens on again.</summary>
    private static int last_ = 2;

    private readonly Choice names_ = new(MenuFlap.All.Length) { OnlyChooses = true };
    private readonly Choice[] tags_ = [.. MenuFlap.All.Select(_ => new Choice { IsQuiet = true })];
    private readonly Tag[][] rows_ = new Tag[MenuFlap.All.Length][];

    private int open_;
    private bool hasKey_;

    /// <summary>A row as it stands while the menu is open.</summary>
    /// <param name="Bonus">What is better there today, or empty.</param>
    private sealed record Tag(MenuRow Row, string Label, bool IsOpen, bool IsNew, bool IsKey, string Count, string Bonus);

    public MainMenuScreen() : base(SubForm.TYPE_MAIN_MENU) => LeftKey = AppData.SOFT_SAVE;

    /// <summary>Whoever speaks answers a press on a closed row.</summary>
    internal bool Answers { get; private set; }

    /// <summary>Upright the small flaps hang there.</summary>
    internal override bool TellsNews => IsWide;

    protected override void Begin()
    {
        ReadRows();
        for (int i = 0; i < tags_.Length; i++)
        {
            tags_[i].Current = Math.Max(Array.FindIndex(rows_[i], static tag => tag.IsOpen), 0);
        }
        (open_, Focus) = (last_, tags_[last_]);
    }

    protected override void End() => last_ = open_;

    protected override void Update()
    {
        Answers = false;
        // All flaps hang by then, so that the key can be seen.
        if (hasKey_ && Form.update_ > FALL + LATER * MenuFlap.All.Length && TellFirst(FixEvent.EV_FIND_KEY_QUEST))
        {
            return;
        }
        names_.Move(MenuFlap.All.Length);
        for (int i = 0; i < tags_.Length; i++)
        {
            tags_[i].Columns = IsWide ? 1 : 2;
            tags_[i].Move(rows_[i].Length);
        }
        TurnFlap();
        if (Back)
        {
            Close();
        }
        else if (PressedSoft(AppData.SOFT_SAVE))
        {
            Close();
            Show(new SaveScreen());
        }
        else if (tags_[open_] is { IsPressed: true } tags)
        {
            Choose(rows_[open_][tags.Current].Row);
        }
    }

    /// <summary>The open flap is the one that has the keys; the keys 1 to 5 and, upright, the small flaps open another.</summary>
    private void TurnFlap()
    {
        for (int i = 0; i < tags_.Length; i++)
        {
            if (Focus == tags_[i])
            {
                open_ = i;
            }
        }
        if (Focus == names_)
        {
            open_ = names_.Current;
        }
        // A flap that isn't drawn yet doesn't have the keys before the next repaint.
        for (int i = 0; i < tags_.Length; i++)
        {
            if (Pressed(Canvas.KEY_1 << i))
            {
                (open_, Focus) = (i, tags_[i]);
            }
        }
        names_.Current = open_;
    }

    private void Choose(MenuRow row)
    {
        if (row.IsAboutToOpen)
        {
            FixEvent.TeachNow(row.Flag);
            Close();
            return;
        }
        if (!row.IsOpen)
        {
            Hub.PlaySe(RESSND_SE_MISS);
            Answers = true;
            var events = Hub.eventList_;
            events[events[FixEvent.EV_NOT_FIND_MENU].CheckEvent() ? FixEvent.EV_LOCK_MENU : FixEvent.EV_NOT_FIND_MENU].ExeEvent();
            return;
        }
        if (row.Deed != null)
        {
            ZanvoService.Count(row.Deed);
        }
        var screen = row.Open();
        if (row.LeavesMenu)
        {
            Close();
            Show(screen);
        }
        else if (screen is SubForm { type_: SubForm.TYPE_DIALOG })
        {
            // The only question that the menu asks.
            Ask(screen, () => Show(LeavingScreen.ToTitle()));
        }
        else
        {
            Show(screen, _ => ReadRows());
        }
    }

    private void ReadRows()
    {
        for (int i = 0; i < rows_.Length; i++)
        {
            rows_[i] = [.. MenuFlap.All[i].Rows.Where(row => row.IsListed()).Select(Read)];
        }
        hasKey_ = rows_.Any(static tags => Array.Exists(tags, static tag => tag.IsKey));
    }

    private static Tag Read(MenuRow row) => row.IsOpen || row.IsAboutToOpen
        ? new(row, row.Label, true, row.IsNew(), row.IsKey(), row.Count() is > 0 and var count ? Area.Figure(count) : "", GetBonus(row))
        : new(row, GetHint(row), false, false, false, "", "");

    private static string GetBonus(MenuRow row) =>
        Hub.player_.weeklyBonusList_.FirstOrDefault(bonus => row.Bonuses.Contains(bonus.type_)) is { } today ? LT(today.informationText_).Split("<br>")[^1] : "";

    /// <summary>What opens a row that is still closed.</summary>
    private static string GetHint(MenuRow row)
    {
        if (row.Flag < 0 || FixEvent.GetAwaited(row.Flag) is not var (kind, value, missing))
        {
            return row.Flag >= 0 && FixEvent.IsOnItsWay(row.Flag) ? "もうすぐ" : "？？？";
        }
        return kind switch
        {
            FixEvent.TERM_REGION_REGULAR => LT("最初の常連"),
            FixEvent.TERM_GUEST_NUM => missing == 1 ? LT("あと1人") : LT("あと<0>人", (int)missing),
            _ => LT("ランク<0>", value),
        };
    }

    protected override void Draw(Graphics g)
    {
        var view = View(g);
        if (IsWide)
        {
            DarkenTown(view, 70);
            for (int i = 0; i < rows_.Length; i++)
            {
                int late = fall_[Math.Clamp(Form.draw_ - LATER * i, 0, FALL)];
                DrawFlap(view.At(4 + FLAP_STEP * i, TOP + late, FLAP, HEAD + TAG_STEP * rows_[i].Length + HEM), i);
            }
            if (!Form.Active())
            {
                DarkenTown(view, 90);
            }
        }
        else if (Form.Active())
        {
            DrawUpright(Desk(g));
        }
    }

    /// <summary>All between the cloth and the keys.</summary>
    private static void DarkenTown(Area view, int alpha) =>
        Lib.FillAlpha(view.G, true, Palette.Indigo[1], 0, TOP, view.Width, view.Height - TOP - surface.Desk.KEYS_HEIGHT, alpha);

    private void DrawFlap(Area flap, int index)
    {
        Hang(flap);
        var name = flap.Inset(4, 4, 2, 0).Top(HEAD - 8);
        name.Left(22, out name).Icon(MenuFlap.All[index].Icon);
        name.Inset(3, 0, 0, 0).Text(MenuFlap.All[index].Name, color: index == open_ ? Palette.Amber[3] : Palette.Cream[4], letters: Letters.Figures);
        for (int i = 0; i < rows_[index].Length; i++)
        {
            DrawTag(flap.At(4, HEAD + TAG_STEP * i, FLAP - 8, TAG).Item(tags_[index], i), rows_[index][i], Graphics.ANCHOR_LEFT);
        }
    }

    private void DrawUpright(Area desk)
    {
        int late = fall_[Math.Min(Form.draw_, FALL)];
        var names = desk.Bottom(SMALL_FLAP, out var flap);
        Lib.FillAlpha(desk.G, true, Palette.Indigo[1], flap.X, flap.Y, flap.Width, flap.Height, 70);
        // It is as long as what hangs on it, and the town goes on below.
        int length = HEAD + (rows_[open_].Length + 1) / 2 * (LARGE_TAG + 3) + HEM;
        flap = flap.At(0, late, flap.Width, Math.Min(length, flap.Height - ROD));
        Hang(flap);
        string name = LT(MenuFlap.All[open_].Name);
        var head = flap.Top(HEAD).Middle(24 + Letters.Figures.StringWidth(name), 22);
        head.Left(24, out head).Icon(MenuFlap.All[open_].Icon);
        head.Text(name, color: Palette.Amber[3], letters: Letters.Figures);
        var tags = flap.Inset(6, HEAD, 6, 0);
        for (int i = 0; i < rows_[open_].Length; i++)
        {
            var place = tags.At(i % 2 * (tags.Width + Area.GAP) / 2, i / 2 * (LARGE_TAG + 3), (tags.Width - Area.GAP) / 2, LARGE_TAG);
            DrawTag(place.Item(tags_[open_], i), rows_[open_][i], Graphics.ANCHOR_CENTER);
        }
        names.At(0, -ROD, names.Width, ROD).Fill(Palette.Cedar[1]);
        names.Fill(Palette.Indigo[0]);
        for (int i = 0; i < rows_.Length; i++)
        {
            DrawSmallFlap(names.Column(i, rows_.Length, 2).Item(names_, i), i);
        }
    }

    private static void DrawTag(Area place, Tag tag, int align)
    {
        var face = place.Tag(tag.IsOpen);
        int? ink = tag.IsOpen ? null : Palette.Stone[1];
        if (!tag.IsOpen)
        {
            face.Left(13, out face).Icon(Icon.Lock);
        }
        face.Text(tag.Label, align, ink, Letters.Bold);
        if (tag.IsKey)
        {
            face.Right(14, out _).Icon(Icon.Key);
        }
        else if (tag.Count != "")
        {
            face.Text(tag.Count, Graphics.ANCHOR_RIGHT, Palette.Amber[0], Letters.Bold);
        }
        if (tag.Bonus != "")
        {
            // Left of the number.
            face.Inset(0, 0, tag.IsKey ? 14 : Letters.Bold.StringWidth(tag.Count) + 2, 0).Right(12).Icon(Icon.Gift);
        }
        place.Dot(tag.IsNew);
        place.Touch(tip: tag.Bonus);
    }

    private void DrawSmallFlap(Area place, int index)
    {
        Hang(place);
        if (index == open_)
        {
            place.Inset(1, 0, 1, 3).Fill(Palette.Indigo[1]);
        }
        if (place.IsPointedAt)
        {
            place.Outline(Palette.Amber[3]);
        }
        place.Top(21).Icon(MenuFlap.All[index].Icon);
        place.Inset(1, 20, 1, 4).Centred(MenuFlap.All[index].Name, index == open_ ? Palette.Amber[3] : Palette.Cream[4], Letters.Small);
        place.Inset(0, 0, 3, 0).Dot(Array.Exists(rows_[index], static tag => tag.IsNew));
        place.Touch();
    }

    /// <summary>Cloth that hangs alone, with a line at its sides.</summary>
    private static void Hang(Area flap)
    {
        flap.Fill(Palette.Indigo[0]);
        flap.Inset(1, 0, 1, 1).Fill(Palette.Indigo[2]);
        flap.At(1, flap.Height - 3, flap.Width - 2, 1).Fill(Palette.Indigo[4]);
    }
}
