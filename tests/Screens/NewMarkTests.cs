using data;
using form;
using game;
using main;
using Noren.Host;
using Xunit;

namespace Noren.Tests;

/// <summary>The red dots of the main menu, in the third year.</summary>
public sealed class NewMarkTests : IDisposable
{
    private readonly PlayedGame play_ = new(width: 640);

    private static AppData Hub => AppData.GetInstance();

    public void Dispose() => play_.Dispose();

    /// <summary>Whoever has leafed through all that a row leads to has nothing new there, even if he took nothing.</summary>
    [Fact]
    public void ADotGoesOnceItsNewsWereOnTheScreen()
    {
        play_.WaitFor<TitleForm>();
        PreparedGame.Rich.Begin(play_);
        Discover();
        MenuRow[] marked = [.. MenuFlap.All.SelectMany(flap => flap.Rows).Where(row => row.IsListed() && row.IsOpen && row.IsNew())];
        Assert.True(marked.Length > 12);
        foreach (var row in marked)
        {
            var screen = (SubForm)play_.Open(row.Open());
            Leaf(screen.Screen);
            screen.Pop();
            play_.Settle();
        }
        Assert.Empty(marked.Where(row => row.IsNew()).Select(row => row.Label));
    }

    private static void Discover()
    {
        Array.ForEach([Player.FLAG_RALLY_OPEN, Player.FLAG_RANK_BONUS, Player.FLAG_MAP_CHANGE, Player.FLAG_OPEN_ANALYSIS], Hub.player_.EventFlagOn);
        foreach (var thing in ((BaseDataExt[])Hub.storeEquipList_).Concat(Hub.chipModelList_).Concat(Hub.storeDataList_))
        {
            (thing.find_, thing.new_) = (0, 0);
        }
        Array.ForEach(Hub.rallyList_, rally => rally.Find());
        // Each one that is won while he reads would bring something new.
        Array.ForEach(Hub.trophyList_, trophy => trophy.clear_ = 0);
    }

    /// <summary>Opens each tab and goes down each list.</summary>
    private void Leaf(Screen screen)
    {
        play_.Settle();
        var choices = Hand.ChoicesOf(screen);
        var tabs = choices.OfType<Tabs>().FirstOrDefault();
        for (int tab = 0; tab < Math.Max(tabs?.Count ?? 0, 1); tab++)
        {
            if (tab > 0)
            {
                tabs!.Point(tab);
                play_.Settle();
            }
            foreach (var list in choices.Where(Hand.IsList).ToArray())
            {
                screen.Focus = list;
                for (int row = 0; row < list.Count; row += list.Columns)
                {
                    play_.Tap(Key.Down);
                    play_.Step();
                }
            }
        }
    }
}
