namespace form;

/// <summary>The player's settings as touch values. Every form falls back to them for kinds that it doesn't know itself.</summary>
public partial class MyFormBase
{
    public override int GetTouchValue(int type, int index) => (type & ~0xFFFF) switch
    {
        GameView.VALUE_QUALITY => apdat_.save_.ints[AppData.SAVEI_QUALITY],
        GameView.VALUE_GAMESPEED => apdat_.save_.ints[AppData.SAVEI_GAME_SPEED],
        GameView.VALUE_BGM_VOLUME => apdat_.sysSave_.ints[AppData.SYSSAVEI_BGM_LEVEL],
        GameView.VALUE_SE_VOLUME => apdat_.sysSave_.ints[AppData.SYSSAVEI_SE_LEVEL],
        GameView.VALUE_ORIENTATION => apdat_.sysSave_.ints[AppData.SYSSAVEI_SCREEN_ORIENTATION] == IApplication.ORIENTATION_UPRIGHT ? 0 : 1,
        GameView.VALUE_FULLSCREEN => canvas_.IsFullscreen() ? 1 : 0,
        GameView.VALUE_SUGOROKU_TIME => apdat_.sysSave_.ints[AppData.SYSSAVEI_SUGOROKU_TIME],
        GameView.VALUE_SUGOROKU_AUTO => apdat_.sysSave_.ints[AppData.SYSSAVEI_SUGOROKU_AUTO],
        _ => 0,
    };

    public override void SetTouchValue(int type, int value)
    {
        switch (type & ~0xFFFF)
        {
            case GameView.VALUE_KEY:
                canvas_.KeyClick(1 << value);
                break;
            case GameView.VALUE_QUALITY:
                apdat_.save_.ints[AppData.SAVEI_QUALITY] = value;
                apdat_.frmGame_.ResetOffscreen();
                formMan_.DrawAllForms();
                break;
            case GameView.VALUE_GAMESPEED:
                apdat_.save_.ints[AppData.SAVEI_GAME_SPEED] = value;
                break;
            case GameView.VALUE_BGM_VOLUME:
                SetVolume(AppData.SYSSAVEI_BGM_LEVEL, value);
                break;
            case GameView.VALUE_SE_VOLUME when SetVolume(AppData.SYSSAVEI_SE_LEVEL, value):
                apdat_.PlaySe(RESSND_SE_01);
                break;
            case GameView.VALUE_ORIENTATION:
                apdat_.sysSave_.ints[AppData.SYSSAVEI_SCREEN_ORIENTATION] = value != 0 ? IApplication.ORIENTATION_AUTO : IApplication.ORIENTATION_UPRIGHT;
                app_.SetOrientation(apdat_.sysSave_.ints[AppData.SYSSAVEI_SCREEN_ORIENTATION]);
                formMan_.DrawAllForms();
                break;
            case GameView.VALUE_FULLSCREEN:
                canvas_.Fullscreen(value != 0);
                break;
            case GameView.VALUE_SUGOROKU_TIME:
                apdat_.sysSave_.ints[AppData.SYSSAVEI_SUGOROKU_TIME] = value;
                break;
            case GameView.VALUE_SUGOROKU_AUTO:
                apdat_.sysSave_.ints[AppData.SYSSAVEI_SUGOROKU_AUTO] = value;
                break;
        }
    }

    /// <summary>True when the level is another one than before.</summary>
    private static bool SetVolume(int setting, int level)
    {
        if (apdat_.sysSave_.ints[setting] == level)
        {
            return false;
        }
        apdat_.sysSave_.ints[setting] = level;
        apdat_.UpdateVolume();
        return true;
    }
}
