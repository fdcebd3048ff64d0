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

    /// <summary>It went on over the open sea.</summary>
    [Fact]
    public void TheTrainAtTheCoastStaysOnLand()
    {
        var land = GreatLandmarks.PeakAtTheSea.Draw(Season.Summer);
        Cel[] trains = [.. GreatLandmarks.PeakAtTheSea.Live(Season.Summer).SelectMany(cels => cels).Where(cel => cel is { Width: > 100, Height: < 20 })];
        Assert.NotEmpty(trains);
        Assert.All(trains, train =>
        {
            int x = GreatLandmark.CornerX + train.X + train.Width - 1, y = GreatLandmark.CornerY + train.Y + train.Height - 1;
            // There it is green or sand.
            Assert.True(x < land.Width && (land.Pixels[y * land.Width + x] >> 8 & 255) > (land.Pixels[y * land.Width + x] & 255), $"At {x} is no land");
        });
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
