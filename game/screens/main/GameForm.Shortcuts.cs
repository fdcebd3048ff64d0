namespace form;

/// <summary>The column of buttons for the shop that the player looks at. They slide in from the left, one after the other.</summary>
public partial class GameForm
{
    private const int SLIDE = 3, SOUP_GIFT = 5;

    private const string
        SOUP_TALK = "あ、コンロのスープが切れちゃってますね。\tスープはお客さんがいるうちは作られませんので、このアイテムを使ってパパッとスープを作りましょう。\t全ての店舗に効果がありますので、とても便利ですよ",
        ANALYSIS_TALK = "わしじゃ！ラーメン博士じゃ！\tたくさん売れて宝箱マークのついたレシピがあるようじゃな。そのレシピを解析するといつもより良い結果になるようじゃ。\tたくさん売れるほど宝箱の色も変わっていくぞ。";

    /// <summary>Kinds of buttons; also the frames of their pictures.</summary>
    private const int SHOP = -1, STAFF = 0, MENU = 1, SOUP = 2, ANALYSIS = 6;

    /// <summary>How far the button has come; it rests at <see cref="SLIDE"/> behind its place in the column.</summary>
    private sealed class ShortCut(int type, int key)
    {
        public int Type => type;

        public int Key => key;

        public int Position { get; set; }
    }

    private readonly List<ShortCut> storeShortCut_ = [];

    /// <summary>The shop that the buttons are for.</summary>
    private StoreInfo shortCutInfo_;

    private bool IsEnableStoreShortCut() => Player.CheckEventFlag(Player.FLAG_OPEN_CREATE) && state_ == STATE_MAIN && Active();

    /// <summary>Moves the buttons and opens what the pressed one stands for; true when something opened.</summary>
    private bool ProStoreShortCut()
    {
        if (!IsEnableStoreShortCut())
        {
            return false;
        }
        var store = LookedAtShop();
        if (store != shortCutInfo_)
        {
            shortCutInfo_ = store;
            if (store != null)
            {
                InitStoreShortCut(store);
            }
        }
        if (store == null)
        {
            storeShortCut_.ForEach(one => one.Position = Math.Max(one.Position - 1, 0));
            return false;
        }
        UpdateOptionalShortCut(store);
        for (int i = 0; i < storeShortCut_.Count; i++)
        {
            var one = storeShortCut_[i];
            if (one.Position < i + SLIDE)
            {
                one.Position++;
            }
            else if (canvas_.CheckKeyPulse(1 << one.Key) && OpenShortCut(one.Type, store))
            {
                return true;
            }
        }
        return false;
    }

    private void HideStoreShortCut() => storeShortCut_.ForEach(one => one.Position = 0);

    private StoreInfo LookedAtShop()
    {
        if (Player.IsMainShop() && !Player.CheckEventFlag(Player.FLAG_INVITATION_FRIEND))
        {
            return Player.GetMainShopInfo();
        }
        return GetCursorChip()?.store_?.info_ is { } store && store.IsPlayerStore() ? store : null;
    }

    private void InitStoreShortCut(StoreInfo store)
    {
        storeShortCut_.Clear();
        AddShortCut(SHOP, GameView.KEYID_POUND, SubForm.TYPE_STORE_EDIT);
        AddShortCut(STAFF, GameView.KEYID_6, SubForm.TYPE_SELECT_CLERK_MODE);
        AddShortCut(MENU, GameView.KEYID_7, SubForm.TYPE_MENU_EDIT);
    }

    /// <summary>Adds a button for a screen, if the game has it.</summary>
    private void AddShortCut(int type, int key, int screen)
    {
        if (Screen.Of(screen) != null && FindShortCut(type) == null)
        {
            storeShortCut_.Add(new ShortCut(type, key));
        }
    }

    private ShortCut FindShortCut(int type)
    {
        foreach (var one in storeShortCut_)
        {
            if (one.Type == type)
            {
                return one;
            }
        }
        return null;
    }

    /// <summary>One more button, when the soup has run out or else a dish can be analysed.</summary>
    private void UpdateOptionalShortCut(StoreInfo store)
    {
        bool soupOut = store.IsSoupOut(), analysis = !soupOut && Player.CheckEventFlag(Player.FLAG_OPEN_ANALYSIS) && store.IsAnalysTiming();
        storeShortCut_.Remove(soupOut ? null : FindShortCut(SOUP));
        storeShortCut_.Remove(analysis ? null : FindShortCut(ANALYSIS));
        if (soupOut)
        {
            AddShortCut(SOUP, GameView.KEYID_8, SubForm.TYPE_SOUP_CHARGE);
        }
        else if (analysis)
        {
            AddShortCut(ANALYSIS, GameView.KEYID_9, SubForm.TYPE_RAMEN_ANALYSIS_2);
        }
    }

    private bool OpenShortCut(int type, StoreInfo store)
    {
        int[] save = apdat_.save_.ints;
        switch (type)
        {
            case SHOP:
                return Open(SubForm.CreateStoreEdit(store));
            case STAFF:
                return Open(SubForm2.CreateSelectClerkMode(store, true));
            case MENU:
                save[AppData.SAVEI_COCO_TOUCH_00] = save[AppData.SAVEI_COCO_TOUCH_ENABLE_00] != 0 ? 1 : save[AppData.SAVEI_COCO_TOUCH_00];
                return Open(SubForm.CreateMenuEdit(store, true));
            case SOUP:
                if (Take(AppData.SAVEI_COCO_TOUCH_SOUP_OUT))
                {
                    Open(SubForm.MakeTalkForm(Talk.TYPE_OPERATOR, SOUP_TALK, ""));
                    Open(SubForm.CreateGetEvent(Get.Item(ItemData.soupCharge_.id_, SOUP_GIFT), true));
                }
                return Open(SubForm.TYPE_SOUP_CHARGE);
            default:
                if (Take(AppData.SAVEI_COCO_TOUCH_ANALYSIS))
                {
                    Open(SubForm.MakeTalkForm(Talk.TYPE_DOCTOR, ANALYSIS_TALK, ""));
                }
                return OpenFor(SubForm.TYPE_RAMEN_ANALYSIS_2, form => form.storeInfo_ = store);
        }
    }

    /// <summary>True the first time; the touch hint ends with it.</summary>
    private static bool Take(int hint)
    {
        bool first = apdat_.save_.ints[hint] == 0;
        apdat_.save_.ints[hint] = 1;
        return first;
    }

    private void DrawStoreShortCut(Graphics g)
    {
        if (!IsEnableStoreShortCut() || storeShortCut_.Count == 0 || shortCutInfo_?.IsClosed == true)
        {
            return;
        }
        var (game, view) = (apdat_.resGame_, GameView.GetInstance());
        var size = game.seb[RESGAME_SEB_SIDE_MENU_BASE].GetBRect(0);
        int step = storeShortCut_.Count < 4 ? 44 : 36;
        int top = VIEW_Y + (ViewHeight - 39 - storeShortCut_.Count * step) / 2;
        for (int i = 0; i < storeShortCut_.Count; i++)
        {
            var one = storeShortCut_[i];
            int x = Graph.Easing(-size.Width, 0, SLIDE, Math.Clamp(one.Position - i, 0, SLIDE), 100), y = top + i * step;
            if (x <= -size.Width)
            {
                continue;
            }
            game.DrawSeb(g, x, y, RESGAME_SEB_SIDE_MENU_BASE);
            DrawShortCutIcon(g, one, x, y);
            view.AddTouch(g, GameView.ID_EXT_BUTTON, x, y, size.Width, size.Height, one.Key);
        }
    }

    private void DrawShortCutIcon(Graphics g, ShortCut one, int x, int y)
    {
        int[] save = apdat_.save_.ints;
        if (one.Type == SHOP)
        {
            var store = shortCutInfo_ ?? Player.GetMainShopInfo();
            Player.DrawStoreIcon(g, store, x + 2, y + 7);
            if (store.clerk_.IsEmpty() || store.menu_.IsEmpty() || SubForm.HasDifficultMenu(store))
            {
                apdat_.resWindow_.DrawSeb(g, x + 3, y - 6, RESWINDOW_SEB_CAUTION);
            }
            else if (apdat_.bowlList_.Any(bowl => bowl.find_ != 1 && bowl.new_ == 0))
            {
                apdat_.resCom_.DrawSeb(g, x + 1, y, RESCOM_SEB_NEW);
            }
            return;
        }
        apdat_.resGame_.DrawSeb(g, x + 2, y + 5, RESGAME_SEB_SIDE_MENU_ICON, one.Type);
        bool hint = one.Type switch
        {
            MENU => save[AppData.SAVEI_COCO_TOUCH_ENABLE_00] != 0 && save[AppData.SAVEI_COCO_TOUCH_00] == 0,
            SOUP => save[AppData.SAVEI_COCO_TOUCH_SOUP_OUT] == 0,
            ANALYSIS => save[AppData.SAVEI_COCO_TOUCH_ANALYSIS] == 0,
            _ => false,
        };
        if (hint)
        {
            apdat_.resCom_.DrawSeb(g, x + 26, y + 15, RESCOM_SEB_COCO_TOUCH, 1);
        }
        if (one.Type == SOUP && IsBlinkOn)
        {
            apdat_.resCom_.DrawSeb(g, x + 1, y - 7, RESCOM_SEB_SOUP_OUT);
        }
        else if (one.Type == ANALYSIS && IsBlinkOn && shortCutInfo_?.IsAnalysMax() == true)
        {
            apdat_.DrawMiniCasket(g, x + 1, y - 4, 2);
        }
        SubForm.DrawNew(g, x + 1, y, one.Type == STAFF && Array.Exists(apdat_.clerkCreateList_, clerk => clerk.find_ == 0 && clerk.new_ == 0));
    }

    /// <summary>How far the column reaches into the view now.</summary>
    private int GetStoreShortCutX() => !IsEnableStoreShortCut() || storeShortCut_.Count == 0 ? 0
        : Graph.Easing(0, apdat_.resGame_.seb[RESGAME_SEB_SIDE_MENU_BASE].GetBRect(0).Width, SLIDE, Math.Clamp(storeShortCut_[0].Position, 0, SLIDE), 100);
}
