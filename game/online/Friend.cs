using System.Globalization;

namespace game;

/// <summary>Someone on the list of friends.</summary>
public sealed class Friend : ISaved
{
    /// <summary>He asks for friendship, was asked for it, is a friend.</summary>
    public const int STATE_APPLY = 1, STATE_APPLY_WAIT = 2, STATE_FRIEND = 3;

    /// <summary>Marks a text as a player's own, which nobody translates.</summary>
    internal const char OWN_TEXT = '\b';

    public string friendId_ = "", name_ = "";
    public int state_ = STATE_APPLY;

    /// <summary>How long he has played.</summary>
    public int minute_;

    /// <summary>When the server last heard of him, in seconds.</summary>
    public int updated_;

    /// <summary>His shop and whom he sends to events, or null.</summary>
    public FriendInfo? storeInfo_;

    public Friend()
    {
    }

    public Friend(string friendId, string name, int state, int minute, int updated) =>
        (friendId_, name_, state_, minute_, updated_) = (friendId, name.EndsWith(OWN_TEXT) ? name : name + OWN_TEXT, state, minute, updated);

    /// <summary>The server's entry: id, escaped name, state, minutes and update behind bars; what is missing at the end keeps its default.</summary>
    public static Friend Parse(string text)
    {
        string[] fields = Array.ConvertAll(text.Split('|'), field => field.Trim());
        string id = JString.ValueOf(Math.Max(Number(0, -1), -1)), name = Uri.UnescapeDataString((fields.ElementAtOrDefault(1) ?? "").Replace('+', ' '));
        return new(id, Stranger.Name(name), Number(2, STATE_APPLY), Math.Max(Number(3, 0), 0), Number(4, 0));

        int Number(int index, int missing) => index >= fields.Length ? missing
            : long.TryParse(fields[index], NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out long number)
                ? (int)Math.Clamp(number, int.MinValue, int.MaxValue) : throw new IOException($"The server says \"{fields[index]}\" for a number");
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
