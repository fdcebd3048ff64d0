namespace form;

/// <summary>The morning on which a region is won: everybody who ever ate here stands along the road that leads out of it.</summary>
internal sealed class EndingPicture : IDisposable
{
    /// <summary>Frames from the beginning: the curtain goes up and hangs still, until the wind comes.</summary>
    public const int HANGS_UP = 20, HANGS = 36, WIND = 70, BLOWS = 94;

    public const int MIDDLE = 206;

    private const int WIDTH = 864, HEIGHT = 360, HORIZON = 214, ROW_STEP = 33, PETALS = 40, WIND_FRAMES = 8, WIND_STEP = 4;

    /// <summary>The rows of guests, from the back to the front; the sheets are held up between the third and the fourth.</summary>
    private static readonly int[] rows_ = [226, 237, 249, 264, 279, 295];

    private const int SHEETS = 3;

    /// <summary>Who stands in front: the place, and the picture.</summary>
    private static readonly (int X, int Y, int Who)[] front_ =
        [(22, 350, 0), (60, 346, 1), (98, 342, 2), (392, 350, 3), (354, 346, 4), (316, 342, 5), (250, 348, 6)];

    /// <summary>The operator among them, who tells how the region went.</summary>
    private const int OPERATOR = 6;

    /// <summary>
    /// An upright view ends above the keys: the road lies higher there, and lower in a tall one, which has more sky. In a wide view the gate
    /// stands on it.
    /// </summary>
    private int up_, gate_;

    private readonly ResourceManager pictures_ = new();
    private readonly List<(Customer Guest, int X, int Y, int Row, bool IsRight)> crowd_ = [];

    private readonly JapanRegion[] opens_;

    /// <param name="opens">Where the road leads from here: the posts tell it.</param>
    public EndingPicture(JapanRegion[] opens)
    {
        opens_ = opens;
        pictures_.Load(1, AppData.RES_ENDING, 0);
        var region = AppData.GetInstance().player_.GetRegion();
        Customer[] guests = [.. region.GetAllEnableCustomer().OrderByDescending(guest => guest.IsRegular()).ThenByDescending(guest => guest.lv_)];
        if (guests.Length > 0)
        {
            Gather(guests);
        }
    }

    public void Dispose() => pictures_.Dispose();

    /// <param name="left">Where the picture's left edge is.</param>
    public void Draw(Area view, int left, int frame)
    {
        var g = view.G;
        int rise = Graph.Easing(0, 20, BLOWS - WIND, frame - WIND, 80);
        up_ = HEIGHT - view.Height;
        gate_ = surface.Desk.IsWide ? -up_ : 0;
        view.Top(Math.Max(-up_, 0)).Fill(Palette.Indigo[2]);
        if (view.Width > WIDTH)
        {
            // Beyond the picture's end the land goes on.
            Draw(g, RESENDING_SKY, view.Width - WIDTH, -up_);
            Draw(g, RESENDING_LAND, view.Width - WIDTH, -up_);
        }
        Draw(g, RESENDING_SKY, left, -up_);
        Draw(g, RESENDING_SUN, left + MIDDLE, 210 - rise - up_);
        Draw(g, RESENDING_LAND, left, -up_);
        DrawRows(g, left, frame, 0, SHEETS);
        Draw(g, RESENDING_GATE, left, gate_);
        DrawSigns(view, left);
        DrawCurtain(view, left, frame);
        bool isWide = surface.Desk.IsWide;
        Draw(g, RESENDING_SHEET, left + (isWide ? 40 : 90), 211 - up_);
        Draw(g, RESENDING_SHEET, left + (isWide ? 280 : 234), 211 - up_, 1);
        DrawRows(g, left, frame, SHEETS, rows_.Length);
        foreach (var (x, y, who) in front_)
        {
            if (who != OPERATOR || !Speaker.HasComeForward(Talk.TYPE_OPERATOR))
            {
                Draw(g, RESENDING_PEOPLE, left + x, y - up_ - (frame / 10 + who) % 2, who);
            }
        }
        Draw(g, RESENDING_CAT, left + 160, 348 - up_);
        Draw(g, RESENDING_SHADOW, left + 196, 350 - up_);
        FriendPictures.DrawDoll(g, left + 196, 350 - up_, AppData.GetInstance().player_.avatar_, 0, 0, pictures_, RESENDING_HEAD, RESENDING_BODY, 0);
        DrawPetals(view, frame);
    }

    /// <summary>Fills the rows on both sides of the road to the edges of the view, the best guests in front.</summary>
    private void Gather(Customer[] guests)
    {
        int width = surface.Desk.IsWide ? GameView.GetInstance().GetGameWidth() + 10 : 2 * MIDDLE;
        int next = 0;
        for (int row = rows_.Length - 1; row >= 0; row--)
        {
            int y = rows_[row], edge = (int)(5 + (y - HORIZON) * .8) + 9;
            for (int way = edge, place = 0; way < width - MIDDLE; way += ROW_STEP / 2, place++)
            {
                int wave = (place * 7 + row * 5) % 5 - 2;
                crowd_.Add((guests[next++ % guests.Length], MIDDLE + way, y + wave, row, true));
                if (way < MIDDLE + 10)
                {
                    crowd_.Add((guests[next++ % guests.Length], MIDDLE - way, y - wave, row, false));
                }
            }
        }
        crowd_.Reverse();
    }

    private void Draw(Graphics g, int animation, int x, int y, int frame = 0) => pictures_.DrawSeb(g, x, y, animation, frame);

    /// <summary>Now and then somebody jumps.</summary>
    private void DrawRows(Graphics g, int left, int frame, int from, int to)
    {
        for (int i = 0; i < crowd_.Count; i++)
        {
            var (guest, x, y, row, isRight) = crowd_[i];
            if (row >= from && row < to)
            {
                int beat = (frame + i * 37) % 160, jump = beat < 10 && frame > WIND ? Math.Min(beat, 10 - beat) : 0;
                guest.Draw(g, left + x, y - up_ - jump, isRight ? RESBODY_SEB_WALK_UP + 1 : RESBODY_SEB_WALK_UP + 2, 0, null);
            }
        }
    }

    /// <summary>It goes up folded, hangs still, and then the wind fills it.</summary>
    private void DrawCurtain(Area view, int left, int frame)
    {
        if (frame < HANGS_UP)
        {
            return;
        }
        int curtain = surface.Desk.IsWide ? RESENDING_CURTAIN : RESENDING_SMALL_CURTAIN;
        int x = surface.Desk.IsWide ? left + 34 : (view.Width - 198) / 2;
        int height = Graph.Easing(0, 180, HANGS - HANGS_UP, frame - HANGS_UP, 80);
        view.G.PushClip(0, gate_ + 17, view.Width, height);
        Draw(view.G, curtain, x, gate_ + 17, frame < WIND ? 0 : 1 + frame / WIND_STEP % WIND_FRAMES);
        view.G.PopClip();
    }

    /// <summary>An arrow of wood on each post; an upright view doesn't reach so far.</summary>
    private void DrawSigns(Area view, int left)
    {
        const int WIDTH = 54, HEIGHT = 17, TIP = HEIGHT / 2;
        for (int i = 0; i < Math.Min(opens_.Length, 2) && surface.Desk.IsWide; i++)
        {
            bool isLeft = i == 0;
            var sign = view.At(left + (isLeft ? 16 : 397 - WIDTH), gate_ + 158, WIDTH, HEIGHT);
            for (int x = 0; x <= TIP; x++)
            {
                var slice = sign.At(isLeft ? WIDTH + x - 1 : -x, x, 1, HEIGHT - 2 * x);
                slice.Fill(Palette.Cedar[0]);
                slice.Inset(0, 1, 0, 1).Fill(Palette.Hinoki[3]);
            }
            sign.Plate(Palette.Cedar[0], Palette.Hinoki[3]).At(isLeft ? WIDTH - 1 : 0, 1, 1, HEIGHT - 2).Fill(Palette.Hinoki[3]);
            sign.Centred(opens_[i].name_, Palette.Sumi[0], Letters.Bold);
        }
    }

    private void DrawPetals(Area view, int frame)
    {
        for (int i = 0; frame > WIND && i < PETALS; i++)
        {
            int x = (i * 97 + 2 * frame) % (view.Width + 20) - 10, y = (i * 61 + view.Height * 8 - frame) % (view.Height + 10);
            Draw(view.G, RESENDING_PETAL, x, Math.Abs(y), i % 5 == 0 ? 0 : 1 + i % 2);
        }
    }
}
