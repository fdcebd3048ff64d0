/*
 * Runs the doctor's office in two steps kept in processStep_: first select_ picks a bowl, then
 * focus_ picks one of five choices. Choices 0 to 2 lead to an analysis, in some cases after a
 * question whose answer is read from dialog_ on a later update; the other two show the bowl's
 * details or strip it. Analysing and stripping both lead back to the list. The bowls are looked up
 * afresh at each use, so changes to the menu or stock show at once.
 */
namespace form;

/// <summary>The office of the ramen doctor, who analyses bowls. They are used up; but he also tells about them, or takes the toppings off.</summary>
public partial class SubForm2
{
    public const int RAMEN_ANALYSIS_LIST_2 = 0, RAMEN_ANALYSIS_SELECT_2 = 1;

    /// <summary>What can be done with a bowl; before these come the three kinds of analyses.</summary>
    private const int LABORATORY_DETAIL = 3, LABORATORY_UNDRESS = 4, LABORATORY_CHOICES = 5;

    internal static readonly Screen laboratoryScreen_ = new Screen<SubForm2>(TYPE_RAMEN_ANALYSIS_2)
    {
        Init = form => form.InitRamenAnalysis2(), Update = form => form.ProRamenAnalysis2(), Draw = (form, g) => form.DrawRamenAnalysis2(g),
    };

    /// <summary>
    /// The position in this array is the value of focus_: the analyses come first, then
    /// LABORATORY_DETAIL and LABORATORY_UNDRESS. Its length must stay equal to LABORATORY_CHOICES.
    /// </summary>
    private string[] laboratoryChoices_;

    /// <summary>With the bowls of a shop; without one, those in stock.</summary>
    public static SubForm2 CreateRamenanAnalysis(StoreInfo store) => new(TYPE_RAMEN_ANALYSIS_2) { storeInfo_ = store };

    /// <summary>
    /// Falls back to the player's own bowls when no shop was given, and also when the shop has no
    /// menu object.
    /// </summary>
    private Vector<RamenRecipe> LaboratoryBowls => storeInfo_?.menu_ ?? apdat_.player_.ramenRecipe_;

    private void InitRamenAnalysis2()
    {
        apdat_.player_.EventFlagOn(Player.FLAG_FIND_ANALYSIS);
        string points = apdat_.player_.GetPointName(0);
        laboratoryChoices_ = [LT("<0>ｹﾞｯﾄ", points), "経験値ｹﾞｯﾄ", "おみくじ解析", "このﾗｰﾒﾝの詳細", "ﾄｯﾋﾟﾝｸﾞをはずす"];
    }

    private bool ProRamenAnalysis2()
    {
        formMan_.DrawAllForms();
        // Tested on every update before select_ is used, so Get is not called on an empty list,
        // whether it was empty on arrival or became so later.
        if (LaboratoryBowls.IsEmpty())
        {
            Pop();
            apdat_.eventList_[FixEvent.EV_NO_USE_RAMEN].ExeEvent();
        }
        else if (processStep_ == RAMEN_ANALYSIS_LIST_2)
        {
            SlipScrollControl(LaboratoryBowls.Size(), BOWLS_IN_VIEW, BOWL_STEP);
            if (IsPushSelect)
            {
                (focus_, processStep_) = (0, RAMEN_ANALYSIS_SELECT_2);
            }
            else if (IsPushBack)
            {
                Pop();
            }
        }
        else
        {
            ProLaboratoryChoice(LaboratoryBowls.Get(select_));
        }
        return true;
    }

    private void ProLaboratoryChoice(RamenRecipe bowl)
    {
        // The answer is taken out of dialog_ at once, so it counts for one update only. A result
        // of 0 starts the analysis with the bowl and choice still held in select_ and focus_; with
        // no dialog the comparison is false and the keys are read.
        var question = dialog_;
        dialog_ = null;
        if (question?.result_ == 0)
        {
            Analyse();
            return;
        }
        // Up adds 4 instead of subtracting 1, so the sum stays positive: from choice 0 it gives (0
        // + 4) % 5 = 4. Up wins if both keys are pressed.
        int step = IsPushKeyRepeat(Canvas.KEY_UP) ? LABORATORY_CHOICES - 1 : IsPushKeyRepeat(Canvas.KEY_DOWN) ? 1 : 0;
        focus_ = (focus_ + step) % LABORATORY_CHOICES;
        if (IsPushBack)
        {
            processStep_ = RAMEN_ANALYSIS_LIST_2;
        }
        else if (IsPushSelect)
        {
            switch (focus_)
            {
                case LABORATORY_DETAIL:
                    Push(CreateRamenDetail([new RamenEntry(bowl)], 0, null, false));
                    break;
                case LABORATORY_UNDRESS:
                    Undress(bowl);
                    break;
                default:
                    AskForAnalysis(bowl);
                    break;
            }
        }
    }

    private void Undress(RamenRecipe bowl)
    {
        // Goes from the last topping to the first, so that removing one does not shift those still
        // to be removed.
        for (int i = bowl.topping_.Size() - 1; i >= 0; i--)
        {
            bowl.RemoveTopping(i, true);
        }
        processStep_ = RAMEN_ANALYSIS_LIST_2;
        Push(LT("<0>の<br>トッピングを全て外しました", bowl.name_));
    }

    private void AskForAnalysis(RamenRecipe bowl)
    {
        // A shop must keep at least one bowl on its menu, so its last one is refused. A bowl
        // without a parent_ gives null here, which is not 1, and goes on to the next test.
        if (bowl.parent_?.menu_.Size() == 1)
        {
            // The refusal leaves processStep_ alone, so the choices are still there afterwards.
            Push(MakeTalkForm(Talk.TYPE_DOCTOR, "おっと、このラーメンを解析してしまうとお店のメニューがなくなってしまうぞ。", ""));
        }
        else if (bowl.topping_.Any(topping => topping.GetMaterial().stockFlag_ != 0))
        {
            // Nothing is analysed yet. ProLaboratoryChoice picks up the reply and calls Analyse
            // itself, without passing these tests again.
            Push("お店で<co=255,0,0>購入できないﾄｯﾋﾟﾝｸﾞ</co>が<br>含まれていますが<br>解析しますか", BUTTONSTR_HAI_IIE, 1);
        }
        else
        {
            Analyse();
        }
    }

    private void Analyse()
    {
        // The event gets the selection before it is reset below. The reset is needed because
        // select_ may not fit a list that has become shorter.
        Push(CreateRamenAnalysisEvent(LaboratoryBowls, select_, focus_));
        (processStep_, select_) = (RAMEN_ANALYSIS_LIST_2, 0);
        ResetSlipCameraValue();
    }

    private void DrawRamenAnalysis2(Graphics g)
    {
        DrawWindow(g, 232, 200, 0, WINDOW_OFFSET_Y, "解析所");
        DrawMiddle(g, "どのラーメンを解析しますか", 8, 22, 216, 15, AppData.COLOR_FONT_BLACK);
        apdat_.DrawBox(g, 6, 39, 219, 153);
        foreach (var (row, top) in DrawRows(g, 0, 42, 221, BOWLS_IN_VIEW * BOWL_STEP, BOWL_STEP, LaboratoryBowls.Size(), BOWLS_IN_VIEW))
        {
            DrawAnalysisRamenBox(g, 12, top + 1, LaboratoryBowls.Get(row), row == select_);
            DrawBowlFocus(g, top, row);
        }
        if (processStep_ == RAMEN_ANALYSIS_SELECT_2)
        {
            // The choices are placed on the whole screen, so the origin left by the list window is
            // put back first.
            g.SetOrigin(0, 0);
            // The box returns its position, which the bonus marks are then drawn from. Their
            // choice numbers, 1 and 2, are positions in laboratoryChoices_.
            int[] box = DrawSubCommandBox(g, "解析選択", laboratoryChoices_, focus_, GameView.VALUE_FOCUS);
            DrawAnalysisBonus(g, box, 1, WeeklyBonus.TYPE_ANALYSIS_EXP_ADD);
            DrawAnalysisBonus(g, box, 2, WeeklyBonus.TYPE_OMIKUJI_ADD);
            DrawForecast(g, LaboratoryBowls.Get(select_));
        }
    }

    /// <summary>A bowl with its taste and charm, how often it was sold, and how far it is known, 205 by 47.</summary>
    private void DrawAnalysisRamenBox(Graphics g, int x, int y, RamenRecipe bowl, bool focus)
    {
        Lib.FillCut(g, x, y, 205, 47, 1, Palette.Cedar[1]);
        g.FillRect(x + 1, y + 1, 203, 45, Palette.Cream[4]);
        DrawRamenThumbnail(g, bowl, null, x + 1, y + 1);
        if (bowl.IsAnalysis())
        {
            // Levels begin at 1 but the pictures at 0, so level 1 takes picture 0.
            apdat_.DrawMiniCasket(g, x + 1, y + 32, bowl.GetAnalysisLv() - 1);
        }
        g.SetColor(AppData.COLOR_FONT_BLACK);
        DrawScrollString(g, bowl.name_, x + 62, y + 4, 138, focus);
        DrawLabelled(g, x + 58, y + 16, 73, 16, 27, "味", Palette.Indigo);
        DrawNumber(g, x + 85, y + 16, 46, 16, bowl.GetTaste(true));
        DrawLabelled(g, x + 130, y + 16, 74, 16, 27, "魅力", Palette.Indigo);
        DrawNumber(g, x + 157, y + 16, 47, 16, bowl.GetCharm(true));
        DrawLabelled(g, x + 58, y + 31, 146, 15, 50, "総売上", Palette.Amber);
        DrawNumber(g, x + 108, y + 31, 96, 15, bowl.buyCount_);
    }

    /// <summary>On some days one of the choices brings more.</summary>
    private static void DrawAnalysisBonus(Graphics g, int[] box, int choice, int bonus)
    {
        if (apdat_.player_.checkWeeklyBonus(bonus))
        {
            apdat_.resCom_.DrawSeb(g, box[0] + 96, box[1] + 28 + SELECT_BOX_STEP * choice, RESCOM_SEB_BONUS_WEEKLY);
        }
    }

    /// <summary>The doctor says what he expects.</summary>
    private void DrawForecast(Graphics g, RamenRecipe bowl)
    {
        // Details and stripping yield nothing to forecast.
        if (focus_ >= LABORATORY_DETAIL)
        {
            return;
        }
        string gain = focus_ == 0 ? apdat_.player_.GetPointName(0) : "経験値";
        // Choice 2 has a fixed text, as its result is an item. For the others the bowl rates
        // itself, on points for choice 0 and on experience for choice 1; a rating outside 1 to 3
        // is announced as a likely failure.
        string text = focus_ == 2 ? "なんのｱｲﾃﾑになるかお楽しみじゃ" : bowl.GetAnalysPointEvaluation(focus_ == 0) switch
        {
            3 => "すごいことになりそうじゃ!!",
            2 => LT("<0>がたくさんとれそうじゃ！", gain),
            1 => LT("<0>がわずかにとれそうじゃ", gain),
            _ => "失敗しそうじゃ…",
        };
        Lib.SetCenterOrigin(g);
        apdat_.resWindow_.DrawSeb(g, 24, 250, RESWINDOW_SEB_DR_RAMEN_WAIT);
        Lib.DrawWide(g, apdat_.resCom_, RESCOM_SEB_FUKIDASHI_BASE, 46, 226, 187);
        DrawMiddle(g, text, 54, 228, 172, 14, AppData.COLOR_FONT_BLACK);
    }
}
