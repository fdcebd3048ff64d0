namespace form;

/// <summary>
/// What says or asks something: the words are the form's own, so that whoever looks at the stack can read them. The number of the pressed button is
/// a question's result; it stays -1 when the player goes back.
/// </summary>
public partial class SubForm
{
    public const string BUTTONSTR_HAI_IIE = "はい\tいいえ";

    /// <summary>What happened; each has its own pictures.</summary>
    public const int EVENT_HAPPY = 0, EVENT_SAD = 1, EVENT_LABO = 2, EVENT_MANUAL = 3, EVENT_TASTING = 4, EVENT_CLERK = 5, EVENT_INVEST = 6,
        EVENT_SAD_2 = 7;

    public string[] selectButtons_ = [];

    /// <summary>Who speaks: one of the constants of <see cref="Talk"/>, and which of them.</summary>
    public int talkType_, humanCharaIndex_;

    /// <summary>The pages of a talk.</summary>
    public string[] textAry_ = [];

    /// <summary>The page that is being written.</summary>
    public TextLayout textLay_ = null!;

    /// <summary>A message with one button.</summary>
    public static SubForm MakeDialog(string text) => MakeDialog(text, "");

    /// <summary>A question.</summary>
    /// <param name="buttons">The captions, separated by TABs.</param>
    public static SubForm MakeDialog(string text, string buttons, int defaultSelect = 0) => new(TYPE_DIALOG)
    {
        text_ = text, selectButtons_ = buttons == "" ? ["了解"] : MyFormBase.LT(buttons).Split('\t'), select_ = defaultSelect,
    };

    /// <summary>A talk of the tables; with the default speaker it says itself who speaks.</summary>
    public static SubForm MakeTalkForm(int msgID, int charType, int talkChar, string rep = "", string name = "")
    {
        var talk = AppData.GetInstance().talkList_[msgID];
        if (charType == Talk.TALK_DEFAULT)
        {
            charType = talk.GetTalkType();
            talkChar = talk.charIndex_ is [_, var index, ..] ? index : 0;
        }
        return MakeTalkForm(talk.txt_, rep, charType, talkChar, name);
    }

    /// <summary>Somebody says a text.</summary>
    public static SubForm MakeTalkForm(int talkType, string txt, string rep) => MakeTalkForm(txt, rep, talkType, -1, "");

    /// <param name="rep">What fills the places in the text, separated by TABs; a clerk's name stands before it.</param>
    public static SubForm MakeTalkForm(string txt, string rep, int talkType, int talkChar, string name)
    {
        if (talkType == Talk.TYPE_CLERK)
        {
            string[] parts = rep.Split('\t', 2);
            (name, rep) = (parts[0], parts.Length > 1 ? parts[1] : "");
        }
        return new(TYPE_TALK)
        {
            text_ = name, talkType_ = talkType, humanCharaIndex_ = talkChar,
            textAry_ = AppData.GetInstance().Replace(txt, rep).Split('\t', StringSplitOptions.RemoveEmptyEntries),
        };
    }

    /// <summary>Whoever has won a region is told what is wrong, on the first page, but knows what helps.</summary>
    public SubForm Advise()
    {
        textAry_ = AppData.GetInstance().player_.HasWonBefore ? textAry_[..1] : textAry_;
        return this;
    }

    /// <summary>A guest tells a wish.</summary>
    public static SubForm MakeTalkForm(Wish wish) => MakeTalkForm(wish.GetTalk(), "", Talk.TYPE_CUSTOMER, wish.customer_, "");
}
