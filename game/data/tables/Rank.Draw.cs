/*
 * Draws the icon of an upgrade from its type_. DrawIcon composes some icons from rectangles,
 * gradients and sprites, and takes the others as finished frames, either directly or through the
 * table icons. It reads type_, mapchip_ and the shared resources and changes nothing in the
 * upgrade. A new type needs its own case or an entry in the table, or else nothing is drawn for
 * it.
 */
namespace data;

/// <summary>The icons, 17 by 17: some are built from a small frame and a picture in it.</summary>
public partial class Rank
{
    /// <summary>
    /// Frames of the signs within the blue and red sets of digits.
    /// </summary>
    private const int PLUS = 14, MINUS = 15;

    /// <summary>
    /// Each pair of TOP and BOTTOM gives the two ends of a vertical gradient.
    /// </summary>
    private static readonly int
        FRAME = Graphics.GetColorOfRGB(67, 53, 43), STRATEGY_FRAME = Graphics.GetColorOfRGB(255, 122, 0),
        STRATEGY_TOP = Graphics.GetColorOfRGB(255, 206, 16), STRATEGY_BOTTOM = Graphics.GetColorOfRGB(255, 248, 64),
        POINT_TOP = Graphics.GetColorOfRGB(99, 227, 239), POINT_BOTTOM = Graphics.GetColorOfRGB(33, 130, 123);

    /// <summary>The frames of the common set of icons.</summary>
    private static readonly Dictionary<int, int> icons = new()
    {
        [TYPE_TOPPING_UP] = 5, [TYPE_EXTENSION] = 2, [TYPE_LINE_FLOOR] = 2, [TYPE_ROAD_UPGRADE] = 2, [TYPE_INVEST_UP] = 1,
        [TYPE_MAP_CHIP] = 9, [TYPE_RAMEN_OIL] = 7, [TYPE_RAMEN_TUKE] = 6, [TYPE_RAMEN_HIYASHI] = 8, [TYPE_RECRUIT] = 10,
        [TYPE_MAIN_STORE_LVUP] = 11, [TYPE_EVENT_MEMBER] = 12, [TYPE_STAMINA_UP] = 13,
    };

    public void DrawIcon(Graphics g, int x, int y)
    {
        var (window, common) = (apdat_.resWindow_, apdat_.resCom_);
        switch (type_)
        {
            case TYPE_THICK_LIMIT_UP or TYPE_THICK_LIMIT_DOWN:
                // DrawRect covers one pixel more than the size it is given, so 16 gives the 17
                // pixels of the icon and leaves 15 by 15 inside.
                g.DrawRect(x, y, 16, 16, FRAME);
                window.DrawSeb(g, x + 1, y + 1, RESWINDOW_SEB_NOODLES_TYPE_ICON, 3);
                bool up = type_ == TYPE_THICK_LIMIT_UP;
                // Drawn after the noodles so that the sign lies on top in the lower right corner:
                // a blue plus for the upper limit, a red minus for the lower.
                common.DrawSeb(g, x + 11, y + 11, up ? RESCOM_SEB_NUM_BLUE : RESCOM_SEB_NUM_RED, up ? PLUS : MINUS);
                break;
            case TYPE_SOUP_MATERIAL_UP:
                g.DrawRect(x, y, 16, 16, FRAME);
                g.FillRect(x + 1, y + 1, 15, 15, Graphics.WHITE);
                window.DrawSeb(g, x + 2, y + 2, RESWINDOW_SEB_SOUP_STATE_ICON, 2);
                break;
            case TYPE_POINT_UP:
                g.DrawRect(x, y, 16, 16, FRAME);
                Lib.FillGradationRectV(g, x + 1, y + 1, 15, 15, POINT_TOP, POINT_BOTTOM);
                common.DrawSeb(g, x + 1, y + 1, RESCOM_SEB_RESEARCH_POINT_ICON, 0, 1);
                common.DrawSeb(g, x + 11, y + 11, RESCOM_SEB_NUM_BLUE, PLUS);
                break;
            case TYPE_STORE_ADD:
                common.DrawSeb(g, x, y, RESCOM_SEB_BUILD_ICON, 4, 0);
                break;
            case TYPE_STRATEGY_UP or TYPE_STRATEGY_CHARGE:
                g.DrawRect(x, y, 16, 16, STRATEGY_FRAME);
                // Every ring takes one pixel on each side, so the sizes go 16, 14 and then 13 for
                // the filled middle, which starts at 2.
                g.DrawRect(x + 1, y + 1, 14, 14, Graphics.WHITE);
                Lib.FillGradationRectV(g, x + 2, y + 2, 13, 13, STRATEGY_TOP, STRATEGY_BOTTOM);
                window.DrawSeb(g, x + 5, y + 4, RESWINDOW_SEB_FIRE);
                break;
            case TYPE_MOVE_ITEM_UP:
                window.DrawSeb(g, x + 1, y + 1, RESWINDOW_SEB_CLOCK_ICON);
                break;
            // Only buildings match here. Other map chips, and a mapchip_ without a model, go on to
            // the default case and get the frame from the table.
            case TYPE_MAP_CHIP when apdat_.chipModelList_.At(mapchip_) is { type_: ChipModel.TYPE_BUILD } building:
                common.DrawSeb(g, x, y, RESCOM_SEB_BUILD_ICON, building.buildType_ == 1 ? 2 : 3, 0);
                break;
            default:
                // TryGetValue lets a type without an entry pass silently, where the indexer would
                // throw.
                if (icons.TryGetValue(type_, out int frame))
                {
                    window.DrawSeb(g, x + 1, y + 1, RESWINDOW_SEB_INVESTMENT_ICON, frame);
                }
                break;
        }
    }
}
