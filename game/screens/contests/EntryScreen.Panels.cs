namespace form;

/// <summary>The three sheets below the table: who cooks, what, and what it takes.</summary>
internal sealed partial class EntryScreen
{
    private const int PANEL = 142, HELPER = 27, HELPERS = 3, VALUE = 17;

    /// <summary>A narrower view has no room for a sheet as wide as the desk: then all three end above the soft keys, and begin higher.</summary>
    private const int ROOMY = 560, NARROW_START = 164, HIGHER = 16;

    protected override void Draw(Graphics g)
    {
        if (bowl_ == null)
        {
            return;
        }
        var view = View(g).Waves();
        if (IsWide)
        {
            bool isRoomy = view.Width >= ROOMY;
            int height = PANEL + (isRoomy ? 0 : HIGHER), keys = surface.Desk.KEYS_HEIGHT - 2;
            DrawTable(view.Inset(0, 0, 0, height + 6));
            var panels = view.Bottom(height + 4).Inset(8, 0, 0, 4);
            // The soft keys lie below the last one.
            DrawStart(panels.Right(isRoomy ? surface.Desk.WIDTH : NARROW_START, out panels).Inset(4, 0, 8, keys).Window("出場"));
            panels = panels.Inset(0, 0, 0, isRoomy ? 0 : keys);
            DrawTeam(panels.Column(0, 2).Window("チーム"));
            DrawBowl(panels.Column(1, 2).Window(bowl_.name_));
            Dim(view);
        }
        else
        {
            DrawUpright(view);
        }
    }

    private void DrawTeam(Area page)
    {
        page.Bottom(Area.BUTTON, out page).Item(buttons_, TEAM).Button("出場店員", isNext: !hasTeam_);
        page = page.Inset(0, 0, 0, 3);
        foreach (var row in page.Rows(helpers_, Math.Min(HELPER, page.Height / HELPERS), empty: "出場する店員をえらんでください"))
        {
            var helper = team_[row.Index];
            row.Touch().Hand();
            var line = row.Inset(2, 0, 2, 1);
            row.Bottom(1).Fill(Palette.Cream[2]);
            var place = line.Left(20, out line);
            if (helper.IsLost)
            {
                place.Icon(Icon.Warning);
            }
            else
            {
                helper.Clerk?.DrawHead(place.G, place.X + 9, place.Y + place.Height - 3);
            }
            line.Right(helper.Gain == "" ? 0 : 38, out line).Text(helper.Gain, Graphics.ANCHOR_RIGHT, letters: Letters.Figures);
            line.Top(line.Height / 2, out line).Text(helper.Name, letters: Letters.Bold);
            line.Text(helper.Skill, color: Palette.Sumi[1], letters: Letters.Small);
        }
    }

    /// <summary>The bowl's values; pins show what is wished.</summary>
    private void DrawBowl(Area page)
    {
        page.Bottom(Area.BUTTON, out page).Item(buttons_, BOWL).Button("メニュー変更");
        var note = page.Bottom(12, out page);
        int height = Math.Min(VALUE, page.Height / RamenRecipe.PARAM_LIST.Length);
        for (int value = 0; value < RamenRecipe.PARAM_LIST.Length; value++)
        {
            DrawValue(page.Top(height, out page), value);
        }
        if (Array.Exists(wishes_, wish => wish > 0))
        {
            // Below the gauges, if the words have room there.
            const string words = "審査員の好み";
            note = note.Inset(Math.Min(62, note.Width - 8 - Letters.Small.StringWidth(LT(words))), 0, 0, 0);
            pictures_!.DrawSeb(note.G, note.X, note.Y + 3, RESENTRY_PIN, 1);
            note.Inset(8, 0, 0, 0).Text(words, color: Palette.Sumi[2], letters: Letters.Small);
        }
    }

    private void DrawValue(Area row, int value)
    {
        int has = values_[value], wish = wishes_[value];
        row.Left(17, out row).Picture(Hub.resWindow_, RESWINDOW_SEB_RA_MEN_STATE_ICON, value);
        row.Left(45, out row).Text(RamenRecipe.PARAM_LIST[value]);
        row.Right(36, out row).Number(has);
        var gauge = row.Inset(2, 6, 4, 0);
        gauge.Gauge(has * 100 / scale_, has >= wish ? Palette.Leaf : Palette.Amber);
        if (wish > 0)
        {
            pictures_!.DrawSeb(row.G, gauge.X + 1 + (gauge.Width - 2) * wish / scale_, row.Y, RESENTRY_PIN);
        }
    }

    private void DrawStart(Area page)
    {
        DrawStartButton(page.Bottom(CanCharge ? 24 : 36, out page).Item(buttons_, START));
        DrawChances(page);
    }

    private void DrawChances(Area page)
    {
        var chances = page.Top(17, out page);
        chances.Text("オススメ度");
        for (int star = 0; star < EventEntry.GRADE_MAX; star++)
        {
            pictures_!.DrawSeb(page.G, chances.X + chances.Width - 48 + 19 * star, chances.Y + 7, RESENTRY_STAR, star < forecast_.Grade ? 1 : 0);
        }
        page.Top(13, out page).Text(outlook_);
        if (CanCharge)
        {
            // A narrow sheet has a line for the words, and one for the amount.
            var words = page.Width < NARROW_START ? page.Top(12, out page) : page.Top(Area.BUTTON).Left(72);
            words.Text("戦略チャージ");
            var row = page.Top(Area.BUTTON, out page).Inset(page.Width < NARROW_START ? 0 : 72, 0, 0, 0);
            row.Right(24, out row).Number(flames_.Value * Player.STRATEGY_CHARGE);
            row.Right(18, out row).Inset(4, 0, 0, 0).Icon(Icon.Flask);
            row.Amount(flames_);
        }
    }

    /// <summary>Begins, at its price.</summary>
    private void DrawStartButton(Area place)
    {
        var face = place.Tag(enabled: hasTeam_, foot: 3);
        place.Touch();
        if (Rally is { IsBattle: true } battle)
        {
            face.Centred(battle.Challenge, letters: Letters.Figures);
        }
        else if (Entry.Stamina == 0)
        {
            face.Centred("決定", letters: Letters.Figures);
        }
        else
        {
            // In Japanese the price is part of the sentence.
            bool isSentence = MyFormBase.Jp();
            var row = face.Middle(isSentence ? 84 : 104, face.Height);
            var words = isSentence ? row.Right(42, out row) : row.Left(52, out row);
            words.Centred("で挑戦", letters: Letters.Figures);
            row.Left(20, out row).Icon(Icon.Bolt);
            row.Centred(Area.Figure(Entry.Stamina), Player.GetStamina() < Entry.Stamina ? Palette.Shu[1] : null, Letters.Figures);
        }
    }
}
