namespace game;

/// <summary>How the dishes of rivals in town weaken a shop's own, in percent.</summary>
public static class Rivals
{
    /// <param name="store">The shop that suffers; null for none.</param>
    /// <param name="share">How often a rival's dish counts against the value.</param>
    public static int GetEffect(StoreInfo? store, int type, Func<EnemyStoreModel.Menu, int, int> share)
    {
        var player = AppData.GetInstance().player_;
        if (store == null || player.GetUseOtherItem(ItemData.OTHER_TYPE_RIVAL_GUARD) != null || !player.IsEnableEnemyStore())
        {
            return 0;
        }
        var effect = 0;
        foreach (var rival in player.museumShopMap_.stores_)
        {
            if (rival.enemyInfo_ == null)
            {
                continue;
            }
            foreach (var menu in rival.enemyInfo_.menu_)
            {
                effect += menu.impact_ * share(menu, type);
            }
        }
        var guard = store.GetEquipOtherEffect(StoreEquip.O_TYPE_RIVAL_GUARD) + store.SumSkill(ClerkSkill.TYPE_RIVAL_GUARD);
        return Math.Max(effect.Lowered(guard), 0);
    }
}
