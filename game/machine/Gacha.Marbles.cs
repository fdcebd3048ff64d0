namespace game;

/// <summary>What marbles cost: a ticket of the cabinet's kind, or medals.</summary>
public sealed partial class Gacha
{
    private const int CHANCE_DAY_PRICE = 2;

    /// <summary>The tickets for the plain, the silver and the gold cabinet.</summary>
    private readonly ItemData?[] tickets_ =
        [.. Enumerable.Range(ItemData.OTHER_TYPE_GACHA_NORMAL, GachaPanel.PANEL_LIST.Length).Select(kind => Array.Find(Hub.itemList_, item => item.IsGachaTicket() && item.subType_ == kind))];

    /// <summary>How many tickets the player has for a cabinet.</summary>
    public int GetTickets(int panel) => tickets_[panel]?.GetNum() ?? 0;

    /// <summary>Whether the player has a ticket for any cabinet.</summary>
    public bool HasTicket => Array.Exists(tickets_, static ticket => ticket?.GetNum() > 0);

    /// <summary>Whether marbles that were paid for wait in any cabinet.</summary>
    public static bool HasMarbles => Array.Exists(Hub.gachaPanelList_, static board => board.find_ == 0 && Array.Exists(board.credit_, static credit => credit.Get() > 0));

    /// <summary>What four marbles cost in medals.</summary>
    public static int GetUseMedal(int panel)
    {
        int price = Hub.player_.checkWeeklyBonus(WeeklyBonus.TYPE_RAMEN_CHANCE_DAY) ? CHANCE_DAY_PRICE : 2 * panel + 2;
        return Hub.player_.checkWeeklyBonus(WeeklyBonus.TYPE_GACHA_SALE) ? price / 2 : price;
    }

    /// <summary>The trough has room, and the player has a ticket or medals.</summary>
    public bool CanBuy => !isLesson_ && HasRoom && (GetTickets(panelID_) > 0 || Hub.GetMedal() >= GetUseMedal(panelID_));

    public bool HasRoom => Credit + CREDIT_ADD <= CREDIT_MAX;

    public void Buy()
    {
        Add(Board.credit_, CREDIT_ADD);
        if (GetTickets(panelID_) > 0)
        {
            tickets_[panelID_]!.Add(-1);
        }
        else
        {
            Hub.player_.AddMedal(PlayerBase.MEDAL_ADD_GAME, -GetUseMedal(panelID_));
        }
        ZanvoService.Count("gacha");
        Save();
    }
}
