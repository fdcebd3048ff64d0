#nullable enable
using System.Runtime.CompilerServices;
using Noren.Content;
using Xunit;

namespace Noren.Tests;

public class BuilderTests
{
    [Fact]
    public void ADrawingThatFailsLeadsToItsLine()
    {
        var problem = new Builder(new Workshop(ThisFolder()), "").Run(new Broken()).Problems.Single();
        Assert.Equal("BuilderTests.cs", problem.File);
        Assert.Equal(Broken.Line, problem.Line);
        Assert.Contains("no paint", problem.Message);
    }

    private static string ThisFolder([CallerFilePath] string file = "") => Path.GetDirectoryName(file)!;

    private sealed class Broken : IStep
    {
        public static int Line { get; private set; }

        public string Name => "broken";

        public IReadOnlyList<string> Sources => [""];

        public void Run(Workshop workshop, Results results) => Parallel.For(0, 1, _ => Paint());

        private static void Paint() => throw new InvalidOperationException($"no paint {Line = Here()}");

        private static int Here([CallerLineNumber] int line = 0) => line;
    }
}
