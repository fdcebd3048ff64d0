namespace game;

/// <summary>A bowl's four parameters, or those that a guest wants, as a graph and as a list.</summary>
public static class ParameterGraph
{
    private const int HEIGHT = 116, RADIUS = 41;

    /// <summary>Up, right, down, left.</summary>
    private static readonly (int X, int Y)[] AXES = [(0, -1), (1, 0), (0, 1), (-1, 0)];

    private static void DrawGraph(Graphics g, object obj, int x, int y, int w, bool enemy)
    {
        Hub.DrawBox(g, x, y, w, HEIGHT);
        (x, y) = (x + w / 2, y + HEIGHT / 2);
        for (var i = 0; i < AXES.Length; i++)
        {
            var (dx, dy) = AXES[i];
            DrawEdge(g, x, y, i, RADIUS, RADIUS, Palette.Stone[1]);
            g.SetColor(Palette.Stone[3]);
            Lib.DrawLine(g, x, y, x + RADIUS * dx, y + RADIUS * dy);
            Hub.resWindow_.DrawSeb(g, x + 49 * dx - 8, y + 49 * dy - 8, RESWINDOW_SEB_RA_MEN_STATE_ICON, i);
        }
        if (obj == null)
        {
            return;
        }
        for (var i = 0; i < AXES.Length; i++)
        {
            DrawEdge(g, x, y + 1, i, GetRadius(obj, i, enemy), GetRadius(obj, i + 1, enemy), Palette.Shu[3]);
        }
        for (var i = 0; i < AXES.Length; i++)
        {
            DrawEdge(g, x, y, i, GetRadius(obj, i, enemy), GetRadius(obj, i + 1, enemy), Palette.Shu[1]);
        }
    }

    /// <summary>Draws the line from a point of one axis to a point of the next.</summary>
    private static void DrawEdge(Graphics g, int x, int y, int axis, int from, int to, int color)
    {
        var ((fromX, fromY), (toX, toY)) = (AXES[axis], AXES[(axis + 1) % AXES.Length]);
        g.SetColor(color);
        Lib.DrawLine(g, x + from * fromX, y + from * fromY, x + to * toX, y + to * toY);
    }

    /// <summary>The graph's edge stands for the last rank; the smallest values are still to be seen.</summary>
    private static int GetRadius(object obj, int axis, bool enemy)
    {
        var share = GetShownParam(obj, axis % AXES.Length, enemy) * 100 / RamenRecipe.PARAM_RANK[^1][0];
        return share * RADIUS > 399 ? Math.Min(share * RADIUS / 100, RADIUS) : 4;
    }

    private static int GetShownParam(object obj, int type, bool enemy) => obj switch
    {
        RamenRecipe recipe => recipe.GetParam(type, enemy),
        Customer customer => customer.GetShowRamenParam(type),
        _ => 0,
    };

    private static AppData Hub => AppData.GetInstance();

    extension(RamenRecipe)
    {
        public static void DrawParamGraph(Graphics g, RamenRecipe recipe, int x, int y, bool enemy) =>
            DrawGraph(g, recipe, x, y, 121, enemy);

        public static void DrawCustomerParamGraph(Graphics g, Customer customer, int x, int y) => DrawGraph(g, customer, x, y, 117, false);

        public static void DrawParamBox(Graphics g, RamenRecipe recipe, int x, int y, int w, bool enemy, bool fill) =>
            RamenRecipe._drawParamBox(g, recipe, x, y, w, enemy, fill, true);

        public static void DrawCustomerParamBox(Graphics g, Customer customer, int x, int y, int w) =>
            RamenRecipe._drawParamBox(g, customer, x, y, w, false, false, false);

        /// <summary>Draws the list for a bowl, a guest or nobody. True when rivals lower one of the values.</summary>
        public static bool _drawParamBox(Graphics g, object obj, int x, int y, int w, bool enemy, bool fill, bool showRank)
        {
            Hub.DrawBox(g, x, y, w, HEIGHT);
            var lowered = false;
            for (var i = 0; i < RamenRecipe.PARAM_LIST.Length; i++)
            {
                var top = y + 14 + 27 * i;
                if (enemy && fill && obj is RamenRecipe recipe && recipe.IsRivalEffectParam(i))
                {
                    g.FillRect(x + 4, top - 1, 84, 12, Palette.Sakura[3]);
                    lowered = true;
                }
                Hub.resWindow_.DrawSeb(g, x + 5, top - 3, RESWINDOW_SEB_RA_MEN_STATE_ICON, i);
                ValueNames.DrawBowl(g, x + 41, top - 1, i);
                var value = GetShownParam(obj, i, enemy);
                if (obj is Customer && value < 1)
                {
                    continue;
                }
                Hub.DrawNumImage(g, RESCOM_SEB_NUM_YELLOW_2, value, x + w - 5, top, 0, Graphics.ANCHOR_RIGHT);
                if (showRank)
                {
                    Hub.resCom_.DrawSeb(g, x + 13, top - 13, RESCOM_SEB_GRADE, RamenRecipe._getParamRank(false, value));
                }
            }
            return lowered;
        }
    }
}
