#nullable enable
using data;
using game;

namespace Noren.Tests;

/// <summary>A world with a rally in it, a cook who masters every bowl, and bowls of any strength.</summary>
internal sealed class Arena : IDisposable
{
    public readonly World World;

    public Arena(int rally, int seed = 1)
    {
        World = new(seed);
        foreach (Prefecture place in World.Hub.prefectureList_)
        {
            place.find_ = 0;
            Array.Fill(place.customerFind_, (sbyte)0);
        }
        World.Player.waitingRoom_.Clear();
        World.Player.waitingRoom_.Add(new Clerk { param_ = [9999, 9999, 9999], event_ = [0, 1, 1] });
        Data = World.Hub.rallyList_[rally];
        Data.Find();
    }

    public RallyData Data { get; }

    public void Dispose() => World.Dispose();

    /// <summary>A bowl whose values are so many percent of what the strongest rival's taste is made from.</summary>
    /// <param name="charm">The same for those that make its charm, if they are others.</param>
    public RamenRecipe Bowl(int percent, int? charm = null)
    {
        var bowl = World.Cook(0, 0, 0, 1);
        for (int value = 0; value < RamenRecipe.PARAM_LIST.Length; value++)
        {
            bowl.AddParam(value, Data.GetRivalTaste() * (value % 2 == 0 ? percent : charm ?? percent) / 100 - bowl.GetParam(value, false));
        }
        return bowl;
    }

    public int Grade(RamenRecipe bowl)
    {
        object[] entry = [new int[4], bowl];
        Data.SetScore([entry], World.Player.GetEventWaitingRoomType(Clerk.EVENT_RALLY));
        return ((int[])entry[0])[2];
    }

    /// <summary>Holds a rally to its end.</summary>
    /// <param name="play">What the player does in each tick.</param>
    public static Rally Hold(Rally rally, Action<Rally>? play = null)
    {
        while (rally.Update())
        {
            play?.Invoke(rally);
        }
        return rally;
    }

    /// <summary>How many of so many rallies the bowl wins, each with judges and rivals of its own.</summary>
    public int CountWins(RamenRecipe bowl, int rallies, Action<Rally>? play = null)
    {
        int wins = 0;
        for (int i = 0; i < rallies; i++)
        {
            Data.Shuffle();
            wins += Hold(new Rally(Data, bowl), play).IsWon() ? 1 : 0;
        }
        return wins;
    }

    /// <summary>Uses a command whenever it can be paid.</summary>
    public static Action<Rally> Always(int command) => rally =>
    {
        if (rally.commandList_[command].IsExe())
        {
            rally.commandList_[command].Use();
        }
    };
}
