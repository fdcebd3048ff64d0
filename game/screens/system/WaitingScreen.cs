namespace form;

/// <summary>Something is asked of a server. Who doesn't want to wait goes back: then nothing more is asked, and what still comes counts for nothing.</summary>
internal abstract class WaitingScreen(int type) : Screen(type)
{
    /// <summary>What the screen answers: all went well, nobody answered, or the player didn't want to wait.</summary>
    public const int SUCCESS = 0, FAILURE = 1, LEFT = 2;

    private readonly CancellationTokenSource patience_ = new();

    internal override bool CoversDesk => false;

    /// <summary>The player has opened something else, and often hasn't to wait for it at all.</summary>
    protected override void Announce()
    {
    }

    protected override void End() => patience_.Cancel();

    /// <summary>Lets a worker ask as long as the player waits.</summary>
    protected Task<T> Request<T>(Func<T> ask) => Http.Run(ask, patience_.Token);

    protected Task Request(Action ask) => Http.Run(ask, patience_.Token);

    /// <summary>Whether the player still waits. Going back ends it.</summary>
    protected bool Waits(bool hasEnded)
    {
        if (!hasEnded && Back)
        {
            Form.Pop(LEFT);
        }
        return !hasEnded;
    }
}
