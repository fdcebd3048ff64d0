namespace form;

/// <summary>
/// What is seen in the kitchen: the guests' room, the ledge that people look over, and the counter. Things are placed as on a picture of
/// 400 by 360; a narrow view shows it at two thirds, its parts moved together.
/// </summary>
internal sealed class KitchenStage : IDisposable
{
    public const int LEDGE = 104, LEDGE_HEIGHT = 18, BOWL_X = 46, BOWL_Y = 134, WINDOW_X = 54, WINDOW_Y = 14;

    /// <summary>The height of the picture in an upright view.</summary>
    public const int UPRIGHT = 174;

    /// <summary>Where the great bowl stands on its table, from its upper left corner.</summary>
    private const int BOWL_FOOT_X = 150, BOWL_FOOT_Y = 212;

    private const int MIDDLE = 200, FULL = 380, PLANK = 20, SEAM = 9, TALL = 360;

    /// <summary>How far everything is moved up in an upright view, and what stands on the counter still more.</summary>
    private const int ROOM_UP = 41, TABLE_UP = 64;

    private float scaleBefore_;
    private int left_, width_, height_;

    public KitchenStage() => Pictures.Load(1, AppData.RES_KITCHEN, 0);

    public ResourceManager Pictures { get; } = new();

    /// <summary>Two thirds in a narrow view, so that the dots of the pictures stay even.</summary>
    private float Ratio => width_ < FULL ? 2f / 3 : 1;

    public Graphics G { get; private set; } = null!;

    /// <summary>The left and right edges of what is seen, on the picture.</summary>
    public int Left => -left_;

    public int Right => (int)(width_ / Ratio) - left_;

    /// <summary>How far the table's things are moved down.</summary>
    public int TableShift { get; private set; }

    private int RoomShift => surface.Desk.IsWide ? 0 : -ROOM_UP;

    /// <summary>Measures the view.</summary>
    /// <param name="up">How far the table's things have to move up in an upright view.</param>
    public void Measure(Area view, int up = TABLE_UP)
    {
        G = view.G;
        bool wide = surface.Desk.IsWide;
        (width_, height_) = (wide ? view.Width - surface.Desk.WIDTH - 2 : view.Width, wide ? view.Height : UPRIGHT);
        left_ = (int)(width_ / Ratio / 2) - MIDDLE;
        TableShift = wide ? (int)((height_ / Ratio - TALL) / 2) : -up;
    }

    /// <summary>What follows is drawn as on the picture, until <see cref="Leave"/>.</summary>
    /// <param name="table">On the counter, not in the room.</param>
    public void Enter(bool table)
    {
        G.PushClip(0, 0, width_, height_);
        scaleBefore_ = G.GetScale();
        G.Scale(scaleBefore_ * Ratio);
        G.PushOrigin(left_, table ? TableShift : RoomShift, false);
    }

    /// <summary>The same in a place of its own, in whose middle the bowl stands whole, at half its size if there is room.</summary>
    /// <param name="rise">How far something stands out above its rim.</param>
    public void EnterSmall(Area place, int rise = 0)
    {
        G = place.G;
        place.Clip();
        scaleBefore_ = G.GetScale();
        float ratio = Math.Min((float)place.Height / (rise + BOWL_FOOT_Y + 2), 0.5f);
        G.Scale(scaleBefore_ * ratio);
        G.PushOrigin((place.X + place.Width / 2) / ratio - BOWL_X - BOWL_FOOT_X, (place.Y + place.Height) / ratio - BOWL_Y - BOWL_FOOT_Y, false);
    }

    public void Leave()
    {
        G.PopOrigin();
        G.Scale(scaleBefore_);
        G.PopClip();
    }

    /// <summary>Where a place of the picture is in the view.</summary>
    public (int X, int Y) ToView(int x, int y, bool table) => ((int)((x + left_) * Ratio), (int)((y + (table ? TableShift : RoomShift)) * Ratio));

    /// <summary>The place of somebody who stands at a side, so that a narrow view doesn't cut him off.</summary>
    public int Inside(int x) => Math.Clamp(x, Left + 32, Right - 32);

    /// <summary>The other way round, for things on the counter.</summary>
    public (int X, int Y) FromView(int x, int y) => ((int)(x / Ratio) - left_, (int)(y / Ratio) - TableShift);

    public bool Contains(int x, int y) => x >= 0 && y >= 0 && x < width_ && y < height_;

    public void Draw(int seb, int x = 0, int y = 0, int frame = 0) => Pictures.DrawSeb(G, x, y, seb, frame);

    /// <summary>The planks of the guests' room.</summary>
    public void DrawRoom(int ledge = LEDGE, params ReadOnlySpan<int> lanterns)
    {
        int width = Right - Left;
        G.FillRect(Left, 0, width, ledge, Palette.Cedar[1]);
        for (int x = (Left - SEAM) / PLANK * PLANK + SEAM - PLANK; x < Right; x += PLANK)
        {
            G.FillRect(x, 0, 1, ledge, Palette.Cedar[0]);
        }
        foreach (int x in lanterns)
        {
            Draw(RESKITCHEN_LANTERN, x);
        }
        G.FillRect(Left, 0, width, 7, Palette.Cedar[2]);
        G.FillRect(Left, 0, width, 1, Palette.Cedar[3]);
        G.FillRect(Left, 6, width, 1, Palette.Cedar[0]);
    }

    /// <summary>The ledge that people look over.</summary>
    public void DrawLedge(int y = LEDGE)
    {
        ReadOnlySpan<(int Top, int Height, int Color)> boards =
        [
            (0, 18, Palette.Cedar[2]), (0, 1, Palette.Cedar[0]), (1, 5, Palette.Hinoki[4]), (5, 1, Palette.Hinoki[2]), (6, 1, Palette.Cedar[3]), (15, 2, Palette.Cedar[1]),
            (17, 1, Palette.Cedar[0]),
        ];
        foreach (var (top, height, color) in boards)
        {
            G.FillRect(Left, y + top, Right - Left, height, color);
        }
    }

    /// <summary>Where the counter begins below the ledge, for what is drawn on it.</summary>
    public int CounterTop => LEDGE + LEDGE_HEIGHT + RoomShift - TableShift;

    public int CounterBottom => (int)(height_ / Ratio) - TableShift + 1;

    /// <summary>The counter's boards from the ledge on, the nearer the wider.</summary>
    public void DrawCounter()
    {
        int top = CounterTop, bottom = CounterBottom;
        G.FillRect(Left, top, Right - Left, bottom - top, Palette.Hinoki[3]);
        for (int y = top, board = 26, i = 0; y < bottom; y += board, board += 8)
        {
            G.FillRect(Left, y, Right - Left, 1, Palette.Hinoki[2]);
            G.FillRect(Left, y + 1, Right - Left, 1, Palette.Hinoki[4]);
            for (int grain = 0; grain < 4; grain++, i++)
            {
                int x = Left + i * 137 % Math.Max(Right - Left, 1);
                G.FillRect(x, y + 6 + i * 7 % (board - 10), 18 + i * 11 % 40, 1, Palette.Hinoki[2]);
            }
        }
    }

    /// <summary>Somebody behind the ledge, who breathes and blinks.</summary>
    /// <param name="face">One of the faces of <see cref="Customer"/>.</param>
    public void DrawPerson(int x, int foot, int head, int body, int face, int frame)
    {
        int breath = (frame + x) / 12 % 2;
        bool blinks = face == Customer.HEAD_NORMAL && (frame + 5 * x) % 72 < 3;
        var people = AppData.GetInstance().resGuests_;
        people.DrawSeb(G, x, foot, body);
        people.DrawSeb(G, x, foot - breath, RESGUESTS_HEAD + head, blinks ? Customer.HEAD_SLEEP : face);
    }

    public void DrawGuest(Customer guest, int x, int foot, int face, int frame) => DrawPerson(x, foot, guest.imgHead_, RESGUESTS_BODY + guest.imgBody_, face, frame);

    public void DrawClerk(int x, int foot, int face, int frame)
    {
        var clerk = Clerk;
        DrawPerson(x, foot, clerk?.imgHead_ ?? 0, RESGUESTS_UNIFORM + (clerk?.imgBody_ ?? 0), face, frame);
    }

    /// <summary>The player's first clerk helps in the kitchen.</summary>
    public static Clerk? Clerk
    {
        get
        {
            foreach (var human in AppData.GetInstance().player_.GetMainShopInfo().clerk_)
            {
                if (human.clerk_ != null)
                {
                    return human.clerk_;
                }
            }
            return null;
        }
    }

    public void DrawHands(int x, int apart = 17)
    {
        Draw(RESKITCHEN_HAND, x - apart, LEDGE);
        Draw(RESKITCHEN_HAND, x + apart, LEDGE);
    }

    public void DrawSteam(int x, int y, int frame, int phase) => Draw(RESKITCHEN_STEAM, x, y, (frame / 3 + phase) % 8);

    /// <summary>A thread between things that get on well; it hangs through.</summary>
    /// <param name="sag">How far.</param>
    public void DrawThread(int x, int y, int toX, int toY, int sag)
    {
        int steps = Math.Max(Math.Max(Math.Abs(toX - x), Math.Abs(toY - y)), 1);
        for (int pass = 0; pass < 2; pass++)
        {
            for (int i = 0; i <= steps; i++)
            {
                int px = x + (toX - x) * i / steps, py = y + (toY - y) * i / steps + sag * 4 * i * (steps - i) / (steps * steps);
                G.FillRect(px - 2 + pass, py - 2 + pass, 4 - 2 * pass, 4 - 2 * pass, Palette.Shu[pass == 0 ? 0 : 2]);
            }
        }
    }

    /// <summary>What the clerk says: above his head, or upright at his left, where there is room.</summary>
    public void DrawSpeech(int clerkX, string words, string? second = null)
    {
        var (x, y) = ToView(clerkX, 36, false);
        if (surface.Desk.IsWide)
        {
            DrawWords(G, x, y, words, second, limit: width_);
            return;
        }
        int width = Math.Max(Letters.Words.StringWidth(words), second == null ? 0 : Letters.Bold.StringWidth(second)) + 11;
        DrawWords(G, x - 26 - width / 2, 31, words, second, limit: x - 20, isAside: true);
    }

    /// <summary>Words of somebody, above his head. Places are those of the view.</summary>
    /// <param name="second">A line more, in bold.</param>
    /// <param name="isAside">He stands at their right.</param>
    public static void DrawWords(Graphics g, int headX, int bottom, string words, string? second = null, Icon? icon = null, int limit = int.MaxValue, bool isAside = false)
    {
        int textWidth = Math.Max(Letters.Words.StringWidth(words), second == null ? 0 : Letters.Bold.StringWidth(second)), shift = icon == null ? 0 : 15;
        int width = textWidth + shift + 11, height = second == null ? 17 : 28, x = Math.Clamp(headX - width / 2, 3, Math.Max(limit - width - 3, 3));
        var balloon = new Area(null, g, x, Math.Max(bottom - height, 2), width, height);
        balloon.Plate(Palette.Indigo[1], Palette.Cream[4]);
        int tail = Math.Clamp(headX - x, 6, width - 6);
        for (int row = 0; row < 4; row++)
        {
            var (line, inside) = isAside
                ? (balloon.At(width - 1 + row, height / 2 - 3 + row, 1, 7 - 2 * row), balloon.At(width - 1 + row, height / 2 - 2 + row, 1, 5 - 2 * row))
                : (balloon.At(tail - 3 + row, height - 1 + row, 7 - 2 * row, 1), balloon.At(tail - 2 + row, height - 1 + row, 5 - 2 * row, 1));
            line.Fill(Palette.Indigo[1]);
            inside.Fill(Palette.Cream[4]);
        }
        if (icon is { } picture)
        {
            balloon.At(4, 2, 12, 12).Icon(picture);
        }
        var lines = balloon.Inset(5 + shift, 2, 3, 2);
        lines.Top(13).Text(words);
        if (second != null)
        {
            lines.Bottom(12).Text(second, letters: Letters.Bold);
        }
    }

    public void Dispose() => Pictures.Dispose();
}
