namespace form;

/// <summary>What was learnt about a kind of guests, shown in the strip at the bottom.</summary>
public partial class GameForm
{
    private const int RISE_FRAMES = 20;

    /// <summary>The signs among the digits.</summary>
    private const int PLUS = 14, MINUS = 15;

    private static bool DrawCustomerNotices(Graphics g)
    {
        if (apdat_.lvupPopup_.Count > 0)
        {
            DrawLevelNotice(g, apdat_.lvupPopup_[0]);
            return true;
        }
        if (apdat_.likePopup_.Count > 0)
        {
            DrawTasteNotice(g, apdat_.likePopup_[0]);
            return true;
        }
        return false;
    }

    private static void DrawLevelNotice(Graphics g, LevelNotice notice)
    {
        int width = BarWidth;
        int top = Bottom - HIGH_BAR + (notice.phase_ == 0 ? Graph.Easing(HIGH_BAR, 0, RISE_FRAMES, notice.frame_, 100) : 0);
        var model = apdat_.customerList_[notice.customerID_];
        notice.text_ ??= LT("<co=1919ff><0></co>のﾚﾍﾞﾙが<co=1919ff><1></co>に上がった", LT(model.name_) + '\t' + model.lv_);
        DrawBar(g, RESGAME_SEB_BTMBAR_3, top);
        model.DrawHead(g, 14, top + 18, Customer.HEAD_SMILE);
        TextLayout.Draw(
            g, notice.text_, 30, top + 4, width - 40, 14, AppData.COLOR_FONT_BLACK, 0, Graphics.ANCHOR_LEFT | Graphics.ANCHOR_MIDDLE, false);
        for (int i = 0; i < notice.before_.Length; i++)
        {
            int x = (width - 240) / 2 + 50 + 78 * i, change = notice.after_[i] - notice.before_[i];
            apdat_.resWindow_.DrawSeb(g, x - 41, top + 20, RESWINDOW_SEB_CUSTOMER_ICON, i);
            if (notice.phase_ == 2)
            {
                Lib.DrawMiniNum(g, notice.after_[i], x, top + 23 + Graph.Easing(20, 0, 10, notice.frame_, 100), Graphics.ANCHOR_CENTER);
            }
            else if (change != 0 && (notice.phase_ == 0 || notice.frame_ / 10 % 2 == 1))
            {
                bool falls = change < 0;
                Lib.DrawSignNum(
                    g, change, x, top + 23, Graphics.ANCHOR_CENTER, falls ? RESCOM_SEB_NUM_RED : RESCOM_SEB_NUM_GREEN, falls ? MINUS : PLUS);
            }
        }
    }

    private static void DrawTasteNotice(Graphics g, TasteNotice notice)
    {
        int width = BarWidth;
        int top = Bottom - HIGH_BAR + (notice.phase_ == -1 ? Graph.Easing(HIGH_BAR, 0, RISE_FRAMES, notice.frame_, 100) : 0);
        var model = apdat_.customerList_[notice.customerID_];
        DrawBar(g, RESGAME_SEB_BTMBAR_3, top);
        switch (notice.phase_)
        {
            case 0:
                ClerkModel.DrawHead(g, width - 20, top + 36, 3, 2, notice.clerkLook_ / 10000);
                notice.clerkText_.Draw(g, width / 2, top + 18);
                break;
            case 1:
                model.DrawHead(g, 14, top + 20, Customer.HEAD_SMILE);
                notice.customerText_.Draw(g, 60, top + 6);
                break;
            case 2:
                int drop = Graph.Easing(40, 0, 8, notice.frame_, 100);
                g.PushClip();
                g.SetClip(0, top, width, 37);
                model.DrawRamenFeature(g, (width - 229) / 4 + 2, top + 14 + drop);
                g.PopClip();
                break;
        }
    }
}
