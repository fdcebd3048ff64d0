namespace form;

/// <summary>The friends' street from the front, and everybody who lives in it.</summary>
internal sealed class FriendPictures : IDisposable
{
    /// <summary>A place of the street with the wall below it, and how many looks shops have.</summary>
    public const int WIDE = 78, HIGH = 138, LOOKS = 8;

    /// <summary>Places after which the landscape begins again.</summary>
    private const int PLACES = 5;

    private const int ROOF = 14, PLATE = ROOF + 92, PLATE_HEIGHT = 24, BREATH = 12, COUNTER = 81;

    /// <summary>The pavement from a terrace's upper edge on, and how far beyond the street's ends one goes.</summary>
    private const int GROUND = ROOF + 87, BESIDE = 30;

    /// <summary>Where somebody stands behind his counter.</summary>
    private const int OWNER_X = 29, OWNER_Y = 78;

    private readonly ResourceManager street_ = new(), dolls_ = new();

    public FriendPictures()
    {
        street_.Load(1, AppData.RES_FRIEND, 0);
        dolls_.Load(1, AppData.RES_ENTRY, 0);
    }

    private static AppData Hub => AppData.GetInstance();

    public void Dispose()
    {
        street_.Dispose();
        dolls_.Dispose();
    }

    /// <summary>A piece of the street with nothing on it.</summary>
    /// <param name="row">0 lies below the sky, the others behind a hedge.</param>
    public void DrawGround(Graphics g, int x, int y, int column, int row)
    {
        int frame = 2 * PLACES * Hub.Season + (row == 0 ? 0 : PLACES) + (column % PLACES + PLACES) % PLACES;
        street_.DrawSeb(g, x, y, RESFRIEND_TERRACE, frame);
    }

    /// <summary>Whoever lives at a place: in his shop, before his cart, or nobody.</summary>
    public void DrawPlace(Area place, Neighbour who, int tick)
    {
        var (g, x, y) = (place.G, place.X, place.Y + ROOF);
        if (who.Info is not { } info)
        {
            street_.DrawSeb(g, x, y, RESFRIEND_PLOT, (Hub.Season == AppData.WINTER ? 2 : 0) + (place.Index % 3 == 0 ? 0 : 1));
        }
        else if (who.HasJustCome)
        {
            street_.DrawSeb(g, x, y, RESFRIEND_CART);
            DrawDoll(g, x + 58, y + 87, info, Customer.HEAD_SMILE, tick + place.Index);
        }
        else
        {
            DrawShop(place, who, info, tick);
        }
        DrawPlate(place.At(2, PLATE, 74, PLATE_HEIGHT), who);
    }

    /// <summary>A shop in the ranking. The first three have lanterns of their own, the player's has a flag.</summary>
    public void DrawRanked(Area place, Neighbour who, string rank, int number, bool isPlayer, int tick)
    {
        DrawShop(place, who, who.Info!, tick);
        var sign = place.At(2, ROOF - 12, 74, 14);
        int[] ramp = number switch { 1 => Palette.Amber, 2 => Palette.Steel, 3 => Palette.Cedar, _ => Palette.Hinoki };
        sign.Middle(Letters.Bold.StringWidth(rank) + 12, 14).Plate(ramp[0], isPlayer ? Palette.Shu[2] : ramp[3]).Centred(rank, isPlayer ? Palette.Cream[4] : null, Letters.Bold);
        DrawPlate(place.At(2, PLATE, 74, PLATE_HEIGHT), who);
    }

    private void DrawShop(Area place, Neighbour who, FriendInfo info, int tick)
    {
        var (g, x, y) = (place.G, place.X, place.Y + ROOF);
        street_.DrawSeb(g, x, y, RESFRIEND_HOUSE, 3 * who.Look + (int)who.Window);
        if (who.Window != Neighbour.Light.Shut)
        {
            bool isIn = who.Window == Neighbour.Light.On;
            g.ClipRect(x + 9, y + 22, 60, 44, true);
            DrawDoll(g, x + OWNER_X + (place.IsChosen ? 2 : 0), y + OWNER_Y, info, isIn ? Customer.HEAD_SMILE : Customer.HEAD_SLEEP, tick + 7 * place.Index);
            g.PopClip();
            if (who.Favourite is { topping_: var toppings } && !toppings.IsEmpty())
            {
                toppings.Get(0).GetMaterial().DrawIcon(g, x + 47, y + 42);
            }
            street_.DrawSeb(g, x + 48, y + 55, RESFRIEND_BOWL, who.Look);
        }
        street_.DrawSeb(g, x, y, RESFRIEND_FRONT, 2 * who.Look + (who.Window == Neighbour.Light.Shut ? 1 : 0));
        new Area(null, g, x + 32, y + 4, 14, 14).Icon(who.Sign);
        if (who.Window == Neighbour.Light.On)
        {
            DrawLights(g, x, y, who.Look, tick);
        }
    }

    private void DrawLights(Graphics g, int x, int y, int look, int tick)
    {
        street_.DrawSeb(g, x + 72, y + 21 + (tick / 20 + look) % 2, RESFRIEND_LANTERN);
        street_.DrawSeb(g, x + 58, y + 48, RESFRIEND_STEAM, tick + 5 * look);
    }

    private static void DrawPlate(Area plate, Neighbour who)
    {
        plate.Plate(plate.IsChosen ? Palette.Amber[1] : Palette.Cedar[0], plate.IsChosen ? Palette.Amber[4] : plate.IsHovered ? Palette.Hinoki[4] : Palette.Cream[4]);
        var words = plate.Inset(4, 1, 2, 1);
        if (who.Rank != "")
        {
            words.Left(16, out words).Inset(-1, 2, 1, 2).Plate(Palette.Indigo[1], Palette.Indigo[2]).Centred(who.Rank, Palette.Cream[4], Letters.Bold);
            words = words.Inset(3, 0, 0, 0);
        }
        words.Top(13, out words).Text(who.Name, letters: Letters.Bold);
        words.Text(who.Line, color: Palette.Sumi[2], letters: Letters.Small);
    }

    public void DrawDoll(Graphics g, int x, int y, FriendInfo who, int face, int tick) => DrawDoll(g, x, y, who.avater_, face, tick);

    private void DrawDoll(Graphics g, int x, int y, int[] avatar, int face, int tick) => DrawDoll(g, x, y, avatar, face, tick, dolls_);

    /// <summary>Somebody 50 high with the feet there. Everybody breathes at a pace of his own.</summary>
    /// <param name="dolls">The pictures of <see cref="AppData.RES_ENTRY"/>.</param>
    public static void DrawDoll(Graphics g, int x, int y, int[] avatar, int face, int tick, ResourceManager dolls) => DrawDoll(g, x, y, avatar, face, tick, dolls, RESENTRY_HEAD, RESENTRY_BODY, 0);

    /// <summary>Strangers who walk along the street, to and fro on its terraces.</summary>
    public void DrawPassing(Area street, int[][] strangers, int tick)
    {
        street.Clip();
        int way = street.Width + 2 * BESIDE;
        for (int i = 0; i < strangers.Length; i++)
        {
            int gone = (tick / 2 + i * way * 3 / 7) % way, top = i % 2 * HIGH;
            DrawDoll(street.G, street.X - BESIDE + (i % 2 == 0 ? gone : way - gone), street.Y + top + GROUND - tick / 5 % 2, strangers[i], Customer.HEAD_SMILE, 0);
        }
        street.G.PopClip();
    }

    /// <summary>Somebody who has come with his cart and looks for neighbours.</summary>
    public void DrawCaller(Area scene, int[] stranger, int tick)
    {
        var g = scene.G;
        scene.Fill(Palette.Cedar[0]);
        scene = scene.Inset(1);
        scene.Clip();
        g.FillRect(scene.X, scene.Y, scene.Width, scene.Height, Palette.Indigo[4]);
        int top = scene.Y + scene.Height - GROUND - 5;
        for (int column = 0; column * WIDE < scene.Width; column++)
        {
            DrawGround(g, scene.X + column * WIDE, top, column, 0);
        }
        street_.DrawSeb(g, scene.X + 22, top + ROOF, RESFRIEND_CART);
        DrawDoll(g, scene.X + 116, top + GROUND - Math.Max(tick % 60 - 52, 0) % 4, stranger, Customer.HEAD_SMILE, tick);
        g.PopClip();
    }

    /// <param name="stand">Mascots are drawn for the town, where everybody is small: they stand on something so high.</param>
    public static void DrawDoll(Graphics g, int x, int y, int[] avatar, int face, int tick, ResourceManager set, int heads, int bodies, int stand)
    {
        var list = Hub.avatarList_;
        if (list.At(avatar[Avatar.TYPE_YURU]) is { } costume)
        {
            Lib.BeginDouble(g, x, y - stand);
            costume.Draw(g, 0, 0);
            Lib.EndScale(g);
        }
        else if (list.At(avatar[Avatar.TYPE_HEAD]) is { } head && list.At(avatar[Avatar.TYPE_BODY]) is { } body)
        {
            set.DrawSeb(g, x, y, bodies + body.imgBody_);
            set.DrawSeb(g, x, y - tick / BREATH % 2, heads + head.imgHead_, face);
        }
    }

    /// <summary>Somebody at home behind his counter, with the bowl that is chosen.</summary>
    public void DrawHome(Area scene, Neighbour who, RamenRecipe? bowl, Bowl[]? bowls, int tick)
    {
        var g = scene.G;
        scene.Fill(Palette.Hinoki[1]);
        scene = scene.Inset(1);
        scene.Clip();
        // In a low picture his hair still leaves room for what he says.
        int top = scene.Y + scene.Height - Math.Min(102, scene.Height + 9), counter = top + COUNTER;
        street_.DrawSeb(g, scene.X - 1, top - 1, RESFRIEND_HOME, who.Landscape);
        if (!who.HasComeForward)
        {
            scene.Top(counter - scene.Y).Clip();
            DrawDoll(g, scene.X + 40, top + 108, who.Info!.avater_, who.HasJustCome || who.Window == Neighbour.Light.On ? Customer.HEAD_SMILE : Customer.HEAD_SLEEP, tick, street_, RESFRIEND_HEAD, RESFRIEND_BODY, 24);
            g.PopClip();
        }
        bowl?.Draw(g, scene.X + 152, Math.Min(counter + 14, scene.Y + scene.Height - 7), bowls);
        g.PopClip();
    }
}
