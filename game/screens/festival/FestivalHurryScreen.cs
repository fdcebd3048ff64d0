namespace form;

/// <summary>Festivals are held in some hours only. For medals the next one is open at once.</summary>
internal sealed class FestivalHurryScreen() : Screen(SubForm.TYPE_FES_FORCE_OPEN)
{
    /// <summary>In medals.</summary>
    private const int COST = 3;

    private readonly Choice buttons_ = new(2) { Current = 1 };
    private readonly Written<int> text_ = new(seconds => LT("つぎのフェスまで <0><1><br>メダル3枚ですぐに開きますか？", $"{Wait(seconds)}\t{Warn()}"));

    protected override void Update()
    {
        buttons_.Move(2);
        if (Hub.player_.fesReceiptTime_.Get() > 0)
        {
            // The hours have come while the question was open.
            OpenNow();
        }
        else if (buttons_.IsPressed && buttons_.Current == 0)
        {
            Hurry();
        }
        else if (Back || buttons_.IsPressed)
        {
            Close();
        }
    }

    private void Hurry()
    {
        if (Pay(new(Medals: COST)))
        {
            var player = Hub.player_;
            player.fesReceiptTime_.Set(player.GetFesWaitTime());
            player.fesWaitTime_.Set(0);
            Hub.AutoSave();
            OpenNow();
        }
    }

    private void OpenNow()
    {
        Close();
        Show(new FestivalScreen());
    }

    /// <summary>What the player would find out only after he has paid.</summary>
    private static string Warn()
    {
        var (can, cannot) = (new List<FesData>(), "");
        foreach (var festival in FestivalPlan.Listed)
        {
            if (Hub.player_.GetStaminaRank() >= festival.rank_)
            {
                can.Add(festival);
            }
            else
            {
                cannot = "<br>" + LT("<0>はランク<1>から", $"{festival.GetLongName()}\t{festival.rank_}");
            }
        }
        int stamina = can.Count == 0 ? 0 : can.Min(festival => new FestivalPlan(festival).GetFesStamina());
        return cannot + (stamina > Hub.player_.GetStamina() ? "<br>" + LT("スタミナは<0>いります。いまは<1>", $"{stamina}\t{Hub.player_.GetStamina()}") : "");
    }

    private static string Wait(int seconds) => $"{seconds / 3600}:{seconds / 60 % 60:00}:{seconds % 60:00}";

    protected override void Draw(Graphics g) => Question(g, text_.Of(Hub.player_.fesWaitTime_.Get()), buttons_, ["はい", "いいえ"]);
}
