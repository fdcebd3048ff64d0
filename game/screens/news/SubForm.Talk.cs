namespace form;

/// <summary>Talks, page by page.</summary>
public partial class SubForm
{
    /// <summary>Who speaks: one of the constants of <see cref="Talk"/>, and which of them.</summary>
    public int talkType_, humanCharaIndex_;

    /// <summary>The pages of a talk.</summary>
    public string[] textAry_;

    /// <summary>The page that is being written.</summary>
    public TextLayout textLay_;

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

    /// <summary>Somebody asks; the talk's first page is the question, the others are the answers.</summary>
    /// <param name="onAnswer">Gets the number of the answer.</param>
    public static SubForm MakeQuestion(SubForm talk, Action<int> onAnswer) => new(new AskScreen(talk, onAnswer));

    /// <summary>A guest tells a wish.</summary>
    public static SubForm MakeTalkForm(Wish wish) => MakeTalkForm(wish.GetTalk(), "", Talk.TYPE_CUSTOMER, wish.customer_, "");
}
