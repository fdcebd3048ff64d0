using Noren.Bench;
using Noren.Host;

// Prints a line for each figure: name, value, unit. An argument picks the figures whose names begin with it.
string wanted = args.FirstOrDefault() ?? "";
bool isKnown = false;
if (wanted == StartRun.ARGUMENT)
{
    StartRun.Run();
    return 0;
}

// This program's own code was compiled to its end before it ran, as ./bench wants it. Those that it starts run as they always do.
Environment.SetEnvironmentVariable("DOTNET_TieredCompilation", null);
Environment.SetEnvironmentVariable("DOTNET_ReadyToRun", null);
Print(StartFigures.All());
Print(ContentFigures.All());

using (var host = HeadlessHost.Install())
{
    Print(DrawingFigures.All("headless.", host.Renderer.BeginFrame));
    Print(TextFigures.All("headless.", host.Renderer.BeginFrame));
    Print(ResourceFigures.Loading("headless."));
    Print(ResourceFigures.Drawing("headless.", host.Renderer.BeginFrame));
    Print(SavingFigures.All());
    Print(FrameFigures.All(host.Window));
}

Print(StepFigures.All());
Print(RallyFigures.All());
Print(FestivalFigures.All());
Print(MainFigures.All());
Print(ScreenFigures.All());
Print(SavingFigures.OfGame());
Print(SavingFigures.OfOldGame());

using (DesktopHost.Install("bench", []))
{
    Print(ResourceFigures.Loading(""));
    Print(DrawingFigures.All("", DrawingFigures.WaitForCard()));
    Print(TextFigures.All("", DrawingFigures.WaitForCard()));
    Print(WindowFigures.All());
}

if (!isKnown)
{
    Console.Error.WriteLine($"No figure's name begins with \"{wanted}\".");
}
return isKnown ? 0 : 1;

void Print(IEnumerable<Figure> figures)
{
    foreach (var figure in figures.Where(figure => figure.Name.StartsWith(wanted, StringComparison.Ordinal)))
    {
        isKnown = true;
        figure.Print();
    }
}
