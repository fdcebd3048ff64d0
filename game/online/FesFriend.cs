namespace game;

/// <summary>Someone with a stall at a festival.</summary>
public class FesFriend : ISaved
{
    public const int TYPE_PLAYER = 0;
    public const int TYPE_FRIEND = 1;
    public const int TYPE_RANDOM = 2;

    public int type_;

    /// <summary>Null for the player himself.</summary>
    public FriendInfo? friendInfo_;

    public RamenRecipe? recipe_;

    public FesFriend()
    {
    }

    public FesFriend(int type)
    {
        type_ = type;
        if (type == TYPE_PLAYER)
        {
            recipe_ = AppData.GetInstance().player_.GetEventRecipe()[Clerk.EVENT_FES];
        }
    }

    public void Save(OutputStream os) => Transfer(new(os));

    public void Load(InputStream ism) => Transfer(new(ism));

    private void Transfer(SaveStream save)
    {
        save.Value(ref type_);
        if (type_ == TYPE_PLAYER)
        {
            save.Optional(ref recipe_);
        }
        else
        {
            save.Record<FriendInfo>(ref friendInfo_);
            recipe_ = friendInfo_.eventRecipe_.Get(Clerk.EVENT_FES);
        }
    }
}
