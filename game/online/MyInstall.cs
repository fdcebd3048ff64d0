namespace game;

public sealed class MyInstall : InstallManager
{
    private MyInstall()
    {
    }

    public static new MyInstall GetInstance() => (MyInstall)(instance_ ??= new MyInstall());
}
