using Noren.Content.Art;

namespace Noren.Content.Sets;

/// <summary>The national map.</summary>
internal static class Country
{
    /// <summary>The land in the order of its table; before it the sea, which fades with the distance from it.</summary>
    private static readonly string[] chips =
    [
        "plain", "forest", "mountain", "snow-mountain", "office", "office-closed", "field", "big-field", "orchard", "harbour",
        "big-harbour", "onsen", "street", "workshop", "station", "cellar", "festival",
    ];

    private const int Sea = 0;

    /// <summary>Land as cells of a map, and what stands there alone.</summary>
    public static PictureSet Chips
    {
        get
        {
            var set = new PictureSet { { Sea, () => Animation.Frames(((byte[])[170, 130, 60]).Select(alpha => (Cel)Cursors.Wash(Indigo[4], alpha, 12))) } };
            for (int i = 0; i < chips.Length; i++)
            {
                string chip = chips[i];
                set.Add(Sea + 1 + i, () => Animation.Frames([Landscape.Draw(chip), Landscape.DrawAlone(chip)]));
            }
            foreach (var (number, (ground, things)) in RegionArt.ByRow("JapanChipModel", region => region.Places))
            {
                set.Add(Sea + number, () => Animation.Frames([Landscape.Draw(ground, things), Landscape.DrawAlone(things)]));
            }
            return set;
        }
    }
}
