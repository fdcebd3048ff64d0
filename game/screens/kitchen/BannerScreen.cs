namespace form;

/// <summary>Between two kitchens a noren falls and tells which one comes next, or rises and shows it.</summary>
internal sealed class BannerScreen : Screen
{
    private const int FALL = 8, STAYS = 14, FLAPS = 5, SLIT = 60, SIGN = 34, CREST = 156;

    /// <summary>By the constants of the scene change.</summary>
    private static readonly Dictionary<int, (string Name, int Crest)> kitchens_ = new()
    {
        [SubForm.SCENE_CHANGE_MODE_NOODLES] = ("製麺", 0), [SubForm.SCENE_CHANGE_MODE_SOUP] = ("スープ作り", 1),
        [SubForm.SCENE_CHANGE_MODE_RAMEN] = ("ラーメン製作", 2), [SubForm.SCENE_CHANGE_MODE_TOPPING] = ("トッピング", 3),
    };

    private readonly int kitchen_;

    /// <summary>It covers what was; else it uncovers what comes.</summary>
    private readonly bool falls_;

    private int frame_;

    /// <param name="kitchen">One of the constants of the scene change.</param>
    public BannerScreen(int kitchen = 0, bool falls = false) : base(SubForm.TYPE_SCENE_CHANGE) => (kitchen_, falls_, RightKey) = (kitchen, falls, AppData.SOFT_NONE);

    internal override bool IsScene => true;

    protected override void Announce() => Hub.PlaySe(RESSND_SE_SASAXTU);

    protected override void Update()
    {
        if (++frame_ > FALL + (falls_ ? STAYS : 0) || Enter)
        {
            Close();
        }
    }

    protected override void Draw(Graphics g)
    {
        var view = View(g);
        int away = falls_ ? Math.Max(FALL - frame_, 0) : Math.Min(frame_, FALL), up = view.Height * away * away / (FALL * FALL);
        var cloth = view.At(0, -up, view.Width, view.Height);
        cloth.Fill(Palette.Indigo[2]);
        cloth.Top(6).Fill(Palette.Cedar[2]);
        cloth.At(0, 1, cloth.Width, 1).Fill(Palette.Cedar[4]);
        cloth.At(0, cloth.Height - 12, cloth.Width, 2).Fill(Palette.Indigo[4]);
        cloth.Bottom(3).Fill(Palette.Indigo[1]);
        for (int flap = 1; flap < FLAPS; flap++)
        {
            // The slits open a little while the cloth moves.
            int x = flap * cloth.Width / FLAPS, open = 1 + away / 2;
            cloth.At(x - open / 2, SLIT, open, cloth.Height - SLIT).Fill(Palette.Indigo[0]);
        }
        if (kitchens_.TryGetValue(kitchen_, out var kitchen))
        {
            // The crest swings while the cloth comes to rest.
            int late = frame_ - FALL, swing = falls_ && late is > 0 and < STAYS ? (int)(Lib.Sin(60 * late) * (STAYS - late) / 2) : 0;
            var sewn = cloth.Middle(CREST, CREST + SIGN);
            Hub.resWindow_.DrawSeb(g, sewn.X + CREST / 2 + swing, sewn.Y + CREST / 2, RESWINDOW_CRESTS, kitchen.Crest);
            var sign = sewn.Bottom(SIGN).Inset(0, 4, 0, 0);
            sign.Plate(Palette.Indigo[0], Palette.Cream[4]);
            sign.Inset(2).Bottom(2).Fill(Palette.Amber[2]);
            sign.Centred(kitchen.Name, letters: Letters.Figures);
        }
    }
}
