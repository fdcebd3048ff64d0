namespace game;

/// <summary>What of the map the camera may show.</summary>
public partial class ShopMap
{
    public override void UpdateMapChipView()
    {
        if (mode_ == MODE_MUSEUM)
        {
            // The screens that tell of rivals go to wherever their shops are.
            bool all = FormManagerBase.GetInstance()?.GetTopForm() is SubForm { type_: 52 or 55 };
            SetView(chip => all || IsInTown((ShopChip)chip));
        }
        else if (apdat_.player_.CheckEventFlag(Player.FLAG_INVITATION_FRIEND))
        {
            base.UpdateMapChipView();
        }
        else
        {
            SetShopView(stores_.ElementAt(0));
        }
    }

    /// <summary>Rivals' shops and the open shopping area are all there is to see in town.</summary>
    private static bool IsInTown(ShopChip chip) =>
        chip.IsOpenInside() || chip.baseType_ == ShopChip.BASE_TYPE_ENEMY_AREA && chip.store_ != null;

    /// <summary>Before friends come, the street is seen from one place: with the head shop in the middle.</summary>
    private void SetShopView(StoreInfo shop)
    {
        int width = GameView.GetInstance().WholeWidth, height = GameView.GetInstance().WholeHeight;
        int[] box = shop.GetBBox(shop.parentX_, shop.parentY_);
        viewX_ = box[0] + 2 * STEP_X + (box[2] - STEP_X) / 2 - width / 2;
        viewY_ = box[1] - height / 2 + (box[3] + STEP_Y) / 2 + GameForm.VIEW_Y / 2 - 2 * STEP_Y;
        (viewW_, viewH_) = (width, height - GameForm.VIEW_Y);
        (bboxX_, bboxY_, bboxW_, bboxH_) = (viewX_, viewY_, viewW_, viewH_);
        InitDrawArea();
    }
}
