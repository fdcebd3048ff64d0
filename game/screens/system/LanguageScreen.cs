namespace form;

/// <summary>All languages, each in its own letters, with those that the player has put into his folder.</summary>
internal sealed class LanguageScreen() : Screen(UNLISTED)
{
    private const int ROW_HEIGHT = 24, HELP = 62, LOOK = 40;

    private readonly Choice languages_ = new(), show_ = new() { IsQuiet = true };

    private Row[] rows_ = [];

    /// <summary>The folder is open, so that files may come.</summary>
    private bool looksAgain_;

    /// <param name="File">As the framework names it.</param>
    /// <param name="Source">The name of the player's file; nothing for the game's own.</param>
    private sealed record Row(string Title, string File, string Source)
    {
        public bool IsCurrent => File == Language.GetLanguagePackFile();
    }

    /// <summary>Changes the language while the game runs: pictures and tables have words, too, so they are read anew, and a game goes on where it was.</summary>
    /// <param name="then">What was open and shall be again.</param>
    /// <returns>False if that can't be done now, or the language can't be read; then nothing changes, and the player is told why.</returns>
    internal static bool Change(string file, MyFormBase? then = null)
    {
        if (FormManager.GetInstance().GetDownForm() is GameForm && !Hub.IsAtRest)
        {
            // What is under way would be undone.
            return Refuse("これが終わってから<br>言葉をかえられます");
        }
        try
        {
            if (Hub is { save_: not null, player_: not null })
            {
                // Whatever a translation does to the game, the shop is safe.
                Hub.SaveGame(false, true);
            }
        }
        catch (Exception e) when (e is IOException or NotPermitException)
        {
            // The game that goes on would be an earlier one.
            return Refuse(SaveTrouble.Explain(e));
        }
        if (!Language.SetLanguagePack(file))
        {
            return Refuse($"{Path.GetFileName(file)}<br>{Language.LanguagePackFault}\b");
        }
        Hub.ReserveSystem();
        FormManager.GetInstance().ChangeCurrentForm(new BootForm(isAgain: true, then));
        return true;
    }

    private static bool Refuse(string why)
    {
        FormManager.GetInstance().Push(SubForm.MakeDialog(why));
        return false;
    }

    protected override void Begin()
    {
        ReadLanguages();
        languages_.Current = Math.Max(Array.FindIndex(rows_, row => row.IsCurrent), 0);
        Language.SaveNewLanguage();
    }

    private void ReadLanguages()
    {
        // Names of languages and files aren't translated.
        rows_ =
        [
            .. Language.GetSystemLanguagePackFiles().Select(pack => new Row(pack[0] + "\b", pack[1], "")),
            .. Language.GetOwnLanguagePacks().Select(pack => new Row(pack[0] + "\b", pack[1], Path.GetFileName(pack[1]) + "\b")),
        ];
    }

    protected override void Update()
    {
        if (looksAgain_ && Form.update_ % LOOK == 0)
        {
            ReadLanguages();
        }
        languages_.Move(rows_.Length);
        show_.Move(1);
        if (languages_.IsPressed && !rows_[languages_.Current].IsCurrent)
        {
            Change(rows_[languages_.Current].File, new LanguageForm());
        }
        else if (show_.IsPressed)
        {
            looksAgain_ = true;
            if (PlayersFolder.Show(Language.GetOwnLanguageFolder()) is { } place)
            {
                Say(place);
            }
        }
        else if (Back)
        {
            Close();
        }
    }

    protected override void Draw(Graphics g)
    {
        var page = Window(g, "言葉");
        var help = page.Bottom(HELP, out page);
        foreach (var row in page.Inset(0, 0, 0, 4).Paper().Rows(languages_, ROW_HEIGHT))
        {
            DrawLanguage(row.Ground(), rows_[row.Index]);
        }
        help.Bottom(Area.BUTTON, out help).Item(show_, 0).Button("フォルダを開く");
        help.Lines("翻訳のファイルをフォルダに入れると、<br>ここでえらべます", color: Palette.Sumi[1]);
    }

    private static void DrawLanguage(Area place, Row row)
    {
        if (row.IsCurrent)
        {
            place.Left(16).Icon(Icon.Tick);
        }
        place.Inset(20, 0, 0, 0).Text(row.Title, letters: Letters.Bold).Text(row.Source, Graphics.ANCHOR_RIGHT, Palette.Sumi[2], Letters.Small);
    }
}
