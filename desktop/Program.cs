using Noren;
using Noren.Host;

try
{
    var replayed = main.RunRecord.FindSize(args);
    if (replayed != null)
    {
        // The player's own shop stays out of it.
        Environment.SetEnvironmentVariable("NOREN_HOME", Directory.CreateTempSubdirectory("noren-").FullName);
    }
    using var host = DesktopHost.Install("Noren", args, replayed);
    Machine.Window.SetIcon(Picture.Decode(Resources.Read("icon.png")));
    if (Machine.Glyphs is FontGlyphs { HasJapanese: false })
    {
        Machine.Window.Ask("", FontGlyphs.FontHint);
    }
    Machine.Window.Run(new main.Main());
    return 0;
}
catch (MissingDisplayException e)
{
    Console.Error.WriteLine($"Noren needs a display with OpenGL 3.3: {e.Message}");
    return 1;
}
