namespace form;

/// <summary>The game that is here and the one that would take its place, side by side, before anything happens.</summary>
/// <param name="done">What the player reads when it has happened.</param>
internal sealed class ReplaceScreen(SavePackage? next = null, string done = "") : Screen
{
    private const int WIDTH = 232, CARD = 32, LABEL = 14, CAPTION = 30;

    private readonly Choice buttons_ = new() { Current = 1 };
    private SavedShop? here_;

    protected override void Begin()
    {
        // What was played until now is kept in the backup too.
        if (!IsPlaying || WriteOrLeave(Hub.SaveToLeave))
        {
            here_ = SavedShop.Read();
        }
    }

    private static bool IsPlaying => Hub.player_ != null;

    protected override void Update()
    {
        buttons_.Move(2);
        bool pressed = buttons_.IsPressed;
        if (pressed && buttons_.Current == 0)
        {
            Replace();
        }
        else if (pressed || Back)
        {
            Close();
        }
    }

    /// <summary>Where the game can't be kept before, it isn't replaced. A damaged one can't, and is lost already.</summary>
    private void Replace()
    {
        if (WriteOrLeave(KeepBackup))
        {
            FormManager.GetInstance().ChangeCurrentForm(new BootForm(new SaveChange(next, done)));
        }
    }

    private bool WriteOrLeave(Action write)
    {
        bool isWritten = TryToWrite(write);
        if (!isWritten)
        {
            Close();
        }
        return isWritten;
    }

    /// <summary>
    /// The next shop's own backups don't push it out. Who goes back and forth between two days needs no more copies of them, which would only push out
    /// others.
    /// </summary>
    private static void KeepBackup()
    {
        if (SavePackage.OfSaves() is { } saves)
        {
            var kept = DatedCopies.All.FirstOrDefault(copy => SavePackage.Read(DatedCopies.Open(copy))?.HasSameGame(saves) == true);
            if (kept == null)
            {
                ZanvoBase.ConnectSaveSet(saves.ToBytes());
                kept = DatedCopies.All[0];
            }
            DatedCopies.Hold(kept);
        }
    }

    protected override void Draw(Graphics g)
    {
        var page = Box(g, "入れかえますか？", WIDTH, 35 + 2 * (LABEL + CARD) + 12 + CAPTION + Area.BUTTON);
        page.Bottom(Area.BUTTON, out page).Buttons(buttons_, "入れかえる", "やめる");
        if (here_ != null)
        {
            DrawShop(ref page, "今のお店", here_);
            page.Top(12, out page).Middle(14, 14).Icon(Icon.Down);
        }
        DrawShop(ref page, "これから来るお店", next!.Shop);
        page.CentredLines(here_ == null ? "" : "今のお店はバックアップに残ります。", Palette.Sumi[1]);
    }

    private static void DrawShop(ref Area page, string label, SavedShop shop)
    {
        page.Top(LABEL, out page).Text(label, color: Palette.Sumi[1], letters: Letters.Small);
        shop.Draw(page.Top(CARD, out page).Plate(Palette.Hinoki[1], Palette.Cream[4]).Inset(1));
    }
}
