namespace main;

public partial class AppData
{
    public const int ZLIST_NORMAL = 0, ZLIST_OFFSCREEN1 = 1, ZLIST_OFFSCREEN2 = 2, ZLIST_TMP = 3, ZLIST_END = 4;
    public const int GOBJTYPE_EFFECT = 0, GOBJTYPE_COM = 1, GOBJTYPE_GAME = 2, GOBJTYPE_ANIME_NUM = 3, GOBJTYPE_BALLOON = 4,
        GOBJTYPE_HUMAN = 5, GOBJTYPE_MAP_CHIP = 6, GOBJTYPE_STORE = 7, GOBJTYPE_MONEY = 8, GOBJTYPE_STORE_EQUIP = 9,
        GOBJTYPE_ORDER_TICKET = 10, GOBJTYPE_EMPTY_BOWL = 11, GOBJTYPE_SIDE_TICKET = 12, GOBJTYPE_YURU = 13;

    public int[] GetWindowOrigin(int width, int height, int top) => throw null;
    public int[] DrawWindow(Graphics g, int width, int height, int top, string title) => throw null;
    public int[] DrawWindow(Graphics g, int width, int height, int addX, int addY, string title, bool origin, bool front = false) => throw null;
    public int[] DrawWindow(Graphics g, int width, int height, int addX, int addY, string title, bool origin, bool titleBarUp, bool front) => throw null;
    public int[] DrawWindowBase(Graphics g, int width, int height, int top, string title, bool origin = false) => throw null;
    public int[] DrawWindowBase(Graphics g, int width, int height, int addX, int addY, string title, int titleBarOffY, bool front) => throw null;
    public int[] DrawWindowBase(Graphics g, int width, int height, int addX, int addY, string title, int titleBarOffY, bool front, int viewW, int viewH, bool origin) => throw null;
    public void DrawSubBox(Graphics g, int x, int y, int w, int h) => throw null;
    public int[] DrawBox(Graphics g, int x, int y, int w, int h) => throw null;
    public int[] DrawBoxOrignal(Graphics g, int BoxX1, int BoxY1, int BoxX2, int BoxY2) => throw null;
    public void DrawBlueBox(Graphics g, int x, int y, int w, int h) => throw null;
    public void DrawFoundationBox(Graphics g, int x, int y, int w, int h) => throw null;
    public void FillArcRect(Graphics g, float x, float y, float w, float h, float r) => throw null;
    public int[] DrawCommand(Graphics g, string str, int x, int y, int anchor, bool active, int margin, bool cursor, FormBase form, int frame) => throw null;
    public int[] DrawCommand(Graphics g, string str, int x, int y, int anchor, bool active, int margin, bool cursor, FormBase form, int frame, int selectTextColor) => throw null;
    public int[] DrawCommand(Graphics g, string str, int x, int y, int w, int anchor, bool active, bool cursor, FormBase form, int frame) => throw null;
    public bool IsTopForm(FormBase form) => FormManagerBase.GetInstance().GetTopForm() == form;

    public int[] DrawSeb(Graphics g, float x, float y, Seb seb, Image[] imgs, int frame, int w1000, int h1000, int maxWidth = -1, int maxHeight = -1) => throw null;
    public void DrawSeb(Graphics g, float x, float y, Seb seb, Image img, int frame) => throw null;
    public void DrawSebScale(Graphics g, float x, float y, Seb seb, int frame, int width, int height) => throw null;
    public void DrawNumImage(Graphics g, ResourceManager res, int seb, string header, long value, string footer, float x, float y, int padding, int anchor) => throw null;
    public void DrawNumImage(Graphics g, int seb, long value, float x, float y, int padding = 0, int anchor = 1) => throw null;
    public void DrawNumImage(Graphics g, int seb, string header, long value, string footer, float x, float y, int padding = 0, int anchor = 1) => throw null;
    public int DrawNumImage(Graphics g, ResourceManager res, int seb, string value, float x, float y, int padding, int anchor) => throw null;
    public int DrawNumImage(Graphics g, int seb, string value, float x, float y, int padding = 0, int anchor = 17) => throw null;
    public int DrawNumImage2(Graphics g, int seb, string value, float x, float y, int padding, int anchor) => throw null;
    public static void DrawNumAnime(Graphics g, string value, int seb, float x, float y, int padding, int anchor, int[] table, int frame, bool reverse, int interval) => throw null;
    public void DrawGauge(Graphics g, float x, float y, int w, int value, int max, Seb seb, int fillFrame = 3) => throw null;
    public void DrawVerticalScroll(Graphics g, float x, float y, float w, float h, int value, int maximum, int largeChange, bool touch = false) => throw null;
    public void DrawHorizontallScroll(Graphics g, float x, float y, float w, float h, int value, int maximum, int largeChange, bool isTouch) => throw null;
    public void DrawSlipScroll(Graphics g, float x, float y, float w, float h, int value, int maximum, int largeChange, bool isTouch) => throw null;
    public void DrawRepeat(Graphics g, ResourceManager res, int seb, int frame, float x, float y, int layer = -1, int width = 240, int addX = 0) => throw null;
    public int[] DrawShortcutIcon(Graphics g, int type, int x, int y, bool isTouch) => throw null;
    public void DrawMiniCasket(Graphics g, float x, float y, int lv) => throw null;
    public void DrawMealTicket(Graphics g, float x, float y, int index, int dir) => throw null;
    public void DrawOilLadle(Graphics g, float x, float y, int frame, SoupRecipe soup) => throw null;
    public void DrawTukePan(Graphics g, float x, float y, int frame, SoupRecipe soup) => throw null;
    public void DrawHiyashiLadle(Graphics g, float x, float y, int frame, SoupRecipe soup) => throw null;
    public void DrawOilSauce(Graphics g, float x, float y, int frame, SoupRecipe soup) => throw null;
    public void DrawTukeSoup(Graphics g, float x, float y, int frame, SoupRecipe soup) => throw null;
    public void DrawHiyashiSoup(Graphics g, float x, float y, int frame, SoupRecipe soup) => throw null;

    public void ClearZSortObjects() => throw null;
    public void InsertGameObject(int zlist, int type, int id, int depth, int seb, int frame, int x, int y, int flag = 0, int layer = -1, int alpha = 255, object opt = null, int light = 1) => throw null;
    public void InsertGameObject(int zlist, int type, int depth, int x, int y, object obj) => throw null;
    public void InsertGameObject(int zlist, int type, int depth, int seb, int frame, int x, int y, object obj) => throw null;
    public void InsertGameObject(int zlist, int type, int depth, int seb, int frame, int layer, int x, int y, object obj, int light = 1) => throw null;
    public void Zsort(int zlist) => throw null;
    public void DrawZSortObjects(Graphics g, int zlist, int typeBits = -1, bool checkDepth = false) => throw null;

    public void AddEffect(int type, MapBase map, int x, int y, int seb) => throw null;
    public void AddMoneyEffect(MapBase map, int x, int y, int value) => throw null;
    public void UpdataEffect() => throw null;
    public void RegistZSortEffect(MapBase map, int ofx, int ofy) => throw null;
    public void DrawEffect(Graphics g, float x, float y, int seb) => throw null;
    public void DrawEffect(Graphics g, float x, float y, int seb, bool se) => throw null;
    public void DrawEffect(Graphics g, float x, float y, int seb, int frame, bool se = true, bool hit = false, int overrideSeID = -1) => throw null;
    public void PlayEffectSe(int seb, int overrideSeID) => throw null;
    public int GetEffectMaxFrame(int seb) => throw null;
    public void AddPopup(string text, object ext = null) => throw null;
    public void RemoveAllPopup() => throw null;
    public void UpdataPopup(bool stateMain) => throw null;
    public void DrawPopup(Graphics g, int ofx, int ofy, bool stateMain) => throw null;
    public void AddLvupPopup(HumanCustomer h, int oldMoney, int oldSpeed, int oldLine) => throw null;
    public bool ProLvupPopup() => throw null;
    public void AddPopupCustomerLikeFound(HumanClerk clerk, Customer model) => throw null;
    public void ProlikePopup() => throw null;
    public bool IsDrawBackBar() => throw null;
    public void SetExplainText(string text, bool frameReset = true) => throw null;
    public bool ProExplainText() => throw null;
    public void DrawExplainText(Graphics g, int x, int y) => throw null;
}
