/*
 * Stocks new goods and presents them in rounds. ProArrivalMaterial fires the event once in
 * ARRIVAL_BEGINS, then goes through stocking, running and telling for each entry of list1_, with
 * value2_ as the position. value1_ selects the kind of goods. Stock sets arrived_ and text_, which
 * the drawing methods need, so it has to run before ARRIVAL_RUN.
 */
namespace form;

/// <summary>The grocer has new ingredients and shows them, one after the other.</summary>
public partial class SubForm
{
    private const int ARRIVAL_BEGINS = 0, ARRIVAL_STOCKS = 1, ARRIVAL_RUN = 2, ARRIVAL_TELLS = 3;

    /// <summary>The onlookers run to their places; then there is time for the jingle.</summary>
    private const int RUN_FRAMES = 20, JINGLE_FRAMES = 30, ARRIVAL_REST = 18;

    /// <summary>What the player gets of each for a start.</summary>
    private const int SAMPLES = 3;

    internal static readonly Screen arrivalScreen_ = new Screen<SubForm>(TYPE_ARRIVAL_MATERIAL)
    {
        RightKey = AppData.SOFT_NONE, Init = form => form.SetEvent(EVENT_HAPPY), Update = form => form.ProArrivalMaterial(),
        Draw = (form, g) => form.DrawArrivalMaterial(g),
    };

    /// <summary>
    /// The item of the current round. It is null until the first Stock, which is why
    /// DrawArrivalMaterial draws nothing before ARRIVAL_RUN.
    /// </summary>
    private BaseDataExt arrived_;

    private bool ProArrivalMaterial()
    {
        formMan_.DrawAllForms();
        switch (processStep_)
        {
            case ARRIVAL_BEGINS:
                apdat_.eventList_[FixEvent.EV_ARRIVAL_MATERIAL].ExeEvent();
                processStep_ = ARRIVAL_STOCKS;
                break;
            case ARRIVAL_STOCKS:
                Stock();
                (processStep_, frame_) = (ARRIVAL_RUN, 0);
                break;
            case ARRIVAL_RUN:
                // frame_ is raised further down in the same update, so the jingle plays once per
                // item.
                if (frame_ == 0)
                {
                    apdat_.PlayJingle(RESSND_SE_YOROKOBI);
                }
                if (++frame_ > JINGLE_FRAMES)
                {
                    (processStep_, frame_) = (ARRIVAL_TELLS, 0);
                }
                break;
            default:
                // The counter is raised first, whether or not there is a press; a press counts
                // from the 19th update on.
                if (++frame_ > ARRIVAL_REST && IsPushSelect)
                {
                    processStep_ = ARRIVAL_STOCKS;
                    // With two items, the first press makes value2_ 1 and leads back to stocking;
                    // the second makes it 2 and closes the screen. The check must come before the
                    // next Stock, which would index past the end of list1_.
                    if (++value2_ >= list1_.Length)
                    {
                        Pop();
                    }
                }
                break;
        }
        return true;
    }

    /// <summary>From now on the shop sells it.</summary>
    private void Stock()
    {
        (BaseDataExt[] goods, string kind) = value1_ switch
        {
            FixEvent.EVENT_TYPE_ARRIVAL_NOODLES => (apdat_.noodlesMaterialList_, "<co=ff1919>麺材料</co><br>"),
            FixEvent.EVENT_TYPE_ARRIVAL_SOUP => (apdat_.soupMaterialList_, "<co=ff1919>スープ材料</co><br>"),
            _ => ((BaseDataExt[])apdat_.toppingList_, "<co=ff1919>トッピング</co><br>"),
        };
        // list1_ holds positions in the list chosen above, not the goods themselves.
        arrived_ = goods[list1_[value2_]];
        (arrived_.stockFlag_, arrived_.stockNum_) = (0, 1);
        arrived_.Add(SAMPLES);
        text_ = LT(kind) + LT("<co=1919ff><0></co><br>を入荷しました", arrived_.GetName());
    }

    private void DrawArrivalMaterial(Graphics g)
    {
        if (processStep_ < ARRIVAL_RUN)
        {
            return;
        }
        apdat_.DrawWindow(g, 222, 186, 0, WINDOW_OFFSET_Y, "イベント", true);
        apdat_.DrawBox(g, 9, 24, 204, 154);
        resEvent_.DrawSeb(g, 21, 33, RESEVENT_SEB_BACK);
        Lib.DrawWide(g, apdat_.resWindow_, RESWINDOW_SEB_FOUNDATION, 84, 48, 53);
        arrived_.DrawCenter(g, 84, 48, 53, 53);
        apdat_.resWindow_.DrawSeb(g, 157, 102, RESWINDOW_SEB_TALK_MARROWBY);
        DrawCheeringCrowd(g, processStep_ == ARRIVAL_RUN);
        if (processStep_ == ARRIVAL_TELLS)
        {
            DrawArrivalText(g);
        }
    }

    /// <summary>The small figures in front.</summary>
    /// <param name="runs">They come in from the sides.</param>
    private void DrawCheeringCrowd(Graphics g, bool runs)
    {
        g.ClipRect(21, 33, 180, 80, true);
        // While the text is told, frame_ counts from 0 again; the fixed end value keeps the crowd
        // standing instead of running in a second time.
        int run = runs ? frame_ : RUN_FRAMES;
        // Both rows mirror about 111, half the window's width of 222: the far one ends at 34 and
        // 188, the near one at 56 and 166.
        int far = Graph.Easing(0, 34, RUN_FRAMES, run, 80), near = Graph.Easing(0, 56, RUN_FRAMES, run, 80);
        DrawOnlookers(g, loopCounter_, far, 222 - far);
        DrawOnlookers(g, loopCounter_ + 10, near, 222 - near);
        g.PopClip();
    }

    private void DrawArrivalText(Graphics g)
    {
        // Uncovers the text from the top by 3 pixels a frame, so 10 frames show 30, until its full
        // height is reached.
        int shown = Math.Min(3 * frame_, EVENT_TEXT_HEIGHT);
        g.ClipRect(10, 113, 201, shown, true);
        DrawMiddle(g, text_, 14, 113, 193, EVENT_TEXT_HEIGHT, AppData.COLOR_FONT_BLACK, 5);
        g.PopClip();
        apdat_.resCom_.DrawSeb(g, 201, 164, RESCOM_SEB_PUSH_BLINK);
        // The touch area comes only with the whole text. The update method has its own delay for
        // presses.
        if (shown == EVENT_TEXT_HEIGHT)
        {
            view_.AddTouch(GameView.ID_KEYCLICK);
        }
    }
}
