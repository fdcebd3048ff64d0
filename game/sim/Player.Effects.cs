namespace game;

/// <summary>What the maps show when buildings changed the worth of their neighbours.</summary>
public partial class Player
{
    private const int MATCH_FRAMES = 30;

    private readonly List<ParamUpEffect> paramUpEffect_ = [];
    private readonly List<TableMatch> paramTable_ = [];

    /// <summary>Shows the changes of a map in place of those that were shown.</summary>
    /// <param name="v">As <see cref="ShopMap.UpdateBuildParam"/> reports them, or null for none.</param>
    public void AddEffectChipParamUp(ShopMap map, Vector<object[]> v)
    {
        if (v is null)
        {
            return;
        }
        paramUpEffect_.Clear();
        paramTable_.Clear();
        foreach (object[] change in v)
        {
            int[] values = (int[])change[1];
            switch (change[0])
            {
                case ShopChip chip:
                    AddEffectChipParamUp(map, chip.GetDrawX(), chip.GetDrawY(), values[0], values[1], chip.Building);
                    break;
                case StoreInfo store:
                    var last = store.chips_[^1][store.chips_[0].Length - 1];
                    AddEffectChipParamUp(map, last.GetDrawX(), last.GetDrawY(), values[0], values[1], null);
                    break;
                case ShopChip.Store.Parts table:
                    paramTable_.Add(new(map, table.parent_.GetDrawX(), table.parent_.GetDrawY(), values[0]));
                    break;
            }
        }
        if (paramTable_.Count == 0)
        {
            TakeBackPraise(FixEvent.EV_TABLE_COMPATI);
        }
        if (map == museumShopMap_ && map.GetBuildComboNum(false) == 0)
        {
            TakeBackPraise(FixEvent.EV_BUILD_COMPATI);
        }
    }

    /// <summary>What was to be praised is gone before anybody said so. It may come again.</summary>
    private void TakeBackPraise(int praise)
    {
        if (delayEventStock_.List.RemoveAll(run => ((DelayEvent)run).eventID_ == praise) > 0)
        {
            Hub.eventList_[praise].exeNum_ = 0;
        }
    }

    public void AddEffectChipParamUp(ShopMap map, int x, int y, int popular, int charisma, ShopBuild? build) =>
        paramUpEffect_.Add(new(map, x, y, popular, charisma, build));

    /// <summary>One step of all effects.</summary>
    public void UpdateParamUpEffect()
    {
        if (paramTable_.RemoveAll(match => ++match.Frame > MATCH_FRAMES) > 0)
        {
            Hub.StartEvent(FixEvent.EV_TABLE_COMPATI);
        }
        for (int i = paramUpEffect_.Count - 1; i >= 0; i--)
        {
            var effect = paramUpEffect_[i];
            if (!effect.Update())
            {
                paramUpEffect_.RemoveAt(i);
                if (effect.HasCombo && effect.Map == museumShopMap_)
                {
                    Hub.StartEvent(FixEvent.EV_BUILD_COMPATI);
                }
            }
        }
    }

    public void DrawParamUpEffect(Graphics g, ShopMap map, int ofx, int ofy)
    {
        foreach (var effect in paramUpEffect_)
        {
            if (effect.Map == map)
            {
                effect.Draw(g, ofx, ofy);
            }
        }
        foreach (var match in paramTable_)
        {
            if (match.Map == map)
            {
                int x = ofx + match.X + ShopMap.STEP_X, y = ofy + match.Y + ShopMap.STEP_Y - 20 + match.Frame / 4 % 2;
                BalloonData.Draw(g, x, y, ParamUpEffect.WidthOfCombos(match.Count));
                ParamUpEffect.DrawCombos(g, x, y - 18, match.Count);
            }
        }
    }

    /// <summary>A table whose neighbours began to suit it.</summary>
    private sealed class TableMatch(ShopMap map, int x, int y, int count)
    {
        public readonly ShopMap Map = map;
        public readonly int X = x, Y = y, Count = count;
        public int Frame;
    }
}
