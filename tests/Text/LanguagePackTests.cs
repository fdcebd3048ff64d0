#nullable enable
using System.Text;
using Xunit;
using zanvo.vexa.io;
using zanvo.vexa.ui;
using zanvo.vexa.util;

namespace Noren.Tests;

/// <summary>Translations that players write.</summary>
public sealed class LanguagePackTests : IDisposable
{
    private const string TEMPLATE = "7,text,0-1,Miso ramen\n9,text,1-1,<po=c>Shop 1\n12,text,2-1,<po=c>Shop 2\n15,text,3-1,One\n,,,two\n20,lib.language,0-1,Message";

    private readonly Speaking player_ = new("en");

    public LanguagePackTests()
    {
        player_.Host.System.AssetsFolder = Path.Combine(player_.Host.System.DataFolder, "assets");
        new AssetWriter(player_.Host.System.AssetsFolder).Write(Language.TEMPLATE, Encoding.UTF8.GetBytes(TEMPLATE));
        Language.Init();
    }

    public void Dispose()
    {
        Font.SetScale(100);
        player_.Dispose();
        AssetReader.LanguageFolders = [];
    }

    [Theory]
    [InlineData("#7,Miso-Ramen", "みそ\tMiso-Ramen")]
    [InlineData("\"#00007\",\"\"\"Miso\"\", heiß\"\n#7,Suppe\n#x,lost\n#8,nobody", "みそ\tSuppe")]
    [InlineData("#9,Laden 1\n#12,\"=MID(#9,1,-1)&'2'\"", "一\t<po=c>Laden 1", "二\t<po=c>Laden 2")]
    [InlineData("#12,=#9\n#9,=#7\n#7,Suppe", "みそ\tSuppe", "二\tSuppe")]
    [InlineData("#9,=#12\n#12,=#9", "二\t<po=c>=#9")]
    [InlineData("#15,Eins\n,zwei\n,drei", "三\tEins\tzwei\tdrei\t4")]
    [InlineData("#7,", "みそ\t")]
    [InlineData("#9,=#7\n#12,\"=MID(#7,1,2)&'2'\"", "一\t<po=c>Shop 1", "二\t<po=c>Shop 2")]
    [InlineData("#9,=#8", "一\t<po=c>Shop 1")]
    [InlineData("#9,\"=MID(#8,1,-1)&'2'\"", "一\t<po=c>Shop 1")]
    public void ItsTextsTakeThePlaceOfTheEnglishOnes(string pack, params string[] lines)
    {
        Assert.True(Language.SetLanguagePack("languages/de.csv", Encoding.UTF8.GetBytes("@language,de-DE\n" + pack), false), Language.LanguagePackFault);
        byte[] table = Encoding.UTF8.GetBytes("みそ\tMiso ramen\n一\t<po=c>Shop 1\n二\t<po=c>Shop 2\n三\tOne\ttwo\t4");
        string[] read = Encoding.UTF8.GetString(Language.ConvertLanguagePack("English.lproj/Text.txt", table)).Split('\n');
        Assert.Subset(read.ToHashSet(), lines.ToHashSet());
        Assert.Same(table, Language.ConvertLanguagePack("Customer.txt", table));
        Assert.Equal((Language.Languages.German, "de-DE"), (Language.GetLanguage(), Language.GetLanguageCode()));
    }

    [Theory]
    [InlineData("@language,de\n#7,Suppe\nand more", "Line 3 has no comma")]
    [InlineData("#1000000,Suppe", "Line 1 has a wrong number")]
    [InlineData("name,age\nKen,40", "It has no text of this game")]
    [InlineData("#9,a\n#7,\"=MID(#9,one)\"", "one")]
    [InlineData("#7,\xff", "It isn't saved as UTF-8")]
    [InlineData(null, "The file is gone")]
    public void ABrokenOneSaysWhatIsWrongAndChangesNothing(string? pack, string fault)
    {
        Assert.True(Language.SetLanguagePack("languages/de.csv", Encoding.UTF8.GetBytes("@language,de\n#20,Nachricht"), true));
        Assert.False(Language.SetLanguagePack("languages/fr.csv", pack == null ? null : Encoding.Latin1.GetBytes(pack), true));
        Assert.Contains(fault, Language.LanguagePackFault);
        Assert.Equal(("languages/de.csv", "de", "Nachricht"), (Language.GetLanguagePackFile(), Language.GetLanguageCode(), Language.TranslateText("メッセージ", true)));
    }

    /// <summary>Translators look at their work while a spreadsheet still has it open.</summary>
    [Fact]
    public void OneThatIsOpenElsewhereCanBeSeenAndSaysWhyItCantBeRead()
    {
        string file = Path.Combine(Language.GetOwnLanguageFolder(), "de.csv");
        File.WriteAllText(file, "@title,Deutsch\n@language,de-DE\n#7,Suppe");
        using (new FileStream(file, FileMode.Open, FileAccess.ReadWrite, FileShare.None))
        {
            Assert.Equal(["de", "languages/de.csv", ""], Assert.Single(Language.GetOwnLanguagePacks()));
            Assert.False(Language.SetLanguagePack("languages/de.csv"));
            Assert.NotEmpty(Language.LanguagePackFault!);
        }
        Assert.Equal("Deutsch", Assert.Single(Language.GetOwnLanguagePacks())[0]);
        Assert.True(Language.SetLanguagePack("languages/de.csv"));
    }

    [Fact]
    public void AFileThatStandsInTheListCanBeChosenWhateverItIsCalled()
    {
        File.WriteAllText(Path.Combine(Language.GetOwnLanguageFolder(), "Deutsch, neu.csv"), "@language,de-DE\n#7,Suppe");
        Assert.True(Language.SetLanguagePack(Assert.Single(Language.GetOwnLanguagePacks())[1]), Language.LanguagePackFault);
    }

    /// <summary>Few letters can ask for more than a machine has.</summary>
    [Theory]
    [InlineData(26, "=MID(#{0},1,999999999)MID(#{0},1,999999999)", "Text 9 becomes too long")]
    [InlineData(8000, "=#{1}", "refers to others too many times over")]
    [InlineData(1, "{2}", "The text in line 2 is too long")]
    [InlineData(1, "{3}", "The file is too large")]
    public void OneThatGrowsWithoutEndIsRefusedBeforeItDoes(int texts, string text, string fault)
    {
        new AssetWriter(player_.Host.System.AssetsFolder).Write(
            Language.TEMPLATE, Encoding.UTF8.GetBytes(string.Join('\n', Enumerable.Range(0, texts + 1).Select(id => $"{id},text,{id}-1,Soup"))));
        byte[] pack = Encoding.UTF8.GetBytes(string.Join('\n', Enumerable.Range(1, texts).Select(id => $"#{id}," + string.Format(
            text, id - 1, id + 1, text == "{2}" ? new string('x', 3000) : "", text == "{3}" ? new string('x', 9 << 20) : "")).Prepend("#0,Miso")));
        long before = GC.GetAllocatedBytesForCurrentThread();
        Assert.False(Language.SetLanguagePack("languages/de.csv", pack, true));
        Assert.Contains(fault, Language.LanguagePackFault);
        Assert.InRange(GC.GetAllocatedBytesForCurrentThread() - before, 0, 64 << 20);
    }

    /// <summary>Whoever translates nothing plays in English; whoever translates a word has it wherever it is counted.</summary>
    [Fact]
    public void TheTemplateIsAPackOfTheEnglishTexts()
    {
        string pack = Language.MakeLangPackTemplate(TEMPLATE, "English", "en-US");
        Assert.Contains("\"#000012\",\"=MID(#000009,1,-1)&'2'\"", pack);
        byte[] table = Encoding.UTF8.GetBytes("みそ\tMiso ramen\n一\t<po=c>Shop 1\n二\t<po=c>Shop 2\n三\tOne\ttwo");
        Assert.True(Language.SetLanguagePack("languages/en.csv", Encoding.UTF8.GetBytes(pack), false), Language.LanguagePackFault);
        Assert.Equal(Encoding.UTF8.GetString(table), Encoding.UTF8.GetString(Language.ConvertLanguagePack("text.txt", table)));
    }

    /// <summary>A translator goes on where he stopped.</summary>
    [Fact]
    public void ATranslationGoesOnInALaterVersion()
    {
        string pack = Language.MakeLangPackTemplate(TEMPLATE, "English", "en-US", Encoding.UTF8.GetBytes(
            "@title,Deutsch\n@language,de-DE\n@scale,90\n#000009,\"Laden \"\"1\"\"\"\n#12,=#99\n#15,Eins\n,zwei\n#99,Gone"));
        Assert.Equal(
            "\"@title\",\"Deutsch\"|\"@language\",\"de-DE\"|\"@scale\",\"90\"|\"#000007\",\"Miso ramen\"|\"#000009\",\"Laden \"\"1\"\"\"|"
            + "\"#000012\",\"=MID(#000009,1,-1)&'2'\"|\"#000015\",\"Eins\"|\"\",\"zwei\"|\"#000020\",\"Message\"|", pack.Replace('\n', '|'));
    }

    /// <summary>Long words are written smaller.</summary>
    [Theory]
    [InlineData("auto", 10, 8)]
    [InlineData("90%", 10, 9)]
    [InlineData("huge", 10, 10)]
    public void LettersFitTheLanguage(string scale, int size, int expected)
    {
        string english = new('a', 60), other = new('a', 72);
        new AssetWriter(player_.Host.System.AssetsFolder).Write(Language.TEMPLATE, Encoding.UTF8.GetBytes($"1,text,0-1,{english}"));
        Assert.True(Language.SetLanguagePack("languages/x.csv", Encoding.UTF8.GetBytes($"@scale,{scale}\n#1,{other}"), false));
        var letters = new Font();
        letters.SetSize(size, false);
        Assert.Equal(expected, letters.GetHeight());
    }
}
