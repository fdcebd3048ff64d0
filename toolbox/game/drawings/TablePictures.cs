/*
 * Cuts the pictures of regions, contests, medal goods, items and investors out of larger sheets.
 * The size of one cell or layer comes from a figure in the resources, and the object's column,
 * row, level or kind times that size gives the part to copy. Where the lookup of the figure is
 * guarded, a missing one leaves the picture out without an error.
 */
namespace data;

/// <summary>Pictures of what stands in tables: regions, contests, goods and investors.</summary>
public static class TablePictures
{
    private const int SKY = unchecked((int)0xFF51A9F7), ICON_FRAME = unchecked((int)0xFFF15D00);

    /// <summary>Layers of a contest's panel of which each level or kind has a picture.</summary>
    private const int LEVEL_LAYER = 1, KIND_LAYER = 2, LEVEL_NAME_LAYER = 6;

    private static AppData Hub => AppData.GetInstance();

    extension(JapanRegion region)
    {
        public void Draw(Graphics g, float x, float y, bool fillBack)
        {
            // Without the cell not even the background is drawn, because its size comes from the
            // cell.
            if (Hub.resWindow_.seb[RESWINDOW_SEB_REGION]?.Get(0, 0) is not { } cell)
            {
                return;
            }
            if (fillBack)
            {
                // The background is 4 larger each way and the picture moves in by 2, which leaves
                // a border of 2 on each side.
                g.FillRect(x, y, cell.W + 4, cell.H + 4, SKY);
                (x, y) = (x + 2, y + 2);
            }
            IconSheet.Draw(g, Hub.resWindow_, RESWINDOW_SEB_REGION, region.iconU_, region.iconV_, x, y);
        }

        public void DrawIconMini(Graphics g, float x, float y)
        {
            var set = Hub.resWindow_;
            if (set.seb[RESWINDOW_SEB_REGION]?.Get(0, 0) is { } cell && set.seb[RESWINDOW_SEB_REGION_MINI]?.Get(0, 0) is { } icon)
            {
                // The step from region to region is the large cell's size, but only icon.W by
                // icon.H is copied from there. With a cell 40 wide, iconU_ 2 starts at 80.
                Lib.DrawPart(g, set.GetImage(icon.TexId), x, y, icon, cell.W * region.iconU_, cell.H * region.iconV_, icon.W, icon.H);
                // DrawRect covers one pixel more than it is given, so 1 less keeps the outline on
                // the icon's edge.
                g.DrawRect(x + icon.X, y + icon.Y, icon.W - 1, icon.H - 1, ICON_FRAME);
            }
        }
    }

    extension(Contest.Block contest)
    {
        public void Draw(Graphics g, int x, int y)
        {
            // A missing figure gives no layers, and only the level's number is drawn.
            int[][] layers = Hub.resWindow_.seb[RESWINDOW_SEB_CONTEST_PANEL]?.GetSprites(0) ?? [];
            for (int i = 0; i < layers.Length; i++)
            {
                Sprite layer = layers[i];
                if (layer.IsEmpty || layer.TexId < 0)
                {
                    Hub.resWindow_.DrawSeb(g, x, y, RESWINDOW_SEB_CONTEST_PANEL, 0, i);
                    continue;
                }
                // The variants of a layer stand side by side, so level_ 2 reads from U + 2 * W.
                // Column 0 leaves the other layers at their own U.
                int column = i switch { LEVEL_LAYER or LEVEL_NAME_LAYER => contest.level_, KIND_LAYER => contest.typeID_, _ => 0 };
                var picture = Hub.resWindow_.GetImage(layer.TexId);
                Lib.DrawPart(g, picture, x, y, layer, layer.U + column * layer.W, layer.V, layer.W, layer.H);
            }
            // level_ counts from 0, the number shown from 1.
            Hub.DrawNumImage(g, RESCOM_SEB_NUM_YELLOW_2, contest.level_ + 1, x + 50, y + 3, 0, Graphics.ANCHOR_RIGHT);
        }
    }

    extension(MedalItem item)
    {
        public void DrawIcon(Graphics g, float x, float y) => MedalItem.DrawIcon(g, x, y, item.iconU_, item.iconV_);

        public static void DrawIcon(Graphics g, float x, float y, int iconU, int iconV)
        {
            if (Hub.resWindow_.seb[RESWINDOW_SEB_EX_SHOP_ICON]?.Get(0, 0) is { } cell)
            {
                // Columns and rows count from the sheet's corner; the cell's own U and V are not
                // added.
                g.DrawImage(Hub.resWindow_.GetImage(cell.TexId), x, y, cell.W * iconU, cell.H * iconV, cell.W, cell.H);
            }
        }
    }

    extension(ItemData item)
    {
        public void DrawRotateIcon(Graphics g, float x, float y, float rotate)
        {
            Sprite cell = Hub.resCom_.seb[RESCOM_SEB_ITEM_ICON].Get(0, 0);
            // Half the size is taken off, so x and y, moved by the cell's X and Y, mark the icon's
            // middle. Here the columns and rows count from the cell's U and V.
            Lib.DrawRotateImage(
                g, Hub.resCom_.GetImage(cell.TexId), x + cell.X - cell.W / 2, y + cell.Y - cell.H / 2,
                cell.U + cell.W * item.iconU_, cell.V + cell.H * item.iconV_, cell.W, cell.H, Lib.FLIP_HORIZONTAL, rotate);
        }

        /// <summary>Draws it with the number that is left.</summary>
        public void DrawNokori(Graphics g, float x, float y)
        {
            item.DrawIcon(g, x, y, false);
            Hub.resCom_.DrawSeb(g, x, y - 5, RESCOM_SEB_NOKORI, 0);
            // Anchored right at x + 28, the number grows to the left, away from the mark drawn at
            // x + 29.
            Hub.DrawNumImage(g, RESCOM_SEB_NUM_BLUE, item.GetNum(), x + 28, y - 3, 0, Graphics.ANCHOR_RIGHT);
            Hub.resCom_.DrawSeb(g, x + 29, y, RESCOM_SEB_NOKORI, 1);
        }
    }

    extension(Talk)
    {
        /// <summary>Draws an investor; the five stand side by side in one picture.</summary>
        public static void DrawInvestChar(Graphics g, float x, float y, int type)
        {
            if (Hub.resWindow_.seb[RESWINDOW_SEB_INVEST_TALK] is not { } figure)
            {
                return;
            }
            // The step between investors comes from frame 0 and serves every layer of the current
            // frame: with a width of 60, type 3 shifts by 180.
            int width = figure.Get(0, 0).W;
            foreach (Sprite layer in figure.GetSprites(figure.GetCurFrame()))
            {
                if (!layer.IsEmpty && layer.TexId >= 0)
                {
                    Lib.DrawPart(g, Hub.resWindow_.GetImage(layer.TexId), x, y, layer, layer.U + type * width, layer.V, layer.W, layer.H);
                }
            }
        }
    }
}
