#nullable enable
using form;
using Noren.Host;

namespace Noren.Tests;

/// <summary>Takes the pictures of the album in both languages and in both shapes of the view.</summary>
/// <param name="wanted">Parts of the names of the pictures that are wanted, separated by commas.</param>
internal sealed class Photographer(string folder, string wanted)
{
    private const int WIDE = 640, UPRIGHT = 240;

    private readonly List<Task> files_ = [];
    private readonly List<string> names_ = [];

    /// <summary>Pages that couldn't be played to their end.</summary>
    public List<string> Failures { get; } = [];

    /// <summary>Answers the names of the files.</summary>
    public IReadOnlyList<string> Take()
    {
        Directory.CreateDirectory(folder);
        foreach (string language in (string[])["ja", "en"])
        {
            Take(language, WIDE, $"-{language}-wide.png");
            Take(language, UPRIGHT, $"-{language}-upright.png");
        }
        Task.WaitAll(files_);
        return names_;
    }

    /// <summary>All that have the same language and shape, in one running program.</summary>
    private void Take(string language, int width, string ending)
    {
        var pages = Album.Pages.Where(page => page.Pictures.Any(IsWanted)).ToArray();
        if (pages.Length == 0)
        {
            return;
        }
        using var play = new PlayedGame(language, pictures: true, width: width);
        play.WaitFor<TitleForm>();
        foreach (var page in pages)
        {
            try
            {
                page.Play(play, name =>
                {
                    if (IsWanted(name))
                    {
                        Keep(play.Photograph(), name + ending);
                    }
                });
            }
            catch (Exception e)
            {
                Failures.Add($"{page.Pictures.First() + ending}: {e.Message}");
            }
        }

        bool IsWanted(string name) => Array.Exists(wanted.Split(','), (name + ending).Contains);
    }

    /// <summary>Packing takes longer than playing, so others do it.</summary>
    private void Keep(Picture picture, string name)
    {
        names_.Add(name);
        files_.Add(Task.Run(() => File.WriteAllBytes(Path.Combine(folder, name), picture.EncodePng())));
    }
}
