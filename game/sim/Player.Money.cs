namespace game;

/// <summary>Money with its ledger, research points, and what to say when something runs short.</summary>
public partial class Player
{
    public const int MONEY_TYPE_SALE = 0;
    public const int MONEY_TYPE_RAMEN_COST = 1;
    public const int MONEY_TYPE_GUEST = 2;
    public const int MONEY_TYPE_RUNNING = 3;
    public const int MONEY_TYPE_OTHER = 4;
    public const int MONEY_TYPE_END = 5;

    public const int LOW_COST_MONEY = 0;
    public const int LOW_COST_RESOURCES = 1;
    public const int LOW_COST_MEDAL = 2;
    public const int LOW_COST_STAMINA = 3;

    public const int POINT_RESOURCES = 0;

    public ExLong money_ = 5000;

    /// <summary>The ledger: by money type two equal copies of {what came, what went}.</summary>
    public long[][][] moneyTable_ = [.. Enumerable.Range(0, MONEY_TYPE_END).Select(_ => new long[][] { [0, 0], [0, 0] })];

    public ExInt[] researchPoint_ = [50];

    public long GetMoney() => money_.Get();

    /// <summary>As much of a price as the player has.</summary>
    public long GetPartOf(long price) => Math.Clamp(GetMoney(), 0, price);

    /// <summary>What the player hasn't enough of for a price, and how much he needs; null if he can pay. In debt he can still do what costs no money.</summary>
    public (int What, long Need)? FindShortage(Price price) => price.Money > 0 && GetMoney() < price.Money ? (LOW_COST_MONEY, price.Money)
        : GetResearchPoint() < price.Points ? (LOW_COST_RESOURCES, price.Points)
        : GetMedalNum() < price.Medals ? (LOW_COST_MEDAL, price.Medals)
        : GetStamina() < price.Strength ? (LOW_COST_STAMINA, price.Strength) : null;

    /// <summary>Takes a price. Whoever takes it looks first whether there is enough, as screens do by <see cref="Screen.Pay"/>.</summary>
    /// <param name="medalsFor">How the ledger of medals calls it.</param>
    public void Pay(Price price, int medalsFor = MEDAL_ADD_GAME)
    {
        if (price.Money > 0)
        {
            AddMoney(MONEY_TYPE_OTHER, -price.Money);
        }
        if (price.Points > 0)
        {
            AddResearchPoint(-price.Points);
        }
        if (price.Medals > 0)
        {
            AddMedal(medalsFor, -price.Medals);
        }
        if (price.Strength > 0)
        {
            UseStamina(price.Strength);
        }
    }

    /// <summary>Adds money, or takes it. Whoever takes it looks first whether there is enough.</summary>
    public void AddMoney(int type, long val)
    {
        money_.Add(val);
        UpdateHighScore();
        if (Lib.CheckLength(moneyTable_, type))
        {
            foreach (long[] copy in moneyTable_[type])
            {
                copy[val < 0 ? 1 : 0] += Math.Abs(val);
            }
        }
    }

    public string GetPointName(int type) => type == POINT_RESOURCES ? "魂ポイント" : "";

    public void DrawResearchIcon(Graphics g, float x, float y) => Hub.resCom_.DrawSeb(g, x, y, RESCOM_SEB_RESEARCH_POINT_ICON, 0);

    public int GetResearchPoint() => researchPoint_[POINT_RESOURCES].Get();

    public int GetResearchPointMax() => state_[STATE_POINT].Get() + state_[STATE_POINT_LIMIT_UP].Get();

    public int GetResearchPointRatio() => Lib.GetRatio(GetResearchPoint(), GetResearchPointMax());

    public void AddResearchPoint(int value) =>
        researchPoint_[POINT_RESOURCES].Set(Math.Max(0, Math.Min(GetResearchPoint() + value, GetResearchPointMax())));

    public string GetLowCostText(int type) => MyFormBase.LT(type switch
    {
        LOW_COST_MONEY => "お金が足りません",
        LOW_COST_RESOURCES => "魂ポイントが足りません",
        LOW_COST_MEDAL => "メダルが足りません",
        LOW_COST_STAMINA => "スタミナが足りません",
        _ => "",
    });

    /// <summary>The window that says what is missing. It leads to the shop only where the player's medals buy enough of it.</summary>
    public SubForm CreateLowCostDialog(int type, long value) => CanBuy(type, value) ? new ShortageScreen(type, value).Open() : SubForm.MakeDialog(GetLowCostText(type));

    public SubForm CreateLowMoneyDialog(long value) => CreateLowCostDialog(LOW_COST_MONEY, value);

    public SubForm CreateLowCostResource(long value) => CreateLowCostDialog(LOW_COST_RESOURCES, value);

    public SubForm CreateLowMedalDialog() => CreateLowCostDialog(LOW_COST_MEDAL, 0);

    public SubForm CreateLowCostStamina(long value) => CreateLowCostDialog(LOW_COST_STAMINA, value);

    /// <summary>Medals themselves are only in the vault there.</summary>
    private bool CanBuy(int type, long value) => type switch
    {
        LOW_COST_MONEY => CanBuyGoods(MedalItem.TYPE_MONEY, value - GetMoney()),
        LOW_COST_RESOURCES => CanBuyGoods(MedalItem.TYPE_POINT, value - GetResearchPoint()),
        LOW_COST_STAMINA => value <= GetStaminaMax() && GetMedalNum() >= MedalTrade.StrengthPrice,
        _ => medalBank_.Get() > 0,
    };

    private static bool CanBuyGoods(int type, long missing) =>
        MedalTrade.ListGoods().Any(good => good.type_ == type && (long)MedalTrade.GetMost(good) * good.value_ >= missing);

    /// <summary>The richest chain of this device is remembered until its story has ended.</summary>
    private void UpdateHighScore()
    {
        if (!CheckEventFlag(FLAG_ENDING) && Hub.GetMoneyHighScore() < GetMoney())
        {
            Hub.SetMoneyHighScore(GetMoney());
            Hub.sysSave_.strs[AppData.SYSSAVES_MONEY_HIGHSCORE_NAME] = saveName_;
        }
    }
}
