#nullable enable
using Noren.Host;
using zanvo.vexa.native;
using zanvo.vexa.surface;

namespace zanvo.vexa.form;

/// <summary>For developers: photographs the running game in the sizes that shops ask for. The forms rest meanwhile.</summary>
public static class ScreenCapture
{
    /// <param name="files">The saved pictures.</param>
    public delegate void OnCaptureCompleted(string[] files);

    /// <summary>Frames that the screen gets to settle, and the size below which a window isn't really there yet.</summary>
    private const int SETTLE = 10, SMALLEST = 100;

    private static FormManagerBase? capturing_;

    public static bool IsCapturing(this FormManagerBase forms) => capturing_ == forms;

    /// <summary>Begins; nothing happens while another capture is going on.</summary>
    /// <param name="view">What is shown of the window where an entry has no size.</param>
    /// <param name="captureTables">Entries such as "1920:1080,_wide": size and end of the file's name, either may be empty. Null for the usual ones.</param>
    /// <param name="method">Called at the end, unless an entry can't be read.</param>
    /// <param name="saveToTmpDirectory">Else they go where the player finds his pictures.</param>
    public static void Capture(
        this FormManagerBase forms, SurfaceBase view, string[]? captureTables = null, OnCaptureCompleted? method = null,
        bool saveToTmpDirectory = false, bool fullscreen = false)
    {
        if (forms.IsCapturing())
        {
            return;
        }
        var app = IApplication.GetCurrentApp();
        var canvas = Canvas.GetInstance();
        var files = new List<string>();
        var steps = Shoot(view, captureTables ?? UsualSizes(app), saveToTmpDirectory, files).GetEnumerator();
        bool wasPaused = forms.IsPause(), wasFullscreen = canvas.IsFullscreen();
        capturing_ = forms;
        forms.SetPause(true);
        canvas.Fullscreen(fullscreen || wasFullscreen);
        app.AddUpdatedEvent(Next);

        void Next()
        {
            try
            {
                if (steps.MoveNext())
                {
                    return;
                }
            }
            catch (Exception e)
            {
                ZanvoPlugin.Instance.ShowToast(e.Message);
                method = null;
            }
            app.RemoveUpdatedEvent(Next);
            canvas.SetAspectRatio();
            canvas.Fullscreen(wasFullscreen);
            forms.SetPause(wasPaused);
            capturing_ = null;
            method?.Invoke([.. files]);
        }
    }

    private static string[] UsualSizes(IApplication app) => (app.GetWidth(), app.GetHeight()) switch
    {
        (1280, 720) => ["1280:720,_1280_720_switch"],
        (1920, 1080) => ["1920:1080,_1920_1080_androidLand"],
        _ => app.IsSide() ? ["2796:1290,_i67", "2732:2048,_iPro"] : ["1290:2796,_i67", "2048:2732,_iPro"],
    };

    /// <summary>Goes on by a step in every frame.</summary>
    private static IEnumerable<int> Shoot(SurfaceBase view, string[] tables, bool temporary, List<string> files)
    {
        foreach (string entry in tables)
        {
            string[] parts = entry.Split(',', StringSplitOptions.TrimEntries);
            var (width, height) = parts[0].Split(':') switch
            {
                [""] => (0, 0),
                [var w, var h] => (JInteger.ParseInt(w), JInteger.ParseInt(h)),
                _ => throw new FormatException($"{entry} has no size such as 1920:1080."),
            };
            if (width != 0)
            {
                Canvas.GetInstance().SetAspectRatio(width, height);
            }
            else
            {
                Canvas.GetInstance().SetAspectRatio();
            }
            Picture shot;
            do
            {
                for (int frame = 0; frame < SETTLE; frame++)
                {
                    yield return frame;
                }
                shot = Machine.Window.Capture();
            }
            while (shot.Width < SMALLEST && shot.Height < SMALLEST);
            try
            {
                byte[] png = (width == 0 ? Show(shot, view) : Fit(shot, width, height)).EncodePng();
                files.Add(Save($"{{date}}_gm{Config.PID:000}{parts.ElementAtOrDefault(1)}.png", png, temporary));
            }
            catch (Exception e)
            {
                Log.Info($"{entry} can't be saved", e);
            }
        }
    }

    /// <summary>What the surface shows, a pixel for each unit.</summary>
    private static Picture Show(Picture shot, SurfaceBase view)
    {
        float unit = IApplication.GetCurrentApp().GetScaleRatio() / 100;
        return Cut(shot, view.x_, view.y_, view.width_, view.height_ - 1).Scaled((int)(view.width_ / unit + 0.1f), (int)(view.height_ / unit - 0.9f));
    }

    /// <summary>The whole width, and as much of the height as the size asks for.</summary>
    private static Picture Fit(Picture shot, int width, int height) =>
        Cut(shot, 0, 0, shot.Width, (int)((float)shot.Width * height / width + 0.1f)).Scaled(width, height);

    /// <summary>A part of the picture, black beyond its edges.</summary>
    private static Picture Cut(Picture shot, int x, int y, int width, int height)
    {
        var part = new Picture(width, height);
        Array.Fill(part.Pixels, 0xFF000000);
        for (int row = 0; row < Math.Min(height, shot.Height - y); row++)
        {
            shot.Pixels.AsSpan((y + row) * shot.Width + x, Math.Min(width, shot.Width - x)).CopyTo(part.Pixels.AsSpan(row * width));
        }
        return part;
    }

    private static string Save(string name, byte[] png, bool temporary)
    {
        string path = ZanvoPlugin.Instance.SaveToSd(name, png);
        if (temporary)
        {
            string moved = Path.Combine(Directory.CreateTempSubdirectory("capture-").FullName, Path.GetFileName(path));
            File.Move(path, moved);
            return moved;
        }
        return path;
    }
}
