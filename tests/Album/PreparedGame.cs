#nullable enable
using data;
using ext.util;
using form;
using game;
using main;
using zanvo.vexa.form;
using zanvo.vexa.ui;

namespace Noren.Tests;

/// <summary>Games in which the pages of the album stand. Chance and clock begin anew in each, so that two runs give the same pictures.</summary>
internal sealed class PreparedGame(Action<World> fill)
{
    /// <summary>The first day: an empty shop and nothing to explain.</summary>
    public static readonly PreparedGame New = new(_ => { });

    /// <summary>The third year of somebody who has found most of what there is.</summary>
    public static readonly PreparedGame Rich = new(world => world.Prosper());

    /// <summary>The same with branches in a town of its own.</summary>
    public static readonly PreparedGame Chain = new(world =>
    {
        world.Prosper();
        world.OpenTown(3);
    });

    private static readonly DateTimeOffset morning_ = new(2024, 4, 1, 9, 0, 0, TimeSpan.Zero);

    /// <summary>A page with a screen over the town, or the town alone.</summary>
    /// <param name="name">Says what is seen.</param>
    public Page See(string name, Func<FormBase?> open) => new(name, this, open);

    public void Begin(PlayedGame play)
    {
        play.Show(new PaintedForm((_, g) => g.FillRect(0, 0, 640, 640, Graphics.WHITE)));
        Lib.Randomize(1);
        play.Host.Clock.Set(morning_);
        var hub = AppData.GetInstance();
        hub.NewGame("のれん", 0, [0, 2, -1]);
        World.EndLessons();
        fill(new World(play.Host));
        hub.frmGame_ = new GameForm();
        play.EnterShop();
    }
}
