namespace form;

public partial class SubForm
{
    /// <summary>A tab of the build menu, with everything on it that the player knows.</summary>
    public sealed class BuildTab
    {
        public const int TAB_KITCHEN = 0, TAB_IN_STORE = 1, TAB_ENVIROMENT = 2, TAB_BUILD = 3, TAB_STORE = 4;

        public static readonly string[] TAB_LIST = ["厨房", "テーブル", "環境", "施設", "店舗"];

        public readonly int tab_;
        public readonly string name_;

        /// <summary>Items in a row, and how many are seen at once.</summary>
        public readonly int div_, showMax_;

        public readonly List<MarkedData> content_;

        public BuildTab(int tab)
        {
            (tab_, name_) = (tab, TAB_LIST[tab]);
            (div_, showMax_) = tab == TAB_STORE ? (1, 3) : (2, 6);
            content_ = [.. Known(tab)];
        }

        private static IEnumerable<MarkedData> Known(int tab) => tab switch
        {
            TAB_KITCHEN => apdat_.storeEquipList_.Where(equipment => equipment.find_ == 0),
            TAB_IN_STORE => apdat_.storePartsList_.Where(part => part.find_ == 0 && part.IsFreeBuild()),
            TAB_ENVIROMENT => apdat_.chipModelList_.Where(chip => chip.find_ == 0 && chip.IsMapChange()),
            TAB_BUILD => apdat_.chipModelList_.Where(chip => chip.find_ == 0 && !chip.IsMapChange()
                && chip.type_ is ChipModel.TYPE_ENTRANCE or ChipModel.TYPE_BUILD),
            _ => apdat_.storeDataList_.Where(store => store.find_ == 0 && store.type_ == StoreData.TYPE_MUSEUM),
        };
    }
}
