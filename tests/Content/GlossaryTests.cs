using Noren.Content;
using Noren.Content.Tables;
using Xunit;

namespace Noren.Tests;

public class GlossaryTests
{
    private readonly Results results = new();

    private static Cell Line(string text) => new(text, new Place("sources/lesson.txt", 1));

    private Texts Read(params string[] english)
    {
        var texts = new Texts(new Glossary([Line("闘技場    Rallies  ラリー, arena"), Line("つくる  Cook")], results), results);
        texts.ReadEnglish(english.Select(Line));
        return texts;
    }

    /// <summary>A lesson names a button as it is written in both languages, so that renaming one is a single line.</summary>
    [Fact]
    public void LessonsQuoteButtons()
    {
        var texts = Read("「{つくる}」でどうぞ。 = Try \"{つくる}\".");
        Assert.Equal("「つくる」でどうぞ。", texts.Shown(Line("「{つくる}」でどうぞ。")));
        Assert.Contains("「つくる」でどうぞ。\tTry \"Cook\".", texts.ToText());
        Assert.Contains("つくる\tCook", texts.ToText());
        Assert.Equal("つくる", Assert.Single(texts.Misquotes).Text);
        texts.Add("つくる", default);
        Assert.Empty(texts.Misquotes);
        Assert.Throws<SourceException>(() => texts.Shown(Line("「{やめる}」でどうぞ。")));
        Assert.Empty(results.Problems);
    }

    /// <summary>Those without English would be Japanese to every other player, and those that are missed look as if nobody needed their English.</summary>
    [Fact]
    public void TextsAreFoundWhereverTheyStandInCode()
    {
        var folder = Directory.CreateTempSubdirectory();
        File.WriteAllText(Path.Combine(folder.CreateSubdirectory("game").FullName, "Screen.cs"), """
            Say("満席です"); // "まだ"
            Say($"{LT(shop.name_)}<br>{LT("店を、<0>Gで", Cost)}" + (isOpen ? '"' : "「休み\"」"));
            Say($"あと{left is { } some ? some : 0}人", "またどうぞ");
            """);
        var texts = CodeTexts.In(new Workshop(Path.Combine(folder.FullName, "content")), "../game");
        Assert.Equal([("満席です", 1), ("店を、<0>Gで", 2), ("「休み\"」", 2), ("あと{left is { } some ? some : 0}人", 3), ("またどうぞ", 3)],
            texts.Select(found => (found.Text, found.Place.Line)));
        folder.Delete(true);
    }

    [Fact]
    public void OtherWordsForAThingAreFound()
    {
        var texts = Read("闘技場へ！ = To the arena!", "ラリーへ！ = To the rally!", "砂場へ！ = To the arena!", "闘技場です = In Arenas");
        foreach (string text in (string[])["闘技場へ！", "ラリーへ！", "砂場へ！", "闘技場です"])
        {
            texts.Add(text, default);
        }
        Assert.Equal([("ラリー", 1), ("arena", 1)], texts.OtherWords.Select(found => (found.Other, found.Places.Length)));
    }
}
