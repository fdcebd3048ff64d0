using game;
using main;

namespace Noren.Tests;

/// <summary>A board game without its screens. By default the player's truck drives alone, and nothing but cards lies on the road.</summary>
internal sealed class Drive : IDisposable
{
    /// <summary>The squares, by their places in the table.</summary>
    public const int TOWN = 0, DOUBLE_POINTS = 1, CARD = 2, FUEL = 3, STOCK = 4, DOUBLE_SERVINGS = 5, MONEY = 6, RESEARCH = 7, WHIRLPOOL = 8, SNOW = 14;

    /// <summary>No turn takes so many frames.</summary>
    private const int PATIENCE = 5000;

    private readonly World world = new(1);

    public Drive(int board = 0, int rivals = 0)
    {
        Hub.eventList_[123].exeNum_ = Hub.eventList_[125].exeNum_ = 1;
        world.Player.carData_.recipe_ = world.Cook(0, 0, 1);
        Hub.sugorokuMapList_[board].rivalNum_ = rivals;
        Game = Player.sugoroku_ = Sugoroku.CreateMap(board);
        if (rivals == 0)
        {
            foreach (var chip in Game.map_.Chips.Where(chip => chip.GetEvent() != null))
            {
                (chip.eventID_, chip.invest_) = (RESEARCH, null);
            }
        }
        Go();
    }

    public AppData Hub => world.Hub;

    public Player Player => world.Player;

    public Sugoroku Game { get; private set; }

    public Car Truck => Game.PlayersCar;

    public SugorokuChip Here => Truck.GetUnderChip(Game.map_);

    public void Dispose() => world.Dispose();

    /// <summary>Lays something on the road ahead.</summary>
    public SugorokuChip Lay(int distance, int square)
    {
        var chip = Truck.GetNextChips(Game.map_, distance)[^1];
        chip.eventID_ = square;
        return chip;
    }

    /// <summary>Drives some squares, and lets everything happen until the truck's next turn.</summary>
    /// <returns>The frames that it took.</returns>
    public int Go(int pips = 0)
    {
        if (pips > 0)
        {
            Truck.dicePow_[0] = pips;
            Game.Throw();
            Game.Process();
        }
        return Wait(() => Game.IsChoosing || Game.IsOver);
    }

    public void Play(int card)
    {
        Hub.cardList_[card].num_.Set(1);
        Game.Play(Hub.cardList_[card]);
        Game.Process();
        Go();
    }

    /// <summary>Lets time pass until something holds.</summary>
    public int Wait(Func<bool> until)
    {
        int frames = 0;
        for (; !until(); frames++)
        {
            Game.Process();
            if (frames > PATIENCE)
            {
                throw new TimeoutException($"The board stands still at {string.Join(' ', Game.GetFirstScript() ?? [])}.");
            }
        }
        return frames;
    }

    public void SaveAndGoOn()
    {
        Hub.SaveGame(false, true);
        // As in a program that has only just begun.
        ScriptObjectBase.apdat_ = null;
        Hub.LoadGame();
        Game = Player.sugoroku_;
    }
}
