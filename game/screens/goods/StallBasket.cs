namespace form;

/// <summary>The basket beside the bill. What is taken flies into it; paid for, it goes, and an empty one comes.</summary>
/// <param name="drawPiece">Draws one piece of a good, its middle at a point.</param>
internal sealed class StallBasket(Action<Graphics, int, int, BaseDataExt> drawPiece)
{
    /// <summary>Updates of a flight, of a basket's way out, and of the next one's way in.</summary>
    private const int FLIGHT = 9, LEAVES = 8, COMES = 6;

    private const int ARC = 50, MOST = 5, FLYING = 24, WIDTH = 84;

    private readonly List<Flight> flights_ = [];
    private BaseDataExt[] pieces_ = [], paid_ = [];
    private int changes_ = LEAVES + COMES, jolt_, x_, y_;

    /// <summary>A piece sets out from somewhere on the view.</summary>
    public void Throw(BaseDataExt good, int x, int y)
    {
        if (flights_.Count < FLYING)
        {
            // One after the other.
            flights_.Add(new(good, x, y) { Frame = -flights_.Count });
        }
    }

    /// <summary>Shows what lies in the basket, at most two of a kind.</summary>
    public void Fill(Trade trade) =>
        pieces_ = [.. trade.Basket.SelectMany(good => Enumerable.Repeat(good, Math.Min(Trade.TakenOf(good), 2))).Take(MOST)];

    /// <summary>It was paid for.</summary>
    public void Leave()
    {
        (paid_, changes_) = (pieces_, 0);
        flights_.Clear();
    }

    /// <summary>True when something has landed or nothing flies, so that the basket can be filled.</summary>
    public bool Update()
    {
        changes_ = Math.Min(changes_ + 1, LEAVES + COMES);
        jolt_ = Math.Max(jolt_ - 1, 0);
        bool lands = false;
        for (int i = flights_.Count - 1; i >= 0; i--)
        {
            if (++flights_[i].Frame >= FLIGHT)
            {
                flights_.RemoveAt(i);
                (lands, jolt_) = (true, 2);
            }
        }
        return lands;
    }

    public bool IsStill => flights_.Count == 0;

    /// <summary>Where things fly to while no basket is seen.</summary>
    public void Aim(int x, int y) => (x_, y_) = (x, y);

    /// <param name="place">The counter that it stands on.</param>
    public void Draw(Area place, ResourceManager pictures)
    {
        var g = place.G;
        bool isLeaving = changes_ < LEAVES;
        int hop = isLeaving && changes_ < 4 ? -(changes_ % 4 * 2) : jolt_ > 0 ? 1 : 0;
        int shift = isLeaving ? changes_ * WIDTH / LEAVES : (changes_ - LEAVES - COMES) * WIDTH / COMES;
        Aim(place.X + 40, place.Y + 30);
        g.ClipRect(place.X + 1, place.Y - 20, WIDTH, place.Height + 19, true);
        var pieces = isLeaving ? paid_ : pieces_;
        for (int i = 0; i < pieces.Length; i++)
        {
            drawPiece(g, place.X + 16 + 13 * i + shift, place.Y + 29 - i % 2 * 4 + hop, pieces[i]);
        }
        pictures.DrawSeb(g, place.X + 5 + shift, place.Y + 33 + hop, RESSTALL_BASKET);
        g.PopClip();
    }

    /// <summary>Draws what is in the air, over everything else.</summary>
    public void DrawFlights(Graphics g)
    {
        foreach (var flight in flights_)
        {
            int frame = Math.Max(flight.Frame, 0), height = ARC * 4 * frame * (FLIGHT - frame) / (FLIGHT * FLIGHT);
            drawPiece(g, flight.X + (x_ - flight.X) * frame / FLIGHT, flight.Y + (y_ - flight.Y) * frame / FLIGHT - height, flight.Good);
        }
    }

    private sealed class Flight(BaseDataExt good, int x, int y)
    {
        public BaseDataExt Good => good;

        public int X => x;

        public int Y => y;

        public int Frame { get; set; }
    }
}
