namespace form;

/// <summary>Makes the queue of a shop shorter, on the map itself: the last cell goes first, and one always stays.</summary>
internal sealed class QueueEndScreen(StoreInfo shop) : Screen(SubForm.TYPE_REMOVE_WAIT_FLOOR)
{
    /// <summary>Updates in which the view glides to the next cell.</summary>
    private const int GLIDE = 10;

    private const int WIDTH = 70;

    private readonly Choice button_ = new();
    private (int X, int Y) end_, gone_;
    private int scaleBefore_;

    /// <summary>Updates since a cell was taken up; -1 while the player decides.</summary>
    private int smoke_ = -1;

    /// <summary>It is the town that has to be seen.</summary>
    internal override bool CoversDesk => false;

    private StoreInfo Shop => shop;

    private static GameForm Town => Hub.frmGame_;

    private (int X, int Y) QueueEnd => Shop.waitFloors_.LastElement() is var chip ? (chip.GetDrawX() + ShopMap.STEP_X, chip.GetDrawY() + ShopMap.STEP_Y) : default;

    protected override void Begin()
    {
        Hub.RemoveAllMenuForms();
        ShopScreen.LookAtQueue(Shop);
        end_ = QueueEnd;
        scaleBefore_ = Town.scale_;
        Town.SetScale(100);
    }

    protected override void End() => Town.SetScale(scaleBefore_);

    protected override void Update()
    {
        // It stays in the middle, also of a window that is turned.
        Town.SetCursor(end_.X, end_.Y);
        button_.Move(1);
        if (smoke_ >= 0)
        {
            FollowQueue();
        }
        else if (button_.IsPressed)
        {
            TakeUp();
        }
        else if (Back)
        {
            Close();
        }
    }

    private void TakeUp()
    {
        (gone_, smoke_) = (end_, 0);
        Shop.RemoveLastWaitFloor();
        Hub.player_.UpdataMapInfo(null);
        Town.ResetOffscreen();
        Hub.PlaySe(RESSND_SE_DESTRUCT);
    }

    /// <summary>While the smoke clears, the view glides to what is now the last cell.</summary>
    private void FollowQueue()
    {
        smoke_++;
        var (x, y) = QueueEnd;
        end_ = (Graph.Easing(gone_.X, x, GLIDE, smoke_, 100), Graph.Easing(gone_.Y, y, GLIDE, smoke_, 100));
        if (smoke_ > Math.Max(GLIDE, Hub.GetEffectMaxFrame(RESEFFECT_SEB_DESTRUCT_SMOKE)))
        {
            smoke_ = -1;
            if (Shop.waitFloors_.Size() < 2)
            {
                Close();
            }
        }
    }

    protected override void Draw(Graphics g)
    {
        int left = GameForm.VIEW_X - Town.camX_, top = GameForm.VIEW_Y - Town.camY_;
        if (smoke_ >= 0)
        {
            Hub.DrawEffect(g, left + gone_.X, top + gone_.Y, RESEFFECT_SEB_DESTRUCT_SMOKE, smoke_);
            return;
        }
        Hub.resCom_.DrawSeb(g, left + end_.X, top + end_.Y - 20, RESCOM_SEB_FINGER_D);
        View(g).At(left + end_.X - WIDTH / 2, top + end_.Y + 14, WIDTH, Area.BUTTON).Item(button_, 0).Button("撤去");
    }
}
