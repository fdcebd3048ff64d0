#nullable enable
namespace form;

/// <summary>The wholesaler's stall: ready-made noodles and soups lie in crates, what is taken in a basket.</summary>
/// <param name="first">0 opens at the noodles, 1 at the soups.</param>
internal sealed partial class WholesaleScreen(int first = 0) : Screen(SubForm.TYPE_INSTANT_NOODLES_SHOP)
{
    private const int NOODLES = 0, SOUPS = 1, TABS = 2;

    /// <summary>One of each into the basket, or the stall turned round.</summary>
    private const int EACH = 0;

    /// <summary>Frames in which the wholesaler's words hang in the air.</summary>
    private const int WORDS = 40;

    private readonly Tabs tabs_ = new() { Current = first };
    private readonly Choice crates_ = new(4), buttons_ = new(2) { IsQuiet = true };
    private readonly Amount amount_ = new(0);
    private readonly HashSet<ReadyMade> seen_ = [];
    private ResourceManager? pictures_;
    private Wholesale trade_ = new(false);
    private ReadyMade[] goods_ = [];
    private string words_ = "";
    private int spoken_;

    private static Player Player => Hub.player_;

    private ReadyMade? Current => goods_.ElementAtOrDefault(crates_.Current);

    protected override void Begin()
    {
        Form.ForceDraw();
        pictures_ = new();
        pictures_.Load(1, AppData.RES_STALL, 0);
        Focus = crates_;
        Open(false);
        Speak("いらっしゃい");
    }

    /// <summary>What has been looked at isn't new any more.</summary>
    protected override void End()
    {
        pictures_?.Dispose();
        foreach (var good in seen_)
        {
            good.stockNew_ = 1;
        }
    }

    protected override void Update()
    {
        if (TellFirst(FixEvent.EV_WHOLESALER_GREETING))
        {
            return;
        }
        spoken_ = Math.Max(spoken_ - 1, 0);
        SetKeys(trade_.Count == 0 ? AppData.SOFT_NONE : trade_.Sells ? AppData.SOFT_SALE : AppData.SOFT_BUY, AppData.SOFT_MODORU);
        if (tabs_.Turn(TABS))
        {
            List();
        }
        crates_.Move(goods_.Length);
        buttons_.Move(2);
        TurnAmount();
        if (PressedSoft(AppData.SOFT_BUY) || PressedSoft(AppData.SOFT_SALE))
        {
            Settle();
        }
        else if (buttons_.IsPressed)
        {
            Press(buttons_.Current);
        }
        else if (crates_.IsPressed && Current is { } good)
        {
            Take(good, trade_.TakenOf(good) + 1);
        }
        else if (Back)
        {
            Close();
        }
    }

    private void Press(int button)
    {
        if (button != EACH)
        {
            Open(!trade_.Sells);
            return;
        }
        foreach (var good in goods_)
        {
            Take(good, Math.Min(trade_.TakenOf(good) + 1, Math.Max(trade_.LimitOf(good), 0)));
        }
    }

    private void TurnAmount()
    {
        if (Current is { } good)
        {
            int taken = amount_.Value = trade_.TakenOf(good);
            amount_.Move(Math.Max(trade_.LimitOf(good), 0));
            if (amount_.Value != taken)
            {
                Take(good, amount_.Value);
            }
        }
    }

    private void Take(ReadyMade good, int number)
    {
        if (trade_.Take(good, number) is { } refusal)
        {
            Speak(refusal);
            Hub.PlaySe(RESSND_SE_PARAM_DOWN);
        }
        else
        {
            Hub.PlaySe(RESSND_SE_PANEL_HIGH);
            WriteBill();
        }
    }

    /// <summary>Turns the stall round: the crates hold what is sold there, or what the player has.</summary>
    private void Open(bool sells)
    {
        trade_ = new(sells);
        Focus = crates_;
        List();
        WriteBill();
    }

    private void List()
    {
        goods_ = trade_.List(tabs_.Current == NOODLES ? Hub.instandNoodlesList_ : Hub.instantSoupList_);
        crates_.Reset();
        crates_.Count = goods_.Length;
        WriteOwned();
    }

    private void Settle()
    {
        if (trade_.Count > 0)
        {
            trade_.Settle();
            Hub.PlaySe(RESSND_SE_MONEY_NYUUKIN);
            Speak("ありがとうございます");
            int crate = crates_.Current;
            List();
            crates_.Current = Math.Clamp(crate, 0, Math.Max(goods_.Length - 1, 0));
            WriteBill();
        }
    }

    private void Speak(string words) => (words_, spoken_) = (words, WORDS);
}
