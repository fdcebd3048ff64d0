namespace game;

/// <summary>What is remembered of everyone who ever was a friend.</summary>
public sealed class FriendPlayTimeData : ISaved
{
    /// <summary>The state of a friend who left.</summary>
    public const int LEFT = -1;

    public string friendId_ = "";

    /// <summary>His play time for which there was a bonus.</summary>
    public int minute_;

    /// <summary>As in <see cref="Friend"/>, or <see cref="LEFT"/>.</summary>
    public int state_;

    public void Save(OutputStream os) => Transfer(new(os));

    public void Load(InputStream ism) => Transfer(new(ism));

    private void Transfer(SaveStream save)
    {
        save.Value(ref friendId_);
        save.Value(ref minute_);
        save.Value(ref state_);
    }
}
