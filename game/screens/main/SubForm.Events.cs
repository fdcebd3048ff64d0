namespace form;

/// <summary>The screens on which events speak and give.</summary>
public partial class SubForm
{
    public const int TYPE_TALK = 0;
    public const int TYPE_EVENT = 4;
    public const int TYPE_NEWS = 8;
    public const int TYPE_GET_EVENT = 42;
    public const int TYPE_TUTORIAL = 46;
    public const int TYPE_FIND_MUSEUM = 78;
    public const int TYPE_INVEST_END_DIALOG = 80;
    public const int TYPE_FIND_RALLY = 81;
    public const int TYPE_ARRIVAL_MATERIAL = 83;
    public const int TYPE_CLEAR_POINT = 99;

    /// <summary>A screen's list of numbers: a reward, goods, …</summary>
    public int[] list1_;

    public int value9_;

    /// <summary>How far the screen has come.</summary>
    public int processStep_;

    /// <summary>Who speaks: one of the constants of <see cref="Talk"/>, and which of them.</summary>
    public int talkType_, humanCharaIndex_;

    /// <summary>The pages of a talk.</summary>
    public string[] textAry_;

    public string eventText_;
    public int eventType_;

    public string newsHeadLine_;

    public Help help_;
    public RallyData rallyData_;
    public SugorokuMapModel sugorokuMap_;
    public FesData fesData_;

    /// <summary>Somebody talks to the player; with the default speaker the talk itself says who.</summary>
    public static SubForm MakeTalkForm(int msgID, int charType, int talkChar, string rep)
    {
        var talk = AppData.GetInstance().talkList_[msgID];
        if (charType == Talk.TALK_DEFAULT)
        {
            charType = talk.GetTalkType();
            talkChar = talk.charIndex_ is [_, var index, ..] ? index : 0;
        }
        return MakeTalkForm(talk.txt_, rep, charType, talkChar, "");
    }

    /// <param name="rep">What fills the places in the text; a clerk's name stands before it.</param>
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

    public static SubForm MakeEvent(EvMessage ev, string rep) =>
        new(TYPE_EVENT) { eventText_ = AppData.GetInstance().Replace(ev.text_, rep), eventType_ = ev.type_ };

    public static SubForm MakeNews(int id, string arg)
    {
        var article = AppData.GetInstance().newsList_[id];
        return new(TYPE_NEWS) { text_ = AppData.GetInstance().Replace(article.text_, arg), newsHeadLine_ = article.headLine_ };
    }

    /// <param name="get">A reward; see <see cref="Get"/>.</param>
    /// <param name="flag">Confirming it hands it over; otherwise it is only shown.</param>
    public static SubForm CreateGetEvent(int[] get, bool flag) => new(TYPE_GET_EVENT) { list1_ = get, value9_ = flag ? 0 : 1 };

    /// <param name="kind">The step of events that brings such goods.</param>
    public static SubForm CreateArrivalMaterial(int kind, int[] indexes) => new(TYPE_ARRIVAL_MATERIAL) { value1_ = kind, list1_ = indexes };

    /// <summary>The lesson on making a bowl.</summary>
    public static SubForm CreateTutorialRamen() => new(TYPE_TUTORIAL) { processStep_ = 2 };

    /// <summary>The lesson on making noodles, soup and a bowl.</summary>
    public static SubForm CreateTutorialFull() => new(TYPE_TUTORIAL) { value2_ = 1 };

    public static SubForm CreateReciveHelp(Help help) => new(TYPE_INVEST_END_DIALOG) { help_ = help };

    public static SubForm CreateFindRally(RallyData rally) => new(TYPE_FIND_RALLY) { rallyData_ = rally };

    public static SubForm CreateFindReview(Review review) => new(TYPE_FIND_RALLY) { review_ = review };

    public static SubForm CreateFindSugorokuMap(SugorokuMapModel map) => new(TYPE_FIND_RALLY) { sugorokuMap_ = map };

    public static SubForm CreateFindFes(FesData fes) => new(TYPE_FIND_RALLY) { fesData_ = fes };
}
