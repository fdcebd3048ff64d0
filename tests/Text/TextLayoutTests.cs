using Noren.Host;
using Xunit;
using zanvo.vexa.ui;
using static zanvo.vexa.ui.Graphics;
using Vexa = zanvo.vexa.ui;

namespace Noren.Tests;

public class TextLayoutTests
{
    /// <summary>The letters that a layout shows: those of a line together, with the place where it begins.</summary>
    private static string[] Lines(TextLayout layout) =>
    [
        .. layout.Blocks.GroupBy(block => block.Y).OrderBy(line => line.Key)
            .Select(line => $"{line.Min(block => block.X):0.#},{line.Key:0.#} {string.Concat(line.Select(block => block.Text))}"),
    ];

    private static TextLayout Layout(string text, float width, float height = 100, int anchor = 17, int space = 0, bool shrinks = false)
    {
        var layout = new TextLayout(shrinks) { anchor_ = anchor, lineSpace_ = space };
        layout.SetSize(width, height);
        layout.SetText(text);
        return layout;
    }

    [Theory]
    [InlineData("ja", "あいうえおかき", "0,0 あいうえお", "0,14 かき")]
    [InlineData("ja", "あい、えお、か。", "0,0 あい、えお、", "0,14 か。")]
    [InlineData("ja", "さあ開店です！", "0,0 さあ開店", "0,14 です！")]
    [InlineData("ja", "打った？」って", "0,0 打っ", "0,14 た？」って")]
    [InlineData("ja", "新しい味「一杯」。", "0,0 新しい味", "0,14 「一杯」。")]
    [InlineData("ja", "あ<br>い\r\nう", "0,0 あ", "0,14 い", "0,28 う")]
    [InlineData("ja", "a<b>c", "0,0 a<b>c")]
    [InlineData("ja", "a < b", "0,0 a < b")]
    [InlineData("ja", "<si=18>大</si>小<br>次", "0,0 大", "18,3 小", "0,20 次")]
    [InlineData("en", "one two three", "0,0 one two ", "0,14 three")]
    [InlineData("en", "one <co=ff0000>two</co> <co=ff>thr</co>ee", "0,0 one two ", "0,14 three")]
    [InlineData("en", "a conglomeration of b", "0,0 a ", "0,14 conglomera", "0,28 tion of b")]
    [InlineData("ja", "𠮷野家𠮷𠮷𠮷", "0,0 𠮷野家𠮷𠮷", "0,14 𠮷")]
    public void LinesBreakAsTheLanguageDoes(string language, string text, params string[] expected)
    {
        using var player = new Speaking(language);
        Assert.Equal(expected, Lines(Layout(text, 60, space: 2)));
    }

    [Theory]
    [InlineData(144, "いそいで一杯、作りましょう！", "いそいで一杯、", "作りましょう！")]
    [InlineData(144, "麺とスープをえらんだら完成です。", "麺とスープをえらんだら", "完成です。")]
    [InlineData(144, "好きな具をのせて売れるラーメン", "好きな具をのせて売れる", "ラーメン")]
    [InlineData(60, "あさ、かきくけ、こ", "あさ、かき", "くけ、こ")]
    [InlineData(144, "注文です、店長！　売る物は", "注文です、店長！　", "売る物は")]
    [InlineData(144, "一杯めは、いい味。…二杯めは？", "一杯めは、いい味。", "…二杯めは？")]
    [InlineData(144, "ランクがいちばん上がるのは、きょう", "ランクがいちばん", "上がるのは、きょう")]
    [InlineData(132, "七夕の笹に、同じ願いが四十枚。字はぜんぶちがう。", "七夕の笹に、同じ願いが", "四十枚。", "字はぜんぶちがう。")]
    [InlineData(144, "たこが来た。丼の絵を九つかいておいたぞ、だ", "たこが来た。丼の絵を", "九つかいておいたぞ、だ")]
    [InlineData(252, "店の前に猫が一ぴき。列の三番目にならんでいます。", "店の前に猫が一ぴき。", "列の三番目にならんでいます。")]
    [InlineData(144, "ほうびがあるぞ。正月までに列をひとつにせよ！", "ほうびがあるぞ。正月", "までに列をひとつにせよ！")]
    [InlineData(274, "みなさん、のどがかわいたみたい。厨房にサーバーを置いて、飲み物を出しましょう！", "みなさん、のどがかわいたみたい。厨房に", "サーバーを置いて、飲み物を出しましょう！")]
    [InlineData(132, "銀河は、あたたかいスープでした。", "銀河は、あたたかい", "スープでした。")]
    [InlineData(157, "おたすけＡＴＭがひとつもらえます。", "おたすけＡＴＭが", "ひとつもらえます。")]
    public void JapaneseLinesEndWithAPhrase(int width, string text, params string[] expected)
    {
        using var japanese = new Speaking("ja");
        Assert.Equal(expected, Layout(text, width).Blocks.GroupBy(block => block.Y).Select(line => string.Concat(line.Select(block => block.Text))));
    }

    /// <summary>Filled to the last letter it needs two lines, with whole phrases it would need three.</summary>
    [Theory]
    [InlineData("火がたまったら、戦略の使いどきです。燃えている審査員さんは、点をはずんでくれます！", -1, 2)]
    [InlineData("火がたまったら、戦略の使いどきです。燃えている審査員さんは、点をはずんでくれます！", 35, 2)]
    [InlineData("火がたまったら、戦略の使いどきです。燃えている審査員さんは、点をはずんでくれます！", 36, 3)]
    public void AWholePhraseTakesAFurtherLineOnlyWhereThereIsRoom(string text, int height, int lines)
    {
        using var japanese = new Speaking("ja");
        Assert.Equal(lines, Layout(text, 274, height).Blocks.Select(block => block.Y).Distinct().Count());
    }

    [Theory]
    [InlineData("en", "one two six ten", "one two ", "six ten")]
    [InlineData("en", "one two three four five", "one two ", "three four", "five")]
    [InlineData("en", "one two six <co=ff>ten</co>", "one two ", "six ten")]
    [InlineData("en", "a. bcd efgh", "a. ", "bcd efgh")]
    [InlineData("ja", "はい、うえおか", "はい、", "うえおか")]
    [InlineData("ja", "い、あいうえおか", "い、あいう", "えおか")]
    [InlineData("ja", "あいうえ、かき", "あいうえ、", "かき")]
    [InlineData("ja", "みその大もり", "みその", "大もり")]
    [InlineData("ja", "足の力+ 口の力", "足の力+ ", "口の力")]
    [InlineData("ja", "あ！　いうえお", "あ！　", "いうえお")]
    public void CentredTextLeavesNoLonelyWord(string language, string text, params string[] expected)
    {
        using var player = new Speaking(language);
        var layout = Layout(text, 60, anchor: ANCHOR_CENTER | ANCHOR_TOP);
        Assert.Equal(expected, layout.Blocks.GroupBy(block => block.Y).Select(line => string.Concat(line.Select(block => block.Text))));
        Assert.All(layout.Blocks.GroupBy(block => block.Y), line => Assert.InRange(
            line.Min(block => block.X) + line.Max(block => block.X + block.Width), 60, 60 + (text.Contains('　') ? 12 : text.Contains(' ') ? 7 : 0)));
    }

    [Theory]
    [InlineData("ああ", ANCHOR_CENTER | ANCHOR_MIDDLE, "18,44 ああ")]
    [InlineData("ああ<br>い", ANCHOR_RIGHT | ANCHOR_BOTTOM, "36,76 ああ", "48,88 い")]
    [InlineData("<po=rm>ああ", ANCHOR_LEFT | ANCHOR_TOP, "36,44 ああ")]
    [InlineData("左<br><po=r>右", ANCHOR_LEFT | ANCHOR_TOP, "0,0 左右")]
    public void TextStandsWhereItIsAnchored(string text, int anchor, params string[] expected)
    {
        using var japanese = new Speaking("ja");
        Assert.Equal(expected, Lines(Layout(text, 60, 100, anchor)));
    }

    [Theory]
    [InlineData(24, "一<ff>二", "0,0 一", "0,24 二")]
    [InlineData(24, "一<br><ff><br>二<br>三<FF>四<ff>", "0,0 一", "0,24 二", "0,36 三", "0,48 四")]
    [InlineData(5, "<ff>一<ff><ff>二", "0,0 一", "0,12 二")]
    public void PagesAreAsHighAsTheBoxAndHoldALine(int height, string text, params string[] expected)
    {
        using var japanese = new Speaking("ja");
        Assert.Equal(expected, Lines(Layout(text, 600, height)));
    }

    [Fact]
    public void WhatDoesNotFitShrinks()
    {
        using var english = new Speaking("en");
        Assert.Equal(8, Layout("one two three four five", 40, 24, shrinks: true).GetRenderingFontSize());
        Assert.Equal(1, Layout("one two three", 1, 1, shrinks: true).GetRenderingFontSize());
        Assert.Equal(12, Layout("one<ff>two", 40, 24, shrinks: true).GetRenderingFontSize());
        var line = new TextLayout(true) { multiLine_ = false };
        line.SetSize(40, 12);
        line.SetText("0123456789");
        Assert.Equal((8, 40), (line.GetRenderingFontSize(), line.GetTextWidth()));
    }

    /// <summary>Names that players type are drawn as well.</summary>
    [Theory]
    [InlineData("<co=a,b>x")]
    [InlineData("<co=>x")]
    [InlineData("<co=99999999999>x")]
    [InlineData("<btn=x>")]
    [InlineData("<btn=>")]
    [InlineData("<btn=-5>")]
    [InlineData("<pic=>x")]
    [InlineData("<pic=nobody>x")]
    [InlineData("<pic=cook,a,b,c,d>x")]
    [InlineData("<pic=cook,-7,0,1,1>x")]
    [InlineData("<pic=cook,999>x")]
    [InlineData("<si=x>x")]
    [InlineData("<si=-3>x")]
    [InlineData("<st=999>x")]
    [InlineData("<bl=-1>x")]
    [InlineData("<kr=7>x")]
    [InlineData("<kr=0>")]
    [InlineData("<ruby=>x</ruby>")]
    [InlineData("<ruby=a/b/c>x</ruby>")]
    [InlineData("</ruby><ff></co>")]
    [InlineData("<<<>>>")]
    [InlineData("<co=ffffffffffffffffffffffffffffffffffffff>x")]
    [InlineData("\ud83c")]
    public void NoTagBreaksTheDrawing(string text)
    {
        TextLayout.AddPictograph("cook", new Seb(Still()) { Resource = new ResourceManager() }, 0, 0, 0, 0, 0, 100, false);
        foreach (string language in new[] { "ja", "en" })
        {
            using var player = new Speaking(language);
            Drawing.Of(g =>
            {
                g.DrawString(text, 0, 0);
                g.DrawStringBold(text, 0, 0, RED, ANCHOR_RIGHT);
                TextLayout.Draw(g, text, 0, 0, 5, 5, BLACK, 1, 34, true);
                Layout(text, 5, 5).Draw(g, 0, 0);
            });
        }
        TextLayout.ClearPictographs();
    }

    [Fact]
    public void TagsColourLettersAndOutlineThem()
    {
        var quads = Drawing.Of(g => g.DrawString("口<co=ff0000>口</co><bo=0,128,0>口", 0, 0, 17, BLUE)).Quads;
        Assert.Equal([0xFF0000FF, 0xFFFF0000, 0xFF008000, 0xFF0000FF], quads.Select(quad => quad.Color));
        Assert.True(quads[2].Box.Item3 > quads[3].Box.Item3);
    }

    [Fact]
    public void AnOutlineLiesBehindTheWholeText()
    {
        string Colours(Action<Vexa.Graphics> draw) => Drawing.Of(draw).Order;
        Assert.Equal("rrbb", Colours(g => { g.SetColor(BLUE); g.DrawStringBold("口口", 0, 0, RED); }));
        Assert.Equal("rrbg", Colours(g => { g.SetColor(BLUE); g.DrawStringBold("口<co=008000>口", 0, 0, RED); }));
        Assert.Equal("rrrb", Colours(g => { g.SetColor(BLUE); g.DrawStringShadow("口", 0, 0, RED); }));
    }

    [Fact]
    public void PicturesStandAmongLetters()
    {
        using var japanese = new Speaking("ja");
        var set = new ResourceManager { img = [new Image(Machine.Renderer.CreateTexture(32, 32))] };
        TextLayout.AddPictograph("cook", new Seb(Still()) { Resource = set }, 0, 1, 1, 0, 2, 100, false);
        var layout = Layout("口<pic=cook>口", 200);
        Assert.Equal(12 + 10 + 1 + 2 + 12, layout.GetTextWidth());
        layout.SetFontSize(24);
        layout.SetText("口<pic=cook>口");
        Assert.Equal(2 * 37, layout.GetTextWidth());
        layout.Flush();
        var box = Drawing.Of(g => layout.Draw(g, 100, 50)).Quads[1].Box;
        Assert.Equal((100 + 24 + 2, 50 + 4, 20, 20), box);
        TextLayout.ClearPictographs();
    }

    [Theory]
    [InlineData("책<kr=1>", "책이")]
    [InlineData("나<kr=1>", "나가")]
    [InlineData("3<kr=0>", "3은")]
    [InlineData("2<kr=2>", "2를")]
    [InlineData("2<kr=9>", "2")]
    public void KoreanParticlesFollowTheirWord(string text, string expected)
    {
        using var japanese = new Speaking("ja");
        Assert.Equal(["0,0 " + expected], Lines(Layout(text, 100)));
    }

    [Fact]
    public void TheTypewriterWritesTwentyLettersASecond()
    {
        using var japanese = new Speaking("ja");
        var layout = Layout("口口<pic=x>口口", 200);
        int[] Shown() => [Drawing.Of(g => layout.Draw(g, 0, 0)).Quads.Count, layout.IsEnd() ? 1 : 0];
        Assert.Equal([0, 0], Shown());
        layout.Frame();
        Assert.Equal([1, 0], Shown());
        layout.Frame();
        layout.Frame();
        Assert.Equal([2, 0], Shown());
        layout.Frame();
        Assert.Equal([3, 0], Shown());
        layout.Frame();
        Assert.Equal([4, 1], Shown());
        layout.Reset();
        Assert.Equal([0, 0], Shown());
        layout.Flush();
        layout.Frame();
        Assert.Equal([4, 1], Shown());
    }

    [Fact]
    public void ReadingsStandOverTheirLettersInJapanese()
    {
        int Letters(string language, bool dictionary, string text)
        {
            using var player = new Speaking(language);
            var layout = new TextLayout(false);
            layout.SetRubyEnable(dictionary);
            layout.SetText(text);
            layout.Flush();
            return Drawing.Of(g => layout.Draw(g, 50, 50)).Quads.Count;
        }

        TextLayout.AddRuby("拉麺|らー/めん\n店|みせ\nno reading");
        Assert.Equal(2 + 4, Letters("ja", true, "拉<co=ff>麺"));
        Assert.Equal(2, Letters("ja", false, "拉麺"));
        Assert.Equal(2, Letters("en", true, "拉麺"));
        Assert.Equal(3 + 2, Letters("ja", false, "<ruby=み/せ>店主の"));
        Assert.Equal(2 + 4 + 1, Letters("ja", false, "<ruby=みせぬし>店</ruby><em>主</em>"));
        TextLayout.ClearRuby();
    }

    [Fact]
    public void ABalloonFollowsTheLanguage()
    {
        var balloon = new Balloon("うまい", BLACK) { Seb = null };
        int Letters(string language)
        {
            using var player = new Speaking(language, ["うまい", "Delicious"]);
            if (language == "ja")
            {
                zanvo.vexa.util.Language.ClearTextTable();
            }
            balloon.SetShadow(false, 0);
            return Drawing.Of(g => balloon.Draw(g, 100, 100)).Quads.Count;
        }
        Assert.Equal([9, 3, 9], [Letters("en"), Letters("ja"), Letters("en")]);
    }

    [Fact]
    public void AWindowCanFollowTheWriting()
    {
        using var japanese = new Speaking("ja");
        var layout = Layout("あい<br>うえ", 200, 35, space: 4);
        Assert.Equal((12, 16, 28), (layout.GetLineHeight(), layout.GetLineStep(), layout.GetHeight()));
        var seen = new List<(int, int)>();
        for (int i = 0; i < 4; i++)
        {
            int next = layout.GetNextHeight();
            layout.Frame();
            seen.Add((next, layout.StringWidth()));
        }
        Assert.Equal([(12, 12), (12, 24), (28, 12), (28, 24)], seen);
        layout.AdjustSize();
        Assert.Equal(28, layout.GetRenderingHeight());
    }

    [Fact]
    public void WordsCanBeReplaced()
    {
        TextLayout.SetReplaceWord("店主", "大将");
        try
        {
            using var japanese = new Speaking("ja");
            Assert.Equal(["0,0 大将です"], Lines(Layout("店主です", 100)));
            Assert.Equal("大将と大将", TextLayout.Replace("<0>と店主", "店主"));
        }
        finally
        {
            TextLayout.SetReplaceWord("店主", "店主");
        }
    }

    /// <summary>A cook of 10 x 10, 2 below the line's top.</summary>
    private static byte[] Still()
    {
        var writer = new SebWriter(1);
        writer.AddStill(new SebKey(0, 0, 0, 2, 10, 10));
        return writer.ToArray();
    }
}
