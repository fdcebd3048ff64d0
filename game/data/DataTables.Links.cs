namespace data;

public static partial class DataTables
{
    /// <summary>Tells guests, prefectures, investments and boards where they belong, once all tables are there.</summary>
    private static void Link(AppData hub)
    {
        for (int i = 0; i < hub.prefectureList_.Length; i++)
        {
            var prefecture = hub.prefectureList_[i];
            Array.ForEach(prefecture.customer_, entry => hub.customerList_[entry[Prefecture.CUS_INDEX]].prefectureIndex_ = i);
            Array.ForEach(prefecture.invest_, id => hub.investBuildList_[id].prefectureID_ = prefecture.id_);
        }
        foreach (var region in hub.japanRegionList_)
        {
            LinkRegion(hub, region);
        }
    }

    private static void LinkRegion(AppData hub, JapanRegion region)
    {
        foreach (int id in region.prefecture_)
        {
            hub.prefectureList_[id].regionID_ = region.id_;
            Array.ForEach(hub.prefectureList_[id].invest_, invest => region.invests_.Add(hub.investBuildList_[invest]));
        }
        Add(region.invests_, hub.investBuildList_, invest => invest != null && invest.general_ != 1);
        Add(region.sugoroku_, hub.sugorokuMapList_, board => board.gradeMap_ != 0 && board.japanRegion_ == region.id_);
        Add(region.sugoroku_, hub.sugorokuMapList_, board => board.gradeMap_ != 1);
    }

    private static void Add<T>(Vector<T> list, T[] rows, Predicate<T> belongs)
    {
        foreach (var row in Array.FindAll(rows, belongs))
        {
            list.Add(row);
        }
    }
}
