#nullable enable
using form;
using main;
using Noren.Host;
using zanvo.vexa.form;
using zanvo.vexa.ui;
using zanvo.vexa.util;

namespace Noren.Tests;

/// <summary>The title and what is chosen before a game begins.</summary>
internal static partial class Album
{
    private static int newest_ = 2000;

    private static Page[] Start =>
    [
        PreparedGame.Chain.See("title", () => OpenTitle()).Then("ready", 80),
        PreparedGame.In(1).See("title-north", () => OpenTitle(), 100),
        PreparedGame.Title.See("title-first", 100).Then("new-game", "はじめから"),
        PreparedGame.Title.See("settings", () => new ConfigForm()),
        PreparedGame.Chain.See("transfer", OpenTransfer).Then("packed", "ファイルにまとめる").Then("replace", 20, "305,000G"),
        PreparedGame.Chain.See("others", () => new ConfigForm()).Then("report", "報告").Then("made", "ファイルを作る").Then("forget", Key.Escape, "削除").Then("unlocked", Key.Down, Key.Down, Key.Enter, Key.Right, Key.Enter, Key.Right, Key.Enter, Key.Right, Key.Enter),
        PreparedGame.Chain.See("forget-server", ForgetOnTheWeb).Then("page", "削除", LeaveTheWeb),
        PreparedGame.Chain.See("title-newer", OpenOldTitle).Then("asks", 80).Then("later", Key.Escape, LeaveTheWeb),
        PreparedGame.Chain.See("backups", OpenBackups).Then("list", "バックアップ").Then("replace", "305,000G"),
        PreparedGame.Title.See("languages", OpenLanguages),
        PreparedGame.Chain.See("terms", OpenTerms),
        PreparedGame.Chain.See("controller", () => new ControllerForm()).Then("used", PadButton.LeftStick),
        PreparedGame.Chain.See("controller-town").Then("keys", PadButton.LeftStick).Then("pointer", PadButton.Start, PadButton.East),
        .. Plain,
    ];

    /// <summary>Another machine's game has come.</summary>
    private static TransferScreen OpenTransfer()
    {
        var hub = AppData.GetInstance();
        hub.SaveGame(false, true);
        PackageFolder.Add(SavePackage.OfSaves()!.ToBytes());
        hub.player_.AddMoney(0, -1500);
        return new();
    }

    private static FormBase? OpenBackups()
    {
        AppData.GetInstance().SaveGame(false, true);
        ZanvoBase.GetInstance().BackupUpload();
        return new ConfigForm();
    }

    private static FormBase? OpenTerms()
    {
        ext.util.Lib.OpenNotesPage((MyFormBase)FormManager.GetInstance().GetTopForm());
        return null;
    }

    /// <summary>With what players have put into their folder.</summary>
    private static LanguageForm OpenLanguages()
    {
        string folder = Language.GetOwnLanguageFolder();
        File.WriteAllText(Path.Combine(folder, "german.csv"), "@title,Deutsch\n@language,de-DE\n");
        File.WriteAllText(Path.Combine(folder, "russian.csv"), "@title,Русский\n@language,ru-RU\n");
        return new();
    }

    private static ConfigForm ForgetOnTheWeb()
    {
        AWebServer.Name();
        return new();
    }

    /// <summary>The player is told once of each version.</summary>
    private static FormBase? OpenOldTitle()
    {
        AWebServer.Name(++newest_);
        return OpenTitle();
    }

    private static FormBase? OpenTitle()
    {
        AppData.GetInstance().SaveGame(false, true);
        FormManager.GetInstance().ChangeCurrentForm(new TitleForm());
        return null;
    }
}
