/*
 * Draws the small picture that stands for a rank's type_, chosen by one switch. Some types are
 * composed on the spot: an outline first, then a background or picture inside it, and for limits
 * and points a sign over the lower right corner. Others are ready-made pictures, some named in the
 * switch and the rest found through the icons table in the default branch. A rank's Data hands the
 * call to its parent_.
 */
namespace data;

/// <summary>The icons of what ranks bring, 17 by 17: some are built from a small frame and a picture in it.</summary>
public static class RankIcons
{
    /// <summary>
    /// Frames of the signs within the number figures; the blue and the red figure are read with the
    /// same numbering.
    /// </summary>
    private const int PLUS = 14, MINUS = 15;

    private static readonly int
        FRAME = Graphics.GetColorOfRGB(67, 53, 43), STRATEGY_FRAME = Graphics.GetColorOfRGB(255, 122, 0),
        STRATEGY_TOP = Graphics.GetColorOfRGB(255, 206, 16), STRATEGY_BOTTOM = Graphics.GetColorOfRGB(255, 248, 64),
        POINT_TOP = Graphics.GetColorOfRGB(99, 227, 239), POINT_BOTTOM = Graphics.GetColorOfRGB(33, 130, 123);

    /// <summary>The frames of the common set of icons.</summary>
    private static readonly Dictionary<int, int> icons = new()
    {
        [Rank.TYPE_TOPPING_UP] = 5, [Rank.TYPE_EXTENSION] = 2, [Rank.TYPE_LINE_FLOOR] = 2, [Rank.TYPE_ROAD_UPGRADE] = 2, [Rank.TYPE_INVEST_UP] = 1,
        [Rank.TYPE_MAP_CHIP] = 9, [Rank.TYPE_RAMEN_OIL] = 7, [Rank.TYPE_RAMEN_TUKE] = 6, [Rank.TYPE_RAMEN_HIYASHI] = 8, [Rank.TYPE_RECRUIT] = 10,
        [Rank.TYPE_MAIN_STORE_LVUP] = 11, [Rank.TYPE_EVENT_MEMBER] = 12, [Rank.TYPE_STAMINA_UP] = 13,
    };

    private static AppData Hub => AppData.GetInstance();

    extension(Rank rank)
    {
        public void DrawIcon(Graphics g, int x, int y)
        {
            var (window, common) = (Hub.resWindow_, Hub.resCom_);
            switch (rank.type_)
            {
                case Rank.TYPE_THICK_LIMIT_UP or Rank.TYPE_THICK_LIMIT_DOWN:
                    // DrawRect with 16 covers 17 pixels, from x to x + 16, so the inside is the 15
                    // by 15 from x + 1 on.
                    g.DrawRect(x, y, 16, 16, FRAME);
                    window.DrawSeb(g, x + 1, y + 1, RESWINDOW_SEB_NOODLES_TYPE_ICON, 3);
                    bool up = rank.type_ == Rank.TYPE_THICK_LIMIT_UP;
                    common.DrawSeb(g, x + 11, y + 11, up ? RESCOM_SEB_NUM_BLUE : RESCOM_SEB_NUM_RED, up ? PLUS : MINUS);
                    break;
                case Rank.TYPE_SOUP_MATERIAL_UP:
                    g.DrawRect(x, y, 16, 16, FRAME);
                    g.FillRect(x + 1, y + 1, 15, 15, Graphics.WHITE);
                    window.DrawSeb(g, x + 2, y + 2, RESWINDOW_SEB_SOUP_STATE_ICON, 2);
                    break;
                case Rank.TYPE_POINT_UP:
                    g.DrawRect(x, y, 16, 16, FRAME);
                    Lib.FillGradationRectV(g, x + 1, y + 1, 15, 15, POINT_TOP, POINT_BOTTOM);
                    common.DrawSeb(g, x + 1, y + 1, RESCOM_SEB_RESEARCH_POINT_ICON, 0, 1);
                    common.DrawSeb(g, x + 11, y + 11, RESCOM_SEB_NUM_BLUE, PLUS);
                    break;
                case Rank.TYPE_STORE_ADD:
                    common.DrawSeb(g, x, y, RESCOM_SEB_BUILD_ICON, 4, 0);
                    break;
                case Rank.TYPE_STRATEGY_UP or Rank.TYPE_STRATEGY_CHARGE:
                    // Three nested squares: the outline spans 17 pixels, the white ring 15 and the
                    // gradient 13, each starting one pixel further in.
                    g.DrawRect(x, y, 16, 16, STRATEGY_FRAME);
                    g.DrawRect(x + 1, y + 1, 14, 14, Graphics.WHITE);
                    Lib.FillGradationRectV(g, x + 2, y + 2, 13, 13, STRATEGY_TOP, STRATEGY_BOTTOM);
                    window.DrawSeb(g, x + 5, y + 4, RESWINDOW_SEB_FIRE);
                    break;
                case Rank.TYPE_MOVE_ITEM_UP:
                    window.DrawSeb(g, x + 1, y + 1, RESWINDOW_SEB_CLOCK_ICON);
                    break;
                // Only a chip that is a building ends here. With another chip, or when At gives
                // null, the pattern fails and the rank falls to the default branch, where the
                // table gives frame 9.
                case Rank.TYPE_MAP_CHIP when Hub.chipModelList_.At(rank.mapchip_) is { type_: ChipModel.TYPE_BUILD } building:
                    common.DrawSeb(g, x, y, RESCOM_SEB_BUILD_ICON, building.buildType_ == 1 ? 2 : 3, 0);
                    break;
                default:
                    // A type that is neither handled above nor in the table draws nothing and
                    // raises no error.
                    if (icons.TryGetValue(rank.type_, out int frame))
                    {
                        window.DrawSeb(g, x + 1, y + 1, RESWINDOW_SEB_INVESTMENT_ICON, frame);
                    }
                    break;
            }
        }
    }

    extension(Rank.Data data)
    {
        // parent_ must be set, as the icon is chosen by its type_.
        public void DrawIcon(Graphics g, int x, int y) => data.parent_.DrawIcon(g, x, y);
    }
}
