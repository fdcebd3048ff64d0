using System.Text;

namespace main;

/// <summary>Both saves in one piece: what moves to another machine, and what a backup keeps.</summary>
public sealed class SavePackage
{
    /// <summary>Nobody can give a shop a name as long as this.</summary>
    private const int NAME_MAX = 64;

    private readonly byte[] system_, game_;

    private SavePackage(byte[] system, byte[] game, SavedShop shop) => (system_, game_, Shop) = (system, game, shop);

    /// <summary>What the title would tell of the game.</summary>
    public SavedShop Shop { get; }

    /// <summary>This game's name, so that no other one's saves are taken for its own.</summary>
    private static string Program => Config.APPLI_NAME;

    /// <summary>The saves as they are; null without a game, or when one of them is damaged.</summary>
    public static SavePackage? OfSaves()
    {
        try
        {
            return Of(RecordStore.ReadRecord(AppData.RS_SYSTEM, AppData.RSSYS_SYSSAVE), RecordStore.ReadRecord(AppData.RS_SYSTEM, AppData.RSSYS_SAVE1));
        }
        catch (IllegalFileException)
        {
            return null;
        }
    }

    /// <summary>Reads a package from somewhere; null unless all of it makes sense.</summary>
    public static SavePackage? Read(byte[]? data)
    {
        if (data == null)
        {
            return null;
        }
        try
        {
            var stream = new ByteArrayInputStream(data);
            byte[]? system = StreamUtil.Read(stream, true), game = StreamUtil.Read(stream, true), program = StreamUtil.Read(stream, true);
            return program != null && Encoding.UTF8.GetString(program) == Program ? Of(system, game) : null;
        }
        catch (Exception e) when (e is IOException or ArgumentOutOfRangeException)
        {
            return null;
        }
    }

    public byte[] ToBytes()
    {
        var os = new ByteArrayOutputStream();
        foreach (byte[] block in (byte[][])[system_, game_, Encoding.UTF8.GetBytes(Program)])
        {
            StreamUtil.Write(os, block, true);
        }
        return os.ToByteArray();
    }

    public bool HasSameGame(SavePackage other) => game_.AsSpan().SequenceEqual(other.game_);

    /// <summary>The same for others to see: without names, and without what the services know the player and his friends by.</summary>
    public SavePackage ForOthers()
    {
        var settings = AppData.NewSystemSave();
        settings.Load(system_);
        settings.bins[AppData.SYSSAVEB_ZANVO_SERVICE] = [];
        settings.strs[AppData.SYSSAVES_MIGRATION_CODE] = settings.strs[AppData.SYSSAVES_ERROR] = "";
        return new(NamelessSave.Of(settings.ToByteArray()), NamelessSave.Of(game_), Shop);
    }

    /// <summary>Puts both saves in the place of those that are there, or neither.</summary>
    public void Write() => RecordStore.WriteTogether((AppData.RSSYS_SYSSAVE, system_), (AppData.RSSYS_SAVE1, game_));

    private static SavePackage? Of(byte[]? system, byte[]? game)
    {
        if (system is null or [] || game is null or [])
        {
            return null;
        }
        var (settings, playthrough) = (AppData.NewSystemSave(), AppData.NewGameSave());
        try
        {
            settings.Load(system);
            playthrough.Load(game);
        }
        catch (Exception e) when (e is IOException or ArgumentOutOfRangeException)
        {
            return null;
        }
        return settings.strs[AppData.SYSSAVES_SAVE1_NAME].Length <= NAME_MAX && SavedShop.Read(settings) is { } shop ? new(system, game, shop) : null;
    }
}
