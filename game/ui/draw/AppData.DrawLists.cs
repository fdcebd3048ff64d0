namespace main;

/// <summary>Draws what stands on a map from the back to the front, tinted by the hour.</summary>
public partial class AppData
{
    public const int GOBJTYPE_EFFECT = 0, GOBJTYPE_COM = 1, GOBJTYPE_GAME = 2, GOBJTYPE_ANIME_NUM = 3, GOBJTYPE_BALLOON = 4,
        GOBJTYPE_HUMAN = 5, GOBJTYPE_MAP_CHIP = 6, GOBJTYPE_STORE = 7, GOBJTYPE_MONEY = 8, GOBJTYPE_STORE_EQUIP = 9,
        GOBJTYPE_ORDER_TICKET = 10, GOBJTYPE_EMPTY_BOWL = 11, GOBJTYPE_SIDE_TICKET = 12, GOBJTYPE_YURU = 13;

    /// <summary>The lists; the game needs the first.</summary>
    public const int ZLIST_NORMAL = 0, ZLIST_OFFSCREEN1 = 1, ZLIST_OFFSCREEN2 = 2, ZLIST_TMP = 3, ZLIST_END = 4;

    /// <summary>Which types are drawn: a bit each.</summary>
    public const int GOBJTYPEBITS_ALL = -1, GOBJTYPEBITS_2D = 1 << GOBJTYPE_EFFECT;

    /// <summary>From this alpha on an entry adds its light, by what is above.</summary>
    private const int AddingAlpha = 1000;

    /// <summary>Mirrored pictures of the map stand one cell further right.</summary>
    private const int MirrorOffset = 60;

    /// <summary>The lamps of the map whose things are in the lists; null for none.</summary>
    public LampLight? lamps_;

    private readonly DrawList[] drawLists_ = [new(), new(), new(), new()];

    public void ClearZSortObjects()
    {
        lamps_ = null;
        foreach (var list in drawLists_)
        {
            list.Clear();
        }
    }

    public void ClearZSortObjects(int listId) => drawLists_[listId].Clear();

    /// <summary>Adds a picture or a number, which no hour tints. More depth is nearer.</summary>
    /// <param name="id">The style of a balloon.</param>
    /// <param name="seb">The animation, or the number to show.</param>
    /// <param name="flag">The sum of money.</param>
    public void InsertGameObject(int zlist, int type, int id, int depth, int seb, int frame, int x, int y, int flag = 0, int layer = -1) =>
        InsertGameObject(zlist, type, id, depth, seb, frame, x, y, flag, layer, 255, null, 1);

    /// <param name="flag">The sum of money, or how many pixels flatter a thing of the map is.</param>
    /// <param name="alpha">255, or 1000 and more to add the light of a picture.</param>
    /// <param name="light">0 lets the hour tint it.</param>
    public void InsertGameObject(
        int zlist, int type, int id, int depth, int seb, int frame, int x, int y, int flag, int layer, int alpha, object? opt, int light) =>
        drawLists_[zlist].Add(depth, new(type, seb, frame, layer, x, y, type == GOBJTYPE_BALLOON ? id : flag, opt, light != 0, alpha));

    /// <summary>Adds something that draws itself.</summary>
    public void InsertGameObject(int zlist, int type, int depth, int x, int y, object? obj) =>
        InsertGameObject(zlist, type, depth, -1, -1, -1, x, y, obj);

    /// <summary>Adds a part of a building, a shop or a mascot.</summary>
    /// <param name="light">0 lets the hour tint it.</param>
    public void InsertGameObject(int zlist, int type, int depth, int seb, int frame, int layer, int x, int y, object? obj, int light = 1) =>
        InsertGameObject(zlist, type, -1, depth, seb, frame, x, y, 0, layer, 255, obj, light);

    /// <summary>Sorts by depth; at one depth what was added first lies behind.</summary>
    public void Zsort(int zlist) => drawLists_[zlist].Sort();

    /// <param name="typeBits">The types to draw.</param>
    public void DrawZSortObjects(Graphics g, int zlist, int typeBits = GOBJTYPEBITS_ALL)
    {
        var list = drawLists_[zlist];
        int tint = GetTimeZoneColor();
        var dark = AreShopsDark && !frmGame_.IsBuildState();
        for (var i = 0; i < list.Count; i++)
        {
            ref readonly var entry = ref list[i];
            if (!Lib.Check(typeBits, 1 << entry.Type))
            {
                continue;
            }
            SetTint(g, GetTint(entry, tint));
            if (entry.Alpha >= AddingAlpha)
            {
                int light = Math.Min(entry.Alpha - AddingAlpha, 255);
                g.PushRenderMode(Graphics.OP_ADD, light, 255 - light);
                DrawObject(g, entry, dark);
                g.PopRenderMode();
            }
            else if (entry is { Value: > 0, Type: GOBJTYPE_MAP_CHIP or GOBJTYPE_STORE or GOBJTYPE_STORE_EQUIP })
            {
                DrawSquashed(g, entry, dark);
            }
            else
            {
                DrawObject(g, entry, dark);
            }
        }
        SetTint(g, -1);
    }

    /// <summary>What has just hit the floor is flatter and wider around its foot.</summary>
    private void DrawSquashed(Graphics g, in DrawList.Entry entry, bool dark)
    {
        const int FOOT_Y = 26;
        g.PushMatrix(Matrix.ScaleTemporary(1 + entry.Value / 60f, 1 - entry.Value / 28f, 0, 0));
        g.BeginLocalCoordination(entry.X + ShopMap.STEP_X, entry.Y + FOOT_Y);
        DrawObject(g, entry with { X = -ShopMap.STEP_X, Y = -FOOT_Y }, dark);
        g.EndLocalCoordination();
        g.PopMatrix();
    }

    /// <summary>The light in which something stands; -1 for its own colours.</summary>
    /// <param name="tint">The colour of the hour.</param>
    private int GetTint(in DrawList.Entry entry, int tint)
    {
        if (lamps_ == null || tint == -1)
        {
            return entry.Lit ? -1 : tint;
        }
        if (entry.Type == GOBJTYPE_HUMAN)
        {
            bool isInside = entry.Object is Onlooker onlooker ? onlooker.IsInside
                : ((HumanBase)entry.Object!).GetUnderChip() is ShopChip { store_: { } store } && store.GetFloor() != null;
            return !isInside ? lamps_.GetTint(entry.X, entry.Y, tint) : LampLight.GetDarkness(tint) > 0 ? LampLight.SHOP : -1;
        }
        return entry.Lit ? -1 : lamps_.GetTint(entry.X + MirrorOffset / 2, entry.Y + MirrorOffset / 4, tint);
    }

    /// <param name="color">0xRRGGBB; -1 for none.</param>
    private static void SetTint(Graphics g, int color)
    {
        var mode = color == -1 ? Graphics.BLEND_NONE : Graphics.BLEND_LIGHT;
        color = color == -1 ? 0 : color | Graphics.BLACK;
        if (g.GetBlendMode() != mode || g.GetBlendColor() != color)
        {
            g.SetBlendMode(mode, color);
        }
    }

    private void DrawObject(Graphics g, in DrawList.Entry entry, bool dark)
    {
        int x = entry.X, y = entry.Y;
        switch (entry.Type)
        {
            case GOBJTYPE_EFFECT:
                DrawEffect(g, x, y, entry.Seb, entry.Frame);
                break;
            case GOBJTYPE_COM:
                resCom_.DrawSeb(g, x, y, entry.Seb, entry.Frame);
                break;
            case GOBJTYPE_GAME:
                resGame_.DrawSeb(g, x, y, entry.Seb, entry.Frame);
                break;
            case GOBJTYPE_ANIME_NUM:
                DrawNumAnime(
                    g, Lib.GetDigits(entry.Seb, stackalloc char[20]), RESCOM_SEB_NUM_YELLOW_2, x, y, 0, Graphics.ANCHOR_CENTER, Player.damageTable,
                    entry.Frame, true, 2);
                break;
            case GOBJTYPE_BALLOON:
                BalloonData.DrawFukidashi(g, entry.Value, x, y);
                break;
            case GOBJTYPE_HUMAN when entry.Object is Onlooker onlooker:
                onlooker.Draw(g, x, y);
                break;
            case GOBJTYPE_HUMAN:
                ((HumanBase)entry.Object!).Draw(g, x, y);
                break;
            case GOBJTYPE_MAP_CHIP when entry.Object is ShopChip chip:
                DrawBuilding(g, chip.Building, entry, dark);
                break;
            case GOBJTYPE_MAP_CHIP:
                DrawChip(g, (ResourceManager)entry.Object!, entry);
                break;
            case GOBJTYPE_STORE:
                DrawStorePart(g, (ShopChip)entry.Object!, entry, dark);
                break;
            case GOBJTYPE_MONEY:
                Lib.DrawMoney(g, entry.Value, x, y, Graphics.ANCHOR_CENTER, Lib.YES);
                break;
            case GOBJTYPE_STORE_EQUIP when entry.Object is ShopChip.Equip equip:
                DrawDishes(g, equip, x, y);
                break;
            case GOBJTYPE_STORE_EQUIP:
                ((ShopChip.Equip.Obj)entry.Object!).Draw(g, x, y);
                break;
            case GOBJTYPE_ORDER_TICKET:
                ((HumanCustomer)entry.Object!).DrawOrderTicket(g, x, y);
                break;
            case GOBJTYPE_EMPTY_BOWL:
                DrawEmptyBowl(g, (ShopChip.Chair)entry.Object!, x, y);
                break;
            case GOBJTYPE_SIDE_TICKET:
                ((HumanCustomer.SideTicket)entry.Object!).GetModel().DrawOnTray(g, x, y, false);
                break;
            case GOBJTYPE_YURU:
                DrawMascot(g, (YuruChar)entry.Object!, entry);
                break;
        }
    }
}
