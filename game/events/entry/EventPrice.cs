#nullable enable
namespace game;

/// <summary>
/// What the player has paid for an event that isn't over. It is saved with the game: if the program ends before the event does,
/// he gets it back.
/// </summary>
public sealed class EventPrice : ISaved
{
    private int rally_ = -1, stamina_, points_, medals_;
    private long money_;

    /// <summary>The rally that is entered for the first time, or -1.</summary>
    public int Rally { get => rally_; init => rally_ = value; }

    public int Stamina { get => stamina_; init => stamina_ = value; }

    public int Points { get => points_; init => points_ = value; }

    public long Money { get => money_; init => money_ = value; }

    /// <summary>What another attempt at a lost rally cost.</summary>
    public int Medals { get => medals_; init => medals_ = value; }

    private static AppData Hub => AppData.GetInstance();

    public static void Pay(EventPrice price)
    {
        price.Take(1);
        Hub.player_.eventPrice_ = price;
        Hub.AutoSave();
    }

    /// <summary>Gives back what was paid for an event that never ended.</summary>
    public void GiveBack()
    {
        Take(-1);
        Hub.player_.eventPrice_ = null;
        Hub.AutoSave();
    }

    public void Save(OutputStream os) => Transfer(new(os));

    public void Load(InputStream ism) => Transfer(new(ism));

    /// <summary>Nobody can have paid less than nothing, nor more than the game ever asks for.</summary>
    public bool IsPlausible() =>
        rally_ >= -1 && rally_ < Hub.rallyList_.Length && stamina_ is >= 0 and < 1000 && points_ is >= 0 and < 100_000
        && medals_ >= 0 && medals_ <= RallyRetry.GetMedals(RallyRetry.MOST) && money_ is >= 0 and < 1_000_000_000_000;

    private void Take(int sign)
    {
        var player = Hub.player_;
        player.UseStamina(sign * stamina_);
        player.AddResearchPoint(-sign * points_);
        if (money_ != 0)
        {
            player.AddMoney(Player.MONEY_TYPE_OTHER, -sign * money_);
        }
        if (rally_ >= 0)
        {
            Hub.rallyList_[rally_].challengeNum_ += sign;
        }
        if (medals_ != 0)
        {
            player.AddMedal(PlayerBase.MEDAL_ADD_GAME, -sign * medals_);
            RallyRetry.Count(sign);
        }
    }

    private void Transfer(SaveStream save)
    {
        save.Value(ref rally_);
        save.Value(ref stamina_);
        save.Value(ref points_);
        save.Value(ref medals_);
        save.Value(ref money_);
    }
}
