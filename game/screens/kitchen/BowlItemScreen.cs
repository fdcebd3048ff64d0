namespace form;

/// <summary>An item that changes a bowl is used on it, several at once if the player likes.</summary>
internal sealed class BowlItemScreen : Screen
{
    private const int LINES = 5, SPACE = 3;

    /// <summary>Repaints in which the change flashes up.</summary>
    private const int FLASH = 22;

    private readonly Tabs pages_ = new();
    private readonly Amount number_ = new();
    private readonly Choice buttons_ = new() { IsQuiet = true };
    private BowlPortrait portrait_ = null!;
    private FigureRow[] figures_ = [];
    private string name_ = "", change_ = "", result_ = "";

    private readonly List<RamenEntry> list_;

    /// <summary>How many can be used, and the repaints since some were, which count up.</summary>
    private int most_, since_ = FLASH;

    /// <summary>Nothing more can come of them here, and none is used up.</summary>
    private bool isInVain_;

    public BowlItemScreen(List<RamenEntry> list, int first, ItemData item) : base(SubForm.TYPE_USE_RAMEN_ITEM)
    {
        (list_, Item, pages_.Current) = (list, item, first);
        LeftKey = AppData.SOFT_SKILL;
    }

    private ItemData Item { get; }

    private RamenRecipe Bowl => list_[pages_.Current].Recipe;

    protected override void Begin()
    {
        portrait_ = new();
        Focus = number_;
        Read();
    }

    protected override void End() => portrait_.Dispose();

    private void Read()
    {
        Form.focus_ = pages_.Current;
        portrait_.Show(Bowl, null);
        figures_ = FigureRow.Of(Bowl, true);
        most_ = Math.Min(Item.GetNum(), Item.GetMostOnRamen(Bowl));
        isInVain_ = most_ > 0 && !Item.Changes(Bowl);
        name_ = isInVain_ ? LT("これ以上は変わりません") : LT("<0> 残り<1>", $"{LT(Item.GetName())}\t{Item.GetNum()}");
    }

    protected override void Update()
    {
        if (pages_.Turn(list_.Count))
        {
            (change_, result_) = ("", "");
            Read();
        }
        number_.Move(most_);
        buttons_.Move(1);
        if (buttons_.IsPressed || number_.IsPressed)
        {
            Use();
        }
        else if (PressedSoft(AppData.SOFT_SKILL))
        {
            Show(new BowlSkillsScreen([.. list_.Select(entry => entry.Recipe)], pages_.Current), skills =>
            {
                pages_.Current = skills.focus_;
                Read();
            });
        }
        else if (Back)
        {
            Close();
        }
    }

    /// <summary>With the last one the screen has done its work: the next press closes it.</summary>
    private void Use()
    {
        if (Item.GetNum() == 0)
        {
            Close();
            return;
        }
        if (isInVain_)
        {
            Hub.PlaySe(RESSND_SE_MISS);
            return;
        }
        int change = Item.UseOnRamen(Bowl, number_.Value);
        change_ = change == 0 ? "" : change > 0 ? $"+{change}" : $"−{-change}";
        result_ = change == 0 ? "効果がなかった…" : "";
        since_ = 0;
        Hub.PlaySe(change == 0 ? RESSND_SE_PARAM_DOWN : RESSND_SE_KIRAN);
        Read();
    }

    protected override void Draw(Graphics g)
    {
        var page = Window(g, Bowl.name_);
        page.Pages(pages_, Bowl.name_);
        page.Bottom(Area.BUTTON, out page).Item(buttons_, 0).Button(Item.GetNum() > 0 ? "使用する" : "閉じる", !isInVain_);
        page.Bottom(Area.BUTTON + 2 * SPACE, out page).Inset(0, SPACE, 0, SPACE).Amount(number_);
        var label = page.Bottom(24, out page);
        Item.DrawIcon(g, label.X + 2, label.Y);
        label.Inset(28, 0, 2, 0).Text(result_ != "" ? result_ : name_, letters: Letters.Bold, color: result_ != "" || isInVain_ ? Palette.Shu[1] : null);
        var sheet = page.Bottom(LINES * Area.FIGURE, out page);
        FigureRow.Draw(sheet, figures_, Item.GetRamenItemType(), change_);
        portrait_.Draw(page.Inset(0, 0, 0, SPACE), Form.loopCounter_);
        if (change_ != "" && since_++ < FLASH)
        {
            Hub.DrawEffect(g, sheet.X + sheet.Width / 2, sheet.Y + sheet.Height / 2, RESEFFECT_SEB_GET_EFFECT, since_);
        }
    }
}
