namespace form;

/// <summary>Something hangs over the map: a new thing from the catalogue, or one that stood elsewhere.</summary>
internal abstract class HeldMode(GameForm town, int state) : BuildMode(town, state)
{
    public override int LeftKey => Held is HeldBuilding building ? building.Model.IsRotate() ? AppData.SOFT_ROTATE : AppData.SOFT_NONE
        : Held == null ? AppData.SOFT_NONE : AppData.SOFT_ROTATE;

    /// <summary>Most buildings belong to one of the maps.</summary>
    public override bool TurnsMap => Held is not HeldBuilding building || building.Model.IsMapChange();

    public HeldThing? Held { get; protected set; }

    public override int? Cursor => Held == null ? RESGAME_SEB_SELECT : null;

    public override bool LightsShop => GoesIntoShops || Player.IsMainShop();

    protected override bool GoesIntoShops => Held is HeldEquipment or HeldFurniture;

    /// <summary>Where it still stands; null for a new thing.</summary>
    protected virtual ShopChip? From => null;

    /// <summary>What is lost in the place that it leaves for another one, as the player is told; null for nothing.</summary>
    protected virtual string? LeavesBehind(ShopChip cell) => null;

    /// <summary>On which it hangs.</summary>
    protected Rope Hook { get; } = new();

    protected override object? Selection => Held?.Selection;

    public override bool Allows(ShopChip? cell) => cell != null && Held?.Fits(Map, cell) == true;

    /// <summary>A kitchen's equipment stands along its wall, and another piece may take its place.</summary>
    public override bool SeesThingsBefore(ShopChip? cell) => Held is HeldEquipment && !Allows(cell);

    /// <summary>How far the thing would reach.</summary>
    public override void DrawGround(Graphics g, ShopChip cell, int x, int y)
    {
        if (!Hook.IsUp && Held is HeldBuilding { Model: var model } building)
        {
            foreach (var near in building.IsEntrance ? building.FindGatePlaces(Map) : Map.GetEffectArea(cell, model))
            {
                Hub.resGame_.DrawSeb(g, x + near.GetDrawX(), y + near.GetDrawY(), building.IsEntrance ? RESGAME_SEB_BUILD_OK : RESGAME_SEB_AREA_CURSOR);
            }
        }
    }

    public override void DrawPreview(Graphics g, ShopChip cell, int x, int y, bool lit)
    {
        if (Held == null)
        {
            return;
        }
        var (hangsX, hangsY) = Hook.Follow(cell.GetDrawX(), cell.GetDrawY());
        if (Hook.IsUp)
        {
            Hook.DrawWhip(g, x, y, GameForm.VIEW_Y);
            return;
        }
        // Red where something stands, or where it can't, also because the shop that it comes from needs it.
        bool isFree = Allows(cell) && !Held.IsTaken(Map, cell, From) && Held.Missing(cell, From) == "";
        Hub.resGame_.DrawSeb(g, x + cell.GetDrawX(), y + cell.GetDrawY(), RESGAME_SEB_BUILD_HERE, isFree ? 0 : 1);
        int left = x + hangsX, top = y + hangsY, middle = left + ShopMap.STEP_X;
        Rope.DrawPlumbLines(g, middle, top + Rope.LIFT);
        Rope.Draw(g, middle, top, GameForm.VIEW_Y, false);
        Held.Draw(g, left, top);
        Rope.Draw(g, middle, top, GameForm.VIEW_Y, true);
    }

    /// <summary>Nothing can take the place of a kitchen's last worktop, so it has no stitches.</summary>
    protected override void Mark()
    {
        base.Mark();
        if (Held is { } held)
        {
            foreach (var map in Player.GetShopMaps())
            {
                map.buildOkPos_.List.RemoveAll(cell => held.Missing((ShopChip)cell, From) != "");
            }
        }
    }

    protected bool TurnByKey()
    {
        if (Held == null || !Hub.IsPushSoftLabel(AppData.SOFT_ROTATE, 1 << GameView.KEYID_TURN))
        {
            return false;
        }
        Turn();
        Mark();
        return true;
    }

    /// <summary>A gate turns on to where it has places, if there are any.</summary>
    protected void Turn()
    {
        int left = Lib.DIR_LIST.Length;
        do
        {
            Held!.Turn();
        }
        while (--left > 0 && Held is HeldBuilding { IsEntrance: true } gate && gate.FindGatePlaces(Map).IsEmpty());
    }

    protected void AskToReplace(ShopChip cell)
    {
        bool isEquipment = Held is HeldEquipment;
        string question = MyFormBase.LT(isEquipment ? "下に厨房機材がありますが<br>置き換えますか" : "<po=m>下に施設がありますが<br>置き換えますか");
        string? loss = isEquipment ? cell.Equipment.Loss ?? LeavesBehind(cell) : null;
        question += loss == null ? "" : "<br>" + MyFormBase.LT(loss);
        int price = Held!.PriceBelow(Map, cell, From);
        bool isDear = price >= DEAR;
        Ask(isDear ? question + "<br>" + MyFormBase.LT("元にもどすには、<0>かかります", Area.Sum(price)) : question, cell, focus: isDear || loss != null ? 1 : 0);
    }
}
