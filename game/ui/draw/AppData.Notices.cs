namespace main;

/// <summary>
/// What the game tells over the map, one notice after the other. Answers to a press come first, then levels; after each of them a taste or else a text has
/// its turn. What has begun is told to its end. Only others' levels make way at once, for whoever the player looks at.
/// </summary>
public partial class AppData
{
    public readonly List<TextNotice> popupBuff_ = [];
    public readonly List<LevelNotice> lvupPopup_ = [];
    public readonly List<TasteNotice> likePopup_ = [];

    private const int SlideFrames = 12, ShownFrames = 60;

    /// <summary>So many levels wait at most. Whoever eats late reaches more of them than anybody can read before noon.</summary>
    private const int MostLevels = 3;

    /// <summary>After so many hours nobody wants to hear it any more.</summary>
    private const int OldAfter = 12;

    /// <summary>Adds a text unless the same one waits already.</summary>
    /// <param name="ext">The guest or clerk whose head is shown.</param>
    public void AddPopup(string text, object? ext = null)
    {
        text = text.Replace("<po=m>", "");
        if (!popupBuff_.Exists(notice => notice.text_.GetText() == text))
        {
            popupBuff_.Add(new TextNotice(NoticeText(text), ext));
        }
    }

    /// <summary>Tells the player at once why something can't be done. All other news waits.</summary>
    public void Answer(string text)
    {
        ForgetAnswer();
        // Their rest would come again behind the answer, often for a blink.
        lvupPopup_.RemoveAll(static notice => notice.IsRead);
        likePopup_.RemoveAll(static notice => notice.IsRead);
        popupBuff_.Insert(0, new TextNotice(NoticeText(text.Replace("<po=m>", "")), null) { IsAnswer = true });
    }

    /// <summary>Whoever has turned to something else isn't told any more.</summary>
    public void ForgetAnswer() => popupBuff_.RemoveAll(static notice => notice.IsAnswer);

    /// <summary>Whoever has begun to read it and opens a page then isn't told again afterwards.</summary>
    public void ForgetReadAnswer() => popupBuff_.RemoveAll(static notice => notice is { IsAnswer: true, HasBegun: true });

    /// <summary>An hour has passed. While the player is on a road, months may.</summary>
    public void LetTextsAge() => popupBuff_.RemoveAll(static notice => !notice.HasBegun && ++notice.hours_ > OldAfter);

    /// <summary>Whoever knows it already isn't told any more.</summary>
    public void Forget(string text)
    {
        text = text.Replace("<po=m>", "");
        popupBuff_.RemoveAll(notice => notice.text_.GetText() == text);
    }

    /// <summary>Whoever has left, or has lost the place of which he was about to tell, says nothing any more.</summary>
    public void Silence(Clerk who) => popupBuff_.RemoveAll(notice => notice.about_ == who);

    public void RemoveAllPopup() => popupBuff_.Clear();

    /// <summary>Tells that a kind of guests has reached a level; the numbers are the ones before. What is told or waits already goes on from there.</summary>
    public void AddLvupPopup(HumanCustomer h, int oldMoney, int oldSpeed, int oldLine)
    {
        var model = h.GetModel();
        int[] after = [model.GetShowParam(0), model.GetShowParam(1), model.GetShowParam(2)];
        if (lvupPopup_.Find(notice => notice.customerID_ == model.id_) is { } told)
        {
            told.Rise(after);
            return;
        }
        if (lvupPopup_.Count == MostLevels)
        {
            // The first one may be told just now.
            lvupPopup_.RemoveAt(1);
        }
        lvupPopup_.Add(new LevelNotice(model.id_, [oldMoney, oldSpeed, oldLine], after));
    }

    /// <summary>Nobody else's levels are told any more.</summary>
    public void TellLevelsOnlyOf(HumanBase who)
    {
        int id = who is HumanCustomer guest ? guest.GetModel().id_ : -1;
        for (int i = lvupPopup_.Count - 1; i >= 0; i--)
        {
            if (lvupPopup_[i].customerID_ != id)
            {
                lvupPopup_.RemoveAt(i);
            }
        }
    }

    /// <summary>Tells that a clerk knows the taste of a kind of guests.</summary>
    public void AddPopupCustomerLikeFound(HumanClerk clerk, Customer model)
    {
        var heard = NoticeText(
            "<po=c>" + Language.LT("<co=1919ff><0></co>の好みを聞けました！", Language.TranslateText(model.name_, false)), 4);
        likePopup_.Add(new TasteNotice(clerk.clerk_.GetModelData(), model.id_, heard, NoticeText("私の<co=255,0,0>好み</co>はこれです！")));
    }

    /// <summary>Moves on whoever has his turn: a level or a taste.</summary>
    public void ProlikePopup()
    {
        if (IsTellingText)
        {
            return;
        }
        if (IsTellingTaste)
        {
            MoveTasteNotice(likePopup_[0]);
        }
        else
        {
            ProLvupPopup();
        }
    }

    /// <summary>Moves the first notice about a level on; false when there is none.</summary>
    public bool ProLvupPopup()
    {
        bool any = lvupPopup_.Count > 0;
        if (any)
        {
            MoveLevelNotice(lvupPopup_[0]);
        }
        return any;
    }

    /// <summary>Moves the first text on.</summary>
    /// <param name="stateMain">On the main screen, where the other notices come first.</param>
    public void UpdataPopup(bool stateMain)
    {
        if (FirstText(stateMain) is not { } notice)
        {
            return;
        }
        if (notice.phase_ == 1)
        {
            notice.text_.Frame();
        }
        else if (notice.phase_ == 0 && notice.frame_ == 0)
        {
            PlaySe(RESSND_SE_01);
        }
        if (notice.phase_ != 1 || notice.text_.IsEnd())
        {
            notice.frame_++;
        }
        if (notice.frame_ >= (notice.phase_ == 1 ? ShownFrames : SlideFrames + 1))
        {
            (notice.phase_, notice.frame_) = (notice.phase_ + 1, 0);
        }
        if (notice.phase_ > 2)
        {
            popupBuff_.RemoveAt(0);
        }
    }

    /// <summary>Whether there is nothing to tell.</summary>
    public bool IsDrawBackBar() => popupBuff_.Count == 0 && lvupPopup_.Count == 0 && likePopup_.Count == 0;

    /// <summary>Whether a text is told to its end, or what came of the player's press: nobody else speaks meanwhile.</summary>
    public bool IsTellingText => popupBuff_ is [{ IsAnswer: true } or { HasBegun: true } or { HasTurn: true }, ..];

    /// <summary>Of levels and tastes it is the turn of these.</summary>
    public bool IsTellingTaste => likePopup_ is [{ HasBegun: true } or { HasTurn: true }, ..] || likePopup_.Count > 0 && lvupPopup_.Count == 0;

    private TextNotice? FirstText(bool stateMain) =>
        popupBuff_.Count == 0 || stateMain && !IsTellingText && (lvupPopup_.Count > 0 || likePopup_.Count > 0) ? null : popupBuff_[0];

    /// <summary>Somebody reaches a level all the time, and others want to be heard, too.</summary>
    private void LetOthersSpeak()
    {
        if (likePopup_ is [var taste, ..])
        {
            taste.HasTurn = true;
        }
        else if (popupBuff_ is [var text, ..])
        {
            text.HasTurn = true;
        }
    }

    private static TextLayout NoticeText(string text, int lineSpace = 0)
    {
        var layout = new TextLayout();
        layout.SetColor(COLOR_FONT_BLACK);
        layout.SetLineSpace(lineSpace);
        layout.SetText(text);
        return layout;
    }

    private void MoveLevelNotice(LevelNotice notice)
    {
        if (notice.phase_ == 0 && notice.frame_ == 0)
        {
            PlaySe(RESSND_SE_01);
        }
        if (++notice.frame_ > 20 * (notice.phase_ + 1))
        {
            (notice.phase_, notice.frame_) = (notice.phase_ + 1, 0);
        }
        if (notice.phase_ > 2)
        {
            lvupPopup_.RemoveAt(0);
            LetOthersSpeak();
        }
    }

    private void MoveTasteNotice(TasteNotice notice)
    {
        if (notice.phase_ == -1 && notice.frame_ == 0)
        {
            PlaySe(RESSND_SE_01);
        }
        var text = notice.phase_ switch { 0 => notice.clerkText_, 1 => notice.customerText_, _ => null };
        text?.Frame();
        if (text != null && !text.IsEnd())
        {
            return;
        }
        if (++notice.frame_ >= notice.phase_ switch { -1 => 21, 0 => 10, 1 => 11, _ => 101 })
        {
            (notice.phase_, notice.frame_) = (notice.phase_ + 1, 0);
        }
        if (notice.phase_ > 2)
        {
            likePopup_.RemoveAt(0);
            LetOthersSpeak();
        }
    }
}
