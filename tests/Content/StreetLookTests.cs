using Noren.Content;
using Noren.Content.Art;
using Noren.Content.Sets;
using Noren.Content.Tables;
using Xunit;

namespace Noren.Tests;

/// <summary>One knows by the street in which prefecture the shop stands.</summary>
public class StreetLookTests
{
    [Fact]
    public void EveryPrefectureHasAStreetLikeNoOther()
    {
        var library = new Library(Workshop.Find(), new Results());
        Assert.Equal(library["Prefecture"].Rows.Length, StreetLooks.All.Length);
        Assert.Equal(StreetLooks.All.Length, StreetLooks.All.Select(look => (look.Land, look.Open, look.Pavement, look.Trees[1], look.Trees[2], look.Houses)).Distinct().Count());
    }

    /// <summary>It is drawn from its cell in the plan, so a street without that cell would never show it.</summary>
    [Fact]
    public void EveryGreatLandmarkHasItsPlaceInTheStreet()
    {
        string sources = Workshop.Find().PathOf("");
        var plans = Directory.GetFiles(sources, "?? *.txt", SearchOption.AllDirectories).Where(file => Path.GetFileName(Path.GetDirectoryName(file)) == "maps")
            .ToDictionary(file => int.Parse(Path.GetFileName(file)[..2]), File.ReadAllText);
        int[] wanted = [.. Enumerable.Range(1, StreetLooks.All.Length).Where(place => StreetLooks.All[place - 1].Landmark != GreatLandmark.None)];
        Assert.NotEmpty(wanted);
        Assert.Equal(wanted, plans.Where(plan => plan.Value.Contains('@')).Select(plan => plan.Key).Order());
    }

    /// <summary>A train went on over the open sea, and boats over the railing of a bridge and the corner of a quay.</summary>
    [Theory]
    [InlineData(nameof(GreatLandmarks.PeakAtTheSea), 122, false)]
    [InlineData(nameof(GreatLandmarks.FiveArches), 36, true)]
    [InlineData(nameof(GreatLandmarks.CityTower), 36, true)]
    public void TrainsStayOnLandAndBoatsOnWater(string name, int length, bool sails)
    {
        var landmark = (GreatLandmark)typeof(GreatLandmarks).GetField(name)!.GetValue(null)!;
        var picture = landmark.Draw(Season.Summer);
        Cel[] places = [.. landmark.Live(Season.Summer).SelectMany(cels => cels).Where(cel => cel.Width == length)];
        Assert.NotEmpty(places);
        HashSet<uint> water = [.. Enumerable.Range(650, 50).SelectMany(x => Enumerable.Range(80, 30).Select(y => ColorAt(x, y)))];
        Assert.All(places, place =>
        {
            int x = GreatLandmark.CornerX + place.X, y = GreatLandmark.CornerY + place.Y + place.Height * 4 / 5;
            Assert.All([x, x + length / 2, x + length - 1], part => Assert.Equal(sails, water.Contains(ColorAt(part, y))));
        });

        uint ColorAt(int x, int y) => picture.Pixels[y * picture.Width + x];
    }

    [Fact]
    public void APostcardShowsWhatStandsInTheStreet()
    {
        var library = new Library(Workshop.Find(), new Results());
        var things = Archives.All.First(archive => archive.Name == "season").Sets[0];
        Assert.All(library["Prefecture"].Rows.Where(prefecture => prefecture.Region > 0 && StreetLooks.All[prefecture.Number].Landmark == GreatLandmark.None), prefecture =>
        {
            var street = library.Maps[prefecture["street"]].Grid;
            Assert.Contains(things.NumberOf(StreetLooks.All[prefecture.Number].Sight), street.Cells.Select(cell => library["ChipModel"][street[cell.X, cell.Y]["chip"]].Numbers("picture")[0]));
        });
    }
}
