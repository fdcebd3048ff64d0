namespace form;

/// <summary>The table: the team at the left, those who judge at the right, the bowl between them.</summary>
internal sealed partial class EntryScreen
{
    private const int CURTAIN = 206, CURTAIN_HEIGHT = 88, TABLE = 56, EDGE = EntryPictures.EDGE;

    /// <summary>Ticks in which a new bowl comes in, and between two faces that change over it.</summary>
    private const int ARRIVAL = 8, NEXT_FACE = 2;

    /// <summary>The bowl is drawn by itself and then enlarged, in percent.</summary>
    private const int PORTRAIT_WIDTH = 120, PORTRAIT_HEIGHT = 110, ENLARGED = 167, ENLARGED_UPRIGHT = 133;

    private readonly int[] values_ = new int[RamenRecipe.PARAM_LIST.Length], wishes_ = new int[RamenRecipe.PARAM_LIST.Length];
    private EntryPictures? pictures_;
    private Seat[] seats_ = [];
    private int sinceChange_, scale_ = 1;

    /// <summary>Where the press was that has led here, or back here.</summary>
    private (int X, int Y) ledBy_;

    private void HangPortrait() => Form.offScreen_ = Offscreen.CreateOffscreen(DrawPortrait, null, SizePortrait, 0, 1);

    private static void SizePortrait(out int width, out int height, out Image.Format format, out Image.Filter filter) =>
        (width, height, format, filter) = (PORTRAIT_WIDTH, PORTRAIT_HEIGHT, Image.Format.ARGB32, Image.Filter.Point);

    private bool DrawPortrait(Graphics g, Offscreen portrait)
    {
        bowl_?.Draw(g, PORTRAIT_WIDTH / 2, PORTRAIT_HEIGHT - 2, null, false);
        return true;
    }

    private void SeatGuests(bool isNewBowl)
    {
        var faces = seats_.Select(seat => seat.Face).ToArray();
        seats_ = [.. Entry.Guests.Select((guest, i) => Seat.Of(guest, Entry, bowl_!, Lib.CheckLength(faces, i) ? faces[i] : Customer.HEAD_NORMAL))];
        (sinceChange_, ledBy_) = (isNewBowl ? 0 : ARRIVAL, GameView.GetInstance().LastTouch);
    }

    private void DrawTable(Area scene)
    {
        var g = scene.G;
        int table = scene.Height - TABLE - EDGE, middle = scene.Width / 2, curtain = Math.Min(CURTAIN, (scene.Width - 228) / 2);
        pictures_!.DrawSky(scene.Top(table));
        var (left, right) = (scene.At(14, table - 130, curtain, CURTAIN_HEIGHT), scene.At(scene.Width - 14 - curtain, table - 130, curtain, CURTAIN_HEIGHT));
        EntryPictures.DrawCurtain(left, Palette.Indigo);
        EntryPictures.DrawCurtain(right, Palette.Shu);
        DrawSigns(left, right);
        DrawTeamAt(left, table);
        DrawGuestsAt(right, table);
        EntryPictures.DrawWood(scene.At(0, table, scene.Width, TABLE + EDGE));
        for (int i = 0; i < seats_.Length; i++)
        {
            pictures_!.DrawSeb(g, SeatX(right, i), table + 10, RESENTRY_MAT);
        }
        int board = Math.Min(168, left.Width - 8);
        DrawIngredients(scene.At(left.X - scene.X + (left.Width - board) / 2, table + 12, board, 30));
        DrawBowlAt(g, scene.X + middle, scene.Y + table + 42);
        scene.At(middle - 88, 6, 176, 26).Heading(Entry.Name);
    }

    private void DrawSigns(Area left, Area right)
    {
        pictures_!.DrawSeb(left.G, left.X + left.Width / 2, left.Y + 34, RESENTRY_MARK);
        var (first, count) = Entry.Sign;
        for (int letter = 0; letter < count; letter++)
        {
            pictures_.DrawSeb(right.G, right.X + right.Width * (2 * letter + 1) / (2 * count), right.Y + 28, RESENTRY_LETTER, first + letter);
        }
    }

    private void DrawTeamAt(Area curtain, int table)
    {
        int count = team_.Count(helper => helper.Clerk != null), step = Math.Min(56, (curtain.Width - 30) / Math.Max(count, 1));
        for (int i = 0; i < count; i++)
        {
            var clerk = team_[i].Clerk!;
            int x = curtain.X + curtain.Width / 2 + step * (2 * i + 1 - count) / 2;
            pictures_!.DrawDoll(curtain.G, x, table + 4, clerk.imgHead_, team_[i].IsLost ? Customer.HEAD_WOW : Customer.HEAD_SMILE, RESENTRY_UNIFORM + clerk.imgBody_);
        }
        if (advice_ != "")
        {
            // The first of the team says it.
            DrawAdvice(curtain.Inset(6, 55, 6, 5), (curtain.Width + step * (1 - count)) / 2 - 6);
        }
    }

    private void DrawAdvice(Area place, int speaker = -1) => place.Balloon(speaker).CentredLines(advice_, letters: Letters.Bold, space: 1);

    private int SeatX(Area curtain, int seat) => curtain.X + curtain.Width * (2 * seat + 1) / (2 * Math.Max(seats_.Length, 4));

    private void DrawGuestsAt(Area curtain, int table)
    {
        for (int i = 0; i < seats_.Length; i++)
        {
            var seat = seats_[i];
            int x = SeatX(curtain, i), face = sinceChange_ >= ARRIVAL + NEXT_FACE * i ? seat.Face : seat.OldFace;
            pictures_!.DrawDoll(curtain.G, x, table + 6, seat.Guest.imgHead_, face == Customer.HEAD_WOW ? Customer.HEAD_SMILE : face, RESENTRY_BODY + seat.Guest.imgBody_);
            int likes = pictures_.DrawLikes(curtain.G, x, curtain.Y + 58, seat.Soup, seat.Noodles, seat.IsSpecial, curtain.Width / seats_.Length);
            if (face == Customer.HEAD_WOW)
            {
                new Area(null, curtain.G, x + 8, likes - 9, 14, 14).Icon(Icon.Heart);
            }
            if (face == Customer.HEAD_SLEEP)
            {
                pictures_!.DrawSeb(curtain.G, x + 10, curtain.Y + 78, RESENTRY_ZZZ, Form.loopCounter_ % 30);
            }
        }
    }

    /// <summary>What the bowl is made of lies on a board before the team.</summary>
    private void DrawIngredients(Area board)
    {
        Lib.FillCut(board.G, board.X, board.Y, board.Width, board.Height, 2, Palette.Cedar[0]);
        board.Inset(1).Plate(Palette.Cedar[1], Palette.Cedar[1]);
        var top = board.Inset(1, 1, 1, 5);
        top.Fill(Palette.Hinoki[2]);
        top.Top(1).Fill(Palette.Hinoki[4]);
        pictures_!.DrawSeb(board.G, board.X + 8, board.Y + 7, RESENTRY_SOUP, 2 * bowl_!.soup_.GetFeatureIndex() + 1);
        pictures_!.DrawSeb(board.G, board.X + 28, board.Y + 7, RESENTRY_NOODLES, 2 * (5 * bowl_.noodles_.shapeType_ + bowl_.noodles_.thickType_) + 1);
        for (int i = 0, x = 58; i < bowl_.topping_.Size() && x < board.Width - 12; i++, x += 24)
        {
            bowl_.topping_.Get(i).GetMaterial().DrawIcon(board.G, board.X + x - 10, board.Y + 1);
        }
    }

    private void DrawBowlAt(Graphics g, int x, int y)
    {
        int away = Math.Max(ARRIVAL - sinceChange_, 0), slide = away * away * 4;
        pictures_!.DrawSeb(g, x - slide, y, RESENTRY_SHADE);
        int size = IsWide ? ENLARGED : ENLARGED_UPRIGHT, width = PORTRAIT_WIDTH * size / 100, height = PORTRAIT_HEIGHT * size / 100;
        g.DrawScaledImage(Form.offScreen_!.Image, x - slide - width / 2, y + 8 - height, width, height, 0, 0, PORTRAIT_WIDTH, PORTRAIT_HEIGHT);
        if (bowl_!.mainType_ != Bowl.TYPE_HIYASHI)
        {
            pictures_!.DrawSeb(g, x - slide, y - size / 2, RESENTRY_STEAM, Form.loopCounter_);
        }
    }

    /// <summary>Somebody at the table.</summary>
    /// <param name="Soup">The picture of the soup that he loves; the same for noodles.</param>
    private readonly record struct Seat(Customer Guest, bool IsSpecial, int Face, int OldFace, int Soup, int Noodles)
    {
        public static Seat Of(EventGuest guest, EventEntry entry, RamenRecipe bowl, int oldFace)
        {
            int soup = entry.GetLike(guest.Guest, Customer.RAMEN_S_TYPE);
            int thick = entry.GetLike(guest.Guest, Customer.RAMEN_N_THICK), shape = entry.GetLike(guest.Guest, Customer.RAMEN_N_SHAPE);
            bool hasSoup = bowl.soup_.GetFeatureIndex() == soup, hasNoodles = (bowl.noodles_.thickType_, bowl.noodles_.shapeType_) == (thick, shape);
            return new(guest.Guest, guest.IsSpecial, entry.GetFace(guest.Guest, bowl), oldFace, 2 * soup + (hasSoup ? 1 : 0), 2 * (5 * shape + thick) + (hasNoodles ? 1 : 0));
        }
    }
}
