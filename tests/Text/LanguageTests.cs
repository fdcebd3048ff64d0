using System.Text;
using System.Text.RegularExpressions;
using Noren.Host;
using Xunit;
using zanvo.vexa.io;
using zanvo.vexa.ui;
using zanvo.vexa.util;

namespace Noren.Tests;

public class LanguageTests
{
    private static readonly string[][] texts_ =
    [
        ["味噌", "miso"], ["味噌", "never used"], ["<po=c>麺<br>大盛り", "<po=r>Noodles<br>large"], ["<co=60, 100,200>赤～青", "<co=ff0000>red to blue"],
        ["一\\t二", "one\\ttwo"], ["<0>円", "\\<0>"], ["<0>の<1>", "<1> of <0>"], ["一行だけ"],
    ];

    [Theory]
    [InlineData("味噌", "miso")]
    [InlineData("味噌ラーメン", "味噌ラーメン")]
    [InlineData("<po=cm>味噌</co></st>", "<po=cm>miso</co></st>")]
    [InlineData("麺\n大盛り", "Noodles<br>large")]
    [InlineData("麺\r\n大盛り", "Noodles<br>large")]
    [InlineData("<co=3C64C8>赤〜青", "<co=ff0000>red to blue</co>")]
    [InlineData("一\t二", "one\ttwo")]
    [InlineData("味噌\t塩", "miso\t塩")]
    [InlineData("味噌\b", "味噌")]
    [InlineData("100\\", "100¥")]
    [InlineData("18,000Ｇ、五万Ｇ", "18,000G、五万Ｇ")]
    [InlineData("一行だけ", "一行だけ")]
    [InlineData("ﾒｯｾｰｼﾞ", "Message")]
    [InlineData("決定", "OK")]
    [InlineData("お任せ", "Auto")]
    [InlineData("円", "¥")]
    [InlineData("", "")]
    [InlineData(null, null)]
    public void TextsAreTranslated(string text, string expected)
    {
        using var english = new Speaking("en", texts_);
        Assert.Equal(expected, Language.TranslateText(text, true));
    }

    [Fact]
    public void ALanguageCanBeTriedWithoutKeepingIt()
    {
        using var player = new Speaking("ja", texts_);
        Assert.True(Language.SetLanguagePack(Language.ZANVO_ENGLISH, null, false));
        Assert.Equal(("en-US", "OK"), (Language.GetLanguageCode(), Language.TranslateText("決定", true)));
        Language.Init();
        Assert.Equal("ja-JP", Language.GetLanguageCode());
    }

    [Fact]
    public void PartsAreTranslatedOnlyForThoseWhoAsk()
    {
        using var english = new Speaking("en", texts_);
        Assert.Equal("味噌\t塩", Language.TranslateText("味噌\t塩", false));
        Assert.Equal("miso\t塩", Language.TranslateText("味噌\t塩", true));
        Assert.Equal("味噌\t塩", Language.TranslateText("味噌\t塩", false));
    }

    [Fact]
    public void PlacesAreFilledWithTranslatedParts()
    {
        using var english = new Speaking("en", texts_);
        Assert.Equal("miso of <1>", Language.LT("<0>の<1>", "<1>\t味噌"));
        Assert.Equal("¥12", Language.LT("<0>円", 12));
        Assert.Equal("<1> of <0>", Language.LT("<0>の<1>", ""));
        Assert.Equal("<1> of a", Language.LT("<0>の<1>", "a"));
    }

    [Fact]
    public void TheLanguageIsThePlayersAndCanBeSwitchedOff()
    {
        using (new Speaking("ja", texts_))
        {
            Assert.Equal("ja-JP", Language.GetLanguageCode());
            Assert.Equal("決定", Language.TranslateText("決定", true));
        }
        using (new Speaking("fr", texts_))
        {
            Assert.Equal("en-US", Language.GetLanguageCode());
            Language.TranslateEnable = false;
            Assert.Equal("決定", Language.TranslateText("決定", true));
            Language.TranslateEnable = true;
            Assert.Equal("OK", Language.TranslateText("決定", true));
        }
    }

    [Theory]
    [InlineData("zh-SG", "纪录")]
    [InlineData("zh", "最高得分")]
    [InlineData("en-GB", "High Score")]
    [InlineData("ja-JP", "ﾊｲｽｺｱ")]
    [InlineData("th", "คะแนนสูงสุด")]
    public void TheFrameworkKnowsSomeTextsInMoreLanguages(string code, string expected) =>
        Assert.Equal(expected, Language.GetBuiltInLanguagePack(code, true)["ﾊｲｽｺｱ"]);

    [Fact]
    public void NobodyTranslatesIntoAnUnknownLanguage() => Assert.Empty(Language.GetBuiltInLanguagePack("fr-FR", true));

    /// <summary>A translation that asks for more than its source gives shows its places to the player.</summary>
    [Fact]
    public void BuiltInTranslationsKeepTheirPlaces()
    {
        var wrong = Language.GetBuiltInLanguagePack("en", true).Where(text =>
            !Regex.Matches(text.Value, "<[0-9]+>").All(place => text.Key.Contains(place.Value)) || Regex.IsMatch(text.Value, "[\u3040-\u30ff]"));
        Assert.Empty(wrong);
    }

    private const string SETTINGS = """
        ; who may choose what
        [config]
        version = 2
        [global settings en]
        flag = disable
        [global settings mu]
        flag = switch
        [language settings mu]
        code = fr
        priority = 2
        flag = create|switch
        code = de
        priority = 2
        code = !ar

        [language settings]
        code = fr
        priority = 9
        """;

    [Theory]
    [InlineData("fr-FR", 203, "Switch, Create")]
    [InlineData("de", 202, "Switch")]
    [InlineData("ar", 0, "Disable")]
    [InlineData("en-GB", 200, "Switch")]
    [InlineData("ja-JP", 100, "Switch")]
    public void AFileSaysWhichLanguagesMayBeChosen(string code, int priority, string flags)
    {
        using var english = new Speaking("en");
        var config = new LanguageConfig(true);
        config.Load(Encoding.UTF8.GetBytes(SETTINGS));
        var settings = config.GetLanguageSettings(code);
        Assert.Equal((priority, flags), (settings.Priority, settings.Flags.ToString()));
    }

    [Theory]
    [InlineData("[global settings]\n\n; x\nflag = swim", "3:flag = swim")]
    [InlineData("[language settings]\npriority = 3", "2:priority = 3")]
    [InlineData("[language settings]\ncode = fr\npriority = high", "3:priority = high")]
    [InlineData("[language settings]\n[colours]", "2:[colours]")]
    public void AWrongLineIsNamed(string file, string line) => Assert.EndsWith(
        line, Assert.Throws<InvalidDataException>(() => new LanguageConfig(true).Load(Encoding.UTF8.GetBytes(file))).Message);

    [Fact]
    public void TheLanguageCanBeChosenWhenThereIsAnArchiveOfThem()
    {
        using var english = new Speaking("en");
        english.Host.System.AssetsFolder = Path.Combine(english.Host.System.DataFolder, "assets");
        Language.Init();
        Assert.False(Language.IsLanguageSwitch());
        Assert.Equal(["English.lproj"], AssetReader.LanguageFolders);

        var archive = new JarDeflater();
        archive.Add("config.inf", Encoding.UTF8.GetBytes(SETTINGS));
        new AssetWriter(english.Host.System.AssetsFolder).Write("language.dat", archive.ToByteArray());
        Language.Init();
        Assert.True(Language.IsLanguageSwitch());
        AssetReader.LanguageFolders = [];
    }

    [Theory]
    [InlineData("ja", Language.Languages.Japanese)]
    [InlineData("", Language.Languages.Japanese)]
    [InlineData("en-GB", Language.Languages.English)]
    [InlineData("ZH-cn", Language.Languages.Chinese)]
    [InlineData("zh", Language.Languages.TraditionalChinese)]
    [InlineData("pt-BR", Language.Languages.Portuguese)]
    [InlineData("sv", Language.Languages.Other)]
    public void CodesNameLanguages(string code, Language.Languages expected) => Assert.Equal(expected, Language.GetLanguage(code));

    private static void PackLanguages(HeadlessHost host, params (string Name, string Text)[] files)
    {
        host.System.AssetsFolder = Path.Combine(host.System.DataFolder, "assets");
        var archive = new JarDeflater();
        foreach (var (name, text) in files)
        {
            archive.Add(name, Encoding.UTF8.GetBytes(text));
        }
        new AssetWriter(host.System.AssetsFolder).Write("language.dat", archive.ToByteArray());
        Language.Init();
    }

    /// <summary>The player's choice lasts until he moves; a translation in two files is one language.</summary>
    [Fact]
    public void ThePackThatFitsThePlayerIsChosen()
    {
        using var french = new Speaking("fr");
        PackLanguages(
            french.Host, ("fr.csv", "@title,Français\n@language,fr-FR\n#1,a"), ("fr2(cpy).csv", "@title,Français\n@language,fr-FR\n"),
            ("ca.csv", "\"@Title\",\"Canadien\"\n\"@language\",\"fr-CA\""), ("tw.csv", "@language,zh-TW"), ("ar.csv", "@language,ar"), ("config.inf", SETTINGS));
        Assert.Equal(["Français", "Canadien", "English", "日本語", "中文(繁體)"], Language.GetSystemLanguagePackFiles().Select(pack => pack[0]));
        Assert.Equal("ca.csv", Language.GetLanguagePackFile());

        PlayerPrefs.SetString("_language_pack", "fr.csv,fr2(cpy).csv");
        Language.Init();
        Assert.Equal("fr.csv,fr2(cpy).csv", Language.GetLanguagePackFile());

        (french.Host.System.Language, french.Host.System.Country) = ("zh", "HK");
        Language.Init();
        Assert.Equal("tw.csv", Language.GetLanguagePackFile());
        AssetReader.LanguageFolders = [];
    }

    [Theory]
    [InlineData("ja", Language.ZANVO_ENGLISH, "OK")]
    [InlineData("en", Language.ZANVO_JAPANESE, "決定")]
    public void TheLanguageThatThePlayerChoseHoldsAfterARestart(string system, string choice, string text)
    {
        using var player = new Speaking(system);
        Language.Init();
        Assert.True(Language.SetLanguagePack(choice));
        Assert.Equal(text, Language.TranslateText("決定", true));
        Language.InitStaticFields();
        Language.Init();
        Assert.Equal((text, choice), (Language.TranslateText("決定", true), Language.GetLanguagePackFile()));
        AssetReader.LanguageFolders = [];
    }

    [Fact]
    public void ATemplateTellsWhereTheTextsOfAPackStand()
    {
        var files = Language.ReadTemplate("0,text,0-1&2-3,<po=c>味噌, 塩\n,,,醤油\n4,TEXT,1-0,豚骨", out var records);
        Assert.Equal([0, 4], files["text"].Select(record => record.Id));
        Assert.Equal([new(0, 1), new(2, 3)], records[0].Positions);
        Assert.Equal(["<po=c>味噌, 塩", "醤油"], records[0].From);
        Assert.Null(records[3]);
        var pack = Language.ReadLangPackRecords("@title,x\r\n\"#00002\",\"miso, salt\"\r\n\"\",\"soy\"\n#x,lost\n,\"\n#0,first\n#2,again");
        Assert.Equal(["miso, salt", "soy", "\"", "again"], pack[2].To);
        Assert.Throws<InvalidDataException>(() => Language.ReadLangPackRecords("#1,a\n\n"));
        Assert.Throws<InvalidDataException>(() => Language.ReadLangPackRecords("#1999999999,a"));
    }

    [Fact]
    public void ForcedRulesReachTextsWithoutATranslation()
    {
        using var english = new Speaking("en", texts_);
        english.Host.System.AssetsFolder = Path.Combine(english.Host.System.DataFolder, "assets");
        new AssetWriter(english.Host.System.AssetsFolder).Write("force_translation.txt", Encoding.UTF8.GetBytes("// soups\n(?<=濃厚)味噌\t味噌\n濃厚\trich-"));
        Language.StartForceTranslation();
        Assert.Equal("rich-misoラーメン", Language.TranslateText("濃厚味噌ラーメン", true));
        Assert.Equal("miso", Language.TranslateText("味噌", true));
    }

    [Fact]
    public void PlayersWithAControllerAreToldToPress()
    {
        using var english = new Speaking("en");
        Canvas.Create();
        Assert.Equal("Touch here", Language.TranslateText("ここをタッチ", true));
        english.Host.Input.SetPad(PadButton.West, true);
        Canvas.GetInstance().DecideKeyState();
        Assert.Equal("<po=c>Press a button", Language.TranslateText("<po=c>ここをタッチ", true));
        Canvas.Create();
    }
}
