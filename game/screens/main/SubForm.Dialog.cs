namespace form;

/// <summary>Messages and questions. The number of the pressed button is their result; it stays -1 when the player goes back.</summary>
public partial class SubForm
{
    public const string BUTTONSTR_HAI_IIE = "はい\tいいえ";

    public string[] selectButtons_ = [];

    internal static readonly Screen dialogScreen_ = new Screen<SubForm>(TYPE_DIALOG)
    {
        Update = form => form.ProDialog(), Draw = (form, g) => form.DrawDialog(g),
    };

    /// <summary>A message with one button.</summary>
    public static SubForm MakeDialog(string text) => MakeDialog(text, "");

    /// <summary>A question.</summary>
    /// <param name="buttons">The captions, separated by TABs.</param>
    public static SubForm MakeDialog(string text, string buttons, int defaultSelect = 0) => new(TYPE_DIALOG)
    {
        text_ = text, selectButtons_ = buttons == "" ? ["了解"] : buttons.Split('\t'), select_ = defaultSelect,
    };

    public bool ProDialog() => throw null;

    public void DrawDialog(Graphics g) => throw null;
}
