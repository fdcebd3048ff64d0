namespace form;

/// <summary>
/// Waits for the post: a worker asks the server, and a letter runs along until the answer is there. What went wrong is told; for who goes back
/// it is a failure too.
/// </summary>
/// <param name="ask">Waits for the server; whatever it raises is a failure.</param>
/// <param name="name">Of the player whom it is about; the server's words may name him.</param>
/// <param name="isQuiet">Nobody needs to know of a failure.</param>
internal sealed class HttpForm(Action? ask = null, string name = "", bool isQuiet = false) : WaitingScreen(UNLISTED)
{
    /// <summary>Answers that come at once show no letter.</summary>
    private const int PATIENCE = 6;

    private const int WIDTH = 150, HEIGHT = 34, STEP = 2;

    private Task? answer_;
    private string error_ = "";
    private int code_;

    protected override void Begin() => answer_ = Request(Ask);

    /// <summary>The server's words belong to the worker that heard them.</summary>
    private void Ask()
    {
        try
        {
            ask!();
        }
        catch (Exception e) when (e is not ThreadEndException)
        {
            Log.Info("The server can't do that", e);
            (code_, error_) = (Http.GetErrorCode(), Http.PopErrorText());
            throw;
        }
    }

    protected override void Update()
    {
        if (Waits(ActionReplay.HasEnded(answer_!)))
        {
            return;
        }
        bool failed = !answer_!.IsCompletedSuccessfully;
        Form.Pop(failed ? FAILURE : SUCCESS);
        if (failed && !isQuiet)
        {
            Say(FriendForm.Explain(error_, code_, name));
        }
    }

    protected override void Draw(Graphics g)
    {
        if (Form.update_ < PATIENCE)
        {
            return;
        }
        var view = View(g);
        var box = view.Inset(0, 0, IsWide ? surface.Desk.WIDTH : 0, 0).Middle(WIDTH, HEIGHT).Plate(Palette.Indigo[0], Palette.Cream[4]);
        box.Inset(0, 3, 0, 16).Centred("通信中", letters: Letters.Bold);
        var way = box.Bottom(16).Inset(6, 0, 6, 2);
        way.Bottom(1).Fill(Palette.Hinoki[2]);
        way.At(STEP * Form.update_ % (way.Width - 12), 0, 12, 13).Icon(Icon.Letter);
    }
}
