namespace form;

/// <summary>A message or a question. The number of the pressed button is the form's result; it stays -1 when the player goes back.</summary>
internal sealed class DialogScreen() : Screen(SubForm.TYPE_DIALOG)
{
    private readonly Choice buttons_ = new();

    internal override bool MayLeave => true;

    protected override Choice Selected => buttons_;

    /// <summary>What has no choice says that something doesn't work.</summary>
    protected override bool IsRefusal => Form.selectButtons_.Length == 1;

    protected override void Update() => Answer(Form, buttons_);

    protected override void Draw(Graphics g) => Question(g, Form.text_, buttons_, Form.selectButtons_);

    /// <summary>Closes with the button that is pressed. Where there is only one, leaving is the same.</summary>
    internal static void Answer(SubForm form, Choice buttons)
    {
        buttons.Move(form.selectButtons_.Length);
        if (form.IsPushSelect)
        {
            form.Pop(buttons.Current);
        }
        else if (form.IsPushBack)
        {
            form.Pop();
        }
    }
}
