#nullable enable
using System.Runtime.ExceptionServices;
using form;
using Xunit;

namespace Noren.Tests;

/// <summary>Every screen of the album opens, answers and draws itself. How it looks is told by ./pictures.</summary>
public sealed class AlbumTests
{
    [Fact]
    public void EveryPictureHasANameOfItsOwn() =>
        Assert.Empty(Album.Pages.SelectMany(page => page.Pictures).GroupBy(name => name).Where(same => same.Count() > 1).Select(same => same.Key));

    [Theory]
    [InlineData("ja", 240)]
    [InlineData("en", 640)]
    public void EveryPageCanBePlayed(string language, int width)
    {
        var failures = new List<string>();
        var hand = new Hand();
        string? page = null;
        using var play = new PlayedGame(language, width: width);
        play.WaitFor<TitleForm>();
        AppDomain.CurrentDomain.FirstChanceException += Note;
        try
        {
            foreach (var next in Album.Pages)
            {
                page = next.Pictures.First();
                next.Play(play, picture =>
                {
                    page = picture;
                    failures.AddRange(play.Texts.Where(text => text.Size < Letters.Small.size_).Select(text => $"{page}: no room for \"{text}\""));
                });
                if ((hand.Touch(play) ?? Hand.ReadOn(play)) is { } fault)
                {
                    failures.Add($"{page}: {fault}");
                }
            }
        }
        finally
        {
            AppDomain.CurrentDomain.FirstChanceException -= Note;
        }
        Assert.True(failures.Count == 0, string.Join('\n', failures));

        // Exceptions that something catches are faults too: then a part of the picture is missing.
        void Note(object? sender, FirstChanceExceptionEventArgs e) => failures.Add($"{page}: {e.Exception.Message}");
    }
}
