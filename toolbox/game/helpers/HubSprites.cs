namespace main;

/// <summary>Animations with other pictures or in parts, mirrored or repeated, and the pictures of how a dish is poured.</summary>
public static class HubSprites
{
    private static void DrawCells(Graphics g, float x, float y, Seb seb, Image[] imgs, int frame, int layer, int columns, int rows)
    {
        for (var i = Math.Max(layer, 0); i < (layer < 0 ? seb.GetLayersNum() : layer + 1); i++)
        {
            if (seb.Get(frame, i) is { IsEmpty: false, TexId: >= 0 } part)
            {
                var sheet = imgs[part.TexId];
                int u = part.U + columns * part.W, v = part.V + rows * part.H;
                g.DrawImage(
                    sheet, x + part.X, y + part.Y, u + part.W <= sheet.Width ? u : part.U, v + part.H <= sheet.Height ? v : part.V, part.W, part.H);
            }
        }
    }

    extension(AppData hub)
    {
        /// <summary>Draws a frame from one picture, whatever its own are.</summary>
        public void DrawSeb(Graphics g, float x, float y, Seb seb, Image img, int frame)
        {
            for (var i = 0; i < seb.GetLayersNum(); i++)
            {
                if (seb.Get(frame, i) is { IsEmpty: false, TexId: >= 0 } part)
                {
                    g.DrawImage(img, x + part.X, y + part.Y, part.U, part.V, part.W, part.H);
                }
            }
        }

        /// <summary>Draws a sprite from a picture, mirrored as it says.</summary>
        public void DrawSebImage(Graphics g, float x, float y, int[] sp, Image img) => Lib.DrawPart(g, img, x, y, sp);

        /// <summary>Draws a frame from a column of its sheet that many further right.</summary>
        public void DrawSebU(Graphics g, float x, float y, Seb seb, Image[] imgs, int frame, int ucnt) => DrawCells(g, x, y, seb, imgs, frame, -1, ucnt, 0);

        /// <summary>The same for one layer. Beyond the sheet it stays in its own column.</summary>
        public void DrawSebU(Graphics g, float x, float y, Seb seb, Image[] imgs, int frame, int layer, int ucnt) =>
            DrawCells(g, x, y, seb, imgs, frame, layer, ucnt, 0);

        /// <summary>Draws a frame from a row of its sheet that many further down.</summary>
        public void DrawSebV(Graphics g, float x, float y, Seb seb, Image[] imgs, int frame, int vcnt) => DrawCells(g, x, y, seb, imgs, frame, -1, 0, vcnt);

        /// <summary>Draws a frame with its sprites on the other side of the point.</summary>
        public void DrawSebReverse(Graphics g, float x, float y, Seb seb, int frame, Image[] imgs)
        {
            for (var i = 0; i < seb.GetLayersNum(); i++)
            {
                if (seb.Get(frame, i) is { IsEmpty: false, TexId: >= 0 } part)
                {
                    g.DrawImage(imgs[part.TexId], x - part.X - part.W, y + part.Y, part.U, part.V, part.W, part.H);
                }
            }
        }

        /// <summary>Draws the current frame of an effect.</summary>
        public void DrawEffect(Graphics g, float x, float y, int seb) => hub.DrawEffect(g, x, y, seb, true);

        public void DrawEffect(Graphics g, float x, float y, int seb, bool se) =>
            hub.DrawEffect(g, x, y, seb, hub.resEffect_.seb[seb].GetCurFrame(), se);

        public void InsertGameObject(int zlist, int type, int depth, int seb, int frame, int x, int y, object obj) =>
            hub.InsertGameObject(zlist, type, depth, seb, frame, -1, x, y, obj);

        public void DrawOilLadle(Graphics g, float x, float y, int frame, SoupRecipe soup) =>
            hub.DrawCookLadle(g, x, y, frame, soup, RESCOOK_SEB_OIL_LADLE, AppData.OIL_SAUCE_LIST);

        public void DrawTukePan(Graphics g, float x, float y, int frame, SoupRecipe soup) =>
            hub.DrawCookLadle(g, x, y, frame, soup, RESCOOK_SEB_TUKE_PAN, AppData.TUKE_PAN_SOUP_LIST);

        public void DrawHiyashiLadle(Graphics g, float x, float y, int frame, SoupRecipe soup) =>
            hub.DrawCookLadle(g, x, y, frame, soup, RESCOOK_SEB_HIYASHI_LADLE, AppData.HIYASHI_SOUP_LADLE_LIST);

        public void DrawOilSauce(Graphics g, float x, float y, int frame, SoupRecipe soup) =>
            hub.DrawCookSoup(g, x, y, frame, soup, RESCOOK_SEB_OIL_SAUCE, AppData.OIL_SAUCE_LIST);

        public void DrawTukeSoup(Graphics g, float x, float y, int frame, SoupRecipe soup) =>
            hub.DrawCookSoup(g, x, y, frame, soup, RESCOOK_SEB_TUKE_SOUP, AppData.TUKE_SOUP_LIST);

        public void DrawHiyashiSoup(Graphics g, float x, float y, int frame, SoupRecipe soup) =>
            hub.DrawCookSoup(g, x, y, frame, soup, RESCOOK_SEB_HIYASHI_SOUP, AppData.HIYASHI_SOUP_LIST);

        /// <summary>Draws the vessel in layer 0 and the soup in the others.</summary>
        public void DrawCookLadle(Graphics g, float x, float y, int frame, SoupRecipe soup, int seb, int[] imgList)
        {
            if (!Lib.CheckLength(hub.resCook_.seb, seb))
            {
                return;
            }
            hub.resCook_.DrawSeb(g, x, y, seb, frame, 0);
            for (var i = 1; i < hub.resCook_.seb[seb].GetLayersNum(); i++)
            {
                hub.DrawSoupLayer(g, x, y, frame, i, soup, seb, imgList);
            }
        }

        /// <summary>Draws a soup without a vessel.</summary>
        public void DrawCookSoup(Graphics g, float x, float y, int frame, SoupRecipe soup, int seb, int[] imgList) =>
            hub.DrawSoupLayer(g, x, y, frame, 0, soup, seb, imgList);

        private void DrawSoupLayer(Graphics g, float x, float y, int frame, int layer, SoupRecipe soup, int seb, int[] imgList)
        {
            if (!Lib.CheckLength(hub.resCook_.seb, seb) || hub.resCook_.seb[seb].Get(frame, layer) is not { IsEmpty: false, TexId: >= 0 } part)
            {
                return;
            }
            foreach (var color in soup.GetSoupColor())
            {
                if (color != -1 && soup.color_[color] > 0)
                {
                    Lib.DrawPart(g, hub.resCook_.GetImage(imgList[color]), x, y, part);
                }
            }
        }
    }
}
