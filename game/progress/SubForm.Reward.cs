/*
 * Shows one reward with its text and hands it over. The form carries either an upgrade, rankData_
 * with its number in value1_, or a reward array in list1_; whether rankData_ is null decides this
 * for the text, the picture and the handover alike. InitGetEvent prepares the text, ProGetEvent
 * lets the crowd cheer and then waits for the select key, and TakeReward closes the form and gives
 * the thing. The screen's HandOver calls TakeReward too, without that wait. A new upgrade needs
 * its effect in TakeBonus and its sentence in GetBonusText.
 */
namespace form;

/// <summary>The player gets something, and everybody cheers. Confirming hands it over.</summary>
public partial class SubForm
{
    private const int REWARD_CHEERS = 0, REWARD_TELLS = 1;

    /// <summary>The messages for one thing and for several.</summary>
    private const int MESSAGE_SEVERAL = 9, MESSAGE_ONE = 10;

    /// <summary>The cap that one step of its upgrade adds.</summary>
    private const int POINTS_A_STEP = 10;

    internal static readonly Screen rewardScreen_ = new Screen<SubForm>(TYPE_GET_EVENT)
    {
        RightKey = AppData.SOFT_NONE, Init = form => form.InitGetEvent(), Update = form => form.ProGetEvent(),
        Draw = (form, g) => form.DrawGetEvent(g), HandOver = form => form.TakeReward(),
    };

    /// <summary>What each upgrade raises, and what it allows.</summary>
    private static readonly Dictionary<int, int>
        bonusStates_ = new()
        {
            [Rank.TYPE_THICK_LIMIT_UP] = Player.STATE_THICK_PLUS, [Rank.TYPE_THICK_LIMIT_DOWN] = Player.STATE_THICK_MINUS,
            [Rank.TYPE_SOUP_MATERIAL_UP] = Player.STATE_SOUP_MATERIAL, [Rank.TYPE_TOPPING_UP] = Player.STATE_TOPPING,
            [Rank.TYPE_POINT_UP] = Player.STATE_POINT, [Rank.TYPE_LINE_FLOOR] = Player.STATE_LINE_FLOOR,
            [Rank.TYPE_INVEST_UP] = Player.STATE_INVEST_NUM, [Rank.TYPE_STRATEGY_UP] = Player.STATE_STRATEGY,
            [Rank.TYPE_MOVE_ITEM_UP] = Player.STATE_MOVE_ITEM,
        },
        bonusFlags_ = new()
        {
            [Rank.TYPE_RAMEN_OIL] = Player.FLAG_RAMEN_TYPE_OIL, [Rank.TYPE_RAMEN_TUKE] = Player.FLAG_RAMEN_TYPE_TUKE,
            [Rank.TYPE_RAMEN_HIYASHI] = Player.FLAG_RAMEN_TYPE_HIYASHI,
        };

    private void InitGetEvent()
    {
        SetEvent(EVENT_HAPPY);
        text_ = rankData_ != null ? GetBonusText(rankData_, value1_) : GetRewardText(list1_);
    }

    private bool ProGetEvent()
    {
        formMan_.DrawAllForms();
        if (processStep_ == REWARD_CHEERS)
        {
            // frame_ leaves 0 in this same update, so the jingle starts once.
            if (frame_ == 0)
            {
                apdat_.PlayJingle(RESSND_SE_YOROKOBI);
            }
            // The change resets frame_, so ARRIVAL_REST counts from the moment the text appears. A
            // press during the cheers or too soon after them takes nothing.
            if (++frame_ > JINGLE_FRAMES)
            {
                (processStep_, frame_) = (REWARD_TELLS, 0);
            }
        }
        else if (++frame_ > ARRIVAL_REST && IsPushSelect)
        {
            TakeReward();
        }
        return true;
    }

    private void TakeReward()
    {
        Pop();
        if (rankData_ != null)
        {
            TakeBonus(rankData_, value1_);
        }
        else if (value9_ == 0)
        {
            // With any other value9_ the reward is only shown, and nothing is added here.
            Get.Add(list1_);
        }
    }

    private static void TakeBonus(Rank.Data bonus, int num)
    {
        var player = apdat_.player_;
        int type = bonus.GetTypeA();
        // Paid before the type is looked at, so also for a type that matches none of the branches
        // below.
        Pay(bonus, num);
        if (bonusStates_.TryGetValue(type, out int state))
        {
            // GetBonusText announces the same product, so both must use POINTS_A_STEP: 3 steps
            // raise the cap by 30.
            player.state_[state].Add(type == Rank.TYPE_POINT_UP ? num * POINTS_A_STEP : num);
        }
        else if (bonusFlags_.TryGetValue(type, out int flag))
        {
            player.EventFlagOn(flag);
        }
        else if (type == Rank.TYPE_MAP_CHIP)
        {
            // Adds 1 whatever num is.
            apdat_.chipModelList_[bonus.parent_.mapchip_].Add(1);
        }
        else if (type == Rank.TYPE_STORE_ADD)
        {
            bonus.GetStoreData().Add(num);
            apdat_.eventList_[FixEvent.EV_RANK_BONUS_GET_STORE].ExeEvent();
        }
    }

    /// <summary>
    /// LT fills the numbered places of a text from its second argument, whose parts are separated
    /// by tabs; their order must follow those numbers. Types without a case get the last text.
    /// </summary>
    private static string GetBonusText(Rank.Data bonus, int num)
    {
        var player = apdat_.player_;
        // InitGetEvent asks for the text before TakeBonus runs, so this is still the old cap: 100
        // with 2 steps is told as 100 → 120.
        int points = player.GetResearchPointMax();
        return bonus.GetTypeA() switch
        {
            Rank.TYPE_THICK_LIMIT_UP => LT("麺を<0>段階太く<br>作れるようになった", num),
            Rank.TYPE_THICK_LIMIT_DOWN => LT("麺を<0>段階細く<br>作れるようになった", num),
            Rank.TYPE_SOUP_MATERIAL_UP => LT("スープ材料を<0>つ多く<br>入れられるようになった", num),
            Rank.TYPE_TOPPING_UP => LT("トッピングを<0>つ多く<br>入れられるようになった", num),
            Rank.TYPE_POINT_UP => LT(
                "<po=m><0>の最大所持数が<br><1> → <2><br>にアップした",
                $"{player.GetPointName(Player.POINT_RESOURCES)}\t{points}\t{points + num * POINTS_A_STEP}"),
            Rank.TYPE_STORE_ADD => LT("<0>を<br>手に入れました", bonus.GetStoreData().name_),
            Rank.TYPE_LINE_FLOOR => LT("行列床を<0>つ多く<br>設置できるようになりました", num),
            Rank.TYPE_INVEST_UP => LT("一度に行える投資回数が<br><0>回多くなった", num),
            Rank.TYPE_STRATEGY_UP => LT("戦略ゲージ増える速度が<br><0>段階早くなった", num),
            Rank.TYPE_MOVE_ITEM_UP => LT("一度に発動できる時間アイテムが<br><0>つ増えた", num),
            Rank.TYPE_MAP_CHIP => LT(
                "<co=255,25,25>施設</co><br><co=25,25,255><0></co>が<br>建築可能になりました", apdat_.chipModelList_[bonus.parent_.mapchip_].name_),
            Rank.TYPE_RAMEN_OIL => LT("<0>が<br>製作可能になりました", "油そば"),
            Rank.TYPE_RAMEN_TUKE => LT("<0>が<br>製作可能になりました", "つけ麺"),
            Rank.TYPE_RAMEN_HIYASHI => LT("<0>が<br>製作可能になりました", "冷やし中華"),
            _ => "大会参加前に魂ﾎﾟｲﾝﾄを<br>戦略ｹﾞｰｼﾞにﾁｬｰｼﾞ可能に<br>なりました",
        };
    }

    /// <summary>
    /// The kind is in get[0]. Money, points and medals keep their amount in get[1]; goods have
    /// their index there and their count in get[2].
    /// </summary>
    private static string GetRewardText(int[] get)
    {
        string name = Get.GetThing(get);
        // The equipment case with the condition must stand before the plain one: it takes counts
        // below 2 and leaves the rest, which are told with their number.
        return get[0] switch
        {
            Get.TYPE_MONEY => Tell(YEN(get[1]), 1),
            Get.TYPE_POINT or Get.TYPE_MEDAL => Tell(Get.GetName(get), get[1]),
            Get.TYPE_PATTERN => LT("店舗内装｢<0>｣が<br>使用可能になりました", name),
            Get.TYPE_STORE_EQUIP when get[2] < 2 => LT("店舗設備｢<0>｣を<br>手に入れました!!", name),
            Get.TYPE_STORE_EQUIP => LT("店舗設備｢<0>｣を<br><1>個手に入れました!!", $"{name}\t{get[2]}"),
            Get.TYPE_BOWL => LT("<0>が<br>使用可能になりました", name),
            Get.TYPE_ARRIVAL_OF_GOODS => LT("アイテムショップに<br><0>が<br>入荷されました", name),
            Get.TYPE_ADD_MASTER => LT("師匠<br><0>が<br>追加されました", name),
            Get.TYPE_AVATAR => "ご当地キャラアバターを<br>手にいれました",
            Get.TYPE_FES_EVENT => Tell(Get.GetName(get), 1),
            Get.TYPE_SOUP => LT("スープ材料<br>") + Tell(name, get[2]),
            Get.TYPE_NOODLES => LT("麺材料<br>") + Tell(name, get[2]),
            Get.TYPE_TOPPING => LT("トッピング<br>") + Tell(name, get[2]),
            _ => Tell(name, get[2]),
        };
    }

    /// <summary>
    /// Counts below 2, so also 0, use the message for one thing. Money passes 1, since its name
    /// already holds the amount.
    /// </summary>
    private static string Tell(string name, int num) =>
        LT(apdat_.evMessageList_[num < 2 ? MESSAGE_ONE : MESSAGE_SEVERAL].text_, $"{name}\t{num}");
}
