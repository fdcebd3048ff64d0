namespace form;

/// <summary>The guests of the head shop's town taste a new bowl, one after the other.</summary>
public partial class SubForm
{
    public const int TASTING_STEP_TALK = 0, TASTING_STEP_EAT = 1, TASTING_STEP_GRADE = 2, TASTING_STEP_END = 3;

    private const int TABLE_Y = 99;

    internal static readonly Screen tastingScreen_ = new Screen<SubForm>(TYPE_TASTING_PARTY)
    {
        RightKey = AppData.SOFT_NONE, Init = form => form.InitTastingParty(), Update = form => form.ProTastingParty(),
        Draw = (form, g) => form.DrawTastingParty(g),
    };

    private Taster[] tasters_;

    private void InitTastingParty()
    {
        tasters_ = [.. apdat_.player_.GetPrefecture().GetEnableCustomer().Select(customer => new Taster(customer, ramenRecipe_))];
        SetEvent(EVENT_TASTING);
    }

    private bool ProTastingParty()
    {
        formMan_.DrawAllForms();
        switch (processStep_)
        {
            case TASTING_STEP_TALK:
                GoOnTo(TASTING_STEP_EAT);
                apdat_.eventList_[FixEvent.EV_START_TASTING].ExeEvent();
                break;
            case TASTING_STEP_EAT when focus_ < tasters_.Length:
                tasters_[focus_].Update(IsPushSelect);
                focus_ += tasters_[focus_].Stage == Taster.Step.Done ? 1 : 0;
                break;
            case TASTING_STEP_EAT:
                apdat_.PlaySe(RESSND_SE_KIRAN);
                GoOnTo(TASTING_STEP_GRADE);
                frame_ = 0;
                break;
            case TASTING_STEP_GRADE when ++frame_ > apdat_.GetEffectMaxFrame(RESEFFECT_SEB_GET_EFFECT):
                GoOnTo(TASTING_STEP_END);
                break;
            case TASTING_STEP_END when IsPushSelect:
                Push(SubForm2.CreateCheckWish(ramenRecipe_));
                Pop();
                break;
        }
        return true;
    }

    private void DrawTastingParty(Graphics g)
    {
        view_.AddTouch(GameView.ID_KEYCLICK);
        DrawWindow(g, 222, 183, 0, WINDOW_OFFSET_Y, LT("<0>のお客さんと試食会", apdat_.player_.GetRegion().name_));
        apdat_.DrawBox(g, 9, 25, 203, 151);
        resEvent_.DrawSeb(g, 20, 31, RESEVENT_SEB_BACK);
        int step = tasters_.Length < 7 ? 22 : 20, left = (222 - tasters_.Length * step) / 2 + step / 2;
        for (int i = 0; i < tasters_.Length; i++)
        {
            DrawTaster(g, tasters_[i], left + step * i);
            if (i == focus_ && processStep_ == TASTING_STEP_EAT || processStep_ == TASTING_STEP_END)
            {
                apdat_.resCom_.DrawSeb(g, left + step * i, TABLE_Y - 11, RESCOM_SEB_TASTER_CURSOR);
            }
            DrawTasterCard(g, tasters_[i], 13 + i % 2 * 99, 113 + i / 2 * 16);
        }
        DrawTasteComment(g);
        if (processStep_ >= TASTING_STEP_GRADE)
        {
            apdat_.resWindow_.DrawSeb(g, 76, 36, RESWINDOW_SEB_RANK_FRAME);
            DrawMiddle(g, "総合", 80, 39, 40, 14, AppData.COLOR_FONT_BLACK);
            apdat_.resCom_.DrawSeb(g, 124, 39, RESCOM_SEB_GRADE, ramenRecipe_.GetTotalParamRank(true));
            apdat_.DrawEffect(g, 129, 45, RESEFFECT_SEB_GET_EFFECT, processStep_ == TASTING_STEP_GRADE ? frame_ : int.MaxValue);
        }
        if (processStep_ == TASTING_STEP_END)
        {
            apdat_.resCom_.DrawSeb(g, 198, 166, RESCOM_SEB_PUSH_BLINK);
        }
    }

    /// <summary>Head and shoulders above the table, with the bowl.</summary>
    private void DrawTaster(Graphics g, Taster taster, int x)
    {
        bool plays = taster.Stage is Taster.Step.Eats or Taster.Step.Marvels;
        int last = apdat_.resBody_.seb[taster.Body].GetMaxFrame() - 1;
        Customer.SetBodyClip(x - 12, TABLE_Y - 32, 24, 24);
        Customer.UseForceHead(taster.Face);
        taster.Customer.Draw(g, x, TABLE_Y, taster.Body, plays ? Math.Min(taster.Frame, last) : 0, apdat_.player_.GetMainShopInfo().GetBowl(ramenRecipe_));
        Customer.UseForceHead(-1);
        Customer.ClearBodyClip();
        if (taster.Stage == Taster.Step.Beams)
        {
            apdat_.resCom_.DrawSeb(g, x, TABLE_Y - 27, RESCOM_SEB_HEARTS);
        }
        else if (taster.Stage == Taster.Step.Judges)
        {
            int y = TABLE_Y - 38 - Graph.Easing(0, 5, 10, taster.Frame, 100);
            Lib.FillCut(g, x - 18, y, 36, 14, 2, Palette.Sumi[1]);
            Lib.FillCut(g, x - 17, y + 1, 34, 12, 1, Palette.Cream[4]);
            apdat_.DrawNumImage(g, RESCOM_SEB_NUM_YELLOW_2, taster.Score, x + (Jp() ? 5 : 12), y + 2, 0, Graphics.ANCHOR_RIGHT);
            if (Jp())
            {
                apdat_.resCom_.DrawSeb(g, x + 6, y + 2, RESCOM_SEB_TEN);
            }
        }
    }

    private void DrawTasteComment(Graphics g)
    {
        string comment = processStep_ == TASTING_STEP_END ? "ごちそうさまでした"
            : focus_ < tasters_.Length && tasters_[focus_].Stage is Taster.Step.Eats or Taster.Step.Marvels ? tasters_[focus_].Comment : "";
        Lib.DrawWide(g, apdat_.resCom_, RESCOM_SEB_FUKIDASHI_BASE, 111, 95, 165, Graphics.ANCHOR_CENTER);
        DrawMiddle(g, comment, 32, 97, 158, 14, AppData.COLOR_FONT_BLACK);
    }

    /// <summary>His face, his level, and how far it is to the next.</summary>
    private void DrawTasterCard(Graphics g, Taster taster, int x, int y)
    {
        var customer = taster.Customer;
        Lib.FillCut(g, x, y, 97, 15, 1, Palette.Indigo[1]);
        g.FillRect(x + 1, y + 1, 95, 13, taster.Stage == Taster.Step.Waits ? Palette.Indigo[3] : Palette.Indigo[4]);
        g.ClipRect(x + 1, y + 1, 18, 13, true);
        customer.DrawHead(g, x + 10, y + 15, taster.Face);
        g.PopClip();
        if (taster.HasRisen && loopCounter_ / 8 % 2 == 0)
        {
            apdat_.resWindow_.DrawSeb(g, x + 24, y + 3, RESWINDOW_SEB_LEVEL_UP);
            return;
        }
        apdat_.resWindow_.DrawSeb(g, x + 20, y + 4, RESWINDOW_SEB_LV);
        apdat_.DrawNumImage(g, RESCOM_SEB_NUM_YELLOW_2, customer.GetLv(), x + 52, y + 3, 0, Graphics.ANCHOR_RIGHT);
        g.FillRect(x + 55, y + 5, 39, 6, Palette.Sumi[0]);
        g.FillRect(x + 56, y + 6, 37 * customer.GetNextExpRatio() / 100, 4, Palette.Amber[2]);
    }
}
