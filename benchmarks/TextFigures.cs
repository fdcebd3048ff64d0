using zanvo.vexa.ui;

namespace Noren.Bench;

/// <summary>Tagged texts on the machine that is set up: each one new, and the same ones again.</summary>
internal static class TextFigures
{
    private const int TEXTS = 500;

    public static IEnumerable<Figure> All(string prefix, Action endFrame)
    {
        var g = new Graphics();
        string[] known = [.. Enumerable.Range(0, TEXTS).Select(Text)];
        int next = TEXTS;

        int Draw(Func<int, string> text)
        {
            g.BeginPaint();
            for (int i = 0; i < TEXTS; i++)
            {
                g.DrawString(text(i), i % 100, i % 300);
            }
            g.EndPaint();
            endFrame();
            return TEXTS;
        }

        yield return Figure.Rate(prefix + "texts.new_per_s", "texts/s", () => Draw(_ => Text(next++)));
        yield return Figure.Rate(prefix + "texts.again_per_s", "texts/s", () => Draw(i => known[i]));
        yield return Figure.Bytes(prefix + "texts.again_bytes", () => Draw(i => known[i]));
    }

    private static string Text(int number) => $"<co=c23a2e>味噌ラーメン</co> {number}杯目、<si=16>大盛り</si>で！";
}
