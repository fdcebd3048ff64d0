// The game stands on singletons, so one test runs at a time.
[assembly: Xunit.CollectionBehavior(DisableTestParallelization = true)]
