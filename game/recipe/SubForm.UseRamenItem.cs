namespace form;

/// <summary>An item that changes a bowl is used on it, several at once if the player likes.</summary>
public partial class SubForm
{
    /// <summary>The steps: how many, then what they have done.</summary>
    public const int USE_RAMEN_ITEM_NUM_SELECT = 0, USE_RAMEN_ITEM_NO_EFFECT = 1, USE_RAMEN_ITEM_EFFECT = 2;

    internal static readonly Screen ramenItemScreen_ = new Screen<SubForm>(TYPE_USE_RAMEN_ITEM)
    {
        Init = form => form.selectX_ = 1, Update = form => form.ProUseRamenItem(), Draw = (form, g) => form.DrawUseRamenItem(g),
    };

    /// <summary>How long it takes until what the items did can be read.</summary>
    private int ItemEffectFrames => processStep_ == USE_RAMEN_ITEM_EFFECT
        ? apdat_.GetEffectMaxFrame(RESEFFECT_SEB_GET_EFFECT) + 22 : apdat_.GetEffectMaxFrame(RESEFFECT_SEB_NO_EFFECT);

    private bool ProUseRamenItem()
    {
        formMan_.DrawAllForms();
        if (dialog_ != null)
        {
            focus_ = Lib.CheckLength(ramenList_, dialog_.focus_) ? dialog_.focus_ : focus_;
            dialog_ = null;
        }
        else if (processStep_ == USE_RAMEN_ITEM_NUM_SELECT)
        {
            ProItemNumber();
        }
        else
        {
            ProItemResult();
        }
        return true;
    }

    private void ProItemNumber()
    {
        SetSoftLabel(AppData.SOFT_SKILL, AppData.SOFT_MODORU);
        int owned = item_.GetNum();
        if (owned == 0 || IsPushBack)
        {
            Pop();
            return;
        }
        int step = IsPushKeyRepeat(Canvas.KEY_LEFT) ? -1 : IsPushKeyRepeat(Canvas.KEY_RIGHT) ? 1 : 0;
        selectX_ = (selectX_ - 1 + step + owned) % owned + 1;
        if (IsPushSelect)
        {
            value1_ = item_.UseOnRamen(ramenList_[focus_].Recipe, selectX_);
            SetSoftLabel(AppData.SOFT_NONE, AppData.SOFT_NONE);
            apdat_.PlaySe(value1_ == 0 ? RESSND_SE_PARAM_DOWN : RESSND_SE_KIRAN);
            (processStep_, frame_) = (value1_ == 0 ? USE_RAMEN_ITEM_NO_EFFECT : USE_RAMEN_ITEM_EFFECT, 0);
        }
        else if (IsPushSoftLabel(AppData.SOFT_SKILL))
        {
            ShowSkills();
        }
    }

    /// <summary>The first tap shows the result at once, the next one goes on.</summary>
    private void ProItemResult()
    {
        frame_++;
        if (!IsPushSelect)
        {
            return;
        }
        if (frame_ <= ItemEffectFrames)
        {
            frame_ = ItemEffectFrames;
        }
        else if (processStep_ == USE_RAMEN_ITEM_EFFECT && item_.GetNum() > 0)
        {
            (processStep_, selectX_) = (USE_RAMEN_ITEM_NUM_SELECT, 1);
        }
        else
        {
            Pop();
        }
    }

    /// <summary>
    /// The bowl at the focus of the list, whose figures show what the item does: below it how many are used (<see cref="selectX_"/>), or that
    /// they did nothing. <see cref="value1_"/> is what they have changed.
    /// </summary>
    public void DrawUseRamenItem(Graphics g)
    {
        var entry = ramenList_[focus_];
        int count = ramenList_.Count;
        DrawWindow(g, 233, 210, 0, WINDOW_OFFSET_Y, count > 1 ? $"{LT("アイテム使用")} {focus_ + 1}/{count}" : "アイテム使用");
        if (count > 1 && processStep_ == USE_RAMEN_ITEM_NUM_SELECT)
        {
            // The arrow keys change the number.
            DrawSetValueLRArrow(
                g, 16, 10, 201, Tv(GameView.VALUE_FOCUS, (focus_ + count - 1) % count), Tv(GameView.VALUE_FOCUS, (focus_ + 1) % count));
        }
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
        if (processStep_ == USE_RAMEN_ITEM_NO_EFFECT)
        {
            int y = 188 + Graph.Easing(20, 0, ItemEffectFrames, frame_, 100);
            g.ClipRect(6, 184, 220, 20, true);
            TextLayout.Draw(g, "効果がなかった…", 6, y, 220, 14, AppData.COLOR_FONT_BLACK, 0, Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE, false);
            g.PopClip();
        }
        if (frame_ > ItemEffectFrames)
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
            apdat_.DrawEffect(g, x + w / 2, y + h / 2, RESEFFECT_SEB_NO_EFFECT, frame_);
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
