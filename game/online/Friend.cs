namespace game;

/// <summary>Someone on the list of friends.</summary>
public sealed class Friend : ISaved
{
    /// <summary>He asks for friendship, was asked for it, is a friend.</summary>
    public const int STATE_APPLY = 1, STATE_APPLY_WAIT = 2, STATE_FRIEND = 3;

    /// <summary>Marks a text as a player's own, which nobody translates.</summary>
    private const char OWN_TEXT = '\b';

    public string friendId_, name_ = "";
    public int state_ = STATE_APPLY;

    /// <summary>How long he has played.</summary>
    public int minute_;

    /// <summary>When the server last heard of him, in seconds.</summary>
    public int updated_;

    /// <summary>His shop and whom he sends to events, or null.</summary>
    public FriendInfo storeInfo_;

    public Friend()
    {
    }

    public Friend(string friendId, string name, int state, int minute, int updated) =>
        (friendId_, name_, state_, minute_, updated_) = (friendId, name.EndsWith(OWN_TEXT) ? name : name + OWN_TEXT, state, minute, updated);

    /// <summary>The server's entry: id, escaped name, state, minutes and update behind bars; what is missing at the end keeps its default.</summary>
    public static Friend Parse(string text)
    {
        string[] fields = Array.ConvertAll(text.Split('|'), field => field.Trim());
        return new(fields[0], Uri.UnescapeDataString(Field(1, "").Replace('+', ' ')), Number(2, STATE_APPLY), Number(3, 0), Number(4, 0));

        string Field(int index, string missing) => index < fields.Length ? fields[index] : missing;

        int Number(int index, int missing) => index < fields.Length ? JInteger.ParseInt(fields[index]) : missing;
    }

    public void Save(OutputStream os) => Transfer(new(os));

    public void Load(InputStream ism) => Transfer(new(ism));

    private void Transfer(SaveStream save)
    {
        save.Value(ref friendId_);
        save.Value(ref state_);
        save.Value(ref minute_);
        save.Value(ref updated_);
        save.Value(ref name_);
    }
}
