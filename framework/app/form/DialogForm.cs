namespace zanvo.vexa.form;

/// <summary>A question as a form: it asks as soon as it is on top, keeps the answer and closes.</summary>
/// <param name="type">One of the types of <see cref="Dialog"/>.</param>
/// <param name="commands">Captions of the buttons, separated by commas; null for those of the type.</param>
public sealed class DialogForm(int type, string title, string message, string commands = null) : FormBase(FORMID_DIALOG)
{
    /// <summary>The <see cref="result_"/> until the player has chosen.</summary>
    public const int NOT_CHOSEN = -99;

    public int result_ = NOT_CHOSEN;

    /// <summary>Whoever opens the form may remember something here.</summary>
    public int number_;

    public override bool Update()
    {
        var dialog = new Dialog(type, title) { cmds_ = commands?.Split(',') };
        result_ = dialog.SetText(message).Show();
        return Pop();
    }
}
