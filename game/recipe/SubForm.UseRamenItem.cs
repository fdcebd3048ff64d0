namespace form;

/// <summary>How using an item on a bowl looks.</summary>
public partial class SubForm
{
    /// <summary>The steps: how many, then what they have done.</summary>
    public const int USE_RAMEN_ITEM_NUM_SELECT = 0, USE_RAMEN_ITEM_NO_EFFECT = 1, USE_RAMEN_ITEM_EFFECT = 2;

    private const int SEB_NO_EFFECT = 3;

    /// <summary>
    /// The bowl at the focus of the list, whose figures show what the item does: below it how many are used (<see cref="selectX_"/>), or that
    /// they did nothing. <see cref="value1_"/> is what they have changed.
    /// </summary>
    public void DrawUseRamenItem(Graphics g)
    {
        var entry = ramenList_[focus_];
        DrawWindow(g, 233, 210, 0, WINDOW_OFFSET_Y, "アイテム使用", focus_, processStep_ == USE_RAMEN_ITEM_NUM_SELECT ? ramenList_.Count : 1);
        DrawRamenHead(g, entry, 8, 20);
        apdat_.DrawBox(g, 5, 39, 222, 144);
        DrawRamenFigures(g, entry.Recipe, null, 5, 39);
        if (processStep_ == USE_RAMEN_ITEM_NUM_SELECT)
        {
            DrawSelectBox(
                g, $"{LT(item_.GetName())} {LT("<0>個使用", selectX_)}", 116, 186, 150, Graphics.ANCHOR_CENTER, true, true, Click());
            if (item_.GetNum() > 1)
            {
                DrawSetValueLRArrow(
                    g, 30, 195, 172, Tv(GameView.VALUE_SELECT_X, Math.Max(selectX_ - 1, 1)),
                    Tv(GameView.VALUE_SELECT_X, Math.Min(selectX_ + 1, item_.GetNum())));
            }
            return;
        }
        bool effect = processStep_ == USE_RAMEN_ITEM_EFFECT;
        int length = effect ? apdat_.GetEffectMaxFrame(RESEFFECT_SEB_GET_EFFECT) + 22 : apdat_.GetEffectMaxFrame(SEB_NO_EFFECT);
        if (!effect)
        {
            int y = 188 + Graph.Easing(20, 0, length, frame_, 100);
            g.ClipRect(6, 184, 220, 20, true);
            TextLayout.Draw(g, "効果がなかった…", 6, y, 220, 14, AppData.COLOR_FONT_BLACK, 0, Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE, false);
            g.PopClip();
        }
        if (frame_ > length)
        {
            apdat_.resCom_.DrawSeb(g, 210, 190, RESCOM_SEB_PUSH_BLINK);
        }
        GameView.GetInstance().AddTouch(GameView.ID_KEYCLICK);
    }

    /// <summary>A figure while the item does its work on it: the change flashes up, then the new value comes in its place.</summary>
    private void DrawItemEffect(Graphics g, int x, int y, int w, int h, long value)
    {
        if (processStep_ == USE_RAMEN_ITEM_NO_EFFECT)
        {
            DrawNumber(g, x, y, w, h, value);
            apdat_.DrawEffect(g, x + w / 2, y + h / 2, SEB_NO_EFFECT, frame_);
            return;
        }
        int begin = apdat_.GetEffectMaxFrame(RESEFFECT_SEB_GET_EFFECT) + 10, offset = Graph.Easing(16, 0, 12, frame_ - begin, 100);
        g.ClipRect(x, y, w, h, true);
        DrawNumber(g, x, y + offset - 16, w, h, value1_, Lib.YES);
        DrawNumber(g, x, y + offset, w, h, value);
        g.PopClip();
        apdat_.DrawEffect(g, x + w / 2, y + h / 2, RESEFFECT_SEB_GET_EFFECT, frame_);
    }
}
