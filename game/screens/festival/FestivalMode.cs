namespace form;

/// <summary>
/// The player watches his shop and a festival side by side. Between them stands a sliding door: behind it the festival can fill the view, or
/// wait as a tag until he looks again.
/// </summary>
internal sealed class FestivalMode(GameForm town) : WatchMode(town)
{
    /// <summary>How the door can stand.</summary>
    public const int BOTH = 0, FESTIVAL = 1, SHOP = 2;

    private const int WAYS = 3;

    private const int TOP = 25, DOOR = 8, TABLE = 40, FIGURES = 29;

    /// <summary>The shop keeps that much of an upright view between cloth and door; of the ground the lower edge is left out then, unless the view is high.</summary>
    private const int UPRIGHT_SHOP = 102, CUT = 44, UPRIGHT_TOP = 45;

    /// <summary>Frames in which the door slides.</summary>
    private const int SLIDE = 20;

    private const int TURN_DOOR = GameView.VALUE_1;

    /// <summary>How the door stood when the player looked last.</summary>
    private static int way_;

    private readonly Fes festival_ = Player.fes_!;
    private FestivalPictures? pictures_;
    private FestivalScene? scene_;
    private FestivalPanel panel_ = null!;
    private int since_;

    public override bool HidesKeys => Desk.IsWide && way_ != SHOP;

    public override bool CoversTown => way_ == FESTIVAL;

    /// <summary>Shop and festival share one sky while both can be seen.</summary>
    public override int? Light => way_ == SHOP ? null : scene_?.Light ?? Graphics.WHITE;

    public override (int Right, int Bottom) Takes => Part;

    /// <summary>What a festival takes of the view at its right and lower edge, as soon as the player looks at it again.</summary>
    public static (int Right, int Bottom) Part => way_ == SHOP ? default : Desk.IsWide ? (PanelWidth, TABLE) : (0, UprightHeight);

    /// <summary>How the door stands. Whoever plays a scene in town has the whole view for it, and leaves the door as it was.</summary>
    public static int Door
    {
        get => way_;
        set
        {
            way_ = value;
            if (Player.fes_ != null)
            {
                Hub.frmGame_.LookAgain();
            }
        }
    }

    /// <summary>Something is to be seen in town: a festival that fills the view gives half of it back.</summary>
    public static void MakeRoom() => way_ = way_ == FESTIVAL ? BOTH : way_;

    private static GameView View => GameView.GetInstance();

    private static int PanelWidth => Math.Min(FestivalPictures.WIDTH + DOOR, View.WholeWidth * 27 / 40);

    private static int UprightHeight => View.WholeHeight - Shelf.Height - UPRIGHT_TOP - UPRIGHT_SHOP;

    public override void Begin()
    {
        pictures_ = new();
        scene_ = new(festival_, pictures_);
        panel_ = new(festival_);
        scene_.Step();
        // One that has begun earlier is there at once, also behind the windows that open first in a loaded game.
        since_ = festival_.processStep_ == Fes.PRO_READY ? 0 : SLIDE;
    }

    public override void End() => pictures_?.Dispose();

    public override void Update()
    {
        if (Player.fes_ != festival_)
        {
            Town.ChangeState(GameForm.STATE_MAIN);
            return;
        }
        if (++since_ == SLIDE)
        {
            Hub.StartFirst(FixEvent.EV_FES_FIRST_START);
        }
        scene_!.Step();
        if (Canvas.GetInstance().CheckKeyPulse(Canvas.KEY_0))
        {
            Turn((way_ + 1) % WAYS);
        }
        base.Update();
    }

    public override bool Touch(TouchEvent e)
    {
        if (e.component.id != GameView.ID_UP || e.component.value != TURN_DOOR)
        {
            return base.Touch(e);
        }
        if (e.type == TouchEvent.TYPE_CLICK)
        {
            Turn((way_ + 1) % WAYS);
        }
        else if (e.type == TouchEvent.TYPE_LOST && PullOf(e) is var way and not 0)
        {
            // Where the finger is lifted it means nothing else.
            View.ClearTouchEvent();
            Turn(Pulled(way));
        }
        return false;
    }

    public override void Draw(Graphics g)
    {
        base.Draw(g);
        if (!Town.Active())
        {
            // Whatever has opened over the town would stop the door halfway.
            since_ = Math.Max(since_, SLIDE - 1);
        }
        var view = new Area(null, g, 0, 0, View.WholeWidth, View.WholeHeight);
        if (way_ == SHOP)
        {
            // Upright there is no room for both.
            if (Desk.IsWide || !Town.Gains.IsShown)
            {
                DrawTag(view);
            }
        }
        else if (Desk.IsWide)
        {
            DrawBeside(view);
        }
        else
        {
            DrawBelow(view);
        }
    }

    /// <summary>To which side the finger has left the handle, or 0.</summary>
    private static int PullOf(TouchEvent e)
    {
        var handle = e.component;
        var (at, from, size) = Desk.IsWide ? (e.x + handle.cornerX, handle.x, handle.width) : (e.y + handle.cornerY, handle.y, handle.height);
        return at < from ? -1 : at < from + size ? 0 : 1;
    }

    /// <summary>Pulled over the shop the door gives more to the festival, and the other way round.</summary>
    private static int Pulled(int way) => way < 0 ? way_ == SHOP ? BOTH : FESTIVAL : way_ == FESTIVAL ? BOTH : SHOP;

    private void Turn(int way)
    {
        way_ = way;
        Hub.PlaySe(RESSND_SE_01);
        Town.LookAgain();
    }

    private void DrawBeside(Area view)
    {
        int late = Town.Active() ? Graph.Easing(PanelWidth, 0, SLIDE, Math.Min(since_, SLIDE), 80) : 0;
        int left = way_ == FESTIVAL ? 0 : view.Width - PanelWidth + late;
        var shop = view.Left(view.Width - PanelWidth);
        DrawKeys(shop.Bottom(TABLE));
        var whole = view.At(left, 0, view.Width - left, view.Height);
        // Over a page hangs the town's whole cloth, at which the door ends.
        bool isCovered = Town.HasPage;
        if (!isCovered)
        {
            // It hangs there before the door comes, so that no gap is left beside the town's.
            panel_.DrawCloth(view.Right(view.Width - Math.Min(left, shop.Width)).Top(TOP));
        }
        var upper = whole.Inset(DOOR, TOP, 0, TABLE + FIGURES);
        upper.Cover();
        scene_!.Draw(upper, (upper.Width - FestivalPictures.WIDTH) / 2);
        var lower = view.Right(PanelWidth - late).Inset(DOOR, 0, 0, 0);
        panel_.DrawFigures(lower.Bottom(TABLE + FIGURES).Cover().Top(FIGURES));
        panel_.DrawTimeTable(lower.Bottom(TABLE), !Town.HasCoveredFoot);
        int top = isCovered ? TOP : 0;
        DrawDoor(view.At(left, top, DOOR, TOP - top + upper.Height));
        DrawDoor(view.At(view.Width - PanelWidth + late, TOP + upper.Height, DOOR, TABLE + FIGURES));
        DrawHandle(view, left + DOOR / 2 + (left == 0 ? 3 : 0), TOP + 56, 0);
    }

    private void DrawBelow(Area view)
    {
        int top = way_ == FESTIVAL ? UPRIGHT_TOP : UPRIGHT_TOP + UPRIGHT_SHOP;
        var whole = view.At(0, top, view.Width, view.Height - Shelf.Height - top);
        whole.Cover();
        var figures = whole.Bottom(FestivalPanel.LOW, out whole);
        whole.Top(DOOR, out whole).Plank();
        // The strip glides along the stalls and rests at each of them.
        int way = FestivalPictures.WIDTH - whole.Width, steps = 2 * way, at = scene_!.Glide(steps);
        scene_.Draw(whole, -(at < way ? at : steps - at), way_ == FESTIVAL ? 0 : Math.Clamp(FestivalScene.HEIGHT - whole.Height, 0, CUT));
        panel_.DrawLow(figures);
        // It hangs below the edge, on which the town's news stand.
        DrawHandle(view, view.Width / 2, top + 7, 1);
    }

    /// <summary>A tag at the cloth tells that the festival goes on.</summary>
    private void DrawTag(Area view)
    {
        var tag = view.At(5, TOP + (Desk.IsWide ? 4 : 24), 74, 21);
        var face = tag.Wood(Palette.Amber, tag.IsHovered, false);
        face.Left(16, out face).Icon(Icon.Drum);
        panel_.DrawRest(face);
        Touch(tag);
    }

    private void DrawHandle(Area view, int x, int y, int isFlat)
    {
        pictures_!.Put(view.G, RESFES_HANDLE, x, y, isFlat);
        Touch(isFlat == 0 ? view.At(x - 7, y - 17, 14, 34) : view.At(x - 17, y - 7, 34, 14));
    }

    private void Touch(Area place)
    {
        if (Town.Active())
        {
            place.Press(GameView.ID_UP, TURN_DOOR, reach: 2, "店とフェス");
        }
    }

    private static void DrawDoor(Area post) => post.Plank().At(post.Width - 2, 0, 1, post.Height).Fill(Palette.Cedar[1]);

    /// <summary>Menu and speed belong to the shop and stand below it.</summary>
    private void DrawKeys(Area strip)
    {
        strip.Waves().Top(1).Fill(Palette.Indigo[0]);
        if (!Town.Active())
        {
            return;
        }
        for (int i = 0; i < 2; i++)
        {
            int key = GameView.KEYID_SOFT1 + i;
            var place = strip.Inset(5, 6, 5, 6).Column(i, 2);
            bool held = View.CheckFirstTouch(GameView.ID_KEYCLICK, key);
            var face = place.Wood(held || Town.IsSwitchedOn(i) ? Palette.Amber : Palette.Hinoki, place.IsHovered, held, 3);
            if (KeyCaps.OfSoftKey(i) is { } cap)
            {
                KeyCaps.Draw(face, cap);
                face = face.Inset(0, 0, KeyCaps.Width(cap) + 3, 0);
            }
            face.Centred(i == 0 ? "メニュー" : "はやさ", letters: Letters.Figures);
            place.Key(key);
        }
    }
}
