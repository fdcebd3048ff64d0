using Noren.Content.Art;
using Noren.Content.Tables;

namespace Noren.Content.Sets;

/// <summary>The national map and the small one on which a new game chooses its region.</summary>
internal static class Country
{
    /// <summary>The land in the order of its table; before it the sea, which fades with the distance from it.</summary>
    private static readonly string[] chips =
    [
        "plain", "forest", "mountain", "snow-mountain", "office", "office-closed", "field", "big-field", "orchard", "harbour",
        "big-harbour", "onsen", "street", "workshop", "station", "cellar", "festival",
    ];

    /// <summary>Land as cells of a map, and what stands there alone.</summary>
    public static PictureSet Chips
    {
        get
        {
            var set = new PictureSet { { RESJAPAN_SEB_SEA, () => Animation.Frames(((byte[])[170, 130, 60]).Select(alpha => (Cel)Cursors.Wash(Indigo[4], alpha, 12))) } };
            for (int i = 0; i < chips.Length; i++)
            {
                string chip = chips[i];
                set.Add(RESJAPAN_SEB_SEA + 1 + i, () => Animation.Frames([Landscape.Draw(chip), Landscape.DrawAlone(chip)]));
            }
            foreach (var (number, (ground, things)) in RegionArt.ByRow("JapanChipModel", region => region.Places))
            {
                set.Add(RESJAPAN_SEB_SEA + number, () => Animation.Frames([Landscape.Draw(ground, things), Landscape.DrawAlone(things)]));
            }
            return set;
        }
    }

    public static PictureSet Regions => new()
    {
        { RESMINI_JAPAN_SEB_REGION, () => Animation.Frames(((Ramp[])[Leaf, Shu, Teal, Amber, Sakura, Indigo, Cedar, Steel]).Select(ramp => (Cel)Ground.Cell((a, b) => ramp[(a + b) % 4 < 2 ? 3 : 2], 6).Cut(0, 0, 12, 6))) },
        { RESMINI_JAPAN_SEB_BACK, () => Animation.Still(Windows.WaveScales(60, 80, Indigo[1], Indigo[2]).Cut(20, 0, 20, 73)) },
    };
}
