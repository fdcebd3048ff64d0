#nullable enable
using data;
using form;
using game;
using main;
using Noren.Host;

namespace Noren.Tests;

internal static partial class Album
{
    /// <summary>Plays the last turn to its end, and skips what others do.</summary>
    private static readonly Deed finish_ = new(play =>
    {
        var game = AppData.GetInstance().player_.sugoroku_!;
        for (game.turn_ = 3; !game.IsOver; play.Step())
        {
            game.Throw();
            game.SkipTurn();
        }
        play.Step(2);
    });

    /// <summary>Waits for the player's turn.</summary>
    private static readonly Deed turn_ = new(play =>
    {
        for (var drive = Player.sugoroku_!; !drive.IsChoosing; play.Step())
        {
        }
    });

    private static readonly Deed throw_ = new(_ => Player.sugoroku_!.Throw());

    /// <summary>Hears out who has something to say.</summary>
    private static readonly Deed listen_ = new(play => new Owner(play).Listen());

    private const int MUD_TYRES = 9, CURTAIN = 24;

    private static Page[] Boards =>
    [
        PreparedGame.Rich.See("board-roads", OpenBoards).Then("second", Key.Down, 10).Then("truck", Key.Enter).Then("parts", Key.Enter)
            .Then("tyres", new Deed(_ => AppData.GetInstance().carPartsList_[MUD_TYRES].find_ = 0), Key.Right, Key.Right, Key.Right, Key.Down, Key.Down),
        PreparedGame.Rich.See("board-drive", () => Drive(0)).Then("dice", turn_, throw_, 16).Then("moves", 42).Then("sales", 24)
            .Then("stop", 30).Then("rival", 60).Then("menu", Key.Escape),
        PreparedGame.Rich.See("board-look", () => Drive(0)).Then("truck", turn_, Look(game => game.cars_.First(car => !car.isPlayer()).GetUnderChip(game.map_)!))
            .Then("town", Look(game =>
            {
                var town = game.map_.Chips.First(chip => chip.IsTown && chip.GetBuild() == null && game.cars_.All(car => car.GetUnderChip(game.map_) != chip));
                town.cityExp_ = 400;
                return town;
            })),
        PreparedGame.Rich.See("board-shop", () => Drive(1)).Then("strip", Key.Escape, 60).Then("throw", "なげる", 20).Then("late", new Deed(_ =>
        {
            (Player.sugoroku_!.turn_, Player.sugoroku_.PlayersCar.score_) = (3, 1280);
        }), 4),
        PreparedGame.Rich.See("board-north", () => Drive(4)).Then("gifts", turn_, Look(game => Support(game, plan => (plan.find_, plan.lv_) = (0, 1))))
            .Then("site", 110, Look(game => Support(game, plan => plan.StartExe(7200)))),
        PreparedGame.Rich.See("board-cards", () => Drive(1)).Then("hand", turn_, "もちカード", Key.Down, Key.Down, Key.Down).Then("rest", Key.Escape, throw_, 10, new Deed(_ =>
        {
            Player.sugoroku_!.PlayersCar.pointBonus_ = 1;
            AppData.Push(new CardsScreen(Player.sugoroku_.PlayersCar));
        }), Key.Down),
        PreparedGame.Rich.See("board-result", () => Drive(2)).Then("flaps", finish_, 30).Then("sum", 90).Then("rewards", Key.Enter, 10).Then("next", Key.Enter, 10),
        PreparedGame.Rich.See("region-won", () => new ClearPointScreen()).Then("curtain", listen_, 50).Then("paper", 100).Then("sum", 110),
        PreparedGame.Rich.See("invest-guest", () => Gain(plan => plan.GetScript() is [InvestBuild.SCR_CUSTOMER, ..])).Then("end", 30, Key.Enter, 12).Then("here", 40),
        PreparedGame.Rich.See("invest-goods", () => Gain(plan => plan.id_ == 6 && plan.lv_ == plan.list_.Length - 1)).Then("end", 30, Key.Enter, 40).Then("more", Key.Enter, 30),
        PreparedGame.Rich.See("nation", () => new NationScreen()).Then("next", Key.Right, 10),
        PreparedGame.Rich.See("nation-opened", OpenPrefecture).Then("slides", new Deed(_ => AppData.Push(OpenPrefecture())), 24).Then("greens", 12),
    ];

    /// <summary>Moves to a square of the board and taps it.</summary>
    internal static Deed Look(Func<Sugoroku, SugorokuChip> find) => new(play =>
    {
        var game = Player.sugoroku_!;
        var square = find(game);
        int x = square.GetDrawX() + SugorokuMap.STEP_X, y = square.GetDrawY() + SugorokuMap.STEP_Y;
        game.SetCursor(x, y);
        play.Step();
        play.Tap((x - (int)game.camera_.camX_) * game.camera_.scale_ / 100, CURTAIN + (y - (int)game.camera_.camY_) * game.camera_.scale_ / 100);
        play.Step(3);
    });

    /// <summary>The first square of a board whose people can be supported.</summary>
    private static SugorokuChip Support(Sugoroku game, Action<InvestBuild> support)
    {
        var square = game.map_.Chips.First(chip => chip.GetBuild() != null && chip.GetEvent() != null);
        support(square.GetBuild()!);
        return square;
    }

    /// <summary>A plan is carried out that brings something certain at its level.</summary>
    private static InvestEndScreen Gain(Func<InvestBuild, bool> brings)
    {
        foreach (var plan in Player.GetRegion().invests_)
        {
            for (plan.lv_ = 0; plan.lv_ < plan.list_.Length; plan.lv_++)
            {
                if (brings(plan))
                {
                    return new InvestEndScreen(plan);
                }
            }
            plan.lv_ = 0;
        }
        throw new ArgumentException("No plan brings that.");
    }

    /// <summary>The third prefecture has just been reached; the last ones wait.</summary>
    private static NationScreen OpenPrefecture()
    {
        int[] places = Player.GetRegion().prefecture_;
        for (int i = 3; i < places.Length; i++)
        {
            AppData.GetInstance().prefectureList_[places[i]].find_ = 1;
        }
        return new NationScreen(AppData.GetInstance().prefectureList_[places[2]]);
    }

    private static Screen OpenBoards()
    {
        Array.ForEach(AppData.GetInstance().sugorokuMapList_, board => board.find_ = 0);
        return BoardScreen.OrRoads();
    }

    /// <summary>A drive that has just begun.</summary>
    private static Screen Drive(int board)
    {
        var hub = AppData.GetInstance();
        var player = hub.player_;
        player.GetEventRecipe()[Clerk.EVENT_SUGOROKU] = player.ramenRecipe_.Get(0);
        Array.ForEach(hub.cardList_, card => card.num_.Set(2));
        Sugoroku.Start(hub.sugorokuMapList_[board]);
        return OpenBoards();
    }
}
