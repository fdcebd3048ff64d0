namespace game;

/// <summary>The game pays friendship in medals.</summary>
public sealed class MyFriend : FriendData
{
    private MyFriend()
    {
    }

    public static new MyFriend GetInstance() => (MyFriend)(instance_ ??= new MyFriend());

    public override void PlayBonus(int value) => AppData.GetInstance().AddMedal(value, MyCoin.LOGTYPE_NET, null);
}
