/*
 * Plays the scene that follows the use of an item, and credits rank points if the item is the rank
 * bonus. InitUseItemEvent prepares the text once; after that ProGetEvent drives the steps, and
 * DrawUseItemEvent derives the flight from processStep_ and frame_ alone.
 */
namespace form;

/// <summary>An item works: it jumps before a cheering crowd, and a text tells what it does.</summary>
public partial class SubForm
{
    private const int ITEM_FLIGHT = 16;

    internal static readonly Screen itemEffectScreen_ = new Screen<SubForm>(TYPE_USE_ITEM_EVENT)
    {
        RightKey = AppData.SOFT_NONE, Init = form => form.InitUseItemEvent(), Update = form => form.ProGetEvent(),
        Draw = (form, g) => form.DrawUseItemEvent(g),
    };

    /// <param name="value">How many points it brings, if it is one for ranks.</param>
    public static SubForm CreateUseItemEvent(ItemData item, int value) => new(TYPE_USE_ITEM_EVENT) { item_ = item, value2_ = value, value9_ = 1 };

    private void InitUseItemEvent()
    {
        SetEvent(EVENT_HAPPY);
        if (item_ == ItemData.rankBonus_)
        {
            // The points are credited as the screen opens, not when it closes, so Init must run
            // just once for each bonus.
            apdat_.player_.rankUpBonusPoint_.Add(value2_);
            text_ = LT("<po=m>ランクポイントを<br><0>pt手にいれました", value2_);
            return;
        }
        // The text for a lasting item has two places to fill, and their values are passed as one
        // string parted by a tab.
        text_ = item_.IsTimeType()
            ? LT("<0>秒間<br><1>が<br>発動しました", $"{item_.GetEffectTime()}\t{LT(item_.explain_)}") : LT("<0>が<br>発動しました", LT(item_.explain_));
    }

    private void DrawUseItemEvent(Graphics g)
    {
        apdat_.DrawWindow(g, 222, 186, 0, WINDOW_OFFSET_Y, "イベント", true);
        apdat_.DrawBox(g, 9, 24, 204, 154);
        resEvent_.DrawSeb(g, 21, 33, RESEVENT_SEB_BACK);
        bool flies = processStep_ == REWARD_TELLS;
        // Frames 0 to 16 are spread over 0 to 4096, so frame 8 gives 2048; Math.Min then holds the
        // item at the end of its path.
        int flight = flies ? Math.Min(frame_, ITEM_FLIGHT) : 0, jump = Lib.Bezier(0, -40, -4, flight * 4096 / ITEM_FLIGHT);
        // The offset is halved inside DrawTwice, while the effect below uses the full jump, which
        // keeps the two together.
        DrawTwice(g, () => item_.DrawIcon(g, -14, jump / 2 - 14, false));
        if (flight == ITEM_FLIGHT)
        {
            apdat_.DrawEffect(g, 111, PRIZE_MIDDLE + jump, RESEFFECT_SEB_GET_EFFECT, frame_ - ITEM_FLIGHT, false);
        }
        DrawCheeringCrowd(g, !flies);
        if (flies)
        {
            DrawArrivalText(g);
        }
    }
}
