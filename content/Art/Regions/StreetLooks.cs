using static Noren.Content.Art.Lands;
using static Noren.Content.Art.Trees;

namespace Noren.Content.Art;

/// <summary>How the streets of all prefectures look, in the order of their table: neighbours never have the same land, trees and roofs.</summary>
public static class StreetLooks
{
    private static readonly Season[] lateSpring = [Season.Winter, Season.Summer, Season.Autumn, Season.Winter], mild = [Season.Spring, Season.Summer, Season.Autumn, Season.MildWinter],
        alwaysSummer = [Season.Summer, Season.Summer, Season.Summer, Season.Summer];

    private static readonly HouseStyle northern = new(Teal, Shu, Indigo) { Slope = .85 }, bricks = new(Steel, Teal, Indigo) { Walls = Shu, OtherWalls = Cream, Slope = .7 },
        offices = new(Indigo, Steel, Sumi) { Walls = Steel, OtherWalls = Cream, Slope = .06, MoreFloors = 2 }, neon = new(Shu, Indigo, Amber) { Walls = Amber, OtherWalls = Teal, Slope = .06, MoreFloors = 1 },
        thatched = new(Hinoki, Hinoki, Palette.Cedar) { OtherWalls = Palette.Cedar, Slope = .95 }, wooden = new(Sumi, Palette.Cedar, Steel) { Walls = Palette.Cedar },
        oldTown = new(Sumi, Sumi, Steel) { Walls = Hinoki, OtherWalls = Palette.Cedar }, blackAndWhite = new(Sumi, Steel, Sumi) { OtherWalls = Cream },
        redTiles = new(Shu, Palette.Cedar, Shu) { OtherWalls = Cream }, clay = new(Steel, Sumi, Indigo) { Walls = Amber, OtherWalls = Cream },
        harbour = new(Teal, Indigo, Shu) { OtherWalls = Sakura }, island = new(Shu, Shu, Amber) { OtherWalls = Stone, Slope = .45 }, farms = new(Palette.Cedar, Indigo, Palette.Cedar);

    private static readonly TreeKind snowyPeak = Peak(Indigo, Cream), greenPeak = Peak(Leaf, Palette.Grass), rockPeak = Peak(Stone, Cream), volcano = Peak(Stone, Stone, true), dune = Peak(Hinoki, Hinoki);

    public static readonly StreetLook[] All =
    [
        // Tohoku: Fukushima, Yamagata, Miyagi, Iwate, Akita, Aomori
        new(),
        new() { Land = Safflowers, Trees = [Apple, Cherry, Fir, Apple], Houses = thatched },
        new() { Trees = [Cherry, Pine, Birch, Plum], Open = Sea, Landmark = GreatLandmarks.PineIslands },
        new() { Land = Heath, Trees = [Cherry, WhiteBirch, Larch, Plum], Houses = wooden },
        new() { Land = Moss, Trees = [Cherry, Trees.Cedar, Birch, Plum], Houses = oldTown },
        new() { Land = NorthernLawn, Open = Sea, Landmark = GreatLandmarks.PaperWarrior, Trees = [Apple, Fir, Apple, Apple], Houses = northern },
        // Hokkaido: Hakodate, Sapporo, Asahikawa, Kushiro
        new() { Land = NorthernLawn, Open = Sea, Landmark = GreatLandmarks.HarbourHill, Pavement = Bricks, HasRails = true, Trees = [Cherry, Pine, Fir, Plum], Houses = bricks, Year = lateSpring },
        new() { Sight = "clock house", Land = NorthernLawn, Hill = snowyPeak, Pavement = Concrete, Trees = [WhiteBirch, Larch, WhiteBirch, Plum], Houses = northern, Year = lateSpring },
        new() { Sight = "zoo gate", Land = Lavender, Hill = snowyPeak, Trees = [WhiteBirch, Fir, Fir, Plum], Houses = thatched, Year = lateSpring },
        new() { Land = Heath, Open = Lands.DriftIce, Landmark = GreatLandmarks.DriftIce, Pavement = Planks, Trees = [Larch, Fir, WhiteBirch, Plum], Houses = harbour, Year = lateSpring },
        // Kanto: Ibaraki, Tochigi, Gunma, Saitama, Chiba, Kanagawa, Tokyo
        new() { Sight = "rocket", Open = Sea, Trees = [Plum, Pine, Oak, Plum], Houses = farms },
        new() { Sight = "cut stone", Land = Moss, Hill = greenPeak, Pavement = DarkStones, Trees = [Trees.Cedar, Trees.Cedar, Maple, Plum], Houses = wooden },
        new() { Sight = "daruma", Land = Heath, Hill = rockPeak, Pavement = Earth, Trees = [Birch, Larch, Oak, Birch], Houses = new(Steel, Shu, Sumi) { Walls = Hinoki } },
        new() { Sight = "bonsai", Land = MossPhlox, Open = ClearWater, Pavement = DarkStones, Trees = [Ginkgo, Pine, Oak, Ginkgo], Houses = blackAndWhite },
        new() { Sight = "small train", Land = Rape, Open = Sea, Trees = [Oak, Palm, Oak, Pine], Houses = harbour, Year = mild },
        new() { Open = Sea, Landmark = GreatLandmarks.Statue, Pavement = Bricks, Road = DarkAsphalt, Trees = [Ginkgo, Pine, Ginkgo, Camellia], Houses = new(Teal, Shu, Indigo) { Walls = Shu, OtherWalls = Cream, MoreFloors = 1 } },
        new() { Land = SteelPlaza, Open = ClearWater, Landmark = GreatLandmarks.CityTower, Pavement = Concrete, Road = DarkAsphalt, Trees = [Cherry, Ginkgo, Ginkgo, Ginkgo], Houses = offices },
        // Chubu: Yamanashi, Shizuoka, Nagano, Niigata, Toyama, Ishikawa, Fukui, Gifu, Aichi
        new() { Open = Sea, Hill = snowyPeak, Landmark = GreatLandmarks.PeakAtTheLake, Pavement = Earth, Trees = [Cherry, Fir, Apple, Plum], Houses = wooden },
        new() { Land = Tea, Open = Sea, Landmark = GreatLandmarks.PeakAtTheSea, Trees = [Mandarin, Pine, Mandarin, Plum], Houses = clay, Year = mild },
        new() { Land = Heath, Open = ClearWater, Hill = rockPeak, Landmark = GreatLandmarks.BlackKeep, Pavement = DarkStones, Trees = [Larch, WhiteBirch, Larch, Apple], Houses = blackAndWhite },
        new() { Sight = "rice racks", Land = Paddies, Open = Sea, Pavement = Earth, Trees = [Cherry, Trees.Cedar, Oak, Plum], Houses = farms },
        new() { Sight = "tram", Land = Tulips, Hill = snowyPeak, HasRails = true, Trees = [Fir, Cherry, Birch, Plum], Houses = new(Sumi, Indigo, Teal) },
        new() { Sight = "roped pine", Land = Moss, Open = Sea, Pavement = DarkStones, Trees = [Plum, Pine, Pine, Pine], Houses = oldTown },
        new() { Sight = "street dinosaur", Land = Heath, Open = Sea, Pavement = Earth, Trees = [Bamboo, Bamboo, Birch, Plum], Houses = new(Steel, Teal, Steel) },
        new() { Sight = "thatched house", Land = SouthernLawn, Open = ClearWater, Pavement = Planks, Trees = [Maple, Trees.Cedar, Fir, Maple], Houses = thatched },
        new() { Sight = "golden fish roof", Land = StonePlaza, Pavement = Bricks, Trees = [Oak, Camellia, Oak, Camellia], Houses = new(Amber, Steel, Amber) { MoreFloors = 1 } },
        // Kinki: Mie, Shiga, Nara, Wakayama, Kyoto, Hyogo, Osaka
        new() { Sight = "wedded rocks", Open = Sea, Pavement = Pebbles, Trees = [Trees.Cedar, Pine, Trees.Cedar, Plum], Houses = oldTown, Year = mild },
        new() { Sight = "clay badger", Open = ClearWater, Pavement = DarkStones, Trees = [Cherry, Willow, Willow, Plum], Houses = blackAndWhite },
        new() { Sight = "deer", Land = SouthernLawn, Hill = greenPeak, Pavement = Earth, Trees = [Cherry, Maple, Cherry, Plum], Houses = oldTown },
        new() { Sight = "waterfall", Land = Terraces, Open = Sea, Pavement = Earth, Trees = [Plum, Mandarin, Trees.Cedar, Plum], Houses = clay, Year = mild },
        new() { Land = Moss, Hill = greenPeak, Landmark = GreatLandmarks.PagodaHill, Pavement = DarkStones, Road = Track, Trees = [Cherry, Bamboo, Maple, Bamboo], Houses = oldTown },
        new() { Land = Gravel, Open = Sea, Landmark = GreatLandmarks.WhiteKeep, Pavement = WhiteStones, Trees = [Cherry, Pine, Cherry, Pine], Houses = new(Steel, Steel, Indigo) { OtherWalls = Cream, MoreFloors = 1 } },
        new() { Sight = "neon shop", Land = SandPlaza, Open = ClearWater, Pavement = Bricks, Road = DarkAsphalt, Trees = [Ginkgo, Willow, Willow, Cherry], Houses = neon },
        // Chugoku: Okayama, Tottori, Shimane, Hiroshima, Yamaguchi
        new() { Sight = "storehouse", Open = ClearWater, Pavement = WhiteStones, Trees = [Willow, Willow, Olive, Olive], Houses = blackAndWhite },
        new() { Land = Lands.Dunes, Open = Sea, Hill = dune, Landmark = GreatLandmarks.Dunes, Pavement = Earth, Trees = [Pine, Pine, Pine, Pine], Houses = redTiles },
        new() { Sight = "rope shrine", Land = Moss, Open = ClearWater, Pavement = Pebbles, Trees = [Pine, Pine, Trees.Cedar, Pine], Houses = redTiles },
        new() { Open = Sea, Landmark = GreatLandmarks.RedGate, HasRails = true, Trees = [Lemon, Camellia, Lemon, Plum], Houses = new(Indigo, Steel, Shu) { MoreFloors = 1 }, Year = mild },
        new() { Land = Heath, Open = ClearWater, Landmark = GreatLandmarks.FiveArches, Pavement = WhiteStones, Trees = [Mandarin, Cherry, Mandarin, Plum], Houses = clay },
        // Shikoku: Tokushima, Kochi, Ehime, Kagawa
        new() { Open = Sea, Landmark = GreatLandmarks.HangingBridge, Pavement = Planks, Trees = [Cherry, Bamboo, Lemon, Plum], Houses = new(Indigo, Indigo, Sumi) { OtherWalls = Cream }, Year = mild },
        new() { Sight = "straw fire", Land = SouthernLawn, Open = ClearWater, HasRails = true, Trees = [Palm, Trees.Cedar, Palm, Plum], Houses = clay, Year = mild },
        new() { Land = Terraces, Open = Sea, Landmark = GreatLandmarks.BathPalace, Pavement = WhiteStones, Trees = [Mandarin, Mandarin, Mandarin, Mandarin], Houses = redTiles, Year = mild },
        new() { Sight = "round hill", Land = Heath, Open = Sea, Hill = greenPeak, Pavement = Earth, Trees = [Olive, Pine, Olive, Olive], Houses = blackAndWhite, Year = mild },
        // Kyushu: Oita, Saga, Kumamoto, Miyazaki, Nagasaki, Kagoshima, Okinawa, Fukuoka
        new() { Sight = "steam vent", Land = SouthernLawn, Hill = volcano, Pavement = DarkStones, Trees = [Bamboo, Bamboo, Plum, Plum], Houses = wooden, Year = mild },
        new() { Sight = "resting balloon", Land = Paddies, Open = Mud, Trees = [Cherry, Willow, Oak, Plum], Houses = thatched, Year = mild },
        new() { Sight = "curved wall", Land = SouthernLawn, Hill = volcano, Pavement = DarkStones, HasRails = true, Trees = [Ginkgo, Ginkgo, Camellia, Camellia], Houses = blackAndWhite, Year = mild },
        new() { Sight = "palm", Land = SouthernLawn, Open = Sea, Pavement = WhiteStones, Trees = [Palm, Palm, Mandarin, Palm], Houses = island, Year = mild },
        new() { Sight = "dancing dragon", Open = Sea, Pavement = DarkStones, HasRails = true, Trees = [Camellia, Palm, Camellia, Palm], Houses = harbour, Year = mild },
        new() { Land = Ash, Open = Sea, Hill = volcano, Landmark = GreatLandmarks.Volcano, HasRails = true, Trees = [Camellia, Palm, Mandarin, Palm], Houses = new(Sumi, Shu, Steel), Year = mild },
        new() { Land = Coral, Open = ClearWater, Landmark = GreatLandmarks.RedCastle, Pavement = WhiteStones, Trees = [Palm, Camellia, Palm, Palm], Houses = island, Year = alwaysSummer },
        new() { Sight = "river stall", Land = CreamPlaza, Open = ClearWater, Pavement = Concrete, Road = DarkAsphalt, Trees = [Cherry, Willow, Plum, Willow], Houses = neon, Year = mild },
    ];
}
