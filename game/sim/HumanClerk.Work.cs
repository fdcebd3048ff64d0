namespace game;

/// <summary>What the work commands share: a command's element 1 is its step, the others are its working numbers.</summary>
public partial class HumanClerk
{
    /// <summary>Elements of the commands that are done at a table: where the clerk came from, and the table's frame.</summary>
    private const int FROM_X = 3, FROM_Y = 4, TABLE_FRAME = 5;

    private const int WALK_STRENGTH = 25;

    private static readonly int[] SERVE_BALLOONS = [86, 87];

    private static int TableType(int kind) => kind == SCR_GET_TICKET ? 8 : 6;

    private static int TableDir(int kind) => kind switch
    {
        SCR_GET_TICKET => 12,
        SCR_PASS_SIDE_MENU => 8,
        _ => 7,
    };

    public bool IsSleeping() => GetFirstScriptID() == SCR_SLEEP;

    /// <summary>A waiter who does nothing but wait.</summary>
    public bool IsFreeToGreet() =>
        mainCategory_ == MAIN_CATEGORY_SERVICE && state_ == STATE_FREE && fukidashiNo_ == -1 && GetFirstScriptID() is -1 or SCR_FREE_MOVE;

    protected override void Tire() => UsePhysical(WALK_STRENGTH);

    protected override bool Work(int[] scr) => scr[0] switch
    {
        SCR_GET_TICKET => GetTicket(scr),
        SCR_BOIL_NOODLES => BoilNoodles(scr),
        SCR_DRAW_THE_SOUP => DrawTheSoup(scr),
        SCR_OPEN_BOWL => OpenBowl(scr),
        SCR_HOT_WATER_LIMIT => DrainNoodles(scr),
        SCR_PUT_THE_NOODLES => PutTheNoodles(scr),
        SCR_RAMEN_FINISH => FinishRamen(scr),
        SCR_CARRY_RAMEN => CarryRamen(scr),
        SCR_PASS_RAMEN => PassRamen(scr),
        SCR_CREATE_SOUP => CreateSoup(scr),
        SCR_SLEEP => Sleep(scr),
        SCR_EQUIP_VISIT => VisitEquip(scr),
        SCR_GET_EMPTY_BOWL => GetEmptyBowl(scr),
        SCR_THROW_EMPTY => ThrowEmpty(),
        SCR_WASH_BOWL => WashBowl(scr),
        SCR_FREE_MOVE => FreeMove(scr),
        SCR_FREE_SLEEP => FreeSleep(scr),
        SCR_CARRY_SIDE_DRINK => CarrySideDrink(scr),
        SCR_PASS_SIDE_MENU => PassSideMenu(scr),
        SCR_COOK_SIDE_FOOD => CookSideFood(scr),
        SCR_CARRY_SIDE_FOOD => CarrySideFood(scr),
        SCR_BOW => Bow(scr),
        _ => false,
    };

    /// <summary>Ends the command; the next one starts at once.</summary>
    private bool Finish()
    {
        FinishCommand();
        return true;
    }

    /// <summary>Ends the command and gives the equipment free.</summary>
    private bool Leave()
    {
        ClearTargetChip();
        return Finish();
    }

    /// <summary>Gives everything up because what the command needs is gone.</summary>
    private bool GiveUp()
    {
        Clear();
        return false;
    }

    /// <summary>Shows an animation's next frame, counted in the command; true when it begins again.</summary>
    private bool Animate(int[] scr, int seb)
    {
        overwriteSeb_ = seb;
        frame_ = scr[2] = NextFrame(apdat_.resClerk_, seb, scr[2]);
        return frame_ == 0;
    }

    /// <summary>Keeps the animation at its last frame.</summary>
    private void HoldLastFrame() => frame_ = apdat_.resClerk_.seb[overwriteSeb_].maxFrame_ - 1;

    /// <summary>The moment that the shown frame marks: below 0 something leaves the hands.</summary>
    private int GetMark() => apdat_.resClerk_.seb[overwriteSeb_].GetSprite(frame_, 0)?[Seb.SP_TEX_ID] ?? 0;

    /// <summary>Walks to equipment during step 0 of a command; on arrival step 1 begins.</summary>
    /// <returns>Whether the clerk is still on its way.</returns>
    private bool IsOnTheWay(int[] scr, ShopChip equip, int approach)
    {
        if (scr[1] != 0)
        {
            return false;
        }
        if (GoEquipChip(equip, scr, approach))
        {
            (scr[1], scr[2]) = (1, 0);
            return false;
        }
        return true;
    }

    /// <summary>Takes one step to a piece of equipment; true on arrival, when the clerk faces it.</summary>
    /// <param name="stateIndex">The command's element that knows whether the clerk has set out.</param>
    private bool GoEquipChip(ShopChip equip, int[] scr, int stateIndex)
    {
        if (scr[stateIndex] == 0)
        {
            SetOut(equip, scr[0] != SCR_WASH_BOWL);
            scr[stateIndex] = 1;
            return false;
        }
        if (subScript_.Size() > 0)
        {
            if (!apdat_.IsNightTime())
            {
                Tire();
            }
            WalkPoints(subScript_);
            return false;
        }
        if (equip.store_?.equip_ is { } machine)
        {
            if (!StepUpTo(equip, machine))
            {
                return false;
            }
            bool onIt = GetUnderChip() == equip;
            dir_ = onIt ? machine.dir_ switch { 1 => 3, 2 => 0, _ => dir_ } : machine.dir_;
        }
        scr[stateIndex] = 0;
        frame_ = 0;
        return true;
    }

    /// <summary>Plans the walk. A worktop is used from its front when the clerk comes from there.</summary>
    private void SetOut(ShopChip equip, bool fromFront)
    {
        ShopChip stand = equip;
        int[] lean = NO_OFFSET;
        if (fromFront && equip.store_?.equip_ is { } machine && machine.GetModelType() == StoreEquip.TYPE_WORKTOP
            && FindFront(equip, machine.dir_) is { } front)
        {
            (stand, lean) = (front, GetTableOffset(-1, machine.dir_));
        }
        int[] center = stand.GetCellCenter();
        int x = center[0], y = center[1];
        subScript_.RemoveAllElements();
        if (drawX_ != x + lean[0] || drawY_ != y + lean[1])
        {
            AddSubMove(x, y);
            if (stand != equip)
            {
                subScript_.AddElement(Command(SCR_MOVE, x + lean[0], y + lean[1]));
            }
        }
    }

    /// <summary>The cell before a worktop, if it is in the shop and nearer to the clerk than the worktop.</summary>
    private ShopChip FindFront(ShopChip worktop, int dir)
    {
        int[] step = Lib.DIR_LIST[(dir + 2) % 4];
        int x = worktop.GetAX() + step[0], y = worktop.GetAY() + step[1];
        if (!Lib.CheckLength(map_.mapchips_, x, y) || GetUnderChip() is not ShopChip { store_: not null } under)
        {
            return null;
        }
        ShopChip front = map_.mapchips_[y][x];
        return front?.store_?.info_ == storeInfo_ && Distance(under, front) < Distance(under, worktop) ? front : null;
    }

    private static long Distance(ShopChip a, ShopChip b) => Lib.Length(a.GetAX(), a.GetAY(), b.GetAX(), b.GetAY());

    /// <summary>Steps to the place that the equipment's picture marks for the clerk; true when there.</summary>
    private bool StepUpTo(ShopChip equip, ShopChip.Equip machine)
    {
        if (machine.GetModelType() is not (StoreEquip.TYPE_OTHER or StoreEquip.TYPE_FOOD))
        {
            return true;
        }
        Seb seb = apdat_.resStoreEquip_.seb[machine.seb_];
        for (int layer = 0; layer < seb.GetLayersNum(); layer++)
        {
            if (seb.GetSprite(0, layer) is { } mark && mark[Seb.SP_TEX_ID] == -200)
            {
                int x = equip.GetDrawX() + (seb.IsFlipHorizontal() ? ShopMap.CHIP_W : 0) + mark[Seb.SP_TRANS_X];
                return MoveBase(x, equip.GetDrawY() + mark[Seb.SP_TRANS_Y], GetMoveSpeed());
            }
        }
        return true;
    }

    /// <summary>Appends a way to the short walk of the command.</summary>
    private void AddSubMove(int x, int y)
    {
        AddPoints(subScript_, x, y);
        KeepGoal(x, y);
    }

    /// <summary>Steps 0 and 1 of work at a table: leaning toward it.</summary>
    /// <returns>Whether the clerk is still at it.</returns>
    private bool IsLeaning(int[] scr)
    {
        if (scr[1] == 0)
        {
            (scr[FROM_X], scr[FROM_Y], scr[1]) = ((int)x_, (int)y_, 1);
            return true;
        }
        if (scr[1] > 1)
        {
            return false;
        }
        int[] lean = GetTableOffset(scr[TableType(scr[0])], scr[TABLE_FRAME]);
        if (MoveBase(scr[FROM_X] + lean[0], scr[FROM_Y] + lean[1], GetMoveSpeed()))
        {
            scr[1] = 2;
            if (scr[0] is SCR_PASS_RAMEN or SCR_PASS_SIDE_MENU)
            {
                SetRandomFukidashi(SERVE_BALLOONS, 10);
            }
        }
        return true;
    }

    /// <summary>Turns to the table served; at a corner the clerk looks where it came from.</summary>
    private void FaceTable(int[] scr)
    {
        int dir = scr[TableDir(scr[0])];
        dir_ = dir != -1 ? dir : dir_;
    }

    private bool FreeMove(int[] scr)
    {
        if (scr[1] == 0)
        {
            subScript_.RemoveAllElements();
            AddSubMove(scr[2], scr[3]);
            scr[1] = 1;
            return false;
        }
        return WalkPoints(subScript_) && Finish();
    }

    private bool Bow(int[] scr)
    {
        overwriteSeb_ = RESCLERK_SEB_BOW_UP + dir_;
        return ++scr[1] >= 11 && Finish();
    }
}
