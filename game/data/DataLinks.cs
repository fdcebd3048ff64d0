namespace data;

/// <summary>Once all tables are read, rows learn which rows of others they belong to.</summary>
public static class DataLinks
{
    public static void Make(AppData hub)
    {
        for (int i = 0; i < hub.prefectureList_.Length; i++)
        {
            Prefecture place = hub.prefectureList_[i];
            foreach (int[] guest in place.customer_)
            {
                hub.customerList_[guest[Prefecture.CUS_INDEX]].prefectureIndex_ = i;
            }
            foreach (int invest in place.invest_)
            {
                hub.investBuildList_[invest].prefectureID_ = place.id_;
            }
        }
        foreach (JapanRegion region in hub.japanRegionList_)
        {
            LinkRegion(hub, region);
        }
    }

    private static void LinkRegion(AppData hub, JapanRegion region)
    {
        foreach (int index in region.prefecture_)
        {
            Prefecture place = hub.prefectureList_[index];
            place.regionID_ = region.id_;
            foreach (int invest in place.invest_)
            {
                region.invests_.AddElement(hub.investBuildList_[invest]);
            }
        }
        foreach (InvestBuild invest in hub.investBuildList_)
        {
            if (invest != null && invest.general_ != 1 && !region.invests_.Contains(invest))
            {
                region.invests_.AddElement(invest);
            }
        }
        foreach (SugorokuMapModel map in hub.sugorokuMapList_)
        {
            if (map.gradeMap_ != 1 || map.japanRegion_ == region.id_)
            {
                region.sugoroku_.AddElement(map);
            }
        }
    }
}
