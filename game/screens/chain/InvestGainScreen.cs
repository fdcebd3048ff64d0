#nullable enable
namespace form;

/// <summary>What a supported town gives back: somebody new walks in, or goods and buildings are shown. Four onlookers come running.</summary>
/// <param name="kind">One of the constants SCR_* of <see cref="InvestBuild"/>.</param>
internal sealed class InvestGainScreen : Screen
{
    private const int ARRIVES = 20, WALKS = 15, SAYS = 30, STREET_WIDTH = 180, STREET_HEIGHT = 80, MIDDLE = 90, GROUND = 74, WORDS = 56;

    /// <summary>Where the onlookers come from, and where they stop.</summary>
    private static readonly (int From, int To)[] onlookers_ = [(0, 13), (0, 35), (201, 145), (201, 167)];

    private readonly int kind_, index_;
    private readonly Choice next_ = new();
    private readonly ResourceManager pictures_ = new($"img_{SubForm.EVENT_HAPPY:00}.inf", $"seb_{SubForm.EVENT_HAPPY:00}.inf");
    private string text_ = "";
    private int frame_;

    public InvestGainScreen(int kind = InvestBuild.SCR_CUSTOMER, int index = 0) : base(SubForm.TYPE_INVEST_END_GET_EVENT)
    {
        (kind_, index_) = (kind, index);
        RightKey = AppData.SOFT_NONE;
    }

    private Customer Guest => Hub.customerList_[index_];

    /// <summary>What comes, if it is no guest.</summary>
    private BaseDataExt Goods => kind_ switch
    {
        InvestBuild.SCR_TOPPING => Hub.toppingList_[index_], InvestBuild.SCR_SOUP => Hub.soupMaterialList_[index_],
        InvestBuild.SCR_NOODLES => Hub.noodlesMaterialList_[index_], _ => Hub.chipModelList_[index_],
    };

    protected override void Begin()
    {
        pictures_.Load(1, AppData.RES_EVENT, 0);
        string text = kind_ switch
        {
            InvestBuild.SCR_CUSTOMER => "<co=25,25,255><0></co>が<br>来店するようになりました",
            InvestBuild.SCR_MAP_CHIP => "<co=255,25,25>施設</co><br><co=25,25,255><0></co>が<br>建築可能になりました",
            InvestBuild.SCR_LIMIT_CHIP => "<co=255,25,25>施設</co><br><co=25,25,255><0></co>を<br>手に入れました",
            InvestBuild.SCR_TOPPING => "<co=255,25,25>トッピング</co><br><co=25,25,255><0></co><br>を入荷しました",
            InvestBuild.SCR_SOUP => "<co=255,25,25>スープ材料</co><br><co=25,25,255><0></co><br>を入荷しました",
            _ => "<co=255,25,25>麺材料</co><br><co=25,25,255><0></co><br>を入荷しました",
        };
        text_ = LT(text, LT(kind_ == InvestBuild.SCR_CUSTOMER ? Guest.name_ : Goods.GetName()));
        Hub.PlayJingle(RESSND_SE_YOROKOBI);
    }

    protected override void End() => pictures_.Dispose();

    protected override void Update()
    {
        next_.Move(1);
        frame_++;
        if (!next_.IsPressed && !Back)
        {
            return;
        }
        if (frame_ < SAYS)
        {
            frame_ = SAYS;
        }
        else
        {
            Close();
        }
    }

    protected override void Draw(Graphics g)
    {
        var page = Box(g, "イベント", 222, STREET_HEIGHT + WORDS + 2 * Area.BUTTON + 24);
        DrawStreet(page.Top(STREET_HEIGHT, out page).Middle(STREET_WIDTH, STREET_HEIGHT));
        var button = page.Bottom(Area.BUTTON, out page);
        if (frame_ >= ARRIVES)
        {
            page.CentredLines(text_);
        }
        button.Middle(104, Area.BUTTON).Item(next_, 0).Button("了解");
    }

    private void DrawStreet(Area street)
    {
        var g = street.G;
        pictures_.DrawSeb(g, street.X, street.Y, RESEVENT_SEB_BACK);
        g.PushClip(street.X, street.Y, street.Width, street.Height);
        for (int i = 0; i < onlookers_.Length; i++)
        {
            int frame = frame_ < SAYS ? 0 : (frame_ + (i is 1 or 2 ? 10 : 0)) % pictures_.seb[RESEVENT_SEB_MINI_CHAR].Length;
            pictures_.DrawSeb(g, street.X + Graph.Easing(onlookers_[i].From, onlookers_[i].To, ARRIVES, frame_, 80), street.Y + GROUND, RESEVENT_SEB_MINI_CHAR, frame);
        }
        if (kind_ == InvestBuild.SCR_CUSTOMER)
        {
            int x = Graph.Easing(0, MIDDLE, WALKS, frame_, 100), y = Graph.Easing(GROUND, GROUND - 11, WALKS, frame_ - WALKS, 100);
            Guest.Draw(g, street.X + x, street.Y + y, frame_ < SAYS ? RESBODY_SEB_WALK_UP + 1 : RESBODY_SEB_WAIT_DOWN, frame_ < SAYS ? frame_ / 2 % 4 : 0, null);
            if (frame_ >= SAYS)
            {
                street.At(MIDDLE - 30, 4, 60, 16).Plate(Palette.Cedar[0], Palette.Cream[4]).Centred("たのしみ!", Palette.Indigo[1], Letters.Bold);
            }
        }
        else
        {
            DrawGoods(street.At(MIDDLE - 28, 14 + Graph.Easing(-STREET_HEIGHT, 0, ARRIVES, frame_, 80), 56, 52));
        }
        g.PopClip();
    }

    private void DrawGoods(Area plate)
    {
        plate.Plate(Palette.Cedar[0], Palette.Cream[4]);
        if (Goods is ChipModel building)
        {
            building.DrawCenter(plate.G, plate.X, plate.Y, plate.Width, plate.Height);
        }
        else
        {
            Goods.DrawCenter(plate.G, plate.X, plate.Y, plate.Width, plate.Height);
        }
    }
}
