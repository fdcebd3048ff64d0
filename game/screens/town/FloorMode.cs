namespace form;

/// <summary>Lays a road or another floor.</summary>
internal sealed class FloorMode(GameForm town, ChipModel floor) : AreaMode(town, GameForm.STATE_BUILD_ROAD)
{
    private readonly string where_ = MyFormBase.LT("どこから<0>を敷きますか", MyFormBase.LT(floor.name_));

    public override (string Text, int Price) Advice =>
        Start == null ? (where_, 0) : ("どこまで敷きますか?", Price);

    protected override object Selection => new[] { FLOORS };

    private int Price => Cells().Count(chip => chip.floorIndex_ != floor.id_) * floor.buildCost_;

    public override bool Allows(ShopChip? cell) => cell?.CheckBuildFloor() == true;

    protected override void Act(ShopChip? cell)
    {
        if (!Town.IsPushSelect || !Allows(cell))
        {
            LeaveByKey();
        }
        else if (Start == null)
        {
            Start = cell;
        }
        else if (Price is var price && CanPay(price))
        {
            Hub.PlaySe(RESSND_SE_SECCHI);
            Player.Pay(new(price));
            Lay(floor.id_);
        }
    }
}
