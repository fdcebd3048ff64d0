#nullable enable
namespace form;

/// <summary>The shelf below the town, with four boxes that tell how the day goes in the shop that is looked at. A click opens its sales.</summary>
internal sealed class Shelf
{
    private const int BOX_HEIGHT = 19, WIDE_BOX = 95, UPRIGHT_BOX = 57;

    /// <summary>The guests are counted anew after so many repaints.</summary>
    private const int COUNT_FRAMES = 8;

    private static readonly (Icon Icon, string Name)[] boxes_ = [(Icon.People, "お客"), (Icon.Bowl, "杯数"), (Icon.Star, "評判"), (Icon.Clock, "行列")];

    private readonly Written<int> rating_ = new(tenths => tenths == 0 ? "-" : $"{tenths / 10}.{tenths % 10}");
    private int inside_, queue_, frame_;

    /// <summary>What it takes of the view above the keys.</summary>
    public static int Height => Desk.IsWide ? Desk.KEYS_HEIGHT : 27;

    public void Draw(Graphics g, StoreInfo? store, int width, int bottom, bool opens)
    {
        var shelf = new Area(null, g, 0, bottom - Height, width, Height);
        shelf.Fill(Palette.Cedar[0]);
        shelf.Inset(0, 1, 0, 1).Fill(Palette.Cedar[2]);
        shelf.At(0, 1, width, 1).Fill(Palette.Cedar[3]);
        if (store == null)
        {
            return;
        }
        if (frame_++ % COUNT_FRAMES == 0)
        {
            Count(store);
        }
        int size = Desk.IsWide ? WIDE_BOX : UPRIGHT_BOX, edge = Desk.IsWide ? 5 : 3, step = (width - 2 * edge - size) / (boxes_.Length - 1);
        for (int i = 0; i < boxes_.Length; i++)
        {
            var box = shelf.At(edge + Math.Min(step, size + 3) * i, Desk.IsWide ? 5 : 4, size, BOX_HEIGHT);
            DrawBox(box, i, i switch { 0 => Area.Figure(inside_), 1 => Area.Figure(store.monthlyGuestNum_), 2 => rating_.Of(store.GetRating()), _ => Area.Figure(queue_) });
            if (opens)
            {
                GameView.GetInstance().AddTouch(
                    g, GameView.ID_EXT_BUTTON, box.X, box.Y, box.Width, box.Height, GameView.KEYID_3, TouchOption.Create().Margin(1, 1, 3, 3).Tip("販売記録"));
            }
        }
    }

    private static void DrawBox(Area box, int index, string value)
    {
        var (icon, name) = boxes_[index];
        box.Plate(Palette.Cedar[0], Palette.Cream[4]);
        box.At(3, 3, 14, 13).Icon(icon);
        var words = box.Inset(19, 0, 6, 0);
        if (Desk.IsWide)
        {
            words.Text(name, color: Palette.Sumi[1]);
        }
        words.Text(value, Graphics.ANCHOR_RIGHT, letters: Letters.Figures);
    }

    private void Count(StoreInfo store)
    {
        (inside_, queue_) = (0, 0);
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
