namespace game;

/// <summary>What is brought up to date once a frame, before the frame's steps: caches, queues, and which events may come.</summary>
public partial class Player
{
    public void UpdateDatas()
    {
        if (!updateDatasFlag_)
        {
            return;
        }
        (getClearRegionNumTmp_, museumPopular_) = (-1, -1);
        prefectureAllLv_ = 0;
        foreach (var prefecture in Hub.prefectureList_)
        {
            prefectureAllLv_ += prefecture.find_ == 0 ? 1 : 0;
        }
        foreach (var map in GetShopMaps())
        {
            foreach (var store in map.stores_)
            {
                RefreshStore(store);
            }
        }
        foreach (var human in Hub.humans_[AppData.HUMAN_CLERK])
        {
            human.underCheck_ = false;
            ((HumanClerk)human).clerk_.skillParamCache_.AsSpan().Fill(-1);
        }
        foreach (var human in Hub.humans_[AppData.HUMAN_CUSTOMER])
        {
            human.underCheck_ = false;
            ((HumanCustomer)human).paramCache_.AsSpan().Fill(-1);
        }
        MoveUpQueues();
        RefreshEvents();
    }

    private static void RefreshStore(StoreInfo store)
    {
        store.ClearCaches();
        store.clerkServiceOrderCount_ = store.clerkServicePassCount_ = store.clerkCookMainCount_ = store.clerkCookSideCount_ = 0;
        foreach (var clerk in store.clerk_)
        {
            if (clerk.IsSleeping())
            {
                // Others take over until they wake up.
                continue;
            }
            switch (clerk.mainCategory_, clerk.subCategory_)
            {
                case (HumanClerk.MAIN_CATEGORY_SERVICE, HumanClerk.SERVICE_CATEGORY_ORDER): store.clerkServiceOrderCount_++; break;
                case (HumanClerk.MAIN_CATEGORY_SERVICE, HumanClerk.SERVICE_CATEGORY_PASS): store.clerkServicePassCount_++; break;
                case (HumanClerk.MAIN_CATEGORY_COOKING, HumanClerk.COOK_CATEGORY_RAMEN): store.clerkCookMainCount_++; break;
                case (HumanClerk.MAIN_CATEGORY_COOKING, HumanClerk.COOK_CATEGORY_SIDE_MENU): store.clerkCookSideCount_++; break;
            }
        }
    }

    /// <summary>Finds the scripted events with conditions that can hold in this region, and counts what the conditions ask for.</summary>
    private void RefreshEvents()
    {
        if (eventList_ is null)
        {
            eventList_ = new();
            foreach (var e in Hub.eventList_)
            {
                if (e?.MayStartIn(regionIndex_) == true)
                {
                    eventList_.Add(e);
                }
            }
        }
        (FixEvent.regularNum_, FixEvent.rallyWin_) = (0, GetRegion().CountVictories());
        foreach (int id in GetRegion().prefecture_)
        {
            var place = Hub.prefectureList_[id];
            place.regularNum_ = place.GetRegularCount();
            FixEvent.regularNum_ += place.regularNum_;
        }
    }
}
