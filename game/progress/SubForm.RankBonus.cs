namespace form;

/// <summary>The upgrades that the player buys with the points of ranks.</summary>
public partial class SubForm
{
    public const int RANKUP_BONUS_SELECT = 0, RANKUP_BONUS_DECIDE = 1;

    private const int STAMINA_STEP = 5;

    internal static readonly Screen rankBonusScreen_ = new Screen<SubForm>(TYPE_RANK_UP_BONUS)
    {
        Init = form => form.InitRankUpBonus(), Update = form => form.ProRankUpBonus(), Draw = (form, g) => form.DrawRankUpBonus(g),
        Finish = form => form.FinishRankUpBonus(),
    };

    /// <summary>The upgrade that a screen hands over.</summary>
    public Rank.Data rankData_;

    private List<Offer> bonuses_ = [];

    /// <summary>More points can be had from here: in the medal shop or, while that has none, from the prize machine.</summary>
    private bool gachaOk_;

    private static bool SellsPoints => MedalItem.rankBonus_.IsListUp();

    private bool LeadsToPoints => gachaOk_ && (SellsPoints || apdat_.player_.CheckEventFlag(Player.FLAG_OPEN_GACHA) && Screen.Of(TYPE_GACHA) != null);

    /// <param name="gachaOk">Whether it also leads to where more points can be had.</param>
    public static SubForm CreateRankBonus(bool gachaOk) => new(TYPE_RANK_UP_BONUS) { gachaOk_ = gachaOk };

    private static int RankPoints => apdat_.player_.rankUpBonusPoint_.Get();

    /// <summary>A row, with its texts.</summary>
    private sealed record Offer(Rank.Data Bonus, string Name, string Explanation);

    private void InitRankUpBonus()
    {
        ListBonuses();
        value1_ = 1;
        bonuses_.ForEach(offer => offer.Bonus.newDelete_ = 1);
    }

    private void ListBonuses()
    {
        int count = bonuses_.Count;
        var offered = apdat_.rankList_.OrderBy(rank => rank.sortID_).SelectMany(rank => rank.data_).Where(bonus => bonus.IsLineup());
        bonuses_ = [.. offered.Select(bonus => new Offer(bonus, bonus.GetName(), bonus.GetExplain()))];
        if (bonuses_.Count != count)
        {
            select_ = 0;
            ResetSlipCameraValue();
        }
    }

    private void FinishRankUpBonus()
    {
        foreach (var (bonus, _, _) in bonuses_)
        {
            (bonus.new_, bonus.newDelete_) = (bonus.newDelete_ == 0 ? (sbyte)1 : bonus.new_, 1);
        }
    }

    private bool ProRankUpBonus()
    {
        if (processStep_ == RANKUP_BONUS_DECIDE)
        {
            ProBonusNumber(bonuses_[select_].Bonus);
            return true;
        }
        if (dialog_ != null)
        {
            var closed = dialog_;
            dialog_ = null;
            if (closed.type_ != TYPE_DIALOG)
            {
                ListBonuses();
            }
            else if (closed.result_ == 0)
            {
                CarryOut(bonuses_[select_].Bonus);
                return true;
            }
        }
        var greeting = apdat_.eventList_[FixEvent.EV_FIRST_RANK_UP];
        if (!greeting.CheckEvent())
        {
            greeting.ExeEvent();
            return true;
        }
        if (ProPointItems())
        {
            return true;
        }
        SlipScrollControl(bonuses_.Count, 5, 22);
        if (IsPushBack)
        {
            Pop();
        }
        else if (IsPushSelect && select_ < bonuses_.Count)
        {
            Choose(bonuses_[select_].Bonus);
        }
        return true;
    }

    /// <summary>Items that are worth points are used up here, some at a time. Answers true if that has happened, or if a shop opens.</summary>
    private bool ProPointItems()
    {
        var item = ItemData.rankBonus_;
        int owned = item?.GetNum() ?? 0;
        bool pushed = canvas_.CheckKeyPulse(Canvas.KEY_1) && (owned > 0 || LeadsToPoints);
        if (owned > 0)
        {
            value1_ = ChangeNumber(Math.Min(value1_, owned), owned);
            if (pushed)
            {
                item.Add(-value1_);
                Push(CreateUseItemEvent(item, value1_));
            }
        }
        else if (pushed)
        {
            Push(SellsPoints ? BillingForm.CreateBuyRankBonus() : Screen.Of(TYPE_GACHA).Open());
        }
        return pushed;
    }

    private void Choose(Rank.Data bonus)
    {
        int cost = bonus.GetPointCost();
        if (RankPoints < cost || RankPoints == 0)
        {
            Push(RankPoints == 0 ? "ランクポイントがありません" : "ランクポイントが<br>たりません");
            return;
        }
        switch (bonus.GetTypeA())
        {
            case Rank.TYPE_MAIN_STORE_LVUP when GetObstacle() is { } obstacle:
                Push(obstacle);
                break;
            case Rank.TYPE_EXTENSION or Rank.TYPE_STORE_ADD or Rank.TYPE_ROAD_UPGRADE or Rank.TYPE_MAIN_STORE_LVUP:
                Ask(MakeDialog(LT("<0><br>を実行しますか", bonus.GetName()), BUTTONSTR_HAI_IIE));
                break;
            case Rank.TYPE_RECRUIT or Rank.TYPE_EVENT_MEMBER or Rank.TYPE_STAMINA_UP:
                TakeAtOnce(bonus);
                break;
            default:
                ChooseNumber(bonus);
                break;
        }
    }

    private void Ask(SubForm form)
    {
        dialog_ = form;
        Push(form);
    }

    /// <summary>Why the head shop can't grow now, or null.</summary>
    private string GetObstacle()
    {
        if (!apdat_.player_.invitationFriend_.IsEmpty())
        {
            return "フレンドが撤退するまで<br>拡大できません";
        }
        bool editing = Enumerable.Range(0, formMan_.GetFormsNum()).Any(i => formMan_.GetForm(i) is SubForm { type_: TYPE_MENU_EDIT });
        return editing ? "現在メニュー編集中のため<br>拡大できません" : null;
    }

    /// <summary>What the player has said yes to.</summary>
    private void CarryOut(Rank.Data bonus)
    {
        if (bonus.GetTypeA() == Rank.TYPE_STORE_ADD)
        {
            Ask(CreateGetRankBonus(bonus, 1));
            return;
        }
        Pop();
        if (bonus.GetTypeA() == Rank.TYPE_MAIN_STORE_LVUP)
        {
            Push(CreateExpansionShop(() => UpgradeReward.Pay(bonus)));
            return;
        }
        var first = apdat_.eventList_[FixEvent.EV_FIRST_EXTENDS];
        if (!first.CheckEvent())
        {
            first.StartEvent(Talk.TALK_DEFAULT, 0, "");
        }
        Push(CreateExpansionMuseum(bonus));
    }

    private void TakeAtOnce(Rank.Data bonus)
    {
        var player = apdat_.player_;
        string text;
        switch (bonus.GetTypeA())
        {
            case Rank.TYPE_RECRUIT:
                var template = Array.Find(apdat_.clerkCreateList_, clerk => clerk.find_ != 0);
                if (template == null)
                {
                    Push("もう募集できる人材が<br>いません");
                    return;
                }
                template.find_ = 0;
                text = LT("<0>の<br>雇用が可能になりました", template.name_);
                break;
            case Rank.TYPE_EVENT_MEMBER:
                int members = player.state_[Player.STATE_EVENT_HUMAN].Get();
                player.state_[Player.STATE_EVENT_HUMAN].Add(1);
                text = LT("大会などの参加人数が<br><0>人 → <1>人にアップ", $"{members}\t{members + 1}");
                break;
            default:
                player.AddStaminaExAdd(STAMINA_STEP);
                player.UseStamina(-player.GetStaminaMax());
                text = "スタミナの最大値が5アップ";
                break;
        }
        UpgradeReward.Pay(bonus);
        Ask(MakeEvent(EVENT_HAPPY, text, ""));
    }

    private void ChooseNumber(Rank.Data bonus)
    {
        // Buildings come one at a time.
        if (bonus.GetRestNum() <= 1 || bonus.GetTypeA() == Rank.TYPE_MAP_CHIP)
        {
            Ask(CreateGetRankBonus(bonus, 1));
            return;
        }
        (selectX_, selectY_, processStep_) = (1, NUMBER_ROW, RANKUP_BONUS_DECIDE);
        var explanation = apdat_.eventList_[FixEvent.EV_RANK_BONUS_SHAPE];
        if (bonus.GetTypeA() is Rank.TYPE_THICK_LIMIT_UP or Rank.TYPE_THICK_LIMIT_DOWN && !explanation.CheckEvent())
        {
            explanation.ExeEvent();
        }
    }

    private void ProBonusNumber(Rank.Data bonus)
    {
        formMan_.DrawAllForms();
        if (IsPushKeyRepeat(Canvas.KEY_UP) || IsPushKeyRepeat(Canvas.KEY_DOWN))
        {
            selectY_ = 1 - selectY_;
        }
        if (selectY_ == NUMBER_ROW)
        {
            selectX_ = ChangeNumber(selectX_, Math.Min(bonus.GetRestNum(), RankPoints / Math.Max(bonus.GetPointCost(), 1)));
        }
        if (IsPushBack)
        {
            processStep_ = RANKUP_BONUS_SELECT;
        }
        else if (IsPushSelect && selectY_++ == DECIDE_ROW)
        {
            processStep_ = RANKUP_BONUS_SELECT;
            Ask(CreateGetRankBonus(bonus, selectX_));
        }
    }

    private void DrawRankUpBonus(Graphics g)
    {
        DrawWindow(g, 222, 183, 0, WINDOW_OFFSET_Y, "ランクボーナスをGET");
        apdat_.DrawBox(g, 9, 38, 204, 121);
        g.DrawString2(LT("所持ランクポイント  <0>pt", RankPoints), 12, 23, 0, AppData.COLOR_FONT_BLACK);
        g.DrawString2("消費", 203, 23, Graphics.ANCHOR_RIGHT, AppData.COLOR_FONT_BLACK);
        DrawPointItems(g, 11, 187);
        if (bonuses_.Count == 0)
        {
            DrawMiddle(g, "ﾎﾞｰﾅｽはありません", 9, 44, 204, 20, AppData.COLOR_FONT_BLACK);
            return;
        }
        foreach (var (row, top) in DrawRows(g, -6, 42, 213, 113, 22, bonuses_.Count, 5))
        {
            DrawRow(g, 11, top, 196, row);
            DrawBonus(g, bonuses_[row], top);
        }
        DrawMiddle(g, bonuses_[select_].Explanation, 9, 162, 204, 14, AppData.COLOR_FONT_BLACK);
        if (processStep_ == RANKUP_BONUS_DECIDE)
        {
            DrawNumberBox(g, bonuses_[select_].Name, 16, selectX_, "決定", selectY_, GameView.VALUE_SELECT_Y);
            g.DrawString2("消費", 26, 25, 0, AppData.COLOR_FONT_BLACK);
            DrawCost(g, bonuses_[select_].Bonus.GetPointCost() * selectX_, RankPoints, 102, 27);
            g.DrawString2("pt", 116, 25, Graphics.ANCHOR_RIGHT, AppData.COLOR_FONT_BLACK);
        }
    }

    /// <summary>The button below the list: for items that are worth points or, without any, to where they can be had.</summary>
    private void DrawPointItems(Graphics g, int x, int y)
    {
        var item = ItemData.rankBonus_;
        int owned = item?.GetNum() ?? 0;
        if (processStep_ != RANKUP_BONUS_SELECT || owned == 0 && !LeadsToPoints)
        {
            return;
        }
        DrawSelectBox(g, "", x, y, 200, 27, 0, true, false, Click(GameView.KEYID_1));
        if (owned == 0)
        {
            bool sold = SellsPoints;
            DrawMiddle(g, LT(sold ? "<0> の<br>購入はこちら" : "<0> も当たる<br>ﾗｰﾒﾝ☆ﾁｬﾝｽ", item?.name_), x + 6, y, 148, 23, AppData.COLOR_FONT_BLACK, 1);
            apdat_.resWindow_.DrawSeb(g, x + 156, y, RESWINDOW_SEB_MAIN_MENU_ITEM, sold ? 6 : 5);
            return;
        }
        DrawMiddle(g, item.name_, x + 6, y + 6, 114, 14, AppData.COLOR_FONT_BLACK);
        apdat_.DrawNumImage(g, RESCOM_SEB_NUM_YELLOW_2, value1_, x + 139, y + 9, 0, Graphics.ANCHOR_CENTER);
        DrawMiddle(g, "使用", x + 156, y + 6, 40, 14, AppData.COLOR_FONT_BLUE);
        if (owned > 1)
        {
            DrawLRArrow2(g, x + 125, y + 13, 28);
        }
    }

    private static void DrawBonus(Graphics g, Offer offer, int top)
    {
        var bonus = offer.Bonus;
        bonus.DrawIcon(g, 14, top + 2);
        DrawNew(g, -6, top + 6, bonus.new_ == 0);
        bonus.newDelete_ = 0;
        TextLayout.Draw(g, offer.Name, 35, top + 3, 96, 15, AppData.COLOR_FONT_BLACK, 0, Graphics.ANCHOR_MIDDLE, false);
        apdat_.DrawNumImage(g, RESCOM_SEB_NUM_YELLOW_2, bonus.GetRestNum(), 148, top + 7, 0, Graphics.ANCHOR_RIGHT);
        apdat_.resWindow_.DrawSeb(g, 150, top + 5, RESWINDOW_SEB_COUNT_ICON, 1);
        DrawCost(g, bonus.GetPointCost(), RankPoints, 190, top + 7);
        g.DrawString2("pt", 204, top + 5, Graphics.ANCHOR_RIGHT, AppData.COLOR_FONT_BLACK);
    }
}
