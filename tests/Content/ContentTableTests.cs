using Noren.Content;
using Noren.Content.Tables;
using Xunit;

namespace Noren.Tests;

/// <summary>The tables, texts and plans of the game itself.</summary>
public class ContentTableTests
{
    private static readonly Workshop workshop = Workshop.Find();

    [Fact]
    public void NothingIsWrongWithTheContent()
    {
        var problems = Checker.Run(workshop).Problems.Where(problem => !problem.IsWarning);
        Assert.True(!problems.Any(), string.Join('\n', problems));
    }
}
