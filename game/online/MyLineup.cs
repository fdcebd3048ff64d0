namespace game;

public sealed class MyLineup : LineupManager
{
    private MyLineup()
    {
    }

    public static new MyLineup GetInstance() => (MyLineup)(instance_ ??= new MyLineup());
}
