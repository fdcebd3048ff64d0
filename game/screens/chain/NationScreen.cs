namespace form;

/// <summary>The country, with everything in it that the player supports or could support. He chooses it on the map and invests from here.</summary>
/// <param name="opened">This prefecture has just been opened: its mist slides off, and there is nothing else to do.</param>
internal sealed partial class NationScreen(Prefecture? opened = null) : Screen(SubForm.TYPE_JAPAN_MAP, right: opened == null ? AppData.SOFT_MODORU : AppData.SOFT_TUGIHE)
{
    private const int HIGHEST = 5, GLIDE = 5, STILL = 12, NAME = 106;

    /// <summary>So far from the sides and the other edges of the view is what is chosen, and so much of its way there the camera goes in a frame.</summary>
    private const int SIDE = 28, EDGE = 44, FOLLOW = 3;

    /// <summary>A tap chooses the prefecture whose office is so near.</summary>
    private const int REACH = 40;

    /// <summary>The place of a building that can be tapped, and how much of it is above its middle.</summary>
    private const int WIDTH = 28, HEIGHT = 24, RISE = 14;

    private readonly Choice plans_ = new() { IsQuiet = true, ChoosesFirst = true }, invest_ = new(), stamp_ = new();
    private readonly MapTouch touch_ = new();

    /// <summary>How long each plan still takes, while it is carried out.</summary>
    private Written<int>[] times_ = [];

    private JapanMap map_ = null!;
    private MapCamera camera_ = null!;
    private (InvestBuild Plan, Prefecture Prefecture, JapanMap.Place Place, string Count)[] found_ = [];

    /// <summary>The arrow glides from the last one to the chosen one.</summary>
    private (int X, int Y) from_, to_;
    private int glide_, seen_ = -1;

    /// <summary>What the mouse points at on the map, and what the tray was written for.</summary>
    private int pointed_ = -1, told_ = -1;

    /// <summary>The size of the view for which the camera was set.</summary>
    private (int Width, int Height) fitted_;

    /// <summary>Where the stamp lies.</summary>
    private (int X, int Y) corner_;

    /// <summary>Since the region began to rise out of the map.</summary>
    private int risen_;

    /// <summary>Since the mist began to slide.</summary>
    private int frame_ = -STILL;

    /// <summary>The camera is on its way to what is chosen, unless the player has moved the map himself.</summary>
    private bool isFollowing_;

    private string name_ = "", level_ = "", opened_ = "";

    internal override bool IsScene => true;

    internal override bool ShowsMap => true;

    internal override int MainKey => opened == null ? -1 : 1;

    /// <summary>An upright view shows the region or the country; the other one is on the stamp.</summary>
    private bool IsAtCountry => map_.curX_ < map_.Seam;

    /// <summary>The tray tells of what the mouse points at, else of what is chosen.</summary>
    private int Shown => pointed_ >= 0 && pointed_ < found_.Length ? pointed_ : plans_.Current;

    /// <summary>Where an upright view looks to have the region between its curtain and its tray, and room for the stamp below.</summary>
    private (int X, int Y) RegionBetween
    {
        get
        {
            var (x, y) = map_.MiddleOfRegion;
            return (x, y + TRAY_HEIGHT / 2);
        }
    }

    private static Player Player => Hub.player_;

    protected override void Begin()
    {
        Form.ForceDraw();
        map_ = new(Player.GetRegion().id_);
        List();
        int home = Array.FindIndex(found_, one => one.Prefecture == Player.GetPrefecture());
        plans_.Current = Math.Max(home, 0);
        camera_ = new(map_);
        Look();
        if (opened != null)
        {
            var office = Array.Find(map_.Places, place => place.IsOffice && Hub.prefectureList_[place.Number] == opened);
            (from_, to_) = ((office.X, office.Y), (office.X, office.Y));
        }
        FitView();
    }

    /// <summary>Looks at the region, which is always in view, and at the country as far as there is room; again when the window has been turned.</summary>
    private void FitView()
    {
        var size = (GameView.GetInstance().GetGameWidth(), GameView.GetInstance().GetGameHeight());
        if (size == fitted_)
        {
            return;
        }
        fitted_ = size;
        camera_.SetScale(100);
        camera_.SetView(fitted_.Width, fitted_.Height);
        var (x, y) = IsWide ? (Math.Max(JapanMap.Middle.X, 2 * JapanMap.Middle.X - camera_.Width / 2), JapanMap.Middle.Y) : RegionBetween;
        camera_.SetCursor(x, y);
        isFollowing_ = found_.Length > 0;
        Follow(1);
        corner_ = FindCorner();
        if (told_ >= 0)
        {
            // The tray may have more room, or less.
            Tell();
        }
    }

    protected override void End() => map_.Dispose();

    protected override void Update()
    {
        risen_++;
        FitView();
        if (opened != null)
        {
            WatchMist();
            return;
        }
        plans_.Columns = Math.Max(found_.Length, 1);
        plans_.Move(found_.Length);
        invest_.Move(found_.Length > 0 ? 1 : 0);
        stamp_.Move(IsWide ? 0 : 1);
        Look();
        touch_.Glide(camera_);
        Follow(FOLLOW);
        if (GameForm.FinishedPlan is { } finished)
        {
            Show(new InvestEndScreen(finished, isInTown: false), _ => List());
        }
        else if (Back)
        {
            Close();
        }
        else if (!IsWide && Pressed(Canvas.KEY_UP | Canvas.KEY_DOWN))
        {
            // The stamp lies on the map, and left and right go from one place there to the next.
            Focus = stamp_.HasFocus ? plans_ : stamp_;
        }
        else if (stamp_.IsPressed)
        {
            Swap();
        }
        else if (found_.Length > 0 && (plans_.IsPressed || invest_.IsPressed) && found_[plans_.Current].Plan is var plan && (plan.IsExe() || plan.isListup()))
        {
            Show(new InvestScreen(plan), _ => List());
        }
    }

    private void WatchMist()
    {
        if (frame_ is 0 or Mist.TIME)
        {
            Hub.PlaySe(frame_ == 0 ? RESSND_SE_SASAXTU : RESSND_SE_KIRAN_2);
        }
        frame_++;
        Follow(FOLLOW);
        if (Enter || PressedSoft(AppData.SOFT_TUGIHE))
        {
            Close();
        }
    }

    internal override bool DoTouch(TouchEvent e)
    {
        if (e.component.id != GameView.ID_CAMERA)
        {
            return base.DoTouch(e);
        }
        if (touch_.Follow(e, camera_, 0) is var (x, y))
        {
            ChooseNear(x, y);
        }
        isFollowing_ &= !touch_.IsDrag && e.type != TouchEvent.TYPE_PINCH;
        return false;
    }

    /// <summary>Shows the country in place of the region, or the region again.</summary>
    private void Swap()
    {
        isFollowing_ = !IsWide && IsAtCountry;
        var (x, y) = isFollowing_ ? RegionBetween : JapanMap.MiddleOfCountry;
        camera_.SetScale(isFollowing_ ? 100 : Zoom.LEAST);
        camera_.SetCursor(x, y);
        Follow(1);
    }

    /// <summary>A tap on a prefecture shows the first thing there, or tells what opens it. One on a building has chosen that already.</summary>
    private void ChooseNear(int x, int y)
    {
        if (Array.Exists(found_, one => Math.Abs(one.Place.X - x) <= WIDTH / 2 && y - one.Place.Y is >= -RISE and <= HEIGHT - RISE))
        {
            return;
        }
        var office = map_.Places.Where(place => place.IsOffice).MinBy(place => Far((place.X, place.Y)));
        var region = Hub.japanRegionList_.MinBy(one => Far(NationSea.PlaceOf(one.id_)))!;
        if (Far((office.X, office.Y)) < REACH * REACH)
        {
            int plan = Array.FindIndex(found_, one => one.Prefecture == Hub.prefectureList_[office.Number]);
            plans_.Current = plan >= 0 ? plan : plans_.Current;
            if (Hub.prefectureList_[office.Number].find_ != 0)
            {
                Say("すごろくに勝つと<br>道がひらけます");
            }
        }
        else if (region != Player.GetRegion() && Far(NationSea.PlaceOf(region.id_)) < REACH * REACH)
        {
            Say(region.GetObstacle(Player.GetClearRegionNum()) ?? "ほかの地方へは、タイトルの<br>「新しい地方へ」から行けます");
        }

        int Far((int X, int Y) place) => (place.X - x) * (place.X - x) + (place.Y - y) * (place.Y - y);
    }

    /// <summary>Brings what is chosen into view.</summary>
    /// <param name="part">How much of the way remains after it: all but one part in so many.</param>
    private void Follow(int part)
    {
        if (!isFollowing_)
        {
            return;
        }
        int side = SIDE * 100 / camera_.scale_, edge = EDGE * 100 / camera_.scale_;
        int x = Math.Clamp(camera_.camX_, to_.X + side - camera_.Width, to_.X - side);
        int y = Math.Clamp(camera_.camY_, to_.Y + (IsWide ? edge : 2 * edge) - camera_.Height, to_.Y - edge * 5 / 4);
        var (dx, dy) = (x - camera_.camX_, y - camera_.camY_);
        isFollowing_ = dx != 0 || dy != 0;
        var (beforeX, beforeY) = (camera_.camX_, camera_.camY_);
        camera_.SetCameraPosition(beforeX + Step(dx), beforeY + Step(dy));
        // The map ends here.
        isFollowing_ &= (beforeX, beforeY) != (camera_.camX_, camera_.camY_);

        int Step(int way) => (way + Math.Sign(way) * (part - 1)) / part;
    }

    /// <summary>Finds what can be supported in the open prefectures, and where it stands.</summary>
    private void List()
    {
        var region = Player.GetRegion();
        Prefecture[] open = [.. region.prefecture_.Select(id => Hub.prefectureList_[id]).Where(place => place.find_ == 0)];
        found_ =
        [
            .. open.SelectMany(prefecture => prefecture.GetFindInvest().Select((plan, i) =>
                (plan, prefecture, Array.Find(map_.Places, place => !place.IsOffice && place.Number == plan.id_), LT("<0> / <1>件", $"{i + 1}\t{prefecture.GetFindInvest().Size()}")))),
        ];
        times_ = [.. found_.Select(_ => new Written<int>(seconds => TimeUtil.GetTimeDigital(seconds * 1000L, false, true)))];
        opened_ = LT("<0>地方：<1>か所のうち<2>か所が開通", $"{region.name_}\t{region.prefecture_.Length}\t{open.Length}");
        (seen_, told_) = (-1, -1);
    }

    private void Look()
    {
        glide_ = Math.Min(glide_ + 1, GLIDE);
        if (found_.Length > 0 && told_ != Shown)
        {
            Tell();
        }
        if (found_.Length > 0 && seen_ != plans_.Current)
        {
            var place = found_[plans_.Current].Place;
            (from_, to_, glide_) = (seen_ < 0 ? (place.X, place.Y) : to_, (place.X, place.Y), 0);
            (seen_, isFollowing_) = (plans_.Current, true);
        }
    }

    /// <summary>Writes the tray.</summary>
    private void Tell()
    {
        told_ = Shown;
        var (plan, prefecture, _, _) = found_[told_];
        name_ = LT("<0>の<1>", $"{prefecture.name_}\t{plan.name_}");
        name_ = IsWide && Letters.Bold.StringWidth(name_) <= NAME ? name_ : plan.name_;
        level_ = plan.isListup() ? LT("レベル<0>まで", plan.lv_ + 1) : LT("最後まで投資しました");
    }
}
