namespace game;

/// <summary>Someone with a stall at a festival.</summary>
public class FesFriend
{
    public const int TYPE_PLAYER = 0;
    public const int TYPE_FRIEND = 1;
    public const int TYPE_RANDOM = 2;

    public int type_;

    /// <summary>Null for the player himself.</summary>
    public FriendInfo friendInfo_;

    public RamenRecipe recipe_;

    public FesFriend()
    {
    }

    public FesFriend(int type) => throw null;

    public void Save(OutputStream os) => throw null;

    public void Load(InputStream ism) => throw null;
}
