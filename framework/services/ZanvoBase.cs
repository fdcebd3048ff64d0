namespace zanvo.vexa.ui;

/// <summary>
/// The hub of the online services: who the player is on the server, marks of what he has seen, and the records of the single services.
/// No server is known, so nothing is ever sent. A game derives its own hub, which keeps the records of its services.
/// </summary>
public partial class ZanvoBase
{
    private static ZanvoBase instance_ = new();

    /// <summary>Marks: the low half belongs to the installation, the high half to the game.</summary>
    private int flag_;

    private string userId_ = "";
    private string friendId_ = "";
    private int startCount_;
    private bool init_;

    public static ZanvoBase GetInstance() => instance_;

    public string GetFriendId() => friendId_;

    /// <summary>How often the program was started.</summary>
    public int GetStartCount() => startCount_;

    /// <summary>Any of the marks is set.</summary>
    public bool Check(int bit) => (flag_ & bit) != 0;

    public void On(int bit) => flag_ |= bit;

    public void Off(int bit) => flag_ &= ~bit;

    /// <summary>Begins with the hub's record out of the system save, which is empty on the first start.</summary>
    public void Init(byte[] data)
    {
        Load(data);
        startCount_++;
        init_ = true;
    }

    /// <summary>Called once a frame, before the top form is updated.</summary>
    public virtual void Update()
    {
    }

    /// <summary>Sends the requests that were put off. Called when the window is there again after it was minimised.</summary>
    public virtual void StartAsyncConnects()
    {
    }

    protected static void SetInstance(ZanvoBase hub) => instance_ = hub;
}
