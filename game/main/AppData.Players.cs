namespace main;

/// <summary>Other players whom the player met by chance.</summary>
public partial class AppData
{
    /// <summary>Those found last for the friends' plot, and for festivals.</summary>
    public Vector<FriendInfo> friendList_ = new(), fesFriendList_ = new();

    /// <summary>1: the server doesn't show the player to others.</summary>
    public int ban_;
}
