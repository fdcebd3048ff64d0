using Noren.Content;
using Noren.Content.Art;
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
}
