using data;
using ext.util;
using form;
using game;
using main;
using Noren.Host;
using Xunit;

namespace Noren.Tests;

/// <summary>A new game from the title on, whose screens a test opens.</summary>
public abstract class GameScreenTests : IDisposable
{
    private protected readonly PlayedGame play;

    /// <param name="lessons">Whether people explain things when they happen first.</param>
    /// <param name="width">Of the view; a wide one is 640.</param>
    protected GameScreenTests(bool lessons = false, int width = 240)
    {
        play = new(width: width);
        play.WaitFor<TitleForm>();
        Hub.NewGame("", 0, [0, 0, 0]);
        if (!lessons)
        {
            World.EndLessons();
        }
    }

    protected static AppData Hub => AppData.GetInstance();

    protected static Player Player => Hub.player_;

    protected static StoreInfo Shop => Player.GetMainShopInfo();

    /// <summary>The first kind of branch, and where it has room in town.</summary>
    protected static StoreData BranchKind => Hub.storeDataList_.First(store => store.type_ == StoreData.TYPE_MUSEUM);

    protected static ShopChip BranchSite =>
        Player.museumShopMap_.mapchips_.SelectMany(row => row).First(chip => Player.museumShopMap_.HasRoomFor(BranchKind, chip, false));

    /// <summary>Builds one there, without people, menu and queue.</summary>
    protected static StoreInfo FoundBranch() => Player.museumShopMap_.BuildStore(BranchSite, BranchKind.id_, 1, Lib.YES);

    /// <summary>Presses twice while a page of several sheets still counts or shows the last one: each can be read before the next press goes on.</summary>
    private protected void ExpectToReadAfterDoublePresses(MyFormBase page, int sheets = 1)
    {
        play.Step(10);
        for (int i = 0; i < sheets; i++)
        {
            play.Tap(Key.Enter);
            play.Tap(Key.Enter);
            play.Step(20);
            Assert.Same(page, play.Top);
        }
        play.Tap(Key.Enter);
        play.Step();
        Assert.NotSame(page, play.Top);
    }

    public void Dispose() => play.Dispose();
}
