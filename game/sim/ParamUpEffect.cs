namespace game;

/// <summary>
/// Shows over a cell how its popularity and charisma changed: a sparkle, then a label that rises and opens.
/// With two changes that runs twice.
/// </summary>
public sealed class ParamUpEffect(ShopMap map, int x, int y, int popular, int charisma, ShopBuild? build)
{
    // The steps at which the label appears, opens, and the pass ends.
    private const int RISE = 21, OPEN = 31, END = 62;

    /// <summary>The label is still closing around the arrow until this step after it opened.</summary>
    private const int NUMBER = 14;

    /// <summary>The signs in the digit sets.</summary>
    private const int PLUS = 14, MINUS = 15;

    private int frame_;

    public ShopMap Map => map;

    /// <summary>It belongs to a building that is part of a combination.</summary>
    public bool HasCombo => build?.combo_.IsEmpty() == false;

    private static int WordWidth => AppData.GetInstance().resCom_.seb[RESCOM_SEB_COMPATI_FONT].Get(0, 0).W + 4;

    private int Value => popular != 0 ? popular : charisma;

    /// <summary>One step; false when all is shown.</summary>
    public bool Update()
    {
        if (++frame_ < END)
        {
            return true;
        }
        frame_ = 0;
        (popular, charisma) = (0, popular != 0 ? charisma : 0);
        return charisma != 0;
    }

    public void Draw(Graphics g, int ofx, int ofy)
    {
        var hub = AppData.GetInstance();
        if (frame_ < hub.resGame_.seb[RESGAME_SEB_PARAM_UP].GetMaxFrame())
        {
            hub.resGame_.DrawSeb(g, ofx + x, ofy + y, RESGAME_SEB_PARAM_UP, frame_);
        }
        int cx = ofx + x + ShopMap.STEP_X, top = ofy + y;
        if (frame_ >= OPEN)
        {
            DrawLabel(g, hub, cx, top - 30, frame_ - OPEN);
        }
        else if (frame_ >= RISE)
        {
            int rise = Lib.Bezier(0, -40, -30, (frame_ - RISE + 1) * 409);
            Lib.DrawWide(g, hub.resGame_, RESGAME_SEB_EFFECT_BALLOON, cx, top + rise, 0, Graphics.ANCHOR_CENTER);
        }
    }

    private void DrawLabel(Graphics g, AppData hub, int cx, int y, int frame)
    {
        int width = frame < NUMBER ? 65 : Lib.GetNumWidth(Value) * 10 + 49;
        Lib.DrawWide(
            g, hub.resGame_, RESGAME_SEB_EFFECT_BALLOON, cx, y, Graph.Easing(0, width, 5, frame, 100), Graphics.ANCHOR_CENTER);
        if (frame <= 5)
        {
            return;
        }
        int left = cx - width / 2;
        hub.resWindow_.DrawSeb(g, left + 9, popular != 0 ? y : y - 2, RESWINDOW_SEB_RIVAL_INFO_SET, popular != 0 ? 0 : 1);
        if (frame < NUMBER)
        {
            hub.resCom_.DrawSeb(g, left + 40, y + 4, RESCOM_SEB_UP_DOWN, Value < 0 ? 1 : 0);
        }
        else
        {
            hub.resCom_.DrawSeb(g, left + 28, y + 4, Value < 0 ? RESCOM_SEB_NUM_RED : RESCOM_SEB_NUM_YELLOW_2, Value < 0 ? MINUS : PLUS);
            hub.DrawNumImage(g, Value < 0 ? RESCOM_SEB_NUM_FALL : RESCOM_SEB_NUM_RISE, Math.Abs(Value), left + 37, y + 4);
        }
        if (HasCombo)
        {
            DrawCombos(g, cx, y - 12, build!.combo_.Size());
        }
        hub.DrawEffect(g, cx + 8, y + 8, RESEFFECT_SEB_GET_EFFECT, frame - 5);
    }

    /// <summary>How many neighbours suit each other, around a middle.</summary>
    internal static void DrawCombos(Graphics g, int middle, int y, int count)
    {
        int x = middle - WidthOfCombos(count) / 2;
        AppData.GetInstance().resCom_.DrawSeb(g, x, y, RESCOM_SEB_COMPATI_FONT);
        Get.DrawCount(g, count, x + WordWidth, y);
    }

    internal static int WidthOfCombos(int count) => WordWidth + 11 + Lib.GetNumWidth(count) * 8;
}
