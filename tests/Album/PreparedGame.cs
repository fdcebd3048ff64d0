#nullable enable
using ext.util;
using form;
using main;
using zanvo.vexa.form;
using zanvo.vexa.ui;

namespace Noren.Tests;

/// <summary>Games in which the pages of the album stand. Chance and clock begin anew in each, so that two runs give the same pictures.</summary>
internal sealed class PreparedGame
{
    /// <summary>None has begun yet.</summary>
    public static readonly PreparedGame Title = new(play =>
    {
        (AppData.GetInstance().save_, AppData.GetInstance().player_) = (null!, null!);
        play.Show(new TitleForm { HasOpened = true });
    });

    /// <summary>The first day: an empty shop and nothing to explain.</summary>
    public static readonly PreparedGame New = new((World _) => { });

    /// <summary>The first shop, some weeks later.</summary>
    public static readonly PreparedGame Opened = new(world => world.OpenShop());

    /// <summary>The third year of somebody who has found most of what there is.</summary>
    public static readonly PreparedGame Rich = new(world => world.Prosper());

    /// <summary>The same with branches in a street of its own.</summary>
    public static readonly PreparedGame Chain = new(world =>
    {
        world.Prosper();
        world.OpenTown(3);
    });

    /// <summary>The same in another region, which somebody has come to who has won as many as it takes.</summary>
    public static PreparedGame In(int region) => new(world => world.Prosper(), region);

    private static readonly DateTimeOffset morning_ = new(2024, 4, 1, 9, 0, 0, TimeSpan.Zero);

    private readonly Action<PlayedGame> begin_;

    private PreparedGame(Action<PlayedGame> begin) => begin_ = begin;

    private PreparedGame(Action<World> fill, int region = 0) => begin_ = play =>
    {
        var hub = AppData.GetInstance();
        hub.NewGame("のれん", 0, [0, 2, -1]);
        if (region > 0)
        {
            Winner.Prepare(hub.japanRegionList_[region]);
            hub.NewGame("のれん", region, [0, 2, -1], true);
        }
        World.EndLessons();
        fill(new World(play.Host));
        hub.frmGame_ = new GameForm();
        play.EnterShop();
        play.Settle();
    };

    /// <summary>A page with a screen over the town; without one, the town alone.</summary>
    /// <param name="name">Says what is seen.</param>
    /// <param name="wait">Frames until it is there, where the game makes a pause before it shows.</param>
    public Page See(string name, Func<FormBase?> open, int wait = 0) => new(name, this, open, wait);

    public Page See(string name, Func<Screen> open, int wait = 0) => new(name, this, () => open().Open(), wait);

    /// <param name="prepare">Changes something in town, or opens a window by itself.</param>
    public Page See(string name, Action prepare, int wait = 0) => See(name, FormBase? () =>
    {
        prepare();
        return null;
    }, wait);

    public Page See(string name, int wait = 0) => new(name, this, () => null, wait);

    /// <summary>Starts the program for it alone.</summary>
    public PlayedGame Play(int width = 240, int height = 360, bool pictures = false)
    {
        var play = new PlayedGame(pictures: pictures, width: width, height: height);
        play.WaitFor<TitleForm>();
        Begin(play);
        return play;
    }

    public void Begin(PlayedGame play)
    {
        play.Show(new PaintedForm((_, g) => g.FillRect(0, 0, play.Host.Window.Width, play.Host.Window.Height, Graphics.BLACK)));
        play.Settle();
        // The mouse counts as used last, and lies on nothing.
        play.MoveTo(0, 0);
        play.MoveTo(-1, -1);
        Array.ForEach(Directory.GetFiles(play.Host.System.DataFolder, "0*", SearchOption.AllDirectories), File.Delete);
        AppData.GetInstance().LoadSystem();
        Traces.Remove();
        Lib.Randomize(1);
        play.Host.Clock.Set(morning_);
        begin_(play);
    }
}
