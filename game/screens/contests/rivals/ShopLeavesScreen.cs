namespace form;

/// <summary>
/// A shop leaves its street: a rival who has earned enough, a friend whose stay is over, or a branch without funds. That one can be kept for half
/// of what its building cost.
/// </summary>
/// <param name="isSentHome">The player has sent the friend home before the time was over.</param>
internal sealed class ShopLeavesScreen(StoreInfo shop, bool isSentHome = false) : StreetScene(SubForm.TYPE_RIVAL_ESCAPE)
{
    /// <summary>What is happening.</summary>
    private const int WORDS = 0, QUESTION = 1, STAYS = 2, DUST = 3, DONE = 4;

    /// <summary>Frames until nobody stands outside a rival's house any more.</summary>
    private const int CROWD_TIME = 54;

    private int part_;

    protected override ShopMap Map => shop.Map;

    protected override IEnumerable<ShopChip> Ground => shop.chips_.SelectMany(row => row);

    private int Cost => shop.GetBaseModelData().GetContinueCost();

    protected override void Play()
    {
        switch (part_)
        {
            case WORDS:
                SayGoodbye();
                part_ = shop.IsPlayerStore() ? QUESTION : DUST;
                GoOn();
                break;
            case QUESTION:
                // Either answer costs much, so that nobody gives one by reading on.
                string question = $"{LT(shop.name_)}<br>{LT("<0>Gを払って、<br>お店と家具を残しますか", MyFormBase.Comma(Cost))}";
                Show(new AskScreen(SubForm.MakeTalkForm(Talk.TYPE_OPERATOR, $"{question}\t{SubForm.BUTTONSTR_HAI_IIE}", ""), answer => part_ = answer == 0 ? STAYS : DUST) { IsUnasked = true });
                break;
            case STAYS:
                part_ = Continue() ? DONE : QUESTION;
                break;
            case DUST when shop is { IsClosed: false, enemyInfo_: { } rival } && Frame < CROWD_TIME:
                SendCrowdHome(rival);
                break;
            case DUST when !shop.IsClosed:
                Remove();
                break;
            case DUST:
                Hub.UpdataEffect();
                part_ = Hub.SearchEffect(0) ? DUST : DONE;
                break;
            case DONE:
                Return();
                break;
        }
    }

    private void SayGoodbye()
    {
        if (shop.friendInfo_ is { } friend)
        {
            Map.Snowman.Leave();
            int[] words = isSentHome ? FixEvent.FORCE_RETURN_FRIEND : FixEvent.ESCAPE_FRIEND;
            Tell(words[Lib.Random(words.Length)], Talk.TYPE_INVITATION_FRIEND, Player.invitationFriend_.IndexOf(friend));
        }
        else if (shop.enemyInfo_ is { } rival)
        {
            Tell(FixEvent.EV_RIVAL_ESCAPE, Talk.TYPE_RIVAL, rival.modelID_);
        }
        else if (!Hub.eventList_[FixEvent.EV_FIRST_LOW_COST_STORE].CheckEvent())
        {
            Tell(FixEvent.EV_FIRST_LOW_COST_STORE);
        }
    }

    /// <summary>Pays for it. Whoever can't is asked again.</summary>
    private bool Continue()
    {
        if (!Pay(new(Cost)))
        {
            return false;
        }
        shop.escapeMoney_ = shop.escapeMoneyMax_;
        Hub.PlaySe(RESSND_SE_MONEY_NYUUKIN);
        Tell(FixEvent.EV_STORE_CONTINU);
        return true;
    }

    /// <summary>Takes the shop down in a cloud of dust. A branch's equipment and plan go back to the player.</summary>
    private void Remove()
    {
        foreach (var cell in Ground.Concat(shop.waitFloors_))
        {
            Hub.AddEffect(0, Map, cell.GetDrawX() + ShopMap.STEP_X, cell.GetDrawY() + ShopMap.STEP_Y, RESEFFECT_SEB_DESTRUCT_SMOKE);
        }
        if (shop.IsPlayerStore())
        {
            shop.GetBaseModelData().Add(1);
            if (!shop.clerk_.IsEmpty())
            {
                Hub.AddPopup(LT("店員を控室に移動しました"));
            }
        }
        Map.TakeDown(shop);
        Hub.PlaySe(RESSND_SE_DESTRUCT);
        Player.AddEffectChipParamUp(Map, Map.UpdateBuildParam());
        if (shop.friendInfo_ is { } friend)
        {
            Player.invitationFriend_.RemoveElement(friend);
            if (!isSentHome && friend.friendID_.Get() != 0)
            {
                Player.sendEscapeFriend_.Add(friend);
            }
        }
    }

    protected override void DrawScene(Graphics g, int x, int y)
    {
    }
}
