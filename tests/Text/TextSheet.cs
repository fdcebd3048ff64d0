using Noren.Host;
using zanvo.vexa.ui;
using zanvo.vexa.util;
using static zanvo.vexa.ui.Graphics;
using Vexa = zanvo.vexa.ui;

namespace Noren.Tests;

/// <summary>Texts in every way they can be drawn, in one picture of 240 x 320 units: Japanese on the left, English on the right.</summary>
public sealed class TextSheet : IDisposable
{
    private const int PAPER = unchecked((int)0xFFFFFBEF), INK = unchecked((int)0xFF1F1A2B), INDIGO = unchecked((int)0xFF3D5FA3),
        LACQUER = unchecked((int)0xFFB83A33), SAND = unchecked((int)0xFFF0CF9B), AMBER = unchecked((int)0xFFF2B233);

    private static readonly string[][] english_ =
    [
        ["本日のラーメン", "Today's ramen"], ["味噌チャーシュー", "Miso with roast pork"], ["売上 <0>円", "Sales <0> yen"],
        ["こってりした<co=b83a33>豚骨</co>に、<pic=egg>味玉と<bo=f2b233><co=ffffff>特製</co></bo>の具。", "A rich <co=b83a33>pork bone</co> soup with an <pic=egg> egg and <bo=f2b233><co=ffffff>special</co></bo> toppings."],
        ["<si=20>大</si>盛り<si=8>（無料）</si>", "<si=20>Large</si> bowl <si=8>(free)</si>"],
        ["<st=1>太字</st>と<st=2>斜体</st>", "<st=1>Bold</st> and <st=2>italic</st>"],
        ["うまい！", "Delicious!"], ["高い…", "Too dear…"], ["もう<co=b83a33>一杯</co>ください", "One <co=b83a33>more bowl</co>, please"],
        ["全国ラーメン選手権", "Ramen championship"],
        ["中央の<br>二行", "Two lines in<br>the middle"], ["右下", "Lower right"],
        ["のれんの向こう", "Behind the curtain the owner smiled."],
    ];

    private readonly ResourceManager set_ = new() { img = [Window(), Egg()] };
    private readonly Seb window_, egg_;

    public TextSheet()
    {
        var window = new SebWriter(10);
        window.AddLayer([.. Enumerable.Range(0, 9).Select(i => new SebKey(i, 0, 0, 0, 4, Height(i / 3), U: i % 3 * 4, V: i / 3 * 8 - i / 6 * 7)), new SebKey(9, 0, 0, 0, 10, 6, U: 12)]);
        var egg = new SebWriter(1);
        egg.AddStill(new SebKey(0, 1, 0, 1, 12, 10));
        (window_, egg_) = (new Seb(window.ToArray()) { Resource = set_ }, new Seb(egg.ToArray()) { Resource = set_ });
        TextLayout.AddPictograph("egg", egg_, 0, 1, 0, 0, 1, 100, false);
        TextLayout.AddRuby("味噌|みそ");

        static int Height(int row) => row switch { 0 => 8, 1 => 1, _ => 9 };
    }

    public void Draw(Vexa.Graphics g)
    {
        g.FillRect(0, 0, 240, 320, PAPER);
        Column(g, 4);
        g.DrawLine(120, 0, 120, 320);
        Machine.System = new HeadlessSystem { Language = "en", Country = "GB" };
        Language.SetTextTable(english_);
        Column(g, 124);
    }

    public void Dispose()
    {
        Language.ClearTextTable();
        TextLayout.ClearPictographs();
        TextLayout.ClearRuby();
        set_.Dispose();
    }

    private void Column(Vexa.Graphics g, int x)
    {
        const int Width = 112;
        g.PushOrigin(x, 4, false);
        g.FillRect(0, 0, Width, 16, INDIGO);
        g.SetColor(WHITE);
        g.DrawStringBold("本日のラーメン", Width / 2, 8, INK, ANCHOR_CENTER | ANCHOR_MIDDLE);
        g.SetColor(INK);
        g.DrawStringShadow("味噌チャーシュー", 0, 20, SAND);
        g.DrawString(Language.LT("売上 <0>円", 12800), Width, 34, ANCHOR_RIGHT | ANCHOR_TOP);
        g.DrawString("<si=20>大</si>盛り<si=8>（無料）</si>", 0, 46);
        g.DrawString("<st=1>太字</st>と<st=2>斜体</st>", Width, 68, ANCHOR_RIGHT | ANCHOR_TOP);

        Box(g, 0, 84, Width, 48);
        TextLayout.Draw(g, "こってりした<co=b83a33>豚骨</co>に、<pic=egg>味玉と<bo=f2b233><co=ffffff>特製</co></bo>の具。", 2, 86, Width - 4, 44, INK, 4, 17, false);
        Box(g, 0, 136, 54, 36);
        TextLayout.Draw(g, "中央の<br>二行", 0, 136, 54, 36, INK, 2, ANCHOR_CENTER | ANCHOR_MIDDLE, false);
        Box(g, 58, 136, 54, 36);
        TextLayout.Draw(g, "右下", 58, 136, 54, 36, INK, 2, ANCHOR_RIGHT | ANCHOR_BOTTOM, false);

        Box(g, 0, 176, 60, 13);
        g.DrawText("全国ラーメン選手権", 1, 182.5f, 58, ANCHOR_LEFT | ANCHOR_MIDDLE);
        Box(g, 64, 176, 48, 13);
        g.DrawTextBold("本日のラーメン", 64, 182.5f, 48, AMBER, ANCHOR_CENTER | ANCHOR_MIDDLE);

        var writing = new TextLayout { lineSpace_ = 6, color_ = INK };
        writing.SetSize(Width, 48);
        writing.SetRubyEnable(true);
        writing.SetText(Language.Japanese() ? "<ruby=てんしゅ>店主</ruby>の<co=b83a33>味噌</co>は<em>本物</em>だ。" : "のれんの向こう");
        writing.Flush();
        writing.Draw(g, 0, 198);

        Speak(g, "うまい！", 30, 262, INK, 9);
        Speak(g, "高い…", 86, 262, Balloon.COLOR_RED, 9);
        Speak(g, "もう<co=b83a33>一杯</co>ください", 58, 288, INK, 10);
        g.PushMatrix(Matrix.Rotate(-8, 0, 0));
        TextLayout.Draw(g, "うまい！<co=b83a33>本日のラーメン</co>", 4, 304, INK, 17, false);
        g.PopMatrix();
        g.PopOrigin();
    }

    private void Speak(Vexa.Graphics g, string text, int x, int y, int color, int size)
    {
        new Balloon(text, color) { Seb = window_, FontSize = size }.Draw(g, x, y);
        g.FillRect(x, y, 1, 1, LACQUER);
    }

    private static void Box(Vexa.Graphics g, int x, int y, int width, int height)
    {
        g.SetColor(SAND);
        g.DrawRect(x, y, width - 1, height - 1);
        g.SetColor(INK);
    }

    /// <summary>The nine pieces of a balloon, and its tail beside them.</summary>
    private static Image Window() => Paint(22,
        "..kkkkkkkk............", ".kwwwwwwwwk...........", "kwwwwwwwwwwk..........", "kwwwwwwwwwwk..kwwwwk..", "kwwwwwwwwwwk...kwwk...",
        "kwwwwwwwwwwk....kk....", "kwwwwwwwwwwk..........", "kwwwwwwwwwwk..........", "kwwwwwwwwwwk..........", "kwwwwwwwwwwk..........",
        "kwwwwwwwwwwk..........", "kwwwwwwwwwwk..........", "kwwwwwwwwwwk..........", "kwwwwwwwwwwk..........", "kwwwwwwwwwwk..........",
        "kwwwwwwwwwwk..........", ".kwwwwwwwwk...........", "..kkkkkkkk............");

    private static Image Egg() => Paint(12,
        "....oooo....", "..oowwwwoo..", ".owwwwwwwwo.", ".owwwyyywwo.", "owwwyyyyywwo", "owwwyyyyywwo", ".owwwyyywwo.", ".owwwwwwwwo.", "..oowwwwoo..",
        "....oooo....");

    private static Image Paint(int width, params string[] rows) => new(new Picture(width, rows.Length, [.. string.Concat(rows).Select(letter => letter switch
    {
        'w' => 0xFFFFFBEF,
        'k' => 0xFF3D5FA3,
        'o' => 0xFF8A5A3C,
        'y' => 0xFFF2B233,
        _ => 0u,
    })]));
}
