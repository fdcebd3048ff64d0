using System.Text;
using main;
using Noren.Content;
using Noren.Content.Tables;
using Xunit;
using zanvo.vexa.io;
using zanvo.vexa.util;

namespace Noren.Tests;

/// <summary>The tables, texts and plans of the game itself.</summary>
public class ContentTableTests
{
    private static readonly Workshop workshop = Workshop.Find();

    [Fact]
    public void NothingIsWrongWithTheContent()
    {
        var problems = Checker.Run(workshop).Problems.Where(problem => !problem.IsWarning);
        Assert.True(!problems.Any(), string.Join('\n', problems));
    }

    /// <summary>Parts of a shop come with an interior, and skills with a master: they are missed as well.</summary>
    [Fact]
    public void WhatNothingGivesIsRefused()
    {
        string folder = Directory.CreateTempSubdirectory().FullName, copy = Path.Combine(folder, "content"), sources = workshop.PathOf("sources");
        foreach (string file in Directory.EnumerateFiles(sources, "*", SearchOption.AllDirectories))
        {
            string target = Path.Combine(copy, "sources", Path.GetRelativePath(sources, file));
            Directory.CreateDirectory(Path.GetDirectoryName(target));
            File.WriteAllText(target, File.ReadAllText(file).Replace(" interior rival", " medals 3").Replace("    give master riki\n", "").Replace("    give look costume-cow\n", ""));
        }
        // The copy lies beside no game, so quoted buttons are missed there, too.
        var problems = Checker.Run(new Workshop(copy)).Problems.Where(problem => !problem.IsWarning).Select(problem => problem.Message)
            .Where(message => !message.StartsWith("No button", StringComparison.Ordinal));
        Assert.Equal(((string[])["costume-cow", "lively", "poster-wall", "queue", "red-counter", "riki", "star", "stone-floor"]).Select(thing => $"Nobody gives or sells \"{thing}\"").Order(),
            problems.Order());
        Directory.Delete(folder, true);
    }

    /// <summary>Whoever begins to translate the game has all of its English in front of him, and nothing changes until he writes.</summary>
    [Fact]
    public void TheTemplateForTranslationsSaysWhatTheGameSays()
    {
        using var player = new Speaking("en");
        RecordStore.SetResourceFiles(AppData.RSFILENAMESS[1]);
        Language.Init();
        var tables = new JarInflater(RecordStore.ReadRecord(1, AppData.RES_XLS));
        string[] before = Read();
        byte[] pack = Encoding.UTF8.GetBytes(Language.MakeLangPackTemplate(new Library(workshop, new Results()).ToTemplate(), "English", "en-US"));
        Assert.True(Language.SetLanguagePack("languages/all.csv", pack, false), Language.LanguagePackFault);
        Assert.Equal(before, Read());
        AssetReader.LanguageFolders = [];

        string[] Read() => [.. ((string[])["text.txt", "softkey.txt"]).SelectMany(file => JString.New(tables.GetData(file)).Split('\n'))];
    }
}
