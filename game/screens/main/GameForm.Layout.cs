namespace form;

/// <summary>
/// What the cloth, the shelf, pages and a festival leave of the view to the town. All places are units of the view, and the town makes room for
/// whatever lies over it.
/// </summary>
public partial class GameForm
{
    /// <summary>Frames in which the town moves aside for a window, and back.</summary>
    private const int ASIDE_FRAMES = 6;

    /// <summary>What the side buttons take of a wide view, and the cloth's second line of an upright one.</summary>
    private const int SIDE = 30, SECOND_LINE = 20;

    /// <summary>How fast the town makes room for a drawer.</summary>
    private const int DRAWER_STEP = 14;

    /// <summary>How far the town has moved aside: to the left for a window, to the right, below 0, for the menu.</summary>
    private int asideFrame_;

    /// <summary>How much an upright view's drawer hides of the town.</summary>
    private int drawer_;

    /// <summary>The size of the view that the camera was set for.</summary>
    private (int Width, int Height) fittedView_;

    /// <summary>The sides of the map's picture.</summary>
    private static int ViewWidth => GameView.GetInstance().WholeWidth - VIEW_X;

    private static int ViewHeight => GameView.GetInstance().WholeHeight - VIEW_Y;

    /// <summary>What the mode takes of the view at the right and lower edge: a festival, or the catalogue of an upright view.</summary>
    private static (int Right, int Bottom) Taken => apdat_.frmGame_.mode_?.Takes ?? default;

    /// <summary>What that leaves to the town, its cloth and its signs.</summary>
    private static int TownWidth => ViewWidth - Taken.Right;

    /// <summary>What the shelf and the news above it have of the view.</summary>
    internal static int BarWidth => Taken.Right > 0 ? GameView.GetInstance().WholeWidth - Taken.Right : GameView.GetInstance().GetBottomWidth();

    /// <summary>Where the signs begin that hang below the cloth. Upright it has a second line, and beside a festival once there is another street.</summary>
    private static int StatusY => VIEW_Y + (Desk.IsWide && (Taken.Right == 0 || !MapChangeEnable()) ? 0 : SECOND_LINE);

    /// <summary>Where the slips stand that tell news: on the shelf, or on the road that an upright view shows above it.</summary>
    private static int Bottom => GameView.GetInstance().WholeHeight - Shelf.Height - Taken.Bottom - (!Desk.IsWide && BoardStrip.IsShown ? BoardStrip.HEIGHT : 0);

    /// <summary>The part of the map's picture that nothing covers.</summary>
    private (int Left, int Top, int Right, int Bottom) Free => Desk.IsWide
        ? (SIDE + Graph.Easing(0, MainMenuScreen.WIDTH - SIDE, ASIDE_FRAMES, Math.Max(-asideFrame_, 0), 100), 0,
            ViewWidth - Math.Max(Graph.Easing(0, Desk.WIDTH, ASIDE_FRAMES, Math.Max(asideFrame_, 0), 100), Taken.Right), ViewHeight - Shelf.Height - Taken.Bottom)
        : (0, SECOND_LINE, ViewWidth, ViewHeight - Shelf.Height - (mode_?.Builds == true ? drawer_ : Math.Max(drawer_, Taken.Bottom)));

    /// <summary>The middle of it from the camera's corner, in pixels of the map.</summary>
    private (int X, int Y) Middle => ((Free.Left + Free.Right) / 2 * 100 / scale_, (Free.Top + Free.Bottom) / 2 * 100 / scale_);

    /// <summary>A page lies over the right part of the view.</summary>
    internal bool HasPage => Aside() > 0;

    /// <summary>A page or the menu lies over the foot of the view.</summary>
    internal bool HasCoveredFoot => Aside() != 0;

    /// <summary>Where the town is seen: behind the cloth and the shelf, and beside what a mode takes.</summary>
    internal static Area Town(Graphics g) =>
        new(null, g, VIEW_X, StatusY, TownWidth, VIEW_Y + ViewHeight - Shelf.Height - Taken.Bottom - StatusY);

    /// <summary>
    /// Keeps the cursor in the middle when the view has another size than before, or the shop if a smaller one would lose it. What is being built stays
    /// where it hangs.
    /// </summary>
    private void FitView()
    {
        var (before, size) = (fittedView_, (ViewWidth, ViewHeight));
        if (size != before && CurrentMap is { } map)
        {
            fittedView_ = size;
            map.UpdateMapChipView();
            ResetOffscreen();
            if (!mode_.Builds && IsShopWithin(before) && !IsShopWithin(size))
            {
                LookAtOwnShop();
            }
            else
            {
                LookAgain();
            }
        }
    }

    /// <summary>Whether a view with the cursor in its middle shows the middle of the player's shop.</summary>
    private bool IsShopWithin((int Width, int Height) view) => FindNearestShop() is { } shop && IsWithin(view, CurrentMap.GetStoreMiddle(shop), Player.GetCursor());

    private bool IsWithin((int Width, int Height) view, int[] place, int[] middle) =>
        Math.Abs(place[0] - middle[0]) * 2 < view.Width * 100 / scale_ && Math.Abs(place[1] - middle[1]) * 2 < view.Height * 100 / scale_;

    /// <summary>Whoever opens a shop's page sees that shop beside it, not the one of a rival.</summary>
    internal void ComeTo(StoreInfo shop) => ComeTo(CurrentMap.GetStoreMiddle(shop));

    /// <summary>Whoever picks a shop from a list has the town's buttons for it afterwards, also where another one in sight was nearer.</summary>
    internal void GoTo(StoreInfo shop)
    {
        ComeTo(shop);
        if (LookedAtShop() != shop)
        {
            int[] middle = CurrentMap.GetStoreMiddle(shop);
            SetCursor(middle[0], middle[1]);
        }
    }

    /// <summary>Brings a place into the part of the view that a page, and afterwards a festival, leaves free.</summary>
    private void ComeTo(int[] place)
    {
        var (left, top, right, bottom) = Free;
        var festival = Player.fes_ == null ? default : FestivalMode.Part;
        right = Math.Min(right, ViewWidth - Math.Max(Desk.IsWide ? Desk.WIDTH : 0, festival.Right));
        bottom = Math.Min(bottom, ViewHeight - Shelf.Height - festival.Bottom);
        // The cursor may be anywhere, since it goes with the mouse.
        if (!IsWithin((right - left, bottom - top), place, [camX_ + Middle.X, camY_ + Middle.Y]))
        {
            SetCursor(place[0], place[1]);
        }
    }

    /// <summary>Moves the town out of the way of a window on the desk, or of a drawer below it.</summary>
    private void MoveAside()
    {
        int frame = asideFrame_ + Math.Sign(Aside() - asideFrame_);
        int drawer = drawer_ + Math.Clamp(DrawerHeight() - drawer_, -DRAWER_STEP, DRAWER_STEP);
        if ((frame, drawer) != (asideFrame_, drawer_) && CurrentMap is { } map)
        {
            var before = Middle;
            (asideFrame_, drawer_) = (frame, drawer);
            MoveCamera(map, camX_ + before.X - Middle.X, camY_ + before.Y - Middle.Y);
        }
    }

    private int DrawerHeight() =>
        !Desk.IsWide && FormManager.GetInstance().IsOpen(SubForm.TYPE_BUILD_2) ? BuildScreen.OPEN_DRAWER : mode_.Builds ? mode_.Takes.Bottom : 0;

    /// <summary>Where the town goes: what covers it last decides.</summary>
    private int Aside()
    {
        for (int i = formMan_.GetFormsNum() - 1; i > 0; i--)
        {
            if (formMan_.GetForm(i) is MyFormBase { CoversDesk: true } form)
            {
                return form is SubForm { type_: SubForm.TYPE_MAIN_MENU } ? -ASIDE_FRAMES : ASIDE_FRAMES;
            }
        }
        return Desk.IsWide && mode_.CoversDesk ? ASIDE_FRAMES : 0;
    }
}
