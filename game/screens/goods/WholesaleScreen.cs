namespace form;

/// <summary>The wholesaler's stall: ready-made noodles and soups, to cook with them at once.</summary>
/// <param name="first">0 opens at the noodles, 1 at the soups.</param>
internal sealed class WholesaleScreen(int first = 0) : StallScreen(SubForm.TYPE_INSTANT_NOODLES_SHOP, first)
{
    private const int NOODLES = 0;

    /// <summary>How well noodles and soup go together, from badly to perfectly.</summary>
    private static readonly string[] matches_ = ["×", "△", "○", "◎"];

    protected override int? Lesson => FixEvent.EV_WHOLESALER_GREETING;

    protected override (int Sign, int Awning) Front => (0, 1);

    protected override int Keeper => RESSTALL_KEEPER;

    protected override string Patter => "まとめ買い、どうぞ";

    protected override string Title => "卸問屋";

    protected override StallTab[] ListTabs() => [new("麺", Hub.instandNoodlesList_), new("スープ", Hub.instantSoupList_)];

    protected override Trade BeginTrade(bool sells) => new Wholesale(sells);

    protected override string TellEmpty(int tab, bool sells) => tab == NOODLES ? "売れる麺がありません" : "売れるスープがありません";

    protected override void DrawPiece(Graphics g, int x, int y, BaseDataExt good)
    {
        var (picture, frame) = LookOf(good, false);
        Pictures.DrawSeb(g, x, y, picture, frame);
    }

    private static (int Picture, int Frame) LookOf(BaseDataExt good, bool isNear) => good switch
    {
        InstantNoodles noodles => (isNear ? RESSTALL_LARGE_NOODLES : RESSTALL_NOODLES, 5 * noodles.shapeType_ + noodles.thickType_),
        InstantSoup soup => (isNear ? RESSTALL_LARGE_CAN : RESSTALL_CAN, soup.GetFeatureIndex()),
        _ => default,
    };

    protected override void DrawDish(Area dish, Area note, BaseDataExt good)
    {
        var (picture, frame) = LookOf(good, true);
        Pictures.DrawSeb(dish.G, dish.X + dish.Width / 2, dish.Y + dish.Height / 2, picture, frame);
        if (good is InstantNoodles noodles)
        {
            note.Top(13, out note).Text("合うスープ", color: Palette.Cedar[1]);
            for (int soup = 0; soup < SoupRecipe.MAIN_PARAM_TYPES.Length; soup++)
            {
                var cell = note.Column(soup, SoupRecipe.MAIN_PARAM_TYPES.Length, 2);
                cell.Top(14, out cell).Icon(SoupIcons.Of(soup));
                cell.Centred(matches_[Compati.GetCompatiInstant(noodles, soup)], letters: Letters.Bold);
            }
        }
        else
        {
            note.Top(13, out note).Text("スープの種類", color: Palette.Cedar[1]);
            note.Text(SoupRecipe.PARAM_BASE_NAMES[((InstantSoup)good).GetFeatureIndex()], letters: Letters.Figures);
        }
    }

    protected override void DrawValues(Area place, BaseDataExt good)
    {
        if (good is InstantNoodles noodles)
        {
            var row = place.Top(FigureHeight, out place);
            row.Column(0, 2).Value("風味", noodles.flavor_);
            row.Column(1, 2).Value("コシ", noodles.texture_);
            row = place.Top(FigureHeight, out place);
            row.Column(0, 2).Value("太さ", noodles.GetParamThickStr());
            row.Column(1, 2).Value("形状", noodles.GetParamShapeStr());
            place.Top(FigureHeight).Value("ゆで時間", noodles.GetBoilTime());
        }
        else if (good is InstantSoup soup)
        {
            for (int i = 0; i < SoupRecipe.PARAM_BASE_NAMES.Length; i++)
            {
                place = DrawTaste(place, i, soup.param_[i]);
            }
        }
    }
}
