namespace game;

/// <summary>Buildings make each other, the shops and their tables more attractive.</summary>
public partial class ShopMap
{
    private int comboNum_;

    private readonly CacheArray<ShopChip>[] buildChipTmp_ = new CacheArray<ShopChip>[ChipModel.BUILD_TYPE_ALL];

    /// <summary>Works out all effects.</summary>
    /// <returns>What changed: {a building's cell or a shop, {popularity, charisma}} and {an interior part, {affinities at work}}.</returns>
    public Vector<object[]> UpdateBuildParam()
    {
        UpdataMapInfo(false);
        var changes = new Vector<object[]>();
        Vector<StoreInfo> shops = GetStores(store => !store.IsEnemyStore());
        var oldPopular = builds_.Select(chip => chip.Building.popular_).ToArray();
        var oldShops = shops.Select(store => (store.effectPopular_, store.effectCharisma_)).ToArray();
        foreach (ShopChip chip in builds_)
        {
            chip.Building.ResetEffect();
        }
        foreach (StoreInfo store in shops)
        {
            store.ResetEffect();
        }
        foreach (ShopChip chip in builds_)
        {
            SpreadEffect(chip);
        }
        for (int i = builds_.Size() - 1; i >= 0; i--)
        {
            builds_.ElementAt(i).Building.UpdateComb();
        }
        for (int i = 0; i < oldPopular.Length; i++)
        {
            ShopChip chip = builds_.ElementAt(i);
            chip.Building.UpdateParam();
            AddChange(changes, chip, chip.Building.popular_ - oldPopular[i], 0);
        }
        for (int i = 0; i < oldShops.Length; i++)
        {
            StoreInfo store = shops.ElementAt(i);
            store.UpdateParam();
            AddChange(changes, store, store.effectPopular_ - oldShops[i].effectPopular_, store.effectCharisma_ - oldShops[i].effectCharisma_);
        }
        foreach (StoreInfo store in shops)
        {
            UpdateTableCompati(store, changes);
        }
        GetBuildComboNum(true);
        return changes;
    }

    /// <summary>The map's popularity or charisma as {sum, what the shops have of it, number of shops}.</summary>
    public int[] GetAllParam(bool isPopular)
    {
        int total = 0, shops = 0, sum = 0;
        foreach (StoreInfo store in stores_)
        {
            if (!store.IsEnemyStore())
            {
                total += store.GetStoreParam(isPopular ? StoreInfo.STORE_PARAM_POPULAR : StoreInfo.STORE_PARAM_CHARISMA);
                shops++;
            }
        }
        foreach (ShopChip chip in builds_)
        {
            sum += isPopular ? chip.building_?.popular_ ?? 0 : 0;
        }
        return [sum + total, total, shops];
    }

    /// <summary>The map's value as the player sees it: the buildings' popularity and the average of the shops.</summary>
    public int GetAllParamRate(bool isPopular)
    {
        int[] param = GetAllParam(isPopular);
        return param[0] - param[1] + (param[2] == 0 ? 0 : param[1] / param[2]);
    }

    /// <summary>The buildings of a type that can be visited, until the next call for it.</summary>
    public CacheArray<ShopChip> GetBuildChip(int buildType)
    {
        CacheArray<ShopChip> found = buildChipTmp_[buildType] ??= new();
        found.RemoveAllElements();
        foreach (ShopChip chip in builds_)
        {
            if (chip.building_?.GetModel() is { type_: ChipModel.TYPE_BUILD } model && model.buildType_ == buildType && chip.noRoad_ != 0
                && (buildType != ChipModel.BUILD_TYPE_STAGE || chip.Building.GetStageRegion() != null && chip.Building.GetStageRatio() < 100))
            {
                found.Add(chip);
            }
        }
        return found;
    }

    /// <summary>How many kinds of combinations stand on the map.</summary>
    /// <param name="reset">Counts them anew.</param>
    public int GetBuildComboNum(bool reset)
    {
        if (reset)
        {
            comboNum_ = apdat_.buildComboList_.Count(combo => combo.find_ != 1 && builds_.Any(chip => chip.Building.combo_.Contains(combo)));
        }
        return comboNum_;
    }

    private static void AddChange(Vector<object[]> changes, object thing, int popular, int charisma)
    {
        if (popular != 0)
        {
            changes.AddElement([thing, new[] { popular, charisma }]);
        }
    }

    /// <summary>Lists a building wherever its effect reaches.</summary>
    private void SpreadEffect(ShopChip from)
    {
        if (from.noRoad_ == 0 || from.Building.GetModel().type_ == ChipModel.TYPE_ENTRANCE)
        {
            return;
        }
        foreach (ShopChip chip in GetEffectArea(from, from.Building.GetModel()))
        {
            Vector<ShopChip>? list = chip switch
            {
                _ when chip == from => null,
                { store_: { } store } => store.info_.IsEnemyStore() ? null : store.info_.effectChips_,
                { building_: { build_: 1 } building, noRoad_: not 0 } when building.GetModel().type_ != ChipModel.TYPE_ENTRANCE => building.effect_,
                _ => null,
            };
            if (list is not null && !list.Contains(from))
            {
                list.AddElement(from);
            }
        }
    }

    /// <summary>The cells in reach of a building: a square for an even range, a disc for an odd one.</summary>
    public IEnumerable<ShopChip> GetEffectArea(ShopChip center, ChipModel model)
    {
        int range = model.buildEffectArea_, reach = range / 2 + range % 2;
        for (int y = -reach; y <= reach; y++)
        {
            for (int x = -reach; x <= reach; x++)
            {
                if ((range % 2 == 0 || x * x + y * y <= reach * reach) && GetMapChip(center.GetAX() + x, center.GetAY() + y) is { } chip)
                {
                    yield return chip;
                }
            }
        }
    }

    /// <summary>Environment buildings in a shop change what its tables do to those who sit there.</summary>
    private void UpdateTableCompati(StoreInfo store, Vector<object[]> changes)
    {
        var tables = new List<ShopChip>();
        var environments = new List<ShopChip>();
        foreach (ShopChip[] row in store.chips_)
        {
            foreach (ShopChip chip in row)
            {
                if (chip.building_?.GetModel() is { type_: ChipModel.TYPE_BUILD, buildType_: ChipModel.BUILD_TYPE_ENVIRONMENT })
                {
                    environments.Add(chip);
                }
                if (chip.Interior.parts_?.GetTableCompati() is { } compati)
                {
                    Array.Fill(compati, (sbyte)1);
                    tables.Add(chip);
                }
            }
        }
        foreach (ShopChip environment in environments)
        {
            int compati = environment.Building.GetModel().environmentEffect_;
            foreach (ShopChip table in GetEffectArea(environment, environment.Building.GetModel()).Where(tables.Contains))
            {
                if (table.Interior.parts_?.GetTableCompati() is { } flags && Lib.CheckLength(flags, compati))
                {
                    flags[compati] = 0;
                }
            }
        }
        foreach (ShopChip table in tables)
        {
            if (table.Interior.parts_ is { } parts && parts.GetTableCompati()?.Count(flag => flag == 0) is > 0 and var working)
            {
                changes.AddElement([parts, new[] { working }]);
            }
        }
    }
}
