namespace game;

public sealed class MyMigration : Migration
{
    private MyMigration()
    {
    }

    public static new MyMigration GetInstance() => (MyMigration)(instance_ ??= new MyMigration());
}
