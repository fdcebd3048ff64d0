#nullable enable
using zanvo.vexa.form;

namespace Noren.Tests;

/// <summary>A screen in the album: the game in which it opens, and what a player does there. After each step a picture is taken.</summary>
internal sealed class Page(string name, PreparedGame game, Func<FormBase?> open, int wait)
{
    private readonly List<(string Picture, Deed[] Deeds)> steps_ = [(name, [wait])];

    public IEnumerable<string> Pictures => steps_.Select(step => step.Picture);

    /// <summary>Goes on, to another picture.</summary>
    /// <param name="seen">What it shows.</param>
    public Page Then(string seen, params Deed[] deeds)
    {
        steps_.Add(($"{name}-{seen}", deeds));
        return this;
    }

    /// <param name="prepare">Changes something about the game before the player opens the screen.</param>
    public void Open(PlayedGame play, Action? prepare = null)
    {
        game.Begin(play);
        prepare?.Invoke();
        if (open() is { } form)
        {
            play.Open(form);
        }
        play.Settle();
    }

    /// <param name="take">Gets the names of the pictures, each at its moment.</param>
    public void Play(PlayedGame play, Action<string> take)
    {
        Open(play);
        foreach (var (picture, deeds) in steps_)
        {
            Array.ForEach(deeds, deed => deed.Do(play));
            take(picture);
        }
    }
}
