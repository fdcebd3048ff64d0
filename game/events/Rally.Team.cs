namespace game;

public partial class Rally
{
    /// <summary>A team at its stall.</summary>
    public partial class Team
    {
        public const int LINE_MAX = 10, CHAIRS = 3;

        private readonly Rally parent_;

        /// <summary>What each judge of the panel thinks of the bowl; it doesn't change during a rally.</summary>
        private readonly Opinion[] opinions_;

        private readonly int popular_, charisma_, eatTime_;
        private int addPopular_, addCharisma_;
        private readonly List<Fading> comAddPopular_ = [], comAddCharisma_ = [];

        /// <summary>The player's team.</summary>
        internal Team(Rally parent, RamenRecipe recipe, Vector<Clerk> clerks)
        {
            parent_ = parent;
            clerkList_ = clerks;
            popular_ = recipe.GetEventTaste(clerks, Clerk.EVENT_RALLY);
            charisma_ = recipe.GetEventCharm(clerks, Clerk.EVENT_RALLY);
            opinions_ = Ask(recipe, clerks);
            eatTime_ = 100 - recipe.GetEventEffect(Hub.player_.waitingRoom_, Clerk.EVENT_RALLY)[RamenRecipe.POINT_EAT];
        }

        internal Team(Rally parent, int id, RallyData.Rival rival)
        {
            (parent_, id_, rank_, Rival) = (parent, id, id, rival);
            (popular_, charisma_) = (rival.taste_, rival.charm_);
            opinions_ = Ask(rival, null);
            eatTime_ = 100 - parent.data_.rank_;
        }

        /// <summary>Its place in the row of stalls.</summary>
        public int id_ { get; }

        /// <summary>Its corner of the arena, of four; two teams alone face each other.</summary>
        public int Corner => id_ == 1 && parent_.team_.Count == 2 ? 3 : id_;

        /// <summary>Null for the player's team.</summary>
        public RallyData.Rival? Rival { get; }

        /// <summary>The player's clerks; null for a rival.</summary>
        public Vector<Clerk>? clerkList_ { get; }

        /// <summary>Its place, 0 for the first.</summary>
        public int rank_ { get; internal set; }

        /// <summary>Its place has been named.</summary>
        public bool IsNamed { get; internal set; }

        public int point_ { get; set; }

        /// <summary>How many bowls were eaten.</summary>
        public int saleNum_ { get; internal set; }

        /// <summary>How many in a hundred judges who look at the stall stop there.</summary>
        public int guestComeRatio_ { get; internal set; }

        /// <summary>How long a judge eats here.</summary>
        public int GetEatTime() => eatTime_;

        /// <summary>Null where nobody sits.</summary>
        public Guest?[] chair_ { get; } = new Guest?[CHAIRS];

        /// <summary>Those who wait for a chair, the next one first.</summary>
        public List<Guest> Line { get; } = new(LINE_MAX);

        public bool IsPlayer() => Rival == null;

        public bool IsLineMax() => Line.Count >= LINE_MAX;

        /// <summary>What draws judges; a full line halves it.</summary>
        public int GetPopular()
        {
            int value = popular_ + addPopular_ + Sum(comAddPopular_);
            return Math.Max(value - value * Line.Count / LINE_MAX / 2, 0);
        }

        /// <summary>What makes judges glow.</summary>
        public int GetCharisma() => Math.Max(charisma_ + addCharisma_ + Sum(comAddCharisma_), 0);

        /// <summary>How many judges have chosen it, those on their way and those who eat included.</summary>
        public int GetGuestNum()
        {
            int count = 0;
            foreach (var judge in parent_.guest_)
            {
                count += judge.team_ == this ? 1 : 0;
            }
            return count;
        }

        internal Opinion GetOpinion(int kind) => opinions_[kind];

        internal void Receive(in Flight flight)
        {
            bool isCharisma = flight.Gift == Gift.Charisma;
            if (flight.Length > 0)
            {
                (isCharisma ? comAddCharisma_ : comAddPopular_).Add(new(flight.Value, flight.Length));
            }
            else if (isCharisma)
            {
                addCharisma_ += flight.Value;
            }
            else
            {
                addPopular_ += flight.Value;
            }
        }

        internal void Fade()
        {
            Fade(comAddPopular_);
            Fade(comAddCharisma_);
        }

        private static void Fade(List<Fading> boosts)
        {
            for (int i = boosts.Count - 1; i >= 0; i--)
            {
                boosts[i] = boosts[i] with { Frame = boosts[i].Frame + 1 };
                if (boosts[i].Hundredths < 1)
                {
                    boosts.RemoveAt(i);
                }
            }
        }

        private static int Sum(List<Fading> boosts)
        {
            int sum = 0;
            foreach (var boost in boosts)
            {
                sum += boost.Hundredths;
            }
            return sum / 100;
        }

        private Opinion[] Ask(object model, Vector<Clerk>? clerks) => Array.ConvertAll(parent_.data_.guest_, row =>
            Guest.GetPoint(model, Hub.customerList_[row[0]], parent_.data_, 0, clerks) is var points ? new Opinion(points[0], points[1], points[2]) : default);

        /// <summary>What a command gave; it grows less until nothing is left.</summary>
        private readonly record struct Fading(int Value, int Length, int Frame = 0)
        {
            public int Hundredths => Value * 100 * (Length - Frame) / Length;
        }
    }

    /// <summary>A judge on a team's bowl.</summary>
    /// <param name="Like">How much it is to his liking.</param>
    /// <param name="Match">How well it meets his wishes.</param>
    public readonly record struct Opinion(int Points, int Like, int Match);
}
