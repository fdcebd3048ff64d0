namespace game;

/// <summary>Whether the player is moving his game to another device, and the code for it.</summary>
public class Migration
{
    public const int MIGSAVEI_MIGRATION_VER = 0, MIGSAVEI_MIGRATION_STATE = 1, MIGSAVEI_FORCE_MIGRATION = 2, MIGSAVES_MIGRATION_CODE = 0;

    private const int FIRST_VERSION = 100;

    protected static Migration? instance_;

    public Property migSave_ = NewRecord();

    public static Migration GetInstance() => instance_!;

    /// <summary>The game was handed over, whether the other device has it yet or not.</summary>
    public static bool IsMigrationStarted() =>
        instance_?.migSave_.ints[MIGSAVEI_MIGRATION_STATE] is ZanvoBase.MIGRATION_START or ZanvoBase.MIGRATION_COMPLETE;

    /// <summary>Reads the record out of the system save; an empty one knows of no move.</summary>
    public void Load(byte[] data)
    {
        migSave_ = NewRecord();
        if (data is { Length: > 0 })
        {
            migSave_.Load(data);
        }
    }

    public byte[] Write()
    {
        migSave_.ints[MIGSAVEI_MIGRATION_VER] = AppData.APPLI_VERSION;
        return migSave_.ToByteArray();
    }

    private static Property NewRecord() => new([], [FIRST_VERSION, ZanvoBase.MIGRATION_NONE, 0], [], [""], []);
}
