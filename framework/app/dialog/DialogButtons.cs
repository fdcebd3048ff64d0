namespace zanvo.vexa.ui;

/// <summary>The captions of a dialog's buttons and what each of them answers.</summary>
internal sealed class DialogButtons
{
    private static readonly (string[] Captions, int[] Results)[] TYPES =
    [
        (["了解"], [Dialog.BUTTON_OK]),
        (["了解"], [Dialog.BUTTON_OK]),
        (["了解"], [Dialog.BUTTON_OK]),
        (["はい", "いいえ"], [Dialog.BUTTON_YES, Dialog.BUTTON_NO]),
        (["はい", "いいえ", "中止"], [Dialog.BUTTON_YES, Dialog.BUTTON_NO, Dialog.BUTTON_CANCEL]),
    ];

    private readonly int[] results_;

    /// <param name="type">One of the dialog types; the buttons of any other answer their numbers.</param>
    /// <param name="captions">Null for those of the type.</param>
    public DialogButtons(int type, string[] captions)
    {
        bool known = type >= 0 && type < TYPES.Length;
        captions ??= TYPES[known ? type : Dialog.DIALOG_INFO].Captions;
        Captions = Array.ConvertAll(captions, caption => Language.TranslateText(caption, false));
        results_ = known ? TYPES[type].Results : [.. Enumerable.Range(0, Captions.Length)];
    }

    public string[] Captions { get; }

    /// <summary>Buttons beyond those that the type knows answer like the last one.</summary>
    public int GetResult(int button) => results_[Math.Min(button, results_.Length - 1)];
}
