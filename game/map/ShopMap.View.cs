namespace game;

/// <summary>What of the map the camera may show.</summary>
public partial class ShopMap
{
    public override void UpdateMapChipView()
    {
        if (mode_ == MODE_MUSEUM)
        {
            // The screens that tell of rivals go to wherever their shops are.
            bool all = FormManagerBase.GetInstance()?.GetTopForm() is SubForm { type_: SubForm.TYPE_APPEAR_ENEMY_STORE or SubForm.TYPE_DEFEAT_RIVAL_STORE };
            ShowTown(all);
        }
        else
        {
            base.UpdateMapChipView();
        }
    }

    /// <param name="all">The camera may leave the town.</param>
    public void ShowTown(bool all) => SetView(chip => all || IsInTown((ShopChip)chip));

    /// <summary>The middle of a shop's floor in pixels of the map, valid until the next call.</summary>
    public int[] GetStoreMiddle(StoreInfo shop)
    {
        int[] first = GetCellCenter(shop.parentX_, shop.parentY_);
        int x = first[0], y = first[1];
        int[] last = GetCellCenter(shop.parentX_ + shop.chips_[0].Length - 1, shop.parentY_ + shop.chips_.Length - 1);
        (last[0], last[1]) = ((x + last[0]) / 2, (y + last[1]) / 2);
        return last;
    }

    /// <summary>Rivals' shops and the open shopping area are all there is to see in town.</summary>
    private static bool IsInTown(ShopChip chip) =>
        chip.IsOpenInside() || chip.store_?.info_.IsEnemyStore() == true;
}
