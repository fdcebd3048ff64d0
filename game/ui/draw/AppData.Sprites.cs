namespace main;

/// <summary>Animations that are cut, stretched or filled with other pictures.</summary>
public partial class AppData
{
    private const int ShortcutColumns = 7, Shortcuts = 35;

    /// <summary>The column and row of each shortcut on the sheet of icons.</summary>
    public static readonly int[][] SHORTCUT_ICON =
        [.. Enumerable.Range(0, Shortcuts).Select(type => new[] { type % ShortcutColumns, type / ShortcutColumns })];

    private static readonly int[] drawSeb_tmp = new int[4], shortcutArea_ = new int[4], getBRectSeb_tmp = new int[4];

    /// <summary>
    /// Draws a frame from its upper left corner on, by shares of 1000. Answers where its first sprite came to lie, valid until
    /// the next call.
    /// </summary>
    /// <param name="g">Null to measure only.</param>
    /// <param name="maxWidth">What a whole sprite is stretched to; -1 for its own size.</param>
    public int[] DrawSeb(
        Graphics g, float x, float y, Seb seb, Image[] imgs, int frame, int w1000, int h1000, int maxWidth = -1, int maxHeight = -1)
    {
        (drawSeb_tmp[0], drawSeb_tmp[1], drawSeb_tmp[2], drawSeb_tmp[3]) = ((int)x, (int)y, 0, 0);
        for (var i = 0; i < seb.GetLayersNum() && w1000 > 0 && h1000 > 0; i++)
        {
            if (seb.Get(frame, i) is not { IsEmpty: false, TexId: >= 0 } part)
            {
                continue;
            }
            int width = Share(maxWidth, part.W, w1000), height = Share(maxHeight, part.H, h1000);
            g?.DrawScaledImage(
                imgs[part.TexId], x + part.X, y + part.Y, width, height, part.U, part.V, Math.Min(width, part.W), Math.Min(height, part.H));
            if (drawSeb_tmp[2] == 0)
            {
                (drawSeb_tmp[0], drawSeb_tmp[1], drawSeb_tmp[2], drawSeb_tmp[3]) = ((int)x + part.X, (int)y + part.Y, width, height);
            }
        }
        return drawSeb_tmp;

        static int Share(int max, int own, int ratio) => ((max == -1 ? own : max) - 1) * Math.Min(ratio, 1000) / 1000 + 1;
    }

    /// <summary>The box around a frame that is drawn at a point; valid until the next call.</summary>
    public int[] GetBRectSeb(Seb seb, int x, int y, int frame)
    {
        var box = seb.GetBRect(frame);
        return Set(getBRectSeb_tmp, x + box.X, y + box.Y, box.Width, box.Height);
    }

    /// <summary>Draws every sprite of a frame stretched to a size; -1 keeps its own.</summary>
    public void DrawSebScale(Graphics g, float x, float y, Seb seb, int frame, int width, int height)
    {
        for (var i = 0; i < seb.GetLayersNum(); i++)
        {
            seb.DrawRectLayer(g, x, y, width, height, frame, i, Seb.WrapModes.Scale, Seb.WrapModes.Scale);
        }
    }

    /// <summary>Draws a round icon of the shortcut bar and answers where it stands, valid until the next call.</summary>
    public int[] DrawShortcutIcon(Graphics g, int type, int x, int y, bool isTouch)
    {
        var sheet = resCom_.seb[RESCOM_SEB_SHORTCUT_ICON].Get(isTouch ? 1 : 0, 0);
        var cell = SHORTCUT_ICON[type];
        Lib.DrawPart(g, resCom_.GetImage(sheet.TexId), x, y, sheet, cell[0] * sheet.W, cell[1] * sheet.H, sheet.W, sheet.H);
        (shortcutArea_[0], shortcutArea_[1], shortcutArea_[2], shortcutArea_[3]) = (x + sheet.X, y + sheet.Y, sheet.W, sheet.H);
        return shortcutArea_;
    }

    /// <summary>Draws the small chest of a level.</summary>
    public void DrawMiniCasket(Graphics g, float x, float y, int lv) => resGame_.DrawSeb(g, x, y, RESGAME_SEB_TRESURE_BOX_2, lv);

    /// <summary>Draws a guest's ticket in one of four colours.</summary>
    public void DrawMealTicket(Graphics g, float x, float y, int index, int dir)
    {
        var ticket = resGame_.seb[RESGAME_SEB_MEAL_TICKET].Get(dir, 0);
        Lib.DrawPart(g, resGame_.GetImage(ticket.TexId), x, y, ticket, ticket.U + ticket.W * (index % 4), ticket.V, ticket.W, ticket.H);
    }
}
