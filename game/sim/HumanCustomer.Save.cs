namespace game;

/// <summary>The guest in a save.</summary>
public partial class HumanCustomer
{
    private int loadFinalMapIndex_ = -1;

    public override void Save(OutputStream os)
    {
        SaveBase(os);
        StreamUtil.WriteInt(os, modelIndex_);
        SaveRows(os, subScript_);
        StreamUtil.WriteInt(os, storeID_);
        StreamUtil.WriteShort(os, storeAx_);
        StreamUtil.WriteShort(os, storeAy_);
        StreamUtil.WriteShort(os, storeQueueIndex_);
        StreamUtil.WriteBoolean(os, ticket_ == null);
        ticket_?.Save(os);
        StreamUtil.WriteByte(os, showTicket_);
        StreamUtil.WriteInt(os, haveMoney_);
        StreamUtil.WriteInt(os, haveMoneyMax_);
        StreamUtil.WriteInt(os, apdat_.player_.MapIndexOf(map_));
        StreamUtil.WriteInt(os, satietyLevel_);
        StreamUtil.WriteInt(os, interestCount_);
        StreamUtil.WriteInt(os, interestValue_);
        StreamUtil.WriteByte(os, reviewer_);
        StreamUtil.WriteByte(os, reviewEatEnd_);
        StreamUtil.WriteInt(os, evaluationRatio_);
        StreamUtil.WriteInt(os, aura_);
        StreamUtil.WriteInt(os, addPatienceMax_);
        SaveRows(os, visitBuildHistory_);
        SaveRows(os, interestEffect_);
        StreamUtil.WriteByte(os, atmChage_);
        StreamUtil.WriteInt(os, appearWait_);
        StreamUtil.WriteInt(os, buildID_);
        StreamUtil.WriteInt(os, buildAx_);
        StreamUtil.WriteInt(os, buildAy_);
        StreamUtil.WriteInt(os, buildQueueIndex_);
        StreamUtil.WriteInt(os, visitBuildIndex_);
        StreamUtil.WriteInt(os, pointGetStock_.Size());
        foreach (int[] point in pointGetStock_)
        {
            StreamUtil.WriteInt(os, point[0]);
        }
        StreamUtil.WriteInt(os, dashTime_);
        StreamUtil.WriteInt(os, dashRatio_);
        StreamUtil.WriteByte(os, inShopFlag_);
        SaveRows(os, visitStoreHistoty_);
        StreamUtil.WriteInt(os, exerciseEffect_);
        StreamUtil.WriteInt(os, sideTicket_.Size());
        foreach (SideTicket side in sideTicket_)
        {
            side.Save(os);
        }
        StreamUtil.WriteInt(os, sideAdd_);
        StreamUtil.WriteInt(os, stageBonusType_);
        StreamUtil.WriteInt(os, stageBonusValue_);
    }

    public override void Load(InputStream ism)
    {
        LoadBase(ism);
        modelIndex_ = StreamUtil.ReadInt(ism);
        subScript_ = LoadRows(ism);
        storeID_ = StreamUtil.ReadInt(ism);
        storeAx_ = StreamUtil.ReadShort(ism);
        storeAy_ = StreamUtil.ReadShort(ism);
        storeQueueIndex_ = StreamUtil.ReadShort(ism);
        if (StreamUtil.ReadByte(ism) == 0)
        {
            ticket_ = new RamenTicket();
            ticket_.Load(ism, this);
        }
        showTicket_ = StreamUtil.ReadByte(ism);
        haveMoney_ = StreamUtil.ReadInt(ism);
        haveMoneyMax_ = StreamUtil.ReadInt(ism);
        loadFinalMapIndex_ = StreamUtil.ReadInt(ism);
        satietyLevel_ = StreamUtil.ReadInt(ism);
        interestCount_ = StreamUtil.ReadInt(ism);
        interestValue_ = StreamUtil.ReadInt(ism);
        reviewer_ = StreamUtil.ReadByte(ism);
        reviewEatEnd_ = StreamUtil.ReadByte(ism);
        evaluationRatio_ = StreamUtil.ReadInt(ism);
        aura_ = StreamUtil.ReadInt(ism);
        addPatienceMax_ = StreamUtil.ReadInt(ism);
        visitBuildHistory_ = LoadRows(ism);
        interestEffect_ = LoadRows(ism);
        atmChage_ = StreamUtil.ReadByte(ism);
        appearWait_ = StreamUtil.ReadInt(ism);
        buildID_ = StreamUtil.ReadInt(ism);
        buildAx_ = StreamUtil.ReadInt(ism);
        buildAy_ = StreamUtil.ReadInt(ism);
        buildQueueIndex_ = StreamUtil.ReadInt(ism);
        visitBuildIndex_ = StreamUtil.ReadInt(ism);
        for (int count = StreamUtil.ReadInt(ism); count > 0; count--)
        {
            pointGetStock_.AddElement([StreamUtil.ReadInt(ism)]);
        }
        dashTime_ = StreamUtil.ReadInt(ism);
        dashRatio_ = StreamUtil.ReadInt(ism);
        inShopFlag_ = StreamUtil.ReadByte(ism);
        visitStoreHistoty_ = LoadRows(ism);
        exerciseEffect_ = StreamUtil.ReadInt(ism);
        for (int count = StreamUtil.ReadInt(ism); count > 0; count--)
        {
            var side = new SideTicket();
            side.Load(ism, this);
            sideTicket_.AddElement(side);
        }
        sideAdd_ = StreamUtil.ReadInt(ism);
        stageBonusType_ = StreamUtil.ReadInt(ism);
        stageBonusValue_ = StreamUtil.ReadInt(ism);
    }

    public override void DeserializeFinal() => map_ = (ShopMap)apdat_.player_.GetMap(loadFinalMapIndex_);
}
