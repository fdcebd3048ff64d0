namespace form;

/// <summary>
/// A rival opens a shop in town: cloth hides the site, the house flashes up, full of people, whatever belongs before it comes down, and a carpet rolls
/// along the street up to the player's ground. All heads turn to his door, and he greets. Whoever comes again does it without the show.
/// </summary>
internal sealed class RivalArrivalScreen(EnemyStoreModel? rival = null, RivalSite? site = null) : StreetScene(SubForm.TYPE_APPEAR_ENEMY_STORE)
{
    /// <summary>What is happening.</summary>
    private const int GROUND = 0, TREMBLE = 1, FLASH = 2, FANFARE = 3, CARPET = 4, HEADS = 5, DONE = 6;

    private const int TREMBLE_TIME = 14, FLASH_TIME = 10, FANFARE_TIME = 40;

    /// <summary>One head turns after the other, also of those who only pass.</summary>
    private const int PASSERS = 9, STARE_TIME = AppData.DRUMROLL_TIME - RivalCarpet.FRAMES;

    /// <summary>Wreaths of flowers come down on the street one after another where the house has nothing of its own.</summary>
    private const int WREATHS = 3, WREATH_TIME = 6, WREATH_FALL = 60;

    /// <summary>How high the news hangs above the shelf, so that the whole house is seen above it.</summary>
    private const int BANNER = 48;

    private ResourceManager? pictures_;
    private WrappedSite? cloth_;
    private HumanCustomer[] passers_ = [];
    private StoreInfo? shop_;
    private ShopChip? door_;
    private int part_;

    private EnemyStoreModel Rival => rival!;

    protected override ShopMap Map => site!.Map;

    protected override IEnumerable<ShopChip> Ground => site!.Ground;

    private bool IsKnown => Rival.appearNum_ > 1;

    protected override void Begin()
    {
        FindPlace();
        base.Begin();
        pictures_ = RivalPictures.Load();
        cloth_ = new([.. Ground]);
    }

    /// <summary>Another rival may have come first to the same place. Without a second one he comes another time.</summary>
    private void FindPlace()
    {
        if (site!.IsFree)
        {
            return;
        }
        if (Hub.player_.FindRivalSite(site.Building) is { } other)
        {
            site = other;
            return;
        }
        Rival.appearNum_--;
        part_ = DONE;
    }

    protected override void End()
    {
        base.End();
        pictures_?.Dispose();
        Open(RivalCarpet.FRAMES, int.MaxValue, int.MaxValue);
    }

    protected override void Play()
    {
        switch (part_)
        {
            case GROUND when Frame > cloth_!.Time && !IsKnown:
                Next(TREMBLE);
                break;
            case GROUND when Frame % WrappedSite.COLUMN == 1:
                Hub.PlaySe(RESSND_SE_PANEL_HIGH);
                break;
            case GROUND when Frame > cloth_.Time:
            case TREMBLE when Frame > TREMBLE_TIME:
                Build();
                Hub.PlaySe(RESSND_SE_SECCHI);
                Next(FLASH);
                break;
            case FLASH when Frame > FLASH_TIME:
                Hub.PlayFanfare(RESSND_SE_RIVAL);
                Next(FANFARE);
                break;
            case FANFARE when Frame > FANFARE_TIME && IsKnown:
                Next(DONE);
                break;
            case FANFARE when Frame > FANFARE_TIME:
                door_ = RivalCarpet.Measure(shop_!) == null ? null : shop_!.FindPart(StoreParts.TYPE_ENTRANCE);
                if (door_ != null)
                {
                    Hub.PlaySe(RESSND_SE_DRUMROLL);
                    Next(CARPET);
                    break;
                }
                Greet();
                Next(DONE);
                break;
            case FANFARE:
                Open(0, Frame, 0);
                break;
            case CARPET:
                Open(Frame, int.MaxValue, 0);
                // A little above it, so that much of the house stays in view.
                LookAt(Map.GetMapChip(door_!.GetAX() - 1, door_.GetAY() - 1) ?? door_, RivalCarpet.FRAMES, Frame);
                if (Frame >= RivalCarpet.FRAMES)
                {
                    Hub.PlaySe(RESSND_SE_SECCHI);
                    FindPassers();
                    Next(HEADS);
                }
                break;
            case HEADS when Frame > STARE_TIME:
                Greet();
                Next(DONE);
                break;
            case HEADS:
                Open(RivalCarpet.FRAMES, int.MaxValue, Frame);
                if (Frame <= passers_.Length)
                {
                    var guest = passers_[Frame - 1];
                    guest.dir_ = guest.GetDirect(door_!.GetDrawX() + ShopMap.STEP_X, door_.GetDrawY() + ShopMap.STEP_Y);
                }
                break;
            case DONE:
                Return();
                break;
        }
    }

    private void Next(int part)
    {
        part_ = part;
        GoOn();
    }

    private void Build()
    {
        site!.Build(Rival);
        shop_ = Map.stores_.LastElement();
        Open(0, 0, 0);
        Map.UpdataMapInfo();
        Hub.frmGame_.ResetOffscreen();
    }

    /// <summary>How far the carpet, the things before the door and the heads are.</summary>
    private void Open(int carpet, int landed, int turned)
    {
        if (shop_?.enemyInfo_ is { } rival)
        {
            (rival.carpet_, rival.landed_, rival.turned_) = (carpet, landed, turned);
        }
    }

    /// <summary>Whoever is near his door, the nearest first.</summary>
    private void FindPassers() => passers_ = [.. Hub.humans_[AppData.HUMAN_CUSTOMER].OfType<HumanCustomer>().Where(guest => guest.map_ == Map)
        .OrderBy(guest => Math.Abs(guest.GetDrawPos()[0] - door_!.GetDrawX()) + Math.Abs(guest.GetDrawPos()[1] - door_.GetDrawY())).Take(PASSERS)];

    /// <summary>After a super rival has spoken somebody explains.</summary>
    private void Greet()
    {
        Tell(Rival.appearEvent_, Talk.TYPE_RIVAL, Rival.id_);
        if (Rival.super_ == 0)
        {
            Tell(Hub.eventList_[FixEvent.EV_RIVAL_FIRST_UPPER].CheckEvent() ? FixEvent.EV_RIVAL_UPPER : FixEvent.EV_RIVAL_FIRST_UPPER);
        }
    }

    protected override void DrawScene(Graphics g, int x, int y)
    {
        switch (part_)
        {
            case GROUND:
                cloth_!.Draw(g, x, y, Frame);
                break;
            case TREMBLE:
                // Somebody in there can't wait.
                cloth_!.Draw(g, x + Frame / 3 * (Frame % 2 == 0 ? 1 : -1), y, cloth_.Time);
                break;
            default:
                if (RivalHouse.Find(shop_) == null)
                {
                    DrawWreaths(g, x, y);
                }
                if (part_ is FLASH or FANFARE || part_ == CARPET && Frame < FLASH_TIME)
                {
                    DrawBanner(g);
                }
                if (part_ == FLASH)
                {
                    var view = View(g);
                    Lib.FillAlpha(g, true, Palette.Cream[4], 0, 0, view.Width, view.Height, Graph.Easing(160, 0, FLASH_TIME, Frame, 0));
                }
                break;
        }
    }

    /// <summary>They stand along the street beside the gate, or before the shop where its wall would hide them.</summary>
    private void DrawWreaths(Graphics g, int x, int y)
    {
        int column = site!.Corner.GetAX() + (site.IsStreetLeft ? 1 : site.Building.width_);
        int row = site.Corner.GetAY() + (site.IsStreetLeft ? -2 : 1);
        // The camera goes on along the carpet.
        GameForm.Town(g).Clip();
        for (int i = 0; i < WREATHS; i++)
        {
            int age = (part_ == FLASH ? 0 : part_ == FANFARE ? Frame : FANFARE_TIME) - i * WREATH_TIME;
            if (age >= 0 && Map.GetMapChip(column, row - i) is { } cell)
            {
                int height = Graph.Easing(WREATH_FALL, 0, WREATH_TIME, age, -100);
                pictures_!.DrawSeb(g, x + cell.GetDrawX() + ShopMap.STEP_X, y + cell.GetDrawY() + ShopMap.STEP_Y - height, RESRIVAL_WREATH, i);
            }
        }
        g.PopClip();
    }

    /// <summary>The name of the shop on a banner over it, which rolls out with the flash and up again with the carpet.</summary>
    private void DrawBanner(Graphics g)
    {
        var town = GameForm.Town(g);
        bool isSuper = Rival.super_ == 0, isWhole = part_ == FANFARE;
        int seb = isSuper && isWhole ? RESEFFECT_SEB_RIVAL_COMES : RESEFFECT_SEB_RIVAL_CAME, last = Hub.resEffect_.seb[seb].Length;
        int frame = part_ == FLASH ? Frame : part_ == CARPET ? FLASH_TIME - Frame : isSuper ? Frame % last : last - 1;
        int middle = town.Width / 2, y = town.Height - BANNER;
        Hub.DrawEffect(g, town.X + middle, town.Y + y, seb, Math.Min(frame, last - 1), false);
        if (isWhole)
        {
            var sign = town.At(middle - 80, y + 20, 160, 20).Plate(Palette.Cedar[0], Palette.Cream[4]);
            sign.Centred(Rival.name_, Palette.Shu[1], Letters.Figures);
        }
    }
}
