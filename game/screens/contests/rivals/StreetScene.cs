namespace form;

/// <summary>
/// Something happens to a shop, and the player watches: it grows dark, the view flies from the gate of the shop's map to its place, and there the
/// scene plays.
/// </summary>
internal abstract class StreetScene : Screen
{
    private const int DARKENS = 0, BRIGHTENS = 1, FLIES = 2, PLAYS = 3, LEAVES = 4, RETURNS = 5;

    private const int FADE = 10, FLIGHT = 20;

    /// <summary>What people still have to say before the scene goes on.</summary>
    private readonly Queue<DelayEvent> stories_ = [];
    private (int X, int Y) gate_, place_;

    /// <summary>What the player was looking at.</summary>
    private (int Map, int X, int Y, int Scale) before_;

    /// <summary>Where he had left the street of the scene. Coming back there he wants the branch at which he was, not the one beside a rival.</summary>
    private (int X, int Y) left_;

    /// <summary>How much of the view he had left to a festival.</summary>
    private int door_;

    internal override bool CoversDesk => false;

    internal override bool IsScene => true;

    /// <summary>Frames since the present part of the scene began.</summary>
    protected int Frame { get; private set; }

    protected StreetScene(int type) : base(type) => RightKey = AppData.SOFT_NONE;

    protected static Player Player => Hub.player_;

    protected abstract ShopMap Map { get; }

    /// <summary>The cells in whose middle it happens.</summary>
    protected abstract IEnumerable<ShopChip> Ground { get; }

    /// <summary>Called once a frame as soon as the view is there.</summary>
    protected abstract void Play();

    /// <summary>Draws what isn't on the map itself.</summary>
    /// <param name="x">Where the map's own 0, 0 is in the view, as <paramref name="y"/>.</param>
    protected abstract void DrawScene(Graphics g, int x, int y);

    protected override void Begin()
    {
        Form.ForceDraw();
        door_ = FestivalMode.Door;
    }

    protected override void End() => FestivalMode.Door = door_;

    protected sealed override void Update()
    {
        if (IsTelling())
        {
            return;
        }
        Frame++;
        switch (Mode)
        {
            case DARKENS when Frame > FADE:
                ShowMap();
                Go(BRIGHTENS);
                break;
            case BRIGHTENS when Frame > FADE:
                Go(FLIES);
                break;
            case FLIES:
                Hub.frmGame_.SetCursor(Graph.Easing(gate_.X, place_.X, FLIGHT, Frame, 100), Graph.Easing(gate_.Y, place_.Y, FLIGHT, Frame, 100));
                if (Frame > FLIGHT)
                {
                    Go(PLAYS);
                }
                break;
            case PLAYS:
                Play();
                break;
            case LEAVES when Frame > FADE:
                LookBack();
                Go(RETURNS);
                break;
            case RETURNS when Frame > FADE:
                Close();
                break;
        }
    }

    protected sealed override void Draw(Graphics g)
    {
        if (Mode is PLAYS or LEAVES)
        {
            DrawScene(g, GameForm.VIEW_X - Hub.frmGame_.camX_, GameForm.VIEW_Y - Hub.frmGame_.camY_);
        }
        if (Mode is not (FLIES or PLAYS))
        {
            var view = View(g);
            int dark = Graph.Easing(0, 255, FADE, Mode is DARKENS or LEAVES ? Frame : FADE - Frame, 0);
            Lib.FillAlpha(g, true, Graphics.BLACK, 0, 0, view.Width, view.Height, Math.Clamp(dark, 0, 255));
        }
    }

    /// <summary>Lets people talk before the scene goes on.</summary>
    /// <param name="speaker">Who says what no one else does: one of the constants of <see cref="Talk"/>, and which of them.</param>
    protected void Tell(int story, int speaker = Talk.TALK_DEFAULT, int index = 0)
    {
        if (Hub.eventList_.At(story)?.Begin(speaker, index, "") is { } told)
        {
            stories_.Enqueue(told);
        }
    }

    /// <summary>Begins the next part of the scene.</summary>
    protected void GoOn() => Frame = 0;

    /// <summary>Ends the scene where the player was before it.</summary>
    protected void Return() => Go(LEAVES);

    /// <summary>Lets the view glide from the place of the scene to another one, or back.</summary>
    protected void LookAt(ShopChip cell, int length, int frame) => Hub.frmGame_.SetCursor(
        Graph.Easing(place_.X, cell.GetDrawX() + ShopMap.STEP_X, length, frame, 100), Graph.Easing(place_.Y, cell.GetDrawY() + ShopMap.STEP_Y, length, frame, 100));

    /// <summary>Moves the whole street a little, until the next call.</summary>
    protected void Shake(int dx, int dy) => Hub.frmGame_.SetCursor(place_.X + dx, place_.Y + dy);

    /// <summary>A rival's guests leave and his carpet is rolled up, some more in each frame of this part.</summary>
    protected void SendCrowdHome(EnemyStore rival)
    {
        rival.carpet_ = Math.Max(RivalCarpet.FRAMES - Frame, 0);
        rival.crowd_?.Leave(Frame / 2);
    }

    private bool IsTelling()
    {
        while (stories_.TryPeek(out var story))
        {
            if (FixEvent.ExeEvent(story, false) is { } screen)
            {
                Show(screen);
                return true;
            }
            stories_.Dequeue();
        }
        return false;
    }

    private void Go(int mode) => (Mode, Frame) = (mode, 0);

    private void LookBack()
    {
        (Map.curX_, Map.curY_) = left_;
        Hub.frmGame_.TurnTo(before_.Map);
        // The scene is still open, but nobody looks beyond the town any more.
        Player.museumShopMap_.ShowTown(all: false);
        Hub.frmGame_.SetScale(before_.Scale);
        Hub.frmGame_.SetCursor(before_.X, before_.Y);
    }

    private void ShowMap()
    {
        Hub.frmGame_.RestCursor();
        int[] cursor = Player.GetCursor();
        before_ = (Player.mapFocus_, cursor[0], cursor[1], Hub.frmGame_.scale_);
        left_ = (Map.curX_, Map.curY_);
        FestivalMode.Door = FestivalMode.SHOP;
        Hub.frmGame_.ShowMap(Player.MapIndexOf(Map));
        Hub.frmGame_.SetScale(100);
        gate_ = MiddleOf(Map.builds_.Where(chip => chip.Building.GetModel().type_ == ChipModel.TYPE_ENTRANCE).OrderBy(chip => chip.GetDrawY()).TakeLast(1));
        place_ = MiddleOf(Ground);
        gate_ = gate_ == default ? MiddleOf(Map.stores_.ElementAt(0).chips_.SelectMany(row => row)) : gate_;
        Hub.frmGame_.SetCursor(gate_.X, gate_.Y);
    }

    /// <summary>The middle of some cells on the map; 0, 0 without any.</summary>
    private static (int X, int Y) MiddleOf(IEnumerable<ShopChip> cells)
    {
        ShopChip[] all = [.. cells];
        return all.Length == 0 ? default : ((int)all.Average(chip => chip.GetDrawX()) + ShopMap.STEP_X, (int)all.Average(chip => chip.GetDrawY()) + ShopMap.STEP_Y);
    }
}
