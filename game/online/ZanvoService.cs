namespace game;

/// <summary>The game's hub of services. It keeps their records in both saves, the medal wallet among them.</summary>
public sealed class ZanvoService : ZanvoBase
{
    /// <summary>Three empty blocks before the wallet's in the game save: services that store nothing there.</summary>
    private static readonly byte[] EMPTY_GAME_BLOCKS = new byte[3 * sizeof(int)];

    private static ZanvoService service_;

    /// <summary>
    /// What the services stored in the system save: device transfer, a spare block, friends, other titles, install bonus
    /// and wallet. A block stays as it is until its service runs.
    /// </summary>
    private readonly byte[][] systemBlocks_ = [[], [], [], [], [], []];

    private ZanvoService()
    {
    }

    /// <summary>The game's hub, which from the first call on is everybody's.</summary>
    public static new ZanvoService GetInstance()
    {
        if (service_ == null)
        {
            SetInstance(service_ = new ZanvoService());
        }
        return service_;
    }

    protected override void OnLoad(InputStream stream)
    {
        for (int i = 0; i < systemBlocks_.Length; i++)
        {
            systemBlocks_[i] = StreamUtil.Read(stream, true);
        }
    }

    protected override void OnWrite(OutputStream os) => Array.ForEach(systemBlocks_, block => StreamUtil.Write(os, block, true));

    protected override void OnNewGame() => MyCoin.GetInstance().NewGame();

    protected override void OnLoadGame(InputStream stream)
    {
        StreamUtil.Read(stream, EMPTY_GAME_BLOCKS.Length);
        MyCoin.GetInstance().LoadGame(StreamUtil.Read(stream, true));
    }

    protected override void OnWriteGame(OutputStream os)
    {
        StreamUtil.Write(os, EMPTY_GAME_BLOCKS);
        StreamUtil.Write(os, MyCoin.GetInstance().WriteGame(), true);
    }
}
