/*
 * Writes and reads a guest through one method, Transfer, so that both directions go through the
 * same fields in the same order. That order is the format of the save: moving, adding or dropping
 * a line shifts whatever follows it. The map is kept as an index and becomes a reference only in
 * DeserializeFinal, which has to run after Load, once the player's maps exist.
 */
namespace game;

/// <summary>The guest in a save.</summary>
public partial class HumanCustomer
{
    /// <summary>The guest's map among all maps, which are there only once everything is loaded.</summary>
    private int loadFinalMapIndex_ = -1;

    public override void Save(OutputStream os)
    {
        // The index is worked out just before writing, as map_ itself isn't transferred.
        loadFinalMapIndex_ = apdat_.player_.MapIndexOf(map_);
        Transfer(new(os));
    }

    public override void Load(InputStream ism) => Transfer(new(ism));

    private void Transfer(SaveStream save)
    {
        TransferBase(save);
        save.Value(ref modelIndex_);
        // Somebody of no known kind would end the game at his first step.
        modelIndex_ = Lib.CheckLength(apdat_.customerList_, modelIndex_) ? modelIndex_ : 0;
        save.IntArrays(ref subScript_);
        save.Value(ref storeID_);
        save.Value(ref storeAx_);
        save.Value(ref storeAy_);
        save.Value(ref storeQueueIndex_);
        // The ticket's fields are in the stream only if the guest has one.
        if (save.Presence(ref ticket_))
        {
            Ticket.Transfer(save, this);
        }
        save.Value(ref showTicket_);
        save.Value(ref haveMoney_);
        save.Value(ref haveMoneyMax_);
        save.Value(ref loadFinalMapIndex_);
        save.Value(ref satietyLevel_);
        save.Value(ref interestCount_);
        save.Value(ref interestValue_);
        save.Value(ref reviewer_);
        save.Value(ref reviewEatEnd_);
        save.Value(ref evaluationRatio_);
        save.Value(ref aura_);
        save.Value(ref addPatienceMax_);
        save.IntArrays(ref visitBuildHistory_);
        save.IntArrays(ref interestEffect_);
        save.Value(ref atmChage_);
        save.Value(ref appearWait_);
        save.Value(ref buildID_);
        save.Value(ref buildAx_);
        save.Value(ref buildAy_);
        save.Value(ref buildQueueIndex_);
        save.Value(ref visitBuildIndex_);
        // An entry that doesn't exist yet gets its array here; only its first element is saved.
        save.List(ref pointGetStock_, point =>
        {
            point ??= [0];
            save.Value(ref point[0]);
            return point;
        });
        save.Value(ref dashTime_);
        save.Value(ref dashRatio_);
        save.Value(ref inShopFlag_);
        save.IntArrays(ref visitStoreHistoty_);
        save.Value(ref exerciseEffect_);
        save.List(ref sideTicket_, side =>
        {
            // The owner isn't in the stream: Transfer is handed this guest and sets the link
            // again.
            side ??= new();
            side.Transfer(save, this);
            return side;
        });
        save.Value(ref sideAdd_);
        save.Value(ref stageBonusType_);
        save.Value(ref stageBonusValue_);
    }

    public override void DeserializeFinal() => map_ = (ShopMap?)apdat_.player_.GetMap(loadFinalMapIndex_);
}
