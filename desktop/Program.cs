using Noren;
using Noren.Host;

(int Width, int Height)? replayed;
try
{
    replayed = main.RunRecord.FindSize(args);
}
catch (Exception e) when (e is IOException or InvalidDataException or UnauthorizedAccessException)
{
    Console.Error.WriteLine($"{args[^1]} can't be played again: {e.Message}");
    return 1;
}
try
{
    if (replayed != null)
    {
        // The player's own shop stays out of it.
        Environment.SetEnvironmentVariable("NOREN_HOME", Directory.CreateTempSubdirectory("noren-").FullName);
    }
    using var host = DesktopHost.Install("Noren", args, replayed);
    Machine.Window.SetIcon(Picture.Decode(Resources.Read("icon.png")));
    if (Machine.Glyphs is FontGlyphs { HasJapanese: false })
    {
        // Without any font the box is empty.
        Console.Error.WriteLine(FontGlyphs.FontHint);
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
