#nullable enable
using System.Reflection;
using Xunit.Abstractions;
using Xunit.Sdk;

[assembly: Xunit.TestFramework("Noren.Tests.Lanes", "tests")]
[assembly: Xunit.TestCollectionOrderer("Noren.Tests.Order", "tests")]
[assembly: Xunit.TestCaseOrderer("Noren.Tests.Order", "tests")]

namespace Noren.Tests;

/// <summary>
/// Lets several processes share the tests: each takes the next class that no other has taken, or the next test of a long class. NOREN_LANES
/// names the folder in which they write that down; without it one process runs all.
/// </summary>
public sealed class Lanes(IMessageSink messages) : XunitTestFramework(messages)
{
    protected override ITestFrameworkExecutor CreateExecutor(AssemblyName name) => new Executor(name, SourceInformationProvider, DiagnosticMessageSink);

    private sealed class Executor(AssemblyName name, ISourceInformationProvider sources, IMessageSink messages) : XunitTestFrameworkExecutor(name, sources, messages)
    {
        protected override async void RunTestCases(IEnumerable<IXunitTestCase> cases, IMessageSink sink, ITestFrameworkExecutionOptions options)
        {
            using var runner = new Runner(TestAssembly, cases, DiagnosticMessageSink, sink, options);
            await runner.RunAsync();
        }
    }

    private sealed class Runner(ITestAssembly assembly, IEnumerable<IXunitTestCase> cases, IMessageSink messages, IMessageSink sink, ITestFrameworkExecutionOptions options)
        : XunitTestAssemblyRunner(assembly, cases, messages, sink, options)
    {
        private static readonly string? folder = Environment.GetEnvironmentVariable("NOREN_LANES");

        protected override Task<RunSummary> RunTestCollectionAsync(IMessageBus bus, ITestCollection collection, IEnumerable<IXunitTestCase> cases, CancellationTokenSource stop) =>
            folder != null && Order.IsLong(collection) ? ShareOut(bus, collection, cases, stop)
                : folder == null || Take(collection.DisplayName) ? base.RunTestCollectionAsync(bus, collection, cases, stop)
                : Task.FromResult(new RunSummary());

        /// <summary>Other processes may run other tests of the class at the same time.</summary>
        private async Task<RunSummary> ShareOut(IMessageBus bus, ITestCollection collection, IEnumerable<IXunitTestCase> cases, CancellationTokenSource stop)
        {
            var summary = new RunSummary();
            foreach (var test in cases.Where(test => Take(test.DisplayName)))
            {
                summary.Aggregate(await base.RunTestCollectionAsync(bus, collection, [test], stop));
            }
            return summary;
        }

        private static bool Take(string name)
        {
            try
            {
                File.Open(Path.Combine(folder!, string.Concat(name.Where(char.IsLetterOrDigit))), FileMode.CreateNew).Dispose();
                return true;
            }
            catch (IOException)
            {
                return false;
            }
        }
    }
}

/// <summary>The order is shuffled, but the same for the same seed, so that what depends on it can be repeated: NOREN_ORDER is a seed, or a file with names in order.</summary>
public sealed class Order : Xunit.ITestCollectionOrderer, ITestCaseOrderer
{
    /// <summary>What takes longest is begun first.</summary>
    private static readonly string[] longest = [nameof(FirstYearTests), nameof(AlbumTests), nameof(FriendsPlayTests), nameof(BackTests), nameof(ClosingTests), nameof(KillTests)];

    private static readonly string wanted = Environment.GetEnvironmentVariable("NOREN_ORDER") ?? "0";
    private static readonly string[] names = File.Exists(wanted) ? File.ReadAllLines(wanted) : [];

    public IEnumerable<ITestCollection> OrderTestCollections(IEnumerable<ITestCollection> collections) =>
        collections.OrderBy(collection => PlaceOf(NameOf(collection)));

    public IEnumerable<TTestCase> OrderTestCases<TTestCase>(IEnumerable<TTestCase> cases) where TTestCase : ITestCase =>
        cases.OrderBy(test => PlaceOf(test.DisplayName.Replace("Noren.Tests.", "")));

    internal static bool IsLong(ITestCollection collection) => longest.Contains(NameOf(collection));

    private static string NameOf(ITestCollection collection) => collection.DisplayName.Split(' ')[^1].Replace("Noren.Tests.", "");

    private static long PlaceOf(string name) => names.Length > 0 ? Array.IndexOf(names, name) is >= 0 and var at ? at : int.MaxValue
        : Array.IndexOf(longest, name) is >= 0 and var first ? first - 10 : Mix($"{wanted} {name}");

    private static uint Mix(string text) => text.Aggregate(2166136261, (hash, letter) => (hash ^ letter) * 16777619) * 2654435761 >> 4;
}
