namespace form;

/// <summary>What a guest pays hops up beside the guest, and its coin flies to the purse. Only then the purse counts it.</summary>
public sealed class CoinFlights
{
    /// <summary>The sum is read first, then the coin flies, slow at first.</summary>
    private const int HOP_FRAMES = 13, FLIGHT_FRAMES = 10;

    /// <summary>Coins are heard once in so many frames.</summary>
    private const int SOUND_FRAMES = 60;

    private const int HEAD = 46, ARC = 24, SIZE = 12;

    private readonly Coin[] coins_ = new Coin[24];
    private int count_, silence_;

    /// <summary>What is still on its way.</summary>
    public long Sum { get; private set; }

    /// <param name="x">The payer's place on the map.</param>
    public void Add(MapBase map, int x, int y, int value)
    {
        if (count_ < coins_.Length)
        {
            coins_[count_++] = new(map, x, y - HEAD, value, 0);
            Sum += value;
        }
    }

    /// <summary>Draws all coins and moves them on.</summary>
    /// <param name="town">Shows one map; coins on others are in the purse at once.</param>
    /// <param name="purse">Its place in the view.</param>
    public void Draw(Graphics g, GameForm town, (int X, int Y) purse)
    {
        silence_ = Math.Max(0, silence_ - 1);
        for (int i = count_ - 1; i >= 0; i--)
        {
            ref var coin = ref coins_[i];
            int flown = ++coin.Frame - HOP_FRAMES;
            if (flown >= FLIGHT_FRAMES || coin.Map != town.CurrentMap)
            {
                Land(i, town.Active() && coin.Map == town.CurrentMap);
            }
            else if (flown >= 0)
            {
                float part = (float)flown / FLIGHT_FRAMES, way = part * part;
                var (x, y) = town.ToView(coin.X, coin.Y);
                int rise = (int)(ARC * MathF.Sin(part * MathF.PI));
                new Area(null, g, (int)(x + (purse.X - x) * way) - SIZE / 2, (int)(y + (purse.Y - y) * way) - rise - SIZE / 2, SIZE, SIZE).Icon(Icon.Coin);
            }
        }
    }

    /// <summary>All of it is in the purse.</summary>
    public void Clear() => (count_, Sum) = (0, 0);

    private void Land(int index, bool isHeard)
    {
        Sum -= coins_[index].Value;
        coins_[index] = coins_[--count_];
        if (!isHeard || silence_ > 0)
        {
            return;
        }
        if (AppData.GetInstance().player_.count_[Player.COUNT_GUEST_NUM] == 1)
        {
            // The first bowl of a life is worth a till.
            AppData.GetInstance().PlaySe(RESSND_SE_MONEY_NYUUKIN);
        }
        else
        {
            AppData.GetInstance().PlayCoin();
        }
        silence_ = SOUND_FRAMES;
    }

    private record struct Coin(MapBase Map, int X, int Y, int Value, int Frame);
}
