namespace form;

/// <summary>What the next new game could begin with, before it is packed for medals.</summary>
internal sealed class NextGameScreen(MedalItem offer) : Screen
{
    private const int ROW = 18, NOTES = 54;

    /// <summary>What goes along, as <see cref="AppData.SaveNextGame"/> keeps it.</summary>
    private static readonly (Icon Icon, string Name)[] contents_ =
    [
        (Icon.Medal, "メダル"), (Icon.CookingPot, "厨房機材"), (Icon.Flour, "麺素材"), (Icon.Bone, "スープ素材"), (Icon.Naruto, "トッピング"),
        (Icon.Dumplings, "サイドメニュー"), (Icon.Gift, "アイテム"), (Icon.Dice, "すごろくカード"), (Icon.Truck, "車のパーツ"), (Icon.Person, "アバター"),
        (Icon.Lantern, "タイムテーブル"), (Icon.Trophy, "コンテストの成績"), (Icon.Sparkle, "スキル"), (Icon.Scroll, "これまでのレシピ"), (Icon.Cook, "これまでの店員"),
    ];

    private readonly Choice pack_ = new();
    private string price_ = "";

    protected override void Begin() => price_ = LT("メダル<0>枚でつつむ", offer.GetPrice());

    protected override void Update()
    {
        pack_.Move(1);
        if (pack_.IsPressed)
        {
            Form.result_ = 0;
            Close();
        }
        else if (Back)
        {
            Close();
        }
    }

    protected override void Draw(Graphics g)
    {
        var page = Window(g, offer.name_);
        page.Bottom(Area.BUTTON, out page).Item(pack_, 0).Button(price_);
        var notes = page.Bottom(NOTES, out page).Inset(2, 4, 0, 0);
        notes.Top(13, out notes).Text("旅も「はじめから」も、ただで包みます。", color: Palette.Shu[1]);
        notes.Lines("まだ買っていない、過去のレシピと<br>過去の店員は、入れかわります。", color: Palette.Shu[1], space: 3);
        page.Top(15, out page).Text("つぎの新しいゲームへもっていくもの", color: Palette.Sumi[1]);
        page = page.Paper().Inset(3, 1, 1, 1);
        for (int i = 0; i < contents_.Length; i++)
        {
            var (icon, name) = contents_[i];
            var place = page.Cell(i, 2, (contents_.Length + 1) / 2, 0);
            place.Left(ROW, out place).Icon(icon);
            place.Inset(3, 0, 0, 0).Text(name);
        }
    }
}
