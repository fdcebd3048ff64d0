namespace game;

/// <summary>What all kinds of work share. <see cref="game.Work"/> and its like tell what the numbers of a command mean.</summary>
public partial class HumanClerk
{
    private const int WALK_STRENGTH = 25;

    private static readonly int[] SERVE_BALLOONS = [86, 87];

    /// <summary>Also on the way to bed.</summary>
    public bool IsSleeping() => SearchScript(SCR_SLEEP) >= 0;

    /// <summary>A waiter who does nothing but wait.</summary>
    public bool IsFreeToGreet() =>
        mainCategory_ == MAIN_CATEGORY_SERVICE && state_ == STATE_FREE && fukidashiNo_ == -1 && GetFirstScriptID() is -1 or SCR_FREE_MOVE;

    protected override void Tire() => UsePhysical(WALK_STRENGTH);

    protected override bool Work(int[] command) => command[0] switch
    {
        SCR_GET_TICKET => GetTicket(new(command)),
        SCR_BOIL_NOODLES => BoilNoodles(new(command)),
        SCR_DRAW_THE_SOUP => DrawTheSoup(new(command)),
        SCR_OPEN_BOWL => OpenBowl(new(command)),
        SCR_HOT_WATER_LIMIT => DrainNoodles(new(command)),
        SCR_PUT_THE_NOODLES => PutTheNoodles(new(command)),
        SCR_RAMEN_FINISH => FinishRamen(new(command)),
        SCR_CARRY_RAMEN => CarryRamen(new(command)),
        SCR_PASS_RAMEN => PassRamen(new(command)),
        SCR_CREATE_SOUP => CreateSoup(new(command)),
        SCR_SLEEP => Sleep(new(command)),
        SCR_EQUIP_VISIT => VisitEquip(new(command)),
        SCR_GET_EMPTY_BOWL => GetEmptyBowl(new(command)),
        SCR_THROW_EMPTY => ThrowEmpty(),
        SCR_WASH_BOWL => WashBowl(new(command)),
        SCR_FREE_MOVE => FreeMove(new(command)),
        SCR_FREE_SLEEP => FreeSleep(new(command)),
        SCR_CARRY_SIDE_DRINK => CarrySideDrink(new(command)),
        SCR_PASS_SIDE_MENU => PassSideMenu(new(command)),
        SCR_COOK_SIDE_FOOD => CookSideFood(new(command)),
        SCR_CARRY_SIDE_FOOD => CarrySideFood(new(command)),
        SCR_BOW => Bow(new(command)),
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

    /// <summary>Gives the work up because what the command needs is gone.</summary>
    private bool GiveUp()
    {
        BeginAgain();
        return false;
    }

    /// <summary>Shows an animation's next frame, counted in the command; true when it begins again.</summary>
    private bool Animate(Work work, int seb)
    {
        overwriteSeb_ = seb;
        frame_ = work.Frame = NextFrame(apdat_.resClerk_, seb, work.Frame);
        return frame_ == 0;
    }

    /// <summary>Keeps the animation at its last frame.</summary>
    private void HoldLastFrame() => frame_ = apdat_.resClerk_.seb[overwriteSeb_].maxFrame_ - 1;

    /// <summary>The moment that the shown frame marks: below 0 something leaves the hands.</summary>
    private int GetMark() => apdat_.resClerk_.seb[overwriteSeb_].GetSprite(frame_, 0)?[Seb.SP_TEX_ID] ?? 0;

    /// <summary>Walks to equipment during step 0 of a command; on arrival step 1 begins.</summary>
    /// <returns>Whether the clerk is still on its way.</returns>
    private bool IsOnTheWay(Work work, ShopChip equip, ref int setOut)
    {
        if (work.Step != 0)
        {
            return false;
        }
        if (GoEquipChip(equip, work, ref setOut))
        {
            (work.Step, work.Frame) = (1, 0);
            return false;
        }
        return true;
    }

    /// <summary>Takes one step to a piece of equipment; true on arrival, when the clerk faces it.</summary>
    /// <param name="setOut">Whether the clerk has set out.</param>
    private bool GoEquipChip(ShopChip equip, Work work, ref int setOut)
    {
        if (setOut == 0)
        {
            SetOut(equip, work.Kind != SCR_WASH_BOWL);
            setOut = 1;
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
        setOut = 0;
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
    private ShopChip? FindFront(ShopChip worktop, int dir)
    {
        int[] step = Lib.DIR_LIST[(dir + 2) % 4];
        int x = worktop.GetAX() + step[0], y = worktop.GetAY() + step[1];
        if (!Lib.CheckLength(Map.mapchips_, x, y) || GetUnderChip() is not ShopChip { store_: not null } under)
        {
            return null;
        }
        ShopChip front = Map.mapchips_[y][x];
        return front.store_?.info_ == storeInfo_ && Distance(under, front) < Distance(under, worktop) ? front : null;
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
    private bool IsLeaning(TableWork work)
    {
        if (work.Step == TableWork.ARRIVES)
        {
            (work.FromX, work.FromY, work.Step) = ((int)x_, (int)y_, TableWork.LEANS);
            return true;
        }
        if (work.Step > TableWork.LEANS)
        {
            return false;
        }
        int[] lean = GetTableOffset(work.TableType, work.TableFrame);
        if (MoveBase(work.FromX + lean[0], work.FromY + lean[1], GetMoveSpeed()))
        {
            work.Step = TableWork.SERVES;
            if (work.Kind is SCR_PASS_RAMEN or SCR_PASS_SIDE_MENU)
            {
                SetRandomFukidashi(SERVE_BALLOONS, 10);
            }
        }
        return true;
    }

    /// <summary>Turns to the table served; at a corner the clerk looks where it came from.</summary>
    private void FaceTable(TableWork work)
    {
        int dir = work.Direction;
        dir_ = dir != -1 ? dir : dir_;
    }

    private bool FreeMove(WalkWork work)
    {
        if (work.Step == 0)
        {
            subScript_.RemoveAllElements();
            AddSubMove(work.X, work.Y);
            work.Step = 1;
            return false;
        }
        return WalkPoints(subScript_) && Finish();
    }

    private bool Bow(Work work)
    {
        (overwriteSeb_, frame_) = (RESCLERK_SEB_BOW_UP + dir_, 0);
        return ++work.Step >= 11 && Finish();
    }
}
