using System.Runtime.InteropServices;
using form;
using main;
using Noren.Host;
using Xunit;
using zanvo.vexa.io;
using zanvo.vexa.util;

namespace Noren.Tests;

public sealed class SettingsTests
{
    /// <summary>The player is where he was, and reads the other language on the map, in the menu, on the keys and in pictures.</summary>
    [Theory]
    [InlineData(240)]
    [InlineData(640)]
    public void AnotherLanguageIsThereAtOnceAndTheGameGoesOn(int width)
    {
        using var play = new PlayedGame(width: width);
        play.WaitFor<TitleForm>();
        AppData.GetInstance().NewGame("のれん", 0, [0, 0, 0]);
        play.EnterShop();
        AppData.GetInstance().player_.AddMoney(0, 1234);
        long money = AppData.GetInstance().player_.GetMoney();
        // The music's opening is over.
        play.Step(100);
        play.Open(new ConfigForm());
        play.Settle();
        int pictures = Pictures();
        float heard = AppData.GetInstance().MusicTime;

        play.TapOn("English");
        play.WaitFor<ConfigForm>();
        play.Settle();
        Assert.True(play.Sees("Settings") && play.Sees("Back") && play.Sees("April"), string.Join(" | ", play.Texts));
        Assert.NotEqual(pictures, Pictures());
        Assert.True(AppData.GetInstance().MusicTime >= heard, "The music doesn't go on.");
        play.Press(Key.Escape);
        play.WaitFor<GameForm>();
        play.Settle();
        Assert.True(play.Sees("Menu") && play.Sees("April"), string.Join(" | ", play.Texts));
        Assert.Equal(money, AppData.GetInstance().player_.GetMoney());

        play.Open(new ConfigForm());
        play.Settle();
        play.TapOn("日本語");
        play.WaitFor<ConfigForm>();
        play.Settle();
        Assert.True(play.Sees("設定"));
        Assert.Equal(pictures, Pictures());
    }

    /// <summary>Upright the languages and the volume lie where the menu has its line.</summary>
    [Theory]
    [InlineData(160, 67)]
    [InlineData(176, 82)]
    public void WhoeverDoubleClicksOnSettingsChangesNone(int x, int y)
    {
        using var play = PreparedGame.Rich.Play();
        play.Open(new MainMenuScreen());
        play.Settle();
        play.TapOn("システム");
        play.Settle();
        int music = AppData.GetInstance().sysSave_.ints[AppData.SYSSAVEI_BGM_LEVEL];
        play.Tap(x, y);
        play.Step(10);
        play.Tap(x, y);
        play.Step(20);
        Assert.IsType<SettingsScreen>(play.TopWindow.Screen);
        Assert.Equal((true, music), (Language.Japanese(), AppData.GetInstance().sysSave_.ints[AppData.SYSSAVEI_BGM_LEVEL]));
    }

    [Fact]
    public void LanguagesOfThePlayersFolderCanBeChosen()
    {
        using var play = new PlayedGame("en", host => WriteLanguage(host, "@title,Deutsch\n@language,de-DE\n" + Translate("Settings", "Einstellungen")));
        play.WaitFor<TitleForm>();
        play.Step(100);
        play.TapOn("日本語");
        play.WaitFor<LanguageForm>();
        File.WriteAllText(Path.Combine(Language.GetOwnLanguageFolder(), "broken.csv"), "@title,Broken\nnothing");
        play.Press(Key.Escape);
        play.Open(new ConfigForm());
        play.Settle();
        play.TapOn("More");
        play.WaitFor<LanguageForm>();
        play.TapOn("Broken");
        play.Settle();
        Assert.True(play.Sees("Line 2 has no comma"), string.Join(" | ", play.Texts));
        play.Press(Key.Enter);
        Assert.True(play.Sees("Language"));
        play.TapOn("Deutsch");
        play.WaitFor<BootForm>();
        play.WaitFor<LanguageForm>();
        play.Press(Key.Escape);
        play.Settle();
        Assert.True(play.Sees("Einstellungen") && play.Sees("Quit"), string.Join(" | ", play.Texts));
    }

    /// <summary>Whatever a translation does to the game, the shop is safe before it is read.</summary>
    [Fact]
    public void TheShopIsSavedBeforeATranslationIsRead()
    {
        using var play = new PlayedGame("en", host => WriteLanguage(host, "@title,Broken\nnothing"));
        Entrants.Prepare(play);
        AppData.GetInstance().SaveGame(false, true);
        AppData.GetInstance().player_.AddMoney(0, 777);
        play.Open(new LanguageForm());
        play.TapOn("Broken");
        play.Settle();
        Assert.True(play.Sees("Line 2 has no comma"));
        long money = AppData.GetInstance().player_.GetMoney();
        AppData.GetInstance().LoadGame();
        Assert.Equal(money, AppData.GetInstance().player_.GetMoney());
    }

    /// <summary>In another language the shop is read from the disk again.</summary>
    [Fact]
    public void WhereTheShopCantBeSavedTheLanguageStays()
    {
        using var play = new PlayedGame();
        Entrants.Prepare(play);
        string saves = Path.Combine(play.Host.System.DataFolder, "rs");
        if (Directory.Exists(saves))
        {
            Directory.Delete(saves, true);
        }
        File.WriteAllText(saves, "in the way");
        play.Open(new ConfigForm());
        play.Settle();
        play.TapOn("English");
        play.Settle();
        Assert.False(play.HasEnded, string.Join(' ', play.Questions));
        Assert.True(play.Sees("書き込めません"), string.Join(" | ", play.Texts));
        Assert.True(Language.Japanese());
    }

    [Fact]
    public void WhoHasLostHisLanguageIsTold()
    {
        using var play = new PlayedGame("en", host =>
        {
            WriteLanguage(host, "nothing");
            Language.Init();
            PlayerPrefs.SetString("_language_pack", "languages/de.csv");
            PlayerPrefs.SetInt("_language_pack_userchanged", 1);
        });
        play.WaitFor<TitleForm>();
        Assert.Contains("de.csv", Assert.Single(play.Questions));
        Assert.True(Language.English());
    }

    private static void WriteLanguage(HeadlessHost host, string pack)
    {
        string folder = Path.Combine(host.System.DataFolder, Language.PACK_FOLDER);
        Directory.CreateDirectory(folder);
        File.WriteAllText(Path.Combine(folder, "de.csv"), pack);
    }

    /// <summary>A line of a pack, with the number that the text has in the game.</summary>
    private static string Translate(string english, string text)
    {
        Language.ReadTemplate(Storage.Read(Storage.MEDIA_RESOURCE, Language.TEMPLATE), out var records);
        return string.Join('\n', records.Where(record => record?.From[0] == english).Select(record => $"#{record.Id},{text}"));
    }

    /// <summary>What the pictures show that are used everywhere; some have words in them.</summary>
    private static int Pictures()
    {
        AppData.GetInstance().resCom_.UseAllImages();
        var pixels = new HashCode();
        foreach (var picture in AppData.GetInstance().resCom_.img.Where(picture => picture != null))
        {
            pixels.AddBytes(MemoryMarshal.AsBytes(picture.GetARGBPixels(0, 0, picture.GetWidth(), picture.GetHeight()).AsSpan()));
        }
        return pixels.ToHashCode();
    }

    /// <summary>Also if the player doesn't go back first.</summary>
    [Fact]
    public void WhatIsSetLastsUntilTheNextStart()
    {
        string home;
        using (var play = new PlayedGame(width: 640))
        {
            play.WaitFor<TitleForm>();
            play.Host.Window.Resize(700, 400);
            play.Step(20);
            play.Open(new ConfigForm());
            play.Settle();
            play.TapOn("全画面");
            play.TapOn("縦長");
            Assert.True(play.CloseWindow());
            home = play.Host.System.DataFolder;
            // The game that ends takes its folder along.
            play.Host.System.DataFolder = Directory.CreateTempSubdirectory("noren-").FullName;
        }
        using var next = new PlayedGame(prepare: host => host.System.DataFolder = home, width: 640);
        next.WaitFor<TitleForm>();
        Assert.Equal((true, false, (700, 400)), (Machine.Window.FullScreen, surface.Desk.IsWide, Machine.Window.Size));
    }

    [Fact]
    public void TheKeyForTheFullScreenWorksBesideItsButtonsToo()
    {
        using var play = new PlayedGame(width: 640);
        play.WaitFor<TitleForm>();
        play.Open(new ConfigForm());
        play.Press(Key.F11);
        play.Settle();
        Assert.True(Machine.Window.FullScreen);
        play.TapOn("ウィンドウ");
        Assert.False(Machine.Window.FullScreen);
    }

    /// <summary>An upright view stands in the middle of a wide window, and is touched there.</summary>
    [Fact]
    public void TheShapeChangesAtOnceAndBackAgain()
    {
        using var play = new PlayedGame(width: 640);
        play.WaitFor<TitleForm>();
        play.Open(new ConfigForm());
        play.Settle();
        play.TapOn("縦長");
        play.Settle();
        Assert.False(surface.Desk.IsWide);
        play.TapOn("自動");
        play.Settle();
        Assert.True(surface.Desk.IsWide);
    }
}
