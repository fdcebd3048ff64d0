namespace game;

/// <summary>Where a rival opens: the shop's door and ticket machine stand on the street, the rest of it beside that.</summary>
/// <param name="Corner">The shop's first cell.</param>
/// <param name="IsStreetLeft">The street lies on the shop's left.</param>
public sealed record RivalSite(ShopMap Map, ShopChip Corner, StoreData Building, bool IsStreetLeft)
{
    /// <summary>The cells on which the house itself will stand.</summary>
    public IEnumerable<ShopChip> Ground =>
        from row in Enumerable.Range(0, Building.height_)
        from column in Enumerable.Range(IsStreetLeft ? 1 : 0, Building.width_ - 1)
        select Map.GetMapChip(Corner.GetAX() + column, Corner.GetAY() + row);

    public bool IsFree => Map.CheckApperEnemyStore(Building, Corner);

    /// <summary>The site at a cell beside a street; null if the building doesn't fit there or can't face that way.</summary>
    public static RivalSite? Beside(ShopMap map, ShopChip cell, StoreData building)
    {
        bool isStreetLeft = map.GetMapChip(cell.GetAX() + 1, cell.GetAY()) is not { baseType_: ShopChip.BASE_TYPE_SHOP_OUT_ROAD };
        int left = cell.GetAX() + (isStreetLeft ? -1 : 2 - building.width_);
        return (isStreetLeft ? building.modelRightID_ : building.modelID_) != -1 && map.GetMapChip(left, cell.GetAY()) is { } corner
            && map.CheckApperEnemyStore(building, corner) ? new(map, corner, building, isStreetLeft) : null;
    }

    public void Build(EnemyStoreModel rival) => Map.BuildEnemyStore(rival, Corner, Building, (sbyte)(IsStreetLeft ? 1 : 0));
}
