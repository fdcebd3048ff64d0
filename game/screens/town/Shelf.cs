namespace form;

/// <summary>The shelf below the town, with four boxes that tell how the day goes in the shop that is looked at. A click opens its sales.</summary>
internal sealed class Shelf
{
    private const int BOX_HEIGHT = 19, GAP = 3;

    /// <summary>Narrower boxes have no word.</summary>
    private const int WORD_WIDTH = 90;

    /// <summary>The guests are counted anew after so many repaints.</summary>
    private const int COUNT_FRAMES = 8;

    /// <summary>The last box while something is built.</summary>
    private const int ROOM = 3;

    private static readonly (Icon Icon, string Name)[] boxes_ = [(Icon.People, "お客"), (Icon.Bowl, "杯数"), (Icon.Star, "評判"), (Icon.Clock, "行列")],
        buildBoxes_ = [(Icon.Heart, "人気"), (Icon.Star, "カリスマ"), (Icon.Seat, "席"), (Icon.Toolbox, "空きマス")];

    private static readonly string[] tips_ = ["いま店にいるお客さん", "今月売れた杯数", "今月の点数の平均", "外で待つお客さん"];

    private readonly Written<int> rating_ = new(tenths => tenths == 0 ? "-" : $"{tenths / 10}.{tenths % 10}");
    private int inside_, queue_, seats_, free_, frame_;
    private (int Popular, int Charisma) before_;
    private StoreInfo? shop_;

    /// <summary>What it takes of the view above the keys.</summary>
    public static int Height => Desk.IsWide ? Desk.KEYS_HEIGHT : 27;

    /// <param name="store">Null over open ground, and while another street is chosen: the player goes on reading about the last shop.</param>
    /// <param name="builds">What building changes is told instead.</param>
    /// <param name="opens">A click opens the sales.</param>
    public void Draw(Graphics g, StoreInfo? store, int width, int bottom, bool builds, bool opens)
    {
        var shelf = new Area(null, g, 0, bottom - Height, width, Height).Plank();
        store ??= shop_?.map_?.stores_.Contains(shop_) == true ? shop_ : AppData.GetInstance().player_.GetMainShopInfo();
        if (store == null)
        {
            return;
        }
        if (frame_++ % COUNT_FRAMES == 0 || store != shop_)
        {
            Count(store);
        }
        if (!builds || store != shop_)
        {
            shop_ = store;
            before_ = (store.GetStoreParam(StoreInfo.STORE_PARAM_POPULAR), store.GetStoreParam(StoreInfo.STORE_PARAM_CHARISMA));
        }
        var oneOfSeveral = store.Map.stores_.Size() > 1 ? store : null;
        int edge = Desk.IsWide ? 5 : GAP, size = (width - 2 * edge + GAP) / boxes_.Length - GAP;
        for (int i = 0; i < boxes_.Length; i++)
        {
            var box = shelf.At(edge + (size + GAP) * i, Desk.IsWide ? 5 : 4, size, BOX_HEIGHT);
            var marked = i == 0 ? oneOfSeveral : null;
            if (builds)
            {
                var (value, before) = BuildFigure(store, i);
                DrawBox(box, buildBoxes_[i], i == ROOM && !AppData.GetInstance().frmGame_.MarksRoom ? "−" : Area.Figure(value), value - before, marked);
                continue;
            }
            DrawBox(box, boxes_[i], i switch { 0 => Area.Figure(inside_), 1 => Area.Figure(store.monthlyGuestNum_), 2 => rating_.Of(store.GetRating()), _ => Area.Figure(queue_) }, 0, marked);
            if (opens)
            {
                GameView.GetInstance().AddTouch(
                    g, GameView.ID_EXT_BUTTON, box.X, box.Y, box.Width, box.Height, GameView.KEYID_3, TouchOption.Create().Margin(1, 1, 3, 3).Tip(tips_[i]));
            }
        }
    }

    /// <summary>A figure and what it was before anything was built.</summary>
    private (int Value, int Before) BuildFigure(StoreInfo store, int index) => index switch
    {
        0 => (store.GetStoreParam(StoreInfo.STORE_PARAM_POPULAR), before_.Popular),
        1 => (store.GetStoreParam(StoreInfo.STORE_PARAM_CHARISMA), before_.Charisma),
        2 => (seats_, seats_),
        _ => (free_, free_),
    };

    /// <param name="marked">Its mark tells whose figures these are; null where that is plain.</param>
    private static void DrawBox(Area box, (Icon Icon, string Name) kind, string value, int gain, StoreInfo? marked)
    {
        box.Plate(Palette.Cedar[0], Palette.Cream[4]);
        if (marked != null)
        {
            AppData.GetInstance().player_.DrawStoreIcon(box.G, marked, box.X + 1, box.Y + 1);
        }
        else
        {
            box.At(3, 3, 14, 13).Icon(kind.Icon);
        }
        var words = box.Inset(marked != null ? 24 : 19, 0, 6, 0);
        string more = gain > 0 ? Area.Gain(gain) : "";
        // A long word leaves its place to what is gained.
        if (box.Width >= WORD_WIDTH && (gain <= 0
            || Letters.Words.StringWidth(MyFormBase.LT(kind.Name)) + Letters.Figures.StringWidth(value) + Letters.Bold.StringWidth(more) + 6 <= words.Width))
        {
            words.Text(kind.Name, color: Palette.Sumi[1]);
        }
        else
        {
            box.Tip(kind.Name);
        }
        if (gain > 0)
        {
            words.Text(more, Graphics.ANCHOR_RIGHT, Palette.Leaf[1], Letters.Bold);
            words = words.Inset(0, 0, Letters.Bold.StringWidth(more) + 3, 0);
        }
        words.Text(value, Graphics.ANCHOR_RIGHT, letters: Letters.Figures);
    }

    private void Count(StoreInfo store)
    {
        var crowd = store.IsEnemyStore() ? store.Rival.crowd_ : null;
        (inside_, queue_, seats_, free_) = (crowd?.Seated ?? 0, crowd?.Outside ?? 0, 0, 0);
        foreach (var chip in store.chairChips_)
        {
            seats_ += chip.Interior.Chairs.Size();
        }
        if (AppData.GetInstance().player_.GetCurrentMap() is ShopMap map)
        {
            // Where something stands, another may take its place. What lies in another shop isn't this one's room.
            foreach (ShopChip chip in map.buildOkPos_)
            {
                free_ += chip.IsVacant && (chip.store_ == null || chip.store_.info_ == store) ? 1 : 0;
            }
        }
        foreach (var human in AppData.GetInstance().humans_[AppData.HUMAN_CUSTOMER])
        {
            if (human is HumanCustomer guest && guest.storeID_ == store.id_ && guest.map_ == store.map_)
            {
                inside_ += guest.inShopFlag_ == 0 ? 1 : 0;
                queue_ += guest.GetFirstScriptID() == HumanCustomer.SCR_STORE_VISIT_QUEUE_WAIT ? 1 : 0;
            }
        }
    }
}
